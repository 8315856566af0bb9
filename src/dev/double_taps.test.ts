import { expect, test, vi } from 'vitest'
import { setLevel } from '../../server/rules/hero/level'
import { tellValues } from '../../server/rules/hunting/hunter'
import { Deed, did } from '../../server/rules/progress/deeds'
import { finishTask } from '../../server/rules/progress/tasks'
import { ConfigPhp } from '../declarations/ConfigPhp'
import { MoneyID } from '../declarations/money'
import { clock, input, type List, type UiNode } from '../engine'
import { GameNet } from '../net/GameNet'
import { PhpNet } from '../net/PhpNet'
import { holdRequests, untilAnswered } from '../net/test-wire'
import { PlatformConfig } from '../platform/platform_config'
import { registry } from '../registry'
import type { PackCell } from '../shop/PackCell'
import { open_views } from '../ui/base/LiveViews'
import { Popups } from '../ui/base/Popups'
import { UICreater } from '../ui/base/UICreater'
import { RestPrices } from '../ui/DoubleTap'
import { MessageBox } from '../ui/windows/MessageBox'
import { closeScreens, openScreen } from './openings'
import { game, live, logIn, tap, useGame } from './test-game'

useGame()

const MOMENT = 500
const LATENCY = 5000
/** A frame of a quick machine, in ms. */
const FRAME = 16
/** Frames after each of three quick taps: the second meets the request under way, the third its answer. */
const PAUSES = [0, 10, 10]
/** Time checks, which go on by themselves. */
const PING = 1053

async function tapQuickly(node: UiNode): Promise<void> {
  const { x, y } = node.toStage(node.width / 2, node.height / 2)
  for (const pause of PAUSES) {
    input.press(1, x, y)
    input.release(1, x, y)
    if (pause) await untilAnswered()
    for (let frame = 0; frame < pause; frame++) clock.step(FRAME)
  }
}

const listIn = (key: string, name: string) => UICreater.GetOpenedView(key)!.GetComp(name) as List

/** Counts what the game sends meanwhile. */
async function countRequests(act: () => unknown): Promise<number> {
  const net = GameNet.GetInstance()
  const send = net.Send.bind(net)
  let sent = 0
  const watched = vi.spyOn(net, 'Send').mockImplementation((message, net_id) => {
    if (message.GetMsgType() !== PING) sent++
    send(message, net_id)
  })
  await act()
  watched.mockRestore()
  return sent
}

test.each([
  ['BoxEquipView', 'sale_btn', () => {}],
  ['BoxEquipView', 'equip_btn', () => registry.Box.GetInstance().SwitchSellAfterSwitch()],
  ['MountDrawView', 'btn_coin_draw', () => {}],
  ['MountSwallowView', 'btn_swallow', () => tap(listIn('MountSwallowView', 'mount_list').cellAt(0)!)],
  ['WingChangeView', 'btn_buy', () => tap(listIn('WingChangeView', 'list_wing_list').cellAt(2)!)],
  ['WingEnergyView', 'btn_func_4', () => {}],
  ['PetMainView', 'btn_click_hunting', () => {}],
  ['GemstoneResetView', 'btn_reset', () => {}],
  ['KaifuDiscountShopView', 'btn_refresh', () => {}],
])('in %s quick taps on %s ask once and lead nowhere else', async (key, part, prepare) => {
  await logIn('rich')
  await closeScreens()
  await openScreen(key)
  await live(MOMENT)
  prepare()
  await live(MOMENT)
  const before = new Set(open_views)
  const sent = await countRequests(() => tapQuickly(UICreater.GetOpenedView(key)!.GetComp(part)!))
  const others = [...open_views].filter(view => !before.has(view))
  expect([sent, others.map(view => view.scene_name)]).toEqual([1, []])
})

test.each([
  ['FightPetAptitudeView', 'btn_aptitude'],
  ['FightPetConvertView', 'btn_convert'],
  ['GemstoneResetView', 'btn_reset'],
  ['KaifuDiscountShopView', 'btn_refresh'],
  ['PetToolsAptitudeView', 'btn_wash'],
])('on a slow line a second tap on %s, %s asks nothing, and one after the answer does', async (key, part) => {
  await logIn('rich')
  await closeScreens()
  await openScreen(key)
  await live(MOMENT)
  const answer = game.answer.bind(game)
  const held: Parameters<typeof answer>[] = []
  const slow_line = vi.spyOn(game, 'answer').mockImplementation((...request) => void held.push(request))
  const ask = () => countRequests(() => tap(UICreater.GetOpenedView(key)!.GetComp(part)!))
  const first = await ask()
  await untilAnswered()
  clock.step(LATENCY)
  // As happens all the time while chests open and animals are hunted by themselves.
  did(game.role('rich')!, Deed.OpenBox)
  tellValues(game.role('rich')!)
  await untilAnswered()
  const second = await ask()
  slow_line.mockRestore()
  for (const request of held) answer(...request)
  await live(MOMENT)
  const screens = open_views.size
  const third = await ask()
  await live(MOMENT)
  // Where luck has brought something rare, a question comes first.
  expect([first, second, third || open_views.size - screens]).toEqual([1, 0, 1])
})

