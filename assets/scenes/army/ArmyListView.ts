/*
 * Lays out the search for a tribe: an input with its button, a filter to tick, the tribes found
 * and two buttons at the bottom. Each tribe is a row with a banner, four lines of rich text and a
 * button to join.
 */
import { line, richLine, row, rowsInWell, WIDTH } from '../../army/scenes'
import { say } from '../../kit/recipe'
import { button, input, node, picture, text, tickBox } from '../../kit/scene'

/**
 * Replaces the button's own children with a label that has a name, so that code can change the
 * words. It leaves 12 free on either side of the 116.
 */
const captioned = (name: string, x: number, y: number, color: 'blue' | 'green') => ({
  ...button({ var: `btn_${name}`, x, y, width: 140 }, { color, size: 'medium' }),
  children: [text.onWood('', { var: `lab_${name}`, x: 12, width: 116, height: 54, size: 26 })],
})

/**
 * The policy line and the join button are both centered on x 468.
 */
const army = row(
  126,
  picture('army/banner_0.png', { var: 'img_banner', x: 14, y: 10 }),
  richLine('rlb_name', 108, 16, 268, { height: 34 }),
  richLine('rlb_leader', 108, 52, 280),
  richLine('rlb_level', 108, 82, 280),
  richLine('rlb_policy', 380, 14, 176, { height: 28, align: 'center' }),
  captioned('join', 398, 48, 'green'),
)

export default node(
  { width: WIDTH, height: 934 },
  input({ var: 'input_search', y: 8, width: 438 }),
  captioned('search', 449, 6, 'blue'),
  tickBox({ var: 'check_bg', x: 8, y: 76 }, { var: 'sp_check' }),
  line('lab_check', 56, 79, 400, 22),
  rowsInWell(
    126,
    98,
    army,
    say(
      '没有找到部落，不如自己创建一个吧',
      '沒有找到部落，不如自己建立一個吧',
      'No tribe was found. Why not create your own?',
    ),
  ),
  button({ var: 'btn_switch', x: 46, bottom: 6 }, { color: 'blue' }),
  button({ var: 'btn_create', x: 315, bottom: 6 }),
)
