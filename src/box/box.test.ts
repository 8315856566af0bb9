/*
 * Drives the box controller and its equip screen as a player and a server would, and counts how
 * often a piece is worn or sold. Nothing leaves through the net: sends are stubbed, and the
 * server's answers are played by calling the controllers' receiving methods directly. Time moves
 * only where a test steps the clock, so a drop has to be announced and a frame stepped before most
 * tests can fetch the open screen. The controllers are shared by all tests, which is why their
 * state is put back before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import scene from '../../assets/scenes/box/BoxEquipView'
import messageBox from '../../assets/scenes/common/MessageBox'
import equipment from '../../assets/tables/config_equipment'
import boxTable from '../../assets/tables/minigame/box/config_box'
import dropTable from '../../assets/tables/minigame/drop/config_box_drop'
import { EventSystem } from '../core/EventSystem'
import { BaseEventType } from '../declarations/events'
import { clock, takesTaps } from '../engine'
import { GameNet } from '../net/GameNet'
import { registry } from '../registry'
import { MiniEquipInfo } from '../role/MiniEquipInfo'
import { UICreater } from '../ui/base/UICreater'
import { useScreens } from '../ui/test-screens'
import { MessageBox } from '../ui/windows/MessageBox'
import { EnumAutoSetting } from './AutoOpening'
import { SharePieces } from './BoxDrop'
import type { BoxEquipView } from './BoxEquipView'
import { Compare } from './compare'

/** A necklace with its speed, health, attack and defence. */
function piece(...values: number[]): MiniEquipInfo {
  // The four values follow a leading 1 and are padded with five zeros, so a piece made from four
  // values carries ten words.
  const equip = new MiniEquipInfo()
  equip.SetItemAttribute(52_000, 1, [1, ...values, 0, 0, 0, 0, 0])
  return equip
}
const POSITION = 2

/**
 * Answers every property read with a function that does nothing, so the code under test can call
 * whatever it likes on the main screen.
 */
const own_screen = new Proxy({}, { get: () => () => {} })
useScreens({
  scenes: { BoxEquipView: scene, MessageBox: messageBox },
  tables: {
    config_equipment: equipment,
    'minigame/box/config_box': boxTable,
    'minigame/drop/config_box_drop': dropTable,
  },
  classes: { MainNavigate: { GetInstance: () => own_screen } },
})

const box = registry.Box.GetInstance()
const worn_and_held = registry.MiniEquipmentCtrl.GetInstance()
/**
 * A sale is only counted and never carried out, while the spy on wearing still runs the real
 * method, because the tests depend on the state that it leaves behind.
 */
const sell = vi.spyOn(box, 'HandleSaleEquipment').mockReturnValue()
const wear = vi.spyOn(box, 'HandlePutOnEquipment')
vi.spyOn(GameNet.prototype, 'Send').mockReturnValue()

/**
 * The drop is ahead in all four values, by 1, 2, 1 and 1, which gives the first comparison cases
 * below a clear winner.
 */
const old = piece(1, 10, 5, 3)
const drop = piece(2, 12, 6, 4)
const settings = () =>
  box.SetAutoSettingValue(Array.from({ length: 20 }, (_, slot) => Number(slot === EnumAutoSetting.Condition10)))
/** What the server may tell, as the client gets to know it. */
const news = {
  settings,
  worn: () => worn_and_held.SCMiniEquipInfoChange(POSITION, drop),
  // The replaced piece comes back in the slot of the held one: first the record changes, then the
  // box is told of it as if it were a new drop.
  replaced: () => {
    worn_and_held.SCTreasureEquipInfoChange(0, old)
    box.SetNewEquip(0, old)
  },
}

// Each test starts with the old piece worn and the drop held, no screen open and no wear pending.
beforeEach(() => {
  UICreater.DestroyView('BoxEquipView')
  // Nobody waits for an answer from the last test.
  EventSystem.GetInstance().Fire(BaseEventType.ROLE_LOGIN_COMPLETE)
  // Clears the recorded calls but keeps the stubs. It runs after the screen is destroyed and the
  // login fired, so calls caused by those two don't count for the next test.
  vi.clearAllMocks()
  settings()
  worn_and_held.SCMiniEquipInfoChange(POSITION, old)
  worn_and_held.SCTreasureEquipInfoChange(0, drop)
})

