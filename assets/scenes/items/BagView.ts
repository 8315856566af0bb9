import { say } from '../../kit/recipe'
import { button, closeButton, node, picture, text, well, windowFrame } from '../../kit/scene'

/** The whole bag: five columns, seven rows in view. */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node({ x: 12, y: 100, width: 726, height: 1160, touch: 'solid' }, windowFrame({ height: 1160 })),
  picture('res/icon/title_font/bag.png', { x: 245, y: 56 }),
  closeButton({ var: 'btn_close', x: 670, y: 62 }),
  well({ var: 'item_win', x: 40, y: 160, width: 670, height: 938 }),
  node(
    { x: 52, y: 1137, width: 204, height: 34 },
    picture('rsl_img/money.png', { width: 204, height: 34 }, '0,18,0,18'),
    text.onWood(say('容量', '容量', 'Slots'), { x: 18, height: 32, size: 21 }),
    text.onWood('', { var: 'capacity_lab', right: 18, height: 32, align: 'right' }),
  ),
  button({ var: 'tidy_btn', x: 534, y: 1124 }, { size: 'medium', label: say('整理', '整理', 'Tidy up') }),
)
