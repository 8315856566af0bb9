import { horn, marimba } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** A battle lost, told kindly. */
export default {
  beats: 2.2,
  peak: 0.35,
  room: 0.4,
  notes: [
    ...play(marimba, 'E5 D5 C5 A4:3', { step: 0.2, volume: 0.5 }),
    ...play(horn, 'F4 E4:3', { at: 0.4, step: 0.28, volume: 0.12 }),
  ],
} satisfies Sound
