import type { Browser } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type RunningServer, startServer } from '../server/main'
import { openPage, startBrowser } from '../tools/browser'

let server: RunningServer
let browser: Browser
beforeAll(async () => {
  server = await startServer()
  browser = await startBrowser()
})
afterAll(async () => {
  await browser?.close()
  await server?.close()
})

test('the page starts without a fault and reaches the server', async () => {
  const { page, faults } = await openPage(browser, server.url)
  const answer = await page.evaluate(
    () =>
      new Promise(done => {
        const socket = new WebSocket(location.href.replace('http', 'ws'))
        socket.binaryType = 'arraybuffer'
        socket.onopen = () => socket.send(new Int32Array([1053]))
        socket.onmessage = event => done(new Int32Array(event.data)[0])
      }),
  )
  expect(answer).toBe(1054)
  expect(faults).toEqual([])
})
