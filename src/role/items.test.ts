import { beforeEach, describe, expect, test, vi } from 'vitest'
import { EventSystem } from '../core/EventSystem'
import { JsonConfigManager } from '../core/JsonConfigManager'
import { LogUtil } from '../core/logs/LogUtil'
import { BagEventName, type GameEvents } from '../declarations/events'
import { Global } from '../declarations/Global'
import { ItemChangeType as Change, ItemType } from '../declarations/items'
import { SysInfoType } from '../declarations/messages'
import { MoneyType } from '../declarations/money'
import { PublicClass } from '../declarations/PublicClass'
import { clock, Handler } from '../engine'
import { FightPetData } from '../features/fight_pet/FightPetData'
import { PetCtrl } from '../features/hunting/PetCtrl'
import { ByteBuffer } from '../net/byte-buffer'
import { GameNet } from '../net/GameNet'
import { Protocal } from '../net/Protocal'
import { BagCtrl } from './BagCtrl'
import { ItemCommonInfo } from './ItemCommonInfo'
import { MiniEquipInfo } from './MiniEquipInfo'
import { MoneyCtrl } from './MoneyCtrl'
import { ProtocalItem } from './ProtocalItem'

const BREAD = 3001
const APPLE = 3002
const SWORD = 50_001
const tables: Record<string, object> = {
  config_items: {
    [BREAD]: { name: 'Bread', type: ItemType.Nologic, quality: 1, icon: 21 },
    [APPLE]: { name: 'Apple', type: ItemType.Nologic, quality: 2, icon: 'apple' },
  },
  config_equipment: {
    [SWORD]: { st: 0, qa: 3, lv: 10, sp_c: 1, icon: 0 },
    [BREAD]: { st: 1, qa: 0, lv: 1 },
  },
  'minigame/item/config_mini_equipment': { equip_pos_name: ['Sword'] },
  'minigame/pet/config_pet': { animal_room: { upgrade_speed_up_consume: [] } },
}
const words: unknown[][] = []
const note =
  (name: string) =>
  (...args: unknown[]) =>
    words.push([name, ...args])
const SysInfoCtrl = {
  AppendItemChangeMsg: (item: ItemCommonInfo, num: number, is_consume: boolean) =>
    words.push([is_consume ? 'used' : 'got', item.item_id, num]),
  AppendValueChangeMsg: note('money'),
  AppendMsg: note('text'),
}
const GetNewItemCtrl = { OpenView: note('window') }
const events: unknown[][] = []

const bag = BagCtrl.GetInstance()
const money = MoneyCtrl.GetInstance()
ProtocalItem.GetInstance()
EventSystem.GetInstance().Bind(
  BagEventName.CHANGE_WITH_PARAMS,
  new Handler(events, (_: string, [index, , item, id, change]: GameEvents[BagEventName.CHANGE_WITH_PARAMS]) =>
    events.push([index, item?.num, id, change]),
  ),
  events,
)

/** A message as the server writes it: format and values in turn. */
function receive(id: number, ...fields: (string | number[])[]): void {
  const message = new Protocal()
  message.WriteBegin(id)
  for (let i = 0; i < fields.length; i += 2) message.WriteFMT(fields[i] as string, fields[i + 1] as number[])
  const bytes = new ByteBuffer()
  message.WriteToByte(bytes)
  message.SetMsgData(bytes.bytes.slice())
  GameNet.GetInstance().OnRecvMsg(message)
}
const change = (kind: number, slot: number, id = 0, num = 0, bound = 0) =>
  id ? receive(1501, 'hhIhhIii', [kind, slot, id, num, bound, 0, 0, 0]) : receive(1501, 'hhI', [kind, slot, 0])

beforeEach(() => {
  vi.spyOn(JsonConfigManager.GetInstance(), 'GetJson').mockImplementation((name: string) => tables[name])
  vi.spyOn(LogUtil, 'Error').mockReturnValue()
  const controllers = { SysInfoCtrl, GetNewItemCtrl, BagCtrl, MoneyCtrl, MainNavigate: { UpdateMoney() {} } }
  const instances = Object.entries(controllers).map(([name, one]) => [
    name,
    'GetInstance' in one ? one : { GetInstance: () => one },
  ])
  const FightPetCtrl = { GetInstance: () => ({ GetData: () => new FightPetData() }) }
  Object.assign(PublicClass, Object.fromEntries(instances), { FightPetCtrl, PetCtrl })
  Global.IsRoleLoginComplete = true
  receive(1500, 'hhi', [150, 0, 0])
  money.ResetData()
  clock.step(1000)
  EventSystem.GetInstance().Update()
  words.length = events.length = 0
})

