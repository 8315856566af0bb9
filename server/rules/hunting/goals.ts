import animals from '../../../assets/tables/config_huntinganimals'
import { type HuntingGoal, HuntingTaskType as Type } from '../../../src/declarations/features/hunting'
import type { Role } from '../../role'
import { furthestPass } from '../fights/adventure'
import { Deed, onDeed } from '../progress/deeds'
import type { Animal } from './animal'

/** What has happened. Without any of these: the role has risen in level or in the adventure. */
export interface HuntEvent {
  caught?: Animal
  /** The waiting animal was sold, which also hands it in. */
  handedIn?: Animal
  /** Earned by a sale. */
  coins?: number
  /** Shells spent on bait. */
  spentOnBait?: number
}

type Listener = (role: Role, event: HuntEvent) => void
const listeners = new Set<Listener>()

export function onHuntEvent(listener: Listener): void {
  listeners.add(listener)
}

export function reportHunt(role: Role, event: HuntEvent): void {
  for (const listener of listeners) listener(role, event)
}

onDeed((role, deed) => {
  if (deed === Deed.ReachLevel || deed === Deed.ReachPass) reportHunt(role, {})
})

/** A goal's progress after an event, at most its target. Without an event: where a new task begins. */
export function progressOf(role: Role, [type, param, target]: HuntingGoal, before = 0, event: HuntEvent = {}): number {
  const { caught, coins = 0, spentOnBait = 0 } = event
  const after: Record<Type, () => number> = {
    [Type.TT_CATCH_ANIMAL]: () => before + Number(caught?.id === param),
    [Type.TT_CATCH_TYPE_ANIMAL]: () => before + Number(!!caught && animals[caught.id]?.subtype === param),
    [Type.TT_SELL_HUNTING_COIN]: () => before + coins,
    [Type.TT_CATCH_ANIMAL_COUNT]: () => before + Number(!!caught),
    [Type.TT_BUY_BAIT_COIN]: () => before + spentOnBait,
    [Type.TT_ROLE_LEVEL]: () => role.level,
    [Type.TT_CLEAR_SINGLE_FB_LAYER]: () => Math.max(0, furthestPass(role) - param * 1000),
  }
  return Math.min(target, after[type]())
}
