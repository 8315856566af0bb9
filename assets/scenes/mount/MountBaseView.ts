import { addButton, button, mainButton, node, picture, smallButton, text, well } from '../../kit/scene'
import { attrLines, captioned, darkPlate, PASTURE, stall, stalls } from '../../kit/stable'

/** The chosen mount on its pasture with what it gives, the stalls below, riding and feeding at the foot. */
export default node(
  { width: 674, height: 894 },
  node(
    { x: 10, ...PASTURE },
    picture('res/icon/mount/paddock.png', PASTURE),
    node({ var: 'mount_wid', x: 196, y: 330 }),
    node(
      { var: 'info_wid' },
      darkPlate({ x: 16, y: 16, width: 354, height: 44 }),
      text.onDark('', { var: 'lb_mount_name', x: 30, y: 16, width: 236, height: 44, align: 'left' }),
      text.onDark('', { var: 'lb_mount_level', x: 266, y: 16, width: 90, height: 44, align: 'right' }),
      darkPlate({ x: 382, y: 16, width: 258, height: 278 }),
      text.onDark('', { var: 'lb_score_title', x: 402, y: 22, width: 220, height: 40, align: 'left' }),
      text.onDark('', {
        var: 'lb_score',
        x: 402,
        y: 22,
        width: 220,
        height: 40,
        size: 30,
        color: '#ffe76a',
        align: 'right',
      }),
      picture('rsl_img/fenge3.png', { x: 402, y: 66, width: 220 }),
      attrLines({ var: 'attr_list', x: 394, y: 74, width: 236 }, { on_dark: true, ranges: true, gains: true }),
      captioned(smallButton({ var: 'btn_free', x: 386, y: 306 }, undefined, 'red'), 'lb_free'),
      captioned(smallButton({ var: 'btn_advance', x: 518, y: 306 }, undefined, 'blue'), 'lb_advance'),
    ),
  ),
  well(
    { x: 10, y: 384, width: 654, height: 372 },
    text.name('', { var: 'lb_mount_list_title', x: 20, y: 8, width: 300, height: 44, align: 'left' }),
    text.body('', { var: 'lb_pos_info', x: 440, y: 8, width: 150, height: 44, align: 'right' }),
    addButton({ var: 'btn_buy_pos', x: 600, y: 11 }),
    stalls({ x: 9, y: 52, height: 310 }, 6, stall()),
  ),
  node({ var: 'food_wid', x: 14, y: 786 }),
  node({ var: 'draw_item_wid', x: 14, y: 842 }),
  button({ var: 'btn_ride', x: 214, y: 812, width: 210 }, { color: 'green' }),
  node({ var: 'cost_wid', x: 486, y: 770 }),
  mainButton({ var: 'btn_upgrade', x: 436, y: 812 }),
)
