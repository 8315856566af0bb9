import { ConfigPhp } from '../../declarations/ConfigPhp'
import { PublicClass } from '../../declarations/PublicClass'
import { clock, Handler } from '../../engine'
import { PhpNet } from '../../net/PhpNet'
import { BackendUrl, PlatformConfig } from '../../platform/platform_config'
import { UserInfo } from '../../role/UserInfo'
import { UICreater } from '../../ui/base/UICreater'
import { CommonBGDialog } from '../../ui/windows/CommonBGDialog'
import { SelectServerData } from './SelectServerData'
import { SelectServerView } from './SelectServerView'
import type { ServerRecord } from './server_records'

const MAX_RETRIES = 4
const RETRY_DELAY = 2000
const PICKER = 'SelectServerView'
const PICKER_WINDOW = 'select_server_view'

/** Fetches the account's servers and keeps what the player chose among them. Its state outlives every login. */
export class SelectServerCtrl {
  private static _Instance: SelectServerCtrl | null = null
  private readonly data = new SelectServerData()
  private continuation: Handler | null = null
  /** Counts for all requests since the last return to login. */
  private retry_count = 0
  /** Only the latest request's answer counts: an older one may be another account's. */
  private request = 0
  private is_get_server_back = false
  private is_player_selet_server = false
  private player_select_server_info: ServerRecord | null = null
  private is_picked_server = false
  private auto_selectserver_flag = false
  /** Where the account played last, for reports before the role's record has arrived. */
  private last_role = { role_name: '', role_id: 0 }

  static GetInstance(): SelectServerCtrl {
    SelectServerCtrl._Instance ??= new SelectServerCtrl()
    return SelectServerCtrl._Instance
  }

  private constructor() {
    UICreater.RegisterView(PICKER, SelectServerView)
    UICreater.RegisterView(PICKER_WINDOW, CommonBGDialog, [PICKER, '', 556, 1120])
  }

  /** The callback runs once, when the list is there or all attempts have failed. */
  SearchServer(caller: object | null = null, callback: (() => void) | null = null): void {
    this.continuation = callback && new Handler(caller ?? this, callback)
    this.Request()
  }

  /** The player asks again after all attempts have failed. */
  ResetRetryCount(): void {
    this.retry_count = 0
  }

  /** Asks the backend for one page of the server list, without one for the account's first. */
  RequestServerList(callback: (reply: any) => void, page?: number): void {
    const params = {
      game_id: 1,
      ditch_name: PlatformConfig.DitchName,
      plat_user_name: PublicClass.LoginHelper.GetInstance().GetAccountName(),
      app_version: PublicClass.PlatformAdapter.GetVersionName(),
      ac: 'get_server_info',
      ...(page === undefined ? {} : { page }),
    }
    const url = BackendUrl(ConfigPhp.SelectServer)
    PhpNet.RequestPhp(url, false, params, this, (_code, _state, reply) => {
      callback(reply && typeof reply === 'object' ? reply : null)
    })
  }

  /** Tells the backend who plays where. */
  EditServerInfo(): void {
    if (this.auto_selectserver_flag) this.data.GetLastSelectedServer()
    if (UserInfo.show_server_id === undefined) this.TakeLastServer()
    const role = PublicClass.MainRoleInfo.GetInstance()
    const role_name = role.GetMainRoleNickName() || this.last_role.role_name
    if (!role_name) return
    const professional = role.GetMainRoleProfessional()
    PhpNet.RequestPhp(BackendUrl(ConfigPhp.SelectServer), false, {
      game_id: 1,
      ditch_name: PlatformConfig.DitchName,
      plat_user_name: UserInfo.platform_name,
      role_name,
      role_id: role.GetMainRoleId().GetRoleId() || this.last_role.role_id,
      level: role.GetLevel(),
      sex: professional,
      avatar: role.GetMainRoleAvatar(),
      professional,
      plat_id: UserInfo.platform_id,
      server_id: UserInfo.server_id,
      show_server_id: UserInfo.show_server_id,
      last_login_time: PublicClass.TimeUtil.ServerTime(),
      ac: 'edit_server_info',
    })
  }

  SetSelectServerList(reply?: object | null): void {
    this.data.SetServiceList(reply)
    PublicClass.AgreementCtrl.GetInstance().OnSetSelectServerList()
  }

  SetSelectServer(server: ServerRecord): void {
    this.data.SetSelectServer(server)
    PublicClass.LoginPublicNoticeCtrl.GetInstance().OnSetSelectServer(server.maintenance_status)
  }

  GetData = (): SelectServerData => this.data
  GetSelectServer = (): ServerRecord | null => this.data.GetSelectServer()
  GetLastSelectedServer = (): ServerRecord | null => this.data.GetLastSelectedServer()
  GetRecommendService = (): ServerRecord[] | undefined => this.data.GetRecommendService()
  GetLastLoginService = (): [ServerRecord] | null => this.data.GetLastLoginService()
  GetHistoryLoginList = (): ServerRecord[] | undefined => this.data.GetHistoryLoginList()

  NotifyServerGetBackFlag(): void {
    this.is_get_server_back = true
  }

  IsServerListGetBack(): boolean {
    return this.is_get_server_back
  }

  ResetServerGetBackFlag(): void {
    this.is_get_server_back = false
  }

  NotifyPickServerFinish(): void {
    this.is_picked_server = true
  }

  IsServerPickFinish(): boolean {
    return this.is_picked_server
  }

  ResetServerPickFlag(): void {
    this.is_picked_server = false
  }

  /** The server that the player picked while playing, to log in there next. */
  SetPlayerSelectServerInfo(server: ServerRecord): void {
    this.player_select_server_info = server
    this.is_player_selet_server = true
  }

  GetPlayerSelectServerInfo(): ServerRecord | null {
    return this.player_select_server_info
  }

  IsPlayerSelectServer(): boolean {
    return this.is_player_selet_server
  }

  ResetPlayerSelectServer(): void {
    this.is_player_selet_server = false
  }

  /** On: the session goes on with the server chosen before. Off: back at the login. */
  SetAutoSelectServer(flag: boolean): void {
    this.auto_selectserver_flag = flag
    if (flag) this.data.GetLastSelectedServer()
    else this.retry_count = 0
  }

  IsAuto(): boolean {
    return this.auto_selectserver_flag
  }

  OpenSelectServerView(): void {
    UICreater.OpenView(PICKER_WINDOW)
  }

  IsViewOpen(): boolean {
    return UICreater.IsViewOpen(PICKER)
  }

  CloseSelectServerView(): void {
    UICreater.DestroyView(PICKER)
  }

  /** The choice is over, taken or not. */
  FinishSelect(): void {
    this.ResetPlayerSelectServer()
    this.CloseSelectServerView()
  }

  private Request(): void {
    const request = ++this.request
    clock.clear(this, this.Request)
    this.RequestServerList(reply => this.OnAnswer(request, reply))
  }

  private OnAnswer(request: number, reply: object | null): void {
    if (request !== this.request) return
    this.request++
    if (!reply && this.retry_count < MAX_RETRIES) {
      this.retry_count++
      clock.once(RETRY_DELAY, this, this.Request)
      return
    }
    this.SetSelectServerList(reply)
    if (reply) this.NotifyServerGetBackFlag()
    const { continuation } = this
    this.continuation = null
    continuation?.run()
  }

  private TakeLastServer(): void {
    const [server] = this.data.GetLastLoginService() ?? []
    if (!server?.role_info) return
    UserInfo.SetServerId(server.plat_id, server.server_id, server.show_server_id, server.plat_name)
    this.last_role = server.role_info
  }
}
