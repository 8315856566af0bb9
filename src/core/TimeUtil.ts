/*
 * Keeps a server clock as an offset from the device clock and builds calendar sums and texts on
 * top of it. Times are seconds since the epoch, and GetDate splits them into local calendar fields
 * from which the other calculations start. The Next intervals read the server clock and say how
 * many seconds remain until a given clock time. Formatting goes either from a moment through
 * GetDate or from a duration through GetCountdownFormat. The offset and the server values are
 * module state shared by all callers, so AjustServerTime has to run before ServerTime differs from
 * the device's time.
 */
import { assign } from '../engine'
import { JsonConfigManager } from './JsonConfigManager'
import { Lan } from './text/Language'

export const WEEK_DAY = 7
export const ONE_WEEK = 604800
export const ONE_DAY = 86400
export const ONE_HOUR = 3600
export const ONE_MIN = 60

const FULL_DATE = '%Y-%m-%d %H:%M:%S'

/** Calendar fields in the device's time zone; `week` is 0 on Sundays. */
export interface TimeInfo {
  year: number
  month: number
  day: number
  week: number
  hour: number
  minute: number
  second: number
}

export enum TimeStrType {
  SHORT = 1,
  /** Hours, minutes, seconds. */
  TOTAL = 2,
  /** Minutes and seconds. */
  MIDDLE = 3,
  /** Days, if any, before TOTAL. */
  CUSTOM = 4,
  /** Whichever of CUSTOM, TOTAL and MIDDLE fits the length. */
  ADAPTER = 5,
  NOSECOND = 6,
  /** MIDDLE with words in place of the colon. */
  MIDDLE2 = 7,
}

export enum TimeAgoStrType {
  SECOND = 1,
  MINUTE = 2,
  HOUR = 3,
  DAY = 4,
  ADAPTER = 5,
}

export interface DurationInfo<Type, Part = string> {
  time_str: string
  format_type: Type
  day: Part
  hour: Part
  minute: Part
  second: Part
  total_time: number
}

/** Device seconds minus server seconds. */
let clock_offset = 0
/**
 * Counted from 0; GetKaifuShowDay adds the 1.
 */
let kaifu_day = 0
let kaifu_time = 0
let server_time_zone = 0
let login_day_num = 0

/**
 * Fills up to two digits and leaves longer numbers whole, so 125 minutes stay 125.
 */
const pad = (value: number) => String(value).padStart(2, '0')
/**
 * Seconds since midnight by the clock fields: 03:00:30 gives 10830.
 */
const secondOfDay = ({ hour, minute, second }: TimeInfo) => hour * ONE_HOUR + minute * ONE_MIN + second
/** Never 0: a moment that is now comes round again a whole period later. */
const until = (difference: number, period: number) => (difference > 0 ? difference : difference + period)

const MONTH_NAME = new Intl.DateTimeFormat('en', { month: 'short' })

