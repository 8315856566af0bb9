/*
 * Drives the welfare, gift package and visitor controllers with server messages, taps and a clock
 * moved by hand. Scenes are the real ones, while tables and neighbouring classes are small
 * replacements given to useScreens. Message registration is captured before the protocals are
 * built, so push can hand a message straight to its reader. Requests and purchases end in spies,
 * and the tests compare these with what the views show. Controllers are shared by all tests and
 * put back by beforeEach.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import ADMessageView from '../../../assets/scenes/welfare/ADMessageView'
import ChargeGiftDialog from '../../../assets/scenes/welfare/ChargeGiftDialog'
import DailyWelfareView from '../../../assets/scenes/welfare/DailyWelfareView'
import TimeLimitGiftView from '../../../assets/scenes/welfare/TimeLimitGiftView'
import { CookieWrapper } from '../../core/CookieWrapper'
import { TimeUtil } from '../../core/TimeUtil'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { IconType } from '../../declarations/IconType'
import { clock } from '../../engine'
import { GameNet } from '../../net/GameNet'
import { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ADCtrl, ADFromType } from '../../platform/ADCtrl'
import { GameUtil } from '../../platform/GameUtil'
import { protocals, registry } from '../../registry'
import { UICreater } from '../../ui/base/UICreater'
import { IsPriceResting } from '../../ui/DoubleTap'
import { useScreens } from '../../ui/test-screens'
import type { ADMessageView as AdView } from './ADMessageView'
import type { ChargeGiftDialog as GiftDialog } from './ChargeGiftDialog'
import type { DailyWelfareView as VisitorView } from './DailyWelfareView'
import type { TimeLimitGiftView as SaleView } from './gifts/TimeLimitGiftView'

/**
 * Server time in seconds at the start of a test; end times in messages are counted from it.
 */
const NOW = 1_000_000
/**
 * The player's level. Table rows with LEVEL + 1 are the ones just out of reach.
 */
const LEVEL = 10
const SHELLS = ADFromType.ADFT_GoldShopFree
const countedGift = [[0, 1, 0, 1, 0, []]]
/**
 * Small tables whose numbers the expectations rely on. The word 3003 turns 1 and 3 into '1/3'. The
 * first time-limited gift needs level 11 and the player has 10, so only the second one is shown.
 */
const tables = {
  config_common: { time_default_format: { 4: '%H:%M:%S', 8: '%M:%S' } },
  config_welfare: {
    words: { 1000: '{p0}', 1001: '{p0}', 1003: '{p0}', 1101: 'sold out', 3002: 'in {p0}', 3003: '{p0}/{p1}' },
    charge_gift_info: [countedGift, countedGift, countedGift],
    charge_gift_name: [[['a', 3]], [['b', 0]], [['c', 5]]],
    ad_info: [
      [5, LEVEL, 0, 3, []],
      [6, LEVEL + 1, 0, 3, []],
    ],
    month_card_info: { buy_reward: Object.assign([], { 1: [1, 5] }), daily_reward: [[2, 6]] },
    new_player_gift: {
      gift_bag_info: [[], []],
      open_level: 1,
      kaifu_day: 1,
      pop_lower_level: 20,
      pop_view_interval: 60,
    },
  },
  config_gift_package: {
    daily_gift_info: [[0, 1, 0, []]],
    time_limit_gift: { gift_info: [LEVEL + 1, LEVEL].map(level => ['', 1, [level, 1], []]) },
    continuous_charge_activity: [[[1, 8]]],
  },
}

/**
 * Wraps an object as a singleton class: GetInstance gives the same object at each call.
 */
const one = (fake: object) => ({ GetInstance: () => fake })
const icons = new Set<IconType>()
/**
 * Adding and removing icons works on the set above, so a test can ask which icons are present.
 */
