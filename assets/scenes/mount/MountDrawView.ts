import type { Scene } from '../../kit/recipe'
import { bar, button, card, mainButton, node, picture, smallButton, text } from '../../kit/scene'
import { CARD, captioned, PASTURE } from '../../kit/stable'

const offer = (i: number): Scene => ({
  // The commonest frame comes with the scene, and is there when a new player first looks.
  ...picture('res/icon/mount/quality1.png', { x: 222 * i, ...CARD }),
  children: [
    node({ name: 'img_mount', x: CARD.width / 2 + 3, y: 222 }),
    picture('', { name: 'sp_item', x: 41, y: 88, width: 128, height: 128 }),
    text.onDark('', { name: 'lb_name', x: 16, y: 14, width: CARD.width - 32, height: 36 }),
    picture('', { name: 'img_price', x: 56, y: 272 }),
    text.count('', { name: 'lb_item_num', x: 94, y: 272, width: 64, height: 36, size: 26 }),
  ],
})

const times = (name: string, x: number): Scene => ({
  type: 'richText',
  var: name,
  x,
  y: 852,
  width: 228,
  height: 30,
  align: 'center',
})

/** Three cards; below them the way to the rare item and the two draws, or a welcome while the first is free. */
export default node(
  { width: 674, height: 894 },
  node({ var: 'stock_wid', x: 14, y: 12 }),
  node({ var: 'draw_list', x: 10, y: 76 }, ...[0, 1, 2].map(offer)),
  node(
    { var: 'bottom_wid' },
    captioned(smallButton({ var: 'btn_rate', x: 544, y: 6 }, undefined, 'blue'), 'lb_rate'),
    text.body('', { var: 'lb_tips', y: 424, width: 674, height: 40 }),
    card(
      { x: 10, y: 490, width: 654, height: 150 },
      node({ var: 'prize_wid', x: 24, y: 25 }),
      text.body('', {
        var: 'lb_progress_tips',
        x: 144,
        y: 20,
        width: 486,
        height: 68,
        size: 22,
        align: 'left',
        wrap: true,
      }),
      bar({ var: 'progress', x: 144, y: 96, width: 486 }),
      text.onBar('', { var: 'lb_progress', x: 144, y: 96, width: 486, height: 23, size: 20 }),
    ),
    text.enough('', { var: 'lb_refresh', x: 50, y: 682, width: 268, height: 32, size: 22 }),
    node({ var: 'coin_wid', x: 120, y: 722 }),
    button({ var: 'btn_coin_draw', x: 70, y: 766 }, { color: 'green' }),
    times('rlb_coin_times', 70),
    node({ var: 'gold_wid', x: 426, y: 722 }),
    mainButton({ var: 'btn_gold_draw', x: 376, y: 766 }),
    times('rlb_gold_times', 376),
  ),
  node(
    { var: 'first_buy_wid', x: 10, y: 424 },
    text.large('', { var: 'lb_first_buy_tips', width: 654, height: 80, size: 26, wrap: true }),
    picture('res/icon/mount/welcome.png', { y: 90, ...PASTURE }),
  ),
)
