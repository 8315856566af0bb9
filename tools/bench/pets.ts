import { clock } from '../../src/engine/clock'
import { registry } from '../../src/registry'
import { UICreater } from '../../src/ui/UICreater'
import { measureFrames } from './hub'

const wait = (ms: number) => new Promise(done => setTimeout(done, ms))

/** The collection with all its pets alive. */
export async function measurePets(): Promise<Record<'ours' | 'direct', number>> {
  while (!UICreater.IsViewOpen('main_navigate')) await wait(100)
  await wait(2000)
  UICreater.CloseOtherView()
  registry.FightPetCtrl.GetInstance().OpenView()
  // The figures come one by one.
  await wait(6000)
  UICreater.GetOpenedView('main_navigate')!.visible = false
  clock.step(16)
  return measureFrames(UICreater.GetOpenedView('fight_pet_tab_view')!)
}
