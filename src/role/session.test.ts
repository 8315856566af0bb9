/*
 * Runs the client's role, bag and money singletons against a real server started in the same
 * process, and checks that both sides agree. The setup connects, logs in as 'rich' and waits until
 * role and bag have arrived; the tests then change the role on the server and read the client, or
 * send a request and read both. All tests share this one session and must run in order: the first
 * expects the untouched account, which the second spends from and levels up.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { WebSocket } from 'ws'
import attributes from '../../assets/tables/minigame/config_attr_common'
import items from '../../generated/items'
import { type RunningServer, startServer } from '../../server/main'
import { bag as bagOf } from '../../server/rules/economy/bag'
import { give, takeAll } from '../../server/rules/economy/goods'
import { refreshAttributes } from '../../server/rules/hero/attributes'
import { rollPiece, worn } from '../../server/rules/hero/equipment'
import { experienceFor, gainExperience } from '../../server/rules/hero/level'
import { JsonConfigManager } from '../core/JsonConfigManager'
import { AttributeType, CAPACITY_ATTR_INDEX } from '../declarations/attributes'
import { MoneyID } from '../declarations/money'
import { PublicClass } from '../declarations/PublicClass'
import { clock } from '../engine'
import { GameNet } from '../net/GameNet'
import { PhpNet } from '../net/PhpNet'
import { registry } from '../registry'
import { LevelUpEffect } from '../ui/widgets/LevelUpEffect'
import { BagCtrl } from './BagCtrl'
import { MainRoleInfo } from './MainRoleInfo'
import { MoneyCtrl } from './MoneyCtrl'
import { ProtocalItem } from './ProtocalItem'
import { ProtocalRoleOperate } from './ProtocalRoleOperate'

const HOURGLASS = 3002
/** Holds a thousand. */
const COIN_PURSE = 2207
/**
 * Stands in for the config loader, by table name. Other names give undefined, so client code under
 * test that needs one more table needs an entry here.
 */
const tables: Record<string, unknown> = { config_items: items, 'minigame/config_attr_common': attributes }
/**
 * Attribute index and difference, as the client would announce them to the player.
 */
const changes: [number, number][] = []
/**
 * The new level comes first, then the old one.
 */
const rises: [number, number][] = []
/**
 * Filled by the reply to the login, and sent back when entering the game.
 */
const keys: string[] = []
const [role, bag, money] = [MainRoleInfo.GetInstance(), BagCtrl.GetInstance(), MoneyCtrl.GetInstance()]
const net = GameNet.GetInstance()
const messages = ProtocalRoleOperate.GetInstance()
let server: RunningServer

beforeAll(async () => {
  vi.stubGlobal('WebSocket', WebSocket)
  vi.spyOn(PhpNet, 'IsHttps').mockReturnValue(false)
  vi.spyOn(LevelUpEffect, 'Show').mockImplementation((...levels) => void rises.push(levels))
  vi.spyOn(JsonConfigManager.GetInstance(), 'GetJson').mockImplementation((name: string) => tables[name])
  // Takes the place of the on-screen messages: item and money notices are dropped, attribute
  // notices are kept for the second test.
  const quiet = {
    AppendItemChangeMsg() {},
    AppendValueChangeMsg() {},
    AppendAttrNoticeMsg: (...own: [number, number]) => changes.push(own),
  }
  // The three replacements come after the registry, as the last source wins in Object.assign.
  Object.assign(PublicClass, registry, {
    SysInfoCtrl: { GetInstance: () => quiet },
    SelectServerCtrl: { GetInstance: () => ({ EditServerInfo() {} }) },
    OfflineCtrl: { GetInstance: () => ({ OpenView() {} }) },
  })
  // The result isn't used: the call is there to have the instance made before the server sends
  // anything.
  ProtocalItem.GetInstance()
  server = await startServer({ log: () => {} })
  const { hostname, port } = new URL(server.url)
  net.SetLoginServerInfo('', port, hostname)
  net.AsyncConnectLoginServer(15_000)
  await vi.waitFor(() => expect(net.IsLoginServerConnect()).toBe(true))
  net.OnGameNewConnected()
  const id = server.game.role('rich')!.id
  // Registered before the login is sent, or the reply could come with nobody listening. The key is
  // the last of eleven fields, hence index 10.
  net.RegisterMsgOperate(7000, reply => keys.push(reply.ReadFMT('cchiiihhiIs32')[10]), keys)
  messages.Send(7050, 'hhs64', 1, 1, 'rich')
  messages.Send(7051, 's64s32s32Is32cchhhi', 'rich', '66', '66', 0, '', 0, 0, 0, 1, 1, id)
  // The next message carries the key, so it can't go out before the reply is here.
  await vi.waitFor(() => expect(keys).toHaveLength(1))
  messages.Send(9050, 's184s16iiihhis64Is32', '', '', 0, 0, 0, 1, 1, id, 'rich', 0, keys[0])
  messages.Send(1050)
  messages.Send(1458)
  // Both answers must be in before a test reads the singletons, as the first test doesn't wait for
  // anything.
  await vi.waitFor(() => expect([role.GetInfoFlag(), bag.GetUseCapacity() > 0]).toEqual([true, true]))
})
afterAll(() => server.close())

