/*
 * Plays one entry of a fight report: either a lone buff, which goes to BuffMgr, or a strike, for
 * which the turn's following entries are first gathered into one SkillInfo. The strike is then
 * shown by SkillMgr or by the attacker's own animation, and these call back into HitPointCallback
 * when it lands and OnEnd when it is over. Those steps share skill_info and attacker, so the
 * gathering has to come before the attack. Paths that find nothing to show go straight to OnEnd,
 * because the turn waits for its callback; a skipped battle stops the chain without it.
 */
import { SoundManager } from '../../core/SoundManager'
import { AttackCount, AttackResult, BattleFlyWordType, BuffType, ModelAnimation } from '../../declarations/battle'
import { assign } from '../../engine'
import { BuffInfo, PlaySkillContent, SkillInfo, TargetInfo } from '../battle_contents'
import type { AttackInfo } from '../battle_records'
import type { BattleEntity } from '../stage/BattleEntity'
import { BattleFlyWord } from '../stage/BattleFlyWord'
import { BattleBase } from './BattleBase'
import type { BattleMgr } from './BattleMgr'
import type { BattleSmallRound } from './BattleSmallRound'
import { BuffMgr } from './BuffMgr'
import { SkillMgr } from './SkillMgr'

const IMPACT_SOUND = 'shouji'

/** These act when the strike starts; all other buffs of a strike act when it lands. */
const EARLY_BUFFS = [BuffType.BT_HP_CHANGE, BuffType.BT_HP_UPDATE]

/**
 * The entry's target_buff tells what became of the target: one value marks a miss, another a stun,
 * so a target is not both. swim_value is copied either way and read only when is_swim is set.
 */
function ToTarget(info: AttackInfo): TargetInfo {
  return assign(new TargetInfo(), {
    obj_id: info.target_obj_id,
    injure: info.injure,
    is_crit: info.attack_res_type === AttackResult.Crit,
    is_miss: info.target_buff === BuffType.BT_MISS,
    is_swim: info.target_buff === BuffType.BT_XUANYUN,
    swim_value: info.target_buff_value,
    vampire_factor: info.vampire_factor,
  })
}

/**
 * The entry's obj_id is the one who acts and becomes caster_obj_id, while target_obj_id becomes
 * obj_id, the fighter BuffMgr looks up as the receiver.
 */
function ToBuff(info: AttackInfo): BuffInfo {
  return assign(new BuffInfo(), {
    obj_id: info.target_obj_id,
    caster_obj_id: info.obj_id,
    skill_id: info.skill_id,
    buff_type: info.target_buff,
    buff_value: info.target_buff_value,
    injure: info.injure,
    beast_hole_index: info.beast_hole_index,
  })
}

/** One strike with all its targets and what it does to them, or one buff. */
export class BattleOperate extends BattleBase {
  readonly class_name = 'BattleOperate'
  /** A target was stunned. */
  private is_swim = false
  /**
   * Stays null for a lone buff and for a strike without a turn. BuffsOf then finds nothing, and
   * ExecAttack ends at once.
   */
  private skill_info: SkillInfo | null = null
  private attacker: BattleEntity | null = null

  /** Only a strike in a fighter's turn is shown; buffs may come without one. */
  constructor(
    private readonly mgr: BattleMgr,
    private readonly attack_info: AttackInfo,
    private readonly operate_end_caller: object | null = null,
    private readonly operate_end_callback: ((is_swim: boolean) => void) | null = null,
    private readonly small_round: BattleSmallRound | null = null,
  ) {
    super()
  }

  override OnStart(): void {
    if (this.mgr.IsSkipBattle()) return
    if (this.attack_info.attack_res_type === AttackResult.None) this.ExecOhter()
    else {
      this.AnalyseBattle()
      this.ExecAttack()
    }
  }

