import { woodBlock } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** A frog in the reeds. */
export default {
  beats: 1.2,
  peak: 0.12,
  room: 0.3,
  notes: play(woodBlock, 'C3 D3 D3 E3 - - - - - - C3 D3 D3 E3', { step: 0.045 }),
} satisfies Sound
