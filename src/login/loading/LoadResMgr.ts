import { DEFAULTS, JsonConfigManager } from '../../core/JsonConfigManager'
import { LogUtil } from '../../core/logs/LogUtil'
import { Caption } from '../../declarations/captions'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { clock, hasOwnEmoji, loader, setDefaultFont, useSpareLetters } from '../../engine'
import { PlatformSDK } from '../../platform/platform_sdk'
import { ConfigPreLoad } from '../../ui/resources/ConfigPreLoad'
import { GetLoginBackdrop, GetLogoPath } from '../login_backdrop'

/** In the order in which they run. */
export enum LoadType {
  Font = 0,
  Config = 1,
  PreConfig = 2,
  Atlas = 3,
  Icon = 4,
  End = 5,
}

/** The loader's priority for what nobody waits for yet. */
const AT_LEISURE = 9
const MAX_RELOAD_COUNT = 8
/** Without its tables the game has no words: it waits for those that the line has lost, and for a while for others. */
const TABLE_PATIENCE = Number.POSITIVE_INFINITY
const TABLE_RELOAD_PAUSE = 500
/** Some browsers refuse all fonts, for ever. */
const FONT_PATIENCE = 60_000
const TABLES = ['jsonconfig.json', 'constant_jsonconfig.json']
/** For names and chat: the font itself holds only the game's own words. */
const SPARE_LETTERS = ['common', 'rare']
const SPARE_EMOJI = 'emoji'
/** What the loading screen shows besides the backdrop. */
const FIRST_SCREEN = [
  'UI/BaseBoardView.scene',
  'UI/LoadingView.scene',
  'res/atlas/loading.atlas',
  'res/icon/login/progressbg.png',
  'res/icon/login/progress.png',
  'res/spine/model/item/jiemianjiazai/jiemianjiazai.sk',
]
/** The login's button never shows without it. */
const PLAY_CAPTION = `res/icon/title_btn/${Caption.Play}.png`

const PathsOf = (fonts: string[]) => fonts.map(name => `${Global.FontsDirPath}${name}.ttf`)

/** All texts are drawn anew, with the letters that are there now. */
function UseFont(): void {
  const { defaultFont, defaultFontSize, defaultFont_EN, defaultFontSize_EN } = Global
  if (PublicClass.PlatformAdapter.getGameLanguage() === 'config/en') setDefaultFont(defaultFont_EN, defaultFontSize_EN)
  else setDefaultFont(defaultFont, defaultFontSize)
}

/** Loads, stage by stage, what the game needs before the login. Start-up goes on whatever is missing. */
export class LoadResMgr {
  private static is_started = false
  private static load_code: (() => void) | null = null
  private load_type = LoadType.Font
  private reload_count = 0

  /** Once in a run. `load_code` fetches the code that the login screen doesn't need. */
  static Start(load_code: (() => void) | null = null): void {
    if (LoadResMgr.is_started) return
    LoadResMgr.is_started = true
    LoadResMgr.load_code = load_code
    new LoadResMgr().LoadNext()
  }

  /** What only the game needs comes while the player logs in. Until its letters are there, others stand in for them. */
  static LoadGame(): void {
    LoadResMgr.load_code?.()
    LoadResMgr.load_code = null
    const priority = AT_LEISURE
    // The start may have gone on without its own font.
    const fonts = PathsOf([...ConfigPreLoad.GetPubFontsRes(), ...ConfigPreLoad.GetGameFontsRes()])
    if (!PlatformSDK.onMiniGame) loader.load(fonts, { priority, patience: FONT_PATIENCE, done: UseFont })
    loader.load(ConfigPreLoad.GetAtlasArray('MainNavigate'), { priority })
  }

  constructor() {
    loader.on('fail', this, this.OnLoadError)
    this.LoadAhead()
  }

  LoadNext(): void {
    const run: Record<LoadType, () => void> = {
      // Mini-game hosts write in their own font.
      [LoadType.Font]: () => (PlatformSDK.onMiniGame ? this.Next() : this.StartLoad(this.GetFont())),
      [LoadType.Config]: () => this.StartLoad(this.GetConfig()),
      [LoadType.PreConfig]: () => this.StartLoad(this.GetPreLoad()),
      // The loading screen shows from here on.
      [LoadType.Atlas]: () => this.StartLoad(this.GetAtlas(), 0, 0.9),
      [LoadType.Icon]: () => this.StartLoad(ConfigPreLoad.GetPubIconRes(), 0.9, 1),
      [LoadType.End]: () => this.Finish(),
    }
    run[this.load_type]()
  }

