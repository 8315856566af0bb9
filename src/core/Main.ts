/*
 * Starts the client as a chain of callbacks: page size and stage, platform settings, an optional
 * language mask, the version map, the atlas map, and at last the game's code, imported on demand.
 * Frames are ticked from the moment the maps are first asked for, through the early managers until
 * the imported logic takes over. Query flags and Global values set in early steps steer the later
 * ones, so the order of the steps matters. The class also handles uncaught errors and the page's
 * going to the background and coming back.
 */
import { LoadDebugConsole } from '../account/dev_tool/debug_console'
import { OWN_CHANNELS, TEST_CHANNELS, TEST_MODE } from '../declarations/channels'
import { Global, type LanguageMask } from '../declarations/Global'
import { OwnWord } from '../declarations/own_words'
import { PublicClass } from '../declarations/PublicClass'
import { early_registry, early_ticked } from '../early-registry'
import { clock, loader, page, pageSize, stage } from '../engine'
import { LoadResMgr } from '../login/loading/LoadResMgr'
import { hostPage } from '../platform/host_page'
import { MervoComsdkCtrl } from '../platform/MervoComsdkCtrl'
import { InitPlatformConfig, PlatformConfig } from '../platform/platform_config'
import { PlatformSDK } from '../platform/platform_sdk'
import { ScreenAdaptation } from '../ui/layout/ScreenAdaptation'
import { Toast } from '../ui/Toast'
import { JsonConfigManager } from './JsonConfigManager'
import type { LogicManager } from './LogicManager'
import { SendErrorReport } from './logs/ErrorReport'
import { ErrorText, LogUtil } from './logs/LogUtil'
import { Lan } from './text/Language'

/**
 * The clock counts in milliseconds, while the managers' Update takes seconds: 2500 becomes 2.5.
 */
const SECOND = 0.001
const VERSION = 'version/version.txt'
const VERSION_MAP = 'version.json'
const MAP_RETRY = 2000
const RESTART_PAUSE = 30_000

const { CookieWrapper, GameLoop, GameUIManager, OfflineCtrl, PlatformAdapter, SoundManager, WebLogCtrl } =
  early_registry

/** The program's entry: each step of the start-up leads to the next, some after waiting for a file or the host. */
export class Main {
  /** Null until the game's code has arrived. */
  private logic: LogicManager | null = null

  constructor() {
    // The parameter's presence is enough; its value isn't read, so onWK=0 switches this on as
    // well.
    if (!PlatformSDK.onMiniGame && new URLSearchParams(page.query).has('onWK')) {
      hostPage.OnWK = true
      PlatformSDK.onWKWebView = true
    }
    PlatformAdapter.RegistDelegation(this, this.Init)
  }

  private Init(): void {
    // A frame that is hidden at first has no size yet.
    if (!pageSize().width || !pageSize().height) {
      // Init starts over in the next frame and returns here, so the stage isn't opened and no
      // listener is added until both sizes are above zero.
      clock.frames(1, this, this.Init)
      return
    }
    ScreenAdaptation.InitScreenAdaptation()
    const height = Global.ScreenHeight + Global.SCREEN_TOP_BORDER + Global.SCREEN_BOTTOM_BORDER
    const middle = Global.UIStandardWidth * Global.UI_SCALE
    stage.open({ width: Global.ScreenWidth, height, middle, background: '#000000' })
    stage.on('visibility', this, this.visibilityChange)
    hostPage.onShow = () => this.onWXShow()
    hostPage.onHide = () => this.onWXHide()
    // This has to come before InitPlatformConfig, whose callback BeforeStart reads the login info,
    // the test mode and the SDK flag set here.
    this.InitBrowserConfig()
    InitPlatformConfig(this.BeforeStart, this)
    this.LoadVersion()
  }

  private InitBrowserConfig(): void {
    if (PlatformSDK.onNativeEngine || PlatformSDK.onMiniGame) return
    const query = new URLSearchParams(page.query)
    const info: typeof hostPage.LoginInfo = {}
    for (const name of ['app_id', 'loginmode'] as const) if (query.has(name)) info[name] = query.get(name)!
    hostPage.LoginInfo = info
    if (info.app_id) LogUtil.Debug('app_id : ', info.app_id)
    if (query.has('testmode')) Global.Test_Mode = Number(query.get('testmode'))
    // H5Mode=1 gives true and any other value false; without the parameter the flag keeps its
    // earlier value.
    if (query.has('H5Mode')) Global.is_MervoComsdk = Number(query.get('H5Mode')) === 1
  }

