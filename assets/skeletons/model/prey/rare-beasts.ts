/*
 * Builds a prey rig for each rare beast, all with one size, keyed by rig name and _01.
 */
import { rigOf } from '../../../hunting/animals'
import { rareBeasts } from '../../../hunting/lodge/beasts'
import { preyOf } from '../../../kit/figures/prey'
import { rareBeast } from '../../../kit/figures/rare-beast'

const SIZE = 204

export default Object.fromEntries(rareBeasts.map(beast => [`${rigOf(beast.id)}_01`, preyOf(rareBeast(beast, SIZE))]))
