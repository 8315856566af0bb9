/*
 * Lays out the entry page of the trade: a scene picture with a figure box, a countdown, a well
 * with three lines of text and the enter button. The figure box stands between the background and
 * the counter picture, so the counter is drawn in front of the figure; another order of these
 * children would break that. The matching pill and the end box with the rank start hidden.
 */
import { mainButton, node, picture, pill, text, well } from '../../kit/scene'
import { medalButton } from '../../totems/scenes'

/** Two lines of small letters have room. */
const LINES = { x: 12, width: 634, height: 38, wrap: true }

/**
 * 337 is the middle of the 674 wide page, and the rank label in box_end runs from -60 to 60 around
 * it. The three lines in the well start at 5.5, 44 and 82. The outer two align towards the middle
 * one, so short texts stay close together.
 */
export default node(
  { width: 674, height: 690 },
  picture('res/icon/trade/bg1.png', { var: 'img_bg', x: 8, y: 6 }),
  node({ var: 'box_trader', x: 337, y: 322, scaleX: 0.76, scaleY: 0.76 }),
  picture('res/icon/trade/bg1_counter.png', { x: 8, y: 6 }),
  pill(
    { x: 202, y: 20, width: 270, height: 44 },
    text.onDark('', { var: 'lbl_count_down', x: 12, width: 246, height: 42, wrap: true }),
  ),
  pill(
    { var: 'img_matching', x: 137, y: 340, width: 400, height: 60, visible: false },
    text.onDark('', { var: 'lbl_matching', x: 16, width: 368, height: 58, size: 30, color: '#ffe76a' }),
  ),
  well(
    { x: 8, y: 428, width: 658, height: 126 },
    text.body('', { var: 'lbl_desc', y: 5.5, ...LINES, valign: 'bottom' }),
    text.note('', { var: 'lbl_time', y: 44, ...LINES }),
    text.note('', { var: 'lbl_enter_tips', y: 82, ...LINES, valign: 'top' }),
  ),
  mainButton({ var: 'btn_enter', centerX: 0, y: 568 }),
  text.note('', { var: 'lbl_join_count', x: 137, y: 648, width: 400, height: 30 }),
  medalButton('trade/btn_shop.png', { var: 'btn_shop', x: 560, y: 568 }),
  node(
    { var: 'box_end', x: 337, y: 300, visible: false },
    text.onWood('', {
      var: 'lbl_rank',
      x: -60,
      y: -112,
      width: 120,
      height: 100,
      size: 76,
      color: '#fff8d0',
      stroke: 10,
    }),
  ),
)
