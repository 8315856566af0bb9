import { BuffType, ObjectType } from '../declarations/battle'
import type { Point } from '../engine'
import type { ModelInfo } from '../ui/widgets/models/ModelInfo'

/** A rare beast that helps a side. */
export class BeastInfo {
  constructor(
    public beast_id = 0,
    public beast_skill_level = 0,
  ) {}
}

/** One turn of one fighter. */
export class SmallRoundContent {
  constructor(
    public obj_id = -1,
    /** Entries of the report that belong to it. */
    public info_count = 0,
  ) {}
}

export class BigRoundContent {
  readonly list: SmallRoundContent[] = []
}

export class BuffInfo {
  /** Who receives it. */
  obj_id = 0
  caster_obj_id = 0
  skill_id = 0
  buff_type = BuffType.BT_INVALID
  /** Rounds that it lasts; for a shield -1 when it broke. */
  buff_value = 0
  /** Hit points to add or, for heals and revivals, to reach. */
  injure = 0
  beast_hole_index = -1
}

/** One target of a strike. */
export class TargetInfo {
  obj_id = 0
  injure = 0
  is_crit = false
  is_miss = false
  is_swim = false
  swim_value = 0
  vampire_factor = 0
}

/** One strike, gathered from consecutive entries of the report. */
export class SkillInfo {
  attack_obj_id = -1
  skill_id = 0
  readonly target_list: TargetInfo[] = []
  readonly buff_list: BuffInfo[] = []
  attack_count = -1
}

/** What a fighter is built from. */
export class BattleObjInfo {
  obj_id = 0
  pos_x = 0
  pos_y = 0
  /** 180 looks to the right. */
  skew = 0
  /** Design units a second. */
  move_speed = 0
  scale = 1
  cur_hp = 0
  max_hp = 0
  obj_tpye = ObjectType.Invalid
  monster_pet_id = -1
  /** The looks of a role; monsters and pets have none. */
  model_info: ModelInfo | null = null
  professional = 0
}

/** The order to show an attack or a skill. */
export class PlaySkillContent {
  skill_id = 0
  attack_obj_id = 0
  target_obj_id = 0
  attack_pos: Point = { x: 0, y: 0 }
  target_pos: Point = { x: 0, y: 0 }
  caller: object | null = null
  skill_load_complete: (() => void) | null = null
  hit_point_cb: (() => void) | null = null
  skill_end_cb: (() => void) | null = null

  SkillLoadComplete(): void {
    if (this.caller) this.skill_load_complete?.call(this.caller)
  }

  HitPoint(): void {
    if (this.caller) this.hit_point_cb?.call(this.caller)
  }

  SkillEnd(): void {
    if (this.caller) this.skill_end_cb?.call(this.caller)
  }
}

/** The effect that a blow leaves on its target. */
export interface BehitInfo {
  need_effect: boolean
  behit_res: string
  behit_anim: string
  behit_height: number
}
