/*
 * Lets a role type a friend's invite code, and swaps the entry box for the friend's name once the
 * shared data says the role is bound. A tap or a submit first runs the code past the data's own
 * check, where a refusal becomes a toast. An accepted code goes to the controller, whose answer
 * redraws this view. Nothing here marks the role as bound: the view only shows what the controller
 * has stored.
 */
import type { InputInviteCodeViewScene } from '../../../generated/scenes'
import { SoundManager, UISoundType } from '../../core/SoundManager'
import { GetDefaultName } from '../../core/text/TextMarkup'
import { Caption } from '../../declarations/captions'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { BindKeyBoard, UnBindKeyBoard } from '../../ui/layout/KeyBoard'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { Toast } from '../../ui/Toast'
import type { InviteFriendCtrl } from './InviteFriendCtrl'
import { type InviteFriendData, InviteWord } from './InviteFriendData'

export interface InputInviteCodeView extends InputInviteCodeViewScene {}
/** A young role enters the code of the friend who invited it; from then on this names that friend. */
export class InputInviteCodeView extends H5BaseView {
  constructor(
    private readonly ctrl: InviteFriendCtrl,
    private readonly data: InviteFriendData,
  ) {
    super('InputInviteCodeView')
  }

  override InitUI(): void {
    this.lbl_tips.text = this.data.GetWords(InviteWord.InputHint, this.data.GetInviteLevel())
    this.text_code.capitalized = false
    this.text_code.prompt = this.data.GetWords(InviteWord.InputPrompt)
    SetButtonTextIcon(this.btn_correct, Caption.ConfirmCode)
    SetButtonTextIcon(this.btn_invite, Caption.InviteGifts)
    BindKeyBoard(this, this.text_code)
    this.UpdateView()
  }

  override InitEvent(): void {
    this.btn_correct.on('tap', this, this.ClickCorrect)
    this.text_code.on('submit', this, this.ClickCorrect)
    this.Tap(this.btn_invite, this.ClickInvite, UISoundType.UI_COMMON_VIEW)
  }

  override RemoveFromStage(): void {
    UnBindKeyBoard(this, this.text_code)
  }

  UpdateView(): void {
    const { data } = this
    const is_bound = data.IsBindFriend()
    this.box_entry.visible = this.btn_correct.visible = !is_bound
    this.box_bound.visible = is_bound
    // The bond can also come from the friend list's answer, which fills in no bind info, so a
    // bound role may have no code_role_name yet and shows the default name.
    this.lbl_bound.text = data.GetWords(
      InviteWord.InvitedBy,
      data.GetInviteFriendBindInfo().code_role_name || GetDefaultName(),
    )
  }

  private ClickCorrect(): void {
    const code = String(this.text_code.text)
    const refusal = this.data.GetCodeRefusal(code)
    // No InviteWord is 0, so a plain truth test tells a refusal from undefined, which lets the
    // code through.
    if (refusal) {
      Toast(this.data.GetWords(refusal, this.data.GetInviteLevel()))
      return
    }
    this.SendOnce(() => this.ctrl.BindInviteFriendCode(code))
    SoundManager.GetInstance().PlayUISound()
  }

  private ClickInvite(): void {
    // OpenInvitationView would send a role below the invite level straight back to this input
    // dialog, so the gifts are opened directly.
    this.ctrl.OpenInvitationGiftView()
    this.CloseView()
  }
}
