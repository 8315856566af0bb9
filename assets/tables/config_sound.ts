/** Counts the plays: 1 is once. */
const once = (sound_name: string) => ({ sound_name, is_loop: 1 })

/**
 * A plain entry needs the name alone; the delay and the follow-up are given only where they are
 * wanted.
 */
interface GuideSound {
  sound_name: string
  /** In ms. */
  delay_time?: number
  /** A key of `play_next_sound`. */
  finished_next_sound?: string
}
/**
 * Any string is accepted as a key, so a misspelled occasion passes the compiler.
 */
type GuideSounds = Record<string, GuideSound>

/**
 * Pairs for the ids 0 to 99, all with the same sound after 200 ms. An id from 100 on has no entry.
 */
const features = Array.from({ length: 100 }, (_, id) => [id, { sound_name: 'new_function', delay_time: 200 }])

/**
 * The casts allow a lookup by any string, but they also hide that the result can be undefined, so
 * readers must allow for a missing entry.
 */
export default {
  UISounds: {
    UI_NORMAL: once('click'),
    UI_COMMON_VIEW: once('window'),
    UI_MIAN_ADVENTURE: once('adventure'),
    UI_MIAN_ACTIVITY: once('activity'),
    UI_MAIN_TAB: once('place'),
    UI_MAIN_LEFT: once('companion'),
    UI_MAIN_EQUIP: once('equipment'),
    UI_VICTORY: once('victory'),
    UI_FAIL: once('fail'),
    UI_GET_ITEM: once('get_item'),
    UI_GET_TASK_ITEM: once('get_task_item'),
  },
  GuideSounds: {
    new_function_unlock: Object.fromEntries(features) as GuideSounds,
    other_guide: {
      role_create_finish: { sound_name: 'new_function', delay_time: 400 },
      first_daily_welfare: { sound_name: 'gift', delay_time: 300 },
      first_enter_other_manor: { sound_name: 'hint' },
      get_new_mail: { sound_name: 'hint' },
      get_new_title: { sound_name: 'new_function' },
      first_finish_handbook_task: { sound_name: 'gift' },
    } as GuideSounds,
    first_open_view: {} as GuideSounds,
    task_guide: {} as GuideSounds,
    play_next_sound: {} as GuideSounds,
  },
  VolumeConfig: {} as Record<string, number>,
}
