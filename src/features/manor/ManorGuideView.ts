/*
 * Shows a queue of text pages over a dimmed backdrop, one page per tap, and closes itself when the
 * queue runs out. OpenView fills the queue, InitUI builds the screen and shows the first page
 * through TurnPage, and the backdrop calls TurnPage again for the pages after it.
 */
import type { ManorGuideViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { ConfigGlobalDepth } from '../../declarations/depths'
import { Global } from '../../declarations/Global'
import { clock, Handler, stage } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { AddBackdrop } from '../../ui/layout/Backdrop'
import { WriteLines } from '../../ui/layout/FitText'
import { ScreenAdaptation } from '../../ui/layout/ScreenAdaptation'
import { AdaptUIScale } from '../../ui/widgets/OverlayRoot'
import type { ManorCtrl } from './ManorCtrl'

const BLINK = 500
const WORD = { close: 40013, go_on: 40044 }

export interface ManorGuideView extends ManorGuideViewScene {}
/** The foreman explains the manor, a page with each tap. */
export class ManorGuideView extends H5BaseView {
  private pages: string[] = []

  constructor(private readonly ctrl: ManorCtrl) {
    super('ManorGuideView')
    this.is_undisturbed = true
    this.depth = ConfigGlobalDepth.GLOBAL_ITEM_POPUP
  }

  override OpenView(pages = this.ctrl.GetGuideWords()): void {
    // While the guide is open its queue stays as it is, so a second call can't swap the pages
    // being read. Empty entries must go here, because TurnPage takes a falsy page for the end.
    if (!this.is_open) this.pages = pages.filter(Boolean)
    super.OpenView(stage)
  }

  override InitUI(): void {
    AdaptUIScale(this)
    AddBackdrop(this, { depth: -1, color: Global.ViewBgColor, alpha: 0.5, tap: new Handler(this, this.TurnPage) })
    this.Tap(this.btn_close, this.CloseView)
    this.img_bg.y = ScreenAdaptation.GetScreenSpecialPoints(this)[1]!.y - this.img_bg.height
    clock.loop(BLINK, this, () => {
      this.img_next.visible = !this.img_next.visible
    })
    this.TurnPage()
  }

  private TurnPage(): void {
    const page = this.pages.shift()
    if (!page) {
      this.CloseView()
      return
    }
    WriteLines(this.lab_desc, page)
    // The length is read after shift, so it counts the pages still to come: of two pages, the
    // first shows go_on with 1 left, the second close with 0.
    SetLabelString(this.lab_close, Lan(this.pages.length ? WORD.go_on : WORD.close))
  }
}
