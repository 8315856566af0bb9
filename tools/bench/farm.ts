import { clock } from '../../src/engine/clock'
import type { ManorFarmView } from '../../src/features/manor/farm/ManorFarmView'
import { registry } from '../../src/registry'
import { UICreater } from '../../src/ui/UICreater'
import { measureFrames } from './hub'

const wait = (ms: number) => new Promise(done => setTimeout(done, ms))

/** The rich role's farm, with a part in the hand. */
export async function measureFarm(): Promise<Record<'ours' | 'direct', number>> {
  while (!UICreater.IsViewOpen('main_navigate')) await wait(100)
  await wait(2000)
  UICreater.CloseOtherView()
  registry.ManorCtrl.GetInstance().OpenManorFarmView()
  while (!UICreater.IsViewOpen('ManorFarmView')) await wait(100)
  const view = UICreater.GetOpenedView<ManorFarmView>('ManorFarmView')!
  view.ShowElementList(1)
  while (![...view.map.parts.values()].every(part => part.width)) await wait(100)
  await wait(2000)
  UICreater.GetOpenedView('main_navigate')!.visible = false
  clock.step(16)
  return measureFrames(view)
}
