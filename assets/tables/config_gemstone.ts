/*
 * Derives the gemstone tables from the short lists of stones, suits, stars and levels, so that
 * most rows are computed and not typed in. Suit numbers are places in suits plus one, and they
 * link the suit names, skills, pictures and shop goods. The helpers above the export turn a suit
 * into its skill text or its goods, and a chapter into the position that has to be reached.
 */
import { AttributeType as AT } from '../../src/declarations/attributes'
import {
  type AttrPair,
  type GemGoods,
  MAX_FB_SECTION_NUM,
  type Position,
  type SuitEffect,
} from '../../src/declarations/features/gemstones'
import { MoneyID } from '../../src/declarations/money'
import { chapter_reward, pass_info } from '../gems/mine'
import { DUST, fullSet, LEVELS, PICK, STARS, SUITS, stones, suits, TOKEN, upTo } from '../gems/stones'
import words from '../gems/words'
import { say, type Words } from '../kit/recipe'
import attributes from './minigame/config_attr_common'

/**
 * What the two numbers mean depends on the table: an item and its amount in the cost of a wash, a
 * star count and its yield in decompose_star_info.
 */
type Pair = [number, number]
/**
 * For three stars rand_attr gives [75, 375, 15].
 */
type Range = [base: number, max: number, add: number]
/**
 * The desc keeps {p0} and {p1} open for the two percents in skill_info.
 */
type Skill = { name: Words; desc: Words }
/** The odds are those of one to five stars; a lucky draw has the most stars that they allow. */
type Pool = [need: Position, ticket: Pair, gold: number, guarantee: number, odds: number[]]

/** How many times a base attribute is that of one star. */
const GROWTH = [1, 1.8, 3, 4.5, 7]
/**
 * Passes the number counted from one and uses it as the key too. Reordering suits would renumber
 * them.
 */
const bySuit = <T>(make: (suit: (typeof suits)[number], suit_id: number) => T): Record<number, T> =>
  Object.fromEntries(suits.map((suit, index) => [index + 1, make(suit, index + 1)]))

/** The six chances and what resists them. */
const randomAttrs = upTo(AT.AT_IGNORE_XUANYUN - AT.AT_DEFENSE).map(step => AT.AT_DEFENSE + step)

/**
 * The first entry of a suit's skill is its name and the rest are attributes. At three stars
 * skill_info holds [5, 4], so the first attribute reads +5% and the second +4%.
 */
function skillOf({ skill: [name, ...raised] }: (typeof suits)[number]): Skill {
  // The cast checks nothing: a suit needs at least two attributes with names in attr_name, or
  // reading the second one's zh fails.
  const [first, second] = raised.map(attr => attributes.attr_name[attr]) as [Words, Words]
  return {
    name,
    desc: say(
      `${first.zh}+{p0}%，${second.zh}+{p1}%`,
      `${first.tw}+{p0}%，${second.tw}+{p1}%`,
      `${first.en} +{p0}%, ${second.en} +{p1}%`,
    ),
  }
}

/**
 * Chapter 0 gives [0, 0], which asks for no progress, as && stops at the zero. Chapter 2 gives [2,
 * MAX_FB_SECTION_NUM], its last section.
 */
const cleared = (chapter: number): Position => [chapter, chapter && MAX_FB_SECTION_NUM]
const SUITS_A_CHAPTER = 4
const shelves = [
  { star: 2, level: 2, chapter: 0, price: 60 },
  { star: 3, level: 3, chapter: 2, price: 200 },
  { star: 4, level: 3, chapter: 4, price: 500 },
  { star: 5, level: 3, chapter: 6, price: 1200 },
]

/**
 * Puts a full set of the suit's stones on each shelf, one row per stone at the shelf's price. It
 * is handed straight to map, which also passes an index, so a second parameter would receive that.
 */
const goodsOf = (suit_id: number): GemGoods[] =>
  shelves.flatMap(({ star, level, chapter, price }) => {
    // The stricter of two conditions counts. A suit_id of 5 gives floor(4 / 4) = 1, so the
    // two-star shelf asks for chapter 1, while the five-star shelf still asks for 6.
    const need = cleared(Math.max(chapter, Math.floor((suit_id - 1) / SUITS_A_CHAPTER)))
    return fullSet({ suit_id, star, level }).map((id): GemGoods => [id, need, [TOKEN, price]])
  })

