/*
 * Draws the two chat bubbles from a single outline, plus the picture for a quiet chat.
 */
import { drawing, flipped, fluent, gradient, group, path } from '../kit/draw'
import type { Pictures } from '../kit/recipe'

/** Its tail is at the upper left, within the corner that never stretches. */
const outline = 'M30,3 H82 Q98,3 98,19 V56 Q98,72 82,72 H30 Q14,72 14,56 V40 L3,24 Q2,21 6,21 L14,21 V19 Q14,3 30,3Z'

/**
 * The same shape is painted 3 lower first, so its foot colour shows as a thick lower edge. With
 * the stroke it ends at 76, just inside the height of 77.
 */
const bubble = (fill: string[], edge: string, foot: string) =>
  group(
    'transform="translate(0 3)"',
    path(outline, foot, `stroke="${foot}" stroke-width="2" stroke-linejoin="round"`),
  ) + path(outline, gradient(fill), `stroke="${edge}" stroke-width="2" stroke-linejoin="round"`)

/**
 * Mirroring across the full width of 100 moves the tail to the upper right for one's own messages.
 */
const pictures: Pictures = {
  'chat/bubble_other.png': drawing(100, 77, bubble(['#fffdf5', '#fff6e0'], '#d3ad72', '#c79c5c')),
  'chat/bubble_own.png': drawing(100, 77, flipped(100, bubble(['#e9fbc4', '#d3f29b'], '#8dbb4a', '#74a338'))),
  'chat/quiet.png': fluent('speech-balloon', { size: 160 }),
}
export default pictures