  /** Nothing waits for it: the version is for reports and for the settings window. */
  private LoadVersion(): void {
    const done = () => {
      // Leading digits suffice: "120" followed by a line break reads as 120. A missing file gives
      // NaN, which is logged and leaves Global.ResVersion as it was.
      const version = Number.parseInt(loader.get(VERSION) ?? '', 10)
      loader.drop(VERSION)
      if (Number.isNaN(version)) LogUtil.LogUpLoadNew(false, 'ResVersion error')
      else Global.ResVersion = version
      LogUtil.Info('ResVersion', Global.ResVersion)
    }
    loader.load(VERSION, { done })
  }

  private BeforeStart(settings?: object): void {
    // It comes first because IsTestPlatform, which it sets, decides the log mode and the
    // statistics panel below.
    this.SaveTestFlag()
    LogUtil.is_develop = Global.IsTestPlatform
    const report = WebLogCtrl.GetInstance()
    // Missing settings count as a failure just when the address names an app_id; without one,
    // success is reported either way.
    if (hostPage.LoginInfo?.app_id && !settings) report.DevicePlatformConfigFail()
    else report.DevicePlatformConfigSucess()
    if (PlatformConfig.ShowStatPanel === 1 && Global.IsTestPlatform) {
      hostPage._CUSTOMDATA = {}
      stage.showStats(0, 100, hostPage._CUSTOMDATA)
    }
    page.onError((message, _url, _line, _column, error) => this.onCatchError(message, error))
    report.DeviceStartJsSuccess()
    if (Global.is_MervoComsdk) MervoComsdkCtrl.LoadSdk()
    this.LoadLanguageMask()
  }

  private SaveTestFlag(): void {
    const channel = PlatformConfig.DitchName
    // Anybody can ask for the developers' tools in the address: the server decides whose cheats it carries out.
    Global.IsTestPlatform = Global.Test_Mode === TEST_MODE || TEST_CHANNELS.includes(channel)
    // This depends on the channel alone: a test mode asked for in the address doesn't turn
    // uploading on.
    Global.CanUploadLog = OWN_CHANNELS.includes(channel)
    LogUtil.Info('SaveTestFlag', { IsTestPlatform: Global.IsTestPlatform, CanUploadLog: Global.CanUploadLog })
  }

  private LoadLanguageMask(): void {
    if (PlatformConfig.has_mask !== 1) {
      this.Start()
      return
    }
    const path = `resource/${PlatformConfig.DitchName}/language_mask.json`
    // The result of the load isn't looked at, so a mask that can't be fetched delays the start but
    // doesn't stop it.
    const done = () => {
      Global.LanguageMask = loader.get(path) as LanguageMask | null
      loader.drop(path)
      this.Start()
    }
    loader.load(path, { done })
  }

  private Start(): void {
    // The adapter gives a folder such as config/zh, which JsonConfigManager uses whole; the loader
    // gets just zh.
    loader.language = PlatformAdapter.getGameLanguage().replace('config/', '')
    this.LoadVersionMap()
    clock.everyFrames(1, this, this.Update)
  }

  /** Without the two maps no other file can be found: they are asked for until they arrive. */
  private LoadVersionMap(): void {
    loader.useVersions(VERSION_MAP, ok => {
      if (ok) this.onVersionLoaded()
      else clock.once(MAP_RETRY, this, this.LoadVersionMap)
    })
  }

  /**
   * It is first called once the version map is in use, and a failure here repeats this step alone,
   * not the one before.
   */
  private LoadAtlasMap(): void {
    loader.useAtlasMap('fileconfig.json', ok => {
      if (ok) this.onConfigLoaded()
      else clock.once(MAP_RETRY, this, this.LoadAtlasMap)
    })
  }

  private onVersionLoaded(): void {
    WebLogCtrl.GetInstance().VersionJsonSuccess()
    this.LoadAtlasMap()
  }

  private onConfigLoaded(): void {
    WebLogCtrl.GetInstance().FileConfigSuccess()
    CookieWrapper.GetInstance()
    GameUIManager.GetInstance().CreateUIRoot()
    LoadResMgr.Start(() => this.LoadGame())
    GameLoop.GetInstance().Start()
    // The developer tool lists what the pictures take.
    if (Global.IsTestPlatform) loader.bytes = {}
  }

