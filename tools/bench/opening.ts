import { pass } from '../../src/dev/frames'
import { closeScreens, isScreenOpen, openScreen } from '../../src/dev/openings'
import { assign, clock, stage } from '../../src/engine'
import { forgetUnused } from '../../src/engine/pixi/text-atlas'
import { OpenProfile } from '../../src/ui/base/OpenProfile'
import { FRAME_MS, within } from './frames'

const OPENINGS = 3
/** Milliseconds of the game in which a screen asks for its late pictures. */
const QUIET = 200

/**
 * From the first step of the opening that brings the screen to the end of its first drawn frame. The screens through
 * which one gets there don't count, and its texts are drawn anew.
 */
async function timeOpening(key: string): Promise<number> {
  const { Start } = OpenProfile.prototype
  let ms: number | undefined
  let is_timing = false
  OpenProfile.prototype.Start = function (step) {
    if (!is_timing && ms === undefined) {
      is_timing = true
      stage.render()
      forgetUnused(0)
      const start = performance.now()
      queueMicrotask(() => {
        clock.step(FRAME_MS)
        if (isScreenOpen(key)) ms = performance.now() - start
        is_timing = false
      })
    }
    Start.call(this, step)
  }
  await openScreen(key).finally(() => assign(OpenProfile.prototype, { Start }))
  return ms ?? Number.NaN
}

/** The median of some openings, after one that fetches the files. */
export async function measureOpening(key: string): Promise<number> {
  await closeScreens()
  await openScreen(key)
  await pass(QUIET)
  const times: number[] = []
  while (times.length < OPENINGS) {
    await closeScreens()
    times.push(await timeOpening(key))
  }
  return within(times, 0.5)
}
