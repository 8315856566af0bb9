import { MoneyID } from '../../../src/declarations/money'
import type { Role } from '../../role'
import type { Pack } from './charges'
import { type Good, give, showRewards, sumsOf } from './goods'

/** An offer lists all that the player gets; of its shells, the payment has credited some already. */
export const lessCredited = (goods: readonly Good[], { gems }: Pick<Pack, 'gems'>): Good[] =>
  goods.map(([id, num]) => [id, id === MoneyID.Gold ? num - gems : num])

/** Hands over what an offer lists, claimed or bought with a package, and shows it in a window. */
export function handOver(role: Role, goods: readonly Good[], reason: string, pack?: Pick<Pack, 'gems'>): void {
  const sums = [...sumsOf(goods)]
  give(role, pack ? lessCredited(sums, pack) : sums, reason, false)
  showRewards(role, goods)
}

/** The plans of offers that follow each other in a table. */
export const plansFrom = (first: number, offers: readonly unknown[]): number[] =>
  offers.map((_, place) => first + place)

/** The values of an array of fixed size in a message. */
export const padded = (values: readonly number[], size: number): number[] =>
  Array.from({ length: size }, (_, place) => values[place] ?? 0)
