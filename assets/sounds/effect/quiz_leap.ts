import { pop } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** A hop to the other road. */
export default { beats: 0.35, peak: 0.35, notes: play(pop, 'C5 G5 C6', { step: 0.06 }) } satisfies Sound
