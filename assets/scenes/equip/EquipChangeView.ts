/*
 * Lays out the screen for changing looks: a preview with four outfit buttons and an attribute
 * panel, five tabs, a grid of pieces and a bottom row of buttons. Tabs and their red dots are
 * separate siblings joined only by index, so both position formulas have to change together. Some
 * parts share a place, such as text_dress_attr with attr_box and btn_equip with text_tips, so code
 * has to choose which to show.
 */
import type { Scene } from '../../kit/recipe'
import { say } from '../../kit/recipe'
import { button, mainButton, node, picture, redDot, smallButton, text, well } from '../../kit/scene'

const width = 674
/**
 * Counts from 0. Tabs are 148 wide at a pitch of 162, so 14 stays free between them and the fifth
 * ends at 20 + 648 + 148 = 816, past the width of 674.
 */
const tab = (index: number): Scene => ({
  type: 'button',
  var: `tab_btn_${index}`,
  skin: 'rsl_img/btn2-1.png',
  x: 20 + 162 * index,
  y: 352,
  width: 148,
  height: 50,
  slice: '18,22,20,22',
  hitRect: [0, -3, 148, 56],
})

/**
 * Counts from 1, unlike the tabs. Name and number lie in one box with opposite alignment, so a
 * line takes a single height of 26. The sixth line ends at 5 * 26 + 26 = 156, within the 160 of
 * attr_box.
 */
const line = (index: number): Scene[] => [
  text.small('', { var: `lab_attr_name${index}`, x: 8, y: 26 * (index - 1), width: 172, height: 26, align: 'left' }),
  text.small('', { var: `lab_attr_num${index}`, x: 8, y: 26 * (index - 1), width: 172, height: 26, align: 'right' }),
]

/**
 * Five cells with their gaps fill the list's width: 5 * 110 + 4 * 18 = 622. The lock and the check
 * mark overlap in the lower right corner.
 */
const cell: Scene = node(
  { width: 110, height: 112 },
  picture('rsl_img/select_frame.png', { var: 'cell_img_select' }),
  picture('', { var: 'cell_bg', x: 6, y: 6, width: 98, height: 100 }),
  picture('', { var: 'cell_img_equip' }),
  picture('rsl_img/lock.png', { var: 'cell_img_lock', x: 66, y: 62, width: 32, height: 38 }),
  picture('rsl_img/gou1.png', { var: 'cell_gou', x: 64, y: 66, width: 36, height: 33 }),
  redDot(110, { var: 'cell_img_redpoint', x: 82, y: 2 }),
)

/** The looks of what the figure shows, worn in four outfits. */
export default node(
  { width, height: 860 },
  node(
    { var: 'top_bg', x: 27, y: 14, width: 620, height: 326 },
    picture('res/icon/equip_change/room.png', { x: -10, y: -14, width: 640, height: 340 }),
    ...[0, 1, 2, 3].map(index =>
      button({ var: `btn_prefab_${index}`, x: 8, y: 20 + 72 * index, width: 132, height: 48 }, { size: 'small' }),
    ),
    node(
      { x: 418, y: 40, width: 196, height: 222 },
      picture('rsl_img/jiugong61.png', { width: 196, height: 222, alpha: 0.92 }, '20,20,20,20'),
      text.note('', { var: 'text_dress', y: 8, width: 196, height: 30, size: 20 }),
      text.small('', { var: 'text_dress_attr', x: 14, y: 70, width: 168, height: 100, wrap: true, leading: 6 }),
      node({ var: 'attr_box', x: 4, y: 48, width: 188, height: 160 }, ...[1, 2, 3, 4, 5, 6].flatMap(line)),
    ),
  ),
  ...[0, 1, 2, 3, 4].map(tab),
  ...[0, 1, 2, 3, 4].map(index =>
    redDot(0, { var: `tab_redpoint_${index}`, x: 150 + 162 * index, y: 346, touch: 'none' }),
  ),
  well({ x: 14, y: 412, width: 646, height: 360 }),
  {
    type: 'list',
    var: 'list_equip',
    direction: 'y',
    x: 26,
    y: 417,
    width: 622,
    height: 350,
    columns: 5,
    spaceX: 18,
    spaceY: 6,
    cell,
  },
  mainButton({ var: 'btn_equip', x: 223, y: 780 }),
  text.note('', { var: 'text_tips', x: 180, y: 782, width: 314, height: 72, size: 22, wrap: true }),
  smallButton({ var: 'btn_shop', x: 20, y: 794, width: 148 }, say('商店', '商店', 'Shop'), 'blue'),
  smallButton({ var: 'btn_all_attr', x: 506, y: 794, width: 148 }, say('总属性', '總屬性', 'Bonuses'), 'blue'),
)
