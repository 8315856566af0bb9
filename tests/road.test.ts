import { expect, test } from 'vitest'
import { placeOf } from '../server/rules/fights/adventure'
import { worn } from '../server/rules/hero/equipment'
import { setLevel } from '../server/rules/hero/level'
import { open, server } from './fixture'
import { playerOn } from './player'

const NAME = '迷路的狐狸'

test('a newcomer finds a hero of their own, wears what the first box holds, wins a fight, and comes back', async () => {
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

  await player.tap('main_navigate', 'btn_box')
  await player.tap('BoxEquipView', 'equip_1_btn')
  await expect.poll(() => worn(role).pieces.filter(Boolean).length).toBe(1)

  // Some boxes later the hero surely wins.
  setLevel(role, 5)
  await player.tap('main_navigate', 'icon_adventure')
  await player.tap('ChanceView', 'attack_btn')
  await player.tap('BattleResultView', 'lab_close')
  expect(placeOf(role)).toEqual([0, 1])
  await player.tap('chance_main_page_view', 'btn_close')
  await player.tap('main_navigate', 'btn_box')

  await page.reload()
  await player.tap('LoginView', 'btn_enter')
  await player.untilPlaying()
  expect(server.game.role(NAME)).toBe(role)
})

test("a touch on a field's rim opens it for typing, one beside it keeps the word being written", async () => {
  const page = await open('/?account=rich')
  const player = playerOn(page)
  await page.waitForFunction(() => window.screens)
  await page.evaluate(() => window.screens!.open('ChatView'))
  const [x, y] = await player.reach('ChatView', 'input_chat')
  const device = await page.context().newCDPSession(page)
  await device.send('Emulation.setTouchEmulationEnabled', { enabled: true })
  // The last mouse event that the browser sends for a touch.
  await page.evaluate(() => addEventListener('click', () => (document.title = document.activeElement!.tagName)))
  const touch = async (x: number, y: number) => {
    await device.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] })
    await device.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
  }
  await touch(x - 83, y)
  await expect.poll(() => page.title()).toBe('INPUT')
  await device.send('Input.imeSetComposition', { text: 'ann', selectionStart: 3, selectionEnd: 3 })
  await touch(x, y - 200)
  await expect.poll(() => page.title()).toBe('BODY')
  expect(await player.read('ChatView', 'input_chat.text')).toBe('ann')
})
