import { marimba, rush } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** A window opens. */
export default {
  beats: 0.4,
  peak: 0.24,
  room: 0.15,
  notes: [...play(rush, 'A6', { step: 0.06, volume: 0.12 }), ...play(marimba, 'E5 A5', { step: 0.06, volume: 0.6 })],
} satisfies Sound
