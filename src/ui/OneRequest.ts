import { EventSystem } from '../core/EventSystem'
import { BaseEventType } from '../declarations/events'
import { clock, Handler } from '../engine'
import { IgnoreSecondTap } from './DoubleTap'

/** After so many ms an answer is taken for lost. */
export const PATIENCE = 3000
/** So long a button rests, however quick the answer: nobody may pay twice by a slow double tap. */
const REST = 400
/** For buttons that are tapped in quick rhythm: each tap counts once the last has its answer. */
export const IN_RHYTHM = 0

/** A refusal doesn't name its request, so it answers all that wait. */
let refusals = 0

/** Keeps a double tap from paying twice, and frees the button again after a refusal or when the answer is lost. */
export class OneRequest {
  private sent_at = 0
  private waits_until = 0
  private refusals_before = 0

  constructor(private readonly rest = REST) {}

  Send(request: () => void): void {
    if (refusals > this.refusals_before) this.Answered()
    if (clock.now < this.waits_until) return
    this.sent_at = clock.now
    this.waits_until = clock.now + PATIENCE
    this.refusals_before = refusals
    if (this.rest) IgnoreSecondTap(this.rest)
    request()
  }

  Answered(): void {
    this.waits_until = Math.min(this.waits_until, this.sent_at + this.rest)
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

EventSystem.GetInstance().Bind(BaseEventType.REQUEST_REFUSED, new Handler(OneRequest, () => refusals++), OneRequest)
