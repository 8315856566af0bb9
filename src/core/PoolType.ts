/** Types of object pools; the battle pools count on from PT_BATTLE_START. */
export enum PoolType {
  PT_GRID = 0,
  PT_DAMAGE_WORD = 1,
  PT_SYS_INFO = 2,
  PT_SKILL_NAME_WORD = 3,
  PT_UI_CACHE = 4,
  PT_ATTR_CHANGE = 5,
  PT_EXP_WORD = 6,
  PT_GRID1 = 7,
  PT_GRID2 = 8,
  PT_GRID3 = 9,
  PT_GRID4 = 10,
  PT_EXP_DROP_WORD = 11,
  PT_COIN_DROP_WORD = 12,
  PT_HUNTING_DROP_WORD = 13,
  PT_INJECTSOUL_DROP_WORD = 14,
  PT_GRID_EQUIP = 15,
  PT_GRID_GEMSTONE = 16,
  PT_BATTLE_START = 17,
  Blood = 17,
  BallisticImage = 18,
  StatusImage = 19,
  PT_Battle_END = 37,
  PT_COUNT = 38,
}

/** Objects to keep, idle objects that make the pool shrink, seconds between two checks. */
export type PoolConfig = readonly [retain: number, shrink: number, period: number]

/** By pool type; the battle pools have no entry and keep nothing. */
export const _PoolConfig: readonly PoolConfig[] = [
  [10, 30, 120],
  [2, 20, 1000],
  [1, 10, 1000],
  [1, 10, 1000],
  [10, 30, 100],
  [1, 20, 1000],
  [1, 100, 1000],
  [10, 30, 120],
  [5, 30, 120],
  [5, 30, 120],
  [1, 20, 120],
  [5, 10, 1000],
  [5, 10, 1000],
  [5, 10, 1000],
  [5, 10, 1000],
  [12, 24, 120],
  [12, 24, 120],
]

/** On the mini-game hosts, where memory is short. */
export const _PoolConfig_2: readonly PoolConfig[] = _PoolConfig.map((entry, type) => {
  if (type === PoolType.PT_UI_CACHE) return [20, 10, 100]
  if (type === PoolType.PT_ATTR_CHANGE || type === PoolType.PT_EXP_WORD) return [1, 10, 1000]
  return entry
})
