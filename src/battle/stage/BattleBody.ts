/*
 * Keeps a fighter's figure, health bar, status signs and worn effects together on one spot. The
 * constructor chooses the looks; the subclass starts the loading and calls InitParts once the
 * figure is complete, and until then the bar and the signs are null and calls to them do nothing.
 * UpdatePos then moves the parts together. Destory gives everything up and sets `obj` to null,
 * which tells effects still loading that the fighter has gone.
 */
import { BattleZOrder, IsMySide, ObjectType } from '../../declarations/battle'
import { PublicClass } from '../../declarations/PublicClass'
import { EffectType } from '../../declarations/presentation'
import { assign, clock, type Point, type Skeleton, type UiNode } from '../../engine'
import { BattleObjPoolType, BattleResMgr } from '../../ui/widgets/models/BattleResMgr'
import type { BattleObjInfo, BehitInfo } from '../battle_contents'
import { SkillMgr } from '../playback/SkillMgr'
import type { BattleBloodObj } from './BattleBloodObj'
import { type BattleHeight, BattleObj } from './BattleObj'
import { BattleRoundEffect } from './BattleRoundEffect'
import { BattleStatusList } from './BattleStatusList'

/**
 * Lifts the one who strikes above the other figures, which stand at the plain model depth.
 */
const ATTACKER_DEPTH = BattleZOrder.Model + 10
/**
 * Subtracted from x in UpdatePos, so -25 shifts the bar 25 to the right and 10 shifts it to the
 * left.
 */
const BLOOD_RIDE_X = { left: -25, right: 10 }
const STATUS_X = 50
/** The bond of a side stands in its middle. */
const CONNECT_X = { my: 180, enemy: 570 }
const BEHIT_EFFECT_TIME = 1200
/** The looks of a pet that has none of its own. */
const PLAIN_PET = 'cw01'

/** What stands on a slot: the figure with its health, its signs and the effects that it wears. */
export abstract class BattleBody {
  /**
   * One object for the fighter's whole life, changed in place, so whoever holds it sees each step.
   */
  protected readonly pos: Point = { x: 0, y: 0 }
  protected obj: BattleObj | null
  protected blood_obj: BattleBloodObj | null = null
  protected status: BattleStatusList | null = null
  protected readonly shield = new BattleRoundEffect()
  protected readonly ignore_die = new BattleRoundEffect(() => this.Log('不死解除'))
  protected readonly connect = new BattleRoundEffect()
  private readonly height: BattleHeight
  private behit_obj: Skeleton | null = null

  constructor(
    protected battle_obj_info: BattleObjInfo,
    private readonly battle_obj_root: UiNode,
  ) {
    const { obj_tpye, monster_pet_id, professional } = battle_obj_info
    const is_pet = obj_tpye === ObjectType.Pet
    const models = PublicClass.ModelResMgr.GetInstance()
    const looks = is_pet ? null : SkillMgr.GetInstance().GetModelInfo(battle_obj_info)
    // Only monsters get the profession from the fight's own data written into their looks.
    if (looks && obj_tpye === ObjectType.Monster) looks.obj_info.professional = professional
    const heights = BattleObj.ConfigBattleHeight
    // Falls back to the heights of a role for whoever is no pet, and for a pet whose height has no
    // entry.
    this.height = (is_pet && heights[SkillMgr.GetInstance().GetPetHeight(monster_pet_id)]) || heights.role
    const pet_res = is_pet ? models.GetPetRes(monster_pet_id) || PLAIN_PET : ''
    // The subclass calls CreateBattleObj on this after `super` returns, when its own fields are
    // set up; the completion callback relies on them.
    this.obj = new BattleObj(battle_obj_root, looks, pet_res, obj_tpye)
  }

  GetObjID(): number {
    return this.battle_obj_info.obj_id
  }

  IsMy(): boolean {
    return IsMySide(this.GetObjID())
  }

  IsRide(): boolean {
    return this.obj?.is_ride ?? false
  }

  /** Follows the fighter: who keeps it takes a copy. */
  GetPos(): Point {
    return this.pos
  }

  /** Of the health bar above the feet; a mount lifts it further. */
  GetBloodHeight(): number {
    return this.height.blood_height
  }

  GetCurHP(): number {
    return this.battle_obj_info.cur_hp
  }

  GetMaxHP(): number {
    return this.battle_obj_info.max_hp
  }

  GetModel(): Skeleton | null {
    return this.obj?.GetModel() ?? null
  }

  CheckModelInit(): boolean {
    return this.obj?.IsBattleComplete() ?? false
  }

  /**
   * Heights are subtracted because y grows downwards: feet at 600, a blood height of 150 and a
   * mount of 40 put the bar at 410. The bond, the hit effect and a casting effect aren't moved
   * here and stay where they were placed.
   */
  UpdatePos({ x, y }: Point): void {
    assign(this.pos, { x, y })
    this.obj?.UpdatePos(x, y)
    const { blood_height, status_height, ride_height } = this.height
    const ride_y = this.IsRide() ? ride_height : 0
    const ride_x = this.battle_obj_info.skew === 0 ? BLOOD_RIDE_X.left : BLOOD_RIDE_X.right
    this.blood_obj?.moveTo(x - (this.IsRide() ? ride_x : 0), y - blood_height - ride_y)
    this.shield.moveTo(x, y)
    this.ignore_die.moveTo(x, y)
    this.status?.moveTo(x - STATUS_X, y - status_height - ride_y)
  }

