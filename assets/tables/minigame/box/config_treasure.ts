/*
 * Lays out a ring of 30 cells that the player walks by rolling dice, with the price of a roll, the
 * free rolls to be had each day and the texts. Small helpers build the cells, and five rows of six
 * are flattened into the one list that gives their order round the board. The texts for special
 * cells repeat numbers from the cells, so the two have to change together.
 */
import {
  TREASURE_TYPE as Kind,
  type TreasureCell,
  TreasureWord as Word,
} from '../../../../src/declarations/features/treasure'
import { IconType } from '../../../../src/declarations/IconType'
import { MoneyID } from '../../../../src/declarations/money'
import { say } from '../../../kit/recipe'
import { CANDLE, SHARD } from '../../../totems/spirits'
import { levelOf } from '../../config_icons'

const [FEED, CHEST, HOURGLASS, SADDLE, DIE] = [2006, 3001, 3002, 3012, 3019]

/**
 * A plain prize leaves both numbers at 0 and has one pair of item and count.
 */
const prize = (item_id: number, count: number): TreasureCell => [Kind.ITEM, 0, 0, [[item_id, count]]]
/**
 * The words explain the factors 2 and 3 only; another factor would need a text of its own.
 */
const times = (factor: number): TreasureCell => [Kind.RANDOM_NUM, factor, 0, []]
/**
 * The 3 is the most rolls to win, as the text promises 1 to 3.
 */
const rolls: TreasureCell = [Kind.ADD_FREE_COUNT, 3, 0, []]
/**
 * Five chests, taken 1 to 6 times, make the 5 to 30 that the text names. Both sacks on the board
 * are this same object.
 */
const sack: TreasureCell = [Kind.RANDOM_ITEM_COUNT, 6, 0, [[CHEST, 5]]]
const dig: TreasureCell = [Kind.RANDOM_ITEM_COUNT_HALF, 0, 0, [[MoneyID.Gold, 60]]]

/** Clockwise from the landing stage. */
const draw_info: TreasureCell[] = [
  [prize(MoneyID.Coin, 1500), prize(CHEST, 10), prize(CANDLE, 1), times(2), prize(FEED, 100), prize(MoneyID.Gold, 20)],
  [sack, prize(HOURGLASS, 3), prize(SHARD, 2), rolls, prize(MoneyID.Coin, 2500), prize(SADDLE, 2)],
  [prize(CHEST, 15), dig, prize(CANDLE, 2), prize(MoneyID.Gold, 50), times(3), prize(FEED, 200)],
  [prize(DIE, 1), prize(HOURGLASS, 5), sack, prize(MoneyID.Coin, 2000), times(2), prize(CANDLE, 1)],
  [rolls, prize(CHEST, 20), prize(SHARD, 1), dig, prize(SADDLE, 3), prize(MoneyID.Gold, 10)],
].flat()

/**
 * The die's id must stay first in draw_consume, since the table of item sources reads it from
 * there.
 */
export default {
  draw_info,
  draw_consume: [DIE, 1] as [item_id: number, count: number],
  gold_id: MoneyID.Gold,
  buy_free_count_need_gold: 30,
  daily_buy_free_count: 5,
  unlock_level: levelOf(IconType.Roll),
  words: {
    [Word.FreeTitle]: say('免费掷骰', '免費擲骰', 'Free Rolls'),
    [Word.GetRoll]: say('获得1次免费掷骰', '獲得1次免費擲骰', 'Get one more roll'),
    [Word.NoneLeft]: say('今日次数已用完', '今日次數已用完', 'No more rolls today'),
    [Word.LeftToday]: say('今日还可获得{0}次', '今日還可獲得{0}次', '{0} left today'),
    [Word.Renewed]: say('每天0点重置', '每天0點重置', 'Resets at midnight'),
    [Word.Count]: '{0}',
    [Word.Free]: say('免费次数', '免費次數', 'Free rolls'),
    [Word.FreeRolls]: '×{0}',
    [Word.Records]: say('夺宝记录', '奪寶紀錄', 'History'),
    [Word.Walking]: say('请等角色走完这一步', '請等角色走完這一步', 'Wait until the walk is over'),
    '-1001-0': say('翻倍格', '翻倍格', 'Lucky star'),
    '-1001-1': say(
      '随机一格的奖励变为2倍，直到被领取。',
      '隨機一格的獎勵變為2倍，直到被領取。',
      'Doubles the prize on another stone until you land there.',
    ),
    '-1001-2': say(
      '随机一格的奖励变为3倍，直到被领取。',
      '隨機一格的獎勵變為3倍，直到被領取。',
      'Triples the prize on another stone until you land there.',
    ),
    '-1002-0': say('再掷一次', '再擲一次', 'More rolls'),
    '-1002-1': say('获得1至3次免费掷骰。', '獲得1至3次免費擲骰。', 'Gives you 1 to 3 free rolls.'),
    '-1003-0': say('神秘礼包', '神秘禮包', 'Mystery gift'),
    '-1003-1': say('获得5至30个宝箱。', '獲得5至30個寶箱。', 'Holds 5 to 30 chests.'),
    '-1004-0': say('藏宝点', '藏寶點', 'Buried treasure'),
    '-1004-1': say('有一半的机会挖到60贝壳。', '有一半的機會挖到60貝殼。', 'Every other dig turns up 60 shells.'),
  },
}
