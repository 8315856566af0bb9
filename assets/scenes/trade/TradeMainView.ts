/*
 * Composes the full trading screen as one tree, from the background to the controls. Cells and
 * larger parts are built first as constants, then gathered in the foreground, which is laid over
 * the boxes for figures. The shelf list and the two doors share a clipped box, so whatever leaves
 * the opening, doors included, is cut off. Edges of the counter, doors and vault come from the
 * trade layout module, so the pictures here move with those values. Texts start empty, and the
 * clock and the news board start hidden.
 */
import { type Scene, say } from '../../kit/recipe'
import { addButton, backButton, bar, node, picture, pill, sign, text } from '../../kit/scene'
import { medalButton, OVERHANG } from '../../totems/scenes'
import { COUNTER_TOP, DOOR, NEAR_EDGE, VAULT } from '../../trade/layout'

/**
 * Starts OVERHANG above the view and is taller by twice that, so the background sticks out equally
 * at the top and the bottom.
 */
const WHOLE = { y: -OVERHANG, width: 750, height: 1334 + 2 * OVERHANG }
/**
 * Shared by both paragraphs of the news board. The width matches the panel's 400, so long text
 * wraps and grows downwards. The const assertion keeps align as the literal 'left', which would
 * otherwise widen to string before the object is spread into the text options.
 */
const PARAGRAPH = { width: 400, wrap: true, align: 'left', size: 22, leading: 6 } as const

/**
 * One place on the shelves. Three columns with gaps of 10 need 3 * 184 + 2 * 10 = 572, exactly the
 * width of list_shop, so a wider cell or gap calls for a wider list.
 */
const goodsCell = node(
  { width: 184, height: 204 },
  picture('trade/shelf.png', { var: 'img_bg' }),
  picture('', { var: 'img_item', x: 38, y: 22, width: 108, height: 108 }),
  text.name('', { var: 'lbl_name', x: 10, y: 120, width: 164, height: 30, size: 22 }),
  picture('trade/trade_coin.png', { var: 'img_price_icon', x: 38, y: 156, width: 38, height: 38 }),
  text.onDark('', { var: 'lbl_price', x: 80, y: 155, width: 76, height: 38, size: 30, align: 'left' }),
)

/**
 * One crate of the warehouse. Its height equals that of the single-row list. Three crates with
 * gaps of 8 take 3 * 212 + 2 * 8 = 652 of the 660 available, and further ones are reached by
 * scrolling sideways.
 */
const warehouseCell = node(
  { width: 212, height: 124 },
  picture('trade/crate.png', { var: 'img_bg' }),
  picture('', { var: 'img_item', x: 8, y: 12, width: 86, height: 86 }),
  text.count('', { var: 'lbl_num', x: 12, y: 84, width: 78, height: 28, size: 24, align: 'right' }),
  text.name('', { var: 'lbl_name', x: 98, y: 26, width: 104, height: 30, size: 22, align: 'left' }),
  text.note('', { var: 'lbl_buy_price', x: 98, y: 62, width: 48, height: 28, size: 20, align: 'left' }),
  text.note('', { var: 'lbl_price', x: 148, y: 62, width: 54, height: 28, size: 20, align: 'left' }),
)

/**
 * The text hangs under the picture as its child, so showing or moving img_msg takes the text
 * along. The vbox stacks titles and paragraphs with gaps of 12, so a longer gossip text pushes the
 * news down, and the panel scrolls whatever exceeds its height of 244.
 */
const newsBoard: Scene = {
  ...picture('res/icon/trade/bg_dialog.png', { var: 'img_msg', x: 262, y: 142, visible: false }),
  children: [
    {
      type: 'panel',
      var: 'msg_panel',
      x: 46,
      y: 20,
      width: 400,
      height: 244,
      direction: 'y',
      children: [
        {
          type: 'vbox',
          space: 12,
          children: [
            text.name('', { var: 'lbl_gossip_title', size: 24, color: '#7b35c8' }),
            text.body('', { var: 'lbl_gossip', ...PARAGRAPH }),
            text.name('', { var: 'lbl_news_title', size: 24, color: '#cc5f08' }),
            text.body('', { var: 'lbl_news', ...PARAGRAPH }),
          ],
        },
      ],
    },
  ],
}

/** The doors count their places from a little left of the opening. */
const vault = node(
  { var: 'box_vault', x: VAULT.x - DOOR.shut, y: VAULT.y, clip: [DOOR.shut, 0, VAULT.width, VAULT.height] },
  {
    type: 'list',
    var: 'list_shop',
    x: DOOR.shut + 9,
    y: 12,
    width: 572,
    height: VAULT.height - 12,
    columns: 3,
    direction: 'y',
    spaceX: 10,
    spaceY: 8,
    cell: goodsCell,
  },
  picture('res/icon/trade/stone_left.png', { var: 'img_door1', x: DOOR.shut, touch: 'solid' }),
  picture('res/icon/trade/stone_right.png', { var: 'img_door2', x: DOOR.shut + DOOR.width, touch: 'solid' }),
)

