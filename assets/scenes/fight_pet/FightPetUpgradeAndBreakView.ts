/*
 * Compares two ranks side by side with an arrow between, above the growth rows, the costs and the
 * upgrade button. The full notice takes the same line as the costs, so the two would overlap if
 * shown together.
 */
import { inks } from '../../../src/declarations/presentation'
import { GAIN_INK } from '../../kit/pets'
import { card, growthRows, mainButton, node, picture, text, well } from '../../kit/scene'

const WIDTH = 526
/**
 * The x is the middle of the column: the 180-wide labels start 90 before it. Ranks are numbered
 * from 1, and the second mirrors the first, 134 in from the right edge.
 */
const rank = (i: number, x: number, color: string) => [
  node({ var: `head${i}`, x: x - 49, y: 18 }),
  text.note('', { var: `lb_limit_${i}`, x: x - 90, y: 122, width: 180, height: 30 }),
  text.large('', { var: `lb_limit_val_${i}`, x: x - 90, y: 150, width: 180, height: 44, size: 36, color }),
]

export default node(
  { width: WIDTH, height: 678 },
  well(
    { y: 12, width: WIDTH, height: 206 },
    ...rank(1, 134, inks.onWell),
    picture('rsl_img/arrow2.png', { var: 'arrow_level', centerX: 0, y: 46, width: 48, height: 48 }),
    ...rank(2, WIDTH - 134, GAIN_INK),
  ),
  card({ y: 232, width: WIDTH, height: 268 }, growthRows({ var: 'attr_rows', x: 30, y: 14, width: WIDTH - 60 }, 5, 48)),
  node({ var: 'cost_box', y: 526 }, ...[-100, 100].map(x => node({ x, width: WIDTH, height: 36 }))),
  text.note('', { var: 'lb_full', y: 526, width: WIDTH, height: 36 }),
  mainButton({ var: 'btn_upgrade', centerX: 0, y: 584 }),
)
