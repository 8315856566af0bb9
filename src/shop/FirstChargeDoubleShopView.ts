/*
 * Shows the packs of shells sold for real money, led by a free one for an ad. Amounts and prices
 * come from the charge data, while pictures and bonuses come from the shop data. Tapping a paid
 * pack hands its key to the charge controller, and nothing is awaited here.
 */
import type { FirstChargeDoubleShopViewScene } from '../../generated/scenes'
import { Lan } from '../core/text/Language'
import type { ChargePackage } from '../declarations/charge'
import { MoneyID } from '../declarations/money'
import { PublicClass } from '../declarations/PublicClass'
import { ADFromType } from '../platform/ADCtrl'
import { GameUtil } from '../platform/GameUtil'
import { H5BaseView } from '../ui/base/H5BaseView'
import { type PackLook, ShowPacks } from './PackCell'
import { type ShopData, ShopWord } from './ShopData'

/** With more paid packs than these there is no room for the poster. */
const PACKS_BEFORE_POSTER = 6

export interface FirstChargeDoubleShopView extends FirstChargeDoubleShopViewScene {}

/** Shells for real money, and a few for an ad. */
export class FirstChargeDoubleShopView extends H5BaseView {
  constructor(private readonly data: ShopData) {
    super('FirstChargeDoubleShopView')
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  UpdateView(): void {
    const packs = PublicClass.ChongZhiCtrl.GetInstance().GetData().GetGoldPackages()
    // Places count from 1, as the free pack has place 0.
    const paid = packs.map(([key, pack], index) => this.GetPaidLook(index + 1, key, pack))
    ShowPacks(this, this.item_list, [this.GetFreeLook(), ...paid])
    // Six paid packs still leave the poster visible, seven hide it.
    this.img_poster.visible = paid.length <= PACKS_BEFORE_POSTER
  }

  private GetFreeLook(): PackLook {
    return {
      item_id: this.data.GetChargeGoldShowItemId(0) ?? MoneyID.Gold,
      item_num: PublicClass.WelfareCtrl.GetInstance().GetData().GetConfig('free_gold_ad')?.diamond_num ?? 0,
      price: 0,
      ad: ADFromType.ADFT_GoldShopFree,
      // Nothing to buy: this pack has an ad type instead of a price.
      buy: () => {},
    }
  }

  /**
   * A pack shows either the doubling or its extra shells, never both. Without extra shells it has
   * no name or badge of its own. The percentage is rounded to two decimals: 60 extra on 980 gives
   * 612.24, rounded to 612, shown as 6.12.
   */
  private GetPaidLook(place: number, key: number, { diamond_num, rmb_num }: ChargePackage): PackLook {
    const { data } = this
    const charge = PublicClass.ChongZhiCtrl.GetInstance()
    const is_double = !GameUtil.IsIosShenhefu() && data.IsFirstDouble(diamond_num)
    const extra = is_double ? 0 : data.GetChargeGoldExtrGold(diamond_num)
    return {
      item_id: data.GetChargeGoldShowItemId(place) ?? MoneyID.Gold,
      item_num: diamond_num,
      price: charge.GetDitchUseUnit(rmb_num),
      is_double,
      ...(extra > 0 && {
        name: Lan(data.GetShopBaseWord(ShopWord.ExtraGold), extra),
        badge: Lan(data.GetShopBaseWord(ShopWord.ExtraPercent), Math.round((extra * 10_000) / diamond_num) / 100),
      }),
      // The key names the package; the place only chooses the picture.
      buy: () => charge.DoRecharge(key),
    }
  }
}
