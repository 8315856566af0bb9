/*
 * Checks which icons are open, what a tap on one opens, and which ways to more strength are
 * offered at a level. The tests run the real registry classes over small tables, with level, day
 * and channel under their control. Two arrays collect the outcome: `told` takes the messages that
 * a player would read and `opened` takes the views, in order. The setup before each test empties
 * both and puts the spies back.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import icons from '../../../assets/tables/config_icons'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { SoundManager } from '../../core/SoundManager'
import { TimeUtil } from '../../core/TimeUtil'
import { BeStrongerType } from '../../declarations/BeStrongerType'
import { type IconConfig, IconOpenType } from '../../declarations/IconConfig'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { GameUtil } from '../../platform/GameUtil'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { registry } from '../../registry'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { UICreater } from '../../ui/base/UICreater'
import { BeStrongerLink } from './BeStrongerLink'
import { IconManagerData } from './IconManagerData'
import { IconOpenFunc } from './IconOpenFunc'

/**
 * The level rows below hold for their level and upwards until the next row begins, so 59 still
 * falls under the row of 30.
 */
const { BST_BOX, BST_Adventure, BST_MOUNT, BST_PK } = BeStrongerType
const tables: Record<string, unknown> = {
  // Its groups may have their numbers as keys.
  config_icons: { ...icons, Icons: { ...icons.Icons }, IconsTips: { 1: 'from day {p0}' } },
  'minigame/battle/config_be_stronger': {
    be_stronger_info: [
      [2, [BST_BOX]],
      [30, [BST_BOX, BST_Adventure]],
      [60, [BST_MOUNT]],
    ],
  },
}
/**
 * The stubs keep hold of these two arrays, so they are emptied in place and never replaced.
 */
const told: string[] = []
const opened: string[] = []
let level = 200

// Later sources win in `Object.assign`, so the two stubs must come after the registry to take the
// place of its own controllers.
Object.assign(PublicClass, registry, {
  SysInfoCtrl: { GetInstance: () => ({ AppendMsg: (_kind: number, text: string) => told.push(text) }) },
  FunctionRemindCtrl: { GetInstance: () => ({ CheckRemindForce() {} }) },
})

// `restoreAllMocks` takes the spies away after each test, so they are set again here.
beforeEach(() => {
  vi.spyOn(JsonConfigManager.GetInstance(), 'GetJson').mockImplementation((name: string) => tables[name])
  // Reads `level` at the time of the call, which lets a test change it halfway through.
  vi.spyOn(MainRoleInfo.GetInstance(), 'GetLevel').mockImplementation(() => level)
  vi.spyOn(MainRoleInfo.GetInstance(), 'GetMainRoleLevel').mockImplementation(() => level)
  // Day 3 is what the opening and closing days in the cases below are measured against; both ends
  // count as open.
  vi.spyOn(TimeUtil, 'GetKaifuShowDay').mockReturnValue(3)
  vi.spyOn(SoundManager.GetInstance(), 'PlayUISound').mockReturnValue()
  vi.spyOn(UICreater, 'CreateView').mockImplementation(key => ({ OpenView: () => opened.push(key!) }) as never)
  vi.spyOn(UICreater, 'CloseOtherView').mockImplementation(() => void opened.push('closed others'))
  told.length = opened.length = 0
  level = 200
})
afterEach(() => vi.restoreAllMocks())

test('every feature has its entry', () => {
  const types = Object.values(IconType).filter(type => typeof type === 'number')
  // Leaves out the first and the last number of the enum, which need no entry.
  for (const type of types.slice(1, -1)) {
    const entry = IconManagerData.GetInstance().GetIconConfig(type)
    // The type stands in both pairs so that a failure names the icon without an entry.
    expect([type, entry?.id]).toEqual([type, type])
  }
  expect([IconOpenFunc.OpenByIconType(IconType.Adventure), opened]).toEqual([true, ['chance_main_page_view']])
})

test.each<[string, Partial<IconConfig>, boolean, string?]>([
  ['without limits', {}, true],
  ['on its last day', { e_open_day: 3 }, true],
  ['after it', { e_open_day: 2 }, false],
  ['on its first day', { s_open_day: 3, e_open_day: 9 }, true],
  ['before it', { s_open_day: 4 }, false, 'from day 4'],
  ['on its channel', { ditch_id: [5, 8] }, true],
  ['on another', { ditch_id: [5] }, false],
  ['under review', { id: IconType.WarOrder }, false],
  ['with a test that nobody has', { open_type: IconOpenType.Custom }, false],
])('an icon %s', (_case, fields, is_open, tip) => {
  const data = IconManagerData.GetInstance()
  vi.spyOn(PlatformAdapter, 'GetDitchId').mockReturnValue(8)
  // Holds for every case, yet only the one with the id of WarOrder is closed by it.
  vi.spyOn(GameUtil, 'IsIosShenhefu').mockReturnValue(true)
  // The fields of a case come last and override these defaults. Level 99 is passed by the player's
  // 200, so only the field under test can close the icon.
  vi.spyOn(data, 'GetIconConfig').mockReturnValue({
    id: IconType.Pet,
    open_type: IconOpenType.Level,
    level: 99,
    ...fields,
  })
  expect(data.IsOpen(IconType.Pet, true)).toBe(is_open)
  expect(told).toEqual(tip ? [tip] : [])
})

test('ways to more strength: by level, past the gate, and away from all other screens', () => {
  const at = (own_level: number) => {
    level = own_level
    return BeStrongerLink.GetBeStrongerIconList()
  }
  expect([at(1), at(2), at(59), at(60)]).toEqual([undefined, [BST_BOX], [BST_BOX, BST_Adventure], [BST_MOUNT]])

  level = 2
  // At level 2 this way is still closed: one message and no view. `splice(0)` also empties `told`,
  // so the last line can expect that the two open ways add none.
  BeStrongerLink.OnClickBeStrongerIcon(BST_PK)
  expect([told.splice(0).length, opened]).toEqual([1, []])
  BeStrongerLink.OnClickBeStrongerIcon(BST_Adventure)
  BeStrongerLink.OnClickBeStrongerIcon(BST_BOX)
  expect([told, opened]).toEqual([[], ['closed others', 'chance_main_page_view', 'closed others']])
})
