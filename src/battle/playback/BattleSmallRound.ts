/*
 * Runs a turn as a chain of callbacks: the mover may walk to its target, then a BattleOperate is
 * made for each entry, and its end either starts the next or sends the mover back and, after a
 * delay, reports to the caller. BattleMgr keeps the place in the report, while cur_operate_index
 * tells how much of the turn is done. A strike advances both when it takes entries along.
 */
import { BuffType } from '../../declarations/battle'
import type { AttackInfo } from '../battle_records'
import type { BattleEntity } from '../stage/BattleEntity'
import { BattleBase } from './BattleBase'
import type { BattleMgr } from './BattleMgr'
import { BattleOperate } from './BattleOperate'
import { SkillMgr } from './SkillMgr'

const END_DELAY = 100
/** After a stun, so that it is seen. */
const SWIM_DELAY = 1000
const RELIVE_DELAY = 1500

/** One fighter's turn: it walks up, its entries play one after another, it walks back. */
export class BattleSmallRound extends BattleBase {
  readonly class_name = 'BattleSmallRound'
  /** Entries played so far, with those that a strike has taken along. */
  cur_operate_index = 0
  private is_need_move_model = false
  private is_relive = false
  private mover: BattleEntity | null = null
  private target: BattleEntity | null = null
  private operate: BattleOperate | null = null
  private is_starting = false
  private is_next_due = false

  constructor(
    private readonly mgr: BattleMgr,
    readonly operate_count: number,
    private readonly small_round_end_caller: object,
    private readonly small_round_end_callback: () => void,
  ) {
    super()
  }

  override OnStart(): void {
    const { mgr } = this
    if (mgr.IsSkipBattle()) return
    mgr.ctrl.BattleLog(this.class_name, `OnStart 小回合操作数 ${this.operate_count}`)
    const first = mgr.GetCurAttackInfo()
    if (this.operate_count <= 0 || !first) {
      // With nothing to play there is no walk, but the caller still hears of the end.
      this.OnEnd()
      return
    }
    const { obj_id, target_obj_id, skill_id } = first
    this.mover = mgr.GetObject(obj_id)
    this.target = mgr.GetObject(target_obj_id)
    // The first entry settles the walk for the whole turn; later entries play from where the mover
    // then stands.
    this.is_need_move_model =
      obj_id !== target_obj_id &&
      SkillMgr.GetInstance().IsCloseCombat(skill_id, mgr.data.GetBattleObjInfo(obj_id), mgr.data.GetPetId(obj_id))
    const who = `小回合开始，攻击者移动位置 攻击者ID : ${obj_id}  受击者ID： ${target_obj_id}`
    mgr.ctrl.BattleLog(this.class_name, who)
    this.mover?.UpdateZOrder(true)
    if (this.is_need_move_model && this.mover && this.target) {
      this.mover.StartAttackMove(this.target.GetPos(), this, this.StartOneOperate)
    } else this.StartOneOperate()
  }

  override OnDestory(): void {
    super.OnDestory()
    this.operate?.OnDestory()
    this.operate = null
  }

  AddOperateIndex(add: number): void {
    this.cur_operate_index += add
  }

  /** Many entries end while they start: they follow each other in a loop, however many a report has. */
  private StartOneOperate(): void {
    if (this.mgr.IsSkipBattle()) return
    // When an entry ends inside its own OnStart, EndOneOperate comes back here while the loop
    // below still runs. The call then only raises this flag and returns, and the loop plays the
    // next entry without the stack growing.
    this.is_next_due = true
    if (this.is_starting) return
    this.is_starting = true
    while (this.is_next_due) {
      this.is_next_due = false
      this.PlayOperate(this.mgr.GetNextAttackInfo())
    }
    this.is_starting = false
  }

  private PlayOperate(info: AttackInfo | null): void {
    if (!info) {
      this.SmallRoundEnd(false)
      return
    }
    // Each entry overwrites this, so OnEnd waits only for a revival that was played last.
    this.is_relive = info.target_buff === BuffType.BT_REALIVE
    // Stored before OnStart, because an entry may end within it, and EndOneOperate then destroys
    // and clears this field.
    this.operate = new BattleOperate(this.mgr, info, this, this.EndOneOperate, this)
    this.operate.OnStart()
  }

  private EndOneOperate(is_swim: boolean): void {
    if (this.mgr.IsSkipBattle()) return
    this.cur_operate_index++
    this.operate?.OnDestory()
    this.operate = null
    if (this.cur_operate_index >= this.operate_count) this.SmallRoundEnd(is_swim)
    else this.StartOneOperate()
  }

  private SmallRoundEnd(is_swim: boolean): void {
    this.mgr.ctrl.BattleLog(this.class_name, '小回合结束，攻击者位置复原')
    // This wait and the one in OnEnd add up: an ordinary last entry gives 100 + 0, a stun 1000 +
    // 0, a lone revival 100 + 1500.
    const end = () => this.AddDelayTimer(is_swim ? SWIM_DELAY : END_DELAY, this.OnEnd)
    if (this.mover) this.mover.EndAttackMove(this, end)
    else end()
  }

  private OnEnd(): void {
    if (this.mgr.IsSkipBattle()) return
    this.mgr.ctrl.BattleLog(this.class_name, `OnEnd${this.is_relive ? ' 需要复活等待' : ' 正常回合结束'}`)
    const delay = this.is_relive ? RELIVE_DELAY : 0
    this.is_relive = false
    this.AddDelayTimer(delay, () => this.small_round_end_callback.call(this.small_round_end_caller))
  }
}
