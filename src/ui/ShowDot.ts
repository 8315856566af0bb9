import type { FunctionRemindType } from '../declarations/FunctionRemindType'
import { PublicClass } from '../declarations/PublicClass'

type Reminds = ReturnType<typeof PublicClass.FunctionRemindCtrl.GetInstance>

/** Shows or hides the red dot at a part's upper right corner, or at the given place. */
export function ShowDot(...dot: Parameters<Reminds['ShowRemind']>): void {
  PublicClass.FunctionRemindCtrl.GetInstance().ShowRemind(...dot)
}

/** Has these dots looked at again, since their reasons may have changed. */
export function CheckDots(...kinds: FunctionRemindType[]): void {
  for (const kind of kinds) PublicClass.FunctionRemindCtrl.GetInstance().CheckRemind(kind)
}