  UpdateZOrder(is_attacker: boolean): void {
    this.obj?.ZOrder(is_attacker ? ATTACKER_DEPTH : BattleZOrder.Model)
  }

  UpdateHP(): void {
    this.blood_obj?.UpdateOwnerHp()
  }

  /**
   * `rounds` is counted down by RoundEnd in the subclass; the effect starts at the feet and then
   * follows through UpdatePos.
   */
  AddShield(model: Skeleton, rounds: number): void {
    this.shield.Set(model, rounds)
    this.AddEffect(model)
  }

  RemoveShield(): void {
    this.shield.Remove()
  }

  /** While it lasts one hit point is left. */
  AddIgnoreDie(model: Skeleton, rounds: number): void {
    this.ignore_die.Set(model, rounds)
    this.AddEffect(model)
  }

  AddConnect(model: Skeleton, rounds: number): void {
    this.connect.Set(model, rounds)
    this.AddEffect(model)
    // Must follow AddEffect, which has just put the effect at the fighter's own x. The y remains
    // that of the fighter.
    model.x = this.IsMy() ? CONNECT_X.my : CONNECT_X.enemy
  }

  PlayStatus(animation: string): void {
    this.obj?.PlayStatus(animation)
  }

  /** The same fighter with other values. */
  ReSetObjInfo(info: BattleObjInfo): void {
    const { obj_tpye, monster_pet_id } = this.battle_obj_info
    // Values for another type of fighter or another monster or pet are dropped silently. Accepted
    // ones don't redraw the bar; that takes UpdateHP.
    if (info.obj_tpye === obj_tpye && info.monster_pet_id === monster_pet_id) this.battle_obj_info = info
  }

  Destory(): void {
    for (const effect of [this.shield, this.ignore_die, this.connect]) effect.Remove()
    this.RemoveBehitObj()
    this.status?.Destory()
    this.status = null
    // The bar is borrowed from the pool, so it is given back and not destroyed.
    BattleResMgr.GetInstance().GiveBackPoolObj(BattleObjPoolType.Blood, this.blood_obj)
    this.blood_obj = null
    clock.clearAll(this)
    this.obj?.Destory()
    this.obj = null
  }

  /** All parts of the figure have come: it takes its place. */
  protected InitParts(obj: BattleObj): void {
    const { battle_obj_root: root, battle_obj_info: info } = this
    // Read only now, since whether the figure rides is asked of the figure itself.
    const ride_height = this.IsRide() ? this.height.ride_height : 0
    obj.SeStatusOffset(this.height.status_effect_height + ride_height)
    obj.SkewY(info.skew)
    // The second value compares this body with a role: a blood height of 120 against 160 gives
    // 0.75, a role gives 1.
    obj.Scale(info.scale, this.height.blood_height / BattleObj.ConfigBattleHeight.role.blood_height)
    this.blood_obj = BattleResMgr.GetInstance().GetBloodObj()
    this.blood_obj.InitBoard(this)
    assign(this.blood_obj, { skewY: info.skew === 0 ? 180 : 0, depth: BattleZOrder.Blood })
    root.add(this.blood_obj)
    this.status = new BattleStatusList(root)
    // Comes last because it places the bar and the signs, which must exist by then.
    this.UpdatePos({ x: info.pos_x, y: info.pos_y })
  }

  /** An effect that comes after the fighter has gone goes at once. */
  protected CreateEffect(name: string, use: (effect: Skeleton) => void): void {
    PublicClass.EffectMgr.GetInstance().CreateSpineEffect(name, EffectType.Scene, this, effect => {
      if (this.obj) use(effect)
      else effect.destroy()
    })
  }

  /**
   * Places the effect once, `height` above the feet. Following the fighter afterwards is up to
   * UpdatePos.
   */
  protected AddEffect(effect: Skeleton, height = 0): void {
    effect.depth = BattleZOrder.Skill
    this.battle_obj_root.add(effect.moveTo(this.pos.x, this.pos.y - height))
  }

  protected AddBehitObj({ behit_res, behit_anim, behit_height }: BehitInfo): void {
    this.CreateEffect(behit_res, effect => {
      // The previous hit effect goes when the new one has loaded, not when it is asked for, so
      // `behit_obj` holds one at a time and none is left behind on the root.
      this.RemoveBehitObj()
      this.behit_obj = effect
      this.AddEffect(effect, behit_height)
      effect.play(behit_anim)
      clock.once(BEHIT_EFFECT_TIME, this, this.RemoveBehitObj)
    })
  }

  private RemoveBehitObj(): void {
    this.behit_obj?.destroy()
    this.behit_obj = null
  }

  protected Log(text: string): void {
    PublicClass.BattleCtrl.GetInstance().BattleLog('Battle', `玩家 ${this.GetObjID()} ${text}`)
  }
}
