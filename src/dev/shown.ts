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
