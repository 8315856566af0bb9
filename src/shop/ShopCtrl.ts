import { MoneyType } from '../declarations/money'
import { PublicClass } from '../declarations/PublicClass'
import {
  CommonShopViewIndex,
  FULL_PRICE_TENTHS,
  GetPriceIcon,
  GetPriceItemId,
  type PricedGoods,
  type ShopGoods,
  ShopPriceType,
  ShopType,
} from '../declarations/shop'
import { ADFromType } from '../platform/ADCtrl'
import { GameUtil } from '../platform/GameUtil'
import { GetItemConfig } from '../role/ItemConfig'
import { H5BaseCtrl } from '../ui/base/H5BaseCtrl'
import { UICreater } from '../ui/base/UICreater'
import { CheckSupply } from '../ui/widgets/CostLine'
import { CommonBGDialog, Redraw } from '../ui/windows/CommonBGDialog'
import { BuyGoldShopView } from './BuyGoldShopView'
import { DailyHotSellShopView } from './DailyHotSellShopView'
import { FirstChargeDoubleShopView } from './FirstChargeDoubleShopView'
import { ProtocalShop } from './ProtocalShop'
import { ShopBGView, type ShopTab } from './ShopBGView'
import { MAX_BUY_COUNT, ShopBuyDialog, ShopBuyDialog2 } from './ShopBuyDialog'
import { ShopData, type ShopLimit, ShopWord } from './ShopData'

const WINDOW = 'ShopBaseView'
const HOT_SELL_VIEW = 'DailyHotSellShopView'
const COIN_VIEW = 'BuyGoldShopView'
const GOLD_VIEW = 'FirstChargeDoubleShopView'
/** By the type of the dialog: without and with a count. */
const BUY_FRAMES = { 1: 'ShopBuyBGDialog', 2: 'ShopBuyBGDialog2' }

/** Who shows the limits of each shop. */
const REFRESH: Partial<Record<ShopType, () => void>> = {
  [ShopType.ST_LIMIT_BUY]: () => Redraw(HOT_SELL_VIEW),
  [ShopType.ST_ARMY_SHOP]: () => PublicClass.ArmyCtrl.GetInstance().UpdateArmyShopView(),
  [ShopType.ST_TRADE_SHOP]: () => PublicClass.TradeCtrl.GetInstance().UpdateShopView(),
  [ShopType.ST_TRAIN_SHOP]: () => PublicClass.TrialTowerCtrl.GetInstance().UpdateShopView(),
  [ShopType.ST_RACE_SHOP]: () => PublicClass.RaceActvityCtrl.GetInstance().UpdateShopView(),
  [ShopType.ST_CROSS_QUSTION_SHOP]: () => PublicClass.QuestionActivityCtrl.GetInstance().UpdateShopView(),
}

const GetUnitPrice = ({ price, discount = 0 }: ShopGoods): number =>
  discount > 0 ? Math.floor((price * discount) / FULL_PRICE_TENTHS) : price

/** The main shop, and what every shop for the game's own money needs: limits, prices, buy dialogs, the request. */
export class ShopCtrl extends H5BaseCtrl {
  private static _Instance: ShopCtrl | null = null
  private readonly data = new ShopData()
  /** The shops whose limits were asked for. One that stays open through a reconnect may show those of another day. */
  private readonly asked = new Set<ShopType>()

  static GetInstance(): ShopCtrl {
    ShopCtrl._Instance ??= new ShopCtrl()
    return ShopCtrl._Instance
  }

  private constructor() {
    super()
    UICreater.RegisterView(HOT_SELL_VIEW, DailyHotSellShopView, this.data)
    UICreater.RegisterView(COIN_VIEW, BuyGoldShopView, this.data)
    UICreater.RegisterView(GOLD_VIEW, FirstChargeDoubleShopView, this.data)
    UICreater.RegisterView(WINDOW, ShopBGView, () => this.GetTabs())
    UICreater.RegisterView('ShopBuyDialog', ShopBuyDialog)
    UICreater.RegisterView('ShopBuyDialog2', ShopBuyDialog2)
    UICreater.RegisterView(BUY_FRAMES[1], CommonBGDialog, ['ShopBuyDialog', '', 475, 393])
    UICreater.RegisterView(BUY_FRAMES[2], CommonBGDialog, ['ShopBuyDialog2', '', 515, 413])
  }

