import { marimba } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** Three, two, one, go: in step with the numbers on the track. */
export default {
  beats: 6,
  peak: 0.4,
  notes: [...play(marimba, 'G4 G4 G4', { at: 2 }), ...play(marimba, 'G5', { at: 5, step: 0.6 })],
} satisfies Sound
