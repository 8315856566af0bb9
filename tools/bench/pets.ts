import { openScreen, until } from '../../src/dev/openings'
import { Skeleton, stage, type UiNode } from '../../src/engine'
import { UICreater } from '../../src/ui/base/UICreater'
import { measureFrames } from './frames'

/** Those of the rich role. */
const PETS = 11
/** Role, pet, two monsters, chest and birds. */
const EXPLORERS = 6

const countAlive = (node: UiNode): number =>
  node.children.reduce((sum, child) => sum + countAlive(child), Number(node instanceof Skeleton && node.playing))

/** The collection with all its pets alive. */
export const measurePets = () => measure('FightPetBaseView', 'fight_pet_tab_view', PETS)

/** The exploration once the monsters have come. */
export const measureExploration = () => measure('FightPetExploreBaseView', 'FightPetExploreBaseView', EXPLORERS)

async function measure(screen: string, window_key: string, alive: number): Promise<Record<'ours' | 'direct', number>> {
  UICreater.GetOpenedView('main_navigate')!.visible = false
  await openScreen(screen)
  const root = UICreater.GetOpenedView(window_key)!
  await until(
    () => countAlive(root) >= alive,
    () => "The pets didn't come",
  )
  for (const other of stage.children) other.visible = other.contains(root)
  return measureFrames(root)
}
