/*
 * Shows the time gained, the rewards in a row that scrolls sideways, and a button to confirm.
 */
import { card, mainButton, node, picture, text, well } from '../../kit/scene'

const WIDTH = 573

/**
 * The time ends 24 before the card's right edge. Reward cells repeat every 102, so five fit whole
 * and a sixth shows in part; they are empty boxes for code to fill.
 */
export default node(
  { width: WIDTH, height: 408 },
  card(
    { y: 10, width: WIDTH, height: 84 },
    picture('pet_explore/quick.png', { x: 22, y: 13 }),
    text.name('', { var: 'lb_time_title', x: 94, width: 260, height: 84, align: 'left' }),
    text.enough('', { var: 'lb_time', x: WIDTH - 224, width: 200, height: 84, size: 32, align: 'right' }),
  ),
  well(
    { y: 112, width: WIDTH, height: 186 },
    text.name('', { var: 'lb_reward_title', y: 10, width: WIDTH, height: 42 }),
    {
      type: 'list',
      var: 'item_list',
      centerX: 0,
      y: 62,
      width: WIDTH - 16,
      height: 104,
      direction: 'x',
      rows: 1,
      spaceX: 4,
      cell: node({ width: 98, height: 100 }),
    },
  ),
  mainButton({ var: 'btn_ok', centerX: 0, y: 318 }),
)
