/*
 * Checks takeLock against real files in a fresh temporary folder, while dates and timers run on a
 * fake clock that moves only when a caller waits.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { takeLock } from './lock'

// Time passes while somebody waits.
vi.mock('node:timers/promises', () => ({
  // Moving the clock fires the renewals and releases that are due; setImmediate isn't faked and
  // still lets pending promises run.
  async setTimeout(ms: number) {
    vi.advanceTimersByTime(ms)
    await new Promise(setImmediate)
  },
}))

let folder: string
let file: string

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout', 'setInterval'] })
  vi.spyOn(console, 'log').mockReturnValue()
  folder = mkdtempSync(join(tmpdir(), 'lock-'))
  file = join(folder, 'lock')
})
afterEach(() => {
  vi.useRealTimers()
  vi.restoreAllMocks()
  rmSync(folder, { recursive: true })
})

test.each([
  ['whose number another process has by now', String(process.pid)],
  ['before it wrote its number', ''],
])('a lock is free when its owner was stopped %s', async (_, owner) => {
  // Both owners pass for running, so only a date unchanged after 300 rounds frees the file. The
  // message comes in round 10.
  writeFileSync(file, owner)
  await takeLock([file], 'the build has ended')
  expect(console.log).toHaveBeenCalledExactlyOnceWith('Waiting until the build has ended ...')
})

test('an owner keeps its lock for as long as it needs', async () => {
  const release = await takeLock([file], '')
  const finish = vi.fn(release)
  // That is 6000 rounds of 100 ms, twenty times the 300 after which an unrenewed file counts as
  // abandoned.
  setTimeout(finish, 600_000)
  await takeLock([file], '')
  expect(finish).toHaveBeenCalled()
})
