import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { farm } from '../server/rules/manor/farm'
import { OPENS_AT } from '../server/rules/manor/household'
import { open, server } from './fixture'
import { playerOn } from './player'

const FARM = 'ManorFarmView'
/** On the first land, which is 16 cells wide. It stands at 10, 15, and the orchard in the rows 7 to 11. */
const FIELD = 5
type Point = [x: number, y: number]

interface Hand {
  press(at: Point): Promise<unknown>
  move(to: Point): Promise<unknown>
  release(): Promise<unknown>
  zoomFully(way: 'in' | 'out'): Promise<unknown>
}

const byMouse = async ({ mouse }: Page): Promise<Hand> => ({
  press: at => mouse.move(...at).then(() => mouse.down()),
  move: to => mouse.move(...to, { steps: 3 }),
  release: () => mouse.up(),
  async zoomFully(way) {
    await mouse.move(190, 300)
    for (let notch = 0; notch < 20; notch++) await mouse.wheel(0, way === 'in' ? -100 : 100)
  },
})

async function byTouch(page: Page): Promise<Hand> {
  const session = await page.context().newCDPSession(page)
  await session.send('Emulation.setTouchEmulationEnabled', { enabled: true })
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: Point[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y], id) => ({ x, y, id })) })
  const fingers = (gap: number): Point[] => [-gap, gap].map(side => [190 + side, 300])
  return {
    press: at => touch('touchStart', at),
    move: to => touch('touchMove', to),
    release: () => touch('touchEnd'),
    async zoomFully(way) {
      await touch('touchStart', ...fingers(way === 'in' ? 30 : 150))
      await touch('touchMove', ...fingers(way === 'in' ? 150 : 30))
      await touch('touchEnd')
    },
  }
}

test.each([
  ['mouse', byMouse],
  ['touch', byTouch],
])('a part is moved by %s at both ends of the zoom, never onto another, and stays', async (account, takeHand) => {
  const role = server.game.createRole(account, account)
  role.level = OPENS_AT
  const page = await open(`/?account=${account}`)
  const [player, hand] = [playerOn(page), await takeHand(page)]
  const inFarm = (code: string) =>
    player.look(`
      const view = UICreater.GetOpenedView('${FARM}')
      const part = view.map.parts.get(${FIELD})
      ${code}`)
  const cellOnScreen = (x: number, y: number) =>
    inFarm(`
      const { x, y } = view.land0.child('land_box').toStage(${36 * x + 18}, ${36 * y + 18})
      return [x, y]`) as Promise<Point>
  const standsAt = () => inFarm('return [part.footprint.x, part.footprint.y]')
  async function enter(): Promise<void> {
    await player.untilPlaying()
    await player.look('UICreater.CloseOtherView(); registry.ManorCtrl.GetInstance().OpenManorMainView()')
    await player.tap('ManorMainView', 'btn_train')
    await player.reach(FARM, 'btn_back')
  }
  /** Takes the field by one of its cells. */
  async function drag(from: Point, to: Point): Promise<void> {
    await inFarm(`
      view.base_panel.scrollX.value = part.x * view.img_map.scaleX - 375
      view.base_panel.scrollY.value = part.y * view.img_map.scaleY - 700`)
    await expect.poll(() => inFarm('return part.width > 0')).toBe(true)
    await hand.press(await cellOnScreen(...from))
    await expect.poll(() => inFarm('return view.hand.handle_obj?.part_index')).toBe(FIELD)
    await hand.move(await cellOnScreen(...to))
    await hand.release()
  }

  await enter()
  await hand.zoomFully('in')
  await expect.poll(() => inFarm('return view.img_map.scaleX')).toBe(1.2)
  await drag([12, 17], [10, 18])
  await player.tap(FARM, 'hand.btn_confirm')
  await expect.poll(standsAt).toEqual([8, 16])

  await hand.zoomFully('out')
  await expect.poll(() => inFarm('return view.base_panel.scrollY.max')).toBeCloseTo(0)
  await drag([10, 18], [12, 12])
  await player.tap(FARM, 'hand.btn_confirm')
  await player.tap(FARM, 'hand.btn_cancle')
  await drag([10, 18], [13, 15])
  await player.tap(FARM, 'hand.btn_confirm')
  await expect.poll(() => farm(role).places[FIELD]!.cell).toBe(13 * 16 + 11)

  await page.reload()
  await enter()
  expect(await standsAt()).toEqual([11, 13])
})
