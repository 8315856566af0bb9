/*
 * Runs a week of tasks that pay levels, steps that levels unlock, and packs that are free or
 * bought. Deeds move the counts of the running week's tasks, and a claimed task pays its reward as
 * a good whose store is the level itself, which in turn may open steps. Requests of both features
 * end in the same claim functions through two tables that translate their numbers. All of them
 * share one progress record per role. Counting needs a running week only, while claiming, buying
 * and being told of tasks also need the role's level.
 */
import { WEEK_PRICES } from '../../../assets/charge/activities'
import table from '../../../assets/tables/config_activity_week'
import { CHARGE_PLAN_TYPE } from '../../../src/declarations/charge'
import { FREE_PACK, OptType, RewardState, RewardType, type Week } from '../../../src/declarations/features/weekly'
import { WEEK_GOALS } from '../../../src/declarations/goals'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { addChargePlan, type Pack } from '../../rules/economy/charges'
import { addStore, give } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { handOver, plansFrom } from '../../rules/economy/offers'
import { Refusal, refuse } from '../../rules/notices'
import { Deed, onDeed } from '../../rules/progress/deeds'
import { onProgress } from '../../rules/progress/goals'
import { tellChange, tellSteps, tellTasks, tellWeek } from '../../rules/weekly/messages'
import {
  allWeeks,
  isLiveness,
  openLevel,
  progress,
  runningWeek,
  stepState,
  taskState,
} from '../../rules/weekly/progress'

const FIRST_PLAN = CHARGE_PLAN_TYPE.CPT_ACTIVITY_WEEK_SHOP

/** Tells whether there was something to claim. */
type Claim = (role: Role, week: Week, index: number) => boolean

/**
 * Undefined both when no week runs and when the role's level is too low, so callers need a single
 * check.
 */
const openWeek = (role: Role) => (role.level >= openLevel(role.game) ? runningWeek(role.game) : undefined)

const claimTask: Claim = (role, week, index) => {
  if (taskState(progress(role), week, index) !== RewardState.RS_CAN_GET) return false
  // Marked as claimed before the reward is given, because giving it sets off further messages
  // about level and steps.
  progress(role).claimedTasks.add(index)
  tellChange(role, 'task', index, RewardState.RS_HAS_GOT)
  // Does not end up in the bag: the store registered below for this item adds the number to the
  // week's level.
  give(role, [[table.level_item_id, week.tasks[index]!.reward_num]])
  return true
}

const claimStep: Claim = (role, week, index) => {
  if (stepState(progress(role), week, index) !== RewardState.RS_CAN_GET) return false
  progress(role).claimedSteps.add(index)
  handOver(role, week.steps[index]!.rewards, 'Week')
  tellChange(role, 'step', index, RewardState.RS_HAS_GOT)
  return true
}

/**
 * The free and the paid packs share this check. With a limit of 3, a role that has bought 2 may
 * have one more, and an index without a pack gives false.
 */
function mayHave(role: Role, index: number): boolean {
  const pack = openWeek(role)?.packs[index]
  const { level, bought } = progress(role)
  return !!pack && level >= pack.level && (bought.get(index) ?? 0) < pack.limit
}

/**
 * Makes no check of its own, so callers have to ask `mayHave` first, and a week has to be running.
 * The pack's count is raised before the goods go out, and the client is told the new count.
 */
function handPack(role: Role, index: number, paid?: Pack): void {
  const { bought } = progress(role)
  const count = (bought.get(index) ?? 0) + 1
  bought.set(index, count)
  handOver(role, runningWeek(role.game)!.packs[index]!.rewards, 'Week', paid)
  tellChange(role, 'pack', index, count)
}

const claimPack: Claim = (role, _week, index) => {
  // Without the first condition a pack that costs money could be claimed for nothing.
  if (index !== FREE_PACK || !mayHave(role, index)) return false
  handPack(role, index)
  return true
}

const ofActivity: Partial<Record<number, Claim>> = {
  [RewardType.RT_TASK]: claimTask,
  [RewardType.RT_LEVEL]: claimStep,
  [RewardType.RT_SHOP]: claimPack,
}
const ofLiveness: Partial<Record<number, Claim>> = {
  [OptType.OT_GET_TASK_REWARD]: claimTask,
  [OptType.OT_GET_LEVEL_REWARD]: claimStep,
  // The client sends a plan number here: `FIRST_PLAN` itself means pack 0.
  [OptType.OT_CHARGE_FREE]: (role, week, plan) => claimPack(role, week, plan - FIRST_PLAN),
}

function answer(role: Role, claims: typeof ofActivity, request: number, index: number): void {
  const week = openWeek(role)
  // Each message brings its own table, and only the table of the feature now running is accepted.
  const isRunning = claims === (isLiveness(role.game) ? ofLiveness : ofActivity)
  // A request number without an entry gives undefined and is refused like a claim that fails.
  if (!week || !isRunning || !claims[request]?.(role, week, index)) refuse(role, Refusal.NotNow)
}

/** The weekly activity and weekly liveness: one game under two sets of messages, of which one runs at a time. */
const weekly: Feature = game => {
  game.onEnterAndNewDay(tellWeek)
  game.on(4860, (role, message) => answer(role, ofActivity, ...message.ReadFMT('ii')))
  game.on(1660, (role, message) => answer(role, ofLiveness, ...message.ReadFMT('ii')))
}
export default weekly

// Goes by the running week and not by the open one, so a role below the level makes progress as
// well and is just not told.
onProgress(WEEK_GOALS, (role, advance) => {
  const { counts } = progress(role)
  let hasMoved = false
  for (const [index, { task }] of runningWeek(role.game)?.tasks.entries() ?? []) {
    const before = counts.get(index) ?? 0
    // Counts stop at the task's target. With a target of 10, a step from 8 to 15 is kept as 10,
    // and from then on nothing changes and nothing is sent.
    const after = Math.min(task[2], advance(task, before))
    if (after === before) continue
    counts.set(index, after)
    hasMoved = true
  }
  const week = hasMoved && openWeek(role)
  if (week) tellTasks(role, week)
})

// What was done before the week opened to the role has counted in silence.
onDeed((role, deed) => {
  // Only a connected role has a line to be told on.
  const week = deed === Deed.ReachLevel && role.line && openWeek(role)
  if (week) tellTasks(role, week)
})

// Makes the week's level behave like a good, so whatever gives this item raises the level.
addStore(table.level_item_id, {
  count: role => progress(role).level,
  add(role, num) {
    const week = runningWeek(role.game)
    // With no week running there is no level to raise, and the number is dropped.
    if (!week) return
    progress(role).level += num
    // The level goes first, since the states of the steps follow from it.
    tellChange(role, 'level', progress(role).level)
    tellSteps(role, week)
  },
  take() {},
})

addChargePlan(plansFrom(FIRST_PLAN, WEEK_PRICES), {
  // Plan numbers run on from `FIRST_PLAN` in the order of the packs, so the difference is the
  // pack's index.
  mayBuy: (role, { plan }) => mayHave(role, plan - FIRST_PLAN),
  deliver: (role, pack) => handPack(role, pack.plan - FIRST_PLAN, pack),
})

export const ledger: Ledger = {
  gives: [
    table.level_item_id,
    ...allWeeks.flatMap(({ steps, packs }) => [...steps, packs[FREE_PACK]!].flatMap(({ rewards }) => rewards)),
  ],
  sells: allWeeks.flatMap(({ packs }) => packs.flatMap(({ rewards }) => rewards)),
  uses: [table.level_item_id],
}
