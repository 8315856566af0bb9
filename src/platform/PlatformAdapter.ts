/*
 * Gives the game one set of calls for device values and services, and routes each to the app
 * shell, the mini-game host or the browser. `RegistDelegation` comes first: it opens the page to
 * calls from the shell, sends the first questions and starts the game. Answers may come at once or
 * later through `CallScriptFunc`, and values once worked out stay in `deviceValues`. The host
 * flags in `PlatformSDK` must be set before the first question, since the platform name is kept
 * and many other values depend on it.
 */
import { JsonConfigManager } from '../core/JsonConfigManager'
import { LogUtil } from '../core/logs/LogUtil'
import { Lan } from '../core/text/Language'
import { MessageBoxType } from '../declarations/dialogs'
import { Global } from '../declarations/Global'
import { OwnWord } from '../declarations/own_words'
import { PublicClass } from '../declarations/PublicClass'
import { Handler, page, pageSize } from '../engine'
import { Toast } from '../ui/Toast'
import { browserPhotos, type UploadOrder } from './browser_photos'
import { AskDevice, deviceValues, HasNotch, HasTallNotch, kept } from './device_values'
import { hostPage } from './host_page'
import { miniGame } from './mini_game'
import { PlatformInterface } from './PlatformInterface'
import { PlatformConfig } from './platform_config'
import { PlatformSDK } from './platform_sdk'

type Callback = (...values: any[]) => void
type Caller = object | null

const IOS_BAR = 44
const IOS_NOTCH = 44
const IOS_TALL_NOTCH = 100
const IOS_BOTTOM = 24
const CAPSULE = 28
/** Editions that are in traditional Chinese whatever their settings say. */
const TW_APPS = [2001, 2002]

const textOr = (fallback: string) => (answer: string) => answer || fallback
/**
 * Reads leading digits and turns anything else into 0, so "96" gives 96 and "none" gives 0.
 * Negative numbers pass through.
 */
const toWholeNumber = (answer: string) => Number.parseInt(answer, 10) || 0
/**
 * Tests for NaN rather than using `||`, because a brightness of 0 is a real answer and must not
 * turn into 1.
 */
const toBrightness = (answer: string) => (Number.isNaN(Number.parseFloat(answer)) ? 1 : Number.parseFloat(answer))

const hasShell = () => PlatformSDK.onNative || PlatformSDK.onWKWebView
/**
 * What is left when there is neither a shell nor a mini-game host. Branches on this send
 * mini-games the shell's way.
 */
const inBrowser = () => !hasShell() && !PlatformSDK.onMiniGame

/** Sends a request to the shell; with a callback its later answer is awaited. */
function ask(key: string, data = '', caller?: Caller, callback?: Callback): string {
  // The key is passed twice because question and answer share one name; `askRecord` finds its
  // answer on the page under the same key.
  return PlatformInterface.GetInstance().CallPlatformFunc(key, data, key, caller, callback)
}

/** Hands fields of the record that the shell answers later to the callback. */
function askRecord(key: string, data: string, fields: string[], caller?: Caller, callback?: Callback): void {
  // `deviceValues` merely fills the place of the caller, as the arrow function needs no `this`.
  // The real caller is checked inside: without one, or without a record on the page, the callback
  // does not run. Fields become arguments in the order listed, and one that the record lacks
  // arrives as undefined.
  ask(key, data, deviceValues, () => {
    const answer = hostPage[key] as Record<string, unknown> | undefined
    if (answer && caller)
      callback?.apply(
        caller,
        fields.map(field => answer[field]),
      )
  })
}

/** Device values and services of whatever host the game runs in. */
export class PlatformAdapter {
  /** What waits for the shell's first answer. */
  private static main_init: (() => void) | null = null

  /**
   * These are read from `miniGame` once, when the class is set up, so a later change there does
   * not show here.
   */
  static readonly WXStatistics = miniGame.WXStatistics
  static readonly QQStatistics = miniGame.QQStatistics
  static readonly QQMsgSecCheck = miniGame.QQMsgSecCheck
  static readonly WXShareAppMessage = miniGame.WXShareAppMessage
  static readonly QQShareAppMessage = miniGame.QQShareAppMessage
  static readonly Authorize = miniGame.Authorize
  static readonly OpenGroupProfile = miniGame.OpenGroupProfile

