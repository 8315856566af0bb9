/*
 * Maps view names to functions that open them during development; controllers are looked up in the
 * registry when a function runs, not when this module loads.
 */
import type { Openings } from '../../dev/openings'
import { ADFromType } from '../../platform/ADCtrl'
import { registry } from '../../registry'

const welfare = () => registry.WelfareCtrl.GetInstance()
const tab = (index: number) => () => registry.GiftPackageCtrl.GetInstance().OpenView(index)

export default {
  ADMessageView: () => welfare().OpenAdMessageView(ADFromType.ADFT_GoldShopFree),
  ChargeGiftDialog: () => welfare().OpenChargeGiftDialog(welfare().GetActiveChargeGiftList()),
  DailyGiftPacksView: tab(0),
  LevelInverstView: tab(1),
  BoxInverstView: tab(2),
} satisfies Openings
