/*
 * Runs the one shared ad controller as a plain browser, a shell and a mini-game, and checks which
 * of the handlers for completion, cancelling and failure run, and when. The page, the role and the
 * web backend are faked, and server messages are fired by hand. A watched video blocks its source
 * in the controller until two such messages have come, so a test that completes one must fire
 * both, or later plays of that source do nothing.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { EventSystem } from '../core/EventSystem'
import { JsonConfigManager } from '../core/JsonConfigManager'
import { LogUtil } from '../core/logs/LogUtil'
import { BaseEventType } from '../declarations/events'
import { PublicClass } from '../declarations/PublicClass'
import { Handler } from '../engine'
import { ADCtrl, ADFromType } from './ADCtrl'
import { DetectHost } from './host'
import { type HostPage, hostPage } from './host_page'
import { PlatformInterface } from './PlatformInterface'
import { BackendUrl, PlatformConfig } from './platform_config'
import { PlatformSDK } from './platform_sdk'

const ads = ADCtrl.GetInstance()
const ad_type = ADFromType.ADFT_TreasureFree
const [SERVER_TIME, HEARTBEAT] = [9001, 1054]
const role = { GetMainRoleId: () => ({ role_id: 345, server_id: 12 }), GetMainRoleNickName: () => 'Anna' }
const LoginHelper = { GetLoginDitchName: () => '66', GetInstance: () => ({ GetAccountName: () => 'anna' }) }
const RequestPhp = vi.fn()

function runOn(page: HostPage): void {
  // The defaults come before `page`, so nothing of these two is left from an earlier test unless
  // `page` sets it again.
  Object.assign(hostPage, { common_sdk: undefined, ADMgr: undefined }, page)
  Object.assign(PlatformSDK, DetectHost(page, ''))
}

/** Plays an ad; tells which of the three handlers have run. */
function play(): string[] {
  // Callers get the live list: a handler that runs after the return still shows up in it.
  const ended: string[] = []
  const handler = (name: string) => new Handler(ended, () => ended.push(name))
  ads.PlayAD({ ad_type }, handler('complete'), handler('cancel'), handler('error'))
  return ended
}

// `destroyed: false` matters, as a reward that has waited for the server is dropped once the hub
// is gone.
beforeEach(() => {
  vi.spyOn(LogUtil, 'Info').mockReturnValue()
  Object.assign(PublicClass, {
    MainRoleInfo: { GetInstance: () => role },
    MainNavigate: { GetInstance: () => ({ destroyed: false }) },
    LoginHelper,
    UserInfo: { server_id: 12 },
    PhpNet: { RequestPhp },
  })
})

test('a browser shows no ad: the reward comes at once, and both ends are reported', () => {
  runOn({})
  vi.useFakeTimers({ now: 1_800_000_000_000 })
  // No start is logged yet, so this must send nothing.
  ads.ADPlayCompleteLog(ad_type)
  ads.ADPlayStartLog(ad_type)
  expect(play()).toEqual(['complete'])
  // Both reports carry the start time, so these 30 seconds must not show in the second. That
  // report also clears the start, which silences the repeated call.
  vi.advanceTimersByTime(30_000)
  ads.ADPlayCompleteLog(ad_type)
  ads.ADPlayCompleteLog(ad_type)
  vi.useRealTimers()

  const common = { s_id: 12, role_id: 345, plat_user_name: '66_anna', ad_from_type: 3, time: 1_800_000_000 }
  expect(RequestPhp.mock.calls).toEqual(
    [0, 1].map(is_complete => [BackendUrl('api/ad_log.php'), false, { ...common, is_complete }]),
  )
})

test('a tester can have the ads of a browser fail', () => {
  runOn({})
  PlatformConfig.TestAdEnd = 'error'
  // The ad ends before `play` returns, so the setting can be cleared ahead of the expectation, and
  // a failure there doesn't reach later tests.
  const ended = play()
  PlatformConfig.TestAdEnd = undefined
  expect(ended).toEqual(['error'])
})

test.each([
  ['1', 'complete', SERVER_TIME],
  ['1', 'complete', HEARTBEAT],
  ['2', 'error', SERVER_TIME],
  ['0', 'cancel', SERVER_TIME],
])('a shell that answers %s: %s, once the server has sent %i', (status, how, sign) => {
  runOn({ common_sdk: { callPlatformFunc: () => '' } })
  const ended = play()
  expect(ended).toEqual([])
  hostPage.RewardedVideoResult = { status }
  // The shell reports twice, yet one play may end only once.
  for (let i = 0; i < 2; i++) PlatformInterface.GetInstance().CallScriptFunc('RewardedVideoResult')
  // After status 1 the first message runs the handler and the second frees the source for the next
  // row.
  for (let i = 0; i < 2; i++) EventSystem.GetInstance().Fire(BaseEventType.MESSAGE_TAKEN, sign)
  expect(ended).toEqual([how])
})

// With the switch off, or a unit only for source 4 while 3 is played, no video exists and the
// reward comes at once.
test.each([
  [{ ad_switch: 1, adUnitId: { 3: 'unit' } }, 'unit', []],
  [{ ad_switch: 0, adUnitId: { 3: 'unit' } }, undefined, ['complete']],
  [{ ad_switch: 1, adUnitId: { 4: 'unit' } }, undefined, ['complete']],
])('a mini-game with the settings %o', (settings, unit, ended) => {
  const PlayAD = vi.fn()
  vi.spyOn(JsonConfigManager.GetInstance(), 'GetJson').mockReturnValue(settings)
  runOn({ wx: {}, ADMgr: { PlayAD } })
  const happened = play()
  expect(happened).toEqual(ended)
  expect(PlayAD.mock.calls[0]?.slice(0, 4)).toEqual(unit && [unit, 345, 'Anna', 12])
  // Argument 5 is the error callback, which runs its handler without waiting for the server.
  PlayAD.mock.calls[0]?.[5]()
  expect(happened).toEqual(unit ? ['error'] : ended)
})

test('no further video of a source plays until the one that was watched has brought its reward', () => {
  const PlayAD = vi.fn()
  vi.spyOn(JsonConfigManager.GetInstance(), 'GetJson').mockReturnValue({ ad_switch: 1, adUnitId: { 3: 'unit' } })
  runOn({ wx: {}, ADMgr: { PlayAD } })
  play()
  // Completes the first video. Rounds one and two find the source blocked, so only round three
  // reaches `PlayAD` again.
  PlayAD.mock.lastCall?.[4]()
  const videos = [1, 2, 3].map(() => {
    play()
    EventSystem.GetInstance().Fire(BaseEventType.MESSAGE_TAKEN, SERVER_TIME)
    return PlayAD.mock.calls.length
  })
  // The line's answer comes first, then that to the request for the reward.
  expect(videos).toEqual([1, 1, 2])
})
