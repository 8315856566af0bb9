import type { Scene } from '../../kit/recipe'
import { card, growthRows, node, picture, text } from '../../kit/scene'
import { plated } from '../../wings/parts'

const WIDTH = 455
const ROW = 46

/** A card of values under the headings of its three columns. */
function section(head: string, rows: string, y: number, count: number): Scene {
  const line = { height: 48, size: 20 }
  return card(
    { y, width: WIDTH, height: 62 + ROW * count },
    node(
      { var: head, x: 20, y: 2 },
      text.name('', { ...line, name: 'name', width: 166, size: 24, align: 'left' }),
      text.note('', { ...line, name: 'now', x: 166, width: 99, align: 'right' }),
      text.note('', { ...line, name: 'next', x: 316, width: 99, align: 'left' }),
    ),
    picture('rsl_img/fenge3.png', { x: 20, y: 50, width: WIDTH - 40 }),
    growthRows({ var: rows, x: 20, y: 54, width: WIDTH - 40 }, count, ROW),
  )
}

/** The wings' step, and what it and the worn skin give now and after the next one. */
export default node(
  { width: WIDTH, height: 729 },
  picture('res/icon/wing/sky_small.png', { y: 8, width: WIDTH, height: 240 }),
  picture('', { var: 'img_wing_icon', x: 137, y: 0, width: 180, height: 180 }),
  plated('lbl_stage_desc', { x: 107, y: 154, width: 240, height: 42 }),
  text.body('', { var: 'lbl_stage_help_desc', y: 200, width: WIDTH, height: 34, size: 22 }),
  section('box_skin_head', 'box_skin_attr', 260, 1),
  section('box_step_head', 'box_step_attrs', 382, 6),
)
