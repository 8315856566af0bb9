/*
 * Maps picture paths to drawings for a trade screen. Bonus frames and ware icons are turned from
 * lists into pairs and spread in first; the coin, the crate and the fixed pieces follow as plain
 * keys. Later keys win in an object literal, so the coin and crate drawings replace a ware icon
 * with the same item id.
 */
import { StructSize } from '../../../src/net/StructSize'
import {
  box,
  card,
  drawing,
  fitted,
  fluent,
  frame,
  glow,
  medalIcon,
  moneyPlate,
  place,
  type Quality,
  scaled,
  soft,
} from '../../kit/draw'
import { type Pictures, say } from '../../kit/recipe'
import { crate, tradeCoin, traderHead } from '../../trade/art'
import { STORAGE_CRATE, TRADE_COIN, wares } from '../../trade/goods'

/** A lit niche with its price tag. */
const shelf = drawing(
  184,
  204,
  box(0, 3, 184, 201, 20, '#2e1608'),
  box(0, 0, 184, 200, 20, '#e2b06c', soft(2)),
  box(5, 5, 174, 190, 16, glow(['#ffffff', '#fff6dc', '#f6dba6'], [0.5, 0.3, 0.7])),
  '<ellipse cx="94" cy="114" rx="46" ry="8" fill="#a8683a" opacity=".2"/>',
  place(moneyPlate(144, 42), 20, 153),
)

/**
 * The index goes into the file name, so the pictures run from img_q0.png up to one below the
 * constant, each with the frame of that quality.
 */
const bonusFrames = Array.from({ length: StructSize.MAX_TRADE_ACTIVITY_INVITE_ATTR_QUALITY_NUM }, (_, quality) => [
  `trade/img_q${quality}.png`,
  scaled(frame(quality as Quality), 0.45),
])

export default {
  ...Object.fromEntries([
    ...bonusFrames,
    ...wares.map(({ item_id, art }) => [`res/icon/item/${item_id}.png`, fluent(art)]),
  ]),
  [`res/icon/item/${TRADE_COIN}.png`]: tradeCoin,
  [`res/icon/item/${STORAGE_CRATE}.png`]: crate,
  'trade/trade_coin.png': tradeCoin,
  'trade/trade_warhouse.png': crate,
  'trade/head.png': drawing(56, 56, fitted(traderHead, 60, 28, 26)),
  'trade/shelf.png': shelf,
  'trade/crate.png': card(212, 120),
  'trade/btn_rank.png': medalIcon(fluent('trophy'), say('排名', '排名', 'Ranking')),
  'trade/btn_shop.png': medalIcon(fluent('shopping-bags'), say('商店', '商店', 'Shop')),
} as Pictures
