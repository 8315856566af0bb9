/*
 * Lays out the manor's home page: two cards for the upgrade of the home and the hiring of workers,
 * an upright energy bar at the left, and the list of carts being worked on. Both cards are built
 * alike, and each ends in a step offer made of an item box, a button and a text for when nothing
 * is left to buy. The energy strip's status box and the list's well are held by top and bottom, so
 * they stretch with the page.
 */
import { contestSides, loadedCart, stepOffer } from '../../kit/manor'
import { say } from '../../kit/recipe'
import { bar, card, emptiness, node, picture, smallButton, text, well } from '../../kit/scene'

/**
 * Spread first in each text, so what follows can override it, as the notes do with a width of 330.
 * The const assertion keeps align as the literal 'left' instead of a plain string.
 */
const left = { x: 122, width: 230, align: 'left' } as const

/**
 * The right edge has two arrangements: one return button in the middle at y 48, or the go button
 * at 18 with a return button at 78. They overlap, so code has to show one arrangement at a time.
 */
const row = card(
  { width: 522, height: 144 },
  text.name('', { name: 'lbl_manor_name', x: 16, y: 6, width: 360, height: 36, align: 'left' }),
  ...contestSides(18, 282, 44),
  loadedCart({ name: 'box_resource', x: 154, y: 36 }, 80),
  text.enough('', { name: 'lbl_time', x: 124, y: 114, width: 140, height: 26, size: 20 }),
  smallButton({ name: 'btn_return_0', x: 392, y: 48 }, undefined, 'red'),
  smallButton({ name: 'btn_go_to', x: 392, y: 18 }),
  smallButton({ name: 'btn_return_1', x: 392, y: 78 }, undefined, 'red'),
)

/**
 * The energy bar is turned by 270 degrees, so its width of 420 is its height on the screen and its
 * left end points down. Its y is not set here.
 */
export default node(
  { width: 674, height: 874 },
  node({ var: 'box_item_1', x: 390, y: 2 }),
  node({ var: 'box_item_2', x: 532, y: 2 }),
  card(
    { x: 10, y: 48, width: 654, height: 126 },
    picture('manor/home.png', { x: 14, y: 14 }),
    text.note('', { ...left, var: 'lbl_home_level_static', y: 10, height: 32 }),
    text.large('', { ...left, var: 'lbl_home_level', y: 42, height: 40 }),
    text.short('', { ...left, var: 'lbl_upgrade_note', y: 84, width: 330, height: 30, size: 20 }),
    ...stepOffer([{ var: 'box_upgrade_item' }, { var: 'btn_upgrade_home' }, { var: 'lbl_top_level' }], 12, 'gold'),
  ),
  card(
    { x: 10, y: 188, width: 654, height: 126 },
    picture('manor/status0.png', { x: 18, y: 18, width: 90, height: 87 }),
    text.note('', { ...left, var: 'lbl_worker_num_static', y: 10, height: 32 }),
    text.large('', { ...left, var: 'lbl_worker_num', y: 42, height: 40 }),
    text.short('', { ...left, var: 'lbl_hire_note', y: 84, width: 330, height: 30, size: 20 }),
    ...stepOffer([{ var: 'box_buy_worker_item' }, { var: 'btn_buy_worker' }, { var: 'lbl_all_hired' }], 12, 'green'),
  ),
  text.note(say('体力', '體力', 'Energy'), { x: 8, y: 322, width: 104, height: 30 }),
  bar({ var: 'img_status_progress', x: 20, width: 420, rotation: 270 }, { color: 'green' }),
  node(
    { var: 'box_status', x: 80, top: 382, bottom: 72 },
    ...[0, 1, 2, 3].map(() => picture('', { anchorX: 0.5, anchorY: 0.5 })),
  ),
  text.body('', { var: 'lbl_energy_desc', x: 8, bottom: 12, width: 104, height: 30, size: 22 }),
  well(
    { x: 122, top: 330, bottom: 12, width: 542 },
    {
      type: 'list',
      var: 'list_work_list',
      x: 10,
      top: 10,
      bottom: 10,
      width: 522,
      columns: 1,
      direction: 'y',
      spaceY: 12,
      cell: row,
    },
    emptiness(
      { var: 'lbl_idle', width: 542 },
      'res/icon/manor/foreman.png',
      say(
        '工人都闲着。\n点一辆车，派他们去拉吧！',
        '工人都閒著。\n點一輛車，派他們去拉吧！',
        'Your workers have nothing to do.\nTap a cart to send them out!',
      ),
    ),
  ),
)
