import { marimba, rush } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** It got away; next time. */
export default {
  beats: 1,
  peak: 0.35,
  room: 0.2,
  notes: [
    ...play(rush, 'C7', { step: 0.18, volume: 0.2 }),
    ...play(marimba, 'G4 E4 C4:2', { at: 0.12, step: 0.13, volume: 0.5 }),
  ],
} satisfies Sound
