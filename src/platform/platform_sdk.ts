import { DetectHost } from './host'
import { type HostLog, hostPage } from './host_page'

type Answer = (text: string) => void
/** Nothing, one text, or several named ones. */
type Sent = string | Record<string, string>

/** What each operation is called in the shells. A shell without a name for it gets no call. */
const OPERATIONS = {
  OpenLogin: { ios: 'OpenLogin:', android: 'OpenLogin', x5: 'login', wk: 'login' },
  Logout: { ios: 'Logout:', android: 'Logout', x5: 'logout', wk: 'logout' },
  Pay: { ios: 'Pay:', android: 'Pay', x5: 'opencz', wk: 'opencz' },
  Statistics: { ios: 'Statistics:', android: 'Statistics', x5: 'sendStatistic', wk: 'sendStatistic' },
  RecordNativeLog: {
    ios: 'RecordNativeLog:Tag:Message:',
    android: 'RecordNativeLog',
    x5: 'RecordNativeLog',
    wk: 'RecordNativeLog',
  },
  UploadNativeLog: {
    ios: 'UploadNativeLog:Username:URL:',
    android: 'UploadNativeLog',
    x5: 'UploadNativeLog',
    wk: 'UploadNativeLog',
  },
  QuitGame: { android: 'QuitGame', x5: 'QuitGame' },
  GetNativeVirtualSize: { ios: 'GetNativeVirtualSize', android: 'GetNativeVirtualSize', x5: 'GetNativeVirtualSize' },
  PushNotification: {
    ios: 'PushNotification:',
    android: 'pushNotification',
    x5: 'pushNotification',
    wk: 'PushNotification',
  },
  CancelNotification: {
    ios: 'CancelAllNotification',
    android: 'cancelAllNotification',
    x5: 'cancelAllNotification',
    wk: 'CancelAllNotification',
  },
  CallPlatform: { ios: 'CallPlatformFunc:', android: 'CallPlatformFunc', x5: 'callPlatformFunc', wk: 'callPlatform' },
  ClearCache: { x5: 'ClearWebViewCache' },
} satisfies Record<string, Partial<Record<'ios' | 'android' | 'x5' | 'wk', string>>>

const MEMORY_RELEASE_GAP = 10_000

/** Hands one operation to the shell that the game runs in; elsewhere nothing happens. */
function callHost(operation: keyof typeof OPERATIONS, sent?: Sent, answer?: Answer): unknown {
  const names: { ios?: string; android?: string; x5?: string; wk?: string } = OPERATIONS[operation]
  const texts = sent === undefined ? [] : typeof sent === 'string' ? [sent] : Object.values(sent)
  const { bridge, onNativeEngineiOS, onX5, onWKWebView } = PlatformSDK
  if (bridge) {
    const method = onNativeEngineiOS ? names.ios : names.android
    if (!method) return
    return answer ? bridge.callWithAnswer(answer, method, texts[0] ?? '') : bridge.call(method, ...texts)
  }
  if (onX5) return names.x5 && hostPage.common_sdk?.[names.x5]?.(...texts)
  if (!onWKWebView || !names.wk) return
  const message = sent === undefined || typeof sent === 'string' ? (sent ?? {}) : JSON.stringify(sent)
  hostPage.webkit?.messageHandlers?.[names.wk]?.postMessage(message)
}

const noAnswer = () => {}
const host = DetectHost(hostPage, globalThis.navigator?.userAgent ?? '')

/**
 * Where the game runs, and the calls that every host takes in its own way. The start-up may set `onWKWebView` later
 * than the rest: code that means any native shell asks for `onNative` or `onWKWebView`.
 */
