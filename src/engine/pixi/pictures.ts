import { type ImageSource, Rectangle, Texture } from 'pixi.js'

/** Whoever draws a picture: told each time when the picture at its path arrives or goes; it then asks `textureOf`. */
export interface PictureUser {
  pictureChanged(path: string): void
}

interface Held {
  texture: Texture
  size: { width: number; height: number }
  cuts: Map<string, Texture> | null
}
interface Sheet {
  id: number
  source: ImageSource
  paths: string[]
}
type Frames = Record<string, [x: number, y: number, width: number, height: number]>

const users = new Map<string, Set<PictureUser>>()
const held = new Map<string, Held>()
const sheets = new Map<string, Sheet>()
const pathById = new Map<number, string>()
let bytes: Record<number, number> | null = null
let lastId = 0

export function watchPicture(path: string, user: PictureUser): void {
  const watching = users.get(path)
  if (watching) watching.add(user)
  else users.set(path, new Set([user]))
}

export function unwatchPicture(path: string, user: PictureUser): void {
  const watching = users.get(path)
  if (watching?.delete(user) && watching.size === 0) users.delete(path)
}

/** Whether anybody shows the picture at a path, or waits for it; for an atlas, one of its pictures. */
export const isShown = (path: string): boolean => (sheets.get(path)?.paths ?? [path]).some(name => users.has(name))

function tell(paths: string[]): void {
  for (const path of paths) for (const user of [...(users.get(path) ?? [])]) user.pictureChanged(path)
}

/** The texture of a held picture, or null. It dies with the picture: watch the path while you show it. */
export const textureOf = (path: string): Texture | null => held.get(path)?.texture ?? null

/** Width and height of a held picture in design units. */
export const sizeOf = (path: string): { width: number; height: number } | null => held.get(path)?.size ?? null

/** A part of a held picture, in its own units; shared by all who ask for the same part. */
export function cutOf(path: string, x: number, y: number, width: number, height: number): Texture | null {
  const picture = held.get(path)
  if (!picture) return null
  const { source, frame } = picture.texture
  const key = `${x},${y},${width},${height}`
  picture.cuts ??= new Map()
  let cut = picture.cuts.get(key)
  if (!cut) {
    cut = new Texture({ source, frame: new Rectangle(frame.x + x, frame.y + y, width, height) })
    picture.cuts.set(key, cut)
  }
  return cut
}

/** Holds a decoded sheet: as one picture under its own path, or as the named pictures of an atlas. */
export function holdSheet(path: string, source: ImageSource, frames?: Frames): void {
  dropSheet(path)
  // The game frees pictures itself; a collector of its own would only make them travel to the card again.
  source.autoGarbageCollect = false
  const sheet: Sheet = { id: ++lastId, source, paths: frames ? Object.keys(frames) : [path] }
  sheets.set(path, sheet)
  pathById.set(sheet.id, path)
  count(sheet)
  for (const name of sheet.paths) {
    const frame = frames?.[name]
    const texture = new Texture({ source, frame: frame && new Rectangle(...frame) })
    held.set(name, { texture, size: { width: texture.width, height: texture.height }, cuts: null })
  }
  tell(sheet.paths)
}

export function dropSheet(path: string): void {
  const sheet = sheets.get(path)
  if (!sheet) return
  sheets.delete(path)
  pathById.delete(sheet.id)
  if (bytes) delete bytes[sheet.id]
  for (const name of sheet.paths) held.delete(name)
  tell(sheet.paths)
  empty(sheet.source)
}

/** Whoever still draws from a dropped sheet gets transparent pixels: a destroyed source would stop the whole frame. */
function empty(source: ImageSource): void {
  const image = source.resource
  source.unload()
  // A batch that still names it makes a texture of it again, which nobody else would free.
  source.autoGarbageCollect = true
  source.resource = null as never
  source.uploadMethodId = ''
  source.pixelWidth = source.pixelHeight = 1
  if ('close' in image) image.close()
}

export const pathOfPicture = (id: number): string | null => pathById.get(id) ?? null
export const pictureBytes = (): Record<number, number> | null => bytes
export function countBytes(map: Record<number, number> | null): void {
  bytes = map
  for (const sheet of sheets.values()) count(sheet)
}
function count({ id, source }: Sheet): void {
  if (bytes) bytes[id] = source.pixelWidth * source.pixelHeight * 4
}
