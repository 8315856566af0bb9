import { NoteAsked } from './Asked'
import { GameNet } from './GameNet'
import { Protocal } from './Protocal'

/** A message that comes for nothing else but at a login, or a plain value that only the answer changes. */
type Answer = number | ((...values: number[]) => unknown)

/**
 * What a feature's message class builds on: its constructor binds the messages that it takes and tells which of them
 * answer what, its other methods send requests.
 */
export class ProtocalBase {
  private readonly answers = new Map<number, Answer | Partial<Record<number, Answer>>>()

  /** Runs `func` on this object for each message with that id, read up to its first field. */
  RegisterProtocal(id: number, func: (protocal: Protocal) => void): void {
    GameNet.GetInstance().RegisterMsgOperate(id, func, this)
  }

  /** Sends a message written before, on the game connection unless another is named. */
  Send(protocal: Protocal, net_id?: number | null): void
  /** Writes and sends a message on the game connection: `Send(1452)`, `Send(2854, 'i', 7)`, `Send(2854, 'i', [7])`. */
  Send(id: number, fmt?: string, ...values: unknown[]): void
  Send(message: Protocal | number, second?: string | number | null, ...values: unknown[]): void {
    const net = GameNet.GetInstance()
    if (message instanceof Protocal) {
      net.Send(message, typeof second === 'number' ? second : net.GetGameNetID())
      return
    }
    const fields = Array.isArray(values[0]) ? values[0] : values
    this.Await(message, ...fields)
    const protocal = Protocal.GetWriter()
    protocal.WriteBegin(message)
    if (typeof second === 'string') protocal.WriteFMT(second, fields)
    net.Send(protocal, net.GetGameNetID())
  }

  /** Lets `OneRequest` wait for the answer to a request that goes out a moment later. */
  Await(id: number, ...values: number[]): void {
    NoteAsked(() => {
      const answers = this.answers.get(id)
      const by_first = typeof answers === 'object'
      const answer = by_first ? answers[values[0]!] : answers
      if (typeof answer !== 'function') return { IsAnswer: message_id => message_id === answer }
      const Watch = () => answer(...values.slice(by_first ? 1 : 0))
      const before = Watch()
      return { IsAnswer: () => Watch() !== before }
    })
  }

  /** What answers a request, or each of its kinds by their first value. A function gets the values that are left. */
  protected AnswerTo(id: number, answer: Answer | Partial<Record<number, Answer>>): void {
    this.answers.set(id, answer)
  }
}
