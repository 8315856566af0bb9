import { node, picture } from '../../kit/scene'

/** The icon appears where the effect lets it out. */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  node(
    { var: 'main_wid', width: 750, height: 1334, touch: 'none' },
    node(
      { var: 'icon_bg', x: 375, y: 667, width: 96, height: 96, anchorX: 0.5, anchorY: 0.5, depth: 2, visible: false },
      picture('', { var: 'icon', centerX: 0, centerY: 0, scaleX: 1.5, scaleY: 1.5 }),
    ),
  ),
)
