import type { Panel, UiNode } from '../../engine'

/** So close to the end nothing new comes. */
const NEAR_END = 40

/** Shows an arrow as long as a panel has more text below. */
export function BindScrollHint(panel: Panel, arrow: UiNode): void {
  const { scrollY } = panel
  const update = () => {
    arrow.visible = scrollY.max > 0 && scrollY.value < scrollY.max - NEAR_END
  }
  scrollY.on('scroll', panel, update)
  update()
}
