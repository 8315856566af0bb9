import { once } from 'node:events'
import { readFile, rm, writeFile } from 'node:fs/promises'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import serve from 'sirv'
import { expect, onTestFinished, test } from 'vitest'
import { startServer } from '../server/main'
import { boxes } from '../server/rules/hero/boxes'
import { openPage } from '../tools/browser'
import { buildBundle } from '../tools/bundle'
import { browser } from './fixture'

const FOLDER = '/games/trail/'
const LARGE = { width: 1200, height: 800 }
const SMALL = { width: 500, height: 420 }

// Nobody can look into the bundle, so the player taps where things stand on the design canvas.
const ACCOUNT = [420, 1048] as const
/** The account's button, and after it the one that enters the game. */
const WAY_IN = [375, 1144] as const
const CHEST = [375, 1040] as const
const SHOP = [660, 1276] as const
const COINS_TAB = [243, 1211] as const
/** Beside the news, which stand over the hub after a login. */
const EDGE = [5, 800] as const

/** Of the built page, in a folder of a plain web server under the documented policy, with the backend elsewhere. */
async function publish(backend: string) {
  const site = { url: '', gone: /^$/, version: '' }
  const policy = /default-src .*connect-src 'self'/.exec(await readFile('docs/operating.md', 'utf8'))
  const settings = { PlatUrl: `${backend.replace('http:', '')}/managertool/`, ShowErrorPanel: 0, ShowTestTool: 0 }
  const files = serve('dist', { dev: true })
  const server = createServer((request, response) => {
    const path = request.url!.replace(FOLDER, '/')
    response.setHeader('content-security-policy', `${policy} ${backend} ${backend.replace('http', 'ws')}`)
    if (path === request.url || site.gone.test(path)) response.writeHead(404).end()
    else if (path === '/platform/platform_config.js') response.end(`DeploymentSettings = ${JSON.stringify(settings)}`)
    else if (path === '/version/version.txt' && site.version) response.end(site.version)
    else files(Object.assign(request, { url: path }), response)
  }).listen(0, '127.0.0.1')
  onTestFinished(() => void server.close())
  await once(server, 'listening')
  site.url = `http://127.0.0.1:${(server.address() as AddressInfo).port}${FOLDER}`
  return site
}

test('the built page plays in any folder, under a strict policy, in a resized window and after a roll-back', async () => {
  const server = await startServer({ built: true, log: () => {} })
  onTestFinished(() => server.close())
  const leftover = 'UI/OfAnotherBranch-0123456789.json'
  await writeFile(`public/${leftover}`, '{}')
  onTestFinished(() => rm(`public/${leftover}`))
  await buildBundle()
  expect((await fetch(new URL(leftover, server.url))).status, 'Only assets of this version are shipped').toBe(404)
  const [, script] = /src="([^"]*index[^"]*)"/.exec(await (await fetch(server.url)).text())!
  expect((await fetch(new URL(script!, server.url))).status, 'A build is served to who started before it').toBe(200)
  const site = await publish(server.url)
  const { page, faults } = await openPage(browser, site.url, { ...LARGE, old: true })
  const asked: string[] = []
  page.on('response', response => response.ok() && asked.push(response.url()))
  const hasAsked = (file: string) => asked.some(url => url.includes(file))
  /** Device pixels for a design unit. */
  let scale = LARGE.height / 1334
  async function tapUntil(isDone: () => unknown, ...places: (readonly [number, number])[]): Promise<void> {
    const tapAll = async () => {
      const { width, height } = page.viewportSize()!
      for (const [x, y] of places) await page.mouse.click(width / 2 + (x - 375) * scale, height / 2 + (y - 667) * scale)
    }
    await expect.poll(async () => (await isDone()) || tapAll(), { interval: 300 }).toBeTruthy()
  }
  const enter = () => tapUntil(() => server.game.role('rich')?.line, WAY_IN)

  await tapUntil(() => page.evaluate(() => document.activeElement !== document.body), ACCOUNT)
  await page.keyboard.insertText('rich')
  await page.setViewportSize({ ...LARGE, height: 400 })
  const height = await page.evaluate(async () => {
    await new Promise(requestAnimationFrame)
    return document.querySelector('canvas')!.clientHeight
  })
  expect(height, "A phone's keyboard shrinks the game").toBe(LARGE.height)
  await page.setViewportSize(LARGE)
  await enter()
  await page.setViewportSize(SMALL)
  scale = SMALL.height / 1334
  await tapUntil(() => hasAsked('DailyHotSellShopView'), EDGE, SHOP)
  expect(await page.evaluate(() => window.screens)).toBeUndefined()
  expect(faults).toEqual([])

  Object.assign(site, { gone: /^\/UI\//, version: '1' })
  asked.length = 0
  await tapUntil(() => hasAsked('index'), COINS_TAB)
  site.gone = /^$/
  await expect.poll(() => server.game.role('rich')!.line).toBeNull()
  await enter()
  await tapUntil(() => boxes(server.game.role('rich')!).books.opened, EDGE, CHEST)
  await page.close()
  expect(faults.filter(fault => !fault.startsWith('404'))).toEqual([])
})
