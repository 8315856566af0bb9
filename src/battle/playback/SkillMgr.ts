import { JsonConfigManager } from '../../core/JsonConfigManager'
import { BattleZOrder, IsMySide } from '../../declarations/battle'
import { PublicClass } from '../../declarations/PublicClass'
import { EffectType } from '../../declarations/presentation'
import { assign, clock, loader, type UiNode } from '../../engine'
import type { ModelInfo } from '../../ui/widgets/models/ModelInfo'
import type { BattleObjInfo, BehitInfo, PlaySkillContent } from '../battle_contents'
import { type BallisticForm, BallisticObj } from '../stage/BallisticObj'

/** Tables count the moments of an effect in frames. */
const FRAME = 1000 / 30
/** Between the last frame of an effect and the end of the skill. */
const FRAMES_AFTER = 2
/** What strikes and casts show, and how fights end; a first one must not come late. */
const EFFECTS = [
  ...['cw_shifa', 'cw_zidan', 'cw_shouji', 'cw_changjing', 'cw_hudun'].map(name => `scene/${name}/${name}`),
  ...['ui_zhandoushengli', 'ui_zhandoushibai'].map(name => `ui/${name}/${name}`),
]
const PLAIN_TIMES = { load: 100, hit: 500, end: 1000 }

/** Answers how an attack is shown, and plays skills and projectiles. Each one that starts hits and ends. */
export class SkillMgr {
  private static _Instance: SkillMgr | null = null

  static GetInstance(): SkillMgr {
    SkillMgr._Instance ??= new SkillMgr()
    return SkillMgr._Instance
  }

  LoadEffects(): void {
    loader.load(EFFECTS.map(path => `res/spine/effect/${path}.sk`))
  }

  GetConfig() {
    return JsonConfigManager.GetInstance().GetJson('config_skill')!
  }

  GetConfigSkill() {
    return this.GetConfig().skill_list
  }

  GetPetConfig(): Partial<Record<string, { color: number; pet_height?: number }>> {
    return JsonConfigManager.GetInstance().GetJson('config_pets') ?? {}
  }

  /** The class of a pet's height, 1 to 3; 0 for an unknown one. */
  GetPetHeight(pet_id: number): number {
    return this.GetPetConfig()[pet_id]?.pet_height ?? 0
  }

  /** Nothing for a weapon that isn't thrown. */
  GetWeaponBallisticRes(weapon_avatar_id: number) {
    return this.GetConfig().weapon_ballistic_res[weapon_avatar_id] ?? null
  }

  GetModelInfo(info: BattleObjInfo | null): ModelInfo | null {
    if (!info) return null
    if (info.model_info) return info.model_info
    return info.monster_pet_id > 0 ? PublicClass.ModelResMgr.GetInstance().GetMonsterRes(info.monster_pet_id) : null
  }

  /** Whether the attacker walks up to its target. `pet_id` is -1 for all but pets. */
  IsCloseCombat(skill_id: number, info: BattleObjInfo | null, pet_id: number): boolean {
    const skill = this.GetConfigSkill()[skill_id]
    if (skill) return skill.need_move
    const weapon = pet_id === -1 ? this.GetModelInfo(info)?.GetWeaponID() : undefined
    return weapon === undefined || !this.GetWeaponBallisticRes(weapon)
  }

  /** Whether it is cast; a skill that is no more than a blow is shown as a plain attack. */
  IsNeedSkill(skill_id: number): boolean {
    const skill = this.GetConfigSkill()[skill_id]
    return !(skill?.need_move && skill.is_ballistic_skill === false && skill.is_scene_skill === false)
  }

  GetBehitEffectInfo(skill_id: number): BehitInfo {
    const { behit_res = '', behit_anim = '', behit_height = 0 } = this.GetConfigSkill()[skill_id] ?? {}
    return { need_effect: behit_res !== '' && behit_anim !== '', behit_res, behit_anim, behit_height }
  }

  PlaySkill(root: UiNode, content: PlaySkillContent): void {
    const skill = this.GetConfigSkill()[content.skill_id]
    if (skill?.is_scene_skill) this.PlaySceneSkill(root, content)
    else this.Throw(root, content, skill)
  }

  /** One effect that covers the struck side. */
  PlaySceneSkill(root: UiNode, content: PlaySkillContent): void {
    const skill = this.GetConfigSkill()[content.skill_id]
    if (!skill?.scene_skill_res) {
      this.PlayPlain(root, content)
      return
    }
    const { scene_skill_res, scene_skill_anim = '', hit_point_frame = 0, scene_skill_frame = 0 } = skill
    const is_my = IsMySide(content.attack_obj_id)
    const { x, y } = (is_my ? skill.my_pos : skill.enemy_pos) ?? content.target_pos
    PublicClass.EffectMgr.GetInstance().CreateSpineEffect(scene_skill_res, EffectType.Scene, this, effect => {
      if (root.destroyed) {
        effect.destroy()
        return
      }
      root.add(assign(effect, { depth: BattleZOrder.Skill, skewY: is_my ? 0 : 180 }).moveTo(x, y))
      effect.play(scene_skill_anim)
      content.SkillLoadComplete()
      clock.once(Math.round(hit_point_frame * FRAME), root, () => content.HitPoint())
      clock.once(Math.round((scene_skill_frame + FRAMES_AFTER) * FRAME), root, () => {
        effect.destroy()
        content.SkillEnd()
      })
    })
  }

  PlayPetAttack(root: UiNode, pet_id: number, content: PlaySkillContent): void {
    const ball = this.GetConfig().pet_ballistic_res[this.GetPetConfig()[pet_id]?.color ?? 0]
    this.Throw(root, content, ball && { ballistic_res: ball.res, ballistic_anim: ball.anim })
  }

  PlayWeaponAttack(root: UiNode, weapon_avatar_id: number, is_ride: boolean, content: PlaySkillContent): void {
    const weapon = this.GetWeaponBallisticRes(weapon_avatar_id)
    this.Throw(root, content, weapon && { ...weapon, ballistic_res: weapon.res, is_ride })
  }

  private Throw(root: UiNode, content: PlaySkillContent, form: BallisticForm | null | undefined): void {
    if (form?.ballistic_res) new BallisticObj(root, content, form).Fly()
    else this.PlayPlain(root, content)
  }

  /** Nothing to see but the caster. */
  private PlayPlain(root: UiNode, content: PlaySkillContent): void {
    clock.once(PLAIN_TIMES.load, root, () => content.SkillLoadComplete())
    clock.once(PLAIN_TIMES.hit, root, () => content.HitPoint())
    clock.once(PLAIN_TIMES.end, root, () => content.SkillEnd())
  }
}
