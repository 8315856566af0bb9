import {
  closeSync,
  futimesSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeSync,
} from 'node:fs'
import { dirname } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'

const RENEWAL_MS = 1000
const ROUND_MS = 100
/** After so many rounds of waiting the user is told. */
const QUIET = 10
/** Within so many even a busy owner has renewed its file. Rounds, since a clock would count a sleep of the machine. */
const PATIENCE = 300

/** Waits until one of the lock files is free and takes it. `end` tells the user what has to happen first. */
export async function takeLock(files: string[], end: string): Promise<() => void> {
  for (const file of files) mkdirSync(dirname(file), { recursive: true })
  const dates = new Map<string, number>()
  for (let round = 0; ; round++) {
    for (const file of files) {
      const release = tryLock(file)
      if (release) return release
      const date = dateOf(file)
      const isDue = round % PATIENCE === 0
      if (hasEnded(file) || (isDue && date === dates.get(file))) takeAway(file, date)
      if (isDue) dates.set(file, date)
    }
    if (round === QUIET) console.log(`Waiting until ${end} ...`)
    await wait(ROUND_MS)
  }
}

function tryLock(file: string): (() => void) | undefined {
  try {
    const lock = openSync(file, 'wx')
    writeSync(lock, String(process.pid))
    const renewal = setInterval(() => futimesSync(lock, new Date(), new Date()), RENEWAL_MS).unref()
    return () => {
      clearInterval(renewal)
      closeSync(lock)
      rmSync(file, { force: true })
    }
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error
    return undefined
  }
}

const dateOf = (file: string): number => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0

/** Whether no process has the owner's number. One that has it may be another. */
function hasEnded(file: string): boolean {
  try {
    process.kill(Number(readFileSync(file, 'utf8')), 0)
    return false
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'ESRCH'
  }
}

/** Several may find the same file abandoned; only the one that still finds its date may remove it. */
function takeAway(file: string, date: number): void {
  const aside = `${file}.${process.pid}`
  try {
    renameSync(file, aside)
    if (dateOf(aside) === date) rmSync(aside)
    else renameSync(aside, file)
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'ENOENT') throw error
  }
}
