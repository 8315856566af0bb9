/*
 * Drives panels with a simulated finger, wheel and clock, and checks where their scrollers end up
 * and which events they tell. Time passes only through clock steps, so throws, springs and wheel
 * movements need `run` before their end can be read. Listeners of several tests write to the
 * shared `log`, which is renewed before each test along with the stage's children.
 */
import { assign } from '../base'
import '../test-setup'
import { beforeEach, expect, test } from 'vitest'
import { clock } from '../clock'
import { input } from '../input'
import { Button } from '../nodes/button'
import { UiNode } from '../nodes/node'
import { Panel } from './scroll'

const stage = assign(new UiNode(), { width: 500, height: 500 })
let log: string[]

function makePanel(direction: Panel['direction'], width: number, height: number, parent = stage): Panel {
  const panel = assign(new Panel(), { width: 200, height: 200, direction })
  panel.add(assign(new UiNode(), { width, height }))
  parent.add(panel)
  return panel
}

/** Moves a pressed finger in steps of one frame each. */
function drag(x: number, y: number, toX: number, toY: number, frames = 5): void {
  // The finger stays down at the end, so that a test can look at the panel in mid-drag; the caller
  // has to release it.
  input.press(1, x, y)
  for (let i = 1; i <= frames; i++) {
    clock.step(16)
    input.move(1, x + ((toX - x) * i) / frames, y + ((toY - y) * i) / frames)
  }
}

const run = (ms: number) => {
  // Whole frames only, so the time is rounded up: 100 ms become 7 steps, or 112 ms.
  for (let time = 0; time < ms; time += 16) clock.step(16)
}

beforeEach(() => {
  for (const child of [...stage.children]) child.destroy()
  input.stage = stage
  log = []
})

test('a scroller that takes the pointer leaves no tap and no shrunken button', () => {
  const panel = makePanel('y', 200, 1000)
  const button = assign(new Button(), { width: 100, height: 100 })
  const drawn: number[] = []
  button.drawScaled = scale => drawn.push(scale)
  panel.add(button)
  for (const type of ['tap', 'leave'] as const) button.on(type, log, () => log.push(type))

  // A move of 5 is too short to scroll: it stays a tap, and the button shrinks to 0.9 and returns
  // to 1.
  drag(50, 50, 50, 45)
  input.release(1, 50, 45)
  expect([panel.scrollY.value, log, drawn]).toEqual([0, ['tap'], [0.9, 1]])
  drag(50, 90, 50, 40)
  // The finger went 50, but the first 8 are spent before the panel follows.
  expect(panel.scrollY.value).toBeCloseTo(42)
  input.release(1, 50, 40)
  // When the panel takes the pointer, the button hears `leave` and is drawn at full size again;
  // the release then adds no second tap.
  expect([log, drawn]).toEqual([
    ['tap', 'leave'],
    [0.9, 1, 0.9, 1],
  ])
})

test('a thrown panel slows down evenly; a press catches it and is no tap', () => {
  const panel = makePanel('y', 200, 5000)
  panel.on('tap', log, () => log.push('tap'))
  panel.scrollY.on('rest', log, () => log.push('rest'))
  drag(50, 190, 50, 40)
  input.release(1, 50, 40)
  const steps: number[] = []
  for (let i = 0; i < 8; i++) {
    const before = panel.scrollY.value
    clock.step(16)
    steps.push(panel.scrollY.value - before)
  }
  // The finger moved 30 a frame, so the throw has to start at nearly that speed.
  expect(steps[0]).toBeGreaterThan(20)
  // Comparing with a copy sorted downwards proves that no step is longer than the one before.
  expect(steps).toEqual([...steps].sort((a, b) => b - a))
  const { value } = panel.scrollY
  input.press(1, 50, 50)
  run(100)
  input.release(1, 50, 50)
  expect([panel.scrollY.value, log]).toEqual([value, ['rest']])
})

test('an elastic end gives way less and less, and springs back; others stop dead', () => {
  const panel = makePanel('y', 200, 300)
  panel.scrollY.elastic = true
  for (const type of ['past', 'rest'] as const) panel.scrollY.on(type, log, () => log.push(type))
  // Far too large on purpose: the value is held at the end, 300 - 200 = 100.
  panel.scrollY.value = 1000000
  drag(50, 190, 50, 0)
  // The finger pulls 150 beyond the end at 100, but the value may gain only between 30 and 100.
  expect(panel.scrollY.value).toBeGreaterThan(130)
  expect(panel.scrollY.value).toBeLessThan(200)
  input.release(1, 50, 0)
  run(1000)
  expect([panel.scrollY.value, log]).toEqual([100, ['past', 'rest']])

  panel.scrollY.elastic = false
  drag(50, 190, 50, 0)
  expect(panel.scrollY.value).toBe(100)
})