test('a hub task whose answer is lost is handed in by the next tap, and each reward shows once', async () => {
  await logIn('newcomer')
  await closeScreens()
  const popup = vi.spyOn(registry.GetNewItemCtrl.GetInstance(), 'OpenGetTaskItemView')
  const tasks = registry.TaskCtrl.GetInstance().GetData()
  const seen = [tasks.GetCurTrunkTaskId()]
  for (const _ of [1, 2]) {
    finishTask(game.role('newcomer')!)
    await live(MOMENT)
    game.faults.order(1860, 'fail')
    for (const _ of [1, 2]) {
      tap(registry.MainNavigate.GetInstance().task_bg)
      // Until the popup has closed by itself.
      await live(LATENCY)
      seen.push(tasks.GetCurTrunkTaskId())
    }
  }
  expect([seen, popup.mock.calls.length]).toEqual([[101, 101, 102, 102, 103], 2])
  popup.mockRestore()
})

test.each([250, 400, 700])('taps every %i ms claim the free pack, and buy the next one after its rest', async ms => {
  const account = `claimer${ms}`
  await logIn(account)
  setLevel(game.role(account)!, 12)
  const button = () => UICreater.GetOpenedView('NewPlayerGiftDialog')?.GetComp('btn_get')
  await openScreen('NewPlayerGiftDialog')
  await live(MOMENT)
  const { x, y } = button()!.toStage(button()!.width / 2, button()!.height / 2)
  const web = vi.spyOn(PhpNet, 'RequestPhp')
  const countOrders = () => web.mock.calls.splice(0).filter(([url]) => url.includes('api/charge/')).length
  const tapOn = async (times: number) => {
    for (let i = 0; i < times; i++) {
      input.press(1, x, y)
      input.release(1, x, y)
      await live(ms)
    }
    return countOrders()
  }
  const until_rested = Math.ceil(6000 / ms)
  const claiming = await tapOn(until_rested)
  await closeScreens()
  // As after a lost fight, when the player has just begun to tap on what it covers.
  Popups.Show('NewPlayerGiftDialog', () => UICreater.OpenView('NewPlayerGiftDialog'))
  await live(200)
  // Another offer may take its place.
  RestPrices()
  const offered = await tapOn(until_rested)
  expect([claiming, offered, await tapOn(3)]).toEqual([0, 0, 1])
  web.mockRestore()
})

test('a dialog stays open until its price may be bought', async () => {
  await logIn('rich')
  await closeScreens()
  await openScreen('WarOrderUnlockDialog')
  await live(FRAME)
  const button = UICreater.GetOpenedView('WarOrderUnlockDialog')!.GetComp('btn_buy1')!
  const { x, y } = button.toStage(button.width / 2, button.height / 2)
  const is_open: boolean[] = []
  for (const pause of [400, 1100, 400]) {
    input.press(1, x, y)
    input.release(1, x, y)
    await live(pause)
    is_open.push(UICreater.IsViewOpen('WarOrderUnlockDialog'))
  }
  expect(is_open).toEqual([true, true, false])
})

/** The first pack is free. */
const firstPaidPack = () => listIn('FirstChargeDoubleShopView', 'item_list').cellAt(1) as UiNode as PackCell

test.each([2, 3, 5])('a fourth tap on price %i leaves the voucher question open, an eighth no longer', async place => {
  await logIn('rich')
  await closeScreens()
  await openScreen('FirstChargeDoubleShopView')
  await live(MOMENT)
  const { btn_buy } = listIn('FirstChargeDoubleShopView', 'item_list').cellAt(place) as UiNode as PackCell
  const { x, y } = btn_buy.toStage(btn_buy.width * 0.8, btn_buy.height * 0.2)
  const isAsked = () => [...open_views].some(view => view instanceof MessageBox)
  const tapOften = async () => {
    for (const finger of [1, 2, 3, 4]) {
      input.press(finger, x, y)
      input.release(finger, x, y)
      await live(MOMENT)
    }
  }
  expect([await countRequests(tapOften), isAsked()]).toEqual([0, true])
  await tapOften()
  expect(isAsked()).toBe(false)
})

