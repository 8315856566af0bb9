import type { CommonInfoDialogScene } from '../../../../generated/scenes'
import { SoundManager, UISoundType } from '../../../core/SoundManager'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../../core/text/UIFontStyle'
import { ConfigGlobalDepth } from '../../../declarations/depths'
import { Global } from '../../../declarations/Global'
import { inks } from '../../../declarations/presentation'
import { Handler, stage, type UiNode } from '../../../engine'
import { H5BaseView } from '../../base/H5BaseView'
import { AddBackdrop } from '../../layout/Backdrop'

/** Height of a description of one line. */
const ONE_LINE = 24
/** What the tip has above and below its description. */
const MARGIN = 84
const GAP_ABOVE = 5
const GAP_BELOW = 10

export interface CommonInfoDialog extends CommonInfoDialogScene {}

/** A small tip over a component, or under it where there is no room. A tap beside it closes it. */
export class CommonInfoDialog extends H5BaseView {
  private tap_catcher: UiNode | null = null
  /** The tap that closes it also reaches what it meets. */
  lets_taps_through = false

  constructor(
    private readonly m_base_comp: UiNode | null,
    private readonly m_name: string,
    private readonly m_desc: string,
    private readonly m_height?: number,
  ) {
    super('CommonInfoDialog')
    this.depth = ConfigGlobalDepth.GLOBAL_ITEM_POPUP
  }

  OpenDialog(): void {
    this.OpenView()
  }

  override OpenView(): void {
    super.OpenView(stage)
  }

  override InitUI(): void {
    const { m_base_comp, depth } = this
    if (!m_base_comp || m_base_comp.destroyed) {
      this.CloseView()
      return
    }
    if (this.lets_taps_through) stage.on('press', this, this.CloseView)
    else
      this.tap_catcher = AddBackdrop(stage, { depth, color: '#000000', alpha: 0, tap: new Handler(this, this.BgTouch) })
    stage.add(this)
    this.scaleTo(Global.UI_SCALE)
    const name_height = SetLabelString(this.name_label, this.m_name, UIFontStyleTemp.SetColorSize('#FFF494', 24))
    const more = Math.max(0, name_height - this.name_label.height)
    this.name_label.height += more
    this.box_desc.y += more
    const height = SetLabelString(this.desc_label, this.m_desc, UIFontStyleTemp.SetColorSize(inks.title, 20))
    if (height <= ONE_LINE) this.desc_label.align = 'center'
    this.height = this.m_height ?? height + MARGIN + more
    this.PlaceAt(m_base_comp)
  }

  override RemoveFromStage(): void {
    this.tap_catcher?.destroy()
  }

  private PlaceAt(comp: UiNode): void {
    const { UI_SCALE, SCREEN_TOP_BORDER } = Global
    const middle = comp.toStage(comp.width / 2, 0)
    const x = middle.x - this.displayWidth / 2
    const above = middle.y - this.displayHeight - GAP_ABOVE * UI_SCALE
    const y = above < SCREEN_TOP_BORDER ? comp.toStage(0, comp.height + GAP_BELOW).y : above
    const { beyond, width } = stage
    this.moveTo(Math.max(beyond, Math.min(x, width - beyond - this.displayWidth)), y)
  }

  private BgTouch(): void {
    this.CloseView()
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_COMMON_VIEW)
  }
}
