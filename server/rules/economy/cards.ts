import { CardType, MONTH_CARD_DAYS } from '../../../src/declarations/features/welfare'
import { dayOf } from '../../calendar'
import { now } from '../../clock'
import { perRole, type Role } from '../../role'

/** By `CardType`; 0: never bought. */
export const cards = perRole('cards', () => ({ boughtAt: [0, 0] }))

/** The day of the purchase is the first of the month card's days. */
export function hasCard(role: Role, type: CardType): boolean {
  const boughtAt = cards(role).boughtAt[type]
  return !!boughtAt && (type === CardType.CT_FOREVER || dayOf(now()) - dayOf(boughtAt) < MONTH_CARD_DAYS)
}

export const hasMonthCard = (role: Role): boolean => hasCard(role, CardType.CT_MONTH)