export const PlatformSDK = {
  ...host,
  /** Number of the next device notice. */
  idx: 0,
  timetick: 0,

  /** The log manager of a mini-game host. */
  get hostLog(): HostLog | undefined {
    return hostPage.LogManager
  },

  OpenLogin(callback: Answer = noAnswer): void {
    callHost('OpenLogin', undefined, callback)
  },

  /** The host reports the end of its logout through the page's `onSDKLogout`. */
  Logout(callback: Answer = noAnswer): void {
    hostPage.LoginInfo = {}
    callHost('Logout', undefined, callback)
  },

  /** The purchase reaches the player through the game server, whatever the host answers. */
  Pay(
    money: number,
    amount: number,
    exchange: number,
    productId: string | number,
    productName: string,
    productDesc: string,
    extension: string,
    roleId: string,
    roleName: string,
    serverId: string,
    serverName: string,
    roleLevel: string,
    callback: Answer = noAnswer,
  ): void {
    const role = { roleId, roleName, serverId, serverName, roleLevel }
    const payment = { money, amount, exchange, productId, productName, productDesc, extension, ...role }
    if (PlatformSDK.onWxMiniGame) payOnWx(payment)
    else callHost('Pay', JSON.stringify(payment), callback)
  },

  Statistics(
    ac: string,
    roleId: string,
    roleName: string,
    serverId: string,
    serverName: string,
    roleCTime: string,
    roleLevel: string,
    vipLevel: string,
  ): void {
    const event = { ac, roleId, roleName, serverId, serverName, roleCTime, roleLevel, vipLevel }
    callHost('Statistics', JSON.stringify(event))
  },

  RecordNativeLog(level: string, tag: string, message: string): void {
    callHost('RecordNativeLog', { level, tag, message })
  },

  UploadNativeLog(ditch_name: string, plat_user_name: string, url: string): void {
    callHost('UploadNativeLog', { ditch_name, plat_user_name, url })
  },

  QuitGame(): void {
    if (PlatformSDK.onMiniGame) hostPage.wx?.exitMiniProgram?.()
    else callHost('QuitGame')
  },

  /** Virtual memory of the app as the shell reports it, 0 where there is no shell. */
  GetNativeVirtualSize(): number {
    return Number(callHost('GetNativeVirtualSize') ?? 0)
  },

  /** A device notice that shows after so many seconds. */
  PushNotification(title: string, content: string, secondsDelayed: number): void {
    callHost('PushNotification', JSON.stringify({ idx: PlatformSDK.idx, title, content, secondsDelayed }))
    PlatformSDK.idx++
  },

  CancelNotification(): void {
    callHost('CancelNotification')
  },

  /** Sends a request of the script bridge; gives the shell's answer when it has one at once, else an empty text. */
  CallPlatform(json: string): string {
    // The iOS shell may leave its answer there during the call.
    hostPage.CallPlatformResult_ = undefined
    const result = callHost('CallPlatform', json)
    return String(hostPage.CallPlatformResult_ ?? result ?? '')
  },

  OpenURL(url: string): void {
    if (PlatformSDK.onNativeEngine) hostPage.NativeRuntime!.openLink(url)
    else if (PlatformSDK.onWebView) window.open(url)
  },

  ClearCache(): void {
    callHost('ClearCache')
  },

  MiniGameTriggerGC(): void {
    const now = Date.now()
    if (now - PlatformSDK.timetick < MEMORY_RELEASE_GAP) return
    PlatformSDK.timetick = now
    if (PlatformSDK.onWxMiniGame) hostPage.wx?.triggerGC?.()
  },

  /** The contacts of the customer service. */
  MiniGameGetConnectQQ(cb?: (contacts: unknown) => void): void {
    if (!cb || !PlatformSDK.onMiniGame) return
    const answered = (answer?: { code?: number; data?: { qq_list?: unknown } }) => {
      if (answer?.code === 0 && answer.data) cb(answer.data.qq_list)
    }
    hostPage.VarnelCommon?.mervoCustomerService?.({ ts_module: 'api/get_connect_qq' }, answered)
  },
}

function payOnWx(payment: Record<string, string | number>): void {
  const order = {
    server_name: payment.serverName,
    server_id: payment.serverId,
    user_id: hostPage.LoginInfo?.data?.uid,
    role_name: payment.roleName,
    role_id: payment.roleId,
    role_level: payment.roleLevel,
    vip_level: '',
    money_name: payment.productName,
    exchange: payment.exchange,
    price: payment.money,
    extra: payment.extension,
    timestamp: Date.now() / 1000,
    product_id: payment.productId,
    product_name: payment.productName,
    product_desc: payment.productDesc,
  }
  console.log('Pay', order)
  hostPage.VarnelCommon?.mervoPay?.(order, (answer: unknown) => console.log('Pay answered', answer))
}

hostPage.PlatformSDK = PlatformSDK

/** Whoever helps a player asks for these lines. */
function tellHost(): void {
  const { bridge, onMobile, ...flags } = host
  console.log(navigator.userAgent)
  for (const [flag, on] of Object.entries(flags)) console.log(flag, on ? 'True' : 'False')
}
if (globalThis.document) tellHost()
