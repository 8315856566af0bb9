import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { logStore, request, UiNode } from '../../engine'
import { LogUrl, PlatformConfig } from '../../platform/platform_config'
import { PlatformSDK } from '../../platform/platform_sdk'
import { SendErrorReport } from './ErrorReport'

type Message = readonly unknown[]
type Level = 'info' | 'warn' | 'error'

const UPLOAD_GAP = 45_000
/** Records kept when an upload failed: the last two hours. */
const KEPT_AFTER_FAILURE = 7_200_000
const REPORT_LENGTH = 200
/** The first half of a letter that was cut in two: no address may hold it. */
const HALF_LETTER = /[\ud800-\udbff]$/
const UPLOAD_TIMEOUT = 60_000

/** What happened and where: only some browsers say both in the stack. */
export const ErrorText = (error: Error): string =>
  error.stack?.includes(error.message) ? error.stack : `${error}\n${error.stack ?? ''}`

/** Errors and nodes as short texts: as JSON an error would be empty, and a node would bring the whole screen along. */
function Describe(value: unknown): unknown {
  if (value instanceof Error) return ErrorText(value)
  if (value instanceof UiNode) return `[${value.constructor.name} ${value.name}]`
  return typeof value === 'bigint' ? String(value) : value
}

/** Never throws, whatever it is given. */
function toText(value: unknown): string {
  const described = Describe(value)
  if (typeof described !== 'object') return String(described)
  try {
    return JSON.stringify(described, (_key, part) => Describe(part))
  } catch {
    return `[${described?.constructor?.name}]`
  }
}

const nativeText = (message: Message) => message.map(toText).join(' ')

function storeData(message: Message): unknown {
  const first = Describe(message[0])
  return typeof first === 'object' && first !== null ? first : nativeText(message)
}

/** The one logging facade. Where a record goes depends on the host: shell log, host log manager or our own store. */
export class LogUtil {
  private static development = false
  /** Off while a script error is being reported, so that the report raises none itself. */
  static test_throw_error = true
  private static last_send_time = 0
  private static init_time = 0
  private static store: ReturnType<typeof logStore> | null = null

  static set is_develop(value: boolean) {
    LogUtil.development = value || PlatformSDK.onMiniGame
  }

  static Debug(tag: string, ...message: unknown[]): void {
    if (LogUtil.IsNative()) LogUtil.WriteNative('debug', tag, message)
    else if (LogUtil.development) console.debug(tag, ...message)
  }

  static Info(tag: string, ...message: unknown[]): void {
    if (LogUtil.IsNative()) {
      LogUtil.WriteNative('info', tag, message)
      if (LogUtil.development) LogUtil.Store('info', tag, message)
    } else if (PlatformSDK.onMiniGame) {
      LogUtil.WriteMiniGame('info', tag, message)
    } else LogUtil.Store('info', tag, message)
  }

  static Warn(tag: string, ...message: unknown[]): void {
    if (LogUtil.IsNative()) LogUtil.WriteNative('warn', tag, message)
    else if (PlatformSDK.onMiniGame) LogUtil.WriteMiniGame('warn', tag, message)
    else LogUtil.Store('warn', tag, message)
  }

  /** On a test platform in a browser the error is raised in a task of its own, so that the caller goes on. */
  static Error(tag: string, ...message: unknown[]): void {
    if (LogUtil.IsNative()) LogUtil.WriteNative('error', tag, message)
    else if (PlatformSDK.onMiniGame) LogUtil.WriteMiniGame('error', tag, message)
    else if (LogUtil.development && LogUtil.test_throw_error) {
      const error = new Error(tag + toText(storeData(message)))
      queueMicrotask(() => {
        throw error
      })
    } else LogUtil.Store('error', tag, message)
  }

