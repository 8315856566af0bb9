import { bell, kalimba } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** Something new can be done. */
export default {
  beats: 1.8,
  peak: 0.38,
  room: 0.4,
  notes: [
    ...play(kalimba, 'C5 F5 A5 C6:3', { step: 0.12, volume: 0.6 }),
    ...play(bell, 'F6+A6', { at: 0.4, step: 0.3, volume: 0.1, side: -0.3 }),
  ],
} satisfies Sound