test('the first table that has an id tells of it', () => {
  expect(bag.GetItemNameById(BREAD)).toBe('Bread')
  expect(bag.GetItemConfig(BREAD)?.id).toBe(BREAD)
  expect(bag.GetItemIconById(BREAD)).toBe('res/icon/item/21.png')
  expect(bag.GetItemsConfig(SWORD)).toMatchObject({ subtype: 0, quality: 3, level: 10, sp_count: 1, name: 'Sword' })
  expect([bag.GetItemIcon36ById(9), bag.GetCommonItemInfoById(9), bag.GetItemConfig(0)]).toEqual([
    '',
    undefined,
    undefined,
  ])
  expect(vi.mocked(LogUtil.Error)).toHaveBeenCalledTimes(2)
})

test('a piece of equipment adds up', () => {
  const piece = new MiniEquipInfo()
  piece.SetItemAttribute(SWORD, 1, [5, 10, 20, 30, 40, 6, 7, 8, 9, 0])
  const { attack_speed, hp, attack, defense, double_attack, crit } = piece.GetEquipAttrSec()
  expect([attack_speed, hp, attack, defense, double_attack, crit]).toEqual([10, 20, 30, 40, 7, 0])
  expect(piece.GetIcon()).toBe('res/icon/equip/0/0.png')
  expect(piece.CloneCommonInfo(false).GetHP()).toBe(0)
})

describe('the bag ends as the server says', () => {
  type Step = Parameters<typeof change>
  test.each<[string, Step[], { bread: number; apple?: number; used: number }, unknown[]]>([
    ['more of the same', [[Change.CT_MoveIntoBag, 0, BREAD, 5]], { bread: 5, used: 1 }, [['got', BREAD, 2]]],
    [
      'another item in its place',
      [[Change.CT_MoveIntoBag, 0, APPLE, 4]],
      { bread: 0, apple: 4, used: 1 },
      [['got', APPLE, 4]],
    ],
    ['the stack becomes bound', [[Change.CT_MoveInsideBag, 0, BREAD, 3, 1]], { bread: 3, used: 1 }, []],
    ['a part is used', [[Change.CT_Use, 0, BREAD, 1]], { bread: 1, used: 1 }, [['used', BREAD, 2]]],
    ['used, but another item is left', [[Change.CT_Use, 0, APPLE, 9]], { bread: 0, apple: 9, used: 1 }, []],
    [
      'taken out, twice',
      [
        [Change.CT_MoveOutFromBag, 0],
        [Change.CT_MoveOutFromBag, 0],
      ],
      { bread: 0, used: 0 },
      [],
    ],
    ['new attributes and count', [[Change.CT_AttrChange, 0, BREAD, 8, 1]], { bread: 8, used: 1 }, []],
    ['attributes of nothing', [[Change.CT_AttrChange, 7, BREAD, 8]], { bread: 3, used: 1 }, []],
    [
      'its use is assumed, then settled',
      [
        [Change.CT_AssumeUse, 0],
        [Change.CT_USE_CONSUME, 0],
      ],
      { bread: 0, used: 0 },
      [['used', BREAD, 3]],
    ],
    [
      'less is used than was assumed',
      [
        [Change.CT_AssumeUse, 0],
        [Change.CT_USE_CONSUME, 0, BREAD, 2],
      ],
      { bread: 2, used: 1 },
      [['used', BREAD, 1]],
    ],
    [
      'a piece is used up where another has left',
      [
        [Change.CT_MoveIntoBag_Not_Fly_Word, 1, SWORD, 1],
        [Change.CT_MoveOutFromBag, 1],
        [Change.CT_MoveIntoBag_Not_Fly_Word, 1, SWORD, 1],
        [Change.CT_USE_CONSUME, 1],
      ],
      { bread: 3, used: 1 },
      [],
    ],
    [
      'what was in a gift takes its place before the use is settled',
      [
        [Change.CT_AssumeUse, 0],
        [Change.CT_MoveIntoBag_Not_Fly_Word, 0, APPLE, 2],
        [Change.CT_USE_CONSUME, 0],
      ],
      { bread: 0, apple: 2, used: 1 },
      [['used', BREAD, 3]],
    ],
    [
      'a use that was given back, then one that was not',
      [
        [Change.CT_AssumeUse, 0],
        [Change.CT_RetToBag, 0, BREAD, 3],
        [Change.CT_USE_CONSUME, 0],
      ],
      { bread: 0, used: 0 },
      [['used', BREAD, 3]],
    ],
    [
      'a settled use that nobody assumed',
      [[Change.CT_USE_CONSUME, 0, BREAD, 2]],
      { bread: 2, used: 1 },
      [['used', BREAD, 1]],
    ],
    [
      'other storages and kinds',
      [
        [Change.CT_MoveIntoBag, 450, BREAD, 5],
        [77, 0, BREAD, 5],
      ],
      { bread: 3, used: 1 },
      [],
    ],
  ])('%s', (_, steps, { bread, apple = 0, used }, shown) => {
    change(Change.CT_MoveIntoBag_Not_Fly_Word, 0, BREAD, 3)
    for (const step of steps) change(...step)
    expect([bag.GetBagItemNumById(BREAD), bag.GetBagItemNumById(APPLE), bag.GetUseCapacity()]).toEqual([
      bread,
      apple,
      used,
    ])
    expect(words).toEqual(shown)
  })

  test('each change is announced with the item that it was about', () => {
    change(Change.CT_MoveIntoBag, 2, BREAD, 3)
    change(Change.CT_AssumeUse, 2)
    change(Change.CT_USE_CONSUME, 2)
    EventSystem.GetInstance().Update()
    expect(events).toEqual([
      [2, 3, BREAD, Change.CT_MoveIntoBag],
      [2, undefined, BREAD, Change.CT_USE_CONSUME],
    ])
  })
})

