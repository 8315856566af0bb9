/*
 * Draws the hair of figures in five styles for men and five for women, and fills a record from
 * picture path to drawing. A style names its outlines by key, and the loop at the end turns those
 * keys into paths of one colour. The result is split over two pictures: the back of the hair, with
 * the bow, goes to the hair folder, and the front goes to the helmet folder. Both pass through the
 * same placing function, so the halves meet when they are laid on one neck point.
 */
import { contour, soft } from '../../kit/draw/defs'
import { drawing, group, line, path } from '../../kit/draw/drawing'
import { lit, pale } from '../../kit/figures/tones'
import type { Pictures } from '../../kit/recipe'

/** Everything worn on the head has the neck at (110, 200) of its canvas. */
const worn = (...parts: string[]) =>
  drawing(240, 220, group('transform="translate(110 200)"', group(contour(1, { dark: 0.4 }), ...parts)))

const bevel = soft(3, { dark: 0.4, light: 0.45 })
const shine = (d: string, color: string) => line(d, pale(color, 0.65), 7, 'opacity=".6"')

/**
 * The shapes tail, bun and twin reach out on the right, past x 90, and are mere additions: the
 * styles below pair each of them with smooth, which forms the mass of the hair.
 */
const backs = {
  short:
    'M-60,-78 C-68,-40 -60,-14 -44,-6 C-10,4 44,4 64,-14 C82,-22 80,-40 74,-52 C84,-60 82,-76 74,-84 C60,-118 8,-130 -30,-114 C-50,-106 -58,-94 -60,-78Z',
  wild: 'M-60,-84 C-72,-60 -74,-34 -62,-8 C-52,-14 -48,-10 -42,2 C-30,-8 -20,-4 -12,4 C2,-6 20,-4 30,4 C40,-6 52,-4 64,4 C66,-10 74,-14 88,-12 C80,-26 84,-38 94,-46 C82,-54 82,-66 88,-78 C60,-118 8,-130 -30,-114 C-50,-106 -56,-96 -60,-84Z',
  smooth: 'M-58,-84 C-66,-20 -52,6 -34,9 C10,16 52,14 62,-8 C72,-40 66,-90 50,-104 C10,-126 -44,-120 -58,-84Z',
  tail: 'M58,-84 C96,-92 112,-58 104,-22 C98,2 78,17 60,11 C76,0 70,-22 52,-40Z',
  bun: 'M44,-116 C50,-150 92,-148 94,-116 C94,-92 64,-82 50,-98Z',
  twin: 'M52,-78 C92,-84 108,-48 94,4 C88,14 78,12 76,3 C62,5 56,-20 56,-44Z',
}
const fronts = {
  tousled:
    'M-66,-50 C-76,-72 -72,-96 -58,-106 C-62,-118 -54,-126 -44,-124 C-34,-140 -8,-146 8,-136 C22,-150 40,-142 42,-130 C62,-126 74,-106 70,-88 C80,-78 78,-58 68,-42 C66,-34 60,-28 55,-28 C58,-46 54,-62 44,-74 C40,-64 30,-60 22,-62 C26,-68 26,-76 22,-84 C8,-66 -16,-62 -34,-66 C-28,-72 -26,-78 -28,-86 C-42,-78 -54,-68 -58,-44 C-62,-42 -65,-46 -66,-50Z',
  spiky:
    'M-66,-50 C-74,-70 -74,-92 -64,-106 L-82,-116 C-70,-122 -60,-126 -50,-124 L-56,-146 C-40,-144 -26,-140 -18,-136 L-8,-160 C8,-152 18,-144 22,-138 L46,-154 C50,-140 52,-130 52,-122 L82,-122 C76,-108 74,-98 72,-88 C80,-72 76,-52 66,-40 C64,-32 60,-28 55,-28 C58,-46 54,-62 46,-76 L34,-58 L18,-82 L2,-60 L-16,-84 L-32,-62 L-42,-80 C-52,-70 -56,-58 -58,-44 C-62,-42 -65,-46 -66,-50Z',
  fringe:
    'M-64,-52 C-74,-104 -36,-134 6,-132 C50,-130 76,-100 66,-46 C62,-34 58,-30 54,-30 C56,-52 50,-74 34,-84 C10,-74 -22,-74 -42,-86 C-52,-76 -56,-64 -56,-42 C-60,-42 -63,-46 -64,-52Z',
  parted:
    'M-66,-44 C-76,-104 -36,-136 6,-134 C52,-132 78,-100 68,-36 C64,-24 58,-22 54,-26 C60,-54 46,-82 2,-104 C-22,-92 -48,-76 -54,-30 C-58,-28 -64,-34 -66,-44Z',
}
/**
 * Taking the names from the shapes makes a misspelt key in a style a type error.
 */
type Back = keyof typeof backs
/**
 * Entries of backs are painted from first to last, so a later one covers the roots of an earlier
 * one.
 */
type Style = { color: string; backs: Back[]; front: keyof typeof fronts; bow?: string }

const bow = (color: string) =>
  path(
    'M60,-82 C40,-104 30,-84 36,-74 C30,-62 44,-50 60,-74 C80,-52 92,-66 86,-78 C92,-92 78,-104 60,-82Z',
    lit(color),
    soft(2),
  )

/**
 * The position in the list becomes the first number of the file name, so the third style here ends
 * up as 2_0.png. Inserting or reordering styles renames pictures.
 */
const men: Style[] = [
  { color: '#f08a2c', backs: ['short'], front: 'tousled' },
  { color: '#5b3fbf', backs: ['short'], front: 'tousled' },
  { color: '#6b4630', backs: ['wild'], front: 'spiky' },
  { color: '#f2c443', backs: ['wild'], front: 'spiky' },
  { color: '#cfd8e6', backs: ['short'], front: 'tousled' },
]
const women: Style[] = [
  { color: '#7a4a2a', backs: ['tail', 'smooth'], front: 'fringe' },
  { color: '#e86fa4', backs: ['bun', 'smooth'], front: 'fringe', bow: '#ffd04e' },
  { color: '#f0b53a', backs: ['twin', 'smooth'], front: 'parted', bow: '#ef5a4c' },
  { color: '#3f5fc4', backs: ['tail', 'smooth'], front: 'parted' },
  { color: '#d9553a', backs: ['twin', 'smooth'], front: 'fringe', bow: '#58bd3a' },
]

const pictures: Pictures = {}
// The index is 0 for men and 1 for women and becomes the second number of the file name: the style
// with the bun is 1_1.png in both folders.
for (const [sex, styles] of [men, women].entries()) {
  for (const [id, { color, backs: parts, front, bow: ribbon }] of styles.entries()) {
    // Shared by back and front, so that the two pictures do not differ in tone.
    const fill = lit(color)
    pictures[`res/spine/model/change/hair/${id}_${sex}.png`] = worn(
      ...parts.map(part => path(backs[part], fill, bevel)),
      ribbon ? bow(ribbon) : '',
    )
    // Without a helmet the helmet's slot shows the front of the hair.
    pictures[`res/spine/model/change/helmet/${id}_${sex}.png`] = worn(
      path(fronts[front], fill, soft(3, { dark: 0.35, light: 0.55 })),
      shine('M-34,-118 C-14,-128 14,-126 30,-116', color),
    )
  }
}
export default pictures
