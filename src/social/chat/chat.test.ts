/*
 * Plays the chat client against the server's own rules, over a line that hands packets on when
 * told to deliver. Before each test the window, the client's data and the armies are cleared, and
 * Ann logs in at level 40 as the client's player; Bob and Eve act on the server's side. An open
 * window takes lines in frame by frame, so a test has to deliver first and then call Update before
 * it looks at the cells. The army and the message line are fakes whose calls the tests read.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import scene from '../../../assets/scenes/social/ChatView'
import table from '../../../assets/tables/config_chat'
import masks from '../../../assets/tables/language/language_mask'
import { advance, now } from '../../../server/clock'
import type { Role } from '../../../server/role'
import { Refusal } from '../../../server/rules/notices'
import { speak, tellArmyChannel } from '../../../server/rules/social/chat'
import { setArmySource } from '../../../server/rules/social/membership'
import { rename } from '../../../server/rules/social/names'
import { game, play } from '../../../server/test-play'
import { CookieKey } from '../../core/CookieKey'
import { CookieWrapper } from '../../core/CookieWrapper'
import { TimeUtil } from '../../core/TimeUtil'
import { CHAT_KEY_MODULUS, ChatChannelID, ChatMsgType } from '../../declarations/chat'
import { ChatChannelType } from '../../declarations/messages'
import { clock } from '../../engine'
import { UICreater } from '../../ui/base/UICreater'
import { useScreens } from '../../ui/test-screens'
import { CommonHead } from '../../ui/widgets/CommonHead'
import { useLine } from '../test-line'
import { ChatCtrl } from './ChatCtrl'
import { ChatData, HEAD_RENEWAL, MAX_CHANNEL_MSG } from './ChatData'
import { ChatMsg } from './ChatMsg'
import type { ChatMsgBase } from './ChatMsgBase'
import type { ChatView } from './ChatView'
import { ProtocalChat } from './ProtocalChat'

const { Army, CrossArea } = ChatChannelType
/**
 * The shape of a singleton, so that code calling GetInstance gets the fake.
 */
const one = (fake: object) => ({ GetInstance: () => fake })
const say = vi.fn()
const army_news = vi.fn()
/**
 * Short texts by their number, which the expectations below repeat: 'wait {p0}' comes out as 'wait
 * 3'.
 */
const Words = { 1: 'type', 3: 'no tribe', 103: 'wait {p0}', 104: 'bad words', 111: 'level {p0}' }
const ChatChannelInfo = table.ChatChannelInfo.map(channel => ({ ...channel, name: channel.name.en }))

useScreens({
  scenes: { ChatView: scene },
  tables: { config_chat: { ...table, ChatChannelInfo, Words }, 'language/language_mask': masks },
  classes: {
    ArmyCtrl: one({
      channel: { OnAddNewArmyMsg: army_news, CSGetArmyAssistInfo() {} },
      reminds: { SetNewArmyChatStatus() {} },
      GetData: () => ({ IsInArmy: () => false, help: { GetArmyChatMsgObjList: () => [] } }),
    }),
    SysInfoCtrl: one({ AppendMsg: (_: number, text: string) => say(text) }),
  },
})
// Client and server read the same clock, so advance moves the waits of both.
vi.spyOn(TimeUtil, 'ServerTime').mockImplementation(now)
vi.spyOn(CommonHead.prototype, 'UpdateHead').mockReturnValue()
const line = useLine()
const ctrl = ChatCtrl.GetInstance()
const armies = new Map<string, number>()
let ann: Role
let bob: Role

const send = (text: string, channel = CrossArea) => ctrl.SendText(text, channel, ChatMsgType.Normal, null, () => {})
/**
 * Reads the client's record, not the window, so it works with the window closed.
 */
const texts = (channel = CrossArea) =>
  ctrl
    .GetData()
    .GetChatMsg(channel)
    .map(msg => msg.GetShownText())

function enter(level: number): void {
  ann.level = level
  line.connect(ann)
  ProtocalChat.GetInstance().LoginChatServer()
  line.deliver()
  // Drops what the login brought into this channel, so that a test counts its own lines alone.
  ctrl.GetData().ClearChatRecordByChannelType(CrossArea)
}

