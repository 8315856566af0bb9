/*
 * Holds the settings of the season pass: its seasons, tasks, texts and the two paid tiers. Seasons
 * and tasks are passed on from their own modules, while the tiers are put together here from
 * prices, titles and goods. Each tier's list of lines both names the goods and describes them, so
 * the helpers write the counts into the texts themselves.
 */
import { MoneyID } from '../../src/declarations/money'
import { RATIO } from '../charge/pack'
import { PASS_PRICES } from '../charge/war-order'
import { claimed } from '../kit/left'
import { say, type Words } from '../kit/recipe'
import { styled } from '../kit/rich'
import { chests, type Reward } from '../offers/goods'
import { GOLDEN_EGG } from '../pets/goods'
import { passTitles } from '../titles/titles'
import { PASS_EXP, SEASON_DAYS, seasons } from '../war_order/seasons'
import { chains, taskNames, weeks } from '../war_order/tasks'

/** A line with a count is handed over at once; the others tell of the lane and the levels. */
const line = (item: Reward | [item_id: number], desc: Words) => ({ item, desc })

/**
 * Has no count, so it only tells of the lane and hands nothing over.
 */
const paidLane = line([GOLDEN_EGG], say('每级都有进阶奖励', '每級都有進階獎勵', 'Premium rewards at every level'))
/**
 * `num` is no argument for callers: its default reads the count out of `item`, so that text and
 * goods agree. A count of 100 with the word for chests reads "100 chests right away".
 */
const atOnce = (item: Reward, { zh, tw, en }: Words, [, num] = item) =>
  line(item, say(`立得${num}${zh}`, `立得${num}${tw}`, `${num} ${en} right away`))

/**
 * `place` picks both the price and the title, so each list needs an entry there; the `!` only
 * quiets the compiler, and a missing title would throw while this module loads. A `level` of 0
 * adds no line about levels, which leaves the first tier with three lines and the second with
 * four.
 */
const tier = (place: number, level: number, chest_num: number) => ({
  price: PASS_PRICES[place]!,
  role_title_id: passTitles[place]!.id,
  level,
  reward: [
    paidLane,
    atOnce([MoneyID.Gold, PASS_PRICES[place]! * RATIO], say('贝壳', '貝殼', 'Shells')),
    atOnce(chests(chest_num), say('个宝箱', '個寶箱', 'chests')),
    ...(level
      ? [line([PASS_EXP], say(`战令直升${level}级`, `戰令直升${level}級`, `${level} Pass levels right away`))]
      : []),
  ],
})

/**
 * Placeholders are numbered by meaning, not by where they stand, and the languages may use
 * different ones: 12 takes `{p0}` in Chinese but `{p1}` and `{p2}` in English. Whoever fills a
 * text has to pass all of them. 22 and 23 are two halves of one sentence around the level.
 */
const words: Record<number, Words | string> = {
  0: say('等级', '等級', 'Lv.'),
  1: say(
    '完成任务提升战令等级，每级都有奖励！',
    '完成任務提升戰令等級，每級都有獎勵！',
    'Every level pays. Tasks get you there!',
  ),
  2: "<span style='c1001#20'>{p0}/{p1}</span>",
  /** Both dates, and the name of the second month. */
  3: say('{p0}月{p1}日至{p2}月{p3}日', '{p0}月{p1}日至{p2}月{p3}日', 'Ends {p4} {p3}'),
  4: say('等级奖励', '等級獎勵', 'Rewards'),
  5: say('每周任务', '每週任務', 'Weekly'),
  6: say('赛季任务', '賽季任務', 'Season'),
  7: say('等级', '等級', 'Level'),
  8: say('免费', '免費', 'Free'),
  9: say('进阶', '進階', 'Premium'),
  10: say('大奖', '大獎', 'Grand prize'),
  /** The date with a point, its month's name and its day. */
  11: claimed,
  12: say('{p0}开启', '{p0}開啟', 'Opens {p1} {p2}'),
  13: say('剩余{p0}', '剩餘{p0}', '{p0} left'),
  14: say('已过期', '已過期', 'Expired'),
  15: say('暂时没有可领取的奖励', '暫時沒有可領取的獎勵', 'There is nothing to claim yet'),
  16: say('任务详情', '任務詳情', 'All Steps'),
  17: say('每赛季限购一种', '每賽季限購一種', 'One Pass a season'),
  18: say('进阶战令', '進階戰令', 'Premium Pass'),
  19: say('直升{p0}级', '直升{p0}級', '+{p0} levels'),
  20: say('豪华战令', '豪華戰令', 'Deluxe Pass'),
  21: say('购买等级', '購買等級', 'Buy Levels'),
  22: say('升至', '升至', 'At level'),
  23: say('级，可获得', '級，可獲得', 'you get'),
  24: say('购买级数', '購買級數', 'Levels'),
  25: say('这一周的任务还没有开启', '這一週的任務還沒有開啟', "That week hasn't begun yet"),
  26: styled(
    108,
    30,
    say(
      '花费{p1}贝壳，将战令提升{p0}级？',
      '花費{p1}貝殼，將戰令提升{p0}級？',
      'Raise your Pass level by {p0} for {p1} Shells?',
    ),
  ),
  27: say('进阶战令', '進階戰令', 'Premium Pass'),
  28: say('豪华战令', '豪華戰令', 'Deluxe Pass'),
}

/**
 * The cycle is as long as all seasons together, so another season lengthens it by `SEASON_DAYS`.
 * The first tier comes with no levels and 100 chests, the second with 10 levels and 300 chests.
 */
export default {
  words,
  item_exp: PASS_EXP,
  activity_info: seasons,
  cycle_days: seasons.length * SEASON_DAYS,
  task_name_template: taskNames,
  main_task_info: chains,
  week_task_info: weeks,
  unlock_info: [tier(0, 0, 100), tier(1, 10, 300)],
  buy_level_consume_gold: 100,
  suggess_dialog_show_config: [5, 10, 20, 30, 40, 50],
}
