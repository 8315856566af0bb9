import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, onTestFinished, test } from 'vitest'
import { startServer } from '../server/main'
import { boxes } from '../server/rules/hero/boxes'
import { openPage } from '../tools/browser'
import { browser, SMALL } from './fixture'
import { playerOn } from './player'

test('after a restart of the server the player reconnects to the role as it was', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'world-'))
  const start = (port = 0) => startServer({ port, file: join(folder, 'world.bin'), log: () => {} })
  let server = await start()
  const { page } = await openPage(browser, `${server.url}/?account=rich`, SMALL)
  onTestFinished(async () => {
    await page.close()
    await server.close()
    rmSync(folder, { recursive: true })
  })
  const player = playerOn(page)
  await player.untilPlaying()
  // The development tools would reload the page as soon as they find the server again.
  await page.evaluate(`import('/@vite/client').then(({ createHotContext }) =>
    createHotContext('/').on('vite:ws:disconnect', () => new Promise(() => {})))`)
  boxes(server.game.role('rich')!).count = 4321

  await server.close()
  server = await start(server.game.port)
  await player.tap('OfflineView', 'btn_restart')
  await expect.poll(() => player.look(({ registry }) => registry.Box.GetInstance().GetBoxCount())).toBe(4321)
  await player.untilPlaying()
})
