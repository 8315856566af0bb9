import { EventSystem } from '../../core/EventSystem'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { LogUtil } from '../../core/logs/LogUtil'
import { TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { BaseEventType } from '../../declarations/events'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { clock, Handler } from '../../engine'
import { GameNet } from '../../net/GameNet'
import { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { RoleId } from '../../net/RoleId'
import { hostPage } from '../../platform/host_page'
import { MERVOReportType, MervoComsdkCtrl } from '../../platform/MervoComsdkCtrl'
import { PlatformConfig } from '../../platform/platform_config'
import { PlatformSDK } from '../../platform/platform_sdk'
import { UserInfo } from '../../role/UserInfo'
import { Toast } from '../../ui/Toast'

const NO_ROLES = -6
const TRY_LATER = -3
const MAX_RETRIES = 4
const RETRY_DELAY = 5000
/** Heartbeats without an answer before the player hears of it. */
const MAX_LOST_ALIVE = 3
const HOST_AVATAR = 2
/** The old roles have come back to their player: the list is another one now. */
const ROLES_RECOVERED = [1, 2]
const ROLE_CREATED = 2

const WORD_CREATE_FAILED = 40200
const WORD_NO_ANSWER = 40201

const ACCOUNT = 's64s32s32Is32'

/** From the account's roles to the game, and what keeps the connection to the game alive. */
export class ProtocalLogin extends ProtocalBase {
  private static _Instance: ProtocalLogin | null = null
  private retry_time = 0
  private is_retry_pending = false
  /** A role was made since the page opened. */
  is_create_role = false
  private lost_alive_time = 0
  /** The server has told all of the role, but perhaps in another order. */
  private is_role_told = false

  static GetInstance(): ProtocalLogin {
    ProtocalLogin._Instance ??= new ProtocalLogin()
    return ProtocalLogin._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(7001, this.LoginPlatformResponse)
    this.RegisterProtocal(7000, this.LoginRoleResponse)
    this.RegisterProtocal(9000, this.LoginGlobalServerResponse)
    this.RegisterProtocal(1000, this.LoginGameServerResponse)
    this.RegisterProtocal(9001, this.AjustTimeResponse)
    this.RegisterProtocal(7100, this.CreateRoleResponse)
    this.RegisterProtocal(1054, this.CheckAliveResponse)
    this.RegisterProtocal(9005, this.SCTimeZone)
    this.RegisterProtocal(7004, this.LoginOldRoleListResponse)
    this.RegisterProtocal(7005, this.LoginGatewayError)
    this.RegisterProtocal(5432, this.SCRoleLoginCompleteState)
    EventSystem.GetInstance().Bind(BaseEventType.MAINROLE_BASE_INFO, new Handler(this, this.CompleteLogin), this)
  }

  /** Asks for the account's roles on the chosen server. */
  LoginPlatformRequest(account_name: string): void {
    if (PlatformConfig.OpenCustomServer === 1) {
      UserInfo.platform_id = PlatformConfig.CusTomPlatformId!
      UserInfo.server_id = PlatformConfig.CusTomServerId!
    }
    UserInfo.platform_name = account_name
    const { platform_id, server_id, platform_fcm } = UserInfo
    this.SendLogin(7050, `hh${ACCOUNT}i`, [platform_id, server_id, ...this.Account(), platform_fcm])
  }

  LoginRoleRequest({ platform_id, server_id, role_id }: RoleId): void {
    const values = [...this.Account(), UserInfo.platform_fcm, 0, 0, platform_id, server_id, role_id]
    this.SendLogin(7051, `${ACCOUNT}cchhhi`, values)
  }

  CreateRoleRequest(avatar: number, role_name: string, professional: number): void {
    const { platform_id, server_id, platform_fcm } = UserInfo
    const source = PlatformSDK.onQQMiniGame ? (hostPage.QQScene ?? 'QQ') : 'WIN'
    const role = [avatar, role_name, professional, source, 'WIN', '']
    const values = [...this.Account(), platform_id, server_id, platform_fcm, ...role]
    this.SendLogin(7150, `${ACCOUNT}ihccs64is32s32s68`, values)
  }

  LoginGlobalServerRequest(): void {
    const { PlatformAdapter } = PublicClass
    const device = [PlatformAdapter.GetPlatForm(), PlatformAdapter.getDeviceModel(), PlatformAdapter.getDeviceId()]
    const message = Protocal.GetWriter()
    message.WriteBegin(9050)
    message.WriteFMT('s184s16', ['', ''])
    this.WriteRole(message)
    message.WriteFMT('s32s64s32s32HH', [UserInfo.session_key, ...this.Channels(), 0, 1])
    message.WriteFMT('s64s16s16s32s68', ['', PlatformConfig.sdk_version, ...device])
    this.Send(message)
    UserInfo.is_login_globalserver = false
    // What the line before has lost says nothing about this one.
    this.lost_alive_time = 0
  }

  LoginGameServerRequest(is_login: boolean): void {
    const message = Protocal.GetWriter()
    message.WriteBegin(1050)
    this.WriteRole(message)
    message.WriteFMT('cchs32s64s32s32', [Number(is_login), 1, 0, UserInfo.session_key, ...this.Channels()])
    this.Send(message)
  }

  /** The heartbeat. A server that doesn't answer is only told of: the connection itself tells its end. */
  CheckAliveRequest(): void {
    if (!UserInfo.is_login_globalserver) return
    if (this.lost_alive_time >= MAX_LOST_ALIVE) Toast(Lan(WORD_NO_ANSWER))
    this.lost_alive_time++
    this.Send(1053)
  }

  AjustTimeRequest(): void {
    this.Send(9051)
  }

  /** The server answers with the role's whole state, each feature's in its own messages. */
  LoginGameRequestAllUserInfo(): void {
    this.is_role_told = false
    this.Send(1458)
  }

  /** The text of a login result. */
  GetErrorInfo(result: number): string {
    const words = this.GetWords()
    return words?.[-result] || words?.[1] || ''
  }

  /** The server asked to come again a little later. */
  IsRetryPending(): boolean {
    return this.is_retry_pending
  }

  CancelRetry(): void {
    this.is_retry_pending = false
    clock.clear(this, this.RetryRoleLogin)
  }

  private LoginPlatformResponse(protocal: Protocal): void {
    const [fcm, is_merged, result, count] = protocal.ReadFMT('cchi')
    if (result !== 0 && result !== NO_ROLES) {
      this.Refuse(result)
      return
    }
    UserInfo.server_fcm = fcm
    if (is_merged === 1) UserInfo.MergeInfo.is_merge_server = true
    for (let left = result === 0 ? count : 0; left > 0 && protocal.BytesLeft() > 0; left--) {
      const role_id = new RoleId().ReadFromProtocal(protocal)
      const [name, avatar, professional, level] = protocal.ReadFMT('s64ccCc')
      UserInfo.AddRole(role_id, name, avatar, professional, level)
    }
    PublicClass.GameLoop.GetInstance().ToRoleManagerState()
  }

  private LoginRoleResponse(protocal: Protocal): void {
    const [fcm, is_new_gateway, result, scene_id, scene_key, last_scene_id] = protocal.ReadFMT('cchiii')
    if (result === TRY_LATER && this.retry_time < MAX_RETRIES) {
      this.retry_time++
      this.is_retry_pending = true
      clock.once(RETRY_DELAY, this, this.RetryRoleLogin)
      return
    }
    const role_id = new RoleId().ReadFromProtocal(protocal)
    const [login_time, session_key, host_name, port] = protocal.ReadFMT('Is32s64I')
    if (result !== 0 || !UserInfo.role_list.some(role => role.role_id.Equal(role_id))) {
      this.Refuse(result)
      return
    }
    UserInfo.server_fcm = fcm
    UserInfo.SetLoginTime(login_time)
    UserInfo.SetSessionKey(session_key)
    UserInfo.SetSceneInfo(scene_id, scene_key, last_scene_id)
    UserInfo.SetGameServerInfo(host_name, port, is_new_gateway === 1)
    UserInfo.SetNowRole(role_id)
    UserInfo.GlobalSetUserInfoFlag = true
    PublicClass.GameLoop.GetInstance().ToGSConnectState()
  }

  /** A server that lost the connection meanwhile knows the account no more: then from the role list on. */
  private RetryRoleLogin(): void {
    this.is_retry_pending = false
    const loop = PublicClass.GameLoop.GetInstance()
    if (GameNet.GetInstance().IsLoginServerConnect()) loop.ToRoleLoginState()
    else loop.ToRoleOperateState()
  }

  private LoginGlobalServerResponse(protocal: Protocal): void {
    const [result] = protocal.ReadFMT('i')
    if (result === 0) UserInfo.is_login_globalserver = true
    else this.Refuse(result)
  }

  private LoginGameServerResponse(protocal: Protocal): void {
    const [result] = protocal.ReadFMT('i')
    if (result !== 0) {
      this.Refuse(result)
      return
    }
    GameNet.GetInstance().ConnectedComplete()
    if (!UserInfo.is_login_gameserver) PublicClass.GameLoop.GetInstance().ToInGameState()
    UserInfo.is_login_gameserver = true
  }

  private AjustTimeResponse(protocal: Protocal): void {
    TimeUtil.AjustServerTime(protocal.ReadFMT('I')[0])
  }

  private SCTimeZone(protocal: Protocal): void {
    TimeUtil.SetServerTimeZone(protocal.ReadFMT('i')[0])
  }

  private CreateRoleResponse(protocal: Protocal): void {
    const [result] = protocal.ReadFMT('i')
    if (result !== 0) {
      Toast(Lan(WORD_CREATE_FAILED) + result)
      LogUtil.Error('[Key ProtocalLogin]', `create role failed: ${result}`)
      return
    }
    const id = new RoleId().ReadFromProtocal(protocal)
    const [name, avatar, professional, level] = protocal.ReadFMT('s64ccH')
    UserInfo.AddRole(id, name, avatar, professional, level)
    PublicClass.RoleOperCtrl.GetInstance().RoleCreateSusBack()
    PublicClass.WebLogCtrl.GetInstance().RoleCreateFinishLog()
    Global.GlobalCreateMainRoleFlag = true
    const { MainRoleInfo, PlatformAdapter } = PublicClass
    const nick_name = MainRoleInfo.GetDefaultRoleNickName()
    PlatformSDK.Statistics('create_role', String(id.role_id), nick_name, '', '', '', '1', '')
    PlatformAdapter.WXStatistics(ROLE_CREATED, undefined, undefined, undefined, id.role_id, id.server_id)
    MervoComsdkCtrl.DoMERVOReportGameInfo(MERVOReportType.MERVORT_ROLE_CREATE)
    PlatformAdapter.QQStatistics(1, id.role_id, id.server_id)
    this.is_create_role = true
  }

  private CheckAliveResponse(): void {
    this.lost_alive_time = 0
    EventSystem.GetInstance().Fire(BaseEventType.HEARTBEAT_ANSWERED)
  }

  /** After a merge of servers the account may have got roles back. */
  private LoginOldRoleListResponse(protocal: Protocal): void {
    const [result] = protocal.ReadFMT('h')
    if (result === -1) this.Refuse(result)
    if (!ROLES_RECOVERED.includes(result)) return
    const login = PublicClass.LoginHelper.GetInstance()
    this.LoginPlatformRequest(login.GetAccountName())
    Toast(login.GetLoginConfig()?.merger_server_words[10] ?? '')
  }

  private LoginGatewayError(protocal: Protocal): void {
    const text = this.GetWords()?.gatewayerror
    if (text) Toast(Lan(text, ...protocal.ReadFMT('hhi')))
  }

  private SCRoleLoginCompleteState(protocal: Protocal): void {
    TimeUtil.SetLoginDayNum(protocal.ReadFMT('I')[0])
    this.is_role_told = true
    this.CompleteLogin()
  }

  /** Without the role's level nobody can tell what is open to it, so its record is waited for. */
  private CompleteLogin(): void {
    if (!this.is_role_told || !PublicClass.MainRoleInfo.GetInstance().GetInfoFlag()) return
    this.is_role_told = false
    PublicClass.FunctionRemindCtrl.GetInstance().OnMainUIOpened()
    PublicClass.MainNavigate.GetInstance().OnRoleLoginComplete()
    PublicClass.WebLogCtrl.GetInstance().OnRoleLoginComplete()
    if (hostPage.LoginInfo?.avatarUrl !== undefined) {
      PublicClass.ProtocalRoleOperate.GetInstance().CSRoleChangeAvatar(HOST_AVATAR)
    }
    // Their hooks must be bound before the event below.
    PublicClass.LogicManager.GetInstance().CreateAll()
    PublicClass.NoticePushCtrl.GetInstance().OnRoleLoginComplete()
    Global.IsRoleLoginComplete = true
    EventSystem.GetInstance().FireNextFrame(BaseEventType.ROLE_LOGIN_COMPLETE)
    PublicClass.InviteFriendCtrl.GetInstance().AppsFlyerReward(this.is_create_role)
  }

  /** The offline view is the player's way on: it logs in again. */
  private Refuse(result: number): void {
    LogUtil.Info('[Key ProtocalLogin]', `login refused: ${result}`)
    PublicClass.OfflineCtrl.GetInstance().OpenView(this.GetErrorInfo(result))
  }

  private GetWords(): Partial<Record<string, string>> | undefined {
    return JsonConfigManager.GetInstance().GetJson('config_prewords')
  }

  private SendLogin(id: number, fmt: string, values: unknown[]): void {
    const message = Protocal.GetWriter()
    message.WriteBegin(id)
    message.WriteFMT(fmt, values)
    this.Send(message, GameNet.GetInstance().GetLoginNetId())
  }

  /** Account name and channels. */
  private Channels(): string[] {
    return [UserInfo.platform_name, PublicClass.LoginHelper.GetLoginDitchName(), PlatformConfig.DitchName]
  }

  private Account(): (string | number)[] {
    return [...this.Channels(), UserInfo.platform_login_time, UserInfo.platform_session_key]
  }

  private WriteRole(message: Protocal): void {
    const { scene_id, scene_key, last_scene_id, login_time } = UserInfo
    const role = PublicClass.MainRoleInfo.GetInstance()
    message.WriteFMT('iii', [scene_id, scene_key, last_scene_id])
    role.GetMainRoleId().WriteToProtocal(message)
    message.WriteFMT('s64I', [role.GetMainRoleName(), login_time])
  }
}
