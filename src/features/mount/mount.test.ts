/*
 * Exercises the mount feature from the wire to the screen: packed messages go through the
 * registered readers into the real controller and data, real scenes are opened and tapped, and the
 * requests, spoken texts and red dots are compared. The setup order matters, since the spies on
 * the network must be in place before ProtocalMount is created and registers its readers.
 * Controller, data and recorded calls are shared by all tests and reset before each one, so a test
 * pushes whatever state it needs.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import CommonBGView from '../../../assets/scenes/common/CommonBGView'
import BuyMountDialog from '../../../assets/scenes/mount/BuyMountDialog'
import MountAdvanceView from '../../../assets/scenes/mount/MountAdvanceView'
import MountBaseView from '../../../assets/scenes/mount/MountBaseView'
import MountDrawView from '../../../assets/scenes/mount/MountDrawView'
import MountExploreView from '../../../assets/scenes/mount/MountExploreView'
import MountSwallowView from '../../../assets/scenes/mount/MountSwallowView'
import config_mount_view from '../../../assets/tables/config_mount_view'
import config_mounts from '../../../assets/tables/config_mounts'
import { TimeUtil } from '../../core/TimeUtil'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import {
  MountListChangeFromType as Change,
  MountWord,
  NONE,
  MountReqType as Type,
} from '../../declarations/features/mounts'
import { clock, type Label, type List, type UiNode } from '../../engine'
import { GameNet } from '../../net/GameNet'
import { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { UICreater } from '../../ui/base/UICreater'
import { english, useScreens } from '../../ui/test-screens'
import type { CostLine } from '../../ui/widgets/CostLine'
import type { SubView } from '../../ui/windows/CommonBGDialog'
import { MessageBox } from '../../ui/windows/MessageBox'
import { MountCtrl } from './MountCtrl'
import { AdvancedLines } from './mount_attrs'
import { ProtocalMount } from './ProtocalMount'

/**
 * Wraps a plain object so that it answers GetInstance like the singleton classes it replaces.
 */
const one = (fake: object) => ({ GetInstance: () => fake })
const said: string[] = []
const reminded = vi.fn()
/**
 * The server's clock stands still at this second. A free draw due at NOW - 1 can be taken, while
 * one due exactly at NOW still has to be paid for.
 */
const NOW = 1000
/**
 * The fake reads it at each call, so a test can close the feature halfway through.
 */
let is_open: boolean

useScreens({
  scenes: english({
    BuyMountDialog,
    CommonBGView,
    MountAdvanceView,
    MountBaseView,
    MountDrawView,
    MountExploreView,
    MountSwallowView,
  }),
  tables: english({ config_mount_view, config_mounts, config_items: { 2006: { name: 'feed' } } }),
  classes: {
    FunctionRemindCtrl: one({ CheckRemind: reminded, ShowRemind() {} }),
    MainNavigate: one({ MountDataChange() {} }),
    ModelResMgr: one({ CreateSpineModel() {} }),
    EffectMgr: one({ CreateSpineEffect() {} }),
    NewFunctionNoticeCtrl: one({ CheckFunctionOpen: () => is_open }),
    SysInfoCtrl: one({ AppendMsg: (_: number, text: string) => said.push(text) }),
  },
})
vi.spyOn(TimeUtil, 'ServerTime').mockReturnValue(NOW)
/**
 * Spied on without a replacement, so the real method still runs and the handler passed to it can
 * be picked up from the recorded call.
 */
const confirm = vi.spyOn(MessageBox.prototype, 'BindRightEvent')
const sent = vi.spyOn(ProtocalBase.prototype, 'Send').mockReturnValue()
/**
 * Empties the record while reading it, so each call returns what was sent since the last one. The
 * message id and format are dropped, leaving type and two parameters.
 */
const requests = () => sent.mock.calls.splice(0).map(([, , ...values]) => values)
const handlers = new Map<number, (message: Protocal) => void>()
// Collects the readers by message id so that push can call them without a connection. They are
// bound because they are registered as bare methods.
vi.spyOn(GameNet.prototype, 'RegisterMsgOperate').mockImplementation(
  (id, read, owner) => void handlers.set(id, read.bind(owner)),
)
// Registers the readers, so it has to follow the spy above; otherwise the map would stay empty.
ProtocalMount.GetInstance()

const ctrl = MountCtrl.GetInstance()
const data = ctrl.GetData()

function push(id: number, format: string, ...values: number[]): void {
  const message = new Protocal()
  message.WriteFMT(format, values)
  // Writing leaves the position at the end, so it is set back for the reader to start with the
  // first field.
  message.byte.pos = 0
  handlers.get(id)!(message)
}
/**
 * Two short numbers, three base values and three talent pairs; MOUNT adds the swallow pair. These
 * must match the readers in ProtocalMount.
 */
