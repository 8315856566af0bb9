import { readFile } from 'node:fs/promises'
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { type RunningServer, startServer } from '../../../server/main'
import { COMING, MAINTENANCE, RUNNING, type World, worldOf } from '../../../server/world'
import { LogicManager } from '../../core/LogicManager'
import { TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { Global } from '../../declarations/Global'
import { OwnWord } from '../../declarations/own_words'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, clock, loader, measureWith, stage, type UiNode } from '../../engine'
import { holdRequests, TestSocket, untilAnswered, useWire } from '../../net/test-wire'
import { hostPage } from '../../platform/host_page'
import { PlatformInterface } from '../../platform/PlatformInterface'
import { PlatformConfig } from '../../platform/platform_config'
import { PlatformSDK } from '../../platform/platform_sdk'
import { registry } from '../../registry'
import { UserInfo } from '../../role/UserInfo'
import { open_views } from '../../ui/base/LiveViews'
import { UICreater } from '../../ui/base/UICreater'
import type { MessageBox } from '../../ui/windows/MessageBox'
import type { LoginView } from '../LoginView'
import type { RoleCreateView } from '../RoleCreateView'
import { OfflineView } from './OfflineView'
import { ProtocalLogin } from './ProtocalLogin'

const LIST = 'managertool/api/select_server.php'
const log: string[] = []
const toasts: string[] = []
const client = {
  Update(): void {
    if (!Global.IsOffline) LogicManager.GetInstance().Update(clock.delta / 1000, clock.now / 1000)
  },
}
let server: RunningServer
let world: World

const loop = () => registry.GameLoop.GetInstance()
const offline = () => registry.OfflineCtrl.GetInstance()
const screen = <T extends UiNode>(key: string) => UICreater.GetOpenedView(key) as unknown as T
const tap = (node: UiNode) => node.emit('tap', { stop() {} })
const isPlaying = () => loop().IsGamePlaying()

/** Runs frames until something is so. */
async function until(check: () => unknown, ms = 16): Promise<void> {
  for (let frames = 0; frames < 1500; frames++) {
    if (check()) return
    clock.step(ms)
    await untilAnswered()
  }
  throw new Error(`It never came to ${check}`)
}

async function enter(account: string): Promise<void> {
  const view = screen<LoginView>('LoginView')
  view.text_username.text = account
  tap(view.btn_login_pick)
  await until(() => view.wid_login.visible)
  tap(view.btn_enter)
}

/** What the player reads when the server is lost; then on with the only button. */
async function reconnect(ms?: number): Promise<string> {
  await until(() => offline().IsOfflineViewOpen(), ms)
  const view = screen<OfflineView>('OfflineView')
  const reason = String(view.lab_reason.text)
  tap(view.btn_restart)
  return reason
}

beforeAll(async () => {
  server = await startServer({ log: text => log.push(text) })
  world = worldOf(server.game)
  vi.spyOn(console, 'warn').mockReturnValue()
  vi.stubGlobal('location', { protocol: 'http:' })
  useWire()
  vi.stubGlobal('createImageBitmap', async () => ({ width: 64, height: 64, close() {} }))
  measureWith(text => text.length * 10)
  PlatformConfig.PlatUrl = `${server.url}/managertool/`
  assign(stage, { width: 750, height: 1334 })
  Global.ResVersion = Number(await readFile('public/version/version.txt', 'utf8'))
  const logic = LogicManager.GetInstance()
  const AppendMsg = (_: number, text: string) => toasts.push(text)
  Object.assign(PublicClass, { SysInfoCtrl: { GetInstance: () => ({ AppendMsg }) } })
  // The main screen has tests of its own, and looks that only a browser can draw.
  vi.spyOn(registry.MainNavigate.prototype, 'OpenView').mockReturnValue()
  await new Promise<boolean>(done =>
    loader.useVersions('version.json', () => loader.useAtlasMap('fileconfig.json', done)),
  )
  clock.everyFrames(1, client, client.Update)
  logic.Start()
  registry.GameLoop.GetInstance().Start()
  await until(() => screen('LoginView'))
})
afterAll(() => server.close())

