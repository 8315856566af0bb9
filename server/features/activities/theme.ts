import { say } from '../../../assets/kit/recipe'
import { levelOf } from '../../../assets/tables/config_icons'
import { draws, gifts, logins, tasks } from '../../../assets/theme/definitions'
import { CHARGE_PLAN_TYPE } from '../../../src/declarations/charge'
import { DailyActivityType as Kind } from '../../../src/declarations/features/scheduled'
import {
  ActivityThemeGetRewardType,
  DRAW_COUNTS,
  type DrawVariant,
  GetPairs,
  type PoolEntry,
  ActivityThemeRewardState as State,
} from '../../../src/declarations/features/theme'
import { THEME_GOALS } from '../../../src/declarations/goals'
import { IconType } from '../../../src/declarations/IconType'
import { StructSize } from '../../../src/net/StructSize'
import { now } from '../../clock'
import type { Feature } from '../../game'
import { drawSome } from '../../random'
import type { Role } from '../../role'
import { addChargePlan, type Pack } from '../../rules/economy/charges'
import { countOf, type Good, give, takeAll } from '../../rules/economy/goods'
import type { Ledger } from '../../rules/economy/ledger'
import { handOver, padded, plansFrom } from '../../rules/economy/offers'
import { answerRequest, Refusal, type Request } from '../../rules/notices'
import { Deed, onDeed } from '../../rules/progress/deeds'
import { onProgress } from '../../rules/progress/goals'
import { perPeriod } from '../../rules/schedule/days'
import { Timetable } from '../../rules/schedule/timetable'
import { sendLeftOver } from '../../rules/social/left-over'

const FIRST_PLAN = CHARGE_PLAN_TYPE.CPT_ACTIVITY_THEME_GIFT
const FREE_GIFT = 0
const NO_RESULT = -1

/** A theme a week, one after the other. Its four activities run together. */
const plan = { firstDay: 1, days: 7, openLevel: levelOf(IconType.ThemeActivity) }
const taskTimes = new Timetable(Kind.DAT_ACTIVITY_THEME_TASK, { ...plan, variants: tasks })
const giftTimes = new Timetable(Kind.DAT_ACTIVITY_THEME_CHARGE_GIFT, { ...plan, variants: gifts })
const loginTimes = new Timetable(Kind.DAT_ACTIVITY_THEME_LOGIN_REWARD, { ...plan, variants: logins })
const drawTimes = new Timetable(Kind.DAT_ACTIVITY_THEME_DRAW, { ...plan, variants: draws })

const tasksOf = (role: Role) => taskTimes.variant(role.game).task_list
const giftsOf = (role: Role) => giftTimes.variant(role.game).gift_list
const daysOf = (role: Role) => loginTimes.variant(role.game).login_reward

export const festival = perPeriod(
  'theme',
  role => taskTimes.run(role.game).id,
  () => ({
    progress: new Map<number, number>(),
    claimedTasks: new Set<number>(),
    bought: padded([], StructSize.MAX_ACTIVITY_THEME_GIFT_LIST_NUM),
    loginDays: 0,
    claimedDays: new Set<number>(),
    /** Draws since the last grand prize. */
    unlucky: 0,
    /** The latest first. */
    records: [] as [id: number, num: number, time: number][],
  }),
  (role, { progress, claimedTasks, loginDays, claimedDays }, id) => {
    if (role.level < plan.openLevel) return
    const place = (id - 1) % tasks.length
    const done = tasks[place]!.task_list.filter(
      ([index, , , target]) => !claimedTasks.has(index) && (progress.get(index) ?? 0) >= target,
    )
    const days = logins[place]!.login_reward.filter((_, index) => index < loginDays && !claimedDays.has(index))
    const left = [...done.flatMap(taskRewards), ...days.flatMap(dayRewards)]
    sendLeftOver(role, say('庆典', '慶典', 'the festival'), left)
  },
)

