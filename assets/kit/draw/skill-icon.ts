import type { Drawing } from '../recipe'
import { gradient } from './defs'
import { box, drawing, place } from './drawing'
import { glyph } from './icons'

/** A skill's sign on its color, in a rim of gold. */
export const skillIcon = (sign: string, color: string): Drawing =>
  drawing(
    80,
    80,
    box(0, 0, 80, 80, 20, '#4e2a12'),
    box(3, 3, 74, 73, 17, gradient(['#fff6c8', '#f0a52e'])),
    box(7, 7, 66, 65, 14, gradient([color, '#3a2030'])),
    place(glyph(sign, '#2a1018', 54), 13, 14.5),
    place(glyph(sign, '#fffbea', 54), 13, 12.5),
  )
