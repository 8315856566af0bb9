import { button, node, picture, text } from '../../kit/scene'
import { resultItems } from '../../kit/scene/results'

/** How a fight ended: the ribbon on the upper edge of a band with the rewards, or with the ways to more strength. */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node(
    // The pivot grows with the box on large screens, a place of its own wouldn't.
    { var: 'base_box', pivotY: -430, width: 750, height: 440, touch: 'solid' },
    picture('res/icon/get_item_bg/item_list_bg.png', { y: 108, width: 750, height: 330 }, '24,0,24,0'),
    node({ var: 'efffect_box', y: 110 }),
    text.free('', { var: 'lab_up', x: 0, y: 190, width: 750 }),
    picture('rsl_img/tip_huawen.png', { centerX: 0, y: 226 }),
    ...resultItems(274),
    text.free('', { var: 'lab_down', y: 396, width: 750 }),
    button({ var: 'btn_continue', x: 260, y: 520, visible: false }, { color: 'gold' }),
    text.free('', { var: 'lab_close', y: 484, width: 750, anchorY: 1 }),
    text.free('', { var: 'lab_countdown', y: 508, width: 750, anchorY: 0.5 }),
  ),
)
