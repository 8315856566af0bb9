/*
 * Drives the totem ring and the treasure board through their real views and controllers, with the
 * network, the role, the money and the model loading replaced by fakes. Server messages enter
 * through push(), which feeds the handlers that the two protocol classes have registered; what the
 * client would send is read back with requests(). Time passes only as wait() steps the clock, so a
 * test first acts, then waits, then looks. The variables owned, said, role and do_models_load are
 * shared with the fakes and are set anew before each test. Reading requests() also empties it, so
 * each check sees what was sent since the last one.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest'
import TotemsMainView from '../../../assets/scenes/totems/TotemsMainView'
import TotemsShowDialog from '../../../assets/scenes/totems/TotemsShowDialog'
import TreasureView from '../../../assets/scenes/totems/TreasureView'
import treasure_table from '../../../assets/tables/minigame/box/config_treasure'
import totems_drop from '../../../assets/tables/minigame/drop/config_totems_drop'
import xunbao_drop from '../../../assets/tables/minigame/drop/config_xunbao_drop'
import totems_table from '../../../assets/tables/minigame/totems/config_totems'
import { trail } from '../../../assets/totems/layout'
import config_items from '../../../generated/items'
import { EventSystem } from '../../core/EventSystem'
import { BaseEventType } from '../../declarations/events'
import { DrawRewardType, type TotemsDrawResult, TotemsReqType, TotemWord } from '../../declarations/features/totems'
import { type Button, clock, type Label, type Picture, Skeleton, type UiNode } from '../../engine'
import { type Asked, NoteAsked } from '../../net/Asked'
import { GameNet } from '../../net/GameNet'
import { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { RoleId } from '../../net/RoleId'
import { UICreater } from '../../ui/base/UICreater'
import { english, useScreens } from '../../ui/test-screens'
import { MessageBox } from '../../ui/windows/MessageBox'
import { ProtocalTotems } from './ProtocalTotems'
import { RunningLight } from './RunningLight'
import { TotemsCtrl } from './TotemsCtrl'
import { ProtocalTreasure } from './treasure/ProtocalTreasure'
import { TreasureCtrl } from './treasure/TreasureCtrl'

const one = (fake: object) => ({ GetInstance: () => fake })
type Made = (model: Skeleton) => void
const said: string[] = []
const role = new RoleId()
let owned = 0
let do_models_load = true
/**
 * Stands in for several creators whose leading arguments differ, so it relies only on the last two
 * being the caller and its callback. The callback runs at once with an empty skeleton, or not at
 * all while do_models_load is false, which is how a model that does not arrive is played.
 */
function Make(...args: unknown[]): void {
  const [caller, done] = args.slice(-2) as [object, Made]
  if (do_models_load) done.call(caller, new Skeleton(null))
}

useScreens({
  scenes: english({ TotemsMainView, TotemsShowDialog, TreasureView }),
  tables: english({
    config_items,
    'minigame/totems/config_totems': totems_table,
    'minigame/box/config_treasure': treasure_table,
    'minigame/drop/config_totems_drop': totems_drop,
    'minigame/drop/config_xunbao_drop': xunbao_drop,
  }),
  classes: {
    MainRoleInfo: one({ GetMainRoleId: () => role, GetMainRoleObjInfo: () => ({}) }),
    ModelResMgr: one({ CreateSpineModel: Make, CreateRole: Make, CreateModel() {} }),
    EffectMgr: one({ CreateSpineEffect: Make }),
    MoneyCtrl: one({ GetMoneyBuyTypeByItemID: () => 0, GetMoneyByType: () => owned }),
    NewFunctionNoticeCtrl: one({ CheckFunctionOpen: () => true }),
    SysInfoCtrl: one({ AppendMsg: (_: number, text: string) => said.push(text) }),
    WebLogCtrl: one({ SdkCustomEvent() {} }),
  },
})
const sent = vi.spyOn(ProtocalBase.prototype, 'Send').mockReturnValue()
/**
 * Drops the message id and the format of each call and keeps the values: Send(6058, 'hh', 1, 1) is
 * read as [1, 1]. The splice empties the spy's own list, so a second call in a row gives [].
 */
const requests = () => sent.mock.calls.splice(0).map(([, , ...values]) => values)
const handlers = new Map<number, (message: Protocal) => void>()
// This has to be in place before the two GetInstance() calls below, since the protocol classes
// register their handlers while they are constructed. Binding the owner keeps `this` right when
// push() calls a handler on its own.
vi.spyOn(GameNet.prototype, 'RegisterMsgOperate').mockImplementation(
  (id, read, owner) => void handlers.set(id, read.bind(owner)),
)
ProtocalTotems.GetInstance()
ProtocalTreasure.GetInstance()

