import { type Container, type ImageSource, Rectangle, Texture } from 'pixi.js'
import { clock } from '../clock'
import { NodeContainer } from './node-container'

/** Whoever draws a picture: told each time when the picture at its path arrives or goes; it then asks `textureOf`. */
export interface PictureUser {
  readonly view: Container | null
  pictureChanged(path: string): void
}

interface Held {
  sheet: Sheet
  texture: Texture
  size: { width: number; height: number }
  cuts: Map<string, Texture> | null
}
interface Sheet {
  id: number
  path: string
  source: ImageSource
  frames?: Frames
  paths: string[]
  /** Draws it once more from its file. */
  draw?: Draw
  /** When one of its pictures was last found on the stage. */
  shownAt: number
  waking: Promise<boolean> | null
}
type Frames = Record<string, [x: number, y: number, width: number, height: number]>
type Draw = () => Promise<ImageSource>

/** Milliseconds off the stage after which a sheet gives its pixels back. */
const FALLS_ASLEEP_AFTER = 60_000
/** Bytes below which a sheet stays awake: item icons come back in dozens at once, and nobody should see them wake. */
const WORTH_SLEEPING = 128 * 1024

const users = new Map<string, Set<PictureUser>>()
const held = new Map<string, Held>()
const sheets = new Map<string, Sheet>()
/** Their pictures keep size and texture, but are transparent. */
const asleep = new Set<Sheet>()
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

/** Whether anybody shows a picture of the sheet, or waits for it. */
export const isShown = (path: string): boolean => (sheets.get(path)?.paths ?? [path]).some(name => users.has(name))

/** The pictures that somebody waits to show. */
export const awaitedPictures = (): string[] => [...users.keys()].filter(path => !held.has(path))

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

/**
 * Holds a decoded sheet: as one picture under its own path, or as the named pictures of an atlas. One that can be drawn
 * again may sleep while nobody shows it.
 */
export function holdSheet(path: string, source: ImageSource, frames?: Frames, draw?: Draw): void {
  dropSheet(path)
  // The game frees pictures itself; a collector of its own would only make them travel to the card again.
  source.autoGarbageCollect = false
  const paths = frames ? Object.keys(frames) : [path]
  const sheet: Sheet = { id: ++lastId, path, source, frames, paths, draw, shownAt: clock.now, waking: null }
  sheets.set(path, sheet)
  pathById.set(sheet.id, path)
  count(sheet)
  for (const name of sheet.paths) {
    const frame = frames?.[name]
    const texture = new Texture({ source, frame: frame && new Rectangle(...frame) })
    held.set(name, { sheet, texture, size: { width: texture.width, height: texture.height }, cuts: null })
  }
  tell(sheet.paths)
}

export function dropSheet(path: string): void {
  const sheet = sheets.get(path)
  if (!sheet) return
  sheets.delete(path)
  asleep.delete(sheet)
  pathById.delete(sheet.id)
  if (bytes) delete bytes[sheet.id]
  for (const name of sheet.paths) held.delete(name)
  tell(sheet.paths)
  empty(sheet.source)
}

const isWithin = (root: Container, view: Container | null): boolean =>
  view === root || (view !== null && isWithin(root, view instanceof NodeContainer ? view.home : view.parent))

/** Sends to sleep what has long been off the stage. What is only hidden there stays awake: it may show at any moment. */
export function letSleep(stage: Container): void {
  const isOnStage = ({ view }: PictureUser) => isWithin(stage, view)
  for (const sheet of sheets.values()) {
    if (!sheet.draw || asleep.has(sheet) || bytesOf(sheet.source) < WORTH_SLEEPING) continue
    if (sheet.paths.some(path => [...(users.get(path) ?? [])].some(isOnStage))) sheet.shownAt = clock.now
    if (clock.now - sheet.shownAt < FALLS_ASLEEP_AFTER) continue
    asleep.add(sheet)
    empty(sheet.source)
    count(sheet)
  }
}

/**
 * For who is about to show a picture, or the sheet at its path: null when it is awake, and then it stays so for a while;
 * else it resolves when it can be drawn again.
 */
export function wake(path: string): Promise<boolean> | null {
  const sheet = sheets.get(path) ?? held.get(path)?.sheet
  if (!sheet) return null
  sheet.shownAt = clock.now
  return asleep.has(sheet) ? wakeSheet(sheet) : null
}

export const isAnyWaking = (): boolean => [...asleep].some(sheet => sheet.waking)

/** What came back to the stage without a word is found by its drawing. */
export function wakeDrawn(): void {
  for (const sheet of asleep) if (sheet.source._gcLastUsed >= 0) wakeSheet(sheet)
}

function wakeSheet(sheet: Sheet): Promise<boolean> {
  sheet.waking ??= sheet.draw!().then(
    source => {
      if (asleep.has(sheet)) holdSheet(sheet.path, source, sheet.frames, sheet.draw)
      else empty(source)
      return true
    },
    () => {
      sheet.waking = null
      return false
    },
  )
  return sheet.waking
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
  source._gcLastUsed = -1
  if (image && 'close' in image) image.close()
}

export const pathOfPicture = (id: number): string | null => pathById.get(id) ?? null
export const pictureBytes = (): Record<number, number> | null => bytes
export function countBytes(map: Record<number, number> | null): void {
  bytes = map
  for (const sheet of sheets.values()) count(sheet)
}
const bytesOf = (source: ImageSource): number => source.pixelWidth * source.pixelHeight * 4
function count({ id, source }: Sheet): void {
  if (bytes) bytes[id] = bytesOf(source)
}