  GetData(): ShopData {
    return this.data
  }

  ResetData(back_to_login?: boolean): void {
    this.data.ResetData(back_to_login)
    if (back_to_login) this.asked.clear()
  }

  override OnLoginComplete(): void {
    for (const shop_type of this.asked.add(ShopType.ST_LIMIT_BUY)) this.ReqShopLimitItemInfo(shop_type)
  }

  /** The daily goods open with the item in sight, if one is named. */
  OpenView(shop_index = CommonShopViewIndex.DillyHotSellShop, item_id = 0): void {
    this.data.sought_item_id = item_id
    UICreater.CreateView<ShopBGView>(WINDOW)?.OpenView(shop_index)
  }

  /** Asks the player to confirm: type 1 a single purchase, type 2 with a count. The checks are the caller's. */
  OpenBuyView<Args>(shop_item_info: PricedGoods, buy_func: (args: Args) => void, args?: Args, type?: 1): void
  OpenBuyView<Args>(
    shop_item_info: PricedGoods,
    buy_func: (count: number, args: Args) => void,
    args: Args,
    type: 2,
  ): void
  OpenBuyView(
    shop_item_info: PricedGoods,
    buy_func: (...values: never[]) => void,
    args?: unknown,
    type: 1 | 2 = 1,
  ): void {
    const config = GetItemConfig(shop_item_info.item_id)
    const frame = config && UICreater.CreateView<CommonBGDialog>(BUY_FRAMES[type])
    if (!frame || frame.is_open || frame.is_loading) return
    frame.SetTitleInfo(config.name)
    frame.SetSubData({ shop_item_info, buy_func, args })
    frame.OpenView()
  }

  /** Whether the player can pay. If not, the shops' own word says what is lacking. */
  CanPay(item_id: number, price: number): boolean {
    return CheckSupply(item_id, price, this.data.GetShopBaseWord(ShopWord.NoGold))
  }

  ReqShopLimitItemInfo(shop_type: ShopType): void {
    this.asked.add(shop_type)
    ProtocalShop.GetInstance().ReqShopLimitItemInfo(shop_type)
  }

  /** `item_num` counts purchases. */
  CSShopBuyReq(item_id: number, item_num: number, shop_type: number, is_auto = 0): void {
    ProtocalShop.GetInstance().CSShopBuyReq(item_id, item_num, shop_type, is_auto)
  }

  ShopBuyReqByItemID(item_id: number, item_num: number): void {
    this.CSShopBuyReq(item_id, item_num, this.data.GetShopTypeByItemID(item_id)[0])
  }

  /** The first paid pack is 0. */
  CSBuyCoin(index: number): void {
    ProtocalShop.GetInstance().CSBuyCoin(index)
    this.UpdateBuyGoldShopView()
  }

  SCShopBuyItemSuccess(item_id: number, item_num: number): void {
    PublicClass.GetNewItemCtrl.GetInstance().OpenView([[item_id, item_num]])
  }

  SetShopLimitItemInfo(shop_type: ShopType, limits: Map<number, ShopLimit>): void {
    this.data.SetShopLimitItemInfo(shop_type, limits)
    REFRESH[shop_type]?.()
  }

  SetShopLimitItemInfoChange(shop_type: ShopType, item_id: number, limit: ShopLimit): void {
    this.data.SetShopLimitItemInfoChange(shop_type, item_id, limit)
    REFRESH[shop_type]?.()
  }

  SCFristChargeDoubleInfo(amounts: ReadonlySet<number>): void {
    const [first] = amounts
    if (first && !this.data.charged_amounts.size) {
      PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent('first_topup', `gold${first}`)
    }
    this.data.SCFristChargeDoubleInfo(amounts)
    this.UpdateFristChargeDoubleView()
  }

