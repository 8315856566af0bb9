import { assign } from '../engine'
import { GameNet } from '../net/GameNet'
import type { Protocal } from '../net/Protocal'

/** Refused logins end after their result, and their readers with them. */
const MAY_END_EARLY = new Set([7000, 7001, 7100])
/** What has been read before a message's reader gets it. */
const ID_BYTES = 4

type Readers = Map<number, { func(message: Protocal): void; caller: object }>
export const readers = () => (GameNet.GetInstance() as unknown as { handlers: Readers }).handlers

/** The longest message of each id that has come. */
export const samples = new Map<number, Uint8Array>()

/**
 * Tells of messages that the game can't take. Formats stand twice, where a message is written and where it is read, and
 * for servers older or newer than itself the game reads what is missing as 0 and drops what it doesn't know.
 */
export function watchMessages(onUnknown: (id: number) => void): void {
  const net = GameNet.GetInstance()
  const take = net.OnRecvMsg.bind(net)
  const OnRecvMsg: typeof take = message => {
    const id = message.GetMsgType()
    if (message.byte.length > (samples.get(id)?.length ?? 0)) samples.set(id, message.byte.bytes.slice())
    take(message)
    const left = message.BytesLeft()
    if (!readers().has(id)) onUnknown(id)
    else if (MAY_END_EARLY.has(id)) return
    else if (message.is_overread) console.error(`The reader of message ${id} reads more than the message holds`)
    // A reader that takes nothing has no use for the message.
    else if (left && message.byte.pos > ID_BYTES) console.error(`The reader of message ${id} leaves ${left} bytes`)
  }
  assign(net, { OnRecvMsg })
}
