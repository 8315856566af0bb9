import { HuntWord } from '../../declarations/features/hunting'
import { UICreater } from '../../ui/base/UICreater'
import { CommonBGDialog } from '../../ui/windows/CommonBGDialog'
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

const VIEWS = {
  PetMainView,
  PetAutoSettingDialog,
  PetGetNewView,
  PetHomeView,
  PetHuntUnlockView,
  PetChangePetView,
  PetFoodBagView,
  PetChangeFoodView,
  PetDetailView,
  PetSellConfirmView,
  PetAttrListView,
  PetHomeUpgradeView,
}

/** The screens of the hunt, the room and the grounds. */
export function RegisterScreens(): void {
  for (const [key, View] of Object.entries(VIEWS)) UICreater.RegisterView(key, View)
  UICreater.RegisterView('PetHuntUnlockViewBG', CommonBGView, [
    ['PetHuntUnlockView', 'hunt', GetWords(HuntWord.Grounds), 849],
  ])
  UICreater.RegisterView('pet_change_pet_view', CommonBGDialog, [
    'PetChangePetView',
    GetWords(HuntWord.ReplaceTitle),
    589,
    715,
  ])
  UICreater.RegisterView('pet_food_bag_view', CommonBGDialog, ['PetFoodBagView', GetWords(HuntWord.BaitBag), 504, 509])
  UICreater.RegisterView('pet_change_food_view', CommonBGDialog, ['PetChangeFoodView', '', 399, 448])
  UICreater.RegisterView('pet_list_detail_view', CommonBGDialog, [
    'PetDetailView',
    GetWords(HuntWord.KeptTitle),
    589,
    911,
  ])
  UICreater.RegisterView('sell_pet_confirm_view', CommonBGDialog, ['PetSellConfirmView', '', 475, 261])
  UICreater.RegisterView('pet_attr_list_view', CommonBGDialog, ['PetAttrListView', '', 297, 623])
  UICreater.RegisterView('pet_home_upgrade_view', CommonBGDialog, [
    'PetHomeUpgradeView',
    GetWords(HuntWord.UpgradeTitle),
    531,
    688,
  ])
}