const CARD = 'hhiiiiiiiii'
const MOUNT = `${CARD}ii`
/**
 * Two of the three talent pairs have the value 0 and must vanish on reading, which leaves type 4
 * with 150.
 */
const card = (index: number, mount_id: number) => [index, mount_id, 100, 200, 300, 8, 0, 4, 150, 0, 0]
const mount = (index: number, mount_id: number) => [...card(index, mount_id), 0, 0]

/**
 * The count can be set apart from the mounts that follow, to imitate a message that announces more
 * than it holds.
 */
function pushHerd(herd: [index: number, mount_id: number][], count = herd.length): void {
  push(3101, `i${MOUNT.repeat(herd.length)}`, count, ...herd.flatMap(pair => mount(...pair)))
}
const pushInfo = ({ ride = 0, gathered = 0, food = 0 } = {}) =>
  push(3100, 'hhhhihhI', ride, 0, 6, gathered, food, 0, 0, NOW + 60)
/**
 * Takes exactly three mounts, as the format has room for three cards, three bought flags and three
 * item ids. By default a free draw is due, because free_at lies one second back.
 */
function pushCards(mount_ids: number[], { first = 0, bought = [0, 0, 0], free_at = NOW - 1 } = {}): void {
  push(
    3104,
    `iiII${CARD.repeat(3)}iiiiii`,
    first,
    0,
    free_at,
    0,
    ...mount_ids.flatMap((id, i) => card(i, id)),
    ...bought,
    0,
    0,
    0,
  )
}

function open(key: string, sub_data?: number) {
  const view = UICreater.CreateView<SubView>(key)!
  // The sub data goes in before opening, since a view such as MountSwallowView uses it during its
  // setup.
  view.SetSubData?.(sub_data)
  view.OpenView()
}
function tap(key: string, name: string, index?: number): void {
  const part = UICreater.GetOpenedView(key)!.GetComp(name)!
  // A list is asked for its cell by index; for other parts the child at that index is taken.
  const target: UiNode = index === undefined ? part : ((part as List).cellAt?.(index) ?? part.children[index]!)
  target.emit('tap')
}
const slots = () => data.GetMountList().map(({ index, mount_id }) => [index, mount_id])

beforeEach(() => {
  for (const key of UICreater.GetRegisteredKeys()) UICreater.DestroyView(key)
  // Lets a second pass, after which a button that was just tapped responds again, as the double
  // tap test shows.
  clock.step(1000)
  ctrl.ResetData()
  // Follows ResetData so that calls made by the reset are forgotten too. Clearing drops the
  // recorded calls but keeps the replaced behavior, including the fixed server time.
  vi.clearAllMocks()
  said.length = 0
  is_open = true
})

test('the herd stays in the order of its slots through every change, and goes with the role', () => {
  pushHerd(
    [
      [7, 2],
      [0, 12],
      [5, 3],
    ],
    2 ** 31 - 1,
  )
  push(3102, `i${MOUNT}`, Change.MLCFT_GET_MOUNT, ...mount(1, 4))
  push(3102, `i${MOUNT}`, Change.MLCFT_ADVANCE, ...mount(5, 6))
  // No mount is in slot 9, so this advance must not add one. Slot 5 changes to mount 6, slot 7
  // goes, and slots 0, 1 and 5 remain in order.
  push(3102, `i${MOUNT}`, Change.MLCFT_ADVANCE, ...mount(9, 6))
  push(3102, `i${MOUNT}`, Change.MLCFT_SWALLOW_CONSUME, ...mount(7, 2))
  expect(slots()).toEqual([
    [0, 12],
    [1, 4],
    [5, 6],
  ])
  expect(data.GetCurRideMountInfo()!.rand_attr_list).toEqual([{ attr_type: 4, attr_value: 150 }])
  const look = () => [ctrl.GetRideMountResID(), ctrl.GetRideMountAvatar()]
  expect(look()).toEqual([3, 3])
  // A facade in use replaces the looks of the ridden mount, so both ids change from 3 to 4
  // although the mount is the same.
  push(3107, 'i', 0)
  expect(look()).toEqual([4, 4])
  ctrl.ResetData()
  expect([slots(), look(), ctrl.GetRemind()]).toEqual([[], [0, 0], false])
})

