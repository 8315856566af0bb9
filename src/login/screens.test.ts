import { readFile } from 'node:fs/promises'
import { afterEach, beforeAll, expect, test, vi } from 'vitest'
import { LogUtil } from '../core/logs/LogUtil'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { assign, clock, loader, measureWith, stage, type UiNode } from '../engine'
import { PlatformConfig } from '../platform/platform_config'
import { PlatformSDK } from '../platform/platform_sdk'
import { registry } from '../registry'
import { open_views } from '../ui/base/LiveViews'
import { Refill } from '../ui/base/Refill'
import { UICreater } from '../ui/base/UICreater'
import type { LoginView } from './LoginView'
import { LoadResMgr } from './loading/LoadResMgr'
import { AwardState } from './notices/LoginPublicNoticeData'

const CONSTANTS = 'config/zh/constant_jsonconfig'
const ICON = 'res/icon/item_36/2012'
const CLOUDS = 'res/spine/model/item/yun/yun'

const asked: string[] = []
/** How often a file fails; a file that hangs never comes. */
const failures: Record<string, number> = { [CONSTANTS]: 12, [ICON]: Number.POSITIVE_INFINITY }
const hanging = [CLOUDS]

const tap = (node: UiNode) => node.emit('tap', { stop() {} })
const until = (check: () => void, ms = 16) =>
  vi.waitFor(
    () => {
      clock.step(ms)
      check()
    },
    { interval: 10 },
  )
const untilOpen = (key: string) => until(() => expect(UICreater.IsViewOpen(key)).toBe(true))

beforeAll(async () => {
  vi.stubGlobal('location', { protocol: 'http:' })
  vi.stubGlobal('createImageBitmap', async () => ({ width: 64, height: 64, close() {} }))
  vi.stubGlobal('fetch', async (url: string) => {
    const path = url.replace(/-[\da-f]{10}(@2x)?\.\w+$/, '')
    asked.push(path)
    if (hanging.includes(path)) return new Promise(() => {})
    if (failures[path]) {
      failures[path]--
      return new Response('', { status: path === CONSTANTS ? 503 : 404 })
    }
    return new Response(await readFile(`public/${url}`))
  })
  vi.spyOn(console, 'warn').mockReturnValue()
  measureWith(text => text.length * 10)
  Object.assign(PublicClass, registry)
  assign(stage, { width: 750, height: 1334 })
  registry.GameUIManager.GetInstance().CreateUIRoot()
  await new Promise<boolean>(done => {
    loader.useVersions('version.json', () => loader.useAtlasMap('fileconfig.json', done))
  })
})

test('start-up loads stage by stage, waits for lost tables and goes on without what never comes', async () => {
  const report = vi.spyOn(LogUtil, 'LogUpLoadNew').mockReturnValue()
  new LoadResMgr().LoadNext()
  await until(() => expect(Global.IsConfigLoadComplete).toBe(true), 1000)

  const places = ['config/zh/jsonconfig', 'config/zh/pre_load_config', 'res/atlas/login', 'res/icon/item_36/2003']
  const order = places.map(path => asked.indexOf(path))
  expect(order).toEqual([...order].sort((a, b) => a - b))
  expect(order).not.toContain(-1)
  expect(asked.filter(path => path === CONSTANTS)).toHaveLength(13)
  expect(asked.filter(path => path === ICON)).toHaveLength(9)
  const reports = report.mock.calls.map(([, text]) => String(text)).filter(text => text.includes('load_type'))
  // Node has no fonts, which is the first report.
  expect(reports.slice(1)).toEqual(['[OnLoadError] load_type:[4] Fail, ReLoad Count:[8]'])
  expect(registry.LoadingCtrl.GetInstance().IsLoadingViewOpen()).toBe(true)
  registry.LoadingCtrl.GetInstance().CloseLoadingView()
})

