/*
 * Holds the star maps as compact text and index lists, and unpacks them into points and lines for
 * drawing. `starsOf` turns the text of a map into a list of stars, and the numbers in `strokes`
 * are zero-based positions in that same list. The order of the stars is therefore part of the
 * data: inserting, removing or swapping one shifts what the strokes connect.
 */
import { AttributeType, SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS } from '../../src/declarations/attributes'
import type { Attr } from '../../src/declarations/features/star_stones'
import { say, type Words } from '../kit/recipe'

/**
 * Star positions are measured in this space, from its top left corner. They are middles, so a hole
 * needs HOLE_SIZE / 2 = 30 free on each side of its star to stay within the sky.
 */
export const SKY = { width: 654, height: 470 }
export const HOLE_SIZE = 60

/**
 * One map, with its picture and its effect on attributes. Text and strokes are not checked against
 * each other: a stroke that names a star beyond the end of the list still compiles and yields a
 * line with no such end.
 */
export interface Constellation {
  name: Words
  /** The icon whose shape shines through behind the stars. */
  figure: string
  /** Of the sky round it. */
  tint: string
  quality: 1 | 2 | 3 | 4
  /** Each star as "x,y:shape", its middle on the sky. */
  stars: string
  /** Strokes of the figure, each through some of the stars. */
  strokes: number[][]
  /** What comet stones raise here, and what the whole map adds. */
  talent: AttributeType
  /**
   * An attribute and its amount. In this table the maps of quality 1 and 2 have none, those of
   * quality 3 raise a plain attribute by 400 or 800, and those of quality 4 use an attribute
   * number shifted by BONUS, with amounts of 8 or 10.
   */
  extra?: Attr
}

/**
 * Taking members out of the enum like this needs it as an object at run time, so it can be neither
 * a type-only import nor a `const enum`.
 */
const { AT_HP, AT_ATTACK, AT_ATTACK_SPEED, AT_VAMPIRE, AT_ANTI_ATTACK, AT_DOUBLE_ATTACK, AT_SHUN, AT_CRIT } =
  AttributeType

