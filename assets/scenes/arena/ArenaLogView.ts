/*
 * Lays out the log of past attacks as rows of rivals, each with a result and a time, under a title
 * that hangs above the window's top edge.
 */
import { cup, rivalRow, rowsOr } from '../../arena/scenes'
import { say } from '../../kit/recipe'
import { node, picture, text } from '../../kit/scene'

const width = 560
/**
 * Shared by the result's caption and its value to keep them on one line. It sets no x or width, so
 * each text keeps its own.
 */
const result = { y: 68, height: 36, size: 22, align: 'left', stroke: 2 } as const
/**
 * Caption, cup and value run from 132 to 352, inside the strip that spans 114 to 362.
 */
const record = rivalRow(
  width,
  124,
  50,
  picture('rsl_img/cost.png', { x: 114, y: 69, width: 248, height: 36 }, '0,18,0,18'),
  text.onWood('', { var: 'lab_result_title', x: 132, width: 108, ...result }),
  cup(250, 72, 30),
  text.onWood('', { var: 'lab_result', x: 286, width: 66, ...result }),
  text.note('', { var: 'lab_challenge_time', x: 400, y: 12, width: 144, height: 30, size: 20 }),
)

export default node(
  { width, height: 964 },
  picture('common_bg2/title_bg.png', { y: -64, centerX: 0 }),
  text.title('', { var: 'lab_title', y: -64, width: 190, height: 58, centerX: 0 }),
  node({ var: 'box_item', x: 196, bottom: 10, height: 36 }),
  ...rowsOr(
    say('还没有人挑战过你', '還沒有人挑戰過你', 'Nobody has attacked you yet'),
    { top: 10, bottom: 58, width },
    record,
  ),
)
