import { PublicClass } from '../declarations/PublicClass'
import type { UiNode } from '../engine'

/** Shows or hides the red dot at a part's upper right corner. */
export function ShowDot(part: UiNode, is_shown: boolean): void {
  PublicClass.FunctionRemindCtrl.GetInstance().ShowRemind(part, is_shown)
}
