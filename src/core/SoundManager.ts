/*
 * Turns sound names into file paths, plays them through the engine and frees files that have gone
 * unused. Effects, skills, clicks and guide sounds share one path through Play, which counts
 * running plays per file and sets the tick at which the file may go; Update then unloads what is
 * both silent and due. Background music takes its own path, one piece at a time, outside that
 * bookkeeping. Guide sounds come from a configuration table, triggered by calls or by events bound
 * in the constructor, and one may lead to another.
 */
import { BaseEventType, type GameEvents, TaskEventName } from '../declarations/events'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { type Channel, clock, Handler, sound } from '../engine'
import { PlatformSDK } from '../platform/platform_sdk'
import { CookieKey } from './CookieKey'
import { CookieWrapper } from './CookieWrapper'
import { EventSystem } from './EventSystem'
import { JsonConfigManager } from './JsonConfigManager'

export const GameBgmName = 'tova_bgm'
export const FightBgmName = 'fight'

/** Click sounds; the member's name is its key in the sound table. */
export enum UISoundType {
  UI_NORMAL = 0,
  UI_COMMON_VIEW = 1,
  UI_MIAN_ADVENTURE = 2,
  UI_MIAN_ACTIVITY = 3,
  UI_MAIN_TAB = 4,
  UI_MAIN_LEFT = 5,
  UI_MAIN_EQUIP = 6,
  UI_VICTORY = 7,
  UI_FAIL = 8,
  UI_GET_ITEM = 9,
  UI_GET_TASK_ITEM = 10,
}

/** Kinds of sounds in the order of their folders. */
enum ChannelType {
  GUIDE_TYPE = 'guide',
  EFFECT_TYPE = 'effect',
  UI_TYPE = 'ui',
  SKILL_TYPE = 'skill',
}

interface GuideEntry {
  sound_name: string
  delay_time?: number
  /**
   * A key in the play_next_sound group, not the name of a file.
   */
  finished_next_sound?: string
}
type GuideGroup = 'new_function_unlock' | 'other_guide' | 'first_open_view' | 'task_guide' | 'play_next_sound'

/**
 * Each part may be missing: clicks and guide sounds then stay silent, and volume factors count as
 * 1.
 */
interface SoundConfig {
  UISounds?: Record<string, { sound_name: string; is_loop: number }>
  GuideSounds?: Partial<Record<GuideGroup, Record<string, GuideEntry>>>
  VolumeConfig?: Record<string, number>
}

/** A loaded file. It is freed once nothing plays it and its time has come. */
interface SoundInfo {
  /**
   * The tick from which the file may be freed, not the tick at which it was last played.
   */
  last_tick: number
  /**
   * Plays started and not yet ended; above 0 the file is kept, however old it is.
   */
  play_count: number
}

/** Plays all music and sounds, and keeps what is played often in memory. */
export class SoundManager {
  private static _Instance: SoundManager | null = null
  private readonly sound_list = new Map<string, SoundInfo>()
  private readonly audio_format_suffix = PlatformSDK.onNativeEngineiOS ? '.ogg' : '.mp3'
  /**
   * The full path of the current music; empty when there is none.
   */
  private bgm_name = ''
  private bgm_channel: Channel | null = null
  private bgm_config_volume = 1
  /**
   * The latest guide sound, kept after its end as well, so its channel must be asked whether it
   * has stopped.
   */
  private guide_sound: { file: string; channel: Channel } | null = null

  static GetInstance(): SoundManager {
    SoundManager._Instance ??= new SoundManager()
    return SoundManager._Instance
  }

  constructor() {
    const events = EventSystem.GetInstance()
    events.Bind(BaseEventType.VIEW_OPENED, new Handler(this, this.PlayFirstOpenViewGuideSound), this)
    events.Bind(TaskEventName.TASK_ACCEPT, new Handler(this, this.PlayTaskAcceptGuideSound), this)
  }

  PlayGameBgm(is_fight_scene = false): void {
    this.PlayBackMusic(is_fight_scene ? FightBgmName : GameBgmName, 0)
  }

