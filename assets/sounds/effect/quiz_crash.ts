import { drum, pop } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** The boulder bowls a runner over. */
export default {
  beats: 0.45,
  peak: 0.35,
  notes: [...play(drum, 'G2', { step: 0.15 }), ...play(pop, 'G5 D5', { at: 0.04, step: 0.06 })],
} satisfies Sound