const hub = {
  AddIcon: (icon: IconType) => icons.add(icon),
  RemoveIcon: (icon: IconType) => icons.delete(icon),
  GetActivityIcon: () => null,
  ShowActivityIconRemind() {},
  DoDailyWelfare: vi.fn(),
}
const [buy, tell, remind, show_gains] = [vi.fn(), vi.fn(), vi.fn(), vi.fn()]
// Any plan costs 6 here, and the prices expected below come from that. The table gives charge gift
// 2 the number 5 and gift 0 the number 3, in tenths: 6 / 0.5 = 12 and 6 / 0.3 = 20 as their
// original prices.
useScreens({
  scenes: { ADMessageView, ChargeGiftDialog, DailyWelfareView, TimeLimitGiftView },
  tables,
  classes: {
    MainNavigate: one(hub),
    MainRoleInfo: one({ GetMainRoleLevel: () => LEVEL, GetLevel: () => LEVEL }),
    ChongZhiCtrl: one({ GetChargePlanPackage: () => ({ rmb_num: 6 }), GetDitchUseUnit: String, DoChargePlan: buy }),
    SysInfoCtrl: one({ AppendMsg: tell }),
    FunctionRemindCtrl: one({ CheckRemind: remind, ShowRemind() {} }),
    NewFunctionNoticeCtrl: one({ CheckFunctionOpen: () => true }),
    GridPoolManager: one({ ShowItems: () => [] }),
    GetNewItemCtrl: one({ OpenView: show_gains }),
    ModelResMgr: one({ CreateSpineModel() {} }),
    WebLogCtrl: one({ SdkCustomEvent() {} }),
  },
})

const time = vi.spyOn(TimeUtil, 'ServerTime')
const shows_pay = vi.spyOn(GameUtil, 'IsWXSDKShowPay')
const play_ad = vi.spyOn(ADCtrl.prototype, 'PlayAD')
vi.spyOn(ADCtrl.prototype, 'ADPlayStartLog').mockReturnValue()
/**
 * Requests are recorded and go no further.
 */
const sent = vi.spyOn(ProtocalBase.prototype, 'Send').mockReturnValue()
const handlers = new Map<number, (message: Protocal) => void>()
// Has to be in place before the protocals are built below, because they register their readers on
// construction. The reader is called with its owner as this, as it is a plain method.
vi.spyOn(GameNet.prototype, 'RegisterMsgOperate').mockImplementation((id, read, owner) => {
  handlers.set(id, message => read.call(owner, message))
})
// Building them fills the handlers map.
for (const protocal of protocals) protocal.GetInstance()

const welfare = registry.WelfareCtrl.GetInstance()
const gifts = registry.GiftPackageCtrl.GetInstance()
const visitor = registry.DailyWelfareCrtl.GetInstance()

/**
 * Delivers a message as if the server had sent it. Writing leaves the position at the end, so it
 * is set back to 0 for the reader.
 */
function push(id: number, format: string, ...values: number[]): void {
  const message = new Protocal()
  message.WriteFMT(format, values)
  message.byte.pos = 0
  handlers.get(id)!(message)
}
/**
 * The end is counted from NOW, not from the present mocked time, so after a wait the gift has less
 * than the given seconds left. The arguments are ordered for the tests; the message has the level
 * before the status.
 */
const pushGift = (type: number, status: number, seconds: number, bought = 0, level = 0) =>
  push(4038, 'hhhHI', type, level, status, bought, NOW + seconds)

/**
 * Moves server time first and the engine's clock second, so that timers which fire during the step
 * already see the later time. One takes seconds, the other milliseconds.
 */
function wait(seconds: number): void {
  time.mockReturnValue(TimeUtil.ServerTime() + seconds)
  clock.step(seconds * 1000)
}

// Calls are cleared last, so what the resets and closing views cause isn't counted in the test.
beforeEach(() => {
  time.mockReturnValue(NOW)
  shows_pay.mockReturnValue(true)
  for (const ctrl of [welfare, gifts, visitor]) ctrl.ResetData()
  for (const key of UICreater.GetRegisteredKeys()) UICreater.GetOpenedView(key)?.destroy()
  icons.clear()
  vi.clearAllMocks()
})

