/*
 * Runs the shop's screens and data on small tables, from the server's messages to the texts on the
 * cells and the requests sent back. `receive` feeds messages in as bytes, `openDaily` and
 * `openCoins` bring up a tab and hand out its cells, and `requests` and `said` empty what has gone
 * out so far. Controller, data, wallet and clock are shared by all tests, so the setup before each
 * one puts them back.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { offer } from '../../assets/mall/offer'
import { TimeUtil } from '../core/TimeUtil'
import { CommonShopViewIndex, GetPackCoins, ShopPriceType, ShopType } from '../declarations/shop'
import { assign, clock } from '../engine'
import { ByteBuffer } from '../net/byte-buffer'
import { GameNet } from '../net/GameNet'
import { Protocal } from '../net/Protocal'
import { ADFromType } from '../platform/ADCtrl'
import { GameUtil } from '../platform/GameUtil'
import { MainRoleInfo } from '../role/MainRoleInfo'
import { UICreater } from '../ui/base/UICreater'
import type { BuyGoldShopView } from './BuyGoldShopView'
import { ChongZhiCtrl } from './ChongZhiCtrl'
import type { DailyHotSellShopView } from './DailyHotSellShopView'
import type { FirstChargeDoubleShopView } from './FirstChargeDoubleShopView'
import type { PackCell } from './PackCell'
import { ProtocalShop } from './ProtocalShop'
import type { ShopBGView } from './ShopBGView'
import type { ShopBuyDialog, ShopBuyDialog2 } from './ShopBuyDialog'
import { ShopCtrl } from './ShopCtrl'
import { setWallet, tap, useShop } from './test-shop'

const [APPLE, SWORD, HIDDEN, COINS] = [1, 2, 3, 15002]
const { ST_LIMIT_BUY: DAILY, ST_ARMY_SHOP: ARMY } = ShopType
const goods = (...row: [number, number, Parameters<typeof offer>[3]]) => offer(DAILY, ...row).goods

/**
 * The fake WelfareCtrl reads this at each call, so a test can change the state of the ads while a
 * screen is open.
 */
const ads = { count: 0, wait: 0, has_level: true }
const prompt = vi.fn((_kind: ADFromType) => {})
const petGoesOn = vi.fn()
const milestone = vi.fn()
const { gained, requests, said } = useShop(
  {
    config_items: Object.fromEntries([APPLE, SWORD, HIDDEN, COINS, 2003].map(id => [id, { name: `item ${id}` }])),
    config_mall: [
      {
        items: [
          goods(APPLE, 30, { kind: 1, discount: 8, day_num: 2 }),
          goods(SWORD, 15, { kind: 3, level: 30, week_num: 5, kaifu_day: 3, end_day: 5 }),
          goods(HIDDEN, 1, { kind: 4 }),
        ],
      },
    ],
    config_shop: {
      tab_btn_words: ['a', 'b', 'c'],
      base_words: { 3: '{p0}/{p1}', 5: '{p0}: {p1} more', 6: 'level {p0}', 9: '+{p0}', 10: '{p0}%' },
      daliy_hot_sell_kind_num: 3,
      daliy_hot_sell_kind_name: ['first', 'second', 'third'],
      daliy_hot_sell_item_repeat_info: { [APPLE]: [1, 10] },
      charge_gold_extr_gold_list: { 680: 68 },
      charge_gold_shop_show_item: [],
      buy_coin_shop_show_item: [],
      coin_buy_info: {
        coin_list: [
          [100, 0],
          [1000, 20],
          [5000, 80],
        ],
        level_coin_percent: [[20, 10]],
      },
    },
    config_chong_zhi: {
      ditch_use_unit: { default: '{p0}$' },
      chong_zhi_info: {
        default: { 0: { diamond_num: 60, rmb_num: 6 }, 4: { diamond_num: 680, rmb_num: 68 }, 1100: { rmb_num: 30 } },
      },
    },
  },
  {
    FightPetCtrl: { ShopBuyItemSuccess: petGoesOn },
    WebLogCtrl: { SdkCustomEvent: milestone },
    WelfareCtrl: {
      CheckADRemind: () => true,
      OpenAdMessageView: prompt,
      // `GetWords` is `String`, so a message shows up in the tests as the number of its text, such
      // as "3005".
      GetData: () => ({
        GetConfig: () => ({ diamond_num: 5 }),
        GetWords: String,
        GetAdCount: () => [ads.count, 3],
        GetAdCoolTime: () => [ads.wait > 0, `wait ${ads.wait}`],
        CheckADLevel: () => [ads.has_level, 'too low'],
      }),
    },
  },
)
const shop = ShopCtrl.GetInstance()
const data = shop.GetData()
const paying = vi.spyOn(GameUtil, 'IsWXSDKShowPay')
// Called for its effect alone; the result is not kept. It stands before the tests, which hand in
// messages for the shop.
ProtocalShop.GetInstance()

