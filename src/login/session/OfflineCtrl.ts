import { LogUtil } from '../../core/logs/LogUtil'
import { Lan } from '../../core/text/Language'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { clock, loader, stage } from '../../engine'
import { GameNet } from '../../net/GameNet'
import { GameUtil } from '../../platform/GameUtil'
import { hostPage } from '../../platform/host_page'
import { PlatformConfig } from '../../platform/platform_config'
import { PlatformSDK } from '../../platform/platform_sdk'
import { UserInfo } from '../../role/UserInfo'
import { OpenLoading } from '../../ui/base/OpenLoading'
import { Refill } from '../../ui/base/Refill'
import { UICreater } from '../../ui/base/UICreater'
import { ConfigPreLoad } from '../../ui/resources/ConfigPreLoad'
import { UIResourceManager } from '../../ui/resources/UIResourceManager'
import { LoadingPanel } from '../loading/LoadingPanel'
import { ServerStatus } from '../servers/server_records'
import { OfflineView } from './OfflineView'
import { ProtocalLogin } from './ProtocalLogin'

const OFFLINE_VIEW = 'OfflineView'
const WAIT_PANEL = 'LoadingPanel'
const VERSION = 'version/version.txt'
const CHECK_TIMEOUT = 5000
/** Seconds for a line to show that it lives. */
const SILENCE_LIMIT = 8
/** Hosts on which the game can restart itself to get a new version. */
const RESTARTING_HOSTS = ['android', 'ios', 'devtools']
const WORD_LOST = 8
const WORD_MAINTENANCE = 30706

/** What happens when the game is lost: the offline view, the way back into the game, the returns to the login. */
export class OfflineCtrl {
  private static _Instance: OfflineCtrl | null = null
  /** A reconnect is on its way into the game. */
  private restart_flag = false
  private in_game = false
  private update_reconnect = false
  private is_open_loading_panel = false
  /** The check before a reconnect, while it runs. */
  private check: object | null = null
  /** For a newer version, because a file is missing. */
  private is_looking = false
  private is_holding = false
  private error_str = ''
  private backstage_start_time = 0

  static GetInstance(): OfflineCtrl {
    OfflineCtrl._Instance ??= new OfflineCtrl()
    return OfflineCtrl._Instance
  }

  private constructor() {
    UICreater.RegisterView(OFFLINE_VIEW, OfflineView)
    UICreater.RegisterView(WAIT_PANEL, LoadingPanel)
  }

  /** Without a network nothing can be fetched any more: the files of what tells so are held from the login on. */
  HoldViews(): void {
    if (this.is_holding) return
    this.is_holding = true
    OpenLoading.Hold()
    const files = [OFFLINE_VIEW, WAIT_PANEL, 'MessageBox'].flatMap(view => [
      ...ConfigPreLoad.GetAtlasArray(view),
      `UI/${view}.scene`,
    ])
    files.push(...OfflineView.CAPTIONS)
    UIResourceManager.GetInstance().LoadAtlas(files, this, () => {})
    // The network may go already now. Without its layout the offline view wouldn't open at all.
    loader.load(`UI/${OFFLINE_VIEW}.scene`, { patience: Number.POSITIVE_INFINITY })
    loader.on('retry', this, () => loader.load(files))
  }

  /** The reason tells the player what happened; without one the last stays. */
  OpenView(error_str: string | null = null): void {
    if (error_str) this.error_str = error_str
    LogUtil.Info('OfflineCtrl', 'OpenView', this.error_str)
    this.CloseLoadView()
    this.OpenOfflineView()
  }

  OpenOfflineView(): void {
    const view = UICreater.CreateView<OfflineView>(OFFLINE_VIEW)
    view?.SetReason(this.error_str || Lan(WORD_LOST))
    view?.OpenView(stage)
  }

  CloseOfflineView(): void {
    UICreater.DestroyView(OFFLINE_VIEW)
    this.error_str = ''
  }

  IsOfflineViewOpen(): boolean {
    return UICreater.IsViewOpen(OFFLINE_VIEW)
  }

  OpenLoadView(): void {
    if (this.is_open_loading_panel) return
    const show_circle = PublicClass.PlatformAdapter.GetPlatForm() === 'windows'
    UICreater.CreateView<LoadingPanel>(WAIT_PANEL)?.OpenLoadingPanel(show_circle)
    this.is_open_loading_panel = true
  }

