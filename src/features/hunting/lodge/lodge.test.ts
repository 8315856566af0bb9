/*
 * Runs the client's hunting code against the server's own rules. Before each test a new role logs
 * in; messages wait on `line` until `deliver`, so a test can look at the state between a request
 * and its answer. Some tests change the server's role, others write into the client's data or
 * check a plain function.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import PetToolsBreakView from '../../../../assets/scenes/lodge/PetToolsBreakView'
import config_huntinganimals from '../../../../assets/tables/config_huntinganimals'
import config_pet from '../../../../assets/tables/minigame/pet/config_pet'
import config_pet_words from '../../../../assets/tables/minigame/pet/config_pet_words'
import type { Role } from '../../../../server/role'
import { trap } from '../../../../server/rules/hunting/catch'
import { toolbox } from '../../../../server/rules/lodge/tools'
import { game, play } from '../../../../server/test-play'
import { CookieWrapper } from '../../../core/CookieWrapper'
import { HUNTING_PEARL } from '../../../declarations/features/hunting'
import { assign } from '../../../engine'
import { GameUtil } from '../../../platform/GameUtil'
import { useLine } from '../../../social/test-line'
import { UICreater } from '../../../ui/base/UICreater'
import { english, useScreens } from '../../../ui/test-screens'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { PetCtrl } from '../PetCtrl'
import { ProtocalHunting } from '../ProtocalHunting'
import { HuntingRareBeastInfo } from '../records'
import { GetBeastStep } from './beasts/beast_steps'
import type { PetToolsBreakView as BreakView } from './tools/PetToolsBreakView'

const MACAW = 7101

// Any item counts as owned 3 times, whatever the role holds; the rest of the module stays real.
// Vitest lifts this call above the imports, so the views get the replaced function too.
vi.mock('../../../ui/widgets/CostLine', async original => ({ ...(await original<object>()), GetOwnedNum: () => 3 }))
useScreens({
  scenes: english({ PetToolsBreakView }),
  tables: english({
    config_huntinganimals,
    'minigame/pet/config_pet': config_pet,
    'minigame/pet/config_pet_words': config_pet_words,
  }),
})
ProtocalHunting.GetInstance()
const line = useLine()
const ctrl = PetCtrl.GetInstance()
const data = ctrl.GetData()
let role: Role

function LogIn(): void {
  // Cleared first, so that nothing the client knew before the login can pass for an answer.
  ctrl.ResetData()
  line.connect(role)
  game.enter(role)
  ctrl.lodge.OnLoginComplete()
  line.deliver()
}

beforeEach(() => {
  role = play('ann', { level: 30, goods: [[HUNTING_PEARL, 500]] }).role
  LogIn()
})

test('a break-through is celebrated when it is granted, and a double tap buys no level after it', () => {
  const tool = assign(toolbox(role).tools[0]!, { level: 4, progress: 20 })
  // The tool was changed on the server only; a second login brings it to the client.
  LogIn()
  const celebrate = vi.spyOn(EffectHolder.prototype, 'Play').mockReturnValue()
  const view = UICreater.CreateView<BreakView>('PetToolsBreakView')!
  view.OpenView()
  view.btn_break.emit('tap', {})
  // Tapped before the first answer arrives. Level 5 at the end, not 6, shows that it bought
  // nothing.
  view.btn_break.emit('tap', {})
  expect(celebrate).not.toHaveBeenCalled()
  line.deliver()
  expect(celebrate).toHaveBeenCalledOnce()
  expect([tool.level, view.btn_break.disabled]).toEqual([5, true])
  view.CloseView()
})

test('two slots with the same goods keep their own counts and are bought apart', () => {
  // Slots 0 and 2 both hold goods 2. The expected list has just two entries, so 99 and 0 are
  // skipped, and the second buy index is still the slot, 2 and not 1.
  assign(data.coin_shop, { goods_num: 3, goods_list: [2, 99, 2, 0], buy_count_list: [3, 0, 1, 0] })
  expect(data.GetCoinShopGoods()).toMatchObject([
    { goods_buy_index: 0, had_buy_count: 3 },
    { goods_buy_index: 2, had_buy_count: 1 },
  ])
})

test('the timed hunt lists claimed tasks last, each with its own slot and step', () => {
  // Slot 0 has status 2 and goes last. Slot 1 has 1600 in its data, but its step shows no more
  // than 1500.
  assign(data.limit_hunt, { levels: [5, 1], task_data: [800, 1600], task_status: [2, 1] })
  const lines = data.GetLimitHuntLines()
  expect(lines[0]).toMatchObject({ slot: 1, progress: 1500 })
  expect(lines.at(-1)).toMatchObject({ slot: 0, goal: [3, 0, 800] })
})

// Star 0 has its cap at 5: level 3 leads to 4 and asks for 7 chips, level 4 leads to 5 and asks
// for the break item. There the mocked 3 counts as held, so 0 chips do no harm and 99 are no help.
test.each([
  ['one chip short', { level: 3, star: 0, chip: 6 }, { is_break: false, is_ready: false }],
  ['with just its chips', { level: 3, star: 0, chip: 7 }, { is_break: false, is_ready: true }],
  ['at the cap, with its hearts', { level: 4, star: 0, chip: 0 }, { is_break: true, is_ready: true }],
  ['at the cap, with chips only', { level: 9, star: 1, chip: 99 }, { is_break: true, is_ready: false }],
  ['at the last cap', { level: 24, star: 4, chip: 99 }, { is_top: true, is_ready: false }],
])('the next step of a beast %s', (_, beast, step) => {
  expect(GetBeastStep(assign(new HuntingRareBeastInfo(), { rare_beast_id: MACAW, ...beast }))).toMatchObject(step)
})

test('a tamed beast stays marked as new across a login', () => {
  // Takes the place of the cookies and outlives ResetData, so the mark can be found after the
  // second login.
  const stored = new Map<string, unknown>()
  vi.spyOn(CookieWrapper.prototype, 'SaveRoleAlwaysCookie').mockImplementation((key, value) => stored.set(key, value))
  vi.spyOn(CookieWrapper.prototype, 'GetRoleCookie').mockImplementation(key => stored.get(key))
  trap(role, MACAW)
  vi.spyOn(ctrl.loop, 'SetNewPetData').mockReturnValue()
  ctrl.loop.ClickBtnTameRareBest()
  line.deliver()
  LogIn()
  expect([ctrl.lodge.GetRareBeastRemind(), data.GetRareBeastTargetHole(MACAW)]).toEqual([true, 0])
})

test('the free pack raises no dot where the packs are hidden', () => {
  vi.spyOn(ctrl, 'IsModelUnlock').mockReturnValue(true)
  expect(ctrl.GetGiftIconRemind()).toBe(true)
  // Holds for the next call only.
  vi.spyOn(GameUtil, 'IsWXSDKShowPay').mockReturnValueOnce(false)
  expect(ctrl.GetGiftIconRemind()).toBe(false)
})
