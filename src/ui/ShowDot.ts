import type { FunctionRemindType } from '../declarations/FunctionRemindType'
import { PublicClass } from '../declarations/PublicClass'
import type { List } from '../engine'

type Reminds = ReturnType<typeof PublicClass.FunctionRemindCtrl.GetInstance>

/** Shows or hides the red dot at a part's upper right corner, or at the given place. */
export function ShowDot(...dot: Parameters<Reminds['ShowRemind']>): void {
  PublicClass.FunctionRemindCtrl.GetInstance().ShowRemind(...dot)
}

/** For a list that has just opened: begins it at the first row that the dot on the way to it means, if it isn't in sight. */
export function BeginAtDot<Item>(list: List, has_dot: (item: Item, index: number) => boolean): void {
  const place = (list.items as Item[]).findIndex(has_dot)
  const cell = list.cellAt(place)
  if (!cell || cell.y + cell.height > list.height) list.scrollTo(Math.max(0, place))
}

/** Has these dots looked at again, since their reasons may have changed. */
export function CheckDots(...kinds: FunctionRemindType[]): void {
  for (const kind of kinds) PublicClass.FunctionRemindCtrl.GetInstance().CheckRemind(kind)
}
