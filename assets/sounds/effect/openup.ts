import { drum, rush, woodBlock } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** The chest shakes, faster and faster. It is cut off when the lid flies open. */
export default {
  beats: 1.6,
  peak: 0.35,
  room: 0.15,
  notes: [
    ...play(woodBlock, 'E4 G4 E4 G4 F4 A4 F4 A4 G4 B4 G4 B4 A4 C5 A4 C5 B4 D5 B4 D5', { step: 0.075, volume: 0.5 }),
    ...play(drum, 'C3 - C3 - D3 - D3 - E3 - E3 - F3 -', { step: 0.1, volume: 0.35 }),
    ...play(rush, 'A5', { step: 1.4, volume: 0.1 }),
  ],
} satisfies Sound
