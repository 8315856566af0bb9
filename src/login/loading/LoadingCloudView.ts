import type { LoadingCloudViewScene } from '../../../generated/scenes'
import { ConfigGlobalDepth } from '../../declarations/depths'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { ModelType } from '../../declarations/presentation'
import { clock, loader, type Skeleton, stage } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'

export enum CloudType {
  Cloud = 0,
  Leaf = 1,
}

const MODELS = { [CloudType.Cloud]: 'yun', [CloudType.Leaf]: 'yezi' }
/** The game goes on by then, whether the screen is covered and the scene behind is complete or not. */
const LONGEST_WAIT = 3000

export interface LoadingCloudView extends LoadingCloudViewScene {}
/** Covers the screen while a scene changes behind it. Nothing can be tapped meanwhile. */
export class LoadingCloudView extends H5BaseView {
  private cloud_type = CloudType.Cloud
  private model: Skeleton | null = null
  private open_complete_callback: (() => void) | null = null

  constructor() {
    super('LoadingCloudView')
    this.depth = ConfigGlobalDepth.GLOBAL_TRANSITION_ANIMATION
  }

  override OpenView(): void {
    super.OpenView(stage)
  }

  SetCloudType(type: CloudType): void {
    this.cloud_type = type
  }

  SetOpenCompleteCallback(callback: (() => void) | null): void {
    this.open_complete_callback = callback
  }

  override InitUI(): void {
    this.width = stage.width
    this.height = stage.height
    this.model_wid.scaleTo(Global.UI_SCALE)
    clock.once(LONGEST_WAIT, this, this.OnCovered)
    const models = PublicClass.ModelResMgr.GetInstance()
    models.CreateSpineModel(MODELS[this.cloud_type], ModelType.Item, this, this.AddModel)
  }

  override RemoveFromStage(): void {
    this.model?.destroy()
    this.model = this.open_complete_callback = null
  }

  /** Shows the screen again once the pictures of the scene behind are there, and closes. */
  Uncover(): void {
    clock.once(LONGEST_WAIT, this, this.DrawBack)
    clock.everyFrames(1, this, this.DrawBackWhenLoaded)
  }

  private DrawBackWhenLoaded(): void {
    if (loader.idle) this.DrawBack()
  }

  private DrawBack(): void {
    clock.clear(this, this.DrawBack)
    clock.clear(this, this.DrawBackWhenLoaded)
    if (this.model) this.Play('open', false, this.CloseView)
    else this.CloseView()
  }

  private AddModel(model: Skeleton): void {
    if (!this.is_open) {
      model.destroy()
      return
    }
    this.model = model
    // The middle of the box.
    this.model_wid.add(model.moveTo(50, 834))
    this.Play('close', false, () => {
      this.Play('stat', true)
      this.OnCovered()
    })
  }

  private Play(animation: string, loop: boolean, end_callback?: () => void): void {
    this.model?.off('stopped')
    if (end_callback) this.model?.on('stopped', this, end_callback)
    this.model?.play(animation, loop)
  }

  private OnCovered(): void {
    clock.clear(this, this.OnCovered)
    const callback = this.open_complete_callback
    this.open_complete_callback = null
    callback?.()
  }
}