// The two expected dots are those of the base screen and of exploring. NONE among the explorers is
// a free slot, so in the last row mounts and slots are both idle.
test.each<[string, { food?: number; gathered?: number }, explorers: number[], dots: boolean[]]>([
  ['nothing to do', {}, [0, NONE], [false, false]],
  ['food for a level', { food: 30 }, [0, NONE], [true, false]],
  ['a full store', { gathered: 1500 }, [0, NONE], [false, true]],
  ['a mount that could forage', {}, [NONE, NONE], [false, true]],
])('the red dots with %s', (_, info, explorers, dots) => {
  pushHerd([
    [0, 2],
    [1, 1],
  ])
  pushInfo(info)
  push(3103, 'ihhhh', 2, ...explorers, NONE, NONE)
  expect([ctrl.GetMountBaseRemind(), ctrl.GetMountExploreRemind()]).toEqual(dots)
  // Closing the feature silences the overall reminder even in the rows where one of the two dots
  // is lit.
  is_open = false
  expect(ctrl.GetRemind()).toBe(false)
})

test('collected food is announced when the server has handed it over', () => {
  pushHerd([[0, 2]])
  push(3103, 'ihhhh', 1, 0, NONE, NONE, NONE)
  pushInfo({ gathered: 900 })
  expect(ctrl.GetExploreFoodFullTime()).toBe(36_000)
  open('MountExploreView')
  tap('MountExploreView', 'btn_get')
  // The tap sends the request but says nothing yet; the text waits for the server.
  expect([requests(), said]).toEqual([[[Type.MRT_EXPLORE_GET, 0, 0]], []])
  // The food total rises from 0 to 900 before message 3106 reports the store as empty, and 900 is
  // the amount announced.
  pushInfo({ food: 900 })
  push(3106, 'i', 0)
  expect(said).toEqual(['Collected 900 feed'])
})

test.each([
  ['at once', () => {}],
  ['also when the line was cut meanwhile', () => ctrl.ResetData()],
])('the first card costs nothing; its mount is then ridden and sent out %s', (_, wait) => {
  pushCards([2, 3, 4], { first: 1 })
  open('FirstBuyMountTabView')
  tap('MountDrawView', 'draw_list', 2)
  tap('BuyMountDialog', 'btn_buy')
  wait()
  // The answer marks card 2 as bought. No herd is pushed, so the requests to ride and to explore
  // come from this message alone.
  pushCards([2, 3, 4], { bought: [0, 0, 1] })
  expect(requests()).toEqual([
    [Type.MRT_DRAW_BUY, 2, 0],
    [Type.MRT_RIDE, 0, 0],
    [Type.MRT_EXPLORE, 0, 0],
  ])
})

// Each row gives the three cards, the terms, how many draws are sent and whether a confirmation
// appears. Mount 9 is the rare card: unsold it stops the draw with a question, bought it no longer
// matters.
test.each<[string, mount_ids: number[], terms: Parameters<typeof pushCards>[1], draws: number, is_asked: boolean]>([
  ['a free draw goes out once', [2, 3, 8], {}, 1, false],
  ['a rare card makes it ask', [2, 3, 9], {}, 0, true],
  ['unless that is bought', [2, 3, 9], { bought: [0, 0, 1] }, 1, false],
  ['a paid one needs coins', [2, 3, 8], { free_at: NOW }, 0, false],
])('tapping twice for new cards: %s', (_, mount_ids, terms, draws, is_asked) => {
  pushCards(mount_ids, terms)
  open('MountDrawView')
  // The second tap comes with no time and no answer in between, so a free draw must still be sent
  // just once.
  for (const _tap of [1, 2]) tap('MountDrawView', 'btn_coin_draw')
  expect([requests().length, confirm.mock.calls.length > 0]).toEqual([draws, is_asked])
})

test('cards that came between the two taps of a double tap stay', () => {
  pushCards([2, 3, 4])
  open('MountDrawView')
  // The first tap sends a draw and new cards arrive with no time passing, so the second tap sends
  // none. Then a second goes by and the third tap sends one again: 1, 0, 1.
  const draws = [0, 1000].map(pause => {
    tap('MountDrawView', 'btn_coin_draw')
    pushCards([4, 3, 2])
    clock.step(pause)
    return requests().length
  })
  tap('MountDrawView', 'btn_coin_draw')
  expect([...draws, requests().length]).toEqual([1, 0, 1])
})

test('the chosen mount stays chosen when those before it go, only an idle one is released, and then the ridden one is chosen', () => {
  pushHerd([
    [0, 2],
    [1, 3],
    [2, 4],
    [3, 5],
  ])
  pushInfo()
  push(3103, 'ihhhh', 1, 2, NONE, NONE, NONE)
  open('MountBaseView')
  for (const cell of [0, 2, 3]) {
    tap('MountBaseView', 'mount_list', cell)
    // Slot 1 leaves while slot 3 is chosen, which moves that mount from position 3 to 2. The
    // request below still names 3, so the choice follows the slot and not the position.
    if (cell === 3)
      pushHerd([
        [0, 2],
        [2, 4],
        [3, 5],
      ])
    tap('MountBaseView', 'btn_free')
  }
  // Runs the handler given to the message box, as pressing its right button would; the sale is
  // sent from there.
  confirm.mock.lastCall![0]!.run()
  // The next mount moves up into its place.
  pushHerd([
    [0, 2],
    [2, 4],
    [3, 6],
  ])
  // Slot 3 now holds a different mount. The refusal for the ridden mount proves that the choice
  // went back to slot 0 and did not pass to the newcomer.
  tap('MountBaseView', 'btn_free')
  const [is_ridden, forages] = [data.GetWords('cant_sell_ride_mount'), data.GetWords('cant_sell_explore_mount')]
  expect(said).toEqual([is_ridden, forages, is_ridden])
  expect(requests()).toEqual([[Type.MRT_SELL, 3, 0]])
})

