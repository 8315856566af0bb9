/*
 * Runs lists on a shared stage and checks which items they render, and when. The render handler of
 * each list made by makeList writes its indexes to `rendered`, and takeRendered empties that log,
 * so an expectation sees just what was rendered since the last look. Setting items, scrolling and
 * refreshing render at once, while a changed size and the later slices wait until the test steps
 * the clock.
 */
import type { NodeEvent } from '../input'
import '../test-setup'
import { beforeEach, expect, test, vi } from 'vitest'
import { assign, Handler } from '../base'
import { clock } from '../clock'
import { input } from '../input'
import { UiNode } from '../nodes/node'
import type { SceneNode } from '../scenes/scene-format'
import { type Cell, List } from './list'

const stage = assign(new UiNode(), { width: 500, height: 500 })
const cell: SceneNode = { type: 'node', width: 100, height: 50, children: [{ type: 'node', name: 'picked' }] }
let rendered: number[]

function makeList(props: Partial<List>, count: number): List {
  const list = assign(new List(), { cell, ...props })
  // The handler has to be in place before the items are set, because that renders at once. It also
  // checks that a cell already has its index and item and is visible when it runs.
  list.render = new Handler(list, (cell: Cell, index: number) => {
    expect([cell.index, cell.item, cell.visible]).toEqual([index, `item ${index}`, true])
    rendered.push(index)
  })
  stage.add(list)
  list.items = Array.from({ length: count }, (_, index) => `item ${index}`)
  return list
}

const shownIn = (list: List) => list.children[0]!.children.filter(cell => cell.visible).length
const takeRendered = () => rendered.splice(0)

function tap(x: number, y: number): void {
  input.press(1, x, y)
  input.release(1, x, y)
}

beforeEach(() => {
  for (const child of [...stage.children]) child.destroy()
  input.stage = stage
  rendered = []
})

test('a row of 4.15 cells shows that much and recycles as 4; only moved cells render', () => {
  const list = makeList({ direction: 'x', columns: 4.15, rows: 1 }, 20)
  expect(list.width).toBeCloseTo(415)
  // Four whole columns plus one spare make a ring of five cells.
  expect(takeRendered()).toEqual([0, 1, 2, 3, 4])
  list.scroller.value = 100
  expect([takeRendered(), list.first]).toEqual([[5], 1])
  list.scroller.value = 350
  expect(takeRendered()).toEqual([6, 7])
  list.scroller.value = 149
  // Going back from first index 3 to 1, the ring reports its cells from the higher index down,
  // hence 2 before 1.
  expect([takeRendered(), list.first]).toEqual([[2, 1], 1])
  list.scroller.value = 1000000
  // The end is 20 * 100 - 415 = 1585. The jump passes more lines than the ring has cells, so all
  // five render, each once.
  expect([list.scroller.value, takeRendered()]).toEqual([1585, [15, 16, 17, 18, 19]])
  expect(list.cellAt(14)).toBeNull()
  expect([list.cellAt(15)!.x, list.cellAt(16)!.index]).toEqual([1500, 16])
})

test('a grid fills the set size; new items keep place and selection in range and render once', () => {
  const list = makeList({ direction: 'y', width: 330, height: 120, spaceX: 10, spaceY: 10 }, 100)
  // Three cells fit across and three lines along, the last one in part; with the spare line that
  // makes 4 * 3 = 12.
  expect(takeRendered()).toHaveLength(12)
  list.scrollTo(50)
  list.selected = 60
  expect([list.first, list.scroller.value, list.scroller.max]).toEqual([48, 960, 1910])
  takeRendered()
  list.items = ['item 0', 'item 1', 'item 2', 'item 3']
  expect([takeRendered(), shownIn(list), list.scroller.value, list.selected]).toEqual([[0, 1, 2, 3], 4, 0, 3])
  list.height = 200
  clock.step(16)
  expect(takeRendered()).toEqual([0, 1, 2, 3])
})

test('a gap in the items leaves its place empty', () => {
  const list = makeList({ direction: 'y', columns: 1, height: 200 }, 3)
  takeRendered()
  // Deleting leaves a real hole: the length stays 3, but `1 in items` turns false. Assigning
  // undefined would still render the cell.
  delete list.items[1]
  list.refresh()
  expect([takeRendered(), shownIn(list), list.cellAt(2)?.y]).toEqual([[0, 2], 2, 100])
})

test('the first range is heard when the cells stand, so that a screen can scroll to its line', () => {
  const list = new List()
  list.scroller.on('range', list, () => list.scrollTo(7))
  assign(list, { cell, direction: 'y', columns: 1, height: 100, items: Array.from({ length: 30 }) })
  expect([list.first, list.cellAt(7)?.y]).toEqual([7, 350])
})

test('only taps run the select handler, after the cell’s own listeners and before all cells render anew', () => {
  const list = makeList({ direction: 'y', columns: 1, height: 200, selectable: true }, 10)
  const select = vi.fn()
  list.select = new Handler(list, select)
  const picked = () => list.children[0]!.children.filter(cell => (cell as Cell).picked && cell.find('picked')!.visible)
  takeRendered()
  tap(50, 60)
  // The second tap hits the item already selected, so it neither calls the handler nor renders
  // again.
  tap(50, 60)
  expect(takeRendered()).toEqual([0, 1, 2, 3, 4])
  expect([select.mock.calls, picked()]).toEqual([[[1]], [list.cellAt(1)]])
  list.selected = -1
  expect(picked()).toEqual([])
  // Stopping the event at the cell keeps it from the list's own tap listener on the content, so
  // item 2 is not selected.
  list.cellAt(2)!.on('tap', list, (event: NodeEvent) => event.stop())
  tap(50, 110)
  tap(50, 60)
  expect(select.mock.calls).toEqual([[1], [1]])
})

test('a sliced list goes on in the next frames, from the start after a new fill, until it is destroyed', () => {
  // Each reading of the time adds 1 ms, so a slice of 4 ms ends after its fourth cell.
  let now = 0
  const time = vi.spyOn(performance, 'now').mockImplementation(() => now++)
  const list = makeList({ direction: 'y', columns: 1, height: 500, sliced: true }, 50)
  expect([takeRendered(), shownIn(list)]).toEqual([[0, 1, 2, 3], 4])
  clock.step(16)
  expect(takeRendered()).toEqual([4, 5, 6, 7])
  list.refresh()
  expect(takeRendered()).toEqual([0, 1, 2, 3])
  list.destroy()
  clock.step(16)
  expect(rendered).toEqual([])
  time.mockRestore()
})

test('a list is drawn apart from its screen only while it scrolls', () => {
  const list = makeList({ direction: 'y', height: 200 }, 20)
  const content = list.children[0]!
  expect(content.cached).toBe(false)
  for (const value of [10, 20, 30]) {
    list.scroller.value = value
    // Each pause is shorter than the 2000 ms of rest, but together they are longer: every scroll
    // must start the wait anew.
    clock.step(1500)
    expect(content.cached).toBe(true)
  }
  clock.step(1500)
  expect(content.cached).toBe(false)
})
