import { openScreen, until } from '../../src/dev/openings'
import { Skeleton, stage, type UiNode } from '../../src/engine'
import { UICreater } from '../../src/ui/UICreater'
import { measureFrames } from './hub'

/** Those of the rich role. */
const PETS = 11

const countAlive = (node: UiNode): number =>
  node.children.reduce((sum, child) => sum + countAlive(child), Number(node instanceof Skeleton && node.playing))

/** The collection with all its pets alive. */
export async function measurePets(): Promise<Record<'ours' | 'direct', number>> {
  while (!UICreater.IsViewOpen('main_navigate')) await new Promise(done => setTimeout(done, 100))
  UICreater.GetOpenedView('main_navigate')!.visible = false
  await openScreen('FightPetBaseView')
  const root = UICreater.GetOpenedView('fight_pet_tab_view')!
  await until(
    () => countAlive(root) >= PETS,
    () => "The pets didn't come",
  )
  for (const other of stage.children) other.visible = other.contains(root)
  return measureFrames(root)
}
