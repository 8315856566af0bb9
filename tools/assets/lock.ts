import { rmSync } from 'node:fs'
import { mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises'
import { dirname } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'

/** Runs one task at a time among all processes that use the same lock file. */
export async function withLock<T>(file: string, task: () => Promise<T>): Promise<T> {
  const release = await takeLock([file])
  try {
    return await task()
  } finally {
    release()
  }
}

/** Waits until one of the lock files is free and takes it. That of a process that has ended counts as free. */
export async function takeLock(files: string[], onWait?: () => void): Promise<() => void> {
  await Promise.all(files.map(file => mkdir(dirname(file), { recursive: true })))
  for (let round = 0; ; round++) {
    for (const file of files) if (await tryLock(file)) return () => rmSync(file, { force: true })
    if (round === 0) onWait?.()
    await wait(100)
  }
}

async function tryLock(file: string): Promise<boolean> {
  try {
    await writeFile(file, String(process.pid), { flag: 'wx' })
    return true
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error
    const owner = await readFile(file, 'utf8').catch(() => '')
    if (!owner || isAlive(Number(owner))) return false
    await takeAway(file, owner)
    return tryLock(file)
  }
}

/** Several may find the same dead owner; only the one that still finds its mark may remove it. */
async function takeAway(file: string, owner: string): Promise<void> {
  const aside = `${file}.${process.pid}`
  try {
    await rename(file, aside)
    if ((await readFile(aside, 'utf8')) !== owner) await rename(aside, file)
  } catch {
    return
  }
  await rm(aside, { force: true })
}

function isAlive(pid: number): boolean {
  try {
    process.kill(pid, 0)
    return true
  } catch (error) {
    return (error as NodeJS.ErrnoException).code === 'EPERM'
  }
}
