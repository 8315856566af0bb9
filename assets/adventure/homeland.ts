import { Skill } from '../skills'
import { BISON, DINOSAUR, EMBER_REX, type Foe, foe, GALE_MACAW, MOSSBACK, OWL, REDMOON_BAT, SNAKE, TIGER } from './foes'

/** The first chapters, whose foes are met in other places too. In the first two each pass has one thing to discover. */
export const homeland: Foe[][] = [
  // The whispering woods
  [
    foe('goblin', 101, '迷路的哥布林', '迷路的哥布林', 'Lost Goblin'),
    foe('mushroom', 102, '胖胖菇', '胖胖菇', 'Chubby Shroom'),
    foe('goblin', 2, '双手哥布林', '雙手哥布林', 'Twofold Goblin', { gifts: ['combo'] }),
    foe('mushroom', 102, '滑溜菇', '滑溜菇', 'Slippery Shroom', { gifts: ['dodge'] }),
    foe('stone', 103, '看门石头', '看門石頭', 'Gatestone', { gifts: ['stun'] }),
    foe('goblin', 4, '火爆哥布林', '火爆哥布林', 'Hotheaded Goblin', { gifts: ['crit'] }),
    foe('mushroom', 6, '馋嘴菇', '饞嘴菇', 'Greedy Shroom', { gifts: ['leech'] }),
    foe('stone', 103, '倔脾气石头', '倔脾氣石頭', 'Stubborn Stone', { gifts: ['counter'] }),
    foe('goblin', 3, '遛宠哥布林', '遛寵哥布林', 'Goblin with a Pet', { pets: [[OWL, Skill.Leaves]] }),
    foe('goblin', 8, '哥布林队长', '哥布林隊長', 'Captain Gobble', { gifts: ['combo', 'crit'], mount: [1, 2] }),
  ],
  // The vale of mushrooms
  [
    foe('toadstool', 102, '泡泡菇', '泡泡菇', 'Bubble Shroom', { skill: Skill.Bubble }),
    foe('mushroom', 2, '樵夫菇', '樵夫菇', 'Lumber Shroom', { gifts: ['crit'] }),
    foe('goblin', 101, '驯兽哥布林', '馴獸哥布林', 'Beast Tamer Goblin', { beasts: [MOSSBACK] }),
    foe('toadstool', 6, '瞌睡菇', '瞌睡菇', 'Sleepy Shroom', { gifts: ['stun'] }),
    foe('goblin', 3, '烤肉哥布林', '烤肉哥布林', 'Barbecue Goblin', { skill: Skill.Fire, gifts: ['combo'] }),
    foe('stone', 103, '青苔石头', '青苔石頭', 'Mossy Boulder', { skill: Skill.GreenBubble, gifts: ['counter'] }),
    foe('mushroom', 102, '双胞胎菇', '雙胞胎菇', 'Twin Shroom', { gifts: ['combo', 'dodge'] }),
    foe('toadstool', 3, '养蛇菇', '養蛇菇', 'Snake Charmer Shroom', {
      pets: [[SNAKE, Skill.Leaves]],
      gifts: ['leech'],
    }),
    foe('stone', 4, '滚石兄弟', '滾石兄弟', 'Rolling Stone', { skill: Skill.Rockfall }),
    foe('toadstool', 6, '蘑菇大王', '蘑菇大王', 'King Mushroom', {
      gifts: ['leech', 'dodge'],
      mount: [2, 1],
      pets: [[TIGER, 21]],
      beasts: [GALE_MACAW, EMBER_REX],
    }),
  ],
  // The golden desert
  [
    foe('sandling', 1, '沙丘小贼', '沙丘小賊', 'Dune Thief', { gifts: ['dodge'] }),
    foe('cactus', 102, '含羞仙人掌', '含羞仙人掌', 'Shy Cactus', { gifts: ['counter'] }),
    foe('sandling', 3, '卖水哥布林', '賣水哥布林', 'Water Seller', { skill: Skill.Heal }),
    foe('cactus', 2, '拳击仙人掌', '拳擊仙人掌', 'Boxing Cactus', { gifts: ['combo', 'counter'] }),
    foe('stone', 103, '风化石像', '風化石像', 'Weathered Statue', { skill: Skill.GoldenBubble, gifts: ['stun'] }),
    foe('sandling', 5, '吞火艺人', '吞火藝人', 'Fire Eater', { skill: Skill.Fire, gifts: ['crit'] }),
    foe('cactus', 6, '开花仙人掌', '開花仙人掌', 'Blooming Cactus', { skill: Skill.Heal, gifts: ['stun'] }),
    foe('sandling', 7, '蛇笛手', '蛇笛手', 'Snake Piper', { pets: [[SNAKE, Skill.Leaves]], gifts: ['dodge'] }),
    foe('stone', 4, '金字塔守卫', '金字塔守衛', 'Pyramid Guard', { skill: Skill.Rockfall, gifts: ['counter'] }),
    foe('cactus', 8, '瞌睡警长', '瞌睡警長', 'Sheriff Snooze', {
      gifts: ['counter', 'crit'],
      mount: [1, 1],
      pets: [[BISON, 22]],
      beasts: [EMBER_REX],
    }),
  ],
  // The yeti's peaks
  [
    foe('yeti', 102, '雪球小子', '雪球小子', 'Snowball Kid', { skill: Skill.Ice }),
    foe('ice', 103, '溜冰石头', '溜冰石頭', 'Skating Stone', { gifts: ['dodge'] }),
    foe('yeti', 101, '爱抱抱的雪怪', '愛抱抱的雪怪', 'Huggy Yeti', { gifts: ['stun'] }),
    foe('goblin', 6, '滑雪哥布林', '滑雪哥布林', 'Ski Goblin', { gifts: ['combo', 'dodge'] }),
    foe('ice', 4, '冰雕武士', '冰雕武士', 'Ice Sculpture', { skill: Skill.Bubble, gifts: ['counter'] }),
    foe('yeti', 2, '冷拳雪怪', '冷拳雪怪', 'Coldfist Yeti', { gifts: ['crit', 'combo'] }),
    foe('ice', 103, '雪崩石头', '雪崩石頭', 'Avalanche', { skill: Skill.Hail }),
    foe('yeti', 6, '牧狼雪怪', '牧狼雪怪', 'Wolf Herder', { beasts: [REDMOON_BAT], gifts: ['leech'] }),
    foe('ice', 1, '冰桥守卫', '冰橋守衛', 'Icebridge Guard', { skill: Skill.Fear, gifts: ['stun', 'counter'] }),
    foe('yeti', 8, '雪山老祖', '雪山老祖', 'Grandpa Frost', {
      skill: Skill.Hail,
      gifts: ['stun', 'leech'],
      mount: [3, 1],
      wing: 3,
      pets: [[OWL, Skill.Ice]],
      beasts: [MOSSBACK],
    }),
  ],
  // The mountain of embers
  [
    foe('imp', 101, '点灯小鬼', '點燈小鬼', 'Lantern Imp', { skill: Skill.Fire }),
    foe('lava', 103, '烫脚石头', '燙腳石頭', 'Hot Rock', { gifts: ['counter'] }),
    foe('imp', 3, '打铁小鬼', '打鐵小鬼', 'Blacksmith Imp', { gifts: ['crit', 'combo'] }),
    foe('mushroom', 5, '麻辣菇', '麻辣菇', 'Spicy Shroom', { skill: Skill.Fire, gifts: ['leech'] }),
    foe('lava', 4, '岩浆守卫', '岩漿守衛', 'Magma Guard', { skill: Skill.RedBubble, gifts: ['stun'] }),
    foe('imp', 7, '驯龙小鬼', '馴龍小鬼', 'Dragon Trainer', { pets: [[DINOSAUR, Skill.Fire]], gifts: ['combo'] }),
    foe('lava', 103, '喷火石头', '噴火石頭', 'Sputtering Rock', { skill: Skill.FireRain, gifts: ['counter'] }),
    foe('imp', 5, '火焰舞者', '火焰舞者', 'Flame Dancer', { gifts: ['dodge', 'crit', 'combo'] }),
    foe('lava', 2, '火山口看守', '火山口看守', 'Crater Keeper', { skill: Skill.Mud, gifts: ['stun', 'counter'] }),
    foe('imp', 8, '炎魔大王', '炎魔大王', 'Lord Cinder', {
      skill: Skill.FireRain,
      gifts: ['crit', 'leech'],
      mount: [3, 2],
      wing: 5,
      pets: [[DINOSAUR, Skill.Fire]],
      beasts: [EMBER_REX, REDMOON_BAT],
    }),
  ],
  // The kingdom above the clouds
  [
    foe('cloud', 102, '棉花糖云', '棉花糖雲', 'Cotton Candy Cloud', { skill: Skill.Heal }),
    foe('cloud', 6, '打喷嚏的云', '打噴嚏的雲', 'Sneezing Cloud', { skill: Skill.Hail, gifts: ['dodge'] }),
    foe('star', 103, '值夜星星', '值夜星星', 'Night Watch Star', { gifts: ['stun', 'counter'] }),
    foe('cloud', 3, '闪电信使', '閃電信使', 'Lightning Post', { skill: Skill.Lightning, gifts: ['combo'] }),
    foe('star', 1, '流星骑士', '流星騎士', 'Comet Knight', { gifts: ['crit', 'combo'], mount: [2, 2] }),
    foe('cloud', 7, '牧云人', '牧雲人', 'Cloud Shepherd', { pets: [[OWL, Skill.Lightning]], gifts: ['leech'] }),
    foe('star', 4, '金甲星卫', '金甲星衛', 'Golden Star Guard', { skill: Skill.GoldenBubble, gifts: ['counter'] }),
    foe('cloud', 6, '雷雨将军', '雷雨將軍', 'General Thunder', { skill: Skill.Thunder, gifts: ['stun', 'crit'] }),
    foe('star', 7, '月亮管家', '月亮管家', 'Moon Butler', { beasts: [GALE_MACAW], gifts: ['dodge', 'leech'] }),
    foe('star', 8, '星空之王', '星空之王', 'King of Stars', {
      skill: Skill.Thunder,
      gifts: ['crit', 'combo', 'counter'],
      mount: [4, 1],
      wing: 7,
      pets: [
        [TIGER, 21],
        [DINOSAUR, Skill.Lightning],
      ],
      beasts: [EMBER_REX, MOSSBACK, REDMOON_BAT],
    }),
  ],
]
