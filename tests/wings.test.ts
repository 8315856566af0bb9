/*
 * Drives one page and the server it talks to through a single session. The test holds the server's
 * role object directly, prepares it before the page opens, then alternates server calls with taps
 * and polls the client's own state until each change has arrived. Each step needs the one before
 * it, so their order is fixed.
 */
import { expect, test } from 'vitest'
import { capacityOf } from '../server/rules/hero/attributes'
import { setLevel } from '../server/rules/hero/level'
import { handbook } from '../server/rules/hero/titles'
import { OPENS_AT } from '../server/rules/hero/wings'
import { stable } from '../server/rules/mounts/stable'
import { open, server } from './fixture'
import { type Game, playerOn } from './player'

test('a player gets wings and raises them with the gift, then finishes a tier of the handbook and wears its title', async () => {
  const role = server.game.createRole('flier', 'Flier')
  // One level short of the opening, so that the page first shows wing_avatar_id 0 and setLevel
  // alone brings it to 1.
  role.level = OPENS_AT - 1
  // All that is left of the second tier is to hand in the mount's level.
  Object.assign(handbook(role), { tier: 1, finished: new Set([0, 2]) })
  stable(role).level = 10
  const player = playerOn(await open('/?account=flier&app_id=en'))
  await player.untilPlaying()
  const seen = <T>(what: (game: Game) => T) => expect.poll(() => player.look(what))
  const worn = ({ registry }: Game) => registry.MainRoleInfo.GetInstance().GetMainRoleObjInfo().wing_avatar_id
  await player.tap('LoginPublicNoticeDialog', 'btn_close')
  await seen(worn).toBe(0)
  setLevel(role, OPENS_AT)
  await seen(worn).toBe(1)

  // Measured once the wings are there, so that the later comparison shows what the upgrade adds.
  const power = capacityOf(role)
  await player.tap('main_navigate', 'icon_wing')
  // A tap that comes before the last one's answer does nothing.
  const upgrade = async () => {
    await player.tap('WingUpgradeView', 'btn_upgrade')
    return player.look(({ registry }) => registry.Wing.GetInstance().GetData().wing_level)
  }
  await expect.poll(upgrade).toBeGreaterThan(0)
  expect(capacityOf(role)).toBeGreaterThan(power)

  await player.look(({ UICreater }) => UICreater.CloseOtherView())
  await seen(({ registry }) => registry.RoleTitleCtrl.GetInstance().GetHandBookRemind()).toBe(true)
  await player.look(({ registry }) => registry.RoleTitleCtrl.GetInstance().OpenRoleTitleView())
  await player.tap('RoleHandbookView', 'list_task.children[1]')
  await player.tap('RoleHandbookView', 'btn_get')
  // The read may find no child yet; the poll goes on until the title appears.
  const title = () => player.read('main_navigate', 'box_title.children[0]?.lab_name.text')
  await expect.poll(title).toBe('Wanderer')
})
