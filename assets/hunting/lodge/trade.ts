/*
 * Holds what the hunt sells: the stock and refresh prices of the coin shop, the daily packs and
 * the month card. Goods are written as readable id-to-count records, which `pairs` turns into the
 * lists the tables hold, and `pack` builds on it to add the shells and stamina of a daily pack.
 */
import { HUNTING_PEARL as PEARL } from '../../../src/declarations/features/hunting'
import { CARD_DAYS } from '../../../src/declarations/features/lodge'
import { MoneyID } from '../../../src/declarations/money'
import { say, type Words } from '../../kit/recipe'
import { STAMINA } from '../baits'
import * as goods from './goods'

const { APPLE, BERRY, CAKE, CORN, HONEY, HOURGLASS, MELON, ORDER_BOOK, ORDER_SLIP, TOOL_OIL, WILD_HEART } = goods
const { Coin, Gold } = MoneyID

type Ware = [item_id: number, num: number, price: number, weight: number, limit: number]
type DailyPack = [charge_gold: number, add_stamina: number, rewards: goods.Pair[]]
type Benefit = [text: Words, value?: string, tail?: Words]

/**
 * Object keys come back as strings, hence `Number(id)`. Whole-number keys are also listed in
 * ascending order, so rewards follow their ids and not the order in which they are written.
 */
const pairs = (counts: Record<number, number>) =>
  Object.entries(counts).map(([id, num]): goods.Pair => [Number(id), num])
/**
 * The filter drops zero counts, so the pack for 0 shells lists no gold. An id repeated in `more`
 * replaces the base amount and does not add to it.
 */
const pack = (shells: number, stamina: number, more: Record<number, number>): DailyPack => [
  shells,
  stamina,
  pairs({ [Gold]: shells, [STAMINA]: stamina, ...more }).filter(([, num]) => num > 0),
]

/**
 * Refresh rows start at their `from_count`: 20 gold holds for counts 1 to 3, and 50 from 4 on. The
 * '40' in the card's description repeats the stamina of `daily_reward` by hand, so the two must
 * change together.
 */
export const trade = {
  hunting_coin_shop: {
    open_hunt_level: 1,
    item_pool: [
      [PEARL, 20, 300, 10, 3],
      [STAMINA, 10, 400, 8, 2],
      [TOOL_OIL, 2, 250, 8, 3],
      [WILD_HEART, 1, 600, 8, 3],
      [ORDER_SLIP, 1, 120, 6, 3],
      [ORDER_BOOK, 1, 900, 3, 1],
      [HOURGLASS, 3, 200, 6, 3],
      [Coin, 2000, 250, 5, 2],
      [BERRY, 5, 100, 4, 2],
      [APPLE, 5, 100, 4, 2],
      [CORN, 5, 100, 4, 2],
      [MELON, 5, 200, 4, 2],
      [HONEY, 5, 250, 4, 2],
      [CAKE, 2, 400, 3, 2],
    ] as Ware[],
    refresh_consume: [
      [0, Coin, 1000],
      [1, Gold, 20],
      [4, Gold, 50],
    ] as [from_count: number, item_id: number, amount: number][],
  },
  daily_gift_info: [
    pack(0, 10, { [PEARL]: 10, [TOOL_OIL]: 1, [ORDER_SLIP]: 1 }),
    pack(60, 30, { [PEARL]: 60, [HONEY]: 5 }),
    pack(180, 80, { [TOOL_OIL]: 10, [CAKE]: 5 }),
    pack(300, 150, { [WILD_HEART]: 5, [CAKE]: 12 }),
  ],
  month_card_info: {
    buy_reward: pairs({ [Gold]: 300, [PEARL]: 100, [CAKE]: 10 }),
    daily_reward: pairs({ [STAMINA]: 40, [TOOL_OIL]: 2, [ORDER_SLIP]: 1 }),
    desc: [
      [say('解锁自动狩猎', '解鎖自動狩獵', 'Unlocks auto hunt')],
      [say('每天领取', '每天領取', 'Claim'), '40', say('点体力', '點體力', 'stamina every day')],
      [say('有效期', '有效期', 'Lasts for'), String(CARD_DAYS), say('天', '天', 'days')],
    ] as Benefit[],
    price_str: '30',
  },
}
