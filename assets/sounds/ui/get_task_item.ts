import { kalimba, musicBox } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** A task is done and paid. */
export default {
  beats: 1.4,
  peak: 0.38,
  room: 0.35,
  notes: [
    ...play(kalimba, 'G5 C6 E6:2', { step: 0.1, volume: 0.6 }),
    ...play(musicBox, 'G6 C7', { at: 0.3, step: 0.07, volume: 0.25, side: 0.3 }),
  ],
} satisfies Sound
