/*
 * Checks the rules for looks and soul injections on a real MiniEquipmentdata that reads the game's
 * own two tables. Before each test the server time, the role's saved marks and two controllers are
 * replaced, and a new data object is made. The tests then change that object through its setters,
 * or assign its fields, and compare what its getters and the rule functions answer.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { FIRST_SUIT } from '../../../assets/items/suits'
import looks from '../../../assets/tables/minigame/item/config_mini_equipment'
import injection from '../../../assets/tables/minigame/item/config_miniequip_injectsoul'
import { CookieWrapper } from '../../core/CookieWrapper'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { TimeUtil } from '../../core/TimeUtil'
import { AttributeType } from '../../declarations/attributes'
import { PublicClass } from '../../declarations/PublicClass'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { MiniEquipInfo } from '../../role/MiniEquipInfo'
import { MiniEquipmentdata } from '../MiniEquipmentdata'
import { ListLooks } from './looks'
import { ReadCount } from './soul_counts'
import { GetInjectQuestion, GetLackTip, GetTimeTip, GetUselessTip } from './soul_rules'

/**
 * In seconds, like the end times that the tests derive from it.
 */
const NOW = 1_000_000
const HOUR = 3600
const [SWORD, SHIELD, RING, HELMET] = [0, 1, 4, 6]
const POSITIONS = 12

/**
 * The mocked GetJson looks names up here; a table that isn't listed reads as undefined.
 */
const tables: Record<string, unknown> = {
  'minigame/item/config_mini_equipment': looks,
  'minigame/item/config_miniequip_injectsoul': injection,
}
const notice = vi.fn()
const redress = vi.fn()
/**
 * The one slot behind the mocked role cookie: it ignores the key, so the last value saved is what
 * every key reads.
 */
let marks: unknown
let data: MiniEquipmentdata

/** Per position: what the given ones have, and for the others the rest. */
const fill = <T>(own: Record<number, T>, rest: T): T[] => Array.from({ length: POSITIONS }, (_, i) => own[i] ?? rest)
/**
 * One flag for each of 256 looks, 1 for the unlocked ones: flags(1) is 0, 1, 0, 0 and so on.
 */
const flags = (...unlocked: number[]) => Array.from({ length: 256 }, (_, look) => Number(unlocked.includes(look)))

beforeEach(() => {
  marks = undefined
  vi.spyOn(JsonConfigManager.prototype, 'GetJson').mockImplementation((name: string) => tables[name])
  vi.spyOn(TimeUtil, 'ServerTime').mockReturnValue(NOW)
  vi.spyOn(CookieWrapper.prototype, 'GetRoleCookie').mockImplementation(() => marks)
  vi.spyOn(CookieWrapper.prototype, 'SaveRoleAlwaysCookie').mockImplementation((_, value) => {
    marks = value
  })
  const one = (controller: object) => ({ GetInstance: () => controller })
  const controllers = {
    MainNavigate: one({ TryUpdateMainRoleModel: redress }),
    SysInfoCtrl: one({ AppendSystemNoticeMsg: notice }),
  }
  Object.assign(PublicClass, controllers)
  // Made after the mocks, so that whatever it reads while it is built comes from them.
  data = new MiniEquipmentdata()
})
afterEach(() => {
  vi.restoreAllMocks()
  // `notice` and `redress` are made once for all tests. Without this, the calls of one row would
  // count in the next.
  vi.clearAllMocks()
})

/** A sword's soul, and how many others are at work. Ends count from now. */
test.each([
  ['asleep, with room', 3, 0, null, 5, [undefined, undefined, undefined]],
  ['asleep, without room', 3, 0, null, 6, [undefined, 2, 6]],
  ['at work', 3, 0, 2 * HOUR, 6, [undefined, undefined, undefined]],
  ['its time over, but not yet ended', 3, 0, -9, 6, [undefined, undefined, undefined]],
  ['nearly all the time it may have', 3, 0, 22 * HOUR + 1, 1, [undefined, 3, undefined]],
  ['all its time', 3, 0, 24 * HOUR, 1, [undefined, 3, 7]],
  ['grown up, but for one step', 10, 23, null, 6, [undefined, 2, 6]],
  ['grown up and asleep, without room', 10, 24, null, 6, [4, 2, 6]],
  ['grown up with more than all its time', 10, 24, 24 * HOUR + 1, 1, [5, 3, 7]],
])('a soul %s', (_, level, count, end, others, [useless, question, time]) => {
  // An end of 0 means asleep. An end that has passed, such as NOW - 9, still counts as at work,
  // which is why that row gets no tip even with six others.
  data.SetInjectSoulInfoChange(SWORD, level, count, end === null ? 0 : NOW + end)
  // Starts at 1 because the sword has position 0. Six others fill all places, five leave one free.
  for (let position = 1; position <= others; position++) data.SetInjectSoulInfoChange(position, 0, 1, NOW + HOUR)
  expect([GetUselessTip(data, SWORD), GetInjectQuestion(data, SWORD), GetTimeTip(data, SWORD)]).toEqual([
    useless,
    question,
    time,
  ])
})

