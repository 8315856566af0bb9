/*
 * Works out how a cart stands between its owner and a snatcher, and what a different number of
 * workers would do to it. Distance 0 is the owner's end and the scaled track length the
 * snatcher's; a negative speed pulls towards the owner. GetSlotInfo turns a server record into two
 * sides, and ManorResourceInfo changes the count on the player's side to try out a choice. The
 * server's own worker numbers in the slot stay as they were, so both can be compared.
 */
import { TimeUtil } from '../../core/TimeUtil'
import {
  BOX_RESOURCE,
  type Crew,
  GetPullSeconds,
  GetPullSpeed,
  ManorWord,
  TRACK_SCALE,
} from '../../declarations/features/manor'
import { WXNoticeID } from '../../declarations/notices'
import { PublicClass } from '../../declarations/PublicClass'
import { assign } from '../../engine'
import type { RoleId } from '../../net/RoleId'
import { GetSelfUserInfo, IsSelf, type ManorData } from './ManorData'
import { GetManoResConfig, GetManorTable, GetResLevelConfig, GetWord } from './manor_table'
import type { ManorCollectInfo, ManorUserInfo, ManorUserResource } from './records'

/** The workers of one role on a cart. */
export interface ManorSideInfo extends Omit<ManorUserInfo, 'user_name'> {
  count: number
}

/** A cart between its owner and a snatcher. */
export interface ManorSlotInfo extends ManorUserResource {
  own_info: ManorSideInfo & Crew
  army_info: ManorSideInfo & Crew
  /** The length of its track, unscaled. */
  res_max_dis: number
}

/**
 * Used where the table has no row for a resource and level, so that the distance sums still have a
 * length to work with.
 */
const LENGTH_OF_UNKNOWN = 40_000

/**
 * Both sides are new objects. Trying out a count later therefore doesn't touch the owner's record
 * that was passed in.
 */
export function GetSlotInfo(slot: ManorUserResource, owner: ManorUserInfo): ManorSlotInfo {
  return {
    ...slot,
    own_info: { ...owner, count: slot.owner_worker_num, fatigue: slot.owner_worker_fatigue },
    army_info: {
      user_id: slot.snatcher_user_id,
      avatar: slot.snatcher_avatar,
      professional: slot.snatcher_professional,
      count: slot.snatcher_worker_num,
      fatigue: slot.snatcher_worker_fatigue,
    },
    res_max_dis: GetResLevelConfig(slot.resource_id, slot.resource_level)?.[3] ?? LENGTH_OF_UNKNOWN,
  }
}

/**
 * Looks at the numbers the server told, not at the counts of the sides, so a mere selection
 * doesn't make a cart busy.
 */
export const IsBusy = (slot: ManorUserResource): boolean => slot.owner_worker_num > 0 || slot.snatcher_worker_num > 0

/** Scaled, and beyond an end once the contest is over. */
export const GetDistanceNow = ({ resource_distance, collect_start_time, collect_speed }: ManorUserResource): number =>
  resource_distance + (collect_start_time && (TimeUtil.ServerTime() - collect_start_time) * collect_speed)

/** The two sides of a contest that the player has a part in. */
export function GetCollectSides(info: ManorCollectInfo): [owner: ManorSideInfo, snatcher: ManorSideInfo] {
  // The record speaks of mine and rival, the result of owner and snatcher. The player comes first
  // if the cart is theirs, second otherwise.
  const mine = { ...GetSelfUserInfo(), count: info.my_worker_num }
  const rival = { avatar: info.rival_avater, professional: info.rival_professional, count: info.rival_worker_num }
  return IsSelf(info.resource_user_id)
    ? [mine, { ...rival, user_id: info.rival_user_id }]
    : [{ ...rival, user_id: info.resource_user_id }, mine]
}

/** Whom a host's notice should tell that a contest has begun. */
export function GetContestNotice(
  before: ManorCollectInfo | undefined,
  now: ManorCollectInfo,
): [WXNoticeID, RoleId] | null {
  // A start is a step from none to some: 0 to 2 counts, 2 to 3 doesn't. A contest not known before
  // counts as 0.
  const is_own_start = (before?.my_worker_num ?? 0) <= 0 && now.my_worker_num > 0
  const is_rival_start = (before?.rival_worker_num ?? 0) <= 0 && now.rival_worker_num > 0
  const is_mine = IsSelf(now.resource_user_id)
  // While no rival is named yet, whoever isn't the owner is taken for the snatcher.
  const is_rival = now.rival_user_id.IsInvalid() ? !is_mine : IsSelf(now.rival_user_id)
  const against: [WXNoticeID, RoleId] = [WXNoticeID.WXNT_MANOR_AGAINST, now.rival_user_id]
  const snatch: [WXNoticeID, RoleId] = [WXNoticeID.WXNT_MANOR_SNATCH, now.resource_user_id]
  // An owner who joins in against workers already there sends the notice to the rival. If the
  // rival starts on a cart that the owner has left without workers, the owner is told, and
  // likewise when the player starts as snatcher.
  if (is_mine && is_own_start && now.rival_worker_num > 0) return against
  if (is_mine && now.my_worker_num <= 0 && is_rival_start) return snatch
  if (is_rival && is_own_start) return snatch
  return is_rival && is_rival_start ? against : null
}

