import type { Browser } from 'playwright-core'
import { afterAll, afterEach, beforeAll, expect } from 'vitest'
import { type RunningServer, startServer } from '../server/main'
import { openPage, startBrowser } from '../tools/browser'

/** Every file that imports this module has a server and a browser of its own, from before its first test on. */
export let server: RunningServer
export let browser: Browser
const opened: Awaited<ReturnType<typeof openPage>>[] = []

/** Others on this machine may hold all browsers for long. */
const UNTIL_ITS_TURN = 3_600_000

beforeAll(async () => {
  server = await startServer({ log: () => {} })
  browser = await startBrowser()
}, UNTIL_ITS_TURN)
afterEach(async () => {
  for (const { page, faults } of opened.splice(0)) {
    await page.close()
    expect(faults).toEqual([])
  }
})
afterAll(async () => {
  await browser?.close()
  await server?.close()
})

/** Smaller pages are drawn faster. */
export const SMALL = { width: 375, height: 667 }

/** A page of the server. Whatever goes wrong in it fails the test. */
export async function open(path = '/', size = SMALL) {
  const entry = await openPage(browser, server.url + path, size)
  opened.push(entry)
  return entry.page
}
