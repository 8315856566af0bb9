import { HuntWord } from '../../declarations/features/hunting'
import { UICreater } from '../../ui/base/UICreater'
import { CommonBGView } from '../../ui/windows/CommonBGView'
import { PetChangeFoodView, PetFoodBagView } from './bait'
import { PetHuntUnlockView } from './PetHuntUnlockView'
import { PetAttrListView } from './room/PetAttrListView'
import { PetDetailView } from './room/PetDetailView'
import { PetHomeUpgradeView } from './room/PetHomeUpgradeView'
import { PetHomeView } from './room/PetHomeView'
import { PetSellConfirmView } from './room/PetSellConfirmView'
import { PetAutoSettingDialog } from './scene/PetAutoSettingDialog'
import { PetChangePetView } from './scene/PetChangePetView'
import { PetGetNewView } from './scene/PetGetNewView'
import { PetMainView } from './scene/PetMainView'
import { GetWords } from './tables'
import { RegisterFramed } from './windows'

/** The screens of the hunt, the room and the grounds. */
export function RegisterScreens(): void {
  UICreater.RegisterView('PetMainView', PetMainView)
  UICreater.RegisterView('PetAutoSettingDialog', PetAutoSettingDialog)
  UICreater.RegisterView('PetGetNewView', PetGetNewView)
  UICreater.RegisterView('PetHomeView', PetHomeView)
  UICreater.RegisterView('PetHuntUnlockView', PetHuntUnlockView)
  UICreater.RegisterView('PetHuntUnlockViewBG', CommonBGView, [
    ['PetHuntUnlockView', 'hunt', GetWords(HuntWord.Grounds), 849],
  ])
  RegisterFramed('pet_change_pet_view', PetChangePetView, 'PetChangePetView', GetWords(HuntWord.ReplaceTitle), 589, 715)
  RegisterFramed('pet_food_bag_view', PetFoodBagView, 'PetFoodBagView', GetWords(HuntWord.BaitBag), 504, 509)
  RegisterFramed('pet_change_food_view', PetChangeFoodView, 'PetChangeFoodView', '', 399, 448)
  RegisterFramed('pet_list_detail_view', PetDetailView, 'PetDetailView', GetWords(HuntWord.KeptTitle), 589, 911)
  RegisterFramed('sell_pet_confirm_view', PetSellConfirmView, 'PetSellConfirmView', '', 475, 261)
  RegisterFramed('pet_attr_list_view', PetAttrListView, 'PetAttrListView', '', 297, 623)
  RegisterFramed(
    'pet_home_upgrade_view',
    PetHomeUpgradeView,
    'PetHomeUpgradeView',
    GetWords(HuntWord.UpgradeTitle),
    531,
    688,
  )
}
