/*
 * Makes the hunting screens known to UICreater by key, so that they can be opened by a string. The
 * plain views are registered first, then a tabbed window and a set of framed dialogs that name
 * those views by key and add a title. RegisterScreens has to run before a screen is opened by its
 * key.
 */
import { HuntWord } from '../../declarations/features/hunting'
import { UICreater } from '../../ui/base/UICreater'
import { CommonBGDialog, type SubInfo } from '../../ui/windows/CommonBGDialog'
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

/**
 * The property names are the keys, so renaming a class here changes its key too. GetScene looks
 * for 'PetMainView' by that very string.
 */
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
  // Titles are read now and kept as plain strings, so the words table has to be loaded before:
  // GetWords gives an empty title otherwise. The first entry of each frame must be a key of VIEWS.
  const frames: Record<string, SubInfo> = {
    pet_change_pet_view: ['PetChangePetView', GetWords(HuntWord.ReplaceTitle), 589, 715],
    pet_food_bag_view: ['PetFoodBagView', GetWords(HuntWord.BaitBag), 504, 509],
    pet_change_food_view: ['PetChangeFoodView', '', 399, 448],
    pet_list_detail_view: ['PetDetailView', GetWords(HuntWord.KeptTitle), 589, 911],
    sell_pet_confirm_view: ['PetSellConfirmView', '', 475, 261],
    pet_attr_list_view: ['PetAttrListView', '', 297, 623],
    pet_home_upgrade_view: ['PetHomeUpgradeView', GetWords(HuntWord.UpgradeTitle), 531, 688],
  }
  for (const [key, frame] of Object.entries(frames)) UICreater.RegisterView(key, CommonBGDialog, frame)
}
