/*
 * Turns the short tables below and the themes from themes.ts into the rows for a festival's four
 * tabs: tasks, gifts, logins and draws. A reward is a pair of item and number, and flat() strings
 * the pairs onto the end of a task, gift or login row, so the fields before them must keep their
 * count. Rows are numbered by their place in a table, so one put in the middle renumbers those
 * after it.
 */
import { MINI_EQUIP_TYPE as Position } from '../../src/declarations/equipment'
import type {
  DrawVariant,
  GiftVariant,
  LoginVariant,
  PoolEntry,
  TaskVariant,
} from '../../src/declarations/features/theme'
import { Goal, THEME_GOALS } from '../../src/declarations/goals'
import { RATIO } from '../charge/pack'
import { FIRST_SUIT, partItem } from '../items/suits'
import { skins } from '../mounts/herd'
import { chests, coins, feathers, hourglasses, mountFeed, type Reward, shells, soulFires, wood } from '../offers/goods'
import { facades } from '../wings/kinds'
import { CLOVER, GIFT_PRICES, GUARANTEE, themes } from './themes'

const clovers = (num: number): Reward => [CLOVER, num]

type Task = [goal: Goal, target: number, ...rewards: Reward[]]

/** All of these are within reach when the festival opens; a theme's own two may have to wait for their feature. */
const COMMON_TASKS: Task[] = [
  [Goal.SellPiece, 300, clovers(1), coins(5000)],
  [Goal.OpenBox, 200, clovers(1), hourglasses(3)],
  [Goal.LogIn, 2, clovers(1), chests(30)],
  [Goal.FightPass, 10, clovers(1), coins(5000)],
  [Goal.CollectCart, 10, clovers(2), mountFeed(200)],
  [Goal.InjectSoul, 3, clovers(1), soulFires(2)],
  [Goal.SpendShells, 500, clovers(2), chests(30)],
  [Goal.OpenBox, 1500, clovers(3), hourglasses(10), shells(30)],
  [Goal.LogIn, 5, clovers(3), chests(100), shells(50)],
]

/**
 * The nine common tasks take the numbers 0 to 8, and a theme's own follow from 9. A goal has to be
 * in THEME_GOALS, since indexOf gives -1 for one that isn't.
 */
export const tasks = themes.map(({ theme_type, goals }): TaskVariant => {
  const own = goals.map(([goal, target]): Task => [goal, target, clovers(2), feathers(10)])
  return {
    theme_type,
    task_list: [...COMMON_TASKS, ...own].map(([goal, target, ...rewards], index) => [
      index,
      THEME_GOALS.indexOf(goal),
      0,
      target,
      ...rewards.flat(),
    ]),
  }
})

/** In the order of their prices. Each holds its worth in shells too. */
const GIFTS: [limit: number, ...rewards: Reward[]][] = [
  [1, clovers(1), coins(3000)],
  [2, clovers(3), chests(50)],
  [2, clovers(6), hourglasses(20)],
  [3, clovers(10), chests(200)],
  [3, clovers(20), soulFires(15)],
  [3, clovers(36), chests(800)],
  [5, clovers(88), hourglasses(300)],
  [5, clovers(168), chests(4000)],
]

export const gifts = themes.map(
  ({ theme_type }): GiftVariant => ({
    theme_type,
    gift_list: GIFTS.map(([limit, ...rewards], id) => {
      // GIFTS and GIFT_PRICES run in step. At a price of 0 no shells go in and the rewards start
      // right after the four leading fields; otherwise the shells come first, RATIO for each unit
      // of the price.
      const price = GIFT_PRICES[id]!
      return [id, 0, limit, 0, ...(price ? shells(price * RATIO) : []), ...rewards.flat()]
    }),
  }),
)

/**
 * Used for both the seventh day and show_item, so that the two can't drift apart.
 */
const LAST_DAY = clovers(10)
const DAYS: Reward[][] = [
  [clovers(1), coins(3000)],
  [clovers(1), hourglasses(5)],
  [clovers(2), shells(30)],
  [chests(60)],
  [clovers(2), soulFires(3)],
  [clovers(2), mountFeed(300)],
  [LAST_DAY, shells(100)],
]

export const logins = themes.map(
  ({ theme_type }): LoginVariant => ({
    theme_type,
    login_reward: DAYS.map((rewards, i) => [i + 1, ...rewards.flat()]),
    show_item: LAST_DAY,
  }),
)

/**
 * The weights of a theme's pool add up to 1000: 12 for the four worn pieces, 4 for mount and
 * wings, 4 for the jackpot and 980 for the small prizes. Raising one means lowering another.
 */
type Prize = [reward: Reward, perMille: number]

const WORN = [Position.ME_TYPE_HELMET, Position.ME_TYPE_ARMOR, Position.ME_TYPE_WEAPON, Position.ME_TYPE_SHIELD]
/** The grand prize that is still there when all looks are won. */
const JACKPOT: Prize = [shells(300), 4]
const SMALL_PRIZES: Prize[] = [
  [shells(30), 40],
  [soulFires(2), 60],
  [chests(30), 70],
  [feathers(5), 100],
  [mountFeed(100), 120],
  [coins(5000), 160],
  [hourglasses(3), 180],
  [wood(50), 250],
]

export const draws = themes.map(({ theme_type, suit, skin, wings }): DrawVariant => {
  const [mount, facade] = [skins[skin]!, facades[wings]!]
  const looks = [
    ...WORN.map((position): Prize => [[partItem(suit, position), 1], 3]),
    ...[mount, facade].map(({ item_id }): Prize => [[item_id, 1], 2]),
  ]
  // Has to lead the pool, because the special pool names its prizes by their index there: 0 to 5
  // are the looks and 6 is the jackpot. Only the looks get a 1 in the last field.
  const grand = [...looks, JACKPOT]
  return {
    theme_type,
    draw_item_id: CLOVER,
    draw_item_num: 1,
    reward_pool: [...grand, ...SMALL_PRIZES].map(
      ([[id, num], weight], index): PoolEntry => [index, id, num, weight, Number(index < looks.length)],
    ),
    special_reward_pool: [[GUARANTEE, grand.map((_, index) => [index])]],
    show_avatar: [...WORN.map(() => FIRST_SUIT + suit), mount.res_id, mount.avatar, facade.avatar],
  }
})
