import { Replace } from '../../core/lists'
import type {
  AcceptArmyTaskInfo,
  ArmyBossDamageInfo,
  ArmySkillData,
  ArmySkillInfo,
  ArmyTaskInfo,
  CrossArmyTaskRankItem,
} from './records'
import { GetDayAcceptTaskNum } from './tables'

/** Skills, star tasks and the boss. */
export class ArmyActivityData {
  private army_skill_info: ArmySkillInfo | undefined
  private army_task_star = 0
  private next_free_time = 0
  private task_flust_list: ArmyTaskInfo[] = []
  private accept_task_info: AcceptArmyTaskInfo | undefined
  private army_boss_free_count = 0
  private army_boss_buy_count = 0
  private cross_army_task_rank_list: CrossArmyTaskRankItem[] = []
  private cur_boss_index = 0
  private cur_boss_cur_hp = 0
  private cur_boss_max_hp = 0
  private cur_boss_damage_info_list: ArmyBossDamageInfo[] = []

  /** What the role takes along from army to army. */
  ResetPersonalData(): void {
    this.army_skill_info = this.accept_task_info = undefined
    this.army_task_star = this.next_free_time = this.army_boss_free_count = this.army_boss_buy_count = 0
    this.task_flust_list = []
  }

  /** What belongs to the army. */
  ResetArmyData(): void {
    this.cur_boss_index = this.cur_boss_cur_hp = this.cur_boss_max_hp = 0
    this.cross_army_task_rank_list = []
    this.cur_boss_damage_info_list = []
  }

  SCArmySkillInfo(army_skill_info: ArmySkillInfo): void {
    this.army_skill_info = army_skill_info
  }

  SCArmySkillInfoChange(skill_type: number, skill_data: ArmySkillData): void {
    Replace(this.army_skill_info?.skill_info_list, skill_type, skill_data)
  }

  GetArmySkills(): readonly ArmySkillData[] {
    return this.army_skill_info?.skill_info_list ?? []
  }

  GetArmySkillData(skill_index: number): ArmySkillData | undefined {
    return this.army_skill_info?.skill_info_list[skill_index]
  }

  SCArmyTaskCommonInfo(army_task_star: number, next_free_time: number): void {
    this.army_task_star = army_task_star
    this.next_free_time = next_free_time
  }

  GetMyArmyTaskStar(): number {
    return this.army_task_star
  }

  GetTaskNextFreeTime(): number {
    return this.next_free_time
  }

  SCArmyTaskFlushInfo(flush_list: ArmyTaskInfo[]): void {
    this.task_flust_list = flush_list
  }

  SCArmyTaskFlushInfoChange(flush_index: number, task_info: ArmyTaskInfo): void {
    Replace(this.task_flust_list, flush_index, task_info)
  }

  /** The offers with their empty slots: the server knows an offer by its slot. */
  GetTaskFlushList(): readonly ArmyTaskInfo[] {
    return this.task_flust_list
  }

  SCArmyTaskInfo(accept_info: AcceptArmyTaskInfo): void {
    this.accept_task_info = accept_info
  }

  SCArmyTaskInfoChange(task_index: number, task_info: ArmyTaskInfo): void {
    Replace(this.accept_task_info?.task_list, task_index, task_info)
  }

  GetAcceptTaskInfo(): AcceptArmyTaskInfo | undefined {
    return this.accept_task_info
  }

  /** How many more may be accepted today; unknown until the server has told. */
  GetTasksLeft(): number | undefined {
    return this.accept_task_info && Math.max(0, GetDayAcceptTaskNum() - this.accept_task_info.GetAcceptCount())
  }

  SCCrossArmyTaskRankInfo(rank_list: CrossArmyTaskRankItem[]): void {
    this.cross_army_task_rank_list = rank_list
  }

  SCCrossArmyTaskRankInfoChange(rank_item: CrossArmyTaskRankItem): void {
    const list = this.cross_army_task_rank_list
    const place = list.findIndex(item => item.Equal(rank_item))
    Replace(list, place, rank_item)
  }

  GetCrossArmyTaskRankList(): readonly CrossArmyTaskRankItem[] {
    return this.cross_army_task_rank_list
  }

  SetArmyBossInfo(boss_index: number, boss_cur_hp: number): void {
    this.cur_boss_index = boss_index
    this.cur_boss_cur_hp = boss_cur_hp
  }

  SetArmyBossMaxHp(boss_max_hp: number): void {
    this.cur_boss_max_hp = boss_max_hp
  }

  SetArmyBossDamageInfo(damage_info_list: ArmyBossDamageInfo[]): void {
    this.cur_boss_damage_info_list = [...damage_info_list].sort((a, b) => b.boss_damange - a.boss_damange)
  }

  SetArmyBossChallengeCount(army_boss_free_count: number, army_boss_buy_count: number): void {
    this.army_boss_free_count = army_boss_free_count
    this.army_boss_buy_count = army_boss_buy_count
  }

  GetArmyBossIndex(): number {
    return this.cur_boss_index
  }

  GetArmyBossHp(): [current: number, full: number] {
    return [this.cur_boss_cur_hp, this.cur_boss_max_hp]
  }

  /** The most damage first. */
  GetArmyBossDamageInfo(): readonly ArmyBossDamageInfo[] {
    return this.cur_boss_damage_info_list
  }

  GetArmyBossFreeCount(): number {
    return this.army_boss_free_count
  }

  GetArmyBossBuyCount(): number {
    return this.army_boss_buy_count
  }
}
