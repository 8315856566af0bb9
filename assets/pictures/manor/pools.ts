/*
 * Draws the treasure pools: a heap of shells, a glow, two button plates and a vessel in three
 * metals. Each vessel is made as a separate head and body, and the same two drawings are then
 * fitted together into a small picture. The position of a metal in its table becomes the number in
 * the file names.
 */
import {
  box,
  contour,
  dot,
  drawing,
  fitted,
  fluent,
  glowing,
  gradient,
  group,
  line,
  oval,
  path,
  soft,
  sparkle,
} from '../../kit/draw'
import type { Pictures } from '../../kit/recipe'

const FOLDER = 'res/icon/manor_treasurepool'
/** Stone, silver and gold: light, base, shade, and the jewels. */
const metals = [
  ['#ddd6c6', '#aaa08c', '#6f6656', '#58bd3a'],
  ['#ffffff', '#c3d2e2', '#6f84a0', '#2f93ee'],
  ['#fff6c8', '#ffcf4e', '#b8681a', '#df3030'],
] as const

const shell = fluent('spiral-shell')
/**
 * Centres the shells on x 130, 46 apart: two of them stand at 107 and 153. The remainder of 4
 * gives turns of -40, -15, 10 or 35 degrees, which look random but come out the same on every run.
 */
const row = (count: number, y: number) =>
  Array.from({ length: count }, (_, i) =>
    group(
      `transform="translate(${130 + 46 * (i - (count - 1) / 2)} ${y}) rotate(${((i * 5 + count) % 4) * 25 - 40})"`,
      fitted(shell, 66, 0, 0),
    ),
  )

/**
 * The rim is a full box with a smaller one on top, so 5 of it stays visible all around. The face
 * colours go to the gradient in the given order.
 */
const plate = (rim: string, ...face: string[]) =>
  drawing(150, 124, box(0, 0, 150, 124, 20, rim, soft(1.6)), box(5, 5, 140, 114, 16, gradient(face)))

const pictures: Pictures = {
  [`${FOLDER}/shells.png`]: drawing(
    260,
    140,
    ...row(2, 36),
    ...row(3, 58),
    ...row(4, 80),
    ...row(5, 104),
    sparkle(70, 40, 10),
    sparkle(196, 52, 8),
  ),
  [`${FOLDER}/light.png`]: drawing(500, 380, glowing(250, 190, 190, '#ffd766', 0.9)),
  [`${FOLDER}/button1.png`]: plate('#cfa768', '#fbf0d6', '#ecd5a8'),
  [`${FOLDER}/button2.png`]: plate('#f0a52e', '#fffbe0', '#ffe08a'),
}
// Reordering the table would swap the pictures behind the numbers 0 to 2.
for (const [pool, [light, base, shade, jewel]] of metals.entries()) {
  const metal = gradient([light, base, shade])
  const lit = soft(3, { light: 0.6 })
  const head = drawing(
    340,
    80,
    group(contour(), oval(170, 40, 160, 34, gradient([light, base]), lit)),
    oval(170, 42, 142, 24, gradient([shade, '#3d2c1c'])),
  )
  // Painted from back to front: ground shadow, foot, stem, bowl, then highlights and jewels. The
  // jewels follow the curve of the bowl, since the square of i lifts the outer ones: y is 84 in
  // the middle, 79 beside it and 64 at the ends.
  const body = drawing(
    340,
    230,
    oval(170, 210, 128, 16, '#3a1a0844'),
    group(
      contour(),
      box(72, 184, 196, 28, 12, metal, lit),
      path('M132,128 H208 C204,160 220,176 240,188 H100 C120,176 136,160 132,128Z', metal, lit),
      path('M10,12 C20,50 320,50 330,12 C334,104 262,146 170,146 C78,146 6,104 10,12Z', metal, lit),
    ),
    line('M16,20 C40,54 300,54 324,20', light, 11),
    line('M34,84 C90,124 250,124 306,84', shade, 3, 'opacity=".5"'),
    ...[-2, -1, 0, 1, 2].map(i =>
      dot(170 + 56 * i, 84 - 5 * i * i, i ? 9 : 15, jewel, `stroke="${light}" stroke-width="3" ${soft(1.6)}`),
    ),
  )
  pictures[`${FOLDER}/head${pool}.png`] = head
  pictures[`${FOLDER}/body${pool}.png`] = body
  // The body comes second and so covers the lower part of the head where the two overlap.
  pictures[`${FOLDER}/small${pool}.png`] = drawing(104, 80, fitted(head, 104, 52, 14), fitted(body, 104, 52, 45))
}
export default pictures
