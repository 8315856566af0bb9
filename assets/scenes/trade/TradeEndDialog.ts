/*
 * Builds a trade end card from a rank label, a large rank number on a wreath, the rewards and a
 * ranking button. The number follows the wreath in the children, so it is drawn on top of it.
 */
import { COVERS_ENTRANCE, END_WIDTH, endCard, endRewards, rankButton } from '../../kit/cross'
import { picture, text } from '../../kit/scene'

export default endCard(
  'res/icon/title_font/trade.png',
  COVERS_ENTRANCE,
  text.name('', { var: 'lbl_rank', y: 88, width: END_WIDTH, height: 36 }),
  picture('res/icon/cross_server/wreath.png', { centerX: 0, y: 130 }),
  text.onWood('', {
    var: 'lbl_rank_num',
    centerX: 0,
    y: 178,
    width: 110,
    height: 96,
    size: 71,
    color: '#FFF494',
    stroke: 10,
    strokeColor: '#86360F',
  }),
  endRewards(394),
  rankButton(576),
)
