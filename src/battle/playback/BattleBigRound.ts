/*
 * Plays one round of the report. All parts take their entries from the manager's one running
 * position, so they must run in the report's order: opening entries, small rounds, closing
 * entries. OnStart leads to RoundStart through the rare beasts' skills or a delay; small rounds
 * then follow one another through EndOneSmallRound until RoundEnd and OnEnd hand back to the
 * manager. The steps that go on after a wait first ask whether the fight was skipped.
 */
import { IsMySide } from '../../declarations/battle'
import type { AttackInfo } from '../battle_records'
import { BattleBase } from './BattleBase'
import type { BattleMgr } from './BattleMgr'
import { BattleOperate } from './BattleOperate'
import { BattleSmallRound } from './BattleSmallRound'

/**
 * Milliseconds, and only for a first round that has no opening entries.
 */
const FIRST_ROUND_DELAY = 400
/** After entries that nobody waits for. */
const OPERATE_DELAY = 1000

/** One round: what comes before the turns, the turns, what comes after them. */
export class BattleBigRound extends BattleBase {
  readonly class_name = 'BattleBigRound'
  /**
   * Skills of rare beasts wait here, one list for each side, so that both sides can show theirs
   * side by side.
   */
  private readonly my_hunt_skill_list: AttackInfo[] = []
  private readonly enemy_hunt_skill_list: AttackInfo[] = []
  private hunt_operate: BattleOperate | null = null
  private cur_small_round_index = 0
  private small_round: BattleSmallRound | null = null

  constructor(
    private readonly mgr: BattleMgr,
    private readonly cur_round_index: number,
  ) {
    super()
  }

  override OnStart(): void {
    const { mgr, cur_round_index } = this
    mgr.ctrl.BattleLog(this.class_name, `OnStart 回合数：${cur_round_index}`)
    mgr.ctrl.GetBattleView()?.ChangeRound(cur_round_index)
    const count = mgr.data.GetRoundBeginAttackCount(cur_round_index)
    if (count > 0) mgr.ctrl.BattleLog(this.class_name, `回合开始前有操作， 操作数 ： ${count}`)
    for (const info of this.TakeEntries(count)) {
      if (info.beast_hole_index === -1) this.PlayAlone(info)
      else (IsMySide(info.obj_id) ? this.my_hunt_skill_list : this.enemy_hunt_skill_list).push(info)
    }
    // Exactly one of these ways leads to RoundStart: after the last beast skill, after 1000 ms for
    // other entries, or, with no entries, after 400 ms in round 1 and at once later.
    if (this.my_hunt_skill_list.length + this.enemy_hunt_skill_list.length > 0) this.ExecHuntSkill()
    else if (count > 0) this.AddDelayTimer(OPERATE_DELAY, this.RoundStart)
    else this.AddDelayTimer(cur_round_index === 1 ? FIRST_ROUND_DELAY : 0, this.RoundStart)
  }

  override OnDestory(): void {
    super.OnDestory()
    this.small_round?.OnDestory()
    this.small_round = null
    this.hunt_operate?.OnDestory()
    this.hunt_operate = null
  }

  /** The next rare beast of each side shows its skill; the step lasts as long as the first of them. */
  private ExecHuntSkill(): void {
    if (this.mgr.IsSkipBattle()) return
    this.hunt_operate?.OnDestory()
    this.hunt_operate = null
    // My side comes first, so an enemy entry leads only when my list is empty. With two single
    // skills of mine and one of the enemy, the first step shows one of each, the second my other
    // one, and the third finds no lead and starts the turns.
    const [lead, ...others] = [
      ...this.TakeHuntSkill(this.my_hunt_skill_list),
      ...this.TakeHuntSkill(this.enemy_hunt_skill_list),
    ]
    if (!lead) {
      this.RoundStart()
      return
    }
    for (const info of others) this.PlayAlone(info)
    // Stored before it starts, because it may report its end before OnStart returns, and
    // ExecHuntSkill then has to find it here to destroy it.
    this.hunt_operate = new BattleOperate(this.mgr, lead, this, this.ExecHuntSkill)
    this.hunt_operate.OnStart()
  }

  /** The first skill of a side, and the second half of one that comes in two entries. */
  private TakeHuntSkill(list: AttackInfo[]): AttackInfo[] {
    const first = list.shift()
    if (!first) return []
    this.mgr.GetHuntObj(first.obj_id, first.beast_hole_index)?.Play()
    const next = list[0]
    // With no next entry the first comparison already fails, so the later ones never read from
    // undefined.
    const is_pair =
      next?.skill_id === first.skill_id &&
      next.beast_hole_index === first.beast_hole_index &&
      next.obj_id === first.obj_id
    return is_pair ? [first, list.shift()!] : [first]
  }

  private RoundStart(): void {
    if (this.mgr.IsSkipBattle()) return
    this.cur_small_round_index = 0
    this.StartOneSamllRound()
  }

  private StartOneSamllRound(): void {
    const { data } = this.mgr
    // Tested before a turn is made, so a round without turns goes straight to its end.
    if (this.cur_small_round_index >= data.GetNowRoundSmallRoundCount(this.cur_round_index)) {
      this.RoundEnd()
      return
    }
    const count = data.GetRoundAttackCount(this.cur_round_index, this.cur_small_round_index)
    this.small_round = new BattleSmallRound(this.mgr, count, this, this.EndOneSmallRound)
    this.small_round.OnStart()
  }

  private EndOneSmallRound(): void {
    if (this.mgr.IsSkipBattle()) return
    this.small_round?.OnDestory()
    this.small_round = null
    this.cur_small_round_index++
    this.StartOneSamllRound()
  }

  private RoundEnd(): void {
    const { mgr } = this
    const count = mgr.data.GetRoundEndAttackCount(this.cur_round_index)
    if (count > 0) mgr.ctrl.BattleLog(this.class_name, `回合结束后有操作， 操作数 ： ${count}`)
    for (const info of this.TakeEntries(count)) this.PlayAlone(info)
    // Runs once the closing entries have started, so stuns and signs in their last round are still
    // there when those begin.
    for (const obj of mgr.GetObjectList()) obj.RoundEnd()
    this.AddDelayTimer(count > 0 ? OPERATE_DELAY : 0, this.OnEnd)
  }

  private OnEnd(): void {
    if (this.mgr.IsSkipBattle()) return
    this.mgr.ctrl.BattleLog(this.class_name, `OnEnd 回合数：${this.cur_round_index}`)
    // The manager destroys this round and starts the next within this call, so nothing may follow
    // it.
    this.mgr.EndOneBigRound()
  }

  /** Those that a damaged report lacks are left out. */
  private TakeEntries(count: number): AttackInfo[] {
    const entries: AttackInfo[] = []
    // Looks before it takes, because taking moves the position on even when nothing is there. A
    // count of 3 with 2 entries left gives 2.
    while (entries.length < count && this.mgr.GetCurAttackInfo()) entries.push(this.mgr.GetNextAttackInfo()!)
    return entries
  }

  /** Nobody waits for it: what it has started goes on by itself. */
  private PlayAlone(info: AttackInfo): void {
    const operate = new BattleOperate(this.mgr, info)
    operate.OnStart()
    operate.OnDestory()
  }
}
