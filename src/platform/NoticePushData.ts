import { CookieKey } from '../core/CookieKey'
import { CookieWrapper } from '../core/CookieWrapper'
import { JsonConfigManager } from '../core/JsonConfigManager'
import type { NoticePushType, WXMsgType, WXNoticeID } from '../declarations/notices'
import { PlatformSDK } from './platform_sdk'

/** X times, a week apart. W is the day of the week, from 0 for Sunday. */
export interface WeeklyTime {
  W: number
  H: number
  M: number
  X: number
}

/** So long after the notices were reckoned. */
export interface Offset {
  D: number
  H: number
  M: number
}

export interface NoticeEntry {
  id: number
  type: NoticePushType
  item_name: string
  push_word?: string
  regular_time?: WeeklyTime[]
  since_logout?: Offset[]
}

interface PushNode {
  item_name: string
  push_word: string
  msg_type: WXMsgType
}

interface NoticeConfig {
  notice?: NoticeEntry[]
  template_id?: Record<string, string>
  SQ_template_id?: Record<string, string>
  wx_notice?: Record<string, PushNode>
  dayly_rank_end_tip?: string
  weekly_rank_end_tip?: string
}

/** The notices that there are, and which of them the player wants. */
export class NoticePushData {
  /** Notices are on until the role switches them off. */
  GetSwitchStatusByID(id: number): boolean {
    const switches = CookieWrapper.GetInstance().GetRoleCookie(CookieKey.NOTICE_PUSH_SETTING_DATA)
    return switches?.[id] ?? true
  }

  GetConifg(): NoticeConfig {
    return (JsonConfigManager.GetInstance().GetJson('config_notice_push') ?? {}) as NoticeConfig
  }

  GetNoticeConifg(): NoticeEntry[] {
    return this.GetConifg().notice ?? []
  }

  GetDaylyRankEndTip(): string | undefined {
    return this.GetConifg().dayly_rank_end_tip
  }

  GetWeeklyRankEndTip(): string | undefined {
    return this.GetConifg().weekly_rank_end_tip
  }

  GetWXNode(id: WXNoticeID): PushNode | undefined {
    return this.GetConifg().wx_notice?.[id]
  }

  /** The message template behind a kind of subscription; only the mini-game hosts have any. */
  GetTemplateID(type: WXMsgType): string | undefined {
    if (PlatformSDK.onWxMiniGame) return this.GetConifg().template_id?.[type]
    return PlatformSDK.onQQMiniGame ? this.GetConifg().SQ_template_id?.[type] : undefined
  }
}
