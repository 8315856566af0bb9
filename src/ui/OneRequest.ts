import { EventSystem } from '../core/EventSystem'
import { BaseEventType } from '../declarations/events'
import { clock, Handler } from '../engine'
import { ProtocalBase } from '../net/ProtocalBase'
import { open_views } from './base/LiveViews'
import { IgnoreSecondTap } from './DoubleTap'

/** After so many ms a host or web backend that was asked is taken not to answer. */
export const PATIENCE = 3000
/** So long a button rests, however quick the answer: nobody may pay twice by a slow double tap. */
export const REST = 400
/** For buttons that are tapped in quick rhythm: each tap counts once the last has its answer. */
export const IN_RHYTHM = 0

/** What a request to the game server waits with. */
interface Wait {
  asked: ProtocalBase
  heard_before: number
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
  private sent_at = 0
  private rests_until = 0

  /** `patience` is for requests that don't go to the game server. */
  constructor(
    private readonly rest = REST,
    private readonly patience = PATIENCE,
  ) {}

  Send(request: () => void): void {
    if (waits.has(this) || clock.now < this.rests_until) return
    this.sent_at = clock.now
    this.rests_until = clock.now + this.patience
    if (this.rest) IgnoreSecondTap(this.rest)
    const asked = ProtocalBase.FindAsked(request)
    if (!asked) return
    this.rests_until = this.sent_at + this.rest
    const screens = [...open_views].map(view => view.view_key)
    waits.set(this, { asked, heard_before: asked.heard, screens, heartbeats: 0 })
  }

  /** For each redraw of the button. It may have other reasons: only what the asked feature tells is an answer. */
  Answered(): void {
    const wait = waits.get(this)
    if (!wait || wait.asked.is_reading) this.Free()
  }

  /** The answer is plain from something else, or nobody needs it: only the rest is left. */
  Free(): void {
    waits.delete(this)
    this.rests_until = Math.min(this.rests_until, this.sent_at + this.rest)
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

/** A refusal doesn't name its request. It is that of the oldest whose feature has told nothing since. */
function OnRefused(): void {
  for (const [request, { asked, heard_before }] of waits) {
    waits.delete(request)
    if (asked.heard === heard_before) return
  }
}

function OnScreenOpened(view_key: string): void {
  // A fight may be all the answer that there is: of one that is lost, its feature tells nothing.
  for (const [request, { screens }] of waits)
    if (view_key === 'BattleView' || screens.includes(view_key)) waits.delete(request)
}

/** The second one was sent after the request, and the server answers in order: whatever it had to say has come. */
function OnHeartbeat(): void {
  for (const [request, wait] of waits) if (++wait.heartbeats === 2) waits.delete(request)
}

const events = EventSystem.GetInstance()
const bind = (event: string, run: (...args: never[]) => void) =>
  events.Bind(event, new Handler(OneRequest, (_event: string, args: never[]) => run(...args)), OneRequest)
bind(BaseEventType.REQUEST_REFUSED, OnRefused)
bind(BaseEventType.HEARTBEAT_ANSWERED, OnHeartbeat)
bind(BaseEventType.ROLE_LOGIN_COMPLETE, () => waits.clear())
bind(BaseEventType.VIEW_OPEN, (_scene, _has_backdrop, view_key) => OnScreenOpened(view_key))
