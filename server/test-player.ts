import { ByteBuffer } from '../src/net/byte-buffer'
import { Protocal } from '../src/net/Protocal'
import { Line } from './line'
import type { Role } from './role'
import { countOf } from './rules/economy/goods'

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
