import { EventSystem } from '../../core/EventSystem'
import { BagEventName, BaseEventType, type EventId, TaskEventName } from '../../declarations/events'
import { Handler } from '../../engine'

type Hooks = Partial<Record<string, (...args: unknown[]) => void>>

/** Hook, its event, and which of the event's arguments it gets. */
const HOOKS: [hook: string, event_id: EventId, places: number[]][] = [
  ['OnLoginComplete', BaseEventType.ROLE_LOGIN_COMPLETE, []],
  ['OnZeroHour', BaseEventType.ZERO_CLOCK_RECORD_REFRESH, []],
  ['OnFiveHour', BaseEventType.FIVE_CLOCK_RECORD_REFRESH, []],
  ['OnLevelChange', BaseEventType.MAINROLE_LEVEL_UP, [0, 1]],
  ['OnTaskComplete', TaskEventName.TASK_COMPLETE, [0]],
  ['OnItemChange', BagEventName.CHANGE_WITH_PARAMS, [3, 4]],
  ['OnGoldChange', BagEventName.MONEY_CHANGE, [0]],
  ['OnCoinChange', BagEventName.MONEY_CHANGE, [2]],
]

/** A controller that hears of the game's common moments. Only the hooks that its class defines are bound. */
export abstract class H5BaseCtrl {
  constructor() {
    const hooks = this as unknown as Hooks
    const bound = new Map<EventId, [hook: string, places: number[]][]>()
    for (const [hook, event_id, places] of HOOKS) {
      if (hooks[hook]) bound.set(event_id, [...(bound.get(event_id) ?? []), [hook, places]])
    }
    for (const [event_id, calls] of bound) {
      const run = (_event_id: string, args: unknown[]) => {
        for (const [hook, places] of calls) hooks[hook]!(...places.map(place => args[place]))
      }
      EventSystem.GetInstance().Bind(event_id, new Handler(this, run), this)
    }
  }

  abstract ResetData(back_to_login?: boolean): void
}

/** What a controller may define, with the arguments that it gets. */
export interface H5BaseCtrl {
  OnLoginComplete?(): void
  OnZeroHour?(): void
  OnFiveHour?(): void
  OnLevelChange?(level: number, old_level: number): void
  OnTaskComplete?(task_id: number): void
  OnItemChange?(change_item_id: number, change_type: number): void
  OnGoldChange?(cur_gold: number): void
  OnCoinChange?(cur_coin: number): void
}
