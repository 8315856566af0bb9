import { GameNet } from '../net/GameNet'

/** Refused logins end after their result, and their readers with them. */
const MAY_END_EARLY = new Set([7000, 7001, 7100])
/** What has been read before a message's reader gets it. */
const ID_BYTES = 4

/**
 * Tells of messages that the game can't take. Formats stand twice, where a message is written and where it is read, and
 * for servers older or newer than itself the game reads what is missing as 0 and drops what it doesn't know.
 */
export function watchMessages(onUnknown: (id: number) => void): void {
  const net = GameNet.GetInstance()
  const { handlers } = net as unknown as { handlers: Map<number, unknown> }
  const take = net.OnRecvMsg.bind(net)
  const OnRecvMsg: typeof take = message => {
    take(message)
    const id = message.GetMsgType()
    const left = message.BytesLeft()
    if (!handlers.has(id)) onUnknown(id)
    else if (MAY_END_EARLY.has(id)) return
    else if (message.is_overread) console.error(`The reader of message ${id} reads more than the message holds`)
    // A reader that takes nothing has no use for the message.
    else if (left && message.byte.pos > ID_BYTES) console.error(`The reader of message ${id} leaves ${left} bytes`)
  }
  Object.assign(net, { OnRecvMsg })
}
