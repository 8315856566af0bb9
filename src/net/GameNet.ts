import { EventSystem } from '../core/EventSystem'
import { LogUtil } from '../core/logs/LogUtil'
import { Lan } from '../core/text/Language'
import { OWN_CHANNELS } from '../declarations/channels'
import { BaseEventType } from '../declarations/events'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { PlatformConfig } from '../platform/platform_config'
import { Connection, type ConnectionOwner } from './Connection'
import { BareHost, PhpNet } from './PhpNet'
import { Protocal } from './Protocal'

const TAG = '[Key GameNet]'
const NO_CONNECTION = 0xffffffff
/** One more than this many attempts fail before the player hears of it. */
const MAX_RETRIES = 10
/** Attempts that may take the short way; later ones take the way that always works. */
const EARLY_ATTEMPTS = 2
/** The gateway knows a game server by its login server's port and this distance. */
const GAME_PORT_STEP = 14
/** Milliseconds from which a handler is worth a line in the log. */
const SLOW_HANDLER = 10

const WORD_LOST = 8
const WORD_FAILED = 9

interface MessageClass {
  GetInstance(): object
}

/** One of the two servers and the way to it. */
class ServerLink {
  host = PlatformConfig.DefaultServerInfo.server_host_name
  port: string | number = PlatformConfig.DefaultServerInfo.server_port
  connection: Connection | null = null
  time_out = 0
  retry_time = 0
  is_in_async_connect = false
  is_connected = false

  get net_id(): number {
    return this.connection?.netID ?? NO_CONNECTION
  }

  /** Silent; what is known of the connection stays until the reset. */
  Disconnect(): void {
    if (this.is_connected) this.connection?.DisConnect()
  }

  Forget(): void {
    this.connection = null
    this.is_in_async_connect = false
    this.is_connected = false
  }

  /** Ends an attempt under way too: nobody waits for it any more. */
  Reset(): void {
    this.connection?.DisConnect()
    this.Forget()
    this.time_out = 0
    this.retry_time = 0
  }
}

/** The one way to the login server and to the game server, and from their messages to the features. */
export class GameNet implements ConnectionOwner {
  private static _Instance: GameNet | null = null

  private readonly login = new ServerLink()
  private readonly game = new ServerLink()
  private readonly handlers = new Map<number, { func: (protocal: Protocal) => void; caller: object }>()
  /** The host of the gateway through which secure pages reach the servers. */
  private wss_path = PlatformConfig.DefaultServerInfo.server_host_name
  private is_game_logined = false
  private is_platform_connecting = false
  /** How many messages have come. */
  heard = 0

  static GetInstance(): GameNet {
    GameNet._Instance ??= new GameNet()
    return GameNet._Instance
  }

  private constructor() {
    Protocal.report = text => LogUtil.LogUpLoadNew(false, text)
  }

  /** Servers and handlers stay. */
  ResetData(): void {
    this.login.Reset()
    this.game.Reset()
    this.is_game_logined = false
    this.is_platform_connecting = false
    PublicClass.GLSLoginMsgSender.GetInstance().ResetData()
  }

  /** Makes the message classes, which bind their handlers here for the whole run. */
  InitProtocal(classes: readonly MessageClass[]): void {
    for (const message_class of classes) message_class.GetInstance()
  }

  ResetLoginRetryTime(): void {
    this.login.retry_time = 0
  }

  /** An empty `wss_path` keeps the gateway as it is. */
  SetLoginServerInfo(_host_name: string, host_port: string | number, host_ip: string, wss_path?: string): void {
    this.login.host = host_ip
    this.login.port = host_port
    if (wss_path) this.wss_path = BareHost(wss_path)
  }

  /** The game server stands on the login server's machine, whatever name it gives itself. */
  SetGameServerInfo(_host_name: string, host_port: string | number): void {
    this.game.host = this.login.host
    this.game.port = host_port
  }

  SetGameServerInfoNew(): void {
    this.game.host = this.login.host
    this.game.port = this.login.port
  }

  DisconnectLoginServer(): void {
    LogUtil.Info(TAG, 'DisconnectLoginServer')
    this.login.Disconnect()
  }

  DisconnectGameServer(): void {
    LogUtil.Info(TAG, 'DisconnectGameServer')
    this.game.Disconnect()
  }

  /** The game server has taken the role in. */
  ConnectedComplete(): void {
    this.is_game_logined = true
  }

