import { SOUL } from '../items/souls'
import { claimed, notYet } from '../kit/left'
import { say, type Words } from '../kit/recipe'
import { styled } from '../kit/rich'
import { STONE } from '../manor/goods'
import {
  arenaTickets,
  chests,
  feathers,
  hourglasses,
  mountFeed,
  type Reward,
  shells,
  soulFires,
  wood,
} from '../offers/goods'

type WordList = Record<number, Words>
type BoxTask = [type: number, target: number, rewards: Reward[]]
type Gift = [gold: number, limit: number, rewards: Reward[]]
/** The discount is ten times the tenths of the full price; a limit of 0 is none. */
type Goods = [...Reward, gold: number, discount: number, weight: number, limit: number, label: number]

const SADDLE = 3012

export const [OPEN_CHESTS, REACH_CHEST_LEVEL] = [0, 1]

const tab_btn_words: WordList = {
  0: say('七日签到', '七日簽到', 'Sign-in'),
  1: say('开箱有礼', '開箱有禮', 'Chests'),
  2: say('开服礼包', '開服禮包', 'Packs'),
  3: say('折扣商店', '折扣商店', 'Bargains'),
}

const words: WordList = {
  1: styled(116, 20, say('剩余 {p0}', '剩餘 {p0}', 'Ends in {p0}')),
  /** The month, the day and the month's name. */
  2: say('{p0}月{p1}日', '{p0}月{p1}日', '{p2} {p1}'),
  3: say('已签到', '已簽到', 'Claimed'),
  4: say('可领取', '可領取', 'Claim'),
  5: say('这一天已经签过了', '這一天已經簽過了', 'You have claimed this day'),
  6: say('还没到这一天', '還沒到這一天', 'This day is still to come'),
}

const box_task_words: WordList = {
  1: say('开启{p0}个宝箱', '開啟{p0}個寶箱', 'Open {p0} chests'),
  2: say('宝箱升到{p0}级', '寶箱升到{p0}級', 'Raise your chest to level {p0}'),
  3: notYet,
  4: claimed,
}

const gift_words: WordList = {
  2: say('已达上限', '已達上限', 'None left'),
  3: say('已购{p0}/{p1}', '已購{p0}/{p1}', 'Bought {p0}/{p1}'),
  4: say('{p0}折', '{p0}折', '-{p1}%'),
  /** Goes before word 2. */
  5: say('今日刷新次数', '今日刷新次數', 'Refreshes for today: '),
}

const box_task_info: BoxTask[] = [
  ...[100, 300, 800, 2000, 5000].map((num, step): BoxTask => [OPEN_CHESTS, num, [shells(20 + 20 * step)]]),
  ...[3, 6, 9, 12].map((level): BoxTask => [REACH_CHEST_LEVEL, level, [hourglasses(2 * level)]]),
]

const gift_info: Record<string, Gift[]> = {
  default: [
    [60, 1, [shells(60), chests(150), hourglasses(10)]],
    [180, 1, [shells(180), chests(350), mountFeed(150)]],
    [300, 2, [shells(300), chests(600), soulFires(20)]],
    [680, 2, [shells(680), chests(1300), hourglasses(100)]],
  ],
}

const gift_client_info: Record<string, [name: Words, picture: number][]> = {
  default: [
    [say('启程礼包', '啟程禮包', 'First Steps'), 1],
    [say('骑士礼包', '騎士禮包', "Rider's Pack"), 2],
    [say('先锋礼包', '先鋒禮包', "Pioneer's Pack"), 3],
    [say('霸主礼包', '霸主禮包', "Champion's Pack"), 4],
  ],
}

/**
 * What the shop sells for so many shells: a small lot at half the price, and a large one somewhat cheaper. All of it is
 * of use from the first evening on, and there is far more than a shelf holds. Coins are left out, as the shop sells more
 * of them with each level.
 */
const item_pool = (
  [
    [chests(25), 50],
    [hourglasses(5), 50],
    [soulFires(4), 60],
    [[SOUL, 10], 60],
    [mountFeed(400), 40],
    [[SADDLE, 8], 40],
    [wood(100), 40],
    [[STONE, 100], 40],
    [feathers(40), 40],
    [arenaTickets(4), 60],
  ] as const
).flatMap(([[id, num], gold]): Goods[] => [
  [id, num, gold / 2, 50, 1, 1, 1],
  [id, num * 5, gold * 4, 80, 2, 3, 2],
])

const seven_day_reward_info = [
  hourglasses(8),
  shells(100),
  chests(60),
  soulFires(10),
  chests(200),
  shells(200),
  chests(400),
]

/** The activity of a server's first days. */
export default {
  tab_btn_words,
  words,
  seven_day_reward_info: seven_day_reward_info.map(reward => [reward]),
  /** Who misses a day or two still reaches the seventh card. */
  seven_day_open_kaifu_days: 10,
  seven_day_words: seven_day_reward_info.map((_, day) => say(`第${day + 1}天`, `第${day + 1}天`, `Day ${day + 1}`)),
  box_task_info,
  box_task_words,
  gift_info,
  gift_client_info,
  gift_words,
  item_pool,
  daily_refresh_count: 6,
  refresh_consume: [
    [0, 10],
    [2, 20],
    [4, 50],
  ] as [from_count: number, gold: number][],
}
