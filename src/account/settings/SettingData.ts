import { CookieKey } from '../../core/CookieKey'
import { CookieLevelType, CookieWrapper } from '../../core/CookieWrapper'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { AddQQGroupState, SystemNoticeSettingType, type WXMsgType, type WXNoticeID } from '../../declarations/notices'
import { ProtocalNoticePush } from '../../platform/ProtocalNoticePush'
import { PlatformSDK } from '../../platform/platform_sdk'
import { OfRole } from '../../role/OfRole'

/** Where the rows of the two lists begin among the switches that the server keeps. */
const FIRST_PUSH_SLOT = 1
const FIRST_RESOURCE_SLOT = 20
const { SNST_BOX, SNST_RANK, SNST_MAIN_SWITCH } = SystemNoticeSettingType
const SYSTEM_KINDS = Array.from({ length: SNST_RANK }, (_, i) => SNST_BOX + i)
const NOTICE_SWITCH = 'notice_switch'
/** Followed by the row's place. */
const RESOURCE_LEVEL = 'resource_notice_level_'

interface SoundSettings {
  music_switch: boolean
  sound_effect_switch: boolean
  music_value: number
  sound_effect_value: number
}

/** A kind of notice that the player may switch off. */
export interface NoticeInfo {
  notice_name: string
  /** The row leads on to the resources' switches. */
  need_more: boolean
  notice_switch: boolean
  /** Of push notices only. */
  msg_type?: WXMsgType
  notice_id?: WXNoticeID
}

export interface ResourcesNoticeInfo {
  resource_name: string
  max_level: number
  res: string
  level: number
  notice_switch: boolean
}

const cookies = () => CookieWrapper.GetInstance()
const config = () => JsonConfigManager.GetInstance().GetJson('config_notice_push')

/** The player's settings. Sound belongs to the device; all else is read where it is kept for the role that plays. */
export class SettingData {
  private static _Instance: SettingData | null = null
  private sound: SoundSettings | null = null
  private readonly pushed = new OfRole<{ slots?: number[] }>(() => ({}))
  private add_qq_group_state = AddQQGroupState.ADD_QQ_GROUP_STATE_NONE

  static GetInstance(): SettingData {
    SettingData._Instance ??= new SettingData()
    return SettingData._Instance
  }

  GetMusicSwitch(): boolean {
    return this.Sound().music_switch
  }

  GetSoundEffectSwitch(): boolean {
    return this.Sound().sound_effect_switch
  }

  GetMusicValue(): number {
    return this.Sound().music_value
  }

  GetSoundEffectValue(): number {
    return this.Sound().sound_effect_value
  }

  SetMusicSwitch(value: boolean): void {
    this.Sound().music_switch = value
    cookies().SetMusicSwitch(value)
  }

  SetSoundEffectSwitch(value: boolean): void {
    this.Sound().sound_effect_switch = value
    cookies().SetSoundEffectSwitch(value)
  }

  SetMusicValue(value: number): void {
    this.Sound().music_value = value
    cookies().SetMusicValue(value)
  }

  SetSoundEffectValue(value: number): void {
    this.Sound().sound_effect_value = value
    cookies().SetSoundEffectValue(value)
  }

  /** The switches as the server keeps them: 1 is on, the first belongs to nothing. */
  SetNoticeSettingList(slots: number[]): void {
    this.pushed.Get().slots = slots
  }

  /** The main switch of the push notices; unknown until the server has sent the others. */
  GetNoticeSwitch(): boolean | undefined {
    if (!this.GetSlots()) return undefined
    return cookies().GetSwitch(CookieLevelType.Role, NOTICE_SWITCH, true)
  }

  SetNoticeSwitch(value: boolean): void {
    cookies().SaveRoleAlwaysCookie(NOTICE_SWITCH, value)
  }