// The daily limit in the table is 3. After one view a wait of 90 s reads 'in 01:30', but at 3 of 3
// the count is shown even though a wait is still running.
test.each([
  { views: 1, seconds: 0, button: [false, '1/3'], has_dot: true },
  { views: 1, seconds: 90, button: [true, 'in 01:30'], has_dot: false },
  { views: 3, seconds: 90, button: [false, '3/3'], has_dot: false },
])('after $views videos with $seconds s to wait the button says $button', ({ views, seconds, button, has_dot }) => {
  // Without a message about the video there is no red dot.
  expect(welfare.CheckADRemind(SHELLS)).toBe(false)
  push(3801, 'iI', views, NOW + seconds)
  expect([welfare.GetData().GetAdCoolTime(SHELLS), welfare.CheckADRemind(SHELLS)]).toEqual([button, has_dot])
  expect(welfare.CheckADRemind(ADFromType.ADFT_CoinShopFree)).toBe(false)
})

test.each<[string, () => void]>([
  ['a view', () => push(3802, 'iiI', 0, 1, NOW + 90)],
  ['a reconnect', () => push(3801, 'iI', 1, NOW + 90)],
])('after %s the red dot of a video is looked at again when its wait ends', (_, tell_wait) => {
  tell_wait()
  // The message itself may trigger a check, and only the one at the end of the wait matters here.
  remind.mockClear()
  // The wait is 90 s: nothing may happen by second 89, and the check comes with the next one.
  wait(89)
  expect(remind).not.toHaveBeenCalled()
  wait(1)
  expect(remind).toHaveBeenCalledWith(FunctionRemindType.SHOP_AD_GOLD)
})

// The lists hold the last value of the requests sent, in order: first for the video prompt, then
// for the visitor's reward.
test.each([
  { ending: 'watched', prompt: [1, 0], visit: [0, 1] },
  { ending: 'cancelled', prompt: [1], visit: [0, 2] },
  { ending: 'skipped by the card', prompt: [1], visit: [0] },
])('a video that is $ending is reported as such', ({ ending, prompt, visit }) => {
  // The video ends at once, by running the cancel handler in the cancelled case and the complete
  // handler otherwise.
  play_ad.mockImplementation((_, complete, cancel) => void (ending === 'cancelled' ? cancel : complete)?.run())
  push(1609, 'h', Number(ending === 'skipped by the card'))
  // Empties the record as it reads it, so the second look sees only what the visitor's button
  // sent.
  const steps = () => sent.mock.calls.splice(0).map(values => values.at(-1))

  const view = UICreater.CreateView<AdView>('ADMessageView')!
  view.SetSubData(SHELLS)
  view.OpenView()
  view.btn.emit('tap')
  expect(steps()).toEqual(prompt)

  visitor.ONDailyWelfareTouch()
  UICreater.GetOpenedView<VisitorView>('DailyWelfareView')!.btn_receive.emit('tap')
  expect(steps()).toEqual(visit)
})

test('a visitor who came before the main screen shows when that opens', () => {
  push(1600, 'Hhhh', 2003, 20, 1, 0)
  visitor.OnMainUIOpened()
  expect(hub.DoDailyWelfare.mock.calls).toEqual([[true], [true]])
})

test('a new card shows what it brings, without the rows that the table leaves out', () => {
  // The table's buy_reward has a hole at index 0. The gains must hold just [1, 5] from there and
  // [2, 6] from daily_reward.
  push(1609, 'hccI', 1, 1, 1, NOW)
  expect(Object.values(show_gains.mock.calls[0]![0])).toEqual([
    [1, 5],
    [2, 6],
  ])
})

