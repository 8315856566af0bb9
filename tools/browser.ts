import { spawn, spawnSync } from 'node:child_process'
import { once } from 'node:events'
import { existsSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { delimiter, join } from 'node:path'
import { type Browser, chromium, type Page } from 'playwright-core'
import { takeLock } from './assets/lock'

/** Without a graphics card each takes several processors. The count holds across all checkouts on the machine. */
const BROWSERS_AT_ONCE = 3
const locks = join(tmpdir(), `treasure-trail-${process.getuid?.()}`)
/** The bare shell comes first: it takes much less processor time. */
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'microsoft-edge',
  'chrome.exe',
  'Google Chrome.app/Contents/MacOS/Google Chrome',
  'Chromium.app/Contents/MacOS/Chromium',
  'Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
  'Google/Chrome/Application/chrome.exe',
  'Chromium/Application/chrome.exe',
  'Microsoft/Edge/Application/msedge.exe',
]

/** All on PATH and where macOS and Windows keep programs. Some may not run, such as Ubuntu's in a container. */
function findBrowsers(): string[] {
  const { PATH = '', HOME = '', LOCALAPPDATA = '', PROGRAMFILES = '', 'PROGRAMFILES(X86)': X86 = '' } = process.env
  const folders = [...PATH.split(delimiter), '/Applications', `${HOME}/Applications`, LOCALAPPDATA, PROGRAMFILES, X86]
  return names.flatMap(name => folders.map(f => join(f, name)).find(place => existsSync(place)) ?? [])
}

/** Installs a browser if none starts. A second command at the same time waits for it. */
export async function ensureBrowser(): Promise<void> {
  const release = await takeLock([join(locks, 'install')], 'another command has its browser')
  const tryOut = async () => (await launch()).close()
  try {
    await tryOut()
  } catch (error) {
    if (process.env.CHROMIUM) throw error
    await install()
    await tryOut()
  } finally {
    release()
  }
}

/** Debian's browser where this user may install it without a question, else Playwright's own. */
async function install(): Promise<void> {
  const playwright = 'node_modules/playwright-core/cli.js'
  const root = process.getuid?.() === 0
  const allowed =
    spawnSync('apt-get', ['--version']).status === 0 && (root || spawnSync('sudo', ['-n', 'true']).status === 0)
  if (allowed) {
    console.log('Installing Chromium for the browser tests ...')
    const run = async (...args: string[]) => {
      const command = ['env', 'DEBIAN_FRONTEND=noninteractive', ...args]
      const [program, ...rest] = root ? command : ['sudo', '-n', ...command]
      const [status] = await once(spawn(program!, rest, { stdio: ['ignore', 'ignore', 'inherit'] }), 'exit')
      return status === 0
    }
    await run('apt-get', '-q', '-y', 'update')
    if (await run('apt-get', '-q', '-y', 'install', '--no-install-recommends', 'chromium-headless-shell')) return
    // Ubuntu has no such package, but the libraries for Playwright's.
    await run(process.execPath, playwright, 'install-deps', 'chromium')
  }
  console.log("Fetching Playwright's Chromium for the browser tests ...")
  const fetch = [playwright, 'install', '--only-shell', 'chromium']
  await once(spawn(process.execPath, fetch, { stdio: 'inherit' }), 'exit')
}

/** Waits for its turn, however long that takes. */
export async function startBrowser(): Promise<Browser> {
  const places = Array.from({ length: BROWSERS_AT_ONCE }, (_, place) => join(locks, `browser-${place}`))
  const release = await takeLock(places, 'another browser has closed')
  try {
    return (await launch()).once('disconnected', release)
  } catch (error) {
    release()
    throw error
  }
}

/** Starts what the setting CHROMIUM names, or the first browser that runs; without a path that is Playwright's own. */
async function launch(): Promise<Browser> {
  const { CHROMIUM } = process.env
  const faults: string[] = []
  for (const executablePath of CHROMIUM ? [CHROMIUM] : [...findBrowsers(), undefined]) {
    try {
      return await chromium.launch({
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
    } catch (error) {
      // What follows repeats it, or advises a browser of another version.
      faults.push(String(error).split(/Call log|╔/)[0]!)
    }
  }
  throw new Error(
    [...faults, 'No browser starts: install Chrome or Chromium, or set CHROMIUM to its path.'].join('\n\n'),
  )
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