  /** Uploads the records of earlier runs, at most once in 45 seconds. */
  static SendAllLog(): void {
    const now = Date.now()
    if (LogUtil.last_send_time !== 0 && now - LogUtil.last_send_time < UPLOAD_GAP) {
      LogUtil.Warn('LogUtil', 'Sending gap time reach the limit')
      return
    }
    LogUtil.last_send_time = now
    const address = PublicClass.PhpNet.FullAddress(LogUrl())
    if (LogUtil.IsNative()) PublicClass.PlatformAdapter.sendNativeLogFile(address)
    else if (PlatformSDK.onMiniGame) console.log('小游戏通过LogManager反馈上传日志')
    else {
      LogUtil.GetInstance().readBefore(LogUtil.init_time, records => {
        if (records.length > 0) LogUtil.Upload(address, records)
      })
    }
  }

  /** Sends one error report built from the values. */
  static LogUpLoadNew(show_user_name: boolean, ...args: unknown[]): void {
    const name = show_user_name ? `角色名：${PublicClass.MainRoleInfo?.GetInstance().GetMainRoleName() ?? ''}  ` : ''
    SendErrorReport(`LogUpLoadNew${name}${toText(args)}`.slice(0, REPORT_LENGTH).replace(HALF_LETTER, ''))
  }

  /** As `LogUpLoadNew`, but only on channels that upload logs. */
  static LogUpLoad(show_user_name: boolean, ...args: unknown[]): void {
    if (Global.CanUploadLog) LogUtil.LogUpLoadNew(show_user_name, args)
  }

  static GetInstance(): ReturnType<typeof logStore> {
    if (!LogUtil.store) {
      LogUtil.store = logStore('game')
      LogUtil.init_time = Date.now()
    }
    return LogUtil.store
  }

  private static IsNative(): boolean {
    return PlatformSDK.onNativeEngine || PlatformSDK.onWKWebView
  }

  private static WriteNative(level: string, tag: string, message: Message): void {
    PublicClass.PlatformAdapter?.recordNativeLog(level, tag, nativeText(message))
  }

  /** The host's log manager knows no errors: they go to its warnings. */
  private static WriteMiniGame(level: Level, tag: string, message: Message): void {
    if (LogUtil.development) console[level](tag, ...message)
    PlatformSDK.hostLog?.[level === 'info' ? 'info' : 'warn'](tag, ...message)
  }

  private static Store(level: Level, tag: string, message: Message): void {
    LogUtil.GetInstance().add(level, tag, storeData(message))
  }

  private static Upload(address: string, records: unknown[]): void {
    const { PlatformAdapter, LoginHelper } = PublicClass
    const login = LoginHelper?.GetInstance()
    const user = Global.LoginHelp.plat_user_name ?? login?.GetAccountName() ?? ''
    const form = new FormData()
    const fields: Record<string, string> = {
      appName: PlatformConfig.GameName,
      appVersion: PlatformAdapter.GetVersionName(),
      client_uid: PlatformAdapter.getDeviceId(),
      deviceInfo: PlatformAdapter.getDeviceModel(),
      ditch_name: PlatformConfig.DitchName,
      fileType: 'log',
      game: 'lumaplay',
      netType: PlatformAdapter.GetNetWorkType(),
      problemMsg: 'log upload',
      platUserName: `${LoginHelper?.GetLoginDitchName() ?? PlatformConfig.LoginDitchName}_${user}`,
    }
    for (const [name, value] of Object.entries(fields)) form.append(name, value)
    form.append('log', new File([JSON.stringify(records, null, '\t')], 'game-core.log'))
    const done = (result: string) => {
      const sent = result === 'ok'
      console.log(`Sending logs ${sent ? 'completed. Be about to clean logs' : 'failed. Still need to clean logs'}`)
      LogUtil.GetInstance().removeBefore(sent ? LogUtil.init_time : Date.now() - KEPT_AFTER_FAILURE)
    }
    request(address, { method: 'POST', body: form, timeout: UPLOAD_TIMEOUT, done })
  }
}
