import { EventSystem } from '../../core/EventSystem'
import { BagEventName, BaseEventType } from '../../declarations/events'
import { Global } from '../../declarations/Global'
import { ItemChangeType } from '../../declarations/items'
import { PublicClass } from '../../declarations/PublicClass'
import { clock } from '../../engine'
import { GameNet } from '../../net/GameNet'

/** Without a message for so long, the line is quiet. */
const QUIET_MS = 200

/** What screens draw at the refill's end, by their keys. */
const waiting = new Map<string, () => void>()
/** The bag's counts by item, as the screens on show have them. Null while no refill runs. */
let shown_bag: Map<number, number> | null = null
/** How many messages had come at the last try to end the refill. */
let heard = 0

export function CountBag(): Map<number, number> {
  const bag = PublicClass.BagCtrl.GetInstance()
  return new Map(bag.GetItemList().map(({ item_id }) => [item_id, bag.GetBagItemNumById(item_id)]))
}

/** Fires the events by which labels on show follow the bag and the wallet: a bag that comes as a whole fires none. */
export function TellChanges(before: Map<number, number>): void {
  const events = EventSystem.GetInstance()
  const wallet = PublicClass.MoneyCtrl.GetInstance()
  const [gold, bind_gold] = [wallet.GetGold(), wallet.GetBindGold()]
  events.FireNextFrame(BagEventName.MONEY_CHANGE, gold, bind_gold, wallet.GetCoin(), wallet.GetBindCoin())
  const after = CountBag()
  for (const item_id of new Set([...before.keys(), ...after.keys()])) {
    if (before.get(item_id) === after.get(item_id)) continue
    events.FireNextFrame(BagEventName.CHANGE_WITH_PARAMS, -1, -1, undefined, item_id, ItemChangeType.CT_AttrChange)
  }
}

/**
 * Screens stay open through a reconnect, while their data is emptied and comes back message by message. Drawn from half
 * of it they would go blank or close, so they wait until it is whole.
 */
export const Refill = {
  /** Call it before the data is emptied. A reconnect that is cut in turn goes on with the same refill. */
  Begin(): void {
    shown_bag ??= CountBag()
    clock.loop(QUIET_MS, Refill, Refill.TryToEnd)
  },

  IsRunning: (): boolean => shown_bag !== null,

  /** Now, or once at the refill's end. */
  Draw(view_key: string, draw: () => void): void {
    if (shown_bag) waiting.set(view_key, draw)
    else draw()
  },

  /** The data may come long after the login. It is whole when the bag, which no role lacks, is there and all is quiet. */
  TryToEnd(): void {
    const heard_before = heard
    heard = GameNet.GetInstance().heard
    const has_bag = PublicClass.BagCtrl.GetInstance().GetMaxCapacity() > 0
    if (!shown_bag || !Global.IsRoleLoginComplete || !has_bag || heard !== heard_before) return
    const draws = [...waiting.values()]
    TellChanges(shown_bag)
    Refill.Clear()
    for (const draw of draws) draw()
    EventSystem.GetInstance().Fire(BaseEventType.REFILLED)
  },

  Clear(): void {
    clock.clear(Refill, Refill.TryToEnd)
    shown_bag = null
    waiting.clear()
  },
}
