import type { AgreementDialogScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { ConfigDialogDepth } from '../../declarations/depths'
import { assign, RichText } from '../../engine'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { SetDialogTitle } from '../../ui/windows/DialogTitle'
import type { AgreementCtrl } from './AgreementCtrl'
import { BindScrollHint } from './scroll_hint'

export enum AgreementDialogType {
  Privacy = 0,
  Agreement = 1,
}

const WORD_HOW_TO_CLOSE = 40013
const TITLES = { [AgreementDialogType.Agreement]: 1, [AgreementDialogType.Privacy]: 2 }
const TEXT_WIDTH = 424

export interface AgreementDialog extends AgreementDialogScene {}
/** The whole text of the user agreement or of the privacy policy. */
export class AgreementDialog extends H5BaseDialog {
  private dialog_type = AgreementDialogType.Agreement

  constructor(private readonly ctrl: AgreementCtrl) {
    super('AgreementDialog')
    this.depth = ConfigDialogDepth.UID_MSG_BOX
    this.is_show_effect = false
  }

  SetDialogType(dialog_type: AgreementDialogType): void {
    this.dialog_type = dialog_type
  }

  override InitUI(): void {
    const { ctrl, dialog_type } = this
    SetDialogTitle(this.lb_title, this.title_bg, ctrl.GetWords(TITLES[dialog_type]))
    SetLabelString(this.lb_tips, Lan(WORD_HOW_TO_CLOSE))
    const is_privacy = dialog_type === AgreementDialogType.Privacy
    const text = assign(new RichText(), { leading: 8 })
    SetRichLabelStringEx(text, is_privacy ? ctrl.GetPrivacyContent() : ctrl.GetAgreementContent(), TEXT_WIDTH)
    text.height = text.contentHeight
    this.panel.add(text)
    BindScrollHint(this.panel, this.arrow)
  }

  override InitEvent(): void {
    this.btn_close.on('tap', this, this.CloseView)
  }
}
