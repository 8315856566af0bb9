import { say } from '../../kit/recipe'
import { card, node, picture, sign, text } from '../../kit/scene'

/** By suit: the outline of its level, the line of its next step, and the line of its steps. */
const color_config = [
  ['#296B26', '#3A8134', '#69B063'],
  ['#444E8D', '#465B74', '#8592A2'],
  ['#A0600D', '#745246', '#B89069'],
] as const

const suit = ([stroke, next, every]: (typeof color_config)[number], i: number) =>
  card(
    { y: 8 + 182 * i, width: 464, height: 168 },
    picture(`totems_res/suit${i}.png`, { x: 14, y: 10, width: 68, height: 68 }),
    text.free('', { var: `lbl_level_${i}`, x: 94, y: 22, height: 44, size: 30, strokeColor: stroke }),
    text.name('', { var: `lbl_add_${i}`, x: 200, y: 22, width: 244, height: 44, align: 'right', color: next }),
    text.note('', { var: `lbl_next_${i}`, x: 20, y: 84, width: 428, height: 32, align: 'left', color: next }),
    text.note('', {
      var: `lbl_every_${i}`,
      x: 20,
      y: 120,
      width: 428,
      height: 32,
      align: 'left',
      size: 20,
      color: every,
    }),
  )

export default node(
  { width: 464, height: 553 },
  sign(say('图腾套装', '圖騰套裝', 'Suits'), { x: 126, y: -60 }),
  ...color_config.map(suit),
)
