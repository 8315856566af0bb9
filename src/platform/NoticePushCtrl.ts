/*
 * Works out how many seconds from now each wanted notice is due and feeds the results to the host
 * slowly, one per batch of frames. A reckoning reads the config, drops entries that are switched
 * off or have no text, and fills a queue that `Update` empties from its end. On mini-game hosts
 * that path is shut, and messages go to the web backend with a server time instead. Both paths
 * take the end of a feature's timer from `GetNotcieDelayTimeById`. `UpdateAllNotice` does nothing
 * until `OnRoleLoginComplete` has run.
 */
import { LogUtil } from '../core/logs/LogUtil'
import { ONE_DAY, ONE_HOUR, ONE_MIN, ONE_WEEK, TimeUtil } from '../core/TimeUtil'
import { Lan } from '../core/text/Language'
import { ConfigPhp } from '../declarations/ConfigPhp'
import { type NoticeId, NoticePushType, type WXMsgType, type WXNoticeID, WXNoticeStatus } from '../declarations/notices'
import { PublicClass } from '../declarations/PublicClass'
import { clock, type Handler } from '../engine'
import type { RoleId } from '../net/RoleId'
import { FeatureDelay } from './feature_delays'
import { hostPage } from './host_page'
import { type NoticeEntry, NoticePushData, type Offset, type WeeklyTime } from './NoticePushData'
import { BackendUrl, PlatformConfig } from './platform_config'
import { PlatformSDK } from './platform_sdk'

const FIRST_NOTICES_AFTER = 30_000
const FRAMES_BETWEEN_NOTICES = 100

interface Notice {
  title: string
  content: string
  secondsDelayed: number
}

/**
 * Calls the player back to the game: by notices that the device shows at their time, or on the mini-game hosts by
 * messages that the web backend sends.
 */
export class NoticePushCtrl {
  private static _Instance: NoticePushCtrl | null = null
  private readonly m_data = new NoticePushData()
  private m_mainrole_info_inited = false
  private need_delay_notice = false
  /** Notices that wait for the host, which gets them one by one. */
  private delay_notice_push_list: Notice[] = []
  private cur_index = 0
  /**
   * Entries of a type without a handler here are passed over silently.
   */
  private readonly m_type_func_map: Partial<Record<NoticePushType, (entry: NoticeEntry) => void>> = {
    [NoticePushType.NPT_DAILY]: entry => this.CalDailyNotice(entry),
  }

  static GetInstance(): NoticePushCtrl {
    NoticePushCtrl._Instance ??= new NoticePushCtrl()
    return NoticePushCtrl._Instance
  }

  GetData(): NoticePushData {
    return this.m_data
  }

  ResetData(): void {
    this.m_mainrole_info_inited = false
  }

  OnRoleLoginComplete(): void {
    this.m_mainrole_info_inited = true
    clock.once(FIRST_NOTICES_AFTER, this, this.UpdateAllNotice)
  }

  Update(): void {
    if (PlatformSDK.onMiniGame || !this.need_delay_notice) return
    // The counter is tested before it grows. From 0 the first notice leaves on the 102nd call; the
    // reset and the increment below then leave 1, so later ones follow every 101 calls.
    if (this.cur_index > FRAMES_BETWEEN_NOTICES) {
      const notice = this.delay_notice_push_list.pop()
      if (notice) PlatformSDK.PushNotification(notice.title, notice.content, notice.secondsDelayed)
      this.cur_index = 0
    }
    // Goes false once the queue is empty, so later frames return at the top until the next
    // reckoning.
    this.need_delay_notice = this.delay_notice_push_list.length > 0
    this.cur_index++
  }

  /** Reckons all device notices anew. Features call it when one of their timers changes. */
  UpdateAllNotice(): void {
    if (PlatformSDK.onMiniGame || !this.m_mainrole_info_inited) return
    // What the host already holds has to go first, or the new reckoning would add the same notices
    // a second time. `CalNoticeInfo` alone cancels nothing and does not look at the login.
    PlatformSDK.CancelNotification()
    this.CalNoticeInfo()
  }

