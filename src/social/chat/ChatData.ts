import { JsonConfigManager } from '../../core/JsonConfigManager'
import { TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { ChatChannelID, type ChatWord } from '../../declarations/chat'
import { ChatChannelType } from '../../declarations/messages'
import { PublicClass } from '../../declarations/PublicClass'
import { GameUtil } from '../../platform/GameUtil'
import { PlatformSDK } from '../../platform/platform_sdk'
import { UserInfo } from '../../role/UserInfo'
import type { ChatMsg } from './ChatMsg'
import { type PrivateChat, ReadPrivateChats } from './private_chats'

/** A game that runs for days forgets a channel's oldest messages. */
export const MAX_CHANNEL_MSG = 100
const ANY_PLATFORM = 0

const GetConfig = () => JsonConfigManager.GetInstance().GetJson('config_chat')
const GetChannel = (kind: ChatChannelType) => GetConfig()?.ChatChannelInfo.find(({ type }) => type === kind)

/** After so many messages heads are fetched anew: a speaker's picture may have been approved meanwhile. */
export const HEAD_RENEWAL = 500
const IsSameHead = (a: ChatMsg, b: ChatMsg) =>
  a.avatar === b.avatar && Math.floor(a.client_index / HEAD_RENEWAL) === Math.floor(b.client_index / HEAD_RENEWAL)

/** The channels, what was said in them, and when the player may speak again. */
export class ChatData {
  private readonly channel_map = new Map<ChatChannelType, ChatMsg[]>()
  /** Counts on over a reset: an open window knows its cells by these numbers. */
  private readonly arrivals = new Map<ChatChannelType, number>()
  private readonly channel_id_type_maps = new Map<number, ChatChannelType>()
  private readonly channel_cd_start_time = new Map<ChatChannelType, number>()
  private chat_key = 0
  /** By set of emoji; 1: the role has it. */
  emoji_info_list: readonly number[] = []
  /** By the partner's key; none until the role's storage has been read. */
  private_chats: Map<string, PrivateChat> | null = null

  /** The chat key and the emoji sets stay until the server sends others. */
  ResetData(): void {
    this.channel_map.clear()
    this.channel_id_type_maps.clear()
    this.channel_cd_start_time.clear()
    this.private_chats = null
  }

  GetWords(index: ChatWord, ...values: number[]): string {
    return Lan(GetConfig()?.Words[index] ?? '', ...values)
  }

  GetSystemStr(): readonly string[] {
    return GetConfig()?.SystemStr ?? []
  }

  IsPlatformChatOpen(): boolean {
    if (GameUtil.IsWXPlatform() || GameUtil.IsSQPlatform() || PlatformSDK.onMiniGame) return false
    const is_open = GetConfig()?.PlatformChatOpen
    return !!(is_open?.[UserInfo.platform_id] || is_open?.[ANY_PLATFORM])
  }

  IsAnyChatOpen(): boolean {
    const level = PublicClass.MainRoleInfo.GetInstance().GetMainRoleLevel()
    const day = TimeUtil.GetKaifuShowDay()
    return !!GetConfig()?.ChatChannelInfo.some(({ kaifu_day, level_limit }) => day >= kaifu_day && level >= level_limit)
  }

  GetChannalName(kind: ChatChannelType): string {
    return GetChannel(kind)?.name ?? ''
  }

  GetChatLevelLimit(kind: ChatChannelType): number {
    return GetChannel(kind)?.level_limit ?? 0
  }

  IsLevelTooLow(kind: ChatChannelType): boolean {
    return PublicClass.MainRoleInfo.GetInstance().GetMainRoleLevel() < this.GetChatLevelLimit(kind)
  }

  EnterChannel(id: number, kind: ChatChannelType): void {
    this.channel_id_type_maps.set(id, kind)
  }

  LeaveChannel(id: number): void {
    this.channel_id_type_maps.delete(id)
  }

  GetChatChannelType(id: number): ChatChannelType {
    if (id === ChatChannelID.CrossArea) return ChatChannelType.CrossArea
    if (id >= ChatChannelID.Army) return ChatChannelType.Army
    if (id >= ChatChannelID.Team) return ChatChannelType.Team
    if (id >= ChatChannelID.Scene) return ChatChannelType.Scene
    return this.channel_id_type_maps.get(id) ?? ChatChannelType.Invalid
  }

  /** The highest id of that kind that the server has entered the player into. A camp talks in its scene. */
  GetChannelId(kind: ChatChannelType): number | undefined {
    const wanted = kind === ChatChannelType.Camp ? ChatChannelType.Scene : kind
    const ids = [...this.channel_id_type_maps].filter(([, type]) => type === wanted).map(([id]) => id)
    return ids.length ? Math.max(...ids) : undefined
  }

  IsChannelInCD(kind: ChatChannelType): [is_in_cd: boolean, seconds_left: number] {
    const cooldowns = GetConfig()?.PlatformChatChannelCD
    const cooldown = (cooldowns?.[UserInfo.platform_id] ?? cooldowns?.[ANY_PLATFORM])?.[kind]
    if (cooldown === undefined) return [false, 0]
    const elapsed = TimeUtil.ServerTime() - (this.channel_cd_start_time.get(kind) ?? 0)
    if (elapsed >= 0) return [elapsed < cooldown, cooldown - elapsed]
    // The clock was set back.
    this.UpdateChannelCDStartTime(kind)
    return [false, 0]
  }

  UpdateChannelCDStartTime(kind: ChatChannelType): void {
    this.channel_cd_start_time.set(kind, TimeUtil.ServerTime())
  }

  SetChatKey(key: number): void {
    this.chat_key = key
  }

  GetChatKey(): number {
    return this.chat_key
  }

  RecordChannelMsg(msg: ChatMsg): void {
    const kind = msg.channel_type
    if (kind === ChatChannelType.Camp) return
    msg.client_index = (this.arrivals.get(kind) ?? 0) + 1
    this.arrivals.set(kind, msg.client_index)
    const last = this.GetChatMsg(kind).findLast(({ from_uid }) => from_uid.Equal(msg.from_uid))
    // A head is fetched once for each record of its role.
    if (last && IsSameHead(last, msg)) msg.from_uid = last.from_uid
    const list = [...this.GetChatMsg(kind), msg].sort((a, b) => a.chat_time - b.chat_time)
    this.channel_map.set(kind, list.slice(-MAX_CHANNEL_MSG))
  }

  /** Oldest first; those of one second as they arrived. */
  GetChatMsg(kind: ChatChannelType): readonly ChatMsg[] {
    return this.channel_map.get(kind) ?? []
  }

  ClearChatRecordByChannelType(kind: ChatChannelType): void {
    this.channel_map.delete(kind)
  }

  SetChatEmojiInfo(info: readonly number[]): void {
    this.emoji_info_list = info
  }

  ReadCookieData(): void {
    this.private_chats ??= ReadPrivateChats(PublicClass.MainRoleInfo.GetInstance().GetMainRoleId())
  }
}
