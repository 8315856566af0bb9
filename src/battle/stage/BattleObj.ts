import { LogUtil } from '../../core/logs/LogUtil'
import { BattleZOrder, BuffAnimation, ModelAnimation, ObjectType } from '../../declarations/battle'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { EffectType } from '../../declarations/presentation'
import { assign, type Picture, type Skeleton, tweenFrom, type UiNode } from '../../engine'
import { SetIcon } from '../../ui/resources/Icon'
import { BattleObjPoolType, BattleResMgr } from '../../ui/widgets/models/BattleResMgr'
import type { Model } from '../../ui/widgets/models/Model'
import type { ModelInfo } from '../../ui/widgets/models/ModelInfo'

const SKILL_DEPTH = BattleZOrder.Model + 20
const BUFF_DEPTH = BattleZOrder.Model + 30
const STATUS_DEPTH = BattleZOrder.Model + 40
/** Orders figures of the same depth: who stands nearer hides who stands behind. */
const NEARNESS = 1e-4
/** The strokes' effects are drawn for a figure of half its size. */
const SKILL_SCALE = 2
/** A mount's body lies behind its rider. */
const RIDE_SHADOW_X = 30
/** A flying mount keeps low, or its rider's head would stick in the health bar. In the figure's own units. */
const FLY_SINK = 56
const RIDE = 'zq_'

const STROKES: Partial<Record<ObjectType, string>> = {
  [ObjectType.MainRole]: 'effzhujue',
  [ObjectType.Player]: 'effzhujue03',
}

/** Above a fighter's feet: of a pet by the class of its height. */
export interface BattleHeight {
  blood_height: number
  status_height: number
  status_effect_height: number
  ride_height: number
}

/** A fighter's figure with the layers that stand on the battle root beside it. */
export class BattleObj {
  static readonly ConfigBattleHeight: Partial<Record<string, BattleHeight>> & { role: BattleHeight } = {
    1: { blood_height: 90, status_height: 85, status_effect_height: 140, ride_height: 50 },
    2: { blood_height: 140, status_height: 135, status_effect_height: 190, ride_height: 50 },
    3: { blood_height: 190, status_height: 185, status_effect_height: 240, ride_height: 50 },
    role: { blood_height: 190, status_height: 185, status_effect_height: 240, ride_height: 50 },
  }

  readonly is_ride: boolean
  private is_destroyed = false
  private model: Model | null = null
  private buff: Skeleton | null = null
  private skill: Skeleton | null = null
  private status: Skeleton | null = null
  private shadow: Picture | null = null
  private parts_to_come = 0
  private last_animation_name: string = ModelAnimation.Stat
  private z_order = BattleZOrder.Model
  private offset_status_y = 0
  private caller: object | null = null
  private complete: (() => void) | null = null
  private animation_end: (() => void) | null = null

  /** A pet has no looks to dress it in, only the name of its skeleton. */
  constructor(
    private readonly battle_obj_root: UiNode,
    private readonly model_info: ModelInfo | null,
    private readonly pet_res: string,
    private readonly obj_type: ObjectType,
  ) {
    this.is_ride = (model_info?.obj_info.mount_avatar_id ?? 0) > 0
  }

  /** `complete` runs once, when the last part has come; `animation_end` after each animation played once. */
  CreateBattleObj(caller: object, complete: () => void, animation_end: () => void): void {
    this.caller = caller
    this.complete = complete
    this.animation_end = animation_end
    const is_pet = this.obj_type === ObjectType.Pet
    this.parts_to_come = is_pet ? 4 : 5
    PublicClass.ModelResMgr.GetInstance().CreateModel(this.model_info, this, this.ModelComplete, this.pet_res)
    this.CreateEffect('buff', this.BuffComplete)
    if (!is_pet) this.CreateEffect(STROKES[this.obj_type] ?? 'effzhujue02', this.SkillComplete)
    this.CreateEffect('cw_buff02', this.StatusComplete)
    // A totem's light lies where the shadow would be, and a flying mount brings its own.
    if (!this.model_info?.obj_info.totem_id && !this.IsFlying()) this.CreateShadow()
    this.CountPart()
  }

  IsBattleComplete(): boolean {
    return this.complete !== null && this.parts_to_come === 0
  }

  GetModel(): Skeleton | null {
    return this.model?.GetModel() ?? null
  }

  /** A figure that lacks the animation is done with it at once, so that nobody waits for it. */
  PlayAnimation(name: string, loop = false): void {
    const model = this.GetModel()
    if (!model) return
    const animation = this.Mounted(name)
    const last = this.last_animation_name
    this.last_animation_name = animation
    // One whose file is lost may still get it, and goes on then.
    if (!model.animations.length || model.animations.includes(animation)) {
      model.play(animation, loop)
      // The trail of a critical blow outlasts it.
      if (last !== this.Mounted(ModelAnimation.Crit)) this.skill?.play(animation, loop)
      return
    }
    if (Global.IsTestPlatform) LogUtil.Error('Battle', `当前模型没有该动作 ： ${animation}`)
    this.animation_end?.call(this.caller)
  }

