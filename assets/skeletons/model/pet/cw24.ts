/*
 * Describes the phoenix to critter, mirrored and without separate parts.
 */
import { critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'phoenix-bird',
  size: 255,
  foot: [16, 31],
  mirrored: true,
  lying: { turn: 88, height: 90 },
})
