import { ChatChannelID } from '../../../src/declarations/chat'
import { ChatChannelType } from '../../../src/declarations/messages'
import { now } from '../../clock'
import { type Game, perWorld } from '../../game'
import type { Role } from '../../role'
import { PLATFORM } from '../../world'
import { type Text, textFor } from '../account/languages'
import { companyOf } from '../hero/company'
import { armyOf } from './membership'
import { publicName } from './names'

/** Words as they travel: behind the kind of message and a bar. */
export interface Said {
  speaker: number
  text: Text
  time: number
}

/** Who comes in hears so much of what was said before. */
const REMEMBERED = 20

/** By channel id. */
const histories = perWorld('chat', () => new Map<number, Said[]>())

export const historyOf = (game: Game, channel: number): readonly Said[] => histories(game).get(channel) ?? []

export function armyChannelOf(role: Role): number | undefined {
  const army = armyOf(role)
  return army && ChatChannelID.Army + army.id
}

/** Says something to all servers, or in the channel of the speaker's army. The speaker hears it too. */
export function speak(speaker: Role, channel: number, text: Text, time = now()): void {
  const { game } = speaker
  const said = { speaker: speaker.id, text, time }
  histories(game).set(channel, [...historyOf(game, channel), said].slice(-REMEMBERED))
  for (const role of game.online()) {
    if (channel === ChatChannelID.CrossArea || channel === armyChannelOf(role)) tell(role, channel, said)
  }
}

export function tellHistory(role: Role, channel: number): void {
  for (const said of historyOf(role.game, channel)) tell(role, channel, said)
}

/** At the login, and when the player has been told of another army: then with the id of the one that it left. */
export function tellArmyChannel(role: Role, leftArmy?: number): void {
  if (leftArmy) role.push(8003, 'i', ChatChannelID.Army + leftArmy)
  const channel = armyChannelOf(role)
  if (!channel) return
  // The server's numbers for the kinds of channel are one lower than the client's.
  role.push(8002, 'iIis32', channel, 0, ChatChannelType.Army - 1, '')
  tellHistory(role, channel)
}

function tell(listener: Role, channel: number, said: Said): void {
  const speaker = listener.game.roleById(said.speaker)!
  const { server, id, level, avatar, profession } = speaker
  const text = textFor(listener, said.text)
  const length = Buffer.byteLength(text) + 1
  const isCross = channel === ChatChannelID.CrossArea
  listener.push(isCross ? 9700 : 8100, message => {
    message.WriteFMT('hhis64', [PLATFORM, server, id, publicName(speaker)])
    if (isCross) {
      const { title, titleLevel } = companyOf(speaker).looks
      message.WriteFMT('hcccccccccc', [level, avatar, 0, profession, title, titleLevel, 0, 0, 0, 0, 0])
      message.WriteFMT('II', [said.time, length])
    } else {
      message.WriteFMT('cccciI', [avatar, 0, 0, profession, channel, said.time])
      message.WriteFMT('cchhhhccccH', [0, 0, level, 0, 0, 0, 0, 0, 0, 0, length])
    }
    message.WriteFMT(`s${length}`, [text])
  })
}
