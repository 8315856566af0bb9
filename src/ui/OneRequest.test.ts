import { afterEach, expect, test, vi } from 'vitest'
import { EventSystem } from '../core/EventSystem'
import { BaseEventType, type EventId, type GameEvents } from '../declarations/events'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { clock } from '../engine'
import { ProtocalLogin } from '../login/session/ProtocalLogin'
import { type Asked, NoteAsked } from '../net/Asked'
import { GameNet } from '../net/GameNet'
import type { Protocal } from '../net/Protocal'
import { ProtocalBase } from '../net/ProtocalBase'
import { OneRequest } from './OneRequest'
import { ProtocalSystem } from './widgets/messages/ProtocalSystem'

const [ASK, ASK_FOR_ONE_OF_MANY] = [20000, 20010]
const [MINE, OTHER, NEWS] = [20001, 20002, 20003]
const HEARTBEAT_ANSWER = 1054
const REFUSAL = 700
const SLOW_LINE = 5000
const UPGRADE = 7

/** By place: the level that the server has told last. */
const levels = [1, 1]

afterEach(() => logIn())

class Feature extends ProtocalBase {
  constructor(answer: number, ...news: number[]) {
    super()
    for (const id of [answer, ...news]) this.RegisterProtocal(id, () => {})
    this.AnswerTo(ASK, answer)
    this.AnswerTo(ASK_FOR_ONE_OF_MANY, { [UPGRADE]: place => levels[place] })
  }
}

const [mine, other] = [new Feature(MINE, NEWS), new Feature(OTHER)]
ProtocalLogin.GetInstance()
ProtocalSystem.GetInstance()
Object.assign(PublicClass, { SysInfoCtrl: { GetInstance: () => ({ AppendErrorMsg() {} }) } })
Global.IsRoleLoginComplete = true
const sent = vi.spyOn(GameNet.prototype, 'Send').mockReturnValue()
const receive = (id: number) =>
  GameNet.GetInstance().OnRecvMsg({ GetMsgType: () => id, ReadFMT: () => [] } as unknown as Protocal)
const fire = <E extends EventId>(event: E, ...args: GameEvents[E]) => EventSystem.GetInstance().Fire(event, ...args)
const logIn = () => fire(BaseEventType.ROLE_LOGIN_COMPLETE)
const refuse = () => receive(REFUSAL)
const beat = (times: number) => {
  for (let i = 0; i < times; i++) receive(HEARTBEAT_ANSWER)
}

function tap(button: OneRequest, feature = mine, failed?: () => void): boolean {
  sent.mockClear()
  button.Send(() => feature.Send(ASK), failed)
  return sent.mock.calls.length === 1
}

test.each<[what: string, happens: () => void, is_free: boolean]>([
  ['nothing', () => {}, false],
  ['its answer', () => receive(MINE), true],
  ["another feature's news", () => receive(OTHER), false],
  ['other news of its feature', () => receive(NEWS), false],
  ['a refusal', refuse, true],
  ['the end of a reconnect', logIn, true],
  ['the answer to a heartbeat from before', () => beat(1), false],
  ['that to the next one', () => beat(2), true],
])('on a slow line, after %s a second tap counts: %s', (_, happens, is_free) => {
  const button = new OneRequest()
  tap(button)
  clock.step(SLOW_LINE)
  happens()
  expect(tap(button)).toBe(is_free)
})

test('after a quick answer the button rests for the second half of a double tap', () => {
  const button = new OneRequest()
  tap(button)
  receive(MINE)
  clock.step(200)
  expect(tap(button)).toBe(false)
  clock.step(200)
  expect(tap(button)).toBe(true)
})

test('where one message tells of many things, only the change that was asked for is the answer', () => {
  const button = new OneRequest()
  const ask = vi.fn(() => mine.Send(ASK_FOR_ONE_OF_MANY, 'ii', UPGRADE, 1))
  const hasAskedAfter = (place: number) => {
    levels[place]!++
    receive(NEWS)
    clock.step(SLOW_LINE)
    button.Send(ask)
    return ask.mock.calls.splice(0).length === 1
  }
  button.Send(ask)
  ask.mockClear()
  expect([hasAskedAfter(0), hasAskedAfter(1)]).toEqual([false, true])
})

test('who waits hears of an end without an answer', () => {
  const [button, failed] = [new OneRequest(), vi.fn()]
  for (const ends of [() => receive(MINE), refuse]) {
    tap(button, mine, failed)
    clock.step(SLOW_LINE)
    ends()
  }
  expect([failed.mock.calls.length, button.is_waiting]).toEqual([1, false])
})

test('a refusal frees the button that was tapped first, unless that has its answer', () => {
  const [first, second, third] = [new OneRequest(), new OneRequest(), new OneRequest()]
  tap(first, other)
  receive(OTHER)
  tap(second)
  tap(third)
  clock.step(SLOW_LINE)
  refuse()
  expect([tap(second), tap(third)]).toEqual([true, false])
})

test('what the game asks by itself ends no earlier than it must: a refusal is for what the player has asked', () => {
  const ended: string[] = []
  const ask = (button: OneRequest, who: string) => tap(button, mine, () => ended.push(who))
  ask(new OneRequest(0, true), 'game')
  ask(new OneRequest(), 'player')
  const after = [refuse, refuse, () => beat(2)].map(happens => {
    happens()
    return ended.join()
  })
  expect(after).toEqual(['player', 'player', 'player,game'])
})

test('who asks the web backend waits for that alone, and who asks nobody for nothing', () => {
  const [button, ask] = [new OneRequest(), vi.fn()]
  const backend: Asked = {}
  const tapOnce = () => {
    clock.step(SLOW_LINE)
    button.Send(ask)
    return ask.mock.calls.splice(0).length
  }
  ask.mockImplementationOnce(() => NoteAsked(() => backend))
  const first = tapOnce()
  for (const happens of [refuse, logIn, () => beat(2)]) happens()
  const second = tapOnce()
  backend.OnReply!()
  expect([first, second, tapOnce(), tapOnce()]).toEqual([1, 0, 1, 1])
})
