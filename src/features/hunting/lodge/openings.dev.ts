/*
 * Tells the development tools how to reach the lodge's screens. An entry either taps a named child
 * of another screen or opens a window over one. The screen beneath can have an entry of its own:
 * PetToolsBreakView goes through `pet_tools_tab_view`, which goes through PetMainView.
 */
import { PublicClass } from '../../../declarations/PublicClass'
import { ShopType } from '../../../declarations/shop'
import { byTap, type Openings, over } from '../../../dev/openings'
import { UICreater } from '../../../ui/base/UICreater'
import type { PosterWindow } from '../../../ui/widgets/poster/PosterWindow'
import { data } from '../screen_parts'
import { OpenWindow } from '../windows'
import { OpenBaitDialog } from './trade/PetBaitShopView'

/**
 * A function, since the shop's list is wanted when the dialog opens, not when this module loads.
 * The list must have an item by then.
 */
const firstBait = () => PublicClass.ShopCtrl.GetInstance().GetData().GetShopItemList(ShopType.ST_BAIT_SHOP)[0]!

/**
 * Screens that come up together share a tap, as the shop and its bait tab do. The animal's page
 * takes the first key of the codex, so it needs at least one catch.
 */
export default {
  pet_tools_tab_view: byTap('PetMainView', 'img_grid_0'),
  PetToolsUpgradeView: byTap('PetMainView', 'img_grid_1'),
  PetToolsBreakView: byTap('pet_tools_tab_view', 'btn_tab_1'),
  PetToolsAptitudeView: byTap('pet_tools_tab_view', 'btn_tab_2'),
  PetIllustrateView: byTap('PetMainView', 'btn_book'),
  PetIllustrateFettersView: over('PetIllustrateView', () => OpenWindow('pet_illstrate_fetters_view', 1)),
  PetIllustrateDetailsView: over('PetIllustrateView', () =>
    OpenWindow('pet_illstrate_details_view', [...data().illustrate_map.keys()][0]),
  ),
  PetIllustrateAttrView: byTap('PetIllustrateView', 'btn_attrs'),
  PetOrderTaskView: byTap('PetMainView', 'task_bg'),
  PetTimeLimitHuntView: byTap('PetMainView', 'btn_party'),
  RareBeastFightView: byTap('PetMainView', 'btn_rare_beast'),
  RareBeastInfoView: over('RareBeastFightView', () =>
    OpenWindow('RareBeastInfoViewBG', data().rare_beast_list[0]?.rare_beast_id),
  ),
  PetShopBaseView: byTap('PetMainView', 'btn_shop'),
  PetBaitShopView: byTap('PetMainView', 'btn_shop'),
  PetCoinShopView: byTap('PetShopBaseView', 'btn_tab_1'),
  PetBuyDialog: over('PetBaitShopView', () => OpenBaitDialog(firstBait())),
  PetGiftPacksBGView: byTap('PetMainView', 'btn_gift'),
  PetBenefitCardView: byTap('PetMainView', 'btn_gift'),
  PetGiftPacksView: over('PetGiftPacksBGView', () =>
    UICreater.GetOpenedView<PosterWindow>('PetGiftPacksBGView')?.OnClickTabBtn(1),
  ),
} satisfies Openings
