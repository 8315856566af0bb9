import { NULL_STATE_ID, StateComposeType, StateMachineState } from './StateMachineState'

const MAX_STATE_SINK_NUM = 16
const MAX_STATE_NUM = 64

/** A lane of states, of which at most one is current. */
export class GameStateSink {
  cur_state_id = NULL_STATE_ID
  previous_state_id = NULL_STATE_ID

  constructor(
    readonly id: number,
    readonly sink_name: string,
  ) {}
}

type Key = string | number

/**
 * States in lanes, called sinks. Every operation takes a name or an id; ids count up from 1 in order of creation. The
 * session, its only user so far, does with forced changes; sub states, locks and lists of followers are for features.
 */
export class GameStateMachine {
  private readonly sinks = new Map<Key, GameStateSink>()
  private readonly states = new Map<Key, StateMachineState>()
  private sink_count = 0
  private state_count = 0
  /** States that run now. A state joins after its enter callback and leaves after its exit callback. */
  private readonly cur_state_name_list = new Set<string>()

  /** Empties the machine without running any callback. */
  ResetConfig(): void {
    for (const table of [this.sinks, this.states, this.cur_state_name_list]) table.clear()
    this.sink_count = this.state_count = 0
  }

  CreateSink(sink_name: string): boolean {
    if (this.sink_count >= MAX_STATE_SINK_NUM) return false
    const sink = new GameStateSink(++this.sink_count, sink_name)
    this.sinks.set(sink.id, sink).set(sink_name, sink)
    return true
  }

  CreateNormalState(state_name: string, sink: Key): StateMachineState | null {
    return this.CreateState(state_name, this.FindSink(sink), StateComposeType.SCT_NORMAL)
  }

  CreateComposeState(state_name: string, sink: Key): StateMachineState | null {
    return this.CreateState(state_name, this.FindSink(sink), StateComposeType.SCT_COMPOSE)
  }

  CreateSubState(state_name: string, sink: Key, parent: Key): StateMachineState | null {
    const owner = this.FindState(parent)
    const lane = this.FindSink(sink)
    if (!owner || owner.compose_type !== StateComposeType.SCT_COMPOSE || owner.sink !== lane) return null
    const state = this.CreateState(state_name, lane, StateComposeType.SCT_SUB, owner.state_id)
    if (state) owner.sub_state_id_list.add(state.state_id)
    return state
  }

  FindSink(sink: Key): GameStateSink | null {
    return this.sinks.get(sink) ?? null
  }

  FindState(state: Key): StateMachineState | null {
    return this.states.get(state) ?? null
  }

  IsInState(state_name: string): boolean {
    return this.cur_state_name_list.has(state_name)
  }

  /** Changes whatever the present state says; a state that already runs is entered again if it may be. */
  ChangeStateForce(key: Key): boolean {
    const state = this.FindState(key)
    return !!state && this.Change(state, false)
  }

  /** As ChangeStateForce, but the present state's lock and its list of followers count. */
  ChangeState(key: Key, ignore_state_lock = false): boolean {
    const state = this.FindState(key)
    if (!state) return false
    const current = this.FindState(state.sink.cur_state_id)
    if (!ignore_state_lock && current?.IsStateLock() && !this.IsInState(state.state_name)) return false
    return this.Change(state, true)
  }

  SinkToNullState(key: Key): void {
    const sink = this.FindSink(key)
    if (!sink) return
    sink.previous_state_id = sink.cur_state_id
    this.Leave(this.FindState(sink.cur_state_id))
    sink.cur_state_id = NULL_STATE_ID
  }

  /** Takes the state out of its sink or parent and forgets it; its id stays taken. */
  DestroyState(key: Key): void {
    const state = this.FindState(key)
    if (!state) return
    const parent = this.FindState(state.parent_state_id)
    if (this.IsInState(state.state_name)) {
      this.Leave(state)
      if (parent) parent.cur_run_sub = parent.previous_sub = NULL_STATE_ID
      else state.sink.cur_state_id = state.sink.previous_state_id = NULL_STATE_ID
    }
    parent?.sub_state_id_list.delete(state.state_id)
    for (const sub of [...state.sub_state_id_list]) this.DestroyState(sub)
    this.states.delete(state.state_id)
    if (this.states.get(state.state_name) === state) this.states.delete(state.state_name)
  }

  Update(elapse_time: number): void {
    for (let id = 1; id <= this.sink_count; id++) this.FindState(this.FindSink(id)!.cur_state_id)?.Excute(elapse_time)
  }

  private CreateState(state_name: string, sink: GameStateSink | null, type: StateComposeType, parent?: number) {
    if (!sink || this.state_count >= MAX_STATE_NUM) return null
    const state = new StateMachineState(this, ++this.state_count, state_name, sink, type, parent)
    this.states.set(state.state_id, state).set(state_name, state)
    return state
  }

  private Change(state: StateMachineState, guarded: boolean): boolean {
    if (this.IsInState(state.state_name)) {
      if (!state.IsStateReEnter()) return false
      state.Exit()
      state.Enter()
      return true
    }
    const parent = this.FindState(state.parent_state_id)
    if (parent && this.IsInState(parent.state_name)) return this.ChangeSub(parent, state, guarded)

    const { sink } = state
    const target = parent ?? state
    if (guarded && !target.CanChangeFromState(sink.cur_state_id)) return false
    this.Leave(this.FindState(sink.cur_state_id))
    if (parent) this.SetSub(parent, state)
    const moveOn = () => {
      sink.previous_state_id = sink.cur_state_id
      sink.cur_state_id = target.state_id
    }
    if (!guarded) moveOn()
    this.Run(target)
    if (guarded) moveOn()
    return true
  }

  private ChangeSub(parent: StateMachineState, state: StateMachineState, guarded: boolean): boolean {
    if (guarded && !state.CanChangeFromState(parent.cur_run_sub)) return false
    this.Leave(parent.running_sub)
    this.SetSub(parent, state)
    this.Run(state)
    return true
  }

  private SetSub(parent: StateMachineState, state: StateMachineState): void {
    parent.previous_sub = parent.cur_run_sub
    parent.cur_run_sub = state.state_id
  }

  private Run(state: StateMachineState): void {
    state.Enter()
    this.cur_state_name_list.add(state.state_name)
    if (state.running_sub) this.cur_state_name_list.add(state.running_sub.state_name)
  }

  private Leave(state: StateMachineState | null): void {
    if (!state) return
    const sub = state.running_sub
    state.Exit()
    this.cur_state_name_list.delete(state.state_name)
    if (sub) this.cur_state_name_list.delete(sub.state_name)
  }
}
