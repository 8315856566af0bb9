import { BaseEventType } from '../declarations/events'
import { Global } from '../declarations/Global'
import { storage } from '../engine'
import { EventSystem } from './EventSystem'
import { type TimeInfo, TimeUtil } from './TimeUtil'

const CommonCookie = 'common_cookie'
const AccountCookie = 'account_cookie'
const RoleCookie = 'role_cookie'
const CookieVersion = 1
const SAVE_PERIOD = 1
const CLEAR_PERIOD = 300

/** Scope of a value: the device, the account or the role that is logged in. */
export enum CookieLevelType {
  Common = 1,
  Account = 2,
  Role = 3,
}

export enum CookieTimeType {
  /** Gone once the device's date is another one. */
  TYPE_DAY = 1,
  TYPE_ALWAYS = 2,
}

interface StoredItem {
  value: unknown
  time_type: CookieTimeType
  save_date: TimeInfo
}
/** Expired items stay as null. Without prototype, because players choose some of the keys. */
type Items = Record<string, StoredItem | null | undefined>
type Json = Record<string, any>
type Switch = 'true' | 'false'

const toMap = (value: unknown): Json =>
  Object.assign(Object.create(null), value && typeof value === 'object' && !Array.isArray(value) ? value : {})

/** Takes the map at a key, made anew when it is missing or damaged. */
function mapAt(holder: Json, key: string): Json {
  const map = toMap(holder[key])
  holder[key] = map
  return map
}

/** Small values that the server doesn't keep for the player, in the page's local storage. */
export class CookieWrapper {
  private static _Instance: CookieWrapper | null = null
  private readonly _login_cookie_list = new Map<string, unknown>()
  private readonly common = toMap(storage.read(CommonCookie))
  private readonly accounts = toMap(storage.read(AccountCookie))
  private account_items: Items | null = null
  private role_items: Items | null = null
  /** Entries of the device's scope that aren't written yet. */
  private common_changes: Json = {}
  private _account_info_changed = false
  private _cur_account_name = ''
  private role_key = ''
  private next_save_time = 0
  private next_clear_time = 0

  static GetInstance(): CookieWrapper {
    CookieWrapper._Instance ??= new CookieWrapper()
    return CookieWrapper._Instance
  }

  constructor() {
    this.OpenCommon(this.common)
    EventSystem.GetInstance().FireNextFrame(BaseEventType.COOKIE_COMMON_INITED)
  }

  /** Sets what is the same at every start, fills in what is missing, and sweeps. */
  private OpenCommon(common: Json): void {
    const fixed = { FullScreen: 0, MaxSize: 0, WinWidth: Global.UIStandardWidth, WinHeight: Global.UIStandardHeight }
    Object.assign(common, fixed, { __Version: CookieVersion })
    common.LogoVersion ||= {}
    for (const name of ['music_switch', 'sound_effect_switch']) common[name] ||= 'true'
    for (const name of ['music_value', 'sound_effect_value']) common[name] ||= '100'
    const login = mapAt(common, 'login_data')
    mapAt(login, 'server_info')
    for (const name of ['last_account', 'last_time', 'last_ticket']) login[name] ||= ''
    this.ClearOverdueItem(common)
  }

  /** Opens the account's scope and closes the role's. */
  InitAccountValue(account_name: string): void {
    this.SaveCookieFile(0)
    this.role_items = null
    this._cur_account_name = account_name
    this.account_items = mapAt(this.TakeAccount(), CommonCookie)
    this.ClearOverdueItem(this.account_items)
    EventSystem.GetInstance().FireNextFrame(BaseEventType.COOKIE_ACCOUNT_INITED)
  }

  InitRoleValue(role_id: { GetKey(): string }): void {
    if (!this.account_items || !this._cur_account_name) return
    this.role_key = role_id.GetKey()
    this.role_items = mapAt(mapAt(this.accounts[this._cur_account_name], RoleCookie), this.role_key)
    this.ClearOverdueItem(this.role_items)
    EventSystem.GetInstance().FireNextFrame(BaseEventType.COOKIE_ROLE_INITED)
  }

  /** Booleans are kept as the texts "true" and "false": GetSwitch reads them. */
  SaveCookie(level_type: CookieLevelType, time_type: CookieTimeType, key: string | number, value: unknown): void {
    const items = this.ItemsOf(level_type)
    if (!items || !time_type || !key || value === null || value === undefined) return
    const stored = typeof value === 'boolean' ? String(value) : value
    items[key] = { value: stored, time_type, save_date: TimeUtil.GetCurDate() }
    if (level_type === CookieLevelType.Common) this.common_changes[key] = items[key]
    else this._account_info_changed = true
  }

  GetCookie(level_type: CookieLevelType, key: string | number): any {
    return key ? this.ItemsOf(level_type)?.[key]?.value : undefined
  }

  /** A stored boolean, or the default as long as there is none. */
  GetSwitch(level_type: CookieLevelType, key: string, is_on_by_default = false): boolean {
    return (this.GetCookie(level_type, key) ?? String(is_on_by_default)) === 'true'
  }

