import { bell, bigDrum, horn, marimba } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** A battle won. */
export default {
  beats: 3,
  peak: 0.45,
  room: 0.4,
  notes: [
    ...play(horn, 'G4:2 G4 C5:3 G4:1 C5:2 E5:6', { step: 0.11, volume: 0.28, held: 0.85 }),
    ...play(horn, 'E4+G4', { at: 0.99, step: 0.66, volume: 0.1 }),
    ...play(marimba, 'C5 E5 G5 C6 E6 G6', { at: 0.99, step: 0.06, volume: 0.25, side: 0.3 }),
    ...play(bell, 'C6+E6', { at: 1.35, step: 0.3, volume: 0.08, side: -0.3 }),
    ...play(bigDrum, 'G2:3 G2:3 G2:3 G2', { step: 0.11, volume: 0.2 }),
  ],
} satisfies Sound