  /** Music that plays already goes on without a restart. */
  PlayBackMusic(sound_name: string, is_loop: number): void {
    const file = `${Global.SoundDirPath}scene/${sound_name}.mp3`
    if (!this.GetSettings().GetMusicSwitch() || file === this.bgm_name) return
    // Must run before the new path is stored, since it unloads the file that bgm_name still points
    // to.
    this.DestroyBackMusic()
    this.bgm_name = file
    this.bgm_channel = sound.playMusic(file, is_loop)
    // The factor has to be in place before SetMusicVolume multiplies by it: a factor of 0.5 with a
    // setting of 80 gives a volume of 0.4.
    this.bgm_config_volume = this.GetVolumeFactor(sound_name)
    this.SetMusicVolume(this.GetSettings().GetMusicValue())
  }

  DestroyBackMusic(): void {
    if (!this.bgm_name) return
    sound.stopMusic()
    sound.unload(this.bgm_name)
    this.bgm_name = ''
    this.bgm_channel = null
  }

  ResumeAllSound(): void {
    this.bgm_channel?.resume()
  }

  SetMusicVolume(value: number): void {
    if (this.bgm_channel) this.bgm_channel.volume = (this.bgm_config_volume * value) / 100
  }

  PlayEffectSound(sound_name: string, is_loop = 1): void {
    if (sound_name) this.Play(ChannelType.EFFECT_TYPE, sound_name, is_loop)
  }

  StopEffectSound(sound_name: string): void {
    const file = this.PathOf(ChannelType.EFFECT_TYPE, sound_name)
    const info = this.sound_list.get(file)
    if (!info) return
    // Keeps the stopped file for another full cache time, so that playing it again soon needs no
    // reload.
    info.last_tick = this.ExpiryTick()
    this.RemoveSound(file)
    sound.stop(file)
  }

  PlaySkillSound(sound_name: string, is_loop = 1): void {
    if (sound_name) this.Play(ChannelType.SKILL_TYPE, sound_name, is_loop)
  }

  PlayUISound(sound_type = UISoundType.UI_NORMAL): void {
    // The enum's reverse mapping gives the table key, such as UI_MAIN_TAB for 4; a number outside
    // the enum falls back to UI_NORMAL.
    const entry = this.GetConfigSound().UISounds?.[UISoundType[sound_type] ?? UISoundType[UISoundType.UI_NORMAL]!]
    if (entry) this.Play(ChannelType.UI_TYPE, entry.sound_name, entry.is_loop)
  }

  PlayNewFunctionUnlockGuideSound(icon_id: number): void {
    this.StartGuideEntry('new_function_unlock', icon_id)
  }

  PlayOtherGuideSound(key: string): void {
    this.StartGuideEntry('other_guide', key)
  }

  /** Frees what nothing plays and nobody has started for a while. */
  Update(_elapse_time: number, real_time: number): void {
    // real_time must run on the same clock as Global.CurrentFrameTick, from which the expiry ticks
    // are made.
    this.Free(info => info.last_tick <= real_time)
  }

  QuickFreeResource(): void {
    // Ignores the expiry tick, but Free still spares files that are playing.
    this.Free(() => true)
  }

  /** Plays a view's guide sound the first time that a role opens it. */
  private PlayFirstOpenViewGuideSound(_event_id: string, [view_key]: GameEvents[BaseEventType.VIEW_OPENED]): void {
    // Views without an entry leave here, before a mark is saved for them.
    if (!view_key || !this.GetGuideEntry('first_open_view', view_key)) return
    const cookie = CookieWrapper.GetInstance()
    const mark = CookieKey.FIRST_OPEN_VIEW_SOUND + view_key
    if (cookie.GetRoleCookie(mark)) return
    cookie.SaveRoleAlwaysCookie(mark, true)
    this.StartGuideEntry('first_open_view', view_key)
  }

