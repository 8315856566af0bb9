import { LogUtil } from '../../core/logs/LogUtil'
import { Lan } from '../../core/text/Language'
import { OWN_CHANNELS } from '../../declarations/channels'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { hostPage } from '../../platform/host_page'
import { PlatformInterface } from '../../platform/PlatformInterface'
import { PlatformConfig } from '../../platform/platform_config'
import { PlatformSDK } from '../../platform/platform_sdk'
import { UserInfo } from '../../role/UserInfo'
import { Toast } from '../../ui/Toast'

const WORD_NO_ACCOUNT = 40063

/** A host's login answer: who it logged in and what proves it. */
export type HostAnswer = Record<string, any>

/** Null when the text isn't an object. */
export function ParseAnswer(message: unknown): HostAnswer | null {
  try {
    const answer = typeof message === 'string' ? JSON.parse(message) : null
    return answer && typeof answer === 'object' && !Array.isArray(answer) ? answer : null
  } catch {
    return null
  }
}

/** The choice of the account begins. Tells whether the player goes on with the login button. */
export function BeginAccountStep(login_mode: string): boolean {
  const report = PublicClass.WebLogCtrl.GetInstance()
  const login = PublicClass.LoginHelper.GetInstance()
  report.DeviceArouseSDK()
  UserInfo.ClearUserList()
  if (login_mode !== '1') {
    report.DeviceArouseSDKSuccess()
    const account = PublicClass.CookieWrapper.GetInstance().LastAccount
    if (login_mode === '0' && login.login_pick_view_first_flag && account) EnterTypedAccount(account)
    return true
  }
  login.login_pick_view_first_flag = false
  const is_held = LogInWithHost()
  report.DeviceArouseSDKSuccess()
  return !is_held
}

/** The player taps the login button. */
export function ConfirmAccount(login_mode: string, typed: string): void {
  if (login_mode === '1') LogInWithHost()
  else if (login_mode !== '0') return
  else if (typed) EnterTypedAccount(typed)
  else Toast(Lan(WORD_NO_ACCOUNT))
}

function EnterTypedAccount(account: string): void {
  const login = PublicClass.LoginHelper.GetInstance()
  Global.LoginHelp = { plat_user_name: account, input_name: account, time: Date.now(), is_typed: true }
  login.GetLoginGameTokenSuccess(account)
  login.login_pick_view_first_flag = false
}

/** Tells whether the host had logged in by itself. */
function LogInWithHost(): boolean {
  const answer = GetHeldAnswer()
  if (answer) TakeHostAnswer(JSON.stringify(answer))
  else AskHost()
  return !!answer
}

/** Some hosts have logged in before the game starts. */
function GetHeldAnswer(): HostAnswer | null {
  const { comsdk_time, comsdk_token, user_id, avatarUrl, uid } = hostPage.LoginInfo ?? {}
  const answer = { comsdk_time, comsdk_token, user_id }
  if (PlatformSDK.onMiniGame) return { ...answer, avatarUrl, ...(PlatformSDK.onQQMiniGame && { uid }) }
  // The SDK of the page logs in beside the start of the game, and may take longer.
  return user_id && Global.is_MervoComsdk && hostPage.mervoH5JsSdk ? { ...answer, uid: user_id } : null
}

function AskHost(): void {
  const { onX5, onWKWebView, onNativeEngineiOS } = PlatformSDK
  if (onX5 || onWKWebView || onNativeEngineiOS) {
    const take = () => TakeHostAnswer(JSON.stringify(hostPage.LoginResult))
    PlatformInterface.GetInstance().RegisterMobileCallbackFunc('LoginResult', PlatformSDK, take)
  }
  PlatformSDK.OpenLogin(TakeHostAnswer)
}

/** A known account enters at once and gets its ticket once play has begun; an unknown one needs the ticket first. */
function TakeHostAnswer(message: string): void {
  const login = PublicClass.LoginHelper.GetInstance()
  const answer = ParseAnswer(message)
  if (!answer) {
    LogUtil.Info('[Key LoginHelper]', 'the host gave no login')
    return
  }
  const { uid } = answer
  if (!PlatformSDK.onMiniGame && OWN_CHANNELS.includes(PlatformConfig.DitchName)) {
    login.GetLoginGameTokenSuccess(uid)
  } else if (uid === undefined || uid === null) {
    login.SendGetLoginGameTokenRequest(message)
  } else {
    login.GetLoginGameTokenSuccess(uid)
    login.SetLoginMessage(message)
  }
}
