/*
 * Checks the index sums behind a recycling list: turning a ring of five cells between two first
 * indexes, and sizing the grid from cell, space and room.
 */
import { expect, test } from 'vitest'
import { gridOf, lengthOf, turnRing } from './list-ring'

test('the ring turns as if its cells moved one by one, and tells each moved cell once', () => {
  for (const [from, to] of [
    [0, 1],
    [0, 5],
    [3, 1],
    [2, 40],
    [40, 1],
    [7, 7],
  ] as const) {
    const cells = [0, 1, 2, 3, 4].map(place => ({ index: from + place }))
    const old = new Map(cells.map(cell => [cell, cell.index]))
    const moved: number[] = []
    turnRing(cells, from, to, (cell, index) => {
      // A cell may jump by whole rings only: turning from 0 to 1 sends the cell at 0 to 5.
      expect(Math.abs(index - old.get(cell)!) % cells.length).toBe(0)
      cell.index = index
      moved.push(index)
    })
    expect(cells.map(cell => cell.index)).toEqual([to, to + 1, to + 2, to + 3, to + 4])
    expect(moved).toHaveLength(Math.min(Math.abs(to - from), cells.length))
  }
})

test('counts and lengths of the grid', () => {
  const across = { cell: 98, space: 10, count: 0, room: 500 }
  const along = { cell: 100, space: 10, count: 0, room: 526 }
  // Across, 510 / 108 is 4.7 and rounds down to 4; along, 536 / 110 is 4.9 and rounds up to 5.
  expect(gridOf(across, along)).toEqual({ across: 4, along: 5, step: 110, stepAcross: 108 })
  expect(gridOf({ ...across, count: 1 }, { ...along, count: 4.15 })).toMatchObject({ across: 1, along: 4 })
  expect([lengthOf(4, 100, 10), lengthOf(4.5, 100, 10), lengthOf(0, 100, 10)]).toEqual([430, 485, 0])
})