beforeEach(() => {
  log.length = toasts.length = 0
})
afterEach(async () => {
  server.game.faults.clear()
  assign(world, { status: RUNNING, maintenance_status: 0, merged: false, new_gateway: true })
  offline().CloseOfflineView()
  offline().BackToLoginWithoutSDKLogout()
  await until(() => screen<LoginView>('LoginView')?.wid_login_pick.visible)
  expect(log.filter(line => line.includes('refused'))).toEqual([])
})

test.each([true, false])('a known account enters the game; login and game on one connection: %s', async new_gateway => {
  world.new_gateway = new_gateway
  await enter('Rich')
  await until(isPlaying)
  await until(() => Global.IsRoleLoginComplete)
  expect(registry.MainRoleInfo.GetInstance().GetMainRoleName()).toBe('Rich')
})

test.each([
  // A ticket that comes during play opens the mailbox. Else the main screen does, which isn't here.
  [{ uid: 1024, token: 'a&uid=1' }, '1024', 1],
  [{ user_id: 'Ann', extra: { uid: 2 } }, 'ann', 0],
])('the host logs %o in, and the player enters without a tap', async (answer, account, mails) => {
  const login = registry.LoginHelper.GetInstance()
  const answered = () => {
    hostPage.LoginResult = answer
    PlatformInterface.GetInstance().CallScriptFunc('LoginResult')
  }
  hostPage.common_sdk = { login: answered }
  assign(PlatformConfig, { LoginMode: '1', DitchName: 'zirove' })
  PlatformSDK.onX5 = Global.SkipCrateRole = true
  Global.LoginHelp = {}
  login.CloseLoginView()
  loop().ToInitMainState()
  await until(isPlaying)
  await until(() => Global.LoginHelp.ticket)
  await until(() => registry.MailCtrl.GetInstance().GetData().GetMail().length === mails)
  expect([login.GetAccountName(), server.game.role(account)?.name]).toEqual([account, account])

  PlatformSDK.onX5 = Global.SkipCrateRole = false
  assign(PlatformConfig, { LoginMode: '0', DitchName: '66' })
})

test('the SDK of a page may log in after the login has opened: the player goes on by the button', async () => {
  PlatformConfig.LoginMode = '1'
  Global.is_MervoComsdk = true
  hostPage.mervoH5JsSdk = {}
  registry.LoginHelper.GetInstance().CloseLoginView()
  loop().ToInitMainState()
  await until(() => screen('LoginView'))
  const { btn_login_pick } = screen<LoginView>('LoginView')
  expect(btn_login_pick.visible).toBe(true)
  hostPage.LoginInfo = { user_id: 'rich' }
  tap(btn_login_pick)
  await until(isPlaying)

  PlatformConfig.LoginMode = '0'
  Global.is_MervoComsdk = false
  hostPage.mervoH5JsSdk = undefined
})

test('a new account creates its role, also after a refusal and when the line is cut meanwhile', async () => {
  world.refuse(7050, -3)
  await enter('小刺猬')
  await reconnect()
  await until(() => screen('RoleCreateView'))
  expect(UICreater.IsViewOpen('LoadingPanel')).toBe(false)
  const view = screen<RoleCreateView>('RoleCreateView')
  tap(view.nv)
  server.game.faults.order(7150, 'drop')
  tap(view.btn_create)
  await until(() => !registry.GameNet.GetInstance().IsLoginServerConnect())
  tap(view.btn_create)
  await until(isPlaying)
  expect(server.game.role('小刺猬')!.profession).toBe(1)
  expect([UICreater.IsViewOpen('RoleCreateView'), toasts]).toEqual([false, [Lan(30705)]])
})

test('a creation that stays open through a reconnect takes taps again', async () => {
  await enter('小獾')
  await until(() => screen('RoleCreateView'))
  offline().OpenView()
  await reconnect()
  await until(() => UICreater.IsViewOpen('LoadingPanel'))
  await until(() => !UICreater.IsViewOpen('LoadingPanel'))
  expect(UICreater.IsViewOpen('RoleCreateView')).toBe(true)
})