test.each<[string, (keyof typeof news)[], number]>([
  ['a refused change sells nothing, whatever else arrives', ['settings'], 0],
  ['nor does half a change', ['worn', 'settings'], 0],
  ['the replaced piece is sold once it has come back', ['worn', 'replaced'], 1],
  ['in either order', ['replaced', 'settings', 'worn'], 1],
  ['and only once', ['worn', 'replaced', 'settings'], 1],
])('%s', (_, messages, sales) => {
  box.SetNewEquip(0, drop)
  clock.step(16)
  const view = UICreater.GetOpenedView<BoxEquipView>('BoxEquipView')!
  // The second tap comes while the first wear is still unanswered and must not send another, hence
  // the single call expected below.
  for (let tap = 0; tap < 2; tap++) view.equip_btn.emit('tap')
  expect(wear).toHaveBeenCalledTimes(1)
  for (const message of messages) {
    news[message]()
    // Eight frames of 16 ms, 128 ms in all, give a sale that is started with a delay the time to
    // happen before the next message.
    for (let frame = 0; frame < 8; frame++) clock.step(16)
  }
  expect(sell).toHaveBeenCalledTimes(sales)
})

test('a tap between the change and the sale changes nothing back', () => {
  box.SetNewEquip(0, drop)
  clock.step(16)
  const view = UICreater.GetOpenedView<BoxEquipView>('BoxEquipView')!
  view.equip_btn.emit('tap')
  news.worn()
  news.replaced()
  // Both messages have arrived but no frame has passed, so the sale is still due. A wear sent now
  // would put the old piece back on.
  view.equip_btn.emit('tap')
  for (let frame = 0; frame < 8; frame++) clock.step(16)
  expect([wear.mock.calls.length, sell.mock.calls.length]).toEqual([1, 1])
})

test('nothing is sold while a wear is on its way, and a refused one can be tried again', () => {
  // So poor that its sale needs no question.
  const poor = piece(0, 1, 1, 1)
  // Worse than the old piece in all four values. As no question would hold its sale up, a count of
  // zero shows that the pending wear did.
  worn_and_held.SCTreasureEquipInfoChange(0, poor)
  box.SetNewEquip(0, poor)
  clock.step(16)
  const view = UICreater.GetOpenedView<BoxEquipView>('BoxEquipView')!
  view.equip_btn.emit('tap')
  view.sale_btn.emit('tap')
  // The refusal ends the wait, so the next tap sends a second wear.
  EventSystem.GetInstance().Fire(BaseEventType.REQUEST_REFUSED)
  view.equip_btn.emit('tap')
  expect([wear.mock.calls.length, sell.mock.calls.length]).toEqual([2, 0])
})

test('who leaves the screen during a wear and opens it again neither changes the pieces back nor sells one', () => {
  // Looked up at each use, because the screen is closed and opened again halfway through.
  const view = () => UICreater.GetOpenedView<BoxEquipView>('BoxEquipView')!
  box.SetNewEquip(0, drop)
  clock.step(16)
  view().equip_btn.emit('tap')
  view().CloseView()
  box.ClickBox(true)
  view().equip_btn.emit('tap')
  view().sale_btn.emit('tap')
  expect([wear.mock.calls.length, sell.mock.calls.length]).toEqual([1, 0])
})

test('a drop just like the worn piece can be worn too', () => {
  worn_and_held.SCMiniEquipInfoChange(POSITION, drop)
  box.SetNewEquip(0, drop)
  clock.step(16)
  UICreater.GetOpenedView<BoxEquipView>('BoxEquipView')!.equip_btn.emit('tap')
  // The worn record is equal before and after, so a comparison of values can't show that the
  // change went through. The message itself has to count.
  worn_and_held.SCMiniEquipInfoChange(POSITION, drop)
  for (let frame = 0; frame < 8; frame++) clock.step(16)
  expect(sell).toHaveBeenCalledTimes(1)
})

test('a piece whose change got lost with the line can be worn after all', () => {
  for (let login = 1; login <= 2; login++) {
    box.SetNewEquip(0, drop)
    clock.step(16)
    UICreater.GetOpenedView<BoxEquipView>('BoxEquipView')!.equip_btn.emit('tap')
    // Calls add up over the rounds: one after the first login, two after the second, which proves
    // that the lost wear no longer blocks.
    expect(wear).toHaveBeenCalledTimes(login)
    box.ResetData()
    EventSystem.GetInstance().Fire(BaseEventType.ROLE_LOGIN_COMPLETE)
  }
})

