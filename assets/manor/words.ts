/*
 * Holds the manor's texts in simplified Chinese, traditional Chinese and English, in the order
 * `say` takes them. `words` is looked up by key, while `sayings` and `guide` are lists. The energy
 * ranges in `sayings` must go on covering every whole number from 0 to 100 without a gap or an
 * overlap. Weights count within their own range: from 61 to 100 they add up to 4, so the saying
 * with weight 2 has half of the total.
 */
import { ManorWord as Word } from '../../src/declarations/features/manor'
import { lacking, leftToday } from '../kit/left'
import { say, type Words } from '../kit/recipe'

/**
 * Puts `{p0}` before the name in all three languages, with a dot between them in English only. The
 * Turnip Thief becomes `{p0} · Turnip Thief`. A name passed in here should therefore not contain
 * the placeholder itself.
 */
const boss = (zh: string, tw: string, en: string) => say(`{p0} ${zh}`, `{p0} ${tw}`, `{p0} · ${en}`)

/**
 * Placeholders come in two forms, `{0}` and `{p0}`. Each entry keeps to one form, and its
 * translations must use the same names, though their order may differ. Keys such as `Word.BossName
 * + 1` occupy the numbers after a member: three more for bosses, two more for records and for
 * pools. Another member with one of those numbers would collide, and the later entry would win.
 * `train_0` to `train_3` follow the order of `buildings` in the figures. The blanks that end some
 * English texts belong to them.
 */
export const words: Record<string, Words | string> = {
  [Word.BuildingsAt]: say('{0}级家园的建筑上限', '{0}級家園的建築上限', 'Limits at hut level {0}'),
  [Word.SendTitle]: say('派遣工人', '派遣工人', 'Send Workers'),
  [Word.WorkerLimit]: say('最多{0}名工人', '最多{0}名工人', 'Up to {0} workers'),
  [Word.Pair]: '{0}/{1}',
  [Word.Level]: say('{0}级', '{0}級', 'Lv.{0}'),
  [Word.ManorOf]: say('{0}的家园', '{0}的家園', "{0}'s hut"),
  [Word.OwnManor]: say('我的家园', '我的家園', 'My hut'),
  [Word.ResourceLevel]: say('{0}级', '{0}級', 'Lv.{0}'),
  [Word.Gain]: '+{0}',
  [Word.EnemyTab]: say('仇人', '仇人', 'Rivals'),
  [Word.NearTab]: say('附近', '附近', 'Nearby'),
  [Word.BuildingsTab]: say('建筑', '建築', 'Buildings'),
  [Word.HomeTab]: say('家园', '家園', 'Hut'),
  [Word.HomeLevel]: say('{0}级', '{0}級', 'Lv.{0}'),
  [Word.FreeWorkers]: say('空闲 {0}/{1}', '空閒 {0}/{1}', '{0} of {1} free'),
  [Word.HomeHeading]: say('家园等级', '家園等級', 'Hut level'),
  [Word.WorkersHeading]: say('工人', '工人', 'Workers'),
  [Word.Taken]: say('已经有人在掠夺这辆车了', '已經有人在掠奪這輛車了', 'Somebody else is raiding this cart'),
  [Word.WorkerSummary]: say('空闲工人 {0}/{1}', '空閒工人 {0}/{1}', 'Free workers {0}/{1}'),
  [Word.NoWorkers]: say('所有工人都在忙', '所有工人都在忙', 'All your workers are busy'),
  [Word.OneAtATime]: say(
    '同一个家园只能掠夺一辆车',
    '同一個家園只能掠奪一輛車',
    'You can raid only one cart at each hut',
  ),
  [Word.Lacking]: lacking('0', '1'),
  [Word.LowBuildings]: say(
    '请先在农场把建筑都升到{0}级',
    '請先在農場把建築都升到{0}級',
    'Raise all farm buildings to level {0} first',
  ),
  [Word.LowManor]: say('需要家园达到{0}级', '需要家園達到{0}級', 'Your hut must reach level {0} first'),
  [Word.SearchIn]: say('{0}后可刷新', '{0}後可刷新', 'Refresh in {0}'),
  [Word.Robbing]: say('掠夺中', '掠奪中', 'Raiding'),
  [Word.Visiting]: say('点一辆车开始掠夺', '點一輛車開始掠奪', 'Tap a cart to raid it'),
  [Word.OwnName]: say('我的家园', '我的家園', 'My hut'),
  [Word.SelfTag]: say('我方', '我方', 'You'),
  [Word.Mystery]: say('神秘货箱', '神秘貨箱', 'Mystery crate'),
  [Word.LevelPrefix]: say('{p0}级', '{p0}級', 'Lv.{p0}\u00a0'),
  [Word.Preview]: say('装饰', '裝飾', 'Decor'),
  train_0: say('谷仓', '穀倉', 'Barn'),
  train_1: say('铁匠铺', '鐵匠鋪', 'Smithy'),
  train_2: say('瞭望塔', '瞭望塔', 'Watchtower'),
  train_3: say('风车', '風車', 'Windmill'),
  [Word.BossName]: boss('偷菜贼', '偷菜賊', 'Turnip Thief'),
  [Word.BossName + 1]: boss('拦路强盗', '攔路強盜', 'Highwayman'),
  [Word.BossName + 2]: boss('山寨头目', '山寨頭目', 'Bandit Chief'),
  [Word.BossName + 3]: boss('荒野霸王', '荒野霸王', 'Warlord'),
  [Word.CloseHint]: say('点击空白处关闭', '點擊空白處關閉', 'Tap outside to close'),
  [Word.BossLayer]: say('首领', '首領', 'Boss '),
  [Word.RecordTitle]: say('掠夺记录', '掠奪紀錄', 'Raid Log'),
  [Word.RecordOther]: say('{p0}的家园', '{p0}的家園', "{p0}'s hut"),
  [Word.RecordOwn]: say('我的家园', '我的家園', 'My hut'),
  [Word.RecordGo]: say('前往', '前往', 'Visit'),
  [Word.RecordTime]: '{p0}',
  [Word.Record]: say('{p0}抢走了你的{p1}', '{p0}搶走了你的{p1}', '{p0} took your {p1}'),
  [Word.Record + 1]: say('你从{p0}那里抢到了{p1}', '你從{p0}那裡搶到了{p1}', 'You took {p1} from {p0}'),
  [Word.Record + 2]: say('来了一辆好车：{p0}', '來了一輛好車：{p0}', 'A rare cart turned up: {p0}'),
  [Word.RefreshMessage]: say(
    '没有工人拉的车都会换成新的',
    '沒有工人拉的車都會換成新的',
    'Every cart that nobody pulls is replaced by a new one.',
  ),
  [Word.FreeRefresh]: say('每日刷新', '每日刷新', 'Daily refresh'),
  [Word.FreeLeft]: leftToday('p0'),
  [Word.PaidRefresh]: say('贝壳刷新', '貝殼刷新', 'For shells'),
  [Word.NoFreeRefresh]: say('今天的次数用完了', '今天的次數用完了', "You have used up today's refreshes"),
  [Word.NoPaidRefresh]: say('现在不能用贝壳刷新', '現在不能用貝殼刷新', "You can't refresh for shells now"),
  [Word.AllBusy]: say(
    '每辆车都有人在拉，不能刷新',
    '每輛車都有人在拉，不能刷新',
    'Every cart is being pulled. None can be replaced',
  ),
  [Word.RefreshChoice]: say(
    '看一段视频，或者花一点贝壳',
    '看一段影片，或者花一點貝殼',
    'Watch a video, or pay a few shells to skip it.',
  ),
  [Word.PoolPast]: say('这个聚宝盆已经领过了', '這個聚寶盆已經領過了', 'You have emptied this pool already'),
  [Word.PoolClaimed]: say('所有聚宝盆都领完了', '所有聚寶盆都領完了', 'You have emptied all the pools'),
  [Word.PoolAhead]: say('请先领取前面的聚宝盆', '請先領取前面的聚寶盆', 'Empty the pool before this one first'),
  [Word.PoolFills]: say(
    '每拉回一辆车，盆里的贝壳就变多',
    '每拉回一輛車，盆裡的貝殼就變多',
    'Every cart you bring home adds shells',
  ),
  [Word.PoolPays]: say('装满以后就能全部领走', '裝滿以後就能全部領走', 'Once the pool is full, you can take them all'),
  [Word.PoolName]: say('石盆', '石盆', 'Stone'),
  [Word.PoolName + 1]: say('银盆', '銀盆', 'Silver'),
  [Word.PoolName + 2]: say('金盆', '金盆', 'Gold'),
  [Word.PoolNotFull]: say('还没装满，再拉几辆车吧', '還沒裝滿，再拉幾輛車吧', 'Not full yet. Bring more carts home'),
  [Word.PoolFree]: say('全部领取', '全部領取', 'Take all'),
}

