import { createHash, randomUUID } from 'node:crypto'
import { existsSync, statSync } from 'node:fs'
import { mkdir, readdir, readFile, rename, rm, utimes, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'

export const hash = (...parts: (string | Uint8Array)[]): string => {
  const sum = createHash('sha256')
  for (const part of parts) sum.update(part).update('\0')
  return sum.digest('hex').slice(0, 16)
}

/** Fills a file beside the target and renames it: no reader ever sees half a file, whoever else writes the same one. */
export async function writeWhole(file: string, data: string | Uint8Array): Promise<void> {
  const part = `${file}.${randomUUID()}.part`
  await mkdir(dirname(file), { recursive: true })
  await writeFile(part, data)
  await rename(part, file)
}

export async function writeIfChanged(file: string, data: string): Promise<void> {
  if ((await readFile(file, 'utf8').catch(() => null)) !== data) await writeWhole(file, data)
}

/** Pages that are open compare it with theirs, so it may only grow. */
export const writeVersion = (site: string) =>
  writeWhole(join(site, 'version/version.txt'), String(Math.floor(Date.now() / 1000)))

/** Hears how much of what a build has to make is done. More may turn up while it runs. */
export type Count = (done: number, all: number) => void

/** Results by a hash of all that they were made from. */
export class Cache {
  private readonly used = new Map<string, Promise<string>>()
  private done = 0
  private all = 0

  constructor(
    readonly folder: string,
    /** A hash of the code and the packages that make the results. */
    private readonly makers: string,
    private readonly count: Count = () => {},
  ) {}

  /** Several may ask for the same thing at once; it is made once. */
  make(key: string, make: (file: string) => Promise<unknown>): Promise<string> {
    const name = `${this.makers}-${key}`
    let made = this.used.get(name)
    if (!made) {
      const file = join(this.folder, name)
      const now = new Date()
      made = utimes(file, now, now)
        .catch(() => this.counted(make(file)))
        .then(() => file)
      this.used.set(name, made)
    }
    return made
  }

  private counted(making: Promise<unknown>): Promise<unknown> {
    this.all++
    return making.finally(() => this.count(++this.done, this.all))
  }

  /** Forgets what no build has asked for in a while. */
  async clean(maxAge: number): Promise<void> {
    await removeOld(this.folder, maxAge, name => !this.used.has(name))
  }
}

export type Names = Record<string, string | Record<string, string>>
export const filesOf = (names: Names): string[] =>
  Object.values(names).flatMap(name => (typeof name === 'string' ? name : Object.values(name)))

/** The folder that the page loads from. Every file carries a version in its name, and "version.json" lists them. */
export class Site {
  readonly names: Names = {}

  constructor(readonly folder: string) {}

  /** Takes a finished file over under a path; `detail` goes into the name ("@2x"). */
  async place(path: string, source: string | { text: string }, detail = '', ending?: string): Promise<string> {
    const data = typeof source === 'string' ? await readFile(source) : source.text
    const dot = path.lastIndexOf('.')
    const name = `${path.slice(0, dot)}-${hash(data).slice(0, 10)}${detail}${ending ?? path.slice(dot)}`
    const file = join(this.folder, name)
    if (!existsSync(file)) await writeWhole(file, data)
    return name
  }

  /** Removes what nothing names any more. Pages that are open still ask for it, so it stays for a while. */
  async clean(maxAge: number, before: string[]): Promise<void> {
    const kept = new Set(filesOf(this.names))
    const now = new Date()
    const retired = before.filter(name => isVersioned(name) && !kept.has(name))
    await Promise.all(retired.map(name => utimes(join(this.folder, name), now, now).catch(() => {})))
    await removeOld(this.folder, maxAge, name => isVersioned(name) && !kept.has(name))
  }
}

export const isVersioned = (name: string) => /-[0-9a-f]{10}(@2x)?\.\w+(\.[\w-]+\.part)?$/.test(name)

/** Removes files that were last written so many ms ago. */
export async function removeOld(folder: string, maxAge: number, unused = (_name: string) => true): Promise<void> {
  const oldest = Date.now() - maxAge
  for (const entry of await readdir(folder, { withFileTypes: true, recursive: true })) {
    const file = join(entry.parentPath, entry.name)
    const name = file.slice(folder.length + 1).replaceAll('\\', '/')
    if (!entry.isFile() || !unused(name)) continue
    // Another build may have renamed or removed it since it was listed.
    const written = statSync(file, { throwIfNoEntry: false })?.mtimeMs
    if (written !== undefined && written < oldest) await rm(file, { force: true })
  }
}
