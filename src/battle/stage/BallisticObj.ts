/*
 * Flies one projectile from attacker to target and reports to the skill's content when it hits and
 * when it is over. Fly picks a pooled picture or a loaded effect; both ways meet in Start, whose
 * tween leads to End. End reports the hit at once and, after a short stay, cleans up and reports
 * the end. A `fight_end` on the root runs the same cleanup early.
 */
import { BattleZOrder, IsMySide } from '../../declarations/battle'
import { PublicClass } from '../../declarations/PublicClass'
import { EffectType } from '../../declarations/presentation'
import { assign, clock, type Picture, type Skeleton, stopTweens, tween, type UiNode } from '../../engine'
import { SetIcon } from '../../ui/resources/Icon'
import { BattleObjPoolType, BattleResMgr } from '../../ui/widgets/models/BattleResMgr'
import type { PlaySkillContent } from '../battle_contents'

/** What flies, and how: with `is_rotation` a picture, which spins (1) or points along its way (0), else an effect. */
export interface BallisticForm {
  ballistic_res?: string
  ballistic_anim?: string
  is_rotation?: number
  scale?: number
  offset_y?: number
  offset_x_in?: number
  is_ride?: boolean
}

/** How long it flies, how long it stays on its target, and how high above the feet it starts and ends. */
const IMAGE = { flight: 200, stay: 50, from_y: -100, to_y: -70, ride_y: -50 }
const EFFECT = { flight: 500, stay: 400, y: -50 }
/** Degrees in one flight. */
const SPIN = 540

/** One projectile. It reports its hit when it arrives and its end a moment later, and gives itself back. */
export class BallisticObj {
  /**
   * At most one of these two is set: the effect is owned and gets destroyed, the picture is
   * borrowed and goes back to the pool.
   */
  private obj: Skeleton | null = null
  private img: Picture | null = null

  constructor(
    private readonly root: UiNode,
    private readonly play_skill_content: PlaySkillContent,
    private readonly config_skill: BallisticForm,
  ) {}

  Fly(): void {
    // Borrowed pictures must not go down with the root.
    this.root.once('fight_end', this, this.Destory)
    // A value of 0 also means a picture, so the test is for undefined and not for truth.
    if (this.config_skill.is_rotation !== undefined) this.CreateBallisticImgObj()
    else this.CreateBallisticEffectObj()
  }

  Destory(): void {
    // After a normal flight the listener is still on the root and would keep this object
    // reachable.
    this.root.off('fight_end', this, this.Destory)
    clock.clearAll(this)
    this.obj?.destroy()
    this.obj = null
    // Must come before the picture is given back, or the old tween would go on moving it for its
    // next user.
    if (this.img) stopTweens(this.img)
    BattleResMgr.GetInstance().GiveBackPoolObj(BattleObjPoolType.BallisticImage, this.img)
    this.img = null
  }

  private get is_my(): boolean {
    return IsMySide(this.play_skill_content.attack_obj_id)
  }

  private CreateBallisticImgObj(): void {
    const { attack_pos, target_pos } = this.play_skill_content
    const { ballistic_res, is_rotation, scale = 1, offset_y = 0, offset_x_in = 0, is_ride } = this.config_skill
    // Mirrored for the other side. With an offset of 20 my projectile starts 20 to the right of
    // the attacker and ends 20 to the left of the target; an enemy's does the reverse.
    const offset_x = this.is_my ? offset_x_in : -offset_x_in
    const from = {
      x: attack_pos.x + offset_x,
      y: attack_pos.y + IMAGE.from_y + offset_y + (is_ride ? IMAGE.ride_y : 0),
    }
    const to = { x: target_pos.x - offset_x, y: target_pos.y + IMAGE.to_y }
    const img = BattleResMgr.GetInstance().GetBallisticImage()
    this.img = img
    SetIcon(img, `weapon02/${ballistic_res}.png`)
    assign(img, { name: 'BallisticImg', depth: BattleZOrder.Skill, anchorX: 0.5, anchorY: 0.5, rotation: 0 })
    this.root.add(img.scaleTo(scale).moveTo(from.x, from.y))
    // A spin makes one and a half turns, against the clock when flying left. Otherwise the angle
    // of the path gets 180 added: straight left is 180, which becomes 360, so the picture stays as
    // drawn.
    if (is_rotation === 1) tween(img, { rotation: to.x < from.x ? -SPIN : SPIN }, IMAGE.flight)
    // The pictures point left.
    else img.rotation = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI + 180
    this.Start(img, to, IMAGE)
  }

  private CreateBallisticEffectObj(): void {
    const { ballistic_res = '' } = this.config_skill
    PublicClass.EffectMgr.GetInstance().CreateSpineEffect(ballistic_res, EffectType.Scene, this, this.EffectComplete)
  }

  private EffectComplete(effect: Skeleton): void {
    // The effect may come after the root has gone. Nothing else holds it yet, so it is destroyed
    // here.
    if (this.root.destroyed) {
      effect.destroy()
      return
    }
    const { play_skill_content: content, is_my } = this
    const { attack_pos, target_pos } = content
    this.obj = effect
    assign(effect, { depth: BattleZOrder.Skill, skewY: is_my ? 180 : 0 })
    this.root.add(effect.moveTo(attack_pos.x, attack_pos.y + EFFECT.y))
    effect.play(this.config_skill.ballistic_anim ?? '')
    content.SkillLoadComplete()
    this.Start(effect, { x: target_pos.x, y: target_pos.y + EFFECT.y }, EFFECT)
  }

  private Start(item: UiNode, to: { x: number; y: number }, { flight, stay }: { flight: number; stay: number }): void {
    tween(item, to, flight, { done: () => this.End(stay) })
  }

  private End(stay: number): void {
    // The timer is set before the hit is reported, so if the hit leads to Destory, `clearAll`
    // still catches it. A picture hits after 200 ms and ends at 250, an effect at 500 and 900.
    clock.once(stay, this, () => {
      this.Destory()
      this.play_skill_content.SkillEnd()
    })
    this.play_skill_content.HitPoint()
  }
}
