/*
 * Tests the tower's layer list, opening hours, monster attributes and requests, with the client's
 * controller talking to a role of the server's rules over a test line. A request reaches the role
 * as it is sent, but its answer waits until `line.deliver()`, which lets a test act in between.
 * The controller is shared by all tests, while the role is made anew before each one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import TrialTowerEquipView from '../../../assets/scenes/tower/TrialTowerEquipView'
import table from '../../../assets/tables/minigame/trialtower/config_trial_tower'
import type { Role } from '../../../server/role'
import { climber, tellTower } from '../../../server/rules/tower/climber'
import { play } from '../../../server/test-play'
import { ProtocalFb } from '../../battle/ProtocalFb'
import { TimeUtil } from '../../core/TimeUtil'
import { ChallengeStatus, TrainReqType } from '../../declarations/features/tower'
import { clock, type UiNode } from '../../engine'
import { useLine } from '../../social/test-line'
import { UICreater } from '../../ui/base/UICreater'
import { english, useScreens } from '../../ui/test-screens'
import { Fight, Request } from './screen_parts'
import { TrialTowerCtrl } from './TrialTowerCtrl'
import type { TrialTowerEquipView as EquipView } from './TrialTowerEquipView'
import { GetMonsterAttrs, GetShownLayers } from './tables'

const one = (fake: object) => ({ GetInstance: () => fake })
const showRewards = vi.fn()
/**
 * Holds what `GetRemind` said when the controller last had the dot checked, so a test can tell
 * that a check took place at the right time.
 */
let is_dot_lit = false

// The fakes must be in place before the controller is taken below. `CheckRemind` reads `ctrl` only
// when it is called, which is why it may name a constant declared further down.
useScreens({
  scenes: { TrialTowerEquipView },
  tables: {
    'minigame/trialtower/config_trial_tower': english(table),
    config_monsters: { 1: { attr_second: [[1, 100]], equip: [[51, 0, 52, 99]] } },
    config_equipment: {
      51: { base_attr: [[5], [10]] },
      52: {
        base_attr: [[0], [20]],
        sp_c: 1,
        sp_attr: [
          [8, 300],
          [7, 400],
        ],
      },
    },
  },
  classes: {
    FunctionRemindCtrl: one({ CheckRemind: () => (is_dot_lit = ctrl.GetRemind()) }),
    GetNewItemCtrl: one({ OpenView: showRewards }),
    NewFunctionNoticeCtrl: one({ CheckFunctionOpen: () => true }),
    NoticePushCtrl: one({ GetData: () => ({ GetWeeklyRankEndTip() {} }), PushWhenDue() {} }),
    WebLogCtrl: one({ SdkCustomEvent() {} }),
  },
})
const line = useLine()
ProtocalFb.GetInstance()
const ctrl = TrialTowerCtrl.GetInstance()
let role: Role

beforeEach(() => {
  role = play('rich').role
  line.connect(role)
  tellTower(role)
  line.deliver()
  // Cleared after the delivery, so rewards shown during the set-up are not counted.
  showRewards.mockClear()
})
afterEach(() => UICreater.CloseOtherView())

// The lowest layer is held between 1 and 28, so that at least three show. At 27 only four layers
// are left up to 30; at 29 the start falls back to 28.
test.each([
  [0, [1, 2, 3, 4, 5]],
  [1, [1, 2, 3, 4, 5]],
  [7, [7, 8, 9, 10, 11]],
  [27, [27, 28, 29, 30]],
  [29, [28, 29, 30]],
  [30, [28, 29, 30]],
])('with %i of 30 layers cleared the screen shows %j', (cleared, layers) => {
  expect(GetShownLayers(cleared, 30)).toEqual(layers)
})

