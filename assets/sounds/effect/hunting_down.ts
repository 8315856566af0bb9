import { drum, pop, rush } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** The bait lands in the grass. */
export default {
  beats: 0.6,
  peak: 0.35,
  room: 0.15,
  notes: [
    ...play(rush, 'C7', { step: 0.1, volume: 0.2 }),
    ...play(pop, 'G4', { at: 0.14, step: 0.1, volume: 0.5 }),
    ...play(drum, 'C3', { at: 0.15, step: 0.12, volume: 0.5 }),
  ],
} satisfies Sound
