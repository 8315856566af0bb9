import { EventSystem } from '../../core/EventSystem'
import { BagEventName, BaseEventType } from '../../declarations/events'
import { ItemChangeType } from '../../declarations/items'
import { PublicClass } from '../../declarations/PublicClass'
import { clock } from '../../engine'

const LAST_MESSAGES_MS = 200

/** By their screens' keys. */
const waiting = new Map<string, () => void>()
/** The bag's counts by item, as the screens on show have them. Null while no refill runs. */
let shown_bag: Map<number, number> | null = null

export function CountBag(): Map<number, number> {
  const bag = PublicClass.BagCtrl.GetInstance()
  return new Map(bag.GetItemList().map(({ item_id }) => [item_id, bag.GetBagItemNumById(item_id)]))
}

/** A whole bag comes without a word of what has changed, which is what labels on show listen for. */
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
  /** Before the data is emptied. A reconnect that is cut in turn goes on with the same refill. */
  Begin(): void {
    clock.clear(Refill, Refill.Finish)
    shown_bag ??= CountBag()
  },

  IsRunning: (): boolean => shown_bag !== null,

  /** Now, or once at the refill's end. */
  Draw(view_key: string, draw: () => void): void {
    if (shown_bag) waiting.set(view_key, draw)
    else draw()
  },

  /** The login is over, but some of its messages may be right behind. */
  End(): void {
    if (shown_bag) clock.once(LAST_MESSAGES_MS, Refill, Refill.Finish)
  },

  Finish(): void {
    if (!shown_bag) return
    const draws = [...waiting.values()]
    TellChanges(shown_bag)
    Refill.Clear()
    for (const draw of draws) draw()
    // Whoever waits for an answer waits in vain.
    EventSystem.GetInstance().Fire(BaseEventType.REQUEST_REFUSED, 0)
  },

  Clear(): void {
    clock.clear(Refill, Refill.Finish)
    shown_bag = null
    waiting.clear()
  },
}
