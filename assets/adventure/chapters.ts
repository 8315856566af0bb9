import { say, type Words } from '../kit/recipe'

/** How a monster is built, and the number of the pictures that dress it. */
const kinds = {
  goblin: { build: 'quick', body: 101, shield: 101 },
  mushroom: { build: 'plump', body: 102, shield: 102 },
  stone: { build: 'solid', body: 103, shield: 103 },
  toadstool: { build: 'plump', body: 104, shield: 102 },
  sandling: { build: 'quick', body: 105, shield: 101 },
  cactus: { build: 'plump', body: 106, shield: 2 },
  yeti: { build: 'plump', body: 107, shield: 1 },
  ice: { build: 'solid', body: 108, shield: 103 },
  imp: { build: 'quick', body: 109, shield: 4 },
  lava: { build: 'solid', body: 110, shield: 103 },
  cloud: { build: 'plump', body: 111, shield: 5 },
  star: { build: 'solid', body: 112, shield: 8 },
} as const
type Kind = keyof typeof kinds

export type Build = (typeof kinds)[Kind]['build']
export type Gift = 'crit' | 'dodge' | 'counter' | 'combo' | 'stun' | 'leech'

/** A pet by its number, with a skill of config_skill. */
type Helper = [id: number, skill: number]

interface More {
  gifts?: Gift[]
  /** Used in every other round. */
  skill?: number
  pets?: Helper[]
  /** Rare beasts by their number. */
  beasts?: number[]
  mount?: [avatar: number, res: number]
  wing?: number
}

export interface Foe extends More {
  name: Words
  kind: (typeof kinds)[Kind]
  weapon: number
}

const foe = (kind: Kind, weapon: number, zh: string, tw: string, en: string, more: More = {}): Foe => ({
  name: say(zh, tw, en),
  kind: kinds[kind],
  weapon,
  ...more,
})
const [FIRE, ICE, LIGHTNING, LEAVES] = [1, 2, 3, 4]
const [HAIL, THUNDER, ROCKFALL, FIRE_RAIN] = [12, 13, 15, 11]
const [HEAL, BUBBLE, GOLDEN_BUBBLE, GREEN_BUBBLE, RED_BUBBLE] = [31, 32, 33, 34, 35]
const [FEAR, MUD] = [51, 52]
const [TIGER, OWL, SNAKE, DINOSAUR, BISON] = [601, 602, 603, 604, 605]
const [GALE_MACAW, MOSSBACK, EMBER_REX, REDMOON_BAT] = [7101, 7102, 7103, 7105]

