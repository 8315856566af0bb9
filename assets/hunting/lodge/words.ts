/*
 * Gives the lodge screens their texts in simplified Chinese, traditional Chinese and English. The
 * words are split over two records whose key types complement each other: a member of `LodgeWord`
 * belongs to `ownLodgeWords` if `Own` names it, and to `lodgeWords` otherwise. A new member
 * therefore fails to compile until it has a text in one of them, and moving a word between the
 * records means changing `Own` as well.
 */
import { LodgeWord as W } from '../../../src/declarations/features/lodge'
import { lacking } from '../../kit/left'
import { say, type Words } from '../../kit/recipe'
import { styled } from '../../kit/rich'

/** Those that no installation's table has. */
type Own = W.SoldOut | W.NoRefreshMoney | W.Top | W.Chips

/**
 * Placeholders are written {p0}, {p1}, {p2}, unlike the bare {0} found in many of the hunt's
 * words, and each has to appear in all three languages. Some texts repeat figures that are set
 * elsewhere: `HolesFull` speaks of three beasts in every language, while `OrdersOpen` says three
 * only in English, so a change of those limits has to be carried over here. The trailing space in
 * `Bought` belongs to the text and should survive any tidying. The entries made with `lacking()`
 * take their wording from the shared kit, so they are not to be edited here.
 */
