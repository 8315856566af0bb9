import { node } from '../../kit/scene'

/** Stands on the stage: code gives it the screen's size and scales the box in its middle. */
export default node(
  { width: 750, height: 1334, touch: 'solid' },
  node({ var: 'model_wid', width: 100, height: 1668, centerX: 0, centerY: 0 }),
)