  UpdateFristChargeDoubleView(): void {
    Redraw(GOLD_VIEW)
  }

  UpdateBuyGoldShopView(): void {
    Redraw(COIN_VIEW)
  }

  GetMoneyIconResByPriceType(price_type: ShopPriceType): string {
    return GetPriceIcon(price_type)
  }

  GetMoneyItemIdByPriceType(price_type: ShopPriceType): number {
    return GetPriceItemId(price_type)
  }

  /** 0 for a currency that the wallet doesn't know. */
  GetMoneyItemNumByPriceType(price_type: ShopPriceType): number {
    const wallet = PublicClass.MoneyCtrl.GetInstance()
    const type = wallet.GetMoneyBuyTypeByItemID(GetPriceItemId(price_type))
    return type === undefined ? 0 : (wallet.GetMoneyByType(type) ?? 0)
  }

  /** Knows only shells and coins. */
  GetHadMoneyByPriceType(price_type: ShopPriceType): number {
    const wallet = PublicClass.MoneyCtrl.GetInstance()
    if (price_type === ShopPriceType.SPT_GOLD_NOBIND) return wallet.GetGold()
    if (price_type === ShopPriceType.SPT_GOLD_BIND) return wallet.GetBindGold()
    return price_type === ShopPriceType.SPT_COIN ? wallet.GetCoin() : 0
  }

  /** As many as limit and money allow. */
  GetMaxNumCanBuy(shop_type: ShopType, item_id: number, price_type: ShopPriceType, price: number): number {
    const limit = this.data.GetShopItemLimitNum(shop_type, item_id)
    // A count of 0 beside another stands for a limit that the goods don't have.
    const counts = limit ? [limit.day_limit_left, limit.week_limit_left].filter(Boolean) : [MAX_BUY_COUNT]
    const allowed = counts.length ? Math.min(...counts) : 0
    if (price <= 0) return allowed
    let money = this.GetHadMoneyByPriceType(price_type)
    if (price_type === ShopPriceType.SPT_GOLD_BIND) money += this.GetHadMoneyByPriceType(ShopPriceType.SPT_GOLD_NOBIND)
    return Math.min(allowed, Math.floor(money / price))
  }

  /** 1: more than so many could be bought; 0: not; -1: no shop sells it. */
  CheckShopItemCanBuy(item_id: number, item_num: number): number {
    const [shop_type] = this.data.GetShopTypeByItemID(item_id)
    const goods = this.data.GetShopItemConfig(shop_type, item_id)
    if (!goods) return -1
    return Number(item_num < this.GetMaxNumCanBuy(shop_type, item_id, goods.price_type, GetUnitPrice(goods)))
  }

  GetShopItemBuyPrice(item_id: number, item_num: number): number {
    const goods = this.data.GetShopItemConfig(this.data.GetShopTypeByItemID(item_id)[0], item_id)
    return goods ? GetUnitPrice(goods) * item_num : 0
  }

  /** Without its tab the free shells can't be had. */
  GetGoldShopRemind(): boolean {
    return (
      GameUtil.IsWXSDKShowPay() && PublicClass.WelfareCtrl.GetInstance().CheckADRemind(ADFromType.ADFT_GoldShopFree)
    )
  }

  GetCoinShopRemind(): boolean {
    return PublicClass.WelfareCtrl.GetInstance().CheckADRemind(ADFromType.ADFT_CoinShopFree)
  }

  GetRemind(): boolean {
    return this.GetGoldShopRemind() || this.GetCoinShopRemind()
  }

  /** Asked at each opening: whether paying may show depends on the server that the player chose. */
  private GetTabs(): ShopTab[] {
    const keys = [HOT_SELL_VIEW, COIN_VIEW, ...(GameUtil.IsWXSDKShowPay() ? [GOLD_VIEW] : [])]
    return keys.map((key, index) => [key, this.data.GetTabBtnWord(index), MoneyType.Gold])
  }
}
