import { mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises'
import { dirname } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'

/** Runs one task at a time among all processes that use the same lock file. */
export async function withLock<T>(file: string, task: () => Promise<T>): Promise<T> {
  await mkdir(dirname(file), { recursive: true })
  for (;;) {
    try {
      await writeFile(file, String(process.pid), { flag: 'wx' })
      break
    } catch (error) {
      if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error
      const owner = await readFile(file, 'utf8').catch(() => '')
      if (owner && !isAlive(Number(owner))) await takeAway(file, owner)
      else await wait(50)
    }
  }
  try {
    return await task()
  } finally {
    await rm(file, { force: true })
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
