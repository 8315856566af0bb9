/*
 * Follows a recharge from a call on ChongZhiCtrl to the host's `Pay`, with the host, the backend
 * requests and the log replaced by spies. A test starts a purchase, reads the captured requests
 * through `asked`, and plays the backend by calling `reply`. Time moves only when a test steps the
 * clock, which decides whether a second tap counts. The spies and the platform settings are
 * shared, so they are set again before each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { CookieWrapper } from '../core/CookieWrapper'
import { LogUtil } from '../core/logs/LogUtil'
import { Lan } from '../core/text/Language'
import { CHARGE_PLAN_TYPE } from '../declarations/charge'
import { Global } from '../declarations/Global'
import { OwnWord } from '../declarations/own_words'
import { assign, clock } from '../engine'
import { PhpNet } from '../net/PhpNet'
import { hostPage } from '../platform/host_page'
import { PlatformAdapter } from '../platform/PlatformAdapter'
import { PlatformConfig } from '../platform/platform_config'
import { PlatformSDK } from '../platform/platform_sdk'
import { UserInfo } from '../role/UserInfo'
import { open_views } from '../ui/base/LiveViews'
import { UICreater } from '../ui/base/UICreater'
import type { MessageBox } from '../ui/windows/MessageBox'
import { ChongZhiCtrl } from './ChongZhiCtrl'
import { setWallet, tap, useShop } from './test-shop'

const PLAN = CHARGE_PLAN_TYPE.CPT_WAR_ORDER1
/**
 * Both packages stay the same apart from the price, so a price alone tells which table a package
 * came from.
 */
const priced = (rmb_num: number) => ({
  0: { charge_id: 1, charge_plan: 0, diamond_num: 60, rmb_num },
  1500: { charge_id: 1500, charge_plan: PLAN, product_name: 'Pass', product_desc: 'A pass', diamond_num: 680, rmb_num },
})
/**
 * Each price table has its own number: 68, 1, 2 or 3. The ratio 0 for channel 66 is no ratio: the
 * order test below expects the default 10 there.
 */
const { requests, said } = useShop({
  config_items: { 2537: { name: 'Voucher' } },
  config_chong_zhi: {
    base_words: {},
    voucher_open_platform: { 66: 1 },
    recharge_ratio: { default: 10, 66: 0 },
    chong_zhi_info: { default: priced(68), zirove: priced(1) },
    apple_chong_zhi_info: { default: priced(2) },
    shenhefu: priced(3),
  },
})
const charge = ChongZhiCtrl.GetInstance()
const pay = vi.spyOn(PlatformSDK, 'Pay').mockReturnValue()
const web = vi.spyOn(PhpNet, 'RequestPhp').mockReturnValue()
const log = vi.spyOn(LogUtil, 'Info').mockReturnValue()
const host = vi.spyOn(PlatformAdapter, 'GetPlatForm')
vi.spyOn(CookieWrapper.prototype, 'SaveCookieFile').mockReturnValue()

const asked = () => web.mock.calls.map(([, , params]) => params!)
/**
 * Answers the first request since the mocks were cleared. That must be the order request: with
 * orders made on the device, `charge_log` comes first and carries no callback.
 */
const reply = (code: 1 | -1, text?: string) => web.mock.calls[0]![4]!(code, text)
const dialogs = () => [...open_views] as MessageBox[]

// The defaults stand for a backend that gives the orders, on a plain Windows host, with an empty
// wallet so that no question about vouchers comes up.
beforeEach(() => {
  assign(PlatformConfig, { PayMode: '1', DitchName: '66' })
  assign(PlatformSDK, { onMiniGame: false, onQQMiniGame: false })
  assign(hostPage, { platform: undefined, SdkLoginData: undefined })
  Global.LoginHelp = { ext1: 'secret' }
  UserInfo.server_id = 1
  host.mockReturnValue('windows')
  setWallet(0)
  // The last test's order is no double tap any more.
  clock.step(5000)
  // Comes last, so that calls made by the steps above do not count in the test. It clears the
  // recorded calls and keeps the return values set at the top.
  vi.clearAllMocks()
})
afterEach(() => UICreater.CloseOtherView())

// A channel's own table beats the default one. iOS takes the Apple table except in a mini-game,
// and server 9999 gets the price 3 even on iOS.
test.each([
  ['66', 'windows', false, 1, 68],
  ['zirove', 'android', false, 1, 1],
  ['66', 'ios', false, 1, 2],
  ['66', 'ios', true, 1, 68],
  ['66', 'ios', false, 9999, 3],
])(
  'channel %s on %s, mini-game %s, server %i has the price %i',
  (DitchName, platform, onMiniGame, server_id, price) => {
    assign(PlatformConfig, { DitchName })
    assign(PlatformSDK, { onMiniGame })
    assign(UserInfo, { server_id })
    host.mockReturnValue(platform)
    expect(charge.GetChargePlanPackage(PLAN)?.rmb_num).toBe(price)
  },
)

