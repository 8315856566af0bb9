import { node } from '../../kit/scene'
import { goodsList } from '../../kit/scene/lodge'

export default node({ width: 640, height: 861 }, goodsList(0))
