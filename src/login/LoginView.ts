import type { LoginViewScene } from '../../generated/scenes'
import { CookieKey } from '../core/CookieKey'
import { LogUtil } from '../core/logs/LogUtil'
import { TimeUtil } from '../core/TimeUtil'
import { SetLabelString } from '../core/text/LabelStyle'
import { Lan } from '../core/text/Language'
import { SetInputPromptStringEx, SetInputStringColorSize, SetRichLabelStringEx } from '../core/text/TextMarkup'
import { UIFontStyleTemp } from '../core/text/UIFontStyle'
import { Caption } from '../declarations/captions'
import { ENGLISH_CHANNELS, PUBLISHED_CHANNELS, TRADITIONAL_CHANNELS } from '../declarations/channels'
import { ConfigUIDepth } from '../declarations/depths'
import { Global } from '../declarations/Global'
import { OwnWord } from '../declarations/own_words'
import { PublicClass } from '../declarations/PublicClass'
import { type Button, type Label, loader } from '../engine'
import { GameUtil } from '../platform/GameUtil'
import { hostPage } from '../platform/host_page'
import { PlatformConfig } from '../platform/platform_config'
import { PlatformSDK } from '../platform/platform_sdk'
import { H5BaseView } from '../ui/base/H5BaseView'
import { FitText } from '../ui/layout/FitText'
import { BindKeyBoard, UnBindKeyBoard } from '../ui/layout/KeyBoard'
import { SetButtonTextIcon } from '../ui/resources/Icon'
import { Toast } from '../ui/Toast'
import { LoadResMgr } from './loading/LoadResMgr'
import { ShowLogo } from './login_backdrop'
import { MaintenanceStatus, type ServerRecord, ServerStatus } from './servers/server_records'
import { BeginAccountStep, ConfirmAccount } from './session/account_step'
import { ProtocalLogin } from './session/ProtocalLogin'

export enum LoginViewType {
  /** The player enters with a server. */
  Login = 0,
  /** The player names an account. */
  LoginPick = 1,
}

/** Their shells say whether a server may be entered. */
const CHECKED_CHANNELS = [...TRADITIONAL_CHANNELS, ...ENGLISH_CHANNELS]

const WORD_MAINTENANCE = 30706
const WORD_ACCOUNT = 40060
const WORD_PASSWORD = 40061
const TEXT_OPENS_AT = 2
const TEXT_CONSENT = 4
const TEXT_NO_CONSENT = 5

/** The captions are made for buttons of the common size. */
function SetCaption(btn: Button): void {
  SetButtonTextIcon(btn, Caption.Play)
  btn.find('title_icon')?.scaleTo(1.25)
}

function SetInputCaption(label: Label, text: string): void {
  SetLabelString(label, text, UIFontStyleTemp.SetColorSize('#fff494', 30).SetShadow('#86360f'))
  FitText(label)
}

export interface LoginView extends LoginViewScene {}
/** The login's one screen in two steps: the account, then the way into the game. */
export class LoginView extends H5BaseView {
  view_type = LoginViewType.LoginPick
  /** The deployment's login mode when the screen was built. */
  private is_sdk = '0'
  private is_check_agree_and_privacy = false
  private select_server_info: ServerRecord | null = null

  constructor() {
    super('LoginView')
    this.depth = ConfigUIDepth.UI_UP
    this.is_essential = true
  }

  override InitUI(): void {
    this.is_sdk = PlatformConfig.LoginMode
    ShowLogo(this.tt_logo)
    const { onMiniGame, onWxMiniGame } = PlatformSDK
    this.btn_open_chat_page.visible = !onMiniGame || !!hostPage.LoginInfo?.IsDebug
    this.btn_age_tips.visible = onWxMiniGame
    this.btn_gonggao.visible = !GameUtil.IsIosShenhefu()
    PublicClass.SoundManager.GetInstance().PlayGameBgm()
    PublicClass.LoginHelper.GetInstance().CloseOtherView()
    SetCaption(this.btn_login_pick)
    SetCaption(this.btn_enter)
    this.text_username.capitalized = false
    SetInputCaption(this.lab_user, Lan(WORD_ACCOUNT))
    SetInputCaption(this.lab_pass, Lan(WORD_PASSWORD))
    this.UpdatePublish()
    this.UpdateUserAgreement()
    this.UpdateView()
  }

