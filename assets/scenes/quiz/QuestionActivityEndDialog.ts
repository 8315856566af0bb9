import { END_WIDTH, endCard, endRewards } from '../../kit/cross'
import { node, picture, text } from '../../kit/scene'
import { dailyBar } from '../../quiz/scenes'

export default endCard(
  '',
  540,
  text.name('', { var: 'lbl_desc', x: 40, y: 76, width: END_WIDTH - 80, height: 40 }),
  {
    type: 'hbox',
    centerX: 0,
    y: 132,
    scaleX: 1.3,
    scaleY: 1.3,
    space: 4,
    align: 'end',
    children: [{ type: 'box', var: 'box_dis_num' }, picture('res/icon/question_activity/mi.png')],
  },
  node(
    { var: 'box_challenge' },
    ...dailyBar(90, 290, END_WIDTH - 180),
    picture('question_activity/runner.png', { var: 'img_role', y: 314, anchorX: 0.8, anchorY: 1 }),
  ),
  node(
    { var: 'box_endless' },
    picture('question_activity/endless.png', { x: 100, y: 226 }),
    text.body('', { var: 'lbl_max_dis', x: 280, y: 244, width: 220, height: 34, align: 'left' }),
    text.onWood('', {
      var: 'lbl_max_dis_num',
      x: 280,
      y: 280,
      width: 220,
      height: 50,
      size: 36,
      color: '#ffe06a',
      stroke: 7,
      align: 'left',
    }),
  ),
  endRewards(366),
)
