import { beforeAll, expect, test, vi } from 'vitest'
import type { WebSocket } from 'ws'
import { Words } from '../../assets/kit/recipe'
import equipment from '../../assets/tables/config_equipment'
import table from '../../assets/tables/minigame/box/config_box'
import items from '../../generated/items'
import openBoxesFeature from '../../server/features/road/box'
import { Game } from '../../server/game'
import { Line } from '../../server/line'
import { seeded } from '../../server/random'
import type { Role } from '../../server/role'
import { wallet } from '../../server/rules/economy/wallet'
import { boxes, boxesFor } from '../../server/rules/hero/boxes'
import { worn } from '../../server/rules/hero/equipment'
import { experienceFor, experienceOf } from '../../server/rules/hero/level'
import { JsonConfigManager } from '../core/JsonConfigManager'
import { PublicClass } from '../declarations/PublicClass'
import { assign, clock, loader } from '../engine'
import { Protocal } from '../net/Protocal'
import { registry } from '../registry'
import type { MiniEquipInfo } from '../role/MiniEquipInfo'
import { UICreater } from '../ui/base/UICreater'
import { EnumAutoSetting as Setting } from './AutoOpening'
import { ProtocalEquipment } from './ProtocalEquipment'

const FRAME = 20
const SHOW_MS = 300

const inChinese = (data: unknown) =>
  JSON.parse(JSON.stringify(data, (_, value) => (value instanceof Words ? value.zh : value)))
const tables: Record<string, unknown> = {
  'minigame/box/config_box': inChinese(table),
  config_equipment: inChinese(equipment),
  config_items: inChinese(items),
}

const game = new Game(() => {}, 0)
const inbox: Uint8Array[] = []
let role: Role
let controller: ReturnType<typeof registry.Box.GetInstance>
let server: ProtocalEquipment

let isWanted: (drop: MiniEquipInfo) => boolean
/** Of each drop: whether the player looks for it, and whether the run stopped for it. */
const wishes: boolean[] = []
const stops: boolean[] = []
const dialog = vi.fn()

/** The main screen shows each new drop for a moment and then hands it over. */
const hub = {
  shown: false,
  IsMainUIOpened: () => true,
  UpdateTreasureStatus(): void {
    const drop = hub.Drop()
    const is_new = drop && !hub.shown
    hub.shown = !!drop
    clock.once(is_new ? SHOW_MS : 0, hub, hub.HandOver, !!is_new)
  },
  HandOver(is_new: boolean): void {
    const drop = hub.Drop()
    const asked = dialog.mock.calls.length
    if (drop && is_new) wishes.push(isWanted(drop))
    controller.SetNewEquip(0, drop)
    if (drop && is_new) stops.push(dialog.mock.calls.length > asked)
  },
  Drop: () => registry.MiniEquipmentCtrl.GetInstance().GetData().GetTreasureEquipInfoClone(),
}

/** Wears every other kept piece and sells what it replaces. */
const player = {
  wears: false,
  Decide(): void {
    const is_fresh = stops.length > player.seen
    player.seen = stops.length
    player.wears = is_fresh && !player.wears
    if (player.wears) controller.HandlePutOnEquipment(0)
    else controller.HandleSaleEquipment(0)
  },
  seen: 0,
}

function frame(): void {
  for (const bytes of inbox.splice(0)) {
    const message = new Protocal()
    message.SetMsgData(bytes)
    registry.GameNet.GetInstance().OnRecvMsg(message)
  }
  clock.step(FRAME)
}

beforeAll(() => {
  const screen = new Proxy(hub, { get: (own, name) => Reflect.get(own, name) ?? (() => {}) })
  Object.assign(PublicClass, registry, { MainNavigate: { GetInstance: () => screen } })
  vi.spyOn(Math, 'random').mockImplementation(seeded(1))
  vi.spyOn(loader, 'load').mockImplementation(() => {})
  vi.spyOn(JsonConfigManager.GetInstance(), 'GetJson').mockImplementation(name => tables[name])
  vi.spyOn(UICreater, 'CreateLocalView').mockReturnValue({ OpenView() {} } as never)
  vi.spyOn(registry.GameNet.GetInstance(), 'Send').mockImplementation(sent => {
    const message = new Protocal()
    message.SetMsgData(sent.byte.bytes.slice())
    game.messages.get(message.msg_type)!(role.line!, message)
  })
  controller = registry.Box.GetInstance()
  vi.spyOn(controller, 'OpenBoxEquipDialog').mockImplementation(() => {
    dialog()
    clock.once(FRAME, player, player.Decide)
  })
  server = ProtocalEquipment.GetInstance()
  openBoxesFeature(game)
  role = game.createRole('opener', 'opener')
  role.line = new Line({ send: (bytes: Uint8Array) => inbox.push(bytes) } as unknown as WebSocket)
  role.line.role = role
  assign(boxes(role), { count: 1200, level: 25 })
  game.enter(role)
  frame()
})

