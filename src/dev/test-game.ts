import { readFile } from 'node:fs/promises'
import { afterAll, afterEach, beforeAll, expect, vi } from 'vitest'
import { A_MONDAY, MINUTE } from '../../server/calendar'
import { holdTime, now } from '../../server/clock'
import type { Game } from '../../server/game'
import { type RunningServer, startServer } from '../../server/main'
import { LogicManager } from '../core/LogicManager'
import { LogUtil } from '../core/logs/LogUtil'
import { Global } from '../declarations/Global'
import { assign, clock, InputField, loader, measureWith, stage, type UiNode } from '../engine'
import type { LoginView } from '../login/LoginView'
import type { OfflineView } from '../login/session/OfflineView'
import { untilAnswered, useWire } from '../net/test-wire'
import { PlatformConfig } from '../platform/platform_config'
import { registry } from '../registry'
import { UICreater } from '../ui/base/UICreater'
import { nextFrame, pass, watchRequests } from './frames'
import './gather-openings'
import type { SelectServerViewBoxNavigationListCell } from '../../generated/scenes'
import type { SelectServerView } from '../login/servers/SelectServerView'
import type { ServerRecord } from '../login/servers/server_records'
import { open_views } from '../ui/base/LiveViews'
import { MessageBox } from '../ui/windows/MessageBox'
import { byTap, closeScreens, openScreen } from './openings'
import { isPlaying } from './tapping'

/** Milliseconds of the game in which what a login or a message sets off has come to rest. */
export const AT_REST = 4000
/** Milliseconds in which a screen opens. */
const MOMENT = 500
const MOST_FRAMES = 600

export let game: Game

export const tap = (node: UiNode) => node.emit('tap', { stop() {} })
const loginView = () => UICreater.GetOpenedView<LoginView>('LoginView')

/** Unlike the tools' waiting, it also waits for connections that are being made. */
async function untilThere(holds: () => unknown): Promise<void> {
  for (let frames = 0; !holds(); frames++) {
    if (frames === MOST_FRAMES) throw new Error(`It never came to ${holds}`)
    await untilAnswered()
    await nextFrame()
  }
}

/** The whole client against the whole server, without a browser. The time of both stands still until it is advanced. */
export function useGame(): void {
  let server: RunningServer
  const errors: unknown[] = []

  beforeAll(async () => {
    server = await startServer({ log: text => /^Unknown message| failed: /.test(text) && errors.push(text) })
    game = server.game
    // Not at whatever second the machine has got the server going.
    holdTime(A_MONDAY + MINUTE)
    vi.spyOn(Date, 'now').mockImplementation(() => now() * 1000)
    for (const level of ['debug', 'log', 'info', 'warn'] as const) vi.spyOn(console, level).mockReturnValue()
    vi.spyOn(console, 'error').mockImplementation((...parts) => void errors.push(parts.join(' ')))
    vi.stubGlobal('window', globalThis)
    vi.stubGlobal('location', new URL(server.url))
    vi.stubGlobal('requestAnimationFrame', setTimeout)
    vi.stubGlobal('createImageBitmap', async () => ({ width: 64, height: 64, close() {} }))
    vi.stubGlobal(
      'FontFace',
      class {
        load = async () => this
      },
    )
    vi.stubGlobal('document', { fonts: new Set(), createElement: () => ({ getContext: () => null }) })
    vi.stubGlobal(
      'OfflineAudioContext',
      class {
        decodeAudioData = async () => ({})
      },
    )
    vi.spyOn(InputField.prototype, 'focus').mockReturnValue()
    for (const way of ['CopyText', 'OpenCamera', 'OpenPhotoLibrary'] as const)
      vi.spyOn(registry.PlatformAdapter, way).mockReturnValue()
    useWire()
    measureWith((text, { size }) => text.length * size)
    assign(stage, { width: 750, height: 1334 })
    PlatformConfig.PlatUrl = `${server.url}/managertool/`
    Global.ResVersion = Number(await readFile('public/version/version.txt', 'utf8'))
    // The game's own errors fail the test.
    LogUtil.is_develop = true
    const logic = LogicManager.GetInstance()
    await new Promise(done => loader.useVersions('version.json', () => loader.useAtlasMap('fileconfig.json', done)))
    clock.everyFrames(1, logic, () => logic.Update(clock.delta / 1000, clock.now / 1000))
    watchRequests()
    logic.Start()
    registry.GameUIManager.GetInstance().CreateUIRoot()
    registry.GameLoop.GetInstance().Start()
    await untilThere(loginView)
  })
  afterEach(async () => {
    await logOut()
    expect(errors.splice(0)).toEqual([])
  })
  afterAll(() => server.close())
}

/** Lets what the server has sent by itself arrive, and so many milliseconds of the game pass. */
export async function live(ms: number): Promise<void> {
  await untilAnswered()
  await pass(ms)
}

async function untilPlaying(): Promise<void> {
  await untilThere(() => Global.IsRoleLoginComplete && registry.MainNavigate.GetInstance().IsMainUIOpened())
  await pass(AT_REST)
}

export async function logOut(): Promise<void> {
  if (loginView()) return
  registry.OfflineCtrl.GetInstance().BackToLoginWithoutSDKLogout()
  await untilThere(() => loginView()?.wid_login_pick.visible)
  // The server has to hear of it, or a jump in time is told to a line that is gone: that takes ten times as long.
  await untilAnswered()
}

/** Leaves the role that is playing, and enters with the account's own. */
export async function logIn(account: string): Promise<void> {
  await logOut()
  if (account !== 'rich' && !game.role(account)) game.createRole(account, account)
  const view = loginView()!
  view.text_username.text = account
  tap(view.btn_login_pick)
  await untilThere(() => view.wid_login.visible)
  tap(view.btn_enter)
  await untilPlaying()
}

/** Shows one screen alone, on the rich role where a tap has ended the session. */
export async function show(key: string): Promise<void> {
  if (!isPlaying()) await logIn('rich')
  await closeScreens()
  await openScreen(key)
  await live(MOMENT)
}

/** From within the game, to one of the oldest servers, on which the account has a role. */
export async function changeServer(id: number): Promise<void> {
  await byTap('RoleSettingView', 'btn_select_server')()
  await untilThere(() => UICreater.IsViewOpen('SelectServerView'))
  const { box_navigation_list, box_server_list } = UICreater.GetOpenedView<SelectServerView>('SelectServerView')!
  await nextFrame()
  tap((box_navigation_list.cellAt(box_navigation_list.items.length - 1) as SelectServerViewBoxNavigationListCell).btn)
  await nextFrame()
  tap(box_server_list.cellAt(box_server_list.items.findIndex(item => (item as ServerRecord).show_server_id === id))!)
  const question = () => [...open_views].find(view => view instanceof MessageBox)
  await untilThere(question)
  tap(question()!.btn_right)
  await untilThere(() => loginView()?.wid_login.visible)
  tap(loginView()!.btn_enter)
  await untilPlaying()
}

/** The line is cut, things happen, and the player taps to go on. */
export async function reconnect(meanwhile: () => void): Promise<void> {
  const offline = () => UICreater.GetOpenedView<OfflineView>('OfflineView')
  for (const role of game.online()) role.line!.drop()
  await untilThere(offline)
  meanwhile()
  tap(offline()!.btn_restart)
  await untilThere(() => !Global.IsRoleLoginComplete)
  await untilPlaying()
}
