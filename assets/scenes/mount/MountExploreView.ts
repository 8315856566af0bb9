import { bar, card, node, picture, smallButton, text, well } from '../../kit/scene'
import { darkPlate, PASTURE, portrait, stall, stalls } from '../../kit/stable'

const carrot = 'res/icon/item_36/2006.png'
const line = { y: 0, height: 76, align: 'left' } as const

const slot = node(
  { width: 252, height: 78 },
  picture('rsl_img/card.png', { name: 'bg', width: 252, height: 80 }, '20,20,24,20'),
  picture('rsl_frame/quality_bg.png', { x: 8, y: 6, width: 64, height: 65 }),
  portrait({ x: 8, y: 6, scaleX: 0.65, scaleY: 0.65 }),
  picture('rsl_img/lock.png', { name: 'img_lock', x: 20, y: 18 }),
  picture(carrot, { name: 'sp_food', x: 84, y: 20 }),
  text.body('', { ...line, name: 'lb_explore_speed', x: 124, width: 120 }),
  text.note('', { ...line, name: 'lb_null', x: 84, width: 160 }),
)

/** Where those that forage stand, the farthest first. */
const places = [
  [276, 226],
  [108, 244],
  [282, 334],
  [112, 350],
] as const

/** The pasture with its four places, the store, and the stalls to choose from. */
export default node(
  { width: 674, height: 894 },
  node(
    { x: 10, ...PASTURE },
    picture('res/icon/mount/pasture.png', PASTURE),
    node({ var: 'pasture' }, ...places.map(([x, y]) => node({ x, y }))),
    darkPlate({ x: 16, y: 16, width: 354, height: 44 }),
    {
      type: 'hbox',
      x: 30,
      y: 16,
      height: 44,
      space: 10,
      align: 'middle',
      children: [
        text.onDark('', { var: 'lb_explore_reward_title' }),
        picture(carrot, { width: 36, height: 36 }),
        text.gain('', { var: 'lb_explore_reward' }),
      ],
    },
    { type: 'list', var: 'explore_list', x: 386, y: 17, columns: 1, rows: 4, spaceY: 8, cell: slot },
  ),
  card(
    { x: 10, y: 384, width: 654, height: 76 },
    text.name('', { ...line, var: 'lb_progress_title', x: 20, width: 100 }),
    bar({ var: 'progress', x: 110, y: 26, width: 390 }),
    text.onBar('', { var: 'lb_progress_value', x: 110, y: 26, width: 390, height: 23, size: 20 }),
    smallButton({ var: 'btn_get', x: 518, y: 14 }),
  ),
  well(
    { x: 10, y: 476, width: 654, height: 372 },
    text.name('', { var: 'lb_mount_list', x: 20, y: 8, width: 300, height: 44, align: 'left' }),
    stalls(
      { x: 9, y: 52, height: 310 },
      6,
      stall(134, text.small('', { name: 'lb_speed', y: 108, width: 106, height: 24 })),
    ),
  ),
  text.note('', { var: 'lb_tips', y: 854, width: 674, height: 36, size: 20 }),
)
