/*
 * Shows the daily share with its progress and two reward slots, and hands a tap on its button to
 * the controller's ShareDaily. The dialog keeps no status of its own: it reads the shared data,
 * which the game server's message updates through SetDailyShareInfo, and that call also redraws
 * the dialog.
 */
import type { ShareActivityDialogScene } from '../../../generated/scenes'
import { UISoundType } from '../../core/SoundManager'
import { Caption } from '../../declarations/captions'
import { ConfigDialogDepth } from '../../declarations/depths'
import { DAILY_SHARE, InviteRewardStatus } from '../../declarations/features/invites'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { ShowRewardSlot } from '../../ui/widgets/rewards/RewardCells'
import type { InviteFriendCtrl } from './InviteFriendCtrl'
import { type InviteFriendData, InviteWord } from './InviteFriendData'

const { RS_UNREACH, RS_CAN_GET, RS_ALREADY_GET } = InviteRewardStatus

export interface ShareActivityDialog extends ShareActivityDialogScene {}
/** Two rewards a day for telling others of the game. */
export class ShareActivityDialog extends H5BaseDialog {
  constructor(
    private readonly ctrl: InviteFriendCtrl,
    private readonly data: InviteFriendData,
  ) {
    super('ShareActivityDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  override InitEvent(): void {
    this.Tap(this.btn_share, this.OnClickShare)
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
  }

  override OnDisplay(): void {
    this.lbl_close_tips.text = this.data.GetWords(InviteWord.CloseHint)
    this.UpdateView()
  }

  UpdateView(): void {
    // Without the table the dialog still draws, with a goal of 0 and no rewards for the slots.
    const { daily_invite_num = 0, share_reward = [] } = this.data.GetConfig() ?? {}
    const status = this.data.GetDailyShareStatus()
    const is_claimed = status === RS_ALREADY_GET
    this.lbl_share_desc.text = this.data.GetWords(InviteWord.ShareTask, daily_invite_num)
    // The status can only tell 0 or 1 shares. With a daily_invite_num of 1 the text is "0/1" while
    // RS_UNREACH holds, and "1/1" both when the reward is waiting and when it is claimed.
    this.lbl_share_num.text = `${Number(status !== RS_UNREACH)}/${daily_invite_num}`
    // The caption follows the branch that ShareDaily will take: in RS_CAN_GET a tap claims without
    // sharing, otherwise it shares first.
    SetButtonTextIcon(this.btn_share, status === RS_CAN_GET ? Caption.Claim : Caption.Share)
    ShowDot(this.btn_share, !is_claimed)
    // The position of a slot is also the index of its reward, so the first slot shows reward 0 and
    // the second reward 1. A reward missing from the table reaches ShowRewardSlot as undefined.
    for (const [place, slot] of [this.img_item0, this.img_item1].entries()) {
      ShowRewardSlot(this, slot, share_reward[DAILY_SHARE]?.[place], { is_claimed })
    }
  }

  /** Once the day's reward is claimed, the server has nothing more to say. */
  private OnClickShare(): void {
    // A role that has claimed may still share again, so this path skips SendOnce, which suits a
    // request that an answer follows.
    if (this.data.GetDailyShareStatus() === RS_ALREADY_GET) this.ctrl.ShareDaily()
    else this.SendOnce(() => this.ctrl.ShareDaily())
  }
}
