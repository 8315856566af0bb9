import { BuffAnimation, ModelAnimation, ObjectState } from '../../declarations/battle'
import { clock, offset, type Point, type Skeleton, type UiNode } from '../../engine'
import type { BattleObjInfo, BehitInfo } from '../battle_contents'
import { BattleMove } from '../playback/BattleMove'
import { BattleBody } from './BattleBody'

/** How far short of its target an attacker stops. */
const STRIKE_DISTANCE = 100
/** A mount's head reaches so much further, and would hide a small target. */
const MOUNT_REACH = 60

const REVIVE_DELAY = 500
const DODGE_ALPHA = 0.7
const DODGE_TIME = 500
const RED_TIME = 200
const APPEAR_TIME = 350
const RED = offset(114, 0, 0)

/** When a blow lands and when it is over, in milliseconds. */
const STRIKE_TIMES: Partial<Record<string, readonly [hit: number, end: number]>> = {
  [ModelAnimation.Crit]: [367, 1000],
  [ModelAnimation.Shoot]: [300, 500],
  [ModelAnimation.Throw]: [200, 500],
}
const BLOW_TIMES = [234, 700] as const
/** What ends by itself, and the fighter stands again. */
const ACTIONS = [ObjectState.Attack, ObjectState.BeHit, ObjectState.Skill]

/** One participant of a fight on its slot. It shows what it is told to and decides nothing. */
export class BattleEntity extends BattleBody {
  private _state = ObjectState.Stand
  private swim_value = 0
  /** Replaces the result of every change of the hit points; -1: none. */
  private update_hp_value = -1
  private move: BattleMove | null = null
  private skill_model: Skeleton | null = null

  constructor(battle_obj_info: BattleObjInfo, battle_obj_root: UiNode) {
    super(battle_obj_info, battle_obj_root)
    this.obj?.CreateBattleObj(this, this.BattleObjComplete, this.AnimationEnd)
  }

  get state(): ObjectState {
    return this._state
  }
  /** A walk that another action cuts short is over for whoever waits for it. */
  set state(state: ObjectState) {
    this._state = state
    const { move } = this
    this.move = null
    if (move) clock.once(0, this, () => move.end_cb())
  }

  /** Type 1 shows that the fighter drains or heals. */
  AddHP(add_hp: number, type: 0 | 1): void {
    const { blood_obj, battle_obj_info: info } = this
    if (!blood_obj) return
    const cur_hp = this.update_hp_value === -1 ? info.cur_hp + add_hp : this.update_hp_value
    const least = this.ignore_die.IsOn() ? 1 : 0
    info.cur_hp = Math.max(Math.min(cur_hp, info.max_hp), least)
    if (info.cur_hp > 0) blood_obj.UpdateOwnerHp()
    else this.DoDead()
    if (type === 1) this.obj?.PlayBuff(BuffAnimation.SuckBlood)
    if (add_hp < 0) blood_obj.FlashWhite()
  }

  SetUpdateHPValue(value: number): void {
    this.update_hp_value = value
  }

  ClearHP(): void {
    this.battle_obj_info.cur_hp = 0
  }

  DoStand(): void {
    this.state = ObjectState.Stand
    if (this.swim_value > 0) this.DoSwim(this.swim_value)
    else this.obj?.PlayAnimation(ModelAnimation.Stat, true)
  }

  /** `speed` in design units a second. */
  DoMove(end_pos: Point, speed: number, caller?: object | null, end_cb?: (() => void) | null): void {
    this.state = ObjectState.Move
    this.move = new BattleMove(this.pos, { ...end_pos }, speed, () => caller && end_cb?.call(caller))
  }

  /** Walks up to a target; the dead are there already. */
  StartAttackMove({ x, y }: Point, caller?: object | null, end_cb?: (() => void) | null): void {
    const side = this.pos.x > x ? 1 : -1
    const distance = STRIKE_DISTANCE + (this.IsRide() ? MOUNT_REACH : 0)
    this.Walk({ x: x + side * distance, y }, caller, end_cb)
  }

  /** Walks back to its slot. */
  EndAttackMove(caller?: object | null, end_cb?: (() => void) | null): void {
    const { pos_x, pos_y } = this.battle_obj_info
    this.Walk({ x: pos_x, y: pos_y }, caller, end_cb)
  }

  DoAttack(
    animation: string,
    caller?: object | null,
    hit_point_cb?: (() => void) | null,
    end_cb?: (() => void) | null,
  ): void {
    this.UpdateZOrder(true)
    this.state = ObjectState.Attack
    this.obj?.PlayAnimation(animation)
    const [hit, end] = STRIKE_TIMES[animation] ?? BLOW_TIMES
    if (caller && hit_point_cb) clock.once(hit, this, () => hit_point_cb.call(caller))
    if (caller && end_cb) clock.once(end, this, () => end_cb.call(caller))
  }

  DoBeHit(is_miss: boolean, behit_info: BehitInfo | null): void {
    this.UpdateZOrder(false)
    this.state = ObjectState.BeHit
    if (is_miss) {
      this.obj?.PlayAnimation(ModelAnimation.Dodge)
      this.obj?.Alpha(DODGE_ALPHA)
      clock.once(DODGE_TIME, this, this.EndDodge)
      return
    }
    if (behit_info?.need_effect) this.AddBehitObj(behit_info)
    this.obj?.PlayAnimation(ModelAnimation.Behit)
    this.Redden()
  }

