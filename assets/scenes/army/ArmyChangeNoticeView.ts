/*
 * Lays out the form for changing the tribe's notice: a framed input of several lines, tips and a
 * button.
 */
import { inks } from '../../../src/declarations/presentation'
import { say } from '../../kit/recipe'
import { mainButton, node, picture, text } from '../../kit/scene'

/**
 * The input is smaller than its frame, and its hit area makes up for that: 32 - 20 and 26 - 14
 * give the frame's corner at 12, 12, with the same 440 by 108.
 */
export default node(
  { width: 464, height: 280 },
  picture('rsl_img/input.png', { x: 12, y: 12, width: 440, height: 108 }, '20,20,20,20'),
  {
    type: 'input',
    var: 'txt_input',
    x: 32,
    y: 26,
    width: 400,
    height: 84,
    hitRect: [-20, -14, 440, 108],
    size: 24,
    leading: 5,
    color: inks.first,
    multiline: true,
    wrap: true,
  },
  text.note('', { var: 'lb_tips', y: 124, width: 464, height: 28, size: 20 }),
  // The filter for names reads the notice too.
  text.note(say('不能使用半角逗号、引号和表情', '不能使用半形逗號、引號和表情', 'No commas, quotes or emoji.'), {
    y: 152,
    width: 464,
    height: 28,
    size: 20,
  }),
  mainButton({ var: 'btn_ok', centerX: 0, y: 190 }),
)
