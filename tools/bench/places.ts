import { pass } from '../../src/dev/frames'
import { closeScreens, openScreen } from '../../src/dev/openings'
import { stage, type UiNode } from '../../src/engine'
import { UICreater } from '../../src/ui/base/UICreater'
import { measureFrames } from './frames'

/** Milliseconds of the game in which figures and lights come after their place. */
const ARRIVAL = 4000

/** A place as the rich role finds it, with the window that it stands in. */
export async function measurePlace(view_key: string): Promise<Record<'ours' | 'direct', number>> {
  await closeScreens()
  await openScreen(view_key)
  await pass(ARRIVAL)
  const view = UICreater.GetOpenedView(view_key)!
  const root: UiNode = view.parent_view?.contains(view) ? view.parent_view : view
  const others: UiNode[] = []
  for (let node = root; node !== stage; node = node.parent!)
    others.push(...node.parent!.children.filter(other => other !== node && other.visible))
  for (const other of others) other.visible = false
  const figures = measureFrames(root)
  for (const other of others) other.visible = true
  return figures
}
