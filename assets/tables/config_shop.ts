/*
 * Holds what the shop shows: its tabs and texts, the bundles of the daily offers, and the packs of
 * coins and shells. Bundles and extras are derived from the mall's and the charge module's lists,
 * so a change there arrives here by itself. `FREE_COINS` is exported because the welfare table
 * pays it for an ad, and the first entry of `coin_list` shows the same amount at price 0.
 */
import { ShopType } from '../../src/declarations/shop'
import { shellPacks } from '../charge/shells'
import { coinPackItems, shellPackItems } from '../items/packs'
import { lacking, leftThisWeek, leftToday } from '../kit/left'
import { say, type Words } from '../kit/recipe'
import { styled } from '../kit/rich'
import { offersOf } from '../mall/all'

/** For an ad. */
export const FREE_COINS = 2000

/**
 * The count of shelves is taken from this list, so a new one needs no second edit.
 */
const shelves = [
  say('今日特惠', '今日特惠', "Today's Specials"),
  say('养成材料', '養成材料', 'Materials'),
  say('套装与外观', '套裝與外觀', 'Suits and Looks'),
]

/**
 * Styles for a text while something is left, and for when nothing is.
 */
const [ENOUGH, NONE] = [110, 111]

/** Rich texts for what is left: of the day, none of the day, of the week, none of the week. */
const limits = (first: number, size: number) =>
  Object.fromEntries(
    [leftToday('p0'), leftThisWeek('p0')]
      .flatMap(words => [styled(ENOUGH, size, words), styled(NONE, size, words)])
      .map((words, place) => [first + place, words]),
  )

/**
 * Each `limits` fills four numbers in a row: 15 to 18 at size 20, then 25 to 28 at size 18. They
 * are spread last and would replace an entry written above under one of these numbers.
 */
const base_words: Record<number, Words | string> = {
  2: say('等级越高，\n每份金币越多！', '等級越高，\n每份金幣越多！', 'Higher level,\nmore Coins per pack!'),
  3: say('已售罄', '已售完', 'Sold out'),
  5: lacking(),
  6: say('等级达到{p0}级后可购买', '等級達到{p0}級後可購買', 'Reach level {p0} to buy this'),
  8: say('货币不足', '貨幣不足', "You can't afford this"),
  9: say('额外赠送{p0}', '額外贈送{p0}', '+{p0} bonus'),
  10: '+{p0}%',
  11: say('该商品已售罄', '該商品已售完', 'This is sold out'),
  12: say('剩余购买次数不足', '剩餘購買次數不足', 'Not that many are left'),
  ...limits(15, 20),
  ...limits(25, 18),
}

/**
 * Offers without bundles are filtered out, so an item that is absent from the repeat info has
 * none. If two offers sold the same item, the later one would win.
 */
export default {
  tab_btn_words: [say('热卖', '熱賣', 'Daily'), say('金币', '金幣', 'Coins'), say('充值', '儲值', 'Top up')],
  base_words,
  daliy_hot_sell_kind_num: shelves.length,
  daliy_hot_sell_kind_name: shelves,
  daliy_hot_sell_item_repeat_info: Object.fromEntries(
    offersOf(ShopType.ST_LIMIT_BUY)
      .filter(({ bundles }) => bundles.length)
      .map(({ goods, bundles }) => [goods.item_id, bundles]),
  ),
  /** What comes on top once a pack has lost its double. */
  charge_gold_extr_gold_list: Object.fromEntries(shellPacks.map(({ shells, extra }) => [shells, extra])),
  charge_gold_shop_show_item: shellPackItems,
  buy_coin_shop_show_item: coinPackItems,
  coin_buy_info: {
    coin_list: [
      [FREE_COINS, 0],
      [3000, 20],
      [8000, 50],
      [17_000, 100],
      [54_000, 300],
      [200_000, 1000],
    ] as [coins: number, price: number][],
    level_coin_percent: [
      [10, 50],
      [20, 150],
      [30, 300],
      [40, 500],
      [50, 800],
      [60, 1200],
      [80, 2000],
      [100, 3000],
    ] as [level: number, percent: number][],
  },
}
