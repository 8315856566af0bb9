/*
 * Tracks whether the local and the cross arena are open and answers, for several kinds of red dot,
 * whether there is a reason to show them. Login, level, task and item events update private flags,
 * after which CheckOpen or CheckReminds has the dots checked again. The Get...Remind methods join
 * those flags with the reward states in arena_data, from single causes up to GetArenaRemind. An
 * arena that isn't open reports no reminder. Once set, an open flag stays set until ResetData.
 */
import { TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { FunctionRemindType as Type } from '../../declarations/FunctionRemindType'
import { RankRewardState } from '../../declarations/features/arena'
import type { IconConfig } from '../../declarations/IconConfig'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { CheckDots } from '../../ui/ShowDot'
import { Toast } from '../../ui/Toast'
import { ArenaData } from './ArenaData'
import { GetCrossObstacle } from './cross_opening'
import { GetTicketCap, GetTicketNum } from './screen_parts'

const ICON_DOTS = [Type.ARENA_MAIN_NAVIGATE, Type.ARENA_MAIN_NAVIGATE_1, Type.ARENA_MAIN_NAVIGATE_2]
const LOCAL_DOTS = [
  Type.ARENA_MAIN_NAVIGATE_1,
  Type.ARENA_REWARD_STATUS,
  Type.ARENA_NEW_CHALLENGE,
  Type.ARENA_NEW_CHALLENGE_LOG_BTN,
  Type.ARENA_REWARD_DAILY_TAB,
  Type.ARENA_REWARD_WEEKLY_TAB,
  Type.ARENA_REWARD_DAILY_BTN,
  Type.ARENA_REWARD_WEEKLY_BTN,
]
const CROSS_DOTS = [
  Type.ARENA_MAIN_NAVIGATE_2,
  Type.CROSS_ARENA_REWARD_STATUS,
  Type.CROSS_ARENA_NEW_CHALLENGE,
  Type.CROSS_ARENA_NEW_CHALLENGE_LOG_BTN,
  Type.CROSS_ARENA_REWARD_DAILY_TAB,
  Type.CROSS_ARENA_REWARD_WEEKLY_TAB,
  Type.CROSS_ARENA_REWARD_DAILY_BTN,
  Type.CROSS_ARENA_REWARD_WEEKLY_BTN,
]

const { RRS_CAN_GET } = RankRewardState
/**
 * The instances are looked up at each call, so loading this module doesn't need them to exist yet.
 */
const gate = () => PublicClass.NewFunctionNoticeCtrl.GetInstance()
const reminds = () => PublicClass.FunctionRemindCtrl.GetInstance()

/** Whether each arena is open, and its red dots. */
export abstract class ArenaReminds extends H5BaseCtrl {
  protected readonly arena_data = new ArenaData()
  private is_arena_open = false
  private is_cross_arena_open = false
  /**
   * The log flags are set through SetLogRemind and count only while their arena is open.
   */
  private is_remind_log = false
  private is_remind_log_cross = false
  /**
   * The last known answer of AreTicketsFull, kept so that OnItemChange can tell when it turns.
   */
  private is_remind_challenge_item = false

  GetArenaData(): ArenaData {
    return this.arena_data
  }

  /**
   * Clearing the open flags matters for the next login, because CheckOpen returns at once while
   * is_arena_open is set.
   */
  ResetData(): void {
    this.is_arena_open = this.is_cross_arena_open = false
    this.is_remind_log = this.is_remind_log_cross = this.is_remind_challenge_item = false
    this.arena_data.ResetData()
  }

  override OnLoginComplete(): void {
    // Set before CheckOpen, since the dots checked there may already ask for it.
    this.is_remind_challenge_item = AreTicketsFull()
    this.CheckOpen()
  }

  override OnLevelChange(level: number, old_level: number): void {
    if (level > old_level) this.CheckOpen()
  }

  override OnTaskComplete(task_id: number): void {
    // Without an icon config the open task is undefined, which equals no task id, so nothing is
    // checked.
    if (task_id === this.arena_data.GetChallengeOpenTask()) this.CheckOpen()
  }

  override OnItemChange(item_id: number): void {
    // Only a turn between full and not full goes on. With a cap of 5, going from 3 to 4 tickets
    // returns here, while 4 to 5 flips the flag and checks the dots.
    if (item_id !== this.arena_data.GetChallengeItemID(false) || AreTicketsFull() === this.is_remind_challenge_item)
      return
    this.is_remind_challenge_item = !this.is_remind_challenge_item
    this.CheckReminds(false)
  }

  IsArenaOpen(): boolean {
    return this.is_arena_open
  }

  /**
   * The cross arena also needs the local one to be open. The gate is asked only until
   * is_cross_arena_open is set, and is_need_tip lets a refusal tell the player why.
   */
  IsCrossArenaOpen(is_need_tip = false): boolean {
    return (
      this.is_arena_open && (this.is_cross_arena_open || gate().CheckFunctionOpen(IconType.ArenaCross, is_need_tip))
    )
  }

  CheckOpen(): void {
    if (this.is_arena_open) return
    this.is_arena_open = gate().CheckFunctionOpen(IconType.Arena1)
    // The icons and their dots are refreshed even when the gate has just refused, since only an
    // already open arena returns early.
    PublicClass.MainNavigate.GetInstance().UpdateMainIconStatus()
    for (const type of ICON_DOTS) reminds().CheckRemindForce(type)
  }

  /** The gate's rule for the Honor Arena. */
  CheckCrossArenaOpen(icon_cfg: IconConfig | undefined, is_need_tip = false): boolean {
    // Neither early answer stores anything, so a later call can still open the arena.
    if (!this.is_arena_open || !TimeUtil.GetKaifuTime()) return false
    if (this.is_cross_arena_open || !icon_cfg) return this.is_cross_arena_open
    // No obstacle becomes an empty list, which leaves tip undefined and so opens the arena.
    // Otherwise the first entry selects the text and the rest fill its gaps.
    const [tip, ...values] = GetCrossObstacle(icon_cfg) ?? []
    if (tip && is_need_tip) Toast(Lan(gate().GetData().GetIconTipsWord(tip), ...values))
    this.is_cross_arena_open = !tip
    return this.is_cross_arena_open
  }

  GetArenaRemind(): boolean {
    return this.GetArenaLocalRemind() || this.GetArenaCrossRemind()
  }

  GetArenaLocalRemind(): boolean {
    return this.GetArenaRewardRemind() || this.GetArenaChallengeRemind()
  }

  GetArenaRewardRemind(): boolean {
    return this.GetArenaRewardDailyRemind() || this.GetArenaRewardWeeklyRemind()
  }

  GetArenaRewardDailyRemind(): boolean {
    return this.is_arena_open && this.arena_data.GetDayRewardState(false) === RRS_CAN_GET
  }

  GetArenaRewardWeeklyRemind(): boolean {
    return this.is_arena_open && this.arena_data.GetWeekRewardState(false) === RRS_CAN_GET
  }

  /**
   * Either full tickets or a new log entry is enough. GetArenaLogRemind leaves the tickets out, so
   * it can be false while this is true.
   */
  GetArenaChallengeRemind(): boolean {
    return this.is_arena_open && (this.is_remind_challenge_item || this.is_remind_log)
  }

  GetArenaLogRemind(): boolean {
    return this.is_arena_open && this.is_remind_log
  }

  GetArenaCrossRemind(): boolean {
    return this.GetCrossArenaRewardRemind() || this.GetCrossArenaChallengeRemind()
  }

  GetCrossArenaRewardRemind(): boolean {
    return this.GetCrossArenaRewardDailyRemind() || this.GetCrossArenaRewardWeeklyRemind()
  }

  GetCrossArenaRewardDailyRemind(): boolean {
    return this.IsCrossArenaOpen() && this.arena_data.GetDayRewardState(true) === RRS_CAN_GET
  }

  GetCrossArenaRewardWeeklyRemind(): boolean {
    return this.IsCrossArenaOpen() && this.arena_data.GetWeekRewardState(true) === RRS_CAN_GET
  }

  /**
   * Unlike in the local arena, a full stock of tickets is no reason here; only the log counts.
   */
  GetCrossArenaChallengeRemind(): boolean {
    return this.GetCrossArenaLogRemind()
  }

  GetCrossArenaLogRemind(): boolean {
    return this.IsCrossArenaOpen() && this.is_remind_log_cross
  }

  /**
   * The flag is stored before the check, because the dots get their answer from it.
   */
  protected SetLogRemind(is_new: boolean, is_cross: boolean): void {
    if (is_cross) this.is_remind_log_cross = is_new
    else this.is_remind_log = is_new
    this.CheckReminds(is_cross)
  }

  protected CheckReminds(is_cross: boolean): void {
    // ARENA_MAIN_NAVIGATE is in neither list and is added for both arenas, as GetArenaRemind
    // covers the two together.
    CheckDots(...(is_cross ? CROSS_DOTS : LOCAL_DOTS), Type.ARENA_MAIN_NAVIGATE)
  }
}

/**
 * Holding more than the cap still counts as full. The methods above can use this constant because
 * they run only after the module has been evaluated.
 */
const AreTicketsFull = (): boolean => GetTicketNum(false) >= GetTicketCap(false)
