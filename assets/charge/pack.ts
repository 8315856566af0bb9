import { type ChargePackage, ChargePlanKey } from '../../src/declarations/charge'
import type { Authored, Words } from '../kit/recipe'

export type Packages = Record<string, Authored<ChargePackage>>

/** Shells for one unit of money. */
export const RATIO = 10

export const pack = (charge_id: number, charge_plan: number, name: Words, price: number): Authored<ChargePackage> => ({
  charge_id,
  charge_plan,
  product_name: name,
  product_desc: name,
  diamond_num: price * RATIO,
  rmb_num: price,
  extra_add: 0,
})

/** The package of a plan. It credits its worth in shells beside what the plan brings; at a price of 0 it is free. */
export function plan(charge_plan: number, name: Words, price: number, level = 0): Packages {
  const key = ChargePlanKey(charge_plan, level)
  return { [key]: pack(key, charge_plan, name, price) }
}

/** Plans that follow each other, a price for each; one name for all, or one each. */
export const plans = (first: number, names: Words | Words[], prices: number[]): Packages =>
  Object.assign({}, ...prices.map((price, i) => plan(first + i, Array.isArray(names) ? names[i]! : names, price)))

/** One plan in steps, a price for each level. */
export const steps = (charge_plan: number, name: Words, prices: number[]): Packages =>
  Object.assign({}, ...prices.map((price, level) => plan(charge_plan, name, price, level)))