const requests: Partial<Record<ActivityThemeGetRewardType, Request>> = {
  [ActivityThemeGetRewardType.ATGRT_TASK]: claimTask,
  [ActivityThemeGetRewardType.ATGRT_LOGIN_REWARD]: claimDay,
  [ActivityThemeGetRewardType.ATGRT_FREE_GIFT]: claimGift,
  [ActivityThemeGetRewardType.ATGRT_DRAW]: draw,
  [ActivityThemeGetRewardType.ATGRT_DRAW_RECORD]: role => void tellRecords(role),
}

/** The festival of the week: tasks, gifts, a reward for each day's visit, and the lucky draw that they all feed. */
const theme: Feature = game => {
  game.onEnterAndNewDay(role => {
    for (const tell of [tellTasks, tellGifts, tellDays, tellDraw]) tell(role)
  })
  game.on(4861, (role, message) => {
    const [kind, param] = message.ReadFMT('ii')
    answerRequest(role, plan.openLevel, requests[kind as ActivityThemeGetRewardType], param)
  })
}
export default theme

const taskRewards = ([, , , , ...rewards]: readonly number[]) => GetPairs(rewards)
const giftRewards = taskRewards
const dayRewards = ([, ...rewards]: readonly number[]) => GetPairs(rewards)

export const ledger: Ledger = {
  gives: [
    ...tasks.flatMap(({ task_list }) => task_list.flatMap(taskRewards)),
    ...gifts.flatMap(({ gift_list }) => giftRewards(gift_list[FREE_GIFT]!)),
    ...logins.flatMap(({ login_reward }) => login_reward.flatMap(dayRewards)),
    ...draws.flatMap(({ reward_pool }) => reward_pool.map(([, id]) => id)),
  ],
  sells: gifts.flatMap(({ gift_list }) => gift_list.flatMap(giftRewards)),
  takes: draws.map(({ draw_item_id }) => draw_item_id),
}

// What a role does before it reaches the festival's level counts too.
onProgress(THEME_GOALS, (role, advance) => {
  const { progress } = festival(role)
  for (const [index, type, param, target] of tasksOf(role)) {
    const before = progress.get(index) ?? 0
    const after = Math.min(target, advance([type, param, target], before))
    if (after === before) continue
    progress.set(index, after)
    tellTask(role, index)
  }
})

onDeed((role, deed) => {
  if (deed === Deed.LogIn) festival(role).loginDays++
})

addChargePlan(plansFrom(FIRST_PLAN, gifts[0]!.gift_list), {
  mayBuy: (role, pack) => giftTimes.isOpenTo(role) && isLeft(role, pack.plan - FIRST_PLAN),
  deliver: (role, pack) => giveGift(role, pack.plan - FIRST_PLAN, pack),
})

function stateOf(isClaimed: boolean, isReached: boolean): State {
  if (isClaimed) return State.ATRS_HAS_GOT
  return isReached ? State.ATRS_CAN_GET : State.ATRS_INVALID
}

function taskOf(role: Role, index: number): [state: State, progress: number] {
  const { claimedTasks, progress } = festival(role)
  const count = progress.get(index) ?? 0
  return [stateOf(claimedTasks.has(index), count >= (tasksOf(role)[index]?.[3] ?? Infinity)), count]
}

function dayState(role: Role, index: number): State {
  const { claimedDays, loginDays } = festival(role)
  return stateOf(claimedDays.has(index), index in daysOf(role) && index < loginDays)
}

function claimTask(role: Role, index: number): Refusal | undefined {
  if (taskOf(role, index)[0] !== State.ATRS_CAN_GET) return Refusal.NotNow
  festival(role).claimedTasks.add(index)
  handOver(role, taskRewards(tasksOf(role)[index]!), 'ThemeTask')
  tellTask(role, index)
}

function claimDay(role: Role, index: number): Refusal | undefined {
  if (dayState(role, index) !== State.ATRS_CAN_GET) return Refusal.NotNow
  festival(role).claimedDays.add(index)
  handOver(role, dayRewards(daysOf(role)[index]!), 'ThemeLogin')
  tellDays(role)
}

