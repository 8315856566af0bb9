/*
 * Lays out the main hunting screen from a ground in the middle, a head with three counters, and a
 * lower part with tasks, attributes and tools. Small builders return scenes for an index, and
 * their results are spread into the parents, so the var names end in that index and must stay in
 * step with it. Order is depth: head and under come after btn_click_hunting, so their controls lie
 * above that wide tap field. The last box_effect has the same -167 shift as the ground, so both
 * use the same coordinates, and touch none lets taps through.
 */
import { STAMINA } from '../../hunting/baits'
import { type Scene, say } from '../../kit/recipe'
import { bar, button, helpButton, node, type Place, picture, pill, tapArea, text } from '../../kit/scene'
import { placeButton, returnButton } from '../../kit/scene/hunting'

/**
 * Everything is placed from x, the left edge of the plate; the tap area starts 20 before it and
 * ends at x + 170, short of the next counter 220 further on. Extra plates go in after the
 * background and before the icon and number, so the stamina bar never hides its own figures.
 */
const counter = (i: number, item_id: number, x: number, ...plate: Scene[]): Scene[] => [
  { type: 'button', var: `btn_item_${i}`, x: x - 20, y: 14, width: 190, height: 60 },
  picture('rsl_img/money.png', { x, y: 26, width: 168, height: 34 }, '0,18,0,18'),
  ...plate,
  picture(`res/icon/item_36/${item_id}.png`, { var: `item_${i}`, x: x - 18, y: 21, width: 44, height: 44 }),
  text.onWood('', { var: `lbl_item_${i}`, x: x + 28, y: 26, width: 126, height: 32, size: 22, strokeColor: '#3b1d08' }),
]

/**
 * box_top gets no width here, so the row of buttons is placed with a negative right: counted from
 * zero, its right edge falls at 738, which is 12 inside the 750 screen. As the right edge is the
 * fixed one, a longer row grows to the left.
 */
const head = node(
  { var: 'box_top' },
  picture('hub/header.png', { var: 'img_header', y: -130 }),
  ...counter(0, STAMINA, 44, bar({ var: 'img_progress', x: 68, y: 31, width: 138 }, { color: 'green' })),
  text.onWood('', { var: 'lbl_item_cd', x: 72, y: 62, width: 126, height: 26, size: 18, color: '#ffe9b0' }),
  ...counter(1, 2045, 264),
  ...counter(2, 2047, 484),
  helpButton({ var: 'img_tanhao', x: 676, y: 14 }),
  {
    type: 'hbox',
    right: -738,
    y: 112,
    space: 8,
    children: ['btn_party', 'btn_gift', 'btn_shop', 'btn_book', 'btn_place'].map(name => placeButton(name, {})),
  },
)

/**
 * Returns a flat array, which flatMap needs to make the lines direct children of box_task. The
 * tick at 158 lies within the description's span, 126 to 194, so it takes the place of that text
 * rather than standing beside it.
 */
const taskLine = (i: number): Scene[] => {
  const y = 42 * i + 40
  // Spread before the own values of each text, so a text could still override any of these.
  const line = { y, height: 40, size: 18 }
  return [
    picture('', { var: `img_task_${i}`, x: 16, y: y - 1, width: 42, height: 42 }),
    text.body('', { ...line, var: `lbl_task_title_${i}`, x: 14, width: 112, align: 'left', wrap: true, leading: 0 }),
    text.body('', { ...line, var: `lbl_task_desc_${i}`, x: 126, width: 68, align: 'right' }),
    picture('rsl_img/gou1.png', { var: `img_task_status_${i}`, x: 158, y }),
  ]
}

/**
 * The fold button sits in box_task_title, a sibling of box_task, so it stays on screen when
 * box_task is hidden. Its middle anchor lets it be mirrored in place.
 */
const tasks = node(
  { var: 'box_area_task', y: -193 },
  node(
    { var: 'box_task', y: 54 },
    picture('pet/orders.png', { var: 'task_bg', x: 2 }),
    ...[0, 1, 2].flatMap(taskLine),
    text.onWood('', { var: 'lbl_task_title', x: 14, y: 4, width: 76, height: 30, size: 20, color: '#ffe9b0' }),
    text.onDark('', { var: 'lbl_task_desc', x: 88, y: 4, width: 110, height: 30, size: 16, align: 'right' }),
  ),
  node(
    { var: 'box_task_title', y: 54 },
    { type: 'button', var: 'btn_hide_task', skin: 'pet/fold.png', x: 232, y: 2, anchorX: 0.5, ...tapArea(40, 42) },
  ),
)

/**
 * Fills three columns and two rows from one index. For i = 4 the column is 1 and the row 1, so x
 * is 274 and y is 174. The value is aligned right and ends at x + 200, which leaves 30 before the
 * next column.
 */
