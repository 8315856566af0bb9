import { PublicClass } from '../../declarations/PublicClass'
import { assign } from '../../engine'
import type { RoleId } from '../../net/RoleId'
import { StructSize } from '../../net/StructSize'
import type { ChatMsgObj } from '../chat/ChatMsgBase'
import type { ArmyData } from './ArmyData'
import { ArmyChatMsg } from './chat/ArmyChatMsg'
import { ArmyHelpMsg } from './chat/ArmyHelpMsg'
import { type ArmyAssistInfo, ArmyAssistUserInfo } from './records'

/** The members' requests for help, which show among what they say. */
export class ArmyHelpData {
  /** The oldest first. */
  private assist_user_info_list: ArmyAssistUserInfo[] = []

  constructor(private readonly army: ArmyData) {}

  ClearArmyAssistInfo(): void {
    this.assist_user_info_list = []
  }

  SetArmyAssistInfo(requests: readonly ArmyAssistUserInfo[]): void {
    this.assist_user_info_list = [...requests].sort((a, b) => a.assist_time - b.assist_time)
  }

  /** A new request takes its face from the member list; that of a stranger is dropped. */
  ChangeArmyAssistInfo(
    assist_user_id: RoleId,
    assist_time: number,
    data_count: number,
    helpers: ArmyAssistInfo[],
  ): void {
    const request = this.GetArmyUserBeAssistBaseInfo(assist_user_id) ?? this.AddRequest(assist_user_id)
    if (!request) return
    assign(request, { assist_time, data_count, assist_me_list: helpers })
    this.SetArmyAssistInfo(this.assist_user_info_list)
  }

  GetArmyUserBeAssistBaseInfo(assist_user_id: RoleId): ArmyAssistUserInfo | undefined {
    return this.assist_user_info_list.find(request => request.assist_user_id.Equal(assist_user_id))
  }

  GetArmyUserBeAssistList(assist_user_id: RoleId): readonly ArmyAssistInfo[] {
    return this.GetArmyUserBeAssistBaseInfo(assist_user_id)?.assist_me_list ?? []
  }

  IsMainroleAssistArmyUser(assist_user_id: RoleId): boolean {
    return this.GetArmyUserBeAssistList(assist_user_id).some(({ user_id }) => this.army.IsMainrole(user_id))
  }

  /** Cards of the requests that still lack helpers. */
  GetHelpMsgObjList(): ChatMsgObj[] {
    const open = this.assist_user_info_list.filter(({ data_count }) => data_count < StructSize.MAX_ARMY_ASSIST_NUM)
    return open.map(ArmyHelpMsg.CreateMsgObj)
  }

  /** The army's channel. Cards come first, so that one stays ahead of a message of the same second. */
  GetArmyChatMsgObjList(): ChatMsgObj[] {
    const messages = PublicClass.ChatCtrl.GetInstance().GetArmyChatMsgList()
    return [...this.GetHelpMsgObjList(), ...messages.map(ArmyChatMsg.CreateMsgObj)]
  }

  /** The newest of the channel, be it a request that has all its helpers. */
  GetLatestMsgObj(): ChatMsgObj | undefined {
    const request = this.assist_user_info_list.at(-1)
    const message = PublicClass.ChatCtrl.GetInstance().GetLatestArmyChatMsg()
    if (request && request.assist_time >= (message?.chat_time ?? 0)) return ArmyHelpMsg.CreateMsgObj(request)
    return message && ArmyChatMsg.CreateMsgObj(message)
  }

  private AddRequest(assist_user_id: RoleId): ArmyAssistUserInfo | undefined {
    const member = this.army.GetArmyMmeberInfoByRoleId(assist_user_id)
    if (!member) return undefined
    const { role_name: user_name, level, professional, avatar } = member
    const request = assign(new ArmyAssistUserInfo(), { assist_user_id, user_name, level, professional, avatar })
    this.assist_user_info_list.push(request)
    return request
  }
}