/**
 * A stone value of 10 grows to 10, 18, 30, 45 and 70 in base_attr. In suit_info, three stars give
 * 400 for two and for four stones, and six bring the suit's skill. The odds in each draw pool add
 * up to 100. illustrate_info takes the number of levels as the highest level, so LEVELS must run
 * from one without gaps.
 */
export default {
  words,
  level_name: Object.fromEntries(LEVELS.map(level => [level, say(`${level}级`, `${level}級`, `Lv.${level}`)])),
  suit_name: bySuit(({ name }) => name),
  tab_words: {
    0: say('镶嵌', '鑲嵌', 'Board'),
    1: say('分解', '分解', 'Dismantle'),
    10: say('选择宝石', '選擇寶石', 'Choose a Gem'),
  } as Record<number, Words>,
  board_symbol_icons: bySuit((_, suit_id) => stones.map(() => `gemstone/suit${suit_id}.png`)),
  base_attr: stones.map(({ attr, value }, hole): [number, AttrPair[]] => [
    hole + 1,
    GROWTH.map(times => [attr, Math.round(value * times)]),
  ]),
  /** The second number is its weight among the others. */
  rand_attr: randomAttrs.map((attr): [number, number, Range[]] => [
    attr,
    1,
    STARS.map(star => [25 * star, 125 * star, 5 * star]),
  ]),
  suit_info: suits.flatMap(({ attrs: [two, four] }, index) =>
    STARS.map((star): [number, number, SuitEffect[]] => [
      index + 1,
      star,
      [
        [2, 0, [[two, 100 + 100 * star]]],
        [4, 0, [[four, 100 + 100 * star]]],
        [6, index + 1, []],
      ],
    ]),
  ),
  /** Each suit has the skill with its own number. Its parameters are percents. */
  skill_info: SUITS.map((id): [number, number[][]] => [id, STARS.map(star => [2 + star, 1 + star])]),
  skill_desc: bySuit(skillOf),
  money_id: MoneyID.Coin as number,
  wash_consume: STARS.map((star): [number, number, Pair] => [star, 500 * star, [DUST, 4 * star]]),
  wash_lock_consume: [
    [0, 1],
    [1, 2],
    [2, 4],
  ] as Pair[],
  decompose_star_info: STARS.map((star): Pair => [star, 2 ** (star - 1)]),
  decompose_level_info: LEVELS.map((level): Pair => [level, level]),
  decompose_base_return: 4,
  decompose_wash_return_rate: 5000,
  sift_list_lab: [say('全部等级', '全部等級', 'All levels'), ...LEVELS.map(n => say(`${n}级`, `${n}級`, `Lv.${n}`))],
  sift_list_2_lab: [say('全部星级', '全部星級', 'All stars'), ...STARS.map(n => say(`${n}星`, `${n}星`, `${n}-star`))],
  illustrate_info: STARS.map(star =>
    suits.map(({ name }, index): [Words, ...number[]] => [
      say(`${name.zh}套装`, `${name.tw}套裝`, `${name.en} Suit`),
      ...fullSet({ suit_id: index + 1, star, level: LEVELS.length }),
    ]),
  ),
  fb_info: { daily_pass_num: 5, buy_daily_pass_num_need_gold: [20, 40, 60, 100, 150], pass_info, chapter_reward },
  draw_info: {
    need_chapter: [1, 3] as Position,
    need_chapter_TIP: say('通关矿洞1-3后开启', '通關礦洞1-3後開啟', 'Clear stage 1-3 of the mine first'),
    draw_pool: [
      [cleared(0), [PICK, 1], 30, 19, [70, 27, 3]],
      [cleared(2), [PICK, 1], 40, 19, [35, 45, 18, 2]],
      [cleared(4), [PICK, 1], 50, 19, [10, 40, 38, 11, 1]],
    ] as Pool[],
    max_daily_use_gold_num: 50,
    ten_times_use_gold_discount: 9,
  },
  shop_info: { item_pool: SUITS.map(goodsOf) },
}
