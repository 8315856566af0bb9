/*
 * Holds the welfare offers: charge gifts in three steps, a monthly and a lasting card, the packs
 * for new players, the rewards for ads, and their texts. Opening levels are mostly asked of
 * `levelOf`, so an offer moves along with the feature it belongs to. Rows, names and icons of the
 * charge gifts are matched by place, as each maps over `chargeGifts` in the same order. Amounts
 * that appear twice are constants, so that what is shown and what is paid stay equal.
 */
import { MINI_EQUIP_TYPE as Position } from '../../src/declarations/equipment'
import { ChargeGiftTriggerType } from '../../src/declarations/features/welfare'
import { IconType } from '../../src/declarations/IconType'
import { attributesOf, pieceOf } from '../items/equipment'
import { FIRST_SUIT, partItem } from '../items/suits'
import { starterPiece } from '../items/trophies'
import { say, type Words } from '../kit/recipe'
import { chargeGifts } from '../offers/charge-gifts'
import { chests, coins, hourglasses, type Reward, shells, soulFires, speckledEggs, starDust } from '../offers/goods'
import { levelOf } from './config_icons'
import { FREE_COINS } from './config_shop'

type Text = string | Words
/**
 * Read by place. Rows with the level trigger carry 0 for both the chests and the seconds.
 */
type ChargeGiftRow = [
  level: number,
  limit: number,
  chests_to_open: number,
  trigger: ChargeGiftTriggerType,
  seconds: number,
  rewards: Reward[],
]
/**
 * `wait_seconds` parts one view from the next, and `views_a_day` caps them.
 */
type AdRow = [kind: number, level: number, wait_seconds: number, views_a_day: number, rewards: Reward[]]
interface Card {
  buy_reward: Reward[]
  daily_reward: Reward[]
  /** A privilege, and behind it a value or the id of a title. */
  desc: [text: Text, extra?: Text | number][]
  desc_pos_fix: [dx: number, dy: number]
}

/**
 * In seconds, the unit of the gifts' duration and of the pop-up's interval.
 */
const HOUR = 3600
/** The steps of every charge gift: levels after the first, times the first one's goods, shells, and tenths of the full price. */
const STEPS = [
  { later: 0, times: 1, gold: 60, discount: 2 },
  { later: 10, times: 4, gold: 300, discount: 3 },
  { later: 22, times: 8, gold: 680, discount: 4 },
]

/** Those of the hut stay until they are bought. The others come while chests are opened, and for a few hours. */
const charge_gift_info = chargeGifts.map(({ feature, delay, reward: [id, num] }) =>
  STEPS.map(({ later, times, gold }): ChargeGiftRow => {
    // `delay` belongs to the gift, `later` to the step: a feature from level 10 with a delay of 2
    // has its gifts at levels 12, 22 and 34.
    const level = levelOf(feature) + delay + later
    // A first reward of 5 grows to 5, 20 and 40, with 60, 300 and 680 shells beside it.
    const goods: Reward[] = [[id, num * times], shells(gold)]
    // The hut's gifts sell once and have no time limit. The others can be bought twice, ask for 40
    // chests and last 14,400 seconds.
    return feature === IconType.Home
      ? [level, 1, 0, ChargeGiftTriggerType.CGTT_LEVEL, 0, goods]
      : [level, 2, 40, ChargeGiftTriggerType.CGTT_COUNT, 4 * HOUR, goods]
  }),
)

/**
 * Beyond the two reward lists, the privileges are only texts here: editing a line changes what the
 * card promises, not what it does.
 */
const month_card_info: Card = {
  buy_reward: [shells(300), hourglasses(10)],
  daily_reward: [shells(60), chests(50)],
  desc: [
    [say('每日奖励持续', '每日獎勵持續', 'Daily rewards for'), say('30天', '30天', '30 days')],
    [say('所有视频奖励', '所有影片獎勵', 'Every video reward'), say('免广告', '免廣告', 'without the ad')],
    [say('宝箱免费加速', '寶箱免費加速', 'Free chest speed-ups'), say('一点即得', '一點即得', 'in one tap')],
    [say('探险快速收获', '探險快速收穫', 'Quick hauls in Explore'), say('次数更多', '次數更多', 'more each day')],
  ],
  desc_pos_fix: [0, 4],
}

/**
 * Goes into both the card's text and its `arena_add_coin_percent`, so the two can't drift apart.
 */
const ARENA_PERCENT = 20
const forever_card_info: Card & { arena_add_coin_percent: number } = {
  buy_reward: [shells(980), soulFires(10), hourglasses(20)],
  daily_reward: [shells(80), chests(80), hourglasses(3)],
  desc: [
    [say('每日奖励', '每日獎勵', 'Daily rewards'), say('永久有效', '永久有效', 'forever')],
    [say('竞技场金币', '競技場金幣', 'Coins from the Arena'), `+${ARENA_PERCENT}%`],
    [say('战宠探险', '戰寵探險', 'Pets that explore'), say('收益更高', '收益更高', 'bring more home')],
    [say('可与月卡', '可與月卡', 'Adds to the'), say('同时生效', '同時生效', 'Monthly Card')],
  ],
  desc_pos_fix: [0, 4],
  arena_add_coin_percent: ARENA_PERCENT,
}

/** The suit that the new players' packs bring, part by part. */
const SUIT = 1
/**
 * A pack's entry for one piece of the suit. Packs and shown figure both depend on `SUIT`, so they
 * change together.
 */
const part = (position: Position): Reward => [partItem(SUIT, position), 1]
/**
 * Stands in all four places of `show_avatar`, so the figure wears the whole suit.
 */
