import { readdir, stat } from 'node:fs/promises'
import { join, relative } from 'node:path'
import { type Kind, kinds } from './evaluate'

export interface Source {
  kind: Kind
  /** From the root: "assets/scenes/login/LoginView.ts". */
  file: string
  /** Below the folder of its kind and without ending: "login/LoginView". */
  name: string
}

/** All files below a folder, as paths from the root. */
export async function filesBelow(root: string, folder: string): Promise<string[]> {
  const entries = await readdir(join(root, folder), { withFileTypes: true, recursive: true })
  return entries
    .filter(entry => entry.isFile() && !entry.name.endsWith('.test.ts'))
    .map(entry => relative(root, join(entry.parentPath, entry.name)).replaceAll('\\', '/'))
    .sort()
}

/** What tells whether files changed. */
export async function marksOf(root: string, files: string[]): Promise<Record<string, string>> {
  const marks = files.map(async file => {
    const entry = await stat(join(root, file)).catch(() => null)
    return [file, entry ? `${entry.mtimeMs} ${entry.size}` : '']
  })
  return Object.fromEntries(await Promise.all(marks))
}

export function sourcesAmong(files: string[]): Source[] {
  const sources: Source[] = []
  for (const file of files) {
    const [, kind, name] = /^assets\/(\w+)\/(.+)\.ts$/.exec(file) ?? []
    if (kinds.includes(kind as Kind)) sources.push({ kind: kind as Kind, file, name: name! })
  }
  return sources
}
