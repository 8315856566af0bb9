/*
 * Lists the coin packs with amounts that depend on the player's level, and sells them for gold. A
 * purchase goes from the cell through the buying window to the server, and is remembered until the
 * wallet falls by its price; only then are the new coins shown. This needs the last known gold to
 * be kept up to date on each wallet change.
 */
import type { BuyGoldShopViewScene } from '../../generated/scenes'
import { SetLabelString } from '../core/text/LabelStyle'
import { BagEventName } from '../declarations/events'
import { MoneyID } from '../declarations/money'
import { PublicClass } from '../declarations/PublicClass'
import { GetPackCoins, GetPriceIcon, ShopPriceType } from '../declarations/shop'
import { ADFromType } from '../platform/ADCtrl'
import { H5BaseView } from '../ui/base/H5BaseView'
import { OneRequest } from '../ui/OneRequest'
import { type PackLook, ShowPacks } from './PackCell'
import { type ShopData, ShopWord } from './ShopData'

const COIN_PACK = 15002
const price_type = ShopPriceType.SPT_GOLD_NOBIND

export interface BuyGoldShopView extends BuyGoldShopViewScene {}

/** Coins for shells, and a few for an ad. */
export class BuyGoldShopView extends H5BaseView {
  /** Packs that the server hasn't granted yet. Its only answer is the wallet, which falls by the price. */
  private readonly asked = new Set<{ coins: number; price: number }>()
  /** Shells, as the last word on the wallet had them. */
  private gold = 0

  constructor(private readonly data: ShopData) {
    super('BuyGoldShopView')
  }

  override InitUI(): void {
    SetLabelString(this.lb_tips, this.data.GetShopBaseWord(ShopWord.CoinTip))
    this.UpdateView()
  }

  /**
   * The starting balance is read before listening, so that the first change is measured from the
   * real amount.
   */
  override InitEvent(): void {
    this.gold = PublicClass.MoneyCtrl.GetInstance().GetGold()
    this.Listen(BagEventName.MONEY_CHANGE, this.OnMoneyChange)
  }

  UpdateView(): void {
    // Without a config the list is simply empty. The second entry of a pack is its price.
    const { coin_list = [], level_coin_percent } = this.data.GetShopNormalConfig()?.coin_buy_info ?? {}
    const level = PublicClass.MainRoleInfo.GetInstance().GetLevel()
    const packs = coin_list.map((pack, place) =>
      this.GetLook(place, GetPackCoins(pack, level, level_coin_percent), pack[1]),
    )
    ShowPacks(this, this.list_wid, packs)
  }

  /**
   * The cell may show another item for its place, while the buying window gets the plain coin
   * pack.
   */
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
    // A new object for each purchase: the set tells them apart by identity, so two packs of the
    // same price both stay in it.
    const pack = { coins, price }
    const buy = () => {
      // Noted before sending, so that the answer finds it.
      this.asked.add(pack)
      PublicClass.ShopCtrl.GetInstance().CSBuyCoin(index)
    }
    // Each confirmation asks: none waits for the answer to the one before.
    new OneRequest().Send(buy, () => this.asked.delete(pack))
  }

  /**
   * A fall from 500 to 400 means 100 paid, and settles the oldest pack asked for at 100. The
   * balance is stored before the early return, or the next difference would include this one. A
   * rise gives a negative number and matches no pack.
   */
  private OnMoneyChange(gold: number): void {
    const paid = this.gold - gold
    this.gold = gold
    this.UpdateView()
    const pack = [...this.asked].find(({ price }) => price === paid)
    if (!pack) return
    this.asked.delete(pack)
    PublicClass.GetNewItemCtrl.GetInstance().OpenView([[COIN_PACK, pack.coins]])
  }
}
