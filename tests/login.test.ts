import type { Browser, Page } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type RunningServer, startServer } from '../server/main'
import { openPage, startBrowser } from '../tools/browser'

const NAME = '迷路的狐狸'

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

/** A player who sees the screens by their names, and taps where things stand. */
function playerOn(page: Page) {
  // As text, so that the test runner leaves the imports alone.
  const look = (code: string) =>
    page.evaluate(`(async () => {
      const { UICreater } = await import('/src/ui/UICreater.ts')
      const { registry } = await import('/src/registry.ts')
      ${code}
    })()`)
  const find = (view: string, part: string) =>
    look(`
      const node = UICreater.GetOpenedView('${view}')?.${part}
      if (!node?.shown) return null
      const { x, y } = node.toStage(node.width / 2, node.height / 2)
      return [x, y]`) as Promise<[number, number] | null>
  return {
    async tap(view: string, part: string): Promise<void> {
      await expect.poll(() => find(view, part), { timeout: 60_000 }).not.toBe(null)
      await page.mouse.click(...(await find(view, part))!)
    },
    async untilPlaying(): Promise<void> {
      const isPlaying = () => look('return registry.GameLoop.GetInstance().IsGamePlaying()')
      await expect.poll(isPlaying, { timeout: 60_000 }).toBe(true)
    },
  }
}

test('a newcomer gets to a hero of their own, and back into the game with one tap', async () => {
  const { page, faults } = await openPage(browser, server.url)
  const player = playerOn(page)
  await player.tap('LoginView', 'text_username')
  await page.keyboard.insertText(NAME)
  await player.tap('LoginView', 'btn_login_pick')
  await player.tap('LoginView', 'btn_enter')
  await player.tap('RoleCreateView', 'nv')
  await player.tap('RoleCreateView', 'btn_create')
  await player.untilPlaying()
  const role = server.game.role(NAME)!
  expect([role.name, role.profession, role.line === null]).toEqual([NAME, 1, false])

  await page.reload()
  await player.tap('LoginView', 'btn_enter')
  await player.untilPlaying()
  expect(server.game.role(NAME)).toBe(role)
  expect(faults).toEqual([])
})