  SaveCommonDayCookie(key: string, value: unknown): void {
    this.SaveCookie(CookieLevelType.Common, CookieTimeType.TYPE_DAY, key, value)
  }

  SaveCommonAlwaysCookie(key: string, value: unknown): void {
    this.SaveCookie(CookieLevelType.Common, CookieTimeType.TYPE_ALWAYS, key, value)
  }

  /** Not for switches: see `GetSwitch`. */
  GetCommonDayCookie(key: string): any {
    return this.GetCookie(CookieLevelType.Common, key)
  }

  SaveRoleDayCookie(key: string, value: unknown): void {
    this.SaveCookie(CookieLevelType.Role, CookieTimeType.TYPE_DAY, key, value)
  }

  SaveRoleAlwaysCookie(key: string, value: unknown): void {
    this.SaveCookie(CookieLevelType.Role, CookieTimeType.TYPE_ALWAYS, key, value)
  }

  /** Not for switches: see `GetSwitch`. */
  GetRoleCookie(key: string): any {
    return this.GetCookie(CookieLevelType.Role, key)
  }

  /** Values for the rest of this run, never stored. */
  SaveLoginCookie(key: string, value: unknown): void {
    this._login_cookie_list.set(key, value)
  }

  GetLoginCookie(key: string): any {
    return this._login_cookie_list.get(key)
  }

  get LastAccount(): string {
    return this.common.login_data.last_account
  }

  set LastAccount(account_name: string) {
    this.common.login_data.last_account = account_name
    this.common_changes.login_data = this.common.login_data
  }

  SetServerInfo(account_name: string, server_info: string): void {
    this.common.login_data.server_info[account_name] = server_info
    this.common_changes.login_data = this.common.login_data
  }

  GetMusicSwitch(): Switch {
    return this.common.music_switch
  }

  GetSoundEffectSwitch(): Switch {
    return this.common.sound_effect_switch
  }

  GetMusicValue(): string {
    return this.common.music_value
  }

  GetSoundEffectValue(): string {
    return this.common.sound_effect_value
  }

  SetMusicSwitch(flag: boolean): void {
    this.SetSetting('music_switch', flag)
  }

  SetSoundEffectSwitch(flag: boolean): void {
    this.SetSetting('sound_effect_switch', flag)
  }

  SetMusicValue(value: number): void {
    this.SetSetting('music_value', value)
  }

  SetSoundEffectValue(value: number): void {
    this.SetSetting('sound_effect_value', value)
  }

  Update(elapse_time: number): void {
    this.ClearAllOverdueItem(elapse_time, false)
    this.SaveCookieFile(elapse_time, false)
  }

  /** Writes what changed, once a second or at once when forced. What can't be written is tried again. */
  SaveCookieFile(elapse_time: number, force_save = true): void {
    this.next_save_time -= elapse_time
    if (this.next_save_time > 0 && !force_save) return
    this.next_save_time = SAVE_PERIOD
    if (Object.keys(this.common_changes).length) {
      // Another tab may have changed other entries.
      const common = { ...this.common, ...toMap(storage.read(CommonCookie)), ...this.common_changes }
      this.OpenCommon(common)
      if (storage.write(CommonCookie, common)) this.common_changes = {}
    }
    if (this._account_info_changed && this.role_items) {
      const account = this.TakeAccount()
      account[CommonCookie] = this.account_items
      mapAt(account, RoleCookie)[this.role_key] = this.role_items
      this._account_info_changed = !storage.write(AccountCookie, this.accounts)
    }
  }

  ClearAllOverdueItem(elapse_time: number, force_clear = true): void {
    this.next_clear_time -= elapse_time
    if (this.next_clear_time > 0 && !force_clear) return
    this.next_clear_time = CLEAR_PERIOD
    for (const items of [this.common, this.account_items, this.role_items]) if (items) this.ClearOverdueItem(items)
  }

  ClearOverdueItem(handle_list: Items): void {
    const { year, month, day } = TimeUtil.GetCurDate()
    for (const [key, item] of Object.entries(handle_list)) {
      const saved = item?.save_date
      if (!saved || item.time_type === CookieTimeType.TYPE_ALWAYS) continue
      if (saved.year !== year || saved.month !== month || saved.day !== day) handle_list[key] = null
    }
  }

  /** The open account, after a new look at what is stored: another tab may have written for other roles. */
  private TakeAccount(): Json {
    // What the browser had no space for is only in memory: it stays there for a role that enters again.
    if (this.role_items || !this._account_info_changed) Object.assign(this.accounts, toMap(storage.read(AccountCookie)))
    const account = mapAt(this.accounts, this._cur_account_name)
    account.__Version = CookieVersion
    return account
  }

  private ItemsOf(level_type: CookieLevelType): Items | null {
    if (level_type === CookieLevelType.Common) return this.common
    if (level_type === CookieLevelType.Account) return this.account_items
    return level_type === CookieLevelType.Role ? this.role_items : null
  }

  private SetSetting(name: string, value: boolean | number): void {
    this.common[name] = this.common_changes[name] = String(value)
  }
}
