/*
 * Runs the message layers and the server's announcements on a stepped clock and reads the results
 * off the stage. The tables come from the real assets in Chinese, with a few entries added, and
 * text is measured at ten units a letter, so that places and times can be worked out by hand. One
 * controller serves all tests; beforeEach empties it and gives the shown lines time to leave.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import own_words from '../../../../assets/defaults/config_words'
import { Words } from '../../../../assets/kit/recipe'
import config_color from '../../../../assets/tables/preload/config_color'
import config_sysinfo from '../../../../assets/tables/preload/config_sysinfo'
import config_errorcode from '../../../../generated/errorcodes'
import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { PlayerRichText } from '../../../core/text/TextMarkup'
import { SYS_MSG_TYPE, SysInfoType } from '../../../declarations/messages'
import { PublicClass } from '../../../declarations/PublicClass'
import { clock, loader, measureWith, RichText, stage, type UiNode } from '../../../engine'
import { GameNet } from '../../../net/GameNet'
import { Protocal } from '../../../net/Protocal'
import type { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { GameUIManager } from '../../base/GameUIManager'
import { ProtocalSystem } from './ProtocalSystem'
import { SysInfoCtrl } from './SysInfoCtrl'

/**
 * Swaps each multilingual entry for its Chinese text on the way through JSON, which also leaves
 * the imported tables untouched.
 */
const chinese = (table: object) =>
  JSON.parse(JSON.stringify(table, (_, value) => (value instanceof Words ? value.zh : value)))
const tables: Record<string, object> = {
  ...{ config_color: chinese(config_color), config_sysinfo: chinese(config_sysinfo) },
  config_errorcode: chinese({
    ...config_errorcode,
    9: { error_content: '{p0}', sysinfo_type: SysInfoType.ATTR_NOTICE },
  }),
  config_words: chinese(own_words),
  config_common: { time_default_format: { 13: '%H:%M:%S' } },
  'minigame/config_attr_common': { attr_name: { 2: '攻击', 3: 'Damage taken from critical hits' } },
}
const tables_of = JsonConfigManager.GetInstance()
vi.spyOn(tables_of, 'GetJson').mockImplementation((name: string) => tables[name])
vi.spyOn(tables_of, 'GetPreLoadConfigJson').mockImplementation((name: string) => tables[name])
// The code under test finds these two through PublicClass, so they have to be put there by hand.
Object.assign(PublicClass, { GameUIManager, SysInfoCtrl })
vi.spyOn(loader, 'load').mockImplementation(() => {})
// Makes widths predictable: "one" is 30 wide whatever fonts there are.
measureWith(text => text.length * 10)
afterAll(() => measureWith(null))

const info = SysInfoCtrl.GetInstance()
/**
 * Collects the texts in order of the tree, with their tags cut out.
 */
const textsBelow = (node: UiNode): string[] =>
  node instanceof RichText ? [node.markup.replace(/<[^>]*>/g, '')] : node.children.flatMap(textsBelow)
const shown = (root: string) => textsBelow(stage.find(root)!)
const linesOf = (root: string) => stage.find(root)!.children
const run = (ms: number) => {
  // Small steps, because the end of one movement starts the next; one big step would not show the
  // stages between.
  for (let spent = 0; spent < ms; spent += 10) clock.step(10)
}

beforeEach(() => {
  info.ResetData()
  info.CloseWorldNotice()
  // Resetting forgets only what waits, so lines already shown need this time to fade.
  run(5000)
})

test('toasts come in batches of five, rise to their places and make room for the next batch', () => {
  for (const text of ['1', '2', '3', '4', '5', '6']) info.AppendMsg(SysInfoType.NORMAL, text)
  run(500)
  expect(shown('SysInfoNormalObj')).toEqual(['1', '2', '3', '4', '5'])
  // The places are 57 apart, counted from 400: the fifth rests at 400 + 4 * 57 = 628.
  expect(linesOf('SysInfoNormalObj').map(line => line.y)).toEqual([400, 457, 514, 571, 628])
  run(1450)
  // Each further line comes and stays a little longer, so the fifth is the last to go. The sixth
  // waits until then, although there is room before.
  expect(shown('SysInfoNormalObj')).toEqual(['5'])
  run(300)
  expect(shown('SysInfoNormalObj')).toEqual(['6'])
  expect(linesOf('SysInfoNormalObj')[0]).toMatchObject({ y: 400, alpha: 1 })
})