/**
 * Hidden until shown through box_leave. The parts follow closely from left to right: the label
 * ends at 202, the bar runs from 208 to 352 and the time starts at 356. Widening one of them means
 * moving those after it.
 */
const roundClock = pill(
  { var: 'box_leave', x: 150, y: COUNTER_TOP + 26, width: 450, height: 48, visible: false },
  picture('trade/head.png', { var: 'img_head', x: -6, y: -6 }),
  text.onDark('', { var: 'lbl_leave', x: 54, width: 148, height: 46, size: 22 }),
  bar({ var: 'img_pro', x: 208, y: 12, width: 144 }),
  text.onDark('', { var: 'lbl_leave_time', x: 356, width: 80, height: 46, size: 26, color: '#ffe76a' }),
)

/**
 * The hint and the list fill the same rectangle, and the hint starts visible, so it has to be
 * hidden once there are goods or it shows through between the crates. In the pill the number ends
 * at 10 + 124 = 134, right where the add button starts.
 */
const warehouse = node(
  { x: 15, y: 1004 },
  picture('res/icon/trade/cart.png'),
  picture('trade/trade_warhouse.png', { x: 26, y: 2, width: 48, height: 48 }),
  text.onWood('', { var: 'lbl_my_warehouse', x: 80, y: 6, width: 140, height: 40, size: 25, align: 'left' }),
  pill(
    { x: 510, y: 4, width: 170, height: 44 },
    text.onDark('', { var: 'lbl_warehouse_num', x: 10, width: 124, height: 42 }),
    addButton({ var: 'btn_add_warehouse', x: 134, y: -2, width: 48, height: 50 }),
  ),
  text.onDark(
    say(
      '仓库还空着，点击货架上的货物即可买入',
      '倉庫還空著，點擊貨架上的貨物即可買入',
      'Nothing here yet. Tap goods on the shelves to buy.',
    ),
    { var: 'lbl_empty', x: 30, y: 58, width: 660, height: 124 },
  ),
  {
    type: 'list',
    var: 'list_warehouse',
    x: 30,
    y: 58,
    width: 660,
    height: 124,
    rows: 1,
    direction: 'x',
    spaceX: 8,
    cell: warehouseCell,
  },
)

/**
 * Children are drawn in order: the stall picture comes first, and the vault with its goods and
 * doors lies on it. The warehouse and the buttons follow later, so they stay above the stall.
 */
const foreground = node(
  {},
  picture('res/icon/trade/stall.png', { y: COUNTER_TOP }),
  vault,
  roundClock,
  newsBoard,
  sign(say('贸易', '貿易', 'Trade'), { x: 20, y: 30 }),
  pill(
    { var: 'bg_round', x: 20, y: 92, width: 170 },
    text.onDark('', { var: 'lbl_round', x: 10, width: 150, height: 42 }),
  ),
  pill(
    { var: 'bg_trade_coin', x: 520, y: 30, width: 210, height: 52 },
    picture('trade/trade_coin.png', { x: -16, y: -6, width: 64, height: 64 }),
    text.onDark('', {
      var: 'lbl_trade_coin',
      x: 52,
      width: 140,
      height: 50,
      size: 32,
      color: '#ffe76a',
      align: 'right',
    }),
  ),
  warehouse,
  backButton({ var: 'btn_close', x: 26, y: 1232 }),
  pill(
    { x: 225, y: 1246, width: 300, height: 48 },
    text.onDark('', { var: 'lbl_count_down', x: 16, width: 176, height: 46 }),
    text.onDark('', { var: 'lbl_end_time', x: 194, width: 90, height: 46, size: 26, color: '#ffe76a' }),
  ),
  medalButton('trade/btn_rank.png', { var: 'btn_rank', x: 640, y: 1220 }),
)

/**
 * Runs from back to front. The boxes box_life and box_top are empty here, and what is put into
 * them stays behind the stall, because the foreground comes last. The near edge is decoration and
 * takes no touches.
 */
export default node(
  { width: 750, height: 1334 },
  picture('res/icon/trade/bg.png', { var: 'img_bg', touch: 'solid', ...WHOLE }),
  picture('res/icon/trade/near_edge.png', { y: NEAR_EDGE, touch: 'none' }),
  node({ var: 'box_life' }),
  node({ var: 'box_top', x: 158, y: COUNTER_TOP + 6 }),
  foreground,
)
