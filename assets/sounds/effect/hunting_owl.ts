import { flute } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** An owl. */
export default { beats: 2, peak: 0.12, room: 0.3, notes: play(flute, 'G4 - - G4 E4', { step: 0.22 }) } satisfies Sound
