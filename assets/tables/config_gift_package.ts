/*
 * Defines the gift packs, the two level-based funds, the top-up streaks and their texts. Rewards
 * are made by the small functions from the goods list, such as shells or chests, which take an
 * amount. The funds are computed row by row by plan, while packs and streak days are written out
 * as tuples. As tuples are read by position, the order of their parts must match the types below.
 */
import { claimed, left } from '../kit/left'
import { say, type Words } from '../kit/recipe'
import { styled } from '../kit/rich'
import { chests, coins, hourglasses, type Reward, shells, soulFires } from '../offers/goods'

/**
 * The normal rewards come from plan's free function; the advanced ones hold shells and, in some
 * rows, an extra.
 */
type PlanRow = [level: number, normal: Reward[], advanced: Reward[]]
/**
 * In the rows with a price, the shells inside equal the gold number, so the other goods come on
 * top.
 */
type DailyPack = [gold: number, limit: number, order: number, rewards: Reward[]]
/**
 * Both parts of from are starting points: [30, 2] names level 30 and day 2.
 */
type TimeLimitGift = [name: Words, limit: number, from: [level: number, day: number], rewards: Reward[]]
type ChargedDay = [target: number, rewards: Reward[]]
/**
 * The end of one streak is the first day of the next: [1, 8] is followed by [8, 15], so end has to
 * be read as exclusive for the weeks not to overlap.
 */
type Streak = [days: [first: number, end: number], daily_reward: Reward, rows: ChargedDay[]]

/** Every third row of a plan holds a second thing. */
const plan = (levels: number[], free: (row: number) => Reward, extra: (row: number) => Reward): PlanRow[] =>
  levels.map((level, row) => [level, [free(row)], [shells(200 + 40 * row), ...(row % 3 ? [] : [extra(row)])]])

/**
 * The row with gold 0 is the free pack.
 */
const daily_gift_info: DailyPack[] = [
  [0, 1, 0, [shells(10), chests(20)]],
  [60, 1, 1, [shells(60), chests(100), hourglasses(8)]],
  [180, 2, 2, [shells(180), chests(260), hourglasses(20), coins(10_000)]],
  [300, 2, 3, [shells(300), chests(450), hourglasses(35), soulFires(10)]],
  [680, 3, 4, [shells(680), chests(1000), hourglasses(80), soulFires(25)]],
]

const gift_info: TimeLimitGift[] = [
  [say('寻宝者礼包', '尋寶者禮包', "Seeker's Bundle"), 1, [1, 1], [shells(60), chests(150), coins(5000)]],
  [say('争分夺秒礼包', '爭分奪秒禮包', 'Race Against Time'), 2, [1, 1], [shells(300), hourglasses(100), coins(10_000)]],
  [say('注灵礼包', '注靈禮包', 'Infusion Bundle'), 2, [1, 1], [shells(680), soulFires(60), chests(600)]],
  [
    say('酋长的宝藏', '酋長的寶藏', "Chieftain's Hoard"),
    3,
    [1, 1],
    [shells(1280), chests(2200), hourglasses(200), soulFires(60)],
  ],
  [
    say('传说宝库', '傳說寶庫', 'Vault of Legends'),
    3,
    [30, 2],
    [shells(1980), chests(3600), hourglasses(320), soulFires(100)],
  ],
]

/**
 * One row per day of a streak. The six streaks share this very array, so an edit here changes them
 * all.
 */
const CHARGED_DAYS: ChargedDay[] = [
  [60, [chests(60), hourglasses(5)]],
  [60, [chests(80), coins(8000)]],
  [60, [shells(100), chests(100), soulFires(5)]],
  [120, [chests(150), hourglasses(15)]],
  [120, [shells(300), chests(300), soulFires(15)]],
]
/** One for each of the server's first weeks. */
const continuous_charge_activity = [1, 8, 15, 22, 29, 36].map(
  (first): Streak => [[first, first + 7], chests(10), CHARGED_DAYS],
)

/**
 * The English text passes an empty after, which leaves an empty last span. Spaces around the
 * number belong to the arguments.
 */
const streak = (before: string, after: string) =>
  `<span style='c108#28'>${before}</span><span style='c115#32'>{p0}</span><span style='c108#28'>${after}</span>`
/**
 * Adds the counter behind the text. Since {p2} is also the amount named in the text, the goal
 * shows twice and stays the same in both places.
 */
const chargedDay = (text: string) => `${text} <span style='c115#24'>({p1}/{p2})</span>`

/**
 * The keys have gaps, so entries must keep their numbers.
 */
const words: Record<number, Words> = {
  0: say('等级', '等級', 'Level'),
  1: say('免费', '免費', 'Free'),
  2: say('基金奖励', '基金獎勵', 'With the fund'),
  3: say(
    '购买即得{p0}贝壳，解锁全部基金奖励，已达等级可补领！',
    '購買即得{p0}貝殼，解鎖全部基金獎勵，已達等級可補領！',
    '{p0} Shells at once, and every fund reward, past levels too!',
  ),
  6: say('今天已经买完了，明天再来吧', '今天已經買完了，明天再來吧', 'Sold out for today. Come back tomorrow'),
  7: say('后刷新', '後刷新', ' until refresh'),
  9: left('p2'),
  11: say('剩余 {p0}', '剩餘 {p0}', 'Ends in {p0}'),
  12: say('免费', '免費', 'Free'),
  13: say(streak('已连续充值 ', ' 天'), streak('已連續儲值 ', ' 天'), streak('Days topped up: ', '')),
  14: say('今天的赠礼已领取，明天再来吧', '今天的贈禮已領取，明天再來吧', "You have today's gift. Come back tomorrow"),
  15: say(
    chargedDay('第{p0}天：充值{p2}贝壳'),
    chargedDay('第{p0}天：儲值{p2}貝殼'),
    chargedDay('Day {p0}: top up {p2} Shells'),
  ),
  16: claimed,
  17: say('剩余 {p0}', '剩餘 {p0}', 'Ends in {p0}'),
  18: styled(110, 22, say('今日目标已达成！', '今日目標已達成！', "Today's goal is reached!")),
  19: styled(108, 22, say('今日目标还未达成', '今日目標還未達成', "Today's goal not reached yet")),
}

const tab_btn_words: Record<number, Words> = {
  0: say('等级基金', '等級基金', 'Level Fund'),
  1: say('宝箱基金', '寶箱基金', 'Chest Fund'),
  2: say('每日礼包', '每日禮包', 'Daily Packs'),
}

/**
 * Rows count from zero, so the extra comes in rows 0, 3, 6 and so on. In the level fund, row 0 is
 * level 7 with 20 shells free and 200 shells plus 200 chests advanced; row 1 is level 12 with 25
 * free and 240 shells alone.
 */
export default {
  words,
  tab_btn_words,
  level_inverst_reward_info: plan(
    [7, 12, 18, 24, 30, 40, 50, 60, 70, 80, 100, 120],
    row => shells(20 + 5 * row),
    row => chests(200 + 50 * row),
  ),
  box_inverst_reward_info: plan(
    [3, 5, 7, 9, 11, 13, 15, 17, 19, 21],
    row => hourglasses(3 + row),
    row => hourglasses(30 + 10 * row),
  ),
  daily_gift_info,
  time_limit_gift: { gift_info },
  continuous_charge_activity,
}
