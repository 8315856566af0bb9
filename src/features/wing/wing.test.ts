import { beforeEach, expect, test, vi } from 'vitest'
import WingEnergyView from '../../../assets/scenes/wing/WingEnergyView'
import WingFacadeView from '../../../assets/scenes/wing/WingFacadeView'
import WingUpgradeView from '../../../assets/scenes/wing/WingUpgradeView'
import attributes from '../../../assets/tables/minigame/config_attr_common'
import table from '../../../assets/tables/minigame/wing/config_wing'
import { FEATHER, facades, GOLD_FEATHER, WIND } from '../../../assets/wings/kinds'
import { AttributeType } from '../../declarations/attributes'
import { WingOperateType as Type, WingWord } from '../../declarations/features/wings'
import { MoneyID } from '../../declarations/money'
import type { Label, Skeleton } from '../../engine'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { UICreater } from '../../ui/base/UICreater'
import { english, useScreens } from '../../ui/test-screens'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { WingExpWordObj } from '../../ui/widgets/words/FlyWordObjs'
import { Wing } from './Wing'

const one = (fake: object) => ({ GetInstance: () => fake })
const said: string[] = []
const played: string[] = []
let owned: Record<number, number>
let is_open: boolean

useScreens({
  scenes: { WingEnergyView, WingFacadeView, WingUpgradeView },
  tables: english({
    'minigame/wing/config_wing': table,
    'minigame/config_attr_common': attributes,
    config_items: { [FEATHER]: { name: 'Feather' }, [MoneyID.Coin]: { name: 'Coins' } },
  }),
  classes: {
    MainNavigate: one({ WingDataChange() {} }),
    ModelResMgr: one({ CreateSpineModel() {} }),
    MoneyCtrl: one({ GetMoneyBuyTypeByItemID() {} }),
    NewFunctionNoticeCtrl: one({ CheckFunctionOpen: () => is_open }),
    SysInfoCtrl: one({ AppendMsg: (_: number, text: string) => said.push(text) }),
  },
})
vi.spyOn(ItemCommonInfo, 'TryGetItemInfo').mockImplementation(id => ItemCommonInfo.CreateItemInfo(id, owned[id] ?? 0))
vi.spyOn(EffectHolder.prototype, 'Play').mockImplementation((_, play) =>
  play({ play: (name: string) => played.push(name) } as unknown as Skeleton),
)
const flown = vi.spyOn(WingExpWordObj.prototype, 'SetText')
const sent = vi.spyOn(ProtocalBase.prototype, 'Send').mockReturnValue()
const requests = () => sent.mock.calls.splice(0).map(([, , ...values]) => values)

const wing = Wing.GetInstance()
const data = wing.GetData()
const PLENTY = { [FEATHER]: 99, [GOLD_FEATHER]: 99, [WIND]: 99, [MoneyID.Coin]: 1e6 }

function open(key: string) {
  const view = UICreater.CreateView(key)!
  view.OpenView()
  const tap = (name: string) => view.GetComp(name)!.emit('tap', { stop() {} })
  return { view, tap }
}

beforeEach(() => {
  UICreater.CloseOtherView()
  wing.ResetData()
  said.length = played.length = 0
  owned = PLENTY
  is_open = true
})

test('the role wears its appearance over its skin, and nothing before the wings open or after a reset', () => {
  const { id, avatar } = facades[1]!
  wing.SCWingAvatarInfo(3, [0, 3])
  wing.SCWingFacadeInfo(id)
  is_open = false
  expect(wing.GetWing().GetAvatar()).toBe(0)
  is_open = true
  expect([wing.GetWing().GetAvatar(), wing.GetWing(false).GetAvatar()]).toEqual([avatar, 4])
  wing.ResetData()
  is_open = false
  expect([wing.GetWing().GetAvatar(), wing.GetWing().item_id]).toEqual([0, 0])
})

test.each([
  ['an upgrade that can be paid', 0, 0, PLENTY, true],
  ['too few coins', 0, 0, { ...PLENTY, [MoneyID.Coin]: 1 }, false],
  ['a step up without its own material', 10, 0, { ...PLENTY, [GOLD_FEATHER]: 0 }, false],
  ['a step up without that of upgrades', 10, 0, { ...PLENTY, [FEATHER]: 0 }, true],
  ['the very top', 10, table.wing_upgrade_info.length - 1, PLENTY, false],
])('the red dot with %s', (_, level, step, goods, is_on) => {
  owned = goods
  wing.SCWingAdvanceInfo(level, step, 0)
  expect(wing.GetRemind()).toBe(is_on)
})

test("a step's attributes hold the worn skin's share, and are promised to rise only at a step up", () => {
  const gainAt = (level: number) => {
    wing.SCWingAdvanceInfo(level, 2, 0)
    return data
      .GetGrowthGains()
      .find(([type]) => type === AttributeType.AT_IGNORE_SHUN)!
      .slice(1, 3)
  }
  expect([gainAt(9), gainAt(10)]).toEqual([
    [240, 240],
    [240, 310],
  ])
})

test('an upgrade tells the first thing lacking, and goes out once nothing is', () => {
  const { tap } = open('WingUpgradeView')
  for (owned of [{}, { [FEATHER]: 1, [MoneyID.Coin]: 50 }, PLENTY]) tap('btn_upgrade')
  expect([said, requests()]).toEqual([['Feather: you need 1 more', 'Coins: you need 30 more'], [[Type.WOT_UPGRADE, 0]]])
})

test('only what grows while the tab is open is celebrated, and a level beyond the table shows no values', () => {
  wing.SCWingAdvanceInfo(8, 0, 10)
  const { view } = open('WingUpgradeView')
  wing.SCWingAdvanceInfo(8, 0, 20)
  wing.SCWingAdvanceInfo(9, 0, 10)
  wing.SCWingAdvanceInfo(10, 0, 0)
  wing.SCWingAdvanceInfo(0, 1, 0)
  expect(flown.mock.calls.flat()).toEqual([10, 20, 20])
  expect(played.map(name => name.replace('ui_beishishengji', ''))).toEqual(['01', '02', '02', '2'])
  wing.SCWingAdvanceInfo(0, 99, 0)
  expect(view.GetComp('box_attrs')!.children.some(row => row.visible)).toBe(false)
})

test('the energy tab shows level 0 before the server has told, and charges no slot that an answer has filled', () => {
  const { view, tap } = open('WingEnergyView')
  expect((view.GetComp('btn_desc_4')!.find('lbl_level') as Label).text).toBe('Lv.0')
  tap('btn_desc_4')
  wing.SetWingEnergyResult(0, [0, 0, 0, data.GetBasicConfig('wing_enable_info').length, 0, 0])
  tap('btn_func_4')
  tap('btn_desc_2')
  tap('btn_func_4')
  expect([said, requests()]).toEqual([[], [[Type.WOT_ENABLE, 1]]])
})

test('an appearance is asked for by its index, if it is owned and not worn', () => {
  wing.SCWingFacadeList(new Set([facades[0]!.id, facades[1]!.id]))
  wing.SCWingFacadeInfo(facades[1]!.id)
  const { tap } = open('WingFacadeView')
  tap('btn_buy')
  for (const arrow of ['btn_next', 'btn_last', 'btn_last', 'btn_last', 'btn_last']) {
    tap(arrow)
    tap('btn_buy')
  }
  const { FacadeWorn, FacadeLocked } = WingWord
  expect(said).toEqual([FacadeWorn, FacadeLocked, FacadeWorn].map(word => data.GetWordsConfig(word)))
  expect(requests().map(([, index]) => index)).toEqual([0, -1, -1])
})
