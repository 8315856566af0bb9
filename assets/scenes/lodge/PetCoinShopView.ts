/*
 * Lays out a shop whose top row has a time, a box and a refresh button, with the shared goods list
 * below.
 */
import { button, node, text } from '../../kit/scene'
import { goodsList } from '../../kit/scene/lodge'

export default node(
  { width: 640, height: 861 },
  text.body('', { var: 'lbl_time', x: 6, width: 280, height: 62, size: 22, align: 'left' }),
  node({ var: 'grid_box', x: 292, y: 8, width: 176, height: 44 }),
  button({ var: 'btn_refresh', x: 480 }, { color: 'blue', size: 'medium' }),
  goodsList(72),
)