  CloseLoadView(): void {
    if (!this.is_open_loading_panel) return
    UICreater.DestroyView(WAIT_PANEL)
    this.is_open_loading_panel = false
  }

  /** Back into the game with the same role, unless the server rests or the game has a new version. */
  Reconnect(): void {
    this.OpenLoadView()
    if (!this.check) this.ConnectCheck(false)
  }

  ConnectCheck(is_back_to_login: boolean): void {
    const check = {}
    this.check = check
    const { now_page } = PublicClass.SelectServerCtrl.GetInstance().GetData()
    this.RequestServerListByPage(now_page, is_maintain => {
      if (this.check === check) this.RequestCallBack(is_maintain, is_back_to_login)
    })
  }

  /** Tells whether the server is closed. Only its clear word counts: without an answer in time it is open. */
  RequestServerListByPage(page: number | undefined, callback: (is_maintain: boolean) => void): void {
    let is_decided = false
    const finish = (reply: { server_list?: { server_id: unknown; status: unknown }[] } | null) => {
      if (is_decided) return
      is_decided = true
      clock.clear(this, finish)
      const server = reply?.server_list?.find(({ server_id }) => Number(server_id) === UserInfo.server_id)
      callback(!!reply && Number(server?.status) !== ServerStatus.RUNNING)
    }
    clock.once(CHECK_TIMEOUT, this, finish, null)
    PublicClass.SelectServerCtrl.GetInstance().RequestServerList(finish, page)
  }

  RequestCallBack(is_maintain: boolean, is_back_to_login: boolean): void {
    if (is_maintain) {
      this.check = null
      this.OpenView(Lan(WORD_MAINTENANCE))
      return
    }
    const { check } = this
    this.GetCurrentVersion(is_changed => {
      if (this.check !== check) return
      this.check = null
      this.CloseLoadView()
      if (is_changed) PublicClass.PlatformAdapter.RebootApp()
      else if (is_back_to_login) this.BackToLogin()
      else this.ReconnectPlatform()
    })
  }

  /** Tells whether the game's files are newer than those in use. */
  GetCurrentVersion(callback: (is_changed: boolean) => void): void {
    this.ReadVersion(version => callback(version > Global.ResVersion))
  }

  /** NaN where it can't be had, or where the host couldn't start the game anew. */
  private ReadVersion(callback: (version: number) => void): void {
    const can_restart = hostPage.restartMiniProgram && RESTARTING_HOSTS.includes(GameUtil.GetPlatform())
    if (PlatformSDK.onMiniGame && !can_restart) {
      callback(Number.NaN)
      return
    }
    const done = () => {
      const text = loader.get(VERSION)
      loader.drop(VERSION)
      if (!text) LogUtil.LogUpLoadNew(false, 'ResVersion error offline', text)
      callback(Number.parseInt(text ?? '', 10))
    }
    loader.load(VERSION, { done })
  }

  /** A file that can't be had may be gone with its version, also with one that was withdrawn: the page starts anew. */
  OnFileMissing(has_failed: () => void = () => {}): void {
    if (this.is_looking) return
    this.is_looking = true
    this.ReadVersion(version => {
      this.is_looking = false
      // Without a version of its own the page would start anew again and again.
      if (version && Global.ResVersion && version !== Global.ResVersion) PublicClass.PlatformAdapter.RebootApp()
      else has_failed()
    })
  }

  ReconnectPlatform(): void {
    UserInfo.is_login_globalserver = false
    GameNet.GetInstance().DisconnectGameServer()
    Refill.Begin()
    PublicClass.LogicManager.GetInstance().ResetData(false)
    PublicClass.SelectServerCtrl.GetInstance().SetAutoSelectServer(true)
    this.update_reconnect = false
    PublicClass.GameLoop.GetInstance().ToRestartState()
    this.restart_flag = true
    this.SetBackstageFlag(false)
    this.CloseOfflineView()
    this.OpenLoadView()
  }

  /** Only the shells log out, and tell when they have. */
  BackToLogin(): void {
    const has_logout = PlatformSDK.onNative || PlatformSDK.onWKWebView
    if (PlatformConfig.LoginMode === '1' && has_logout) PlatformSDK.Logout()
    else this.LogoutCallBack()
  }

