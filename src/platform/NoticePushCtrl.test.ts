/*
 * Drives the one shared controller against stubbed config, cookie and host, and checks which
 * notices reach the host and with what delays. A notice gets there in two steps: a reckoning fills
 * the controller's queue, then repeated `Update` calls hand it out. Each test therefore sets
 * `notices`, reckons, runs frames and reads `sent`. Before each test the clock is fixed, the
 * records are emptied and the login flag is reset.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { CookieWrapper } from '../core/CookieWrapper'
import { JsonConfigManager } from '../core/JsonConfigManager'
import { NoticeId } from '../declarations/notices'
import { PublicClass } from '../declarations/PublicClass'
import { clock } from '../engine'
import { NoticePushCtrl } from './NoticePushCtrl'
import type { NoticeEntry } from './NoticePushData'
import { PlatformSDK } from './platform_sdk'

const ctrl = NoticePushCtrl.GetInstance()
const sent: [title: string, seconds: number][] = []
let notices: Partial<NoticeEntry>[]
let switches: (boolean | null)[]

/** Calls the shells' channel as many frames as a whole batch needs. */
const runFrames = (count: number) => {
  for (let i = 0; i < count; i++) ctrl.Update()
}

beforeEach(() => {
  // Wednesday, 10:00 on the player's clock.
  vi.useFakeTimers({ now: new Date('2026-12-23T10:00:00') })
  // Emptied in place, because the mock below pushes into this same array.
  sent.length = 0
  switches = []
  vi.spyOn(PlatformSDK, 'PushNotification').mockImplementation((title, _, seconds) => sent.push([title, seconds]))
  vi.spyOn(JsonConfigManager.GetInstance(), 'GetJson').mockImplementation(() => ({ notice: notices }))
  vi.spyOn(CookieWrapper.GetInstance(), 'GetRoleCookie').mockImplementation(() => switches)
  ctrl.ResetData()
})

const entry = (id: number, when: Partial<NoticeEntry>): Partial<NoticeEntry> => {
  return { id, type: 1, item_name: `${id}`, push_word: 'Come back', ...when }
}
const after = (H: number) => ({ D: 0, H, M: 0 })

test('notices reach the host one by one, the last first, with the delays that were reckoned', () => {
  // The index is the notice id, so id 3 is switched off while ids past the end stay on. Entry 22
  // drops out for its empty text.
  switches = [null, null, null, false]
  notices = [
    entry(20, { since_logout: [after(1), { D: 0, H: 0, M: 1 }] }),
    entry(21, { since_logout: [after(2)] }),
    entry(3, { since_logout: [after(3)] }),
    entry(22, { since_logout: [after(4)], push_word: '' }),
  ]
  ctrl.CalNoticeInfo()
  // After 101 frames the counter stands at 101, but it is compared before it grows, so the first
  // notice leaves on frame 102.
  runFrames(101)
  expect(sent).toEqual([])
  runFrames(1)
  expect(sent).toEqual([['21', 7200]])
  runFrames(1000)
  expect(sent.slice(1)).toEqual([
    ['20', 3600],
    ['20', 60],
  ])
})

test('a new reckoning drops what still waits, and nothing is reckoned before the login', () => {
  notices = [entry(20, { since_logout: [after(1)] })]
  ctrl.UpdateAllNotice()
  runFrames(500)
  expect(sent).toEqual([])
  ctrl.OnRoleLoginComplete()
  clock.step(30_000)
  ctrl.UpdateAllNotice()
  runFrames(500)
  expect(sent).toEqual([['20', 3600]])
})

const WEEK = 604_800
// With X above 1 the same moment repeats a week apart. Monday 9:00 seen from Wednesday 10:00 is -2
// days - 3600 = -176400 s, and a week more makes 428400, which is 5 days less an hour.
test.each([
  ['later this week', { W: 3, H: 10, M: 1, X: 1 }, [60]],
  ['now', { W: 3, H: 10, M: 0, X: 1 }, [0]],
  ['just over', { W: 3, H: 9, M: 59, X: 1 }, [WEEK - 60]],
  ['each of three weeks', { W: 1, H: 9, M: 0, X: 3 }, [0, 1, 2].map(week => 5 * 86_400 - 3600 + week * WEEK)],
])('a weekly time: %s', (_, time, delays) => {
  notices = [entry(20, { regular_time: [time] })]
  ctrl.CalNoticeInfo()
  runFrames(1000)
  // The longest delay is sent first, so the list is turned round before comparing.
  expect(sent.map(([, seconds]) => seconds).reverse()).toEqual(delays)
})

test("features' timers count from now; what has just ended is told at once", () => {
  const now = Math.floor(Date.now() / 1000)
  // The stub reads `end` at each call, so assigning to it moves the feature's timer.
  let end = now + 90
  const Box = { GetInstance: () => ({ GetBoxUpgradeEndTime: () => end }) }
  const PetCtrl = { GetInstance: () => ({ GetHuntingPowerFullTime: () => 0 }) }
  Object.assign(PublicClass, { Box, PetCtrl })
  const delay = () => ctrl.GetNotcieDelayTimeById(NoticeId.NI_BOX_UPGRADE_FINISH)
  expect(delay()).toBe(90)
  end = now - 10
  expect(delay()).toBe(1)
  end = 0
  expect(delay()).toBe(-1)
  expect(ctrl.GetNotcieDelayTimeById(NoticeId.NI_HUNTING_POWER_FULL)).toBe(0)
})
