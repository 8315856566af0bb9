/*
 * Builds five themed weeks of tasks, level rewards and packs, and shapes them for two uses. Week
 * turns two main rewards and some ladders of targets into a full Week. From there livenessWeeks
 * lays the weeks along the days of the server as compact entries, while activityWeeks keeps them
 * whole but drops tasks with a param. VariantOf then flattens such a Week into plain rows.
 */
import type { Week, WeekEntry, WeekVariant } from '../../src/declarations/features/weekly'
import { Goal, WEEK_GOALS } from '../../src/declarations/goals'
import { GAME_COLOR } from '../../src/declarations/items'
import { MoneyID } from '../../src/declarations/money'
import { ARENA_TICKET } from '../arena/goods'
import { WEEK_PRICES } from '../charge/activities'
import { RATIO } from '../charge/pack'
import { STAMINA } from '../hunting/baits'
import { TOOL_OIL } from '../hunting/lodge/goods'
import { STONE, WOOD } from '../manor/goods'
import { candles, chests, feathers, hourglasses, mountFeed, type Reward, shells, starDust } from '../offers/goods'

export const WEEK_BADGE = 2171
export const WEEK_DAYS = 7
/** The days of the server that belong to weekly liveness. */
export const LIVENESS = { firstDay: 9, weeks: 14 }

/**
 * A ladder of four rungs pays 1 + 1 + 1 + 2 levels, so a week's six ladders give 30 and the last
 * step at 25 is within reach. Without its fine animals the week of type 2 gives exactly 25, so
 * fewer rungs there would put that step out of reach.
 */
const STEP_LEVELS = [1, 3, 5, 7, 10, 13, 16, 19, 22, 25]
/** How often each pack can be had, and the week level that it needs. */
const PACKS = [
  [1, 0],
  [3, 0],
  [3, 10],
  [3, 10],
  [2, 20],
  [2, 20],
  [1, 20],
] as const

/** No target is 1: the tasks' texts know only the plural. */
type Ladder = [goal: Goal, ...targets: number[]]

const times = ([id, num]: Reward, factor: number): Reward => [id, num * factor]

/** The last rung of a ladder pays two levels. */
function week(week_type: number, [main, other]: [Reward, Reward], ...ladders: Ladder[]): Week {
  // Remembers each target's place in its ladder before the ladders are mixed, since the sorting
  // and the double pay both depend on it.
  const rungs = ladders.flatMap(([goal, ...targets]) =>
    targets.map((target, rung) => ({ goal, target, rung, isLast: rung === targets.length - 1 })),
  )
  // Sorting by rung puts the easiest target of every ladder first, then all the second ones. The
  // sort is stable, so within a rung the ladders keep the order in which the week names them. It
  // also returns a new array.
  return {
    week_type,
    tasks: rungs
      .toSorted((a, b) => a.rung - b.rung)
      .map(({ goal, target, isLast }) => ({
        task: [WEEK_GOALS.indexOf(goal), goal === Goal.CatchFineAnimal ? GAME_COLOR.G_COLOR_BLUE : 0, target],
        reward_num: isLast ? 2 : 1,
      })),
    steps: STEP_LEVELS.map((level, step) => {
      // Three steps share a growth: 1 for the first three, then 2, then 3, and 4 for the last step
      // alone.
      const growth = 1 + Math.floor(step / 3)
      // The two main rewards take turns, and the middle one of every three steps adds shells where
      // the others add chests. Step 4, which is level 10, has growth 2: twice the first reward and
      // 60 shells.
      return {
        level,
        rewards: [times(step % 2 ? other : main, growth), step % 3 === 1 ? shells(30 * growth) : chests(10 * growth)],
      }
    }),
    packs: PACKS.map(([limit, level], plan) => {
      // Prices are matched to packs by position, so WEEK_PRICES must follow the order of PACKS. A
      // price of 0 leads to the small fixed reward below.
      const price = WEEK_PRICES[plan]!
      // Rounding up gives every priced pack at least one portion: a price of 6 would make 2.
      const worth = Math.ceil(price / 5)
      return {
        plan,
        limit,
        level,
        rewards: price ? [times(main, worth), times(other, worth), shells(price * RATIO)] : [main, chests(10)],
      }
    }),
  }
}

/**
 * All five weeks use this ladder, so a change to its targets touches every one of them.
 */
