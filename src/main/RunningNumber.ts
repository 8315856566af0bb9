import { stopTweens, tween } from '../engine'

const RUN_MS = 600

/** A count on show: it runs to each new value, but starts with the first. */
export class RunningNumber {
  private shown: number | null = null
  private target: number | null = null

  constructor(private readonly write: (value: number) => void) {}

  get value(): number {
    return this.shown ?? 0
  }
  set value(value: number) {
    const whole = Math.round(value)
    if (whole === this.shown) return
    this.shown = whole
    this.write(whole)
  }

  Show(value: number): void {
    if (value === this.target) return
    const is_first = this.target === null
    this.target = value
    if (is_first) this.value = value
    else tween(this, { value }, RUN_MS, { ease: 'circOut' })
  }

  Stop(): void {
    stopTweens(this)
  }
}