/** Whom the passes of each chapter are about. In the first two each pass has one thing to discover. */
export const chapters: Foe[][] = [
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
    foe('goblin', 3, '遛宠哥布林', '遛寵哥布林', 'Goblin with a Pet', { pets: [[OWL, LEAVES]] }),
    foe('goblin', 8, '哥布林队长', '哥布林隊長', 'Captain Gobble', { gifts: ['combo', 'crit'], mount: [1, 2] }),
  ],
  // The vale of mushrooms
  [
    foe('toadstool', 102, '泡泡菇', '泡泡菇', 'Bubble Shroom', { skill: BUBBLE }),
    foe('mushroom', 2, '樵夫菇', '樵夫菇', 'Lumber Shroom', { gifts: ['crit'] }),
    foe('goblin', 101, '驯兽哥布林', '馴獸哥布林', 'Beast Tamer Goblin', { beasts: [MOSSBACK] }),
    foe('toadstool', 6, '瞌睡菇', '瞌睡菇', 'Sleepy Shroom', { gifts: ['stun'] }),
    foe('goblin', 3, '烤肉哥布林', '烤肉哥布林', 'Barbecue Goblin', { skill: FIRE, gifts: ['combo'] }),
    foe('stone', 103, '青苔石头', '青苔石頭', 'Mossy Boulder', { skill: GREEN_BUBBLE, gifts: ['counter'] }),
    foe('mushroom', 102, '双胞胎菇', '雙胞胎菇', 'Twin Shroom', { gifts: ['combo', 'dodge'] }),
    foe('toadstool', 3, '养蛇菇', '養蛇菇', 'Snake Charmer Shroom', { pets: [[SNAKE, LEAVES]], gifts: ['leech'] }),
    foe('stone', 4, '滚石兄弟', '滾石兄弟', 'Rolling Stone', { skill: ROCKFALL }),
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
    foe('sandling', 3, '卖水哥布林', '賣水哥布林', 'Water Seller', { skill: HEAL }),
    foe('cactus', 2, '拳击仙人掌', '拳擊仙人掌', 'Boxing Cactus', { gifts: ['combo', 'counter'] }),
    foe('stone', 103, '风化石像', '風化石像', 'Weathered Statue', { skill: GOLDEN_BUBBLE, gifts: ['stun'] }),
    foe('sandling', 5, '吞火艺人', '吞火藝人', 'Fire Eater', { skill: FIRE, gifts: ['crit'] }),
    foe('cactus', 6, '开花仙人掌', '開花仙人掌', 'Blooming Cactus', { skill: HEAL, gifts: ['stun'] }),
    foe('sandling', 7, '蛇笛手', '蛇笛手', 'Snake Piper', { pets: [[SNAKE, LEAVES]], gifts: ['dodge'] }),
    foe('stone', 4, '金字塔守卫', '金字塔守衛', 'Pyramid Guard', { skill: ROCKFALL, gifts: ['counter'] }),
    foe('cactus', 8, '瞌睡掌门', '瞌睡掌門', 'Sheriff Snooze', {
      gifts: ['counter', 'crit'],
      mount: [1, 1],
      pets: [[BISON, 22]],
      beasts: [EMBER_REX],
    }),
  ],
  // The yeti's peaks
  [
    foe('yeti', 102, '雪球小子', '雪球小子', 'Snowball Kid', { skill: ICE }),
    foe('ice', 103, '溜冰石头', '溜冰石頭', 'Skating Stone', { gifts: ['dodge'] }),
    foe('yeti', 101, '爱抱抱的雪怪', '愛抱抱的雪怪', 'Huggy Yeti', { gifts: ['stun'] }),
    foe('goblin', 6, '滑雪哥布林', '滑雪哥布林', 'Ski Goblin', { gifts: ['combo', 'dodge'] }),
    foe('ice', 4, '冰雕武士', '冰雕武士', 'Ice Sculpture', { skill: BUBBLE, gifts: ['counter'] }),
    foe('yeti', 2, '冷拳雪怪', '冷拳雪怪', 'Coldfist Yeti', { gifts: ['crit', 'combo'] }),
    foe('ice', 103, '雪崩石头', '雪崩石頭', 'Avalanche', { skill: HAIL }),
    foe('yeti', 6, '牧狼雪怪', '牧狼雪怪', 'Wolf Herder', { beasts: [REDMOON_BAT], gifts: ['leech'] }),
    foe('ice', 1, '冰桥守卫', '冰橋守衛', 'Icebridge Guard', { skill: FEAR, gifts: ['stun', 'counter'] }),
    foe('yeti', 8, '雪山老祖', '雪山老祖', 'Grandpa Frost', {
      skill: HAIL,
      gifts: ['stun', 'leech'],
      mount: [3, 1],
      wing: 3,
      pets: [[OWL, ICE]],
      beasts: [MOSSBACK],
    }),
  ],
  // The mountain of embers
  [
    foe('imp', 101, '点灯小鬼', '點燈小鬼', 'Lantern Imp', { skill: FIRE }),
    foe('lava', 103, '烫脚石头', '燙腳石頭', 'Hot Rock', { gifts: ['counter'] }),
    foe('imp', 3, '打铁小鬼', '打鐵小鬼', 'Blacksmith Imp', { gifts: ['crit', 'combo'] }),
    foe('mushroom', 5, '麻辣菇', '麻辣菇', 'Spicy Shroom', { skill: FIRE, gifts: ['leech'] }),
    foe('lava', 4, '岩浆守卫', '岩漿守衛', 'Magma Guard', { skill: RED_BUBBLE, gifts: ['stun'] }),
    foe('imp', 7, '驯龙小鬼', '馴龍小鬼', 'Dragon Trainer', { pets: [[DINOSAUR, FIRE]], gifts: ['combo'] }),
    foe('lava', 103, '喷火石头', '噴火石頭', 'Sputtering Rock', { skill: FIRE_RAIN, gifts: ['counter'] }),
    foe('imp', 5, '火焰舞者', '火焰舞者', 'Flame Dancer', { gifts: ['dodge', 'crit', 'combo'] }),
    foe('lava', 2, '火山口看守', '火山口看守', 'Crater Keeper', { skill: MUD, gifts: ['stun', 'counter'] }),
    foe('imp', 8, '炎魔大王', '炎魔大王', 'Lord Cinder', {
      skill: FIRE_RAIN,
      gifts: ['crit', 'leech'],
      mount: [3, 2],
      wing: 5,
      pets: [[DINOSAUR, FIRE]],
      beasts: [EMBER_REX, REDMOON_BAT],
    }),
  ],
  // The kingdom above the clouds
  [
    foe('cloud', 102, '棉花糖云', '棉花糖雲', 'Cotton Candy Cloud', { skill: HEAL }),
    foe('cloud', 6, '打喷嚏的云', '打噴嚏的雲', 'Sneezing Cloud', { skill: HAIL, gifts: ['dodge'] }),
    foe('star', 103, '值夜星星', '值夜星星', 'Night Watch Star', { gifts: ['stun', 'counter'] }),
    foe('cloud', 3, '闪电信使', '閃電信使', 'Lightning Post', { skill: LIGHTNING, gifts: ['combo'] }),
    foe('star', 1, '流星骑士', '流星騎士', 'Comet Knight', { gifts: ['crit', 'combo'], mount: [2, 2] }),
    foe('cloud', 7, '牧云人', '牧雲人', 'Cloud Shepherd', { pets: [[OWL, LIGHTNING]], gifts: ['leech'] }),
    foe('star', 4, '金甲星卫', '金甲星衛', 'Golden Star Guard', { skill: GOLDEN_BUBBLE, gifts: ['counter'] }),
    foe('cloud', 6, '雷雨将军', '雷雨將軍', 'General Thunder', { skill: THUNDER, gifts: ['stun', 'crit'] }),
    foe('star', 7, '月亮管家', '月亮管家', 'Moon Butler', { beasts: [GALE_MACAW], gifts: ['dodge', 'leech'] }),
    foe('star', 8, '星空之王', '星空之王', 'King of Stars', {
      skill: THUNDER,
      gifts: ['crit', 'combo', 'counter'],
      mount: [4, 1],
      wing: 7,
      pets: [
        [TIGER, 21],
        [DINOSAUR, LIGHTNING],
      ],
      beasts: [EMBER_REX, MOSSBACK, REDMOON_BAT],
    }),
  ],
]
