import { ChatChannelType } from '../../src/declarations/messages'
import { say } from '../kit/recipe'

export default {
  /** By platform id; 0 stands for all others. */
  PlatformChatOpen: { 0: true } as Record<number, boolean>,
  /** By platform id, then by the kind of channel: the seconds between two texts. */
  PlatformChatChannelCD: { 0: [0, 0, 0, 0, 1, 0, 0, 5] } as Record<number, number[]>,
  ChatChannelInfo: [
    { name: say('部落', '部落', 'Tribe'), type: ChatChannelType.Army, kaifu_day: 1, level_limit: 15 },
    { name: say('集会所', '集會所', 'Gathering Spot'), type: ChatChannelType.CrossArea, kaifu_day: 1, level_limit: 35 },
  ],
  /** Cut out of every text before it is sent: the codes of emoji pictures. */
  SystemStr: ['&.*?\\s'],
  Words: {
    1: say('点击输入聊天内容', '點擊輸入聊天內容', 'Enter chat message here'),
    2: say('暂无消息', '暫無訊息', 'No message'),
    3: say('请先加入一个部落', '請先加入一個部落', 'Please join a tribe first'),
    4: say('{p0}级', '{p0}級', 'Lv.{p0}'),
    5: say('【{p0}服】', '【{p0}服】', '【Server {p0}】'),
    103: say('{p0}秒后才能发言', '{p0}秒後才能發言', 'You can speak after {p0} seconds.'),
    104: say(
      '发送的内容含有不能使用的字词',
      '傳送的內容含有不能使用的字詞',
      'The text you sent contains invalid words.',
    ),
    111: say('{p0}级后可在这里发言', '{p0}級後可在這裡發言', 'Speak here from level {p0}'),
  },
}
