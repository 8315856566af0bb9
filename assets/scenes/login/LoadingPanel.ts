/*
 * Shows a turning-circle picture with a "Connecting…" plate across it.
 */
import { say } from '../../kit/recipe'
import { label, node, picture } from '../../kit/scene'

/**
 * Shared by the plate picture and its label so that they stay aligned. It is wider than the 200
 * box, and x -30 keeps it centred: -30 + 130 = 100.
 */
const plate = { x: -30, y: 166, width: 260, height: 56 }

/**
 * The circle is anchored at its middle, so it can be rotated in place.
 */
export default node(
  { width: 200, height: 200, touch: 'through' },
  picture('loading/load.png', { var: 'circle', x: 100, y: 100, anchorX: 0.5, anchorY: 0.5 }),
  picture('rsl_img/hint_plate.png', plate, '21,22,21,22'),
  label('free', say('正在连接……', '正在連線……', 'Connecting…'), { ...plate, size: 28 }),
)
