import { kalimba } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** A friendly word of advice. */
export default {
  beats: 1,
  peak: 0.3,
  room: 0.3,
  notes: play(kalimba, 'A5 E6:2', { step: 0.13 }),
} satisfies Sound
