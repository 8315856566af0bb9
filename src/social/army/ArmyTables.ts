/*
 * Answers questions about the army's rules and wording from one JSON table, config_army. The
 * getters fetch the table anew through GetArmyConfig and keep nothing, so the class has no state
 * of its own. Some lookups turn a missing entry into an empty string or 0, while others hand back
 * undefined, and a caller has to know which it is dealing with. The boss getters build on one
 * another, from the boss section to one boss and on to its rewards.
 */
import type { FBResult } from '../../battle/CompleteFBResultInfo'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { Lan } from '../../core/text/Language'
import { type ArmyBaseWord, type ArmyPost, ArmyWord } from '../../declarations/features/army'
import { GameUtil } from '../../platform/GameUtil'

/** The English edition may have the same words in smaller letters. */
const SMALLER: Partial<Record<number, number>> = {
  [ArmyWord.NameWithRoom]: 117,
  [ArmyWord.NameFull]: 118,
  [ArmyWord.LedBy]: 119,
  [ArmyWord.Requirement]: 120,
  [ArmyWord.RequirementUnmet]: 121,
  [ArmyWord.Id]: 112,
  [ArmyWord.Leader]: 113,
  [ArmyWord.Members]: 114,
  [ArmyWord.Notice]: 115,
  [ArmyWord.Welcome]: 116,
  [ArmyWord.Limit]: 123,
  [ArmyWord.LimitReached]: 124,
}

/** What the army's table says. */
export class ArmyTables {
  /**
   * The table must be loaded before the getters are used. Apart from GetWords, which makes do with
   * an empty list of words, they read straight from the result and would throw without it.
   */
  GetArmyConfig() {
    return JsonConfigManager.GetInstance().GetJson('config_army')!
  }

  GetWords(key: number, ...args: unknown[]): string {
    const words: Partial<Record<number, string>> = this.GetArmyConfig()?.words ?? {}
    // On the English platform ArmyWord.Id, for example, becomes 112. The next line keeps that key
    // only if the table holds it and otherwise returns to the usual one; a key with no words at
    // all ends as an empty string.
    const smaller = GameUtil.IsENPlatform() ? SMALLER[key] : undefined
    return Lan(words[smaller && smaller in words ? smaller : key] ?? '', ...args)
  }

  GetBaseWords(index: ArmyBaseWord): string {
    return this.GetArmyConfig().army_base_words[index]
  }

  GetPostName(post_index: ArmyPost): string {
    return this.GetArmyConfig().post_name[post_index] ?? ''
  }

  GetArmyBaseInfo() {
    return this.GetArmyConfig().army_base_info
  }

  GetCreateArmyNeedLevel(): number {
    return this.GetArmyConfig().create_army_level
  }

  GetAPViceLeaderNeedMemberNum(): number {
    return this.GetArmyConfig().vice_leader_zhiyin_need_member_num
  }

  GetArmyRenameItemId(): number {
    return this.GetArmyConfig().army_remane_item_id
  }

  GetMaxSendBoxAssistCount(): number {
    return this.GetArmyConfig().send_box_assist_count
  }

  /** Seconds that one helper saves. */
  GetBoxAssistTime(): number {
    return this.GetArmyConfig().box_assist_time
  }

  GetArmySkillIconBuyIndex(skill_index: number): string {
    return this.GetArmyConfig().army_skill_icon[skill_index] ?? ''
  }

  /**
   * An entry of army_skill_name is a pair: the skill's own name first, then the name of the
   * attribute, which GetArmySkillAttrNameBuyIndex reads.
   */
  GetArmySkillNameBuyIndex(skill_index: number): string {
    return this.GetArmyConfig().army_skill_name[skill_index]?.[0] ?? ''
  }

  GetArmySkillAttrNameBuyIndex(skill_index: number): string {
    return this.GetArmyConfig().army_skill_name[skill_index]?.[1] ?? ''
  }

  /** What the skill gives one level higher, and what the step costs. */
  GetArmySkillConfig(skill_level: number, skill_index: number): readonly [value: number, cost: number] | undefined {
    // Row 0 is the step from level 0 to level 1, row 1 the step to level 2. Undefined means that
    // there is no such step, which a caller can take as the top level.
    return this.GetArmyConfig().army_skill[skill_level]?.[skill_index]
  }

  GetArmyTaskListConfig() {
    return this.GetArmyConfig().task_list
  }

  /** The stars count from 0. */
  GetArmyTaskRewardNum(star: number): number {
    // Star 2 therefore reads the third entry, and a star beyond the list is worth 0.
    return this.GetArmyConfig().task_star_reward_info[star] ?? 0
  }

  GetDayAcceptTaskNum(): number {
    return this.GetArmyConfig().day_accept_task_num
  }

  GetFlushNeedGold(): number {
    return this.GetArmyConfig().flush_need_gold
  }

  GetArmyTaskRankRewardList(): readonly number[] {
    return this.GetArmyConfig().rank_reward
  }

  GetWeekResetTime() {
    return this.GetArmyConfig().week_reset_time
  }

  GetAIArmyName(army_id: number): string {
    return this.GetArmyConfig().ai_army_list[army_id] ?? ''
  }

  GetArmyBossConfig() {
    return this.GetArmyConfig().army_boss
  }

  /**
   * There are as many purchases as prices. With three prices, indexes 0 to 2 have one, and
   * GetArmyBossBuyPrice gives undefined for index 3.
   */
  GetArmyBossMaxBuyCount(): number {
    return this.GetArmyBossConfig().buy_info.length
  }

  GetArmyBossBuyPrice(index: number): number | undefined {
    return this.GetArmyBossConfig().buy_info[index]
  }

  GetArmyBossInfo(index: number) {
    return this.GetArmyBossConfig().boss_info[index]
  }

  /**
   * Rewards for a challenge stand second in a boss's entry. An index without a boss gives
   * undefined instead of an error.
   */
  GetArmyBossChallengeReward(index: number) {
    return this.GetArmyBossInfo(index)?.[1]
  }

  /**
   * A result that names no boss falls back to -1, which matches no entry. A default of 0 would
   * wrongly give the first boss's rewards.
   */
  GetArmyBossRewardList({ boss_index = -1 }: Partial<FBResult>) {
    return this.GetArmyBossChallengeReward(boss_index)
  }
}
