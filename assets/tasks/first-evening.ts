import { IconType } from '../../src/declarations/IconType'
import { say } from '../kit/recipe'
import { arenaTickets, chests, coins, feathers, hourglasses, mountFeed, shells, soulFires } from '../offers/goods'
import {
  adopt,
  boxLevel,
  buy,
  dress,
  duel,
  earn,
  firstWin,
  flap,
  haul,
  improve,
  infuse,
  join,
  level,
  mountLevel,
  open,
  opening,
  power,
  quiz,
  race,
  raid,
  type TaskRow,
  trap,
  wear,
  win,
  workers,
} from './goals'

/** Something new every few minutes. Each feature is tried as soon as it opens. */
export const firstEvening: TaskRow[][] = [
  // Chests, sales and the first monsters
  [
    [wear(1), coins(500), say('点开宝箱，看看有什么！', '點開寶箱，看看有什麼！', 'Tap the chest. What is inside?')],
    [open(5), shells(20), say('每个宝箱都有惊喜', '每個寶箱都有驚喜', 'Each one holds a surprise')],
    [level(2), chests(5), say('卖掉旧装备就能升级', '賣掉舊裝備就能升級', 'Selling earns experience')],
    [firstWin, coins(600), say('有怪物挡路，打跑它！', '有怪物擋路，打跑牠！', 'A monster! Chase it off')],
    [improve(1), chests(5), say('宝箱越好，装备越好', '寶箱越好，裝備越好', 'Better chest, better items')],
    [wear(6), coins(800), say('空着的格子都要填满', '空著的格子都要填滿', 'Leave no slot empty')],
    [win(1, 2), chests(10), say('森林里还有它的朋友', '森林裡還有牠的朋友', 'It has friends in the woods')],
    [boxLevel(3), hourglasses(3), say('沙漏能让升级更快', '沙漏能讓升級更快', 'An hourglass saves the wait')],
    [opening(IconType.Shop), shells(30), say('商店就要开张了', '商店就要開張了', 'The shop opens its doors')],
    [buy(1), chests(10), say('宝箱不够？商店里有', '寶箱不夠？商店裡有', 'Out of chests? The shop has more')],
    [
      opening(IconType.BoxSetting),
      chests(30),
      say('5级就能自动开箱！', '5級就能自動開箱！', 'Then chests open by themselves!'),
    ],
  ],
  // Chests open by themselves. A mount and the hut
  [
    [open(30), coins(1500), say('点齿轮，坐着看宝箱开', '點齒輪，坐著看寶箱開', 'Tap the gear and lean back')],
    [opening(IconType.Mount), chests(10), say('听见蹄声了吗？', '聽見蹄聲了嗎？', 'Do you hear hooves?')],
    [adopt(1), mountFeed(40), say('第一只是送你的', '第一隻是送你的', 'The first one is a gift')],
    [mountLevel(2), chests(20), say('吃饱了才有力气', '吃飽了才有力氣', 'A fed mount is a strong mount')],
    [win(1, 5), chests(20), say('打不过？变强了再来', '打不過？變強了再來', 'Lost? Grow stronger and return')],
    [boxLevel(4), hourglasses(3), say('宝箱也想快快长大', '寶箱也想快快長大', 'Your chest wants to grow too')],
    [wear(12), chests(20), say('从头到脚，一件不少', '從頭到腳，一件不少', 'From head to toe')],
    [win(1, 7), chests(20), say('石头怪可不好惹', '石頭怪可不好惹', 'Beware of the stone ones')],
    [
      opening(IconType.Home),
      chests(20),
      say('山谷里的人都认识你了', '山谷裡的人都認識你了', 'People begin to know your name'),
    ],
    [haul(1), shells(30), say('工人们在等你发话', '工人們在等你發話', 'Your workers await your word')],
  ],
  // New equipment, the end of the first chapter, and souls
  [
    [boxLevel(5), hourglasses(4), say('5级宝箱能一次开两个', '5級寶箱能一次開兩個', 'Then two chests open at once')],
    [level(10), chests(40), say('10级起装备大不一样', '10級起裝備大不一樣', 'New equipment from level 10 on')],
    [open(40), chests(20), say('在齿轮里选一次开两个', '在齒輪裡選一次開兩個', 'Choose two at once at the gear')],
    [win(1, 10), chests(50), say('第一章的首领在等你', '第一章的首領在等你', 'The first boss waits for you')],
    [workers(3), coins(3000), say('用粮食再雇一个帮手', '用糧食再雇一個幫手', 'Grain hires another hand')],
    [
      opening(IconType.InjectSoul),
      soulFires(3),
      say('武器里有什么在动', '武器裡有什麼在動', 'Something stirs in your weapon'),
    ],
    [infuse(1), chests(50), say('唤醒武器里的灵魂', '喚醒武器裡的靈魂', 'Wake the soul in your weapon')],
    [dress(1, 6), shells(30), say('绿色的比灰色的结实', '綠色的比灰色的結實', 'Green beats gray')],
    [win(2, 3), chests(50), say('翻过山就是新世界', '翻過山就是新世界', 'A new world behind the hills')],
    [level(13), chests(60), say('每一级都让你更强', '每一級都讓你更強', 'Every level makes you stronger')],
    [power(3600), chests(60), say('换上新装备试试', '換上新裝備試試', 'Put the new items on')],
    [win(2, 5), chests(50), say('胜利的味道像烤肉', '勝利的味道像烤肉', 'Victory smells like barbecue')],
    [earn(2000), chests(60), say('生意越做越大', '生意越做越大', 'Business is good')],
  ],
  // Wings, the tribe and the arena
  [
    [opening(IconType.Wing), chests(20), say('翅膀和部落在等你', '翅膀和部落在等你', 'Wings and a tribe are waiting')],
    [flap(3), feathers(20), say('羽毛能让翅膀长大', '羽毛能讓翅膀長大', 'Feathers make them grow')],
    [join(1), chests(30), say('一个人可走不远', '一個人可走不遠', 'Nobody gets far alone')],
    [raid(1), shells(40), say('每一击都算数', '每一擊都算數', 'Every blow helps your tribe')],
    [
      opening(IconType.QuestionActivity),
      coins(4000),
      say('蘑菇怪开始躲着你了', '蘑菇怪開始躲著你了', 'Mushrooms hide from you now'),
    ],
    [quiz(1), chests(30), say('跑向正确的答案', '跑向正確的答案', 'Run to the right answer')],
    [boxLevel(7), hourglasses(6), say('好东西值得等一等', '好東西值得等一等', 'Good things take a while')],
    [win(2, 7), chests(30), say('怪物们在开会讨论你', '怪物們在開會討論你', 'The monsters talk about you')],
    [opening(IconType.Arena1), arenaTickets(3), say('竞技场在召唤你', '競技場在召喚你', 'The arena is calling')],
    [duel(2), chests(30), say('先挑个弱一点的对手', '先挑個弱一點的對手', 'Begin with a weaker rival')],
  ],
  // The equipment of level 20, the race and the hunt
  [
    [win(2, 10), chests(30), say('第二章的首领脾气很大', '第二章的首領脾氣很大', 'This boss has a temper')],
    [
      opening(IconType.RaceActivity),
      chests(30),
      say('20级的装备更威风', '20級的裝備更威風', 'Level 20 has finer equipment'),
    ],
    [race(1), shells(30), say('你看好哪只蜗牛？', '你看好哪隻蝸牛？', 'Which snail do you trust?')],
    [
      opening(IconType.Huntting),
      chests(20),
      say('林子里有新鲜的脚印', '林子裡有新鮮的腳印', 'Fresh tracks in the woods'),
    ],
    [trap(3), coins(8000), say('留下猎物，你会更强', '留下獵物，你會更強', 'Keep one: it makes you stronger')],
    [dress(2, 4), chests(30), say('蓝色的光，多好看', '藍色的光，多好看', 'Blue suits you')],
    [boxLevel(9), hourglasses(8), say('9级宝箱能一次开三个', '9級寶箱能一次開三個', 'Then three chests open at once')],
    [win(3, 4), chests(30), say('仙人掌也会打架', '仙人掌也會打架', 'Even the cacti fight here')],
  ],
]