  /** The stages wait for one another; their files needn't. Pictures come first: they are decoded beside the script. */
  private LoadAhead(): void {
    const font = PlatformSDK.onMiniGame ? [] : this.GetFont()
    // The logo is in no stage: a channel without one starts all the same.
    loader.load([GetLoginBackdrop(), GetLogoPath(), ...FIRST_SCREEN, ...font])
    const tables = [...this.GetConfig(), ...JsonConfigManager.GetInstance().GetPreLoadList()]
    loader.load(tables, { patience: TABLE_PATIENCE })
  }

  private Next(): void {
    this.load_type++
    this.LoadNext()
  }

  private Finish(): void {
    loader.off('fail', this, this.OnLoadError)
    PublicClass.LoadingCtrl.GetInstance().UpdateProgress(1, 'end')
    Global.IsConfigLoadComplete = true
  }

  /** `from` and `to`: which part of the way the files are. */
  private StartLoad(files: Parameters<typeof loader.load>[0], from = 0, to = 0): void {
    const progress = (done: number) => {
      if (to) PublicClass.LoadingCtrl.GetInstance().UpdateProgress(from + (to - from) * done, 'pic')
    }
    loader.load(files, { done: ok => this.LoadCompleted(ok), progress })
  }

  private LoadCompleted(is_success: boolean): void {
    const { load_type, reload_count } = this
    if (!is_success && reload_count < MAX_RELOAD_COUNT) {
      this.reload_count++
      const is_table = load_type === LoadType.Config || load_type === LoadType.PreConfig
      if (is_table) clock.once(TABLE_RELOAD_PAUSE, this, this.LoadNext)
      else this.LoadNext()
      return
    }
    const report = `[OnLoadError] load_type:[${load_type}]`
    if (!is_success) LogUtil.LogUpLoadNew(false, `${report} Fail, ReLoad Count:[${reload_count}]`)
    else if (reload_count) LogUtil.LogUpLoadNew(false, `${report} Success, but Has ReLoad [${reload_count}] Times`)
    this.reload_count = 0
    if (load_type === LoadType.Font) UseFont()
    if (load_type === LoadType.Config) for (const name of TABLES) JsonConfigManager.GetInstance().CacheConfig(name)
    if (load_type === LoadType.PreConfig) this.PreLoadEnd()
    if (load_type === LoadType.Atlas && !PlatformSDK.onMiniGame) this.AddSpareLetters()
    this.Next()
  }

  private OnLoadError(path: string): void {
    if (path !== GetLogoPath()) LogUtil.LogUpLoadNew(false, '[OnLoadError] res : ', path)
  }

  /** Hundreds of slices, of which the loading screen needs none. */
  private AddSpareLetters(): void {
    const folders = hasOwnEmoji() ? SPARE_LETTERS : [...SPARE_LETTERS, SPARE_EMOJI]
    useSpareLetters(...folders.map(folder => `${Global.FontsDirPath}${folder}/`))
  }

  private PreLoadEnd(): void {
    const loading = PublicClass.LoadingCtrl.GetInstance()
    loading.OpenBaseBoardView()
    loading.OpenView()
  }

  private GetFont(): string[] {
    return PathsOf(ConfigPreLoad.GetPubFontsRes())
  }

  private GetConfig(): string[] {
    return [...TABLES.map(name => `${PublicClass.PlatformAdapter.getGameLanguage()}/${name}`), DEFAULTS]
  }

  private GetPreLoad() {
    return [...JsonConfigManager.GetInstance().GetPreLoadList(), GetLoginBackdrop(), ...FIRST_SCREEN]
  }

  private GetAtlas(): string[] {
    const atlases = ['login', ...ConfigPreLoad.GetPubAtlasRes()]
    return [...atlases.map(name => `${Global.UIAtlasDirPath}${name}.atlas`), PLAY_CAPTION]
  }
}