  /**
   * Opens the game to the shells' calls and asks for the device values. In the iOS web view `init_cb` waits for the
   * device model, by which the screen is laid out.
   */
  static RegistDelegation(caller: Caller = null, init_cb: Callback | null = null): void {
    // Has to be stored before the device model is asked for, because that answer may be what
    // starts the game. Without a caller or a callback it is null and `StartMain` does nothing.
    PlatformAdapter.main_init = caller && init_cb && (() => init_cb.call(caller))
    // The page functions are in place before the first question, as the shell answers through
    // `CallScriptFunc`. The classes are looked up at the time of the call, so they need not be
    // registered yet.
    hostPage.CalNoticeInfo = () => PublicClass.NoticePushCtrl.GetInstance().CalNoticeInfo()
    hostPage.onSDKLogout = () => PublicClass.OfflineCtrl.GetInstance().LogoutCallBack()
    hostPage.KeyboardListener = (height: number) => PublicClass.GameUIManager.GetInstance().SetKeyboardHeight(height)
    hostPage.CallScriptFunc = (key: string) => PlatformInterface.GetInstance().CallScriptFunc(key)

    // The results are dropped: these calls are here to get the questions under way, since a web
    // view answers only later.
    PlatformAdapter.getDeviceId()
    PlatformAdapter.getDeviceModel()
    PlatformAdapter.GetPackageName()
    PlatformAdapter.GetVersionName()
    PlatformAdapter.GetPlatformId()
    PlatformAdapter.GetNetWorkType()
    PlatformAdapter.GetDitchId()
    PlatformAdapter.GetBrightness()
    // In the iOS web view the answer to `getDeviceModel` calls `StartMain` instead.
    if (!PlatformSDK.onWKWebView) PlatformAdapter.StartMain()
  }

  static RebootApp(): void {
    LogUtil.Info('RebootApp')
    const { restartMiniProgram } = hostPage
    if (PlatformSDK.onX5) {
      LogUtil.Info('RebootApp onX5')
      ask('RebootApp')
    } else if (PlatformSDK.onMiniGame && restartMiniProgram) {
      // A mini-game host that offers no restart falls through to the page reload below.
      PlatformAdapter.AskForRestart(restartMiniProgram)
    } else {
      LogUtil.Info('RebootApp reload')
      page.reload()
    }
  }

  static getDeviceModel(): string {
    const read = textOr('DefaultDeviceModel')
    if (PlatformSDK.onMiniGame) return kept('DeviceModel', () => read(hostPage.DeviceModel ?? ''))
    // The last argument runs when the shell has answered. In the iOS web view this is the step
    // that lets the game begin, so it must stay even where the model itself is of no interest.
    return AskDevice('DeviceModel', read, () => PlatformSDK.onWKWebView && PlatformAdapter.StartMain())
  }

  static getDeviceId(): string {
    return AskDevice('DeviceId', textOr('DefaultDeviceId'))
  }

  /** "windows" in every browser. */
  static GetPlatForm(): string {
    return kept('Platform', () => {
      // A mini-game page that names no platform counts as "windows" and so gets the fixed values
      // of a browser, for instance for network type and brightness.
      if (PlatformSDK.onMiniGame) return hostPage.platform ?? 'windows'
      if (PlatformSDK.onNativeEngineAndroid || PlatformSDK.onX5) return 'android'
      return PlatformSDK.onNativeEngineiOS || PlatformSDK.onWKWebView ? 'ios' : 'windows'
    })
  }

  static GetNetWorkType(): string {
    return PlatformAdapter.OnWindows() ? 'WIFI' : AskDevice('NetWorkType', String)
  }

  static GetVersionName(): string {
    // Mini-games read the version from their host. `||` makes an empty version fall back as well.
    if (PlatformSDK.onWxMiniGame) return hostPage.accountInfo?.miniProgram?.version || '1.0.10'
    if (PlatformSDK.onQQMiniGame) return hostPage.qq_version || '1.0.10'
    return PlatformAdapter.OnWindows() ? '1.0.5' : AskDevice('VersionName', String)
  }

  static GetPackageName(): string {
    return PlatformAdapter.OnWindows() ? 'DefaultPackageName' : AskDevice('PackageName', String)
  }

  static GetPlatformId(): string {
    return AskDevice('PlatformId', textOr('0'))
  }

  static GetDitchId(): number {
    return AskDevice('DitchId', toWholeNumber)
  }

  /** 0 to 1; 1 until the shell has answered. */
  static GetBrightness(): number {
    return PlatformAdapter.OnWindows() ? 1 : AskDevice('Brightness', toBrightness)
  }

  static GetGameType(): string {
    return PlatformSDK.onMiniGame ? 'minigame' : 'nomal'
  }

