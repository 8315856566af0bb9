import { attrWell, featureHead, inspectionDialog, WIDTH } from '../../kit/inspection'
import { say } from '../../kit/recipe'

export default inspectionDialog(
  { width: WIDTH, height: 482 },
  say('星图', '星圖', 'Star Map'),
  featureHead(102, 'check_info/icon_star_stone.png'),
  attrWell(236, 5),
)
