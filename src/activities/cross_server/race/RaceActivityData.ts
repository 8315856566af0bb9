import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { TimeUtil } from '../../../core/TimeUtil'
import { Lan } from '../../../core/text/Language'
import { CrossRaceStatus, type RaceTabWord, RaceWord } from '../../../declarations/features/race'
import { PublicClass } from '../../../declarations/PublicClass'
import { CrossTasks } from '../CrossTasks'
import type { CrossRaceActivityRankItem, CrossRacersItem, CrossSupportInfo } from './records'

/** While the race is closed, the open time is that of the next one, or 0. */
export type ActivityInfo = readonly [
  status: CrossRaceStatus,
  open_time: number,
  close_time: number,
  status_start_time: number,
  status_end_time: number,
]
/** The result that the player hasn't seen yet; race 0 is none. */
export type ClearInfo = readonly [activity_id: number, winner_id: number, winner_index: number, reward_ticket: number]

const CLOSED: ActivityInfo = [CrossRaceStatus.AS_CLOSE, 0, 0, 0, 0]
const NO_RESULT: ClearInfo = [0, 0, -1, 0]
const DEFAULT_SKIN = 'a'

const FindTable = () => JsonConfigManager.GetInstance().GetJson('config_race_activity')
const Table = () => FindTable()!
type Table = ReturnType<typeof Table>

const SumSupport = (list: readonly { support_num: number }[]) => list.reduce((sum, one) => sum + one.support_num, 0)

/** The role's own record of the snail race, and the race that is on. */
export class RaceActivityData {
  readonly tasks = new CrossTasks()
  private race_ticket = 0
  private race_medal = 0
  /** 0: today's tickets can be claimed. */
  private daily_reward_status = 1
  private join_activity_count = 0
  private clear_info = NO_RESULT
  private activity_info = CLOSED
  private now_activity_id = 0
  private winner_index = -1
  /** The leader first. */
  private cross_racer_list: CrossRacersItem[] = []
  /** Below 0 until the player joins. */
  private my_reward_ticket = -1
  private my_support_list: readonly CrossSupportInfo[] = []
  private is_end = false
  private cross_rank_list: readonly CrossRaceActivityRankItem[] = []

  ResetData(): void {
    this.tasks.Reset()
    this.SCRoleRaceActivityInfo(0, 0, 1, 0)
    this.SCRoleRaceActivityClearInfo()
    this.SetCrossRaceActivityStatus(CLOSED)
    this.SetCrossRaceActivityRacersInfo(0, -1, [])
    this.SetCrossRaceActivityUserRank([])
    this.ResetActivityData()
  }

  SCRoleRaceActivityInfo(tickets: number, medals: number, daily_reward_status: number, join_count: number): void {
    this.race_ticket = tickets
    this.race_medal = medals
    this.daily_reward_status = daily_reward_status
    this.join_activity_count = join_count
  }

  /** Without a result, none waits. */
  SCRoleRaceActivityClearInfo(info = NO_RESULT): void {
    this.clear_info = info
  }

  SetCrossRaceActivityStatus(info: ActivityInfo): void {
    this.activity_info = info
    if (this.IsInReadyStatus()) this.ResetActivityData()
  }

  SetCrossRaceActivityRacersInfo(activity_id: number, winner_index: number, racers: readonly CrossRacersItem[]): void {
    this.now_activity_id = activity_id
    this.winner_index = winner_index
    this.SetRacers(racers)
  }

  SetCrossRaceActivityRacerInfoChange(racer: CrossRacersItem): void {
    this.SetRacers(this.cross_racer_list.map(old => (old.racer_index === racer.racer_index ? racer : old)))
  }

  SetCrossRaceActivityUserInfo(reward_ticket: number, is_end: boolean, supports: readonly CrossSupportInfo[]): void {
    this.my_reward_ticket = reward_ticket
    this.is_end = is_end
    this.my_support_list = supports
  }

  SetCrossRaceActivityUserRank(rank_list: readonly CrossRaceActivityRankItem[]): void {
    this.cross_rank_list = rank_list
  }

  GetBasicConfig<Key extends keyof Table>(key: Key): Table[Key] {
    return Table()[key]
  }

  GetWords(word: RaceWord, ...args: unknown[]): string {
    return Lan(Table().words[word] ?? '', ...args)
  }

  GetTabBtnWord(word: RaceTabWord): string {
    return FindTable()?.tab_btn_words[word] ?? ''
  }

  /** Without its table the race stays closed. */
  GetNeededLevel(): number {
    return FindTable()?.min_level_require ?? Number.POSITIVE_INFINITY
  }

  GetTicketIcon(): string | undefined {
    return PublicClass.GridCtrl.GetInstance().GetIconResByItemId(Table().ticket_item_id)
  }

  GetRacerHeadRes(racer_id: number): string {
    return Table().racers_pool[racer_id]?.[2] ?? ''
  }

