import { ImageSource } from 'pixi.js'
import { call, Emitter } from './base'
import { clock } from './clock'
import { fetchFile, halve, isPassing, readFont, readSound, Versions } from './device/files'
import {
  awaitedPictures,
  countBytes,
  dropSheet,
  holdSheet,
  isAnyWaking,
  isShown,
  pathOfPicture,
  pictureBytes,
  sizeOf,
  wake,
} from './pixi/pictures'
import { checkSkeleton } from './skeletons/skeleton-check'
import type { SkeletonFile } from './skeletons/skeleton-format'

export { cutOf, type PictureUser, textureOf, unwatchPicture, watchPicture } from './pixi/pictures'

export type Kind = 'json' | 'text' | 'image' | 'atlas' | 'font' | 'sound' | 'skeleton' | 'bytes'
export interface Item {
  path: string
  kind?: Kind
}
export interface LoadOptions {
  done?: (ok: boolean) => void
  /** The part of the list that is through, 0 to 1. */
  progress?: (done: number) => void
  priority?: number
  /** Milliseconds for which a file that the line has lost is asked for again before it counts as failed. */
  patience?: number
}
interface AtlasSheet {
  image: string
  frames: Record<string, [number, number, number, number]>
}
interface AtlasFile extends AtlasSheet {
  /** Further sheets for what didn't fit on the first. */
  more?: AtlasSheet[]
}
interface Request {
  path: string
  kind: Kind
  priority: number
  patientUntil: number
  waiting: ((ok: boolean) => void)[]
}

