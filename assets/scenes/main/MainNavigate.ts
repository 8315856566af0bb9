import { chestArea } from '../../kit/hub/chest'
import { menus } from '../../kit/hub/menus'
import { summary } from '../../kit/hub/summary'
import { node, picture } from '../../kit/scene'

/** The game's home. Red dots and the guide find its widgets by name. */
export default node(
  { width: 750, height: 1334 },
  picture('', { var: 'img_bg', y: 1359, width: 750, height: 1668, anchorY: 1, cached: true }),
  // Where the screen is low, the task covers it.
  picture('hub/island.png', { x: 257, y: 520 }),
  chestArea,
  summary,
  ...menus,
)
