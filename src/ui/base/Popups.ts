import { PublicClass } from '../../declarations/PublicClass'
import { clock, InputField } from '../../engine'
import { live_views, open_views } from './LiveViews'

const LOOK_AGAIN_MS = 200

interface Popup {
  open: () => void
  /** Waits until only the main screen is open, since it would lie below any other. */
  is_for_main_screen: boolean
}

/** By their screens' keys, in the order of their coming. */
const waiting = new Map<string, Popup>()
let is_held = false

function IsPlayerBusy(): boolean {
  if (is_held || InputField.focused || PublicClass.BattleCtrl.GetInstance().IsInBattle()) return true
  return [...live_views.values()].some(view => view.is_undisturbed && (view.is_open || view.is_loading))
}

function OpenWaiting(): void {
  for (const [view_key, { open, is_for_main_screen }] of waiting) {
    if (IsPlayerBusy()) break
    if (is_for_main_screen && open_views.size > 1) continue
    waiting.delete(view_key)
    Popups.is_opening = true
    try {
      open()
    } finally {
      Popups.is_opening = false
    }
  }
  if (waiting.size) clock.once(LOOK_AGAIN_MS, waiting, OpenWaiting)
}

/** Screens that nobody asked for (notices, offers, a waiting drop) come one by one, never during a fight or typing. */
export const Popups = {
  /** A screen is opening by itself: taps on it may be meant for what it covers, see `Openable`. */
  is_opening: false,

  /** `open` runs at the screen's turn, which may be now, and checks whether its reason still holds. */
  Show(view_key: string, open: () => void, is_for_main_screen = false): void {
    if (live_views.get(view_key)?.is_open) open()
    else {
      waiting.set(view_key, { open, is_for_main_screen })
      OpenWaiting()
    }
  },

  /** Keeps all of them waiting during an effect that is no screen. */
  Hold(is_on: boolean): void {
    is_held = is_on
  },

  Clear(): void {
    waiting.clear()
  },
}
