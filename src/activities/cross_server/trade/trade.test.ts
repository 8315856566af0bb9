/*
 * Plays the trade activity on its real scenes against the server's own game code. One controller,
 * its data and one line serve all tests; each starts with a fresh role and login and ends with
 * closed views and reset data. Time has two sides that a test moves separately: advance moves the
 * server's clock, watch runs the client's frames. Messages pass only when the line delivers them,
 * which lets a test hold back an answer.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import CommonBGDialog from '../../../../assets/scenes/common/CommonBGDialog'
import EndScene from '../../../../assets/scenes/trade/TradeEndDialog'
import EnterScene from '../../../../assets/scenes/trade/TradeEnterView'
import ExtensionScene from '../../../../assets/scenes/trade/TradeExtendedWarehouseView'
import ItemScene from '../../../../assets/scenes/trade/TradeItemView'
import MainScene from '../../../../assets/scenes/trade/TradeMainView'
import config_common from '../../../../assets/tables/config_common'
import config_trade from '../../../../assets/tables/config_trade'
import { ROUND_SECONDS, ROUNDS } from '../../../../assets/trade/rules'
import config_items from '../../../../generated/items'
import { DAY } from '../../../../server/calendar'
import { advance, now } from '../../../../server/clock'
import type { Role } from '../../../../server/role'
import { game, play } from '../../../../server/test-play'
import { TimeUtil } from '../../../core/TimeUtil'
import { TradeWord } from '../../../declarations/features/trade'
import { assign, clock, type UiNode } from '../../../engine'
import { useLine } from '../../../social/test-line'
import { UICreater } from '../../../ui/base/UICreater'
import { english, useScreens } from '../../../ui/test-screens'
import { SysInfoCtrl } from '../../../ui/widgets/messages/SysInfoCtrl'
import { ProtocalTrade } from './ProtocalTrade'
import { TradeCtrl } from './TradeCtrl'
import type { TradeEndDialog } from './TradeEndDialog'
import type { TradeEnterView } from './TradeEnterView'
import type { TradeItemView } from './TradeItemView'
import type { TradeMainView } from './TradeMainView'

const one = (fake: object) => ({ GetInstance: () => fake })
const said: string[] = []

// Neither the trader nor any effect ever loads here.
useScreens({
  scenes: {
    CommonBGDialog,
    TradeEndDialog: EndScene,
    TradeEnterView: EnterScene,
    TradeExtendedWarehouseView: ExtensionScene,
    TradeItemView: ItemScene,
    TradeMainView: MainScene,
  },
  tables: english({ config_common, config_items, config_trade }),
  classes: {
    BattleCtrl: one({ IsInBattle: () => false }),
    ModelResMgr: one({ CreateSpineModel() {} }),
    EffectMgr: one({ CreateSpineEffect() {} }),
    FunctionRemindCtrl: one({ CheckRemind() {} }),
  },
})
vi.spyOn(SysInfoCtrl.prototype, 'AppendMsg').mockImplementation((_, text) => void said.push(text ?? ''))
// The client reads the server's clock, so advance moves the time for both sides.
vi.spyOn(TimeUtil, 'ServerTime').mockImplementation(now)
const line = useLine()
ProtocalTrade.GetInstance()
const ctrl = TradeCtrl.GetInstance()
/**
 * Taken once and read after resets too, so the tests rely on ResetData keeping this same object.
 */
const data = ctrl.GetData()
let role: Role

/**
 * Views are looked up anew at each call, since they close and reopen during a test. The result can
 * be null in spite of the type, and some tests expect just that.
 */
const entrance = () => UICreater.GetOpenedView<TradeEnterView>('TradeEnterView')!
const floor = () => UICreater.GetOpenedView<TradeMainView>('TradeMainView')!
const deal = () => UICreater.GetOpenedView<TradeItemView>('TradeItemView')!
const result = () => UICreater.GetOpenedView<TradeEndDialog>('TradeEndDialog')

/**
 * With false the client's data is reset as for a reconnect, not for a return to the login. The
 * role needs its line before it enters, so that what the server tells it can be delivered.
 */
function logIn(back_to_login = true): void {
  ctrl.ResetData(back_to_login)
  line.connect(role)
  game.enter(role)
  line.deliver()
}

