import type { PreloadTables } from '../../../generated/tables'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { UICreater } from '../../ui/base/UICreater'
import { BaseBoardView } from './BaseBoardView'
import { CloudType, LoadingCloudView } from './LoadingCloudView'
import { LoadingView } from './LoadingView'

const LOADING = 'LoadingView'
const BOARD = 'BaseBoardView'
const CLOUD = 'LoadingCloudView'

/** The screens that stand before the game while something is loaded or prepared. */
export class LoadingCtrl {
  private static _Instance: LoadingCtrl | null = null

  static GetInstance(): LoadingCtrl {
    LoadingCtrl._Instance ??= new LoadingCtrl()
    return LoadingCtrl._Instance
  }

  private constructor() {
    UICreater.RegisterView(LOADING, LoadingView)
    UICreater.RegisterView(BOARD, BaseBoardView)
    UICreater.RegisterView(CLOUD, LoadingCloudView)
  }

  OpenBaseBoardView(): void {
    UICreater.OpenView(BOARD)
  }

  OpenView(): void {
    UICreater.OpenView(LOADING)
  }

  CloseLoadingView(): void {
    UICreater.DestroyView(LOADING)
  }

  IsLoadingViewOpen(): boolean {
    return UICreater.IsViewOpen(LOADING)
  }

  GetConfig(): PreloadTables['config_login'] | undefined {
    return JsonConfigManager.GetInstance().GetPreLoadConfigJson('config_login')
  }

  /** From 0 to 1. */
  UpdateProgress(progress: number, progress_type?: string): void {
    UICreater.GetOpenedView<LoadingView>(LOADING)?.UpdateProgress(progress, progress_type)
  }

  /** The callback runs once the screen is covered; a second transition has to wait for the end of the first. */
  OpenLoadingCloudView(callback: () => void, type = CloudType.Cloud): void {
    const view = UICreater.CreateView<LoadingCloudView>(CLOUD)
    if (!view || view.is_open || view.is_loading) return
    view.SetCloudType(type)
    view.SetOpenCompleteCallback(callback)
    view.OpenView()
  }

  CloseLoadingCloudView(): void {
    UICreater.GetOpenedView<LoadingCloudView>(CLOUD)?.Uncover()
  }
}
