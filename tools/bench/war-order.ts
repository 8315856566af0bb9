import type { WarOrderRewardView } from '../../src/activities/war_order/WarOrderRewardView'
import { closeScreens } from '../../src/dev/openings'
import { clock } from '../../src/engine'
import { registry } from '../../src/registry'
import { UICreater } from '../../src/ui/base/UICreater'

const SCREEN = 'WarOrderRewardView'
const OPENINGS = 7
const MOST_FRAMES = 10
const FRAME_MS = 16
/** A brisk flick, in pixels a frame. */
const SPEED = 60

const at = (times: number[], share: number) => times.toSorted((a, b) => a - b)[Math.floor((times.length - 1) * share)]!

const isOpen = () => UICreater.IsViewOpen(SCREEN)

async function waitFor(isMet: () => boolean): Promise<void> {
  while (!isMet()) await new Promise(done => setTimeout(done, 100))
}

function timed(act: () => void): number {
  const start = performance.now()
  act()
  return performance.now() - start
}

/** The longest list of rewards: opened with its files held, and scrolled from its first level to its last. */
export async function measureLevels(): Promise<Record<string, number>> {
  const ctrl = registry.WarOrderCtrl.GetInstance()
  await waitFor(() => ctrl.GetData().IsRunning())
  ctrl.OpenView()
  await waitFor(isOpen)
  const { scroller } = UICreater.GetOpenedView<WarOrderRewardView>(SCREEN)!.list_levels
  const frames: number[] = []
  for (let value = 0; value < scroller.max; value += SPEED) {
    frames.push(
      timed(() => {
        scroller.value = value
        clock.step(FRAME_MS)
      }),
    )
  }
  const openings: number[] = []
  while (openings.length < OPENINGS) {
    await closeScreens()
    openings.push(
      timed(() => {
        ctrl.OpenView()
        for (let frame = 0; frame < MOST_FRAMES && !isOpen(); frame++) clock.step(FRAME_MS)
      }),
    )
    await waitFor(isOpen)
  }
  return { opening: at(openings, 0.5), 'scrolled frame': at(frames, 0.5), '99 of 100': at(frames, 0.99) }
}
