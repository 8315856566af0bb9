import type { UiNode } from '../engine'
import { UICreater } from '../ui/base/UICreater'

export const MAIN = 'main_navigate'

/** What is on show below a node, in the order in which it is drawn. The main screen counts only when it is meant. */
export function* shownBelow(node: UiNode, key = MAIN): Generator<UiNode> {
  if (!node.visible || node.alpha === 0 || (key !== MAIN && node === UICreater.GetOpenedView(MAIN))) return
  yield node
  for (const child of node.children) yield* shownBelow(child, key)
}

/** A node and all above it. */
export function* upFrom(node: UiNode | null): Generator<UiNode> {
  for (; node; node = node.parent) yield node
}

/** All that a screen and its window say, but for the seconds of a countdown. Nothing of one that isn't open. */
export function textsOf(key: string): string[] {
  const view = UICreater.GetOpenedView(key)
  const nodes = view ? [...shownBelow(view.parent_view ?? view)] : []
  return nodes.flatMap(node => ('text' in node ? `${node.text}`.replace(/:\d\d\b(?!:)/, '') : []))
}