test('a new charge gift opens its tab over any window, and buys the gift that is shown', () => {
  gifts.OpenTimeLimitGiftView()
  visitor.OpenDailyWelfareDialog()
  // Brings one charge gift, of type 0, with 30 hours left. The time later reads 30:00:00, so hours
  // go on past 24.
  push(4037, 'ihhhHI', 2 ** 31 - 1, 0, 0, 1, 0, NOW + 30 * 3600)
  pushGift(2, 1, 60)
  const dialog = UICreater.GetOpenedView<GiftDialog>('ChargeGiftDialog')!
  const shown = () => [dialog.money_lab.text, dialog.original_money_lab.text, dialog.time_lab.text]
  expect(shown()).toEqual(['6.00', '12.00', '00:01:00'])
  dialog.buy_btn.emit('tap')
  // The limit is 1, so with 1 bought the next tap gives the message and no purchase; that is why
  // buy is expected to hold only two calls at the end.
  pushGift(2, 1, 60, 1)
  dialog.buy_btn.emit('tap')
  expect(tell.mock.lastCall?.[1]).toBe('sold out')
  // Status 0 takes gift 2 off sale. Gift 0 moves into its place, with its price of 20.00 and its
  // own plan, 10 instead of 12.
  pushGift(2, 0, 60, 1)
  expect([shown(), dialog.tab_btn1.visible]).toEqual([['6.00', '20.00', '30:00:00'], false])
  dialog.buy_btn.emit('tap')
  expect(buy.mock.calls).toEqual([
    [12, 0],
    [10, 0],
  ])
  // An empty list leaves nothing to show, and the dialog must be closed a second later.
  push(4037, 'i', 0)
  wait(1)
  expect(dialog.is_open).toBe(false)
})

// Gift 0 has status 0 and gift 1 has no record, so of the three only gift 2 can be sold. It takes
// the first tab: tabs go by place, not by type.
test('a list of charge gifts opens with the first that is on sale', () => {
  pushGift(0, 0, 60)
  pushGift(2, 1, 60)
  welfare.OpenChargeGiftDialog([0, 1, 2])
  const { tab_btn0, tab_btn1, original_money_lab } = UICreater.GetOpenedView<GiftDialog>('ChargeGiftDialog')!
  expect([tab_btn0.visible, tab_btn1.visible, original_money_lab.text]).toEqual([true, false, '12.00'])
})

// Expected in turn: a tapped tab and a purchase leave the price active; a new level of the gift,
// its end and its return make it rest.
test('the price of a charge gift rests when it takes the place of another by itself, not when its tab is tapped', () => {
  for (const type of [0, 1, 2]) pushGift(type, 1, 60)
  welfare.OpenChargeGiftDialog([0, 1, 2])
  const { tab_btn1 } = UICreater.GetOpenedView<GiftDialog>('ChargeGiftDialog')!
  const turns = [
    () => tab_btn1.emit('tap'),
    () => pushGift(1, 1, 60, 1),
    () => pushGift(1, 1, 60, 0, 1),
    () => pushGift(1, 0, 60),
    () => pushGift(1, 1, 60),
  ]
  const rests = turns.map(turn => {
    // Time passes between the turns, so that a rest from one isn't mistaken for the effect of the
    // next.
    for (const ms of [16, 3000]) clock.step(ms)
    turn()
    clock.step(16)
    return IsPriceResting()
  })
  expect(rests).toEqual([false, false, true, true, true])
})

// The gifts end after 2 and 4 seconds. The icon outlives the first, is still there at second 4 and
// gone at 5.
test('the icon of the charge gifts stays until the last of them has ended', () => {
  pushGift(0, 1, 2)
  pushGift(1, 1, 4)
  const seen = [1, 2, 3, 4, 5].map(() => {
    wait(1)
    return icons.has(IconType.ChareGift)
  })
  expect(seen).toEqual([true, true, true, true, false])
})