test('the innermost scroller whose axis fits wins, unless a node is dragged', () => {
  const outer = makePanel('y', 200, 1000)
  const inner = makePanel('x', 1000, 200, outer)
  const values = () => [inner.scrollX.value, outer.scrollY.value].map(Math.round)
  // The finger is over the inner panel but moves mostly down the outer one's axis, so the outer
  // panel scrolls by 40 - 8 = 32.
  drag(100, 100, 90, 60)
  input.release(1, 90, 60)
  // Ends the throw that the release began, which would otherwise change the values compared below.
  outer.scrollY.stop()
  expect(values()).toEqual([0, 32])
  drag(100, 100, 60, 90)
  expect(values()).toEqual([32, 32])
  input.release(1, 60, 90)
  inner.scrollX.stop()
  const { value } = inner.scrollX
  input.press(1, 50, 50)
  // Once the node itself is being dragged, the same press must not scroll the panel as well.
  inner.startDrag()
  input.move(1, 0, 0)
  input.release(1, 0, 0)
  expect(inner.scrollX.value).toBe(value)
})

test('a sideways swipe on a touchpad moves what lies sideways, and so does the wheel while there is room', () => {
  const outer = makePanel('y', 200, 1000)
  const inner = makePanel('x', 250, 200, outer)
  const moved = [
    [3, 20],
    [30, 0],
    [30, 0],
    [0, -40],
  ].map(([down, right]) => {
    input.wheel(100, 100, down!, right)
    run(1000)
    return [inner.scrollX.value, outer.scrollY.value]
  })
  // The inner panel has room for 250 - 200 = 50. The first turn down takes it from 20 to 50; the
  // second finds it at its end and goes to the outer panel.
  expect(moved).toEqual([
    [20, 0],
    [50, 0],
    [50, 30],
    [10, 30],
  ])
})

test('one finger pans a panel both ways; without a grip it stands still', () => {
  const panel = makePanel('both', 1000, 1000)
  drag(150, 150, 50, 145)
  expect([panel.scrollX.value, panel.scrollY.value].map(Math.round)).toEqual([92, 4])
  input.release(1, 50, 145)
  panel.scrollX.grip = panel.scrollY.grip = null
  const { value } = panel.scrollX
  // The throw from the release would run on during this time; without a grip the value has to hold
  // from the start.
  run(100)
  drag(150, 150, 50, 50)
  expect(panel.scrollX.value).toBe(value)
  input.release(1, 50, 50)
})

test('the range follows the content at once and holds the value', () => {
  const panel = makePanel('y', 200, 1000)
  panel.scrollY.on('range', log, max => log.push(`range ${max}`)).on('scroll', log, value => log.push(`${value}`))
  panel.scrollY.value = 700
  panel.content.scaleTo(0.5)
  expect([panel.scrollY.max, panel.scrollY.value]).toEqual([300, 300])
  // The panel is already at its end, so this turn must not be stored up: the next one counts from
  // 300 and ends at 240.
  input.wheel(50, 50, 100)
  input.wheel(50, 50, -60)
  run(1000)
  expect(panel.scrollY.value).toBe(240)
  // The value is brought back to 300 before the new range is told, so a range listener never sees
  // a value beyond it.
  expect(log.slice(0, 3)).toEqual(['700', '300', 'range 300'])
})

test('content fades at the edges beyond which it goes on', () => {
  const fades: unknown[] = []
  class Watched extends Panel {
    override fadeEdges(fade: object): void {
      fades.push(Object.values(fade))
    }
  }
  const panel = assign(new Watched(), { width: 200, height: 200, direction: 'y' as const })
  panel.add(assign(new UiNode(), { width: 200, height: 300 }))
  for (const value of [50, 90, 100]) panel.scrollY.value = value
  // Each entry holds the axis and the fade at the start and at the end. A fade is as wide as the
  // content still hidden there, up to 24: at 90 of 100 the end has 10 left. The first entry comes
  // from the setup, before any scrolling.
  expect(fades.slice(-4)).toEqual([
    ['y', 0, 24],
    ['y', 24, 24],
    ['y', 24, 10],
    ['y', 24, 0],
  ])
})
