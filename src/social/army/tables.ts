/*
 * Gives the rest of the army code its words and numbers out of config_army, so that the table's
 * field names stay in one place. The getters go through GetArmyConfig at the time of the call and
 * keep nothing themselves. Several lookups by index turn a missing entry into an empty text or 0,
 * while others pass on undefined.
 */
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

/**
 * The exclamation mark just quiets the type check. Apart from GetWords, the getters here fail if
 * the config is not loaded.
 */
export function GetArmyConfig() {
  return JsonConfigManager.GetInstance().GetJson('config_army')!
}

export function GetWords(key: number, ...args: unknown[]): string {
  const words: Partial<Record<number, string>> = GetArmyConfig()?.words ?? {}
  // Elsewhere than on the English platform, and for words without an entry in SMALLER, this is
  // undefined and the word's own key is used.
  const smaller = GameUtil.IsENPlatform() ? SMALLER[key] : undefined
  // The smaller wording counts only if the table has it. On the English platform ArmyWord.LedBy
  // reads word 119 when there is one, else its own entry. A key without words gives Lan an empty
  // text.
  return Lan(words[smaller && smaller in words ? smaller : key] ?? '', ...args)
}

export function GetBaseWords(index: ArmyBaseWord): string {
  return GetArmyConfig().army_base_words[index]
}

export function GetPostName(post_index: ArmyPost): string {
  return GetArmyConfig().post_name[post_index] ?? ''
}

export function GetArmyBaseInfo() {
  return GetArmyConfig().army_base_info
}

export function GetCreateArmyNeedLevel(): number {
  return GetArmyConfig().create_army_level
}

export function GetAPViceLeaderNeedMemberNum(): number {
  return GetArmyConfig().vice_leader_zhiyin_need_member_num
}

export function GetArmyRenameItemId(): number {
  return GetArmyConfig().army_remane_item_id
}

export function GetMaxSendBoxAssistCount(): number {
  return GetArmyConfig().send_box_assist_count
}

/** Seconds that one helper saves. */
export function GetBoxAssistTime(): number {
  return GetArmyConfig().box_assist_time
}

export function GetArmySkillIconBuyIndex(skill_index: number): string {
  return GetArmyConfig().army_skill_icon[skill_index] ?? ''
}

/**
 * An entry of army_skill_name is a pair: the skill's name first, the name of its attribute second.
 */
export function GetArmySkillNameBuyIndex(skill_index: number): string {
  return GetArmyConfig().army_skill_name[skill_index]?.[0] ?? ''
}

export function GetArmySkillAttrNameBuyIndex(skill_index: number): string {
  return GetArmyConfig().army_skill_name[skill_index]?.[1] ?? ''
}

/** What the skill gives one level higher, and what the step costs. */
export function GetArmySkillConfig(
  skill_level: number,
  skill_index: number,
): readonly [value: number, cost: number] | undefined {
  // The level picks the row, then the skill its column. A level without a row gives undefined,
  // which callers have to handle as nothing more to gain.
  return GetArmyConfig().army_skill[skill_level]?.[skill_index]
}

export function GetArmyTaskListConfig() {
  return GetArmyConfig().task_list
}

/** The stars count from 0. */
export function GetArmyTaskRewardNum(star: number): number {
  // The first grade of stars is entry 0, and a star beyond the table earns 0.
  return GetArmyConfig().task_star_reward_info[star] ?? 0
}

export function GetDayAcceptTaskNum(): number {
  return GetArmyConfig().day_accept_task_num
}

export function GetFlushNeedGold(): number {
  return GetArmyConfig().flush_need_gold
}

/**
 * This is the table's own array, hence readonly: a change to it would reach every reader.
 */
export function GetArmyTaskRankRewardList(): readonly number[] {
  return GetArmyConfig().rank_reward
}

export function GetWeekResetTime() {
  return GetArmyConfig().week_reset_time
}

/**
 * Meant for the ranking's entries for which IsAIArmy holds. An id without a name gives an empty
 * text.
 */
export function GetAIArmyName(army_id: number): string {
  return GetArmyConfig().ai_army_list[army_id] ?? ''
}

/**
 * The prices themselves set the limit: as many purchases as buy_info has entries.
 */
export function GetArmyBossMaxBuyCount(): number {
  return GetArmyConfig().army_boss.buy_info.length
}

/**
 * Counts from 0. With three prices the indexes 0 to 2 have one, and 3 gives undefined.
 */
export function GetArmyBossBuyPrice(index: number): number | undefined {
  return GetArmyConfig().army_boss.buy_info[index]
}

export function GetArmyBossInfo(index: number) {
  return GetArmyConfig().army_boss.boss_info[index]
}
