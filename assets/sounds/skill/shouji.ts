import { drum, shaker } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** A blow that lands. It is heard many times a minute, so it is short and round. */
export default {
  beats: 0.28,
  peak: 0.34,
  notes: [...play(drum, 'F2', { step: 0.09, volume: 0.8 }), ...play(shaker, 'C7', { step: 0.02, volume: 0.35 })],
} satisfies Sound
