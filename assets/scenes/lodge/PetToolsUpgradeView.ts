/*
 * Lays out the page for a tool's upgrade. box_cost and lbl_break_tip share one line, so one shows
 * at a time.
 */
import { mainButton, node, text } from '../../kit/scene'
import { toolGrowth, toolsHead } from '../../kit/scene/lodge'

export default node(
  { width: 674, height: 720 },
  ...toolsHead(),
  toolGrowth(),
  node({ var: 'box_cost', y: 576, width: 674, height: 44 }),
  text.note('', { var: 'lbl_break_tip', x: 22, y: 576, width: 630, height: 44 }),
  mainButton({ var: 'btn_upgrade', centerX: 0, y: 630 }),
)
