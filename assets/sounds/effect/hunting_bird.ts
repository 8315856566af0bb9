import { pop } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** A small bird, far off. */
export default {
  beats: 1.2,
  peak: 0.12,
  room: 0.3,
  notes: play(pop, 'E7 G7 E7 - - A7 G7 A7 E7', { step: 0.09 }),
} satisfies Sound
