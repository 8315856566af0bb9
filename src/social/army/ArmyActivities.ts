import type { RoleId } from '../../net/RoleId'
import { ArmyReminds } from './ArmyReminds'
import type {
  AcceptArmyTaskInfo,
  ArmyBossDamageInfo,
  ArmySkillData,
  ArmySkillInfo,
  ArmyTaskInfo,
  CrossArmyTaskRankItem,
} from './records'
import { OpenArmyScreen } from './screens'

/** The controller's part for what members do together: skills, star tasks and the boss. */
export abstract class ArmyActivities extends ArmyReminds {
  OpenSkillView(): void {
    OpenArmyScreen('ArmySkillDialog')
    this.SetArmySkillStatus(false)
  }

  OpenArmyTaskView(): void {
    OpenArmyScreen('ArmyTaskDialog')
    this.SetArmyTaskAllFinishStatus(false)
  }

  OpenArmyBossView(): void {
    OpenArmyScreen('ArmyBossView')
  }

  SCArmySkillInfo(army_skill_info: ArmySkillInfo): void {
    this._data.SCArmySkillInfo(army_skill_info)
  }

  SCArmySkillInfoChange(skill_type: number, skill_data: ArmySkillData): void {
    this._data.SCArmySkillInfoChange(skill_type, skill_data)
  }

  SCArmyTaskCommonInfo(army_task_star: number, next_free_time: number): void {
    this._data.SCArmyTaskCommonInfo(army_task_star, next_free_time)
  }

  SCArmyTaskInfo(accept_info: AcceptArmyTaskInfo): void {
    this._data.SCArmyTaskInfo(accept_info)
  }

  SCArmyTaskInfoChange(task_index: number, task_info: ArmyTaskInfo): void {
    this._data.SCArmyTaskInfoChange(task_index, task_info)
  }

  SCArmyTaskFlushInfo(flush_list: ArmyTaskInfo[]): void {
    this._data.SCArmyTaskFlushInfo(flush_list)
  }

  SCArmyTaskFlushInfoChange(flush_index: number, task_info: ArmyTaskInfo): void {
    this._data.SCArmyTaskFlushInfoChange(flush_index, task_info)
  }

  SCArmyMemberTaskStarChange(role_id: RoleId, task_star: number): void {
    this._data.SCArmyMemberTaskStarChange(role_id, task_star)
  }

  SCCrossArmyTaskRankInfo(rank_list: CrossArmyTaskRankItem[]): void {
    this._data.SCCrossArmyTaskRankInfo(rank_list)
  }

  SCCrossArmyTaskRankInfoChange(rank_item: CrossArmyTaskRankItem): void {
    this._data.SCCrossArmyTaskRankInfoChange(rank_item)
  }

  SCArmyBossInfoGB(boss_index: number, boss_cur_hp: number): void {
    this._data.SetArmyBossInfo(boss_index, boss_cur_hp)
  }

  SCArmyBossDamageInfo(damage_info_list: ArmyBossDamageInfo[]): void {
    this._data.SetArmyBossDamageInfo(damage_info_list)
  }

  SCArmyBossInfoGW(army_boss_free_count: number, army_boss_buy_count: number): void {
    this._data.SetArmyBossChallengeCount(army_boss_free_count, army_boss_buy_count)
  }

  SCArmyBossMaxHp(max_hp: number): void {
    this._data.SetArmyBossMaxHp(max_hp)
  }
}
