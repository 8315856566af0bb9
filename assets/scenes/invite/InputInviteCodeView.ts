/*
 * Lays out a dialog with two faces over one row of buttons. box_entry, with the code input, and
 * box_bound, with a picture and a text, cover the same area, so one must be hidden while the other
 * shows.
 */
import { button, input, node, picture, text } from '../../kit/scene'

const width = 521

export default node(
  { width, height: 313 },
  node(
    { var: 'box_entry' },
    text.body('', { var: 'lbl_tips', x: 20, y: 16, width: width - 40, height: 80, wrap: true }),
    input({ var: 'text_code', x: 60, y: 116, width: width - 120 }),
  ),
  node(
    { var: 'box_bound' },
    picture('invite/friends.png', { x: (width - 120) / 2, y: 8 }),
    text.name('', { var: 'lbl_bound', x: 20, y: 128, width: width - 40, height: 76, wrap: true }),
  ),
  {
    type: 'hbox',
    centerX: 0,
    y: 220,
    space: 24,
    children: [button({ var: 'btn_invite' }, { color: 'green' }), button({ var: 'btn_correct' })],
  },
)