  /** Casts. With an effect the figure begins when the effect is there. */
  Skill(need_effect: boolean, skill_res: string, skill_anim: string): void {
    if (this.state === ObjectState.Skill) return
    this.RemoveSkillModel()
    if (this.state === ObjectState.Dead) return
    this.state = ObjectState.Skill
    if (!need_effect) {
      this.obj?.PlayAnimation(ModelAnimation.Skill)
      return
    }
    this.CreateEffect(skill_res, effect => {
      if (this.state !== ObjectState.Skill) {
        effect.destroy()
        return
      }
      this.skill_model = effect
      this.AddEffect(effect)
      effect.play(skill_anim)
      this.obj?.PlayAnimation(ModelAnimation.Skill)
    })
  }

  DoDead(): void {
    if (this.state === ObjectState.Dead) return
    this.state = ObjectState.Dead
    if (!this.blood_obj || this.GetCurHP() > 0) return
    this.blood_obj.visible = false
    this.obj?.PlayAnimation(ModelAnimation.Dead)
    this.obj?.PlayBuff(BuffAnimation.Dead)
    this.RemoveShield()
    this.status?.Clear()
  }

  DoReAlive(hp: number): void {
    clock.once(REVIVE_DELAY, this, () => {
      const is_lying = this.state === ObjectState.Dead
      this.AddHP(hp, 0)
      this.obj?.PlayBuff(BuffAnimation.Relive)
      // Whoever acts again already isn't called off.
      if (!is_lying) return
      this.DoStand()
      this.EndAttackMove()
    })
  }

  /** Stunned for so many rounds. While it reels from a blow that shows only afterwards. */
  DoSwim(rounds: number): void {
    if (this.state === ObjectState.Dead) return
    this.swim_value = rounds
    if (this.state === ObjectState.BeHit) return
    this.Log('触发眩晕')
    this.state = ObjectState.SWIM
    this.obj?.PlayAnimation(ModelAnimation.Swim, true)
    this.obj?.PlayBuff(BuffAnimation.Swim, true)
  }

  /** Who reels from a blow just then does so to the end, without the stars. */
  RemoveSwim(): void {
    const is_standing = this.state === ObjectState.SWIM
    if (!is_standing && (this.swim_value === 0 || this.state === ObjectState.Dead)) return
    this.swim_value = 0
    this.Log('眩晕解除')
    if (is_standing) this.DoStand()
    this.obj?.PlayBuff(BuffAnimation.Stat, true)
  }

  AddStatus(buff_type: number, rounds: number): void {
    if (!this.status) return
    this.status.Add(buff_type, rounds)
    if (buff_type > 10000) this.obj?.PlayBuff(BuffAnimation.Buff02)
  }

  /** 0 takes the good ones away, 1 the bad ones and with them a stun. */
  RemoveStatusByType(kind: 0 | 1): void {
    if (!this.status?.status_count) return
    if (kind === 1) this.RemoveSwim()
    this.status.RemoveByType(kind)
  }

  RoundEnd(): void {
    const is_stunned = this.state === ObjectState.SWIM || this.state === ObjectState.BeHit
    if (is_stunned && this.swim_value > 1) this.swim_value--
    else if (is_stunned && this.swim_value === 1) this.RemoveSwim()
    this.shield.RoundEnd()
    this.ignore_die.RoundEnd()
    this.connect.RoundEnd()
    this.status?.RoundEnd()
  }

  /** Seconds, every frame. */
  Update(elapse_time: number): void {
    if (this.move) this.UpdateMove(this.move, elapse_time)
    this.blood_obj?.Update()
  }

  SkikBattle(): void {
    this.RemoveSwim()
    this.move = null
    if (this.state !== ObjectState.Dead) this.DoStand()
    this.UpdatePos({ x: this.battle_obj_info.pos_x, y: this.battle_obj_info.pos_y })
  }

  /** A wide window shows where it enters. */
  DoAppear(): void {
    this.obj?.FadeIn(APPEAR_TIME)
  }

  DoStayRun(): void {
    if (!this.obj || this.state === ObjectState.StayRun) return
    this.state = ObjectState.StayRun
    this.obj.PlayAnimation(ModelAnimation.Run, true)
  }

  DoStayAttack(): void {
    this.obj?.PlayAnimation(ModelAnimation.Attack)
  }

  DoStayBeBehit(): void {
    this.obj?.PlayAnimation(ModelAnimation.Behit)
    this.Redden()
  }

  override Destory(): void {
    this.move = null
    this.RemoveSkillModel()
    super.Destory()
  }

  private BattleObjComplete(): void {
    if (!this.obj) return
    this.InitParts(this.obj)
    this.DoStand()
  }

  /** The figure has finished an animation that played once. */
  private AnimationEnd(): void {
    if (this.state === ObjectState.Skill) this.RemoveSkillModel()
    if (ACTIONS.includes(this.state)) this.DoStand()
  }

  private Walk(end_pos: Point, caller?: object | null, end_cb?: (() => void) | null): void {
    if (this.state === ObjectState.Dead) {
      if (caller) end_cb?.call(caller)
      return
    }
    this.obj?.PlayAnimation(ModelAnimation.Run, true)
    this.DoMove(end_pos, this.battle_obj_info.move_speed, caller, end_cb)
  }

  private UpdateMove(move: BattleMove, elapse_time: number): void {
    const { next, is_end } = move.Update(elapse_time)
    if (is_end) {
      this.move = null
      this.DoStand()
      move.end_cb()
    }
    if (this.obj) this.UpdatePos(next)
  }

  private Redden(): void {
    this.obj?.Filters(RED)
    clock.once(RED_TIME, this, this.EndRed)
  }

  private EndRed(): void {
    this.obj?.Filters(null)
  }

  private EndDodge(): void {
    this.obj?.Alpha(1)
  }

  private RemoveSkillModel(): void {
    this.skill_model?.destroy()
    this.skill_model = null
  }
}
