import { ChatChannelType } from '../../declarations/messages'
import { PublicClass } from '../../declarations/PublicClass'
import type { RoleId } from '../../net/RoleId'
import { UICreater } from '../../ui/base/UICreater'
import { Redraw } from '../../ui/windows/CommonBGDialog'
import type { ArmyData } from './ArmyData'
import type { ArmyReminds } from './ArmyReminds'
import type { ArmyBaseView } from './home/ArmyBaseView'
import { ProtocalArmy } from './ProtocalArmy'
import type { ArmyAssistInfo, ArmyAssistUserInfo } from './records'

/** What members say, and their requests for help among it. */
export class ArmyChannel {
  constructor(
    private readonly data: ArmyData,
    private readonly reminds: ArmyReminds,
  ) {}

  CSGetArmyAssistInfo(): void {
    if (this.data.IsInArmy()) ProtocalArmy.GetInstance().CSGetArmyAssistInfo()
  }

  CSArmyAssistOther(assist_user_id: RoleId): void {
    if (this.data.IsInArmy()) ProtocalArmy.GetInstance().CSArmyAssistOther(assist_user_id)
  }

  SCArmyAssistInfoGB(requests: ArmyAssistUserInfo[]): void {
    this.data.help.SetArmyAssistInfo(requests)
    this.UpdateChatViews()
  }

  SCArmyAssistInfoChange(assist_user_id: RoleId, assist_time: number, count: number, helpers: ArmyAssistInfo[]): void {
    this.data.help.ChangeArmyAssistInfo(assist_user_id, assist_time, count, helpers)
    if (count === 0 && !this.data.IsMainrole(assist_user_id)) this.reminds.SetNewArmyAssistStatus(true)
    this.UpdateChatViews()
  }

  /** Known: the player's own, or read before. The flag comes first: a chat that is on show takes it down again. */
  OnAddNewArmyMsg(is_known: boolean): void {
    if (!is_known) this.reminds.SetNewArmyChatStatus(true)
    this.UpdateChatViews()
  }

  Clear(): void {
    PublicClass.ChatCtrl.GetInstance().GetData().ClearChatRecordByChannelType(ChatChannelType.Army)
    this.data.help.ClearArmyAssistInfo()
    this.UpdateChatViews()
  }

  private UpdateChatViews(): void {
    Redraw('ArmyAssistView')
    UICreater.GetOpenedView<ArmyBaseView>('ArmyBaseView')?.SwitchChat()
    PublicClass.ChatCtrl.GetInstance().UpdateArmyChatView()
  }
}
