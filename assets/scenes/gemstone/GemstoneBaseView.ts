/*
 * Lays out the gem tablet, the lines for worn suits under it, and buttons to switch between role
 * and pet. Sockets and suit signs are placed by the same helper, which turns a share of the whole
 * into a point on the tablet. The lights are added before the sockets and the glints after them,
 * so they lie on either side of the gems. The suit lines and the notice for no suit share one
 * area.
 */
import { medalButton, onTablet, switchButton, TABLET } from '../../gems/layout'
import { SUITS, stones } from '../../gems/stones'
import { type Scene, say } from '../../kit/recipe'
import { button, node, picture, text, well } from '../../kit/scene'

/**
 * Puts the anchor in the middle, so a picture of any size stays centred on its point.
 */
const centred = { anchorX: 0.5, anchorY: 0.5 }

/**
 * Stacks a hidden gem button and a plus button on the same point, so a hole looks empty until the
 * gem is shown.
 */
function socket(hole: number): Scene {
  // The share starts at 0 and stays below 1; with eight stones, hole 2 would give 0.25.
  const [x, y] = onTablet(TABLET.sockets, hole / stones.length)
  // Names count from 1 while holes and stone pictures count from 0: hole 0 is board1 with stone0.
  const name = (part: string) => `${part}${hole + 1}`
  return node(
    { x, y },
    {
      type: 'button',
      var: name('board'),
      skin: `gemstone/stone${hole}.png`,
      ...centred,
      visible: false,
      children: [picture('', { name: 'stars', y: 76, centerX: 0, touch: 'none' })],
    },
    {
      type: 'button',
      var: name('btn_add'),
      width: 96,
      height: 96,
      ...centred,
      children: [picture('rsl_img/+.png', { centerX: 0, centerY: 0 })],
    },
    picture('', { var: name('icon_symbol'), x: -58, y: -56, width: 40, height: 40, touch: 'none' }),
  )
}

/**
 * Gets its id straight from the entries of SUITS, not from their index. Ids must start at 1 for
 * the first share to be 0.
 */
function symbol(suit_id: number): Scene {
  const [x, y] = onTablet(TABLET.signs, (suit_id - 1) / SUITS.length)
  // The offsets centre both parts on x: the 62-wide button starts 31 before it and the 84-wide
  // label 42 before it.
  return node(
    { x: x - 32, y: y - 38, width: 76, height: 62 },
    { type: 'button', var: `symbol${suit_id}`, skin: `gemstone/suit${suit_id}.png`, x: 1, width: 62, height: 62 },
    text.onWood('', { var: `lb_symbol${suit_id}`, x: -10, y: 54, width: 84, height: 26, size: 19, touch: 'none' }),
  )
}

/**
 * Lines start at y 12, 44 and 76. The children have names rather than vars because the three lines
 * repeat them, so they are found through their own line.
 */
const suitLine = (line: number): Scene => ({
  type: 'hbox',
  x: 20,
  y: 12 + 32 * line,
  height: 32,
  space: 10,
  align: 'middle',
  children: [
    text.body('', { name: 'name', size: 22 }),
    text.body('', { name: 'num', size: 22 }),
    text.enough('', { name: 'attr', height: 38, size: 21, wrap: true, color: '#2c701a' }),
  ],
})

/** The tablet with its sockets and the suits round them, what the worn suits do, and whose gems these are. */
export default node(
  { width: 674, height: 876 },
  node(
    { x: 10, y: 4, width: TABLET.width, height: TABLET.height },
    picture('res/icon/gemstone/board.png'),
    node({ var: 'box_light', x: TABLET.x, y: TABLET.y }),
    picture('', { var: 'img_sign', x: TABLET.x, y: TABLET.y, width: 120, height: 120, ...centred }),
    ...stones.map((_, hole) => socket(hole)),
    ...SUITS.map(symbol),
    node({ var: 'box_glints', x: TABLET.x, y: TABLET.y }),
    medalButton({ var: 'btn_illustrate', x: 10, y: 10 }, 'codex', say('图鉴', '圖鑑', 'Codex')),
    medalButton({ var: 'btn_shop', x: 556, y: 10 }, 'shop', say('商店', '商店', 'Shop')),
  ),
  well(
    { x: 10, y: 656, width: 654, height: 148 },
    text.name('', { var: 'lb_attr_title', y: 6, width: 654, height: 36, size: 24 }),
    node({ var: 'box_suits', y: 30 }, ...[0, 1, 2].map(suitLine)),
    text.note('', { var: 'lb_no_suit', x: 20, y: 44, width: 614, height: 80 }),
  ),
  switchButton({ var: 'btn_role', x: 14, y: 816, width: 150 }),
  switchButton({ var: 'btn_pet', x: 172, y: 816, width: 150 }),
  button(
    { var: 'btn_get_gemstone', x: 440, y: 812, width: 220 },
    { color: 'green', size: 'medium', label: say('获取宝石', '取得寶石', 'Get gems') },
  ),
)
