/*
 * Shows a list of rewards whose rows are as wide as the list.
 */
import { node, rewardList, rewardRow } from '../../kit/scene'

const WIDTH = 600

export default node({ width: WIDTH, height: 680 }, {
  ...rewardList('reward_list', 10, { x: 0, width: WIDTH }),
  cell: rewardRow(WIDTH),
} as ReturnType<typeof node>)
