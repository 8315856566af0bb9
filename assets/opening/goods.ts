import type { Reward } from '../offers/goods'

/** Pays for a draw of the rank race. */
export const LAUREL_TICKET = 4401
/** What a ticket is bought back for when the last race is over. */
export const SHELLS_A_TICKET = 10
/** The money of the weekend's exchange. */
export const PICNIC_BASKET = 4402

export const laurelTickets = (num: number): Reward => [LAUREL_TICKET, num]
export const baskets = (num: number): Reward => [PICNIC_BASKET, num]
