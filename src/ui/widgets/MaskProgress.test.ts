import { expect, test, vi } from 'vitest'
import { clock, loader } from '../../engine'
import { MaskProgress } from './MaskProgress'

vi.spyOn(loader, 'load').mockImplementation(() => {})

/** What the parts show: the second colour, the value, the flash above it. */
const parts = (bar: MaskProgress) => bar.children.map(part => part.scaleX)
const run = (ms: number) => {
  for (let spent = 0; spent < ms; spent += 10) clock.step(10)
}
const full = () => {
  const bar = new MaskProgress('', 180, 30)
  bar.value = 1
  return bar
}

test('the second colour waits, then follows in ten steps', () => {
  const bar = full()
  const changed = vi.fn()
  bar.OnValueChange(changed, changed)
  bar.value = 0.5
  bar.value = 0.5
  expect([changed.mock.calls, parts(bar)]).toEqual([[[1, 0.5]], [1, 0.5, 0.5]])
  run(150)
  expect(parts(bar)[0]).toBe(1)
  run(20)
  expect(parts(bar)[0]).toBe(0.95)
  run(180)
  expect(parts(bar)[0]).toBe(0.5)
  bar.value = 3
  expect([bar.value, parts(bar)]).toEqual([1, [1, 1, 1]])
})

test('quick losses one after another do not put it off', () => {
  const bar = full()
  bar.value = 0.8
  run(100)
  bar.value = 0.6
  run(70)
  expect(parts(bar)[0]).toBe(0.78)
  run(400)
  expect(parts(bar)[0]).toBe(0.6)
})

test('the parts keep clear of the border, and a new size plays the value anew', () => {
  const bar = full()
  bar.value = 0.4
  const changed = vi.fn()
  bar.OnValueChange(changed, changed)
  bar.border_size = { bg_left: 4, bg_right: 6, bg_top: 3 }
  bar.SetSize(100, 20)
  expect(bar.children[1]).toMatchObject({ x: 4, y: 3, width: 90, height: 17 })
  expect(changed.mock.calls).toEqual([[0, 0.4]])
})
