import { expect, test } from 'vitest'
import { open, server } from './fixture'
import { playerOn } from './player'

const NAME = '迷路的狐狸'

test('a newcomer gets to a hero of their own, and back into the game with one tap', async () => {
  const page = await open()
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
})