  GetRacerModelSkinRes(racer_id: number): string {
    return Table().racers_pool[racer_id]?.[1] || DEFAULT_SKIN
  }

  GetEventMsgConfig(event_id: number): Table['events_pool'][number] | undefined {
    return Table().events_pool[event_id]
  }

  readonly GetRaceTicket = () => this.race_ticket
  readonly GetRaceMedal = () => this.race_medal
  readonly GetDailyRewardStatus = () => this.daily_reward_status
  readonly GetClearInfo = () => this.clear_info
  readonly GetCrossActivityInfo = () => this.activity_info
  readonly GetNowActivityId = () => this.now_activity_id
  readonly GetWinnerIndex = () => this.winner_index
  readonly GetCrossRacerList = (): readonly CrossRacersItem[] => this.cross_racer_list
  readonly GetRewardTicket = () => this.my_reward_ticket
  readonly GetSupportInfo = () => this.my_support_list
  readonly GetIsEnd = () => this.is_end
  readonly GetRankList = () => this.cross_rank_list

  readonly IsInReadyStatus = () => this.activity_info[0] === CrossRaceStatus.AS_READY
  readonly IsInOpenStatus = () => this.activity_info[0] === CrossRaceStatus.AS_OPEN
  readonly IsInActivityTime = () => this.activity_info[0] !== CrossRaceStatus.AS_CLOSE
  readonly IsRaceFinish = () => this.winner_index >= 0
  readonly CheckIsJoin = () => this.my_reward_ticket >= 0

  GetJoinsLeft(): number {
    return Math.max(0, Table().max_daily_join_count - this.join_activity_count)
  }

  /** Seconds for which players may still join and back racers. */
  GetJoinTimeLeft(): number {
    return this.activity_info[1] + Table().join_time_out - TimeUtil.ServerTime()
  }

  GetCrossRacer(racer_index: number): CrossRacersItem | undefined {
    return this.cross_racer_list.find(racer => racer.racer_index === racer_index)
  }

  /** When the winner arrived, or 0 if nobody told. */
  GetFinishTime(): number {
    return this.GetCrossRacer(this.winner_index)?.finish_time ?? 0
  }

  HasArrived({ racer_index, finish_time, cur_dis }: CrossRacersItem): boolean {
    return racer_index === this.winner_index || finish_time > 0 || cur_dis >= Table().total_race_distance
  }

  /** Its part of all tickets placed, in whole percent. */
  GetSupportPercent({ support_num }: CrossRacersItem): number {
    return support_num > 0
      ? Math.floor((support_num * 100) / Math.max(support_num, SumSupport(this.cross_racer_list)))
      : 0
  }

  /** Fortune smiles on a racer that outruns all whom nothing befalls. */
  IsLucky({ cur_speed }: CrossRacersItem): boolean {
    return this.cross_racer_list.every(other => other.event_id > 0 || other.cur_speed < cur_speed)
  }

  GetHasSupportTicketNum(): number {
    return SumSupport(this.my_support_list)
  }

  GetCanSupportTicketNum(): number {
    return Table().max_support_ticket_num - this.GetHasSupportTicketNum()
  }

  GetSupportRacerTicketByIndex(racer_index: number): number {
    return this.my_support_list.find(support => support.racer_index === racer_index)?.support_num ?? 0
  }

  /** Why the player can't join now. */
  GetJoinRefusal(): RaceWord | undefined {
    if (!this.IsInActivityTime()) return RaceWord.Closed
    if (!this.GetJoinsLeft()) return RaceWord.NoJoinsLeft
    return this.GetJoinTimeLeft() > 0 ? undefined : RaceWord.EntriesClosed
  }

  /** The next race may be announced while the track still shows the last one. */
  IsBackingOpen(): boolean {
    if (this.IsRaceFinish()) return false
    return this.IsInReadyStatus() || (this.IsInOpenStatus() && this.GetJoinTimeLeft() > 0)
  }

  /** Why the player can't place a ticket on a racer now. */
  GetSupportRefusal(racer_index: number): RaceWord | undefined {
    const is_new = !this.GetSupportRacerTicketByIndex(racer_index)
    if (!this.IsBackingOpen()) return RaceWord.BackingClosed
    if (this.GetCanSupportTicketNum() <= 0) return RaceWord.TicketLimit
    if (is_new && this.my_support_list.length >= Table().max_support_racer_num) return RaceWord.RacerLimit
    return this.race_ticket > 0 ? undefined : RaceWord.NoTicket
  }

  private ResetActivityData(): void {
    this.SetCrossRaceActivityUserInfo(-1, false, [])
  }

  private SetRacers(racers: readonly CrossRacersItem[]): void {
    this.cross_racer_list = [...racers].sort((a, b) => b.cur_dis - a.cur_dis || b.cur_speed - a.cur_speed)
  }
}