test('a new role of which the word was lost with the line is played', async () => {
  await enter('小松鼠')
  await until(() => screen('RoleCreateView'))
  server.game.faults.order(7150, 'drop')
  server.game.createRole('小松鼠', '小松鼠')
  tap(screen<RoleCreateView>('RoleCreateView').btn_create)
  await until(isPlaying)
  expect(UICreater.IsViewOpen('RoleCreateView')).toBe(false)
})

test('after a merge of servers a lost role comes back', async () => {
  world.merged = true
  await enter('veteran')
  await until(isPlaying)
  expect(toasts).toEqual(['您的角色已找回'])
})

test.each([7050, 7051, 9050, 1050])('the refusal of %i is told, and the player can try again', async id => {
  world.refuse(id, -5)
  await enter('rich')
  expect(await reconnect()).toBe('服务器正在维护')
  await until(isPlaying)
  expect(toasts).toEqual([Lan(30705)])
})

test('who is refused again and again may take another account', async () => {
  world.refuse(7050, -1, -1)
  await enter('banned')
  await reconnect()
  await until(() => offline().IsOfflineViewOpen())
  tap(screen<OfflineView>('OfflineView').btn_back)
  await until(() => screen<LoginView>('LoginView')?.wid_login_pick.visible)
  await enter('rich')
  await until(isPlaying)
})

test('a server that takes no connection is told in good time', async () => {
  vi.stubGlobal(
    'WebSocket',
    class {
      close() {}
    },
  )
  await enter('rich')
  expect(await reconnect(200)).toBe(Lan(OwnWord.NoAnswer))
  vi.stubGlobal('WebSocket', TestSocket)
  await until(isPlaying)
})

test.each([7050, 7051, 9050, 1050, 1458])('a line cut at %i, or silence, is told and mended', async id => {
  server.game.faults.order(id, 'drop')
  server.game.faults.order(id, 'fail')
  await enter('rich')
  expect(await reconnect()).toBe(Lan(8))
  expect(await reconnect(200)).toBe(Lan(OwnWord.NoAnswer))
  await until(isPlaying)
})

test('a slow server has the whole time for each of its answers', async () => {
  await enter('rich')
  for (const answered of ['is_login_globalserver', 'is_login_gameserver'] as const) {
    await until(() => UserInfo[answered])
    for (let second = 0; second < 20; second++) clock.step(1000)
    expect(offline().IsOfflineViewOpen()).toBe(false)
  }
  await until(isPlaying)
})

test('the creation of a role opens once its scene can be fetched', async () => {
  const { fetch } = globalThis
  let failures = 6
  loader.drop('UI/RoleCreateView.scene')
  vi.stubGlobal('fetch', (url: string, options?: RequestInit) =>
    url.includes('RoleCreateView') && failures-- > 0 ? Promise.reject(new Error('offline')) : fetch(url, options),
  )
  await enter('patient')
  await until(() => screen('RoleCreateView'), 100)
  expect(failures).toBeLessThan(0)
  vi.stubGlobal('fetch', fetch)
})

test('the way back from a line that is lost at the login opens late and gets its words', async () => {
  const { fetch } = globalThis
  const failures: Record<string, number> = { OfflineView: 3, title_btn: 8 }
  for (const file of ['UI/OfflineView.scene', ...OfflineView.CAPTIONS]) loader.drop(file)
  vi.stubGlobal('fetch', (url: string, options?: RequestInit) => {
    const lost = Object.keys(failures).find(name => url.includes(name))
    return lost && failures[lost]!-- > 0 ? Promise.reject(new TypeError('offline')) : fetch(url, options)
  })
  Object.assign(offline(), { is_holding: false })
  offline().HoldViews()
  offline().OpenView()
  await until(() => offline().IsOfflineViewOpen(), 100)
  offline().CloseOfflineView()
  await until(() => OfflineView.CAPTIONS.every(file => loader.has(file)), 100)
  vi.stubGlobal('fetch', fetch)
})

