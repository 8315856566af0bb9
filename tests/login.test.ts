import type { Browser } from 'playwright-core'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { type RunningServer, startServer } from '../server/main'
import { openPage, startBrowser } from '../tools/browser'
import { playerOn } from './player'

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

test('a newcomer gets to a hero of their own, and back into the game with one tap', async () => {
  const { page, faults } = await openPage(browser, server.url)
  const player = playerOn(page)
  await player.type('LoginView', 'text_username', NAME)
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
