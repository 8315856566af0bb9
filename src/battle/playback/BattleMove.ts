import type { Point } from '../../engine'

/** A walk in a straight line whose pace counts along the ground's x axis. */
export class BattleMove {
  private readonly start: Point
  private readonly total_dis: number
  private pass_time = 0

  constructor(
    start: Point,
    private readonly end: Point,
    /** Design units a second. */
    private readonly speed: number,
    /** Who waits for the arrival. */
    readonly end_cb: () => void,
  ) {
    this.start = { ...start }
    this.total_dis = Math.abs(end.x - start.x)
  }

  /** Where the walker is after so many more seconds, and whether that is the end. */
  Update(elapse_time: number): { next: Point; is_end: boolean } {
    this.pass_time += elapse_time
    const part = (this.speed * this.pass_time) / this.total_dis
    if (part > 1) return { next: this.end, is_end: true }
    const { start, end } = this
    const along = part || 0
    const next = { x: start.x + (end.x - start.x) * along, y: start.y + (end.y - start.y) * along }
    return { next, is_end: false }
  }
}