const wornFor = (drop: MiniEquipInfo) =>
  registry.MiniEquipmentCtrl.GetInstance().GetData().GetListEquipInfoClone(drop.GetPosType())
const betterValues = (drop: MiniEquipInfo) => {
  const own = wornFor(drop)
  if (!own) return 4
  const pairs = [1, 2, 3, 4].map(word => [drop.item_attri.attr_list[word]!, own.item_attri.attr_list[word]!] as const)
  return pairs.filter(([now, before]) => now > before).length
}

test.each<[string, Partial<Record<Setting, number>>, (drop: MiniEquipInfo) => boolean]>([
  [
    'quality and better values',
    { [Setting.Condition0]: 1, [Setting.Condition11]: 3 },
    drop => drop.GetQuality() >= 2 && betterValues(drop) >= 3,
  ],
  [
    'either group of special attributes',
    { [Setting.Condition1]: 1, [Setting.Condition2]: 5, [Setting.Condition4]: 1, [Setting.Condition6]: 2 },
    drop => drop.GetQuality() >= 1 && (drop.GetSPAttr1()[0] === 8 || drop.GetSPAttr2()[0] === 11),
  ],
  [
    'the best qualities whatever else is asked',
    { [Setting.Condition0]: 7, [Setting.Condition7]: 1 },
    drop => drop.GetQuality() >= 6,
  ],
  ['three boxes at once', { [Setting.Condition0]: 4, [Setting.Condition8]: 2 }, drop => drop.GetQuality() >= 5],
])('boxes open by themselves and stop for %s', (_, settings, wanted) => {
  isWanted = wanted
  for (let slot = 0; slot < 12; slot++) server.CSSetOpenSetting(slot, settings[slot as Setting] ?? 0)
  frame()
  wishes.length = stops.length = player.seen = 0
  const state = boxes(role)
  const enough = state.books.opened + 250
  controller.StartAutoOpenBox()
  const goesOn = () => state.books.opened < enough || state.held
  for (let frames = 0; goesOn() && frames < 50_000; frames++) frame()
  controller.CancelAutoOpen()
  expect(goesOn()).toBeFalsy()
  expect(stops).toEqual(wishes)
  expect(wishes).toContain(false)
  expect(wishes).toContain(true)
})

test('after a thousand boxes every piece, coin and point of experience is in the books', () => {
  const { books, held, aside, count } = boxes(role)
  const pieces = worn(role).pieces.filter(Boolean).length + aside.length + (held ? 1 : 0)
  expect(books.opened).toBe(books.sold + pieces)
  const levels = Array.from({ length: role.level - 1 }, (_, place) => place + 1)
  const gifts = levels.map(level => boxesFor(level + 1))
  expect(count + books.opened).toBe(gifts.reduce((sum, num) => sum + num, 1200))
  expect(wallet(role).coin).toBe(1000 + books.coin)
  expect(levels.map(experienceFor).reduce((sum, exp) => sum + exp, experienceOf(role))).toBe(books.exp)
})

test('a run ends when the boxes are used up, and when no more tickets fit', () => {
  isWanted = () => false
  boxes(role).count = 4
  server.CSSetOpenSetting(Setting.Condition0, 7)
  server.CSSetOpenSetting(Setting.Condition8, 2)
  game.enter(role)
  frame()
  controller.StartAutoOpenBox()
  expect(controller.IsAutoOpen()).toBe(true)
  for (let frames = 0; frames < 200; frames++) frame()
  expect([controller.IsAutoOpen(), boxes(role).count, boxes(role).held]).toEqual([false, 1, null])

  boxes(role).count = 50
  server.CSSetOpenSetting(Setting.Condition9, 1)
  game.enter(role)
  frame()
  controller.StartAutoOpenBox()
  vi.spyOn(controller, 'GetChallengeCouponNum').mockReturnValue(controller.GetCouponMaxOwnNum())
  for (let frames = 0; frames < 200; frames++) frame()
  expect([controller.IsAutoOpen(), boxes(role).count]).toEqual([false, 47])
})
