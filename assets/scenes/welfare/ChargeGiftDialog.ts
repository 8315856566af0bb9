/*
 * Lays out a gift dialog with five tabs, a stage for the chosen gift, two item boxes, the prices
 * and a buy button. The pictures for icon, word and name start empty, so one layout can serve
 * whichever tab is chosen.
 */
import type { Scene } from '../../kit/recipe'
import { closeButton, dialogGround, node, picture, posterTime, text, well } from '../../kit/scene'

const width = 700
const pictures = 'res/icon/charge_gift_icon'

/** Tabs hang like pennants from the frame's upper edge; the chosen one hangs lower. */
const tab = (index: number): Scene => ({
  type: 'button',
  var: `tab_btn${index}`,
  skin: 'charge_gift/tab_unselect.png',
  x: 42 + 124 * index,
  y: 92,
  children: [text.onWood('', { var: `tab_lab${index}`, x: 8, y: 16, width: 104, height: 44 })],
})

/**
 * Tabs stand 124 apart, from x 42 to 538. The plank follows them and spans 80 to 116, so it covers
 * the top 24 of the tabs, which start at 92; drawn earlier, it would lie behind them. The icon is
 * anchored at its middle, so the position it is given later means its centre. The item boxes with
 * their gap take 2 * 128 + 28 = 284 and are centred as a group.
 */
export default node(
  { width, height: 960 },
  dialogGround({ top: 86 }),
  picture(`${pictures}/stage.png`, { x: 18, y: 104 }),
  picture(`${pictures}/light.png`, { var: 'bg_img', x: 150, y: 156 }),
  picture('', { var: 'icon_img', anchorX: 0.5, anchorY: 0.5 }),
  picture('', { var: 'word_img', y: 492, centerX: 0 }),
  ...[0, 1, 2, 3, 4].map(tab),
  picture('rsl_img/plank.png', { x: 26, y: 80, width: width - 52, height: 36 }, '16,24,16,24'),
  picture('', { var: 'name_img', y: -6, centerX: 0 }),
  {
    ...picture('charge_gift/discount.png', { var: 'discount_bg', x: 520, y: 210 }),
    children: [text.onWood('', { var: 'discount_lab', width: 140, height: 136, size: 32, strokeColor: '#8f231e' })],
  },
  well(
    { x: 40, y: 596, width: 620, height: 160 },
    {
      type: 'hbox',
      y: 15,
      centerX: 0,
      space: 28,
      children: [0, 1].map(slot => node({ var: `item_bg${slot}`, width: 128, height: 130 })),
    },
  ),
  posterTime('time_lab', 250, { x: 225, y: 562 }),
  text.note('', { var: 'original_money_lab', y: 770, width, height: 36, size: 24 }),
  {
    type: 'button',
    var: 'buy_btn',
    skin: 'rsl_img/btn4-1.png',
    x: 220,
    y: 820,
    children: [text.onWood('', { var: 'money_lab', width: 260, height: 82, size: 36, strokeColor: '#96500f' })],
  },
  closeButton({ var: 'close_btn', right: -14, top: 44 }),
)
