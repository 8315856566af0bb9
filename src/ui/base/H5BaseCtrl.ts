import { EventSystem } from '../../core/EventSystem'
import { BagEventName, BaseEventType, type EventId, type GameEvents, TaskEventName } from '../../declarations/events'
import { Handler } from '../../engine'

/** A controller that hears of the game's common moments. Only the hooks that its class defines are bound. */
export abstract class H5BaseCtrl {
  constructor() {
    const hear = <E extends EventId>(event_id: E, hook: unknown, run: (...args: GameEvents[E]) => void) => {
      const handler = new Handler(this, (_event_id: E, args: GameEvents[E]) => run(...args))
      if (hook) EventSystem.GetInstance().Bind(event_id, handler, this)
    }
    hear(BaseEventType.ROLE_LOGIN_COMPLETE, this.OnLoginComplete, () => this.OnLoginComplete?.())
    hear(BaseEventType.ZERO_CLOCK_RECORD_REFRESH, this.OnZeroHour, () => this.OnZeroHour?.())
    hear(BaseEventType.FIVE_CLOCK_RECORD_REFRESH, this.OnFiveHour, () => this.OnFiveHour?.())
    hear(BaseEventType.MAINROLE_LEVEL_UP, this.OnLevelChange, (...levels) => this.OnLevelChange?.(...levels))
    hear(TaskEventName.TASK_COMPLETE, this.OnTaskComplete, task_id => this.OnTaskComplete?.(task_id))
    hear(BagEventName.CHANGE_WITH_PARAMS, this.OnItemChange, (_server_index, _client_index, _item, item_id, type) =>
      this.OnItemChange?.(item_id, type),
    )
    hear(BagEventName.MONEY_CHANGE, this.OnGoldChange ?? this.OnCoinChange, (gold, _bind_gold, coin) => {
      this.OnGoldChange?.(gold)
      this.OnCoinChange?.(coin)
    })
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
