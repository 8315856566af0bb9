import { spawnSync } from 'node:child_process'
import { accessSync, constants } from 'node:fs'
import { tmpdir } from 'node:os'
import { delimiter, join } from 'node:path'
import { type Browser, chromium, type Page } from 'playwright-core'
import { takeLock } from './assets/lock'

/** Without a graphics card each takes several processors. The count holds across all checkouts on the machine. */
const BROWSERS_AT_ONCE = 3
/** The bare shell comes first: it takes much less processor time. */
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome.exe',
]

/** The browser that the setting CHROMIUM names, or the first one on PATH. */
function findBrowser(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter)
  const places = process.env.CHROMIUM ? [process.env.CHROMIUM] : names.flatMap(name => folders.map(f => join(f, name)))
  return places.find(place => {
    try {
      accessSync(place, constants.X_OK)
      return true
    } catch {
      return false
    }
  })
}

/** Installs Debian's browser where this user may do so without a question, else says what is missing. */
export function ensureBrowser(): void {
  if (findBrowser()) return
  if (process.env.CHROMIUM) throw new Error(`The setting CHROMIUM names no program: ${process.env.CHROMIUM}`)
  const root = process.getuid?.() === 0
  const allowed =
    spawnSync('apt-get', ['--version']).status === 0 && (root || spawnSync('sudo', ['-n', 'true']).status === 0)
  if (allowed) {
    console.log('Installing Chromium for the browser tests ...')
    const run = (...args: string[]) => {
      const command = ['env', 'DEBIAN_FRONTEND=noninteractive', 'apt-get', '-q', '-y', ...args]
      const [program, ...rest] = root ? command : ['sudo', '-n', ...command]
      spawnSync(program!, rest, { stdio: ['ignore', 'ignore', 'inherit'] })
    }
    run('update')
    run('install', '--no-install-recommends', 'chromium-headless-shell')
  }
  if (!findBrowser()) throw new Error('No Chromium found: install the package "chromium", or set CHROMIUM to its path.')
}

/** Waits for its turn, however long that takes. */
export async function startBrowser(): Promise<Browser> {
  const folder = join(tmpdir(), `treasure-trail-${process.getuid?.()}`)
  const places = Array.from({ length: BROWSERS_AT_ONCE }, (_, place) => join(folder, `browser-${place}`))
  const release = await takeLock(places, 'another browser has closed')
  try {
    return (await launch()).once('disconnected', release)
  } catch (error) {
    release()
    throw error
  }
}

function launch(): Promise<Browser> {
  const executablePath = findBrowser()
  if (!executablePath) throw new Error('No Chromium found: set CHROMIUM to its path or run the command through npm.')
  return chromium.launch({
    executablePath,
    timeout: 180_000,
    args: [
      '--use-angle=swiftshader',
      '--enable-unsafe-swiftshader',
      '--disable-background-networking',
      '--autoplay-policy=no-user-gesture-required',
      // Tests for leaks collect the garbage themselves and read exact sizes.
      '--js-flags=--expose-gc',
      '--enable-precise-memory-info',
    ],
  })
}

export interface PageOptions {
  width?: number
  height?: number
  /** How many times slower than this machine the page's processor runs. */
  slowdown?: number
  /** Frames a second, at most. Drawing without a graphics card takes all processors, so only measures ask for more. */
  frames?: number
  /** Draws every frame. Otherwise the canvas is only drawn for a screenshot. */
  drawing?: boolean
  /** Without what the oldest browsers lack that the game runs in. */
  old?: boolean
}

/** An empty page that counts device pixels. */
export async function newPage(browser: Browser, options: PageOptions = {}): Promise<Page> {
  const { width = 750, height = 1334, slowdown = 1, frames = 20, drawing = false, old = false } = options
  const page = await browser.newPage({ viewport: { width, height } })
  // A busy machine is no fault of the page.
  page.setDefaultTimeout(300_000)
  await page.addInitScript(limitFrames, 1000 / frames)
  if (!drawing) await drawOnDemand(page)
  if (old) await page.addInitScript(forgetNewer)
  if (slowdown > 1) await slowDown(page, slowdown)
  return page
}

