import { say } from '../../kit/recipe'
import { mainButton, node, picture, pill, text } from '../../kit/scene'
import { DIE_REST, type Spot, trail } from '../../totems/layout'
import { medalButton, outdoors } from '../../totems/scenes'

const SIDE = 80

/** The stone itself is part of the land. Nearer prizes stand before farther ones. */
const cell = ([x, y]: Spot, index: number) =>
  node(
    {
      var: `box_treasure_${index}`,
      x: x - SIDE / 2,
      y: y - SIDE / 2,
      width: SIDE,
      height: SIDE,
      depth: y,
      hitRect: [0, -12, SIDE, SIDE],
    },
    picture('treasure/lucky.png', { name: 'img_lucky', x: -14, y: -30, visible: false }),
    picture('', { name: 'box_item', x: 10, y: -10, width: 60, height: 60 }),
    text.count('', { name: 'lbl_num', y: 42, width: SIDE, height: 22, size: 18 }),
  )

export default outdoors(
  { land: 'res/icon/treasure/bg.png', title: say('夺宝', '奪寶', 'Treasure'), help: 'btn_info' },
  node({}, ...trail.map(cell)),
  picture('treasure/die.png', { var: 'img_dice', x: DIE_REST[0] - 60, y: DIE_REST[1] - 60 }),
  node({ var: 'box_walk' }),
  pill(
    { var: 'box_free', x: 265, y: 1154, width: 220, height: 44 },
    text.onDark('', { var: 'lbl_free_count_desc_0', x: 22, height: 42, size: 22 }),
    text.gain('', { var: 'lbl_free_count_desc_1', x: 130, width: 70, height: 42, align: 'right' }),
  ),
  node({ var: 'box_cost', x: 265, y: 1154, width: 220, height: 44 }),
  mainButton({ var: 'btn_roll', x: 261, y: 1204 }),
  medalButton('treasure/records.png', { var: 'btn_record', x: 116, y: 1184 }),
  medalButton('treasure/more.png', { var: 'btn_add', x: 546, y: 1184 }),
)
