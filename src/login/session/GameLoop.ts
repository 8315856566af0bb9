import { LogUtil } from '../../core/logs/LogUtil'
import type { GameloopStateBase } from '../../core/states/GameloopStateBase'
import { GameStateMachine } from '../../core/states/GameStateMachine'
import { GLSGamePlaying, GLSGsConnect, GLSInGame } from './GameStates'
import { GLSInitMain, GLSLogin, GLSResourceUpdate, GLSRestart } from './LoginStates'
import { GLSRoleGet, GLSRoleLogin, GLSRoleManager, GLSRoleOperate } from './RoleStates'

const TAG = '[Key GameLoop]'
const MAIN = 'main'
const IN_GAME_SERVICE = 'in_game_service'

/**
 * The session: the road from loading to play, and beside it the service that keeps a game connection alive. Any state
 * may follow any other; the change runs within the call.
 */
export class GameLoop {
  private static _Instance: GameLoop | null = null
  private readonly machine = new GameStateMachine()
  private readonly playing = new GLSGamePlaying()
  private readonly in_game = new GLSInGame()

  static GetInstance(): GameLoop {
    GameLoop._Instance ??= new GameLoop()
    return GameLoop._Instance
  }

  private constructor() {
    this.AddLane(
      MAIN,
      ...[new GLSResourceUpdate(), new GLSInitMain(), new GLSLogin()],
      ...[new GLSRoleOperate(), new GLSRoleGet(), new GLSRoleManager(), new GLSRoleLogin()],
      ...[new GLSGsConnect(), this.playing, new GLSRestart()],
    )
    this.AddLane(IN_GAME_SERVICE, this.in_game)
  }

  Start(): void {
    LogUtil.Info(TAG, 'Start')
    this.ToResourceUpdate()
  }

  Update(elapse_time: number): void {
    this.machine.Update(elapse_time)
  }

  ToResourceUpdate = () => this.To('s_resource_update')
  ToInitMainState = () => this.To('s_init_main')
  ToLoginState = () => this.To('s_login')
  ToRoleOperateState = () => this.To('s_role_operate')
  ToRoleGetState = () => this.To('s_role_get')
  ToRoleManagerState = () => this.To('s_role_manager')
  ToRoleLoginState = () => this.To('s_role_login')
  ToGSConnectState = () => this.To('s_gs_connect')
  ToInGameState = () => this.To('s_ingame')
  ToMainGameState = () => this.To('s_game_playing')

  /** The next play counts as a first one again. */
  ToRestartState(): void {
    this.playing.Reset()
    this.To('s_restart')
  }

  /** The player has come back to the page. */
  SetTime(): void {
    this.in_game.SetTime()
  }

  IsGamePlaying(): boolean {
    return this.machine.IsInState('s_game_playing')
  }

  /** The player stands before the choice of a server. */
  IsInLoginOrSelect(): boolean {
    return this.machine.IsInState('s_login')
  }

  private To(state_name: string): void {
    LogUtil.Info(TAG, 'To', state_name)
    this.machine.ChangeStateForce(state_name)
  }

  private AddLane(lane: string, ...states: GameloopStateBase[]): void {
    this.machine.CreateSink(lane)
    for (const state of states) {
      const entry = this.machine.CreateNormalState(state.GetName(), lane)!
      entry.SetCallbackAsMultiFuctions(state, state.StateEnter, state.StateUpdate, state.StateQuit)
      entry.SetStateCanReEnter(true)
    }
  }
}
