import type { GameStateMachine, GameStateSink } from './GameStateMachine'

/** No state: the current state of an empty sink. Ids start at 1. */
export const NULL_STATE_ID = 0xffff

export enum StateComposeType {
  SCT_NORMAL = 0,
  /** Runs only inside its compose parent. */
  SCT_SUB = 1,
  /** Runs one of its sub states inside itself. */
  SCT_COMPOSE = 2,
}

type Enter = (state_name: string) => void
type Excute = (state_name: string, elapse_time: number) => void

export class StateMachineState {
  can_re_enter = false
  is_state_lock = false
  cur_run_sub = NULL_STATE_ID
  previous_sub = NULL_STATE_ID
  readonly sub_state_id_list = new Set<number>()
  private readonly out_states = new Set<string | number>()
  private callback_caller: object | null = null
  private enter_func: Enter | null = null
  private excute_func: Excute | null = null
  private exit_func: Enter | null = null

  constructor(
    private readonly parent_machine: GameStateMachine,
    readonly state_id: number,
    readonly state_name: string,
    readonly sink: GameStateSink,
    readonly compose_type: StateComposeType,
    readonly parent_state_id = NULL_STATE_ID,
  ) {}

  SetCallbackAsMultiFuctions(caller: object, enter: Enter, excute: Excute, exit: Enter): void {
    this.callback_caller = caller
    this.enter_func = enter
    this.excute_func = excute
    this.exit_func = exit
  }

  ClearCallbackInfo(): void {
    this.enter_func = this.excute_func = this.exit_func = null
  }

  SetStateCanReEnter(value: boolean): void {
    this.can_re_enter = value
  }

  /** Names and ids of the states that may follow this one in a guarded change. */
  AddOutState(state: string | number): void {
    this.out_states.add(state)
  }

  /** The sub state that runs, or would run, inside this compose state. */
  get running_sub(): StateMachineState | null {
    return this.parent_machine.FindState(this.cur_run_sub)
  }

  Enter(): void {
    this.enter_func?.call(this.callback_caller, this.state_name)
    this.running_sub?.Enter()
  }

  Excute(elapse_time: number): void {
    this.excute_func?.call(this.callback_caller, this.state_name, elapse_time)
    this.running_sub?.Excute(elapse_time)
  }

  Exit(): void {
    this.running_sub?.Exit()
    this.exit_func?.call(this.callback_caller, this.state_name)
  }

  IsStateReEnter(): boolean {
    if (this.compose_type !== StateComposeType.SCT_COMPOSE) return this.can_re_enter
    return this.running_sub?.IsStateReEnter() ?? true
  }

  IsStateLock(): boolean {
    if (this.compose_type !== StateComposeType.SCT_COMPOSE) return this.is_state_lock
    return this.running_sub?.IsStateLock() ?? false
  }

  /** Whether this state may follow the state with that id; any state may follow none. */
  CanChangeFromState(old_id: number): boolean {
    const old = this.parent_machine.FindState(old_id)
    if (!old) return true
    return old.sink === this.sink && (old.out_states.has(this.state_id) || old.out_states.has(this.state_name))
  }
}
