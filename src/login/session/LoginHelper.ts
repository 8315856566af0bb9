import type { PreloadTables } from '../../../generated/tables'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { LogUtil } from '../../core/logs/LogUtil'
import { OWN_CHANNELS } from '../../declarations/channels'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { PhpNet } from '../../net/PhpNet'
import { BackendUrl, PlatformConfig } from '../../platform/platform_config'
import { PlatformSDK } from '../../platform/platform_sdk'
import { UICreater } from '../../ui/base/UICreater'
import { LoginView, LoginViewType } from '../LoginView'
import { AgeLimitTipsDialog } from '../notices/AgeLimitTipsDialog'
import type { ServerRecord } from '../servers/server_records'
import { ParseAnswer } from './account_step'

const LOGIN_VIEW = 'LoginView'
const BASE_BOARD = 'BaseBoardView'
const AGE_NOTICE = 'AgeLimitTipsDialog'

/** The account of the present login. */
class LoginData {
  user_account = ''
  /** Nobody asks for one: the account's name is all that the server gets. */
  user_password = ''
  /** As it was typed or as the host gave it. */
  user_original_account = ''
}

/** The account's part of the login: who plays, and on which server the player enters. */
export class LoginHelper {
  private static _Instance: LoginHelper | null = null
  /** The account is known. */
  login_pick_finish = false
  /** The player has entered with a server. */
  is_start_login = false
  is_finish_login = false
  /** The player asked for another account. */
  change_user_flag = false
  /** Only the first account of a run is taken without a tap. */
  login_pick_view_first_flag = true
  private login_message = ''
  private is_getToken = false
  private token_request = 0
  private readonly login_data = new LoginData()

  static GetInstance(): LoginHelper {
    LoginHelper._Instance ??= new LoginHelper()
    return LoginHelper._Instance
  }

  /** The channel that login messages and web requests carry. */
  static GetLoginDitchName(): string {
    return PlatformConfig.LoginDitchName || PlatformConfig.DitchName
  }

  private constructor() {
    UICreater.RegisterView(LOGIN_VIEW, LoginView)
    UICreater.RegisterView(AGE_NOTICE, AgeLimitTipsDialog)
  }

  ResetData(): void {
    this.is_start_login = false
    this.is_finish_login = false
    this.login_pick_finish = false
    this.change_user_flag = false
  }

  /** A ticket for the account before must not reach the next one. */
  OpenLoginPickView(): void {
    this.is_getToken = false
    this.token_request++
    this.Open(LoginViewType.LoginPick)
  }

  OpenLoginView(): void {
    this.Open(LoginViewType.Login)
  }

  CloseLoginView(): void {
    UICreater.DestroyView(LOGIN_VIEW)
  }

  IsLoginViewOpen(): boolean {
    return UICreater.IsViewOpen(LOGIN_VIEW)
  }

  CloseOtherView(): void {
    UICreater.CloseOtherView(['LoadingView', LOGIN_VIEW, BASE_BOARD])
  }

  OpenAgeLimitTipsDialog(): void {
    UICreater.OpenView(AGE_NOTICE)
  }

  GetLoginConfig(): PreloadTables['config_login'] | undefined {
    return JsonConfigManager.GetInstance().GetPreLoadConfigJson('config_login')
  }

  GetLoginWords(): PreloadTables['config_login']['LoginWords'] | undefined {
    return this.GetLoginConfig()?.LoginWords
  }

  /** Takes the account that the login screen or the host names, if the screen still asks for one. */
  GetLoginGameTokenSuccess(uid?: string | number | null): void {
    const view = UICreater.GetOpenedView<LoginView>(LOGIN_VIEW)
    if (view?.view_type !== LoginViewType.LoginPick) return
    this.OnLoginGameTokenSuccess(uid)
    // The player may have closed the wait panel: whoever still waits opens it again.
    PublicClass.OfflineCtrl.GetInstance().CloseLoadView()
    // Asked again while the servers of the account before are on their way.
    const loop = PublicClass.GameLoop.GetInstance()
    if (loop.IsInLoginOrSelect()) loop.ToLoginState()
  }

