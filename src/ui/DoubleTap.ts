import { Global } from '../declarations/Global'
import { input } from '../engine'

/** Milliseconds in which the second half of a double tap may still come. */
export const DOUBLE_TAP = 300
/** Design units within which it lands. */
const REACH = 75
/** Milliseconds in which a tap on a screen that has opened by itself is still meant for what it covers. */
export const FIRST_GLANCE = 600

/** Call it where a tap changes what lies under the finger: the second half of a double tap then does nothing there. */
export function IgnoreSecondTap(ms = DOUBLE_TAP): void {
  input.ignoreSecondTap(REACH * Global.UI_SCALE, ms)
}
