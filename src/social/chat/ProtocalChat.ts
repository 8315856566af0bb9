/*
 * Carries chat between the server and the chat controller. Creating the instance registers the
 * handlers, so no chat packet reaches them before the first GetInstance. The server's key arrives
 * in a packet of its own and goes into the chat data, from where both ways of sending take it in
 * its parsed form. Incoming lines are read field by field into a ChatMsg and end in TryAddMsg;
 * each read goes on where the last one stopped, so the order of the reads is the layout of the
 * packet.
 */
import { LogUtil } from '../../core/logs/LogUtil'
import { GetDefaultName } from '../../core/text/TextMarkup'
import type { ChatMsgType } from '../../declarations/chat'
import { ChatChannelType } from '../../declarations/messages'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ChatMsg } from './ChatMsg'
import { StringUtil } from './StringUtil'

const GAME_MASTER = 1

const chat = () => PublicClass.ChatCtrl.GetInstance()
/** A text field ends with a zero. */
const FieldLength = (text: string) => StringUtil.GetUtfStrLen(text) + 1

export class ProtocalChat extends ProtocalBase {
  private static _Instance: ProtocalChat | null = null

  static GetInstance(): ProtocalChat {
    ProtocalChat._Instance ??= new ProtocalChat()
    return ProtocalChat._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(8000, this.LoginChatResp)
    this.RegisterProtocal(8002, this.EnterChannelResp)
    this.RegisterProtocal(8003, this.LeaveChannelResp)
    this.RegisterProtocal(8006, this.SCUserChatKey)
    this.RegisterProtocal(8100, this.SCChannelChat)
    this.RegisterProtocal(9700, this.SCCrossAreaChat)
    this.RegisterProtocal(1737, this.SCChatEmojiInfo)
    // No screen shows private messages.
    this.RegisterProtocal(8101, () => {})
  }

  LoginChatServer(): void {
    const { platform_id, server_id, role_id } = PublicClass.MainRoleInfo.GetInstance().GetMainRoleId()
    const id = [platform_id, server_id, role_id]
    // The format holds the same three ids twice, hence the double spread.
    this.Send(8050, 'hhihhi', ...id, ...id)
  }

  RequestSendChat(channel_id: number, text: string, chat_flag: ChatMsgType): void {
    // The length is part of the format too: 'hi' gives 3, so the format ends with Hs3, room for
    // two letters and the zero.
    const length = FieldLength(text)
    this.Send(8150, `iIccccccHs${length}`, channel_id, chat().GetParseChatKey(), chat_flag, 0, 0, 0, 0, 0, length, text)
  }

  CSCrossAreaChat(text: string): void {
    // Here the text field has a fixed size of 1024, and the length before it tells how much of it
    // counts.
    this.Send(9750, 'iccccIIs1024', 0, 0, 0, 0, 0, chat().GetParseChatKey(), FieldLength(text), text)
  }

  private LoginChatResp(protocal: Protocal): void {
    LogUtil.Info('ProtocalChat:LoginChatResp', protocal.ReadFMT('i')[0])
  }

  private EnterChannelResp(protocal: Protocal): void {
    const [channel_id, , server_type] = protocal.ReadFMT('iIis32')
    // The server has no number for the invalid kind.
    chat()
      .GetData()
      .EnterChannel(channel_id, server_type + 1)
  }

  private LeaveChannelResp(protocal: Protocal): void {
    chat().GetData().LeaveChannel(protocal.ReadFMT('i')[0])
  }

  private SCUserChatKey(protocal: Protocal): void {
    chat().GetData().SetChatKey(protocal.ReadFMT('I')[0])
  }

  private SCChatEmojiInfo(protocal: Protocal): void {
    chat().GetData().SetChatEmojiInfo(protocal.ReadFMT('iii'))
  }

  private SCChannelChat(protocal: Protocal): void {
    // The id and the name open both kinds of chat packet, so they have to be read before the
    // fields below.
    const msg = ReadSender(protocal)
    ;[msg.avatar, msg.vip_type, , msg.profession] = protocal.ReadFMT('cccc')
    const [channel_id, chat_time, gm] = protocal.ReadFMT('iIc')
    ;[msg.ip_level, msg.level, , , msg.frame_type, msg.bubble_type] = protocal.ReadFMT('chhhhcccc')
    // The packet names a channel by its id alone; its kind is looked up in the chat data.
    msg.channel_type = chat().GetData().GetChatChannelType(channel_id)
    msg.chat_time = chat_time
    msg.is_gm = gm === GAME_MASTER
    msg.msg = ReadText(protocal, 'H')
    chat().TryAddMsg(msg)
  }

  private SCCrossAreaChat(protocal: Protocal): void {
    const msg = ReadSender(protocal)
    ;[msg.level, msg.avatar, msg.vip_type, msg.profession, msg.title_id, msg.title_task] = protocal.ReadFMT('hcccccc')
    msg.is_gm = protocal.ReadFMT('c')[0] === GAME_MASTER
    ;[msg.ip_level, msg.frame_type, msg.bubble_type, msg.chat_time] = protocal.ReadFMT('cccI')
    // This packet carries no channel id, so the kind is set here.
    msg.channel_type = ChatChannelType.CrossArea
    msg.msg = ReadText(protocal, 'I')
    chat().TryAddMsg(msg)
  }
}

function ReadSender(protocal: Protocal): ChatMsg {
  const msg = new ChatMsg()
  msg.from_uid.ReadFromProtocal(protocal)
  // An empty name gets the default one; the server sends it empty for a player who has not chosen
  // a name.
  msg.username = protocal.ReadFMT('s64')[0] || GetDefaultName()
  return msg
}

/** A text behind its length. */
function ReadText(protocal: Protocal, length_letter: 'H' | 'I'): string {
  // A length beyond the end of the packet is cut to what is there: 50 announced with 20 bytes left
  // reads s20. A length of 0 gives an empty text without a read.
  const length = Math.min(protocal.ReadFMT(length_letter)[0], protocal.BytesLeft())
  return length ? protocal.ReadFMT(`s${length}`)[0] : ''
}
