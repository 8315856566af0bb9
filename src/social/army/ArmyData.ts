import { ArmyBaseWord, ArmyPost, IsManagingPost } from '../../declarations/features/army'
import { PublicClass } from '../../declarations/PublicClass'
import { assign } from '../../engine'
import type { RoleId } from '../../net/RoleId'
import { Toast } from '../../ui/Toast'
import { ArmyActivityData } from './ArmyActivityData'
import { ArmyHelpData } from './ArmyHelpData'
import { CrossArmyBattle } from './cross_battle'
import {
  type ArmyInfo,
  type ArmyMemberApplyInfo,
  type ArmyMemberChange,
  type ArmyMemberInfo,
  type ArmySettingInfo,
  ArmyVO,
} from './records'
import { GetArmySkillConfig, GetBaseWords, GetMaxSendBoxAssistCount } from './tables'

const { AP_INVALID, AP_LEADER, AP_VICE_LEADER } = ArmyPost

const NoArmy = () => Object.assign(new ArmyVO(), { position: AP_INVALID })

/** The leader, the vice leaders as they came, who is online, the others; those by the time they left, then by name. */
function CompareMembers(a: ArmyMemberInfo, b: ArmyMemberInfo): number {
  const groups = ({ position, online }: ArmyMemberInfo) => [
    position === AP_LEADER,
    position === AP_VICE_LEADER,
    online,
    true,
  ]
  const by_group = groups(a).indexOf(true) - groups(b).indexOf(true)
  if (by_group || IsManagingPost(a.position)) return by_group
  return b.lastTime - a.lastTime || Number(a.role_name < b.role_name) - Number(a.role_name > b.role_name)
}

/** The role's army with its members and applicants, the armies that it could join, and the role's own funds. */
export class ArmyData {
  readonly activities = new ArmyActivityData()
  readonly help = new ArmyHelpData(this)
  readonly cross_battle = new CrossArmyBattle()
  private army_vo = NoArmy()
  private army_member_list: ArmyMemberInfo[] = []
  private member_apply_list: ArmyMemberApplyInfo[] = []
  private army_setting_info: ArmySettingInfo | undefined
  private army_list: ArmyInfo[] = []
  private only_show_not_full_member_army = false
  private contribute = 0
  /** Undefined until the server tells it. */
  private army_lilian: number | undefined
  private send_assist_count = 0

  /** The armies to choose from stay through a reconnect, since their screen does. */
  ResetData(back_to_login: boolean): void {
    this.activities.ResetPersonalData()
    if (back_to_login) {
      this.army_list = []
      this.only_show_not_full_member_army = false
    }
    this.contribute = this.send_assist_count = 0
    this.army_lilian = undefined
    this.ResetArmyData()
  }

  /** The role keeps what it takes along from army to army. */
  ResetArmyData(): void {
    this.activities.ResetArmyData()
    this.help.ClearArmyAssistInfo()
    this.army_vo = NoArmy()
    this.army_member_list = []
    this.army_setting_info = undefined
    this.ClearApplyList()
  }

  SetArmyDetailInfos(army_id: number, army_name: string, position: ArmyPost): void {
    assign(this.army_vo, { army_id, army_name, position })
  }

  SetArmyDetailInfo(army_vo: ArmyVO): void {
    Object.assign(this.army_vo, army_vo)
  }

  /** With the role's own post. */
  GetArmyVo(): Readonly<ArmyVO & { position: ArmyPost }> {
    return this.army_vo
  }

  IsInArmy(): boolean {
    return this.army_vo.army_id > 0
  }

  IsArmyLeader(): boolean {
    return this.army_vo.position === AP_LEADER
  }

  IsManager(position: ArmyPost = this.army_vo.position): boolean {
    return IsManagingPost(position)
  }

  IsMainrole(role_id: RoleId): boolean {
    return role_id.Equal(PublicClass.MainRoleInfo.GetInstance().GetMainRoleId())
  }

  SetArmyMemberList(list: readonly ArmyMemberInfo[]): void {
    this.army_member_list = [...list].sort(CompareMembers)
  }

