/*
 * Builds the star stone tables from constellations, grades, odds and prices, with texts in three
 * languages. `mapRow` makes one map row of a constellation, and `offer` one row of a paid offer,
 * writing its texts from the same odds that the row carries. Rows are tuples, so the order of
 * their entries matters. Positions also count outside the rows: a map's index becomes its id and
 * picks its pictures, and the reminder flags match the offers one to one.
 */
import { AttributeType, SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS } from '../../../../src/declarations/attributes'
import {
  type Hole,
  type Price,
  type StarMapRow,
  type StoneOfferRow,
  TOP_STONE_LEVEL,
} from '../../../../src/declarations/features/star_stones'
import { MoneyID } from '../../../../src/declarations/money'
import { say, type Words } from '../../../kit/recipe'
import { type Constellation, constellations, HOLE_SIZE, linesOf, starsOf } from '../../../stars/constellations'
import { METEORITE, STAR_DUST, shapes } from '../../../stars/stones'
import config_word from '../../../stars/words'

const FOLDER = 'res/icon/star_stone'
/**
 * Prices double from this level on: level 3 costs 5 star dust, level 4 costs 10 and level 5 costs
 * 20.
 */
const TRANSFORM_FROM = 3
const levels = Array.from({ length: TOP_STONE_LEVEL }, (_, i) => i + 1)

/** By a map's quality. `gain` is what a stone's level adds, in ten-thousandths. */
const grades = {
  1: { shells: 0, gain: 30, least: 1, threshold: 0 },
  2: { shells: 300, gain: 34, least: 1, threshold: 0 },
  3: { shells: 1200, gain: 38, least: 2, threshold: 4 },
  4: { shells: 3600, gain: 42, least: 3, threshold: 0 },
}

function mapRow(constellation: Constellation, id: number): StarMapRow<Words> {
  const { name, quality, talent, extra = [0, 0] } = constellation
  const { shells, gain, least, threshold } = grades[quality]
  // Ordered by shape, which counts from 1: shape 1 raises HP, 2 defense, 3 attack and 4 the
  // constellation's talent.
  const raised = [
    BONUS + AttributeType.AT_HP,
    BONUS + AttributeType.AT_DEFENSE,
    BONUS + AttributeType.AT_ATTACK,
    talent,
  ]
  const holes = starsOf(constellation).map(({ x, y, shape }): Hole => {
    const type = raised[shape - 1]!
    // A talent hole gets half the gain, so 42 becomes 21 at quality 4. The gains are even, which
    // keeps the halves whole. Half the hole size is taken off to put the middle of the hole on the
    // star.
    return [shape, [type, type === talent ? gain / 2 : gain], { axis_x: x - HOLE_SIZE / 2, axis_y: y - HOLE_SIZE / 2 }]
  })
  const desc = say(
    `有${holes.length}个星位的星图，可镶嵌${least}级以上的星石。所有方案都能使用。`,
    `有${holes.length}個星位的星圖，可鑲嵌${least}級以上的星石。所有方案都能使用。`,
    `A star map with ${holes.length} sockets for runestones of level ${least} or higher. All your sets can use it.`,
  )
  const pictures = { icon_path: `${FOLDER}/map_${id}.png`, bg_path: `${FOLDER}/sky_${id}.png` }
  const look = { name, desc, lines: linesOf(constellation), ...pictures }
  // Quality 3 alone has a threshold, so its `extra` stands beside the 4 and the amount per level
  // is zero. The other qualities pass `extra` on as the amount per level.
  const per_level: StarMapRow[6] = threshold ? [0, 0] : extra
  return [id, quality, [MoneyID.Gold, shells], [least, 0], holes, [threshold, ...extra], per_level, look, 0]
}

type Odds = StoneOfferRow[4]
/** Percents for the levels from `first` on. */
const odds = (first: number, ...percents: number[]): Odds => percents.map((percent, i) => [first + i, percent])

