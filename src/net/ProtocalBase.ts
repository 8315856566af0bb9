import { type Asked, NoteAsked } from './Asked'
import { GameNet } from './GameNet'
import { Protocal } from './Protocal'

/**
 * What a feature's message class builds on: its constructor binds the messages that it takes, its other methods send
 * requests. An answer is a message like any other.
 */
export class ProtocalBase implements Asked {
  heard = 0

  /** Runs `func` on this object for each message with that id, read up to its first field. */
  RegisterProtocal(id: number, func: (protocal: Protocal) => void): void {
    const read = (protocal: Protocal) => {
      this.heard++
      func.call(this, protocal)
    }
    GameNet.GetInstance().RegisterMsgOperate(id, read, this)
  }

  /** Sends a message written before, on the game connection unless another is named. */
  Send(protocal: Protocal, net_id?: number | null): void
  /** Writes and sends a message on the game connection: `Send(1452)`, `Send(2854, 'i', 7)`, `Send(2854, 'i', [7])`. */
  Send(id: number, fmt?: string, ...values: unknown[]): void
  Send(message: Protocal | number, second?: string | number | null, ...values: unknown[]): void {
    const net = GameNet.GetInstance()
    NoteAsked(this)
    if (message instanceof Protocal) {
      net.Send(message, typeof second === 'number' ? second : net.GetGameNetID())
      return
    }
    const protocal = Protocal.GetWriter()
    protocal.WriteBegin(message)
    if (typeof second === 'string') protocal.WriteFMT(second, Array.isArray(values[0]) ? values[0] : values)
    net.Send(protocal, net.GetGameNetID())
  }
}
