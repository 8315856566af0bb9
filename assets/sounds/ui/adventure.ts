import { drum, marimba } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** Off to an adventure. */
export default {
  beats: 0.7,
  peak: 0.28,
  room: 0.25,
  notes: [
    ...play(marimba, 'C5 G5 E5 C6', { step: 0.07, volume: 0.6 }),
    ...play(drum, 'C3', { step: 0.1, volume: 0.5 }),
  ],
} satisfies Sound
