import { pop, shaker } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** Three contented bites. */
export default {
  beats: 0.9,
  peak: 0.32,
  room: 0.1,
  notes: [
    ...play(shaker, 'A7 - F7 - G7', { step: 0.13, volume: 0.6 }),
    ...play(pop, 'C5 - A4 - B4', { at: 0.03, step: 0.13, volume: 0.45 }),
  ],
} satisfies Sound
