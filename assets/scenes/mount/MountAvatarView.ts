import { attrList, card, mainButton, node, picture, text } from '../../kit/scene'
import { darkPlate, PASTURE } from '../../kit/stable'

const look = node(
  { width: 130, height: 162 },
  picture('', { name: 'bg', x: 5, y: 6, width: 120, height: 150 }),
  picture('', { name: 'head', x: 22, y: 14, width: 86, height: 86 }),
  text.small('', { name: 'lb_name', x: 10, y: 100, width: 110, height: 50, wrap: true }),
  picture('rsl_img/lock.png', { name: 'lock', x: 86, y: 12, width: 32, height: 32 }),
  picture('rsl_img/gou1.png', { name: 'check', x: 8, y: 8 }),
  picture('rsl_img/select_frame.png', { name: 'select', width: 130, height: 162 }, '30,30,30,30'),
)

/** The chosen look alive, the row of all looks, and what the owned ones give together. */
export default node(
  { width: 674, height: 840 },
  node(
    { x: 10, ...PASTURE },
    picture('res/icon/mount/showground.png', PASTURE),
    node({ var: 'mount_bg', x: 196, y: 330 }),
    darkPlate({ x: 16, y: 16, width: 354, height: 44 }),
    text.onDark('', { var: 'lb_name', x: 30, y: 16, width: 326, height: 44 }),
    darkPlate({ x: 386, y: 16, width: 252, height: 278 }),
    text.onDark('', { var: 'lb_attr_title', x: 402, y: 22, width: 220, height: 40 }),
    picture('rsl_img/fenge3.png', { x: 402, y: 66, width: 220 }),
    attrList({ var: 'attr_list', x: 402, y: 72, width: 220 }, 1, 6, true),
    text.onDark('', { var: 'lb_no_attr', x: 402, y: 72, width: 220, height: 200, size: 22, wrap: true }),
  ),
  { type: 'list', var: 'avatar_list', x: 12, y: 382, width: 650, height: 162, direction: 'x', rows: 1, cell: look },
  card(
    { x: 10, y: 556, width: 654, height: 176 },
    text.name('', { var: 'lb_all_attr_title', y: 8, width: 654, height: 44 }),
    attrList({ var: 'all_attr_list', x: 24, y: 56, width: 606 }, 3, 3),
    text.note('', { var: 'lb_no_all_attr', y: 56, width: 654, height: 100 }),
  ),
  mainButton({ var: 'btn_ok', x: 223, y: 754 }),
)
