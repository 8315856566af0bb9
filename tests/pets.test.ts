import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { den, fighterOf, newPet, OPENS_AT } from '../server/rules/pets/den'
import { tellSlot } from '../server/rules/pets/messages'
import { open, server } from './fixture'
import { playerOn } from './player'

const LAWN = 'FightPetBaseView'
type Point = [x: number, y: number]

async function byMouse(page: Page, from: Point, to: Point): Promise<void> {
  await page.mouse.move(...from)
  await page.mouse.down()
  await page.mouse.move(...to, { steps: 4 })
  await page.mouse.up()
}

async function byTouch(page: Page, from: Point, to: Point): Promise<void> {
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setTouchEmulationEnabled', { enabled: true })
  for (const [type, ...points] of [['touchStart', from], ['touchMove', to], ['touchEnd']] as const) {
    await session.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y]) => ({ x, y })) })
  }
}

test.each([
  ['mouse', byMouse],
  ['touch', byTouch],
])('a player hatches a pet, merges it and sends it to fight, by %s', async (account, dragBy) => {
  const role = server.game.createRole(account, account)
  role.level = OPENS_AT
  const page = await open(`/?account=${account}`)
  const player = playerOn(page)
  const { pets } = den(role)
  async function drag(from: string, to: string): Promise<void> {
    const goal = await player.look(
      ({ UICreater }, { lawn, to }): Point => {
        const box = UICreater.GetOpenedView(lawn)!.GetComp(to)!
        const { x, y } = box.toStage(box.width / 2, box.height / 2)
        return [x, y]
      },
      { lawn: LAWN, to },
    )
    await dragBy(page, await player.reach(LAWN, from), goal)
  }
  await player.untilPlaying()
  await player.tap('LoginPublicNoticeDialog', 'btn_close')
  await player.tap('main_navigate', 'icon_pet')
  await player.tap(LAWN, 'img_egg0')
  await expect.poll(() => pets.size).toBe(1)
  pets.set(6, newPet(pets.get(0)!.id))
  tellSlot(role, 6)
  await player.reach(LAWN, 'pet_box6')
  await drag('pet_box0', 'pet_box6')
  await expect.poll(() => [...pets.keys()]).toEqual([6])
  await drag('pet_box6', 'pet_box_fight')
  await expect.poll(() => fighterOf(role)).toBeDefined()
  await player.tap(LAWN, 'pet_box_fight')
  await player.reach('FightPetInfoView', 'icon_skill0')
})
