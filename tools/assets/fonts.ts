/*
 * Cuts a font, found the way Node resolves a package, down to the given characters and writes it
 * as WOFF2.
 */
import { readFile } from 'node:fs/promises'
import { createRequire } from 'node:module'
import subsetFont from 'subset-font'
import { writeWhole } from './store'

export async function cutFont(source: string, characters: string, file: string): Promise<void> {
  const font = await readFile(createRequire(import.meta.url).resolve(source))
  await writeWhole(file, await subsetFont(font, characters, { targetFormat: 'woff2' }))
}
