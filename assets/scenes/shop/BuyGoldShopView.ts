import { node, picture, text } from '../../kit/scene'

/** A poster and two lines of packs. */
export default node(
  { width: 640, height: 861 },
  picture('res/icon/shop/coins.png', { x: 19, y: 6 }),
  text.onWood('', { var: 'lb_tips', x: 320, y: 148, width: 270, height: 90, wrap: true, strokeColor: '#124a55' }),
  { type: 'list', var: 'list_wid', x: 14, y: 287, width: 612, height: 574, columns: 3, direction: 'y' },
)
