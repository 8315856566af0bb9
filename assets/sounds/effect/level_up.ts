/*
 * A rising marimba run; the horn chord enters with its last note at 0.36, and the bells follow at
 * 0.42.
 */
import { bell, horn, marimba } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

export default {
  beats: 2.4,
  peak: 0.45,
  room: 0.4,
  notes: [
    ...play(marimba, 'C5 E5 G5 C6 E6:2', { step: 0.09, volume: 0.6 }),
    ...play(horn, 'C4+E4+G4', { at: 0.36, step: 0.9, volume: 0.12 }),
    ...play(bell, 'G6 C7 E7', { at: 0.42, step: 0.1, volume: 0.1, side: 0.3 }),
  ],
} satisfies Sound
