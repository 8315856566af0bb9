/*
 * Start-up and login steps run through three private methods, for device, account and role, which
 * gather their fields and end in one `RequestPhp` call. Device steps need only the platform
 * adapter, while account and role steps also need a `LoginHelper` that can name the account.
 * Milestones take a separate path to the platform adapter, open only while the login flag is set.
 */
import { ConfigPhp } from '../../declarations/ConfigPhp'
import { PublicClass } from '../../declarations/PublicClass'
import { BackendUrl, PlatformConfig } from '../../platform/platform_config'
import { UserInfo } from '../../role/UserInfo'
import { LogUtil } from './LogUtil'

/**
 * Tells the web backend how far each device, account and role gets through start-up and login, and hands milestones
 * of the game to the host's analytics. Nothing comes back and nothing is sent twice.
 */
export class WebLogCtrl {
  private static _Instance: WebLogCtrl | null = null
  /** Milestones count only between a completed login and the next reset. */
  private m_mainrole_info_inited = false

  static GetInstance(): WebLogCtrl {
    WebLogCtrl._Instance ??= new WebLogCtrl()
    return WebLogCtrl._Instance
  }

  /**
   * The steps are arrow fields, so they keep their `this` when handed over as bare callbacks.
   * Their strings go out as `ac` exactly as written here, so a changed spelling reaches the
   * backend as a different step.
   */
  DevicePlatformConfigSucess = () => this.DeviceLogPhp('platform_config')
  DevicePlatformConfigFail = () => this.DeviceLogPhp('platform_config_fail')
  DeviceStartJsSuccess = () => this.DeviceLogPhp('start_js_sucess')
  VersionJsonSuccess = () => this.DeviceLogPhp('version_sucess')
  FileConfigSuccess = () => this.DeviceLogPhp('fileconfig_sucess')
  DeviceEnterLogin = () => this.DeviceLogPhp('enter_login')
  AccountInitLog = () => this.AccountLogPhp('init_account')
  DeviceArouseSDK = () => this.DeviceLogPhp('arouse_sdk')
  DeviceArouseSDKSuccess = () => this.DeviceLogPhp('sdk_success')
  AccountEnterSelectPageLog = () => this.AccountLogPhp('enter_select_page')
  DeviceEnterSelectPage = () => this.DeviceLogPhp('enter_select')
  AccountEnterValidatePageLog = () => this.AccountLogPhp('enter_validate_page')
  DeviceEnterValidatePage = () => this.DeviceLogPhp('enter_validate')
  RoleInitLog = () => this.RoleLogPhp('init_loading')
  DeviceEnterRoleCreate = () => this.DeviceLogPhp('enter_create')
  RoleCreateFinishLog = () => this.RoleLogPhp('creat_finish')
  DeviceEnterGame = () => this.DeviceLogPhp('enter_game')
  RoleEnterGameLog = () => this.RoleLogPhp('enter_game')

  /**
   * One step, two requests: the same `ac` goes to the role address and then to the account
   * address.
   */
  RoleInitCreateLog(): void {
    this.RoleLogPhp('init_create')
    this.AccountLogPhp('init_create')
  }

  RoleAcceptTaskLog(): void {
    this.DeviceLogPhp('accept_task')
    this.RoleLogPhp('accept_task')
  }

  /**
   * From here on milestones are dropped silently, not queued, until `OnRoleLoginComplete` runs
   * again.
   */
  ResetData(): void {
    this.m_mainrole_info_inited = false
  }

  OnRoleLoginComplete(): void {
    this.m_mainrole_info_inited = true
  }

  SdkCustomEvent(eventname: string, key?: string | number): void {
    // This check comes first because the lines below use the role and login controllers without
    // testing that they exist.
    if (!this.m_mainrole_info_inited) return
    const role = PublicClass.MainRoleInfo.GetInstance()
    const { LoginHelper } = PublicClass
    PublicClass.PlatformAdapter.SdkCustomEvent({
      eventname,
      machineid: PublicClass.PlatformAdapter.getDeviceId(),
      userid: `${LoginHelper.GetLoginDitchName()}_${LoginHelper.GetInstance().GetAccountName()}`,
      roleid: role.GetMainRoleId().role_id,
      rolename: role.GetMainRoleNickName(),
      rolelevel: role.GetLevel(),
      ...(key === undefined ? {} : { key }),
    })
  }

  private AccountLogPhp(ac: string): void {
    this.Send(BackendUrl(ConfigPhp.SelectServer), this.AccountParams(ac))
  }

  /**
   * Sends the same fields as an account step, so only the address tells the two apart.
   */
  private RoleLogPhp(ac: string): void {
    LogUtil.Info('[Key] RoleLogPhp start')
    this.Send(ConfigPhp.PlayerRegisterStatis, this.AccountParams(ac))
    LogUtil.Info('[Key] RoleLogPhp }', ConfigPhp.PlayerRegisterStatis)
  }

  /**
   * The two log lines bracket the request: a start without its closing line means that gathering
   * the fields or handing them over threw. The closing line does not say that the backend
   * answered. Only 'enter_game' carries a `server_id`.
   */
  private DeviceLogPhp(ac: string): void {
    const address = BackendUrl(ConfigPhp.DeviceInfo)
    LogUtil.Info('[Key] DeviceLogPhp start')
    this.Send(address, {
      ditch_name: PlatformConfig.DitchName,
      client_uid: PublicClass.PlatformAdapter.getDeviceId(),
      game_type: PublicClass.PlatformAdapter.GetGameType(),
      ac,
      ...(ac === 'enter_game' ? { server_id: UserInfo.server_id } : {}),
    })
    LogUtil.Info('[Key] DeviceLogPhp }', address)
  }

  /** Also leaves the account name in `UserInfo`, where the login messages read it. */
  private AccountParams(ac: string): Record<string, string | number> {
    const plat_user_name = PublicClass.LoginHelper.GetInstance().GetAccountName()
    // Written anew by each account or role step, before its request leaves; device steps don't
    // touch it.
    UserInfo.platform_name = plat_user_name
    return { game_id: 1, ditch_name: PlatformConfig.DitchName, plat_user_name, ac }
  }

  private Send(address: string, params: Record<string, string | number>): void {
    PublicClass.PhpNet.RequestPhp(address, false, params)
  }
}
