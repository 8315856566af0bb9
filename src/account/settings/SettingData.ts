import { CookieWrapper } from '../../core/CookieWrapper'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import type { WXMsgType, WXNoticeID } from '../../declarations/notices'
import { PlatformSDK } from '../../platform/platform_sdk'

interface SoundSettings {
  music_switch: boolean
  sound_effect_switch: boolean
  music_value: number
  sound_effect_value: number
}

/** A kind of push notice that the player may switch off. */
export interface NoticeInfo {
  notice_name: string
  need_more: boolean
  msg_type: WXMsgType
  notice_id: WXNoticeID
  notice_switch: boolean
}

/** The player's settings, kept on the device. */
export class SettingData {
  private sound: SoundSettings | null = null
  private notice_setting_list: number[] | null = null
  private notice_info_list: NoticeInfo[] | null = null
  private add_qq_group_state = 0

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
    CookieWrapper.GetInstance().SetMusicSwitch(value)
  }

  SetSoundEffectSwitch(value: boolean): void {
    this.Sound().sound_effect_switch = value
    CookieWrapper.GetInstance().SetSoundEffectSwitch(value)
  }

  SetMusicValue(value: number): void {
    this.Sound().music_value = value
    CookieWrapper.GetInstance().SetMusicValue(value)
  }

  SetSoundEffectValue(value: number): void {
    this.Sound().sound_effect_value = value
    CookieWrapper.GetInstance().SetSoundEffectValue(value)
  }

  /** The switches as the server keeps them: 1 is on, the first belongs to nothing. */
  SetNoticeSettingList(list: number[]): void {
    this.notice_setting_list = list
    this.notice_info_list = null
  }

  /** The main switch of the push notices; unknown until the server has sent the others. */
  GetNoticeSwitch(): boolean | undefined {
    if (!this.notice_setting_list) return undefined
    return (CookieWrapper.GetInstance().GetRoleCookie('notice_switch') ?? 'true') === 'true'
  }

  GetNoticeInfoList(): NoticeInfo[] {
    const switches = this.notice_setting_list
    if (!switches) return []
    const config = JsonConfigManager.GetInstance().GetJson('config_notice_push')
    const rows = config?.[PlatformSDK.onMiniGame ? 'wx_notice_setting' : 'notice_setting'] ?? []
    this.notice_info_list ??= rows.map((row, i) => ({ ...row, notice_switch: switches[i + 1] === 1 }))
    return this.notice_info_list
  }

  GetNoticeInfoByIndex(index: number): NoticeInfo | undefined {
    return this.GetNoticeInfoList()[index]
  }

  GetWXNoticeInfoIndex(notice_id: WXNoticeID): number | undefined {
    const index = this.GetNoticeInfoList().findIndex(info => info.notice_id === notice_id)
    return index < 0 ? undefined : index
  }

  GetAddQQGroupState(): number {
    return this.add_qq_group_state
  }

  SCAddQQGroupState(state: number): void {
    this.add_qq_group_state = state
  }

  private Sound(): SoundSettings {
    const cookie = CookieWrapper.GetInstance()
    this.sound ??= {
      music_switch: cookie.GetMusicSwitch() === 'true',
      sound_effect_switch: cookie.GetSoundEffectSwitch() === 'true',
      music_value: Number(cookie.GetMusicValue()),
      sound_effect_value: Number(cookie.GetSoundEffectValue()),
    }
    return this.sound
  }
}
