import { EventSystem } from '../core/EventSystem'
import { BaseEventType, type EventId, type GameEvents } from '../declarations/events'
import { Global } from '../declarations/Global'
import { clock, Handler } from '../engine'
import { type Asked, FindAsked } from '../net/Asked'
import { IgnoreSecondTap } from './DoubleTap'

/** So long a button rests, however quick the answer: nobody may pay twice by a slow double tap. */
const REST = 400
/** For buttons that are tapped in quick rhythm: each tap counts once the last has its answer. */
export const IN_RHYTHM = 0

/** A request whose answer is still out. */
interface Wait {
  asked: Asked
  failed: () => void
  /** How many heartbeats the server has answered since the request. */
  heartbeats: number
}

/** In the order of sending. */
const waits = new Map<OneRequest, Wait>()

/**
 * Keeps a second tap from paying twice, however slow the line is: the button rests until the server has answered or
 * refused, or the line is back after a cut. Two heartbeats end it where nothing else does.
 */
export class OneRequest {
  private rests_until = 0

  /** What the game sends `by_itself` goes on through refusals: they may be for something that the player does meanwhile. */
  constructor(
    private readonly rest = REST,
    readonly by_itself = false,
  ) {}

  /** The answer is still out, or the game is just taking it in. */
  get is_waiting(): boolean {
    return waits.has(this)
  }

  /** The message class knows what the answer is. `failed` runs if the request ends without one. */
  Send(request: () => void, failed = () => {}): void {
    if (this.is_waiting || clock.now < this.rests_until) return
    this.Rest(this.rest)
    if (this.rest) IgnoreSecondTap(this.rest)
    const asked = FindAsked(request)
    if (!asked) return
    asked.OnReply = () => this.Free()
    waits.set(this, { asked, failed, heartbeats: 0 })
  }

  /** For so many ms nothing is sent, even if the answer has come. */
  Rest(ms: number): void {
    this.rests_until = clock.now + ms
  }

  /** Ends the wait for the answer. The button still rests for its time. */
  Free(): void {
    waits.delete(this)
  }
}

interface Requests<Key> {
  get(key: Key): OneRequest | undefined
  set(key: Key, request: OneRequest): unknown
}

/** The request of a key, made if need be: buttons with keys of their own don't wait for each other. */
export function RequestOf<Key>(requests: Requests<Key>, key: Key): OneRequest {
  const request = requests.get(key) ?? new OneRequest()
  requests.set(key, request)
  return request
}

/** Requests to the game server, which answers in order and forgets them when the line is cut. */
const ToServer = () => [...waits].filter(([, { asked }]) => asked.IsAnswer)

function Fail(request: OneRequest, { failed }: Wait): void {
  request.Free()
  failed()
}

/** While a login brings all data anew, nothing of it is an answer. */
function OnMessage(id: number): void {
  if (!Global.IsRoleLoginComplete) return
  for (const [request, { asked }] of ToServer()) if (asked.IsAnswer!(id)) request.Free()
}

/** A refusal doesn't name its request: it counts for the player's oldest one without an answer. */
function OnRefused(): void {
  const oldest = ToServer().find(([request]) => !request.by_itself)
  if (oldest) Fail(...oldest)
}

/** The second heartbeat was sent after the request: whatever the server had to say to that has come. */
function OnHeartbeat(): void {
  for (const [request, wait] of ToServer()) if (++wait.heartbeats === 2) Fail(request, wait)
}

function OnLogin(): void {
  for (const wait of ToServer()) Fail(...wait)
}

const events = EventSystem.GetInstance()
const bind = <E extends EventId>(event: E, run: (...args: GameEvents[E]) => void) =>
  events.Bind(event, new Handler(OneRequest, (_event: E, args: GameEvents[E]) => run(...args)), OneRequest)
bind(BaseEventType.MESSAGE_TAKEN, OnMessage)
bind(BaseEventType.REQUEST_REFUSED, OnRefused)
bind(BaseEventType.HEARTBEAT_ANSWERED, OnHeartbeat)
bind(BaseEventType.ROLE_LOGIN_COMPLETE, OnLogin)
