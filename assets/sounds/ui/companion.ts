import { kalimba, pop } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** Wings, mounts and the like. */
export default {
  beats: 0.6,
  peak: 0.24,
  room: 0.25,
  notes: [
    ...play(pop, 'A4', { step: 0.05, volume: 0.4 }),
    ...play(kalimba, 'E5 G5 C6', { at: 0.03, step: 0.05, volume: 0.6 }),
  ],
} satisfies Sound
