import { drum, musicBox, pop } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** The lid flies open and something glitters. */
export default {
  beats: 1.3,
  peak: 0.45,
  room: 0.35,
  notes: [
    ...play(pop, 'E5', { step: 0.1, volume: 0.8 }),
    ...play(drum, 'C3', { step: 0.15, volume: 0.35 }),
    ...play(musicBox, 'G5 C6 E6 G6 C7', { at: 0.06, step: 0.055, volume: 0.3, side: 0.2 }),
    ...play(musicBox, 'E6 - G6', { at: 0.42, step: 0.07, volume: 0.1, side: -0.4 }),
  ],
} satisfies Sound