test('neither the ridden mount nor one that forages can be fed, and each is chosen anew', () => {
  pushHerd([
    [0, 8],
    [1, 12],
    [2, 8],
    [3, 2],
    [4, 7],
    [5, 9],
  ])
  push(3103, 'ihhhh', 1, 2, NONE, NONE, NONE)
  open('MountSwallowView', 1)
  // Cell 0 turns out to be slot 4, as the request shows: slot 0 is ridden and slot 2 forages, so
  // neither is offered though both hold mount 8.
  tap('MountSwallowView', 'mount_list', 0)
  tap('MountSwallowView', 'btn_swallow')
  push(3102, `i${MOUNT}`, Change.MLCFT_SWALLOW_CONSUME, ...mount(4, 7))
  push(3102, `i${MOUNT}`, Change.MLCFT_SWALLOW_RESULT, ...mount(1, 12))
  // After the swallow nothing is chosen any more, so this tap sends no second request and asks for
  // a choice.
  tap('MountSwallowView', 'btn_swallow')
  expect(requests()).toEqual([[Type.ART_SWALLOW, 1, 4]])
  expect(said).toEqual([data.GetWords(MountWord.Swallowed), data.GetWords(MountWord.NoneChosen)])
})

test('advanced, a mount with two talents shows what swallowing raises in place of the second', () => {
  const [first, second, swallowed] = [20, 21, 30]
  const talents = [first, second].map(attr_type => ({ attr_type, attr_value: 150 }))
  const next = { ...config_mounts[12]!, name: '', swallow_attr: [swallowed, 100] }
  // The herd is empty here, and spreading undefined adds nothing. That is enough, since
  // AdvancedLines reads just the talents from the mount.
  const lines = AdvancedLines({ ...data.GetMountList()[0]!, rand_attr_list: talents }, next, 1)
  // Behind three base lines the talents stand at positions 3 and 4. Position 4 is the fifth and
  // last line, so type 30 replaces 21 and 20 stays.
  expect(lines.slice(3).map(({ attr_type }) => attr_type)).toEqual([first, swallowed])
})

test('a step shows both talents of one kind as they are, and then the price of the next one', () => {
  // Two talents of the same type 4, with 388 and 150, must remain two rows and not be merged or
  // matched by type.
  push(3101, `i${MOUNT}`, 1, 0, 2, 100, 200, 300, 4, 388, 4, 150, 0, 0, 0, 0)
  open('MountAdvanceView', 0)
  const view = UICreater.GetOpenedView('MountAdvanceView')!
  const [lines, cost] = [view.GetComp('attr_list')!, view.GetComp('cost_wid')!.children[0] as CostLine]
  // Skips the three base rows. The new column is empty for both talents because advancing leaves
  // them as they are.
  const talents = lines.children.slice(3).map(row => ['old', 'new'].map(name => (row.find(name) as Label).text))
  expect(talents).toEqual([
    ['3.88%', ''],
    ['1.50%', ''],
  ])
  // The view stays open while its mount becomes mount 10, and the cost must then switch to the
  // item of the step after that.
  push(3102, `i${MOUNT}`, Change.MLCFT_ADVANCE, ...mount(0, 10))
  expect(cost.item_id).toBe(config_mount_view.mount_draw_item_info[0])
})

test('the dot of the free draw comes when its time is up, with no word from the server', () => {
  pushCards([2, 3, 4], { free_at: NOW + 5 })
  // Forgets the calls made while the cards were pushed, so the one expected below stems from the
  // passing time.
  reminded.mockClear()
  // Server time and the engine's clock are separate here: the first is moved past the due second
  // by hand, the second is stepped so that timers run.
  vi.mocked(TimeUtil.ServerTime).mockReturnValue(NOW + 6)
  for (let second = 0; second < 7; second++) clock.step(1000)
  expect(reminded).toHaveBeenCalledWith(FunctionRemindType.MOUNT_MAIN_NAVIGATE)
  expect(ctrl.GetMountDrawRemind()).toBe(true)
  // Put back by hand, since clearing the mocks before a test does not undo a changed return value.
  vi.mocked(TimeUtil.ServerTime).mockReturnValue(NOW)
})