function offer(id: number, quality: number, name: Words, count: number, price: Price, by: Odds): StoneOfferRow<Words> {
  // The first and last pair give the range, so `by` must not be empty and must rise by level. With
  // odds(4, 75, 22, 3) the English note reads Lv.4–6 ×1.
  const [low, high] = [by[0]![0], by.at(-1)![0]]
  const [zh, tw, en] = [
    by.map(([level, percent]) => `${level}级 ${percent}%`).join('，'),
    by.map(([level, percent]) => `${level}級 ${percent}%`).join('，'),
    by.map(([level, percent]) => `Lv.${level}: ${percent}%`).join(', '),
  ]
  const look = {
    name,
    icon_path: `${FOLDER}/offer_${id}.png`,
    desc: say(
      `获得${count}颗随机形状的星石。${zh}。`,
      `獲得${count}顆隨機形狀的星石。${tw}。`,
      `${count === 1 ? 'A runestone' : `${count} runestones`} of any shape. ${en}.`,
    ),
    note: say(`${low}–${high}级 ×${count}`, `${low}–${high}級 ×${count}`, `Lv.${low}–${high} ×${count}`),
    is_ad_free: false,
  }
  return [id, quality, count, price, by, look]
}

/**
 * Has no odds, so it cannot go through `offer`, which reads the first pair.
 */
const forVideo = {
  name: say('流星雨', '流星雨', 'Star shower'),
  icon_path: 'res/icon/item/star_dust.png',
  desc: say('观看视频，免费获得星尘。', '觀看影片，免費獲得星塵。', 'Watch a video and get star dust for free.'),
  note: say('', '', ''),
  is_ad_free: true,
}
const [dim, bright] = [odds(1, 70, 25, 5), odds(2, 60, 32, 8)]
/**
 * Each id equals the row's index. Ten dim stones cost ten times one, 50 star dust, while ten
 * bright ones cost 270 instead of 300.
 */
const offers: StoneOfferRow<Words>[] = [
  [0, 1, 0, [STAR_DUST, 0], [], forVideo],
  offer(1, 5, say('天外星石', '天外星石', 'Fallen star'), 1, [METEORITE, 1], odds(4, 75, 22, 3)),
  offer(2, 2, say('微光星石', '微光星石', 'Dim stone'), 1, [STAR_DUST, 5], dim),
  offer(3, 2, say('微光星石袋', '微光星石袋', 'Dim pouch'), 10, [STAR_DUST, 50], dim),
  offer(4, 3, say('闪耀星石', '閃耀星石', 'Bright stone'), 1, [MoneyID.Gold, 30], bright),
  offer(5, 3, say('闪耀星石袋', '閃耀星石袋', 'Bright pouch'), 10, [MoneyID.Gold, 270], bright),
]

const all = say('全部', '全部', 'All')

export default {
  config_word: config_word as Record<number, Words>,
  star_map_info: constellations.map(mapRow),
  buy_map_consume_item_id: MoneyID.Gold as number,
  star_stone_buy_info: offers,
  star_stone_buy_info_is_need_remind: [0, 1, 0, 1, 0, 0],
  consume_item_id: STAR_DUST,
  consume_item_id2: METEORITE,
  consume_item_id3: MoneyID.Gold as number,
  consume_item_id1_need_remind_num: 50,
  consume_item_id2_need_remind_num: 1,
  consume_item_id3_need_remind_num: 0,
  /** Prices in it are confirmed first. */
  gem_id: MoneyID.Gold as number,
  unable_synthetic_level: TOP_STONE_LEVEL,
  star_stone_transform_min_level: TRANSFORM_FROM,
  star_stone_transform_info: levels
    .filter(level => level >= TRANSFORM_FROM)
    .map((level): [level: number, price: Price] => [level, [STAR_DUST, 5 * 2 ** (level - TRANSFORM_FROM)]]),
  sift_list_lab: [all, ...shapes.map(({ sign }) => sign)],
  sift_list_2_lab: [all, ...levels.map(level => say(`${level}级`, `${level}級`, `Lv.${level}`))],
}