/**
 * Writes a message as the server would and passes it through GameNet, so that the reading of the
 * bytes is tested as well. The format needs one letter per value, and the values must match its
 * order.
 */
function receive(id: number, format: string, ...values: number[]): void {
  const message = new Protocal()
  const bytes = new ByteBuffer()
  message.WriteBegin(id)
  message.WriteFMT(format, values)
  message.WriteToByte(bytes)
  message.SetMsgData(bytes.bytes.slice())
  GameNet.GetInstance().OnRecvMsg(message)
}

const opened = <T>(key: string) => UICreater.GetOpenedView(key) as T
/**
 * Scenes load in real time while the engine's clock stands still, so this first waits for the view
 * and then steps one frame by hand.
 */
async function untilOpen<T>(key: string): Promise<T> {
  await vi.waitUntil(() => opened(key))
  clock.step(16)
  return opened<T>(key)
}

async function openDaily() {
  shop.OpenView()
  const view = await untilOpen<DailyHotSellShopView>('DailyHotSellShopView')
  // The second group follows a frame later.
  clock.step(16)
  return [...view.cells.keys()]
}

/**
 * The returned function looks a cell up by its place in the list: 0 is the free pack, 1 and 2 are
 * the paid ones.
 */
async function openCoins() {
  shop.OpenView(CommonShopViewIndex.BuyCoinShop)
  const { list_wid } = await untilOpen<BuyGoldShopView>('BuyGoldShopView')
  return (index: number) => list_wid.cellAt(index) as unknown as PackCell
}

// Level 25 lies between the 20 that brings the coin bonus and the 30 that the sword asks for, and
// 500 gold pays for most purchases below.
beforeEach(() => {
  UICreater.CloseOtherView()
  shop.ResetData(true)
  paying.mockReturnValue(true)
  assign(ads, { count: 0, wait: 0, has_level: true })
  MainRoleInfo.GetInstance().SetMainRoleLevel(25)
  setWallet(500)
  vi.clearAllMocks()
})

test.each([
  [2, false],
  [3, true],
  [5, true],
  [6, false],
])('goods of the days 3 to 5 are listed on day %i: %s', (day, is_listed) => {
  // The setter counts days from 0, the goods' `kaifu_day` and `end_day` from 1.
  TimeUtil.SetKaifuDay(day - 1)
  expect(data.GetItemIndexByShopTypeItemID(DAILY, SWORD) >= 0).toBe(is_listed)
})

// The first limit counts unless it is 0, then the second does; two zeros allow nothing. A price of
// 0 gives 9999. With 50 gold and 15 bound gold, a price of 20 allows 2 in plain gold, but 3 in
// bound gold, as 65 / 20 is rounded down.
test.each<[limit: number[] | null, ShopPriceType, price: number, most: number]>([
  [[3, 5], ShopPriceType.SPT_GOLD_NOBIND, 1, 3],
  [[0, 5], ShopPriceType.SPT_GOLD_NOBIND, 1, 5],
  [[0, 0], ShopPriceType.SPT_GOLD_NOBIND, 1, 0],
  [null, ShopPriceType.SPT_GOLD_NOBIND, 0, 9999],
  [null, ShopPriceType.SPT_GOLD_NOBIND, 20, 2],
  [null, ShopPriceType.SPT_GOLD_BIND, 20, 3],
  [null, ShopPriceType.SPT_TRAIN_COIN, 1, 0],
])('limits %j in money %i at %i allow %i', (limit, price_type, price, most) => {
  setWallet(50, 0, 0, 15)
  if (limit) receive(2801, 'iHhi', ARMY, APPLE, ...limit)
  expect(shop.GetMaxNumCanBuy(ARMY, APPLE, price_type, price)).toBe(most)
})

