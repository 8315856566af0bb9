/*
 * Lays out the server choice: a legend of three states on top, and two scrolling lists in wells
 * below. Wells and lists are held by top and bottom, so they stretch with the view's height, the
 * lists 16 further in than their wells. In width the wells take 162 and 386 with a gap of 8, which
 * adds up to 556.
 */
import type { Scene } from '../../kit/recipe'
import { framedTitle, label, node, picture, text, well } from '../../kit/scene'

/**
 * The status names both the picture file and the label's variable, so renaming it breaks both
 * links. The label has no width here and starts 36 right of its picture.
 */
const legend = (status: string, x: number): Scene[] => [
  picture(`select_server/${status}.png`, { x, y: 20 }),
  text.note('', { var: `lab_${status}`, x: x + 36, y: 20, height: 28 }),
]

/** Pages of servers at the left, the page's servers at the right. */
export default node(
  { width: 556, height: 1120 },
  ...framedTitle('title', 320),
  ...legend('baoman', 60),
  ...legend('changtong', 230),
  ...legend('weihu', 400),
  well({ top: 68, bottom: 10, width: 162 }),
  well({ x: 170, top: 68, bottom: 10, width: 386 }),
  {
    type: 'list',
    var: 'box_navigation_list',
    x: 6,
    top: 84,
    bottom: 26,
    width: 150,
    direction: 'y',
    columns: 1,
    spaceY: 10,
    cell: node(
      { width: 150, height: 66 },
      {
        type: 'button',
        var: 'btn',
        width: 150,
        height: 66,
        slice: '26,32,30,32',
        children: [label('onWood', '', { var: 'caption', x: 10, width: 130, height: 56, size: 22, wrap: true })],
      },
    ),
  },
  {
    type: 'list',
    var: 'box_server_list',
    x: 178,
    top: 84,
    bottom: 26,
    width: 370,
    direction: 'y',
    columns: 1,
    spaceY: 8,
    cell: node(
      { width: 370, height: 112, touch: 'solid' },
      picture('rsl_img/jiugong18.png', { var: 'bg', width: 370, height: 112 }, '20,20,24,20'),
      picture('', { var: 'status', x: 18, y: 40 }),
      text.name('', { var: 'server', x: 58, y: 18, width: 296, height: 38, align: 'left' }),
      text.note('', { var: 'role', x: 58, y: 58, width: 296, height: 32, align: 'left' }),
      picture('', { var: 'tag', right: -2, top: -2 }),
    ),
  },
)
