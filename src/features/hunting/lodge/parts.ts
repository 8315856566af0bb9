import { TimeUtil } from '../../../core/TimeUtil'
import { Lan } from '../../../core/text/Language'
import type { LodgeWord } from '../../../declarations/features/lodge'
import type { Label } from '../../../engine'
import { ShowCountdown } from '../../../ui/widgets/Countdown'
import { GetWords } from '../tables'

/** Hours, minutes and seconds. */
export const CLOCK_FORMAT = 8
/** Days before them, also when there are none. */
export const DAYS_FORMAT = 25

export const Say = (word: LodgeWord, first?: unknown, ...others: unknown[]): string =>
  Lan(GetWords(word), first, ...others)

export const GetStarsSkin = (star: number): string => `pet/star${Math.max(0, Math.min(star, 4))}.png`

/** How full a bar is. Where nothing is needed it is full. */
export const GetShare = (held: number, need: number): number => (need > 0 ? Math.max(0, Math.min(1, held / need)) : 1)

/** Begins anew with each day. `words` has {p0} for the time. */
export function CountToMidnight(label: Label, words: string, format = CLOCK_FORMAT): void {
  const midnight = TimeUtil.ServerTime() + TimeUtil.NextDayInterval(0, 0, 0)
  ShowCountdown(label, midnight, { format, words, done: () => CountToMidnight(label, words, format) })
}
