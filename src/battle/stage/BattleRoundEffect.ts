import type { Skeleton } from '../../engine'

/** An effect that stays on a fighter for some rounds. */
export class BattleRoundEffect {
  private obj: Skeleton | null = null
  private value = 0

  constructor(private readonly on_remove?: () => void) {}

  IsOn(): boolean {
    return this.obj !== null
  }

  /** Takes the place of the one before. */
  Set(obj: Skeleton, rounds: number): void {
    this.Remove()
    this.obj = obj
    this.value = rounds
  }

  moveTo(x: number, y: number): void {
    this.obj?.moveTo(x, y)
  }

  /** What was given for 0 rounds stays until something removes it. */
  RoundEnd(): void {
    if (this.obj && --this.value === 0) this.Remove()
  }

  Remove(): void {
    if (!this.obj) return
    this.obj.destroy()
    this.obj = null
    this.on_remove?.()
  }
}
