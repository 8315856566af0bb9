/*
 * Describes the lower part of the main screen as a tree of plain scene objects, which chestArea
 * puts together from separate lists. The lists bar and chest are cut by index there, so that the
 * footer and the backdrop of the chest come before the task and the worn pieces, while the buttons
 * come after them. Whoever adds an entry at the head of either list must adapt the cuts. Places
 * count from the top left of an area 1499 high that is anchored at its bottom edge. The var names
 * are the handles for other code, and many nodes start hidden.
 */
import { type Scene, say } from '../recipe'
import { node, picture, tapArea, text } from '../scene'
import { barIcon, roundIcon } from './icons'
import { equipmentSlot } from './slots'

/**
 * Places inside count from the corner of this plate: the description ends at 538, and the button
 * runs from 598 to 710, within the width of 726.
 */
const task: Scene = {
  type: 'picture',
  var: 'task_bg',
  skin: 'hub/task.png',
  slice: '0,40,0,40',
  x: 12,
  y: 541,
  width: 726,
  height: 91,
  visible: false,
  children: [
    node({ var: 'box_reward', x: 13, y: 4, width: 80, height: 80 }),
    { type: 'richText', var: 'div_task_desc', x: 108, y: 8, width: 430, height: 72, valign: 'middle', leading: 10 },
    {
      type: 'picture',
      var: 'img_task_go',
      skin: 'rsl_img/btn-green_xs.png',
      slice: '20,26,24,26',
      x: 598,
      y: 17,
      width: 112,
      height: 54,
      children: [
        text.onWood(say('前往', '前往', 'Go'), {
          var: 'lab_task_go',
          width: 112,
          height: 46,
          size: 25,
          color: '#fffbea',
          strokeColor: '#2c701a',
        }),
      ],
    },
  ],
}

/**
 * Slots are numbered from 1, hence i + 1. The quality box lies across both rows and comes after
 * them, so it takes no touches, which would otherwise be kept from the slots.
 */
const equipment: Scene[] = [
  picture('hub/equipment.png', { x: 10, y: 636 }),
  ...Array.from({ length: 12 }, (_, i) => equipmentSlot(i + 1)),
  node({ var: 'box_quality', x: 38, y: 664, width: 674, height: 200, touch: 'none' }),
]

/** What goes round while chests open by themselves turns about its middle. */
const ring = (name: string, size: number, middle: [number, number]) =>
  picture(`hub/${name}.png`, {
    var: name,
    x: middle[0],
    y: middle[1],
    width: size,
    height: size,
    anchorX: 0.5,
    anchorY: 0.5,
  })

/**
 * The first two entries must stay the rays and the dais, as chestArea puts them behind the task
 * and the slots. The new piece starts at alpha 0 with its pivot at half its width, so it turns
 * about x 144, the middle of the button. Both rings share the middle 46, 31: the one of 86 spans 3
 * to 89 in a button 92 wide.
 */
const chest: Scene[] = [
  picture('hub/rays.png', { x: 85, y: 720 }),
  picture('hub/dais.png', { x: 85, y: 1092 }),
  {
    type: 'button',
    var: 'btn_box',
    x: 231,
    y: 913,
    width: 288,
    height: 232,
    children: [
      picture('', { var: 'img_new_equip', x: 144, y: 28, width: 108, height: 108, pivotX: 54, pivotY: 15, alpha: 0 }),
    ],
  },
  picture('hub/count.png', { x: 281, y: 1150 }),
  text.count('', { var: 'lab_treasure_count', x: 330, y: 1154, width: 116, height: 32, size: 26 }),
  {
    type: 'button',
    var: 'btn_level_bg',
    x: 160,
    y: 1086,
    width: 72,
    height: 84,
    children: [picture('hub/level.png')],
  },
  {
    type: 'button',
    var: 'btn_box_setting',
    x: 510,
    y: 1096,
    width: 92,
    height: 64,
    children: [
      picture('hub/auto.png'),
      node({ var: 'auto_rings' }, ring('auto1', 86, [46, 31]), ring('auto2', 70, [46, 31])),
    ],
  },
  node({ var: 'fly_word_box', y: 935, width: 750, height: 200, touch: 'none' }),
]

/**
 * Icons made here share one place and start hidden; showing two at once would lay one over the
 * other.
 */
