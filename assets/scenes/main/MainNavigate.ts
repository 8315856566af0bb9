import { chestArea } from '../../kit/hub/chest'
import { menus } from '../../kit/hub/menus'
import { summary } from '../../kit/hub/summary'
import { node, picture } from '../../kit/scene'

/** The game's home. Red dots and the guide find its widgets by name. */
export default node(
  // Windows stand over it, and their changes shall not build its drawing anew.
  { width: 750, height: 1334, cached: true },
  picture('', { var: 'img_bg', y: 1359, width: 750, height: 1668, anchorY: 1 }),
  // Where the screen is low, the task covers it.
  picture('hub/island.png', { x: 257, y: 520 }),
  chestArea,
  summary,
  ...menus,
)
