import { card, mainButton, node, picture, text, well } from '../../kit/scene'
import { attrLines, PLINTH, plinth, stall, stalls } from '../../kit/stable'

const width = 530
const right = width - PLINTH.width
const lines = (name: string) =>
  attrLines({ var: name, x: 16, y: 8, width: PLINTH.width - 32 }, { height: 30, size: 20, ranges: true })

/** The mount that grows at the left, the one that it is fed at the right, those to choose from below. */
export default node(
  { width, height: 913 },
  text.name('', { var: 'lb_title1', y: 8, width: PLINTH.width, height: 40 }),
  text.name('', { var: 'lb_title2', x: right, y: 8, width: PLINTH.width, height: 40 }),
  plinth({ var: 'old_bg', y: 50 }),
  picture('rsl_img/arrow2.png', { x: 287, y: 144, width: 44, height: 44, skewY: 180 }),
  plinth({ var: 'new_bg', x: right, y: 50 }),
  card({ y: 296, width: PLINTH.width, height: 204 }, lines('old_attr_box')),
  card(
    { x: right, y: 296, width: PLINTH.width, height: 204 },
    lines('new_attr_box'),
    text.note('', {
      var: 'lb_raises',
      x: 12,
      width: PLINTH.width - 24,
      height: 204,
      size: 24,
      leading: 10,
      wrap: true,
    }),
  ),
  well(
    { x: -6, y: 516, width: width + 12, height: 300 },
    text.body('', { var: 'lb_bag', y: 8, width: width + 12, height: 40 }),
    stalls({ x: 6, y: 48, height: 244 }, 5, stall()),
    text.note('', { var: 'lb_no_mount', x: 40, y: 48, width: width - 68, height: 220, wrap: true }),
  ),
  mainButton({ var: 'btn_swallow', x: 151, y: 828 }),
)
