import { clock } from '../engine'
import { Refill } from './base/Refill'

/** After so many ms an answer is taken for lost. */
const PATIENCE = 3000
/** The second half of a double tap may come after a quick answer. */
const DOUBLE_TAP = 400

/** Keeps a double tap from paying twice, and frees the button again when a cut line has swallowed the answer. */
export class OneRequest {
  private sent_at = 0
  private waits_until = 0

  Send(request: () => void): void {
    if (clock.now < this.waits_until && !Refill.HasEndedSince(this.sent_at)) return
    this.sent_at = clock.now
    this.waits_until = clock.now + PATIENCE
    request()
  }

  Answered(): void {
    this.waits_until = Math.min(this.waits_until, this.sent_at + DOUBLE_TAP)
  }
}