test('Enter sends the account; without any server the player is told, and the list is fetched anew', async () => {
  const servers = registry.SelectServerCtrl.GetInstance()
  vi.spyOn(servers, 'GetLastLoginService').mockReturnValueOnce(null)
  vi.spyOn(servers, 'GetRecommendService').mockReturnValueOnce([])
  const view = screen<LoginView>('LoginView')
  view.text_username.text = 'rich'
  view.text_username.emit('submit')
  await until(() => view.wid_login.visible)
  tap(view.btn_enter)
  expect(toasts).toEqual([Lan(OwnWord.NoServerOpen)])
  await until(() => servers.IsServerListGetBack())
  clock.step(16)
  tap(view.btn_enter)
  await until(isPlaying)
})

test('a role login put off is asked again, but not after the player has left', async () => {
  world.refuse(7051, -3, -3)
  await enter('rich')
  await until(isPlaying, 50)

  offline().BackToLoginWithoutSDKLogout()
  await until(() => screen('LoginView'))
  world.refuse(7051, -3)
  await enter('rich')
  await until(() => ProtocalLogin.GetInstance().IsRetryPending())
  offline().BackToLoginWithoutSDKLogout()
  await until(() => screen('LoginView'))
  for (let time = 0; time < 8000; time += 100) clock.step(100)
  expect(stage.find('open_loading')?.visible).toBe(false)
  expect(screen<LoginView>('LoginView').wid_login_pick.visible).toBe(true)
})

test('a lost game comes back with one check, however often the player asks; a closed server is told', async () => {
  await enter('rich')
  await until(isPlaying)
  const ask = vi.spyOn(registry.SelectServerCtrl.GetInstance(), 'RequestServerList')
  world.maintenance_status = MAINTENANCE
  world.status = COMING
  server.game.faults.order(1053, 'drop')
  await reconnect(1000)
  offline().SetBackstageFlag(true)
  offline().Reconnect()
  expect(ask).toHaveBeenCalledTimes(1)
  expect(clock.paused).toBe(false)
  await until(() => offline().IsOfflineViewOpen())
  expect(clock.paused).toBe(true)

  world.maintenance_status = 0
  world.status = RUNNING
  expect(await reconnect()).toBe(Lan(30706))
  await until(isPlaying)
  expect(clock.paused).toBe(false)
})

test('a line that fell silent while the page was hidden is replaced soon after the return', async () => {
  await enter('rich')
  await until(isPlaying)
  const isReplacedWithin = async (seconds: number) => {
    offline().SetBackstageStartTime(Date.now())
    clock.step(600_000)
    offline().SetBackstageFlag(true)
    // From before the sleep, so it tells nothing.
    server.game.role('rich')!.push(1054)
    for (; seconds > 0; seconds--) {
      await untilAnswered()
      clock.step(1000)
    }
    return UICreater.IsViewOpen('LoadingPanel')
  }
  expect(await isReplacedWithin(10)).toBe(false)
  const send = vi.spyOn(TestSocket.prototype, 'send').mockReturnValue()
  expect([await isReplacedWithin(7), await isReplacedWithin(7)]).toEqual([false, false])
  expect(await isReplacedWithin(8)).toBe(true)
  send.mockRestore()
  await until(() => toasts.includes(Lan(30705)))
})

test('a check whose answer comes after the return to the login changes nothing there', async () => {
  await enter('rich')
  await until(isPlaying)
  const release = holdRequests(LIST)
  offline().Reconnect()
  offline().BackToLoginWithoutSDKLogout()
  release()
  await untilAnswered()
  await until(() => screen('LoginView'))
  expect(screen<LoginView>('LoginView').wid_login_pick.visible).toBe(true)
})

