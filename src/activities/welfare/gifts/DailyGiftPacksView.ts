/*
 * Lists the daily packs with their price, the number left today and a countdown to midnight. The
 * list supplies only the number of rows; GetOffer builds each row by its index from the charge
 * plan, the table and the bought counts in GiftPackageData. A tap claims a free pack by a request,
 * or starts the purchase of a paid one.
 */
import type { DailyGiftPacksViewScene } from '../../../../generated/scenes'
import { TimeUtil } from '../../../core/TimeUtil'
import { Lan } from '../../../core/text/Language'
import { CHARGE_PLAN_TYPE } from '../../../declarations/charge'
import { OwnWord } from '../../../declarations/own_words'
import { PublicClass } from '../../../declarations/PublicClass'
import { Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { Toast } from '../../../ui/Toast'
import { ShowCountdown } from '../../../ui/widgets/Countdown'
import { type RewardOffer, type RewardRow, ShowRewardRow } from '../../../ui/widgets/rewards/RewardRow'
import { Buy, PriceText } from '../offers'
import type { GiftPackageData } from './GiftPackageData'
import { ProtocalGiftPackage } from './ProtocalGiftPackage'

const WORD_SOLD_OUT = 6
const WORD_REFRESH = 7
const WORD_FREE = 12
const TIME_FORMAT = 8

export interface DailyGiftPacksView extends DailyGiftPacksViewScene {}
/** Packs with a limit for the day, one of them free. */
export class DailyGiftPacksView extends H5BaseView {
  constructor(private readonly data: GiftPackageData) {
    super('DailyGiftPacksView')
  }

  override InitUI(): void {
    const render = (row: RewardRow, index: number) => ShowRewardRow(this, row, this.GetOffer(index))
    this.gift_packs_list.render = new Handler(this, render)
    this.UpdateTime()
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  UpdateView(): void {
    this.gift_packs_list.items = this.data.GetConfig('daily_gift_info') ?? []
  }

  private UpdateTime(): void {
    // The countdown runs to the next midnight and then calls this method again, which sets it for
    // the following day. The time takes the place {p0}, before the word from the table.
    const midnight = TimeUtil.ServerTime() + TimeUtil.NextDayInterval(0, 0, 0)
    const words = `{p0}${this.data.GetWords(WORD_REFRESH)}`
    ShowCountdown(this.lab_refresh_time, midnight, { format: TIME_FORMAT, words, done: () => this.UpdateTime() })
  }

  private GetOffer(index: number): RewardOffer | null {
    const { data } = this
    // The index ties three things together: the plan number, the table row and the bought count.
    // Row 2 is sold as CPT_DAILY_GIFT_BEGIN + 2, so the rows can't be reordered on their own.
    const plan = CHARGE_PLAN_TYPE.CPT_DAILY_GIFT_BEGIN + index
    const pack = PublicClass.ChongZhiCtrl.GetInstance().GetChargePlanPackage(plan)
    const row = data.GetConfig('daily_gift_info')?.[index]
    if (!pack || !row) return null
    const [, limit, , rewards] = row
    const is_free = pack.rmb_num <= 0
    const can_buy = data.CanBuyDailyGift(index)
    // The limit is checked before the price, so a free pack that is used up also ends in the
    // toast.
    const tap = () => {
      if (!can_buy) Toast(data.GetWords(WORD_SOLD_OUT))
      else if (is_free) this.SendOnce(() => ProtocalGiftPackage.GetInstance().CSDailyGiftFreeReq(plan))
      else Buy(plan)
    }
    // With a limit of 3 and 1 bought, the note says 2; a count above the limit shows 0. Only a
    // free pack that can still be taken gets a dot.
    return {
      title: pack.product_name,
      rewards,
      note: Lan(OwnWord.LeftToday, Math.max(0, limit - (data.GetDaliyGiftList()[index] ?? 0))),
      action: {
        color: is_free ? 'green' : 'gold',
        text: is_free ? data.GetWords(WORD_FREE) : PriceText(pack.rmb_num),
        is_gray: !can_buy,
        has_remind: is_free && can_buy,
        tap,
      },
    }
  }
}