test('a list replaces the limits of its shop alone and ends with its message; only the way to the login forgets', () => {
  // The count claims over two billion rows and only one follows, so reading has to stop where the
  // message ends.
  receive(2800, 'iiHhi', DAILY, 2 ** 31 - 1, APPLE, 1, 0)
  receive(2801, 'iHhi', ARMY, APPLE, 1, 1)
  // An empty list for one shop wipes the row that 2801 has just added there and leaves the daily
  // shop's row alone.
  receive(2800, 'ii', ARMY, 0)
  receive(1431, 'ii', 2 ** 31 - 1, 300)
  const state = () => [DAILY, ARMY].map(kind => !!data.GetShopItemLimitNum(kind, APPLE)).concat(data.IsFirstDouble(300))
  // Without the flag everything stays: the daily limit is known and the double for 300 is still
  // used up. With it the limit is gone and the double is back.
  shop.ResetData(false)
  expect(state()).toEqual([true, false, false])
  shop.ResetData(true)
  expect(state()).toEqual([false, false, true])
})

// The lists grow from none to one to two amounts. Only the step from an empty list to a filled one
// is reported, with the amount in the event.
test('the host hears of the first recharge, and of no other', () => {
  receive(1431, 'i', 0)
  receive(1431, 'ii', 1, 680)
  receive(1431, 'iii', 2, 60, 680)
  expect(milestone.mock.calls).toEqual([['first_topup', 'gold680']])
})

// The last value of the message marks a purchase made by a pet: with 1 the pet carries on and
// nothing is shown.
test('a purchase shows what came, unless a pet made it', () => {
  receive(2808, 'HHi', APPLE, 3, 1)
  receive(2808, 'HHi', APPLE, 2, 0)
  expect([gained.mock.calls, petGoesOn.mock.calls.length]).toEqual([[[[[APPLE, 2]]]], 1])
})

test('daily goods show each size with its price, and their limit once it is used up', async () => {
  const cells = await openDaily()
  // "second" is missing because no goods have kind 2, and the goods of kind 4 lie beyond the three
  // kinds that are shown.
  expect(data.GetHotSellGroups().map(({ title }) => title)).toEqual(['first', 'third'])
  // The apple costs 30 at a discount of 8 tenths, which makes 24. Its sizes 1 and 10 give two
  // cells, 24 and 240.
  expect(cells.map(cell => cell.lb_price.text)).toEqual(['24', '240', '15'])
  receive(2800, 'iiHhiHhi', DAILY, 2, APPLE, 1, 0, SWORD, 0, 0)
  expect(cells.map(cell => cell.lb_limit.text)).toEqual(['', '', '0/5'])
  setWallet(100)
  // With 100 gold left only the 240 is out of reach, so only that cell changes colour.
  expect(cells.map(cell => cell.lb_price.color === cells[0]!.lb_price.color)).toEqual([true, false, true])
})

// The typed number counts packs of the cell's size: "2" in the cell of ten sends 20. "0" and plain
// letters become 1, and "1a2" becomes 12. 9999 tens are cut to 6553, since 65,530 is the last
// multiple of ten within 65,535, and the total follows: 6553 * 240 = 1,572,720.
test.each<[string, cell: number, typed: string, gold: number, total: string, sent: number[][], told: string[]]>([
  ['two tens', 1, '2', 500, '480', [[2850, APPLE, 20, DAILY, 0]], []],
  ['too many for the wallet', 1, '3', 500, '720', [], ['item 2003: 220 more']],
  ['above the level', 2, '0', 500, '15', [], ['level 30']],
  ['letters', 0, 'abc', 500, '24', [[2850, APPLE, 1, DAILY, 0]], []],
  ['digits among letters', 0, '1a2', 500, '288', [[2850, APPLE, 12, DAILY, 0]], []],
  ['more than a request carries', 1, '9999', 1e7, '1572720', [[2850, APPLE, 65_530, DAILY, 0]], []],
])('asking for %s', async (_, cell, typed, gold, total, sent, told) => {
  setWallet(gold)
  tap((await openDaily())[cell]!.btn_buy)
  const dialog = await untilOpen<ShopBuyDialog2>('ShopBuyDialog2')
  dialog.lb_in_put.text = typed
  dialog.lb_in_put.emit('blur')
  expect(dialog.lb_price.text).toBe(total)
  const { btn_buy } = dialog
  tap(btn_buy)
  // A double tap must give no second request and no second message.
  tap(btn_buy)
  expect([requests(), said(), opened('ShopBuyBGDialog2')]).toEqual([sent, told, null])
})

