/*
 * Fills the cross-area channel to its limit, opens the chat and times frame after frame while the
 * list moves back to its start. The filling and the talk during the scroll both go through say and
 * so take the same way through the chat controller.
 */
import { ChatChannelType } from '../../src/declarations/messages'
import { openScreen } from '../../src/dev/openings'
import { registry } from '../../src/registry'
import { MAX_CHANNEL_MSG } from '../../src/social/chat/ChatData'
import { ChatMsg } from '../../src/social/chat/ChatMsg'
import type { ChatView } from '../../src/social/chat/ChatView'
import { UICreater } from '../../src/ui/base/UICreater'
import { FLICK, settle, timeFrame, within } from './frames'

const FRAMES_A_MESSAGE = 30

/**
 * Runs on through refills and scrolling, so no two lines share a name, level or time.
 */
let said = 0

function say(channel_type: ChatChannelType): void {
  const words = `Line ${++said}: 连开两百箱，全卖了 and sold the lot`
  const fields = { username: `Player${said}`, avatar: 1, level: said, title_id: 0, chat_time: said }
  registry.ChatCtrl.GetInstance().TryAddMsg(ChatMsg.Create({ ...fields, channel_type, msg: `1|${words}` }))
}

export function fillChat(channel_type: ChatChannelType): void {
  registry.ChatCtrl.GetInstance().GetData().ClearChatRecordByChannelType(channel_type)
  for (let i = 0; i < MAX_CHANNEL_MSG; i++) say(channel_type)
}

/** The fullest chat, scrolled from its end to its start while others go on talking. */
export async function measureChat(): Promise<Record<'median' | '99 of 100' | 'worst', number>> {
  fillChat(ChatChannelType.CrossArea)
  await openScreen('ChatView')
  await settle()
  const { scrollY } = UICreater.GetOpenedView<ChatView>('ChatView')!.panel_msg
  const times: number[] = []
  const scroll = () => {
    // The number of timed frames is the clock here: a line arrives in frames 0, 30, 60 and so on,
    // and its cost counts in that frame's time.
    if (times.length % FRAMES_A_MESSAGE === 0) say(ChatChannelType.CrossArea)
    scrollY.value -= FLICK
  }
  while (scrollY.value > 0) times.push(timeFrame(scroll))
  return { median: within(times, 0.5), '99 of 100': within(times, 0.99), worst: within(times, 1) }
}