  /** What the host's own bars cover at the top, in page pixels, like the other heights. */
  static GetNotchHeight(): number {
    // The first result is kept, so on iOS this must not be called before the device model is
    // known, or the height for an unknown model would stay.
    return kept('NotchScreen', () => {
      const platform = PlatformAdapter.GetPlatForm()
      // The shell counts in device pixels: 96 at a ratio of 3 gives 32 on the page.
      if (platform === 'android') return PlatformAdapter.GetAndroidNotchScreenHeight() / pageSize().ratio
      if (platform !== 'ios') return 0
      // The web view gets the bar alone, whatever the model; an "iPhone 12" gives 44 here.
      if (PlatformSDK.onWKWebView) return IOS_BAR
      // Tested before the plain notch, so the taller cut-out wins: 44 + 100 = 144 against 44 + 44
      // = 88.
      if (PlatformAdapter.IsIOS_LDD()) return IOS_BAR + IOS_TALL_NOTCH
      return PlatformAdapter.IsIOSNotchScreen() ? IOS_BAR + IOS_NOTCH : IOS_BAR
    })
  }

  /** In device pixels. */
  static GetAndroidNotchScreenHeight(): number {
    // A negative answer counts as no notch.
    return Math.max(toWholeNumber(ask('GetNotchLength')), 0)
  }

  static GetBottomSafeHeight(): number {
    // Kept like the notch height, so it too needs the device model first. Unlike there, the iOS
    // web view is no exception: an "iPhone 12" gets its 24.
    return kept('BottomSafeHeight', () =>
      PlatformAdapter.GetPlatForm() === 'ios' && PlatformAdapter.IsIOSNotchScreen() ? IOS_BOTTOM : 0,
    )
  }

  static GetMiniGameCapsuleHeight(): number {
    return kept('CapsuleHeight', () => {
      if (!PlatformSDK.onMiniGame) return 0
      // Called for its effect on the page, before the height is read from there. A height of 0 is
      // respected; 28 stands in only when there is none.
      hostPage.GetUICapsuleHeight?.()
      return hostPage.UICapsuleHeight ?? CAPSULE
    })
  }

  static IsIOSNotchScreen(): boolean {
    return HasNotch(PlatformAdapter.getDeviceModel())
  }

  static IsIOS_LDD(): boolean {
    return HasTallNotch(PlatformAdapter.getDeviceModel())
  }

  /** The folder of the data tables. */
  static getGameLanguage(): string {
    const { LanguagePathMap, DefaultLanguageInfo } = PlatformConfig
    const language = (deviceValues.get('GameLanguage') as string | undefined) ?? ''
    let path = LanguagePathMap[language]
    if (!path) {
      // An unknown or unset language is replaced by the default for later calls too, not just for
      // this one.
      deviceValues.set('GameLanguage', DefaultLanguageInfo.language_str)
      path = DefaultLanguageInfo.language_path
    }
    if (!path) LogUtil.LogUpLoadNew(false, 'getGameLanguage error')
    else if (path !== 'tw' && TW_APPS.includes(Number(hostPage.LoginInfo?.app_id))) {
      LogUtil.LogUpLoadNew(true, 'getGameLanguage ', language, path, DefaultLanguageInfo.language_path)
      path = 'tw'
    }
    return `config/${path}`
  }

  /** The picked photo stands on the page as `OpenPhotoLibrary`, for both of these. */
  static OpenCamera(caller: object, callback: Callback): void {
    // Only a browser uses the page's own picker. The callback gets no photo from it and has to
    // read the page.
    if (inBrowser()) browserPhotos.Pick(true, () => callback.call(caller))
    else ask('OpenCamera', '', caller, callback)
  }

  static OpenPhotoLibrary(caller: object, callback: Callback): void {
    if (inBrowser()) browserPhotos.Pick(false, () => callback.call(caller))
    else ask('OpenPhotoLibrary', '', caller, callback)
  }

  static ResizeJpegImage(
    src_jpeg_file_path: string,
    dest_jpeg_file_path: string,
    width: number,
    height: number,
    quality: number,
  ): void {
    const params = JSON.stringify({ src_jpeg_file_path, dest_jpeg_file_path, width, height, quality })
    LogUtil.Info('ResizeJpegImage params:', params)
    if (inBrowser()) browserPhotos.Resize(src_jpeg_file_path, dest_jpeg_file_path, width, height, quality)
    else ask('ResizeJpegImage', params)
  }

  /** A shell reports only an upload that has arrived; a browser tells either way. */
  static UploadImage(order: UploadOrder, caller: object, callback: (has_arrived: boolean) => void): void {
    // The ticket is a key to the account and stays out of the log.
    LogUtil.Info('UploadImage params:', JSON.stringify({ ...order, ticket: undefined }))
    // Only the browser's way can pass false. Behind a shell, a failed upload brings no call at
    // all, so a caller must not wait for one.
    if (inBrowser()) void browserPhotos.Upload(order).then(has_arrived => callback.call(caller, has_arrived))
    else ask('UploadImage', JSON.stringify(order), caller, () => callback.call(caller, true))
  }

  static OpenLink(url: string): void {
    // A shell gets the address even when it is empty, a browser opens only a real one, and a
    // mini-game does nothing. "noopener" keeps the opened page from reaching back to the game's
    // window.
    if (hasShell()) ask('OpenLink', url)
    else if (url && !PlatformSDK.onMiniGame) window.open(url, '_blank', 'noopener')
  }

