/*
 * Lays out a page with a sideways list of week tabs above a list of tasks. Both lists take their
 * places from TOP, FOOT and the tab size.
 */
import { node, picture, rowList, taskCard, text } from '../../kit/scene'
import { FOOT, page, TOP } from '../../war_order/scenes'

const TAB = { width: 156, height: 76 }
/**
 * With tabs 76 high this is TOP + 92. The tab list ends at TOP + 84, so 8 remain between the two.
 */
const LIST_Y = TOP + TAB.height + 16

/**
 * The cell is 8 larger than the button both ways. The button sits 8 down, which leaves room for
 * the lock that rises 6 above it.
 */
const tab = node(
  { width: TAB.width + 8, height: TAB.height + 8 },
  {
    type: 'button',
    var: 'btn',
    skin: 'rsl_img/btn2-1.png',
    slice: '20,26,24,26',
    y: 8,
    ...TAB,
    children: [
      text.name('', { var: 'lb_week', y: 6, width: TAB.width, height: 32, size: 24, color: '#5f4032' }),
      text.small('', { var: 'lb_note', y: 38, width: TAB.width, height: 26, color: '#5f4032' }),
      picture('rsl_img/lock.png', { var: 'img_lock', x: 126, y: -6, width: 30, height: 30 }),
    ],
  },
)

const task = taskCard(
  658,
  text.small('', { var: 'lab_countdown', x: 446, y: 94, width: 200, height: 24, align: 'right' }),
)

export default page(
  {
    type: 'list',
    var: 'list_weeks',
    x: 12,
    y: TOP - 4,
    width: 658,
    height: TAB.height + 12,
    direction: 'x',
    rows: 1,
    cell: tab,
  },
  rowList({ var: 'list_tasks', y: LIST_Y, height: FOOT - LIST_Y - 4 }, task),
)