const event = (name: string, skin: string): Scene => ({
  type: 'button',
  var: name,
  skin,
  x: 16,
  y: 13,
  width: 56,
  height: 56,
  visible: false,
  ...tapArea(56, 56),
})

/** The event of the moment, with the time that it still lasts. */
const events: Scene = node(
  { var: 'box_trade', x: 648, y: 901, width: 88, height: 95, visible: false },
  picture('hub/trade.png', { x: -4 }),
  event('icon_race_main', 'hub/race_main.png'),
  event('icon_question_activity_main', 'hub/question_main.png'),
  {
    type: 'button',
    var: 'icon_trade_main',
    skin: 'hub/trade_main.png',
    x: 44,
    y: 41,
    width: 96,
    height: 96,
    anchorX: 0.5,
    anchorY: 0.5,
  },
  text.onWood('', { var: 'lbl_trade_end_time', x: -2, y: 69, width: 92, height: 25, size: 18 }),
  {
    type: 'picture',
    var: 'img_trade_di',
    skin: 'rsl_img/ribbon.png',
    slice: '0,12,0,12',
    x: -2,
    y: 70,
    width: 92,
    height: 25,
    children: [text.onWood('', { var: 'lbl_trade_open_time', y: -1, width: 92, height: 25, size: 18 })],
  },
)

/**
 * Where an icon sits in a node of its own, the node has the place and the icon gets none, so
 * hiding the node takes both away. A var written after the spread replaces the icon_ name but
 * keeps the picture that was chosen by it. Rows are 98 apart: 901, 999, 1097.
 */
const sides: Scene[] = [
  node(
    { var: 'icon_benefit_card', x: 14, y: 901, width: 88, height: 95 },
    { ...roundIcon('benefit_card', {}), var: 'btn_benefit_card' },
  ),
  node({ var: 'icon_war_order_bg', x: 14, y: 999, width: 88, height: 95 }, roundIcon('war_order', {})),
  roundIcon('new_function_preview', { x: 14, y: 1097 }),
  node(
    { var: 'btn_add_qq_grou_bg', x: 102, y: 901, width: 88, height: 95, visible: false },
    { ...roundIcon('add_qq_group', {}), var: 'btn_add_qq_group' },
  ),
  events,
  roundIcon('other', { x: 648, y: 999 }),
  { ...roundIcon('chat', { x: 648, y: 1097 }), var: 'btn_chat', visible: false },
]

/**
 * Picture and number are siblings, not parent and child, so each has to be shown by itself. The
 * number ends at x + 58 and grows to the left.
 */
const tickets = (name: string, skin: string, x: number): Scene[] => [
  picture(skin, { var: name, x, y: 1205, visible: false }),
  text.count('', {
    var: `lab_${name}`,
    x: x + 26,
    y: 1205,
    width: 32,
    height: 26,
    size: 22,
    align: 'right',
    visible: false,
  }),
]

/**
 * The footer must stay first, since chestArea takes it out by index. It ends at 1212 + 287 = 1499,
 * the bottom of the area. The picture in icon_pk starts at 1178 + 27 = 1205, level with the other
 * icons.
 */
const bar: Scene[] = [
  picture('hub/footer.png', { var: 'img_footer', y: 1212, width: 750, height: 287 }),
  barIcon('home', { x: 37, y: 1205 }),
  barIcon('hunting', { x: 151, y: 1205 }),
  barIcon('explore', { x: 266, y: 1205 }),
  // Taller than its picture, so that its red dot clears the tickets.
  {
    type: 'button',
    var: 'icon_pk',
    x: 380,
    y: 1178,
    width: 102,
    height: 145,
    children: [picture('mini_main_icon/icon_pk.png', { y: 27 })],
  },
  barIcon('army', { x: 495, y: 1205 }),
  barIcon('shop', { x: 610, y: 1205 }),
  ...tickets('arena_item', 'hub/ticket.png', 437),
  ...tickets('cross_arena_item', 'hub/ticket_cross.png', 366),
]

/** The lower part of the main screen: the task, the worn pieces, the chest and the bar. It hangs from the bottom. */
export const chestArea: Scene = node(
  { var: 'box_down', y: 1499, width: 750, height: 1499, anchorY: 1 },
  ...bar.slice(0, 1),
  ...chest.slice(0, 2),
  task,
  ...equipment,
  ...chest.slice(2),
  ...sides,
  ...bar.slice(1),
)
