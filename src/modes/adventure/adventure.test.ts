import { beforeEach, expect, test, vi } from 'vitest'
import scene from '../../../assets/scenes/modes/ChanceView'
import { CookieWrapper } from '../../core/CookieWrapper'
import { ItemNologicSubType } from '../../declarations/items'
import { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { registry } from '../../registry'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { UICreater } from '../../ui/base/UICreater'
import { useScreens } from '../../ui/test-screens'
import { ChanceCtrl } from './ChanceCtrl'
import type { ChanceView } from './ChanceView'
import { SCChanceInfo } from './SCChanceInfo'

const [COIN, SWORD] = [1, 2]
const pass = (monster: number) => [monster, [[COIN, monster]]]
const tables: Record<string, unknown> = {
  config_items: { [COIN]: { name: 'Coin' }, [SWORD]: { subtype: ItemNologicSubType.NPMIT_ACTIVE_MINI_EQUIP } },
  config_monsters: {},
  config_words: { 39100: 'all won', 40001: 'Pass ', 40009: 'box in use' },
  'minigame/chance/config_chance': {
    adventure_info: {
      pass_info: [[pass(11), pass(12)], [pass(21)], [pass(31), pass(32), pass(33)]],
      pass_reward_info: [[[COIN, 100]], [[COIN, 200]], [[SWORD, 1]]],
    },
    chapter: 1,
    pass: 1,
    open_prepose_task_id: 103,
  },
}
const one = (fake: object) => ({ GetInstance: () => fake })
const box = { IsAutoOpen: () => is_opening, CancelAutoOpen: vi.fn() }
const models = vi.fn((_monster: number) => {})
const say = vi.fn((_type: number, _text: string) => {})
let is_opening: boolean
let drop: object | null

useScreens({
  scenes: { ChanceView: scene },
  tables,
  classes: {
    Box: one(box),
    MiniEquipmentCtrl: one({ GetData: () => ({ GetTreasureEquipInfoClone: () => drop }) }),
    ModelResMgr: one({ CreateMonster: models }),
    SysInfoCtrl: one({ AppendMsg: say }),
  },
})
const store = vi.spyOn(PlatformAdapter, 'AppStore').mockReturnValue()
const funnel = vi.spyOn(registry.WebLogCtrl.prototype, 'SdkCustomEvent').mockReturnValue()
const sent = vi.spyOn(ProtocalBase.prototype, 'Send').mockReturnValue()
const requests = () => sent.mock.calls.splice(0).map(([, , ...values]) => values)

const ctrl = ChanceCtrl.GetInstance()
let view: ChanceView
let last_role = 0
const play = (role_id: number) => MainRoleInfo.GetInstance().GetMainRoleId().SetRoleData(1, 1, role_id)

const tap = (name: 'attack_btn' | 'receive_btn') => {
  if (view[name].visible) view[name].emit('tap')
}

/** The server's message 1425. */
function push(chapter: number, pass: number, ...statuses: number[]): void {
  const message = new Protocal()
  message.WriteFMT(`hhii${'c'.repeat(statuses.length)}`, [chapter, pass, 0, statuses.length + 1, ...statuses])
  message.byte.pos = 0
  ctrl.SetChanceInfo(new SCChanceInfo().ReadFromProtocal(message))
}

beforeEach(() => {
  is_opening = false
  drop = null
  play(++last_role)
  UICreater.DestroyView('ChanceView')
  view = UICreater.CreateView<ChanceView>('ChanceView')!
  view.OpenView()
  vi.clearAllMocks()
})

test.each<
  [[number, number, ...number[]], title: string, monster: number, chapter: string, claims: number[][], goes_on: boolean]
>([
  [[0, 0, 0, 0, 0], '1-1', 11, '1-2', [], false],
  [[0, 1, 0, 0, 0], '1-2', 12, '1-2', [], true],
  [[1, 0, 2, 0, 0], '2-1', 21, '2-1', [], true],
  [[2, 1, 2, 1, 0], '3-2', 32, '2-1', [[1, 1]], true],
  [[3, 0, 2, 2, 1], '3-3', 33, '3-3', [[1, 2]], true],
  [[3, 0, 2, 2, 2], '3-3', 33, '', [], true],
])('progress %j shows pass %s', (progress, title, monster, chapter, claims, goes_on) => {
  push(...progress)
  expect([view.title_lab.text, view.chapter_lab_2.text, ctrl.NeedNextPass()]).toEqual([
    `Pass ${title}`,
    chapter,
    goes_on,
  ])
  expect(models.mock.lastCall?.[0]).toBe(monster)
  tap('receive_btn')
  expect(requests()).toEqual(claims)
  tap('attack_btn')
  const is_end = progress[0] === 3
  expect([requests(), say.mock.calls.length]).toEqual(is_end ? [[], 1] : [[[0, 0]], 0])
})

test('before the first message nothing is asked, and another role starts afresh', () => {
  for (const name of ['attack_btn', 'receive_btn'] as const) view[name].emit('tap')
  expect(requests()).toEqual([])
  push(0, 1)
  push(0, 1)
  expect(funnel).not.toHaveBeenCalled()
  push(1, 0, 1)
  expect(funnel.mock.calls).toEqual([['clearance_plot1', '1_2']])
  play(++last_role)
  push(2, 0)
  expect(funnel).toHaveBeenCalledTimes(1)
})

test('a piece is claimed only into a free box, and the first chapter leads to the store', () => {
  push(3, 0, 2, 2, 1)
  is_opening = true
  tap('receive_btn')
  expect(box.CancelAutoOpen).toHaveBeenCalledTimes(1)
  drop = {}
  tap('receive_btn')
  expect([requests(), say.mock.calls.map(([, text]) => text)]).toEqual([[], ['box in use', 'box in use']])
  push(1, 0, 1)
  tap('receive_btn')
  expect([requests(), store.mock.calls.length]).toEqual([[[1, 0]], 1])
})

test('the red dot shows once a day, and whenever a chapter can be claimed', () => {
  const cookie = vi.spyOn(CookieWrapper.prototype, 'GetRoleCookie').mockReturnValue(undefined)
  push(0, 1, 0)
  expect(ctrl.GetChanceRemind()).toBe(true)
  cookie.mockReturnValue(1)
  expect(ctrl.GetChanceRemind()).toBe(false)
  push(1, 0, 1)
  expect(ctrl.GetChanceRemind()).toBe(true)
})
