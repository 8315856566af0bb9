import { JsonConfigManager } from '../../core/JsonConfigManager'
import { BeStrongerType, way_icons } from '../../declarations/BeStrongerType'
import { MountTab } from '../../declarations/features/mounts'
import { IconType } from '../../declarations/IconType'
import { MoneyID } from '../../declarations/money'
import { PublicClass } from '../../declarations/PublicClass'
import { CommonShopViewIndex } from '../../declarations/shop'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { UICreater } from '../../ui/base/UICreater'
import { openings } from './openings'

/** The ways to more strength that a lost battle and an item's description offer. */
export const BeStrongerLink = {
  GetBeStrongerConfig() {
    return JsonConfigManager.GetInstance().GetJson('minigame/battle/config_be_stronger')
  },

  /** What the role's level has to offer. */
  GetBeStrongerIconList(): BeStrongerType[] | undefined {
    const level = MainRoleInfo.GetInstance().GetMainRoleLevel()
    return BeStrongerLink.GetBeStrongerConfig()?.be_stronger_info.findLast(([least]) => least <= level)?.[1]
  },

  GetBeStrongerIconPath(type: BeStrongerType): string | undefined {
    return BeStrongerLink.GetBeStrongerConfig()?.be_stronger_icon[type]
  },

  /** Leaves all other screens for the feature, if it is open. The item that the player looks for may have its own tab. */
  OnClickBeStrongerIcon(type: BeStrongerType, item_id?: number): void {
    const icon = way_icons[type]
    if (type !== BeStrongerType.BST_BOX) {
      if (icon === undefined) return
      if (!PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(icon, true)) return
    }
    UICreater.CloseOtherView()
    if (icon === IconType.Shop && item_id === MoneyID.Gold)
      PublicClass.ShopCtrl.GetInstance().OpenView(CommonShopViewIndex.RechargeDiamonShop)
    else if (icon === IconType.Shop) PublicClass.ShopCtrl.GetInstance().OpenView(undefined, item_id)
    else if (icon === IconType.Mount && item_id) {
      const mounts = PublicClass.MountCtrl.GetInstance()
      // Feed is gathered, all else comes with the cards.
      mounts.OpenView(item_id === mounts.GetData().GetFoodItemID() ? MountTab.Explore : MountTab.Draw)
    }
    // The arena itself, not the main screen's menu of arenas.
    else openings[icon === IconType.Arena1 ? IconType.Arena2 : icon!]?.open()
  },
}
