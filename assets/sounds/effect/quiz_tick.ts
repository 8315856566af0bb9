import { woodBlock } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** One of the last seconds of a question. */
export default { beats: 0.25, peak: 0.3, notes: play(woodBlock, 'A5', { step: 0.1 }) } satisfies Sound
