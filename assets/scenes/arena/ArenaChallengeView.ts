/*
 * Lays out the tab on which the player picks an opponent: own score and reward at the top, the
 * list of opponents in the middle, and log, refresh and countdown at the bottom. The list and the
 * notice for an empty one share a single rectangle.
 */
import { inks } from '../../../src/declarations/presentation'
import { cup, pictureButton, rivalRow, TAB } from '../../arena/scenes'
import { say } from '../../kit/recipe'
import { button, emptiness, node, rankList, text, well } from '../../kit/scene'

/**
 * Used for both the notice and the list, so they stay aligned. It ends at 768, 14 above the
 * buttons at 782.
 */
const LIST = { x: 8, y: 120, width: 658, height: 648 }

/**
 * Five rows of 122 take 610 of the list's 648. With the clip off, rows made much taller would
 * spill over the buttons below.
 */
const opponent = rivalRow(
  658,
  122,
  30,
  text.note('', { var: 'lab_score_title', x: 116, y: 66, width: 72, height: 36, align: 'left' }),
  cup(186, 67),
  text.name('', { var: 'lab_score', x: 226, y: 64, width: 120, height: 38, align: 'left', color: inks.accent }),
)

export default node(
  TAB,
  well(
    { x: 8, y: 6, width: 658, height: 104 },
    text.note('', { var: 'lab_my_score_title', x: 20, y: 10, width: 200, height: 34, align: 'left' }),
    cup(18, 50, 40),
    text.large('', { var: 'lab_my_score', x: 64, y: 48, width: 140, height: 42, align: 'left' }),
    text.note('', { var: 'lab_reward_title', x: 376, y: 10, width: 264, height: 34, align: 'left' }),
    node({ var: 'box_reward', x: 376, y: 52 }),
  ),
  node(
    LIST,
    emptiness(
      { var: 'lab_empty', width: LIST.width },
      'res/icon/empty/rivals.png',
      say('暂时没有对手，刷新试试', '暫時沒有對手，刷新試試', 'No opponents just now. Try a refresh.'),
    ),
  ),
  // All five fit, and a clip would part the screen's drawing in three.
  { ...rankList({ var: 'box_list', ...LIST }, opponent), clip: false },
  pictureButton({ var: 'btn_log', x: 20, y: 782 }, 'arena/log.png', say('记录', '紀錄', 'Log')),
  node({ var: 'box_item', x: 126, y: 794 }),
  node({ var: 'box_coin', x: 304, y: 794, width: 176, height: 36 }),
  button({ var: 'btn_refresh', x: 490, y: 782, width: 168 }, { size: 'medium', color: 'blue' }),
  text.note('', { var: 'lab_countdown', x: 440, y: 846, width: 218, height: 28, size: 20, align: 'right' }),
)
