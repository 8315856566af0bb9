import type { Scene } from '../recipe'
import { button, closeButton, mainButton } from './buttons'
import { node, picture } from './node'
import { closeHint, well, windowGround, windowPart } from './panels'
import { text } from './text'

/** The upper part of a buy dialog: the item beside what it is good for. */
export function boughtItem(width: number, height: number, isRich = false): Scene {
  const place = { var: 'lb_desc', x: 136, y: 12, width: width - 152, height: height - 24 }
  return well(
    { y: 10, width, height },
    node({ var: 'item_wid', x: 20, centerY: 0, width: 98, height: 100 }),
    isRich
      ? { type: 'richText', valign: 'middle', leading: 6, ...place }
      : text.body('', { align: 'left', wrap: true, ...place }),
  )
}

/** A count with steps of one and ten, 56 high. */
export const buyCount = (y: number): Scene =>
  node(
    { y, width: 484, height: 56, centerX: 0 },
    button({ var: 'btn_min', y: 4, width: 88 }, { color: 'wood', size: 'small', label: '-10', labelSize: 24 }),
    { type: 'button', var: 'btn_sub', skin: 'rsl_img/btn-minus.png', x: 102 },
    picture('rsl_img/input.png', { x: 170, width: 144, height: 56 }, '20,20,20,20'),
    {
      type: 'input',
      var: 'lb_in_put',
      text: '1',
      x: 178,
      width: 128,
      height: 56,
      hitRect: [-8, 0, 144, 56],
      align: 'center',
      valign: 'middle',
      size: 28,
      color: '#745246',
      maxChars: 5,
    },
    { type: 'button', var: 'btn_add', skin: 'rsl_img/btn-plus.png', x: 326 },
    button({ var: 'btn_max', x: 396, y: 4, width: 88 }, { color: 'wood', size: 'small', label: '+10', labelSize: 24 }),
  )

/** The foot of a buy dialog: the price above the button. */
export const priceAndBuy = (): Scene[] => [
  {
    type: 'hbox',
    centerX: 0,
    bottom: 100,
    height: 50,
    space: 6,
    align: 'middle',
    children: [picture('', { var: 'sp_money', width: 50, height: 50 }), text.large('', { var: 'lb_price', size: 32 })],
  },
  mainButton({ var: 'btn_buy', centerX: 0, bottom: 14 }),
]

/** A market stall: sign and awning, the counter with the player's money, the goods, and tabs from behind its foot. */
export const stall = (behind: Scene[], goods: Scene): Scene =>
  node(
    { width: 750, height: 1334, touch: 'through' },
    ...behind,
    windowGround({ x: 12, y: 140, width: 726, height: 1042 }),
    goods,
    windowPart('res/icon/shop/counter.png', { x: 4, y: 204 }),
    windowPart('res/icon/shop/awning.png', { y: 60 }),
    windowPart('common_bg/title_bg.png', { x: 157, y: 26 }),
    node(
      { x: 245, y: 38, width: 260, height: 60 },
      picture('res/icon/title_font/shop.png', { var: 'img_title', centerX: 0, centerY: 0 }),
    ),
    closeButton({ var: 'btn_close', x: 670, y: 30 }),
    closeHint('lb_tips', { y: 1254 }),
  )

/** A stall without tabs: three goods a row, and the money that buys them on the counter. */
export function goodsStall(): Scene {
  const grid = { x: 55, y: 280, width: 640, height: 870, columns: 3, spaceX: 14, spaceY: 4, sliced: true }
  const shop = stall([], { type: 'list', var: 'shop_list', direction: 'y', ...grid })
  return { ...shop, children: [...shop.children!, node({ var: 'box_coin', x: 40, y: 224 })] }
}
