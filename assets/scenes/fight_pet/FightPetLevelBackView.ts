/*
 * Lays out a 516-wide refund panel, its money box above two buttons set 132 either side of centre.
 */
import { refund } from '../../kit/pets'
import { mainButton, node, otherButton } from '../../kit/scene'

export default node(
  { width: 516, height: 394 },
  ...refund(516),
  node({ var: 'money_box', x: 302, y: 252, width: 176, height: 44 }),
  otherButton({ var: 'btn_cancle', centerX: -132, y: 302 }),
  mainButton({ var: 'btn_ok', centerX: 132, y: 302 }),
)
