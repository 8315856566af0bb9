import { recolor, sets } from '../../kit/draw'
import type { Pictures } from '../../kit/recipe'
import armors from './armor'
import helmets from './helmet'
import shields from './shield'
import weapons from './weapon'

const parts: Record<string, Pictures> = { weapon: weapons, shield: shields, helmet: helmets, armor: armors }

/** Looks whose icons come from the dyed sets: the first look in the same dyes. The plain set has the last number. */
const pictures: Pictures = {}
for (const [part, looks] of Object.entries(parts)) {
  const folder = `res/spine/model/change/${part}`
  const first = looks[`${folder}/1.png`]
  if (!first || typeof first === 'function') throw new Error(`${folder} has no first look`)
  for (const look of [9, 10, 11, 12]) pictures[`${folder}/${look}.png`] = recolor(first, sets[look % sets.length]!)
}
export default pictures
