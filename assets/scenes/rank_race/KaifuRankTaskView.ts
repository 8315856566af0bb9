/*
 * Holds a list of tasks as wide as its page.
 */
import { node, rewardList, rewardRow } from '../../kit/scene'

const [width, height] = [593, 856]

export default node({ width, height }, rewardList('task_list', 8, { x: 0, width, cell: rewardRow(width) }))
