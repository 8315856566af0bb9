/*
 * Gives the hunt its texts: names of animal types and attributes, sentences for goals, and the
 * words of its screens keyed by `HuntWord`. The name lists and `goalTexts` are plain arrays found
 * by position, while the screen words are records found by id. `goalTexts` is used twice: the
 * lodge's tasks take it as it stands, and `huntWords` wraps every entry in a colored span and
 * files it under consecutive ids. Editing a goal sentence therefore changes both places.
 */
import { HuntWord as W } from '../../src/declarations/features/hunting'
import { inks } from '../../src/declarations/presentation'
import { lacking } from '../kit/left'
import { say, type Words } from '../kit/recipe'

/**
 * The position in the list is the only key, so inserting or moving a name relabels the types after
 * it.
 */
export const typeNames = [
  say('小型猎物', '小型獵物', 'Small animals'),
  say('中型猎物', '中型獵物', 'Medium animals'),
  say('大型猎物', '大型獵物', 'Large animals'),
  say('飞禽', '飛禽', 'Birds'),
  say('虫蟹', '蟲蟹', 'Critters'),
  say('珍兽', '珍獸', 'Rare beasts'),
]
/**
 * Keeps the order of `typeNames`, so one index fits both lists; a type added there needs its short
 * name at the same place here.
 */
export const shortTypeNames = [
  say('小型', '小型', 'Small'),
  say('中型', '中型', 'Medium'),
  say('大型', '大型', 'Large'),
  say('飞禽', '飛禽', 'Birds'),
  say('虫蟹', '蟲蟹', 'Critters'),
  say('珍兽', '珍獸', 'Rare'),
]

/** By the type of the task. */
export const goalTexts = [
  say('捕获{p0}只{p1}', '捕獲{p0}隻{p1}', '{p1}: catch {p0}'),
  say('捕获{p0}只{p1}', '捕獲{p0}隻{p1}', '{p1}: catch {p0}'),
  say('出售猎物赚{p0}银币', '出售獵物賺{p0}銀幣', 'Earn {p0} silver'),
  say('捕获{p0}只猎物', '捕獲{p0}隻獵物', 'Catch {p0} animals'),
  say('花{p0}贝壳购买诱饵', '花{p0}貝殼購買誘餌', 'Spend {p0} shells on bait'),
  say('角色达到{p0}级', '角色達到{p0}級', 'Reach level {p0}'),
  say('通关冒险{p0}-{p1}', '通關冒險{p0}-{p1}', 'Clear stage {p0}-{p1}'),
]

/**
 * Found by position too. The related entries are not all neighbors: fewer critters stands fourth
 * and more critters thirteenth, so sorting them by meaning would mix up the labels.
 */
export const attrNames = [
  say('体型加成', '體型加成', 'Size'),
  say('狩猎速度', '狩獵速度', 'Speed'),
  say('幸运', '幸運', 'Luck'),
  say('虫蟹减少', '蟲蟹減少', 'Fewer critters'),
  say('防逃跑', '防逃跑', 'Stealth'),
  say('节省诱饵', '節省誘餌', 'Bait saved'),
  say('售价加成', '售價加成', 'Sale price'),
  say('小型增多', '小型增多', 'More small animals'),
  say('中型增多', '中型增多', 'More medium animals'),
  say('大型增多', '大型增多', 'More large animals'),
  say('飞禽增多', '飛禽增多', 'More birds'),
  say('诱饵效果', '誘餌效果', 'Stronger bait'),
  say('虫蟹增多', '蟲蟹增多', 'More critters'),
  say('小型减少', '小型減少', 'Fewer small animals'),
  say('中型减少', '中型減少', 'Fewer medium animals'),
  say('大型减少', '大型減少', 'Fewer large animals'),
  say('力量', '力量', 'Strength'),
]

/**
 * For texts that read alike in every language, such as bare placeholders, 'Lv.' or a span around
 * them.
 */
const same = (text: string) => say(text, text, text)
/**
 * The text goes into the span unchanged, so placeholders can still be filled in later, and markup
 * such as `&nbsp;` keeps working. For the same reason a plain text with `<` or `&` in it would be
 * read as markup. The style attribute is in single quotes, so a color must not contain one.
 */