test('after lost fights the starter packs offer themselves once in a while', () => {
  // Takes the place of the saved cookie, so the time of the last offer lasts from one check to the
  // next.
  let cookie: unknown
  vi.spyOn(CookieWrapper.prototype, 'GetRoleCookie').mockImplementation(() => cookie as number)
  vi.spyOn(CookieWrapper.prototype, 'SaveRoleAlwaysCookie').mockImplementation((_, value) => {
    cookie = value
  })
  const open = vi.spyOn(welfare, 'OpenNewPlayerGiftDialog').mockReturnValue()
  // The interval in the table is 60 s: the first check opens the offer, the one after 59 s
  // doesn't, and one second more opens it again.
  const counts = [0, 59, 1].map(seconds => {
    wait(seconds)
    welfare.CheckPopNewPlayerGiftView()
    return open.mock.calls.length
  })
  // The controller is shared, and a later test needs the real method.
  open.mockRestore()
  expect(counts).toEqual([1, 1, 2])
})

test('a time-limited gift behind one that is not shown is counted and sold as itself', () => {
  // Gift 0, hidden by its level, is already bought once; gift 1 isn't. If the row took the count
  // of gift 0, its button would be disabled and the first tap would buy nothing.
  push(1614, 'iIIcc', 1, 0, NOW, 1, 0)
  gifts.OpenTimeLimitGiftView()
  clock.step(16)
  const { list_gift } = UICreater.GetOpenedView<SaleView>('TimeLimitGiftView')!
  const { btn_action } = list_gift.cellAt(0)!
  btn_action.emit('tap')
  // Now gift 1 is at its limit of 1, so the second tap must not add a purchase.
  push(1615, 'hh', 1, 1)
  clock.step(16)
  btn_action.emit('tap', { stop() {} })
  expect([list_gift.items.length, buy.mock.calls, btn_action.disabled]).toEqual([1, [[141, 0]], true])
})

// A row with status 1 gives a dot even without buying the fund, status 2 only once it is bought,
// and status 3 none.
test.each([
  { is_bought: 0, rows: [2, 2, 0], has_dot: false },
  { is_bought: 0, rows: [2, 1, 0], has_dot: true },
  { is_bought: 1, rows: [2, 2, 0], has_dot: true },
  { is_bought: 1, rows: [3, 3, 0], has_dot: false },
])('a fund with the rows $rows, bought: $is_bought, has a red dot: $has_dot', ({ is_bought, rows, has_dot }) => {
  push(1613, 'iccc', is_bought, ...rows)
  expect(gifts.GetRemind()).toBe(has_dot)
})

// A day with status 2 is done. With two done and today counted, today is row 2; if today isn't
// counted yet, it is row 3. The total reached is 3 both times.
test.each([
  { counts: 1, days: [2, 2, 1], today: 2, reached: 3 },
  { counts: 0, days: [2, 2, 1], today: 3, reached: 3 },
  { counts: 1, days: Array(10).fill(2), today: 10, reached: 10 },
])('with the charged days $days, today counted: $counts, the row is $today', ({ counts, days, today, reached }) => {
  push(1846, `hcci${'h'.repeat(days.length)}`, 0, 0, counts, 0, ...days)
  const data = gifts.GetData()
  expect([data.GetContinuousChargeDay(), data.GetContinuousChargeTotalDay()]).toEqual([today, reached])
})

test.each([true, false])('icons and windows that sell are there only while paying is shown: %s', is_shown => {
  shows_pay.mockReturnValue(is_shown)
  // Views are only counted, not built. With paying shown, five icons and five windows are
  // expected, otherwise none of either.
  const create = vi.spyOn(UICreater, 'CreateView').mockReturnValue(null)
  push(1608, 'ii', 0, 0)
  push(1614, 'i', 1)
  pushGift(0, 1, 60)
  gifts.OnMainUIOpened()
  gifts.OpenView()
  gifts.OpenTimeLimitGiftView()
  welfare.OpenBenefitCardDialog()
  welfare.OpenNewPlayerGiftDialog()
  expect([icons.size, create.mock.calls.length]).toEqual(is_shown ? [5, 5] : [0, 0])
  create.mockRestore()
})
