import { PublicClass } from '../../declarations/PublicClass'
import type { RoleId } from '../../net/RoleId'
import { StructSize } from '../../net/StructSize'
import type { ChatMsgObj } from '../chat/ChatMsgBase'
import { ArmyMemberData } from './ArmyMemberData'
import { ArmyChatMsg } from './chat/ArmyChatMsg'
import { ArmyHelpMsg } from './chat/ArmyHelpMsg'
import { CrossArmyBattle } from './cross_battle'
import { type ArmyAssistInfo, ArmyAssistUserInfo } from './records'

/** All that the client knows of the army. This last part holds the role's funds and the requests for help. */
export class ArmyData extends ArmyMemberData {
  readonly cross_battle = new CrossArmyBattle()
  private contribute = 0
  private army_lilian = 0
  private send_assist_count = 0
  /** The oldest first. */
  private assist_user_info_list: ArmyAssistUserInfo[] = []

  ResetData(): void {
    this.ResetPersonalData()
    this.ResetArmyData()
  }

  override ResetPersonalData(): void {
    super.ResetPersonalData()
    this.contribute = this.army_lilian = this.send_assist_count = 0
  }

  override ResetArmyData(): void {
    super.ResetArmyData()
    this.ClearArmyAssistInfo()
  }

  ClearArmyAssistInfo(): void {
    this.assist_user_info_list = []
  }

  SCArmyInfo(contribute: number, army_lilian: number): void {
    this.contribute = contribute
    this.army_lilian = army_lilian
  }

  GetContribute(): number {
    return this.contribute
  }

  CanRaiseSkill(skill_index: number): boolean {
    const skill = this.GetArmySkillData(skill_index)
    const next = skill && this.GetArmySkillConfig(skill.skill_level, skill_index)
    return !!next && this.GetArmyLilian() >= next[1]
  }

  GetArmyLilian(): number {
    return this.army_lilian
  }

  SetArmyAssistSendCount(send_assist_count: number): void {
    this.send_assist_count = send_assist_count
  }

  IsMaxAssistCount(): boolean {
    return this.send_assist_count >= this.GetMaxSendBoxAssistCount()
  }

  SetArmyAssistInfo(requests: readonly ArmyAssistUserInfo[]): void {
    this.assist_user_info_list = requests.toSorted((a, b) => a.assist_time - b.assist_time)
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
    Object.assign(request, { assist_time, data_count, assist_me_list: helpers })
    this.SetArmyAssistInfo(this.assist_user_info_list)
  }

  GetArmyUserBeAssistBaseInfo(assist_user_id: RoleId): ArmyAssistUserInfo | undefined {
    return this.assist_user_info_list.find(request => request.assist_user_id.Equal(assist_user_id))
  }

  GetArmyUserBeAssistList(assist_user_id: RoleId): readonly ArmyAssistInfo[] {
    return this.GetArmyUserBeAssistBaseInfo(assist_user_id)?.assist_me_list ?? []
  }

  IsMainroleAssistArmyUser(assist_user_id: RoleId): boolean {
    return this.GetArmyUserBeAssistList(assist_user_id).some(({ user_id }) => this.IsMainrole(user_id))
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
    const member = this.GetArmyMmeberInfoByRoleId(assist_user_id)
    if (!member) return undefined
    const { role_name: user_name, level, professional, avatar } = member
    const request = Object.assign(new ArmyAssistUserInfo(), { assist_user_id, user_name, level, professional, avatar })
    this.assist_user_info_list.push(request)
    return request
  }
}
