import type { LoginPublicNoticeDialogScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { ConfigDialogDepth } from '../../declarations/depths'
import { inks } from '../../declarations/presentation'
import { assign, Label, UiNode, VBox } from '../../engine'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { FitHeight } from '../../ui/layout/FitHeight'
import { SetDialogTitle } from '../../ui/windows/DialogTitle'
import type { LoginPublicNoticeCtrl } from './LoginPublicNoticeCtrl'
import type { NoticeSection } from './LoginPublicNoticeData'
import { BindScrollHint } from './scroll_hint'

const WORD_HOW_TO_CLOSE = 40013
const TEXT_TITLE = 1
const TEXT_GREETING = 2
const TITLE_HEIGHT = 40

export interface LoginPublicNoticeDialog extends LoginPublicNoticeDialogScene {}
/** The announcement, which may be kept from opening by itself for the rest of the day. */
export class LoginPublicNoticeDialog extends H5BaseDialog {
  constructor(private readonly ctrl: LoginPublicNoticeCtrl) {
    super('LoginPublicNoticeDialog')
    this.is_undisturbed = true
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  override InitUI(): void {
    const { ctrl } = this
    const is_from_web = !ctrl.IsWeihuNotice() && ctrl.HasPhpNotice()
    const title = is_from_web ? ctrl.GetPhpNoticeTitle() : ctrl.GetWords(TEXT_TITLE)
    SetDialogTitle(this.lb_title, this.title_bg, title)
    SetLabelString(this.lb_notice, ctrl.GetWords(TEXT_GREETING))
    SetLabelString(this.lb_tips, Lan(WORD_HOW_TO_CLOSE))
    this.sp_check.visible = ctrl.IsDismissed()
    this.ShowSections(this.GetSections(is_from_web))
  }

  override InitEvent(): void {
    this.btn_close.on('tap', this, this.CloseView)
    this.btn_check.on('tap', this, this.SetTodayNotice)
  }

  override RemoveFromStage(): void {
    this.ctrl.SetDismissed(this.sp_check.visible)
  }

  SetTodayNotice(): void {
    this.sp_check.visible = !this.sp_check.visible
  }

  private GetSections(is_from_web: boolean): NoticeSection[] {
    if (is_from_web) return this.ctrl.GetPhpNoticeData()
    return this.ctrl.IsWeihuNotice() ? this.ctrl.GetWeihuContent() : this.ctrl.GetContent()
  }

  private ShowSections(sections: NoticeSection[]): void {
    const box = new VBox()
    // A table may have gaps.
    sections.forEach(section => void box.add(this.MakeSection(section)))
    this.panel.add(box)
    FitHeight(this, this.panel, box.height)
    BindScrollHint(this.panel, this.arrow)
  }

  private MakeSection({ title, content }: NoticeSection): UiNode {
    const { width } = this.panel
    const head = assign(new Label(), { width, height: TITLE_HEIGHT, align: 'center' })
    SetLabelString(head, title, UIFontStyleTemp.SetColorSize(inks.accent, 24))
    const text = assign(new Label(), { y: TITLE_HEIGHT, width, leading: 8, wrap: true })
    const lines = content.map(line => `${line}\n`).join('')
    text.height = SetLabelString(text, lines, UIFontStyleTemp.SetColorSize(inks.first, 22))
    return assign(new UiNode(), { width, height: TITLE_HEIGHT + text.height })
      .add(head)
      .add(text)
  }
}
