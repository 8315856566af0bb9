import type { BuyGoldShopViewScene } from '../../generated/scenes'
import { SetLabelString } from '../core/text/LabelStyle'
import { BagEventName } from '../declarations/events'
import { MoneyID } from '../declarations/money'
import { PublicClass } from '../declarations/PublicClass'
import { GetPackCoins, GetPriceIcon, ShopPriceType } from '../declarations/shop'
import { ADFromType } from '../platform/ADCtrl'
import { H5BaseView } from '../ui/base/H5BaseView'
import { type PackLook, ShowPacks } from './PackCell'
import { type ShopData, ShopWord } from './ShopData'

const COIN_PACK = 15002
const price_type = ShopPriceType.SPT_GOLD_NOBIND

export interface BuyGoldShopView extends BuyGoldShopViewScene {}

/** Coins for shells, and a few for an ad. */
export class BuyGoldShopView extends H5BaseView {
  /** The server's only answer to a purchase is the wallet: this is what it holds once the pack has been granted. */
  private awaited: { pack_coins: number; gold: number; coin: number } | null = null

  constructor(private readonly data: ShopData) {
    super('BuyGoldShopView')
  }

  override InitUI(): void {
    SetLabelString(this.lb_tips, this.data.GetShopBaseWord(ShopWord.CoinTip))
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Listen(BagEventName.MONEY_CHANGE, this.OnMoneyChange)
  }

  UpdateView(): void {
    const { coin_list = [], level_coin_percent } = this.data.GetShopNormalConfig()?.coin_buy_info ?? {}
    const level = PublicClass.MainRoleInfo.GetInstance().GetLevel()
    const packs = coin_list.map((pack, place) =>
      this.GetLook(place, GetPackCoins(pack, level, level_coin_percent), pack[1]),
    )
    ShowPacks(this, this.list_wid, packs)
  }

  private GetLook(place: number, coins: number, price: number): PackLook {
    const goods = { item_id: COIN_PACK, item_num: coins, price, price_type }
    return {
      ...goods,
      item_id: this.data.GetBuyCoinShowItemId(place) ?? COIN_PACK,
      price_icon: GetPriceIcon(price_type),
      is_short: PublicClass.MoneyCtrl.GetInstance().GetGold() < price,
      ad: price > 0 ? undefined : ADFromType.ADFT_CoinShopFree,
      // The server doesn't count the free pack.
      buy: () => PublicClass.ShopCtrl.GetInstance().OpenBuyView(goods, () => this.Buy(place - 1, coins, price)),
    }
  }

  private Buy(index: number, coins: number, price: number): void {
    if (!PublicClass.ShopCtrl.GetInstance().CanPay(MoneyID.Gold, price)) return
    const wallet = PublicClass.MoneyCtrl.GetInstance()
    const buy = () => {
      this.awaited = { pack_coins: coins, gold: wallet.GetGold() - price, coin: wallet.GetCoin() + coins }
      PublicClass.ShopCtrl.GetInstance().CSBuyCoin(index)
    }
    this.SendOnce(buy, () => (this.awaited = null))
  }

  /** Coins alone prove nothing: sold equipment brings some too. */
  private OnMoneyChange(gold: number, _bind_gold: number, coin: number): void {
    const { awaited } = this
    this.UpdateView()
    if (!awaited || gold !== awaited.gold || coin < awaited.coin) return
    this.awaited = null
    PublicClass.GetNewItemCtrl.GetInstance().OpenView([[COIN_PACK, awaited.pack_coins]])
  }
}
