/*
 * Pops up a pet's values, with as many rows as there are attributes. The well keeps its height if
 * that number grows.
 */
import { PET_ATTRIBUTES } from '../../../src/declarations/features/pets'
import { valueRows } from '../../kit/pets'
import { dialog, well } from '../../kit/scene'

export default dialog(
  { width: 460, height: 650 },
  {},
  well(
    { x: 30, y: 100, width: 400, height: 512 },
    valueRows({ var: 'box_sv', x: 30, y: 16, width: 340 }, PET_ATTRIBUTES.length, 40),
  ),
)
