import { button, card, helpButton, node, picture, text } from '../../kit/scene'
import { SKY } from '../../stars/constellations'
import { attrList, eachHole, skyTip, starChart, stone, TAB, warehouse } from '../../stars/scene-parts'

const STONE_SIZE = 69
const dark = (name: string, x: number, y: number, width: number, height: number) =>
  picture('rsl_img/dark.png', { var: name, x, y, width, height }, '14,14,14,14')

/** The sky with its stones, what they add up to, and the warehouse. */
export default node(
  TAB,
  starChart({ x: 10 }),
  picture('star_stone/name_plate.png', { x: 147, y: 6 }),
  text.onDark('', { var: 'lab_map_name', x: 177, y: 8, width: 320, height: 46, color: '#ffeeb8' }),
  helpButton({ var: 'btn_tip', x: 590, y: 20, width: 48, height: 51 }),
  skyTip(10),
  card(
    { x: 10, y: 478, width: 486, height: 148 },
    attrList({ x: 10, y: 4, width: 468, height: 104 }, 2, 2),
    dark('img_extra_att_bg', 10, 109, 466, 32),
    text.onDark('', { var: 'lab_extra_attr', x: 20, y: 109, width: 446, height: 31 }),
  ),
  button({ var: 'btn_change_scheme', x: 504, y: 484 }, { color: 'blue', size: 'medium' }),
  button({ var: 'btn_change_starmap', x: 504, y: 560 }, { color: 'blue', size: 'medium' }),
  node({ var: 'box_set_stones', x: 10 }, ...eachHole(() => stone(STONE_SIZE, {}))),
  ...warehouse(2),
  {
    ...dark('img_warehouse_tip_bg', 10, 638, SKY.width, 292),
    alpha: 0.9,
    visible: false,
    children: [text.onDark('', { var: 'lab_warehouse_tip', width: SKY.width, height: 292, size: 30 })],
  },
  node({ var: 'item_icon_move_box', x: 10 }, stone(STONE_SIZE, { var: 'img_dragged' })),
)