  /** Also called by the shells. */
  CalNoticeInfo(): void {
    if (PlatformSDK.onMiniGame) return
    this.need_delay_notice = true
    // Whatever still waits from the last reckoning is dropped, and the count of frames starts
    // over. Another reckoning within the first 101 frames therefore puts off the first notice
    // again.
    this.delay_notice_push_list = []
    this.cur_index = 0
    for (const entry of this.m_data.GetNoticeConifg()) {
      if (entry.push_word && this.m_data.GetSwitchStatusByID(entry.id)) this.m_type_func_map[entry.type]?.(entry)
    }
  }

  /** Seconds until the timer of a feature ends, -1 when none runs. */
  GetNotcieDelayTimeById(id: number): number {
    return FeatureDelay(id)
  }

  /** Asks the player to allow messages of these kinds; neither handler runs when there is nothing to ask. */
  RequestSubscribeMessageByMsgType(
    msg_types: WXMsgType | WXMsgType[],
    complete?: Handler | null,
    fail?: Handler | null,
  ): void {
    const ids = [msg_types].flat().map(type => this.m_data.GetTemplateID(type))
    // Kinds without a template on this host drop out here, together with those the player has
    // turned down.
    const allowed = ids.filter(id => id !== undefined && this.IsMessageCanSubscribe(id))
    if (!allowed.length) return
    const refused = () => {
      LogUtil.Warn('NoticePushCtrl', `RequestSubscribeMessage Fail tmpidArr = ${allowed}`)
      fail?.run()
    }
    // If the page has no `SubscribeMgr` the call ends here without running either handler, so
    // callers must not wait for one.
    hostPage.SubscribeMgr?.requestSubscribeMessage?.(allowed, () => complete?.run(), refused)
  }

  IsMessageCanSubscribe(template_id?: string): boolean {
    const settings = hostPage.subscriptionsSetting
    if (!template_id || !settings?.mainSwitch) return false
    // A template the player has not decided on counts as accepted and can still be asked for. Any
    // other recorded status rules it out, and so does a main switch that is off.
    return (settings.itemSettings?.[template_id] ?? WXNoticeStatus.WXNS_ACCEPT) === WXNoticeStatus.WXNS_ACCEPT
  }

  /** Kind and data of a push, as `RequestWxPushMessage` takes them. */
  GetWxNoticeInfo(
    id: WXNoticeID,
    name?: string | null,
    value?: number | string | null,
    rank_type?: string | null,
  ): [WXMsgType, string] | [null, null] {
    const node = this.m_data.GetWXNode(id)
    if (!node) return [null, null]
    // A `value` of 0 or an empty string is left out of the data, just like null.
    const data = {
      type: Lan(node.item_name, name ?? ''),
      desc: node.push_word,
      ...(value ? { value } : {}),
      ...(rank_type ? { rank_type } : {}),
    }
    return [node.msg_type, JSON.stringify(data)]
  }

  /** Has the web backend push a message to a role at a server time, 0 for at once. */
  RequestWxPushMessage(
    id: WXNoticeID,
    msg_type: WXMsgType | null,
    role: RoleId | null,
    msg_data: string | null,
    later_send_time: number | null,
  ): void {
    if (!PlatformSDK.onMiniGame || !this.IsPushWanted(id)) return
    // Nulls from `GetWxNoticeInfo` for an unknown id end here, so its result can be passed on
    // unchecked. The time is compared with null and not tested for truth, because 0 is a valid
    // time.
    if (msg_type === null || !role || msg_data === null || later_send_time === null) return
    const { PhpNet, LoginHelper, MainRoleInfo, UserInfo } = PublicClass
    // The platform name at hand belongs to this player, so a message to another role carries an
    // empty one.
    const own = role.Equal(MainRoleInfo.GetInstance().GetMainRoleId())
    const params = {
      s_id: role.server_id,
      ditch_name: PlatformConfig.DitchName,
      login_ditch_name: LoginHelper.GetLoginDitchName(),
      role_id: role.role_id,
      plat_user_name: own ? UserInfo.platform_name : '',
      msg_type,
      msg_data,
      later_send_time,
    }
    // A push counts as accepted only with code 1 and the text '0' as state. Anything else is
    // logged and not tried again.
    const answered = (code: number, state?: string) => {
      if (code !== 1 || state !== '0') LogUtil.Warn('NoticePushCtrl', '推送失败')
    }
    PhpNet.RequestPhp(BackendUrl(ConfigPhp.WXPush), false, params, this, answered)
  }