/** A cart as it stood when the player chose it, and what another number of workers would do to it. */
export class ManorResourceInfo {
  readonly res_id: number
  readonly res_count: number
  readonly worker_max_count: number
  /** The player's workers on the cart, as the server has them. */
  readonly sent_count: number
  /** The most that the player can put on it. */
  readonly most: number
  /** Why the player can't; empty if nothing is against it. */
  readonly refusal: string
  private readonly level_percent: number
  private readonly is_protected: boolean
  private readonly my_side: ManorSideInfo & Crew

  constructor(
    readonly slot: ManorSlotInfo,
    data: ManorData,
  ) {
    const { own_info, army_info, resource_id, resource_level } = slot
    // Without a table row the limit is 0, which makes `most` 0 too.
    const [, count = 0, max_workers = 0, , percent = 0] = GetResLevelConfig(resource_id, resource_level) ?? []
    this.res_id = GetManoResConfig(resource_id)?.[1] ?? 0
    this.res_count = count
    this.worker_max_count = max_workers
    this.level_percent = percent
    this.is_protected = !!data.GetUserResourceData(own_info.user_id)?.newplayer_count
    // On another's cart this is the snatcher's side even if a third role holds it. The next line
    // therefore checks the role before it counts the workers as the player's.
    this.my_side = IsSelf(own_info.user_id) ? own_info : army_info
    this.sent_count = IsSelf(this.my_side.user_id) ? this.my_side.count : 0
    // Workers already on the cart can be used again. With 2 free, 3 sent and a limit of 4, 5 are
    // usable and `most` is 4.
    const usable = data.GetFreeWorkerNum() + this.sent_count
    this.most = Math.min(usable, max_workers)
    // Has to come after `sent_count`, which FindRefusal reads.
    this.refusal = this.FindRefusal(data, usable)
    // In these cases the sides stay as the server told them. Otherwise the player takes the side
    // below with their own fatigue, so the forecast can count them in.
    if (this.refusal || this.sent_count) return
    const is_full = resource_id === BOX_RESOURCE && PublicClass.Box.GetInstance().IsBoxCountMax()
    assign(this.my_side, GetSelfUserInfo(), { fatigue: data.manor_info.worker_fatigue ?? 0 })
    this.Select(is_full ? 0 : 1)
  }

  get selected_count(): number {
    return this.my_side.count
  }

  /**
   * Changes the side inside the slot, so CalcCollectData and the view see the new count without
   * being told.
   */
  Select(count: number): void {
    this.my_side.count = Math.max(0, Math.min(count, this.most))
  }

  /** Speed and end of the contest with the chosen workers. Once it is over, the server's stand. */
  CalcCollectData(): { speed: number; end_time: number } {
    const { slot, level_percent, is_protected } = this
    const now = TimeUtil.ServerTime()
    const distance = GetDistanceNow(slot)
    const told = { speed: slot.collect_speed, end_time: slot.collect_end_time }
    // At speed 0 the cart can't have arrived, even if it stands at an end.
    const has_arrived = told.speed !== 0 && (distance <= 0 || distance >= slot.res_max_dis * TRACK_SCALE)
    if (has_arrived || (told.end_time > 0 && now >= told.end_time)) return told
    const [owner, snatcher] = [slot.own_info, slot.army_info]
    // The end of 0 is a sign that there is none; ManorResourceInfoView tests for it before it
    // closes.
    if (owner.count <= 0 && snatcher.count <= 0) return { speed: 0, end_time: 0 }
    const weekend_percent = PublicClass.WeekendActivityCtrl.GetInstance().GetManorRunSpeedPrecent()
    const speed = GetPullSpeed(GetManorTable(), { owner, snatcher, level_percent, is_protected, weekend_percent })
    const seconds = GetPullSeconds(distance, slot.res_max_dis, speed)
    // The forecast counts from now and from the present distance: 30 seconds of pulling end at now
    // + 30. Without a positive duration the server's end stands.
    return { speed, end_time: seconds > 0 ? now + seconds : told.end_time }
  }

  /**
   * The first reason found is the one told, so the order matters. The limit on boxes is skipped if
   * the player already has workers on the cart, who must remain free to be changed or recalled.
   */
  private FindRefusal(data: ManorData, usable: number): string {
    const { own_info, army_info, resource_id, resource_key } = this.slot
    const box = PublicClass.Box.GetInstance()
    const is_abroad = !IsSelf(own_info.user_id)
    const IsOtherCart = (info: ManorCollectInfo) =>
      info.resource_user_id.Equal(own_info.user_id) && info.resource_key !== resource_key
    if (!this.sent_count && resource_id === BOX_RESOURCE && box.GetBoxCount() >= GetManorTable().box_count_max)
      return box.GetBoxCountMaxDesc()
    // Applies to another cart of the same owner; the one being looked at is left out by its key.
    if (is_abroad && data.collect_list.some(IsOtherCart)) return GetWord(ManorWord.OneAtATime)
    if (usable <= 0) return GetWord(ManorWord.NoWorkers)
    return is_abroad && army_info.count > 0 && !IsSelf(army_info.user_id) ? GetWord(ManorWord.Taken) : ''
  }
}
