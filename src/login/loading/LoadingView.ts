import type { LoadingViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { ConfigDialogDepth } from '../../declarations/depths'
import { PublicClass } from '../../declarations/PublicClass'
import { inks, ModelType, outlines } from '../../declarations/presentation'
import { clock, type Skeleton, tween } from '../../engine'
import { GameUtil } from '../../platform/GameUtil'
import { PlatformConfig } from '../../platform/platform_config'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { ShowLogo } from '../login_backdrop'

const BAR_WIDTH = 635
const WALK = { from: 70, way: 540, y: 250 }
/** The bar runs after the reports. */
const RUN_TIME = 200
const TIP_TIME = 1000

export interface LoadingView extends LoadingViewScene {}
/** How far the start-up is: the hero runs along the bar. */
export class LoadingView extends H5BaseDialog {
  private loading_model: Skeleton | null = null
  private readonly bar = { progress: 0 }

  constructor() {
    super('LoadingView')
    this.depth = ConfigDialogDepth.UID_LOAD
    this.is_show_effect = false
    // It stands over the picture of the board.
    this.is_need_black_bg = this.is_need_click_bg = false
  }

  override InitUI(): void {
    ShowLogo(this.logo)
    this.wid_pg.visible = !GameUtil.IsIosShenhefu() && PlatformConfig.ShowLoadingProgress !== '0'
    this.Draw()
    const { loading_tip2 = '' } = PublicClass.LoadingCtrl.GetInstance().GetConfig() ?? {}
    SetLabelString(
      this.lab_tip2,
      loading_tip2,
      UIFontStyleTemp.SetColorSize(inks.onColor, 20).SetStroke(outlines.green),
    )
    this.UpdateTip()
    clock.loop(TIP_TIME, this, this.UpdateTip)
    clock.everyFrames(1, this, this.Draw)
    PublicClass.ModelResMgr.GetInstance().CreateSpineModel('jiemianjiazai', ModelType.Item, this, this.AddModel)
  }

  override RemoveFromStage(): void {
    this.loading_model?.destroy()
    this.loading_model = null
  }

  UpdateProgress(progress: number, _progress_type?: string): void {
    tween(this.bar, { progress }, RUN_TIME)
  }

  UpdateTip(): void {
    const style = UIFontStyleTemp.SetColorSize(inks.onDark, 24).SetStroke(outlines.green, 3)
    SetLabelString(this.lab_tip, this.GetTip(), style)
  }

  GetTip(): string {
    const tips = PublicClass.LoadingCtrl.GetInstance().GetConfig()?.loading_tip ?? []
    return tips[Math.floor(Math.random() * tips.length)] ?? ''
  }

  private AddModel(model: Skeleton): void {
    if (!this.is_open) {
      model.destroy()
      return
    }
    this.loading_model = model
    this.wid_pg.add(model)
    model.play('stat', true)
    this.Draw()
  }

  private Draw(): void {
    const { progress } = this.bar
    this.pg_panel.width = BAR_WIDTH * progress
    const style = UIFontStyleTemp.SetColorSize(inks.onDark, 27).SetStroke(outlines.wood)
    SetLabelString(this.lab_desc, `${Math.floor(progress * 100)}%`, style)
    this.loading_model?.moveTo(WALK.from + WALK.way * progress, WALK.y)
  }
}
