/*
 * Supplies the trading game's texts in three languages, keyed by TradeWord. Two kinds of gaps are
 * filled at different times. The numbers of the rules and the level of the trade icon are written
 * in once, when the module loads, so a changed rule reaches its sentences without an edit here.
 * Gaps such as {p0} stay in the text for values that are known only while the game runs, such as a
 * countdown or the current round.
 */
import { TradeWord as Word } from '../../src/declarations/features/trade'
import { IconType } from '../../src/declarations/IconType'
import { say, type Words } from '../kit/recipe'
import { levelOf } from '../tables/config_icons'
import { CRATE_SPACE, GATED_DAYS, ROUND_SECONDS, ROUNDS, TRADERS, UNDERSELL_PERCENT } from './rules'

/**
 * The rule counts the days that must pass, but the text names the first open day, hence the 1:
 * after 7 days the market opens to everybody on day 8. The level comes from the icon table, so
 * this text can't drift away from it.
 */
const [LEVEL, DAY] = [levelOf(IconType.Trade), GATED_DAYS + 1]

/**
 * Partial lets a word go without a text, so the compiler won't report a forgotten one, though it
 * still rejects keys that are no TradeWord. Plain strings are allowed beside Words for GoodsAbout,
 * which is nothing but its placeholder and needs no translation. With the present rules About
 * speaks of 10 traders, Length of 8 rounds of 30 seconds, and NotWanted of 80%. Texts with both
 * {p0} and {p1}, such as Round, need them in the same roles in every language.
 */
export const words = {
  [Word.ExtendTitle]: say('扩建仓库', '擴建倉庫', 'More Space'),
  [Word.DealTitle]: say('交易', '交易', 'Trade'),
  [Word.About]: say(
    `低买高卖，和各服商人比一比，${TRADERS}人中谁最富有！`,
    `低買高賣，和各服商人比一比，${TRADERS}人中誰最富有！`,
    `Buy low, sell high and be the richest of ${TRADERS} traders!`,
  ),
  [Word.Length]: say(
    `每局${ROUNDS}轮，每轮${ROUND_SECONDS}秒`,
    `每局${ROUNDS}輪，每輪${ROUND_SECONDS}秒`,
    `A game lasts ${ROUNDS} rounds of ${ROUND_SECONDS} seconds.`,
  ),
  [Word.Hint]: say(
    '留心传闻：它多半会在下一轮成真',
    '留心傳聞：它多半會在下一輪成真',
    'Heed the gossip: most of it comes true next round.',
  ),
  [Word.ClosesIn]: say('{p0}后收市', '{p0}後收市', 'Closes in {p0}'),
  [Word.ExtendAbout]: say(
    `本局仓库可多存放${CRATE_SPACE}件货物。`,
    `本局倉庫可多存放${CRATE_SPACE}件貨物。`,
    `Room for ${CRATE_SPACE} more goods until this game ends.`,
  ),
  [Word.AtMost]: say('已达到最大数量', '已達到最大數量', "That's as many as you can trade"),
  [Word.NotWanted]: say(
    `本轮没人收购，只能按进价的${UNDERSELL_PERCENT}%卖出。`,
    `本輪沒人收購，只能按進價的${UNDERSELL_PERCENT}%賣出。`,
    `Not in demand this round: you get just ${UNDERSELL_PERCENT}% of what you paid.`,
  ),
  [Word.GoodsAbout]: '{p0}',
  [Word.TooMany]: say('贸易币或货物不足', '貿易幣或貨物不足', "You don't have enough for that many"),
  [Word.Paid]: say('进价', '進價', 'Paid'),
  [Word.Warehouse]: say('我的仓库', '我的倉庫', 'Warehouse'),
  [Word.Round]: say('第{p0}/{p1}轮', '第{p0}/{p1}輪', 'Round {p0}/{p1}'),
  [Word.EndsIn]: say('本局剩余', '本局剩餘', 'Game ends in'),
  [Word.RoundEndsIn]: say('本轮剩余', '本輪剩餘', 'Round ends in'),
  [Word.News]: say('本轮新闻', '本輪新聞', "This round's news"),
  [Word.Gossip]: say('下轮传闻', '下輪傳聞', 'Gossip about the next round'),
  [Word.NoGamesLeft]: say(
    '今天的次数已用完，明天再来吧',
    '今天的次數已用完，明天再來吧',
    'No games left today. Come back tomorrow!',
  ),
  [Word.Closed]: say('集市还没开张', '市集還沒開張', 'The market is closed'),
  [Word.GamesLeft]: say('今日剩余{p0}局', '今日剩餘{p0}局', '{p0} left today'),
  [Word.YourPlace]: say('我的名次', '我的名次', 'Your place'),
  [Word.SeeRanking]: say('查看排名', '查看排名', 'See ranking'),
  [Word.NoCoin]: say('贸易币不足', '貿易幣不足', "You don't have enough trade coins"),
  [Word.WarehouseFull]: say('仓库放不下了', '倉庫放不下了', 'Your warehouse has no room for that'),
  [Word.Matching]: say('正在寻找商人…… {p0}秒', '正在尋找商人…… {p0}秒', 'Finding traders… {p0} s'),
  [Word.OpensIn]: say('{p0}后开市', '{p0}後開市', 'Opens in {p0}'),
  [Word.Locked]: say(
    `${LEVEL}级或开服第${DAY}天开放`,
    `${LEVEL}級或開服第${DAY}天開放`,
    `Opens at level ${LEVEL} or on day ${DAY} of this server`,
  ),
  [Word.AllExtended]: say('已达上限', '已達上限', 'Largest size'),
  [Word.NoExtensionLeft]: say('仓库已经扩建到最大', '倉庫已經擴建到最大', "Your warehouse can't grow any more"),
  [Word.PlaceHead]: say('名次', '名次', 'Place'),
  [Word.TraderHead]: say('商人', '商人', 'Trader'),
  [Word.TradeCoins]: say('身家', '身家', 'Fortune'),
  [Word.Level]: say('{p0}级', '{p0}級', 'Lv.{p0}'),
  [Word.Claimed]: say('奖励已领取', '獎勵已領取', 'You have claimed this reward'),
  [Word.Unreached]: say('任务还未完成', '任務還未完成', "This task isn't done yet"),
} satisfies Partial<Record<Word, Words | string>>