const look = FIRST_SUIT + SUIT
/**
 * The second pack leads with this same piece, so the attributes on show are those of the item that
 * the player gets.
 */
const { position, level, tier, quality } = starterPiece

/**
 * Each pack is its top item, then the others. `show_attr` starts with the piece's look, goes on
 * with its attributes and ends in five zeros; note that `pieceOf` takes the tier where
 * `attributesOf` takes the level. The window pops up from level 11 to 19, two hours apart.
 */
const new_player_gift = {
  /** Free and paid packs take turns. */
  gift_bag_info: [
    [hourglasses(5), [shells(20), coins(1000)]],
    [
      [starterPiece.id, 1],
      [part(Position.ME_TYPE_WEAPON), shells(60), chests(100)],
    ],
    [part(Position.ME_TYPE_SHIELD), [shells(30), coins(5000), hourglasses(5)]],
    [part(Position.ME_TYPE_ARMOR), [shells(180), chests(200), hourglasses(15)]],
    [chests(100), [shells(50), coins(10_000), soulFires(3)]],
    [part(Position.ME_TYPE_HELMET), [shells(300), chests(400), hourglasses(30), soulFires(10)]],
  ] as [top: Reward, others: Reward[]][],
  show_avatar: [look, look, look, look] as [helmet: number, armor: number, weapon: number, shield: number],
  show_attr: [pieceOf(position, tier, quality).look, ...attributesOf(position, level, quality), 0, 0, 0, 0, 0],
  model_pos: [190, 490] as [x: number, y: number],
  open_level: levelOf(IconType.NewPlayer),
  kaifu_day: 1,
  pop_view_level: 11,
  /** From level 20 on chests hold better pieces. */
  pop_lower_level: 19,
  pop_view_interval: 2 * HOUR,
}

/**
 * Also the amount in `free_gold_ad`, so the shop's free cell shows what the ad pays.
 */
const FREE_SHELLS = 20
/**
 * The shop's two ads can be repeated after 300 seconds, those for pets and star stones after 600;
 * each allows three views a day.
 */
const ad_info: AdRow[] = [
  [5, levelOf(IconType.Shop), 300, 3, [shells(FREE_SHELLS)]],
  [6, levelOf(IconType.Shop), 300, 3, [coins(FREE_COINS)]],
  [7, levelOf(IconType.Pet), 600, 3, [speckledEggs(1)]],
  [8, levelOf(IconType.StarStone), 600, 3, [starDust(10)]],
]

/**
 * Only the heading is filled in here. `{p0}` and `{p1}` have no dollar sign, so they stay in the
 * text for whoever shows it.
 */
const gift = (heading: string) =>
  `<span style='c108#26'>${heading}</span><br/><i{p0}#56><span style='c115#34'> ×{p1}</span>`

/**
 * For 1002 the caller has to pass both forms of a discount: 2 tenths of the price gives 2 as
 * `{p0}` and 80 as `{p1}`. 3003 uses only the last of its three values.
 */
const words: Record<number, Text> = {
  1000: '{p0}',
  1001: say('原价 {p0}', '原價 {p0}', 'Worth {p0}'),
  /** Tenths of the price, or percent off. */
  1002: say('{p0}折', '{p0}折', '-{p1}%'),
  1003: say('剩余 {p0}', '剩餘 {p0}', 'Ends in {p0}'),
  1004: '{p0}',
  1005: '{p0}',
  1100: say('这个礼包已经结束', '這個禮包已經結束', 'This offer has ended'),
  1101: say('这个礼包已经买完了', '這個禮包已經買完了', 'You have bought all of these'),
  2000: say('购买即得', '購買即得', 'Get now'),
  2001: say('每日可领', '每日可領', 'Every day'),
  2002: say('点击空白处关闭', '點擊空白處關閉', 'Tap outside to close'),
  2005: say('{p0}级开放', '{p0}級開放', 'Opens at level {p0}'),
  2006: say('请先处理宝箱里的装备', '請先處理寶箱裡的裝備', 'First wear or sell the item in your chest'),
  2007: say('剩余{p0}天', '剩餘{p0}天', 'Days left: {p0}'),
  3000: say(gift('本次可领取'), gift('本次可領取'), gift('Your reward')),
  3001: say('免费奖励', '免費獎勵', 'Free Gift'),
  3002: '{p0}',
  /** Views taken, allowed and left. */
  3003: say('剩余{p2}次', '剩餘{p2}次', '{p2} left'),
  3004: say(
    '今天的次数已用完，明天再来吧',
    '今天的次數已用完，明天再來吧',
    'That is all for today. Come back tomorrow',
  ),
  3005: say('还要再等一会儿', '還要再等一會兒', 'The next one is not ready yet'),
  3006: say('{p0}级开放', '{p0}級開放', 'Opens at level {p0}'),
}

/**
 * Every gift's name is paired with the discount of each step, so one gift yields `[name, 2]`,
 * `[name, 3]` and `[name, 4]`. The icon's file is numbered by the gift's place: reordering
 * `chargeGifts` means renaming the pictures too.
 */
export default {
  words,
  charge_gift_info,
  charge_gift_name: chargeGifts.map(({ name }) => STEPS.map(({ discount }): [Words, number] => [name, discount])),
  charge_gift_icon: chargeGifts.map((_, type) => ({
    name: `res/icon/charge_gift_icon/name${type}.png`,
    icon_pos: [350, 346] as [x: number, y: number],
    icon_bg: true,
  })),
  month_card_info,
  forever_card_info,
  new_player_gift,
  ad_info,
  /** The first cell among the shop's packs of shells. */
  free_gold_ad: { diamond_num: FREE_SHELLS, rmb_num: 0 },
}
