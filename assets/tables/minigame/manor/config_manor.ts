/*
 * Holds the numbers of the manor: carts that workers pull, buildings, bosses and treasure pools.
 * Most rows are computed from a few short lists, in which the index is the level. The lists depend
 * on each other: the number of cart levels sets the size of the speed table, and the manor's stone
 * costs set how far the buildings go.
 */
import { AttributeType as AT } from '../../../../src/declarations/attributes'
import type {
  BossRow,
  BuildingRow,
  PoolRow,
  PullRules,
  ResourceRow,
  UpgradeRow,
  WorkerRow,
} from '../../../../src/declarations/features/manor'
import { ChargeGiftType } from '../../../../src/declarations/features/welfare'
import { MoneyID } from '../../../../src/declarations/money'
import { PASSES } from '../../../adventure/curve'
import { monsterOf } from '../../../adventure/monsters'
import type { Words } from '../../../kit/recipe'
import { times } from '../../../kit/recipe'
import { GRAIN, LOADS, Load, STONE, WOOD, WORKER } from '../../../manor/goods'
import { guide, sayings, words } from '../../../manor/words'
import { FIRST_CART_TASK } from '../../../tasks/main-line'
import box from '../box/config_box'

/** By a cart's level. From half way one fresh worker takes 1, 5, 15, 40 and 90 minutes. */
const LENGTHS = [120, 600, 1800, 4800, 10_800]
/**
 * Shared by the wood, stone and grain carts, one count per cart level, as in LENGTHS.
 */
const MATERIALS = [12, 35, 80, 170, 320]
/**
 * Six, the same as the level + 2 that resource writes for the top cart level, 4.
 */
const MOST_WORKERS = LENGTHS.length + 1

/**
 * The counts may not outnumber LENGTHS, or the length is undefined. Wood at level 2 gives [2, 80,
 * 4, 1800, 100].
 */
const resource = (id: Load, item_id: number, counts: number[]): ResourceRow => [
  id,
  item_id,
  counts.map((count, level) => [level, count, level + 2, LENGTHS[level]!, 100]),
]

/** Each further worker adds half a worker's speed. Against a rival, little but the lead counts. */
const speedOf = (owner: number, snatcher: number) =>
  owner && snatcher ? (6 + 7 * Math.abs(owner - snatcher)) / 20 : (1 + owner + snatcher) / 2

/**
 * The speeds cover every pair from 0 to 6 workers a side, 49 rows. Three workers alone pull at 2,
 * three against one at 1, and two against two at 0.3, so a tie slows the cart but doesn't stop it.
 */
const pull: PullRules = {
  worker_collect_speed_info: times(MOST_WORKERS + 1, owner =>
    times(MOST_WORKERS + 1, (snatcher): [number, number, number] => [owner, snatcher, speedOf(owner, snatcher)]),
  ).flat(),
  worker_fatigue_collect_speed_percent: [
    [0, 100],
    [40, 80],
    [70, 50],
    [100, 20],
  ],
  newplayer_protect_collect_info: [5, 300],
}

/**
 * One cost for each manor level from 0 to 9. A further cost also adds two levels to every
 * building.
 */
const STONE_COSTS = [20, 60, 150, 300, 550, 900, 1500, 2400, 3500, 5000]
/** A level of the manor allows so many of each building. */
const STORIES = 2

/**
 * Levels 0 to 20. Level 5 has manor level 2, 90 wood and, for health with 30 and 4, 5 * (30 + 20)
 * = 250. Attack grows by 0.4, so the result needs rounding: level 3 gives 15.6, written as 16.
 */
const building = (attr: AT, first: number, growth: number): BuildingRow[] =>
  times(STORIES * STONE_COSTS.length + 1, level => [
    level,
    Math.floor(level / STORIES),
    [WOOD, 10 + 6 * level + 2 * level ** 2],
    [[attr, Math.round(level * (first + growth * level))]],
  ])

const BOSSES = 12
const WITH_WORKER = [1, 4, 8]

