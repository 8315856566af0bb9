import { FramDefine, type GridSize } from '../../src/declarations/features/farm'

/** Where things lie on the farm's map. */

const turn = (FramDefine.FARM_GRID_BOX_ROTATION * Math.PI) / 180
export const CELL = FramDefine.FARM_GRID_SIZE
export const MAP = FramDefine.FARM_MAP_WIDTH
/** One cell along a row leads so far right and down; along a column as far left and down. */
export const [ACROSS, DOWN] = [CELL * Math.cos(turn), CELL * Math.sin(turn)]

export type Spot = [x: number, y: number]

/** A point in cells, so many pixels above the ground, as it is seen. */
export const slant = (x: number, y: number, z = 0): Spot => [(x - y) * ACROSS, (x + y) * DOWN - z]

/** All lands lie on one grid, which begins here. */
export const ORIGIN: Spot = [MAP / 2, 520]

export function onMap(x: number, y: number): Spot {
  const [right, down] = slant(x, y)
  return [ORIGIN[0] + right, ORIGIN[1] + down]
}

/** From the back to the front. */
export const LANDS: { at: Spot; size: GridSize }[] = [
  { at: [0, -14], size: [16, 44] },
  { at: [19, -6], size: [16, 20] },
  { at: [19, 17], size: [16, 20] },
  { at: [19, 40], size: [16, 16] },
  { at: [44, 17], size: [16, 16] },
  { at: [44, 36], size: [16, 20] },
  { at: [44, 59], size: [16, 16] },
  { at: [63, 38], size: [16, 16] },
]
/** The column that the river follows. */
export const RIVER = 39.5

const MARGIN = 24

/** The picture of something on so many cells that reaches `tall` above their middle, and their first corner in it. */
export function canvasOf([columns, rows]: GridSize, tall = 0) {
  const half = ((columns + rows) * DOWN) / 2
  const corner: Spot = [Math.round(MARGIN + rows * ACROSS), Math.round(Math.max(MARGIN, tall - half))]
  return {
    width: Math.round((columns + rows) * ACROSS) + 2 * MARGIN,
    height: Math.round(corner[1] + 2 * half) + MARGIN,
    corner,
  }
}
export type Canvas = ReturnType<typeof canvasOf>

export const farmPicture = (name: string): string => `res/icon/manor_farm/${name}.png`
