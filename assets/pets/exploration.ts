import { ObjectType } from '../../src/declarations/battle'
import { type PetCost, RUNE_ESSENCE } from '../../src/declarations/features/pets'
import { MoneyID } from '../../src/declarations/money'
import { monsterOf } from '../adventure/monsters'
import { FANG, FOOD, GOLDEN_EGG, MORPH_POTION, PAW_CHARM, PET_COIN, RUNES, SPECKLED_EGG, STAR_FRUIT } from './goods'

const MINUTE = 60
const HOUR = 60 * MINUTE
const FLOORS = 100
export const PERIOD_MINUTES = 10
/** What the Lifetime Card adds to food and pet coins. */
export const CARD_PERCENT = 20

const { Gold } = MoneyID
const [GREEN, BLUE, PURPLE, ORANGE, RED] = RUNES

type Goods = [item_id: number, num: number, price: PetCost, discount: number, weight: number, limit: number]

/** A discount is in tenths of the usual price, and is in the price already. */
const item_pool: Goods[] = [
  [GREEN, 1, [PET_COIN, 120], 0, 6, 3],
  [GREEN, 1, [FOOD, 300], 0, 5, 3],
  [BLUE, 1, [PET_COIN, 560], 0, 4, 2],
  [BLUE, 1, [Gold, 40], 8, 4, 2],
  [PURPLE, 1, [Gold, 200], 0, 3, 1],
  [PURPLE, 1, [Gold, 140], 7, 1, 1],
  [ORANGE, 1, [Gold, 800], 9, 1, 1],
  [RUNE_ESSENCE, 20, [FOOD, 400], 0, 5, 3],
  [RUNE_ESSENCE, 50, [Gold, 30], 0, 5, 3],
  [SPECKLED_EGG, 1, [PET_COIN, 300], 0, 5, 2],
  [SPECKLED_EGG, 3, [Gold, 42], 7, 3, 1],
  [GOLDEN_EGG, 1, [Gold, 60], 6, 2, 1],
  [FANG, 1, [PET_COIN, 200], 0, 5, 3],
  [FANG, 3, [Gold, 36], 8, 3, 2],
  [STAR_FRUIT, 2, [PET_COIN, 150], 0, 5, 3],
  [STAR_FRUIT, 10, [Gold, 25], 5, 2, 1],
  [MORPH_POTION, 1, [PET_COIN, 350], 0, 3, 2],
  [PAW_CHARM, 2, [FOOD, 900], 0, 2, 1],
]

const target = (floor: number, rune: PetCost, more: PetCost): [floor: number, rewards: PetCost[]] => [
  floor,
  [rune, more, [RUNE_ESSENCE, 20 + 4 * floor]],
]

/** The floors, and what a pet gathers on them. Times are seconds. */
export default {
  /** Where role, pet and the two monsters of the idle fight come from, and where they meet. */
  pet_explore_station: [
    { x: 250, y: 770, skew: 180, obj_tpye: ObjectType.MainRole },
    { x: 85, y: 810, skew: 180, obj_tpye: ObjectType.Pet },
    { x: 880, y: 735, skew: 0, obj_tpye: ObjectType.Monster },
    { x: 960, y: 820, skew: 0, obj_tpye: ObjectType.Monster },
  ],
  pet_explore_station_fight: [
    { x: 315, y: 735, speed: 110 },
    { x: 440, y: 835, speed: 400 },
    { x: 535, y: 725, speed: 260 },
    { x: 635, y: 830, speed: 240 },
  ],
  /** In sixtieths of a second: the monsters appear, role and pet close in, the monsters fall. */
  pet_explore_fight_time_point: [120, 185, 400],
  pet_explore_monster_id_list: [0, 1, 2, 3].flatMap(chapter => [0, 1, 2].map(pass => monsterOf(chapter, pass))),
  pet_explore_scale_again: 1.05,

  max_pet_explore_fb_count: FLOORS,
  pet_explore_hang_reward_interval: PERIOD_MINUTES * MINUTE,
  pet_explore_hang_max_reward_time: 12 * HOUR,
  hangup_remind_time: HOUR,
  /** For each period, by the floors cleared. */
  pet_explore_hang_reward: Array.from({ length: FLOORS + 1 }, (_, i): [floors: number, food: number, coins: number] => [
    i,
    5 + i,
    3 + Math.ceil(i / 2),
  ]),
  /** With how many of each a hundred periods bring. */
  pet_explore_hang_drop: [
    [GREEN, 9],
    [BLUE, 1.5],
    [RUNE_ESSENCE, 60],
    [SPECKLED_EGG, 1.5],
    [FANG, 2],
  ] as [item_id: number, in_hundred: number][],

  pet_explore_fast_hang_reward_time: 2 * HOUR,
  pet_explore_fast_hang_free_count: 1,
  pet_explore_fast_hang_month_card_add_free_count: 1,
  pet_explore_fast_hang_buy_count: 3,
  pet_explore_fast_hang_month_card_add_buy_count: 2,
  pet_explore_fast_hang_buy_need_gold: [20, 30, 50, 80],

  /** By ascending floor. */
  pet_explore_fb_reward: [
    target(1, [GREEN, 6], [FOOD, 300]),
    target(3, [BLUE, 1], [SPECKLED_EGG, 2]),
    target(5, [BLUE, 1], [Gold, 50]),
    target(10, [BLUE, 2], [GOLDEN_EGG, 1]),
    target(15, [PURPLE, 1], [FANG, 5]),
    target(20, [PURPLE, 1], [Gold, 100]),
    target(25, [PURPLE, 1], [STAR_FRUIT, 20]),
    target(30, [PURPLE, 2], [GOLDEN_EGG, 2]),
    target(40, [ORANGE, 1], [Gold, 200]),
    target(50, [ORANGE, 1], [GOLDEN_EGG, 3]),
    target(60, [RED, 1], [Gold, 300]),
  ],

  pet_explore_shop: {
    item_pool,
    refresh_consume: [
      [0, Gold, 10],
      [2, Gold, 20],
      [4, Gold, 40],
    ] as [from: number, item_id: number, num: number][],
    daily_refresh_count: 6,
  },
}
