/** Kinds of the board's cells, and of the records of what happened on them. */
export enum TREASURE_TYPE {
  ITEM = 0,
  /** Multiplies the prize of another cell. */
  RANDOM_NUM = 1,
  ADD_FREE_COUNT = 2,
  RANDOM_ITEM_COUNT = 3,
  /** Pays every other time. */
  RANDOM_ITEM_COUNT_HALF = 4,
  /** No cell: in a record, the prize that was multiplied. */
  RANDOM_NUM_REWARD = 5,
}

export const MAX_GRID_SIZE = 30
/** Multipliers travel in hundredths. */
export const ONCE = 100

export type TreasureCell = [
  kind: TREASURE_TYPE,
  /** The multiplier, or the most rolls or portions that the cell gives. */
  param: number,
  reserved: number,
  rewards: [item_id: number, count: number][],
]

export const TreasureWord = {
  FreeTitle: '-1',
  GetRoll: '-2',
  LeftToday: '-3',
  Renewed: '-4',
  Count: '-5',
  Free: '-6',
  NoneLeft: '-7',
  FreeRolls: '-9',
  Records: '-10',
  Walking: '-11',
} as const
