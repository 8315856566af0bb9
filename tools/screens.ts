import { readFile } from 'node:fs/promises'
import { fileURLToPath } from 'node:url'
import type { Page } from 'playwright-core'
import { filesBelow } from './assets/sources'

const root = fileURLToPath(new URL('..', import.meta.url))

export const isFolder = (name: string) => /^src(\/|$)/.test(name)

/** The sources below a folder such as "src/box", and the classes that they declare. */
export async function sourcesOf(folder: string): Promise<{ files: string[]; classes: string[] }> {
  const files = await filesBelow(root, folder)
  const texts = await Promise.all(files.map(file => readFile(`${root}${file}`, 'utf8')))
  const classes = texts.flatMap(text => [...text.matchAll(/\bclass (\w+)/g)].map(([, name]) => name!))
  return { files: files.map(file => `/${file}`), classes }
}

/** Waits until the page offers its screens, and gives the keys for some names: each a key, or a folder of screens. */
export async function screenKeys(page: Page, names: string[]): Promise<string[]> {
  await page.waitForFunction(() => window.screens)
  const keysOf = async (name: string) => {
    if (!isFolder(name)) return [name]
    return page.evaluate(({ classes, files }) => window.screens!.among(classes, files), await sourcesOf(name))
  }
  return [...new Set((await Promise.all(names.map(keysOf))).flat())]
}

/** Screens by the day of the server on which they have live data, the earliest day first. */
export async function byDay(page: Page, keys: string[]): Promise<[day: number, keys: string[]][]> {
  const days = await page.evaluate(names => names.map(window.screens!.dayOf), keys)
  return [...new Set(days)].sort((a, b) => a - b).map(day => [day, keys.filter((_, place) => days[place] === day)])
}
