import { TimeUtil } from '../../core/TimeUtil'
import { GetFightReward, NO_AREA, NO_OPPONENT, RankRewardState, RecordChange } from '../../declarations/features/arena'
import { assign } from '../../engine'
import type { RoleId } from '../../net/RoleId'
import { ArenaTables } from './ArenaTables'
import type { ArenaChallengeRecord, ChallengeRankItem, Rival } from './records'

/** What the client knows of one arena. */
class Side {
  /** From 1; 0: not ranked; -1: not told yet. */
  rank_index = -1
  arena_score = 0
  last_day_reward_state = RankRewardState.RRS_NOT_GET
  last_week_reward_state = RankRewardState.RRS_NOT_GET
  /** A time and no count of seconds, which would stand still in a hidden tab. */
  flush_end_time = 0
  challenge_list: ChallengeRankItem[] = []
  /** The newest first. */
  challenge_record_list: ArenaChallengeRecord[] = []
}

const Is = (user_id: RoleId) => (rival: Rival) => rival.user_id.Equal(user_id)

/** The arena of this server and the one across servers, side by side. */
export class ArenaData extends ArenaTables {
  private local = new Side()
  private cross = new Side()
  private today_buy_count = 0
  private area_key = NO_AREA
  private last_day_area_key = NO_AREA
  private last_week_area_key = NO_AREA

  ResetData(): void {
    Object.assign(this, new ArenaData())
  }

  /** With the arena alone: what a win brings now. */
  GetChallengeReward(is_cross: boolean, score = this.GetArenaScore(is_cross), is_win = true, is_revenge = true) {
    return GetFightReward(this.GetTwin('challenge_reward', is_cross), score, is_win, is_revenge)
  }

  GetMyRankInfo(is_cross: boolean): number {
    return this.GetSide(is_cross).rank_index
  }

  SetChallengeMyRankInfo(rank_index: number, is_cross: boolean): void {
    this.GetSide(is_cross).rank_index = rank_index
  }

  GetArenaScore(is_cross: boolean): number {
    return this.GetSide(is_cross).arena_score
  }

  SetArenaScoreInfo(score: number, is_cross: boolean): void {
    this.GetSide(is_cross).arena_score = score
  }

  /** Seconds until the opponents may be refreshed. */
  GetFlushTimeout(is_cross: boolean): number {
    return Math.max(0, this.GetSide(is_cross).flush_end_time - TimeUtil.ServerTime())
  }

  SetArenaFlushInfo(seconds: number, is_cross: boolean): void {
    this.GetSide(is_cross).flush_end_time = TimeUtil.ServerTime() + seconds
  }

  GetDayRewardState(is_cross: boolean): RankRewardState {
    if (is_cross && !this.IsLastDayChallenge()) return RankRewardState.RRS_NOT_GET
    return this.GetSide(is_cross).last_day_reward_state
  }

  GetWeekRewardState(is_cross: boolean): RankRewardState {
    if (is_cross && !this.IsLastWeekChallenge()) return RankRewardState.RRS_NOT_GET
    return this.GetSide(is_cross).last_week_reward_state
  }

  SetArenaChallengeInfo(day_state: RankRewardState, week_state: RankRewardState, is_cross: boolean): void {
    const side = this.GetSide(is_cross)
    side.last_day_reward_state = day_state
    side.last_week_reward_state = week_state
  }

  IsChallengeListEmpty(is_cross: boolean): boolean {
    return !this.GetSide(is_cross).challenge_list.length
  }

  GetChallengeList(is_cross: boolean): ChallengeRankItem[] {
    return this.GetSide(is_cross).challenge_list.filter(({ index }) => index !== NO_OPPONENT)
  }

  SetChallengeListInfo(list: ChallengeRankItem[], is_cross: boolean): void {
    this.GetSide(is_cross).challenge_list = list
  }

  GetChallengeRecordList(is_cross: boolean): ArenaChallengeRecord[] {
    return this.GetSide(is_cross).challenge_record_list
  }

  SetArenaChallengeRecordInfo(list: ArenaChallengeRecord[], is_cross: boolean): void {
    this.GetSide(is_cross).challenge_record_list = list
  }

  SetArenaChallengeRecordInfoChange(change: RecordChange, record: ArenaChallengeRecord, is_cross: boolean): void {
    const records = this.GetChallengeRecordList(is_cross)
    if (change === RecordChange.Add) records.unshift(record)
    if (change === RecordChange.Update) for (const old of records.filter(Is(record.user_id))) old.Copy(record)
  }

  SetChallengeProtectInfo(user_id: RoleId, protect_time: number, is_cross: boolean): void {
    for (const rival of this.FindRivals(user_id, is_cross)) rival.protect_time = protect_time
  }

  /** Tells whether an opponent or a record of that arena shows the role. */
  SetOtherRoleInfo(user_id: RoleId, level: number, avatar: number, professional: number, is_cross: boolean): boolean {
    const rivals = this.FindRivals(user_id, is_cross)
    for (const rival of rivals) assign(rival, { level, avatar, professional })
    return rivals.length > 0
  }

  GetTodayBuyCount(): number {
    return this.today_buy_count
  }

  SetChallengeBuyInfo(count: number): void {
    this.today_buy_count = count
  }

  IsCrossConnected(): boolean {
    return this.area_key !== NO_AREA
  }

  SetCrossChallengeAreaInfo(key: number): void {
    this.area_key = key
  }

  IsLastDayChallenge(): boolean {
    return this.last_day_area_key !== NO_AREA
  }

  SetrossChallengeLastDayAreaInfo(key: number): void {
    this.last_day_area_key = key
  }

  IsLastWeekChallenge(): boolean {
    return this.last_week_area_key !== NO_AREA
  }

  SetrossChallengeLastWeekAreaInfo(key: number): void {
    this.last_week_area_key = key
  }

  private GetSide(is_cross: boolean): Side {
    return is_cross ? this.cross : this.local
  }

  private FindRivals(user_id: RoleId, is_cross: boolean): Rival[] {
    const { challenge_list, challenge_record_list } = this.GetSide(is_cross)
    return [...challenge_list.filter(Is(user_id)).slice(0, 1), ...challenge_record_list.filter(Is(user_id))]
  }
}
