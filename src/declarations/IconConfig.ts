import type { IconType } from './IconType'

/** How a feature opens. */
export enum IconOpenType {
  Level = 0,
  /** At once. */
  TaskOpen = 1,
  TaskComplete = 2,
  /** By a test of its own. */
  Custom = 3,
  /** By its level; its icon comes and goes with its feature. */
  Manually = 4,
}

/** From this level on a feature isn't available at all. */
export const UNAVAILABLE_LEVEL = 10000

/** A feature in the table of icons. Days are those of the server, which opens on day 1. */
export interface IconConfig {
  id: IconType
  open_type: IconOpenType
  level: number
  finish_task_id?: number
  /** The days on which it can be open. */
  kaifu_begin_day?: number
  kaifu_end_day?: number
  /** The days on which its icon shows. */
  s_open_day?: number
  e_open_day?: number
  /** Channels that have it; all without this. */
  ditch_id?: number[]
  /** Its picture on the activity bar. */
  icon_res_name?: string
  /** 1: its opening is celebrated, with this picture, which then flies to this icon of the main screen. */
  new_function_unlock?: number
  icon_name?: string
  small_icon_res?: string
}
