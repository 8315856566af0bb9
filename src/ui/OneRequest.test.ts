import { afterEach, expect, test, vi } from 'vitest'
import { EventSystem } from '../core/EventSystem'
import { BaseEventType, type EventId, type GameEvents } from '../declarations/events'
import { clock } from '../engine'
import { ProtocalLogin } from '../login/session/ProtocalLogin'
import { NoteAsked } from '../net/Asked'
import { GameNet } from '../net/GameNet'
import type { Protocal } from '../net/Protocal'
import { ProtocalBase } from '../net/ProtocalBase'
import { open_views } from './base/LiveViews'
import type { Openable } from './base/Openable'
import { OneRequest } from './OneRequest'

const ASK = 20000
const [MINE, OTHER] = [20001, 20002]
const HEARTBEAT_ANSWER = 1054
const SLOW_LINE = 5000

afterEach(() => logIn())

class Feature extends ProtocalBase {
  constructor(answer: number) {
    super()
    this.RegisterProtocal(answer, () => {})
  }
}

const [mine, other] = [new Feature(MINE), new Feature(OTHER)]
ProtocalLogin.GetInstance()
const sent = vi.spyOn(GameNet.prototype, 'Send').mockReturnValue()
const receive = (id: number) => GameNet.GetInstance().OnRecvMsg({ GetMsgType: () => id } as Protocal)
const fire = <E extends EventId>(event: E, ...args: GameEvents[E]) => EventSystem.GetInstance().Fire(event, ...args)
const logIn = () => fire(BaseEventType.ROLE_LOGIN_COMPLETE)
const refuse = () => fire(BaseEventType.REQUEST_REFUSED, 1)
const beat = (times: number) => {
  for (let i = 0; i < times; i++) receive(HEARTBEAT_ANSWER)
}
const open = (view_key: string) => fire(BaseEventType.VIEW_OPEN, 'scene', false, view_key)

function tap(button: OneRequest, feature = mine, watch?: () => unknown): boolean {
  sent.mockClear()
  button.Send(() => feature.Send(ASK), watch)
  return sent.mock.calls.length === 1
}

test.each<[what: string, happens: () => void, is_free: boolean]>([
  ['nothing', () => {}, false],
  ['its answer', () => receive(MINE), true],
  ["another feature's news", () => receive(OTHER), false],
  ['a refusal', refuse, true],
  ['the end of a reconnect', logIn, true],
  ['the end of the refill behind it', () => fire(BaseEventType.REQUEST_REFUSED, 0), false],
  ['its own screen opening anew', () => open('shop'), true],
  ['another screen opening', () => open('popup'), false],
  ['a fight', () => open('BattleView'), true],
  ['the answer to a heartbeat from before', () => beat(1), false],
  ['that to the next one', () => beat(2), true],
])('on a slow line, after %s a second tap counts: %s', (_, happens, is_free) => {
  const shop = { view_key: 'shop' } as Openable
  const button = new OneRequest()
  open_views.add(shop)
  tap(button)
  open_views.delete(shop)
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

test('where a feature tells of other things too, only what changes with the answer counts', () => {
  const button = new OneRequest()
  let refreshes = 0
  const tapLater = () => {
    clock.step(SLOW_LINE)
    return tap(button, mine, () => refreshes)
  }
  tapLater()
  receive(MINE)
  const second = tapLater()
  refreshes++
  const third = tapLater()
  refreshes++
  receive(OTHER)
  // By the next tap it is as it was, like a prize that was won and collected.
  refreshes--
  expect([second, third, tapLater()]).toEqual([false, true, true])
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

test('who asks the web backend waits for that alone, and who asks nobody for nothing', () => {
  const [button, ask] = [new OneRequest(), vi.fn()]
  const backend = { heard: 0 }
  const tapOnce = () => {
    clock.step(SLOW_LINE)
    button.Send(ask)
    return ask.mock.calls.splice(0).length
  }
  ask.mockImplementationOnce(() => NoteAsked(backend))
  const first = tapOnce()
  for (const happens of [refuse, logIn, () => beat(2)]) happens()
  const second = tapOnce()
  backend.heard++
  expect([first, second, tapOnce(), tapOnce()]).toEqual([1, 0, 1, 1])
})
