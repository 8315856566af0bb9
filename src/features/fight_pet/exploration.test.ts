import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { RUNES } from '../../../assets/pets/goods'
import CommonBGDialog from '../../../assets/scenes/common/CommonBGDialog'
import FightPetHangupRewardResultView from '../../../assets/scenes/fight_pet/FightPetHangupRewardResultView'
import FightPetHangupView from '../../../assets/scenes/fight_pet/FightPetHangupView'
import FightPetRuneComposeView from '../../../assets/scenes/fight_pet/FightPetRuneComposeView'
import config_petrunes from '../../../assets/tables/config_petrunes'
import config_pets from '../../../assets/tables/config_pets'
import table from '../../../assets/tables/minigame/fight_pet/config_fight_pet'
import config_items from '../../../generated/items'
import { now } from '../../../server/clock'
import type { Role } from '../../../server/role'
import { countOf, give } from '../../../server/rules/economy/goods'
import { den } from '../../../server/rules/pets/den'
import { tellTrail, trail } from '../../../server/rules/pets/exploring'
import { tellDen } from '../../../server/rules/pets/messages'
import { play } from '../../../server/test-play'
import { TimeUtil } from '../../core/TimeUtil'
import { RuneWord } from '../../declarations/features/pet_exploration'
import { clock, type Label, type UiNode } from '../../engine'
import { useLine } from '../../social/test-line'
import type { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { english, useScreens } from '../../ui/test-screens'
import { FightPetCtrl } from './FightPetCtrl'
import { GetRuneQuality } from './FightPetData'
import { ProtocalFightPet } from './ProtocalFightPet'
import { ExploreShopInfo } from './records'
import { RuneMaterials } from './runes/RuneMaterials'

const one = (fake: object) => ({ GetInstance: () => fake })
useScreens({
  scenes: { CommonBGDialog, FightPetHangupRewardResultView, FightPetHangupView, FightPetRuneComposeView },
  tables: english({ config_items, config_petrunes, config_pets, 'minigame/fight_pet/config_fight_pet': table }),
  classes: {
    EffectMgr: one({ CreateSpineEffect() {} }),
    FunctionRemindCtrl: one({ CheckRemind() {}, ShowRemind() {} }),
    GetNewItemCtrl: one({ OpenView() {} }),
    WelfareCtrl: one({ IsMonthCardAlreadyBuy: () => false }),
  },
})
vi.spyOn(TimeUtil, 'ServerTime').mockImplementation(now)
const line = useLine()
ProtocalFightPet.GetInstance()
const ctrl = FightPetCtrl.GetInstance()
const data = ctrl.GetData()
let role: Role

beforeEach(() => {
  role = play('rich').role
  line.connect(role)
  for (const tell of [tellDen, tellTrail]) tell(role)
  line.deliver()
})
afterEach(() => {
  UICreater.CloseOtherView()
  ctrl.ResetData()
})

function shown(view_key: string) {
  for (let frame = 0; frame < 20; frame++) clock.step(20)
  return UICreater.GetOpenedView<H5BaseView & Record<string, UiNode>>(view_key)!
}
const tap = (node: UiNode | undefined) => node!.emit('tap', { stop() {} })

/** So many of each quality. */
function fillBag(counts: number[]): void {
  den(role).runes.clear()
  tellDen(role)
  give(
    role,
    counts.map((num, quality) => [RUNES[quality]!, num]),
  )
  line.deliver()
}

test.each([
  ['the time since the old start', 3725, false, '01:02:05'],
  ['no more than the chest holds', 100_000, false, '12:00:00'],
  ['the fixed time of a quick one', 3725, true, '02:00:00'],
])('a haul shows %s', (_, seconds, is_fast, text) => {
  trail(role).since = now() - seconds
  tellTrail(role)
  ctrl.ReqHangReward(is_fast)
  line.deliver()
  expect((shown('FightPetHangupRewardResultView').lb_time as Label).text).toBe(text)
})

test('a second tap before the answer buys no second haul', () => {
  ctrl.OpenFightPetHangupBGView()
  const view = shown('FightPetHangupView')
  tap(view.btn_get)
  tap(view.btn_get)
  line.deliver()
  expect(data.GetExploreInfo()).toMatchObject({ fast_hang_left_free_count: 0, fast_hang_buy_count: 0 })
  expect(view.box_cost!.visible).toBe(true)
})

test('whether a wallet that seems empty buys a haul, the server decides', () => {
  ctrl.OpenFightPetHangupBGView()
  for (let i = 0; i < 2; i++) {
    tap(shown('FightPetHangupView').btn_get)
    line.deliver()
  }
  expect(data.GetExploreInfo().fast_hang_buy_count).toBe(1)
})

test('claimed targets come last, and each slot of the shop stands for itself', () => {
  data.SCPetExploreRewardInfo([3, 1])
  expect(
    data
      .GetExploreTargets()
      .map(([floor]) => floor)
      .join(),
  ).toMatch(/^5,10,.*,60,1,3$/)
  const stock = { goods_num: 3, goods_list: [4, 99, 4, 0], buy_count_list: [0, 0, 1, 0] }
  data.SCExploreShopInfo(Object.assign(new ExploreShopInfo(), stock))
  expect(data.GetExploreShopGoods()).toMatchObject([
    { goods_buy_index: 0, had_buy_count: 0 },
    { goods_buy_index: 2, had_buy_count: 1 },
  ])
})

test.each([
  [[7, 6], '00000'],
  [[4, 5], '11111'],
  [[0, 3, 2], '111'],
  [[0, 0, 0, 0, 5], ''],
])('adding all of a bag of %j runes places %j', (counts, qualities) => {
  fillBag(counts)
  const materials = new RuneMaterials(data)
  materials.AddAll()
  expect(
    materials
      .GetPlaced()
      .map(rune => GetRuneQuality(rune.item_info))
      .join(''),
  ).toBe(qualities)
})

test('the first rune decides the quality, and stays placed while the bag changes', () => {
  fillBag([5, 1, 0, 0, 1])
  const materials = new RuneMaterials(data)
  const [red, blue, green] = data.GetRuneItemList()
  expect([red!, blue!, green!].map(rune => materials.Toggle(rune))).toEqual([
    RuneWord.TopQuality,
    undefined,
    RuneWord.OtherQuality,
  ])
  give(role, [[RUNES[3], 1]])
  line.deliver()
  materials.AddAll()
  expect(materials.GetPlaced()).toEqual([blue])
})

test('combining empties the altar and shows the new rune, once for two taps', () => {
  fillBag([10])
  UICreater.CreateView('FightPetRuneComposeView')!.OpenView()
  const view = shown('FightPetRuneComposeView')
  for (const button of [view.btn_put_all, view.btn_compose, view.btn_compose]) tap(button)
  line.deliver()
  expect([line.sent, countOf(role, RUNES[1])]).toEqual([[2251], 1])
  expect([view.pos_result!, ...view.box_slots!.children].map(slot => slot.children.length)).toEqual([1, 0, 0, 0, 0, 0])
})
