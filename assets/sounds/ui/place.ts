import { drum, marimba } from '../../kit/instruments'
import { play, type Sound } from '../../kit/sound'

/** The places of the world: arena, army, manor. */
export default {
  beats: 0.5,
  peak: 0.26,
  room: 0.2,
  notes: [...play(marimba, 'D5 A5', { step: 0.07, volume: 0.6 }), ...play(drum, 'D3', { step: 0.1, volume: 0.4 })],
} satisfies Sound