function push(id: number, format: string, ...values: number[]): void {
  const message = new Protocal()
  message.WriteFMT(format, values)
  // Writing has moved the position to the end, and the handler must read from the first value.
  message.byte.pos = 0
  handlers.get(id)!(message)
}
/**
 * Goes in steps of 20 ms and rounds up to a whole step, so that a chain of timers and movements
 * can run its course instead of being passed in one leap.
 */
function wait(ms: number): void {
  for (let passed = 0; passed < ms; passed += 20) clock.step(20)
}
const part = <T = UiNode>(view: string, name: string) => UICreater.GetOpenedView(view)!.GetComp(name) as T
const tap = (view: string, name: string) => part(view, name).emit('tap', { stop() {} })

beforeEach(() => {
  owned = said.length = 0
  do_models_load = true
  // A new role id gives the controllers fresh data, so no roll or record of the previous test is
  // left over.
  role.role_id++
  // Throws away what closing the screens after the previous test has sent, such as the settling of
  // a roll.
  requests()
})
afterEach(() => {
  UICreater.CloseOtherView()
  wait(200)
})

describe('the totems', () => {
  const RING = 'TotemsMainView'
  const DRAW = [TotemsReqType.TRT_DRAW, -1]
  const ctrl = TotemsCtrl.GetInstance()
  const data = ctrl.GetData()
  const boxes = totems_table.list_info
  // Box 0 holds the common reward, which is named by its kind; the other boxes are named by the id
  // of their totem.
  const prize = (box: number): TotemsDrawResult => ({
    reward_type: box ? DrawRewardType.DRT_TOTEMS : DrawRewardType.DRT_COMMON,
    reward_value: box ? boxes[box]!.id : 2,
    return_item_num: 0,
  })
  // Translates the lights on the screen back into box numbers by their position, which lies 49
  // beyond the table's in both directions. The comparing sort is needed because the default one
  // would put 21 before 3.
  const litBoxes = () =>
    part(RING, 'item_box')
      .children.filter(child => (child as Picture).skin === 'totems_res/select.png')
      .map(({ x, y }) => boxes.findIndex(({ pos }) => pos[0] + 49 === x && pos[1] + 49 === y))
      .sort((a, b) => a - b)

  // The -1 means that no totem is worn. Whatever opening the ring sends is dropped, so that tests
  // see only the requests they cause.
  function openRing(free_draws: number): void {
    push(1601, 'ii', free_draws, -1)
    ctrl.OpenTotemsMainView()
    requests()
  }
  // Runs after the outer hook, hence on the new role's data, and sets 21 pairs of values to zero.
  beforeEach(() => {
    ctrl.ResetData()
    push(1602, 'hh'.repeat(21), ...Array(42).fill(0))
  })

  test('a light stops on its prize from every start, after its circles and ever slower', () => {
    for (const start of boxes.keys()) {
      for (const target of boxes.keys()) {
        const light = new RunningLight(data.GetTable(), prize(target), 0, start, false)
        // Starts at 1 because the step that returns true ends the loop without being counted in
        // its body.
        let steps = 1
        while (!light.Step(false)) steps++
        // The way from start to target in running direction; adding 22 keeps it from going
        // negative. From 20 to 3 it is (3 - 20 + 22) % 22 = 5, so the light takes 44 + 5 = 49
        // steps, two full circles and the rest, and its last period is 34 + 500 = 534.
        const beyond = (target - start + 22) % 22
        expect([light.box, steps, light.period]).toEqual([target, 44 + beyond, 34 + 100 * Math.min(5, beyond)])
      }
    }
  })

  // Two prizes on box 3 must leave two lights there, so duplicates count. Results that lead to no
  // box are skipped, and if none is left, the button must not be locked, as no light would ever
  // end the draw.
  test.each<[string, TotemsDrawResult[], number[]]>([
    ['one prize', [prize(7)], [7]],
    ['more prizes than the table foresees', [3, 0, 21, 3, 9, 1].map(prize), [0, 1, 3, 3, 9, 21]],
    ['a result of no known kind', [prize(4), { ...prize(1), reward_type: DrawRewardType.DRT_MULT }], [4]],
    ['a totem without a stone', [{ ...prize(1), reward_value: 21 }], []],
  ])('a draw ends with its lights on what was won: %s', (_, results, expected) => {
    openRing(1)
    ctrl.SCTotemsDrawInfo(results)
    expect(part<Button>(RING, 'btn_draw').disabled).toBe(expected.length > 0)
    wait(9000)
    expect([litBoxes(), part<Button>(RING, 'btn_draw').disabled]).toEqual([expected, false])
  })

  // The first tap has neither a free draw nor an item and yields only the message. With five
  // items, the second of two quick taps must not send again.
  test('a double tap draws once, and without the means not at all', () => {
    openRing(0)
    tap(RING, 'btn_draw')
    expect([requests(), said]).toEqual([[], [data.GetWords(TotemWord.NoDrawItem)]])
    owned = 5
    tap(RING, 'btn_draw')
    tap(RING, 'btn_draw')
    expect(requests()).toEqual([DRAW])
  })

  // With continuing switched on, the second draw goes out by itself within 2000 ms of the first
  // result. The button is then tapped 600 ms after the second result, and 5000 ms without a third
  // request show that the series has ended.
  test.each(['btn_draw', 'btn_continue', 'btn_close'])('drawing goes on until %s, also in a pause', button => {
    openRing(9)
    tap(RING, 'btn_continue')
    tap(RING, 'btn_draw')
    ctrl.SCTotemsDrawInfo([prize(2)])
    wait(2000)
    expect(requests()).toEqual([DRAW, DRAW])
    ctrl.SCTotemsDrawInfo([prize(2)])
    wait(600)
    tap(RING, button)
    wait(5000)
    expect(requests()).toEqual([])
  })

  test.each(['btn_draw', 'btn_continue'])('%s makes the draw that is on its way the last', button => {
    const asked: Asked = {}
    openRing(9)
    // Only the first Send is tied to `asked`, and that is the draw. Until OnReply is called below,
    // the draw counts as unanswered, which is the state in which the third tap has to take effect.
    sent.mockImplementationOnce(() => NoteAsked(() => asked))
    for (const name of ['btn_continue', 'btn_draw', button]) tap(RING, name)
    asked.OnReply!()
    ctrl.SCTotemsDrawInfo([prize(2)])
    wait(5000)
    expect(requests()).toEqual([DRAW])
  })

  // At level 1 the price is 6: two fragments and four shards reach it, two and three do not. A
  // numeric outcome is the word that must be shown, while 'barred' expects neither request,
  // question nor message.
  test.each([
    ['its fragments suffice', 1, 6, 0, 'sent'],
    ['shards make up for the rest', 1, 2, 4, 'asked'],
    ['one shard is lacking', 1, 2, 3, TotemWord.FewFragments],
    ['it still sleeps', 0, 2, 9, 'barred'],
    ['it is at the top', 10, 99, 9, TotemWord.AtTop],
  ])('a double tap to raise a totem when %s', (_, level, fragments, shards, outcome) => {
    // The spy outlives a single case, so its calls are cleared here, and the empty return value
    // keeps the question from really opening.
    const asked = vi.spyOn(MessageBox.prototype, 'OpenDialog').mockClear().mockReturnValue()
    owned = shards
    push(1603, 'ihh', 4, level, fragments)
    ctrl.OpenTotemsShowView(4)
    for (const _ of [1, 2]) tap('TotemsShowDialog', level ? 'btn_level_up' : 'btn_active')
    expect(requests()).toEqual(outcome === 'sent' ? [[TotemsReqType.TRT_UPGRADE, 4]] : [])
    expect(asked.mock.calls.length > 0).toBe(outcome === 'asked')
    expect(said[0]).toBe(typeof outcome === 'number' ? data.GetWords(outcome) : undefined)
  })

  // Totem 4 is looked up by its place in the table, as stones are named by box and not by id. The
  // later 1601 message names 4 as the worn totem, and only then may the mark appear.
  test('the ring shows a totem that rises or is worn after its dialog has closed', () => {
    openRing(0)
    const stone = part(RING, 'item_box').find(`img_grid_${boxes.findIndex(({ id }) => id === 4)}`)!
    const level = stone.find('lab_top') as Label
    push(1603, 'ihh', 4, 3, 0)
    push(1605, 'hhi'.repeat(3), ...Array(9).fill(0))
    expect([level.text, part(RING, 'img_put_on').visible]).toEqual(['Lv.3', false])
    push(1601, 'ii', 0, 4)
    expect(part(RING, 'img_put_on').visible).toBe(true)
  })

  // Totem 20 is at level 10, so its 99 fragments call for nothing. Totem 1 at level 0 can be woken
  // with 3 fragments, which is enough for the dot although there are no free draws.
  test('the dot calls for free draws and totems that can rise; the worn one gives its color', () => {
    push(1603, 'ihh', 20, 10, 99)
    push(1601, 'ii', 0, 20)
    expect([ctrl.GetRemind(), ctrl.GetPutOnTotemsColor()]).toEqual([false, 3])
    push(1603, 'ihh', 1, 0, 3)
    expect(ctrl.GetRemind()).toBe(true)
    ctrl.ResetData()
    expect([ctrl.GetRemind(), ctrl.GetPutOnTotemsColor(), ctrl.GetTotemsIcon(-1)]).toEqual([false, 0, ''])
  })

  // The first two entries form one draw under the time 20, though the second carries 21; the third
  // differs in its fourth value and stands alone. The 29 later draws make 31 in all, so the
  // oldest, of time 10, falls out.
  test('records are grouped by draw, the newest first, thirty at most', () => {
    const times = () => data.GetRecordList().map(({ record_time, item_list }) => [record_time, item_list.length])
    push(1606, `i${'ccCcI'.repeat(3)}`, 3, 0, 4, 0, 0, 20, 1, 2, 0, 0, 21, 0, 5, 0, 1, 10)
    expect(times().flat()).toEqual([20, 2, 10, 1])
    for (let time = 31; time <= 59; time++) push(1607, 'iccCcI', 1, 0, 4, 0, 0, time)
    expect([times().length, times()[0], times().at(-1)]).toEqual([30, [59, 1], [20, 2]])
  })
})