/**
 * Runs frames of 100 ms, 30 of them for 3 seconds, while the server's clock stands still.
 */
function watch(seconds: number): void {
  for (let frame = 0; frame < 10 * seconds; frame++) clock.step(100)
}

/**
 * Goes second by second, so that messages arrive in the second they belong to and the client's
 * frames keep pace with the server.
 */
function wait(seconds: number): void {
  for (let left = seconds; left > 0; left--) {
    advance(1)
    line.deliver()
    watch(1)
  }
}

/**
 * Delivers at once, so the server's answer is in when this returns. A test that needs the answer
 * to be pending emits the tap itself.
 */
function tap(node: UiNode): void {
  node.emit('tap', { stop() {} })
  line.deliver()
}

/**
 * Waits out the matching and three seconds more, after which the floor is open.
 */
function startGame(): void {
  UICreater.CreateView('TradeEnterView')!.OpenView()
  tap(entrance().btn_enter)
  wait(config_trade.match_time + 3)
}

/** Stays at the entrance for a while, and gives the place that the end dialog shows there, or 0. */
function visit(seconds: number): number {
  UICreater.CreateView('TradeEnterView')!.OpenView()
  wait(seconds)
  const place = Number(result()?.lbl_rank_num.text ?? 0)
  UICreater.CloseOtherView()
  watch(1)
  return place
}

// The messages are emptied after the login, so a test sees only those that it caused itself.
beforeEach(() => {
  role = play('rich').role
  logIn()
  said.length = 0
})
afterEach(() => {
  UICreater.CloseOtherView()
  watch(1)
  ctrl.ResetData()
})

test('a game leads from the entrance over deals and rounds to its result', () => {
  startGame()
  const { item_id, price } = data.round.goods_list[1]!
  tap(floor().list_shop.cellAt(1)!.img_bg)
  tap(deal().btn_add)
  tap(deal().btn_buy)
  // A deal starts with a count of 1, so one tap on + makes it 2.
  expect(floor().lbl_trade_coin.text).toBe(String(1000 - 2 * price))
  expect(floor().list_warehouse.items).toMatchObject([{ item_id, num: 2 }])

  tap(floor().list_warehouse.cellAt(0)!.img_bg)
  // Four seconds before the round ends the doors are shut and the open deal is gone. Until the
  // next round the shop offers nothing, but a tap on the warehouse still opens a deal.
  wait(ROUND_SECONDS - 4)
  expect([floor().is_trading, deal()]).toEqual([false, null])
  tap(floor().list_shop.cellAt(0)!.img_bg)
  expect(deal()).toBeNull()
  tap(floor().list_warehouse.cellAt(0)!.img_bg)
  expect(deal().is_open).toBe(true)
  wait(4)
  expect([floor().is_trading, floor().lbl_round.text]).toEqual([true, `Round 2/${ROUNDS}`])

  wait((ROUNDS - 1) * ROUND_SECONDS)
  expect(floor()).toBeFalsy()
  expect(result()!.lbl_rank_num.text).toBe(String(data.GetMyRank()))
  expect(data.GetMyRank()).toBeGreaterThan(0)
})

test('no other deal is offered until the answer to the last, also when the floor was left', () => {
  startGame()
  for (const place of [0, 1]) {
    tap(floor().list_shop.cellAt(place)!.img_bg)
    tap(deal().btn_buy)
  }
  const [first, second] = data.account.storage_goods_list
  // The account may be told again before the server hears of the sale.
  game.enter(role)
  // Marks the end of the frames sent before the sale. Delivering up to here brings the repeated
  // account while the sale itself is still unanswered.
  const earlier = line.frames.length
  ctrl.OpenTradeItemView(false, first!.item_id)
  deal().btn_buy.emit('tap', { stop() {} })
  line.deliver(earlier)
  // Reopening the floor shows that the wait for the answer doesn't end with the view that asked.
  floor().CloseView()
  ctrl.OpenTradeMainView()
  floor()
    .list_warehouse.cellAt(1)!
    .img_bg.emit('tap', { stop() {} })
  floor().btn_add_warehouse.emit('tap', { stop() {} })
  expect([deal(), UICreater.IsViewOpen('TradeExtendedWarehouseView')]).toEqual([null, false])

  line.deliver()
  expect(data.account.storage_goods_list).toMatchObject([{ item_id: second!.item_id }])
  tap(floor().list_warehouse.cellAt(0)!.img_bg)
  tap(deal().btn_buy)
  expect(data.account.storage_goods_list).toEqual([])
})

