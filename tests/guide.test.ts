import { expect, test } from 'vitest'
import { worn } from '../server/rules/hero/equipment'
import { open, server } from './fixture'
import { playerOn } from './player'

const NAME = '好奇的松鼠'

test('who only follows the hand wears a first piece, and the hand has done its work', async () => {
  const page = await open(`/?account=${NAME}`)
  const player = playerOn(page)
  await player.tap('RoleCreateView', 'btn_create')

  /** The view that the hand is in, and the finger's tip on the page. Nobody sees it below the login's spinner. */
  const hand = () =>
    player.look(async ({ UICreater, load }) => {
      const { OpenLoading } = await load('ui/base/OpenLoading')
      if (OpenLoading.IsShown()) return null
      for (const view of ['BoxEquipView', 'main_navigate']) {
        const model = UICreater.GetOpenedView(view)?.children.find(node => node.name.startsWith('ui_zhiyin'))
        if (model?.shown) return { view, ...model.toStage(0, 0) }
      }
      return null
    })
  const follow = async (view: string) => {
    // Screens slide in, and the hand with what it points at.
    let before = ''
    const isAtRest = async () => {
      const now = JSON.stringify(await hand())
      const rests = now === before && now.includes(view)
      before = now
      return rests
    }
    await expect.poll(isAtRest, { interval: 500 }).toBe(true)
    const { x, y } = (await hand())!
    await page.mouse.click(x, y)
  }
  await follow('main_navigate')
  await expect.poll(() => player.isOpen('BoxEquipView')).toBe(true)
  // Who comes back later is led on from the piece that still lies in the box.
  await page.reload()
  await follow('BoxEquipView')
  const role = server.game.role(NAME)!
  await expect.poll(() => worn(role).pieces.filter(Boolean).length).toBe(1)

  await player.tap('main_navigate', 'task_bg')
  const current = () => player.look(({ registry }) => registry.TaskCtrl.GetInstance().GetData().GetCurTrunkTaskId())
  await expect.poll(current).toBe(102)
  expect(await hand()).toBe(null)
})
