import { EventSystem } from '../core/EventSystem'
import { BaseEventType, type EventId, type GameEvents } from '../declarations/events'
import { clock, Handler } from '../engine'
import { type Asked, FindAsked } from '../net/Asked'
import { ProtocalBase } from '../net/ProtocalBase'
import { open_views } from './base/LiveViews'
import { IgnoreSecondTap } from './DoubleTap'

/** So long a button rests, however quick the answer: nobody may pay twice by a slow double tap. */
const REST = 400
/** For buttons that are tapped in quick rhythm: each tap counts once the last has its answer. */
export const IN_RHYTHM = 0

/** What a request waits with. */
interface Wait {
  asked: Asked
  IsAnswered: () => boolean
  /** Those that were open, by their keys. */
  screens: (string | null)[]
  /** Answers to heartbeats since. */
  heartbeats: number
}

/** In the order of sending. */
const waits = new Map<OneRequest, Wait>()

/**
 * Keeps a second tap from paying twice, however slow the line is: the button rests until the server has answered or
 * refused, the line is back after a cut, or the screen opens anew. Two heartbeats end it where nothing else does.
 */
export class OneRequest {
  private rests_until = 0

  constructor(private readonly rest = REST) {}

  /**
   * The next thing that the asked feature tells counts as the answer. Some tell all the time how tasks go on, as chests
   * open by themselves; there `watch` gives what only the answer changes.
   */
  Send(request: () => void, watch?: () => unknown): void {
    const wait = waits.get(this)
    if ((wait && !wait.IsAnswered()) || clock.now < this.rests_until) return
    this.Free()
    this.Rest(this.rest)
    if (this.rest) IgnoreSecondTap(this.rest)
    const before = watch?.()
    const asked = FindAsked(request)
    if (!asked) return
    const { heard } = asked
    const IsAnswered = watch ? () => watch() !== before : () => asked.heard !== heard
    const screens = [...open_views].map(view => view.view_key)
    waits.set(this, { asked, IsAnswered, screens, heartbeats: 0 })
  }

  /** For so many ms nothing is sent, even if the answer has come. */
  Rest(ms: number): void {
    this.rests_until = clock.now + ms
  }

  /** Nobody needs the answer: only the rest is left. */
  Free(): void {
    waits.delete(this)
  }
}

interface Requests<Key> {
  get(key: Key): OneRequest | undefined
  set(key: Key, request: OneRequest): unknown
}

/** That of a key, for buttons that don't wait for each other. */
export function RequestOf<Key>(requests: Requests<Key>, key: Key): OneRequest {
  const request = requests.get(key) ?? new OneRequest()
  requests.set(key, request)
  return request
}

/** Those to the game server, which answers in order and forgets them with the line. */
const ToServer = () => [...waits].filter(([, { asked }]) => asked instanceof ProtocalBase)

/** What is watched may soon be as it was before. */
function OnMessage(): void {
  for (const [request, wait] of waits) if (wait.IsAnswered()) waits.delete(request)
}

/** A refusal doesn't name its request. It is that of the oldest without an answer. */
function OnRefused(error_code: number): void {
  // At a refill's end the login has freed what was asked before, and what was asked since may still be answered.
  if (!error_code) return
  for (const [request, wait] of ToServer()) {
    waits.delete(request)
    if (!wait.IsAnswered()) return
  }
}

function OnScreenOpened(view_key: string | null): void {
  // A fight may be all the answer that there is: of one that is lost, its feature tells nothing.
  for (const [request, { screens }] of waits)
    if (view_key === 'BattleView' || screens.includes(view_key)) waits.delete(request)
}

/** The second one was sent after the request: whatever the server had to say has come. */
function OnHeartbeat(): void {
  for (const [request, wait] of ToServer()) if (++wait.heartbeats === 2) waits.delete(request)
}

function OnLogin(): void {
  for (const [request] of ToServer()) waits.delete(request)
}

const events = EventSystem.GetInstance()
const bind = <E extends EventId>(event: E, run: (...args: GameEvents[E]) => void) =>
  events.Bind(event, new Handler(OneRequest, (_event: E, args: GameEvents[E]) => run(...args)), OneRequest)
bind(BaseEventType.MESSAGE_TAKEN, OnMessage)
bind(BaseEventType.REQUEST_REFUSED, OnRefused)
bind(BaseEventType.HEARTBEAT_ANSWERED, OnHeartbeat)
bind(BaseEventType.ROLE_LOGIN_COMPLETE, OnLogin)
bind(BaseEventType.VIEW_OPEN, (_scene, _has_backdrop, view_key) => OnScreenOpened(view_key))
