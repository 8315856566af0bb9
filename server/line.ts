import type { WebSocket } from 'ws'
import { ByteBuffer } from '../src/net/byte-buffer'
import { Protocal } from '../src/net/Protocal'
import type { Role } from './role'
import { SERVER } from './world'

/** The field of every name. Other texts are as long as their fields, and stay as they are. */
const NAME = 's64'
const output = new ByteBuffer()

let reword = (_reader: Role, text: string) => text

/** Says how a player reads the names in messages. */
export function setReword(words: typeof reword): void {
  reword = words
}

class Writer extends Protocal {
  reader: Role | null = null

  override WriteFMT(format: string, values: readonly unknown[]): void {
    const { reader } = this
    const read = (value: unknown) => (reader && typeof value === 'string' ? reword(reader, value) : value)
    super.WriteFMT(format, format.includes(NAME) ? values.map(read) : values)
  }
}
const writer = new Writer()

/** One player's connection. */
export class Line {
  /** The account that logged in here; it may not have a role yet. */
  account: string | null = null
  /** The server that the player chose. */
  server = SERVER
  role: Role | null = null

  constructor(private readonly socket: Pick<WebSocket, 'terminate'> & { send(frame: Uint8Array): void }) {}

  /** For the log. */
  get name(): string {
    return this.account ?? 'a player without login'
  }

  /**
   * Sends a message: `push(1054)`, `push(1512, 'ii', item, count)`, or with repeated parts
   * `push(1539, message => { message.WriteFMT('i', [items.length]) ... })`.
   */
  push(id: number, fields: string | ((message: Protocal) => void) = '', ...values: unknown[]): void {
    const message = writer.Reset()
    message.reader = this.role
    message.WriteBegin(id)
    if (typeof fields === 'string') message.WriteFMT(fields, values)
    else fields(message)
    output.clear()
    if (!message.WriteToByte(output)) throw new Error(`message ${id} has values that don't fit its format`)
    // The socket may send later, when the next message already stands in the buffer.
    this.socket.send(output.bytes.slice())
  }

  drop(): void {
    this.socket.terminate()
  }
}
