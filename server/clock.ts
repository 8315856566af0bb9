/** The only place of the server that reads the time or sets a timer. Times are in seconds, as messages carry them. */

export interface Job {
  time: number
  run(): void
}

/** Who has work for the clock. */
export interface Schedule {
  /** The earliest that waits. */
  next(): Job | undefined
  /** The time has moved further than any client expects. */
  jumped(): void
}

const schedules = new Set<Schedule>()
/** How far the world is ahead of the machine. */
let lead = 0
/** The time while it stands still: during a job, and in tests. */
let standing: number | null = null
let timer: NodeJS.Timeout | undefined

export const machineTime = () => Math.floor(Date.now() / 1000)

export const now = (): number => standing ?? machineTime() + lead

/** The clock runs on from this time. Nothing that lies between is done. */
export function setTime(time: number): void {
  standing = null
  lead = time - machineTime()
}

/** The clock runs on so far ahead of the machine's, and never from an earlier time than it shows. */
export function runAhead(seconds: number): void {
  setTime(Math.max(now(), machineTime() + seconds))
}

/** The clock stands at this time until it is advanced. */
export function holdTime(time: number): void {
  standing = time
}

/** How far the world has been moved ahead of the machine's clock. */
export const leadOfWorld = (): number => lead

/** Does all that is due, in order, each job at its own time. Gives the time up to which all is done. */
export function settle(): number {
  const [end, before] = [now(), standing]
  try {
    for (let job = earliest(); job && job.time <= end; job = earliest()) {
      standing = job.time
      job.run()
    }
  } finally {
    standing = before
  }
  return end
}

/** Moves the time forward, with all that happens on the way. */
export function advance(seconds: number): void {
  if (standing === null) lead += seconds
  else standing += seconds
  settle()
  if (seconds > 0) for (const schedule of schedules) schedule.jumped()
}

/** Serves a schedule until the returned function is called. */
export function follow(schedule: Schedule): () => void {
  schedules.add(schedule)
  if (!timer) tick()
  return () => schedules.delete(schedule)
}

/** Time of the machine, for what happens on the wire and not in the world. */
export const pause = (ms: number): Promise<void> => new Promise(done => setTimeout(done, ms))

function earliest(): Job | undefined {
  let first: Job | undefined
  for (const schedule of schedules) {
    const job = schedule.next()
    if (job && (!first || job.time < first.time)) first = job
  }
  return first
}

/** Looks at the start of each second, so that nobody has to report a changed time. */
function tick(): void {
  const look = () => {
    tick()
    if (standing === null) settle()
  }
  timer = setTimeout(look, 1000 - (Date.now() % 1000)).unref()
}
