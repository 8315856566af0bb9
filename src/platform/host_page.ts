/** The account as the host knows it; in a browser only what the page's address says. */
export interface LoginInfo {
  app_id?: string | number
  loginmode?: string
  user_id?: string
  uid?: string
  comsdk_time?: string | number
  comsdk_token?: string
  avatarUrl?: string
  LoginComplete?: boolean
  IsDebug?: boolean
  data?: { uid?: string }
}

type HostFn = (...args: any[]) => any
type HostObject = Record<string, HostFn | undefined>

/** The shell's class behind the native runtime. */
export interface NativeBridge {
  call(method: string, ...args: string[]): unknown
  callWithAnswer(answer: (text: string) => void, method: string, ...args: string[]): void
}

export interface NativeRuntime {
  os: string
  createBridge(class_name: string): NativeBridge
  openLink(url: string): void
}

export interface HostLog {
  info(tag: string, ...message: unknown[]): void
  warn(tag: string, ...message: unknown[]): void
}

/**
 * What a host may put on the page before the game starts or in answer to a request. A plain browser has none of it;
 * later answers stand under the name of their request.
 */
export interface HostPage {
  /** Lies over the defaults of `PlatformConfig`. */
  DeploymentSettings?: object
  LoginInfo?: LoginInfo
  SdkLoginData?: { showPay?: number | string }
  DeviceLevel?: number
  DeviceModel?: string
  platform?: string
  LogManager?: HostLog
  /** Counts that developers see beside the frame rate, by name. */
  _CUSTOMDATA?: Record<string, number>

  NativeRuntime?: NativeRuntime
  common_sdk?: HostObject
  OnWK?: boolean
  webkit?: { messageHandlers?: Record<string, { postMessage(message: unknown): void } | undefined> }

  wx?: HostObject
  qq?: HostObject
  accountInfo?: { miniProgram?: { version?: string } }
  qq_version?: string
  UICapsuleHeight?: number
  GetUICapsuleHeight?: HostFn
  restartMiniProgram?: HostFn
  OpenGroupProfile?: HostFn
  CopyText?: HostFn
  /** What the player picked, in the library or with the camera. */
  OpenPhotoLibrary?: { isSucceed?: boolean; tmp_file_name?: string }
  /** The query with which a mini-game was started. */
  WXQuery?: Partial<Record<string, string>>
  VarnelSdk?: HostObject
  VarnelCommon?: HostObject
  ADMgr?: HostObject
  SubscribeMgr?: HostObject
  subscriptionsSetting?: { mainSwitch?: boolean; itemSettings?: Record<string, string> }
  mervoH5JsSdk?: HostObject

  [answer: string]: unknown
}

export const hostPage = globalThis as unknown as HostPage
