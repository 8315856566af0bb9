import { appendFile, readdir, readFile, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { promisify } from 'node:util'
import { brotliCompress, gzip } from 'node:zlib'
import type { Plugin } from 'vite'
import { filesOf, isVersioned, writeVersion } from './assets/store.ts'

const TEXTS = /\.(html|js|css|json|atlas|sk)$/
const FONTS = 'node_modules/@expo-google-fonts'
const root = fileURLToPath(new URL('..', import.meta.url))
export const LICENSES = 'licenses.txt'

async function compressFile(file: string): Promise<void> {
  const text = await readFile(file)
  await writeFile(`${file}.br`, await promisify(brotliCompress)(text))
  await writeFile(`${file}.gz`, await promisify(gzip)(text))
}

/** Earlier builds and those of other branches leave their assets in public/ for a while: no new page asks for them. */
async function removeUnnamed(folder: string): Promise<void> {
  const named = new Set(filesOf(JSON.parse(await readFile(join(folder, 'version.json'), 'utf8'))))
  const files = (await readdir(folder, { recursive: true })).map(file => file.replaceAll('\\', '/'))
  const unnamed = files.filter(file => isVersioned(file) && !named.has(file))
  await Promise.all(unnamed.map(file => rm(join(folder, file))))
}

/** What the page shows besides its code: pictures and fonts. */
async function readNotices(): Promise<string> {
  const fonts = await readdir(join(root, FONTS))
  const files = ['tools/notices.md', ...fonts.map(font => `${FONTS}/${font}/LICENSE_FONT`)]
  return (await Promise.all(files.map(file => readFile(join(root, file), 'utf8')))).join('\n')
}

/**
 * Completes the built page: only the assets that it names, its version, all licences in one file, and "NAME.br" and
 * "NAME.gz" beside each text file for web servers to send in its place.
 */
export const ship = (): Plugin => ({
  name: 'ship',
  async writeBundle({ dir }) {
    await removeUnnamed(dir!)
    await writeVersion(dir!)
    await appendFile(join(dir!, LICENSES), await readNotices())
    // An operator may change the settings in a finished page.
    const files = (await readdir(dir!, { recursive: true })).filter(
      file => TEXTS.test(file) && !file.startsWith('platform'),
    )
    await Promise.all(files.map(file => compressFile(join(dir!, file))))
  },
})
