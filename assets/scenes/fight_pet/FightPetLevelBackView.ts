import { refund } from '../../kit/pets'
import { mainButton, node, otherButton } from '../../kit/scene'

export default node(
  { width: 516, height: 394 },
  ...refund(516),
  node({ var: 'money_box', x: 326, y: 256 }),
  otherButton({ var: 'btn_cancle', centerX: -132, y: 302 }),
  mainButton({ var: 'btn_ok', centerX: 132, y: 302 }),
)