  /**
   * Handed over as a bare method to BuffMgr, DoAttack, EndAttackMove and PlaySkillContent, which
   * is why `this` goes along with it as the caller each time.
   */
  OnEnd(): void {
    if (this.mgr.IsSkipBattle()) return
    // Puts back -1 in place of the value that ExecAttack set for the length of the strike.
    for (const buff of this.BuffsOf(BuffType.BT_HP_UPDATE)) this.mgr.GetObject(buff.obj_id)?.SetUpdateHPValue(-1)
    if (this.operate_end_caller) this.operate_end_callback?.call(this.operate_end_caller, this.is_swim)
  }

  private ExecOhter(): void {
    const buffs = BuffMgr.GetInstance()
    const { mgr, attack_info } = this
    // Heals of one cast land together.
    const heals =
      attack_info.target_buff === BuffType.BT_SKILL_RECOVER
        ? this.TakeWhile(next => next.target_buff === BuffType.BT_SKILL_RECOVER)
        : []
    // With a caller but no end function, BuffMgr holds each of these heals back for the cast time
    // without showing a cast. The call below shows the cast and is the one that ends this operate,
    // so three heals take the time of one.
    for (const heal of heals) buffs.AddBuffer(mgr, ToBuff(heal), this, null)
    buffs.AddBuffer(mgr, ToBuff(attack_info), this, this.OnEnd)
  }

  /** Gathers the following entries that belong to the same strike. */
  private AnalyseBattle(): void {
    if (!this.small_round) return
    const { obj_id, skill_id, attack_count } = this.attack_info
    const strike = new SkillInfo()
    strike.attack_obj_id = obj_id
    strike.skill_id = skill_id
    strike.attack_count = attack_count
    strike.target_list.push(ToTarget(this.attack_info))
    // Entries join while they share attacker and skill: the same attack_count adds a target, an
    // attached one adds a buff, anything else stops the gathering. A revival stays out so that
    // BattleSmallRound plays it as an entry of its own and knows to wait for it. The callback
    // fills the strike as it goes, so the returned list isn't needed.
    this.TakeWhile(next => {
      if (next.obj_id !== obj_id || next.skill_id !== skill_id) return false
      if (next.attack_count === attack_count) strike.target_list.push(ToTarget(next))
      else if (next.attack_count === AttackCount.Attached && next.target_buff !== BuffType.BT_REALIVE) {
        strike.buff_list.push(ToBuff(next))
      } else return false
      return true
    })
    this.skill_info = strike
  }

  /** Takes the turn's next entries as long as they belong here. */
  private TakeWhile(belongs: (next: AttackInfo) => boolean): AttackInfo[] {
    const taken: AttackInfo[] = []
    const turn = this.small_round
    // The + 1 stands for this operate's own entry, which the turn counts only in EndOneOperate.
    // With operate_count 3 and index 0, two entries can be taken (1 < 3, 2 < 3, then 3 < 3 fails),
    // and the end brings the index from 2 to 3.
    while (turn && turn.cur_operate_index + 1 < turn.operate_count) {
      // Looks at the entry without moving on, so one that is refused is left for the turn to play.
      const next = this.mgr.GetCurAttackInfo()
      if (!next || !belongs(next)) break
      taken.push(next)
      // The place in the report and the turn's own count must move together, or the turn would end
      // too early or run on into entries that aren't its own.
      this.mgr.AddAttackInfo(1)
      turn.AddOperateIndex(1)
    }
    return taken
  }