  /** Mini-game hosts tell the player when a timer of the game runs out. */
  PushWhenDue(id: WXNoticeID, timer: NoticeId, name?: string, value?: number, rank_type?: string): void {
    const delay = PlatformSDK.onMiniGame ? this.GetNotcieDelayTimeById(timer) : 0
    // Covers three cases at once: another kind of host, no running timer (-1) and a timer that is
    // already at its end (0).
    if (delay <= 0) return
    const [msg_type, msg_data] = this.GetWxNoticeInfo(id, name, value, rank_type)
    const role_id = PublicClass.MainRoleInfo.GetInstance().GetMainRoleId()
    // The backend wants a point in time, not a span: a delay of 90 at server time 1000 is sent as
    // 1090.
    this.RequestWxPushMessage(id, msg_type, role_id, msg_data, TimeUtil.ServerTime() + delay)
  }

  RequestWxPushMessageRightNow(
    id: WXNoticeID,
    msg_type: WXMsgType | null,
    role: RoleId | null,
    msg_data: string | null,
  ): void {
    this.RequestWxPushMessage(id, msg_type, role, msg_data, 0)
  }

  private IsPushWanted(id: WXNoticeID): boolean {
    const settings = PublicClass.SettingCrtl.GetInstance().GetSettingData()
    if (!settings.GetNoticeSwitch()) return false
    const index = settings.GetWXNoticeInfoIndex(id)
    // The main switch above outranks the single ones. A message without a switch of its own is
    // wanted, and the `!` relies on the settings having an entry for every index they give out.
    return index === undefined || settings.GetNoticeInfoByIndex(index)!.notice_switch
  }

  private CalDailyNotice({ id, item_name, push_word, regular_time = [], since_logout = [] }: NoticeEntry): void {
    const feature_delay = this.GetNotcieDelayTimeById(id)
    const delays = [
      ...since_logout.map(secondsOf),
      ...regular_time.flatMap(untilWeekly),
      ...(feature_delay < 0 ? [] : [feature_delay]),
    ]
    // The comparison function is needed because a plain sort compares as text and puts 3600 before
    // 60. Within an entry the shortest delay is queued first, and as `Update` takes from the end,
    // the longest is sent first.
    for (const secondsDelayed of delays.sort((a, b) => a - b)) {
      this.delay_notice_push_list.push({ title: item_name, content: push_word!, secondsDelayed })
    }
  }
}

const secondsOf = ({ D, H, M }: Offset): number => D * ONE_DAY + H * ONE_HOUR + M * ONE_MIN

/** Seconds until the next X such moments on the player's own clock. */
function untilWeekly({ W, H, M, X }: WeeklyTime): number[] {
  const now = TimeUtil.GetDate(TimeUtil.ServerTime())
  const second = now.hour * ONE_HOUR + now.minute * ONE_MIN + now.second
  // Negative when the moment has already passed this week. On Wednesday at 10:00, Monday 9:00
  // gives -2 * 86400 + 32400 - 36000 = -176400.
  const first = (W - now.week) * ONE_DAY + H * ONE_HOUR + M * ONE_MIN - second
  // A passed moment moves on by one week, here to 428400, while exactly 0 stays and means now. An
  // X below 1 still gives one time.
  return Array.from({ length: Math.max(X, 1) }, (_, week) => (first < 0 ? first + ONE_WEEK : first) + week * ONE_WEEK)
}
