/*
 * Tells which view and which tapped node lead to each rune screen; the info view leads to three.
 */
import { byTap, type Openings } from '../../../dev/openings'

export default {
  FightPetRuneInfoView: byTap('FightPetUpgradeView', 'rune_bg0'),
  FightPetRuneListView: byTap('FightPetRuneInfoView', 'btn_replace'),
  FightPetRuneRecastView: byTap('FightPetRuneInfoView', 'btn_recast'),
  FightPetRuneSkillView: byTap('FightPetRuneInfoView', 'btn_skill_info'),
} satisfies Openings
