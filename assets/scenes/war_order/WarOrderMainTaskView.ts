/*
 * Fills the shared page with a task list that stays 4 clear of TOP and FOOT.
 */
import { rowList, taskCard } from '../../kit/scene'
import { FOOT, page, TOP } from '../../war_order/scenes'

export default page(rowList({ var: 'list_tasks', y: TOP + 4, height: FOOT - TOP - 8 }, taskCard()))
