import table from '../../../assets/tables/config_chat'
import { CHAT_KEY_MODULUS, ChatChannelID, ChatLength } from '../../../src/declarations/chat'
import { ChatChannelType } from '../../../src/declarations/messages'
import { now } from '../../clock'
import type { Feature } from '../../game'
import { kept } from '../../kept'
import type { Role } from '../../role'
import { Refusal, refuse } from '../../rules/notices'
import { armyChannelOf, speak, tellArmyChannel, tellHistory } from '../../rules/social/chat'
import { startSmallTalk } from '../../rules/social/small-talk'

const { Army, CrossArea } = ChatChannelType
/** The kind of message, a bar, and words on one line. */
const WIRE_TEXT = /^[1-4]\|\P{Cc}+$/u
/** The kind and its bar, and four signs that the client may have made full-width. */
const MOST_BYTES = ChatLength.MSG_LENGTH + 2 + 4 * 2
/** The client's clock may be a second ahead, and it has waited its time. */
const CLOCK_SLACK = 1

const levelFor = (kind: ChatChannelType) => table.ChatChannelInfo.find(({ type }) => type === kind)!.level_limit

/** The key is given at each login; `spoke` holds the last time in each kind of channel. */
const speaker = kept((_: Role) => ({ key: Number.NaN, spoke: new Map<ChatChannelType, number>() }))

const chat: Feature = game => {
  game.on(8050, role => {
    speaker(role).key = Math.floor(Math.random() * 2 ** 32)
    role.push(8000, 'i', 0)
    role.push(8006, 'I', speaker(role).key)
    tellArmyChannel(role)
    tellHistory(role, ChatChannelID.CrossArea)
    startSmallTalk(game, levelFor(CrossArea))
  })

  game.on(8150, (role, message) => {
    const [channel, key] = message.ReadFMT('iIccccccH')
    const [text] = message.ReadFMT('s1024')
    if (channel !== armyChannelOf(role)) refuse(role, Refusal.NotNow)
    else if (maySpeak(role, Army, key, text)) speak(role, channel, text)
  })

  game.on(9750, (role, message) => {
    const [, , , , , key, , text] = message.ReadFMT('iccccIIs1024')
    if (maySpeak(role, CrossArea, key, text)) speak(role, ChatChannelID.CrossArea, text)
  })
}
export default chat

/** Says why not, or starts the channel's wait. */
function maySpeak(role: Role, kind: ChatChannelType, key: number, text: string): boolean {
  const state = speaker(role)
  const cooldown = Math.max(1, table.PlatformChatChannelCD[0]![kind]! - CLOCK_SLACK)
  const wait = (state.spoke.get(kind) ?? 0) + cooldown - now()
  const isSound = key === state.key % CHAT_KEY_MODULUS && WIRE_TEXT.test(text) && Buffer.byteLength(text) <= MOST_BYTES
  if (!isSound) refuse(role, Refusal.NotNow)
  else if (role.level < levelFor(kind)) refuse(role, [Refusal.LowLevel, levelFor(kind)])
  else if (wait > 0) refuse(role, [Refusal.Wait, wait])
  else {
    state.spoke.set(kind, now())
    return true
  }
  return false
}
