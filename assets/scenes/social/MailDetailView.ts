/*
 * Lays out one opened mail: its words scroll on a sheet, with the attached rewards and the take
 * button below.
 */
import { button, dialog, node, picture, text, well } from '../../kit/scene'

const width = 600
/**
 * The sheet's place across, 30 from both sides. The words keep 28 more, and the panel is 40
 * shorter than the sheet, so a change of the sheet's height has to reach the panel too.
 */
const inside = { x: 30, width: 540 }

/** Code sets the height of the sheet and its words by what stands below them. */
export default dialog(
  { width, height: 766 },
  { names: ['mail_title', 'close_btn'] },
  picture('rsl_img/card.png', { var: 'img_sheet', ...inside, y: 100, height: 410 }, '20,20,24,20'),
  {
    type: 'panel',
    var: 'panel_content',
    x: inside.x + 28,
    y: 120,
    width: inside.width - 56,
    height: 370,
    direction: 'y',
    children: [
      text.body('', { var: 'lb_mail_content', width: inside.width - 56, align: 'left', wrap: true, leading: 14 }),
    ],
  },
  well(
    { var: 'good_wid', ...inside, y: 518, height: 124 },
    {
      type: 'list',
      var: 'reward_list',
      centerX: 0,
      y: 12,
      height: 100,
      direction: 'x',
      rows: 1,
      cell: node({ width: 112, height: 100 }, node({ var: 'item_wid', x: 7, width: 98, height: 100 })),
    },
  ),
  button({ var: 'take_btn', centerX: 0, y: 654 }, { color: 'green' }),
)
