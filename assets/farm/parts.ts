/*
 * Lists what can stand on the farm's lands and works out how large a picture each part needs. The
 * parts are written as short rows, grouped by land, and flattened once at load into PARTS, where
 * each gets the index of its group as its land. The size in cells and the kind then decide the
 * canvas, with a height that is fixed for most kinds, follows from the columns for sights and from
 * both sides for fields and pens.
 */
import type { GridSize } from '../../src/declarations/features/farm'
import { say, type Words } from '../kit/recipe'
import { canvasOf, type Spot } from './plan'

/** How far each kind of part reaches above the middle of its cells. */
const TALL = {
  house: 235,
  hall: 310,
  tower: 320,
  mill: 350,
  field: 0,
  pen: 0,
  grove: 215,
  pond: 0,
  stall: 185,
  sight: 0,
  balloon: 310,
}
/**
 * Taken from the keys of TALL, so a new kind starts with a height there; the record of sayings by
 * kind in words.ts then won't compile until it has a line too.
 */
export type Kind = keyof typeof TALL

/**
 * Colours and style names are looked up by these numbers in lists of three, such as the fence
 * colours of a pen, so a fourth look needs an entry in each of them.
 */
export const LOOKS = [0, 1, 2]

export interface Part {
  kind: Kind
  name: Words
  /**
   * Index of the group in byLand, from 0. LANDS in plan.ts has eight entries in turn, as many as
   * there are groups here.
   */
  land: number
  /**
   * In cells from the corner of its own land, not of the whole map, which is why parts of
   * different lands can share a place such as [1, 1].
   */
  at: Spot
  size: GridSize
  /** The colours of its first look; the others follow from it. */
  tone: number
  /** By look: what grows, lives or is sold there. A single one holds for all. */
  motifs: string[]
}

/**
 * The motifs are one string with spaces between the names, so a name can't hold a space itself.
 * Left out, they become an empty list.
 */
type Row = [kind: Kind, name: Words, at: Spot, size: GridSize, tone: number, motifs?: string]