test('a drop that waits can be decided on once it was seen, and at once when the player taps for it', () => {
  const IsReady = () => takesTaps(UICreater.GetOpenedView('BoxEquipView'))
  box.ResetData()
  box.SetNewEquip(0, drop)
  // No frame is stepped here or after the tap on the box below, so the two checks differ only in
  // how the screen was opened.
  expect(IsReady()).toBe(false)
  UICreater.DestroyView('BoxEquipView')
  box.ClickBox(true)
  expect(IsReady()).toBe(true)
})

test('where a drop keeps chests from opening by themselves, a tap on their button only says so', () => {
  // Clearing the mocks doesn't undo this stub or the next one, so the tests further down run with
  // them too.
  vi.spyOn(registry.MainRoleInfo.GetInstance(), 'GetLevel').mockReturnValue(99)
  const note = vi.spyOn(box, 'CommonNote').mockReturnValue()
  box.ClickAutoOpenSetting()
  expect(note).toHaveBeenCalledExactlyOnceWith(boxTable.note_still_own_new_equip)
  expect(UICreater.IsViewOpen('BoxEquipView')).toBe(false)
})

test('a drop waits until the main screen is free', () => {
  const [main, window] = ['', ''].map(text => UICreater.CreateLocalView(MessageBox, text, 'center'))
  for (const view of [main, window]) view!.OpenView()
  const IsShown = () => {
    clock.step(300)
    return UICreater.IsViewOpen('BoxEquipView')
  }
  // The first window may stay open throughout. Only the second one holds the drop back, and
  // closing it is enough.
  box.SetNewEquip(0, drop)
  expect(IsShown()).toBe(false)
  window!.CloseView()
  expect(IsShown()).toBe(true)
  main!.CloseView()
})

test('the box tells of a new level, and marks what can be bought for the next one', () => {
  const notice = vi.spyOn(registry.SysInfoCtrl.GetInstance(), 'AppendSystemNoticeMsg').mockReturnValue()
  const coins = vi.spyOn(registry.MoneyCtrl.GetInstance(), 'GetCoin')
  const top = boxTable.box_upgrade_info.length - 1
  // The third field of entry 1 lists the prices of the stages that lead on from level 0. One price
  // is taken out, so the full number of stages is 1 + others.length.
  const [, , [price = 0, ...others]] = boxTable.box_upgrade_info[1]!
  const cases: [level: number, stages: number, coins: number, buy: boolean, upgrade: boolean, notices: number][] = [
    [0, 0, price - 1, false, false, 0],
    [0, 0, price, true, false, 0],
    [0, 1 + others.length, price, false, true, 0],
    [top, 0, Number.MAX_SAFE_INTEGER, false, false, 1],
  ]
  for (const [level, stages, owned, buy, upgrade, notices] of cases) {
    coins.mockReturnValue(owned)
    box.BoxStatusUpdate(level, stages, 0, 0)
    expect([box.GetBuyBtnRemind(), box.GetUpgradeBtnRemind()]).toEqual([buy, upgrade])
    // A running total, as the calls aren't cleared between cases: it stays 0 while the level is 0
    // and becomes 1 with the jump to the top.
    expect(notice).toHaveBeenCalledTimes(notices)
  }
})

// No worn piece counts as four zeros. In the last case speed is equal, health falls from 10 to 9,
// attack and defence rise, so two are better and one is worse.
test.each([
  [null, drop, { better: 4, worse: 0 }],
  [old, old, { better: 0, worse: 0 }],
  [old, piece(1, 9, 6, 9), { better: 2, worse: 1 }],
])('%o against %o', (worn, other, result) => {
  expect(Compare(worn, other)).toEqual(result)
})

// The parts of a result add up to its amount, and the last one takes what rounding leaves: 1234
// gives 3 × 309 + 307, and 20,000 gives 2 × 6667 + 6666.
test.each([
  [[{ show_num: 3, skin: 'jb' }], [3]],
  [[{ show_num: 1234, skin: 'jb' }], [309, 309, 309, 307]],
  [
    [
      { show_num: 20_000, skin: 'jb' },
      { show_num: 7, skin: 'exp' },
      { show_num: 1, get_item_id: 3009 },
    ],
    [6667, 6667, 6666, 7, 1],
  ],
])('what a sale brought falls out in parts: %j', (results, amounts) => {
  const pieces = SharePieces(results)
  expect(pieces.map(({ amount }) => amount)).toEqual(amounts)
  // No two parts may share a column, across all results of the sale.
  expect(new Set(pieces.map(({ column }) => column)).size).toBe(pieces.length)
})
