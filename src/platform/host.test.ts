/*
 * Checks how the host is told from the page's globals and how calls reach each kind of shell. Fake
 * pages are built from recorders that write every call into the shared `calls`, which is emptied
 * before each test. The first table feeds these pages to DetectHost alone; the second puts the
 * result into PlatformSDK and compares what the shell received. The last test covers answers that
 * come later through PlatformInterface.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { LogUtil } from '../core/logs/LogUtil'
import { DetectHost } from './host'
import { type HostPage, hostPage } from './host_page'
import { PlatformInterface } from './PlatformInterface'
import { PlatformSDK } from './platform_sdk'

/**
 * Holds both "Chrome" and "Safari" but not "Mobile", so it must count as Chrome on a PC.
 */
const desktop = 'Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 Chrome/140.0 Safari/537.36'
const iPhone = 'Mozilla/5.0 (iPhone) AppleWebKit/605.1.15 Version/18.0 Mobile/15E148 Safari/604.1'

/** What the hosts were told, each call as [name, ...arguments]. */
let calls: unknown[][]
/**
 * Two steps: the name and answer are fixed when the fake page is built, the arguments are noted
 * when the shell is called.
 */
const record =
  (name: string, answer?: unknown) =>
  (...args: unknown[]) => {
    calls.push([name, ...args])
    return answer
  }
const runtime = (os: string) => ({
  os,
  // The class name is ignored here, so these tests do not check which one DetectHost asks for.
  createBridge: () => ({
    call: (method: string, ...texts: string[]) => record(method, 'at once')(...texts),
    // Drops the answer function, so only the method and its texts show up in `calls`.
    callWithAnswer: (_: unknown, method: string, ...texts: string[]) => record(method)(...texts),
  }),
  openLink: record('openLink'),
})
/**
 * Each function answers 'at once', whereas the message handlers below return nothing; that is why
 * the iOS web view's row expects an empty answer.
 */
const webView = (...names: string[]) => Object.fromEntries(names.map(name => [name, record(name, 'at once')]))
const handlers = (...names: string[]) => ({
  messageHandlers: Object.fromEntries(names.map(name => [name, { postMessage: record(name) }])),
})

const ios: HostPage = { NativeRuntime: runtime('ios') }
const android: HostPage = { NativeRuntime: runtime('android') }
const x5: HostPage = { common_sdk: webView('login', 'RecordNativeLog', 'pushNotification', 'callPlatformFunc') }
const wk: HostPage = { OnWK: true, webkit: handlers('login', 'RecordNativeLog', 'PushNotification', 'callPlatform') }
const wx: HostPage = { wx: {} }
/**
 * This host has `wx` as well, so only the presence of `qq` tells the two mini-game hosts apart.
 */
const qq: HostPage = { wx: {}, qq: {} }

beforeEach(() => {
  calls = []
  // The expected notification carries idx 0, which holds only if each test starts from 0.
  PlatformSDK.idx = 0
})

// Each row gives a name, the page, the user agent and the flags that must be true; all others must
// be false. The runtimes get the desktop agent on purpose: onMobile must then come from the
// runtime, not from the agent.
test.each<[string, HostPage, string, string[]]>([
  ['a desktop browser', {}, desktop, ['onChrome', 'onPC']],
  ['a phone browser', {}, iPhone, ['onSafari', 'onMobile']],
  ['the iOS runtime', ios, desktop, ['onNativeEngineiOS', 'onNativeEngine', 'onNative', 'onMobile']],
  ['the Android runtime', android, desktop, ['onNativeEngineAndroid', 'onNativeEngine', 'onNative', 'onMobile']],
  ['the Android web view', x5, desktop, ['onX5', 'onChrome', 'onWebView', 'onNative', 'onMobile']],
  ['the iOS web view', wk, iPhone, ['onWKWebView', 'onSafari', 'onWebView', 'onNative', 'onMobile']],
  ['a WeChat mini-game', wx, iPhone, ['onWxMiniGame', 'onMiniGame', 'onMobile']],
  ['a QQ mini-game', qq, iPhone, ['onQQMiniGame', 'onMiniGame', 'onMobile']],
])('%s is told from its globals', (_, page, agent, expected) => {
  // The bridge is an object or null, not a flag, so it is taken out and checked by itself.
  const { bridge, ...flags } = DetectHost(page, agent)
  const set = Object.entries(flags).flatMap(([flag, on]) => (on ? [flag] : []))
  expect(set.sort()).toEqual([...expected].sort())
  expect(bridge !== null).toBe('NativeRuntime' in page)
})

