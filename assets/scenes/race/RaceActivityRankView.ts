/*
 * Lays out the ranking window: the winner's figure beside a well with the player's own result,
 * then the ranked list below, whose rows add a ticket and a score to the shared player row.
 */
import { playerRow } from '../../kit/cross'
import { closeButton, closeHint, node, picture, rankList, text, well, windowFrame } from '../../kit/scene'

/**
 * A line of the well, with 16 free on both sides of its 366. Whatever follows the spread wins,
 * which is how `lab_ranking` gets a height of 52 in place of 36.
 */
const line = (y: number) => ({ x: 16, y, width: 334, height: 36 })

const player = playerRow(
  658,
  290,
  picture('', { var: 'img_ticket', x: 506, y: 28, width: 52, height: 52 }),
  text.large('', { var: 'lb_score', x: 562, y: 32, width: 84, height: 42, align: 'left' }),
)

/**
 * `lb_not` at 98 lies halfway between `rlb_1` at 80 and `rlb_2` at 116 and overlaps both, so it
 * can be read only while those two are empty or hidden.
 */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  windowFrame({ x: 12, y: 130, height: 1060 }),
  picture('res/icon/title_font/rank.png', { x: 245, y: 84 }),
  picture('res/icon/raceactivity/winner.png', { x: 46, y: 190 }),
  node({ var: 'model_box', x: 190, y: 386, scaleX: 1.35, scaleY: 1.35 }),
  well(
    { x: 338, y: 190, width: 366, height: 220 },
    text.onWood('', {
      var: 'lab_ranking',
      ...line(14),
      height: 52,
      size: 40,
      color: '#FFF494',
      strokeColor: '#86360F',
      stroke: 8,
    }),
    text.note('', { var: 'rlb_1', ...line(80) }),
    text.note('', { var: 'rlb_2', ...line(116) }),
    text.note('', { var: 'lb_not', ...line(98) }),
    text.enough('', { var: 'rlb_3', ...line(164), size: 28, color: '#2c701a' }),
  ),
  text.note('', { var: 'lab_tip1', x: 46, y: 420, width: 658, height: 36 }),
  rankList({ var: 'rank_list', x: 46, y: 464, height: 676 }, player),
  closeButton({ var: 'close_box', x: 670, y: 82 }),
  closeHint('lb_tips', { y: 1208 }),
)
