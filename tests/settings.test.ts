import sharp from 'sharp'
import { expect, test } from 'vitest'
import type { Picture } from '../src/engine'
import { open, server } from './fixture'
import { playerOn } from './player'

test('a player takes a name and a photo, turns the music off and finds it off again; no tool is in sight', async () => {
  server.game.createRole('ann', 'ann')
  const page = await open('/?account=ann&testmode=2')
  const player = playerOn(page)
  await player.untilPlaying()
  const has_tool = await player.look(async ({ load }) => !!(await load('engine/index')).stage.find('test_tool'))
  expect(has_tool).toBe(false)

  await player.tap('main_navigate', 'sp_head')
  await player.tap('RoleSettingView', 'img_bi')
  await player.type('UpdateRoleNameView', 'input_name', '')
  await page.keyboard.press('ControlOrMeta+a')
  await page.keyboard.insertText('小狐狸')
  await player.tap('UpdateRoleNameView', 'btn_update')
  await expect.poll(() => player.read('RoleSettingView', 'lab_name.text')).toBe('小狐狸')
  expect(await player.read('main_navigate', 'lab_username.text')).toBe('小狐狸')

  await player.tap('RoleSettingView', 'head_root')
  const chooser = page.waitForEvent('filechooser')
  await player.tap('UpdateHeadView', 'btn_upload')
  const photo = sharp({ create: { width: 1600, height: 900, channels: 3, background: 'teal' } })
  await (await chooser).setFiles({ name: '假期 1.png', mimeType: 'image/png', buffer: await photo.png().toBuffer() })
  const shownWidth = () =>
    player.look(async ({ UICreater, load }) => {
      const { loader } = await load('engine/index')
      const [photo] = UICreater.GetOpenedView('main_navigate')!.GetComp('sp_head')!.children as Picture[]
      return photo!.skin.startsWith('http') && loader.get(photo!.skin)?.width
    })
  await expect.poll(shownWidth).toBeGreaterThan(0)

  await player.tap('update_head_view', 'btn_close')
  await player.tap('setting_view', 'btn_tab_1')
  await player.tap('SettingView', 'btn_music')
  await expect.poll(() => page.evaluate(() => localStorage.common_cookie)).toContain('false')
  await page.reload()
  await player.untilPlaying()
  const has_music = player.look(({ registry }) => registry.SettingCrtl.GetInstance().GetSettingData().GetMusicSwitch())
  expect(await has_music).toBe(false)
})
