import { SoundManager, UISoundType } from '../core/SoundManager'
import type { NodeEvent, UiNode } from '../engine'

/** What a tap on a part does for its owner, with its sound, in place of what it did for it before. */
export function OnTap(
  part: UiNode,
  run: (event: NodeEvent) => void,
  sound = UISoundType.UI_NORMAL,
  owner: object = part,
): void {
  part.off('tap', owner).on('tap', owner, (event: NodeEvent) => {
    SoundManager.GetInstance().PlayUISound(sound)
    run.call(owner, event)
  })
}
