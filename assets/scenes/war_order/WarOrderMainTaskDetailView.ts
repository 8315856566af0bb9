/*
 * Shows one list of task cards, both 600 wide.
 */
import { node, rowList, taskCard } from '../../kit/scene'

export default node(
  { width: 616, height: 799 },
  rowList({ var: 'list_tasks', y: 8, width: 600, height: 786 }, taskCard(600)),
)
