import { expect, test } from 'vitest'
import { assign } from '../../../engine'
import { CrossRacersItem } from './records'
import { TrackMotion } from './TrackMotion'

const NOW = 1000
const racer = (racer_index: number, cur_dis: number, cur_speed = 0, start_time = NOW) =>
  assign(new CrossRacersItem(), { racer_index, cur_dis, cur_speed, start_time })

test.each([
  ['in the start zone', 300, 200, [200, 150, 5050]],
  ['while the land passes', 9000, 8000, [450, -50, 950]],
  ['as the line comes in sight', 9400, 9398, [450, 449, 750]],
  ['as the land stops', 9794, 9000, [450, 53, 553]],
  ['on the line', 10_000, 9794, [553, 450, 553]],
])('leader, second and finish line %s', (_, first, second, places) => {
  const motion = new TrackMotion(10_000)
  motion.Take([racer(3, first), racer(0, second)], NOW)
  expect([motion.GetX(3), motion.GetX(0), motion.finish_x]).toEqual(places)
})

test('old figures are run forward, and new ones never make a racer jump', () => {
  const motion = new TrackMotion(10_000)
  motion.Take([racer(0, 100, 100, NOW - 3)], NOW)
  motion.Step(0.5, true)
  expect(motion.GetX(0)).toBe(275)
  motion.Take([racer(0, 600, 0, NOW + 1)], NOW + 1)
  expect(motion.GetX(0)).toBe(275)
  motion.Step(3, true)
  expect(motion.GetX(0)).toBeCloseTo(350, 1)
})