  /** Hosts give no answer, so their copies count as made. */
  static CopyText(text: string, done: (is_copied: boolean) => void = () => {}): void {
    // The page's own copy is the last resort, and the only way that can report a failure.
    if (!hostPage.CopyText && !hasShell()) {
      page.copy(text, done)
      return
    }
    // A host's own function goes before the shell's when both are there.
    if (hostPage.CopyText) hostPage.CopyText(text)
    else ask('CopyText', text)
    done(true)
  }

  /** Only the apps bring one along. */
  static CustomerService(): void {
    if (hasShell()) ask('CustomerService')
    else Toast(Lan(OwnWord.ServiceInApp))
  }

  static CustomerVip(): void {
    // Without a shell this ends in the same hint as `CustomerService`.
    if (hasShell()) ask('CustomerVip')
    else PlatformAdapter.CustomerService()
  }

  /** The callback comes only when the role may enter the server. */
  static CheckServer(server_id: number, caller: object, callback: Callback): void {
    ask('CheckServer', JSON.stringify({ serverId: String(server_id) }), caller, callback)
  }

  static LocalizedCurrency(caller?: Caller, call_back?: Callback): void {
    LogUtil.Info('LocalizedCurrency')
    // `deviceValues` is passed as the caller because `askRecord` skips its callback when there is
    // none. This way the status is logged even if nobody asked for it; the real caller is checked
    // below.
    askRecord('LocalizedCurrency', '', ['status'], deviceValues, status => {
      LogUtil.Info('LocalizedCurrency callback', status)
      if (caller) call_back?.call(caller, status)
    })
  }

  static ShareFaceBook(caller: object, callback: Callback): void {
    askRecord('ShareFaceBook', '', ['status'], caller, callback)
  }

  static AppsFlyerShare(args: string, caller?: Caller, call_back?: Callback): void {
    // The order of the names sets the order of the arguments: the callback receives status, link
    // and message.
    askRecord('AppsFlyerShare', args, ['status', 'link', 'message'], caller, call_back)
  }

  static AppsFlyerReward(caller?: Caller, call_back?: Callback): void {
    askRecord('AppsFlyerReward', '', ['status'], caller, call_back)
  }

  /** Answered under "RewardedVideoResult". */
  static RewardedVideo(): void {
    ask('RewardedVideo')
  }

  static SdkCustomEvent(data: object): void {
    const params = JSON.stringify(data)
    LogUtil.Info('SdkCustomEvent params:', params)
    // All custom events go out under this one key; which event it is has to be in the data.
    ask('EventName', params)
  }

  static CloseFlashScreen(): void {
    LogUtil.Info('CloseFlashScreen')
    ask('CloseFlashScreen')
  }

  static SetBrightness(brightness: number): void {
    ask('SetBrightness', String(brightness))
  }

  static AppStore(): void {
    LogUtil.Info('PlatformAdapter', ' AppStore ')
    ask('AppStore')
  }

  static recordNativeLog(level: string, tag: string, message: string): void {
    PlatformSDK.RecordNativeLog(level, tag, message)
  }

  static sendNativeLogFile(url: string): void {
    const { LoginHelper } = PublicClass
    // An empty platform name falls back to the account name, so the uploaded log can still be told
    // apart by player.
    const account = Global.LoginHelp.plat_user_name || LoginHelper.GetInstance().GetAccountName()
    PlatformSDK.UploadNativeLog(PlatformConfig.DitchName, `${LoginHelper.GetLoginDitchName()}_${account}`, url)
  }

  private static OnWindows(): boolean {
    return PlatformAdapter.GetPlatForm() === 'windows'
  }

  /** A mini-game restarts only when its player says so. */
  private static AskForRestart(restart: () => void): void {
    // If the table or its text is absent the box still opens, with an empty message, so the
    // restart stays within reach.
    const texts = JsonConfigManager.GetInstance().GetPreLoadConfigJson('config_login') as { mini_reboot_tip?: string }
    const { MessageBox, UICreater } = PublicClass
    UICreater.CreateLocalView(MessageBox, texts?.mini_reboot_tip ?? '', 'center', MessageBoxType.OK_ONLY)
      .BindRightEvent(
        new Handler(PlatformAdapter, () => {
          LogUtil.Info('RebootApp restartMiniProgram')
          restart()
        }),
      )
      .OpenView()
  }

  /** Once per run. */
  private static StartMain(): void {
    const start = PlatformAdapter.main_init
    // Cleared before the call, so a second answer from the shell, or one that arrives while the
    // game is starting, finds nothing left to run.
    PlatformAdapter.main_init = null
    start?.()
  }
}
