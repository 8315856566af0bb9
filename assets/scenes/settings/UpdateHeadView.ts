/*
 * Shows the current portrait at a large size, with three buttons below to replace or reset it.
 */
import { say } from '../../kit/recipe'
import { button, node, picture, text } from '../../kit/scene'

/**
 * Shared by ground and frame so that they coincide. The portrait between them is 20 smaller on all
 * sides: 105 + 20 = 125 and 340 - 40 = 300.
 */
const frame = { x: 105, y: 16, width: 340, height: 340 }
const hint = say('其他玩家也能看到你的头像', '其他玩家也能看到你的頭像', 'Other players will see your picture')

export default node(
  { width: 550, height: 550 },
  picture('setting/head_ground.png', frame),
  picture('', { var: 'img_head', x: 125, y: 36, width: 300, height: 300 }),
  picture('setting/head_frame.png', frame),
  text.note(hint, { y: 380, width: 550, height: 40 }),
  button({ var: 'btn_upload', x: 15, y: 456 }, { color: 'green', size: 'medium' }),
  button({ var: 'btn_paizhao', x: 195, y: 456 }, { color: 'blue', size: 'medium' }),
  button(
    { var: 'btn_resume', x: 375, y: 456 },
    { color: 'wood', size: 'medium', label: say('恢复默认', '恢復預設', 'Reset'), labelSize: 26 },
  ),
)