test('the first thing that is short decides what the player hears', () => {
  const price = injection.inject_soul[SWORD]![0]![3]
  // Holds exactly the price of each item, but one less of the item at `short`. With `short` equal
  // to the length of the price nothing is lacking.
  const held = (short: number) => (id: number) =>
    price.find(([item]) => item === id)![1] - Number(price[short]?.[0] === id)
  // The last entry of this price is the coins, which have tip 2; any other item gives 1.
  expect([0, price.length - 1, price.length].map(short => GetLackTip(data, SWORD, held(short)))).toEqual([
    1,
    2,
    undefined,
  ])
})

test.each([
  ['', 0],
  ['12', 12],
  ['-5', 0],
  ['2.9', 2],
  ['70000', 65_535],
  ['abc', null],
])('a typed count "%s" is %s', (text, count) => {
  // Fractions are cut before the range is applied: 2.9 becomes 2, -5 is raised to 0, and 70000 is
  // lowered to the largest 16-bit number.
  expect(ReadCount(text)).toBe(count)
})

test('the figure shows the chosen look, or that of the piece', () => {
  // Before SetAllInfo the look falls back to 0, while the list is null and not empty.
  expect([data.GetSelectAppearance(HELMET), ListLooks(data, HELMET)]).toEqual([0, null])
  const piece = new MiniEquipInfo()
  // The first of the ten words is the look of the piece, here 7.
  piece.SetItemAttribute(56_000, 1, [7, 0, 0, 0, 0, 0, 0, 0, 0, 0])
  const none = new MiniEquipInfo()
  // -1 stands for no choice, so only the shield has a chosen look. The first outfit below holds 3
  // everywhere: a 3 in the results would mean that the wrong outfit was read.
  const outfit = fill({ [SHIELD]: 12 }, -1)
  data.SetAllInfo({
    appearance_prefab_index: 1,
    treasure_equip: [none],
    equip_list: fill({ [SHIELD]: piece, [HELMET]: piece }, none),
    appearance_prefab: [fill({}, 3), outfit, outfit, outfit],
    appearance_active: fill({}, flags()),
    inject_soul_level: fill({}, 0),
    inject_soul_count: fill({}, 0),
    inject_soul_end_time: fill({}, 0),
  })
  // The sword has neither choice nor piece and gives 0. The shield's choice of 12 goes before its
  // piece's 7, and the helmet without a choice shows the 7.
  expect([SWORD, SHIELD, HELMET].map(position => data.GetSelectAppearance(position))).toEqual([0, 12, 7])
  expect([data.GetListEquipInfoClone(SWORD), data.GetTreasureEquipInfoClone()]).toEqual([null, null])
  // Only outfits 0 to 3 exist. With an index beyond them even the shield gives 0, though it wears
  // a piece with look 7.
  data.SetAppearancePrefabIndex(5)
  expect([data.GetSelectAppearance(SHIELD), data.IsNotShowAppearance(SWORD)]).toEqual([0, false])
})

test.each([
  ['a new look', SWORD, 5, 50, [true, 1, 1]],
  ['one that was there', SWORD, 1, 50, [false, 0, 0]],
  ['the first', SWORD, 0, 50, [true, 0, 0]],
  ['one too early for its player', SWORD, 5, 3, [true, 1, 0]],
  ['one that no figure shows', RING, 5, 50, [false, 0, 0]],
])('unlocking %s', (_, position, look, level, [is_new, dressings, notices]) => {
  vi.spyOn(MainRoleInfo.prototype, 'GetLevel').mockReturnValue(level)
  // Look 1 is there from the start, so unlocking it again must not mark it as new.
  Object.assign(data, { appearance_active: fill({}, flags(1)) })
  data.SetAppearanceActiveChange(position, look)
  expect(data.IsAppearanceActive(position, look)).toBe(true)
  expect(data.IsNewAppearanceActiveByPosType(position)).toBe(is_new)
  expect([redress.mock.calls.length, notice.mock.calls.length]).toEqual([dressings, notices])
  // With null in place of a look, the marks of the whole position go.
  data.SetAppearanceActiveNewActive(position, null, false)
  expect(data.IsNewAppearanceActiveByPosType(position)).toBe(false)
})

test('all looks of suits that the player owns strengthen together', () => {
  const active = fill({ [SWORD]: flags(FIRST_SUIT, FIRST_SUIT + 1), [RING]: flags(FIRST_SUIT) }, flags(3))
  Object.assign(data, { appearance_active: active })
  // Takes the attributes of each suit's first part, the only ones expected to count: neither the
  // ring's flag nor look 3 at the other positions adds anything.
  const [first, second] = looks.buy_appearance_info.map(([, parts]) => parts[0]![2])
  // Attack comes from both suits and is added up in one entry; the other two attributes stay
  // apart.
  expect(data.GetAllAppearanceAttrList()).toEqual([
    { attr_type: AttributeType.AT_ATTACK, attr_value: first![0]![1] + second![0]![1] },
    { attr_type: AttributeType.AT_ANTI_ATTACK, attr_value: first![1]![1] },
    { attr_type: AttributeType.AT_DOUBLE_ATTACK, attr_value: second![1]![1] },
  ])
})
