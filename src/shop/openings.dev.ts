/*
 * Gives an opener for each of several shop screens, keyed by screen name. The first five go
 * through ShopCtrl; the guide is created directly as a local view.
 */
import { ShopType, CommonShopViewIndex as Tab } from '../declarations/shop'
import type { Openings } from '../dev/openings'
import { registry } from '../registry'
import { UICreater } from '../ui/base/UICreater'
import { RechargeGuideDialog } from './RechargeGuideDialog'

const shop = () => registry.ShopCtrl.GetInstance()
/**
 * Serves as sample goods for both buy dialogs, so the daily list must hold at least one item.
 */
const someGoods = () => shop().GetData().GetShopItemList(ShopType.ST_LIMIT_BUY)[0]!

export default {
  DailyHotSellShopView: () => shop().OpenView(Tab.DillyHotSellShop),
  BuyGoldShopView: () => shop().OpenView(Tab.BuyCoinShop),
  FirstChargeDoubleShopView: () => shop().OpenView(Tab.RechargeDiamonShop),
  ShopBuyDialog: () => shop().OpenBuyView(someGoods(), () => {}),
  ShopBuyDialog2: () => shop().OpenBuyView(someGoods(), () => {}, null, 2),
  RechargeGuideDialog: () => UICreater.CreateLocalView(RechargeGuideDialog).OpenView(),
} satisfies Openings
