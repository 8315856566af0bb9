import { LogicManager } from '../../src/core/LogicManager'
import { clock } from '../../src/engine'
import { UICreater } from '../../src/ui/base/UICreater'
import { frameMs, measureFrames, typical } from './frames'

/** What all controllers take of a frame, without timers and drawing. */
function measureControllers(): number {
  const calls = 1000
  const times = Array.from({ length: 20 }, () => {
    const start = performance.now()
    for (let i = 0; i < calls; i++) LogicManager.GetInstance().Update(frameMs / 1000, clock.now / 1000)
    return (performance.now() - start) / calls
  })
  return typical(times)
}

/** The main screen with all that its timers and figures reckon. */
export async function measureHub(): Promise<Record<'ours' | 'direct' | 'controllers', number>> {
  // Late pictures and the first effects.
  await new Promise(done => setTimeout(done, 4000))
  UICreater.CloseOtherView()
  clock.step(frameMs)
  return { ...measureFrames(UICreater.GetOpenedView('main_navigate')!), controllers: measureControllers() }
}
