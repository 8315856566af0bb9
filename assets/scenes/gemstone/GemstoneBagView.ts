import { type Scene, say } from '../../kit/recipe'
import { button, card, node, picture, text } from '../../kit/scene'

const width = 589

const attr = (line: number): Scene => ({
  type: 'hbox',
  x: 130,
  y: 24 + 30 * line,
  height: 30,
  space: 10,
  align: 'middle',
  children: [text.note('', { var: `lb_attr_name${line}` }), text.enough('', { var: `lb_attr_val${line}`, size: 22 })],
})

const entry = card(
  { width, height: 128 },
  node({ var: 'item_wid', x: 16, y: 14 }),
  text.name('', { var: 'lb_name', x: 130, y: 14, width: 280, height: 36, align: 'left' }),
  attr(1),
  attr(2),
  button({ var: 'btn_equip', x: 414, y: 44 }, { color: 'blue', size: 'medium' }),
  node(
    { var: 'sp_equip', x: 436, y: 12, width: 116, height: 26 },
    picture('rsl_img/level.png', { width: 116, height: 24 }, '0,12,0,12'),
    text.count(say('已镶嵌', '已鑲嵌', 'Worn'), { width: 116, height: 24, size: 18 }),
  ),
)

/** The gems for a hole or of a suit, one to a row. */
export default node(
  { width, height: 764 },
  {
    type: 'list',
    var: 'list_gems',
    y: 10,
    width,
    height: 746,
    direction: 'y',
    columns: 1,
    spaceY: 14,
    sliced: true,
    cell: entry,
  },
  node(
    { var: 'box_empty', y: 220, width },
    picture('gemstone/stone0.png', { centerX: 0, gray: true, alpha: 0.6 }),
    text.body('', { var: 'lb_empty', x: 60, y: 116, width: width - 120, height: 80, wrap: true }),
  ),
)