  PlayBuff(name: string, loop = false): void {
    this.buff?.play(name === BuffAnimation.Stat ? name : this.Mounted(name), loop)
  }

  PlayStatus(name: string): void {
    if (!this.status) return
    this.status.visible = true
    this.status.play(name)
  }

  SeStatusOffset(offset_y: number): void {
    this.offset_status_y = offset_y
  }

  UpdatePos(x: number, y: number): void {
    if (!this.model || !this.IsBattleComplete()) return
    this.model.moveTo(x, y)
    this.ZOrder(this.z_order)
    this.skill?.moveTo(x, y)
    this.buff?.moveTo(x, y)
    this.status?.moveTo(x, y - this.offset_status_y)
    const ride_x = this.is_ride ? RIDE_SHADOW_X * (this.model.skewY === 0 ? 1 : -1) : 0
    this.shadow?.moveTo(x + ride_x, y)
  }

  /** `tallness` of the figure against a role, for which the buff layer is drawn. */
  Scale(scale: number, tallness = 1): void {
    this.model?.scaleTo(scale)
    this.skill?.scaleTo(scale * SKILL_SCALE)
    this.buff?.scaleTo(scale * tallness)
  }

  SkewY(skew: number): void {
    for (const part of [this.model, this.buff, this.skill, this.status]) if (part) part.skewY = skew
  }

  Alpha(alpha: number): void {
    if (this.model) this.model.alpha = alpha
  }

  FadeIn(duration: number): void {
    if (this.model) tweenFrom(this.model, { alpha: 0 }, duration)
  }

  Filters(colors: number[] | null): void {
    const model = this.GetModel()
    if (model) model.colors = colors
  }

  ZOrder(z_order: number): void {
    this.z_order = z_order
    if (this.model) this.model.depth = z_order + this.model.y * NEARNESS
  }

  Destory(): void {
    this.is_destroyed = true
    BattleResMgr.GetInstance().GiveBackPoolObj(BattleObjPoolType.StatusImage, this.shadow)
    for (const part of [this.skill, this.buff, this.status, this.model]) part?.destroy()
    this.shadow = this.skill = this.buff = this.status = this.model = null
  }

  private IsFlying(): boolean {
    return this.is_ride && PublicClass.MountCtrl.GetInstance().IsFlyMount(this.model_info!.obj_info.mount_res_id)
  }

  private Mounted(name: string): string {
    return this.is_ride ? RIDE + name : name
  }

  private CreateEffect(name: string, complete: (effect: Skeleton) => void): void {
    PublicClass.EffectMgr.GetInstance().CreateSpineEffect(name, EffectType.Scene, this, effect => {
      complete.call(this, effect)
      this.CountPart()
    })
  }

  /** Out of sight until the first placing. What comes too late goes at once. */
  private AddPart(part: UiNode, depth: number): boolean {
    if (this.is_destroyed || this.battle_obj_root.destroyed) {
      part.destroy()
      return false
    }
    part.depth = depth
    this.battle_obj_root.add(part.moveTo(-1000, -1000))
    return true
  }

  private ModelComplete(model: Model): void {
    if (this.AddPart(model, this.z_order)) {
      this.model = model
      if (this.IsFlying()) model.GetModel()?.moveTo(0, FLY_SINK)
      model.GetModel()?.on('stopped', this, () => this.animation_end?.call(this.caller))
    }
    this.CountPart()
  }

  private BuffComplete(buff: Skeleton): void {
    if (!this.AddPart(buff, BUFF_DEPTH)) return
    this.buff = buff
    buff.on('stopped', this, this.PlayBuff, BuffAnimation.Stat, true)
    buff.play(BuffAnimation.Stat, true)
  }

  private SkillComplete(skill: Skeleton): void {
    if (!this.AddPart(skill, SKILL_DEPTH)) return
    this.skill = skill
    skill.on('stopped', skill, skill.play, this.Mounted(ModelAnimation.Stat), true)
  }

  private StatusComplete(status: Skeleton): void {
    if (!this.AddPart(status, STATUS_DEPTH)) return
    this.status = status
    status.visible = false
    status.on('stopped', status, () => {
      status.visible = false
    })
  }

  private CreateShadow(): void {
    const shadow = BattleResMgr.GetInstance().GetStatusImage()
    SetIcon(shadow, `buff/shadow_${this.is_ride ? 2 : 1}.png`)
    assign(shadow, { anchorX: 0.5, anchorY: 0.5 }).scaleTo(1)
    this.AddPart(shadow, BattleZOrder.Shadow)
    this.shadow = shadow
  }

  private CountPart(): void {
    this.parts_to_come--
    if (this.parts_to_come === 0 && !this.is_destroyed && this.caller) this.complete?.call(this.caller)
  }
}