test('of many refusals ten wait, gains are all told, a reset forgets what waits', () => {
  // No time passes in this loop, so nothing is taken off the list and the last two of the twelve
  // are dropped.
  for (let i = 0; i < 12; i++) info.AppendMsg(i % 2 ? SysInfoType.WARNING : SysInfoType.NORMAL, `no ${i}`)
  info.AppendValueChangeMsg(2, 100, 'ShopUse')
  // Eleven wait by now, ten refusals and the gain, so this one finds no room.
  info.AppendMsg(SysInfoType.NORMAL, 'dropped')
  run(4500)
  // Two batches of five have gone by, and the gain is alone in the third.
  expect(shown('SysInfoNormalObj')).toEqual(['商店消费100金币'])
  info.AppendMsg(SysInfoType.NORMAL, 'forgotten')
  // Comes before any step of the clock, so the text is still waiting and never gets shown.
  info.ResetData()
  run(5000)
  expect(shown('SysInfoNormalObj')).toEqual([])
})

const item = { GetItemConfig: () => ({ name: '木剑', quality: 3 }) } as ItemCommonInfo

// Each row appends one message and lists the toasts it should lead to; an empty list means that it
// is filtered out. The rows about waiting cover the border between units: 60 stays in seconds and
// 90 rounds up to 2 minutes.
test.each<[string, () => void, string[]]>([
  ['an item', () => info.AppendItemChangeMsg(item, 3, false), ['获得木剑×3']],
  ['an item for an unknown reason', () => info.AppendItemChangeMsg(item, 1, false, 'what'), ['木剑×1']],
  ['a lost item', () => info.AppendItemChangeMsg(item, 3, true), []],
  ['no item', () => info.AppendItemChangeMsg(null, 3, false), []],
  ['money for an unknown reason', () => info.AppendValueChangeMsg(2, 7, 'what'), ['获得7金币']],
  ['spent money', () => info.AppendValueChangeMsg(2, -7), []],
  ['money that a screen of its own shows', () => info.AppendValueChangeMsg(2, 7, 'TaskReward'), []],
  ['a minute to wait', () => info.AppendErrorMsg(1234, 60, 0), ['请在60秒后再试']],
  ['more than a minute', () => info.AppendErrorMsg(1234, 90, 0), ['请在2分钟后再试']],
  ['a countdown', () => info.AppendErrorMsg(1249, 3661, 2), ['01:01:01后可再次进行，剩余2次']],
  ['an error with a number', () => info.AppendErrorMsg(2, 30, 0), ['等级达到30级后开启']],
  ['an unknown error', () => info.AppendErrorMsg(-5, 1, 1), []],
  ['an error for no layer', () => info.AppendErrorMsg(9, 1, 1), []],
  ['markup', () => info.AppendMsg(SysInfoType.NORMAL, "<span style='c120#22'>x</span>"), ['x']],
])('toast of %s', (_name, append, expected) => {
  append()
  run(300)
  expect(shown('SysInfoNormalObj')).toEqual(expected)
})

test('markup that a player typed as a name stays text', () => {
  const name = `<span style='fontSize:90'><a href='x'>{c1}</a>`
  info.AppendMsg(SysInfoType.NORMAL, PlayerRichText(name))
  run(300)
  // Goes down the first children until it meets the text itself, whose width is needed here and
  // not its letters.
  const find = (node: UiNode): RichText => (node instanceof RichText ? node : find(node.children[0]!))
  // Each letter is ten wide here: all of them are there, and none of them made a tag.
  expect(find(linesOf('SysInfoNormalObj')[0]!).contentWidth).toBe(name.length * 10)
})

test('attributes show their change with its sign, a loss with the arrow down, and none beyond the screen', () => {
  info.AppendAttrNoticeMsg(2, 35)
  info.AppendAttrNoticeMsg(2, -12)
  run(300)
  expect(shown('AttrNoticeObj')).toEqual(['攻击+35', '攻击-12'])
  // Both start at 480, where nothing has to move; the lines are 39 apart.
  expect(linesOf('AttrNoticeObj').map(({ x, y }) => [x, y])).toEqual([
    [480, 730],
    [480, 769],
  ])
  // Lets the first two leave, so that the next two come as a batch of their own.
  run(2000)
  info.AppendAttrNoticeMsg(2, 35)
  info.AppendAttrNoticeMsg(3, 514)
  run(300)
  const [short, long] = linesOf('AttrNoticeObj')
  // The long line is moved back until it ends at the right edge, 750, and the short one moves by
  // the same amount to stay in line with it.
  expect([short!.x, long!.x + long!.width]).toEqual([long!.x, 750])
})