test('a table that the server lacks for a moment comes all the same', async () => {
  const table = 'config/zh/pre_load_config'
  loader.drop(`${table}.json`)
  failures[table] = Number.POSITIVE_INFINITY
  clock.once(2000, failures, () => delete failures[table])
  Global.IsConfigLoadComplete = false
  new LoadResMgr().LoadNext()
  await until(() => expect(Global.IsConfigLoadComplete).toBe(true), 100)
  expect(loader.has(`${table}.json`)).toBe(true)
  registry.LoadingCtrl.GetInstance().CloseLoadingView()
})

test('a transition covers the screen until the pictures behind it are there, but for some seconds at most', async () => {
  const loading = registry.LoadingCtrl.GetInstance()
  const covered = vi.fn()
  const second = vi.fn()
  loading.OpenLoadingCloudView(covered)
  loading.OpenLoadingCloudView(second)
  await untilOpen('LoadingCloudView')
  expect(covered).not.toHaveBeenCalled()
  clock.step(3000)
  clock.step(3000)
  expect(covered).toHaveBeenCalledTimes(1)
  expect(second).not.toHaveBeenCalled()
  loading.CloseLoadingCloudView()
  clock.step(2900)
  expect(UICreater.IsViewOpen('LoadingCloudView')).toBe(true)
  clock.step(100)
  expect(UICreater.IsViewOpen('LoadingCloudView')).toBe(false)

  loading.OpenLoadingCloudView(loading.CloseLoadingCloudView)
  await untilOpen('LoadingCloudView')
  const idle = vi.spyOn(loader, 'idle', 'get').mockReturnValue(true)
  clock.step(3000)
  clock.step(16)
  expect(UICreater.IsViewOpen('LoadingCloudView')).toBe(false)
  idle.mockRestore()
})

const REVIEW = 9997
type Case = [servers: [id: number, role: boolean][], consent: string, first: boolean, review: boolean, asks: boolean]

/** The only host that asks for consent. */
const playOnQQ = () => assign(PlatformSDK, { onQQMiniGame: true })
afterEach(() => {
  assign(PlatformSDK, { onMiniGame: false, onQQMiniGame: false })
  vi.restoreAllMocks()
})

test.each<Case>([
  [[[1, false]], '', true, false, false],
  [[[1, true]], '', false, false, true],
  [[[1, true]], 'true', false, false, false],
  [
    [
      [REVIEW, false],
      [1, true],
    ],
    'true',
    true,
    true,
    true,
  ],
  [[[REVIEW, true]], 'true', false, true, false],
])('with the servers %j and the consent "%s": first game %s, review %s, asks %s', (servers, consent, ...expected) => {
  playOnQQ()
  const agreement = registry.AgreementCtrl.GetInstance()
  const box = vi.spyOn(agreement, 'OpenMessageBox').mockReturnValue()
  vi.spyOn(agreement, 'HasConsent').mockReturnValue(!!consent)
  const entry = (id: number) => ({ server_id: id, show_server_id: id, role_name: 'a' })
  registry.SelectServerCtrl.GetInstance().SetSelectServerList({
    server_list: servers.map(([id]) => entry(id)),
    role_list: servers.filter(([, role]) => role).map(([id]) => entry(id)),
  })
  const asks = box.mock.calls.length > 0
  expect([agreement.IsFirstGame(), agreement.IsQQMiniGameShenhefu(), asks]).toEqual(expected)
})

test('consent that the player takes back counts no longer', async () => {
  playOnQQ()
  vi.spyOn(registry.SoundManager.GetInstance(), 'PlayGameBgm').mockReturnValue()
  registry.LoginHelper.GetInstance().OpenLoginPickView()
  await untilOpen('LoginView')
  const view = UICreater.GetOpenedView<LoginView>('LoginView')!
  const agreement = registry.AgreementCtrl.GetInstance()
  for (const given of [true, false]) {
    tap(view.agreement_btn)
    expect([agreement.HasConsent(), view.IsAcceptPrivacyAndUserAgreement()]).toEqual([given, given])
  }
})