const inked = (color: string, text: string, size = 20) => `<span style='fontSize:${size};color:${color}'>${text}</span>`
/**
 * Fixes color and size for the goal sentences, which are inked one language at a time.
 */
const onWell = (text: string) => inked(inks.onWell, text, 24)
/**
 * One object shared by `KeptSize`, `NewSize` and `SizeValue`, so a change to it shows in all
 * three. The unit has its own word in each language.
 */
const size = say('{0}厘米', '{0}公分', '{0} cm')

/**
 * The keys are plain numbers to the compiler, so a forgotten word is not reported. Some ids are
 * counted from a base: the conditions take `FirstCondition` to `FirstCondition + 3`, and the goals
 * take one id for each entry of `goalTexts`, so that 'Earn {p0} silver' lies at `FirstGoal + 2`.
 * The enum has to leave those numbers free, since a later entry with the same id silently replaces
 * an earlier one. Both {0} and {p0} occur, and the style of an entry has to stay as it is;
 * `StagesOfLevel` starts at {1} on purpose of its numbering.
 */
export const huntWords: Record<number, Words> = {
  [W.SellFor]: say('出售可获得', '出售可獲得', 'Sell it for'),
  [W.Attributes]: say('属性总览', '屬性總覽', 'Attributes'),
  [W.Room]: say('兽园', '獸園', 'Paddock'),
  [W.KeptTitle]: say('我的猎物', '我的獵物', 'My Animals'),
  [W.AllAttributes]: say('总属性', '總屬性', 'Attributes'),
  [W.KeptOfAll]: say('已饲养 {0}/{1}', '已飼養 {0}/{1}', 'Kept: {0}/{1}'),
  [W.KeptOfType]: same('{0}  {1}/{2}'),
  [W.AttrLine]: same('{0} +{1}'),
  [W.FreeSlot]: say('空位', '空位', 'Room for one more'),
  [W.KeptSize]: size,
  [W.Prepare]: say('准备升级', '準備升級', 'Next upgrade'),
  [W.BuildTime]: say('升级耗时 {0}', '升級耗時 {0}', 'Building takes {0}'),
  [W.StagesOfLevel]: say('备料 {1}/{2}', '備料 {1}/{2}', 'Preparations {1}/{2}'),
  [W.Building]: say('正在升级', '正在升級', 'Building'),
  [W.TimeLeft]: say('剩余时间', '剩餘時間', 'Time left'),
  [W.CannotPayRoom]: lacking(),
  [W.LevelNow]: say('当前等级', '目前等級', 'Level now'),
  [W.LevelNext]: say('下一等级', '下一等級', 'Next level'),
  [W.UpgradeTitle]: say('兽园升级', '獸園升級', 'Upgrade Paddock'),
  [W.SlotsNow]: same('{0} {1}'),
  [W.SlotsNext]: same('{0}'),
  [W.SpeedUpTitle]: say('加速', '加速', 'Speed Up'),
  [W.SpeedUpCount]: same('{0}/{1}'),
  [W.SpeedUpSaves]: say('缩短时间', '縮短時間', 'Time saved'),
  [W.SpeedUpShort]: say('请至少使用一个沙漏', '請至少使用一個沙漏', 'That takes at least one hourglass'),
  [W.SpeedUpMinutes]: say('升级时间缩短{0}分钟', '升級時間縮短{0}分鐘', 'Finish {0} minutes sooner'),
  [W.TopLevel]: say('已满级', '已滿級', 'Max'),
  [W.BaitBag]: say('选择诱饵', '選擇誘餌', 'Choose Bait'),
  [W.AutoTitle]: say('自动狩猎', '自動狩獵', 'Auto Hunt'),
  [W.FirstCondition]: say('达到此品质时停止', '達到此品質時停止', 'Stop at this quality'),
  [W.FirstCondition + 1]: say('体型破纪录时停止', '體型破紀錄時停止', 'Stop at a size record'),
  [W.FirstCondition + 2]: say('捕获新物种时停止', '捕獲新物種時停止', 'Stop at a new species'),
  [W.FirstCondition + 3]: say('自动上交订单所需的猎物', '自動上交訂單所需的獵物', 'Hand in wanted animals'),
  [W.AutoNoPower]: say('体力不足，无法自动狩猎', '體力不足，無法自動狩獵', 'Auto hunt needs stamina'),
  [W.ReplaceTitle]: say('替换猎物', '替換獵物', 'Make Room'),
  [W.NewSize]: size,
  [W.ReplaceQuestion]: say(
    '{0}将被出售，确定替换吗？',
    '{0}將被出售，確定替換嗎？',
    'Your {0} will be sold to make room. Go ahead?',
  ),
  [W.Size]: say('体型', '體型', 'Size'),
  [W.SizeValue]: size,
  [W.TaskCaption]: say('点击查看', '點擊查看', 'Tap for more'),
  [W.TaskTitle]: say('订单', '訂單', 'Orders'),
  [W.AttrTitle]: say('狩猎属性', '狩獵屬性', 'Hunting skills'),
  [W.More]: say('详情', '詳情', 'More'),
  [W.Power]: same('{0}/{1}'),
  [W.NoPower]: say('体力用完了，休息一会儿吧', '體力用完了，休息一會兒吧', 'You are out of stamina. Rest a little.'),
  [W.Escaped]: say('猎物受惊逃走了', '獵物受驚逃走了', 'They took fright and ran!'),
  [W.BrokeFree]: say('猎物挣脱了陷阱', '獵物掙脫了陷阱', 'It broke free!'),
  [W.AutoLocked]: say('购买狩猎月卡后可自动狩猎', '購買狩獵月卡後可自動狩獵', 'Auto hunt comes with the Hunting Card'),
  [W.CatchWaits]: say('请先处理捕获的猎物', '請先處理捕獲的獵物', 'Decide about your catch first'),
  [W.AutoStopped]: say('自动狩猎已停止', '自動狩獵已停止', 'Auto hunt stopped'),
  [W.RoomLevel]: same('Lv.{p0}'),
  [W.RoomText]: say(inked(inks.first, '兽园：'), inked(inks.first, '獸園：'), inked(inks.first, 'Paddock:')),
  [W.RoomType]: same(inked(inks.second, '&nbsp;&nbsp;&nbsp;{p0}&nbsp;')),
  [W.RoomFull]: same(inked(inks.first, '{p0}/{p1}')),
  [W.RoomFree]: same(inked(inks.good, '{p0}/{p1}')),
  [W.PlainBait]: say(
    '没有特殊效果，永远用不完。',
    '沒有特殊效果，永遠用不完。',
    'Nothing special, but it never runs out.',
  ),
  [W.BaitEffect]: say('诱饵效果', '誘餌效果', 'Effect'),
  [W.SellQuestion]: say(
    '这只猎物十分稀有，确定出售吗？',
    '這隻獵物十分稀有，確定出售嗎？',
    'This animal is a rare one. Really sell it?',
  ),
  [W.Grounds]: say('猎场', '獵場', 'Grounds'),
  [W.UnlockTasks]: say('解锁条件', '解鎖條件', 'To unlock'),
  [W.UnlockEarlierFirst]: say('请先解锁前一个猎场', '請先解鎖前一個獵場', 'Unlock the ground before this one first.'),
  [W.TaskProgress]: same('{p0}/{p1}'),
  [W.TaskDone]: say('已完成', '已完成', 'Done'),
  [W.Locked]: say('未解锁', '未解鎖', 'Locked'),
  [W.NotOpen]: say('未开放', '未開放', 'Closed'),
  [W.NoUnlockTasks]: say('这个猎场无需解锁', '這個獵場無需解鎖', 'This ground is open to every hunter.'),
  ...Object.fromEntries(
    goalTexts.map(({ zh, tw, en }, type) => [W.FirstGoal + type, say(onWell(zh), onWell(tw), onWell(en))]),
  ),
  [W.BeastsLocked]: say(
    '珍兽还没有现身，过几天再来吧',
    '珍獸還沒有現身，過幾天再來吧',
    'Rare beasts appear on a later day',
  ),
}

/** Those that no installation's table has. */
export const ownHuntWords: Record<number, Words> = {
  [W.NoAttributes]: say('饲养猎物\n即可获得属性', '飼養獵物\n即可獲得屬性', 'Keep animals to gain their attributes.'),
  [W.RoomEmpty]: say(
    '这里还空着，去捕获一只猎物收留吧！',
    '這裡還空著，去捕獲一隻獵物收留吧！',
    'Nobody lives here yet. Catch an animal and keep it!',
  ),
}