  GetMemberList(): readonly ArmyMemberInfo[] {
    return this.army_member_list
  }

  GetMemberNum(): number {
    return this.army_member_list.length
  }

  HaveViceLeader(): boolean {
    return this.army_member_list.some(({ position }) => position === AP_VICE_LEADER)
  }

  GetArmyMmeberInfoByRoleId(role_id: RoleId): ArmyMemberInfo | undefined {
    return this.army_member_list.find(member => member.role_id.Equal(role_id))
  }

  /** The role's own post comes in a message of its own. */
  MemberInfoChange({ user_id, ...change }: ArmyMemberChange): void {
    const member = this.GetArmyMmeberInfoByRoleId(user_id)
    if (member) Object.assign(member, change)
    if (change.position === AP_LEADER) this.SetLeader(user_id, change.role_name)
    this.SetArmyMemberList(this.army_member_list)
  }

  SCArmyMemberTaskStarChange(role_id: RoleId, task_star: number): void {
    const member = this.GetArmyMmeberInfoByRoleId(role_id)
    if (member) member.task_star = task_star
  }

  SetMemberApplyList(list: ArmyMemberApplyInfo[]): void {
    this.member_apply_list = list
  }

  GetMemberApplyList(): readonly ArmyMemberApplyInfo[] {
    return this.member_apply_list
  }

  DeleteApplyByRoleId(user_id: RoleId): void {
    this.member_apply_list = this.member_apply_list.filter(apply => !apply.user_id.Equal(user_id))
  }

  ClearApplyList(): void {
    this.member_apply_list = []
  }

  SCApplySettingInfo(info: ArmySettingInfo): void {
    this.army_setting_info = info
  }

  GetArmySettingInfo(): Readonly<ArmySettingInfo> | undefined {
    return this.army_setting_info
  }

  SetArmyList(list: ArmyInfo[]): void {
    this.army_list = list
  }

  /** As far as the filter lets them through. */
  GetArmyList(): ArmyInfo[] {
    return this.army_list.filter(army => !this.only_show_not_full_member_army || !army.IsFull())
  }

  SetAppliedArmyList(army_ids: readonly number[]): void {
    for (const army of this.army_list) army.has_apply = army_ids.includes(army.army_id)
  }

  SetOnlyShowNotFullMemberArmy(flag: boolean): void {
    this.only_show_not_full_member_army = flag
  }

  GetOnlyShowNotFullMemberArmy(): boolean {
    return this.only_show_not_full_member_army
  }

  SCArmyInfo(contribute: number, army_lilian: number): void {
    this.contribute = contribute
    this.army_lilian = army_lilian
  }

  GetContribute(): number {
    return this.contribute
  }

  CanRaiseSkill(skill_index: number): boolean {
    const skill = this.activities.GetArmySkillData(skill_index)
    const next = skill && GetArmySkillConfig(skill.skill_level, skill_index)
    return !!next && this.GetArmyLilian() >= next[1]
  }

  CanRaiseAnySkill(): boolean {
    return this.activities.GetArmySkills().some((_, skill) => this.CanRaiseSkill(skill))
  }

  HasLilian(): boolean {
    return this.army_lilian !== undefined
  }

  GetArmyLilian(): number {
    return this.army_lilian ?? 0
  }

  SetArmyAssistSendCount(send_assist_count: number): void {
    this.send_assist_count = send_assist_count
  }

  IsMaxAssistCount(): boolean {
    return this.send_assist_count >= GetMaxSendBoxAssistCount()
  }

  private SetLeader(leader_id: RoleId, leader_name: string): void {
    const is_leader = this.IsMainrole(leader_id)
    if (is_leader !== this.IsMainrole(this.army_vo.leader_id)) {
      Toast(GetBaseWords(is_leader ? ArmyBaseWord.LeaderNow : ArmyBaseWord.LeaderNoMore))
    }
    assign(this.army_vo, { leader_id, leader_name })
  }
}