/** As strong as every fourth monster of the adventure, from the first chapter's last on. */
function boss(layer: number): BossRow {
  // Counts passes through all chapters; the division then gives the chapter and the remainder the
  // pass. Layer 0 is the last pass of chapter 0.
  const place = PASSES - 1 + 4 * layer
  return [
    layer,
    monsterOf(Math.floor(place / PASSES), place % PASSES),
    Number(WITH_WORKER.includes(layer)),
    [
      [MoneyID.Gold, 30 + 10 * layer],
      [[WOOD, STONE, GRAIN][layer % 3]!, 40 + 30 * layer],
    ],
    Math.floor(layer / 3),
  ]
}

const altar = (part: string, pool: number) => `res/icon/manor_treasurepool/${part}${pool}.png`

/**
 * To leave level 3 the manor asks for level 6 in all four buildings, and 300 stone. The names of
 * the Load members serve as skin names in manor_main_effect_skin, so renaming a member changes the
 * skin that is looked up.
 */
export default {
  item_food_id: GRAIN,
  item_wood_id: WOOD,
  item_rock_id: STONE,
  item_worker_id: WORKER,
  box_count_max: box.max_box_num,
  max_worker_fatigue: 100,
  max_resource_num: 6,
  ...pull,
  refresh_resource_info: [
    resource(Load.Chests, box.box_id, [8, 20, 45, 90, 160]),
    resource(Load.Shells, MoneyID.Gold, [2, 5, 10, 20, 35]),
    resource(Load.Coins, MoneyID.Coin, [300, 900, 2000, 4500, 9000]),
    resource(Load.Hourglasses, 3002, [1, 2, 4, 7, 12]),
    resource(Load.Wood, WOOD, MATERIALS),
    resource(Load.Stone, STONE, MATERIALS),
    resource(Load.Grain, GRAIN, MATERIALS),
    resource(Load.Feed, 2006, [20, 60, 140, 300, 560]),
    resource(Load.Mystery, 0, [1, 2, 3, 4, 5]),
  ],
  manor_upgrade_info: STONE_COSTS.map(
    (cost, level): UpgradeRow => [level, level ? times(4, () => STORIES * level) : [], [STONE, cost]],
  ),
  buy_worker_info: [
    [1, [GRAIN, 12], 0],
    [2, [GRAIN, 80], 1],
    [3, [GRAIN, 250], 2],
    [4, [GRAIN, 600], 4],
    [5, [GRAIN, 1200], 6],
    [6, [GRAIN, 2400], 8],
  ] as WorkerRow[],
  building_upgrade_info: [
    building(AT.AT_HP, 30, 4),
    building(AT.AT_ATTACK, 4, 0.4),
    building(AT.AT_DEFENSE, 2, 0.2),
    building(AT.AT_ATTACK_SPEED, 2, 0),
  ],
  /** From so many paid refreshes of the day on, this price. */
  refresh_resource_need_gold: [
    [0, 20],
    [3, 30],
    [6, 50],
  ] as [count: number, price: number][],
  free_refresh_resource_need_gold: 10,
  manor_boss_info: times(BOSSES, boss),
  /** A pool that costs money begins with the shells that its price is worth. */
  treasure_pool_info: [
    [0, 10, 20, 100],
    [30, 20, 300, 900],
    [68, 30, 680, 2000],
  ] as PoolRow[],
  treasure_pool_altar_res: times(3, pool => ({ head: altar('head', pool), body: altar('body', pool) })),
  charge_gift_info: [ChargeGiftType.CGT_MANOR_GIFT_1, ChargeGiftType.CGT_MANOR_GIFT_2, ChargeGiftType.CGT_MANOR_GIFT_3],
  manor_main_effect_skin: Object.fromEntries(LOADS.map(load => [load, Load[load]])) as Record<number, string>,
  manor_guide_words: { [FIRST_CART_TASK]: guide } as Record<number, Words[]>,
  worker_bubble_check_time: 10,
  worker_bubble_stay_time: 5,
  worker_bubble_rate: 0.4,
  worker_bubble_words: sayings,
  manor_words: words,
}