const attribute = (i: number): Scene[] => {
  const place = { y: 142 + 32 * Math.floor(i / 3), height: 30, size: 21 }
  const x = 44 + 230 * (i % 3)
  return [
    text.note('', { ...place, var: `lbl_desc_${i}`, x, width: 120, align: 'left' }),
    text.body('', { ...place, var: `lbl_attr_value_${i}`, x: x + 116, width: 84, align: 'right' }),
  ]
}

/**
 * Cells are 98 wide and start every 115, so 17 stays free between them; the last, i = 5, runs from
 * 613 to 711.
 */
const grid = (i: number, ...children: Scene[]): Scene =>
  node({ var: `img_grid_${i}`, x: 38 + 115 * i, y: 218, width: 98, height: 100 }, ...children)
/**
 * The level text takes its identity from the caller: the tools pass a name, which may repeat from
 * cell to cell, and the room passes a var, which must be unique. Position and size come after the
 * spread, so the caller cannot move the text off its plate.
 */
const pictureCell = (icon: string, level: Place): Scene[] => [
  picture('rsl_frame/quality1.png', { name: 'frame' }),
  picture(icon, { x: 9, y: 4, width: 80, height: 80 }),
  picture('rsl_img/level.png', { x: 19, y: 70, width: 72, height: 24 }, '0,12,0,12'),
  text.count('', { ...level, x: 19, y: 70, width: 72, height: 24, size: 17 }),
]

/**
 * Grid 4 is made without children, while its neighbours get their pictures here. Tool images count
 * from 1, so grid 0 shows tool1.
 */
const lower = node(
  { var: 'box_area_down' },
  picture('hub/equipment.png', { x: 10, y: 84, width: 730, height: 306, touch: 'solid' }, '100,100,100,100'),
  text.name('', { var: 'lbl_title', x: 44, y: 104, width: 400, height: 36, size: 24, align: 'left' }),
  button(
    { var: 'btn_more', x: 616, y: 104, width: 88, height: 38, ...tapArea(88, 38) },
    { color: 'blue', size: 'small', label: '' },
  ),
  ...[0, 1, 2, 3, 4, 5].flatMap(attribute),
  ...[0, 1, 2, 3].map(tool => grid(tool, ...pictureCell(`pet/tool${tool + 1}.png`, { name: 'level' }))),
  grid(4),
  grid(5, ...pictureCell('pet/room.png', { var: 'lbl_room_level' })),
  { type: 'richText', var: 'rlbl_room_desc', x: 44, y: 328, width: 662, height: 32, align: 'center', valign: 'middle' },
)

/**
 * Both rings have their anchor in the middle and the same point 46, 31, so sizes 86 and 70 stay
 * concentric and can turn or scale without drifting.
 */
const ring = (name: string, size: number) =>
  picture(`hub/${name}.png`, { var: name, x: 46, y: 31, width: size, height: size, anchorX: 0.5, anchorY: 0.5 })

/**
 * Children of the inner node count from 826, so the pill at -29 stands at 797, just above the
 * lower panel. On btn_hide_down the children come after the spread and replace any that button()
 * set. The pill and the note start hidden and must be made visible by code.
 */
const under = node(
  { var: 'box_under' },
  node(
    { y: 826 },
    lower,
    tasks,
    pill(
      { var: 'lbl_auto_hunting_bg', x: 250, y: -29, width: 250, visible: false },
      text.free(say('自动狩猎中……', '自動狩獵中……', 'Auto hunting…'), { width: 250, height: 42 }),
    ),
    {
      ...button({ var: 'btn_hide_down', x: 315, y: 42, ...tapArea(120, 48) }, { color: 'wood', size: 'small' }),
      children: [picture('rsl_img/arrow_down.png', { var: 'img_hide_down', centerX: 0, centerY: -3 })],
    },
  ),
  returnButton(),
  placeButton('btn_rare_beast', { x: 540, y: 1230 }),
  {
    type: 'button',
    var: 'btn_auto',
    x: 644,
    y: 1236,
    width: 92,
    height: 86,
    children: [picture('hub/auto.png'), ring('auto1', 86), ring('auto2', 70)],
  },
  {
    ...picture('rsl_img/jiugong49.png', { var: 'img_note_tips', x: 18, y: 1182, visible: false }, '14,16,27,34'),
    children: [text.body('', { var: 'lbl_note_tips', x: 20, height: 52 })],
  },
)

/** The ground stays in the middle of any screen; the head hangs from the top and the rest from the bottom. */
export default node(
  { width: 750, height: 1334 },
  node(
    { var: 'box_middle', y: -167 },
    picture('', { var: 'hunt_scene', width: 750, height: 1668 }),
    node({ var: 'box_area_eff', touch: 'none' }),
    pill(
      { var: 'img_first_hunt', x: 215, y: 472, width: 320 },
      text.free(say('点击陷阱开始狩猎', '點擊陷阱開始狩獵', 'Tap the trap to hunt'), { width: 320, height: 42 }),
    ),
    node({ var: 'btn_click_hunting', y: 400, width: 750, height: 1000 }),
  ),
  head,
  under,
  node({ var: 'box_effect', y: -167, touch: 'none' }),
)
