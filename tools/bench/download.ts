import { setTimeout as wait } from 'node:timers/promises'
import type { Browser, Page } from 'playwright-core'
import { build } from 'vite'
import { startServer } from '../../server/main'
import { newPage, slowDown } from '../browser'

const KB = 1024
/** Milliseconds without an arrival after which the page has all that it wants. */
const QUIET = 3000
/** Once the loading screen stands, the page asks for the game's code and the login's pictures. */
const BEHIND_LOADING_SCREEN = /\/assets\/LogicManager-|\/res\/atlas\/login-/
/** The report that the login is open. */
const AT_LOGIN = /ac=arouse_sdk/
const MUSIC = /\/res\/sound\/scene\//

interface Visit {
  /** Bytes on the wire by address, headers included, in the order of asking. */
  files: { url: string; bytes: number }[]
  /** Seconds from the address on. */
  loading: number
  login: number
}

const bytesOf = (files: Visit['files']) => files.reduce((sum, { bytes }) => sum + bytes, 0)

async function visit(page: Page, url: string): Promise<Visit> {
  const session = await page.context().newCDPSession(page)
  const files = new Map<string, Visit['files'][number]>()
  session.on('Network.requestWillBeSent', ({ requestId, request }) =>
    files.set(requestId, { url: request.url, bytes: 0 }),
  )
  session.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    const file = files.get(requestId)
    if (file) file.bytes = encodedDataLength
  })
  await session.send('Network.enable')
  const start = performance.now()
  const until = async (next: RegExp) => {
    await page.waitForRequest(request => next.test(request.url()))
    return (performance.now() - start) / 1000
  }
  const [loading, login] = await Promise.all([until(BEHIND_LOADING_SCREEN), until(AT_LOGIN), page.goto(url)])
  for (let before = -1; before !== bytesOf([...files.values()]); await wait(QUIET))
    before = bytesOf([...files.values()])
  await session.detach()
  return { files: [...files.values()].filter(file => !MUSIC.test(file.url)), loading, login }
}

const before = (files: Visit['files'], next: RegExp) =>
  files.slice(
    0,
    files.findIndex(({ url }) => next.test(url)),
  )
const sizeOf = (files: Visit['files']) => Math.round(bytesOf(files) / KB)

/** What a player's browser fetches from the built page and how long it takes, by the title of each set of figures. */
export async function measureDownload(browser: Browser, slowdown: number) {
  await build({ logLevel: 'error' })
  const server = await startServer({ built: true, log: () => {} })
  const figures: Record<string, Record<string, number>> = {}
  for (const [language, query] of Object.entries({ Chinese: '', English: '?app_id=en' })) {
    const page = await newPage(browser, { frames: 60, drawing: true })
    const { files } = await visit(page, `${server.url}/${query}`)
    await page.goto('about:blank')
    await slowDown(page, slowdown)
    const second = await visit(page, `${server.url}/${query}`)
    await page.close()
    const largest = files.toSorted((a, b) => b.bytes - a.bytes).slice(0, 8)
    figures[`Download in ${language}, compressed, without music: KB`] = {
      'up to the loading screen': sizeOf(before(files, BEHIND_LOADING_SCREEN)),
      'up to the login': sizeOf(before(files, AT_LOGIN)),
      'with what comes while the login stands': sizeOf(files),
      'second visit': sizeOf(second.files),
      ...Object.fromEntries(largest.map(file => [`  ${new URL(file.url).pathname}`, sizeOf([file])])),
    }
    figures[`Second visit in ${language}, processor slowed ${slowdown} times: s`] = {
      'loading screen': second.loading,
      'login screen': second.login,
    }
  }
  await server.close()
  return figures
}
