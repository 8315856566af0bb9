/*
 * Reads the arena settings from the JSON table and turns them into texts, prices, reward tiers and
 * closing times. Settings that differ between the arenas go through GetTwin, which picks the key
 * by is_cross; the others are read directly. GetChallengeOpenTask is the exception, as it asks the
 * icon config.
 */
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { type ArenaWord, RankRewardType, type RankTier } from '../../declarations/features/arena'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'

/**
 * Each key listed here needs a partner in the table with `cross_` in front. The last member stands
 * for `daily_rank_reward` and `weekly_rank_reward`.
 */
type Twin =
  'weekly_reward_day' | 'challenge_item_id' | 'challenge_reward' | 'flush_info' | `${'daily' | 'weekly'}_rank_reward`

/** What the table says about both arenas. */
export class ArenaTables {
  GetArenaConfig() {
    return JsonConfigManager.GetInstance().GetJson('minigame/config_arena')!
  }

  GetArenaWords(word: ArenaWord, ...args: unknown[]): string {
    // Copes with a table that isn't loaded; the other readers of the table need it to be there.
    return Lan(this.GetArenaConfig()?.arena_words[word] ?? '', ...args)
  }

  /** The server counts the names from 0. */
  GetArenaRobotName(index: number): string | undefined {
    // The table's entries start at 1, so the server's index 0 reads entry 1. An index without an
    // entry gives undefined, and the caller has to supply another name.
    return this.GetArenaConfig().arena_robot_name[index + 1]
  }

  GetRankShowNum(): number {
    return this.GetArenaConfig().rank_show_num
  }

  GetChallengeItemID(is_cross: boolean): number {
    return this.GetTwin('challenge_item_id', is_cross)
  }

  GetFlushNeedCoin(is_cross: boolean): number {
    return this.GetTwin('flush_info', is_cross)[0]!
  }

  GetRankReward(type: RankRewardType, is_cross: boolean): readonly RankTier[] {
    return this.GetTwin(type === RankRewardType.RRT_DAILY ? 'daily_rank_reward' : 'weekly_rank_reward', is_cross)
  }

  /** Seconds until the ranks of the day or the week close. */
  GetRewardInterval(type: RankRewardType, is_cross: boolean): number {
    // Both arenas close at the same time of day; only the weekday can differ between them.
    const time = this.GetArenaConfig().daily_reward_time
    return type === RankRewardType.RRT_DAILY
      ? TimeUtil.NextDayInterval(...time)
      : TimeUtil.NextWeekInterval(this.GetTwin('weekly_reward_day', is_cross), ...time)
  }

  GetCrossChallengeItemBuyInfo(): readonly [most_a_day: number, price: number] {
    return this.GetArenaConfig().challenge_item_buy_info
  }

  GetDailyMaxCrossChallengeItem(): number {
    return this.GetArenaConfig().cross_challenge_item_num
  }

  GetChallengeOpenTask(): number | undefined {
    return PublicClass.IconManagerData.GetInstance().GetIconConfig(IconType.Arena1)?.finish_task_id
  }

  /** A key that each arena has for itself. */
  protected GetTwin<Key extends Twin>(key: Key, is_cross: boolean) {
    // For 'flush_info' the cross arena reads `cross_flush_info`. The `as const` keeps the built
    // key a literal type, so the result has the type of the chosen setting instead of a loose one.
    return this.GetArenaConfig()[is_cross ? (`cross_${key}` as const) : key]
  }
}