  /** A new gateway leads on to the game server by itself: the login connection becomes the game connection. */
  OnGameNewConnected(): void {
    this.game.is_in_async_connect = false
    this.game.is_connected = true
    this.game.connection = this.login.connection
  }

  SetPlatformConnecting(flag: boolean): void {
    this.is_platform_connecting = flag
  }

  IsPlatformConnecting(): boolean {
    return this.is_platform_connecting
  }

  IsLoginServerConnect(): boolean {
    return this.login.is_connected
  }

  IsGameServerConnect(): boolean {
    return this.game.is_connected
  }

  /** An attempt is under way or has opened. */
  IsLoginInAsyncConnect(): boolean {
    return this.login.is_in_async_connect
  }

  AsyncConnectLoginServer(timeout: number): void {
    this.AsyncConnect(this.login, timeout)
  }

  AsyncConnectGameServer(timeout: number): void {
    this.AsyncConnect(this.game, timeout)
  }

  GetLoginNetId(): number {
    return this.login.net_id
  }

  GetGameNetID(): number {
    return this.game.net_id
  }

  /** Each message has one handler. In a browser, where the game is made, a second one is an error. */
  RegisterMsgOperate(id: number, register_func: (protocal: Protocal) => void, caller: object): void {
    if (this.handlers.has(id)) {
      Global.G_TARGET_PLATFORM ??= PublicClass.PlatformAdapter.GetPlatForm()
      if (Global.G_TARGET_PLATFORM === 'windows') throw new Error(`${id}协议已存在`)
    }
    this.handlers.set(id, { func: register_func, caller })
  }

  Send(protocal: Protocal, net_id: number): void {
    this.LinkOf(net_id)?.connection?.Send(protocal)
  }

  OnConnected(is_success: boolean, net_id: number): void {
    const link = this.LinkOf(net_id)
    if (!link) return
    link.is_connected = is_success
    if (is_success) return
    link.is_in_async_connect = false
    if (link.retry_time <= MAX_RETRIES) {
      this.AsyncConnect(link, link.time_out)
      return
    }
    LogUtil.Info(TAG, `AsyncConnect${link === this.login ? 'Login' : 'Game'}Server Failed`)
    PublicClass.OfflineCtrl.GetInstance().OpenView(Lan(WORD_FAILED))
  }

  OnRecvMsg(message: Protocal): void {
    this.heard++
    const id = message.GetMsgType()
    const handler = this.handlers.get(id)
    if (!handler) return
    const start = Date.now()
    handler.func.call(handler.caller, message)
    EventSystem.GetInstance().Fire(BaseEventType.MESSAGE_TAKEN, id)
    const time = Date.now() - start
    if (time > SLOW_HANDLER && Global.CanUploadLog) LogUtil.Info(TAG, `protocal_id:${id} took ${time} ms`)
  }

  OnDisconnect(net_id: number): void {
    const { login, game } = this
    const is_game = net_id === game.net_id
    if (net_id === login.net_id) login.Forget()
    if (!is_game) return
    LogUtil.Info(TAG, `GameNet OnDisconnect ${net_id}`)
    if (game.is_connected) PublicClass.OfflineCtrl.GetInstance().OpenView(this.is_game_logined ? null : Lan(WORD_LOST))
    game.Forget()
  }

  private AsyncConnect(link: ServerLink, timeout: number): void {
    link.time_out = timeout
    link.retry_time++
    if (link.is_connected || link.is_in_async_connect) return
    link.is_in_async_connect = true
    link.connection = new Connection(this.AddressOf(link), timeout, this)
  }

  private AddressOf(link: ServerLink): string {
    const early = link.retry_time <= EARLY_ATTEMPTS
    const secure = PhpNet.IsHttps()
    const direct = early && OWN_CHANNELS.includes(PlatformConfig.DitchName)
    if (direct || !(secure || (early && Global.Test_Mode === 1))) return `ws://${link.host}:${link.port}`
    const [distance, service] = link === this.game ? [GAME_PORT_STEP, 'wss_gs'] : [0, 'wss_login']
    const port = Number(this.login.port) + distance
    return `${secure ? 'wss' : 'ws'}://${this.wss_path}/${link.host}/${port}/${service}`
  }

  private LinkOf(net_id: number): ServerLink | undefined {
    return [this.login, this.game].find(link => link.connection?.netID === net_id)
  }
}
