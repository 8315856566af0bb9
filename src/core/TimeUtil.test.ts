/*
 * Checks the server clock, the waiting times until a given minute, hour, day or week, the calendar
 * sums and the duration texts. Fake timers fix the current moment, and a small set of words and
 * formats replaces the configuration tables. Times are written as local time, so the expectations
 * do not depend on one time zone.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { JsonConfigManager } from './JsonConfigManager'
import { TimeAgoStrType, TimeStrType, TimeUtil } from './TimeUtil'

/**
 * A date and time without a zone is read as local time, which matches the local fields that
 * TimeUtil works with.
 */
const at = (text: string) => new Date(text).getTime() / 1000
const SATURDAY = '2026-12-26T'

beforeEach(() => {
  vi.useFakeTimers()
  const tables: Record<string, unknown> = {
    config_words: { 150: '天', 30502: '分', 153: '秒', 154: '{p0}天前', 157: '{p0}秒前' },
    config_common: { time_default_format: { 1: '%Y-%m-%d %H:%M:%S' } },
  }
  vi.spyOn(JsonConfigManager.GetInstance(), 'GetJson').mockImplementation((key: string) => tables[key])
})
afterEach(() => {
  vi.useRealTimers()
  // The offset lives in the module and outlasts a test; setting the server time to the device's
  // real time clears it.
  TimeUtil.AjustServerTime(TimeUtil.GetCurTimeStamp())
})

test('the server clock follows the last answer', () => {
  vi.setSystemTime(at(`${SATURDAY}12:00:00`) * 1000)
  // The device is 100 seconds ahead, and the server clock keeps that distance while 30 seconds
  // pass.
  TimeUtil.AjustServerTime(at(`${SATURDAY}11:58:20`))
  vi.advanceTimersByTime(30_000)
  expect(TimeUtil.ServerTime()).toBe(at(`${SATURDAY}11:58:50`))
})

// The rows at the exact moment expect a whole period, not 0. At Saturday noon the midnight of that
// Saturday is past, so the next one is 604800 - 43200 = 561600 seconds away.
test.each([
  ['00:00:00', () => TimeUtil.NextMinuteInterval(0), 60],
  ['00:00:59', () => TimeUtil.NextMinuteInterval(0), 1],
  ['10:59:30', () => TimeUtil.NextHourInterval(0, 0), 30],
  ['00:00:00', () => TimeUtil.NextDayInterval(0, 0, 0), 86400],
  ['03:00:30', () => TimeUtil.NextDayInterval(5, 0, 0), 7170],
  ['00:00:00', () => TimeUtil.NextWeekInterval(6, 0, 0, 0), 604800],
  ['12:00:00', () => TimeUtil.NextWeekInterval(6, 0, 0, 0), 561600],
  ['12:00:00', () => TimeUtil.NextWeekInterval(0, 0, 0, 0), 43200],
])('at %s %s is %d seconds away', (time, interval, seconds) => {
  vi.setSystemTime(at(SATURDAY + time) * 1000)
  TimeUtil.AjustServerTime(TimeUtil.GetCurTimeStamp())
  expect(interval()).toBe(seconds)
})

test('calendar sums count leap days and weeks', () => {
  // Only two hours apart, but on two calendar days.
  expect(TimeUtil.GetDifDay(at('2024-12-31T23:00:00'), at('2025-01-01T01:00:00'))).toBe(1)
  expect(TimeUtil.GetDifDay(at('2024-01-01T00:00:00'), at('2025-01-01T00:00:00'))).toBe(366)
  expect(TimeUtil.GetNextWeekDayTime(6, at('2026-12-26T08:00:00'))).toBe(at('2027-01-02T00:00:00'))
  expect(TimeUtil.GetNextWeekDayTime(0, at('2026-12-26T08:00:00'))).toBe(at('2026-12-27T00:00:00'))
})

/**
 * One day, one hour, one minute and one second, so that each part shows up as 1.
 */
const DAY_HOUR_MINUTE_SECOND = 90061
// The texts are computed while the table is built, before beforeEach has run, so these rows use
// formats that need no configured words.
test.each([
  [TimeUtil.GetCountdown(DAY_HOUR_MINUTE_SECOND, '%d天%H时%M分%S秒'), '01天01时01分01秒'],
  [TimeUtil.GetCountdown(DAY_HOUR_MINUTE_SECOND, '%d天%H时%M分%S秒', true), '1天1时1分1秒'],
  [TimeUtil.GetCountdown(DAY_HOUR_MINUTE_SECOND, '%dd %H:%M:%S'), '01d 01:01:01'],
  [TimeUtil.GetCountdown(DAY_HOUR_MINUTE_SECOND, '%H:%M:%S'), '25:01:01'],
  [TimeUtil.GetTimeStr(3700, TimeStrType.MIDDLE)?.time_str, '61:40'],
  [TimeUtil.GetTimeStr(3700, TimeStrType.ADAPTER)?.time_str, '01:01:40'],
  [TimeUtil.GetServerOpenTimeStr(at(`${SATURDAY}12:05:00`)), '2026-12-26 PM 12:05:00'],
  [TimeUtil.GetServerOpenTimeStr(at(`${SATURDAY}00:05:00`)), '2026-12-26 AM 00:05:00'],
])('writes %s', (text, expected) => {
  expect(text).toBe(expected)
})

// Stands apart from the table above because these texts take their words from the mocked
// configuration.
test('words stand in the longer duration texts, and in how long ago something was', () => {
  expect(TimeUtil.GetTimeStr(DAY_HOUR_MINUTE_SECOND, TimeStrType.ADAPTER)?.time_str).toBe('1天 01:01:01')
  expect(TimeUtil.GetTimeStr(61, TimeStrType.MIDDLE2)?.time_str).toBe('01分01秒')
  // Three days and two hours: the longest unit that fits is written and the rest is dropped.
  expect(TimeUtil.GetTimeAgoStr(3 * 86400 + 7200, TimeAgoStrType.ADAPTER)?.[0]).toBe('3天前')
  expect(TimeUtil.GetTimeAgoStr(59, TimeAgoStrType.ADAPTER)?.[0]).toBe('59秒前')
})
