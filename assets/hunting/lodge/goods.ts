/**
 * Pairs an id with an amount; the item ids below fill such pairs.
 */
export type Pair = [id: number, value: number]

export const TOOL_OIL = 3530
export const ORDER_SLIP = 3531
export const ORDER_BOOK = 3532
export const WILD_HEART = 3533
export const [BERRY, APPLE, MELON, CORN, HONEY, CAKE] = [3501, 3502, 3503, 3504, 3505, 3506]
export const HOURGLASS = 3002
