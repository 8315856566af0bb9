/*
 * Describes the upper part of the main screen: head and money, activities, attributes, title and
 * feature icons. Small functions turn a name and a place into scene objects, and summary joins the
 * lists under one node. The names given as var are the handles by which other code fills in texts
 * and shows what starts hidden. Depth is set just where the order in the list isn't enough, as
 * with the title and the capacity plate.
 */
import type { Scene } from '../recipe'
import { label, node, type Place, picture, tapArea, text } from '../scene'
import { roundIcon, smallIcon } from './icons'

/**
 * Place and size are those of the plate; the other parts are worked out from it. The picture
 * sticks out 17 to the left and the button 3 to the right, so neighbours need that much room.
 */
interface Purse {
  name: string
  /**
   * Number of the picture file, not a place or a size.
   */
  icon: number
  x: number
  y: number
  width: number
  height: number
  /**
   * Width of the number's text field, not the sum of money. For the coin it runs from 470 to 552,
   * just short of the button at 555.
   */
  amount: number
  visible?: boolean
}

/** An amount of money: the plate, its picture at the left end, the number and the button that buys more. */
function purse({ name, icon, x, y, width, height, amount, visible = true }: Purse): Scene[] {
  // Six more than the plate and moved up by 3, so the picture stands out evenly above and below:
  // 38 on a plate of 32.
  const side = height + 6
  const plus = { x: x + width - 25, y: y + 2, width: 28, height: 30 }
  // The four parts are siblings and each carries visible, so a purse that starts hidden, such as
  // the voucher, must have all four shown.
  return [
    picture('rsl_img/money.png', { var: `bg_${name}`, x, y, width, height, visible }, '0,18,0,18'),
    picture(`res/icon/item_36/${icon}.png`, {
      ...{ var: `sp_${name}`, x: x - 17, y: y - 3, width: side, height: side, visible },
      ...tapArea(side, side),
    }),
    text.onWood('', {
      ...{ var: `lab_${name}`, x: x + 24, y, width: amount, height, size: 21, visible },
      strokeColor: '#3b1d08',
      align: 'right',
    }),
    { type: 'button', var: `btn_add_${name}`, skin: 'rsl_img/+.png', ...plus, ...tapArea(28, 30), visible },
  ]
}

/**
 * Titles and values share this, so they stay level. Five lines of 27.5 make 137.5, which just fits
 * the panel's height of 138.
 */
const attribute = { height: 27.5, size: 20 }
const attributeLine = (group: number, line: number): Scene[] => {
  const y = 27.5 * line
  return [
    ...(line ? [text.note('', { var: `attr_title_${group}_${line}`, y, width: 84, ...attribute, align: 'left' })] : []),
    text.body('', { var: `attr_value_${group}_${line}`, x: 60, y, width: 115, ...attribute, align: 'right' }),
  ]
}

/** A page of five attributes: all hang on the first name, so that the page slides as one. */
const attributePage = (group: number): Scene => ({
  ...text.note('', { var: `attr_title_${group}_0`, x: 190 * group, width: 84, ...attribute, align: 'left' }),
  children: [0, 1, 2, 3, 4].flatMap(line => attributeLine(group, line)),
})

/**
 * The panel clips at 176, and the second page starts at 190, so it stays out of sight until the
 * pages are moved. The place is spread after the size and may override it.
 */
const attributes = (place: Place): Scene =>
  node(
    { width: 210, height: 190, ...place },
    picture('hub/attributes.png'),
    text.onWood('', {
      var: 'lab_attrr_title',
      x: 18,
      y: 7,
      width: 122,
      height: 24,
      size: 21,
      align: 'left',
      color: '#ffe9b0',
    }),
    {
      type: 'button',
      var: 'btn_detail',
      skin: 'rsl_img/btn-gold_xs.png',
      slice: '20,26,24,26',
      x: 140,
      y: 2,
      width: 62,
      height: 34,
      ...tapArea(62, 34),
      labelSize: 18,
      labelColor: '#fffbea',
      labelStroke: 4,
      labelStrokeColor: '#96500f',
    },
    {
      type: 'panel',
      var: 'attr_panel',
      x: 18,
      y: 42,
      width: 176,
      height: 138,
      clip: true,
      children: [attributePage(0), attributePage(1)],
    },
  )

