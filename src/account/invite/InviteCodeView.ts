/*
 * Shows the player's own invite code with a button that copies it, both taken from the shared data
 * when the view is set up.
 */
import type { InviteCodeViewScene } from '../../../generated/scenes'
import { Caption } from '../../declarations/captions'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { Toast } from '../../ui/Toast'
import { type InviteFriendData, InviteWord } from './InviteFriendData'

export interface InviteCodeView extends InviteCodeViewScene {}
/** The player's own code, to hand to friends. */
export class InviteCodeView extends H5BaseView {
  constructor(private readonly data: InviteFriendData) {
    super('InviteCodeView')
  }

  override InitUI(): void {
    const { data } = this
    const code = data.GetMyInviteCode()
    this.lbl_code.text = code || '…'
    this.lbl_desc.text = data.GetWords(InviteWord.MyCode)
    this.lbl_tips.text = data.GetWords(InviteWord.MyCodeHint, data.GetInviteLevel())
    // Without a code the label shows only a placeholder, and the button is disabled so that nobody
    // copies an empty text.
    this.btn_copy.disabled = !code
    SetButtonTextIcon(this.btn_copy, Caption.Copy)
    // Only a copy that the platform reports as done gets the toast; a failed one stays silent.
    const copied = (is_copied: boolean) => is_copied && Toast(data.GetWords(InviteWord.Copied))
    this.Tap(this.btn_copy, () => PlatformAdapter.CopyText(code, copied))
  }
}
