import { attrRows, dialog, well } from '../../kit/scene'

export default dialog(
  { width: 680, height: 494 },
  {},
  well({ x: 30, y: 100, width: 620, height: 360 }, attrRows({ var: 'box_attrs', x: 24, y: 18, width: 572 }, 2, 9)),
)