  /** The host has logged the account out. */
  LogoutCallBack(): void {
    const login = PublicClass.LoginHelper.GetInstance()
    // Until the rest of the game has arrived, there is nothing else to leave.
    const is_at_login = !PublicClass.LogicManager || PublicClass.GameLoop.GetInstance().IsInLoginOrSelect()
    if (login.change_user_flag || is_at_login) login.ChangeUserCallback()
    else this.BackToLoginWithoutSDKLogout()
  }

  /** To the choice of the account. */
  BackToLoginWithoutSDKLogout(): void {
    this.LeaveGame()
    PublicClass.GameLoop.GetInstance().ToInitMainState()
  }

  /** The same account goes on, with the server that the player picked. */
  BackToLoginWithoutSelectServer(): void {
    this.LeaveGame()
    PublicClass.GameLoop.GetInstance().ToLoginState()
  }

  /** True when the player comes back to the page: what was lost meanwhile is fetched again. */
  SetBackstageFlag(flag: boolean): void {
    if (!flag) {
      this.backstage_start_time = 0
      return
    }
    LogUtil.Info('OfflineCtrl', 'backstage time', Date.now() - this.backstage_start_time)
    const loop = PublicClass.GameLoop.GetInstance()
    const net = GameNet.GetInstance()
    if (loop.IsGamePlaying()) {
      if (!net.IsGameServerConnect() || this.IsOfflineViewOpen()) this.ReplaceLine()
      else this.Listen(net.GetGameNetID(), net.heard, SILENCE_LIMIT)
    }
    loop.SetTime()
  }

  /** The player leaves the page. */
  SetBackstageStartTime(time: number): void {
    this.backstage_start_time = time
    clock.clear(this, this.Listen)
  }

  SetReStartFlag(flag: boolean): void {
    this.restart_flag = flag
  }

  IsReStartFlag(): boolean {
    return this.restart_flag
  }

  SetInGame(flag: boolean): void {
    this.in_game = flag
  }

  /** For what a host may have to do first: the reconnect waits while it is set. */
  SetUpdateReConnect(flag: boolean): void {
    this.update_reconnect = flag
  }

  IsUpdateReConnect(): boolean {
    return this.update_reconnect
  }

  SetErrorStr(error_str: string): void {
    this.error_str = error_str
  }

  private ReplaceLine(): void {
    this.CloseOfflineView()
    GameNet.GetInstance().DisconnectGameServer()
    this.Reconnect()
  }

  /**
   * Some phones end the line of a sleeping page without a word. The seconds are counted one by one, because a page that
   * stood still for long has its messages yet to take; what comes in the first may be from before the sleep.
   */
  private Listen(net_id: number, heard: number, seconds: number): void {
    const net = GameNet.GetInstance()
    const is_alive = net.heard !== heard && seconds < SILENCE_LIMIT - 1
    if (net.GetGameNetID() !== net_id || is_alive) return
    if (!seconds) {
      this.ReplaceLine()
      return
    }
    // Any answer will do, but one more heartbeat's would end the wait of other requests early.
    ProtocalLogin.GetInstance().AjustTimeRequest()
    clock.once(1000, this, this.Listen, net_id, net.heard, seconds - 1)
  }

  private LeaveGame(): void {
    const net = GameNet.GetInstance()
    UserInfo.is_login_globalserver = false
    if (this.in_game) net.DisconnectGameServer()
    else net.DisconnectLoginServer()
    this.restart_flag = this.in_game = this.update_reconnect = false
    Refill.Clear()
    this.check = null
    this.CloseOfflineView()
    this.CloseLoadView()
    // First, so that the features also forget what screens open as they close.
    PublicClass.LoginHelper.GetInstance().CloseOtherView()
    PublicClass.LogicManager.GetInstance().ResetData(true)
    UICreater.DestroyView('main_navigate')
    PublicClass.RoleOperCtrl.GetInstance().CloseRoleCreateView()
    // The entry's spinner waits for a main screen that won't come now.
    OpenLoading.Clear()
    PublicClass.SelectServerCtrl.GetInstance().SetAutoSelectServer(false)
  }
}
