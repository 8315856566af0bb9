import { musicBox } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** A present waits. */
export default {
  beats: 1.5,
  peak: 0.34,
  room: 0.4,
  notes: play(musicBox, 'E6 C6 E6 G6:3', { step: 0.11 }),
} satisfies Sound
