/*
 * Fills the shared weekly page with the standard task card.
 */
import { taskCard } from '../../kit/scene'
import { page } from '../../weekly/scenes'

export default page(taskCard())
