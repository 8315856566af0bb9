import { say } from '../../kit/recipe'
import { card, node, picture, sign, text } from '../../kit/scene'

/** By suit. */
const INKS = ['#296B26', '#444E8D', '#A0600D']

const suit = (color: string, i: number) =>
  card(
    { y: 8 + 182 * i, width: 464, height: 168 },
    picture(`totems_res/suit${i}.png`, { x: 14, y: 10, width: 68, height: 68 }),
    text.large('', { var: `lbl_level_${i}`, x: 94, y: 22, height: 44, color }),
    text.name('', { var: `lbl_add_${i}`, x: 200, y: 22, width: 244, height: 44, align: 'right', color }),
    text.note('', { var: `lbl_next_${i}`, x: 20, y: 84, width: 428, height: 32, align: 'left', color }),
    text.note('', {
      var: `lbl_every_${i}`,
      x: 20,
      y: 114,
      width: 428,
      height: 44,
      align: 'left',
      size: 20,
      wrap: true,
    }),
  )

export default node(
  { width: 464, height: 553 },
  sign(say('图腾套装', '圖騰套裝', 'Suits'), { x: 126, y: -60 }),
  ...INKS.map(suit),
)
