/*
 * Drives the press effect through simulated pointers on one shared stage. Each test starts with a
 * new button whose `drawScaled` only writes to `log`, so the expected arrays show scale and fixed
 * point in call order. The button's effect takes no time and answers at once; the last test needs
 * `clock.step` because its effect is tweened.
 */
import '../test-setup'
import { beforeEach, expect, test } from 'vitest'
import { assign } from '../base'
import { clock } from '../clock'
import { input } from '../input'
import { addPress, Button } from './button'
import { UiNode } from './node'

const stage = assign(new UiNode(), { width: 500, height: 500 })
let log: string[]
let button: Button

function tap(): void {
  input.press(1, 50, 50)
  input.release(1, 50, 50)
}

beforeEach(() => {
  for (const child of [...stage.children]) child.destroy()
  input.stage = stage
  log = []
  button = assign(new Button(), { x: 20, y: 10, width: 100, height: 80, scaleX: 1.5 })
  button.drawScaled = (scale, x, y) => log.push(`${scale} at ${x},${y}`)
  stage.add(button)
})

test('a press only draws the button smaller, about its own point', () => {
  const place = () => [button.x, button.y, button.scaleX, button.scaleY, button.pivotX, button.pivotY]
  const before = place()
  button.pressAt(1, 0)
  input.press(1, 50, 50)
  // The fractions 1 and 0 times the size of 100 × 80 give the point 100,0; `scaleX` doesn't count.
  expect([log, place()]).toEqual([['0.9 at 100,0'], before])
  input.move(1, 400, 400)
  input.release(1, 400, 400)
  expect([log, place()]).toEqual([['0.9 at 100,0', '1 at 100,0'], before])
})

test('a disabled button keeps taps to itself, a gray one takes them', () => {
  button.on('tap', log, () => log.push('tap'))
  stage.on('tap', log, () => log.push('stage'))
  const taps = () => {
    tap()
    // Effect entries such as '0.9 at 50,40' drop out by their 'at', and `splice` empties the log
    // for the next round.
    return log.splice(0).filter(entry => !entry.includes('at'))
  }
  button.disabled = true
  expect(taps()).toEqual([])
  button.disabled = false
  button.gray = true
  expect(taps()).toEqual(['tap', 'stage'])
  // Destroyed before its tap is told, the button stays silent, yet the stage still hears the tap.
  button.on('release', button, () => button.destroy())
  expect(taps()).toEqual(['stage'])
  stage.off('tap')
})

test('a button that its own press disables grows back', () => {
  button.on('press', button, () => assign(button, { disabled: true }))
  // The release grows it before `react` looks at `_disabled`; the other way round it would stay at
  // 0.9.
  tap()
  expect(log).toEqual(['0.9 at 50,40', '1 at 50,40'])
})

test('any node can have the press effect, in a time of its own', () => {
  const node = assign(new UiNode(), { width: 100, height: 100 })
  const scales: number[] = []
  node.drawScaled = scale => scales.push(scale)
  stage.add(node)
  addPress(node, 100)
  addPress(node, 100)
  input.press(1, 50, 50)
  clock.step(50)
  input.release(1, 50, 50)
  clock.step(100)
  // 50 of 100 ms is halfway from 1 to 0.9, hence 0.95; the release then tweens from there back to
  // 1.
  expect(scales.map(scale => Number(scale.toFixed(3)))).toEqual([0.95, 1])
})
