import { clock } from '../engine'

/** After so many ms an answer is taken for lost. */
const PATIENCE = 3000

/** Keeps a double tap from paying twice, and frees the button again when a cut line has swallowed the answer. */
export class OneRequest {
  private waits_until = 0

  Send(request: () => void): void {
    if (clock.now < this.waits_until) return
    this.waits_until = clock.now + PATIENCE
    request()
  }

  Answered(): void {
    this.waits_until = 0
  }
}
