/*
 * Lays out a scrolling grid of food in one well.
 */
import { cellGrid, node, picture, well } from '../../kit/scene'

/**
 * The check mark comes last, so it lies over the icon's upper right corner.
 */
const bait = node(
  { width: 98, height: 100 },
  picture('rsl_frame/quality_bg.png'),
  node({ name: 'icon', width: 98, height: 100 }),
  picture('rsl_img/gou1.png', { name: 'img_check', x: 62, y: -2 }),
)

export default node(
  { width: 504, height: 509 },
  well(
    { y: 6, width: 504, height: 498 },
    cellGrid({ var: 'list_food', x: 23, y: 18, width: 460, height: 464 }, 4, bait, [120, 120]),
  ),
)
