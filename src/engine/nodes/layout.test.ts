/*
 * Checks positions and sizes with plain numbers, straight after the change that causes them. Edges
 * and boxes follow within the same call; only the 'resize' event waits for the clock, so just that
 * test steps it.
 */
import '../test-setup'
import { expect, test, vi } from 'vitest'
import { clock } from '../clock'
import { HBox, VBox } from './box'
import { UiNode } from './node'

function sized(width: number, height: number, props: Partial<UiNode> = {}): UiNode {
  return Object.assign(new UiNode(), { width, height }, props)
}

test('edges hold in the call that changes the parent, centre before left, whatever the anchor', () => {
  const parent = sized(100, 100)
  const corner = sized(20, 10, { right: 5, bottom: 5, anchorX: 0.5, anchorY: 1, scaleX: 2 })
  const middle = sized(20, 10, { left: 0, right: 0, centerX: 10, anchorX: 1, scaleX: -1 })
  const stretched = sized(20, 10, { left: 10, right: 20, scaleX: 2 })
  parent.add(corner).add(middle).add(stretched)
  parent.width = 200
  parent.height = 50
  // Scaled, the corner is 40 wide: 200 - 5 - 40 puts its near edge at 155, and its pivot lies 20
  // further, at 175.
  expect([corner.x, corner.y]).toEqual([175, 45])
  expect([middle.x, middle.width]).toEqual([100, 20])
  expect([stretched.x, stretched.displayWidth]).toEqual([10, 170])

  corner.moveTo(0, 0)
  expect(corner.x).toBe(0)
  // Moving doesn't bring the edges back into force, but a new scale does: 200 - 5 - 20 + 10 = 185.
  corner.scaleX = 1
  expect(corner.x).toBe(185)
})

test('a box tells its size at the end of the frame, also to a listener bound after the change', () => {
  const box = new VBox()
  const heard = vi.fn()
  box.space = 5
  box.add(sized(30, 10)).add(sized(50, 20))
  expect([box.width, box.height]).toEqual([50, 35])
  box.on('resize', {}, heard)
  expect(heard).not.toHaveBeenCalled()
  clock.step(16)
  clock.step(16)
  // Several changes before the first step are told once, and the second step adds nothing.
  expect(heard).toHaveBeenCalledOnce()
})

test('a row closes up when a child hides or changes, and its edges never make it grow', () => {
  const row = new HBox()
  const [first, second, third] = [sized(10, 10), sized(20, 40), sized(30, 10, { anchorX: 0.5 })]
  row.align = 'middle'
  row.add(first).add(second).add(third)
  expect([third.x, third.y, row.width]).toEqual([45, 15, 60])
  second.visible = false
  first.scaleX = 2
  expect([third.x, third.y, row.width, row.height]).toEqual([35, 0, 50, 10])
  // Its lower end lies at 11, yet it counts as 10 - 1 = 9. Counting 11 would raise the row, which
  // would push the child down again.
  row.add(sized(5, 10, { bottom: -1 }))
  expect([row.width, row.height]).toEqual([55, 10])
})
