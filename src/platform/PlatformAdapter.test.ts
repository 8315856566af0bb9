/*
 * Checks device values, screen heights and services by posing as one host after another. `runOn`
 * puts a made-up page in place, derives the host flags from it and forgets the values kept so far;
 * the adapter is then asked as the game would ask it. Page, flags and kept values are shared by
 * all tests, so each case has to call `runOn` before it reads anything.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { LogUtil } from '../core/logs/LogUtil'
import { PublicClass } from '../declarations/PublicClass'
import { deviceValues } from './device_values'
import { GameUtil } from './GameUtil'
import { DetectHost } from './host'
import { type HostPage, hostPage } from './host_page'
import { PlatformAdapter } from './PlatformAdapter'
import { PlatformSDK } from './platform_sdk'

/** A shell that answers the script bridge at once. */
const shell = (answers: Record<string, string>): HostPage => ({
  common_sdk: { callPlatformFunc: (json: string) => answers[JSON.parse(json).key] ?? '' },
})
/**
 * A native iOS runtime that answers the question for the device model and leaves all others empty.
 */
const iosRuntime = (model: string): HostPage => ({
  NativeRuntime: {
    os: 'ios',
    createBridge: () => ({ call: (_, json) => (json!.includes('GetDeviceModel') ? model : ''), callWithAnswer() {} }),
    openLink() {},
  },
})

function runOn(page: HostPage): void {
  // `Object.assign` leaves fields alone that the new page does not name, so the bridges of the
  // previous host are blanked first.
  Object.assign(hostPage, { common_sdk: undefined, webkit: undefined, platform: undefined }, page)
  Object.assign(PlatformSDK, DetectHost(page, ''))
  // Without this the adapter would go on returning the platform and heights that it kept for the
  // previous host.
  deviceValues.clear()
}

beforeEach(() => {
  vi.spyOn(LogUtil, 'Info').mockReturnValue()
})

test('a browser has fixed values, and the game starts at once', () => {
  runOn({})
  const main = { Init: vi.fn() }
  PlatformAdapter.RegistDelegation(main, main.Init)
  expect(main.Init).toHaveBeenCalledOnce()
  expect([
    PlatformAdapter.getDeviceModel(),
    PlatformAdapter.getDeviceId(),
    PlatformAdapter.GetPlatForm(),
    PlatformAdapter.GetNetWorkType(),
    PlatformAdapter.GetVersionName(),
    PlatformAdapter.GetPackageName(),
    PlatformAdapter.GetPlatformId(),
    PlatformAdapter.GetDitchId(),
    PlatformAdapter.GetBrightness(),
    PlatformAdapter.GetNotchHeight(),
    PlatformAdapter.GetGameType(),
    PlatformAdapter.getGameLanguage(),
  ]).toEqual([
    'DefaultDeviceModel',
    'DefaultDeviceId',
    'windows',
    'WIFI',
    '1.0.5',
    'DefaultPackageName',
    '0',
    0,
    1,
    0,
    'nomal',
    'config/zh',
  ])
})

test('in the iOS web view the game waits for the device model, once', () => {
  const asked: string[] = []
  const callPlatform = { postMessage: (json: unknown) => asked.push(JSON.parse(String(json)).key) }
  runOn({ OnWK: true, webkit: { messageHandlers: { callPlatform } } })
  const main = { Init: vi.fn() }
  PlatformAdapter.RegistDelegation(main, main.Init)
  expect(asked.slice(0, 2)).toEqual(['GetDeviceId', 'GetDeviceModel'])
  expect(main.Init).not.toHaveBeenCalled()

  const answer = hostPage.CallScriptFunc as (key: string) => void
  // The shell first leaves its answer on the page under the key, then calls with that key. The
  // second call stands for a repeated answer, which must not start the game again.
  hostPage.GetDeviceModel = 'iPhone 12'
  for (let i = 0; i < 2; i++) answer('GetDeviceModel')
  expect(main.Init).toHaveBeenCalledOnce()
  expect([PlatformAdapter.GetNotchHeight(), PlatformAdapter.GetBottomSafeHeight()]).toEqual([44, 24])
})

// On iOS the bar of 44 is always there: a tall cut-out adds 100 and a notch adds 44. The Android
// shell reports device pixels, so 96 at a ratio of 3 becomes 32, and text that is no number
// becomes 0.
test.each<[string, HostPage, number]>([
  ['a tall cut-out', iosRuntime('iPhone 14 Pro'), 144],
  ['a notch', iosRuntime('iPhone XR'), 88],
  ['an older iPhone', iosRuntime('iPhone8,1'), 44],
  ['an Android notch in device pixels', shell({ GetNotchLength: '96' }), 32],
  ['an Android shell without a number', shell({ GetNotchLength: 'none' }), 0],
])('%s keeps its height free', (_, page, height) => {
  vi.stubGlobal('devicePixelRatio', 3)
  vi.stubGlobal('innerWidth', 360)
  vi.stubGlobal('innerHeight', 780)
  runOn(page)
  expect(PlatformAdapter.GetNotchHeight()).toBe(height)
})

// On server 1 the login data decides. Server 9997 shows paid content on Android but not on iOS.
// The last row has the number 1 where the second has the text '1', and stays hidden.
test.each<[number, HostPage, boolean]>([
  [0, {}, true],
  [1, { SdkLoginData: { showPay: '1' } }, true],
  [1, { SdkLoginData: {} }, false],
  [9997, { platform: 'android', SdkLoginData: {} }, true],
  [9997, { platform: 'ios' }, false],
  [9998, { SdkLoginData: { showPay: 1 } }, false],
])('on server %i with %o paid content shows: %s', (server_id, page, shown) => {
  Object.assign(PublicClass, { UserInfo: { server_id } })
  // `runOn` does not blank the login data, so it is cleared here for rows that bring none.
  runOn({ SdkLoginData: undefined, ...page })
  expect(GameUtil.IsWXSDKShowPay()).toBe(shown)
})

// On a page with both `wx` and `qq`, server and role are simply joined by an underscore.
test.each([
  [{}, 7, '1131361027'],
  [{}, 12_345, '1531312345'],
  [{}, 123_456_789, '19123456789'],
  [{ wx: {}, qq: {} }, 345, '12_345'],
])('the id that players see: %o, %i', (page: HostPage, role_id, id) => {
  runOn(page)
  expect(GameUtil.GetEncryptionID(12, role_id)).toBe(id)
})

test('links and the customer service need no shell to answer the player', () => {
  const open = vi.fn()
  const AppendMsg = vi.fn()
  vi.stubGlobal('open', open)
  vi.stubGlobal('window', globalThis)
  Object.assign(PublicClass, { SysInfoCtrl: { GetInstance: () => ({ AppendMsg }) } })
  // Returns running totals. The second [1, 1] therefore means that, with a shell present, neither
  // the browser's window nor the message was used again.
  const use = () => {
    PlatformAdapter.OpenLink('https://a.b/')
    PlatformAdapter.CustomerService()
    return [open.mock.calls.length, AppendMsg.mock.calls.length]
  }
  runOn({})
  expect(use()).toEqual([1, 1])
  const asked: string[] = []
  runOn({ common_sdk: { callPlatformFunc: (json: string) => asked.push(JSON.parse(json).key) } })
  expect(use()).toEqual([1, 1])
  expect(asked).toEqual(['OpenLink', 'CustomerService'])
})