  OnLoginGameTokenSuccess(uid?: string | number | null): void {
    LogUtil.Info('[Key LoginHelper]', 'OnLoginGameTokenSuccess')
    if (uid === undefined || uid === null) return
    const account = String(uid)
    this.SetOriginalUserInfo(account)
    PublicClass.CookieWrapper.GetInstance().LastAccount = account.toLowerCase()
    this.login_pick_finish = true
    this.SetUserInfo(account.toLowerCase(), '')
  }

  SetUserInfo(account: string, password: string): void {
    this.login_data.user_account = account
    this.login_data.user_password = password
  }

  GetUserInfo(): [account: string, password: string] {
    return [this.login_data.user_account, this.login_data.user_password]
  }

  SetOriginalUserInfo(account: string): void {
    this.login_data.user_original_account = account
  }

  GetData(): LoginData {
    return this.login_data
  }

  GetAccountName(): string {
    return this.login_data.user_account
  }

  GetPlatUserName(): string | undefined {
    return Global.LoginHelp.plat_user_name
  }

  /** Keeps a host's answer until play has begun. */
  SetLoginMessage(message: string): void {
    this.login_message = message
    this.is_getToken = true
  }

  IsGetToken(): boolean {
    return this.is_getToken
  }

  SendKeptLoginMessage(): void {
    this.is_getToken = false
    this.SendGetLoginGameTokenRequest(this.login_message)
  }

  /** Changes the host's answer for the ticket that web requests and orders carry. */
  SendGetLoginGameTokenRequest(message: string): void {
    const answer = ParseAnswer(message)
    if (!answer) return
    const { ticket_url_root, DitchName } = PlatformConfig
    const is_plain = ([, value]: [string, unknown]) => ['string', 'number', 'boolean'].includes(typeof value)
    const params = Object.fromEntries(Object.entries(answer).filter(is_plain))
    const request = ++this.token_request
    const url = BackendUrl(`${ticket_url_root}${DitchName}.php`)
    PhpNet.RequestPhp(url, false, params, this, (code, text) => {
      // Another account may have asked since.
      if (request !== this.token_request) return
      const reply = code === 1 ? ParseAnswer(text) : null
      if (!reply) {
        // The answer itself is a key to the account and stays out of the log.
        LogUtil.Error('[Key LoginHelper]', 'GetLoginGameToken Fail', code)
        UICreater.GetOpenedView<LoginView>(LOGIN_VIEW)?.OfferRetry()
        return
      }
      Global.LoginHelp = { ...reply, input_name: reply.plat_user_name }
      this.GetLoginGameTokenSuccess(reply.plat_user_name)
      if (this.is_finish_login) this.AskWithTicket()
    })
  }

  EnterGame(server: ServerRecord): void {
    PublicClass.SelectServerCtrl.GetInstance().SetSelectServer(server)
    PublicClass.CookieWrapper.GetInstance().SetServerInfo(this.GetAccountName(), JSON.stringify(server))
    LogUtil.Info('[Key LoginHelper]', 'EnterGame', server.game_web_url, server.port, server.maintenance_status)
    PublicClass.WebLogCtrl.GetInstance().RoleInitLog()
    this.is_start_login = true
    UICreater.GetInstance().ShowOpenLoading('OnEnterClick')
    this.CloseLoginView()
  }

  ChangeUser(): void {
    this.change_user_flag = true
    if (OWN_CHANNELS.includes(PlatformConfig.DitchName)) PlatformConfig.LoginMode = '0'
    // The host tells the end of its logout.
    if (PlatformConfig.LoginMode === '1') PlatformSDK.Logout()
    else this.ChangeUserCallback()
  }

  ChangeUserCallback(): void {
    PublicClass.GameLoop.GetInstance().ToInitMainState()
    PublicClass.SoundManager.GetInstance().ResumeAllSound()
  }

  /** Play has begun without the ticket, and these open to nobody else. */
  private AskWithTicket(): void {
    PublicClass.MailCtrl.GetInstance().RequestMailList()
    if (Global.IsRoleLoginComplete) PublicClass.InviteFriendCtrl.GetInstance().OnLoginComplete()
  }

  private Open(view_type: LoginViewType): void {
    const view = UICreater.CreateView<LoginView>(LOGIN_VIEW)
    if (view) {
      view.view_type = view_type
      if (view.is_open) view.UpdateView()
      else view.OpenView()
    }
    if (!UICreater.IsViewOpen(BASE_BOARD)) PublicClass.LoadingCtrl.GetInstance().OpenBaseBoardView()
  }
}
