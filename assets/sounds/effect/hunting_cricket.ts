import { pop } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** A cricket. */
export default {
  beats: 1.2,
  peak: 0.12,
  room: 0.3,
  notes: play(pop, 'C8 C8 C8 - - - - C8 C8 C8 - - - - C8 C8 C8', { step: 0.04 }),
} satisfies Sound
