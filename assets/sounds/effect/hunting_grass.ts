import { rush, shaker } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** Something moves in the bushes. */
export default {
  beats: 0.8,
  peak: 0.22,
  room: 0.1,
  notes: [
    ...play(rush, 'F8 - C8', { step: 0.16, volume: 0.5, side: -0.2 }),
    ...play(shaker, 'C9 E9 C9 - D9 C9', { step: 0.07, volume: 0.3, side: 0.2 }),
  ],
} satisfies Sound
