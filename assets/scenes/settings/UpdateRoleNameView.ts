/*
 * Fills the shared one-line form for a new name. The tip and the cost box overlap, so they are
 * meant to take turns.
 */
import { say } from '../../kit/recipe'
import { node, text } from '../../kit/scene'
import { oneLineForm } from '../../kit/settings'

export default oneLineForm(
  say('请输入名字', '請輸入名字', 'Enter a name'),
  say('最多6个汉字或12个字母', '最多6個中文字或12個英文字母', 'Up to 12 letters'),
  text.enough('', { var: 'lab_tip', y: 144, width: 429, height: 36 }),
  node({ var: 'box_cost', x: 150, y: 146, width: 128, height: 36 }),
)