/** By the map's id. Stars of one shape stand 100 apart at least, so that a drop never means two of them. */
export const constellations: Constellation[] = [
  {
    name: say('天鹅座', '天鵝座', 'The Swan'),
    figure: 'swan',
    tint: '#2f7fd0',
    quality: 2,
    stars: '130,160:4 220,110:1 250,210:2 210,320:3 330,375:1 460,350:2 550,230:4 400,250:3',
    strokes: [[0, 1, 2, 3, 4, 5, 6, 7, 2]],
    talent: AT_SHUN,
  },
  {
    name: say('小熊座', '小熊座', 'The Little Bear'),
    figure: 'teddy-bear',
    tint: '#3d63c9',
    quality: 1,
    stars: '95,150:1 205,135:3 295,215:2 410,215:4 365,350:3 520,345:1',
    strokes: [[0, 1, 2, 3, 5, 4, 2]],
    talent: AT_CRIT,
  },
  {
    name: say('飞鱼座', '飛魚座', 'The Fish'),
    figure: 'fish',
    tint: '#1f9aa8',
    quality: 2,
    stars: '95,245:1 200,145:2 330,125:3 445,240:4 555,150:1 555,335:2 330,360:4 200,340:3',
    strokes: [[0, 1, 2, 3, 4, 5, 3, 6, 7, 0]],
    talent: AT_VAMPIRE,
  },
  {
    name: say('巨蟹座', '巨蟹座', 'The Crab'),
    figure: 'crab',
    tint: '#4a6fe0',
    quality: 2,
    stars: '215,115:3 135,215:1 255,265:2 400,265:4 520,215:1 440,115:3 180,370:4 475,370:2',
    strokes: [
      [0, 1, 2, 3, 4, 5],
      [2, 6],
      [3, 7],
    ],
    talent: AT_ANTI_ATTACK,
  },
  {
    name: say('射手座', '射手座', 'The Archer'),
    figure: 'bow-and-arrow',
    tint: '#7a48d6',
    quality: 3,
    stars: '90,240:4 200,240:3 320,240:1 450,240:2 570,240:3 410,145:4 305,105:2 410,335:4 305,378:2 540,135:1',
    strokes: [
      [0, 1, 2, 3, 4, 9],
      [1, 6, 5, 3, 7, 8, 1],
    ],
    talent: AT_CRIT,
    extra: [AttributeType.AT_TYRANNY, 800],
  },
  {
    name: say('灵龟座', '靈龜座', 'The Turtle'),
    figure: 'turtle',
    tint: '#2b9a86',
    quality: 3,
    stars: '85,205:4 185,270:1 240,165:2 350,110:3 460,165:1 505,275:2 590,320:4 440,375:3 345,265:4 240,375:2',
    strokes: [
      [0, 1, 2, 3, 4, 5, 6],
      [9, 1, 8, 5, 7],
      [3, 8],
    ],
    talent: AT_ANTI_ATTACK,
    extra: [AttributeType.AT_DAMAGE_SUB, 400],
  },
  {
    name: say('天蝎座', '天蠍座', 'The Scorpion'),
    figure: 'scorpion',
    tint: '#a2409e',
    quality: 3,
    stars: '90,140:3 85,330:4 180,240:1 285,270:2 375,340:3 480,370:1 565,295:4 565,185:2 485,115:3 385,150:1',
    strokes: [
      [0, 2, 3, 4, 5, 6, 7, 8, 9],
      [1, 2],
    ],
    talent: AT_DOUBLE_ATTACK,
    extra: [AttributeType.AT_DAMAGE_ADD, 400],
  },
  {
    name: say('猛犸座', '猛獁座', 'The Mammoth'),
    figure: 'mammoth',
    tint: '#5a5fd8',
    quality: 4,
    stars:
      '70,365:4 95,265:2 125,160:1 225,105:3 335,120:2 445,130:4 545,175:1 575,275:3 545,375:2 440,375:1 420,275:4 ' +
      '315,280:3 270,375:1 215,235:4',
    strokes: [
      [0, 1, 2, 3, 4, 5, 6, 7, 8],
      [7, 10, 9],
      [10, 11, 12],
      [11, 13, 3],
    ],
    talent: AttributeType.AT_XUANYUN,
    extra: [BONUS + AT_HP, 10],
  },
  {
    name: say('天鹰座', '天鷹座', 'The Eagle'),
    figure: 'eagle',
    tint: '#c2457a',
    quality: 4,
    stars:
      '327,105:4 327,200:1 327,295:2 255,375:3 400,375:4 230,160:2 140,115:3 65,195:4 175,255:1 425,160:3 515,115:2 ' +
      '590,195:4 480,255:1 560,350:3',
    strokes: [
      [0, 1, 2, 3, 4, 2],
      [1, 5, 6, 7, 8, 2],
      [1, 9, 10, 11, 12, 2],
      [12, 13],
    ],
    talent: AT_SHUN,
    extra: [BONUS + AT_ATTACK_SPEED, 8],
  },
  {
    name: say('天龙座', '天龍座', 'The Dragon'),
    figure: 'dragon',
    tint: '#c8453e',
    quality: 4,
    stars:
      '65,165:1 145,105:2 160,200:3 250,140:4 350,110:1 450,110:2 550,135:3 585,230:4 490,260:1 390,225:2 290,245:3 ' +
      '205,300:4 250,380:1 355,365:2 460,380:3 570,355:4',
    strokes: [[3, 1, 0, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15]],
    talent: AT_CRIT,
    extra: [BONUS + AT_ATTACK, 10],
  },
]

/**
 * Stars are parted by single spaces, so a text broken over two literals must keep the space at the
 * end of the first. Without it "290,245:3" and "205,300:4" would run together, giving one star of
 * shape 3205 and losing the other.
 */
export const starsOf = ({ stars }: Constellation) =>
  stars.split(' ').map(star => {
    // "130,160:4" splits at the comma and the colon into 130, 160 and 4. The cast only tells the
    // compiler that there are three numbers; a missing part would come out as undefined and a
    // misspelt one as NaN.
    const [x, y, shape] = star.split(/[,:]/).map(Number) as [number, number, number]
    return { x, y, shape }
  })

/**
 * Pairs each star of a stroke with the one before it. `slice(1)` shifts the positions by one, so
 * `stroke[i]` is the predecessor of `to`: [0, 1, 2] gives [0, 1] and [1, 2]. A figure closes only
 * by naming a star again, as the Swan does with 2 at its end, and a stroke of a single star gives
 * no line.
 */
export const linesOf = ({ strokes }: Constellation) =>
  strokes.flatMap(stroke => stroke.slice(1).map((to, i): [number, number] => [stroke[i]!, to]))
