import { beforeEach, expect, test, vi } from 'vitest'
import attributes from '../../../assets/tables/minigame/config_attr_common'
import type { Role } from '../../../server/role'
import { capacityOf } from '../../../server/rules/hero/attributes'
import { companyOf } from '../../../server/rules/hero/company'
import { worn } from '../../../server/rules/hero/equipment'
import { totems } from '../../../server/rules/hero/totems'
import { wingGains } from '../../../server/rules/hero/wings'
import { fashionOf } from '../../../server/rules/manor/farm'
import { mountGains } from '../../../server/rules/mounts/stable'
import { attributesOfPet, fighterOf } from '../../../server/rules/pets/den'
import { botsOf } from '../../../server/rules/social/bots'
import { inLocalNames } from '../../../server/rules/social/local-names'
import { starGains } from '../../../server/rules/stars/sky'
import { game, play } from '../../../server/test-play'
import { PLATFORM, SERVER } from '../../../server/world'
import { TimeUtil } from '../../core/TimeUtil'
import { RoleInfoFunctionType as Type } from '../../declarations/features/inspection'
import { assign } from '../../engine'
import { RoleId } from '../../net/RoleId'
import { AttributeSecond } from '../../role/AttributeSecond'
import { SumAttrs } from '../../role/attr_sums'
import { useScreens } from '../../ui/test-screens'
import { useLine } from '../test-line'
import { CheckInfoCtrl } from './CheckInfoCtrl'
import { InspectionDialog } from './InspectionDialog'
import { ProtocalCheckInfo } from './ProtocalCheckInfo'
import type { CheckRoleInfo, FighterInfo, GainsInfo, TotemsInfo } from './records'
import { Compare, GroupTotems, ListAttrs, ListGains, SEPARATOR } from './summaries'

const one = (fake: object) => ({ GetInstance: () => fake })
const [AppendMsg, OpenOtherManorFarmView] = [vi.fn(), vi.fn()]
useScreens({
  tables: { 'minigame/config_attr_common': attributes },
  classes: { SysInfoCtrl: one({ AppendMsg }), ManorCtrl: one({ OpenOtherManorFarmView }) },
})
const line = useLine()
const ctrl = CheckInfoCtrl.GetInstance()
ProtocalCheckInfo.GetInstance()

let [time, shown] = [0, [] as unknown[]]
let me: Role
let strong: Role
let weak: Role
const IdOf = ({ server, id }: Pick<Role, 'server' | 'id'>) =>
  assign(new RoleId(), { platform_id: PLATFORM, server_id: server, role_id: id })

beforeEach(() => {
  ;[time, shown] = [1000, []]
  vi.spyOn(TimeUtil, 'ServerTime').mockImplementation(() => time)
  vi.spyOn(InspectionDialog.prototype, 'Show').mockImplementation(subject => void shown.push(subject))
  const bots = botsOf(game, SERVER).toSorted((a, b) => a.level - b.level)
  ;[me, weak, strong] = [play('ann').role, bots[0]!, bots.at(-1)!]
  line.connect(me)
  ctrl.ResetData()
})

function look<Shown = CheckRoleInfo>(role: Role, type?: Type) {
  if (type === undefined) ctrl.CheckRoleInfoReq(IdOf(role))
  else ctrl.CheckRoleFunctionInfoReq(IdOf(role), type)
  line.deliver()
  return shown.at(-1) as Shown
}

test("a card and its details show the player's real belongings", () => {
  const { looks } = companyOf(strong)
  const card = look(strong)
  const role_name = inLocalNames(me, strong.name)
  expect(card).toMatchObject({ role_name, level: strong.level, wing_id: looks.wing, pet_id: looks.pet })
  expect(card).toMatchObject({ mount_id: looks.mount, mount_level: looks.mountLevel, totems_id: looks.totem })
  expect(Math.floor(card.attr_sec_base.GetAttrFightCapacity())).toBe(capacityOf(strong))
  expect(card.equip_list.map(piece => piece.item_id)).toEqual(worn(strong).pieces.map(piece => piece!.id))

  const gains = [
    [Type.RIFT_MOUNT, mountGains],
    [Type.RIFT_WING, wingGains],
    [Type.RIFT_STAR_STONE, starGains],
  ] as const
  for (const [type, gainsOf] of gains) {
    const { attr_sec, attr_per } = look<GainsInfo>(strong, type)
    expect(SumAttrs(ListGains(attr_sec, attr_per))).toEqual(SumAttrs(gainsOf(strong)))
  }
  expect(look<TotemsInfo>(strong, Type.RIFT_TOTEMS).totems_level_list).toEqual(totems(strong).levels)
  const values = ListAttrs(look<FighterInfo>(strong, Type.RIFT_PET).pet_attr).map(([, value]) => value)
  expect(values).toEqual(attributesOfPet(strong, fighterOf(strong)!))
  look(strong, Type.RIFT_MANOR_FARM)
  expect(OpenOtherManorFarmView.mock.lastCall![0].fashion_value).toBe(fashionOf(strong))
})

test("a beginner's card has no features and keeps the account's name to itself", () => {
  const none = { hunting_room_level: -1, star_stone_map_id: -1, totems_id: -1, wing_id: -1, mount_id: 0, pet_id: 0 }
  expect(look(play('secret').role)).toMatchObject({ role_name: '', ...none })
})

test('only the answer that was asked for last opens, and answers are reused for ten seconds', () => {
  for (const role of [weak, weak, strong]) ctrl.CheckRoleInfoReq(IdOf(role))
  line.deliver()
  expect([line.sent.length, shown]).toMatchObject([2, [{ level: strong.level }]])
  time += 9
  expect([look(weak).level, line.sent.length]).toEqual([weak.level, 2])
  time += 1
  look(weak)
  expect(line.sent.length).toBe(3)
})

test('an answer that comes after the card has closed opens nothing', () => {
  ctrl.CheckRoleFunctionInfoReq(IdOf(strong), Type.RIFT_TOTEMS)
  ctrl.GetData().ResetCheckInfo()
  line.deliver()
  expect(shown).toEqual([])
  expect(look(strong).level).toBe(strong.level)
})

test('a card that stays open through a reconnect still tells whose features it opens', () => {
  const card = look(strong)
  ctrl.ResetData(false)
  expect(look<FighterInfo>(strong, Type.RIFT_PET)).toMatchObject({ card })
})

test('the own role and robots are not asked for, and the server knows no strangers', () => {
  look(me)
  ctrl.CheckRoleInfoReq(IdOf({ server: -1, id: 7 }))
  expect([line.sent, AppendMsg.mock.calls.length]).toEqual([[], 1])
  expect(play('bob').send(9350, 'hhihh', PLATFORM, SERVER, 999_999, -1, 0).refusal).toBe(24101)
})

test('the comparison sets base and special attributes apart', () => {
  const rows = Compare(new AttributeSecond(), new AttributeSecond())
  expect([rows.length, [...rows.keys()].filter(i => rows[i]!.attr_id === SEPARATOR)]).toEqual([29, [4, 11]])
})

test('totems count by quality, and one that sleeps keeps its group from acting', () => {
  expect(GroupTotems([4, 3, 0, 5, 9], id => [5, 2, 5, 2][id])).toEqual([
    { quality: 2, level: 8, is_active: true },
    { quality: 5, level: 4, is_active: false },
  ])
})
