import { closeHint, node, text } from '../../kit/scene'

/** One thing in the middle of the screen, with its effect round it. */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node(
    { var: 'base_box', width: 750, height: 1334 },
    node({ var: 'effect_box', x: 375, y: 600 }),
    node({ var: 'box_item', x: 375, y: 600, width: 98, height: 100, anchorX: 0.5, anchorY: 0.5 }),
    closeHint('lab_close', { y: 832 }, { plate: 2 }),
    text.free('', { var: 'lab_down', y: 874, width: 750 }),
  ),
)
