import type { Page } from 'playwright-core'
import { expect, test } from 'vitest'
import { farm } from '../server/rules/manor/farm'
import { OPENS_AT } from '../server/rules/manor/household'
import type { ManorFarmView } from '../src/features/manor/farm/ManorFarmView'
import { open, SMALL, server } from './fixture'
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
  const read = (part: string) => player.read(FARM, part)
  const cellOnScreen = (...cell: Point) =>
    player.look(
      ({ UICreater }, { farm, cell }): Point => {
        const land = UICreater.GetOpenedView<ManorFarmView>(farm)!.land0.find('land_box')!
        const [left, top] = cell.map(place => 36 * place + 18) as Point
        const { x, y } = land.toStage(left, top)
        return [x, y]
      },
      { farm: FARM, cell },
    )
  const standsAt = () => read(`map.parts.get(${FIELD}).footprint`)
  async function enter(): Promise<void> {
    await player.untilPlaying()
    await player.tap('LoginPublicNoticeDialog', 'btn_close')
    await player.look(({ registry }) => registry.ManorCtrl.GetInstance().OpenManorMainView())
    await player.tap('ManorMainView', 'btn_train')
    await player.reach(FARM, 'btn_back')
  }
  /** Takes the field by one of its cells. */
  async function drag(from: Point, to: Point): Promise<void> {
    await player.look(
      ({ UICreater }, { farm, field }) => {
        const { base_panel, img_map, map } = UICreater.GetOpenedView<ManorFarmView>(farm)!
        const part = map.parts.get(field)!
        base_panel.scrollX.value = part.x * img_map.scaleX - 375
        base_panel.scrollY.value = part.y * img_map.scaleY - 700
      },
      { farm: FARM, field: FIELD },
    )
    await expect.poll(() => read(`map.parts.get(${FIELD}).width`)).toBeGreaterThan(0)
    await hand.press(await cellOnScreen(...from))
    await expect.poll(() => read('hand.handle_obj?.part_index')).toBe(FIELD)
    await hand.move(await cellOnScreen(...to))
    await hand.release()
  }

  await enter()
  await hand.zoomFully('in')
  await expect.poll(() => read('img_map.scaleX')).toBe(1.2)
  await drag([12, 17], [10, 18])
  await player.tap(FARM, 'hand.btn_confirm')
  await expect.poll(standsAt).toMatchObject({ x: 8, y: 16 })

  await hand.zoomFully('out')
  await expect.poll(() => read('base_panel.scrollY.max')).toBeCloseTo(0)
  await drag([10, 18], [12, 12])
  await player.tap(FARM, 'hand.btn_confirm')
  await player.tap(FARM, 'hand.btn_cancle')
  await drag([10, 18], [13, 15])
  await player.tap(FARM, 'hand.btn_confirm')
  await expect.poll(() => farm(role).places[FIELD]!.cell).toBe(13 * 16 + 11)

  await page.reload()
  await enter()
  expect(await standsAt()).toMatchObject({ x: 11, y: 13 })
  // A frame may be folded away for a while.
  for (const width of [0, SMALL.width]) {
    await page.setViewportSize({ ...SMALL, width })
    await expect.poll(() => page.evaluate('innerWidth')).toBe(width)
    await player.look(() => new Promise(requestAnimationFrame))
  }
  expect(await read('img_map.scaleX')).toBeGreaterThan(0)
})
