/*
 * Tells the development tools how to bring up each hunting view by its name. Some entries start
 * from another view and open a window over it, others tap a named button. The entries build on
 * each other, as PetDetailView starts from PetHomeView, which starts from PetMainView.
 */
import { GameTestToolType } from '../../declarations/cheats'
import { byTap, type Openings, openScreen, over, until } from '../../dev/openings'
import { registry } from '../../registry'
import { ctrl, data } from './screen_parts'
import { OpenWindow } from './windows'

const DEER = 7009
/**
 * Handed to the food-changing window as the food to open with.
 */
const CAKE = 3506

export default {
  async PetGetNewView() {
    // An animal is requested only if no new one is waiting, so opening the view again doesn't add
    // another.
    if (!data().ExistNewPet())
      registry.ProtocalItem.GetInstance().CSGameTestToolReq(GameTestToolType.GTTT_GET_HUNTING_ANIMAL, DEER)
    // The request doesn't bring the animal at once, so the dialog has to wait until the data holds
    // it.
    await until(
      () => data().ExistNewPet(),
      () => 'No animal was caught',
    )
    await openScreen('PetMainView')
    ctrl().loop.OpenPetGetNewDialog()
  },
  PetChangePetView: over('PetGetNewView', () => OpenWindow('pet_change_pet_view')),
  PetAutoSettingDialog: over('PetMainView', () => OpenWindow('PetAutoSettingDialog')),
  PetFoodBagView: over('PetMainView', () => OpenWindow('pet_food_bag_view')),
  PetChangeFoodView: over('PetFoodBagView', () => OpenWindow('pet_change_food_view', CAKE)),
  PetHuntUnlockView: byTap('PetMainView', 'btn_place'),
  PetAttrListView: byTap('PetMainView', 'btn_more'),
  PetHomeView: byTap('PetMainView', 'img_grid_5'),
  PetDetailView: byTap('PetHomeView', 'btn_detail'),
  PetHomeUpgradeView: byTap('PetHomeView', 'btn_upgrade'),
  PetSellConfirmView: over('PetDetailView', () => OpenWindow('sell_pet_confirm_view', data().GetKeptPets()[0])),
} satisfies Openings
