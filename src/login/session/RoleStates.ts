import { LogUtil } from '../../core/logs/LogUtil'
import { GameloopStateBase } from '../../core/states/GameloopStateBase'
import { TimeUtil } from '../../core/TimeUtil'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { GameNet } from '../../net/GameNet'
import { type ListedRole, UserInfo } from '../../role/UserInfo'
import { AnswerWatch } from './AnswerWatch'
import { ProtocalLogin } from './ProtocalLogin'

const CONNECT_TIMEOUT = 15_000
const AVATAR = 1

const IsConnected = () => GameNet.GetInstance().IsLoginServerConnect()

function LoginRole(role: ListedRole): void {
  PublicClass.CookieWrapper.GetInstance().InitRoleValue(role.role_id)
  ProtocalLogin.GetInstance().LoginRoleRequest(role.role_id)
}

export class GLSRoleOperate extends GameloopStateBase {
  protected override name = 's_role_operate'

  override StateEnter(state_name: string): void {
    super.StateEnter(state_name)
    if (!IsConnected()) GameNet.GetInstance().AsyncConnectLoginServer(CONNECT_TIMEOUT)
  }

  override StateUpdate(): void {
    PublicClass.GameLoop.GetInstance().ToRoleGetState()
  }
}

/** Asks for the account's roles. */
export class GLSRoleGet extends GameloopStateBase {
  protected override name = 's_role_get'
  private is_asked = false
  private readonly watch = new AnswerWatch()

  override StateEnter(state_name: string): void {
    super.StateEnter(state_name)
    this.is_asked = false
    this.watch.Start()
    PublicClass.GLSLoginMsgSender.GetInstance().AddLoginMsgSendOper(this, this.Ask, true)
  }

  /** Until then the connection may fail and is tried again. */
  override StateUpdate(_state_name: string, elapse_time: number): void {
    this.watch.Update(elapse_time, !this.is_asked || IsConnected())
  }

  private Ask(): void {
    const [account] = PublicClass.LoginHelper.GetInstance().GetUserInfo()
    PublicClass.CookieWrapper.GetInstance().InitAccountValue(account)
    TimeUtil.role_login_day = TimeUtil.GetCurDate().day
    ProtocalLogin.GetInstance().LoginPlatformRequest(account)
    this.is_asked = true
    this.watch.Start()
  }
}

/** Logs the account's first role in, or has one created. */
export class GLSRoleManager extends GameloopStateBase {
  protected override name = 's_role_manager'
  private is_login_role_flag = false
  private is_create_role_flag = false
  private readonly watch = new AnswerWatch()

  override StateEnter(state_name: string): void {
    super.StateEnter(state_name)
    UserInfo.role_enter_index = 0
    this.is_login_role_flag = this.is_create_role_flag = false
    this.watch.Start()
    const creation = PublicClass.RoleOperCtrl.GetInstance()
    creation.ResetRoleCreateFlag()
    const servers = PublicClass.SelectServerCtrl.GetInstance()
    if (servers.IsViewOpen()) servers.FinishSelect()
    if (UserInfo.role_list.length === 0 && !UserInfo.MergeInfo.is_merge_server) this.CreateRole()
    // The role may be there, while the word of it was lost with the line.
    else if (creation.IsRoleCreateViewOpen()) creation.FinishRoleCreate()
  }

  override StateUpdate(_state_name: string, elapse_time: number): void {
    if (this.is_create_role_flag) this.UpdateCreation()
    else if (!this.is_login_role_flag) {
      LogUtil.Info('[Key GameLoop]', 'roles', UserInfo.role_list.length)
      this.RoleLoginGame(0)
    } else if (!ProtocalLogin.GetInstance().IsRetryPending()) this.watch.Update(elapse_time, IsConnected())
  }

  /** The main screen loads while the login goes on. */
  RoleLoginGame(index: number): void {
    this.is_login_role_flag = true
    const role = UserInfo.role_list[index]
    if (!role) {
      LogUtil.Error('[Key GameLoop]', `no role at ${index}`)
      return
    }
    PublicClass.MainNavigate.GetInstance().OpenView()
    UserInfo.role_enter_index = index
    LoginRole(role)
  }

  private CreateRole(): void {
    this.is_create_role_flag = true
    if (Global.SkipCrateRole) {
      const account = PublicClass.LoginHelper.GetInstance().GetAccountName()
      ProtocalLogin.GetInstance().CreateRoleRequest(AVATAR, account, Math.random() > 0.5 ? 1 : 0)
    } else PublicClass.RoleOperCtrl.GetInstance().OpenRoleCreateView()
    const report = PublicClass.WebLogCtrl.GetInstance()
    report.RoleInitCreateLog()
    report.DeviceEnterRoleCreate()
  }

  /** Asks for the list again when the role is there, and when the line was lost: a new one knows no account yet. */
  private UpdateCreation(): void {
    const creation = PublicClass.RoleOperCtrl.GetInstance()
    if (creation.IsRoleCreteaSusBack()) creation.FinishRoleCreate()
    else if (IsConnected()) return
    PublicClass.GameLoop.GetInstance().ToRoleOperateState()
  }
}

/** The role login once more, after the server asked to come again later. */
export class GLSRoleLogin extends GameloopStateBase {
  protected override name = 's_role_login'
  private readonly watch = new AnswerWatch()

  override StateEnter(state_name: string): void {
    super.StateEnter(state_name)
    this.watch.Start()
    const role = UserInfo.role_list[UserInfo.role_enter_index]
    if (role) PublicClass.GLSLoginMsgSender.GetInstance().AddLoginMsgSendOper(this, () => LoginRole(role))
    else LogUtil.LogUpLoadNew(false, 'GLSRoleLogin no role', UserInfo.role_enter_index)
  }

  override StateUpdate(_state_name: string, elapse_time: number): void {
    if (!ProtocalLogin.GetInstance().IsRetryPending()) this.watch.Update(elapse_time, IsConnected())
  }
}