const boxes: Ladder = [Goal.OpenBox, 100, 400, 1000, 2000]
const carts: Ladder = [Goal.CollectCart, 3, 10, 25, 50]
const hunts: Ladder = [Goal.Hunt, 10, 40, 100, 200]
const fights: Ladder = [Goal.FightInArena, 3, 8, 15, 30]
const wings: Ladder = [Goal.UpgradeWings, 2, 5, 10, 20]
const mounts: Ladder = [Goal.UpgradeMount, 2, 4, 7, 10]
const merges: Ladder = [Goal.MergePets, 2, 4, 7, 10]
const bosses: Ladder = [Goal.BeatOrSweepBoss, 2, 5, 8, 14]

/** In the order in which they take turns. The first asks only for what opens in a role's first evening. */
const weeks = [
  week(4, [hourglasses(4), mountFeed(50)], boxes, mounts, carts, wings, fights, hunts),
  week(
    2,
    [
      [STAMINA, 15],
      [TOOL_OIL, 5],
    ],
    boxes,
    hunts,
    [Goal.CatchFineAnimal, 2, 8, 20, 40],
    [Goal.EarnOrderStars, 3, 10, 25, 45],
    [Goal.UseBait, 3, 10, 25, 50],
    [Goal.RefreshOrder, 2, 3, 5, 7],
  ),
  week(
    1,
    [[ARENA_TICKET, 2], feathers(8)],
    fights,
    [Goal.WinInArena, 2, 6, 12, 20],
    [Goal.RefreshArena, 2, 4, 7, 10],
    wings,
    merges,
    boxes,
  ),
  week(
    3,
    [
      [WOOD, 40],
      [STONE, 40],
    ],
    carts,
    [Goal.RaidCart, 2, 5, 10, 20],
    [Goal.RefreshCarts, 2, 5, 8, 14],
    [Goal.CollectMysteryCart, 2, 3, 4, 6],
    [Goal.SearchNear, 2, 6, 12, 20],
    boxes,
  ),
  week(
    5,
    [starDust(30), candles(1)],
    [Goal.DrawTotems, 2, 6, 12, 20],
    bosses,
    [Goal.FindMythicPiece, 2, 4, 7, 12],
    merges,
    mounts,
    boxes,
  ),
]

/** They go on from the weekly activity's first week, so that no week repeats the one before. */
export const livenessWeeks = Array.from({ length: LIVENESS.weeks }, (_, index): WeekEntry => {
  // The 1 skips the first week, so the turn starts with type 2, and the remainder brings the first
  // one back at index 4.
  const { week_type, tasks, steps, packs } = weeks[(index + 1) % weeks.length]!
  // Weeks join without a gap: the first covers days 9 to 15 and the fourteenth days 100 to 106.
  const first = LIVENESS.firstDay + WEEK_DAYS * index
  // Packs lose their plan number here, so their order in the list is all that tells them apart.
  return [
    [first, first + WEEK_DAYS - 1, week_type],
    tasks.map(({ task, reward_num }) => [task, reward_num]),
    steps.map(({ level, rewards }) => [level, rewards]),
    packs.map(({ limit, level, rewards }) => [0, limit, level, rewards]),
  ]
})

/** A definition can't name the quality of an animal, so the weekly activity does without such tasks. */
export const activityWeeks = weeks.map(own => ({ ...own, tasks: own.tasks.filter(({ task: [, param] }) => !param) }))

/**
 * Turns the nested week into flat rows: a step with two rewards becomes two rows with the same
 * level. Task types go up by 1 because they are places counted from 0. The param is left out,
 * which loses nothing for activityWeeks, where it is 0 throughout.
 */
export const variantOf = ({ week_type, tasks, steps, packs }: Week): WeekVariant => ({
  week_type,
  task_list: tasks.map(({ task: [type, , target], reward_num }, id) => [id, type + 1, target, reward_num]),
  level_reward_list: steps.flatMap(({ level, rewards }) =>
    rewards.map((reward): WeekVariant['level_reward_list'][number] => [level, ...reward]),
  ),
  shop_list: packs.flatMap(({ plan, limit, level, rewards }) => {
    // Gold moves from the rewards into a column of its own, repeated on each row of the pack. The
    // empty list lets a pack without gold fall back to 0. Just the first gold reward is read while
    // the filter below removes all of them, so a pack should hold no more than one.
    const [, gold = 0] = rewards.find(([id]) => id === MoneyID.Gold) ?? []
    return rewards
      .filter(([id]) => id !== MoneyID.Gold)
      .map((reward): WeekVariant['shop_list'][number] => [plan, 0, limit, level, gold, ...reward])
  }),
})
