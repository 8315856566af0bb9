import { MoneyID } from '../../src/declarations/money'
import { say, type Words } from '../kit/recipe'
import { boxLevel, dress, earn, type Goal, haul, improve, level, open, power, sell, wear, win } from './goals'

export interface Task {
  id: number
  goal: Goal
  reward: Reward
  /** What the player reads below the goal. */
  hint: Words
}
type Reward = [item_id: number, num: number]

const boxes = (num: number): Reward => [3001, num]
const hourglasses = (num: number): Reward => [3002, num]
const coins = (num: number): Reward => [MoneyID.Coin, num]
const gems = (num: number): Reward => [MoneyID.Gold, num]

/** A chapter lasts some ten minutes and has something new in it. The chain goes on as long as there are boxes. */
const chapters: [goal: Goal, reward: Reward, hint: Words][][] = [
  // Boxes, sales and the first monster
  [
    [wear(1), coins(500), say('点开宝箱，看看有什么！', '點開寶箱，看看有什麼！', 'Tap the chest. What is inside?')],
    [open(5), gems(20), say('每个宝箱都有惊喜', '每個寶箱都有驚喜', 'Each one holds a surprise')],
    [level(2), boxes(20), say('卖掉旧装备就能升级', '賣掉舊裝備就能升級', 'Selling earns experience')],
    [win(1, 1), coins(600), say('有怪物挡路，打跑它！', '有怪物擋路，打跑牠！', 'A monster! Chase it off')],
    [wear(6), boxes(20), say('空着的格子都要填满', '空著的格子都要填滿', 'Leave no slot empty')],
    [improve(1), coins(800), say('宝箱越好，装备越好', '寶箱越好，裝備越好', 'Better chest, better items')],
    [boxLevel(3), hourglasses(3), say('沙漏能让升级更快', '沙漏能讓升級更快', 'An hourglass saves the wait')],
    [win(1, 3), boxes(30), say('森林里还有它的朋友', '森林裡還有牠的朋友', 'It has friends in the woods')],
    [level(5), gems(50), say('5级就能自动开箱！', '5級就能自動開箱！', 'Then chests open by themselves!')],
  ],
  // Boxes open by themselves
  [
    [open(30), boxes(40), say('点齿轮，坐着看宝箱开', '點齒輪，坐著看寶箱開', 'Tap the gear and lean back')],
    [wear(10), coins(1500), say('有模有样的冒险家了', '有模有樣的冒險家了', 'You look like a hero already')],
    [win(1, 5), boxes(40), say('听说前面有座城堡', '聽說前面有座城堡', 'They say there is a castle')],
    [sell(30), coins(2000), say('背包空空，钱包鼓鼓', '背包空空，錢包鼓鼓', 'Light bag, heavy purse')],
    [boxLevel(4), hourglasses(5), say('宝箱也想快快长大', '寶箱也想快快長大', 'Your chest wants to grow too')],
    [dress(1, 6), gems(30), say('绿色的比灰色的结实', '綠色的比灰色的結實', 'Green beats gray')],
    [level(8), boxes(60), say('每一级都让你更强', '每一級都讓你更強', 'Every level makes you stronger')],
    [win(1, 8), coins(3000), say('石头怪可不好惹', '石頭怪可不好惹', 'Beware of the stone ones')],
    [level(9), boxes(60), say('山谷里的人都认识你了', '山谷裡的人都認識你了', 'People begin to know your name')],
    [haul(1), gems(30), say('工人们在等你发话', '工人們在等你發話', 'Your workers await your word')],
  ],
  // A whole suit, the end of the first chapter, two boxes at once
  [
    [wear(12), gems(60), say('从头到脚，一件不少', '從頭到腳，一件不少', 'From head to toe')],
    [win(1, 10), boxes(80), say('第一章的首领在等你', '第一章的首領在等你', 'The first boss waits for you')],
    [boxLevel(5), hourglasses(6), say('5级宝箱能一次开两个', '5級寶箱能一次開兩個', 'Then two chests open at once')],
    [open(80), boxes(80), say('在齿轮里选一次开两个', '在齒輪裡選一次開兩個', 'Choose two at once at the gear')],
    [level(10), coins(4000), say('10级起装备大不一样', '10級起裝備大不一樣', 'New equipment from level 10 on')],
    [power(2800), boxes(80), say('换上新装备试试', '換上新裝備試試', 'Put the new items on')],
    [win(2, 2), gems(40), say('翻过山就是新世界', '翻過山就是新世界', 'A new world behind the hills')],
    [earn(5000), boxes(80), say('生意越做越大', '生意越做越大', 'Business is good')],
    [level(13), boxes(80), say('蘑菇怪开始躲着你了', '蘑菇怪開始躲著你了', 'Mushrooms hide from you now')],
  ],
  // The box becomes a matter of hourglasses
  [
    [boxLevel(7), hourglasses(8), say('好东西值得等一等', '好東西值得等一等', 'Good things take a while')],
    [win(2, 5), boxes(80), say('胜利的味道像烤肉', '勝利的味道像烤肉', 'Victory smells like barbecue')],
    [dress(1, 12), gems(50), say('告别灰扑扑的装备', '告別灰撲撲的裝備', 'No more gray items')],
    [sell(100), coins(6000), say('商人看见你就笑', '商人看見你就笑', 'Merchants smile when you come')],
    [level(15), boxes(80), say('一半的路已经走完', '一半的路已經走完', 'Half of the way is done')],
    [dress(2, 6), gems(50), say('蓝色的光，多好看', '藍色的光，多好看', 'Blue suits you')],
    [win(2, 8), boxes(80), say('怪物们在开会讨论你', '怪物們在開會討論你', 'The monsters talk about you')],
    [power(3700), coins(8000), say('一点一点，越来越强', '一點一點，越來越強', 'Bit by bit')],
    [win(2, 10), boxes(100), say('第二章的首领脾气很大', '第二章的首領脾氣很大', 'This boss has a temper')],
  ],
  // On to the equipment of level 20
  [
    [level(17), boxes(100), say('休息一下，喝口水吧', '休息一下，喝口水吧', 'Have a sip of water')],
    [boxLevel(8), hourglasses(10), say('离三箱齐开只差一级', '離三箱齊開只差一級', 'One more for three at once')],
    [earn(10_000), boxes(100), say('金币装满一马车', '金幣裝滿一馬車', 'A whole cart of coins')],
    [win(3, 2), gems(60), say('沙漠里别忘了带水', '沙漠裡別忘了帶水', 'Off to the desert')],
    [dress(2, 10), boxes(100), say('蓝得像晴天一样', '藍得像晴天一樣', 'Blue like a summer sky')],
    [level(19), boxes(100), say('再升一级就有新装备', '再升一級就有新裝備', 'New equipment is near')],
    [win(3, 4), coins(12_000), say('仙人掌也会打架', '仙人掌也會打架', 'Even the cacti fight here')],
    [level(20), boxes(100), say('20级的装备更威风', '20級的裝備更威風', 'Level 20 has finer equipment')],
    [power(5500), gems(80), say('全都换上新的吧！', '全都換上新的吧！', 'Time for all new equipment!')],
  ],
  // Three boxes at once, and violet pieces
  [
    [win(3, 7), boxes(100), say('新装备正好试试手', '新裝備正好試試手', 'Try out your new equipment')],
    [boxLevel(9), hourglasses(12), say('9级宝箱能一次开三个', '9級寶箱能一次開三個', 'Then three chests open at once')],
    [open(200), boxes(200), say('三个一起开，真过瘾', '三個一起開，真過癮', 'Three at once. What a sight!')],
    [dress(3, 5), coins(15_000), say('紫色的光，谁不爱呢', '紫色的光，誰不愛呢', 'Who could resist purple?')],
    [win(3, 10), boxes(150), say('第三章的首领睡醒了', '第三章的首領睡醒了', 'The third boss is awake')],
    [level(23), boxes(100), say('你的故事传遍了王国', '你的故事傳遍了王國', 'They sing about you')],
    [sell(200), boxes(300), say('旧装备也能帮到别人', '舊裝備也能幫到別人', 'Somebody will be glad of them')],
  ],
  // Up into the snow, and the equipment of level 30
  [
    [boxLevel(11), hourglasses(15), say('箱子里传来叮当声', '箱子裡傳來叮噹聲', 'Do you hear it jingle?')],
    [open(250), boxes(300), say('手气正好，别停下', '手氣正好，別停下', 'Luck is with you. Go on!')],
    [win(4, 3), gems(80), say('雪山上记得戴手套', '雪山上記得戴手套', 'Put your gloves on. Snow!')],
    [level(26), coins(30_000), say('怪物们想和你交朋友', '怪物們想和你交朋友', 'Monsters want to be friends')],
    [dress(3, 9), gems(80), say('越来越像传说里的人', '越來越像傳說裡的人', 'Like someone out of a legend')],
    [earn(30_000), boxes(250), say('银行家想请你吃饭', '銀行家想請你吃飯', 'Bankers ask you to dinner')],
    [win(4, 6), boxes(250), say('雪怪的拳头又冷又硬', '雪怪的拳頭又冷又硬', 'Cold fists, warm heart')],
    [level(30), boxes(300), say('30级，又有新装备了', '30級，又有新裝備了', 'New equipment at level 30')],
    [win(4, 10), gems(100), say('第四章的首领不怕冷', '第四章的首領不怕冷', 'This boss never freezes')],
  ],
  // Four boxes at once
  [
    [
      boxLevel(13),
      hourglasses(20),
      say('13级宝箱能一次开四个', '13級寶箱能一次開四個', 'Then four chests open at once'),
    ],
    [dress(3, 12), boxes(300), say('紫气东来，好运连连', '紫氣東來，好運連連', 'Purple brings luck')],
    [win(5, 3), coins(40_000), say('火山口有点烫脚', '火山口有點燙腳', 'Careful, the ground is hot')],
    [level(35), boxes(300), say('山顶就在眼前了', '山頂就在眼前了', 'The summit is in sight')],
    [power(13_000), gems(120), say('战力过万，名副其实', '戰力過萬，名副其實', 'Five digits. You earned them')],
    [win(5, 6), boxes(300), say('连火龙都让你三分', '連火龍都讓你三分', 'Even dragons step aside')],
    [sell(400), coins(50_000), say('仓库终于能走人了', '倉庫終於能走人了', 'You can see the floor again')],
    [win(5, 10), gems(200), say('打败它，你就是英雄！', '打敗牠，你就是英雄！', 'Beat it and be a hero!')],
  ],
]

/** In the order in which they are done. Each chapter has a hundred of its own, so that it can grow. */
export const mainLine: Task[] = chapters.flatMap((tasks, chapter) =>
  tasks.map(([goal, reward, hint], place) => ({ id: (chapter + 1) * 100 + place + 1, goal, reward, hint })),
)

export const FIRST_CART_TASK = mainLine.find(({ goal }) => goal.name.en === haul(1).name.en)!.id
