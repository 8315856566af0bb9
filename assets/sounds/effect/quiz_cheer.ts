import { marimba } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** The answer was right. */
export default { beats: 0.9, peak: 0.4, notes: play(marimba, 'C5 E5 G5 C6', { step: 0.08 }) } satisfies Sound