test('bought coins are shown when the wallet has paid for them, also those bought before the first answer', async () => {
  for (const pack of [2, 1]) {
    tap((await openCoins())(pack).btn_buy)
    tap((await untilOpen<ShopBuyDialog>('ShopBuyDialog')).btn_buy)
  }
  // The request counts only the paid packs, so cell 2 is sent as 1 and cell 1 as 0.
  expect(requests()).toEqual([
    [1461, 1],
    [1461, 0],
  ])
  clock.step(1000)
  // Coins rise while the gold stays at 500, so this is no purchase. Next, 80 gold leave and 5500
  // coins come, which is 5000 plus 10 percent. The 500 coins after that cost nothing and stay
  // unshown, and the last 20 gold bring 1000 plus 10 percent.
  setWallet(500, 9000)
  expect(gained).not.toHaveBeenCalled()
  setWallet(420, 14_500)
  setWallet(420, 15_000)
  setWallet(400, 16_100)
  expect(gained.mock.calls).toEqual([[[[COINS, 5500]]], [[[COINS, 1100]]]])
})

// Level 50 reaches the 10 percent step: 15 coins become 16.5, rounded down to 16. A price of 0
// marks the free pack.
test.each([
  [9, 15, 15],
  [50, 15, 16],
  [100, 1000, 1200],
])('at level %i a pack of %i coins holds %i, but a free one never grows', (level, coins, held) => {
  const bonuses = [
    [50, 10],
    [100, 20],
  ] as const
  expect([GetPackCoins([coins, 1], level, bonuses), GetPackCoins([coins, 0], level, bonuses)]).toEqual([held, coins])
})

// The second row fails on both level and wait and tells only of the level, so the level is checked
// first.
test.each([
  [{}, []],
  [{ has_level: false, wait: 5 }, ['too low']],
  [{ wait: 5 }, ['3005']],
  [{ count: 3 }, ['3004']],
])('the free pack with %j', async (state, told) => {
  Object.assign(ads, state)
  const free = (await openCoins())(0)
  tap(free.btn_ad)
  expect([said(), prompt.mock.calls]).toEqual([told, told.length ? [] : [[ADFromType.ADFT_CoinShopFree]]])
  // The wait ends while the screen is open; within a second the cell must show it without being
  // opened again.
  ads.wait = 0
  clock.step(1000)
  expect([free.btn_buy.visible, free.lb_limit.text]).toEqual([false, 'wait 0'])
})

test('a pack of shells loses its double for its extra, and is bought by its key whatever its place', async () => {
  const recharge = vi.spyOn(ChongZhiCtrl.prototype, 'DoRecharge').mockReturnValue()
  shop.OpenView(CommonShopViewIndex.RechargeDiamonShop)
  const { item_list } = await untilOpen<FirstChargeDoubleShopView>('FirstChargeDoubleShopView')
  const cell = item_list.cellAt(2) as unknown as PackCell
  expect([item_list.items.length, cell.lb_price.text, cell.img_double.visible]).toEqual([3, '68$', true])
  receive(1431, 'ii', 1, 680)
  expect([cell.lb_item_name.text, cell.img_double.visible]).toEqual(['+68', false])
  // The third cell stands at place 2 but has the key 4 in the table, and the key is what must be
  // passed on.
  tap(cell.btn_buy)
  expect(recharge.mock.calls).toEqual([[4]])
})

test('with paying hidden there is no tab for it and no dot that leads there', async () => {
  paying.mockReturnValue(false)
  shop.OpenView(CommonShopViewIndex.RechargeDiamonShop)
  await untilOpen('DailyHotSellShopView')
  const { btn_tab_1, btn_tab_2 } = opened<ShopBGView>('ShopBaseView')
  expect([btn_tab_1.visible, btn_tab_2.visible, shop.GetGoldShopRemind()]).toEqual([true, false, false])
  // Moving to the coin tab must also close the daily view.
  await openCoins()
  expect(opened('DailyHotSellShopView')).toBe(null)
})