  GetNoticeInfoList(): NoticeInfo[] {
    const slots = this.GetSlots()
    if (!slots) return []
    const rows = config()?.[PlatformSDK.onMiniGame ? 'wx_notice_setting' : 'notice_setting'] ?? []
    return rows.map((row, i) => ({ ...row, notice_switch: slots[FIRST_PUSH_SLOT + i] === 1 }))
  }

  GetNoticeInfoByIndex(index: number): NoticeInfo | undefined {
    return this.GetNoticeInfoList()[index]
  }

  GetWXNoticeInfoIndex(notice_id: WXNoticeID): number | undefined {
    const index = this.GetNoticeInfoList().findIndex(info => info.notice_id === notice_id)
    return index < 0 ? undefined : index
  }

  SeNoticeInfoSwitch(index: number, value: boolean): void {
    this.SetSlot(FIRST_PUSH_SLOT + index, value)
  }

  GetResourcesNoticeInfoList(): ResourcesNoticeInfo[] {
    const slots = this.GetSlots()
    if (!slots) return []
    return (config()?.resource_list ?? []).map(({ name, max_level = 0, res }, i) => ({
      resource_name: name,
      max_level,
      res,
      level: Number.parseInt(cookies().GetRoleCookie(RESOURCE_LEVEL + i), 10) || 1,
      notice_switch: slots[FIRST_RESOURCE_SLOT + i] === 1,
    }))
  }

  SeResourcesNoticeSwitch(index: number, value: boolean): void {
    this.SetSlot(FIRST_RESOURCE_SLOT + index, value)
  }

  SeResourcesNoticeLevel(index: number, level: number): void {
    cookies().SaveRoleAlwaysCookie(RESOURCE_LEVEL + index, level)
  }

  /** Whether notices of a kind show: its own switch and the main one are on. */
  GetSystemNoticeSwitch(type: SystemNoticeSettingType): boolean {
    const switches = GetSystemSwitches()
    return switches[type] !== false && switches[SNST_MAIN_SWITCH] !== false
  }

  SetSystemNoticeSwitch(type: SystemNoticeSettingType, value: boolean): void {
    cookies().SaveRoleAlwaysCookie(CookieKey.SYSTEM_NOTICE_SWITCH, { ...GetSystemSwitches(), [type]: value })
  }

  /** In the order of the kinds, each with its own switch, whatever the main one says. */
  GetSystemNoticeInfoList(): NoticeInfo[] {
    const switches = GetSystemSwitches()
    const rows: Partial<Record<number, Pick<NoticeInfo, 'notice_name' | 'need_more'>>> =
      config()?.system_notice_setting ?? {}
    return SYSTEM_KINDS.map(type => {
      const { notice_name = '', need_more = false } = rows[type] ?? {}
      return { notice_name, need_more, notice_switch: switches[type] !== false }
    })
  }

  GetAddQQGroupState(): AddQQGroupState {
    return this.add_qq_group_state
  }

  SCAddQQGroupState(state: AddQQGroupState): void {
    this.add_qq_group_state = state
  }

  private GetSlots(): number[] | undefined {
    return this.pushed.Get().slots
  }

  private SetSlot(slot: number, is_on: boolean): void {
    const slots = this.GetSlots()
    if (!slots) return
    const value = is_on ? 1 : 0
    slots[slot] = value
    ProtocalNoticePush.GetInstance().CSNoticePushSettingReq(slot, value)
  }

  private Sound(): SoundSettings {
    this.sound ??= {
      music_switch: cookies().GetMusicSwitch() === 'true',
      sound_effect_switch: cookies().GetSoundEffectSwitch() === 'true',
      music_value: Number(cookies().GetMusicValue()),
      sound_effect_value: Number(cookies().GetSoundEffectValue()),
    }
    return this.sound
  }
}

/** By kind; one that was never set is on. */
const GetSystemSwitches = (): Partial<Record<number, boolean>> =>
  cookies().GetRoleCookie(CookieKey.SYSTEM_NOTICE_SWITCH) ?? {}