/** By the energy that is left, each saying with its weight. */
export const sayings: [energy: [low: number, high: number], [weight: number, text: Words][]][] = [
  [
    [61, 100],
    [
      [2, say('嘿哟嘿哟！', '嘿喲嘿喲！', 'Heave ho!')],
      [1, say('轻得很！', '輕得很！', 'So light!')],
      [1, say('让一让！', '讓一讓！', 'Make way!')],
    ],
  ],
  [
    [31, 60],
    [
      [1, say('开饭了吗？', '開飯了嗎？', 'Lunch yet?')],
      [1, say('还有多远？', '還有多遠？', 'How far?')],
    ],
  ],
  [
    [1, 30],
    [
      [1, say('我的腰啊', '我的腰啊', 'My back!')],
      [1, say('好重啊', '好重啊', 'So heavy…')],
    ],
  ],
  [[0, 0], [[1, say('呼……呼……', '呼……呼……', 'Zzz…')]]],
]

/**
 * The order matters: the first text greets the player and explains the carts, the second builds on
 * it with neighbors who pull the other way, and the third turns to raiding. None of them has a
 * placeholder, so they can be shown as they are.
 */
export const guide = [
  say(
    '欢迎回家！路上的车都是你的，点一辆，派工人把它拉回来。',
    '歡迎回家！路上的車都是你的，點一輛，派工人把它拉回來。',
    'Welcome home! These carts are yours. Tap one and send workers to pull it into the yard.',
  ),
  say(
    '小心，邻居会往另一头拉。哪边人多，车就往哪边走。',
    '小心，鄰居會往另一頭拉。哪邊人多，車就往哪邊走。',
    'Watch out: neighbors pull the other way. The side with more workers gets the cart.',
  ),
  say(
    '你也可以去掠夺他们的车。你不在的时候，我们照样干活！',
    '你也可以去掠奪他們的車。你不在的時候，我們照樣上工！',
    'You can raid their carts, too. And we keep pulling while you are away!',
  ),
]
