import { node } from '../../kit/scene'

export default node(
  { width: 640, height: 861 },
  { type: 'list', var: 'list_wid', width: 640, height: 861, columns: 3, direction: 'y', spaceX: 14, sliced: true },
)
