import { kalimba } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** Shops and events. */
export default {
  beats: 0.6,
  peak: 0.24,
  room: 0.25,
  notes: play(kalimba, 'G5 B5 D6', { step: 0.06 }),
} satisfies Sound
