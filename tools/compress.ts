import { readdir, readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, gzip } from 'node:zlib'
import type { Plugin } from 'vite'

const TEXTS = /\.(html|js|json|atlas|sk)$/

async function compressFile(file: string): Promise<void> {
  const text = await readFile(file)
  await writeFile(`${file}.br`, await promisify(brotliCompress)(text))
  await writeFile(`${file}.gz`, await promisify(gzip)(text))
}

/** Puts "NAME.br" and "NAME.gz" beside each text file of the built page, for web servers to send in its place. */
export const compress = (): Plugin => ({
  name: 'compress',
  async writeBundle({ dir }) {
    // An operator may change the settings in a finished page.
    const files = (await readdir(dir!, { recursive: true })).filter(
      file => TEXTS.test(file) && !file.startsWith('platform'),
    )
    await Promise.all(files.map(file => compressFile(join(dir!, file))))
  },
})
