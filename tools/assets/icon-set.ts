/*
 * Splits a large icon set once into a text file of icons and an index of their places, then serves
 * single icons from these. The index is parsed on each call of iconSet, but an icon is read only
 * when someone asks for it.
 */
import { randomUUID } from 'node:crypto'
import {
  closeSync,
  existsSync,
  mkdirSync,
  openSync,
  readFileSync,
  readSync,
  renameSync,
  statSync,
  writeFileSync,
} from 'node:fs'
import { basename, dirname, join } from 'node:path'

interface Icon {
  body: string
  width?: number
  height?: number
}
interface IconSet {
  icons: Record<string, Icon>
  aliases?: Record<string, { parent: string }>
}
interface Index {
  aliases: IconSet['aliases']
  places: Record<string, [from: number, length: number]>
}

/**
 * An icon set of which only the icons in use are read. The files of such sets have up to 100 MB, and parsing one
 * takes longer than building everything else that a small change touches.
 */
export function iconSet(source: string, cache: string): IconSet {
  const { size, mtimeMs } = statSync(source)
  // Size and time of change are part of the name, so an updated set is split anew.
  const name = `${basename(dirname(source))}-${size}-${mtimeMs}`
  const data = join(cache, `${name}.txt`)
  const index = join(cache, `${name}.json`)
  if (!existsSync(index)) split(source, data, index)
  const { aliases, places }: Index = JSON.parse(readFileSync(index, 'utf8'))
  const icons = new Proxy({} as Record<string, Icon>, {
    // Keeps each icon after its first read. An unknown name gives undefined, as with a plain
    // object.
    get: (held, key: string) => (held[key] ??= places[key] && JSON.parse(readPart(data, ...places[key]))),
    has: (_, key) => key in places,
    ownKeys: () => Object.keys(places),
    // Object.keys and spreading skip keys without an enumerable descriptor, and the target starts
    // out empty.
    getOwnPropertyDescriptor: () => ({ enumerable: true, configurable: true }),
  })
  return { icons, aliases }
}

function readPart(file: string, from: number, length: number): string {
  const bytes = Buffer.alloc(length)
  const handle = openSync(file, 'r')
  readSync(handle, bytes, 0, length, from)
  closeSync(handle)
  return bytes.toString('latin1')
}

function split(source: string, data: string, index: string): void {
  const { icons, aliases }: IconSet = JSON.parse(readFileSync(source, 'utf8'))
  const places: Index['places'] = {}
  const parts: string[] = []
  let at = 0
  for (const [name, icon] of Object.entries(icons)) {
    const text = JSON.stringify(icon)
    // Latin-1 writes one byte for each character, so text lengths serve as byte offsets: after a
    // first icon of 120 characters the second starts at 120. Icons must keep to characters up to
    // U+00FF.
    places[name] = [at, text.length]
    parts.push(text)
    at += text.length
  }
  mkdirSync(dirname(data), { recursive: true })
  writeWhole(data, parts.join(''), 'latin1')
  // Written last, because iconSet takes an existing index as proof that the data is there.
  writeWhole(index, JSON.stringify({ aliases, places }))
}

/** In the first build several threads come here at once. */
function writeWhole(file: string, text: string, encoding: BufferEncoding = 'utf8'): void {
  // Each writer has its own part file, and renaming it shows readers either nothing or the whole
  // text.
  const part = `${file}.${randomUUID()}.part`
  writeFileSync(part, text, encoding)
  renameSync(part, file)
}
