/*
 * Stands between the server's messages on the army's shared activities and the screens that show
 * them. Each `SC` method stores the news in ArmyData first and then redraws or opens the view
 * concerned, so that the view finds the new values. Where the news bears on a red dot, ArmyReminds
 * is told as well. The `Open` methods work the other way: they open a view and either clear its
 * dot or ask the server for fresh data.
 */
import type { FBResult } from '../../battle/CompleteFBResultInfo'
import { ArmyTaskState } from '../../declarations/features/army'
import type { RoleId } from '../../net/RoleId'
import { UICreater } from '../../ui/base/UICreater'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { Redraw } from '../../ui/windows/CommonBGDialog'
import type { ArmyData } from './ArmyData'
import type { ArmyReminds } from './ArmyReminds'
import { ProtocalArmy } from './ProtocalArmy'
import type {
  AcceptArmyTaskInfo,
  ArmyBossDamageInfo,
  ArmySkillData,
  ArmySkillInfo,
  ArmyTaskInfo,
  CrossArmyTaskRankItem,
} from './records'
import { GetArmyBossInfo } from './tables'

/** What members do together: skills, star tasks and the boss. */
export class ArmyActivities {
  constructor(
    private readonly data: ArmyData,
    private readonly reminds: ArmyReminds,
  ) {}

  OpenSkillView(): void {
    UICreater.OpenView('ArmySkillDialog')
    this.reminds.SetArmySkillStatus(false)
  }

  /**
   * Looking is enough to clear this dot. The one for tasks ready to be finished is left alone.
   */
  OpenArmyTaskView(): void {
    UICreater.OpenView('ArmyTaskDialog')
    this.reminds.SetArmyTaskAllFinishStatus(false)
  }

  /** For taking part, whoever wins. */
  GetArmyBossRewardList({ boss_index = -1 }: Partial<FBResult>): readonly ItemPair[] | undefined {
    // A result without a `boss_index` is looked up as -1, and the caller must be ready for
    // undefined.
    return GetArmyBossInfo(boss_index)?.[1]
  }

  OpenArmyMemberTaskRankView(): void {
    // The view does not wait for the answer and may first show the list from before.
    ProtocalArmy.GetInstance().RequestArmyMemberList()
    UICreater.OpenView('ArmyMemberTaskRankBGView')
  }

  OpenCrossArmyTaskRankView(): void {
    ProtocalArmy.GetInstance().CSCrossArmyReq()
    UICreater.OpenView('CrossArmyTaskRankViewBGView')
  }

  SCArmySkillInfo(army_skill_info: ArmySkillInfo): void {
    this.data.activities.SCArmySkillInfo(army_skill_info)
    Redraw('ArmySkillDialog')
    // Worked out from the stored skills, so it must follow the update above. A change of a single
    // skill does not touch the dot.
    this.reminds.SetArmySkillStatus(this.data.CanRaiseAnySkill())
  }

  SCArmySkillInfoChange(skill_type: number, skill_data: ArmySkillData): void {
    this.data.activities.SCArmySkillInfoChange(skill_type, skill_data)
    Redraw('ArmySkillDialog')
  }

  SCArmyTaskCommonInfo(army_task_star: number, next_free_time: number): void {
    this.data.activities.SCArmyTaskCommonInfo(army_task_star, next_free_time)
    Redraw('ArmyTaskDialog')
  }

  SCArmyTaskInfo(accept_info: AcceptArmyTaskInfo): void {
    this.data.activities.SCArmyTaskInfo(accept_info)
    Redraw('ArmyTaskDialog')
    // A whole list may switch on the dot for work that is left; the change of one task passes true
    // and may not.
    this.CheckTaskTip(false)
  }

  SCArmyTaskInfoChange(task_index: number, task_info: ArmyTaskInfo): void {
    this.data.activities.SCArmyTaskInfoChange(task_index, task_info)
    Redraw('ArmyTaskDialog')
    this.CheckTaskTip(true)
  }

  SCArmyTaskFlushInfo(flush_list: ArmyTaskInfo[]): void {
    this.data.activities.SCArmyTaskFlushInfo(flush_list)
    Redraw('ArmyTaskDialog')
  }

  SCArmyTaskFlushInfoChange(flush_index: number, task_info: ArmyTaskInfo): void {
    this.data.activities.SCArmyTaskFlushInfoChange(flush_index, task_info)
    Redraw('ArmyTaskDialog')
  }

  SCArmyMemberTaskStarChange(role_id: RoleId, task_star: number): void {
    // The stars belong to the member list, which ArmyData keeps itself and not in its
    // `activities`.
    this.data.SCArmyMemberTaskStarChange(role_id, task_star)
    Redraw('ArmyMemberTaskRankView')
  }

  SCCrossArmyTaskRankInfo(rank_list: CrossArmyTaskRankItem[]): void {
    this.data.activities.SCCrossArmyTaskRankInfo(rank_list)
    Redraw('CrossArmyTaskRankView')
  }

  SCCrossArmyTaskRankInfoChange(rank_item: CrossArmyTaskRankItem): void {
    this.data.activities.SCCrossArmyTaskRankInfoChange(rank_item)
    Redraw('CrossArmyTaskRankView')
  }

  SCArmyBossInfoGB(boss_index: number, boss_cur_hp: number): void {
    this.data.activities.SetArmyBossInfo(boss_index, boss_cur_hp)
    Redraw('ArmyBossView')
  }

  SCArmyBossDamageInfo(damage_info_list: ArmyBossDamageInfo[]): void {
    this.data.activities.SetArmyBossDamageInfo(damage_info_list)
    // The damage is stored in any case, but the ranking pops up only for somebody who is still in
    // an army.
    if (this.data.IsInArmy()) UICreater.OpenView('ArmyBossInjureRank')
  }

  SCArmyBossInfoGW(army_boss_free_count: number, army_boss_buy_count: number): void {
    this.data.activities.SetArmyBossChallengeCount(army_boss_free_count, army_boss_buy_count)
    // The counts are kept even without an army; only the dot and the redraw are skipped.
    if (!this.data.IsInArmy()) return
    this.reminds.SetBossFreeStatus(army_boss_free_count > 0)
    Redraw('ArmyBossView')
  }

  SCArmyBossMaxHp(max_hp: number): void {
    this.data.activities.SetArmyBossMaxHp(max_hp)
    Redraw('ArmyBossView')
  }

  /** The dot for work that is left follows whole lists only, so that it stays off once the player has looked. */
  private CheckTaskTip(is_change: boolean): void {
    // Stays undefined until the accepted tasks are known. Then no task counts as ready, and the
    // work counts as not done.
    const states = this.data.activities.GetAcceptTaskInfo()?.task_list.map(task => task.task_state)
    this.reminds.SetArmyTaskStatus(!!states?.includes(ArmyTaskState.ATS_CAN_FINISH))
    // Without this, each finished task would bring back a dot that `OpenArmyTaskView` has just
    // cleared.
    if (states && is_change) return
    // `every` is true for an empty list, so with nothing accepted the tasks left decide: 0 means
    // done, 2 means there is still work.
    const is_all_done =
      !!states?.every(state => state === ArmyTaskState.ATS_FINISH) && !this.data.activities.GetTasksLeft()
    // Despite its name the status is true while work is left, hence the negation.
    this.reminds.SetArmyTaskAllFinishStatus(!is_all_done)
  }
}
