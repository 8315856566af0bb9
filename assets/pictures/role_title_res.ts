import { dot, drawing, glow, gold, gradient, mix, path, plaque, qualities, soft } from '../kit/draw'
import type { Pictures } from '../kit/recipe'

/** Plates behind the names of role titles, and the crests at their left end. */
const pictures: Pictures = {}
qualities.forEach(({ frame }, quality) => {
  pictures[`role_title_res/quality${quality}.png`] = plaque(
    152,
    31,
    [mix(frame, '#ffffff', 0.12), mix(frame, '#2a0a30', 0.3)],
    13,
  )
  const edge = mix(frame, '#3a1c08', 0.5)
  pictures[`role_title_res/${quality}.png`] = drawing(
    48,
    48,
    path('M24,2 L42,9 C43,26 38,38 24,46 C10,38 5,26 6,9Z', edge),
    path('M24,4 L40,10.5 C41,25 36,36 24,43.5 C12,36 7,25 8,10.5Z', gradient(gold), soft(1.6, { light: 0.8 })),
    dot(24, 23, 11, edge),
    dot(24, 22.5, 9.6, glow(['#ffffff', mix(frame, '#ffffff', 0.15), mix(frame, '#3a1008', 0.25)], [0.4, 0.34, 0.75])),
  )
})
export default pictures
