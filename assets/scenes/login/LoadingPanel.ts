import { say } from '../../kit/recipe'
import { label, node, picture } from '../../kit/scene'

export default node(
  { width: 200, height: 200, touch: 'through' },
  picture('loading/load.png', { var: 'circle', x: 100, y: 100, anchorX: 0.5, anchorY: 0.5 }),
  label('free', say('正在连接…', '正在連線…', 'Connecting…'), { y: 166, width: 200, height: 36 }),
)
