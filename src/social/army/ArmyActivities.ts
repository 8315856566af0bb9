import { ArmyTaskState } from '../../declarations/features/army'
import { ActivityWord } from '../../declarations/features/army_activities'
import type { RoleId } from '../../net/RoleId'
import { UICreater } from '../../ui/base/UICreater'
import { CommonBGDialog, Redraw } from '../../ui/windows/CommonBGDialog'
import { ArmyReminds } from './ArmyReminds'
import { ArmyBossView } from './activities/ArmyBossView'
import { ArmySkillDialog } from './activities/ArmySkillDialog'
import { ArmyTaskDialog } from './activities/ArmyTaskDialog'
import { ArmyBossInjureRankView, ArmyMemberTaskRankView, CrossArmyTaskRankView } from './activities/rankings'
import { ProtocalArmy } from './ProtocalArmy'
import type {
  AcceptArmyTaskInfo,
  ArmyBossDamageInfo,
  ArmySkillData,
  ArmySkillInfo,
  ArmyTaskInfo,
  CrossArmyTaskRankItem,
} from './records'
import { RegisterArmyView } from './screens'

const VIEWS = {
  ArmyBossView,
  ArmySkillDialog,
  ArmyTaskDialog,
  ArmyBossInjureRankView,
  ArmyMemberTaskRankView,
  CrossArmyTaskRankView,
}
const RANKING_SIZE = [540, 460] as const

/** The controller's part for what members do together: skills, star tasks and the boss. */
export abstract class ArmyActivities extends ArmyReminds {
  constructor() {
    super()
    for (const [view_key, View] of Object.entries(VIEWS)) RegisterArmyView(view_key, View)
    RegisterArmyView('ArmyBossInjureRank', CommonBGDialog, [
      'ArmyBossInjureRankView',
      this._data.GetWords(ActivityWord.DamageTitle),
      ...RANKING_SIZE,
    ])
    RegisterArmyView('ArmyMemberTaskRankBGView', CommonBGDialog, [
      'ArmyMemberTaskRankView',
      this._data.GetWords(ActivityWord.MemberRankTitle),
      ...RANKING_SIZE,
    ])
    RegisterArmyView('CrossArmyTaskRankViewBGView', CommonBGDialog, [
      'CrossArmyTaskRankView',
      this._data.GetWords(ActivityWord.CrossRankTitle),
      ...RANKING_SIZE,
    ])
  }

  OpenSkillView(): void {
    UICreater.OpenView('ArmySkillDialog')
    this.SetArmySkillStatus(false)
  }

  OpenArmyTaskView(): void {
    UICreater.OpenView('ArmyTaskDialog')
    this.SetArmyTaskAllFinishStatus(false)
  }

  OpenArmyBossView(): void {
    UICreater.OpenView('ArmyBossView')
  }

  OpenArmyMemberTaskRankView(): void {
    ProtocalArmy.GetInstance().RequestArmyMemberList()
    UICreater.OpenView('ArmyMemberTaskRankBGView')
  }

  OpenCrossArmyTaskRankView(): void {
    ProtocalArmy.GetInstance().CSCrossArmyReq()
    UICreater.OpenView('CrossArmyTaskRankViewBGView')
  }

  SCArmySkillInfo(army_skill_info: ArmySkillInfo): void {
    this._data.SCArmySkillInfo(army_skill_info)
    Redraw('ArmySkillDialog')
    this.SetArmySkillStatus(army_skill_info.skill_info_list.some((_, skill) => this._data.CanRaiseSkill(skill)))
  }

  SCArmySkillInfoChange(skill_type: number, skill_data: ArmySkillData): void {
    this._data.SCArmySkillInfoChange(skill_type, skill_data)
    Redraw('ArmySkillDialog')
  }

  SCArmyTaskCommonInfo(army_task_star: number, next_free_time: number): void {
    this._data.SCArmyTaskCommonInfo(army_task_star, next_free_time)
    Redraw('ArmyTaskDialog')
  }

  SCArmyTaskInfo(accept_info: AcceptArmyTaskInfo): void {
    this._data.SCArmyTaskInfo(accept_info)
    Redraw('ArmyTaskDialog')
    this.CheckTaskTip(false)
  }

  SCArmyTaskInfoChange(task_index: number, task_info: ArmyTaskInfo): void {
    this._data.SCArmyTaskInfoChange(task_index, task_info)
    Redraw('ArmyTaskDialog')
    this.CheckTaskTip(true)
  }

  SCArmyTaskFlushInfo(flush_list: ArmyTaskInfo[]): void {
    this._data.SCArmyTaskFlushInfo(flush_list)
    Redraw('ArmyTaskDialog')
  }

  SCArmyTaskFlushInfoChange(flush_index: number, task_info: ArmyTaskInfo): void {
    this._data.SCArmyTaskFlushInfoChange(flush_index, task_info)
    Redraw('ArmyTaskDialog')
  }

  SCArmyMemberTaskStarChange(role_id: RoleId, task_star: number): void {
    this._data.SCArmyMemberTaskStarChange(role_id, task_star)
    Redraw('ArmyMemberTaskRankView')
  }

  SCCrossArmyTaskRankInfo(rank_list: CrossArmyTaskRankItem[]): void {
    this._data.SCCrossArmyTaskRankInfo(rank_list)
    Redraw('CrossArmyTaskRankView')
  }

  SCCrossArmyTaskRankInfoChange(rank_item: CrossArmyTaskRankItem): void {
    this._data.SCCrossArmyTaskRankInfoChange(rank_item)
    Redraw('CrossArmyTaskRankView')
  }

  SCArmyBossInfoGB(boss_index: number, boss_cur_hp: number): void {
    this._data.SetArmyBossInfo(boss_index, boss_cur_hp)
    Redraw('ArmyBossView')
  }

  SCArmyBossDamageInfo(damage_info_list: ArmyBossDamageInfo[]): void {
    this._data.SetArmyBossDamageInfo(damage_info_list)
    if (this._data.IsInArmy()) UICreater.OpenView('ArmyBossInjureRank')
  }

  SCArmyBossInfoGW(army_boss_free_count: number, army_boss_buy_count: number): void {
    this._data.SetArmyBossChallengeCount(army_boss_free_count, army_boss_buy_count)
    if (!this._data.IsInArmy()) return
    this.SetBossFreeStatus(army_boss_free_count > 0)
    Redraw('ArmyBossView')
  }

  SCArmyBossMaxHp(max_hp: number): void {
    this._data.SetArmyBossMaxHp(max_hp)
    Redraw('ArmyBossView')
  }

  /** The dot for work that is left follows whole lists only, so that it stays off once the player has looked. */
  private CheckTaskTip(is_change: boolean): void {
    const states = this._data.GetAcceptTaskInfo()?.task_list.map(task => task.task_state)
    this.SetArmyTaskStatus(!!states?.includes(ArmyTaskState.ATS_CAN_FINISH))
    if (states && is_change) return
    const is_all_done = !!states?.every(state => state === ArmyTaskState.ATS_FINISH) && !this._data.GetTasksLeft()
    this.SetArmyTaskAllFinishStatus(!is_all_done)
  }
}
