import type { ManorGood } from '../../src/declarations/features/manor'

export const WOOD = 3014
export const STONE = 3015
export const GRAIN = 3821
/** Stands for a worker among rewards. */
export const WORKER = 3822

/** What carts carry. */
export enum Load {
  Chests = 1,
  Shells = 2,
  Coins = 3,
  Hourglasses = 4,
  Wood = 5,
  Stone = 6,
  Grain = 7,
  Feed = 8,
  Mystery = 10,
}
export const LOADS = Object.values(Load).filter(load => typeof load === 'number')

/** What a mystery crate may hold for each of its levels: saddles, soul fires, horseshoes, hourglasses. */
export const SURPRISES: ManorGood[] = [
  [3012, 3],
  [3008, 1],
  [3013, 1],
  [3002, 4],
]

/** Whatever their strength, the bosses of each quality look like one monster: a goblin, a sandling, a yeti, an imp. */
export const BOSS_LOOKS = [11, 5105, 5107, 5109]
