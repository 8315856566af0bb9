import type { FightPetAptitudeViewScene, FightPetConvertViewScene } from '../../../../generated/scenes'
import { BaseEventType } from '../../../declarations/events'
import { PetChoice, type PetCost, type PetReqType, PetWord } from '../../../declarations/features/pets'
import { MoneyID } from '../../../declarations/money'
import { PublicClass } from '../../../declarations/PublicClass'
import { GetGoodsPrice, ShopType } from '../../../declarations/shop'
import type { Button } from '../../../engine'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteWithin } from '../../../ui/layout/FitText'
import { type OneRequest, RequestOf } from '../../../ui/OneRequest'
import { CheckCost, GetOwnedNum, ShowCost } from '../../../ui/widgets/CostLine'
import { AskToSpend } from '../../../ui/windows/Ask'
import { CanPay, ctrl, data, NeverAgain, Say, Word } from './screen_parts'

const IS_AUTO = 1

/** By the scene: a purchase may outlast its screen. */
const purchases = new Map<string, OneRequest>()

const shop = () => PublicClass.ShopCtrl.GetInstance()

/** In gems; 0 for what isn't sold. */
function GetPrice(item_id: number, num: number): number {
  const goods = shop().GetData().GetShopItemConfig(ShopType.ST_LIMIT_BUY, item_id)
  return goods ? GetGoodsPrice(goods, num) : 0
}

type Scenes = FightPetAptitudeViewScene | FightPetConvertViewScene
export interface PaidRollView extends Pick<Scenes, keyof Scenes> {}

/** A screen on which the fighting pet gets an offer for items, which it may buy by itself. */
export abstract class PaidRollView extends H5BaseView {
  constructor(
    scene_name: string,
    private readonly req_type: PetReqType,
    private readonly BuyQuestion: (item_name: string, num: number, price: number) => string,
  ) {
    super(scene_name)
  }

  abstract UpdateView(): void

  override OnDisplay(): void {
    this.sp_check.visible = false
    WriteWithin(this.lb_auto, Word(PetWord.AutoBuy))
    this.TapAnytime(this.btn_auto, () => {
      this.sp_check.visible = !this.sp_check.visible
      this.UpdateView()
    })
    this.UpdateView()
    this.Listen(BaseEventType.REFILLED, this.UpdateView)
  }

  AutoBuySuccess(): void {
    if (this.purchase.is_waiting && this.CanAsk()) this.Send(PetChoice.Ask)
  }

  /** Whether asking now would bring a new offer. */
  protected CanAsk(): boolean {
    return true
  }

  private get purchase(): OneRequest {
    return RequestOf(purchases, this.scene_name)
  }

  protected ShowPrice([item_id, num]: PetCost, button: Button): void {
    const line = ShowCost(this.item_wid, item_id, num, button)
    line.CanBuy = lacking => {
      const price = this.sp_check.visible ? GetPrice(item_id, lacking) : 0
      return price > 0 && GetOwnedNum(MoneyID.Gold) >= price
    }
    line.Update()
  }

  protected Send(choice: PetChoice): void {
    this.SendOnce(() => ctrl().CSPetReq(this.req_type, data().GetBattleIndex(), choice))
  }

  protected PayAndAsk([item_id, num]: PetCost): void {
    const lacking = num - GetOwnedNum(item_id)
    if (lacking > 0 && this.sp_check.visible) this.OfferToBuy(item_id, lacking)
    else if (CanPay([item_id, num], PetWord.CannotPayRoll)) this.Send(PetChoice.Ask)
  }

  private OfferToBuy(item_id: number, num: number): void {
    if (this.purchase.is_waiting) return
    const price = GetPrice(item_id, num)
    const { unasked_purchases } = ctrl()
    const Buy = () => {
      if (this.is_open) this.purchase.Send(() => shop().CSShopBuyReq(item_id, num, ShopType.ST_LIMIT_BUY, IS_AUTO))
    }
    if (!price) Say(PetWord.NotSold)
    if (!price || !CheckCost(MoneyID.Gold, price)) return
    const question = this.BuyQuestion(ItemCommonInfo.GetItemNameById(item_id) ?? '', num, price)
    const never_again = NeverAgain(() => unasked_purchases.add(this.scene_name))
    if (unasked_purchases.has(this.scene_name)) Buy()
    else AskToSpend(question, price, Buy, never_again)
  }
}
