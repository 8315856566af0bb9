/** How many cells a list has and how far it reaches; "along" is the way it scrolls, "across" the other one. */
export interface Grid {
  across: number
  along: number
  /** Cell with space, along and across. */
  step: number
  stepAcross: number
}

/** A line of the grid: one cell, the space to the next, the wanted number of cells (0: as many as fit) and the room. */
export interface Line {
  cell: number
  space: number
  count: number
  room: number
}

const fitting = ({ cell, space, room }: Line) => (room + space) / Math.max(1, cell + space)

/** Parts of cells only count for the size shown: 4.15 cells scroll as 4. */
export function gridOf(across: Line, along: Line): Grid {
  return {
    across: Math.max(1, Math.floor(across.count || fitting(across))),
    along: Math.max(1, along.count ? Math.floor(along.count) : Math.ceil(fitting(along))),
    step: along.cell + along.space,
    stepAcross: across.cell + across.space,
  }
}

/** The length of `count` cells with the spaces between them. */
export const lengthOf = (count: number, cell: number, space: number) =>
  count > 0 ? Math.max(0, count * (cell + space) - space) : 0

/** The index of the first cell in the ring at a place of the scroller. */
export const firstAt = (value: number, grid: Grid) =>
  grid.step > 0 ? Math.max(0, Math.floor(value / grid.step)) * grid.across : 0

/**
 * Turns the ring from index `from` to index `to`: cells that fall out at one end come in again at the other.
 * `moved` hears of each of them once, with the index that it now stands for.
 */
export function turnRing<Cell>(cells: Cell[], from: number, to: number, moved: (cell: Cell, index: number) => void) {
  const size = cells.length
  const steps = Math.abs(to - from)
  if (!size || !steps) return
  const turn = (((to - from) % size) + size) % size
  cells.push(...cells.splice(0, turn))
  const count = Math.min(steps, size)
  if (to > from) for (let place = size - count; place < size; place++) moved(cells[place]!, to + place)
  else for (let place = count - 1; place >= 0; place--) moved(cells[place]!, to + place)
}
