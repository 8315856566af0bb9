import { setTimeout as wait } from 'node:timers/promises'
import type { Browser, Page } from 'playwright-core'
import { startServer } from '../../server/main'
import { newPage, slowDown } from '../browser'
import { buildBundle } from '../bundle'

const KB = 1024
const LARGEST_NAMED = 8
const WARM_VISITS = 5
/** Milliseconds without an arrival after which the page has all that it wants. */
const QUIET = 3000
/** Once the loading screen is open, the page asks for the login's pictures. */
const BEHIND_LOADING_SCREEN = /\/res\/atlas\/login-/
/** The report that the login is open. */
const AT_LOGIN = /ac=arouse_sdk/
const MUSIC = /\/res\/sound\/scene\//

interface Fetched {
  url: string
  /** On the wire, headers included. */
  bytes: number
  /** Milliseconds of the calendar. */
  asked: number
}

interface Visit {
  /** In the order of asking. */
  files: Fetched[]
  /** Seconds from the address on. */
  loading: number
  login: number
}

const bytesOf = (files: Fetched[]) => files.reduce((sum, { bytes }) => sum + bytes, 0)
const sizeOf = (files: Fetched[]) => Math.round(bytesOf(files) / KB)

function before(files: Fetched[], next: RegExp): Fetched[] {
  const place = files.findIndex(({ url }) => next.test(url))
  if (place < 0) throw new Error(`The page never asked for ${next}`)
  return files.slice(0, place)
}

/** Runs in the page, which draws nothing before the loading screen. */
function markFirstFrame(): void {
  const gl = WebGL2RenderingContext.prototype
  const { drawElements } = gl
  gl.drawElements = function (...args) {
    gl.drawElements = drawElements
    queueMicrotask(() => performance.mark('first frame'))
    this.drawElements(...args)
  }
}

async function visit(page: Page, url: string): Promise<Visit> {
  await page.goto('about:blank')
  const session = await page.context().newCDPSession(page)
  const requests = new Map<string, Fetched>()
  session.on('Network.requestWillBeSent', ({ requestId, request, wallTime }) => {
    if (!MUSIC.test(request.url)) requests.set(requestId, { url: request.url, bytes: 0, asked: wallTime * 1000 })
  })
  session.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    const file = requests.get(requestId)
    if (file) file.bytes = encodedDataLength
  })
  // Or the page's own thread would copy each file for this session, and be timed doing so.
  await session.send('Network.enable', { maxTotalBufferSize: 0, maxResourceBufferSize: 0 })
  const [report] = await Promise.all([page.waitForRequest(AT_LOGIN), page.goto(url)])
  for (let bytes = -1; bytes !== bytesOf([...requests.values()]); await wait(QUIET))
    bytes = bytesOf([...requests.values()])
  const files = [...requests.values()]
  await session.detach()
  const { origin, drawn } = await page.evaluate(() => ({
    origin: performance.timeOrigin,
    drawn: performance.getEntriesByName('first frame')[0]!.startTime,
  }))
  const { asked } = files.find(file => file.url === report.url())!
  return { files, loading: drawn / 1000, login: (asked - origin) / 1000 }
}

/** The browser stores the compiled code during the first warm visit, which is slower than those after it. */
function timesOf(visits: Visit[], mark: 'loading' | 'login'): string {
  const times = visits.map(visit => visit[mark])
  const median = times.toSorted((a, b) => a - b)[times.length >> 1]!
  return `${median.toFixed(2)}  (${times.map(time => time.toFixed(2)).join(' ')})`
}

/** What a player's browser fetches from the built page and how long it takes, by the title of each set of figures. */
export async function measureDownload(browser: Browser, slowdown: number) {
  await buildBundle()
  const server = await startServer({ built: true, log: () => {} })
  const figures: Record<string, Record<string, number | string>> = {}
  for (const [language, query] of Object.entries({ Chinese: '', English: '?app_id=en' })) {
    const url = `${server.url}/${query}`
    const page = await newPage(browser, { frames: 60, drawing: true })
    await page.addInitScript(markFirstFrame)
    const { files } = await visit(page, url)
    await slowDown(page, slowdown)
    const warm: Visit[] = []
    while (warm.length < WARM_VISITS) warm.push(await visit(page, url))
    await page.close()
    const largest = files.toSorted((a, b) => b.bytes - a.bytes).slice(0, LARGEST_NAMED)
    figures[`Download in ${language}, compressed, without music: KB`] = {
      'up to the loading screen': sizeOf(before(files, BEHIND_LOADING_SCREEN)),
      'up to the login': sizeOf(before(files, AT_LOGIN)),
      'with what comes while the login stands': sizeOf(files),
      'second visit': sizeOf(warm[0]!.files),
      ...Object.fromEntries(largest.map(file => [`  ${new URL(file.url).pathname}`, sizeOf([file])])),
    }
    figures[`Warm visits in ${language}, processor slowed ${slowdown} times: s, the median and each in turn`] = {
      'first drawn frame of the loading screen': timesOf(warm, 'loading'),
      'login screen': timesOf(warm, 'login'),
    }
  }
  await server.close()
  return figures
}
