/*
 * Gathers the settings of the trading game, taking its rounds, traders and limits from the rules
 * module so that the numbers exist only once, and adds prizes, tasks and texts. Events and news
 * are tied by place: both pools are built from the same list in the same order, and each event row
 * carries the place of its news.
 */
import { TaskType, TradeTabWord } from '../../src/declarations/features/trade'
import { MoneyID } from '../../src/declarations/money'
import { taskChain } from '../kit/cross'
import { say, type Words } from '../kit/recipe'
import { events, lastCall } from '../trade/events'
import { STORAGE_CRATE, TRADE_COIN } from '../trade/goods'
import { CRATE_SPACE, DAILY_GAMES, GATED_DAYS, ROUND_SECONDS, ROUNDS, TRADERS, UNDERSELL_PERCENT } from '../trade/rules'
import { words } from '../trade/words'

type Reward = [item_id: number, num: number]
/**
 * One level of a task: what has to be reached, then the item and how many of it are paid.
 */
type Step = [target: number, item_id: number, num: number]

const { Gold, TradeMedal } = MoneyID
const CHEST = 3001

/**
 * Goes to the places after the row before it, down to `last_place`: the row for 3 covers places 2
 * and 3. The row for `TRADERS` takes in everyone else.
 */
const prize = (last_place: number, medals: number, chests: number): [number, Reward[]] => [
  last_place,
  [
    [TradeMedal, medals],
    [CHEST, chests],
  ],
]

/** Each level of a task pays once more what its first pays. */
const rising = (targets: number[], item_id: number, num: number) =>
  targets.map((target, level): Step => [target, item_id, num * (level + 1)])

/**
 * `event_pool` has one row more than there are events, and its number meets `lastCall` at the end
 * of `news_pool`; both must keep that extra entry last. `rising([1, 5, 15, 40, 100], TradeMedal,
 * 40)` pays 40, 80, 120, 160 and 200. The two chains for rank differ in the place to reach, 5 or
 * 3. Each purchase of storage adds the same `CRATE_SPACE` at a higher price.
 */
export default {
  words,
  tab_btn_words: {
    [TradeTabWord.Shop]: say('商店', '商店', 'Shop'),
    [TradeTabWord.Tasks]: say('任务', '任務', 'Tasks'),
    [TradeTabWord.Entrance]: say('集市', '市集', 'Market'),
  },
  open_kaifu_day: GATED_DAYS,
  max_join_count: DAILY_GAMES,
  match_time: 5,
  round_time_out: ROUND_SECONDS,
  round_num: ROUNDS,
  door_speed: 16,
  door_move_px: 12,
  door_open_wait_time: 500,
  event_pool: [...events.map(({ gossip }) => gossip), ''].map(
    (gossip, index): [id: number, news: number, gossip: Words | string] => [index, index, gossip],
  ),
  news_pool: [...events.map(({ news }) => news), lastCall],
  rank_reward: [prize(1, 120, 30), prize(3, 90, 20), prize(6, 60, 10), prize(TRADERS, 30, 5)],
  buy_storage_space: [200, 400, 700, 1100].map((price): [space: number, price: number] => [CRATE_SPACE, price]),
  trade_coin_id: TRADE_COIN,
  storage_item_id: STORAGE_CRATE,
  undersell_goods_price_percent: UNDERSELL_PERCENT,
  main_task_info: [
    taskChain(TaskType.TT_JOIN_ACTIVITY_COUNT, 0, ...rising([1, 5, 15, 40, 100], TradeMedal, 40)),
    taskChain(TaskType.TT_TOTAL_GET_TRADE_COIN, 0, ...rising([5000, 25_000, 100_000, 400_000], CHEST, 20)),
    taskChain(TaskType.TT_SINGLE_ACTIVITY_GET_TRADE_COIN, 0, ...rising([2000, 5000, 9000, 12_000], TradeMedal, 60)),
    taskChain(TaskType.TT_ACTIVITY_RANK, 5, ...rising([1, 8, 25, 60], CHEST, 10)),
    taskChain(TaskType.TT_ACTIVITY_RANK, 3, ...rising([1, 5, 20, 50], Gold, 30)),
  ],
  task_description: {
    [TaskType.TT_JOIN_ACTIVITY_COUNT]: say('参加{p0}局贸易', '參加{p0}局貿易', 'Play a trading game'),
    [TaskType.TT_TOTAL_GET_TRADE_COIN]: say('累计获得{p0}贸易币', '累計獲得{p0}貿易幣', 'Earn {p0} trade coins'),
    [TaskType.TT_SINGLE_ACTIVITY_GET_TRADE_COIN]: say(
      '单局身家达到{p0}',
      '單局身家達到{p0}',
      'Reach a fortune of {p0}',
    ),
    [TaskType.TT_ACTIVITY_RANK]: say('进入前{p1}名{p0}次', '進入前{p1}名{p0}次', 'Finish in the top {p1}'),
  } as Record<number, Words>,
}
