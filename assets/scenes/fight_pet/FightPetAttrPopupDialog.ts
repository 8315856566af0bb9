import { PET_ATTRIBUTES } from '../../../src/declarations/features/pets'
import { valueRows } from '../../kit/pets'
import { say } from '../../kit/recipe'
import { dialog, well } from '../../kit/scene'

export default dialog(
  { width: 460, height: 650 },
  { title: say('战宠属性', '戰寵屬性', 'Attributes') },
  well(
    { x: 30, y: 100, width: 400, height: 512 },
    valueRows({ var: 'box_sv', x: 30, y: 16, width: 340 }, PET_ATTRIBUTES.length, 40),
  ),
)
