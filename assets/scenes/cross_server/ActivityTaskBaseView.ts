import { node, picture, rowList, taskCard } from '../../kit/scene'

const width = 658

export default node(
  { width: 674, height: 870 },
  picture('', { var: 'img_title_bg', x: 8, width, height: 170 }),
  rowList({ var: 'task_list', x: 8, width, top: 184, bottom: 0 }, taskCard(width), 12),
)
