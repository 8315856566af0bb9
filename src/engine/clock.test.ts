import { beforeEach, expect, test } from 'vitest'
import { clock } from './clock'
import { Timeline, tween } from './tween'

let owner: object
let runs: string[]
const note = (name: string) => runs.push(name)

function steps(...lengths: number[]): string[] {
  runs = []
  for (const ms of lengths) clock.step(ms)
  return runs
}

beforeEach(() => {
  clock.clearAll(owner ?? {})
  owner = {}
})

test('the same key replaces and starts anew, closures stand side by side, clearAll ends both', () => {
  clock.once(100, owner, note, 'old')
  clock.once(100, owner, () => note('closure'))
  expect(steps(60)).toEqual([])
  clock.once(100, owner, note, 'new')
  expect(steps(60)).toEqual(['closure'])
  expect(steps(60)).toEqual(['new'])

  clock.loop(10, owner, note, 'loop')
  clock.later(owner, () => note('later'))
  clock.clearAll(owner)
  expect(steps(60)).toEqual([])
})

test('a loop keeps its rate, runs at most once a frame and makes up nothing', () => {
  clock.loop(33, owner, note, 'turn')
  expect(steps(...Array(60).fill(1000 / 60))).toHaveLength(30)
  expect(steps(1000)).toHaveLength(1)
  expect(steps(1)).toHaveLength(0)
  clock.loop(1, owner, note, 'turn')
  expect(steps(16, 16, 16)).toHaveLength(3)
})

test('a frame runs due timers by time, then frame calls, then later calls until none is left', () => {
  clock.everyFrames(1, owner, () => note('frame'))
  clock.later(owner, () => clock.later(owner, note, 'later'))
  clock.once(10, owner, () => note('10'))
  clock.once(5, owner, () => clock.once(0, owner, note, 'next frame'))
  expect(steps(20)).toEqual(['10', 'frame', 'later'])
  expect(steps(20)).toEqual(['next frame', 'frame'])
})

test('a paused clock holds timers, tweens and timelines, but not later calls', () => {
  const target = { x: 0, y: 0 }
  tween(target, { x: 100 }, 100)
  new Timeline(target, [{ props: { y: 100 }, duration: 100 }]).play()
  clock.once(50, owner, note, 'timer')
  clock.pause()
  clock.later(owner, () => note('later'))
  expect(steps(1000)).toEqual(['later'])
  expect(target).toEqual({ x: 0, y: 0 })
  clock.resume()
  expect(steps(50)).toEqual(['timer'])
  expect(target).toEqual({ x: 50, y: 50 })
})