test('doors that shut on a late round open when it comes, also after a new login', () => {
  startGame()
  // The server's time passes a whole round, but nothing is delivered, so the client knows of no
  // new round and keeps its doors shut.
  advance(ROUND_SECONDS)
  watch(10)
  expect(floor().is_trading).toBe(false)
  logIn()
  watch(2)
  expect([floor().is_trading, floor().list_shop.items]).toEqual([true, data.round.goods_list])
})

test('an open deal outlasts a reconnect with its count', () => {
  startGame()
  tap(floor().list_shop.cellAt(1)!.img_bg)
  tap(deal().btn_add)
  logIn(false)
  watch(1)
  expect(deal()?.lbl_cur_num.text).toBe('2')
})

// Each row gives what happens between the unseen end and the next visit, and whether that visit
// still shows the result.
test.each<[string, () => void, boolean]>([
  ['waits for the entrance', () => {}, true],
  ['outlasts a window that is closed during the medal', () => visit(2), true],
  ['goes with an answer about the ranks', () => ctrl.OnGetUserRankReq(), false],
  ['outlasts a reconnect', () => logIn(false), true],
  ['goes with the data', () => logIn(), false],
])('an end that nobody saw %s, and shows once', (_, between, is_shown) => {
  startGame()
  UICreater.CloseOtherView()
  advance(ROUNDS * ROUND_SECONDS)
  line.deliver()
  between()
  line.deliver()
  // The second visit has to find nothing, whether or not the first one showed the result.
  expect(visit(5) > 0).toBe(is_shown)
  expect(visit(5)).toBe(0)
})

test('the entrance shows a game that ended overnight while its player was away', () => {
  startGame()
  UICreater.CloseOtherView()
  // Without a line the role is offline, so the end of the game can't reach the client before the
  // next login.
  role.line = null
  advance(DAY)
  logIn()
  // The entries are evaluated in order: right after the login there is no dialog yet, and only the
  // visit to the entrance brings it.
  expect([result(), visit(5)]).toEqual([null, data.GetMyRank()])
})

// The columns are coins, free space, inputs, the count bought and the messages. With 25 coins at
// 10 apiece two taps on + stop at 2, since a third piece would need 30. The typed 1a2 is read as
// 12 and cut to 100 / 10 = 10, although only 3 places are free.
test.each([
  ['+ stops at what the coins pay for', 25, 5, ['btn_add', 'btn_add'], 2, [TradeWord.AtMost]],
  ['MAX stops at the free space', 100, 3, ['btn_max'], 3, []],
  ['a typed count stops at the coins only', 100, 3, ['1a2'], 10, []],
  ['letters count as one', 100, 3, ['abc', 'btn_sub'], 1, []],
  ['nothing is bought for a typed 0', 100, 3, ['0'], undefined, []],
  ['a full warehouse takes nothing', 100, 0, [], undefined, [TradeWord.WarehouseFull]],
  ['too few coins buy nothing', 9, 3, [], undefined, [TradeWord.TooMany]],
])('buying at 10 apiece: %s', (_, trade_coin, storage_space, inputs, bought, words) => {
  // The request is caught before it is sent, and its second argument is the count. If nothing is
  // bought there is no last call, which gives undefined.
  const buy = vi.spyOn(ctrl, 'OnBuyGoodsReq').mockReturnValue()
  data.SetRound({ ...data.round, goods_list: [{ real_index: 0, item_id: 4521, price: 10 }] })
  data.SetAccount({ ...data.account, trade_coin, storage_space })
  ctrl.OpenTradeItemView(true, 4521)
  // An input that names a component of the dialog is tapped; any other is typed into the count.
  for (const input of [...inputs, 'btn_buy']) {
    const button = deal().GetComp(input)
    if (button) tap(button)
    else assign(deal().lbl_cur_num, { text: input }).emit('input')
  }
  expect([buy.mock.lastCall?.[1], said]).toEqual([bought, words.map(word => data.GetWords(word))])
  buy.mockRestore()
})
