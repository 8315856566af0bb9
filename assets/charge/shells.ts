/*
 * Derives the shell packages and their extra shells from one table of prices. shellPacks carries
 * the extra; the packages themselves keep the extra_add of 0 that pack sets.
 */
import { say } from '../kit/recipe'
import { type Packages, pack, RATIO } from './pack'

const rows: [charge_id: number, price: number, extra_percent: number][] = [
  [1, 6, 0],
  [2, 30, 5],
  [11, 68, 10],
  [3, 128, 15],
  [4, 328, 20],
  [5, 648, 25],
]

/**
 * For the row of 68 this gives 680 shells and 680 * 10 / 100 = 68 extra.
 */
export const shellPacks = rows.map(([charge_id, price, percent]) => {
  const shells = price * RATIO
  return { charge_id, price, shells, extra: (shells * percent) / 100 }
})

/**
 * The key is the position in rows, not the charge_id: the pack of 68 has key 2 and charge_id 11.
 */
const packages: Packages = Object.fromEntries(
  shellPacks.map(({ charge_id, price, shells }, key) => [
    key,
    pack(charge_id, 0, say(`${shells}贝壳`, `${shells}貝殼`, `${shells} Shells`), price),
  ]),
)
export default packages
