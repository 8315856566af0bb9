/*
 * Lists the star stone schemes in one column, to pick one or rename it.
 */
import { say } from '../../kit/recipe'
import { button, card, node, picture, text } from '../../kit/scene'

const ROW = { width: 545, height: 138 }
/**
 * `as const` keeps `align` the literal 'left' and not a plain string.
 */
const LINE = { x: 132, width: 260, align: 'left' } as const

/**
 * The rename button is a sibling of `btn_bg`, not a child, so the two can be tapped apart. The
 * words end at 392, just before it.
 */
const row = node(
  ROW,
  card(
    { name: 'btn_bg', ...ROW },
    picture('', { name: 'img_quality', x: 18, y: 19 }),
    picture('', { name: 'img_scheme_icon', x: 24, y: 24, width: 86, height: 86 }),
    picture('star_stone/using.png', { name: 'img_used', x: 12, y: 13 }),
    text.name('', { name: 'lab_scheme_name', ...LINE, y: 18, height: 38 }),
    text.body('', { name: 'lab_map_name', ...LINE, y: 58, height: 30 }),
    text.note('', { name: 'lab_active_status', ...LINE, y: 90, height: 28, size: 20 }),
  ),
  button(
    { name: 'btn_change_name', x: 398, y: 45, width: 130 },
    { color: 'blue', size: 'small', label: say('改名', '改名', 'Rename') },
  ),
)

export default node(
  { width: 545, height: 750 },
  {
    type: 'list',
    var: 'scheme_change_list',
    y: 6,
    width: 545,
    height: 740,
    direction: 'y',
    columns: 1,
    spaceY: 10,
    cell: row,
  },
)
