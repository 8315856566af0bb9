import { centred, drawing, gold, gradient, mix, path, plaque, qualities, soft } from '../kit/draw'
import type { Pictures } from '../kit/recipe'
import { titles } from '../titles/titles'

/** As many tiers as a handbook may have. */
const TIERS = 24

/** Plates behind the names of role titles, and at their left end the crests with the handbook's tier. */
const pictures: Pictures = {}
for (const [quality, { frame }] of qualities.entries()) {
  const colors: [string, string] = [mix(frame, '#ffffff', 0.12), mix(frame, '#2a0a30', 0.3)]
  pictures[`role_title_res/quality${quality}.png`] = plaque(152, 31, colors, 13)
}
for (let level = 0; level <= TIERS; level++) {
  const { frame } = qualities[titles[(level - 1) % titles.length]?.quality ?? 0]!
  const edge = mix(frame, '#3a1c08', 0.6)
  pictures[`role_title_res/${level}.png`] = drawing(
    48,
    48,
    path('M24,2 L42,9 C43,26 38,38 24,46 C10,38 5,26 6,9Z', edge),
    path('M24,4 L40,10.5 C41,25 36,36 24,43.5 C12,36 7,25 8,10.5Z', gradient(gold), soft(1.6, { light: 0.8 })),
    path('M24,8 L36.5,13 C37,24 33,33 24,39 C15,33 11,24 11.5,13Z', gradient([frame, edge])),
    centred(String(level), 24, 22, { font: 'digits', size: 21, fill: '#ffffff', outline: edge, stroke: 4 }),
  )
}
export default pictures
