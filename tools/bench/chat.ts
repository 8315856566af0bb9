import { ChatChannelType } from '../../src/declarations/messages'
import { openScreen } from '../../src/dev/openings'
import { clock } from '../../src/engine/clock'
import { registry } from '../../src/registry'
import { MAX_CHANNEL_MSG } from '../../src/social/chat/ChatData'
import { ChatMsg } from '../../src/social/chat/ChatMsg'
import type { ChatView } from '../../src/social/chat/ChatView'
import { UICreater } from '../../src/ui/base/UICreater'

const FRAME_MS = 16
/** A brisk flick, in pixels a frame. */
const SPEED = 60

function say(count: number): void {
  const words = `Line ${count}: 连开两百箱，全卖了 and sold the lot`
  const fields = { username: `Player${count}`, avatar: 1, level: count, title_id: 0, chat_time: count }
  registry.ChatCtrl.GetInstance().TryAddMsg(
    ChatMsg.Create({ ...fields, channel_type: ChatChannelType.CrossArea, msg: `1|${words}` }),
  )
}

/** The fullest chat, scrolled from its end to its start while others go on talking. */
export async function measureChat(): Promise<Record<'median' | '99 of 100' | 'worst', number>> {
  registry.ChatCtrl.GetInstance().GetData().ClearChatRecordByChannelType(ChatChannelType.CrossArea)
  let said = 0
  while (said < MAX_CHANNEL_MSG) say(++said)
  await openScreen('ChatView')
  const view = UICreater.GetOpenedView<ChatView>('ChatView')!
  for (let frame = 0; frame < MAX_CHANNEL_MSG; frame++) clock.step(FRAME_MS)
  const { scrollY } = view.panel_msg
  const times: number[] = []
  while (scrollY.value > 0) {
    if (times.length % 30 === 0) say(++said)
    const start = performance.now()
    scrollY.value = Math.max(0, scrollY.value - SPEED)
    clock.step(FRAME_MS)
    times.push(performance.now() - start)
  }
  const at = (share: number) => times.toSorted((a, b) => a - b)[Math.floor((times.length - 1) * share)]!
  return { median: at(0.5), '99 of 100': at(0.99), worst: at(1) }
}