// The week runs from Monday 05:00 to Sunday 22:00; the opening second counts as open, the closing
// second as closed. The times name no zone, so they are read as local time.
test.each([
  ['2030-01-07T04:59:59', false],
  ['2030-01-07T05:00:00', true],
  ['2030-01-13T21:59:59', true],
  ['2030-01-13T22:00:00', false],
])('at %s the tower is open and calls for a run: %s', (time, is_open) => {
  const now = vi.spyOn(TimeUtil, 'ServerTime').mockReturnValue(new Date(time).getTime() / 1000)
  expect(ctrl.GetRemind()).toBe(is_open)
  now.mockRestore()
})

test.each([
  ['2030-01-07T04:59:59', true],
  ['2030-01-13T21:59:59', false],
])("the red dot turns though the server's word comes at %s, a second early", (time, is_lit) => {
  const early = new Date(time).getTime() / 1000
  const now = vi.spyOn(TimeUtil, 'ServerTime').mockReturnValue(early)
  tellTower(role)
  line.deliver()
  // The mocked time does not run by itself, so it is moved on together with the engine's clock. No
  // further message comes, so the controller has to make this check on its own timer.
  now.mockReturnValue(early + 1)
  clock.step(1000)
  now.mockRestore()
  expect(is_dot_lit).toBe(is_lit)
})

// Health is 100 of its own plus 10 and 20 from pieces 51 and 52. The 0 is an empty slot and 99 has
// no config, so neither adds anything. Piece 52 counts only its first special attribute, which
// leaves type 7 at 0 and type 8 at 300.
test('a monster has the attributes of every piece that it wears', () => {
  expect(GetMonsterAttrs(1)).toMatchObject({ attack_speed: 5, hp: 130 })
  expect([7, 8].map(type => GetMonsterAttrs(1).GetBaseAttrById(type))).toEqual([0, 300])
})

test('a jump shows once what the server has given', () => {
  // Copies the number before the jump, so the difference afterwards is what the server really
  // gave.
  const { keys } = climber(role)
  Request(TrainReqType.TRT_ENTRUST, 0)
  Request(TrainReqType.TRT_CHOOSE_EQUIP, 0)
  line.deliver()
  expect(showRewards).toHaveBeenCalledOnce()
  expect(showRewards.mock.lastCall![0][0]).toEqual([table.trial_coin_id, climber(role).keys - keys])
})

test('on a slow line the relics and the tower behind them ask for one fight', () => {
  Request(TrainReqType.TRT_START_TRAIN)
  line.deliver()
  line.sent = []
  const view = UICreater.CreateView<EquipView>('TrialTowerEquipView')!
  view.OpenView()
  view.btn_continue.emit('tap')
  // Nothing has been delivered since the tap, so the first request is still open after five
  // seconds and `Fight` must add no second one.
  clock.step(5000)
  Fight()
  expect(line.sent).toEqual([1462])
})

test("during a jump neither a second tap nor an old mark answers the next layer's offer, and a skip with the tick ends all", () => {
  Request(TrainReqType.TRT_ENTRUST, 0)
  line.deliver()
  const view = UICreater.CreateView<EquipView>('TrialTowerEquipView')!
  view.OpenView()
  clock.step(500)
  // Some handlers may stop the event, so the tap brings one whose `stop` does nothing.
  const tap = (node: UiNode) => node.emit('tap', { stop() {} })
  tap(view.layer_spoils_list.cellAt(1)!.btn_rect)
  tap(view.btn_correct)
  clock.step(1000)
  // No answer has come yet, so this tap must not send a second choice.
  tap(view.btn_correct)
  line.deliver()
  // The next offer is here, but the mark belonged to the last one. The tap must choose nothing,
  // which leaves one piece in the run.
  tap(view.btn_correct)
  expect(climber(role).run).toMatchObject({ jumpOffer: 1, pieces: [expect.anything()] })
  expect(view.img_cur_desc.visible).toBe(false)
  clock.step(1000)
  tap(view.btn_giveup)
  tap(view.btn_correct)
  tap(view.btn_cancel)
  expect(climber(role).run).toMatchObject({ jumpOffer: -1, status: ChallengeStatus.CHALLENGE })
})
