/*
 * Sets what arena fights and rankings pay, both in the ordinary arena and in the cross one. Two
 * builders do the work: one turns a base amount of coins into a row for each score step, the other
 * scales the winner's prizes down for each tier of places. The exported settings call them with
 * different amounts.
 */
import type { FightTier, RankTier } from '../../../src/declarations/features/arena'
import { MoneyID } from '../../../src/declarations/money'
import { ARENA_TICKET, HONOR_TICKET } from '../../arena/goods'
import { words } from '../../arena/words'
import { say, type Words } from '../../kit/recipe'
import { honors } from '../../titles/titles'

type Reward = readonly [item_id: number, num: number]

const { Coin, Gold } = MoneyID
const [BOX, HOURGLASS, FEATHER, SADDLE] = [3001, 3002, 3010, 3012]
const SUNDAY = 0

/** From so many points on, a fight pays more. */
const SCORES = [0, 1100, 1250, 1400, 1600, 1800, 2000]
/**
 * With 1000 coins the steps pay 1000 to 7000 on a win.
 */
const fights = (coins: number, prize: (step: number) => Reward): FightTier[] =>
  SCORES.map((score, step) => {
    const won = coins * (1 + step)
    // The second list has a quarter of the coins and no prize, so the base amount should divide by
    // 4 to keep coins whole.
    return [score, [[Coin, won], prize(step)], [[Coin, won / 4]]]
  })

/** The first place of each tier, and its share of what the winner gets. */
const SHARES = [
  [1, 1],
  [2, 0.8],
  [3, 0.7],
  [4, 0.55],
  [11, 0.4],
  [21, 0.3],
  [51, 0.2],
] as const
/**
 * A tier reaches to the place before the next one, so the row for 4 covers places 4 to 10.
 */
const ranks = (best: Reward[], { all = [] as Reward[], title = 0 } = {}): RankTier[] =>
  SHARES.map(([place, share]) => {
    // Rounding up keeps a small prize from vanishing. Second place gets 80 of 100 shells.
    const shared = best.map(([id, num]): Reward => [id, Math.ceil(num * share)])
    // The title goes to the first three places alone, and what is in all is paid in full to each
    // tier.
    return [place, [...(title && place <= 3 ? [[title, 1] as const] : []), ...shared, ...all]]
  })

export default {
  arena_words: words,
  arena_robot_name: {
    1: say('陪练木桩', '陪練木樁', 'Sparring Dummy'),
    2: say('见习角斗士', '見習角鬥士', 'Rookie Gladiator'),
    3: say('竞技场守卫', '競技場守衛', 'Arena Guard'),
  } as Record<number, Words>,
  rank_show_num: 50,
  daily_reward_time: [22, 0, 0] as [hour: number, minute: number, second: number],

  weekly_reward_day: SUNDAY,
  challenge_item_id: ARENA_TICKET,
  challenge_reward: fights(1000, step => [BOX, 3 + step]),
  /** In coins. */
  flush_info: [500],
  daily_rank_reward: ranks(
    [
      [Gold, 100],
      [BOX, 40],
    ],
    { all: [[ARENA_TICKET, 5]] },
  ),
  weekly_rank_reward: ranks(
    [
      [Gold, 500],
      [BOX, 200],
      [SADDLE, 40],
    ],
    { title: honors[0]!.item_id },
  ),

  cross_weekly_reward_day: SUNDAY,
  cross_challenge_item_id: HONOR_TICKET,
  cross_challenge_reward: fights(4000, step => [HOURGLASS, 1 + Math.floor(step / 2)]),
  /** In shells. */
  cross_flush_info: [5],
  cross_daily_rank_reward: ranks([
    [Gold, 150],
    [BOX, 60],
    [FEATHER, 20],
  ]),
  cross_weekly_rank_reward: ranks(
    [
      [Gold, 800],
      [BOX, 300],
      [FEATHER, 100],
      [HOURGLASS, 40],
    ],
    { title: honors[1]!.item_id },
  ),
  challenge_item_buy_info: [5, 20] as [most_a_day: number, price: number],
  /** Each day fills the stock up to this. */
  cross_challenge_item_num: 5,
}
