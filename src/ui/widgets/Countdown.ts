import { TimeStrType, TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { clock, type Label, RichText } from '../../engine'

/** Several looks a second, so that no second is skipped. */
const LOOK_TIME = 250

type Text = Label | RichText

export interface CountdownLook {
  /** The number of a common time format. Without one: days, if any, then hours, minutes and seconds. */
  format?: number
  /** "6d 4h" in place of "06d 04h", where the format is given. */
  no_leading_zero?: boolean
  /** A text or a word's number, with {p0} for the time. */
  words?: string | number
  /** Runs once when the time is over; not for a time that was over from the start. */
  done?: () => void
}

/** Lets a label count down to a moment of the server's clock, in place of any other. It ends with the label. */
export function ShowCountdown(label: Text, end_time: number, look: CountdownLook = {}): void {
  if (Write(label, end_time, look) > 0) clock.loop(LOOK_TIME, label, Tick, end_time, look)
  else StopCountdown(label)
}

/** Counts down to the end of an activity, and then says that it is over. */
export function ShowTimeLeft(label: Label, end_time: number, words: string, over: string, format?: number): void {
  const done = () => SetLabelString(label, over)
  ShowCountdown(label, end_time, { format, words, done })
  if (end_time <= TimeUtil.ServerTime()) done()
}

/** For a label that shows something else from now on, as in a cell that is used again. */
export function StopCountdown(label: Text): void {
  clock.clear(label, Tick)
}

function Tick(this: Text, end_time: number, look: CountdownLook): void {
  if (Write(this, end_time, look) > 0) return
  StopCountdown(this)
  look.done?.()
}

/** Gives the seconds left. */
function Write(label: Text, end_time: number, look: CountdownLook): number {
  const { format, no_leading_zero, words = '{p0}' } = look
  const left = Math.max(0, end_time - TimeUtil.ServerTime())
  const time = format
    ? TimeUtil.GetCountdown(left, TimeUtil.GetTimeDefaultFormat(format), no_leading_zero)
    : TimeUtil.GetTimeStr(left, TimeStrType.CUSTOM)?.time_str
  const text = Lan(words, time)
  if (label instanceof RichText) SetRichLabelStringEx(label, text)
  else SetLabelString(label, text)
  return left
}
