import { say } from '../../kit/recipe'
import { dialogTitle, ground, mainButton, node, otherButton, picture, text } from '../../kit/scene'

/** Stands on the stage itself: code gives it the screen's size and scales the box in its middle. */
export default node(
  { width: 750, height: 1334, touch: 'solid' },
  node(
    { var: 'base_box', width: 560, height: 528, centerX: 0, centerY: 0 },
    ground('common_bg2/bg.png', '178,128,193,127'),
    ...dialogTitle(say('提示', '提示', 'Notice')),
    picture('res/icon/login/offline_bg.png', { x: 30, y: 98 }),
    picture('login/offline.png', { centerX: 0, y: 126 }),
    text.large('', { var: 'lab_reason', x: 40, y: 302, width: 480, height: 90, wrap: true, leading: 8 }),
    otherButton({ var: 'btn_back', left: 30, bottom: 40 }),
    mainButton({ var: 'btn_restart', right: 30, bottom: 40 }),
  ),
)
