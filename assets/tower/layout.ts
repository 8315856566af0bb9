/** The upper edges of the five storeys on show, the lowest first. */
export const STOREY_TOPS = [760, 526, 286, 46, -194]
export const STOREY = { x: 85, width: 580, height: 240 }
/** Within a storey: the middle of its door, and where feet stand. */
export const DOOR_X = 200
export const FLOOR_Y = 212

/** The carried relics in the equipment view. */
export const SLOTS = { x: 54, y: 96, columns: 4, stepX: 130, stepY: 116 }

/** Where the clouds begin that hide the tower's foot. */
export const BANK_Y = 1070
