/*
 * Lays out a panel that shows one hunting ground large, a strip of grounds to pick from below it,
 * and the tasks and button that unlock it. The task list and unlock_tips_lab start at the same
 * height in the well, so they are alternatives, not neighbours.
 */
import type { Scene } from '../../kit/recipe'
import { mainButton, node, picture, tapArea, text, well } from '../../kit/scene'

/**
 * Five cells of 112 fill the strip's 560 exactly. The lock starts at the same 8, 7 as the 96 wide
 * picture and comes after it, so it covers the picture but not the name below.
 */
const ground = node(
  { width: 112, height: 136 },
  picture('rsl_img/select_frame.png', { name: 'select_img', x: 1, width: 110, height: 110 }),
  picture('', { name: 'hunt_btn', x: 8, y: 7, width: 96, height: 96 }),
  node(
    { name: 'lock_bg', x: 8, y: 7 },
    picture('rsl_img/lock.png', { name: 'lock_icon', x: 28, y: 16 }),
    text.free('', { name: 'lock_lab', y: 58, width: 96, height: 28, size: 18 }),
  ),
  text.body('', { name: 'name_lab', y: 108, width: 112, height: 28 }),
)

/**
 * Four rows of 42 with gaps of 2 make the list's 174. The tick at 458 lies inside the status
 * text's span, 420 to 584, so the two share one place.
 */
const task = node(
  { width: 602, height: 42 },
  picture('rsl_img/card.png', { name: 'bg', width: 602, height: 42, alpha: 0.5 }, '20,20,20,20'),
  { type: 'richText', name: 'desc', x: 18, width: 390, height: 40, valign: 'middle' },
  picture('rsl_img/gou1.png', { name: 'task_status_img', x: 458 }),
  text.body('', { name: 'status', x: 420, width: 164, height: 40, align: 'right' }),
)

/**
 * One image serves both ways: a scaleX of -1 mirrors it. With the anchor in the middle, x is the
 * arrow's centre and the flip does not move it; 30 and 644 are both 30 from an edge of the 674
 * panel.
 */
const arrow = (name: string, x: number, scaleX: number): Scene => ({
  type: 'button',
  var: name,
  skin: 'pet/fold.png',
  x,
  y: 388,
  anchorX: 0.5,
  scaleX,
  ...tapArea(40, 42),
})

export default node(
  { width: 674, height: 849 },
  picture('', { var: 'hunt_img', x: 22, y: 8, width: 630, height: 336 }),
  picture('rsl_img/sign.png', { centerX: 0, y: 276, width: 280, height: 54 }, '0,34,0,34'),
  text.onWood('', { var: 'cur_name_lab', centerX: 0, y: 276, width: 260, height: 48 }),
  picture('rsl_img/lock.png', { var: 'lock_img', x: 297, y: 120, width: 80, height: 80 }),
  arrow('previous_btn', 30, -1),
  { type: 'list', var: 'hunt_list', x: 57, y: 356, width: 560, height: 136, rows: 1, direction: 'x', cell: ground },
  arrow('next_btn', 644, 1),
  well(
    { x: 22, y: 504, width: 630, height: 240 },
    text.name('', { var: 'unlock_lab', y: 10, width: 630, height: 38 }),
    { type: 'list', var: 'task_list', x: 14, y: 54, width: 602, height: 174, columns: 1, spaceY: 2, cell: task },
    text.note('', { var: 'unlock_tips_lab', x: 40, y: 54, width: 550, height: 150, size: 24, wrap: true }),
  ),
  {
    ...mainButton({ var: 'unlock_btn', centerX: 0, y: 758 }),
    children: [picture('', { var: 'unlock_img', centerX: 0, centerY: -4 })],
  },
  node({ var: 'box_effect', x: 337, y: 170, touch: 'none' }),
)
