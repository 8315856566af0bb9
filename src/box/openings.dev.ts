/*
 * Tells for each view how a developer's run gets it onto the screen: by a direct call, by a tap in
 * another view, or by steps that first bring the game into the needed state.
 */
import { byTap, type Openings, until } from '../dev/openings'
import { registry } from '../registry'
import { UICreater } from '../ui/base/UICreater'

export default {
  BasicCommonAdSpeedUpView: () => registry.Box.GetInstance().OpenBoxAdSpeedUpView(),
  BasicCommonSpeedUpView: byTap('BoxRewardView', 'speed_up_btn'),
  BoxEquipView: () => registry.Box.GetInstance().ClickBox(false),
  // Players get there with an empty chest only.
  BoxOpenSettingDialog: async () => {
    // A function, so that each check reads the current state: the drop may still be there when the
    // sale call returns.
    const HasDrop = () => registry.MiniEquipmentCtrl.GetInstance().GetData().GetTreasureEquipInfoClone()
    if (HasDrop()) registry.Box.GetInstance().HandleSaleEquipment(0)
    await until(
      () => !HasDrop(),
      () => 'The chest keeps its drop',
    )
    UICreater.OpenView('BoxOpenSettingDialog')
  },
  // The condition acts as well: whenever it finds the box not upgrading, it asks for an upgrade.
  BoxRewardView: async () => {
    const box = registry.Box.GetInstance()
    // Each request buys one stage, the last one starts the wait.
    await until(
      () => box.IsBoxUpgrading() || box.ClickUpgrade(),
      () => 'The box finds no next level',
    )
    box.OpenBoxRewardInfoView()
  },
  EquipAppearanceAttrView: byTap('EquipChangeView', 'btn_all_attr'),
  EquipPopupDialog: byTap('main_navigate', 'img_equip_1'),
  InjectSoulBaseDialog: byTap('EquipPopupDialog', 'inject_soul_box'),
  InjectSoulTransDialog: byTap('InjectSoulBaseDialog', 'btn_trans'),
} satisfies Openings
