import { PublicClass } from '../declarations/PublicClass'
import type { ShopType } from '../declarations/shop'
import type { Protocal } from '../net/Protocal'
import { ProtocalBase } from '../net/ProtocalBase'
import { ReadEach, ReadInt } from '../net/ReadList'
import type { ShopLimit } from './ShopData'

const GetCtrl = () => PublicClass.ShopCtrl.GetInstance()

function ReadLimit(protocal: Protocal): [item_id: number, limit: ShopLimit] {
  const [item_id, day_limit_left, week_limit_left] = protocal.ReadFMT('Hhi')
  return [item_id, { day_limit_left, week_limit_left }]
}

/** Limits and purchases of every shop that takes the game's own money. */
export class ProtocalShop extends ProtocalBase {
  private static _Instance: ProtocalShop | null = null

  static GetInstance(): ProtocalShop {
    ProtocalShop._Instance ??= new ProtocalShop()
    return ProtocalShop._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(2800, this.SCShopLimitItemInfo)
    this.RegisterProtocal(2801, this.SCShopLimitItemInfoChange)
    this.RegisterProtocal(2808, this.SCShopBuyItemSuccess)
    this.RegisterProtocal(1431, this.SCFristChargeDoubleInfo)
    // Only the wallet tells that coins were bought.
    this.AnswerTo(1461, () => PublicClass.MoneyCtrl.GetInstance().GetGold())
    this.AnswerTo(2850, 2808)
  }

  ReqShopLimitItemInfo(shop_type: ShopType): void {
    this.Send(2854, 'i', shop_type)
  }

  CSShopBuyReq(item_id: number, item_num: number, shop_type: number, is_auto: number): void {
    this.Send(2850, 'HHhh', item_id, item_num, shop_type, is_auto)
  }

  CSBuyCoin(index: number): void {
    this.Send(1461, 'i', index)
  }

  private SCShopLimitItemInfo(protocal: Protocal): void {
    const [shop_type, count] = protocal.ReadFMT('ii')
    const limits = new Map(ReadEach(protocal, count, () => ReadLimit(protocal)))
    GetCtrl().SetShopLimitItemInfo(shop_type, limits)
  }

  private SCShopLimitItemInfoChange(protocal: Protocal): void {
    const [shop_type] = protocal.ReadFMT('i')
    GetCtrl().SetShopLimitItemInfoChange(shop_type, ...ReadLimit(protocal))
  }

  private SCShopBuyItemSuccess(protocal: Protocal): void {
    const [item_id, item_num, is_auto] = protocal.ReadFMT('HHi')
    // A pet's screen has bought what it lacked, and goes on by itself.
    if (is_auto) PublicClass.FightPetCtrl.GetInstance().ShopBuyItemSuccess()
    else GetCtrl().SCShopBuyItemSuccess(item_id, item_num)
  }

  private SCFristChargeDoubleInfo(protocal: Protocal): void {
    const amounts = new Set(ReadEach(protocal, ReadInt(protocal), () => ReadInt(protocal)))
    GetCtrl().SCFristChargeDoubleInfo(amounts)
  }
}
