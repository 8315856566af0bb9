import { bell, drum } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** A touch of metal and leather. */
export default {
  beats: 0.4,
  peak: 0.22,
  room: 0.15,
  notes: [...play(bell, 'E6', { step: 0.05, volume: 0.25 }), ...play(drum, 'A3', { step: 0.05, volume: 0.5 })],
} satisfies Sound