test('a host login that gets no ticket can be tried again', async () => {
  assign(PlatformSDK, { onMiniGame: true })
  vi.spyOn(registry.SoundManager.GetInstance(), 'PlayGameBgm').mockReturnValue()
  const told = vi.spyOn(registry.SysInfoCtrl.GetInstance(), 'AppendMsg').mockReturnValue()
  const login = registry.LoginHelper.GetInstance()
  login.CloseLoginView()
  PlatformConfig.LoginMode = '1'
  login.OpenLoginPickView()
  await untilOpen('LoginView')
  const { btn_login_pick } = UICreater.GetOpenedView<LoginView>('LoginView')!
  for (const times of [1, 2]) {
    await until(() => expect(told).toHaveBeenCalledTimes(times))
    expect(btn_login_pick.visible).toBe(true)
    tap(btn_login_pick)
  }
  PlatformConfig.LoginMode = '0'
})

test('a ticket that comes after the return to the choice of the account logs nobody in', () => {
  vi.spyOn(registry.SoundManager.GetInstance(), 'PlayGameBgm').mockReturnValue()
  const request = vi.spyOn(registry.PhpNet, 'RequestPhp').mockReturnValue()
  const login = registry.LoginHelper.GetInstance()
  login.SetLoginMessage('{"uid":"former"}')
  login.SendKeptLoginMessage()
  const answer = request.mock.calls[0]![4]!
  login.SetLoginMessage('{"uid":"former"}')
  login.OpenLoginPickView()
  answer(1, '{"plat_user_name":"former"}')
  expect([login.GetAccountName(), login.IsGetToken()]).toEqual(['', false])
})

test.each([
  ['a newcomer', 1, 'false', AwardState.ALLOW, 0],
  ['a known player', 50, 'false', AwardState.ALLOW, 1],
  ['enough of it today', 50, 'true', AwardState.ALLOW, 0],
  ['not allowed by the server', 50, 'false', AwardState.FORBID, 0],
])('the announcement opens by itself or not: %s', (_, level, dismissed, state, times) => {
  const notice = registry.LoginPublicNoticeCtrl.GetInstance()
  const open = vi.spyOn(notice, 'OpenView').mockReturnValue()
  vi.spyOn(registry.MainRoleInfo.GetInstance(), 'GetLevel').mockReturnValue(level)
  notice.SetDismissed(dismissed === 'true')
  open_views.clear()
  Global.IsRoleLoginComplete = true
  notice.SCUpdateNewsInfo(state)
  expect(open).toHaveBeenCalledTimes(times)
})

test('no announcement opens while a reconnect brings the data again, nor without any news', () => {
  const notice = registry.LoginPublicNoticeCtrl.GetInstance()
  const open = vi.spyOn(notice, 'OpenView').mockReturnValue()
  vi.spyOn(registry.MainRoleInfo.GetInstance(), 'GetLevel').mockReturnValue(50)
  notice.SetDismissed(false)
  vi.spyOn(Refill, 'IsRunning').mockReturnValueOnce(true)
  notice.SCUpdateNewsInfo(AwardState.ALLOW)
  vi.spyOn(notice, 'GetContent').mockReturnValue([])
  notice.SCUpdateNewsInfo(AwardState.ALLOW)
  expect(open).not.toHaveBeenCalled()
})

test('the news of the operator outlast a reconnect, and are asked for anew', () => {
  const notice = registry.LoginPublicNoticeCtrl.GetInstance()
  PlatformConfig.NoticeKey = 'key'
  const request = vi.spyOn(registry.PhpNet, 'RequestPhp').mockReturnValue()
  const titles = ['Monday', 'Tuesday'].map(title => {
    notice.ResetData(false)
    const before = notice.GetPhpNoticeTitle()
    request.mock.lastCall![4]!.call(notice, 1, '', { title, content: { 1: { subtitle: title } } })
    return [before, notice.GetPhpNoticeTitle()]
  })
  expect(titles).toEqual([
    ['', 'Monday'],
    ['Monday', 'Tuesday'],
  ])
})