const rich = () => server.game.role('rich')!
/**
 * Strength worked out anew from the client's attributes, to hold against the figure that the role
 * reports.
 */
const computed = () => Math.floor(role.GetMainRoleAttrSecBase().GetAttrFightCapacity())

test('the rich account holds what the server says', () => {
  expect([role.GetLevel(), role.GetMainRoleNickName(), role.GetMainRoleMaxExp()]).toEqual([
    100,
    'Rich',
    experienceFor(100),
  ])
  expect(role.GetFightingCapacity()).toBeGreaterThan(10_000)
  expect(role.GetFightingCapacity()).toBe(computed())
  expect([money.GetGold(), money.GetCoin(), money.GetVoucher()]).toEqual([999_999, 88_888_888, 5000])
  const stacks = bagOf(rich()).slots
  // Compares order as well as content. The server's slots must have no gap, since an empty one
  // would throw here.
  expect(bag.GetItemList().map(({ item_id, num }) => [item_id, num])).toEqual(
    stacks.map(stack => [stack!.id, stack!.num]),
  )
})

test('goods, money and strength follow the server', async () => {
  // Taken as plain numbers before anything changes, for the differences at the end.
  const before = { capacity: role.GetFightingCapacity(), attack: role.GetMainRoleAttrSecBase().attack }
  // The account holds 999. Either line alone could be paid, but together they ask for 1000, so the
  // amounts of one item must be added up. A refusal takes nothing, or the next call would fail.
  expect(
    takeAll(rich(), [
      [HOURGLASS, 9],
      [HOURGLASS, 991],
    ]),
  ).toBe(false)
  expect(
    takeAll(rich(), [
      [HOURGLASS, 999],
      [MoneyID.Gold, 999],
    ]),
  ).toBe(true)
  // Coins end at 88,888,888 + 12 + 2 × 1000 = 88,890,900, as the purses are paid out as coins.
  // Gold was 999,999 and lost 999.
  give(rich(), [
    [HOURGLASS, 10_005],
    [MoneyID.Coin, 12],
    [COIN_PURSE, 2],
  ])
  // The piece is put straight into its slot, which recalculates nothing; the refresh after it
  // does.
  worn(rich()).pieces[0] = rollPiece(0, 100, 8)
  refreshAttributes(rich())
  // Enough for two levels at once, from 100 to 102, with 7 left over.
  gainExperience(rich(), experienceFor(100) + experienceFor(101) + 7)
  // Waits for the change made last. The checks below don't wait, so they rely on the earlier
  // changes having arrived by then.
  await vi.waitFor(() => expect([role.GetLevel(), role.GetMainRoleExp()]).toEqual([102, 7]))

  expect([HOURGLASS, MoneyID.Gold, MoneyID.Coin].map(id => bag.GetBagItemNumById(id))).toEqual([
    10_005, 999_000, 88_890_900,
  ])
  expect(rises).toEqual([
    [101, 100],
    [102, 101],
  ])
  expect(role.GetFightingCapacity()).toBe(computed())
  // Attribute notices are read only after the engine's clock has moved on.
  clock.step(500)
  const shown = new Map(changes)
  // A map keeps one entry per attribute, so equal sizes mean that none was announced twice: the
  // new piece and both levels come as one sum.
  expect(shown.size).toBe(changes.length)
  expect(shown.get(CAPACITY_ATTR_INDEX)).toBe(role.GetFightingCapacity() - before.capacity)
  expect(shown.get(AttributeType.AT_ATTACK)).toBe(role.GetMainRoleAttrSecBase().attack - before.attack)
})

test('names and heads change when the server agrees', async () => {
  messages.CSRoleChangeName(' 小刺猬\n')
  messages.CSRoleChangeName('Anna\u202e')
  messages.CSRoleChangeAvatar(7)
  messages.CSRoleChangeAvatar(2)
  // The avatar is asked for last, so once it is 2 the names before it have been dealt with. The
  // first name was trimmed, and the one with a direction mark was turned down.
  await vi.waitFor(() => expect(role.GetMainRoleAvatar()).toBe(2))
  expect([role.GetMainRoleNickName(), rich().name]).toEqual(['小刺猬', '小刺猬'])
})
