import type { Drawing, Pictures } from '../kit/recipe'
import helmets from '../pictures/model/helmet'
import monsters from '../pictures/model/monsters'

const worn: Pictures = { ...helmets, ...monsters }

/** The head of a kind of monster, 240 x 220, by the number of the pictures that dress it. */
export const headOf = (body: number) => worn[`res/spine/model/change/helmet/${body}.png`] as Drawing
