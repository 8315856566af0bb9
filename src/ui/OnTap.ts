import { SoundManager, UISoundType } from '../core/SoundManager'
import type { NodeEvent, UiNode } from '../engine'

/** Runs this at each tap on a part, with a sound, in place of what the same owner has bound there before. */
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
