import { DEFAULT_PLACE, FramDefine, type GridSize } from '../../../declarations/features/farm'
import type { Point, UiNode } from '../../../engine'
import { GetFarmTable, GetPartRow } from './farm_table'
import type { ManorFarmPartsPosInfo } from './records'

/** Cells, footprints and where they are seen. What the table lacks is [-1, -1]. */

const { FARM_GRID_SIZE, LAND_COUNT } = FramDefine

export type GridPos = [x: number, y: number]

/** The cells that a part stands on, or is held over: its land, its first cell and its size. */
export interface Footprint {
  land_index: number
  x: number
  y: number
  width: number
  height: number
}

export const GetFarmObjDefaultIndex = (part_index: number): [land: number, cell: number] =>
  GetPartRow(part_index)?.[8] ?? [-1, -1]

export function GetFramPartLogicSize(part_index: number, dir: number): GridSize {
  const [width, height] = GetPartRow(part_index)?.[6] ?? [-1, -1]
  return dir === 1 ? [height, width] : [width, height]
}

export const CheckLandOpen = (land_index: number): boolean =>
  land_index < LAND_COUNT && !!GetFarmTable().land_info[land_index]?.[3]

export const GetLandLogicSize = (land_index: number): GridSize =>
  CheckLandOpen(land_index) ? GetFarmTable().land_info[land_index]![3] : [-1, -1]

export function GetLandLogicPosByIndex(land_index: number, pos_index: number): GridPos {
  const [width, height] = GetLandLogicSize(land_index)
  const is_inside = width > 0 && pos_index >= 0 && pos_index < width * height
  return is_inside ? [pos_index % width, Math.floor(pos_index / width)] : [-1, -1]
}

export const GetFirstCell = ({ land_index, x, y }: Footprint): number => y * GetLandLogicSize(land_index)[0] + x

/** Where a part stands by its placement; nowhere when that names no land. */
export function GetFootprint(part_index: number, placement?: ManorFarmPartsPosInfo): Footprint | undefined {
  const { land_index: land = DEFAULT_PLACE, grid_index: cell = DEFAULT_PLACE, dir = 0 } = placement ?? {}
  const [default_land, default_cell] = GetFarmObjDefaultIndex(part_index)
  const land_index = land === DEFAULT_PLACE ? default_land : land
  if (!CheckLandOpen(land_index)) return undefined
  const [x, y] = GetLandLogicPosByIndex(land_index, cell === DEFAULT_PLACE ? default_cell : cell)
  const [width, height] = GetFramPartLogicSize(part_index, dir)
  return { land_index, x, y, width, height }
}

/** The cell under a point of a land's grid. A cell owns its far edges. */
export const PosToGrid = (pos_x: number, pos_y: number): GridPos =>
  [pos_x, pos_y].map(pos => Math.floor((Math.round(pos) - 1) / FARM_GRID_SIZE)) as GridPos

/** The far corner of a footprint, on which its part hangs, in the space of another node. */
export const GetRealPos = (land_box: UiNode, { x, y, width, height }: Footprint, base_node: UiNode): Point =>
  land_box.toNode((x + width) * FARM_GRID_SIZE, (y + height) * FARM_GRID_SIZE, base_node)

/** Of parts side by side, one in earlier rows and later columns, neither is behind the other. */
const IsBehind = (a: Footprint, b: Footprint): boolean =>
  (a.y + a.height <= b.y && a.x < b.x + b.width) || (a.x + a.width <= b.x && a.y < b.y + b.height)

/** The parts of a land in drawing order. No comparison of two gives that, so each waits for those behind it. */
export function SortBackToFront<T extends { footprint: Footprint }>(parts: readonly T[]): T[] {
  const left = [...parts].sort((a, b) => a.footprint.y - b.footprint.y)
  return parts.map(() => {
    const next = left.findIndex(part => !left.some(other => IsBehind(other.footprint, part.footprint)))
    return left.splice(Math.max(0, next), 1)[0]!
  })
}
