/*
 * Joins the places of all groups into one table and measures one of them by its title, or the
 * controllers by themselves. A place is staged on a cleared screen, left to settle, measured and
 * then ended.
 */
import { LogicManager } from '../../../src/core/LogicManager'
import { closeScreens } from '../../../src/dev/openings'
import { clock } from '../../../src/engine'
import { UICreater } from '../../../src/ui/base/UICreater'
import { FRAME_MS, measureFrames, settle, typical } from '../frames'
import { contests } from './contests'
import { growth } from './growth'
import { HUB, home } from './home'

const CALLS = 1000

const places = { ...home, ...growth, ...contests }

export const listPlaces = (): string[] => Object.keys(places)

/** A place at its busiest, and nothing behind it. */
export async function measurePlace(title: string): Promise<Record<'ours' | 'direct', number>> {
  await closeScreens()
  const end = await places[title]!()
  await settle()
  const hub = UICreater.GetOpenedView('main_navigate')!
  // The main screen would be drawn behind every other place, so it is hidden unless it is itself
  // what is measured. It is shown again before the place is ended.
  hub.visible = title === HUB
  const figures = await measureFrames()
  hub.visible = true
  if (typeof end === 'function') await end()
  return figures
}

/** What all controllers take of a frame, without timers and drawing. */
export function measureControllers(): { controllers: number } {
  const times = Array.from({ length: 20 }, () => {
    const start = performance.now()
    // One update is too short for the browser's timer, so a thousand are timed together and
    // divided. Twenty such samples give the typical milliseconds of a single update.
    for (let i = 0; i < CALLS; i++) LogicManager.GetInstance().Update(FRAME_MS / 1000, clock.now / 1000)
    return (performance.now() - start) / CALLS
  })
  return { controllers: typical(times) }
}
