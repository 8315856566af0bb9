/*
 * Checks what CookieWrapper keeps from one start of the page to the next, with a map in place of
 * local storage. Each call of `open` is another start or another tab on the same map. Values reach
 * the map only through a save, so most tests change something, call Update and then look with a
 * new store.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { storage } from '../engine'
import { CookieLevelType, CookieWrapper } from './CookieWrapper'

const disk = new Map<string, string>()
const role = { GetKey: () => '1|2|345' }

/** A store as the next start of the page makes it. */
const open = () => new CookieWrapper()

beforeEach(() => {
  disk.clear()
  // Parsing anew gives each reader its own copy, so two stores share nothing but what was written.
  // A missing entry reads as null.
  vi.spyOn(storage, 'read').mockImplementation(name => JSON.parse(disk.get(name) ?? 'null'))
  // Map.set returns the map, so the write reports success.
  vi.spyOn(storage, 'write').mockImplementation((name, value) => !!disk.set(name, JSON.stringify(value)))
  // One minute before midnight, so that a test can reach the next day with a small step.
  vi.useFakeTimers({ now: new Date('2026-12-26T23:59:00') })
})
afterEach(() => {
  vi.useRealTimers()
})

test('values of each scope are read by the next run, day items only on the same day', () => {
  const first = open()
  // No role is open yet, so this is dropped without an error.
  first.SaveRoleAlwaysCookie('too early', 1)
  first.InitAccountValue('anna')
  first.InitRoleValue(role)
  first.SaveCommonAlwaysCookie('seen', false)
  first.SaveRoleDayCookie('today', 1)
  first.SaveRoleAlwaysCookie('always', [1, 2])
  // Kept as the text "0", which is truthy; the number 0 would be replaced by the default of 100 at
  // the next start.
  first.SetMusicValue(0)
  // InitAccountValue has set the wait to one second; 1 - 1 leaves 0, so this call writes.
  first.Update(1)

  vi.setSystemTime(new Date('2026-12-27T00:01:00'))
  const second = open()
  // Reading doesn't look at the time type: the day getter finds the lasting item too, and the
  // boolean comes back as text.
  expect(second.GetCommonDayCookie('seen')).toBe('false')
  expect(second.GetMusicValue()).toBe('0')
  expect(second.GetRoleCookie('always')).toBeUndefined()
  second.InitAccountValue('anna')
  second.InitRoleValue(role)
  expect(['too early', 'today', 'always'].map(key => second.GetRoleCookie(key))).toEqual([undefined, undefined, [1, 2]])
})

test.each([
  [undefined, false, true],
  [true, true, true],
  [false, false, false],
  ['', false, false],
])('a switch saved as %j reads as %s, and with a default of on as %s', (saved, ...expected) => {
  const first = open()
  first.SaveCommonAlwaysCookie('switch', saved)
  first.Update(1)
  const next = open()
  expect([false, true].map(on => next.GetSwitch(CookieLevelType.Common, 'switch', on))).toEqual(expected)
})

test.each(['"text"', '[1]', '{"login_data":7,"music_value":"","seen":null}', '{"login_data":{"server_info":"x"}}'])(
  'damaged storage %s starts afresh',
  text => {
    disk.set('common_cookie', text)
    disk.set('account_cookie', text)
    const store = open()
    // Writes two maps deep, so it would throw if the 7 or the "x" were still in place of a map.
    store.SetServerInfo('anna', '{}')
    store.InitAccountValue('anna')
    store.InitRoleValue(role)
    expect([store.LastAccount, store.GetMusicValue(), store.GetRoleCookie('seen')]).toEqual(['', '100', undefined])
  },
)

