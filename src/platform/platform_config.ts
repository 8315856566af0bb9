import { Channel } from '../declarations/channels'
import { CHAT_KEY_MODULUS } from '../declarations/chat'
import { loader } from '../engine'
import { hostPage } from './host_page'

interface Settings {
  /** The web backend. Addresses begin with "//": the page's own protocol is put before them. */
  PlatUrl: string
  /** Takes the reports of script errors. Like the next two, it stands beside the backend unless it is named. */
  ErrorUrl?: string
  /** Takes the log files that players' devices upload. */
  LogUrl?: string
  /** Keeps the head pictures that players upload. */
  AvatarUrl?: string
  /** Goes with uploaded log files. */
  GameName: string
  /** The channel: it selects the edition and the test behaviour. */
  DitchName: string
  /** The channel under which accounts log in, where it is another one. */
  LoginDitchName: string
  /** "0": the player types an account; "1": the host logs in. */
  LoginMode: string
  /** "0": the order number is made here; otherwise the web backend gives it. */
  PayMode: string
  /** Names this game in the backend's orders. */
  PayChannelId: string
  /** The publisher's notice below the login; without it the tables' notice shows. */
  public_info?: string | string[]
  /** 1: the channel has its own list of words to mask, "resource/CHANNEL/language_mask.json". */
  has_mask: number
  /** The backend's folder that gives tickets for logins. */
  ticket_url_root: string
  /** As the game server has it: a chat request carries the remainder of the role's chat key by this number. */
  ChatKeyModulus: number
  /** Told to the game server at each login. */
  sdk_version: string
  /** The maker's web SDK; empty where there is none. The digest lets no changed script run. */
  H5JsSdkURL: string
  H5JsSdkIntegrity: string
  /** 1: a test channel shows frames a second and the like. */
  ShowStatPanel: number
  /** 1: a test channel shows the developer tool. */
  ShowTestTool: number
  /** 1: script errors also show as an alert. */
  ShowErrorPanel: number
  /** 1: a private server, at `DefaultServerInfo`. */
  DebugMode: number
  DefaultServerInfo: { server_host_name: string; server_port: string }
  /** From the device's language to the folder of the tables. */
  LanguagePathMap: Record<string, string | undefined>
  /** For devices in any other language. */
  DefaultLanguageInfo: { language_str: string; language_path: string }

  // Older settings files have these, and nothing reads them.
  LoadingMode: string
  public_link: string
  ShowQuickPoint: number
  skip_update: number
  ShowDebugPanel: number
  LocalJson: number
  UsingWss: number

  // Known only from a settings file.
  /** "0" hides the bar of the loading screen. */
  ShowLoadingProgress?: string
  /** Signs the request for the operator's notice; without it the tables' notice shows. */
  NoticeKey?: string
  /** Signs the requests about invitations. Every browser can read it, so the backend trusts the ticket alone. */
  Php_Key?: string
  /** Names the invitation's event to the service that counts installs. */
  OM_INVITE_EVENT_KEY?: string
  /** The number of the players' group at the mini-game host. */
  PlayerGroup?: string
  /** The game's pages elsewhere. Each has its icon in the menu only where it is named. */
  CommunityLinks?: Partial<Record<'facebook' | 'facebook_en' | 'survey' | 'discord', string>>
  /** For trying out: how every rewarded video ends in a browser, which has none to show. */
  TestAdEnd?: 'cancel' | 'error'
  /** 1: accounts log in at the platform and server below, whichever they pick. */
  OpenCustomServer?: number
  CusTomPlatformId?: number
  CusTomServerId?: number
}

const host = globalThis.location?.host ?? 'localhost'

/**
 * The settings of this deployment: these defaults, then "platform/platform_config.js", which the page loads before the
 * game, then the file of the page's `app_id`.
 */
export const PlatformConfig: Settings = {
  PlatUrl: `//${host}/managertool/`,
  GameName: 'Brindlemoor',
  DitchName: Channel.Default,
  LoginDitchName: Channel.Default,
  LoginMode: '0',
  LoadingMode: '1',
  PayMode: '0',
  PayChannelId: Channel.Internal,
  public_link: '',
  has_mask: 0,
  ShowQuickPoint: 0,
  ticket_url_root: 'api/create_ticket/',
  ChatKeyModulus: CHAT_KEY_MODULUS,
  sdk_version: 'lumaplay',
  H5JsSdkURL: '',
  H5JsSdkIntegrity: '',
  skip_update: 0,
  ShowStatPanel: 1,
  ShowDebugPanel: 0,
  ShowTestTool: 1,
  ShowErrorPanel: 1,
  LocalJson: 0,
  DebugMode: 0,
  DefaultServerInfo: { server_host_name: globalThis.location?.hostname ?? 'localhost', server_port: '9106' },
  UsingWss: 0,
  LanguagePathMap: { zh_CN: 'zh', zh_TW: 'tw' },
  DefaultLanguageInfo: { language_str: 'zh_CN', language_path: 'zh' },
  ...hostPage.DeploymentSettings,
}

/** An address may end with a slash. */
const Join = (address: string, path: string) => `${address.replace(/\/*$/, '/')}${path}`
const BackendHost = () => PlatformConfig.PlatUrl.split('/', 3).join('/')

export const BackendUrl = (path: string): string => Join(PlatformConfig.PlatUrl, path)
export const AvatarUrl = (path: string): string => Join(PlatformConfig.AvatarUrl || BackendHost(), path)
export const LogUrl = (): string => PlatformConfig.LogUrl || Join(BackendHost(), 'report_tovagame.php')
export const ErrorUrl = (): string => PlatformConfig.ErrorUrl || BackendUrl('api/game_error.php')

/** Anything else would let a link load its own settings, which say where the players' logins go. */
const APP_ID = /^[\w-]+$/

/** Lays the settings of the page's `app_id` over the defaults; then `callback` gets them, or nothing. */
export function InitPlatformConfig(callback: (settings?: Partial<Settings>) => void, caller: object | null = null) {
  const info = hostPage.LoginInfo
  if (!info?.app_id) {
    callback.call(caller)
    return
  }
  const finish = (settings?: Partial<Settings>) => {
    if (settings) overlay(settings)
    if (info.loginmode) PlatformConfig.LoginMode = info.loginmode
    callback.call(caller, settings)
  }
  const path = `platform/platform_${info.app_id}.json`
  if (APP_ID.test(String(info.app_id))) loader.load(path, { done: () => finish(loader.get(path) ?? undefined) })
  else finish()
}

function overlay(settings: Partial<Settings>): void {
  Object.assign(PlatformConfig, settings)
  for (const key of ['DebugMode', 'ShowStatPanel', 'ShowErrorPanel'] as const) PlatformConfig[key] = settings[key] || 0
  PlatformConfig.LoginDitchName = settings.LoginDitchName || PlatformConfig.DitchName
}
