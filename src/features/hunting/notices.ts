/*
 * Asks a mini-game host for a push message at the moment a timer runs out, and does nothing on
 * other platforms.
 */
import { TimeUtil } from '../../core/TimeUtil'
import type { NoticeId, WXNoticeID } from '../../declarations/notices'
import { PublicClass } from '../../declarations/PublicClass'
import { PlatformSDK } from '../../platform/platform_sdk'

export const notices = () => PublicClass.NoticePushCtrl.GetInstance()

/** Mini-game hosts tell the player when the timer ends. */
export function RequestPush(id: WXNoticeID, timer: NoticeId, value?: number): void {
  if (!PlatformSDK.onMiniGame) return
  const delay = notices().GetNotcieDelayTimeById(timer)
  // With no time left there is nothing to announce.
  if (delay <= 0) return
  const [msg_type, msg_data] = notices().GetWxNoticeInfo(id, '', value)
  const role_id = PublicClass.MainRoleInfo.GetInstance().GetMainRoleId()
  // The host gets a point in time, not a span: server time 1000 and a delay of 60 give 1060.
  notices().RequestWxPushMessage(id, msg_type, role_id, msg_data, TimeUtil.ServerTime() + delay)
}