/** Bob says so many lines, and the window gets the frames to take them in. */
function hear(count: number): void {
  for (let i = 0; i < count; i++) speak(bob, ChatChannelID.CrossArea, `1|line ${i}`)
  line.deliver()
  for (let frame = 0; frame < 6 * count; frame++) ctrl.Update()
}

function open(): ChatView {
  ctrl.OpenView()
  return UICreater.GetOpenedView<ChatView>('ChatView')!
}

beforeEach(() => {
  UICreater.DestroyView('ChatView')
  ctrl.ResetData()
  armies.clear()
  // Looks into the map at each call, so a test makes a role join or leave by changing the map.
  setArmySource(role => (armies.has(role.account) ? { id: armies.get(role.account)!, name: '' } : undefined))
  ann = game.createRole('ann', 'Ann')
  bob = game.createRole('bob', 'Bob', 2)
  enter(40)
  // Comes last to forget the calls that the login made. The fakes themselves stay in place.
  vi.clearAllMocks()
})

// Length counts in bytes: 512 one-byte signs go through, while 171 Chinese characters of 3 bytes
// each make 513 and are refused without a message.
test.each<[typed: string, is_taken: boolean, shown: string[], said: string[]]>([
  ['你好 🙂 a|b', true, ['你好 🙂 a|b'], []],
  ['<b><i>', true, ['<b><i>'], []],
  ['oh shit', true, ['oh *'], []],
  ['销售', true, [], ['bad words']],
  ['<>'.repeat(256), true, ['<>'.repeat(256)], []],
  ['一'.repeat(171), false, [], []],
  ['', false, [], []],
])('text %# goes round the server', (typed, is_taken, shown, said) => {
  // Taken doesn't mean shown: the traders' word gives true as well, though it ends in a message
  // and no line.
  expect(send(typed)).toBe(is_taken)
  line.deliver()
  expect([texts(), say.mock.calls.flat()]).toEqual([shown, said])
})

test('the client keeps to level and wait, and a refused text starts the wait too', () => {
  send('销售')
  // The wait is 5 and runs from the refused text: after 2 the message says 3, and after 3 more the
  // next text is taken.
  advance(2)
  expect(send('hi')).toBe(false)
  advance(3)
  expect(send('hi')).toBe(true)
  enter(34)
  expect(send('hi')).toBe(false)
  expect(say.mock.calls.flat()).toEqual(['bad words', 'wait 3', 'level 35'])
})

test('the server checks key, level, length, wait and membership itself', () => {
  // Eve sends raw packets, so none of the client's own checks stand before the server's.
  const eve = play('eve', { level: 34 })
  const key = eve.send(8050).last(8006, 'I')![0] % CHAT_KEY_MODULUS
  // Writes one i where the client writes four c, all zero, so the key and the text land in the
  // same places.
  const refusal = (text: string, used_key = key) => eve.send(9750, 'iiIIs1024', 0, 0, used_key, 0, text).refusal
  expect(refusal('1|hi')).toBe(Refusal.LowLevel)
  eve.role.level = 35
  // Each text or key has one flaw: a wrong key, too many bytes, line breaks, nothing behind the
  // bar. The level is raised first, as it would otherwise be the reason for refusal.
  const unsound = [refusal('1|hi', key + 1), refusal(`1|${'a'.repeat(600)}`), refusal('1|a\n\nb'), refusal('1|')]
  expect(new Set(unsound)).toEqual(new Set([Refusal.NotNow]))
  // The unsound texts have started no wait, or the first of these two would be refused as well.
  expect([refusal('1|hi'), refusal('1|hi')]).toEqual([undefined, Refusal.Wait])
  expect(eve.send(8150, 'iIihHs9', ChatChannelID.Army + 1, key, 0, 0, 5, '1|hi').refusal).toBe(Refusal.NotNow)
})