  private ExecAttack(): void {
    const { mgr, skill_info } = this
    this.attacker = mgr.GetObject(this.attack_info.obj_id)
    if (!this.attacker || !skill_info) {
      this.OnEnd()
      return
    }
    this.attacker.UpdateZOrder(true)
    // These HP changes come before the blow. HitPointCallback leaves out both early kinds, so they
    // don't act a second time.
    for (const buff of this.BuffsOf(BuffType.BT_HP_CHANGE)) BuffMgr.GetInstance().AddBuffer(mgr, buff, null, null)
    for (const buff of this.BuffsOf(BuffType.BT_HP_UPDATE)) mgr.GetObject(buff.obj_id)?.SetUpdateHPValue(buff.injure)
    const { skill_id, attack_count } = skill_info
    // A counterattack leaves before the words below, since AntiAttack shows its own word after
    // walking up.
    if (skill_id === 0 && attack_count === AttackCount.CounterAttack) {
      this.AntiAttack(this.attacker)
      return
    }
    if (attack_count > 1) this.FlyWord(BattleFlyWordType.DoubleHit)
    else if (skill_id === 0 && attack_count === AttackCount.Pursuit) this.FlyWord(BattleFlyWordType.Pursuit)
    if (skill_id !== 0 && SkillMgr.GetInstance().IsNeedSkill(skill_id)) this.SkillAttack()
    else this.NormalAttack(this.attacker)
  }

  private SkillAttack(): void {
    const content = this.GetContent(this.BeginSkill)
    if (content) SkillMgr.GetInstance().PlaySkill(this.mgr.ctrl.GetBattleObjRoot(), content)
    else this.OnEnd()
  }

  /**
   * A blow takes both its hit and its end from the attacker's animation; for a pet or a thrown
   * weapon they come from the content. A thrower with no target or no known projectile ends at
   * once, and nothing lands.
   */
  private NormalAttack(attacker: BattleEntity): void {
    const { obj_id, target_obj_id, skill_id, attack_count } = this.attack_info
    const skills = SkillMgr.GetInstance()
    const obj_info = this.mgr.data.GetBattleObjInfo(obj_id)
    const pet_id = this.mgr.data.GetPetId(obj_id)
    const root = this.mgr.ctrl.GetBattleObjRoot()
    this.Log(`玩家 ${obj_id} ${attack_count > 1 ? '连击' : '普通攻击'}了 玩家 ${target_obj_id}`)
    if (skills.IsCloseCombat(skill_id, obj_info, pet_id)) {
      attacker.DoAttack(this.GetStrikeAnimation(), this, this.HitPointCallback, this.OnEnd)
      return
    }
    const is_pet = pet_id > 0
    const content = this.GetContent(is_pet ? this.BeginSkill : null)
    const weapon = skills.GetModelInfo(obj_info)?.GetWeaponID() ?? 0
    const ballistic = skills.GetWeaponBallisticRes(weapon)
    if (content && is_pet) skills.PlayPetAttack(root, pet_id, content)
    else if (content && ballistic) {
      const shoot = () => skills.PlayWeaponAttack(root, weapon, attacker.IsRide(), content)
      // The projectile leaves when the animation reaches its hit point, so shoot takes the place
      // of HitPointCallback. The end is null because the content already calls OnEnd; a second
      // call would count the entry twice.
      attacker.DoAttack(ballistic.attack_animation, this, shoot, null)
    } else this.OnEnd()
  }

  /**
   * The turn moves only the attacker of its first entry, so a fighter who strikes back walks up
   * and returns by himself, and the operate ends after the way back.
   */
  private AntiAttack(attacker: BattleEntity): void {
    const target = this.GetFirstTarget()
    if (!target) {
      this.OnEnd()
      return
    }
    this.Log(`玩家 ${this.attack_info.obj_id} 反击 玩家 ${this.attack_info.target_obj_id}`)
    const walk_back = () => attacker.EndAttackMove(this, this.OnEnd)
    attacker.StartAttackMove(target.GetPos(), this, () => {
      this.FlyWord(BattleFlyWordType.AntiAttack)
      attacker.DoAttack(this.GetStrikeAnimation(), this, this.HitPointCallback, walk_back)
    })
  }

  private BeginSkill(): void {
    this.attacker?.Skill(true, 'cw_shifa', 'cw_shifa2')
  }

