/*
 * Maps further pet windows to ways of bringing them up, either by a tap in the window they belong
 * to or by a call to the controller over it.
 */
import { byTap, type Openings, over } from '../../dev/openings'
import { registry } from '../../registry'

/**
 * Looked up at each call, so loading the module needs no controller yet.
 */
const ctrl = () => registry.FightPetCtrl.GetInstance()
/** A slot with a pet that has been raised. */
const RAISED = 1

export default {
  FightPetComposeReturnView: over('FightPetBaseView', () => ctrl().OpenComposeReturnView(RAISED, () => {})),
  FightPetInfoView: over('FightPetBaseView', () => ctrl().OpenPetInfoView(RAISED)),
  FightPetIllustrateInfoView: over('FightPetIllustrateView', () => ctrl().OpenIllustrateInfoView(624)),
  FightPetLevelBackView: byTap('FightPetBaseView', 'btn_back'),
  FightPetAttrPopupDialog: byTap('FightPetUpgradeView', 'btn_detail'),
  FightPetSkillInfoView: byTap('FightPetUpgradeView', 'icon_skill0'),
} satisfies Openings
