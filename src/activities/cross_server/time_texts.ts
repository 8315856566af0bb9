import { ONE_DAY, TimeUtil } from '../../core/TimeUtil'

enum TimeFormat {
  Game = 4,
  Hours = 8,
  HoursInWords = 13,
  DaysInWords = 21,
  Minutes = 22,
  Days = 25,
}

/** A time that is overdue stands at nought. */
const Countdown = (seconds: number, format: TimeFormat) =>
  TimeUtil.GetCountdown(Math.max(0, seconds), TimeUtil.GetTimeDefaultFormat(format))

/** Until a game begins or ends. */
export const GameTime = (seconds: number): string => Countdown(seconds, TimeFormat.Game)
export const Minutes = (seconds: number): string => Countdown(seconds, TimeFormat.Minutes)
export const Hours = (seconds: number): string => Countdown(seconds, TimeFormat.Hours)
export const Days = (seconds: number): string => Countdown(seconds, TimeFormat.Days)
export const TimeToOpening = (seconds: number): string =>
  Countdown(seconds, seconds >= ONE_DAY ? TimeFormat.DaysInWords : TimeFormat.HoursInWords)