const line = ['info', 'tag', 'text']
/**
 * A message handler takes a single message, so the three texts of a log line travel as one JSON
 * text.
 */
const lineRecord = '{"level":"info","tag":"tag","message":"text"}'
const notice = '{"idx":0,"title":"Box","content":"Open it","secondsDelayed":60}'
/**
 * The quotes in the data come out escaped because the whole request is turned into JSON.
 */
const request = '{"key":"OpenLink","data":"https://a.b/?c=\\"d\\""}'

// Each row lists the calls in the order in which the test makes them, then the answer to the last
// one. Method names and argument forms differ by shell: the iOS runtime's names end in colons, and
// a login without data is sent as '', as no argument or as {}.
test.each<[string, HostPage, unknown[][], string]>([
  ['a browser', {}, [], ''],
  [
    'the iOS runtime',
    ios,
    [
      ['OpenLogin:', ''],
      ['RecordNativeLog:Tag:Message:', ...line],
      ['PushNotification:', notice],
      ['CallPlatformFunc:', request],
    ],
    'at once',
  ],
  [
    'the Android runtime',
    android,
    [
      ['OpenLogin', ''],
      ['RecordNativeLog', ...line],
      ['pushNotification', notice],
      ['CallPlatformFunc', request],
    ],
    'at once',
  ],
  [
    'the Android web view',
    x5,
    [['login'], ['RecordNativeLog', ...line], ['pushNotification', notice], ['callPlatformFunc', request]],
    'at once',
  ],
  [
    'the iOS web view',
    wk,
    [
      ['login', {}],
      ['RecordNativeLog', lineRecord],
      ['PushNotification', notice],
      ['callPlatform', request],
    ],
    '',
  ],
])('%s takes the calls in its own form', (_, page, expected, answer) => {
  // The page object is shared by all rows, so the web-view shells of an earlier row are cleared
  // before this row's globals are laid over it.
  Object.assign(hostPage, { common_sdk: undefined, webkit: undefined }, page)
  Object.assign(PlatformSDK, DetectHost(page, desktop))
  PlatformSDK.OpenLogin()
  PlatformSDK.RecordNativeLog('info', 'tag', 'text')
  PlatformSDK.PushNotification('Box', 'Open it', 60)
  const result = PlatformInterface.GetInstance().CallPlatformFunc('OpenLink', 'https://a.b/?c="d"')
  expect(calls).toEqual(expected)
  expect(result).toBe(answer)
})

test("a shell's later answer reaches the latest asker once, who may ask again at once", () => {
  const bridge = PlatformInterface.GetInstance()
  const [replaced, again] = [vi.fn(), vi.fn()]
  const asker = vi.fn(() => bridge.RegisterMobileCallbackFunc('Key', bridge, again))
  bridge.RegisterMobileCallbackFunc('Key', bridge, replaced)
  bridge.CallPlatformFunc('Anything', '', 'Key', bridge, asker)
  // The first call runs `asker`, which registers `again` under the same key; the second runs
  // `again`; the third finds nothing waiting. `replaced` never runs, because `asker` took its
  // place.
  for (let i = 0; i < 3; i++) bridge.CallScriptFunc('Key')
  expect([replaced, asker, again].map(({ mock }) => mock.calls.length)).toEqual([0, 1, 1])

  const error = vi.spyOn(LogUtil, 'Error').mockReturnValue()
  bridge.CallScriptFunc('')
  expect(error).toHaveBeenCalledOnce()
})
