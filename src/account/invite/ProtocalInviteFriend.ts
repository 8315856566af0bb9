import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { StructSize } from '../../net/StructSize'

/** The rewards for sharing and inviting, which the game server hands out. */
export class ProtocalInviteFriend extends ProtocalBase {
  private static _Instance: ProtocalInviteFriend | null = null

  static GetInstance(): ProtocalInviteFriend {
    ProtocalInviteFriend._Instance ??= new ProtocalInviteFriend()
    return ProtocalInviteFriend._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1619, this.SCDailyShareInfo)
    this.RegisterProtocal(1620, this.SCInvitationGiftInfo)
    this.AnswerTo(1654, 1619)
    this.AnswerTo(1655, index => PublicClass.InviteFriendCtrl.GetInstance().GetData().GetInvitationGiftStatus(index))
  }

  CSDailyShareGetRewardReq(share_kind: number): void {
    this.Send(1654, 'i', share_kind)
  }

  CSGetInvitationGiftReq(index: number): void {
    this.Send(1655, 'i', index)
  }

  CSInviteFriendUpdateData(count: number): void {
    this.Send(1657, 'i', count)
  }

  /** The second state is that of a share in the chat, which no screen offers. */
  private SCDailyShareInfo(protocal: Protocal): void {
    const [daily_status] = protocal.ReadFMT('hh')
    PublicClass.InviteFriendCtrl.GetInstance().SetDailyShareInfo(daily_status)
  }

  /** The screens take their counts from the web backend, not from here. */
  private SCInvitationGiftInfo(protocal: Protocal): void {
    protocal.ReadFMT('hh')
    const status_list = protocal.ReadFMT('c'.repeat(StructSize.MAX_INVITE_FRIEND_REWARD_NUM))
    PublicClass.InviteFriendCtrl.GetInstance().SetInvitationGiftInfo(status_list)
  }
}
