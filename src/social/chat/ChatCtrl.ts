/*
 * Stands between the chat screens, the server and the stored messages. Outgoing text goes from
 * SendText through the checks and the word filter to OnChatFilter, which puts it on the wire.
 * Incoming messages enter at TryAddMsg and end in AddChannelMsg, directly or by way of
 * ChatMsgCtrl, and from there the army or the cross-area view learns of them. How far the army's
 * chat has been read is kept in a role cookie, against which new messages are compared.
 */
import { CookieKey } from '../../core/CookieKey'
import { CookieWrapper } from '../../core/CookieWrapper'
import { EventSystem } from '../../core/EventSystem'
import { ChatLength, ChatMsgType, ChatWord } from '../../declarations/chat'
import { BaseEventType } from '../../declarations/events'
import { ChatChannelType, SysInfoType } from '../../declarations/messages'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import { PlatformConfig } from '../../platform/platform_config'
import { PlatformSDK } from '../../platform/platform_sdk'
import { UICreater } from '../../ui/base/UICreater'
import { ChatData } from './ChatData'
import type { ChatMsg } from './ChatMsg'
import type { ChatMsgObj } from './ChatMsgBase'
import { ChatMsgCtrl } from './ChatMsgCtrl'
import { ChatView } from './ChatView'
import { CrossChatMsg } from './CrossChatMsg'
import { LanguageFilter } from './LanguageFilter'
import { ProtocalChat } from './ProtocalChat'
import { StringUtil } from './StringUtil'

const VIEW = 'ChatView'

/** Checks and sends what the player says, and takes in what the server passes on, the player's own words included. */
export class ChatCtrl {
  private static _Instance: ChatCtrl | null = null
  private readonly _data = new ChatData()
  /**
   * Messages given to it come back through this callback, so both ways of TryAddMsg end in
   * AddChannelMsg.
   */
  private readonly _chat_msg_ctrl = new ChatMsgCtrl(msg => this.AddChannelMsg(msg))

  static GetInstance(): ChatCtrl {
    ChatCtrl._Instance ??= new ChatCtrl()
    return ChatCtrl._Instance
  }

  private constructor() {
    // The stored settings are read on the event with the role's base info, not in the constructor.
    // The handler carries _data along, so that ReadCookieData runs with the right this.
    const read_storage = new Handler(this._data, this._data.ReadCookieData)
    EventSystem.GetInstance().Bind(BaseEventType.MAINROLE_BASE_INFO, read_storage, this)
    UICreater.RegisterView(VIEW, ChatView, this, this._data)
  }

  GetData(): ChatData {
    return this._data
  }

  /**
   * Clears the held messages together with the data. Otherwise those still in ChatMsgCtrl could be
   * added to the data after the reset.
   */
  ResetData(): void {
    this._data.ResetData()
    this._chat_msg_ctrl.Clear()
  }

  Update(): void {
    this._chat_msg_ctrl.Update()
  }

  OpenView(): void {
    UICreater.OpenView(VIEW)
  }

  UpdateArmyChatView(): void {
    GetView()?.UpdateView(ChatChannelType.Army)
  }

  UpdateCrossChatView(): void {
    GetView()?.UpdateView(ChatChannelType.CrossArea)
  }

  /** Cuts out what only the game itself may write. */
  CheckSystemString(text: string): string {
    // The entries are sources of regular expressions, not plain texts, so special characters in
    // them have their meaning. They are applied one after another, each to what the former ones
    // left.
    return this._data.GetSystemStr().reduce((rest, pattern) => rest.replace(new RegExp(pattern, 'g'), ''), text)
  }

  /**
   * Tells whether the input is done with: the text was sent, or refused for its words. Where the host checks texts,
   * the callback is told later instead.
   */
  SendText<T>(
    text: string,
    channel_type: ChatChannelType,
    msg_type: ChatMsgType,
    caller: T,
    callback: (this: T, is_taken: boolean) => void,
  ): boolean | undefined {
    const length = StringUtil.GetUtfStrLen(text)
    // None is left out and Count is let in, so Count is itself the last type that may be sent.
    const is_known = msg_type > ChatMsgType.None && msg_type <= ChatMsgType.Count
    // CheckMaySpeak stands last because it tells the player why not. The other refusals are
    // silent, and false leaves the input with the caller.
    if (length === 0 || length > ChatLength.MSG_LENGTH || !is_known || !this.CheckMaySpeak(channel_type)) return false
    // The cooldown starts before the filter has answered. It therefore runs for a refused text
    // too, and also while a check by the host is still under way.
    this._data.UpdateChannelCDStartTime(channel_type)
    const send = (filtered: string, passed: boolean) => this.OnChatFilter(filtered, passed, channel_type, msg_type)
    if (!PlatformSDK.onQQMiniGame) return send(...LanguageFilter.ChatFilter(text))
    // The outcome is known only once the filter answers, so send runs inside its callback and the
    // caller's callback gets the result. The undefined below tells the caller to wait for that.
    LanguageFilter.CommonChatFilter(text, this, (...result) => callback.call(caller, send(...result)))
    return undefined
  }

