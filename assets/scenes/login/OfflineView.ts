import { button, node, picture, text } from '../../kit/scene'

/** Stands on the stage itself: code gives it the screen's size and scales the box in its middle. */
export default node(
  { width: 750, height: 1334, touch: 'solid' },
  node(
    { var: 'base_box', width: 560, height: 460, centerX: 0, centerY: 0 },
    picture('res/icon/login/offline_bg.png'),
    picture('login/offline.png', { centerX: 0, y: 42 }),
    text.large('', { var: 'lab_reason', x: 50, y: 236, width: 460, height: 84, wrap: true, leading: 8 }),
    button({ var: 'btn_restart', centerX: 0, y: 342 }),
  ),
)
