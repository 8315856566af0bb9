/*
 * Tests the wings through request 1459, from the closed state below the opening level to steps,
 * skins, charges and appearances. Luck is fixed where an outcome depends on it. Costs are read as
 * changes in the role's goods, so refusals can be seen to take nothing.
 */
import { afterEach, expect, test, vi } from 'vitest'
import table from '../../../assets/tables/minigame/wing/config_wing'
import { FEATHER, facades, GOLD_FEATHER, WIND } from '../../../assets/wings/kinds'
import { AttributeType } from '../../../src/declarations/attributes'
import {
  NO_FACADE,
  WingEnergyResult as Result,
  WingOperateType as Type,
} from '../../../src/declarations/features/wings'
import { MoneyID } from '../../../src/declarations/money'
import { countOf, give } from '../../rules/economy/goods'
import { attributesOf } from '../../rules/hero/attributes'
import { companyOf } from '../../rules/hero/company'
import { setLevel } from '../../rules/hero/level'
import { OPENS_AT, wings } from '../../rules/hero/wings'
import { Refusal } from '../../rules/notices'
import { type Player, play } from '../../test-play'

const ask = (player: Player, type: Type, param = 0) => player.send(1459, 'hh', type, param)
/**
 * High enough to miss the double experience and to fail any charge that isn't almost certain.
 */
const unlucky = () => vi.spyOn(Math, 'random').mockReturnValue(0.999)
afterEach(() => void vi.restoreAllMocks())

test('below the opening level a role hears of its wings, wears none and can do nothing with them', () => {
  const ann = play('ann', { goods: [[FEATHER, 5]] })
  // The messages come at entry even though every request is still refused.
  expect(ann.heard).toEqual(expect.arrayContaining([1427, 1428, 1429, 1637, 1638]))
  expect([ask(ann, Type.WOT_UPGRADE).refusal, companyOf(ann.role).looks.wing]).toEqual([Refusal.LowLevel, -1])
})

test('the gift of the opening is enough for the first step without luck, and the role gets what the table promises', () => {
  const ann = play('ann', { level: OPENS_AT - 1 })
  // Jumps over the opening level itself, so the gift must also reach a role that never stood on
  // it.
  setLevel(ann.role, OPENS_AT + 1)
  // Read after the level has changed, so that the difference below comes from the wings alone.
  const health = attributesOf(ann.role)[AttributeType.AT_HP]!
  unlucky()
  expect(ask(ann, Type.WOT_ADVANCE).refusal).toBe(Refusal.NotNow)
  while (countOf(ann.role, FEATHER)) expect(ask(ann, Type.WOT_UPGRADE).heard).toContain(1427)
  // The refusal is NotNow and not NoItems: the feathers ran out exactly at the step's last level,
  // which is checked before the price.
  expect(ask(ann, Type.WOT_UPGRADE).refusal).toBe(Refusal.NotNow)
  expect(ann.gain([GOLD_FEATHER], () => ask(ann, Type.WOT_ADVANCE))).toEqual([-2])
  expect(ann.last(1427, 'hhi')).toEqual([0, 1, 0])
  // The first row of each step holds its starting values, and a new step replaces the levels of
  // the old one.
  const [before, after] = [0, 1].map(step => table.wing_upgrade_info[step]![0]![2][0])
  expect(attributesOf(ann.role)[AttributeType.AT_HP]! - health).toBe(after! - before!)
})

test('a skin is paid for once, and only the worn one gives its bonus', () => {
  const [id, price, [type, bonus]] = table.wing_avatar_info[1]!
  // Enough for two, so the second request costs nothing because the skin is owned, not because the
  // money is gone.
  const ann = play('ann', { level: OPENS_AT, goods: [[MoneyID.Gold, 2 * price]] })
  const before = attributesOf(ann.role)[type]!
  expect(ask(ann, Type.WOT_CHANGE_AVATAR, id).refusal).toBe(Refusal.NotNow)
  expect(ann.gain([MoneyID.Gold], () => ask(ask(ann, Type.WOT_AVATAR, id), Type.WOT_AVATAR, id))).toEqual([-price])
  expect(attributesOf(ann.role)[type]).toBe(before)
  ask(ann, Type.WOT_CHANGE_AVATAR, id)
  expect(attributesOf(ann.role)[type]).toBe(before + bonus)
})

test('a failed charge costs as much as a good one and keeps the level; a full slot costs nothing', () => {
  const goods = [WIND, MoneyID.Coin].map(id => [id, 900] as const)
  const ann = play('ann', { level: OPENS_AT, goods })
  const charge = () => [...ann.gain([WIND], () => ask(ann, Type.WOT_ENABLE, 2)), ann.last(1429, 'ihhh')]
  unlucky()
  // The first charge works even with the worst luck; the second fails, takes its item all the same
  // and leaves the slot at 1.
  expect(charge()).toEqual([-1, [Result.Success, 0, 0, 1]])
  expect(charge()).toEqual([-1, [Result.Failure, 0, 0, 1]])
  // A slot as high as the table is long has no next row, and so counts as full.
  wings(ann.role).energy[2] = table.wing_enable_info.length
  expect([charge()[0], ann.refusal]).toEqual([0, Refusal.NotNow])
})

test('others see an owned appearance over the skin, by the number before that of its picture', () => {
  const ann = play('ann', { level: OPENS_AT })
  const { item_id, avatar } = facades[1]!
  expect(ask(ann, Type.WOT_CHANGE_FACADE, 1).refusal).toBe(Refusal.NotNow)
  give(ann.role, [[item_id, 1]])
  const seen = (index: number) => companyOf(ask(ann, Type.WOT_CHANGE_FACADE, index).role).looks.wing
  // Without an appearance the worn skin shows again, here number 0.
  expect([seen(1), seen(NO_FACADE)]).toEqual([avatar - 1, 0])
})
