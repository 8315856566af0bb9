/*
 * Builds a prey rig for each species; its subtype picks the size and must be 0 to 4.
 */
import { rigOf, species } from '../../../hunting/animals'
import { prey } from '../../../kit/figures/prey'

/** By the animal's type. */
const SIZES = [116, 152, 190, 128, 96]

export default Object.fromEntries(
  species.map(({ id, picture, hue, subtype }) => [`${rigOf(id)}_01`, prey(picture, SIZES[subtype]!, hue)]),
)