/** A page at an address, with everything that went wrong in it: script errors, error logs, missing files. */
export async function openPage(browser: Browser, url: string, options: PageOptions = {}) {
  const page = await newPage(browser, options)
  const faults: string[] = []
  page.on('pageerror', error => faults.push(error.stack ?? String(error)))
  page.on('console', message => {
    // The browser's own line on a missing file lacks its address; the response below has it.
    if (message.type() === 'error' && !message.text().startsWith('Failed to load resource')) faults.push(message.text())
  })
  page.on('response', response => {
    if (response.status() >= 400) faults.push(`${response.status()} ${response.url()}`)
  })
  await page.goto(url)
  return { page, faults }
}

/** Runs in the page. Who asks for a frame waits until one is due; all who wait get the same. */
function limitFrames(ms: number): void {
  const ask = window.requestAnimationFrame.bind(window)
  // Frames come a little early at times.
  const early = 4
  let last = 0
  window.requestAnimationFrame = run =>
    ask(time => {
      if (time !== last && time - last < ms - early) window.requestAnimationFrame(run)
      else run((last = time))
    })
}

/** Runs in the page. */
function forgetNewer(): void {
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf([].values()))
  const newer: [object, string][] = [
    [window, 'CompressionStream Iterator OffscreenCanvas structuredClone'],
    [AbortSignal, 'any timeout'],
    [Array, 'fromAsync'],
    [Array.prototype, 'toReversed toSorted toSpliced with'],
    [CanvasRenderingContext2D.prototype, 'reset roundRect'],
    [iterator, 'drop every filter find flatMap forEach map reduce some take toArray'],
    [Map, 'groupBy'],
    [Navigator.prototype, 'userActivation'],
    [Object, 'groupBy'],
    [Promise, 'try withResolvers'],
    [Set.prototype, 'difference intersection isDisjointFrom isSubsetOf isSupersetOf symmetricDifference union'],
    [String.prototype, 'isWellFormed toWellFormed'],
    [Object.getPrototypeOf(Uint8Array.prototype), 'toReversed toSorted with'],
    [URL, 'canParse parse'],
  ]
  for (const [owner, names] of newer) for (const name of names.split(' ')) Reflect.deleteProperty(owner, name)
  // In place of an expression that they can't read, the build leaves a call.
  window.RegExp = new Proxy(RegExp, {
    apply(create, _, [source, flags]) {
      if (/\(\?<[=!]/.test(source)) throw new SyntaxError(`Invalid regular expression: ${source}`)
      return create(source, flags)
    },
  })
}

declare global {
  interface Window {
    drawsCanvas?: boolean
  }
}

async function drawOnDemand(page: Page): Promise<void> {
  await page.addInitScript(skipDrawing)
  const take = page.screenshot.bind(page)
  page.screenshot = async options => {
    // The canvas keeps what it showed last.
    await page.evaluate(async () => {
      await new Promise(requestAnimationFrame)
      window.drawsCanvas = true
      await new Promise(requestAnimationFrame)
      window.drawsCanvas = false
    })
    return take(options)
  }
}

/** Runs in the page. What is drawn into textures is drawn all the same, since a later frame may show it. */
function skipDrawing(): void {
  const gl = WebGL2RenderingContext.prototype
  for (const name of ['clear', 'drawArrays', 'drawElements', 'drawArraysInstanced', 'drawElementsInstanced'] as const) {
    const draw = gl[name] as (...args: unknown[]) => void
    gl[name] = function (this: WebGL2RenderingContext, ...args: unknown[]) {
      if (window.drawsCanvas || this.getParameter(this.FRAMEBUFFER_BINDING)) draw.apply(this, args)
    }
  }
}

export async function slowDown(page: Page, rate: number): Promise<void> {
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate })
}
