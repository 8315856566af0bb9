import { say } from '../../kit/recipe'
import { button, closeButton, node, picture, text, well, windowFrame } from '../../kit/scene'

/** The whole bag: five columns, seven rows in view. */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node({ x: 12, y: 100, width: 726, height: 1160, touch: 'solid' }, windowFrame({ height: 1160 })),
  picture('res/icon/title_font/bag.png', { x: 245, y: 56 }),
  closeButton({ var: 'btn_close', x: 670, y: 62 }),
  well({ var: 'item_win', x: 40, y: 160, width: 670, height: 938 }),
  text.onWood(say('容量', '容量', 'Slots'), { x: 56, y: 1128, height: 62 }),
  text.body('', { var: 'capacity_lab', x: 130, y: 1128, height: 62 }),
  button({ var: 'tidy_btn', x: 534, y: 1124 }, { size: 'medium', label: say('整理', '整理', 'Tidy up') }),
)
