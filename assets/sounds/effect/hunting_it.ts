import { drum, marimba, woodBlock } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** The struggle with the animal, cut off when it is caught. */
export default {
  beats: 2.4,
  peak: 0.35,
  room: 0.15,
  notes: [
    ...play(drum, 'C3 C3 E3 C3 C3 E3 C3 C3 E3 F3 F3 G3 F3 F3 G3 G3', { step: 0.14, volume: 0.5 }),
    ...play(woodBlock, '- A4 - C5 - A4 - C5 - A4 - C5 D5 C5 D5 E5', { step: 0.14, volume: 0.3, side: 0.3 }),
    ...play(marimba, 'C4 - D4 - E4 - F4 - G4 - A4 - B4 - C5', { step: 0.14, volume: 0.25, side: -0.3 }),
  ],
} satisfies Sound