test("the host collects the backend's order, one for a double tap, and no log learns the host's secrets", () => {
  charge.DoChargePlan(PLAN)
  charge.DoChargePlan(PLAN)
  // One entry for two taps. The plan goes out one higher than it is stored, so 5 is sent as 6.
  expect(asked()).toMatchObject([{ charge_id: 1500, gold: 680, money: 68, extra: '{"charge_plan":6}', ext1: 'secret' }])
  expect(pay).not.toHaveBeenCalled()
  // Number, gold and money all differ from the package's 1500, 680 and 68, so the next check
  // proves that the host gets the backend's figures.
  reply(1, JSON.stringify({ charge_id: 7, gold: 681, money: 69, paynum: 'N1', ext1: 'other', ext2: 'secret too' }))
  expect(pay.mock.calls.map(call => call.slice(0, 7))).toEqual([[69, 681, 10, 7, 'Pass', 'A pass', 'N1']])
  // `ext1` is in the login and wins over the order's "other"; `ext2` is missing there and comes
  // from the order.
  expect(JSON.parse(String(asked()[1]!.log_msg))).toMatchObject({ paynum: 'N1', ext1: 'secret', ext2: 'secret too' })
  // One search covers both values, since "secret too" contains "secret".
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret')
})

test('once the host has the order, it gets no other one until its payment has had time to show', () => {
  const tapsAfter = (ms: number) => {
    clock.step(ms)
    charge.DoChargePlan(PLAN)
    return asked().filter(({ ac }) => ac === 'get_charge_gameno').length
  }
  tapsAfter(0)
  // The backend is slow on purpose. The tap right after the reply is still refused, so the pause
  // counts from the reply and not from the first tap.
  clock.step(10_000)
  reply(1, '{"paynum":"N1"}')
  // The steps add up: taps come 0, 1500 and 2500 ms after the reply, and only the last one asks
  // for a new order.
  expect([0, 1500, 1000].map(tapsAfter)).toEqual([1, 1, 2])
})

// In all six cases `ReadOrder` gives null: a missing text, HTML and "null" end in its catch, the
// other two lack a usable number. The single request shows that no `charge_log` was sent either.
test.each<[1 | -1, string?]>([[-1], [1], [1, '<html>'], [1, 'null'], [1, '{"money":68}'], [1, '{"paynum":"0"}']])(
  'the reply %i %j reaches no host, and the player is told',
  (code, text) => {
    charge.DoRecharge(0)
    reply(code, text)
    expect([pay.mock.calls, said(), asked().length]).toEqual([[], [Lan(OwnWord.OrderFailed)], 1])
  },
)

test('an order made on the device goes to the host at once, and names its buyer and its plan', () => {
  PlatformConfig.PayMode = '0'
  Global.LoginHelp = { plat_user_name: '狐a' }
  charge.DoRecharge(0)
  expect(asked().map(({ ac }) => ac)).toEqual(['charge_log', 'get_charge_gameno'])
  // Undoes the shift by one. Codes 0x21 to 0x7e were moved up, so 0x22 to 0x7f move back: "7"
  // becomes "6" and "}" becomes "|", while 狐 lies outside the range and was never changed.
  const plain = pay.mock.calls[0]![6].replace(/["-\x7f]/g, letter => String.fromCharCode(letter.charCodeAt(0) - 1))
  expect(plain).toMatch(/^66\|狐a\|1\|68\|\{"charge_plan":"0"\}\|66\|0\|\d+$/)
  // The backend says nothing, and nobody waits for it.
  for (const ms of [1500, 1000]) {
    clock.step(ms)
    charge.DoRecharge(0)
  }
  // The first order and the one at 2500 ms; the tap at 1500 ms is refused here too, although no
  // reply ever came.
  expect(pay).toHaveBeenCalledTimes(2)
})

// The right button pays with vouchers through a game message, the left one goes on to a backend
// order, and closing does neither.
test.each([
  ['btn_right', [[2052, 1500, PLAN, 680, 68]], 0],
  ['btn_left', [], 1],
  ['btn_close', [], 0],
] as const)('who has the vouchers is asked once, and answers with %s', async (button, sent, orders) => {
  // Exactly the price of 68, the least that covers it.
  setWallet(0, 0, 68)
  charge.DoChargePlan(PLAN)
  charge.DoChargePlan(PLAN)
  await vi.waitUntil(() => dialogs().length)
  clock.step(16)
  tap(dialogs()[0]![button])
  expect([requests(), asked().length, dialogs()]).toEqual([sent, orders, []])
})

test('nothing is ordered without a package, with paying hidden, or where a guide stands in for it', async () => {
  charge.DoChargePlan(PLAN, 1)
  hostPage.SdkLoginData = { showPay: 0 }
  charge.DoChargePlan(PLAN)
  // The login data must go back to undefined, or paying would still be hidden when the guide's
  // turn comes.
  assign(hostPage, { platform: 'ios', SdkLoginData: undefined })
  PlatformSDK.onQQMiniGame = true
  charge.DoChargePlan(PLAN)
  charge.DoChargePlan(PLAN)
  await vi.waitUntil(() => dialogs().length)
  expect([asked(), dialogs().map(({ scene_name }) => scene_name)]).toEqual([[], ['RechargeGuideDialog']])
})