test('owned counts and the stack to use', () => {
  for (const [slot, num] of [5, 3, 3].entries()) change(Change.CT_MoveInsideBag, slot, BREAD, num)
  money.SetMoney(70, 0, 80, 0, 0, '', false)
  expect(bag.GetItemInfoById(BREAD)).toBe(bag.GetItemList()[1])
  expect(ItemCommonInfo.TryGetItemInfo(BREAD, true).num).toBe(11)
  expect([2003, 2012, 2045, 2131].map(id => ItemCommonInfo.TryGetItemInfo(id).num)).toEqual([70, 80, 0, 0])
  expect([2003, 2131, BREAD, null].map(id => bag.GetBagItemNumById(id))).toEqual([70, 0, 11, 0])
})

test('damaged lists end with the message', () => {
  const item = [4, BREAD, 6, 0, 0]
  receive(1500, 'hhi', [150, 0, 0x7fffffff], 'hHhhl', item, 'i', [0x7fffffff], 'ii', [1, 2])
  expect([bag.GetBagItemNumById(BREAD), bag.GetMaxCapacity()]).toEqual([6, 150])
  receive(1500, 'hhi', [150, 0, 2], 'hHhhl', item, 'i', [23], 'i'.repeat(23), Array(23).fill(7), 'i', [-1], 'hHhhlii', [
    5,
    APPLE,
    2,
    0,
    0,
    0,
    0,
  ])
  expect([bag.GetBagItemNumById(APPLE), bag.GetItemInfoById(BREAD)!.item_attri.item_attri_list32]).toEqual([
    2,
    Array(21).fill(7),
  ])
  receive(1539, 'iHhHhHhHh', [0x7fffffff, BREAD, 32_767, BREAD, 3, BREAD, 2, APPLE, 1])
  receive(1539, 'i', [0])
  expect(words).toEqual([
    [
      'window',
      [
        [BREAD, 32_770],
        [BREAD, 2],
        [APPLE, 1],
      ],
    ],
  ])
})

test('a shortage that only the server sees is told without a number', () => {
  tables.config_words = { 1: 'You need {p1} more shells' }
  receive(2003)
  expect(words).toEqual([['text', SysInfoType.NORMAL, 'You need more shells']])
})

test('money that comes in a moment makes one message a kind and reason', () => {
  const { Gold, Coin } = MoneyType
  money.SetMoney(500, 0, 10, 0, 0, 'login', true)
  for (const coin of [20, 40, 70]) money.SetMoney(500, 0, coin, 0, 0, 'Sale', true)
  expect(words).toEqual([])
  money.SetMoney(600, 0, 70, 0, 0, 'Gift', true)
  money.SetMoney(600, 0, 60, 0, 0, 'Gift', true)
  clock.step(300)
  clock.step(300)
  expect(words).toEqual([
    ['money', Coin, 60, 'Sale', true],
    ['money', Gold, 100, 'Gift', true],
    ['money', Coin, -10, 'Gift', true],
  ])
  expect([money.CheckGold(600), money.CheckGold(601, true), words.length]).toEqual([true, false, 3])
  expect([money.GetMoneyBuyTypeByItemID(2012), money.GetMoneyBuyTypeByItemID(2537)]).toEqual([Coin, undefined])
})
