/*
 * Shows the camp with its chest, the income card, tips, the cost and the button to collect, all to
 * the width of the camp picture.
 */
import { CAMP, incomeCard } from '../../kit/exploration'
import { richLine } from '../../kit/pets'
import { mainButton, node, picture } from '../../kit/scene'

const { width } = CAMP

/**
 * lb_active can be pressed although it looks like a line of text: it has a label color and no
 * skin.
 */
export default node(
  { width, height: 700 },
  picture('res/icon/fight_pet/camp.png', { y: 4 }),
  node({ var: 'box_chest', x: width / 2, y: 176, scaleX: 0.6, scaleY: 0.6 }),
  incomeCard({ y: 204, width }),
  { type: 'richText', var: 'rlb_tips', x: 8, y: 442, width: width - 16, align: 'center', leading: 4 },
  {
    type: 'button',
    var: 'lb_active',
    centerX: 0,
    y: 508,
    width: 290,
    height: 44,
    labelSize: 22,
    labelColor: '#1c6fc4',
  },
  node({ var: 'box_cost', x: width / 2 - 60, y: 540, width: 120, height: 44 }),
  mainButton({ var: 'btn_get', centerX: 0, y: 582 }),
  richLine({ var: 'rlb_times', y: 664, width }),
)
