/*
 * Builds the item table of the trading game: one entry for each ware, in the order of `wares`,
 * then the coin and the crate. The spread comes first, so either fixed entry would replace a ware
 * with the same id.
 */
import { say } from '../kit/recipe'
import { STORAGE_CRATE, TRADE_COIN, wares } from '../trade/goods'
import { type Items, item } from './item'

const goods = wares.map(({ item_id, name, usual }, place) => {
  const desc = say(
    `${name.zh}平时卖${usual}贸易币左右。`,
    `${name.tw}平時賣${usual}貿易幣左右。`,
    `${name.en}: the usual price is about ${usual} trade coins.`,
  )
  // The place in `wares` sets the quality, three wares to a step: places 0 to 2 give 1, places 3
  // to 5 give 2. Reordering the list therefore changes qualities.
  return [item_id, item(item_id, 1 + Math.floor(place / 3), name, desc)]
})

/** They exist only within a trading game. */
export default {
  ...Object.fromEntries(goods),
  [TRADE_COIN]: item(
    TRADE_COIN,
    3,
    say('贸易币', '貿易幣', 'Trade coins'),
    say('集市里的钱，只在本局有效。', '市集裡的錢，只在本局有效。', 'The money of the market. It lasts for one game.'),
  ),
  [STORAGE_CRATE]: item(
    STORAGE_CRATE,
    2,
    say('货箱', '貨箱', 'Crate'),
    say(
      '让仓库装下更多货物，只在本局有效。',
      '讓倉庫裝下更多貨物，只在本局有效。',
      'More room for goods. It lasts for one game.',
    ),
  ),
} as Items