test('system notices slide in one after another', () => {
  info.AppendMsg(SysInfoType.SYSTEM_NOTICE, 'first')
  info.AppendSystemNoticeMsg('second')
  run(250)
  const [line] = linesOf('SysInfoNoticeObj')
  expect([shown('SysInfoNoticeObj'), line!.x + line!.width, line!.alpha]).toEqual([['first'], 750, 1])
  run(2000)
  // After 2250 ms the first still holds the layer, and the second has not been started.
  expect(shown('SysInfoNoticeObj')).toEqual(['first'])
  run(300)
  expect(shown('SysInfoNoticeObj')).toEqual(['second'])
})

test('the marquee runs text after text, to the end of the last one when the others are cleared', () => {
  const frame = () => stage.find('WorldNoticeObj')!.children[0]!.visible
  for (const text of ['one', 'two', 'three']) info.AppendMsg(SysInfoType.WORLD_NOTICE, text)
  run(1000)
  expect([shown('WorldNoticeObj'), frame()]).toEqual([['one'], true])
  // 450 and the letters' 30 at 120 a second.
  run(3100)
  expect(shown('WorldNoticeObj')).toEqual(['two'])
  // Takes away "three" only; "two" is already running and no longer on the list.
  info.ClearWorldNoticeMsg()
  run(3000)
  expect([shown('WorldNoticeObj'), frame()]).toEqual([['two'], true])
  run(1200)
  expect([shown('WorldNoticeObj'), frame()]).toEqual([[], false])
  info.AppendMsg(SysInfoType.WORLD_NOTICE, 'four')
  run(100)
  info.CloseWorldNotice()
  // Closing takes the running line and the frame away at once, without a step of the clock.
  expect([shown('WorldNoticeObj'), frame()]).toEqual([[], false])
})

test('the server speaks on the layer of its kind, unless the player has switched such notices off', () => {
  const handlers = new Map<number, (message: Protocal) => void>()
  // Catches the handlers with their owner bound, so that the test can deliver messages without a
  // connection.
  vi.spyOn(GameNet.GetInstance(), 'RegisterMsgOperate').mockImplementation((id, fn, owner) => {
    handlers.set(id, fn.bind(owner))
  })
  const GetSystemNoticeSwitch = (kind: number) => kind !== 3
  Object.assign(PublicClass, {
    ChatParse: { ParseSysMsg: (text: string) => text.replace('{13,2}', '骏马') },
    SettingCrtl: { GetInstance: () => ({ GetSettingData: () => ({ GetSystemNoticeSwitch }) }) },
  })
  // Has to follow the spy, since the handlers are registered when the instance is made.
  ProtocalSystem.GetInstance()
  const append = vi.spyOn(info, 'AppendMsg')
  const announce = (kind: SYS_MSG_TYPE, text: string) => {
    const message = new Protocal()
    // The length goes out in bytes: the four characters of the first notice take 12 in UTF-8.
    const { length } = new TextEncoder().encode(text)
    message.WriteFMT('Ihh', [0, kind, length])
    if (length) message.WriteFMT(`s${length}`, [text])
    handlers.get(701)!(message)
  }
  announce(SYS_MSG_TYPE.SYS_MSG_PUBLIC_NOTICE, '全服公告')
  announce(SYS_MSG_TYPE.SYS_MSG_POPUP, 'ignored')
  announce(SYS_MSG_TYPE.SYS_MSG_PERSONAL, '个人|3')
  announce(SYS_MSG_TYPE.SYS_MSG_SYSTEM_NOTICE, '3|坐骑')
  announce(SYS_MSG_TYPE.SYS_MSG_SYSTEM_NOTICE, '4|{13,2}')
  announce(SYS_MSG_TYPE.SYS_MSG_SYSTEM_NOTICE, 'a|b|c')
  announce(SYS_MSG_TYPE.SYS_MSG_PUBLIC_NOTICE, '')
  // Four of seven arrive: the popup kind has no layer, switch 3 is off and the last text is empty.
  // The personal one keeps its "|3", as only system notices are split.
  expect(append.mock.calls).toEqual([
    [SysInfoType.WORLD_NOTICE, '全服公告'],
    [SysInfoType.SYSTEM_NOTICE, '个人|3'],
    [SysInfoType.WORLD_NOTICE, '骏马'],
    [SysInfoType.WORLD_NOTICE, 'a|b|c'],
  ])
})
