import { Global } from '../declarations/Global'
import { clock, input } from '../engine'

/** Milliseconds in which the second half of a double tap may still come. */
export const DOUBLE_TAP = 300
/** Design units within which it lands. */
const REACH = 75
/** Milliseconds in which a tap on a screen that has opened by itself is still meant for what it covers. */
export const FIRST_GLANCE = 600
/** Milliseconds in which a player sees what has opened by itself, and that a price lies where another button was. */
export const FIRST_LOOK = 1000

/** When the last window closed over what is in sight now. */
let uncovered_at = Number.NEGATIVE_INFINITY

/**
 * Call it where a tap changes what lies under the finger: the second half of a double tap then does nothing there. Tells
 * whether there was such a tap.
 */
export function IgnoreSecondTap(ms = DOUBLE_TAP): boolean {
  return input.ignoreSecondTap(REACH * Global.UI_SCALE, ms)
}

/** A window that closes uncovers what lies below, until the next one opens. */
export function NoteUncovered(is_uncovered: boolean): void {
  uncovered_at = is_uncovered ? clock.now : Number.NEGATIVE_INFINITY
}

/**
 * Whether the tap under way may buy for money: it may be meant for what lay in the price's place a moment ago, and so are
 * all that follow in its rhythm.
 */
export function IsPriceSeen(): boolean {
  return clock.now - uncovered_at >= FIRST_LOOK && !input.isRepeated(REACH * Global.UI_SCALE, FIRST_LOOK)
}
