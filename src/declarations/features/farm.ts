import type { ManorGood } from './manor'

export const FramDefine = {
  FARM_MAP_WIDTH: 2944,
  FARM_MAP_HEIGHT: 2944,
  FARM_BASE_SCALE: 0.6,
  FARM_MAX_SCALE: 1.2,
  /** For a notch of the wheel. */
  FARM_SCALE_DETLA: 0.04,
  /** The side of a cell, before its land is turned and skewed. */
  FARM_GRID_SIZE: 36,
  FARM_GRID_BOX_ROTATION: 26.5,
  FARM_GRID_BOX_SKEWX: -37,
  /** From a press to its arrow, and from there to the lift. */
  ARROW_TIME: 100,
  HOLD_TIME: 800,
  LAND_INVALID: -2,
  /** The land of a part that is painted on the map. */
  LAND_MAP: -1,
  LAND_COUNT: 8,
  /** How far a selected part is lifted. */
  LOCAL_HEIGHT: 50,
  /** A free footprint lies on the ground, a blocked one above even the selected part. */
  LOCAL_ZORDER: 1,
  SELECT_ZORDER: 99_999,
  LOCAL_ZORDER_R: 100_000,
} as const

/** As a land or cell: where the table puts the part. */
export const DEFAULT_PLACE = -1
export const NO_BUILDING = -1

export type GridSize = [width: number, height: number]

/** Facade 0 stands for the part itself: its price builds the part. Item 0 is no price. */
export type FacadeRow = [
  part: number,
  facade: number,
  movable: number,
  needs: [building: number, level: number],
  price: ManorGood,
  rewards: ManorGood[],
  size: GridSize,
  fashion: number,
  place: [land: number, cell: number],
]
export type LandRow = [land: number, price: ManorGood, rewards: ManorGood[], size: GridSize]
/** The rewards come when all its parts are built. */
export type LandPartsRow = [land: number, parts: number[], rewards: ManorGood[]]

/** A kind of picture that is shown turned. */
export const ROTATED_SKIN = 1
export type SkinData = [kind: number, angle?: number, width?: number, height?: number]

export enum FarmWord {
  InUse = 0,
  NeedsLevel = 1,
  Count = 2,
  Lacking = 3,
  Unlock = 4,
  Unlocked = 5,
  Build = 6,
  Details = 7,
  PartName = 8,
  LandTitle = 9,
  Progress = 10,
}

/** The cells that a footprint covers, row by row. Cells are numbered in the same way. */
export const GetFootprintCells = (first_cell: number, [width, height]: GridSize, land_width: number): number[] =>
  Array.from(
    { length: Math.max(0, width) * height },
    (_, i) => first_cell + (i % width) + Math.floor(i / width) * land_width,
  )
