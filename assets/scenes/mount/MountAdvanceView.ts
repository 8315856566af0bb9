import { card, growthRows, mainButton, node, picture, text } from '../../kit/scene'
import { PLINTH, plinth } from '../../kit/stable'

const width = 530
const right = width - PLINTH.width

/** The mount as it is and as it will be, and how its values change. */
export default node(
  { width, height: 817 },
  text.name('', { var: 'lb_title1', y: 14, width: PLINTH.width, height: 40 }),
  text.name('', { var: 'lb_title2', x: right, y: 14, width: PLINTH.width, height: 40 }),
  plinth({ var: 'bg_old', y: 58 }),
  picture('rsl_img/arrow2.png', { x: 243, y: 152, width: 44, height: 44 }),
  plinth({ var: 'bg_new', x: right, y: 58 }),
  card(
    { y: 314, width, height: 296 },
    text.name('', { var: 'lb_title3', y: 10, width, height: 44 }),
    growthRows({ var: 'attr_list', x: 32, y: 58, width: width - 64 }, 5, 45),
  ),
  text.note('', { var: 'lb_tips', y: 624, width, height: 36 }),
  node({ var: 'cost_wid', x: 84, y: 676, width: 176, height: 36 }),
  node({ var: 'stock_wid', x: 276, y: 676 }),
  mainButton({ var: 'btn_advance', x: 151, y: 724 }),
)
