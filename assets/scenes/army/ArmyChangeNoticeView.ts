import { mainButton, node, picture, text } from '../../kit/scene'

export default node(
  { width: 464, height: 280 },
  picture('rsl_img/input.png', { x: 12, y: 12, width: 440, height: 128 }, '20,20,20,20'),
  {
    type: 'input',
    var: 'txt_input',
    x: 32,
    y: 26,
    width: 400,
    height: 100,
    size: 24,
    leading: 5,
    color: '#745246',
    multiline: true,
    wrap: true,
  },
  text.note('', { var: 'lb_tips', y: 146, width: 464, height: 32 }),
  mainButton({ var: 'btn_ok', centerX: 0, y: 190 }),
)
