/*
 * Sets up two kinds of hunting goals and their prizes: orders drawn from a pool for each star, and
 * timed ladders of rising targets. `ordersOf` turns a star into a pool by scaling a few common
 * orders and adding the species of that quality, while `ladder` spreads one prize over a list of
 * targets. Both end up in `tasks`, next to the texts that describe them.
 */
import {
  AnimalType,
  type HuntingGoal,
  HuntingTaskStatus,
  HUNTING_PEARL as PEARL,
  HuntingTaskType as Task,
} from '../../../src/declarations/features/hunting'
import { MoneyID } from '../../../src/declarations/money'
import { say, type Words } from '../../kit/recipe'
import { species } from '../animals'
import { STAMINA } from '../baits'
import { animal, catches, earns, ofType } from '../grounds'
import { goalTexts } from '../words'
import { APPLE, CAKE, HONEY, MELON, ORDER_BOOK, ORDER_SLIP, type Pair, TOOL_OIL, WILD_HEART } from './goods'

/** `ground`: it is dealt only to those who hunt there. */
type Order = [id: number, weight: number, goal: HuntingGoal, ground: number, name: Words]
type Grade = [star: number, weight: number, rewards: Pair[]]
type Step = [target: number, rewards: Pair[]]

/**
 * Grounds count from 0, so -1 can never match one.
 */
export const ANYWHERE = -1

/**
 * The number is the count asked for at star 0, and `ordersOf` multiplies it by star + 1. A row's
 * position also decides its order id, so inserting a row shifts the ids after it.
 */
const CUSTOMERS: [AnimalType, number, Words][] = [
  [AnimalType.Small, 3, say('孩子们的愿望', '孩子們的願望', 'For the Children')],
  [AnimalType.Medium, 2, say('牧羊人的请求', '牧羊人的請求', 'For the Shepherd')],
  [AnimalType.Bird, 2, say('信使的新帮手', '信使的新幫手', 'For the Messenger')],
  [AnimalType.Large, 1, say('商队要出发', '商隊要出發', 'For the Caravan')],
]
const WANTED = say('悬赏令', '懸賞令', 'Wanted')

/**
 * At star 2 `times` is 3, so the common orders ask for 9 small, 6 medium, 6 birds, 3 large, 30
 * catches of any kind and 600 earned. They take ids 1 to 6, while a wanted order reuses its
 * species id, so species ids have to stay clear of that range.
 */
function ordersOf(star: number): Order[] {
  const times = star + 1
  const common: [HuntingGoal, Words][] = [
    ...CUSTOMERS.map(([type, count, name]): [HuntingGoal, Words] => [ofType(type, count * times), name]),
    [catches(10 * times), say('猎人的日常', '獵人的日常', 'Daily Rounds')],
    [earns(200 * times), say('赶集日', '趕集日', 'Market Day')],
  ]
  // Critters never become wanted orders, whatever their quality.
  const wanted = species.filter(({ quality, subtype }) => quality === star && subtype !== AnimalType.Critter)
  return [
    ...common.map(([goal, name], id): Order => [id + 1, 2, goal, ANYWHERE, name]),
    ...wanted.map(({ id, ground }): Order => [id, 3, animal(id, star < 2 ? 2 : 1), ground, WANTED]),
  ]
}

/**
 * The weights add up to 100. `task_pool` is mapped from these rows, so a new grade brings its own
 * pool, and each star has to equal its row's position for the two lists to line up.
 */
const GRADES: Grade[] = [
  [0, 30, [[PEARL, 15]]],
  [1, 30, [[PEARL, 30]]],
  [2, 20, [[TOOL_OIL, 4]]],
  [3, 13, [[WILD_HEART, 2]]],
  [4, 7, [[MoneyID.Gold, 100]]],
]

/** Each step brings pearls, and more of the task's own prize than the step before. */
const ladder = (type: Task, param: number, targets: number[], [prize, num]: Pair): [Task, number, Step[]] => [
  type,
  param,
  targets.map((target, step) => [
    target,
    [
      [prize, num * (step + 1)],
      [PEARL, 10 * (step + 1)],
    ],
  ]),
]

/**
 * Prizes grow with the step and not with the target: the fifth step of the first ladder, 800
 * catches, pays 10 * 5 = 50 stamina and 50 pearls.
 */
export const tasks = {
  order_task: {
    task_pool: GRADES.map(([star]) => ordersOf(star)),
    star_info: GRADES,
    refresh_single_task_item: [ORDER_SLIP, 1] as Pair,
    refresh_all_task_item: [ORDER_BOOK, 1] as Pair,
  },
  time_limit_hunt: {
    open_server_day: [1, 28] as [first: number, last: number],
    task_info: [
      ladder(Task.TT_CATCH_ANIMAL_COUNT, 0, [3, 30, 100, 300, 800], [STAMINA, 10]),
      ladder(Task.TT_SELL_HUNTING_COIN, 0, [200, 1500, 6000, 20_000], [MoneyID.Gold, 30]),
      ladder(Task.TT_CATCH_TYPE_ANIMAL, AnimalType.Small, [8, 40, 150], [APPLE, 5]),
      ladder(Task.TT_CATCH_TYPE_ANIMAL, AnimalType.Bird, [6, 30, 120], [MELON, 5]),
      ladder(Task.TT_CATCH_TYPE_ANIMAL, AnimalType.Large, [3, 20, 80], [TOOL_OIL, 3]),
      ladder(Task.TT_CATCH_TYPE_ANIMAL, AnimalType.Critter, [4, 25, 100], [HONEY, 5]),
      ladder(Task.TT_CATCH_TYPE_ANIMAL, AnimalType.RareBeast, [1, 5, 15], [WILD_HEART, 2]),
      ladder(Task.TT_BUY_BAIT_COIN, 0, [50, 300, 1000], [CAKE, 3]),
      ladder(Task.TT_ROLE_LEVEL, 0, [25, 35, 45, 60], [ORDER_BOOK, 1]),
    ],
    task_description: goalTexts,
    task_status_description: {
      [HuntingTaskStatus.TS_UNREACH]: say('还没有达成目标', '還沒有達成目標', 'You have not reached this goal yet'),
    } as Record<number, Words>,
  },
}