  /** Whatever the login itself doesn't show waits until it stands. */
  override OnNextFrame(): void {
    PublicClass.OfflineCtrl.GetInstance().HoldViews()
    LoadResMgr.LoadGame()
  }

  override InitEvent(): void {
    const login = PublicClass.LoginHelper.GetInstance()
    const confirm = () => ConfirmAccount(this.is_sdk, this.text_username.text.trim())
    this.btn_login_pick.on('tap', this, confirm)
    this.text_username.on('submit', this, confirm)
    this.btn_enter.on('tap', this, () => {
      const server = this.select_server_info
      const is_refused = !server || !!this.GetRefusal(server)
      // Who enters without a tap hears of a refusal when the new list is there.
      if (!is_refused || !this.EntersByItself()) this.OnEnterClick()
      // By now the list may have one that lets the player in.
      if (is_refused) PublicClass.GameLoop.GetInstance().ToLoginState()
    })
    this.btn_back_login.on('tap', this, () => login.ChangeUser())
    this.btn_age_tips.on('tap', this, () => login.OpenAgeLimitTipsDialog())
    this.btn_gonggao.on('tap', this, () => PublicClass.LoginPublicNoticeCtrl.GetInstance().OpenView())
    this.btn_open_chat_page.on('tap', this, () => PublicClass.PlatformAdapter.CustomerService())
    this.agreement_btn.on('tap', this, this.ToggleConsent)
    this.rlb_agreement.on('link', this, (href: string) => PublicClass.AgreementCtrl.GetInstance().OpenLink(href))
  }

  override RemoveFromStage(): void {
    loader.drop(this.tt_logo.skin)
    this.LeaveLoginPick()
  }

  UpdateView(): void {
    const is_pick = this.view_type === LoginViewType.LoginPick
    this.wid_login_pick.visible = is_pick
    this.wid_login.visible = !is_pick
    this.btn_back_login.visible = !is_pick && this.is_sdk !== '1' && Global.IS_MERVOCOMSDK_LOGINOUT_OPEN
    if (is_pick) this.InitLoginPick()
    else this.InitLogin()
  }

  /** Only one host asks for consent, and not those who play for the first time, unless its reviewers look on. */
  UpdateUserAgreement(): void {
    const agreement = PublicClass.AgreementCtrl.GetInstance()
    const is_review = agreement.IsQQMiniGameShenhefu()
    this.agreement_box.visible = this.IsConsentNeeded()
    if (!this.agreement_box.visible) return
    this.is_check_agree_and_privacy = agreement.HasConsent() && !agreement.IsFirstGame()
    this.sp_check_agreement.visible = this.is_check_agree_and_privacy
    SetRichLabelStringEx(this.rlb_agreement, agreement.GetWords(TEXT_CONSENT))
    if (is_review) this.btn_gonggao.visible = false
  }

  IsAcceptPrivacyAndUserAgreement(): boolean {
    if (!this.IsConsentNeeded() || this.is_check_agree_and_privacy) return true
    Toast(PublicClass.AgreementCtrl.GetInstance().GetWords(TEXT_NO_CONSENT))
    return false
  }

  /** The host's login has failed. */
  OfferRetry(): void {
    if (this.view_type !== LoginViewType.LoginPick) return
    this.btn_login_pick.visible = true
    Toast(ProtocalLogin.GetInstance().GetErrorInfo(-1))
  }

  private InitLoginPick(): void {
    const { text_username, text_password } = this
    const words = PublicClass.LoginHelper.GetInstance().GetLoginWords()
    const is_typed = this.is_sdk !== '1' && !Global.is_MervoComsdk && !PlatformSDK.onMiniGame
    this.bg_user.visible = this.lab_user.visible = text_username.visible = is_typed
    if (is_typed && words) {
      SetInputPromptStringEx(text_username, words.prompt_account)
      SetInputPromptStringEx(text_password, words.prompt_password)
      SetInputStringColorSize(text_username, words.user_account)
      SetInputStringColorSize(text_password, words.user_password)
      BindKeyBoard(this, text_username)
      BindKeyBoard(this, text_password)
    }
    if (this.is_sdk !== '1') text_username.text = PublicClass.CookieWrapper.GetInstance().LastAccount
    this.btn_login_pick.visible = BeginAccountStep(this.is_sdk)
  }

  private LeaveLoginPick(): void {
    UnBindKeyBoard(this, this.text_username)
    UnBindKeyBoard(this, this.text_password)
  }

