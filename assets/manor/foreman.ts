/*
 * Draws one large figure of a worker by layering clothes, arms and hands, then setting the `face`
 * from the figures on top. It runs once, when the module loads.
 */
import { box, contour, dot, drawing, flipped, gradient, group, line, path, place, soft } from '../kit/draw'
import { face, skin } from './figures'

const SHIRT = gradient(['#fffdf2', '#ecd5a8'])
const DENIM = gradient(['#7cc8ff', '#2f72c4'])
/**
 * Shared by shirt, trousers, sleeves and scarf, so that their shading matches.
 */
const cloth = soft(3, { light: 0.45, dark: 0.35 })

/**
 * The hand at its lower end is painted later and covers the cuff.
 */
const sleeve = path('M64,226 C30,236 18,276 20,330 L58,336 C62,300 70,282 84,268Z', SHIRT, cloth)
/**
 * Drawn for one side only. Mirrored in the width of 300, its x from 92 to 124 becomes 176 to 208.
 */
const strap = path('M92,212 L112,206 L124,290 H100Z', DENIM, cloth) + dot(112, 286, 7, '#ffdb66', soft(1))

/** The worker who explains the manor, from his hat to his waist. */
export const foreman = drawing(
  300,
  400,
  group(
    contour(),
    path('M64,230 C92,170 208,170 236,230 C244,290 242,350 238,400 H60 C56,350 54,290 64,230Z', SHIRT, cloth),
    path('M84,282 H216 C228,320 236,360 238,400 H62 C64,360 72,320 84,282Z', DENIM, cloth),
    strap,
    flipped(300, strap),
    box(116, 316, 68, 46, 10, '#2f72c4', 'stroke="#d6eaff" stroke-width="2.4" stroke-dasharray="7 5"'),
    sleeve,
    path('M104,192 H196 L188,228 L160,236 L152,262 L136,236 L112,228Z', gradient(['#f77a5c', '#c43a2a']), cloth),
    dot(40, 342, 20, skin, soft(2)),
    // The other hand waves.
    path('M222,262 C262,250 284,204 288,152 L254,144 C250,178 236,200 206,204Z', SHIRT, cloth),
    dot(272, 128, 22, skin, soft(2)),
    line('M262,110 l-4,-12 M273,107 v-13 M284,112 l7,-11', '#f6bd8a', 8),
  ),
  place(face(0, 0.4), 30, -6, 4),
)
