import type { CrossRacersItem } from './records'

/** Where on the screen a racer starts, where the leader is held, and where the finish line comes to rest. */
const START_X = 50
const LEADER_X = 450
const FINISH_X = 553
/** A racer that has passed the line stays in sight. */
const LAST_X = 640
const UNITS_A_PIXEL = 2
/** Seconds in which two thirds of a correction are made. */
const CATCH_UP = 0.35
/** The server's clock is known to the second only: what was measured within that is taken as just measured. */
const FRESH = 1

interface Runner {
  measured: CrossRacersItem
  /** Where the server's figures put it now. */
  distance: number
  /** By how much the screen still differs from that, so that no racer ever jumps. */
  slack: number
}

const IsSameRun = (a: CrossRacersItem, b: CrossRacersItem) =>
  a.start_time === b.start_time && a.cur_dis === b.cur_dis && a.cur_speed === b.cur_speed

/** Turns the server's speeds and distances into smooth places on the screen. */
export class TrackMotion {
  /** Pixels that the land has moved to the left. */
  scroll = 0
  private readonly runners = new Map<number, Runner>()

  constructor(private readonly total_distance: number) {}

  get finish_x(): number {
    return this.ToScreen(this.total_distance)
  }

  /** All racers stand at the start. */
  Reset(): void {
    this.runners.clear()
    this.scroll = 0
  }

  /** `now` is the server's time, or that at which the racers stopped. Nobody ran before the start. */
  Take(racers: readonly CrossRacersItem[], now: number, started_at = 0): void {
    for (const measured of racers) {
      const old = this.runners.get(measured.racer_index)
      if (old && IsSameRun(old.measured, measured)) continue
      const age = now - Math.max(measured.start_time, started_at)
      const distance = measured.cur_dis + (age > FRESH ? measured.cur_speed * age : 0)
      this.runners.set(measured.racer_index, {
        measured,
        distance,
        slack: old ? old.distance + old.slack - distance : 0,
      })
    }
    this.Step(0, false)
  }

  Step(seconds: number, is_running: boolean): void {
    const kept = Math.exp(-seconds / CATCH_UP)
    let lead = 0
    for (const runner of this.runners.values()) {
      if (is_running) runner.distance += runner.measured.cur_speed * seconds
      runner.slack *= kept
      lead = Math.max(lead, runner.distance + runner.slack)
    }
    const most = START_X + this.total_distance / UNITS_A_PIXEL - FINISH_X
    this.scroll = Math.max(0, Math.min(most, START_X + lead / UNITS_A_PIXEL - LEADER_X))
  }

  GetX(racer_index: number): number {
    const runner = this.runners.get(racer_index)
    return Math.min(LAST_X, this.ToScreen(runner ? runner.distance + runner.slack : 0))
  }

  GetDistance(racer_index: number): number {
    return this.runners.get(racer_index)?.distance ?? 0
  }

  private ToScreen(distance: number): number {
    return START_X + distance / UNITS_A_PIXEL - this.scroll
  }
}
