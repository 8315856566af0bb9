import { card, helpButton, node, text } from '../../kit/scene'
import { attrList, starChart, TAB } from '../../stars/scene-parts'

const SCALE = 0.64

/** The chosen map beside what its holes give, and the shelves below. */
export default node(
  TAB,
  text.name('', { var: 'lab_map_name', x: 16, width: 420, height: 44, align: 'left' }),
  node({ var: 'item_consume', x: 534, y: 4 }),
  starChart({ x: 10, y: 48, scaleX: SCALE, scaleY: SCALE }),
  card({ x: 436, y: 48, width: 228, height: 296 }, attrList({ x: 10, y: 12, width: 210, height: 272 }, 1, 4)),
  {
    type: 'vbox',
    x: 14,
    centerY: -80,
    children: [
      text.name('', { var: 'lab_extra_attr', width: 590, height: 30, color: '#a8560a', align: 'left' }),
      text.note('', { var: 'lab_tip', width: 590, height: 28, align: 'left' }),
    ],
  },
  helpButton({ var: 'btn_tip', x: 614, y: 360, width: 48, height: 51 }),
  {
    type: 'panel',
    var: 'map_buy_panel',
    x: 7,
    y: 420,
    width: 660,
    height: 510,
    direction: 'y',
    children: [{ type: 'vbox', var: 'vbox' }],
  },
)
