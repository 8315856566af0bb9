/*
 * Names the pictures of a treasure game played with a die: prizes, factors, extra rolls, a gift, a
 * digging spot and a few icons. `marked` letters a piece of art, and `lucky`, `rolls` and `gift`
 * build on it. Several drawings are filed under both a `t` and an `i` name.
 */
import {
  centred,
  contour,
  drawing,
  fitted,
  fluent,
  glowing,
  gradient,
  group,
  line,
  medalIcon,
  path,
  place,
  plus,
  soft,
  sparkle,
  stack,
  sunburst,
} from '../../kit/draw'
import { type Drawing, type Pictures, say } from '../../kit/recipe'
import { die, recordsMedal } from '../../totems/art'
import { prizes } from '../../totems/drops'
import { prizeArt } from '../../totems/prize-art'

/**
 * The mark is drawn last so that it stays readable. `y` is left to the caller because shapes
 * differ: 50 on the star, 56 on the clover and the gift.
 */
const marked = (art: Drawing, mark: string, size: number, y: number) =>
  drawing(
    86,
    86,
    fitted(art, 84, 43, 43),
    centred(mark, 43, y, { font: 'digits', size, fill: '#ffffff', outline: '#7a3208', stroke: 8 }),
  )

/**
 * The factor sets both text and hue: 2 gives `×2` with hue 0, and 3 gives `×3` with hue 300.
 */
const lucky = (factor: number) => marked(fluent('star', { hue: factor === 2 ? 0 : 300 }), `×${factor}`, 40, 50)
/**
 * Takes the finished text, so it serves `+1` to `+3` as well as `+?`.
 */
const rolls = (mark: string) => marked(fluent('four-leaf-clover'), mark, 40, 56)
const gift = marked(fluent('wrapped-gift', { hue: 200 }), '?', 46, 56)
/** A spade in a heap of sand, and the cross that marks the spot. */
const dig = drawing(
  86,
  86,
  group(
    contour(),
    line('M58,50 L70,12 M62,9 L78,14', '#955628', 7),
    path('M48,36 L72,43 L66,64 L44,58Z', gradient(['#eef3f6', '#8e9aa6']), soft(1.2)),
    path('M5,72 C14,36 56,34 80,72 C60,82 24,82 5,72Z', gradient(['#f0bd62', '#c07f2e']), soft(2)),
  ),
  line('M27,54 L49,71 M49,54 L27,71', '#d8302a', 7),
)

/**
 * The nested lists multiply: factors 2 and 3 with `t` and `i` give four files, from `t_1_2` to
 * `i_1_3`.
 */
export default {
  ...Object.fromEntries([
    ...prizes.map(item_id => [`treasure/t_0_${item_id}.png`, prizeArt(item_id)]),
    ...[2, 3].flatMap(factor => ['t', 'i'].map(use => [`treasure/${use}_1_${factor}.png`, lucky(factor)])),
    ...[1, 2, 3].map(count => [`treasure/i_2_${count}.png`, rolls(`+${count}`)]),
  ]),
  'treasure/t_2.png': rolls('+?'),
  'treasure/t_3.png': gift,
  'treasure/i_3.png': gift,
  'treasure/t_4.png': dig,
  'treasure/i_4.png': dig,
  'treasure/lucky.png': drawing(
    108,
    108,
    glowing(54, 54, 54, '#ffd23e', 1),
    sunburst(54, 54, 54),
    sparkle(88, 26, 11),
    sparkle(20, 40, 7),
  ),
  'treasure/die.png': die(5),
  'treasure/records.png': recordsMedal,
  'treasure/more.png': medalIcon(stack(fluent('game-die'), place(plus(36), 48, 40)), say('次数', '次數', 'Rolls')),
} as Pictures
