import { afterEach, beforeEach, expect } from 'vitest'
import { ByteBuffer } from '../src/net/byte-buffer'
import { Protocal } from '../src/net/Protocal'
import { A_MONDAY } from './calendar'
import { holdTime } from './clock'
import { loadFeatures } from './features'
import { Game } from './game'
import { Line } from './line'
import type { Role } from './role'
import { refreshAttributes } from './rules/attributes'
import { countOf, type Good, give } from './rules/goods'

export const features = await loadFeatures()

/** A new world with every feature for each test. Its clock stands at ten on its first day, a Monday, until advanced. */
export let game: Game
/** What the server has logged. A handler that threw fails the test. */
export const log: string[] = []

beforeEach(() => {
  holdTime(A_MONDAY)
  log.length = 0
  game = new Game(text => log.push(text), 0)
  game.open(features)
})
afterEach(() => {
  game.close()
  expect(log.filter(text => text.includes(' failed: '))).toEqual([])
})

/** A player at the other end of a role's line. */
export class Player {
  private frames: Uint8Array[] = []
  readonly line = new Line({ send: (frame: Uint8Array) => this.frames.push(frame), terminate() {} })

  constructor(readonly role: Role) {
    Object.assign(this.line, { role, account: role.account, server: role.server })
    role.line = this.line
    role.game.enter(role)
  }

  /** Sends a request. What was heard before it is forgotten. */
  send(id: number, format = '', ...values: unknown[]): this {
    const message = new Protocal()
    message.WriteBegin(id)
    message.WriteFMT(format, values)
    const output = new ByteBuffer()
    if (!message.WriteToByte(output)) throw new Error(`The values don't fit "${format}"`)
    this.forget()
    this.role.game.answer(this.line, output.bytes)
    return this
  }

  forget(): void {
    this.frames = []
  }

  /** The ids of the messages heard, in their order. */
  get heard(): number[] {
    return this.messages().map(message => message.GetMsgType())
  }

  /** The messages heard, or those with one id, ready to be read. */
  messages(id?: number): Protocal[] {
    const all = this.frames.map(frame => {
      const message = new Protocal()
      message.SetMsgData(frame)
      return message
    })
    return all.filter(message => id === undefined || message.GetMsgType() === id)
  }

  /** The first fields of the latest message with this id. */
  last<const F extends string>(id: number, format: F) {
    return this.messages(id).at(-1)?.ReadFMT(format)
  }

  /** The error code that the request was refused with. */
  get refusal(): number | undefined {
    return this.last(700, 'i')?.[0]
  }

  /** By how much an act changes the counts of these goods. */
  gain(ids: readonly number[], act: () => unknown): number[] {
    const before = ids.map(id => countOf(this.role, id))
    act()
    return ids.map((id, place) => countOf(this.role, id) - before[place]!)
  }
}

/** Enters the game: `play('rich')`, or with a new role, `play('ann', { level: 20, goods: [[3001, 5]] })`. */
export function play(account = 'player', { level = 0, goods = [] as readonly Good[] } = {}): Player {
  const role = game.role(account) ?? game.createRole(account, account)
  if (level) role.level = level
  refreshAttributes(role)
  give(role, goods)
  return new Player(role)
}
