/*
 * Sets a new animal's row above a list of old ones. The heading comes last, so it lies over the
 * well's top edge.
 */
import { node, well } from '../../kit/scene'
import { animalList, animalRow, heading } from '../../kit/scene/hunting'

export default node(
  { width: 589, height: 715 },
  animalRow({ var: 'box_new', x: 12, y: 8, width: 565 }),
  well(
    { y: 176, width: 589, height: 536 },
    animalList({ var: 'list_old', x: 12, y: 36, width: 565, height: 490, direction: 'y' }, 'green'),
  ),
  heading('title', { var: 'box_heading', y: 154, width: 589 }),
)