  /** The strike lands. */
  private HitPointCallback(): void {
    const { mgr, skill_info } = this
    // The battle may have been skipped while the blow or projectile was on its way.
    if (mgr.IsSkipBattle() || !skill_info) return
    SoundManager.GetInstance().PlaySkillSound(IMPACT_SOUND)
    const behit_info = SkillMgr.GetInstance().GetBehitEffectInfo(skill_info.skill_id)
    for (const target of skill_info.target_list) {
      const victim = mgr.GetObject(target.obj_id)
      if (!victim) continue
      victim.DoBeHit(target.is_miss, behit_info)
      this.Hurt(victim, target)
      if (!target.is_swim) continue
      // One stunned target is enough. The flag is not cleared again and reaches the turn through
      // OnEnd.
      this.is_swim = true
      victim.DoSwim(target.swim_value)
    }
    // With neither caller nor function these buffs act at once, and the strike doesn't wait for
    // them.
    for (const buff of skill_info.buff_list) {
      if (!EARLY_BUFFS.includes(buff.buff_type)) BuffMgr.GetInstance().AddBuffer(mgr, buff, null, null)
    }
  }

  /**
   * A miss shows its word and leaves HP, screen and blood sucking alone. A loss is a negative
   * injure, so it is added as it stands, and only the word takes the absolute value.
   */
  private Hurt(victim: BattleEntity, target: TargetInfo): void {
    const words = BattleFlyWord.GetInstance()
    const damage = Math.abs(target.injure)
    if (target.is_miss) {
      words.FlyWord(damage, BattleFlyWordType.Miss, victim)
      return
    }
    this.mgr.ctrl.ShockScreen(target.is_crit ? 'crit' : 'normal')
    words.FlyWord(damage, target.is_crit ? BattleFlyWordType.Crit : BattleFlyWordType.Behit, victim)
    victim.AddHP(target.injure, 0)
    this.SuckBlood(target)
  }

  private SuckBlood(target: TargetInfo): void {
    const { attacker } = this
    if (!attacker || target.vampire_factor <= 0 || target.injure >= 0) return
    // An attacker at full HP gets no word either.
    if (attacker.GetCurHP() === attacker.GetMaxHP()) return
    // An injure of -210 with a factor of 0.25 gives 52.5, floored to 52. An injure of -3 gives
    // 0.75, floored to 0, and nothing is shown.
    const gain = Math.floor(-target.injure * this.attack_info.vampire_factor)
    if (gain < 1) return
    attacker.AddHP(gain, 1)
    BattleFlyWord.GetInstance().FlyWord(gain, BattleFlyWordType.Recover, attacker)
  }

  private FlyWord(type: BattleFlyWordType): void {
    BattleFlyWord.GetInstance().FlyWord(Math.abs(this.attack_info.injure), type, this.attacker)
  }

  /**
   * A strike has one animation however many it hits, so the first target decides; a crit on a
   * later one shows only in its word and the screen shake.
   */
  private GetStrikeAnimation(): string {
    return this.skill_info?.target_list[0]?.is_crit ? ModelAnimation.Crit : ModelAnimation.Attack
  }

  private GetFirstTarget(): BattleEntity | null {
    return this.mgr.GetObject(this.attack_info.target_obj_id)
  }

  private BuffsOf(type: BuffType): BuffInfo[] {
    return this.skill_info?.buff_list.filter(buff => buff.buff_type === type) ?? []
  }

  /** Nothing when there is nobody to aim at. */
  private GetContent(skill_load_complete: (() => void) | null): PlaySkillContent | null {
    const target = this.GetFirstTarget()
    if (!target || !this.attacker) return null
    // The positions are copies, so they keep where both stood at this moment even if either moves
    // before the effect plays.
    return assign(new PlaySkillContent(), {
      skill_id: this.attack_info.skill_id,
      attack_obj_id: this.attack_info.obj_id,
      target_obj_id: this.attack_info.target_obj_id,
      attack_pos: { ...this.attacker.GetPos() },
      target_pos: { ...target.GetPos() },
      caller: this,
      skill_load_complete,
      hit_point_cb: this.HitPointCallback,
      skill_end_cb: this.OnEnd,
    })
  }

  private Log(text: string): void {
    this.mgr.ctrl.BattleLog(this.class_name, text)
  }
}
