import { node } from '../../kit/scene'

export default node(
  { width: 640, height: 861 },
  { type: 'list', var: 'item_list', x: 14, width: 612, height: 861, columns: 3, direction: 'y' },
)