  private PlayTaskAcceptGuideSound(_event_id: string, [task_id]: GameEvents[TaskEventName.TASK_ACCEPT]): void {
    if (task_id) this.StartGuideEntry('task_guide', task_id)
  }

  private StartGuideEntry(group: GuideGroup, key: string | number): void {
    const entry = this.GetGuideEntry(group, key)
    if (!entry) return
    const start = () => this.PlayGuideSound(entry.sound_name, entry.finished_next_sound)
    // The delay passes before PlayGuideSound is called, so a guide sound that is running is cut
    // off when the new one starts, not when it is requested.
    if (entry.delay_time && entry.delay_time > 0) clock.once(entry.delay_time, this, start)
    else start()
  }

  /** A newer guide sound cuts the older one off, which then starts no next one. */
  private PlayGuideSound(sound_name: string, next_sound_name?: string): void {
    if (!sound_name) return
    if (this.guide_sound && !this.guide_sound.channel.stopped) {
      this.guide_sound.channel.stop()
      // Takes the interrupted play off the count; a count left above 0 would keep the file in
      // memory.
      this.RemoveSound(this.guide_sound.file)
    }
    const channel = this.Play(ChannelType.GUIDE_TYPE, sound_name, 1, () => {
      if (next_sound_name) this.StartGuideEntry('play_next_sound', next_sound_name)
    })
    // Becomes null when nothing was played, for example with sound effects switched off.
    this.guide_sound = channel && { file: this.PathOf(ChannelType.GUIDE_TYPE, sound_name), channel }
  }

  private Play(type: ChannelType, sound_name: string, is_loop: number, finished?: () => void): Channel | null {
    const settings = this.GetSettings()
    if (!settings.GetSoundEffectSwitch()) return null
    const file = this.PathOf(type, sound_name)
    const info = this.sound_list.get(file) ?? { last_tick: 0, play_count: 0 }
    this.sound_list.set(file, info)
    // Tick and count are set before the engine is called, so that a play that ends or fails finds
    // its entry. Each new play also pushes the expiry back for the whole file.
    info.last_tick = this.ExpiryTick()
    info.play_count++
    const channel = sound.play(file, is_loop, () => {
      this.RemoveSound(file)
      finished?.()
    })
    if (channel) channel.volume = (this.GetVolumeFactor(sound_name) * settings.GetSoundEffectValue()) / 100
    else this.RemoveSound(file)
    return channel
  }

  private RemoveSound(file: string): void {
    const info = this.sound_list.get(file)
    // Stops at 0, so an end reported for a play that was already taken off does no harm to the
    // count.
    if (info && info.play_count > 0) info.play_count--
  }

  private Free(expired: (info: SoundInfo) => boolean): void {
    for (const [file, info] of this.sound_list) {
      if (info.play_count > 0 || !expired(info)) continue
      sound.unload(file)
      // The next play of this file starts with a fresh entry.
      this.sound_list.delete(file)
    }
  }

  private PathOf(type: ChannelType, sound_name: string): string {
    // An effect named open becomes effect/open.mp3 below the sound directory, or .ogg with the
    // native iOS engine. Music does not use this suffix.
    return `${Global.SoundDirPath}${type}/${sound_name}${this.audio_format_suffix}`
  }

  private ExpiryTick(): number {
    return Global.CurrentFrameTick + Global.SoundCacheTime
  }

  private GetConfigSound(): SoundConfig {
    return (JsonConfigManager.GetInstance().GetJson('config_sound') as SoundConfig | undefined) ?? {}
  }

  private GetGuideEntry(group: GuideGroup, key: string | number): GuideEntry | undefined {
    return this.GetConfigSound().GuideSounds?.[group]?.[key]
  }

  private GetVolumeFactor(sound_name: string): number {
    // Looked up by the bare sound name, so sounds of different kinds with the same name share a
    // factor.
    return this.GetConfigSound().VolumeConfig?.[sound_name] ?? 1
  }

  private GetSettings() {
    return PublicClass.SettingData.GetInstance()
  }
}