test('nobody reads the account of a player who has not chosen a name', () => {
  const eve = play('eve')
  speak(ann, ChatChannelID.CrossArea, '1|hi')
  rename(ann, 'Anna')
  speak(ann, ChatChannelID.CrossArea, '1|hi')
  // The fourth field is the name. It travels empty until the player chooses one, and the client
  // puts the default name in its place.
  expect(eve.messages(9700).map(message => message.ReadFMT('hhis64')[3])).toEqual(['', 'Anna'])
})

test("an army's channel is heard by its members alone, from the join to the leave", () => {
  expect(send('anyone?', Army)).toBe(false)
  armies.set('ann', 1).set('bob', 1).set('eve', 2)
  const eve = play('eve')
  speak(bob, ChatChannelID.Army + 1, '1|before')
  // Throws away what is already on its way, so 'before' can reach Ann only through the join.
  line.frames = []
  tellArmyChannel(ann)
  line.deliver()
  advance(1)
  send('hello', Army)
  line.deliver()
  // The flag is false for Bob's line, which is news, and true for the player's own.
  expect([texts(Army), army_news.mock.calls.flat()]).toEqual([
    ['before', 'hello'],
    [false, true],
  ])
  expect(eve.heard).not.toContain(8100)
  armies.delete('ann')
  // The map no longer knows Ann's army, so the id of the one she left is passed along.
  tellArmyChannel(ann, 1)
  line.deliver()
  expect(ctrl.GetData().GetChannelId(Army)).toBeUndefined()
})

test("a speaker's lines share the record for which the head is fetched, but not with another head or for ever", () => {
  const data = new ChatData()
  // One speaker sends 2 lines with head 15, then HEAD_RENEWAL + 2 with head 16. That makes three
  // records: one for 15, one for 16, and a fresh one once the second has served its number of
  // lines.
  const heads = [15, 15, 16, 16, ...Array<number>(HEAD_RENEWAL).fill(16)]
  const records = heads.map(avatar => {
    const msg = ChatMsg.Create({ avatar, channel_type: CrossArea })
    data.RecordChannelMsg(msg)
    return msg.from_uid
  })
  expect(new Set(records).size).toBe(3)
})

test('other players talk while somebody listens', () => {
  advance(140)
  line.deliver()
  // The test lets nobody speak; these lines come from the server as its clock moves on.
  expect(texts().length).toBeGreaterThan(1)
})

test("what waits for the open window doesn't reach the next role", () => {
  open()
  speak(bob, ChatChannelID.CrossArea, '1|late')
  line.deliver()
  expect(texts()).toEqual([])
  ctrl.ResetData()
  hear(1)
  expect(texts()).toEqual(['line 0'])
})

test('the fullest chat follows its end, leaves a reader in peace, and goes to the end for own words', () => {
  hear(MAX_CHANNEL_MSG)
  const view = open()
  for (let frame = 0; frame < 20; frame++) clock.step(16)
  const { scrollY, content } = view.panel_msg
  // A function, because the list of cells changes with each line that comes in.
  const cells = () => content.children[0]!.children as readonly ChatMsgBase[]
  // The chat is full, so the two new lines push out the two oldest and the number of cells stays
  // the same.
  hear(2)
  expect([cells().length, cells().at(-1)!.dataSource!.msg, scrollY.value]).toEqual([
    MAX_CHANNEL_MSG,
    'line 1',
    scrollY.max,
  ])

  // Scrolls away from the end, to 30 above a cell in the middle. Three more lines then remove
  // three cells at the top, and the scroll position has to move by their height to keep that
  // distance of 30.
  const read = cells()[50]!
  scrollY.value = read.y - 30
  hear(3)
  expect([read.destroyed, read.y - scrollY.value]).toEqual([false, 30])
  clock.step(16)
  const isInSight = ({ y, height }: ChatMsgBase) =>
    y + height > scrollY.value && y < scrollY.value + view.panel_msg.height
  // Culling may hide cells outside the window alone; one that is culled in sight would leave a gap
  // for the reader.
  expect(cells().filter(cell => cell.culled && isInSight(cell))).toEqual([])
  expect([cells()[0]!.culled, cells().at(-1)!.culled]).toEqual([true, true])

  view.input_chat.text = 'me &smile too'
  view.btn_send.emit('tap')
  // With a count of 0 this just delivers and runs no frames, so the next line runs them.
  hear(0)
  for (let frame = 0; frame < 6; frame++) ctrl.Update()
  expect([view.input_chat.text, cells().at(-1)!.dataSource!.msg, scrollY.value]).toEqual(['', 'me too', scrollY.max])
})

