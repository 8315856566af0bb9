/*
 * Decodes the message that tells how a fight ended. The kind of fight comes first and picks a row
 * of BODIES, whose format reads the values and whose names label them. Arena fights carry the
 * opponent's role id ahead of that row. The result is partial, so a reader has to know the kind
 * before relying on a field.
 */
import { FBType } from '../declarations/battle'
import type { Protocal } from '../net/Protocal'
import { RoleId } from '../net/RoleId'

/** How the kinds of fights end. Who reads a result knows its kind; what a kind lacks is absent. */
export interface FBResult {
  is_win: number
  chapter_index: number
  pass_index: number
  field_boss_index: number
  layer: number
  boss_index: number
  damage_percent: number
  boss_layer: number
  explore_index: number
  fb_index: number

  challenge_user_id: RoleId
  challenge_name: string
  my_arena_score: number
  challenge_arena_score: number
  my_score_change: number
  challenge_score_change: number
  challenge_level: number
  challenge_avatar: number
  challenge_profressional: number
  monster_id: number
  robot_name_index: number
  is_revenge: number
  is_cross: number
}
/**
 * The role id is an object with a reader of its own, so a row of BODIES can't name it.
 */
type Field = Exclude<keyof FBResult, 'challenge_user_id'>

/**
 * Names stand in the order of the format, one for each value, so both must change together. For an
 * adventure, 'hhi' giving 2, 5, 1 becomes chapter_index 2, pass_index 5, is_win 1. In the arena
 * row s64 counts as one value, which makes 13 values for 13 names.
 */
const BODIES: Partial<Record<FBType, [format: string, ...fields: Field[]]>> = {
  [FBType.FT_ADVENTURE]: ['hhi', 'chapter_index', 'pass_index', 'is_win'],
  [FBType.FT_FIELD_BOSS]: ['hh', 'field_boss_index', 'is_win'],
  [FBType.FT_TRAIN_TOWER]: ['hh', 'layer', 'is_win'],
  [FBType.FT_ARENA]: [
    's64hhhhhcciicch',
    'challenge_name',
    'my_arena_score',
    'challenge_arena_score',
    'my_score_change',
    'challenge_score_change',
    'challenge_level',
    'challenge_avatar',
    'challenge_profressional',
    'monster_id',
    'robot_name_index',
    'is_revenge',
    'is_win',
    'is_cross',
  ],
  [FBType.FT_ARMY_BOSS]: ['hhi', 'boss_index', 'is_win', 'damage_percent'],
  [FBType.FT_MANOR_BOSS]: ['hh', 'boss_layer', 'is_win'],
  [FBType.FT_PET_EXPLORE_FB]: ['hh', 'explore_index', 'is_win'],
  [FBType.FT_GEMSTONE_FB]: ['hh', 'fb_index', 'is_win'],
}

/** How a fight ended for the feature that started it. */
export class CompleteFBResultInfo {
  fb_type = FBType.None
  fb_result: Partial<FBResult> = {}

  /**
   * Both leading numbers are consumed, but only the first is kept, as the kind.
   */
  ReadFromProtocal(protocal: Protocal): this {
    ;[this.fb_type] = protocal.ReadFMT('ii')
    // A kind without a row has no names, so fb_result stays empty.
    const [format, ...fields] = BODIES[this.fb_type] ?? ['']
    if (this.fb_type === FBType.FT_ARENA) {
      // Must come before the row is read, because the id precedes it in the message.
      this.fb_result.challenge_user_id = new RoleId().ReadFromProtocal(protocal)
    }
    const values = protocal.ReadFMT(format)
    // Merges into the result, so a role id set above stays.
    Object.assign(this.fb_result, Object.fromEntries(fields.map((field, i) => [field, values[i]])))
    return this
  }
}