  TryAddMsg(msg: ChatMsg): void {
    // While the chat is open, messages pass through ChatMsgCtrl, which Update drives. With no view
    // to show them they are recorded at once.
    if (GetView()) this._chat_msg_ctrl.Add(msg)
    else this.AddChannelMsg(msg)
  }

  GetParseChatKey(): number {
    return this._data.GetChatKey() % PlatformConfig.ChatKeyModulus
  }

  GetArmyChatMsgList(): readonly ChatMsg[] {
    return this._data.GetChatMsg(ChatChannelType.Army)
  }

  GetLatestArmyChatMsg(): ChatMsg | undefined {
    return this.GetArmyChatMsgList().at(-1)
  }

  /** Every login brings the last lines again, so the device keeps how far the player has read. */
  MarkArmyChatRead(): void {
    const time = this.GetLatestArmyChatMsg()?.chat_time ?? 0
    // The mark moves forward only. With no messages the time is 0, so nothing is written, yet the
    // sign for new messages is still taken away below.
    if (time > GetArmyReadTime()) CookieWrapper.GetInstance().SaveRoleAlwaysCookie(CookieKey.ARMY_CHAT_READ_TIME, time)
    PublicClass.ArmyCtrl.GetInstance().reminds.SetNewArmyChatStatus(false)
  }

  GetCrossAreaChatMsgObjList(): ChatMsgObj[] {
    return this._data.GetChatMsg(ChatChannelType.CrossArea).map(CrossChatMsg.CreateMsgObj)
  }

  /**
   * The level is checked before the cooldown, so a player below the limit hears of one reason and
   * not of two.
   */
  private CheckMaySpeak(channel_type: ChatChannelType): boolean {
    if (this._data.IsLevelTooLow(channel_type)) {
      this.Say(SysInfoType.NORMAL, ChatWord.LowLevel, this._data.GetChatLevelLimit(channel_type))
      return false
    }
    const [is_in_cd, seconds_left] = this._data.IsChannelInCD(channel_type)
    if (is_in_cd) this.Say(SysInfoType.WARNING, ChatWord.Cooldown, seconds_left)
    return !is_in_cd
  }

  private OnChatFilter(text: string, passed: boolean, channel_type: ChatChannelType, msg_type: ChatMsgType): boolean {
    if (!passed) {
      this.Say(SysInfoType.WARNING, ChatWord.Refused)
      // A refused text counts as done with, so this is true although nothing was sent.
      return true
    }
    // The type goes in front of the text with a bar between: type 1 and the text hi make 1|hi
    // before the conversion. A bar typed by the player comes after that first one.
    const wire_text = StringUtil.ChatParseEnChar(`${msg_type}|${text}`)
    if (channel_type === ChatChannelType.CrossArea) {
      ProtocalChat.GetInstance().CSCrossAreaChat(wire_text)
      return true
    }
    const channel_id = this._data.GetChannelId(channel_type)
    // Without a channel id nothing is sent, and the result is false, so the caller can keep the
    // text.
    if (channel_id !== undefined) ProtocalChat.GetInstance().RequestSendChat(channel_id, wire_text, msg_type)
    return channel_id !== undefined
  }

  private AddChannelMsg(msg: ChatMsg): void {
    // Recorded before the views are told, because they read the messages from _data.
    this._data.RecordChannelMsg(msg)
    if (msg.channel_type === ChatChannelType.Army) {
      // True for lines that need no notice: the player's own, and those up to the stored time.
      // With 1000 stored, a line of 1000 is old and one of 1001 is new.
      PublicClass.ArmyCtrl.GetInstance().channel.OnAddNewArmyMsg(
        msg.IsFromMySelf() || msg.chat_time <= GetArmyReadTime(),
      )
    } else if (msg.channel_type === ChatChannelType.CrossArea) this.UpdateCrossChatView()
  }

  private Say(type: SysInfoType, word: ChatWord, ...args: number[]): void {
    PublicClass.SysInfoCtrl.GetInstance().AppendMsg(type, this._data.GetWords(word, ...args))
  }
}

/**
 * Without a cookie this is 0, so lines with a later time than that count as unread.
 */
const GetArmyReadTime = (): number => CookieWrapper.GetInstance().GetRoleCookie(CookieKey.ARMY_CHAT_READ_TIME) ?? 0
const GetView = () => UICreater.GetOpenedView<ChatView>(VIEW)
