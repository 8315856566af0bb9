/*
 * Keeps the numbers of the trial fight in one instance, made at the first GetInstance.
 * BattleConfigTestView reads them and changes them in place.
 */
import { BATTLE_OBJ_COUNT } from '../../declarations/battle'
import { AttributeSecond } from '../../role/AttributeSecond'

const FIRST_VALUES = {
  hp: 1000,
  attack_speed: 100,
  attack: 100,
  defense: 100,
  anti_attack: 100,
  double_attack: 100,
  shun: 100,
  crit: 100,
}
/**
 * Slots count from 0, so obj_list starts with nine zeros and then a 1. With a BATTLE_OBJ_COUNT of
 * 9 or less no slot would be marked.
 */
const FIRST_ENEMY_SLOT = 9

/** What the developer has set for the trial fight, kept for the whole run. */
export class BattleTestAttribute {
  private static _Instance: BattleTestAttribute | null = null
  readonly my_attr: AttributeSecond = Object.assign(new AttributeSecond(), FIRST_VALUES)
  /**
   * Fields are set up from top to bottom, so my_attr has its first values by the time this line
   * uses it.
   */
  readonly enemy_attr = this.my_attr.CopyAttributeSecond()
  my_skill_id = 0
  my_skill_level = 0
  enemy_skill_id = 0
  enemy_skill_level = 0
  /** 1 where somebody stands. */
  readonly obj_list = Array.from({ length: BATTLE_OBJ_COUNT }, (_, slot) => Number(slot === FIRST_ENEMY_SLOT))

  static GetInstance(): BattleTestAttribute {
    BattleTestAttribute._Instance ??= new BattleTestAttribute()
    return BattleTestAttribute._Instance
  }
}