  /**
   * Some browsers never ask again for a script that they couldn't get: for them the page starts anew. Where that has just
   * happened, the host lacks the file, and the player is told.
   */
  private async LoadGame(is_second_try = false): Promise<void> {
    // A failed import ends up as the result of LogUpLoadNew, so the check below relies on that
    // call returning nothing.
    const code = await import('./LogicManager').catch(error => LogUtil.LogUpLoadNew(false, 'LoadGame error', error))
    if (!code) {
      // The first failure waits 2 seconds or more and imports again. A second one reloads the
      // page, or, if the page has just been reloaded, shows the message and reloads after at least
      // 30 seconds.
      if (!is_second_try) this.WaitForLine(MAP_RETRY, () => this.LoadGame(true))
      else if (!page.isReloaded) page.reload()
      else {
        Toast(Lan(OwnWord.NotLoaded))
        this.WaitForLine(RESTART_PAUSE, () => page.reload())
      }
      return
    }
    // The LogicManager constructor copies the registry into PublicClass, so this must precede the
    // lookup of TestTool there. From here on Update ticks the logic.
    this.logic = code.LogicManager.GetInstance()
    this.logic.Start()
    if (PlatformConfig.ShowTestTool === 1) {
      PublicClass.TestTool.GetInstance().CreateTestButton()
      if (Global.IsTestPlatform && !PlatformSDK.onPC) LoadDebugConsole()
    }
  }

  /**
   * Uses the version map as a probe of the connection. The pause comes before every attempt, the
   * first included, and attempts go on without limit until one succeeds.
   */
  private WaitForLine(pause: number, next: () => void): void {
    const done = (ok: boolean) => {
      loader.drop(VERSION_MAP)
      if (ok) next()
      else this.WaitForLine(pause, next)
    }
    clock.once(pause, this, () => loader.load(VERSION_MAP, { done }))
  }

  private Update(): void {
    if (Global.IsOffline) return
    // Set before the managers run, so that all of them see the same tick within a frame. While
    // offline it stands still.
    Global.CurrentFrameTick = clock.now * SECOND
    const times = [clock.delta * SECOND, Global.CurrentFrameTick] as const
    // The early managers aren't lost in the change: LogicManager's own list begins with
    // early_ticked, so ticking both here would run them twice.
    if (this.logic) this.logic.Update(...times)
    else for (const each of early_ticked) each.GetInstance().Update(...times)
  }

  private onCatchError(message: string, error: unknown): void {
    const text = error instanceof Error ? ErrorText(error) : message
    // Quoting turns line breaks into \n, which keeps the logged text on one line. SendErrorReport
    // hashes this same text, so equal errors share one error_id.
    const quoted = JSON.stringify(text)
    // Off while this error is logged, and on afterwards whatever it was before.
    LogUtil.test_throw_error = false
    LogUtil.Error('ReportError', quoted)
    LogUtil.test_throw_error = true
    SendErrorReport(quoted)
    if (PlatformConfig.ShowErrorPanel && !PlatformSDK.onNativeEngine) page.alert(`请修复错误：\n${text}`)
    if (clock.inFrame && quoted.includes('RangeError: Array buffer allocation')) this.RebootForMemory(quoted)
  }

  private RebootForMemory(text: string): void {
    LogUtil.Info('RebootApp For Error', text)
    // The table is undefined if the error strikes before any tables are held; the reboot then goes
    // ahead without a message.
    const words = JsonConfigManager.GetInstance().GetJson('config_prewords')
    if (words && !PlatformSDK.onNativeEngine) page.alert(words[13])
    PlatformAdapter.RebootApp()
  }

  private visibilityChange(visible: boolean): void {
    LogUtil.Info('visibilityChange', visible)
    if (visible) this.ComeBack()
    else this.GoAway()
  }

  private onWXShow(): void {
    LogUtil.Info('onWXShow')
    this.ComeBack()
  }

  private onWXHide(): void {
    LogUtil.Info('onWXHide')
    this.GoAway()
    // PetCtrl belongs to the game's late-loaded code, so it is asked for just while a game is
    // being played, after the settings are saved.
    if (GameLoop.GetInstance().IsGamePlaying()) PublicClass.PetCtrl.GetInstance().OnMinigameHide()
  }

  /**
   * Shared by the stage's visibility event and the host's onShow. Before the configuration is
   * loaded it does nothing, so the backstage flag isn't set either.
   */
  private ComeBack(): void {
    // There is no music yet.
    if (!Global.IsConfigLoadComplete) return
    SoundManager.GetInstance().DestroyBackMusic()
    SoundManager.GetInstance().PlayGameBgm()
    OfflineCtrl.GetInstance().SetBackstageFlag(true)
  }

  /** What the player changed last is written before the game may be closed. */
  private GoAway(): void {
    CookieWrapper.GetInstance().SaveCookieFile(0)
    // This is wall-clock time in milliseconds, not the frame clock's seconds kept in
    // CurrentFrameTick.
    OfflineCtrl.GetInstance().SetBackstageStartTime(Date.now())
  }
}
