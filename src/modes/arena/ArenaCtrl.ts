import type { FBResult } from '../../battle/CompleteFBResultInfo'
import { EventSystem } from '../../core/EventSystem'
import { TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { type GameEvents, RoleEventName } from '../../declarations/events'
import {
  type ArenaRewardViewType,
  ArenaViewType,
  ArenaWord,
  GetCoinBonus,
  type RankRewardState,
  RankRewardType,
  RecordChange,
  WithCoinBonus,
} from '../../declarations/features/arena'
import { RoleSpecialInfoType } from '../../declarations/features/inspection'
import { NoticeId, WXMsgType, WXNoticeID } from '../../declarations/notices'
import { PublicClass } from '../../declarations/PublicClass'
import { clock, Handler } from '../../engine'
import type { RoleId } from '../../net/RoleId'
import { ProtocalCheckInfo } from '../../social/check_info/ProtocalCheckInfo'
import { UICreater } from '../../ui/base/UICreater'
import { Toast } from '../../ui/Toast'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { CommonBGDialog, OpenFramed } from '../../ui/windows/CommonBGDialog'
import { CommonBGView } from '../../ui/windows/CommonBGView'
import { MessageBox } from '../../ui/windows/MessageBox'
import { ArenaBaseView } from './ArenaBaseView'
import { ArenaChallengeView } from './ArenaChallengeView'
import { ArenaLogView } from './ArenaLogView'
import { ArenaReminds } from './ArenaReminds'
import { ArenaResultView } from './ArenaResultView'
import { ArenaRewardView } from './ArenaRewardView'
import { ProtocalArena } from './ProtocalArena'
import type { ArenaChallengeRecord, ChallengeRankItem } from './records'
import { GetTicketCap, GetTicketNum } from './screen_parts'

const VIEWS = {
  base_view: ArenaBaseView,
  challenge_view: ArenaChallengeView,
  reward_view: ArenaRewardView,
  log_view: ArenaLogView,
}
type View = keyof typeof VIEWS

const TABS = [
  ['base_view', ArenaWord.HomeTab],
  ['challenge_view', ArenaWord.ChallengeTab],
  ['reward_view', ArenaWord.RewardTab],
] as const
const TAB_HEIGHT = 883
const LOG_SIZE = [560, 964] as const

const WORD_NOT_CONNECTED = 6
/** Milliseconds after midnight, when the new day's times have come. */
const NOTICE_DELAY = 5000

const KeyOf = (name: View | 'tab_view' | 'log_dialog', is_cross: boolean) => `${is_cross ? 'cross_' : ''}arena_${name}`
const Opened = <Name extends View>(name: Name, is_cross: boolean) =>
  UICreater.GetOpenedView<InstanceType<(typeof VIEWS)[Name]>>(KeyOf(name, is_cross))
const notices = () => PublicClass.NoticePushCtrl.GetInstance()

/** The Arena of this server and the Honor Arena across servers: the same screens, once for each. */
export class ArenaCtrl extends ArenaReminds {
  private static _Instance: ArenaCtrl | null = null
  private is_send_notice = false

  static GetInstance(): ArenaCtrl {
    ArenaCtrl._Instance ??= new ArenaCtrl()
    return ArenaCtrl._Instance
  }

  private constructor() {
    super()
    this.RegisterSide(false, 'arena', 'QT_ARENA')
    this.RegisterSide(true, 'honour_arena', 'QT_HONOUR_ARENA')
    const battle = PublicClass.BattleCtrl.GetInstance()
    UICreater.RegisterView(battle.arena_result_view_name, ArenaResultView, battle, battle.GetBattleData())
    const answered = new Handler(this, this.OnCheckOtherRoleRet)
    EventSystem.GetInstance().Bind(RoleEventName.CHECK_OTHER_BRIEF_INFO_RET, answered, this)
  }

  override ResetData(): void {
    super.ResetData()
    this.is_send_notice = false
    clock.clearAll(this)
  }

  override OnZeroHour(): void {
    clock.once(NOTICE_DELAY, this, this.HandleWXNotice)
  }

  OpenViewFromMainUI(): void {
    PublicClass.MainNavigate.GetInstance().OpenArenaMenuBox()
  }

  OpenView(is_cross: boolean, tab_index = ArenaViewType.AVT_BASE_VIEW, sub_index?: ArenaRewardViewType): void {
    const window_key = KeyOf('tab_view', is_cross)
    const opened = UICreater.GetOpenedView<CommonBGView>(window_key)
    if (opened) opened.JumpToTab(tab_index, sub_index)
    else if (!is_cross || this.CheckCrossEntry()) {
      PublicClass.MainNavigate.GetInstance().CloseArenaMenuBox()
      UICreater.CreateView<CommonBGView>(window_key)?.OpenView(tab_index, sub_index)
      notices().RequestSubscribeMessageByMsgType(WXMsgType.WXNT_RANK_CLOSE)
    }
    this.CheckReminds(is_cross)
  }

  OpenLogView(is_cross: boolean): void {
    OpenFramed(KeyOf('log_dialog', is_cross))
    this.SetLogRemind(false, is_cross)
  }

  UpdateBaseViewRank(is_cross: boolean): void {
    Opened('base_view', is_cross)?.UpdateRankList()
  }

  UpdateRewardViewRank(is_cross: boolean): void {
    Opened('reward_view', is_cross)?.UpdateRank()
  }

  /** Only the Honor Arena sells its tickets itself. */
  ReqBuyChallengeItem(): void {
    const data = this.arena_data
    if (GetTicketNum(true) >= GetTicketCap(true)) {
      Toast(data.GetArenaWords(ArenaWord.TicketsFull))
      return
    }
    const [most_a_day, price] = data.GetCrossChallengeItemBuyInfo()
    const Buy = () => {
      if (data.GetTodayBuyCount() < most_a_day) ProtocalArena.GetInstance().CSBuyChallengeItem(1)
      else Toast(data.GetArenaWords(ArenaWord.NoPurchasesLeft))
    }
    const bought = data.GetTodayBuyCount()
    const question = data.GetArenaWords(ArenaWord.BuyTicket, price, bought, most_a_day, most_a_day - bought)
    UICreater.CreateLocalView(MessageBox, question, 'center').BindRightEvent(new Handler(this, Buy)).OpenDialog()
  }

  GetArenaReward({ is_cross, my_arena_score, is_win, is_revenge }: Partial<FBResult>): ItemPair[] {
    const rewards = this.arena_data.GetChallengeReward(is_cross === 1, my_arena_score, is_win === 1, is_revenge === 1)
    return WithCoinBonus(rewards, this.GetArenaRewardAddPercent())
  }

  /** The part by which a fight's coins rise. */
  GetArenaRewardAddPercent(): number {
    const welfare = PublicClass.WelfareCtrl.GetInstance()
    const card = welfare.IsForeverCardAlreadyBuy() && welfare.GetData().GetForeverCardConfig('arena_add_coin_percent')
    const rob = PublicClass.MainRoleInfo.GetInstance().GetMainRoleRob()
    return GetCoinBonus(card || 0, rob, PublicClass.WeekendActivityCtrl.GetInstance().GetArenaRewardCoinPrecent())
  }

  GetDailyRewardTimeInterval(): number {
    return this.arena_data.GetRewardInterval(RankRewardType.RRT_DAILY, false)
  }

  GetWeeklyRewardTimeInterval(): number {
    return this.arena_data.GetRewardInterval(RankRewardType.RRT_WEEKLY, false)
  }

  SCChallengeMyRankInfo(rank_index: number, is_cross: boolean): void {
    this.arena_data.SetChallengeMyRankInfo(rank_index, is_cross)
    this.UpdateRewardViewRank(is_cross)
    Opened('base_view', is_cross)?.UpdateRankSelf()
    if (is_cross || this.is_send_notice) return
    this.is_send_notice = true
    this.HandleWXNotice()
  }

  SCChallengeListInfo(list: ChallengeRankItem[], is_cross: boolean): void {
    this.arena_data.SetChallengeListInfo(list, is_cross)
    Opened('challenge_view', is_cross)?.UpdateChallengeList()
  }

  SCChallengeProtectInfo(user_id: RoleId, protect_time: number, is_cross: boolean): void {
    this.arena_data.SetChallengeProtectInfo(user_id, protect_time, is_cross)
    clock.later(this, this.UpdateRivals)
  }

  SCArenaChallengeInfo(day_state: RankRewardState, week_state: RankRewardState, is_cross: boolean): void {
    this.arena_data.SetArenaChallengeInfo(day_state, week_state, is_cross)
    Opened('reward_view', is_cross)?.UpdateRewardStatus()
    this.CheckReminds(is_cross)
  }

  SCArenaScoreInfo(score: number, is_cross: boolean): void {
    this.arena_data.SetArenaScoreInfo(score, is_cross)
    Opened('base_view', is_cross)?.UpdateScoreSelf()
    Opened('challenge_view', is_cross)?.UpdateRewardItem()
  }

  SCArenaFlushInfo(seconds: number, is_cross: boolean): void {
    this.arena_data.SetArenaFlushInfo(seconds, is_cross)
    Opened('challenge_view', is_cross)?.UpdateRefreshStatus()
  }

  SCArenaChallengeRecordInfo(list: ArenaChallengeRecord[], is_cross: boolean): void {
    this.arena_data.SetArenaChallengeRecordInfo(list, is_cross)
    Opened('log_view', is_cross)?.UpdateRecordList()
    list.forEach(AskBriefInfo)
  }

  SCArenaChallengeRecordInfoChange(change: RecordChange, record: ArenaChallengeRecord, is_cross: boolean): void {
    this.arena_data.SetArenaChallengeRecordInfoChange(change, record, is_cross)
    const view = Opened('log_view', is_cross)
    if (view) view.UpdateRecordList()
    else if (change !== RecordChange.Update) this.SetLogRemind(true, is_cross)
    AskBriefInfo(record)
  }

  private RegisterSide(is_cross: boolean, title: string, help_key: string): void {
    const data = this.arena_data
    for (const [name, View] of Object.entries(VIEWS)) {
      UICreater.RegisterView(KeyOf(name as View, is_cross), View, this, data, is_cross)
    }
    UICreater.RegisterView(
      KeyOf('tab_view', is_cross),
      CommonBGView,
      TABS.map(([name, word]) => [KeyOf(name, is_cross), title, data.GetArenaWords(word), TAB_HEIGHT, help_key]),
    )
    UICreater.RegisterView(KeyOf('log_dialog', is_cross), CommonBGDialog, [
      KeyOf('log_view', is_cross),
      '',
      ...LOG_SIZE,
    ])
  }

  private CheckCrossEntry(): boolean {
    if (this.arena_data.IsCrossConnected()) return this.IsCrossArenaOpen(true)
    Toast(Lan(WORD_NOT_CONNECTED))
    return false
  }

  private OnCheckOtherRoleRet(_event_id: string, look: GameEvents[RoleEventName.CHECK_OTHER_BRIEF_INFO_RET]): void {
    const changed = [false, true].map(is_cross => this.arena_data.SetOtherRoleInfo(...look, is_cross))
    if (changed.includes(true)) this.UpdateRivals()
  }

  private UpdateRivals(): void {
    for (const is_cross of [false, true]) {
      Opened('challenge_view', is_cross)?.UpdateChallengeList()
      Opened('log_view', is_cross)?.UpdateRecordList()
    }
  }

  /** Mini-game hosts tell the player when the ranks close. */
  private HandleWXNotice(): void {
    const now = TimeUtil.ServerTime()
    const is_weekly = TimeUtil.GetDifDay(now, now + this.GetWeeklyRewardTimeInterval()) === 0
    const words = notices().GetData()
    const [timer, rank_type] = is_weekly
      ? [NoticeId.NI_ARENA_WEEKLY_END, words.GetWeeklyRankEndTip()]
      : [NoticeId.NI_ARENA_DAYLY_END, words.GetDaylyRankEndTip()]
    notices().PushWhenDue(WXNoticeID.WXNT_ARENA_RANK_CLOSE, timer, '', undefined, rank_type)
  }
}

/** A record tells how its role looked at the time. */
function AskBriefInfo({ user_id }: ArenaChallengeRecord): void {
  ProtocalCheckInfo.GetInstance().CSGetRoleSpecialInfo(user_id, RoleSpecialInfoType.RSIT_BRIEF)
}
