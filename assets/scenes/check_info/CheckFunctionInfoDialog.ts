import { attrWell, inspectionDialog, MEADOW, meadow, WIDTH } from '../../kit/inspection'
import { picture } from '../../kit/scene'

const ZOOM = 1.3

export default inspectionDialog(
  { width: WIDTH, height: 670 },
  '',
  meadow(
    102,
    { x: MEADOW.width / 2 - 128 * ZOOM, y: MEADOW.feet - 170 * ZOOM, scaleX: ZOOM, scaleY: ZOOM },
    picture('', { var: 'wing_icon', centerX: 0, y: 90, width: 128, height: 128 }),
  ),
  attrWell(422, 5),
)