export const lodgeWords: Record<Exclude<W, Own>, Words> = {
  [W.ToolLevel]: say('{p0}阶 · {p1}级', '{p0}階 · {p1}級', 'Tier {p0} · Lv.{p1}'),
  [W.Now]: say('当前', '目前', 'Now'),
  [W.Next]: say('下一级', '下一級', 'Next'),
  [W.BreakTask]: say('突破任务', '突破任務', 'Breakthrough task'),
  [W.NoBreak]: say(
    '升到本阶的最高等级后，这里会出现突破任务。',
    '升到本階的最高等級後，這裡會出現突破任務。',
    'A task appears here when the tool reaches the last level of its tier.',
  ),
  [W.ToolAtTop]: say('已经是最高等级', '已經是最高等級', 'This is the highest level'),
  [W.NoPearls]: say(
    '珍珠不足，捕获虫蟹可以获得',
    '珍珠不足，捕獲蟲蟹可以獲得',
    'Not enough pearls. Critters bring them.',
  ),
  [W.BreakTip]: say(
    '完成突破任务，进入下一阶',
    '完成突破任務，進入下一階',
    'Finish its task to break through to the next tier',
  ),
  [W.UpgradeTab]: say('升级', '升級', 'Upgrade'),
  [W.BreakTab]: say('突破', '突破', 'Break through'),
  [W.CardDays]: say('剩余{p0}天', '剩餘{p0}天', 'Days left: {p0}'),
  [W.WashTab]: say('洗练', '洗練', 'Reroll'),
  [W.Orders]: say('狩猎订单', '狩獵訂單', 'Orders'),
  [W.Reward]: say('奖励', '獎勵', 'Reward'),
  [W.OrderClaimed]: say('已完成', '已完成', 'Done'),
  [W.NewOrdersIn]: say('{p0}后有新订单', '{p0}後有新訂單', 'New orders in {p0}'),
  [W.OrdersNote]: say(
    '订单要的猎物须上交，收留的不算',
    '訂單要的獵物須上交，收留的不算',
    'Wanted animals count only when you hand them in',
  ),
  [W.OrderLine]: styled(108, 20, say('{p0}（{p1}/{p2}）', '{p0}（{p1}/{p2}）', '{p0} ({p1}/{p2})')),
  [W.NoRefreshItem]: say(
    '订单纸或订单簿不足，商店有售',
    '訂單紙或訂單簿不足，商店有售',
    'Not enough order slips or books. The shops sell them.',
  ),
  [W.OrdersOpen]: say('请先完成并领取全部订单', '請先完成並領取全部訂單', 'Finish and claim all three orders first'),
  [W.CodexAttrs]: say('图鉴属性', '圖鑑屬性', 'Codex Bonus'),
  [W.NoCodexAttrs]: say(
    '集齐并点亮一组猎物\n即可获得属性',
    '集齊並點亮一組獵物\n即可獲得屬性',
    'Catch a whole set and tap each animal to gain its bonus.',
  ),
  [W.Record]: say('最大体型：{p0}厘米', '最大體型：{p0}公分', 'Your record: {p0} cm'),
  [W.AllBonuses]: say('总属性', '總屬性', 'Bonuses'),
  [W.NewGoodsIn]: say('距离上新', '下次進貨', 'New goods in'),
  [W.Bought]: say('已购 ', '已購 ', 'Bought '),
  [W.EndsIn]: say('剩余时间', '剩餘時間', 'Ends in'),
  [W.BaitShop]: say('诱饵', '誘餌', 'Bait'),
  [W.CoinShop]: say('银币商店', '銀幣商店', 'Silver'),
  [W.CoinShopLocked]: say('解锁第二个猎场后开放', '解鎖第二個獵場後開放', 'Opens with your second hunting ground'),
  [W.DailyPacks]: say('每日礼包', '每日禮包', 'Daily Packs'),
  [W.PackTaken]: say(
    '今天已经领过了，明天再来吧',
    '今天已經領過了，明天再來吧',
    'You have had this one today. Come back tomorrow!',
  ),
  [W.Card]: say('狩猎月卡', '狩獵月卡', 'Hunting Card'),
  [W.AtOnce]: say('购买即得', '購買即得', 'Get now'),
  [W.EveryDay]: say('每日领取', '每日領取', 'Every day'),
  [W.Claimed]: say('已领取', '已領取', 'Claimed'),
  [W.Over]: say('活动已结束', '活動已結束', 'The event is over'),
  [W.WashNow]: say('当前资质', '目前資質', 'Now'),
  [W.WashNew]: say('新资质', '新資質', 'New'),
  [W.NoWash]: say('洗练后揭晓', '洗練後揭曉', 'Reroll to find out'),
  [W.WithShells]: say('改用贝壳', '改用貝殼', 'Pay with shells'),
  [W.NoOil]: lacking(),
  [W.NoShells]: lacking(),
  [W.Free]: say('免费', '免費', 'Free'),
  [W.Deploy]: say('上阵', '上陣', 'Deploy'),
  [W.MyBeasts]: say('我的珍兽', '我的珍獸', 'My Beasts'),
  [W.Withdraw]: say('下阵', '下陣', 'Withdraw'),
  [W.BeastAttrs]: say('属性', '屬性', 'Attributes'),
  [W.BeastAttrsNote]: say('不上阵也生效', '不上陣也生效', 'Count even outside your team'),
  [W.AtLevel]: say('{p0}级时', '{p0}級時', 'At Lv.{p0}'),
  [W.SkillLevel]: say('技能{p0}级', '技能{p0}級', 'Skill Lv.{p0}'),
  [W.HolesFull]: say(
    '最多上阵三只珍兽，请先换下一只',
    '最多上陣三隻珍獸，請先換下一隻',
    'Three beasts fight already. Withdraw one first.',
  ),
  [W.NoBeastGoods]: lacking(),
  [W.NoBeasts]: say(
    '狩猎时偶尔会遇到珍兽。\n驯服它，它就会为你而战！',
    '狩獵時偶爾會遇到珍獸。\n馴服牠，牠就會為你而戰！',
    'Now and then a rare beast takes the bait.\nTame it, and it fights at your side!',
  ),
  [W.AnimalTitle]: say('猎物详情', '獵物詳情', 'Animal'),
  [W.SetsTitle]: say('猎物组合', '獵物組合', 'Sets'),
}

/**
 * The record is typed by `Own`, so leaving out one of its words, or adding one that `Own` does not
 * name, is a compile error. In `Chips` the number stands before the noun in all three languages.
 */
export const ownLodgeWords: Record<Own, Words> = {
  [W.SoldOut]: say('购买次数不足', '購買次數不足', 'Sold out'),
  [W.NoRefreshMoney]: say('消耗道具不足', '消耗道具不足', 'You cannot pay for a refresh'),
  [W.Top]: say('已满', '已滿', 'max'),
  [W.Chips]: say('{p0}碎片', '{p0}碎片', '{p0} shards'),
}