/** Taps after so many ms: one at 0 is beside the price, all others on it. */
test.each([
  ['rewards closed beside it', 0, [0, 300, 900, 1500], [0, 0, 1, 1]],
  ['rewards closed beside it in a stall', 400, [0, 300, 900, 1500], [0, 0, 0, 1]],
  ['rewards closed in its place', 0, [1, 700, 1400, 2100], [0, 0, 0, 1]],
  ['rewards closed by themselves', 0, [100, 1000, 1900, 3000], [0, 0, 0, 1]],
  ['rewards closed by themselves', 0, [500, 1200, 1900, 2600], [0, 0, 0, 1]],
  ['a dialog closed in its place', 0, [1, 700, 1400, 2100], [0, 0, 0, 1]],
  ['an offer closed in its place', 0, [1, 700, 1400, 2100], [0, 0, 0, 1]],
])('a price under %s is bought by the next taps', async (what, stall, taps, bought) => {
  await logIn('newcomer')
  await closeScreens()
  await openScreen('FirstChargeDoubleShopView')
  const rewards = registry.GetNewItemCtrl.GetInstance()
  // Whoever closes an offer does so at once.
  const is_offer = what.startsWith('an offer')
  if (is_offer) Popups.Show('MailView', () => void openScreen('MailView'))
  else if (what.startsWith('a dialog')) await openScreen('MailView')
  else rewards.OpenView([[MoneyID.Gold, 1]])
  await live(is_offer ? 700 : LATENCY)
  if (what.endsWith('by themselves')) rewards.CheckWindowQueue()
  // It lies below them, where a tap closes them.
  const { btn_buy } = listIn('FirstChargeDoubleShopView', 'item_list').cellAt(6) as UiNode as PackCell
  const { x, y } = btn_buy.toStage(btn_buy.width / 2, btn_buy.height / 2)
  const web = vi.spyOn(PhpNet, 'RequestPhp')
  const closed_at = clock.now
  const orders: number[] = []
  for (const after of taps) {
    await live(closed_at + Math.max(after, stall) - clock.now)
    input.press(1, after && x, after && y, closed_at + after)
    input.release(1, after && x, after && y)
    orders.push(web.mock.calls.filter(([url]) => url.includes('api/charge/')).length)
  }
  web.mockRestore()
  expect(orders).toEqual(bought)
})

test('a touch from before a tab has shown its prices buys none of them', async () => {
  await logIn('rich')
  await closeScreens()
  await openScreen('BuyGoldShopView')
  await live(LATENCY)
  const before = clock.now
  tap(UICreater.GetOpenedView('ShopBaseView')!.GetComp('btn_tab_2')!)
  await live(MOMENT)
  const { btn_buy } = firstPaidPack()
  const { x, y } = btn_buy.toStage(btn_buy.width / 2, btn_buy.height / 2)
  const is_asked: boolean[] = []
  for (const at of [before, before + LATENCY]) {
    await live(at - before)
    input.press(1, x, y, at)
    input.release(1, x, y)
    await live(MOMENT)
    is_asked.push([...open_views].some(view => view instanceof MessageBox))
  }
  expect(is_asked).toEqual([false, true])
})

function withText(key: string, field: string, text: string, button: string): UiNode {
  const view = UICreater.GetOpenedView(key)!
  Object.assign(view.GetComp(field)!, { text })
  return view.GetComp(button)!
}

test.each([
  ['FirstChargeDoubleShopView', 'api/charge/', () => firstPaidPack().btn_buy],
  [
    'InputInviteCodeView',
    ConfigPhp.InviteFriend,
    () => withText('InputInviteCodeView', 'text_code', '12345678', 'btn_correct'),
  ],
  ['ExchangeView', ConfigPhp.GiftSite, () => withText('ExchangeView', 'input_name', 'WELCOME', 'btn_update')],
])('in %s a second tap asks nothing until the web backend has answered, however late', async (key, path, button) => {
  // Orders have their numbers from there, too.
  PlatformConfig.PayMode = '1'
  await logIn('newcomer')
  await closeScreens()
  await openScreen(key)
  await live(MOMENT)
  const web = vi.spyOn(PhpNet, 'RequestPhp')
  const ask = async () => {
    tap(button())
    await untilAnswered()
    clock.step(LATENCY)
    return web.mock.calls.splice(0).filter(([url]) => url.includes(path)).length
  }
  const release = holdRequests(path)
  const [first, second] = [await ask(), await ask()]
  release()
  await live(LATENCY)
  const third = await ask()
  web.mockRestore()
  expect([first, second, third]).toEqual([1, 0, 1])
})
