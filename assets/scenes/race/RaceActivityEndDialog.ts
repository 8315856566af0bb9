import { END_WIDTH, endCard, endRewards, rankButton } from '../../kit/cross'
import { node, picture, text } from '../../kit/scene'

export default endCard(
  'res/icon/title_font/race.png',
  650,
  picture('res/icon/raceactivity/winner.png', { centerX: 0, y: 84 }),
  node({ var: 'model_box', x: END_WIDTH / 2 + 4, y: 280, scaleX: 1.35, scaleY: 1.35 }),
  text.onWood('', {
    var: 'lab_first_num',
    y: 312,
    width: END_WIDTH,
    height: 56,
    size: 40,
    color: '#FFF494',
    strokeColor: '#86360F',
    stroke: 8,
  }),
  endRewards(378),
  rankButton(530),
)
