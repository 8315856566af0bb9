import { clock } from '../../engine'

/**
 * A step of a show: a round, a fighter's turn, a strike. Its owner makes it, starts it and destroys it once it has
 * reported its end, which may be before the start returns. With it end the waits that it has begun.
 */
export abstract class BattleBase {
  abstract readonly class_name: string

  abstract OnStart(): void

  /** Seconds. */
  OnUpdate(_elapse_time: number): void {}

  OnDestory(): void {
    clock.clearAll(this)
  }

  /** Without a delay it runs at once. */
  protected AddDelayTimer(delay_time: number, delay_func: () => void): void {
    if (delay_time > 0) clock.once(delay_time, this, delay_func)
    else delay_func.call(this)
  }
}
