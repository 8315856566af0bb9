/*
 * Takes the session from the game server's connection into play and keeps it going from there.
 * GLSGsConnect sends two logins one after the other, led by the flags in UserInfo, and restarts
 * the player's wait at each step forward. GLSGamePlaying does what is due when play begins, part
 * of it only the first time. GLSInGame runs in a lane of its own in GameLoop, beside the other
 * two, and owns the repeated requests until it quits.
 */
import { EventSystem } from '../../core/EventSystem'
import { ObjectPoolManager } from '../../core/ObjectPool'
import { GameloopStateBase } from '../../core/states/GameloopStateBase'
import { Lan } from '../../core/text/Language'
import { BaseEventType } from '../../declarations/events'
import { PublicClass } from '../../declarations/PublicClass'
import { clock, stage } from '../../engine'
import { GameNet } from '../../net/GameNet'
import { PlatformConfig } from '../../platform/platform_config'
import { PlatformSDK } from '../../platform/platform_sdk'
import { UserInfo } from '../../role/UserInfo'
import { Toast } from '../../ui/Toast'
import { AnswerWatch } from './AnswerWatch'
import { ProtocalLogin } from './ProtocalLogin'

const CONNECT_TIMEOUT = 15_000
/**
 * Milliseconds, like the other periods here; BACKSTAGE_TIME counts seconds.
 */
const ALIVE_PERIOD = 8000
const CLOCK_PERIOD = 60_000
const DEBUG_CLOCK_PERIOD = 5000
/** Seconds after the return to the page. */
const BACKSTAGE_TIME = 10
const WORD_CONNECTED_AGAIN = 30705

/** From the login server to the game server. */
export class GLSGsConnect extends GameloopStateBase {
  protected override name = 's_gs_connect'
  /**
   * StateUpdate runs again and again while the answer is on its way; this flag and the next keep
   * each request to one per entry.
   */
  private is_connecting_global = false
  private is_connecting_gameworld = false
  /** The connection and each answer give the next one the whole time again. */
  private steps_done = 0
  private readonly watch = new AnswerWatch()

  override StateEnter(state_name: string): void {
    super.StateEnter(state_name)
    // GameLoop keeps one object per state and lets it be entered again, so whatever the last
    // attempt left must go.
    this.is_connecting_global = this.is_connecting_gameworld = false
    this.steps_done = 0
    this.watch.Start()
    const net = GameNet.GetInstance()
    // On this path the method itself opens no connection and leaves the login server's alone.
    if (UserInfo.is_new_gateway) {
      net.SetGameServerInfoNew()
      net.OnGameNewConnected()
      return
    }
    const { host_name = '', host_port = 0 } = UserInfo.game_server
    net.SetGameServerInfo(host_name, host_port)
    net.AsyncConnectGameServer(CONNECT_TIMEOUT)
    net.DisconnectLoginServer()
  }

  /** The enter-scene message leads on from here. */
  override StateUpdate(_state_name: string, elapse_time: number): void {
    const is_connected = GameNet.GetInstance().IsGameServerConnect()
    // Counts 0 to 3: connected with the global login done makes 2.
    const steps_done = [is_connected, UserInfo.is_login_globalserver, UserInfo.is_login_gameserver].filter(
      Boolean,
    ).length
    // Only a new highest count restarts the wait. If the connection drops from 2 to 1 and comes
    // back to 2, the time runs on.
    if (steps_done > this.steps_done) {
      this.steps_done = steps_done
      this.watch.Start()
    }
    // Passing true leaves the time limit as the only reason to tell the player; a connection that
    // is not up yet is no loss here.
    this.watch.Update(elapse_time, true)
    if (!is_connected) return
    const login = ProtocalLogin.GetInstance()
    if (!this.is_connecting_global && !UserInfo.is_login_globalserver) {
      this.is_connecting_global = true
      login.LoginGlobalServerRequest()
    }
    // The game server's login waits for the global one to be done, which may take many updates.
    if (UserInfo.is_login_globalserver && !UserInfo.is_login_gameserver && !this.is_connecting_gameworld) {
      this.is_connecting_gameworld = true
      login.LoginGameServerRequest(true)
    }
  }
}

