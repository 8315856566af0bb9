import type { PetRules } from '../../src/declarations/pet_rules'
import { type PetCost, RUNE_ESSENCE } from '../../src/declarations/pets'

/** Runes: what they give and how they are made. */
export default {
  /** The shown pet level that opens each hole. */
  rune_hole_unlock_level: [10, 30],
  rune_attr_pool: {} as PetRules['rune_attr_pool'],
  rune_skill_param: [] as PetRules['rune_skill_param'],
  /** By quality. */
  rune_compose_info: [0, 1, 2, 3].map((quality): [quality: number, cost: PetCost, runes: number] => [
    quality,
    [RUNE_ESSENCE, 10 * 2 ** quality],
    5,
  ]),
}
