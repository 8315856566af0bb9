import { Lan } from '../core/text/Language'
import { type ChargePackage, ChargePlanKey } from '../declarations/charge'
import { MessageBoxCloseType } from '../declarations/dialogs'
import { MoneyID } from '../declarations/money'
import { OwnWord } from '../declarations/own_words'
import { PublicClass } from '../declarations/PublicClass'
import { Handler } from '../engine'
import { GameUtil } from '../platform/GameUtil'
import { PlatformSDK } from '../platform/platform_sdk'
import { UICreater } from '../ui/base/UICreater'
import { IsPriceResting, IsPriceSeen, SECOND_LOOK } from '../ui/DoubleTap'
import { type OneRequest, RequestOf } from '../ui/OneRequest'
import { Toast } from '../ui/Toast'
import { MessageBoxHtml, type Side } from '../ui/windows/MessageBox'
import { ChargeWord, ChongZhiData } from './ChongZhiData'
import { Charge, IsLocalOrder } from './charge_order'
import { RechargeGuideDialog } from './RechargeGuideDialog'

/** So many ms a host may take until its payment covers the game. */
const HOST_OPENS = 2000

/**
 * It opens under the finger that has tapped a price, so it rests like one, and stays open meanwhile: but not for long, as
 * who goes on tapping means that price.
 */
class VoucherQuestion extends MessageBoxHtml {
  override click_bg_handel: Handler | null = new Handler(this, () => IsPriceResting(SECOND_LOOK) || this.CloseView())

  protected override ClickButton(side: Side): void {
    if (IsPriceSeen(SECOND_LOOK)) super.ClickButton(side)
  }

  protected override ClickClose(close_type: MessageBoxCloseType): void {
    if (close_type !== MessageBoxCloseType.CLICK_CLOSE || !IsPriceResting(SECOND_LOOK)) super.ClickClose(close_type)
  }
}

/** Starts purchases for real money. Nothing comes back: what they bring, the game server tells its features. */
export class ChongZhiCtrl {
  private static _Instance: ChongZhiCtrl | null = null
  private readonly data = new ChongZhiData()
  private readonly orders = new WeakMap<ChargePackage, OneRequest>()
  private voucher_question: MessageBoxHtml | null = null

  static GetInstance(): ChongZhiCtrl {
    ChongZhiCtrl._Instance ??= new ChongZhiCtrl()
    return ChongZhiCtrl._Instance
  }

  GetData(): ChongZhiData {
    return this.data
  }

  GetChargePlanKey(charge_plan: number, charge_level = 0): number {
    return ChargePlanKey(charge_plan, charge_level)
  }

  GetChargePlanPackage(charge_plan: number, charge_level = 0): Readonly<ChargePackage> | undefined {
    return this.data.GetPackageInfo()?.[ChargePlanKey(charge_plan, charge_level)]
  }

  /** A price in the channel's currency. */
  GetDitchUseUnit(price: number | string): string {
    return Lan(this.data.GetPriceFormat(), price)
  }

  DoChargePlan(charge_plan: number, charge_level = 0): void {
    this.DoRecharge(ChargePlanKey(charge_plan, charge_level))
  }

  /** Buys the package with this key. */
  DoRecharge(key: number): void {
    const pack = GameUtil.IsWXSDKShowPay() && this.data.GetPackageInfo()?.[key]
    if (!pack || !IsPriceSeen()) return
    const vouchers = this.data.IsVoucherChargeOpen() ? PublicClass.MoneyCtrl.GetInstance().GetVoucher() : 0
    if (pack.rmb_num > 0 && vouchers >= pack.rmb_num) this.AskForVouchers(key, pack, vouchers)
    else if (PlatformSDK.onQQMiniGame && GameUtil.GetPlatform() === 'ios') {
      UICreater.CreateLocalView(RechargeGuideDialog).OpenView()
    } else this.PayWithMoney(pack)
  }

  /** However often one taps until the host's payment shows, it is one order. One that failed may be placed again. */
  private PayWithMoney(pack: ChargePackage): void {
    const request = RequestOf(this.orders, pack)
    const done = (is_ordered: boolean) => (is_ordered ? request.Rest(HOST_OPENS) : Toast(Lan(OwnWord.OrderFailed)))
    request.Send(() => Charge(pack, this.data.GetExchangeRatio(), done))
    if (IsLocalOrder()) request.Free()
  }

  /** One at a time: a double tap would leave a second question under the first. */
  private AskForVouchers(key: number, pack: ChargePackage, vouchers: number): void {
    if (this.voucher_question && !this.voucher_question.is_closed) return
    const { charge_plan, diamond_num, rmb_num } = pack
    const pay = () => PublicClass.ProtocalItem.GetInstance().CSVoucherChargeReq(key, charge_plan, diamond_num, rmb_num)
    const text = Lan(this.data.GetWord(ChargeWord.VoucherQuestion), rmb_num)
    this.voucher_question = UICreater.CreateLocalView(VoucherQuestion, text, 'center')
      .SetRightMoneyInfo(MoneyID.Voucher, vouchers, rmb_num)
      .BindRightEvent(new Handler(this, pay))
      .SetLeftBtnTextIcon(this.data.GetWord(ChargeWord.PayCaption))
      .BindLeftEvent(new Handler(this, this.PayWithMoney, [pack]))
    this.voucher_question.OpenView()
  }
}
