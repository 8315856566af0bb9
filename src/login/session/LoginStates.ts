import { LogUtil } from '../../core/logs/LogUtil'
import { GameloopStateBase } from '../../core/states/GameloopStateBase'
import { Lan } from '../../core/text/Language'
import { Caption } from '../../declarations/captions'
import { MessageBoxType } from '../../declarations/dialogs'
import { Global } from '../../declarations/Global'
import { OwnWord } from '../../declarations/own_words'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import { hostPage } from '../../platform/host_page'
import { PlatformSDK } from '../../platform/platform_sdk'
import { UICreater } from '../../ui/base/UICreater'
import { MessageBox } from '../../ui/windows/MessageBox'
import { LoadResMgr } from '../loading/LoadResMgr'

export class GLSResourceUpdate extends GameloopStateBase {
  protected override name = 's_resource_update'

  override StateEnter(state_name: string): void {
    super.StateEnter(state_name)
    LoadResMgr.Start()
  }

  /** Mini-game hosts log in by themselves meanwhile. */
  override StateUpdate(): void {
    const is_waiting = PlatformSDK.onMiniGame && hostPage.LoginInfo?.LoginComplete === false
    if (Global.IsConfigLoadComplete && !is_waiting) PublicClass.GameLoop.GetInstance().ToInitMainState()
  }
}

/** The player chooses an account. */
export class GLSInitMain extends GameloopStateBase {
  protected override name = 's_init_main'

  override StateEnter(state_name: string): void {
    super.StateEnter(state_name)
    const login = PublicClass.LoginHelper.GetInstance()
    login.login_pick_finish = false
    login.OpenLoginPickView()
    // A logout ends the wait for the servers, or for the rest of the game.
    PublicClass.OfflineCtrl.GetInstance().CloseLoadView()
    PlatformSDK.CancelNotification()
  }

  override StateUpdate(): void {
    PublicClass.LoadingCtrl.GetInstance().CloseLoadingView()
    if (!PublicClass.LoginHelper.GetInstance().login_pick_finish) return
    // The rest of the game may still be on its way.
    if (PublicClass.LogicManager) PublicClass.GameLoop.GetInstance().ToLoginState()
    else PublicClass.OfflineCtrl.GetInstance().OpenLoadView()
  }

  /** The host's start page leaves its picture to the game. */
  override StateQuit(state_name: string): void {
    super.StateQuit(state_name)
    const start_picture = hostPage.LOADING_TMP as { destroy(): void } | undefined
    start_picture?.destroy()
    hostPage.LOADING_TMP = undefined
  }
}

/** The player enters with a server. */
export class GLSLogin extends GameloopStateBase {
  protected override name = 's_login'
  private is_login_open = false

  override StateEnter(state_name: string): void {
    super.StateEnter(state_name)
    const report = PublicClass.WebLogCtrl.GetInstance()
    const login = PublicClass.LoginHelper.GetInstance()
    const servers = PublicClass.SelectServerCtrl.GetInstance()
    report.DeviceEnterLogin()
    login.change_user_flag = false
    servers.ResetServerGetBackFlag()
    if (servers.IsPlayerSelectServer()) login.OpenLoginView()
    else {
      this.SearchServer()
      LogUtil.SendAllLog()
    }
    report.AccountInitLog()
  }

  override StateUpdate(): void {
    const login = PublicClass.LoginHelper.GetInstance()
    const servers = PublicClass.SelectServerCtrl.GetInstance()
    if (servers.IsServerListGetBack() && !this.is_login_open) {
      login.OpenLoginView()
      PublicClass.OfflineCtrl.GetInstance().CloseLoadView()
      this.is_login_open = true
    }
    if (!login.is_start_login) return
    PublicClass.GameLoop.GetInstance().ToRoleOperateState()
    servers.NotifyPickServerFinish()
  }

  override StateQuit(state_name: string): void {
    super.StateQuit(state_name)
    PublicClass.SelectServerCtrl.GetInstance().FinishSelect()
    this.is_login_open = false
  }

  private SearchServer(): void {
    const offline = PublicClass.OfflineCtrl.GetInstance()
    // The player may have closed the one before.
    offline.CloseLoadView()
    offline.OpenLoadView()
    PublicClass.SelectServerCtrl.GetInstance().SearchServer(this, this.OnSearchEnd)
  }

  /** After the last attempt the player decides when to try again. */
  private OnSearchEnd(): void {
    const servers = PublicClass.SelectServerCtrl.GetInstance()
    if (servers.IsServerListGetBack() || !PublicClass.GameLoop.GetInstance().IsInLoginOrSelect()) return
    PublicClass.OfflineCtrl.GetInstance().CloseLoadView()
    const try_again = () => {
      servers.ResetRetryCount()
      this.SearchServer()
    }
    const text = Lan(OwnWord.NoServers)
    const box = UICreater.CreateLocalView(MessageBox, text, 'center', MessageBoxType.OK_ONLY, undefined, 0, true)
    box.is_need_click_bg = false
    // The picture of this caption is held, see `HoldViews`.
    box.SetRightBtnTextIcon(Caption.Reconnect).BindRightEvent(new Handler(this, try_again)).OpenView()
  }
}

/** The first step of a reconnect. */
export class GLSRestart extends GameloopStateBase {
  protected override name = 's_restart'

  override StateUpdate(): void {
    if (!PublicClass.OfflineCtrl.GetInstance().IsUpdateReConnect()) {
      PublicClass.GameLoop.GetInstance().ToRoleOperateState()
    }
  }
}
