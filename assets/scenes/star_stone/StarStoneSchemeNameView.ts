import { input, mainButton, node, text } from '../../kit/scene'

export default node(
  { width: 430, height: 290 },
  text.body('', { var: 'lab_tip', width: 430, height: 60, wrap: true }),
  input({ var: 'input_name', x: 25, y: 80, width: 380 }),
  mainButton({ var: 'btn_update', x: 101, y: 186 }),
)
