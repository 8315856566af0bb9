/*
 * Drives a fresh machine per test, with the lanes 'main' and 'service', and compares the order of
 * callbacks with a log of short marks. The marks are + for enter, . for update and - for exit, and
 * a star means that the machine counted the state as running at that moment.
 */
import { beforeEach, expect, test } from 'vitest'
import { GameStateMachine } from './GameStateMachine'
import type { StateMachineState } from './StateMachineState'

let machine: GameStateMachine
let log: string[]

/**
 * A first enter has no star and an exit has one, because a state joins the running list after its
 * enter callback and leaves it after its exit callback.
 */
const listen = (state: StateMachineState | null): StateMachineState => {
  const note = (what: string) => (name: string) => void log.push(`${what} ${name}${machine.IsInState(name) ? '*' : ''}`)
  state!.SetCallbackAsMultiFuctions(machine, note('+'), note('.'), note('-'))
  return state!
}

beforeEach(() => {
  machine = new GameStateMachine()
  log = []
  machine.CreateSink('main')
  machine.CreateSink('service')
  for (const name of ['login', 'play']) listen(machine.CreateNormalState(name, 'main'))
  listen(machine.CreateNormalState('serve', 'service'))
})

// Re-entry never takes the name off the running list, so '+ play*' has a star where the first '+
// play' has none.
test('a forced change exits the old state, enters the new one and re-enters only where allowed', () => {
  machine.ChangeStateForce('login')
  expect(machine.ChangeStateForce('login')).toBe(false)
  machine.ChangeStateForce('play')
  machine.FindState('play')!.SetStateCanReEnter(true)
  expect(machine.ChangeStateForce('play')).toBe(true)
  expect(log).toEqual(['+ login', '- login*', '+ play', '- play*', '+ play*'])
  expect(machine.ChangeStateForce('nowhere')).toBe(false)
})

test('a state changed in an update gets its first update in the next one; other sinks go on', () => {
  const login = machine.FindState('login')!
  // Replaces the logging callbacks, so login leaves no marks of its own.
  login.SetCallbackAsMultiFuctions(
    machine,
    () => {},
    () => void machine.ChangeStateForce('play'),
    () => {},
  )
  machine.ChangeStateForce('login')
  machine.ChangeStateForce('serve')
  // 'main' has the lower id and goes first: login changes to play there, and the loop moves on to
  // 'service' without coming back.
  machine.Update(0.1)
  machine.Update(0.1)
  expect(log).toEqual(['+ serve', '+ play', '. serve*', '. play*', '. serve*'])
  machine.SinkToNullState('service')
  expect(machine.IsInState('serve')).toBe(false)
})

test('a guarded change asks the present state for its followers and its lock', () => {
  const login = machine.FindState('login')!
  // The lane is still empty, so no state's lock or followers stand in the way.
  expect(machine.ChangeState('login')).toBe(true)
  expect(machine.ChangeState('play')).toBe(false)
  login.AddOutState('play')
  login.is_state_lock = true
  expect(machine.ChangeState('play')).toBe(false)
  // The flag skips only the lock; play must still be among login's followers.
  expect(machine.ChangeState('play', true)).toBe(true)
})

test('sub states run inside their parent, each exit once for each enter', () => {
  listen(machine.CreateComposeState('fight', 'main'))
  for (const name of ['round', 'result']) listen(machine.CreateSubState(name, 'main', 'fight'))
  // A sub state must share its parent's sink, and fight lives in 'main'.
  expect(machine.CreateSubState('lost', 'service', 'fight')).toBeNull()
  machine.ChangeStateForce('round')
  machine.ChangeStateForce('result')
  // Leaving fight exits its running sub state first, then fight itself.
  machine.ChangeStateForce('login')
  expect(log).toEqual(['+ fight', '+ round', '- round*', '+ result', '- result*', '- fight*', '+ login'])
  expect(['fight', 'round', 'result'].some(name => machine.IsInState(name))).toBe(false)
})

// The setup already took two sinks and three states, so the counts start at 3 and 4.
test('ids run out at 16 sinks and 64 states', () => {
  for (let i = 3; i <= 16; i++) expect(machine.CreateSink(`sink${i}`)).toBe(true)
  expect(machine.CreateSink('one too many')).toBe(false)
  for (let i = 4; i <= 64; i++) expect(machine.CreateNormalState(`state${i}`, 'main')).not.toBeNull()
  expect(machine.CreateNormalState('one too many', 'main')).toBeNull()
})