  private InitLogin(): void {
    this.LeaveLoginPick()
    this.SetServerInfo()
    const report = PublicClass.WebLogCtrl.GetInstance()
    report.AccountEnterSelectPageLog()
    report.DeviceEnterSelectPage()
    if (this.EntersByItself()) this.OnEnterClick()
  }

  /** Whom the host has logged in, unless there is something to choose. */
  private EntersByItself(): boolean {
    if (PlatformConfig.LoginMode !== '1' || GameUtil.IsIosShenhefu() || PlatformSDK.onQQMiniGame) return false
    const servers = PublicClass.SelectServerCtrl.GetInstance()
    const is_known_on_wx = PlatformSDK.onWxMiniGame && servers.GetData().is_has_role
    return !servers.IsPlayerSelectServer() && !is_known_on_wx
  }

  /** What the player picked in the game, else the last played, else the first recommended. */
  private SetServerInfo(): void {
    const servers = PublicClass.SelectServerCtrl.GetInstance()
    const [server] = servers.GetLastLoginService() ?? servers.GetRecommendService() ?? []
    const picked = servers.IsPlayerSelectServer() ? servers.GetPlayerSelectServerInfo() : null
    const chosen = picked ?? server ?? null
    this.select_server_info = chosen
    if (!chosen) return
    const notice = PublicClass.LoginPublicNoticeCtrl.GetInstance()
    // Maintenance may end while the player waits.
    if (notice.IsWeihuNotice() && chosen.maintenance_status !== MaintenanceStatus.CLOSED) notice.ResetData()
    servers.SetSelectServer(chosen)
  }

  private OnEnterClick(): void {
    const server = this.select_server_info
    if (!server) {
      LogUtil.Info('LoginView', 'no server is selected')
      Toast(Lan(OwnWord.NoServerOpen))
      return
    }
    const { onX5, onWKWebView, onNativeEngineiOS } = PlatformSDK
    const is_checked = CHECKED_CHANNELS.includes(PlatformConfig.DitchName) && (onX5 || onWKWebView || onNativeEngineiOS)
    if (is_checked) {
      PublicClass.PlatformAdapter.CheckServer(server.server_id, this, this.EnterGame)
      PublicClass.PlatformAdapter.LocalizedCurrency()
    } else this.EnterGame()
  }

  private EnterGame(): void {
    const server = this.select_server_info
    if (!this.is_open || !server || !this.IsAcceptPrivacyAndUserAgreement()) return
    const refusal = this.GetRefusal(server)
    if (refusal) {
      Toast(refusal)
      return
    }
    const report = PublicClass.WebLogCtrl.GetInstance()
    report.AccountEnterValidatePageLog()
    report.DeviceEnterValidatePage()
    PublicClass.LoginHelper.GetInstance().EnterGame(server)
  }

  /** Why the player can't enter now. */
  private GetRefusal({ maintenance_status, open_tips, status, openday }: ServerRecord): string | null {
    if (maintenance_status === MaintenanceStatus.CLOSED) return open_tips || Lan(WORD_MAINTENANCE)
    if (status !== ServerStatus.COMING) return null
    const notice = PublicClass.LoginHelper.GetInstance().GetLoginWords()?.notice[TEXT_OPENS_AT]
    return Lan(notice || '{p0}', TimeUtil.GetServerOpenTimeStr(openday))
  }

  /** What the law of some stores wants to stand below the login. */
  private UpdatePublish(): void {
    this.rl_health.visible = PlatformSDK.onMiniGame || PUBLISHED_CHANNELS.includes(PlatformConfig.DitchName)
    const words = PublicClass.LoginHelper.GetInstance().GetLoginWords()
    const lines = PlatformConfig.public_info || words?.publish_info
    if (!words?.publish_info_base || !lines) return
    SetRichLabelStringEx(this.rl_health, Lan(words.publish_info_base, [lines].flat().join('<br>')))
  }

  private IsConsentNeeded(): boolean {
    const agreement = PublicClass.AgreementCtrl.GetInstance()
    return PlatformSDK.onQQMiniGame && (agreement.IsQQMiniGameShenhefu() || !agreement.IsFirstGame())
  }

  private ToggleConsent(): void {
    const is_given = !this.is_check_agree_and_privacy
    this.is_check_agree_and_privacy = this.sp_check_agreement.visible = is_given
    PublicClass.CookieWrapper.GetInstance().SaveCommonAlwaysCookie(CookieKey.USER_AGREEMENT_PRIVACY, is_given)
  }
}
