import { attrWell, featureHead, inspectionDialog, WIDTH } from '../../kit/inspection'
import { say } from '../../kit/recipe'
import { node } from '../../kit/scene'

export default inspectionDialog(
  { width: WIDTH, height: 834 },
  say('狩猎', '狩獵', 'Hunting'),
  featureHead(102, 'check_info/icon_hunting_room.png', '0'),
  attrWell(234, 5, { suffix: '0' }),
  node(
    { var: 'box_codex', y: 454, width: WIDTH },
    featureHead(0, 'check_info/icon_hunting_illus.png', '1'),
    attrWell(132, 5, { suffix: '1' }),
  ),
)