function claimGift(role: Role, id: number): Refusal | undefined {
  if (id !== FREE_GIFT) return Refusal.NotNow
  if (!isLeft(role, id)) return Refusal.NoAttempts
  giveGift(role, id)
}

const isLeft = (role: Role, id: number) => festival(role).bought[id]! < giftsOf(role)[id]![2]

function giveGift(role: Role, id: number, pack?: Pack): void {
  festival(role).bought[id]!++
  handOver(role, giftRewards(giftsOf(role)[id]!), 'ThemeGift', pack)
  tellGifts(role)
}

/** The limited prizes are looks. One that the role owns, from wherever, counts as won: a second would be worthless. */
const isTaken = (role: Role, [, id, , , limit]: PoolEntry) => limit > 0 && countOf(role, id) >= limit

function draw(role: Role, count: number): Refusal | undefined {
  const variant = drawTimes.variant(role.game)
  const price: Good = [variant.draw_item_id, count * variant.draw_item_num]
  if (!DRAW_COUNTS.some(allowed => allowed === count)) return Refusal.NotNow
  if (!takeAll(role, [price], 'ThemeDraw')) return Refusal.NoItems
  const results = Array.from({ length: count }, () => drawOnce(role, variant))
  tellDraw(role, results)
}

/** Hands over the prize and gives its place in the pool. */
function drawOnce(role: Role, { reward_pool, special_reward_pool }: DrawVariant): number {
  const state = festival(role)
  const [guarantee, grandPrizes] = special_reward_pool[0]!
  const isGrand = ([index]: PoolEntry) => grandPrizes.some(([grand]) => grand === index)
  const isDue = ++state.unlucky >= guarantee
  const open = reward_pool.filter(entry => !isTaken(role, entry) && (!isDue || isGrand(entry)))
  const won = drawSome(open, 1, ([, , , weight]) => weight)[0]!
  if (isGrand(won)) state.unlucky = 0
  const [index, id, num] = won
  give(role, [[id, num]], 'ThemeDraw', false)
  state.records = [[id, num, now()], ...state.records.slice(0, StructSize.MAX_ACTIVITY_THEME_DRAW_RECORD_NUM - 1)]
  return index
}

function tellTasks(role: Role): void {
  const all = tasksOf(role).map(([index]) => taskOf(role, index))
  role.push(4804, `i${'ii'.repeat(all.length)}`, all.length, ...all.flat())
}

function tellTask(role: Role, index: number): void {
  role.push(4805, 'iii', index, ...taskOf(role, index))
}

function tellGifts(role: Role): void {
  const { bought } = festival(role)
  role.push(4806, 'i'.repeat(bought.length), ...bought)
}

function tellDays(role: Role): void {
  const states = Array.from({ length: StructSize.MAX_ACTIVITY_THEME_LOGIN_REWARD_NUM }, (_, i) => dayState(role, i))
  role.push(4807, `i${'c'.repeat(states.length)}`, festival(role).loginDays, ...states)
}

function tellDraw(role: Role, results: readonly number[] = []): void {
  const taken = drawTimes.variant(role.game).reward_pool.map(entry => Number(isTaken(role, entry)))
  const values = [
    ...Array.from({ length: StructSize.MAX_ACTIVITY_THEME_DRAW_NUM }, (_, i) => results[i] ?? NO_RESULT),
    ...padded(taken, StructSize.MAX_ACTIVITY_THEME_DRAW_REWARD_NUM),
    ...padded([festival(role).unlucky], StructSize.MAX_ACTIVITY_THEME_DRAW_MUST_NUM),
  ]
  role.push(4808, 'h'.repeat(values.length), ...values)
}

function tellRecords(role: Role): void {
  const { records } = festival(role)
  role.push(4809, `i${'iiI'.repeat(records.length)}`, records.length, ...records.flat())
}