test('servers that let nobody in say why, and one that opens lets the player in', async () => {
  assign(world, { maintenance_status: MAINTENANCE, open_tips: 'Back at noon' })
  await enter('rich')
  expect(toasts.splice(0)).toEqual(['Back at noon'])
  const view = screen<LoginView>('LoginView')
  world.open_tips = ''
  tap(view.btn_back_login)
  await enter('rich')
  expect(toasts.splice(0)).toEqual([Lan(30706)])
  assign(world, { maintenance_status: 0, status: COMING })
  tap(view.btn_back_login)
  await enter('rich')
  expect(toasts[0]).toMatch(/^新服将于\d{4}-.*开启$/)
  // Who waits there has the old list until the next tap.
  world.status = RUNNING
  tap(view.btn_enter)
  await until(() => registry.SelectServerCtrl.GetInstance().IsServerListGetBack())
  clock.step(16)
  expect(registry.LoginPublicNoticeCtrl.GetInstance().IsWeihuNotice()).toBe(false)
  tap(view.btn_enter)
  await until(isPlaying)
})

test('where the host logs in, a tap is refused once, and the first after the maintenance enters', async () => {
  assign(world, { maintenance_status: MAINTENANCE, open_tips: 'Back at noon' })
  const listed = async () => {
    await until(() => registry.SelectServerCtrl.GetInstance().IsServerListGetBack())
    clock.step(16)
  }
  await enter('rich')
  await listed()
  const { btn_enter } = screen<LoginView>('LoginView')
  const notice = vi.spyOn(registry.LoginPublicNoticeCtrl.GetInstance(), 'OpenView')
  PlatformConfig.LoginMode = '1'
  tap(btn_enter)
  await listed()
  expect([toasts, notice.mock.calls]).toEqual([['Back at noon', 'Back at noon'], []])
  world.maintenance_status = 0
  tap(btn_enter)
  await until(isPlaying)
  PlatformConfig.LoginMode = '0'
})

test('when no server list can be had, the player decides when to try again', async () => {
  server.game.faults.order(LIST, 'fail', { times: 100 })
  const view = screen<LoginView>('LoginView')
  view.text_username.text = 'rich'
  tap(view.btn_login_pick)
  const box = () => [...open_views].find(open => open.scene_name === 'MessageBox') as MessageBox | undefined
  await until(box, 50)
  server.game.faults.clear()
  tap(box()!.btn_right)
  await until(() => view.wid_login.visible)
})

test('who names another account while waiting gets its servers', async () => {
  const view = screen<LoginView>('LoginView')
  const release = holdRequests(LIST)
  for (const account of ['rich', 'newcomer']) {
    view.text_username.text = account
    tap(view.btn_login_pick)
    await until(() => loop().IsInLoginOrSelect())
  }
  release()
  await until(() => view.wid_login.visible)
  expect(registry.SelectServerCtrl.GetInstance().GetLastLoginService()).toBe(null)
})

test('who logs in before the rest of the game has arrived is told to wait, and may be logged out meanwhile', async () => {
  const { LogicManager: arrived } = PublicClass
  Object.assign(PublicClass, { LogicManager: undefined })
  const view = screen<LoginView>('LoginView')
  view.text_username.text = 'rich'
  for (let taps = 0; taps < 2; taps++) {
    UICreater.DestroyView('LoadingPanel')
    tap(view.btn_login_pick)
    await until(() => UICreater.IsViewOpen('LoadingPanel'))
  }
  offline().LogoutCallBack()
  expect(registry.LoginHelper.GetInstance().login_pick_finish).toBe(false)
  expect(UICreater.IsViewOpen('LoadingPanel')).toBe(false)
  tap(view.btn_login_pick)
  Object.assign(PublicClass, { LogicManager: arrived })
  await until(() => view.wid_login.visible)
})

test('the heartbeat tells of a silent server until it answers; the clock follows the server', async () => {
  await enter('rich')
  await until(isPlaying)
  const beat = async () => {
    clock.step(8000)
    await untilAnswered()
  }
  TimeUtil.AjustServerTime(0)
  await beat()
  server.game.faults.order(1053, 'fail', { times: 5 })
  for (let count = 0; count < 7; count++) await beat()
  expect(toasts).toEqual([Lan(40201), Lan(40201), Lan(40201)])
  clock.step(8000)
  await until(() => TimeUtil.ServerTime() > 1e9)
})
