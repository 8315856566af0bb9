import { MIDNIGHT, nextDay } from './calendar'
import { follow, type Job, now, type Schedule } from './clock'
import type { Game } from './game'
import type { Role } from './role'

/** When something of an owner is due, as its state has it now; 0 is never. */
type DueTime<T> = (owner: T) => number | undefined

/** What a world does at its times. What came due while the server was stopped is done when it starts, once. */
export class Agenda implements Schedule {
  private readonly jobs = new Set<Job>()
  private readonly dues: (() => Job | undefined)[] = []
  /** A job that was overdue when it was entered doesn't take the time back. */
  private reached = now()
  readonly close = follow(this)

  constructor(private readonly game: Game) {}

  /**
   * Watches a time in every role's state: `agenda.due(role => farm(role).ripeAt, harvest)`. Whoever sets that time
   * has nothing more to do; `settle` clears it or moves it on.
   */
  due(timeOf: DueTime<Role>, settle: (role: Role) => void): void {
    this.watch(() => this.game.everyRole(), timeOf, settle)
  }

  /** The same for a time in the world's state. */
  worldDue(timeOf: DueTime<Game>, settle: (game: Game) => void): void {
    this.watch(() => [this.game], timeOf, settle)
  }

  /** Once a day. Jobs of the same hour run in the order in which they were entered. */
  eachDay(job: () => void, hour = MIDNIGHT): void {
    this.repeat(time => nextDay(time, hour), job)
  }

  /** Again and again: `next` gives the first time after the one it is asked with. */
  repeat(next: (time: number) => number, job: () => void): void {
    let time = next(now())
    this.worldDue(
      () => time,
      () => {
        time = next(time)
        job()
      },
    )
  }

  /** For a moment's delay that may be lost when the server stops. The returned function calls it off. */
  after(seconds: number, run: () => void): () => void {
    const job: Job = {
      time: now() + seconds,
      run: () => {
        this.jobs.delete(job)
        this.game.act('A delayed job', run)
      },
    }
    this.jobs.add(job)
    return () => this.jobs.delete(job)
  }

  next(): Job | undefined {
    let first: Job | undefined
    for (const job of [...this.dues.map(due => due()), ...this.jobs]) {
      if (job && (!first || job.time < first.time)) first = job
    }
    if (!first) return undefined
    const { run } = first
    const time = Math.max(first.time, this.reached)
    return {
      time,
      run: () => {
        this.reached = time
        run()
      },
    }
  }

  jumped(): void {
    for (const role of this.game.online()) role.push(9001, 'I', now())
  }

  private watch<T>(owners: () => Iterable<T>, timeOf: DueTime<T>, settle: (owner: T) => void): void {
    /** Times that their settling left as they were: done again, they would hold up the world for ever. */
    const stuck = new Map<T, number>()
    const jobOf = (owner: T, time: number): Job => ({
      time,
      run: () =>
        this.game.act('A job that came due', () => {
          stuck.set(owner, time)
          settle(owner)
          if (timeOf(owner) === time) throw new Error(`${settle.name} has left its time standing`)
          stuck.delete(owner)
        }),
    })
    /** Owners whose state can't be read: told of once, and no reason to stop the clock for all others. */
    const broken = new Set<T>()
    const read = (owner: T) => {
      try {
        return timeOf(owner)
      } catch (error) {
        if (!broken.has(owner)) this.game.fault('Reading a due time', error)
        broken.add(owner)
        return undefined
      }
    }
    this.dues.push(() => {
      let first: Job | undefined
      for (const owner of owners()) {
        const time = read(owner)
        if (time && (!first || time < first.time) && stuck.get(owner) !== time) first = jobOf(owner, time)
      }
      return first
    })
  }
}
