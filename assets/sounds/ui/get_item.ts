import { musicBox, pop } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** New things in the bag. */
export default {
  beats: 1.2,
  peak: 0.35,
  room: 0.35,
  notes: [
    ...play(pop, 'C5', { step: 0.05, volume: 0.4 }),
    ...play(musicBox, 'C6 E6 G6 C7', { at: 0.03, step: 0.06, volume: 0.5 }),
  ],
} satisfies Sound
