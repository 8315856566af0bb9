/*
 * Describes the weekend camp: picnic baskets come from signing in, topping up and spending, and
 * are traded for goods. Four weekends are built from the same claim lists and bonuses, and only
 * the exchange differs, by one rare and one plain item. Numbers tie the parts together: the tab
 * numbers inside a weekend, the order of the banners and name templates, and the bonus types that
 * lead to their texts.
 */
import {
  type BuffRow,
  type ClaimRow,
  type ExchangeRow,
  RandBuffType,
  ShopExchangeLimitType,
  type Weekend,
} from '../../../src/declarations/features/weekend'
import { MoneyID } from '../../../src/declarations/money'
import { claimed, left, leftToday, notYet } from '../../kit/left'
import { say, type Words } from '../../kit/recipe'
import {
  candles,
  chests,
  coins,
  feathers,
  goldFeathers,
  hourglasses,
  mountFeed,
  type Reward,
  shells,
  soulFires,
  speckledEggs,
} from '../../offers/goods'
import { baskets, PICNIC_BASKET } from '../../opening/goods'

const { SELT_0: ALL_WEEKEND, SELT_1: DAILY } = ShopExchangeLimitType
const DAYS = 2

/**
 * Both days together give 25 baskets, fewer than the 40 a rare item costs.
 */
const signing: ClaimRow[] = [
  [1, [baskets(10), chests(30), coins(5000)]],
  [2, [baskets(15), shells(60), hourglasses(5)]],
]
/**
 * Baskets go by steps of 50 shells: 680 is 13.6 steps, rounded to 14, which makes 75. An amount
 * has to be a multiple of 20, or the hourglasses come out as a fraction.
 */
const toppingUp = [60, 300, 680, 1280, 3280].map(
  (gold): ClaimRow => [gold, [baskets(Math.round(gold / 50) * 5 + 5), chests(gold / 2), hourglasses(gold / 20)]],
)
/**
 * Baskets depend on the row's place and not on its amount, so a row put in between raises the
 * baskets of those after it.
 */
const spending = [100, 300, 600, 1200, 2500, 5000].map(
  (gold, step): ClaimRow => [gold, [baskets(5 + 5 * step), coins(20 * gold)]],
)

const buffs: BuffRow[] = [
  [RandBuffType.RBT_ARENA, 1, [50, 0]],
  [RandBuffType.RBT_MANOR, 1, [30, 0]],
  [RandBuffType.RBT_HUNTTING, 1, [25, 0]],
]

/** Each weekend has a rare and a plain thing of its own, beside what is always there. */
const exchange = (rare: Reward, plain: Reward): ExchangeRow[] => [
  [...rare, ALL_WEEKEND, 1, ...baskets(40)],
  [...plain, ALL_WEEKEND, 3, ...baskets(10)],
  [...soulFires(3), ALL_WEEKEND, 5, ...baskets(12)],
  [...chests(20), DAILY, 5, ...baskets(5)],
  [...hourglasses(3), DAILY, 5, ...baskets(4)],
  [...coins(2000), DAILY, 10, ...baskets(2)],
]

/**
 * A weekend's number is its place counted from 1, so reordering the exchanges renumbers them. The
 * claim lists and bonuses are the same arrays in all four.
 */
const activity_info = [
  exchange(shells(400), mountFeed(50)),
  exchange(goldFeathers(5), feathers(20)),
  exchange(speckledEggs(5), [MoneyID.FightPetFood, 100]),
  exchange(candles(10), hourglasses(10)),
].map(
  (goods, place): Weekend => [
    place + 1,
    DAYS,
    [0, 0, 0],
    [
      [1, signing],
      [2, toppingUp],
      [3, spending],
      [4, goods],
      [5, buffs],
    ],
  ],
)

/**
 * The texts hold {p0} instead of a percentage, so a bonus can change its strength without new
 * words. A type added to buffs needs an entry here too.
 */
const buff_info: Record<number, [name: Words, description: Words]> = {
  [RandBuffType.RBT_ARENA]: [
    say('角斗热潮', '角鬥熱潮', 'Arena Fever'),
    say('竞技场战斗获得的金币增加{p0}%', '競技場戰鬥獲得的金幣增加{p0}%', 'Arena fights pay {p0}% more coins'),
  ],
  [RandBuffType.RBT_MANOR]: [
    say('干劲十足', '幹勁十足', 'Busy Hands'),
    say('家园的工人拉车速度提高{p0}%', '家園的工人拉車速度提高{p0}%', 'Workers pull carts {p0}% faster'),
  ],
  [RandBuffType.RBT_HUNTTING]: [
    say('集市日', '市集日', 'Market Day'),
    say('出售猎物获得的银币增加{p0}%', '出售獵物獲得的銀幣增加{p0}%', 'Animals sell for {p0}% more silver'),
  ],
}

/**
 * Shared by the three tabs where baskets are earned.
 */
const camp = say(
  '来营地过周末，收集野餐篮！',
  '來營地過週末，收集野餐籃！',
  'Spend the weekend with us, and fill your baskets!',
)

const words: Record<number, Words> = {
  1: notYet,
  2: claimed,
  3: say('签到', '簽到', 'Sign-in'),
  4: say('兑换', '兌換', 'Exchange'),
  5: say('累充', '儲值', 'Top up'),
  6: say('消费', '消費', 'Spend'),
  7: say('活动已结束', '活動已結束', 'The weekend is over'),
  8: say('剩余 {p0}', '剩餘 {p0}', 'Ends in {p0}'),
}

/**
 * The cycle's length follows the list, so another weekend needs only another exchange.
 */
export default {
  activity_info,
  cycle_weekends: activity_info.length,
  /** By the tab. */
  banner_words: [
    camp,
    camp,
    camp,
    say('用野餐篮兑换好物！', '用野餐籃兌換好物！', 'Trade your picnic baskets for good things!'),
  ],
  /** Stands below a list that leaves room for it. */
  farewell: say(
    '每个周六、周日营地都会开放，每次带来一种随机加成。没用完的野餐篮可以留到下次。',
    '每個週六、週日營地都會開放，每次帶來一種隨機加成。沒用完的野餐籃可以留到下次。',
    'The camp opens every Saturday and Sunday with a random bonus. Unspent baskets carry over.',
  ),
  buff_info,
  name_template: [
    say('登录第{p0}天', '登入第{p0}天', 'Sign in: day {p0}'),
    say('累计充值{p0}贝壳', '累計儲值{p0}貝殼', 'Top up {p0} Shells'),
    say('累计消费{p0}贝壳', '累計消費{p0}貝殼', 'Spend {p0} Shells'),
  ],
  exchange_show_item: PICNIC_BASKET,
  exchange_limit_name: [left('p2'), leftToday('p2')],
  words,
}