describe('the treasure board', () => {
  const BOARD = 'TreasureView'
  // The first 1 is the free flag, which is set because tell() always reports one free roll; the
  // second asks for settling.
  const SETTLE = [1, 1]
  const ctrl = TreasureCtrl.GetInstance()
  const tell = (cell: number, pips = 0, param = 0) => push(4039, 'cccchh', 0, 1, 0, cell, pips, param)
  // Finds the cell whose place on the trail is exactly the figure's, and gives -1 while the figure
  // is between two cells.
  function figureCell(): number {
    const { x, y } = part(BOARD, 'box_walk').children[0]!.find('walker')!
    return trail.findIndex(spot => spot[0] === x && spot[1] === y)
  }

  // The same roll is told before, during and after its walk, and still only one settling may go
  // out. From cell 29 with 1 + 29 % 6 = 6 pips the figure must pass the end of the trail and stop
  // on 35 % 30 = 5. Without models the walk has to end just the same.
  test.each([true, false])('the figure ends on the named cell and settles once (models load: %s)', loads => {
    do_models_load = loads
    ctrl.OpenTreasureView()
    for (const from of trail.keys()) {
      const pips = 1 + (from % 6)
      tell(from)
      tell(from, pips, 2)
      wait(200)
      tell(from, pips, 2)
      wait(3000)
      tell(from, pips, 2)
      wait(3000)
      expect([figureCell(), requests()]).toEqual([(from + pips) % 30, [SETTLE]])
    }
  })

  // The figure is on its way from 28 to 2 when the roll button is tapped, which gives a message
  // and no request. The wait after closing shows that the walk that was cut short does not settle
  // a second time.
  test('during the walk nothing is rolled, and closing settles', () => {
    ctrl.OpenTreasureView()
    tell(28, 4)
    wait(500)
    tap(BOARD, 'btn_roll')
    expect([requests(), said.length]).toEqual([[], 1])
    tap(BOARD, 'btn_close')
    wait(3000)
    expect(requests()).toEqual([SETTLE])
  })

  // No answer to the first settling is pushed, so the roll is still pending when the event fires.
  test('a settling that was lost with the line is asked for again after the reconnect', () => {
    ctrl.OpenTreasureView()
    tell(3, 2)
    wait(6000)
    expect(requests()).toEqual([SETTLE])
    EventSystem.GetInstance().Fire(BaseEventType.REFILLED)
    expect(requests()).toEqual([SETTLE])
  })

  // Cell 1 starts at 200 hundredths, and the roll from 15 lands on cell 16, which multiplies by 3:
  // 600 hundredths make a factor of 6. Counting the repeated message as well would give 18.
  test('a multiplier counts once from its roll on, on top of the last', () => {
    push(4040, 'ihh', 1, 1, 200)
    for (const _ of [1, 2]) tell(15, 1, 1)
    expect(ctrl.GetData().GetFactor(1)).toBe(6)
  })

  // After the change of role, ClickRoll(true) finds no pending roll in the new data and therefore
  // sends nothing.
  test("the next role neither sees the last one's records nor settles its roll", () => {
    tell(3, 2)
    push(4042, 'icchiiI', 1, 0, 0, 0, 3001, 5, 99)
    expect(ctrl.GetData().record_list).toMatchObject([{ item_id: 3001, item_num: 5, record_time: 99 }])
    role.role_id++
    ctrl.ClickRoll(true)
    expect([ctrl.GetData().record_list, requests()]).toEqual([[], []])
  })
})
