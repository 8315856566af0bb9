import { SysInfoType } from '../../src/declarations/messages'
import type { Words } from './recipe'

export type { Item } from '../items/item'

/** What the player reads when the server refuses something. `assets/errorcodes/*.ts` export them by their number. */
export interface ErrorCode {
  error_content: Words | string
  /** The layer that shows it. */
  sysinfo_type: SysInfoType
}

export const refusal = (text: Words | string): ErrorCode => ({ error_content: text, sysinfo_type: SysInfoType.NORMAL })
export const warning = (text: Words | string): ErrorCode => ({ error_content: text, sysinfo_type: SysInfoType.WARNING })

/** The text behind a question mark. `assets/help/*.ts` export them by their key. */
export interface Question {
  title: Words
  content: Words[]
  /** A screen that the help button of a tabbed window opens in place of the text. */
  view_key?: string
}
