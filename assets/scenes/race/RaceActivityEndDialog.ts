/*
 * Builds the card that closes a race: the winner picture goes in first, so the model box and the
 * large line of words are drawn over it, with rewards and the rank button below.
 */
import { COVERS_ENTRANCE, END_WIDTH, endCard, endRewards, rankButton } from '../../kit/cross'
import { node, picture, text } from '../../kit/scene'

export default endCard(
  'res/icon/title_font/race.png',
  COVERS_ENTRANCE,
  picture('res/icon/raceactivity/winner.png', { centerX: 0, y: 100 }),
  node({ var: 'model_box', x: END_WIDTH / 2 + 4, y: 296, scaleX: 1.35, scaleY: 1.35 }),
  text.onWood('', {
    var: 'lab_first_num',
    y: 334,
    width: END_WIDTH,
    height: 56,
    size: 40,
    color: '#FFF494',
    strokeColor: '#86360F',
    stroke: 8,
  }),
  endRewards(414),
  rankButton(588),
)
