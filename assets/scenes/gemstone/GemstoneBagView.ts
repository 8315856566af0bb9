/*
 * Lays out a list of gems, one card to a row, with a notice for when it is empty. The notice is
 * given no text here beyond its label's name, so the wording has to be set by code.
 */
import { type Scene, say } from '../../kit/recipe'
import { button, card, emptiness, node, picture, text } from '../../kit/scene'

const width = 589

/**
 * Lines count from 1, so they start at y 54 and 84, clear of the name that ends at 50. The box
 * sets the value 10 after the name, however long the name is.
 */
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
    top: 10,
    bottom: 8,
    width,
    direction: 'y',
    columns: 1,
    spaceY: 14,
    sliced: true,
    cell: entry,
  },
  emptiness({ var: 'box_empty', x: 60, width: width - 120 }, 'gemstone/stone0.png', '', 'lb_empty'),
)