/** Head, name, level, experience and money on the plank at the top. */
const header: Scene[] = [
  picture('hub/header.png', { var: 'img_header', y: -120, width: 750, height: 234 }),
  picture('hub/head_frame.png', { x: 8, y: 8 }),
  { type: 'button', var: 'sp_head', x: 16, y: 16, width: 78, height: 78 },
  {
    type: 'hbox',
    x: 114,
    y: 12,
    height: 34,
    space: 8,
    align: 'middle',
    children: [
      text.onWood('', { var: 'lab_username', height: 32, size: 25, valign: 'middle' }),
      { type: 'button', var: 'btn_rename', skin: 'hub/rename.png', width: 32, height: 34, ...tapArea(32, 34) },
    ],
  },
  picture('rsl_img/level.png', { x: 112, y: 48, width: 84, height: 26 }, '0,12,0,12'),
  label('onWood', '', {
    var: 'lab_level',
    x: 112,
    y: 48,
    width: 84,
    height: 26,
    size: 19,
    color: '#ffe06a',
    strokeColor: '#3b1d08',
  }),
  {
    type: 'progress',
    var: 'exp_progress',
    x: 112,
    y: 80,
    width: 528,
    height: 18,
    inset: [2, 2],
    skin: 'rsl_img/track-thin.png',
    slice: '0,9,0,9',
    barSkin: 'rsl_img/bar-green.png',
    barSlice: '0,7,0,7',
  },
  text.onBar('', { var: 'lab_exp', x: 112, y: 79, width: 528, height: 18, size: 17, strokeColor: '#2f4d12' }),
  ...purse({ name: 'coin', icon: 2012, x: 446, y: 13, width: 134, height: 32, amount: 82 }),
  ...purse({ name: 'diamond', icon: 2003, x: 606, y: 13, width: 134, height: 32, amount: 82 }),
  ...purse({ name: 'voucher', icon: 2537, x: 248, y: 48, width: 132, height: 26, amount: 98, visible: false }),
  { type: 'button', var: 'btn_menu', skin: 'rsl_img/btn-menu.png', x: 667, y: 47 },
]

/**
 * The strip is anchored at its right edge, so a change of width moves its left end: 560 wide, it
 * starts at 196. All ten icons begin hidden on the same spot, and need places of their own before
 * several are shown.
 */
const activities: Scene[] = [
  picture(
    'hub/activities.png',
    { var: 'activity_bg', x: 756, y: 123, width: 560, anchorX: 1, visible: false },
    '0,40,0,40',
  ),
  ...Array.from({ length: 10 }, (_, i) =>
    picture('', { var: `icon_activity_${i}`, x: 601, y: 121, width: 84, height: 84, visible: false }),
  ),
]

/** Above the role, whose helmet may reach up to it. */
const depth = 25

/**
 * Three layers on one spot, each centred on x 375, the middle of the screen: 306 + 69 and 275 +
 * 100. They are siblings, so each needs the depth.
 */
const title: Scene[] = [
  picture('hub/no_title.png', { var: 'img_title', depth, x: 306, y: 212, ...tapArea(138, 36) }),
  text.onDark('', { var: 'lab_title_tip', depth, x: 306, y: 211, width: 138, height: 32, size: 20 }),
  node({ var: 'box_title', depth, x: 275, y: 204, width: 200, height: 50 }),
]

/**
 * The adventure picture starts 48 to the left of its button, so hitRect repeats its offset of -48,
 * 15; move one and the other has to follow. The touch area ends at 128 and 137, the button's own
 * right and bottom edges.
 */
const icons: Scene[] = [
  smallIcon('gemstone', { x: 12, y: 450 }),
  smallIcon('gem', { x: 88, y: 450 }),
  smallIcon('handbook', { x: 164, y: 450 }),
  roundIcon('pet', { x: 566, y: 347 }),
  roundIcon('mount', { x: 656, y: 347 }),
  roundIcon('wing', { x: 566, y: 439 }),
  roundIcon('totems', { x: 656, y: 439 }),
  {
    type: 'button',
    var: 'icon_adventure',
    x: 614,
    y: 205,
    width: 128,
    height: 137,
    hitRect: [-48, 15, 176, 122],
    children: [picture('hub/adventure.png', { x: -48, y: 15 })],
  },
]

/** The upper part of the main screen: everything about the role. It hangs from the top. */
export const summary: Scene = node(
  { var: 'box_up', width: 750, height: 540 },
  picture('hub/stage.png', { x: 237, y: 466 }),
  picture('hub/capacity.png', { x: 246, y: 494, depth: 30 }),
  ...header,
  ...activities,
  attributes({ x: 10, y: 220 }),
  ...title,
  ...icons,
)
