/*
 * Shows the time-limited gifts with a countdown to their common end. InitUI gives the list its row
 * renderer and OnDisplay runs UpdateView, which starts the countdown and hands over the gifts for
 * the player's level. The list then fills its rows through UpdatePacksListItem, where a tap starts
 * the purchase.
 */
import type { TimeLimitGiftViewScene } from '../../../../generated/scenes'
import { UISoundType } from '../../../core/SoundManager'
import { CHARGE_PLAN_TYPE } from '../../../declarations/charge'
import { ConfigUIDepth } from '../../../declarations/depths'
import { PublicClass } from '../../../declarations/PublicClass'
import { type Cell, Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { ShowCountdown } from '../../../ui/widgets/Countdown'
import { type RewardRow, ShowRewardRow } from '../../../ui/widgets/rewards/RewardRow'
import { Buy, PriceOf, PriceText } from '../offers'
import type { GiftPackageData } from './GiftPackageData'

/**
 * Taken from the getter's result, so the rows follow the data when its shape changes.
 */
type Gift = ReturnType<GiftPackageData['GetShownTimeLimitGifts']>[number]

const WORD_LIMIT = 9
const WORD_TIME = 11
const TIME_FORMAT = 23

/**
 * Merges with the class of the same name, which gives it the scene's nodes, such as list_gift,
 * without declaring them again.
 */
export interface TimeLimitGiftView extends TimeLimitGiftViewScene {}
/** Gifts that are on sale for a few days. */
export class TimeLimitGiftView extends H5BaseView {
  constructor(private readonly data: GiftPackageData) {
    super('TimeLimitGiftView')
    this.depth = ConfigUIDepth.UI_MID
    this.is_need_black_bg = this.is_need_close_bg = true
  }

  override InitUI(): void {
    this.list_gift.render = new Handler(this, this.UpdatePacksListItem)
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  UpdateView(): void {
    const words = this.data.GetWords(WORD_TIME)
    ShowCountdown(this.lbl_time, this.data.GetTimeLimitGiftEndTime(), { format: TIME_FORMAT, words })
    this.list_gift.items = this.data.GetShownTimeLimitGifts(PublicClass.MainRoleInfo.GetInstance().GetLevel())
  }

  private UpdatePacksListItem(row: RewardRow & Cell<Gift>): void {
    const { index, name, limit, rewards } = row.item
    // Built from the gift's own index, not its place in the list, since gifts that aren't shown
    // shift the places.
    const plan = CHARGE_PLAN_TYPE.CPT_TIME_LIMIT_GIFT_BEGIN + index
    const count = this.data.GetTimeLimitGiftBuyCount(index)
    // With a limit of 1 and 1 bought, 0 are left and there is no tap action. Math.max keeps the
    // remainder at 0 if the count exceeds the limit.
    ShowRewardRow(this, row, {
      title: name,
      rewards,
      note: this.data.GetWords(WORD_LIMIT, count, limit, Math.max(0, limit - count)),
      action: { color: 'gold', text: PriceText(PriceOf(plan)), tap: count < limit ? () => Buy(plan) : undefined },
    })
  }
}