/** The server clock in whole seconds, calendar sums and the texts for dates and durations. */
export const TimeUtil = {
  /** Day of the month on which the session last asked for the role list. */
  role_login_day: 0,

  AjustServerTime(server_time: number): void {
    // With the device at 12:00:00 and the server at 11:58:20 the offset is 100, positive because
    // the device is ahead.
    clock_offset = TimeUtil.GetCurTimeStamp() - server_time
  },
  // Runs on with the device clock between two adjustments, so a change of the device's time shifts
  // it until the next one.
  ServerTime: (): number => TimeUtil.GetCurTimeStamp() - clock_offset,
  GetServerTimeStamp: (): number => TimeUtil.ServerTime(),
  GetCurTimeStamp: (): number => Math.floor(Date.now() / 1000),

  SetServerTimeZone(zone: number): void {
    server_time_zone = zone
  },
  GetServerTimeZone: (): number => server_time_zone,
  SetLoginDayNum(count: number): void {
    login_day_num = count
  },
  GetLoginDayNum: (): number => login_day_num,
  SetKaifuDay(day: number): void {
    kaifu_day = day
  },
  GetKaifuDay: (): number => kaifu_day,
  /** The server day as players count it, from 1. */
  GetKaifuShowDay: (): number => kaifu_day + 1,
  SetKaifuTime(time: number): void {
    kaifu_time = time
  },
  GetKaifuTime: (): number => kaifu_time,

  GetCurDate: (): TimeInfo => TimeUtil.GetDate(TimeUtil.GetCurTimeStamp()),
  GetDate(time: number): TimeInfo {
    // Date counts in milliseconds and its months from 0; TimeInfo holds months from 1.
    const date = new Date(time * 1000)
    return {
      year: date.getFullYear(),
      month: date.getMonth() + 1,
      day: date.getDate(),
      week: date.getDay(),
      hour: date.getHours(),
      minute: date.getMinutes(),
      second: date.getSeconds(),
    }
  },
  /** For the texts in English. */
  GetMonthName: (month: number): string => MONTH_NAME.format(new Date(2000, month - 1)),
  GetZeroTimeStamp: (time: number): number => time - secondOfDay(TimeUtil.GetDate(time)),
  /** The month counts from 0. */
  GetTimeStamp(year: number, month: number, day: number, hour: number, minute: number, second: number): number {
    // A month taken from TimeInfo must be lowered by 1 before it is passed here.
    return Math.floor(new Date(year, month, day, hour, minute, second).getTime() / 1000)
  },
  GetDifDay(start: number, end: number): number {
    // Puts the local date on the UTC calendar, where each day has 86400 seconds, so the difference
    // is whole even across a change to summer time. From 23:00 to 01:00 the next day counts as 1.
    const dayNumber = (time: number) => {
      const { year, month, day } = TimeUtil.GetDate(time)
      return Date.UTC(year, month - 1, day) / 1000 / ONE_DAY
    }
    return dayNumber(end) - dayNumber(start)
  },
  /** Days, hours, minutes and seconds. */
  GetTimeDifferenceSec(from: number, to: number): [number, number, number, number] {
    const span = to - from
    // Each remainder is taken by the next larger unit: 90061 seconds become 1, 1, 1 and 1.
    const parts = [span / ONE_DAY, (span % ONE_DAY) / ONE_HOUR, (span % ONE_HOUR) / ONE_MIN, span % ONE_MIN]
    return parts.map(Math.floor) as [number, number, number, number]
  },
  /** The midnight that begins the next such weekday; `base` itself when it is that midnight. */
  GetNextWeekDayTime(week_day: number, base: number): number {
    const now = TimeUtil.GetDate(base)
    const elapsed = secondOfDay(now)
    // Adding a week keeps the remainder from being negative: from Saturday, 6, to Sunday, 0, it is
    // (0 - 6 + 7) % 7 = 1.
    const days = (week_day - now.week + WEEK_DAY) % WEEK_DAY
    // On the wanted weekday itself the midnight is already past unless no second has elapsed, so a
    // full week is added. Subtracting the elapsed seconds moves the result from the time of day in
    // base to midnight.
    return base + (days === 0 && elapsed > 0 ? WEEK_DAY : days) * ONE_DAY - elapsed
  },

  NextMinuteInterval: (second: number): number => TimeUtil.CustomNextMinuteInterval(TimeUtil.ServerTime(), second),
  NextHourInterval(minute: number, second: number): number {
    return TimeUtil.CustomNextHourInterval(TimeUtil.ServerTime(), minute, second)
  },
  NextDayInterval(hour: number, minute: number, second: number): number {
    return TimeUtil.CustomNextDayInterval(TimeUtil.ServerTime(), hour, minute, second)
  },
  NextWeekInterval(week_day: number, hour: number, minute: number, second: number): number {
    const now = TimeUtil.GetDate(TimeUtil.ServerTime())
    const days = (week_day - now.week + WEEK_DAY) % WEEK_DAY
    // The sum is negative when the moment has passed earlier on the same weekday; until then adds
    // one week. Saturday noon to Saturday 00:00 gives -43200 and so 561600.
    return until(days * ONE_DAY + hour * ONE_HOUR + minute * ONE_MIN + second - secondOfDay(now), ONE_WEEK)
  },
  CustomNextMinuteInterval(time: number, second: number): number {
    // At second 59 the wait for second 0 is -59 + 60 = 1.
    return until(second - TimeUtil.GetDate(time).second, ONE_MIN)
  },
  CustomNextHourInterval(time: number, minute: number, second: number): number {
    const now = TimeUtil.GetDate(time)
    // At 10:59:30 the wait for minute 0 is -3570 + 3600 = 30.
    return until((minute - now.minute) * ONE_MIN + second - now.second, ONE_HOUR)
  },
  CustomNextDayInterval(time: number, hour: number, minute: number, second: number): number {
    // At 03:00:30 the wait for 05:00:00 is 18000 - 10830 = 7170.
    return until(hour * ONE_HOUR + minute * ONE_MIN + second - secondOfDay(TimeUtil.GetDate(time)), ONE_DAY)
  },

  /** Formats by number, from the table of common settings. */
  GetTimeDefaultFormat(format_type: number): string {
    const formats = JsonConfigManager.GetInstance().GetJson('config_common')?.time_default_format
    // Without the table the result is empty; with the table, a number it lacks gets the full date
    // instead.
    if (!formats) return ''
    return (formats as Record<string, string>)[format_type] || FULL_DATE
  },
  /** Only the first of each code is replaced. */
  GetTimeFormat(time: number, format?: string): string {
    const now = TimeUtil.GetDate(time)
    // An empty format counts as none. Each pattern takes a run of its letter, so %YYYY is replaced
    // as a whole, like %Y.
    return (format || TimeUtil.GetTimeDefaultFormat(1))
      .replace(/%Y+/, String(now.year))
      .replace(/%m+/, pad(now.month))
      .replace(/%d+/, pad(now.day))
      .replace(/%H+/, pad(now.hour))
      .replace(/%M+/, pad(now.minute))
      .replace(/%S+/, pad(now.second))
  },
  GetServerOpenTimeStr(time: number): string {
    const { hour } = TimeUtil.GetDate(time)
    // 13 becomes 01, while 12 stays 12 and midnight stays 00. The hour goes into the format as
    // finished digits, since %H would write the 24-hour value.
    const shown = pad(hour > 12 ? hour - 12 : hour)
    return TimeUtil.GetTimeFormat(time, `%Y-%m-%d ${hour >= 12 ? 'PM' : 'AM'} ${shown}:%M:%S`)
  },

  /** Hours, minutes and seconds. */
  GetCountdownFormat(time: number): [number, number, number] {
    // The hours are not limited to a day: 90061 seconds give 25, 1 and 1.
    return [Math.floor(time / ONE_HOUR), Math.floor((time % ONE_HOUR) / ONE_MIN), Math.floor(time % ONE_MIN)]
  },
  /** The hours include whole days, unless the format shows the days. */
  GetCountdown(time: number, format?: string, no_leading_zero = false): string {
    const [hours, minutes, seconds] = TimeUtil.GetCountdownFormat(time)
    const write = no_leading_zero ? String : pad
    // Whether this pattern contains %d decides how the hours are written: 90061 seconds show as 01
    // beside a day, and as 25 without one.
    const pattern = format || TimeUtil.GetTimeDefaultFormat(1)
    return pattern
      .replace('%d', write(Math.floor(hours / 24)))
      .replace('%H', write(pattern.includes('%d') ? hours % 24 : hours))
      .replace('%M', write(minutes))
      .replace('%S', write(seconds))
  },

  GetTimeStr(time: number | null | undefined, type: TimeStrType): DurationInfo<TimeStrType> | null {
    // A duration of 0 is valid and gets a text; a missing one, or a type of 0, gives null.
    if (time === null || time === undefined || !type) return null
    let format_type = type
    // ADAPTER is resolved before the switch, and the returned format_type names the format that
    // was chosen. 3700 seconds take TOTAL, and one day or more takes CUSTOM.
    if (type === TimeStrType.ADAPTER) {
      if (time >= ONE_DAY) format_type = TimeStrType.CUSTOM
      else format_type = time >= ONE_HOUR ? TimeStrType.TOTAL : TimeStrType.MIDDLE
    }
    const info = { time_str: '', format_type, day: '', hour: '', minute: '', second: '', total_time: time }
    const [hours, minutes, seconds] = TimeUtil.GetCountdownFormat(time)
    switch (format_type) {
      case TimeStrType.SHORT:
        info.time_str = info.second = String(time)
        break
      case TimeStrType.TOTAL:
        assign(info, { hour: pad(hours), minute: pad(minutes), second: pad(seconds) })
        info.time_str = `${info.hour}:${info.minute}:${info.second}`
        break
      case TimeStrType.MIDDLE:
      case TimeStrType.MIDDLE2:
        // Hours are folded into the minutes: 3700 seconds are 1 * 60 + 1 minutes and 40 seconds,
        // written 61:40.
        assign(info, { minute: pad(hours * 60 + minutes), second: pad(seconds) })
        info.time_str =
          format_type === TimeStrType.MIDDLE
            ? `${info.minute}:${info.second}`
            : info.minute + Lan(30502) + info.second + Lan(153)
        break
      case TimeStrType.CUSTOM:
        assign(info, { hour: pad(hours % 24), minute: pad(minutes), second: pad(seconds) })
        info.time_str = `${info.hour}:${info.minute}:${info.second}`
        // Below one day the day field stays empty and the text equals that of TOTAL.
        if (hours >= 24) {
          info.day = String(Math.floor(hours / 24))
          info.time_str = `${info.day}${Lan(150)} ${info.time_str}`
        }
        break
      case TimeStrType.NOSECOND:
        // Seconds are dropped without rounding, and their field stays empty.
        assign(info, { hour: pad(hours), minute: pad(minutes) })
        info.time_str = info.hour + Lan(151) + info.minute + Lan(152)
    }
    return info
  },

  GetTimeAgoStr(
    time: number | null | undefined,
    type: TimeAgoStrType,
  ): [string, DurationInfo<TimeAgoStrType, number>] | null {
    if (time === null || time === undefined || !type) return null
    // Ordered from long to short, because ADAPTER takes the first unit that fits into the time.
    // The last entry also serves for less than one second.
    const units = [
      { type: TimeAgoStrType.DAY, seconds: ONE_DAY, word: 154 },
      { type: TimeAgoStrType.HOUR, seconds: ONE_HOUR, word: 155 },
      { type: TimeAgoStrType.MINUTE, seconds: ONE_MIN, word: 156 },
      { type: TimeAgoStrType.SECOND, seconds: 1, word: 157 },
    ]
    const unit =
      type === TimeAgoStrType.ADAPTER
        ? (units.find(({ seconds }) => time >= seconds) ?? units[3]!)
        : units.find(each => each.type === type)
    // A type outside the list has no unit and gives null.
    if (!unit) return null
    const time_str = Lan(unit.word, Math.floor(time / unit.seconds))
    /** Parts above the unit stay 0: two days in minutes are 2880 minutes. */
    const part = (seconds: number, above: number) => {
      if (seconds > unit.seconds) return 0
      // The chosen unit takes the whole time, smaller ones what is left below the next larger
      // unit. Three days and two hours counted in hours give day 0 and hour 74; counted in days,
      // day 3 and hour 2.
      return Math.floor((seconds === unit.seconds ? time : time % above) / seconds)
    }
    const info = {
      time_str,
      format_type: unit.type,
      day: part(ONE_DAY, 0),
      hour: part(ONE_HOUR, ONE_DAY),
      minute: part(ONE_MIN, ONE_HOUR),
      second: part(1, ONE_MIN),
      total_time: time,
    }
    return [time_str, info]
  },
}
