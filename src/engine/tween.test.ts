import { expect, test, vi } from 'vitest'
import { clock } from './clock'
import { stopTweens, Timeline, tween, tweenFrom } from './tween'

test('done comes once, after the exact end, and never after a stop', () => {
  const target = { x: 0.1 }
  const done = vi.fn(() => expect(target.x).toBe(0.7))
  tween(target, { x: 0.7 }, 100, { ease: 'backOut', done })
  clock.step(60)
  expect(target.x).toBeGreaterThan(0.7)
  clock.step(60)
  clock.step(60)
  expect(done).toHaveBeenCalledOnce()

  tweenFrom(target, { x: 5 }, 100, { done })
  expect(target.x).toBe(5)
  stopTweens(target)
  clock.step(200)
  expect(target.x).toBe(5)
  expect(done).toHaveBeenCalledOnce()
})

test('a newer tween takes its property and leaves the others to the older one', () => {
  const target = { x: 0, y: 0 }
  const done = vi.fn()
  tween(target, { x: 100, y: 100 }, 100, { done })
  tween(target, { x: -100 }, 100)
  clock.step(50)
  expect(target).toEqual({ x: -50, y: 50 })
  tween(target, { y: 0 }, 100)
  clock.step(100)
  expect(target).toEqual({ x: -100, y: 0 })
  expect(done).not.toHaveBeenCalled()
})

test('a timeline carries the time left over into the next step', () => {
  const target = { x: 0 }
  const done = vi.fn()
  const to = (x: number, duration: number) => ({ props: { x }, duration })
  const timeline = new Timeline(target, [to(10, 100), to(50, 0), to(150, 100)], done)
  target.x = 5
  timeline.play()
  clock.step(150)
  expect(target.x).toBe(100)
  clock.step(49)
  expect(done).not.toHaveBeenCalled()
  clock.step(500)
  expect(target.x).toBe(150)
  expect(done).toHaveBeenCalledOnce()
})
