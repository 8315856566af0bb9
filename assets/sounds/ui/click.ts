import { marimba } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** The sound of nearly every button: barely there, or it would tire. */
export default {
  beats: 0.12,
  peak: 0.22,
  notes: play(marimba, 'G5', { step: 0.03 }),
} satisfies Sound
