import { Caption } from '../../../src/declarations/captions'
import { cardLink } from '../../kit/offers'
import { say } from '../../kit/recipe'
import { button, mainButton, node, picture, text, well } from '../../kit/scene'

const width = 502
const BUTTONS = 196

export default node(
  { width, height: 360 },
  well(
    { y: 4, width, height: 140 },
    picture('treasure/die.png', { x: 18, y: 16, width: 108, height: 108 }),
    text.name('', { var: 'lbl_desc_0', x: 140, y: 18, height: 40 }),
    text.note('', { var: 'lbl_desc_1', x: 140, y: 62, height: 28, size: 20 }),
    text.note('', { var: 'lbl_desc_2', x: 140, y: 92, height: 28, size: 20 }),
  ),
  node({ var: 'box_item', x: 12, y: 154, width: 228, height: 36 }),
  mainButton({ var: 'dirc_btn', x: 12, y: BUTTONS }, say('购买', '購買', 'Buy')),
  {
    ...button({ var: 'free_btn', x: 262, y: BUTTONS }, { color: 'green' }),
    children: [
      picture('rsl_img/video.png', { x: 40, y: 15 }),
      picture(`res/icon/title_btn/${Caption.FreeForVideo}.png`, { centerX: 22, centerY: -3 }),
    ],
  },
  {
    ...mainButton({ var: 'confirm_btn', x: 137, y: BUTTONS, visible: false }),
    children: [picture(`res/icon/title_btn/${Caption.Confirm}.png`, { centerX: 0, centerY: -4 })],
  },
  text.note('', { var: 'lbl_tips', y: 282, width, height: 30 }),
  cardLink({ x: 121, y: 306 }),
)
