import { END_WIDTH, endCard, endRewards, rankButton } from '../../kit/cross'
import { picture, text } from '../../kit/scene'

export default endCard(
  'res/icon/title_font/trade.png',
  600,
  text.name('', { var: 'lbl_rank', y: 72, width: END_WIDTH, height: 36 }),
  picture('res/icon/cross_server/wreath.png', { centerX: 0, y: 108 }),
  text.onWood('', {
    var: 'lbl_rank_num',
    centerX: 0,
    y: 156,
    width: 110,
    height: 96,
    size: 71,
    color: '#FFF494',
    stroke: 10,
    strokeColor: '#86360F',
  }),
  endRewards(326),
  rankButton(480),
)