test('the first change writes what a start sets anew, over all that an older build has stored', () => {
  // A day item (`time_type` 1) from the day before the mocked date, so it must end as null.
  const yesterday = { value: 1, time_type: 1, save_date: { year: 2026, month: 12, day: 25 } }
  const fixed = { __Version: 0, FullScreen: 1, MaxSize: 1, WinWidth: 960, WinHeight: 640 }
  const old = JSON.stringify({ ...fixed, music_value: '', sound_effect_value: '30', yesterday })
  disk.set('common_cookie', old)
  const store = open()
  store.Update(1)
  // Opening corrects the values only in memory. Without a change of its own, a store writes
  // nothing.
  expect(disk.get('common_cookie')).toBe(old)
  store.SetMusicSwitch(false)
  store.Update(1)
  expect(storage.read('common_cookie')).toEqual({
    __Version: 1,
    FullScreen: 0,
    MaxSize: 0,
    WinWidth: 750,
    WinHeight: 1334,
    LogoVersion: {},
    music_switch: 'false',
    sound_effect_switch: 'true',
    music_value: '100',
    sound_effect_value: '30',
    login_data: { server_info: {}, last_account: '', last_time: '', last_ticket: '' },
    yesterday: null,
  })
})

test('two tabs with a role each keep the marks of both', () => {
  const roles = [role, { GetKey: () => '1|3|7' }]
  const tabs = [open(), open()]
  const enter = (tab: CookieWrapper, place: number) => {
    tab.InitAccountValue('anna')
    tab.InitRoleValue(roles[place]!)
  }
  for (const [place, tab] of tabs.entries()) enter(tab, place)
  // The tabs take turns, so each writes after the other has. Without a new read before writing, a
  // tab would put its old copy over the other's marks.
  for (const mark of ['first', 'second']) {
    for (const tab of tabs) {
      tab.SaveRoleAlwaysCookie(mark, 1)
      tab.Update(1)
    }
  }
  for (const [place, tab] of tabs.entries()) {
    // Each tab now enters the role of the other one and must find both marks there.
    enter(tab, 1 - place)
    expect(['first', 'second'].map(mark => tab.GetRoleCookie(mark))).toEqual([1, 1])
  }
})

test('a tab writes only those settings of the device that were changed in it', () => {
  // Both read the storage before either writes, so the second still has the music switch as "true"
  // in memory and must not write that.
  const [first, second] = [open(), open()]
  first.SetMusicSwitch(false)
  first.Update(1)
  second.SetMusicValue(40)
  second.LastAccount = 'anna'
  second.Update(1)
  const next = open()
  expect([next.GetMusicSwitch(), next.GetMusicValue(), next.LastAccount]).toEqual(['false', '40', 'anna'])
})

test('without space a role that enters again still has its marks, and they are written once there is some', () => {
  const store = open()
  const enter = (tab: CookieWrapper) => {
    tab.InitAccountValue('anna')
    tab.InitRoleValue(role)
  }
  enter(store)
  store.SaveRoleAlwaysCookie('old', 1)
  store.Update(1)
  // Kept because mockReturnValue replaces the working implementation, which is needed again below.
  const write = vi.mocked(storage.write).getMockImplementation()!
  vi.mocked(storage.write).mockReturnValue(false)
  store.SaveRoleAlwaysCookie('new', 1)
  store.Update(1)
  // Entering tries to save and fails again. The unsaved change then keeps the store from reading
  // the storage, which would lose the new mark.
  enter(store)
  expect(store.GetRoleCookie('new')).toBe(1)
  vi.mocked(storage.write).mockImplementation(write)
  // The change is still noted as unsaved, so this writes it without another SaveRoleAlwaysCookie.
  store.Update(1)
  const next = open()
  enter(next)
  expect(['old', 'new'].map(mark => next.GetRoleCookie(mark))).toEqual([1, 1])
})

test('an account named like an inner part of objects is an account like any other', () => {
  const store = open()
  store.InitAccountValue('__proto__')
  store.InitRoleValue(role)
  store.SaveRoleAlwaysCookie('mark', 1)
  store.SetServerInfo('__proto__', 'here')
  store.SaveCookieFile(0, true)
  // On ordinary objects this name leads to the prototype that they all share, and the account's
  // entries would show up on every object.
  expect({}).not.toHaveProperty('role_cookie')
  const next = open()
  next.InitAccountValue('__proto__')
  next.InitRoleValue(role)
  expect(next.GetRoleCookie('mark')).toBe(1)
})