export class GLSGamePlaying extends GameloopStateBase {
  protected override name = 's_game_playing'
  /**
   * Survives leaving the state, so a reconnection does not report a first entry again; GameLoop
   * clears it through Reset on a restart.
   */
  private is_trigger_first_enter = false

  Reset(): void {
    this.is_trigger_first_enter = false
  }

  override StateEnter(state_name: string): void {
    super.StateEnter(state_name)
    const offline = PublicClass.OfflineCtrl.GetInstance()
    // Must be read before the flag is cleared below, or the player would never see that the
    // connection is back.
    if (offline.IsReStartFlag()) {
      Toast(Lan(WORD_CONNECTED_AGAIN))
    }
    offline.SetReStartFlag(false)
    offline.CloseLoadView()
    offline.SetInGame(true)
    const login = PublicClass.LoginHelper.GetInstance()
    // Set before the kept message goes out: the ticket's callback in LoginHelper asks for the
    // mails only when this is true.
    login.is_finish_login = true
    if (!this.is_trigger_first_enter) {
      this.is_trigger_first_enter = true
      EventSystem.GetInstance().FireNextFrame(BaseEventType.FIRST_ENTER_GAME)
      const report = PublicClass.WebLogCtrl.GetInstance()
      report.DeviceEnterGame()
      report.RoleEnterGameLog()
    }
    // Sending clears the mark, so a later entry does not send the same message again.
    if (login.IsGetToken()) login.SendKeptLoginMessage()
    ObjectPoolManager.GetInstance().Log()
  }
}

/** Keeps the game connection alive and the clock in step, from the first game login to the end of the run. */
export class GLSInGame extends GameloopStateBase {
  protected override name = 's_ingame'
  /** Device seconds of the last return to the page; -1: none to think of. */
  private time = -1
  /**
   * Filled only on mini-game hosts; elsewhere the engine's clock holds the loops.
   */
  private timers: ReturnType<typeof setInterval>[] = []

  SetTime(): void {
    this.time = Date.now() / 1000
  }

  override StateEnter(state_name: string): void {
    super.StateEnter(state_name)
    this.Repeat(ALIVE_PERIOD, this.check_alive_func)
    this.Repeat(PlatformConfig.DebugMode === 1 ? DEBUG_CLOCK_PERIOD : CLOCK_PERIOD, this.ajust_time_func)
    ProtocalLogin.GetInstance().LoginGameRequestAllUserInfo()
    PublicClass.ProtocalChat.GetInstance().LoginChatServer()
  }

  override StateUpdate(): void {
    // After a return at second 100 nothing happens up to and including 110; the first update past
    // it goes on.
    if (this.time === -1 || Date.now() / 1000 - this.time <= BACKSTAGE_TIME) return
    // With the page hidden again the flag stays as it is. The time is forgotten either way, until
    // the next SetTime.
    if (stage.pageVisible) PublicClass.OfflineCtrl.GetInstance().SetBackstageFlag(false)
    this.time = -1
  }

  override StateQuit(state_name: string): void {
    super.StateQuit(state_name)
    // Repeat may have used either kind of timer, so both are cleared; one left over would go on
    // sending requests after the state has ended.
    clock.clearAll(this)
    for (const timer of this.timers) clearInterval(timer)
    this.timers = []
  }

  /** Mini-game hosts count on a heartbeat that no pause of the game's clock stops. */
  private Repeat(period: number, run: () => void): void {
    if (PlatformSDK.onMiniGame) this.timers.push(setInterval(run, period))
    else clock.loop(period, this, run)
  }

  /**
   * Arrow functions in fields, so that setInterval can call them without an object.
   */
  private readonly check_alive_func = () => ProtocalLogin.GetInstance().CheckAliveRequest()
  private readonly ajust_time_func = () => ProtocalLogin.GetInstance().AjustTimeRequest()
}
