/*
 * Checks the weekly activity and the weekly liveness with the same steps, as they differ in the
 * message and the numbers of their requests. Two small tables hold these differences, and the
 * tests move the game to a day on which one or the other runs. Progress is made through deeds,
 * then claimed by request, bought as a pack or left until the week ends.
 */
import { expect, test } from 'vitest'
import { activityWeeks } from '../../../assets/weekly/weeks'
import { CHARGE_PLAN_TYPE } from '../../../src/declarations/charge'
import { DailyActivityType } from '../../../src/declarations/features/scheduled'
import { OptType, RewardType } from '../../../src/declarations/features/weekly'
import { deliver, mayBuy } from '../../rules/economy/charges'
import { Deed, did } from '../../rules/progress/deeds'
import { goToDay } from '../../rules/schedule/days'
import { timetables } from '../../rules/schedule/timetable'
import { mailsOf } from '../../rules/social/mail'
import { livenessIndex, progress } from '../../rules/weekly/progress'
import { game, play } from '../../test-play'

const PLAN = CHARGE_PLAN_TYPE.CPT_ACTIVITY_WEEK_SHOP
/**
 * The activity names a free pack by its index, here 0, while the liveness below names it by the
 * number of its charge plan.
 */
const activity = { request: 4860, task: RewardType.RT_TASK, step: RewardType.RT_LEVEL, pack: [RewardType.RT_SHOP, 0] }
const liveness = {
  request: 1660,
  task: OptType.OT_GET_TASK_REWARD,
  step: OptType.OT_GET_LEVEL_REWARD,
  pack: [OptType.OT_CHARGE_FREE, PLAN],
}

test('one of the two runs at a time, and the weekly activity takes over for good', () => {
  // The liveness weeks count from day 9, so day 106 falls in week 13, as 97 / 7 is 13 and a rest.
  // Day 107 is 98 days after day 9, and from there the activity runs again.
  const running = [1, 7, 8, 9, 106, 107, 114].map(day => {
    goToDay(game, day)
    const timetable = timetables.get(DailyActivityType.DAT_ACTIVITY_WEEK)!
    return [timetable.isRunning(game) && timetable.run(game).id, livenessIndex(game)]
  })
  expect(running).toEqual([
    [1, -1],
    [1, -1],
    [false, -1],
    [false, 0],
    [false, 13],
    [2, -1],
    [3, -1],
  ])
})

test.each([
  [1, activity, liveness],
  [9, liveness, activity],
])('on day %i a task pays a level, and that a step; each once, and only by the running feature', (day, own, other) => {
  goToDay(game, day)
  const ann = play('ann', { level: 20 })
  const claims = ({ request, task, step, pack }: typeof own) =>
    [[step, 0], [task, 0], [step, 0], pack].map(values => !ann.send(request, 'iiii', ...values, -1, -1).refusal)
  did(ann.role, Deed.OpenBox, 100)
  // Asked before the own claims, which shows that refused requests of the other feature use
  // nothing up.
  expect(claims(other)).toEqual([false, false, false, false])
  expect(claims(own)).toEqual([false, true, true, true])
  expect(claims(own)).toEqual([false, false, false, false])
})

test('packs keep to their level and limit, which begin anew with the week; unclaimed steps come by mail', () => {
  const { role } = play('ann', { level: 20 })
  const pack = (index: number) => ({ plan: PLAN + index, level: 0, gems: 0, price: 6 })
  // Delivery does not ask whether the pack may be had, so three in a row bring pack 1 to its
  // limit.
  for (let count = 0; count < 3; count++) deliver(role, pack(1))
  did(role, Deed.OpenBox, 100)
  // Pack 1 is refused for its limit. None of pack 2 was bought, so there it is the level that is
  // missing.
  expect([mayBuy(role, pack(1)), mayBuy(role, pack(2))]).toEqual([false, false])
  goToDay(game, 9)
  expect([mayBuy(role, pack(1)), progress(role).level]).toEqual([true, 0])
  // No step was claimed by request, so its rewards can only have come with the end of the week.
  expect(mailsOf(role).map(({ goods }) => goods)).toContainEqual(activityWeeks[0]!.steps[0]!.rewards)
})
