import { expect, onTestFinished, test } from 'vitest'
import { startServer } from '../server/main'
import { boxes } from '../server/rules/hero/boxes'
import { openPage } from '../tools/browser'
import { buildBundle } from '../tools/bundle'
import { browser, SMALL } from './fixture'

// Nobody can look into the bundle, so the player taps where things stand on the small page.
/** The account's button, and after it the one that enters the game. */
const WAY_IN = [187, 572] as const
const CHEST = [187, 520] as const
/** Beside the news, which stand over the hub after a login. */
const EDGE = [2, 400] as const

test('the bundle builds, lets a player in and opens a chest, and offers nothing to tools', async () => {
  await buildBundle()
  const server = await startServer({ built: true, log: () => {} })
  onTestFinished(() => server.close())
  const { page, faults } = await openPage(browser, `${server.url}/version.json`, SMALL)
  const account = JSON.stringify({ login_data: { last_account: 'rich' } })
  await page.evaluate(text => localStorage.setItem('common_cookie', text), account)
  await page.goto(server.url)
  async function tapUntil(isDone: () => unknown, ...places: (readonly [number, number])[]): Promise<void> {
    const tapAll = async () => {
      for (const place of places) await page.mouse.click(...place)
    }
    await expect.poll(() => isDone() || tapAll(), { interval: 300 }).toBeTruthy()
  }

  await tapUntil(() => server.game.role('rich')?.line, WAY_IN)
  await tapUntil(() => boxes(server.game.role('rich')!).books.opened, EDGE, CHEST)

  expect(await page.evaluate(() => window.screens)).toBeUndefined()
  await page.close()
  expect(faults).toEqual([])
})
