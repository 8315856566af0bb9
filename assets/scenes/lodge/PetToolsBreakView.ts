/*
 * Lays out the page for a tool's break, with the tool, its growth and the task it needs.
 * lbl_no_task and box_task share the card, so one replaces the other. The effect box comes last to
 * play above everything, and takes no touches.
 */
import { bar, card, mainButton, node, text } from '../../kit/scene'
import { toolGrowth, toolsHead } from '../../kit/scene/lodge'

export default node(
  { width: 674, height: 786 },
  ...toolsHead(),
  toolGrowth(),
  card(
    { x: 22, y: 564, width: 630, height: 120 },
    text.note('', { var: 'lbl_task_title', y: 6, width: 630, height: 32, size: 20 }),
    text.body('', { var: 'lbl_no_task', x: 40, y: 40, width: 550, height: 68, size: 22, wrap: true }),
    node(
      { var: 'box_task' },
      text.name('', { var: 'lbl_task', x: 20, y: 38, width: 590, height: 38 }),
      bar({ var: 'bar_task', x: 115, y: 82, width: 400 }),
      text.onBar('', { var: 'lbl_progress', x: 115, y: 82, width: 400, height: 23 }),
    ),
  ),
  mainButton({ var: 'btn_break', centerX: 0, y: 700 }),
  node({ var: 'box_effect', x: 337, y: 110, touch: 'none' }),
)
