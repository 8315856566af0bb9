/*
 * Lays out washing a gem: its icon and basic attribute, two random attributes with progress bars
 * and locks, two tips, the costs and the button. The notice for having no attributes covers the
 * same area as the two rows, so one of them has to be hidden. The two cost places are plain boxes
 * without names, reached through their parent.
 */
import { heading } from '../../gems/layout'
import type { Scene } from '../../kit/recipe'
import { bar, card, mainButton, node, text, tickBox } from '../../kit/scene'

const width = 540

/**
 * Two rows of 68 fill the 136-high box exactly. The touch area is larger than the tick box: it
 * runs from x 400 to 528, where the lock's label ends, so tapping the label ticks too. The label
 * takes no touch itself, and the area stays within its own row, from y 4 to 64.
 */
const attr = (i: number): Scene =>
  node(
    { y: 68 * i, width, height: 68 },
    text.body('', { var: `lab_attr_name${i}`, x: 16, width: 160, height: 68, align: 'left' }),
    bar({ var: `progress_bar${i}`, x: 180, y: 22, width: 210 }),
    text.onBar('', { var: `lab_progress${i}`, x: 180, y: 22, width: 210, height: 23 }),
    tickBox({ var: `btn_lock${i}`, x: 410, y: 14, hitRect: [-10, -10, 128, 60] }, { var: `sp_check${i}` }),
    text.note('', { var: `lab_lock${i}`, x: 456, width: 72, height: 68, align: 'left', touch: 'none' }),
  )

/** A gem, its random attributes with their locks, and what a wash costs. */
export default node(
  { width, height: 626 },
  node({ var: 'box_item', x: 14, y: 6, scaleX: 1.2, scaleY: 1.2 }),
  text.name('', { var: 'lab_name', x: 152, y: 10, width: 380, height: 42, align: 'left' }),
  {
    type: 'hbox',
    x: 152,
    y: 54,
    height: 34,
    space: 5,
    align: 'middle',
    children: [text.body('', { var: 'lab_basic_attr_name' }), text.enough('', { var: 'lab_basic_attr_value' })],
  },
  text.note('', { var: 'lab_bg_tip1', x: 152, y: 90, width: 380, height: 30, size: 20, align: 'left' }),
  card(
    { y: 146, width, height: 196 },
    heading('lab_bg_tip2', 0, width),
    node({ var: 'box_attrs', y: 50, width, height: 136 }, attr(0), attr(1)),
    text.note('', { var: 'lab_not_attr1', y: 50, width, height: 136 }),
  ),
  ...[1, 2].map(line => text.note('', { var: `lab_bottom_tip${line}`, y: 330 + 34 * line, width, height: 32 })),
  node({ var: 'box_costs', y: 470 }, ...[84, 280].map(x => node({ x, width: 176, height: 36 }))),
  mainButton({ var: 'btn_reset', centerX: 0, y: 530 }),
)
