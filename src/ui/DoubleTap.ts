import { Lan } from '../core/text/Language'
import { Global } from '../declarations/Global'
import { OwnWord } from '../declarations/own_words'
import { assign, clock, input } from '../engine'
import { Toast } from './Toast'

/** Milliseconds in which the second half of a double tap may still come. */
export const DOUBLE_TAP = 300
/** How near to each other the two taps are, in design units. */
const REACH = 75
/** Milliseconds in which a tap on a screen that has opened by itself is still meant for what it covers. */
export const FIRST_GLANCE = 600
/** Milliseconds in which a player sees what has opened by itself, and that a price lies where another button was. */
export const FIRST_LOOK = 1000
/** Milliseconds after which a price takes the quick taps that follow the one that has led to it. */
export const SECOND_LOOK = 2000
/** Milliseconds after which a price takes any tap, also of a row of quick ones that began before it came. */
const LAST_LOOK = 6000

/** The newest prices in money: when they came, were noticed and were drawn, and how many ms they rest from then on. */
const prices = {
  came_at: Number.NEGATIVE_INFINITY,
  noticed_at: Number.NEGATIVE_INFINITY,
  seen_at: Number.NEGATIVE_INFINITY,
  rest: 0,
}
/** Milliseconds for which the message that asks for another tap is in sight. */
const TELLING = 1500
/** When the player was last asked for another tap. */
let told_at = Number.NEGATIVE_INFINITY

/**
 * Call it where a tap changes what lies under the finger: the second half of a double tap then does nothing there. Tells
 * whether there was such a tap.
 */
export function IgnoreSecondTap(ms = DOUBLE_TAP): boolean {
  return input.ignoreSecondTap(REACH * Global.UI_SCALE, ms)
}

function NoteSeen(): void {
  prices.seen_at = Math.min(prices.seen_at, input.tappedAt)
}

/**
 * Call it where prices in money may come in sight, or take the place of others. For `rest` ms from the frame that shows
 * them no tap buys: 0 where the player's own tap leads to them. A row of taps that begins in the first `unnoticed` ms
 * counts as the one that has led to them, or, for what opens `is_unasked`, as one from before they came.
 */
export function RestPrices(rest = FIRST_LOOK, unnoticed = rest, is_unasked = false): void {
  const noticed_at = input.tappedAt + unnoticed
  // What has just opened unasked may tell its price a moment later.
  const came_at = is_unasked ? noticed_at : Math.max(prices.came_at, input.tappedAt)
  // Where the page stalls, the next tap may come between the one that uncovers them and the frame that shows them.
  assign(prices, { came_at, noticed_at, seen_at: Number.POSITIVE_INFINITY, rest })
  clock.later(prices, NoteSeen)
}

/**
 * Whether the tap under way may be meant for what lay there before the newest prices came. Any tap may be, until they have
 * been in sight for `rest` ms. One in the place of the last tap may be for longer: for `FIRST_GLANCE` ms, for `SECOND_LOOK`
 * ms in a row of quick taps whose first has led to the prices, and for `last_look` ms in a row that began before they came.
 */
export function IsPriceResting(last_look = LAST_LOOK): boolean {
  const reach = REACH * Global.UI_SCALE
  const { came_at, noticed_at, seen_at, rest } = prices
  const began_at = input.rowBeganAt(reach, FIRST_LOOK)
  const least =
    began_at < came_at ? last_look : began_at <= noticed_at ? SECOND_LOOK : input.isRepeated(reach) ? FIRST_GLANCE : 0
  return input.tappedAt - seen_at < Math.max(rest, least)
}

/** Whether the tap under way may buy for money. If not, the player is told to tap once more. */
export function IsPriceSeen(last_look = LAST_LOOK): boolean {
  const is_resting = IsPriceResting(last_look)
  // Else the second half of a double tap that has bought would tell the player to tap once more.
  if (!is_resting) prices.seen_at = Number.NEGATIVE_INFINITY
  else if (clock.now - told_at >= TELLING) {
    told_at = clock.now
    Toast(Lan(OwnWord.TapAgain))
  }
  return !is_resting
}
