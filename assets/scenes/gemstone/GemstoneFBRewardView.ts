import type { Scene } from '../../kit/recipe'
import { node, rewardList, rewardRow } from '../../kit/scene'

const width = 596

/** What the chapters of the mine bring. */
export default node({ width, height: 678 }, {
  ...rewardList('list_reward', 10, { x: 0, width }),
  cell: rewardRow(width),
} as Scene)