const atlasFolder = 'res/atlas/'
/** Milliseconds between two tries of a patient request. */
const shortPause = 1000
/** Those until all that was lost is asked for again. Each time in vain they grow by half, as long as the line is away. */
const [firstPause, longestPause] = [5000, 60_000]
const requestsAtOnce = 6
const kinds: Record<string, Kind> = {
  json: 'json',
  scene: 'json',
  txt: 'text',
  atlas: 'atlas',
  sk: 'skeleton',
  png: 'image',
  jpg: 'image',
  jpeg: 'image',
  webp: 'image',
  ttf: 'font',
  otf: 'font',
  woff: 'font',
  woff2: 'font',
  mp3: 'sound',
  ogg: 'sound',
  wav: 'sound',
}
const kindOf = (path: string): Kind => kinds[/\.(\w+)(?:[?#].*)?$/.exec(path)?.[1]?.toLowerCase() ?? ''] ?? 'bytes'
const sheetPath = (skeleton: string): string => skeleton.replace(/\.\w+$/, '.png')
const sheetBySkeleton = new WeakMap<object, string>()

/** The path of the sheet that came along with a loaded skeleton file. */
export const sheetOf = (file: SkeletonFile): string => sheetBySkeleton.get(file) ?? ''

/** Lets the stage bring a picture to the graphics card in small steps before anybody shows it. */
let upload: ((source: ImageSource) => Promise<void>) | null = null
export function uploadWith(fn: typeof upload): void {
  upload = fn
}

/** Drawing looks at two pixels each way only: a picture shrunk much further than to a half turns jagged. */
const halvedBelow = 0.9

/** Tells `fail` of each file that didn't come, and `retry` when those that the line has lost may come after all. */
class Loader extends Emitter {
  /** Device pixels for a design unit. Where they are few, fine pictures are shrunk smoothly when they arrive. */
  scale = 1
  /** Pixels drawn for one of the stage. */
  density = 1
  private readonly versions = new Versions()
  private readonly held = new Map<string, unknown>()
  private readonly requests = new Map<string, Request>()
  private readonly queue: Request[] = []
  private running = 0
  private pause = firstPause
  private isRetryDue = false
  private atlases: Record<string, string> = {}

  /** Chooses among the files that differ by language. */
  get language(): string {
    return this.versions.language
  }
  set language(value: string) {
    this.versions.language = value
  }

  get bytes(): Record<number, number> | null {
    return pictureBytes()
  }
  set bytes(map: Record<number, number> | null) {
    countBytes(map)
  }
  pathOf(id: number): string | null {
    return pathOfPicture(id)
  }

  /** Nothing is on its way. */
  get idle(): boolean {
    return this.running + this.queue.length === 0 && !isAnyWaking()
  }

  has(path: string): boolean {
    return this.held.has(path) || sizeOf(path) !== null
  }
  get(path: string): any {
    return this.held.get(path) ?? sizeOf(path)
  }

  /** Whether some node shows the picture, or one of the atlas. */
  isShown(path: string): boolean {
    return this.sheetsOf(path).some(isShown)
  }

  /** Name and address of each file that the version map knows in a folder. */
  filesIn(folder: string): [name: string, url: string][] {
    const paths = Object.keys(this.versions.names).filter(path => path.startsWith(folder))
    return paths.map(path => [path.slice(folder.length), this.versions.find(path).url])
  }

  load(what: string | Item | (string | Item)[], options: LoadOptions = {}): void {
    const { done, progress } = options
    const missing = new Map<string, Kind>()
    const waking = new Set<Promise<boolean>>()
    for (const item of Array.isArray(what) ? what : [what]) {
      const { path, kind } = typeof item === 'string' ? { path: item } : item
      if (!this.has(path)) missing.set(path, kind ?? kindOf(path))
      else for (const woken of this.sheetsOf(path).map(wake)) if (woken) waking.add(woken)
    }
    const all = missing.size + waking.size
    let left = all
    if (left === 0) {
      if (done) call(this, done, [true])
      return
    }
    let allArrived = true
    const arrived = (ok: boolean): void => {
      allArrived &&= ok
      left--
      if (progress) call(this, progress, [1 - left / all])
      if (left === 0 && done) call(this, done, [allArrived])
    }
    for (const [path, kind] of missing) this.ask(path, kind, options, arrived)
    for (const sheet of waking) void sheet.then(arrived)
  }

  drop(path: string): void {
    const thing = this.held.get(path)
    const sheets = this.sheetsOf(path)
    this.held.delete(path)
    if (typeof FontFace !== 'undefined' && thing instanceof FontFace) document.fonts.delete(thing)
    for (const sheet of sheets) dropSheet(sheet)
  }

  /** The sheets that came along with a held file; a picture is its own. */
  private sheetsOf(path: string): string[] {
    if (kindOf(path) === 'skeleton') return [sheetPath(path)]
    const { more = [] } = (kindOf(path) === 'atlas' && (this.held.get(path) as AtlasFile)) || {}
    return [path, ...more.map(({ image }) => path.slice(0, path.lastIndexOf('/') + 1) + image)]
  }

  useVersions(path: string, done: (ok: boolean) => void): void {
    this.useMap(path, done, map => {
      this.versions.names = map
    })
  }

  useAtlasMap(path: string, done: (ok: boolean) => void): void {
    this.useMap(path, done, map => {
      this.atlases = map
    })
  }

  private useMap(path: string, done: (ok: boolean) => void, use: (map: Record<string, any>) => void): void {
    this.load(path, {
      priority: 0,
      done: ok => {
        if (ok) use(this.get(path))
        this.drop(path)
        done(ok)
      },
    })
  }

  private ask(path: string, kind: Kind, options: LoadOptions, arrived: (ok: boolean) => void): void {
    const { priority = 1, patience = 0 } = options
    if (this.atlases[path]) {
      this.askAtlas(`${atlasFolder}${this.atlases[path]}.atlas`, path, options, arrived)
      return
    }
    let request = this.requests.get(path)
    if (!request) {
      request = { path, kind, priority, patientUntil: 0, waiting: [] }
      this.requests.set(path, request)
      this.enqueue(request)
    }
    request.priority = Math.min(request.priority, priority)
    request.patientUntil = Math.max(request.patientUntil, clock.now + patience)
    request.waiting.push(arrived)
  }

  private enqueue(request: Request): void {
    this.queue.push(request)
    // Loads asked for in one go start by priority, not by who came first.
    queueMicrotask(() => this.startNext())
  }

  private askAtlas(atlas: string, picture: string, options: LoadOptions, arrived: (ok: boolean) => void): void {
    const check = (ok: boolean): void => {
      if (ok && !this.has(picture)) this.fail(picture, `not in ${atlas}`)
      arrived(this.has(picture))
    }
    if (this.held.has(atlas)) check(true)
    else this.ask(atlas, 'atlas', options, check)
  }

  private startNext(): void {
    while (this.running < requestsAtOnce && this.queue.length > 0) {
      let next = 0
      for (let i = 1; i < this.queue.length; i++) if (this.queue[i]!.priority < this.queue[next]!.priority) next = i
      void this.run(this.queue.splice(next, 1)[0]!)
    }
  }

  private async run(request: Request): Promise<void> {
    const { path, kind, waiting } = request
    this.running++
    let reason: unknown = null
    try {
      if (!path) throw new Error('empty path')
      await this.fetch(path, kind)
    } catch (error) {
      reason = error ?? 'unknown reason'
    }
    this.running--
    this.startNext()
    if (isPassing(reason)) {
      if (clock.now < request.patientUntil) {
        clock.once(shortPause, request, () => this.enqueue(request))
        return
      }
      // Another host that doesn't allow the page's origin looks the same, for ever.
      if (!path.includes('//') && !this.isRetryDue) {
        this.isRetryDue = true
        clock.once(this.pause, this, this.retry)
      }
    }
    this.requests.delete(path)
    if (reason === null) this.pause = firstPause
    else this.fail(path, reason instanceof Error ? reason.message : reason)
    for (const arrived of waiting) call(this, arrived, [reason === null])
  }

  /** Asks again for the pictures that somebody still waits to show. */
  private retry(): void {
    this.isRetryDue = false
    this.pause = Math.min(1.5 * this.pause, longestPause)
    this.load(awaitedPictures().map(path => ({ path, kind: 'image' })))
    this.emit('retry')
  }

  private fail(path: string, reason: unknown): void {
    console.warn(`Could not load "${path}": ${reason}`)
    this.emit('fail', path)
  }

  private async fetch(path: string, kind: Kind): Promise<void> {
    switch (kind) {
      case 'image':
        return this.fetchSheet(path)
      case 'atlas': {
        const file = await this.read<AtlasFile>(path, response => response.json())
        if (!file.image || !file.frames) throw new Error('is no atlas')
        const folder = path.slice(0, path.lastIndexOf('/') + 1)
        const name = path.slice(folder.length).replace(/\.\w+$/, '')
        const sheets = [file, ...(file.more ?? [])].map(({ image, frames }, index) => {
          const named = Object.entries(frames).map(([picture, frame]) => [`${name}/${picture}`, frame])
          return this.fetchSheet(folder + image, index ? folder + image : path, Object.fromEntries(named))
        })
        await Promise.all(sheets)
        this.held.set(path, file)
        return
      }
      case 'skeleton': {
        const sheet = sheetPath(path)
        const [file, picture] = await Promise.allSettled([
          this.read<SkeletonFile>(path, response => response.json()),
          this.fetchSheet(sheet),
        ])
        try {
          if (file.status === 'rejected') throw file.reason
          if (picture.status === 'rejected')
            throw new Error(`${sheet}: ${picture.reason?.message}`, { cause: picture.reason })
          const [problem] = checkSkeleton(file.value)
          if (problem) throw new Error(problem)
          sheetBySkeleton.set(file.value, sheet)
          this.held.set(path, file.value)
        } catch (error) {
          dropSheet(sheet)
          throw error
        }
        return
      }
      case 'json':
        this.held.set(path, await this.read(path, response => response.json()))
        return
      case 'text':
        this.held.set(path, await this.read(path, response => response.text()))
        return
      case 'font':
        this.held.set(path, await this.read(path, response => readFont(path, response)))
        return
      case 'sound':
        this.held.set(path, await this.read(path, readSound))
        return
      case 'bytes':
        this.held.set(path, new Uint8Array(await this.read(path, response => response.arrayBuffer())))
    }
  }

  private read<T>(path: string, read: (response: Response) => Promise<T>): Promise<T> {
    const { url, versioned } = this.versions.find(path)
    return fetchFile(url, versioned, read)
  }

  /** Fetches a picture file and holds it: whole under its own path, or cut up for an atlas. */
  private async fetchSheet(path: string, holder = path, frames?: AtlasFile['frames']): Promise<void> {
    const file = await this.read(path, response => response.blob())
    const drawn = this.versions.find(path).url.includes('@2x') ? 2 : 1
    const draw = async (): Promise<ImageSource> => {
      const fine = await createImageBitmap(file)
      const image = drawn === 2 && this.scale * this.density < halvedBelow ? await halve(fine) : fine
      const source = new ImageSource({ resource: image, resolution: image === fine ? drawn : 1 })
      await upload?.(source)
      return source
    }
    holdSheet(holder, await draw(), frames, draw)
  }
}

export const loader = new Loader()