test('without a tribe its channel says so, and the typed text stays', () => {
  // Puts a line into the first channel, so the empty box can only come from the switch to the
  // tribe's.
  hear(1)
  const view = open()
  view.btn_channal_1.emit('tap')
  view.input_chat.text = 'hi'
  view.btn_send.emit('tap')
  expect([view.box_no_msg.visible, view.input_chat.text, say.mock.calls]).toEqual([true, 'hi', [['no tribe']]])
})

test('the line to type in says the same to those who may only read', () => {
  enter(15)
  const view = open()
  const first = view.input_chat.prompt
  view.btn_channal_1.emit('tap')
  expect([first, view.input_chat.prompt]).toEqual(['type', 'type'])
})

test('after a reconnect the open window shows what the server tells, in no cell of before', () => {
  const view = open()
  hear(30)
  ctrl.ResetData()
  ProtocalChat.GetInstance().LoginChatServer()
  line.deliver()
  for (let frame = 0; frame < 6 * 30; frame++) ctrl.Update()
  const cells = view.panel_msg.content.children[0]!.children as ChatMsgBase[]
  // A cell left from before the reset would make the window's list differ from the record.
  expect(cells.map(cell => cell.dataSource!.msg)).toEqual(texts())
})

test("of the tribe's lines that a login brings again, only those not yet read are news", () => {
  const cookies = CookieWrapper.GetInstance()
  const stored = new Map<string, unknown>()
  // Keeps the cookies in a map, so what the window notes as read outlives ResetData and the new
  // login.
  vi.spyOn(cookies, 'SaveRoleAlwaysCookie').mockImplementation((key, value) => void stored.set(key, value))
  const read = vi.spyOn(cookies, 'GetRoleCookie').mockImplementation(key => stored.get(key))
  armies.set('ann', 1).set('bob', 1)
  speak(bob, ChatChannelID.Army + 1, '1|read')
  line.deliver()
  open().btn_channal_1.emit('tap')
  // Closed before the second line comes, or that line would count as read too.
  UICreater.DestroyView('ChatView')
  speak(bob, ChatChannelID.Army + 1, '1|unread', now() + 1)
  line.deliver()
  ctrl.ResetData()
  army_news.mockClear()
  enter(40)
  // The login brings both lines again: true goes with the one already read, false with the one
  // that is news.
  expect(army_news.mock.calls).toEqual([[true], [false]])
  // This fake sits on the instance and would hide the one that the next test puts on the
  // prototype.
  read.mockRestore()
})

test("stored private chats come back for partners of the role's own server", () => {
  const partner = (server_id: number) => ({ role_id: { platform_id: 1, server_id, role_id: 7 } })
  const messages = [{ role: {}, chat_time: '5', is_unread: 0 }, null, { role: {}, chat_time: '6' }]
  // The null and the partner without an id are dropped, and so is the partner from server 2
  // although messages are stored for it. Of the messages, the one without is_unread comes back as
  // unread.
  const stored: Record<string, unknown> = {
    [CookieKey.P2PCHAT_ROLE_LIST]: [partner(2), null, { role_id: {} }, partner(1)],
    [CookieKey.P2PCHAT_MSG_LIST]: { '1|1|7': messages, '1|2|7': messages },
  }
  vi.spyOn(CookieWrapper.prototype, 'GetRoleCookie').mockImplementation(key => stored[key])
  ctrl.GetData().ReadCookieData()
  expect([...ctrl.GetData().private_chats!.values()]).toMatchObject([
    {
      messages: [
        { chat_time: 5, is_unread: false },
        { chat_time: 6, is_unread: true },
      ],
    },
  ])
})
