/** Places on the trading floor that its scene and its pictures share. */
export const COUNTER_TOP = 446
export const NEAR_EDGE = 1324
/** The opening in the counter that holds the goods. */
export const VAULT = { x: 80, y: 534, width: 590, height: 438 }
export const DOOR = { shut: 18, width: VAULT.width / 2 }