// biome-ignore format: one part a line
const byLand: Row[][] = [
  [
    ['hall', say('农舍', '農舍', 'Farmhouse'), [1, 15], [6, 5], 0, 'sunflower'],
    ['house', say('谷仓', '穀倉', 'Barn'), [1, 7], [6, 5], 1, 'sheaf-of-rice'],
    ['house', say('铁匠铺', '鐵匠鋪', 'Smithy'), [1, 23], [5, 4], 2, 'hammer'],
    ['tower', say('瞭望塔', '瞭望塔', 'Watchtower'), [3, 1], [3, 3], 3],
    ['mill', say('风车', '風車', 'Windmill'), [2, 30], [4, 4], 0],
    ['field', say('麦田', '麥田', 'Crop field'), [10, 15], [5, 6], 0, 'sheaf-of-rice ear-of-corn sunflower'],
    ['pen', say('鸡圈', '雞圈', 'Poultry run'), [10, 24], [5, 5], 0, 'rooster duck peacock'],
    ['grove', say('小树林', '小樹林', 'Copse'), [2, 38], [5, 5], 3],
    ['grove', say('果园', '果園', 'Orchard'), [10, 7], [5, 5], 0, 'red-apple tangerine peach'],
    ['pond', say('荷塘', '荷塘', 'Lily pond'), [10, 32], [5, 5], 0, 'lotus frog turtle'],
    ['field', say('花圃', '花圃', 'Flower bed'), [11, 39], [4, 4], 0, 'tulip blossom hibiscus'],
    ['sight', say('花园摆件', '花園擺件', 'Garden figure'), [12, 1], [3, 3], 0, 'mushroom jack-o-lantern snowman'],
  ],
  [
    ['house', say('面包房', '麵包房', 'Bakery'), [1, 3], [5, 4], 4, 'bread'],
    ['field', say('菜园', '菜園', 'Vegetable patch'), [9, 2], [6, 6], 0, 'carrot broccoli tomato'],
    ['pen', say('牧场', '牧場', 'Pasture'), [8, 11], [7, 7], 0, 'cow pig ox'],
    ['tower', say('粮塔', '糧塔', 'Silo'), [2, 13], [3, 3], 1],
  ],
  [
    ['hall', say('旅店', '旅店', 'Inn'), [1, 1], [6, 5], 3, 'teacup-without-handle'],
    ['stall', say('水果摊', '水果攤', 'Fruit stall'), [10, 3], [4, 3], 0, 'red-apple watermelon pineapple'],
    ['stall', say('奶酪摊', '起司攤', 'Deli stall'), [2, 13], [4, 3], 2, 'cheese-wedge honey-pot pretzel'],
    ['sight', say('广场', '廣場', 'Village square'), [9, 12], [5, 5], 2, 'fountain bell christmas-tree'],
  ],
  [
    ['house', say('渔夫小屋', '漁夫小屋', "Fisher's cabin"), [1, 1], [5, 4], 2, 'fish'],
    ['pond', say('鸭塘', '鴨塘', 'Duck pond'), [8, 8], [7, 7], 1, 'duck otter flamingo'],
    ['grove', say('樱花林', '櫻花林', 'Cherry grove'), [10, 1], [5, 5], 2, 'cherry-blossom cherries cherry-blossom'],
    ['tower', say('灯塔', '燈塔', 'Beacon'), [2, 10], [3, 3], 0],
  ],
  [
    ['house', say('马厩', '馬廄', 'Stable'), [1, 1], [6, 5], 5, 'horse-face'],
    ['pen', say('跑马场', '跑馬場', 'Riding ring'), [9, 7], [6, 8], 0, 'horse zebra llama'],
    ['pen', say('羊圈', '羊圈', 'Sheepfold'), [1, 10], [5, 5], 0, 'ewe goat rabbit'],
  ],
  [
    ['hall', say('学堂', '學堂', 'School'), [1, 1], [6, 5], 2, 'bell'],
    ['field', say('浆果园', '漿果園', 'Berry garden'), [9, 12], [6, 7], 0, 'grapes strawberry blueberries'],
    ['house', say('茶馆', '茶館', 'Teahouse'), [1, 12], [5, 4], 3, 'teapot'],
    ['sight', say('纪念像', '紀念像', 'Monument'), [10, 3], [4, 4], 2, 'amphora trophy crown'],
  ],
  [
    ['sight', say('游乐场', '遊樂場', 'Fairground'), [1, 1], [6, 6], 4, 'circus-tent ferris-wheel roller-coaster'],
    ['stall', say('糖果摊', '糖果攤', 'Candy stall'), [10, 11], [4, 3], 4, 'lollipop doughnut cupcake'],
    ['balloon', say('热气球', '熱氣球', 'Balloon'), [11, 2], [3, 3], 0],
    ['grove', say('枫树林', '楓樹林', 'Maple grove'), [1, 10], [5, 5], 1],
  ],
  [
    ['sight', say('城堡', '城堡', 'Castle'), [1, 1], [7, 7], 2, 'castle japanese-castle classical-building'],
    ['tower', say('观星塔', '觀星塔', 'Star tower'), [11, 2], [3, 3], 4],
    ['field', say('玫瑰园', '玫瑰園', 'Rose garden'), [1, 10], [5, 5], 0, 'rose hyacinth bouquet'],
    ['pond', say('天鹅湖', '天鵝湖', 'Swan lake'), [9, 9], [6, 6], 2, 'swan dolphin spouting-whale'],
  ],
]

/**
 * Keeps the order of the rows: the first land has twelve parts, 0 to 11, so the Bakery is number
 * 12. A row put in anywhere but at the end moves the number of every part after it.
 */
export const PARTS: Part[] = byLand.flatMap((rows, land) =>
  rows.map(([kind, name, at, size, tone, motifs]) => ({
    kind,
    name,
    land,
    at,
    size,
    tone,
    motifs: motifs?.split(' ') ?? [],
  })),
)

/** A sight is as high as its cells allow. */
export const sightSize = ([columns]: GridSize): number => 30 + 44 * columns

/**
 * Fields and pens have 0 in TALL, so || falls through to flat, which leaves room for plants and
 * fences: 5 by 6 cells give 11 * 8 + 44 = 132. For a pond flat is 0 as well, and canvasOf then
 * keeps just its margin. Sights go by their columns, with 10 to spare.
 */
export function canvasOfPart({ kind, size }: Part) {
  const flat = ((size[0] + size[1]) * 8 + 44) * Number(kind === 'field' || kind === 'pen')
  return canvasOf(size, kind === 'sight' ? sightSize(size) + 10 : TALL[kind] || flat)
}

export const skinOf = (part: number, look: number): string => `${part}_${look}`
