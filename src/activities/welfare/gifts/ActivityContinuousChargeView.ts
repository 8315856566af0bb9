/*
 * Shows the continuous charge event: a list of charged days with their rewards, a small daily
 * reward, the time left and today's target. InitUI makes the number widget and sets the row
 * renderer, which UpdateView relies on when it fills the labels and the list from GiftPackageData.
 * A claim only sends a request and changes nothing on screen by itself; the statuses are read from
 * the data again at the next UpdateView.
 */
import type { ActivityContinuousChargeViewScene } from '../../../../generated/scenes'
import { ONE_DAY, TimeUtil } from '../../../core/TimeUtil'
import { Lan } from '../../../core/text/Language'
import { SetRichLabelStringEx } from '../../../core/text/TextMarkup'
import { Caption } from '../../../declarations/captions'
import { ConfigUIDepth } from '../../../declarations/depths'
import { NO_ROW, RewardStatus } from '../../../declarations/features/welfare'
import { OwnWord } from '../../../declarations/own_words'
import { PublicClass } from '../../../declarations/PublicClass'
import { CommonShopViewIndex } from '../../../declarations/shop'
import { assign, type Cell, Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { ScreenAdaptation } from '../../../ui/layout/ScreenAdaptation'
import { BeginAtDot, ShowDot } from '../../../ui/ShowDot'
import { Toast } from '../../../ui/Toast'
import { CommonNumView } from '../../../ui/widgets/CommonNumView'
import { ShowCountdown } from '../../../ui/widgets/Countdown'
import type { ItemPair } from '../../../ui/widgets/items/GetNewItemView'
import { SpreadBackdrop } from '../../../ui/widgets/poster/SpreadBackdrop'
import { ShowRewardSlot } from '../../../ui/widgets/rewards/RewardCells'
import { ClaimAction, type RewardRow, type RowButton, ShowRewardRow } from '../../../ui/widgets/rewards/RewardRow'
import type { GiftPackageData } from './GiftPackageData'
import { ProtocalGiftPackage } from './ProtocalGiftPackage'

type DayRow = [target: number, rewards: ItemPair[]]

/**
 * The most rewards that a row shows. UpdateItem cuts the others from the display only.
 */
const SHOWN_REWARDS = 3

const WORD_DAYS = 13
const WORD_NOT_CLAIMABLE = 14
const WORD_ROW = 15
const WORD_CLAIMED = 16
const WORD_TIME = 17
const WORD_TODAY_COUNTS = 18
const WORD_TODAY_OPEN = 19
const TIME_FORMAT = 25

/**
 * Merges the members of the scene into the class, so that box_screen, lab_time and the others are
 * typed without being declared here.
 */
export interface ActivityContinuousChargeView extends ActivityContinuousChargeViewScene {}
/** A reward for each day on which the player tops up enough, and a small one every day. */
export class ActivityContinuousChargeView extends H5BaseView {
  /**
   * Gives a type and creates no field. InitUI puts the widget here, so UpdateView can't run before
   * it.
   */
  declare private charge_num: CommonNumView

  constructor(private readonly data: GiftPackageData) {
    super('ActivityContinuousChargeView')
    this.depth = ConfigUIDepth.UI_MID
  }

  override InitUI(): void {
    this.AdaptationScreen()
    this.charge_num = CommonNumView.CreateNum(this.charge_num_box, 0, 'rsl_num', 'theme1_', -6, 'left')
    this.gift_packs_list.render = new Handler(this, this.UpdateItem)
  }

  override InitEvent(): void {
    this.btn_close.on('tap', this, this.CloseView)
  }

  override OnDisplay(): void {
    this.UpdateView()
    // Comes after UpdateView because the list needs its rows first. The test picks the rows whose
    // reward can be claimed.
    BeginAtDot(this.gift_packs_list, (_, index) => this.data.GetRewardStatus(index) === RewardStatus.RS_CAN_GET)
  }

  UpdateView(): void {
    const { data } = this
    // Without a row in force the list is emptied and the method stops at the check of days,
    // leaving the countdown and the labels as they were.
    const [days, daily_reward, rows = []] = data.GetContinuousChargeConfig() ?? []
    this.UpdateDailyReward(daily_reward)
    this.gift_packs_list.items = rows
    if (!days) return
    // The end day itself no longer belongs to the event. With end day 8 and today day 5 the moment
    // lies three days ahead, and is then moved to the zero hour of that day.
    const end_time = TimeUtil.GetZeroTimeStamp(TimeUtil.ServerTime() + (days[1] - TimeUtil.GetKaifuShowDay()) * ONE_DAY)
    ShowCountdown(this.lab_time, end_time, { format: TIME_FORMAT, words: data.GetWords(WORD_TIME) })
    // When all rows are reached, the day equals the number of rows, no row is found and the number
    // shown is 0.
    this.charge_num.UpdateNumView(rows[data.GetContinuousChargeDay()]?.[0] ?? 0)
    const today = data.continuous_charge.daily_is_charge ? WORD_TODAY_COUNTS : WORD_TODAY_OPEN
    SetRichLabelStringEx(this.rlb_is_complete, data.GetWords(today))
    SetRichLabelStringEx(this.rlb_continue, data.GetWords(WORD_DAYS, data.GetContinuousChargeTotalDay()))
  }

  /** On a tall screen more rows show. */
  private AdaptationScreen(): void {
    const [top, bottom] = ScreenAdaptation.GetScreenDesignPoints(this)
    // The box fills the space between the two points: with y 100 and 900 it starts at 100 and is
    // 800 high.
    assign(this.box_screen, { y: top!.y, height: bottom!.y - top!.y })
    SpreadBackdrop(this)
  }

  private UpdateDailyReward(reward: ItemPair | undefined): void {
    const status = this.data.continuous_charge.daily_reward_status
    const is_claimed = status === RewardStatus.RS_ALREADY_GET
    // The slot glows and carries a dot until the reward is claimed, even when it can't be claimed
    // yet; a tap then explains this with a toast. NO_ROW in place of a row index asks for the
    // daily reward.
    const claim = () =>
      status === RewardStatus.RS_CAN_GET ? this.Claim(NO_ROW) : Toast(this.data.GetWords(WORD_NOT_CLAIMABLE))
    ShowRewardSlot(this, this.item_box, reward, { is_claimed, is_glowing: !is_claimed, claim })
    ShowDot(this.item_box, !is_claimed, [92, 6])
  }

  private UpdateItem(row: RewardRow & Cell<DayRow>, index: number): void {
    const { data } = this
    const [target, rewards] = row.item
    const status = data.GetRewardStatus(index)
    const is_reached = status !== RewardStatus.RS_UNREACH
    // A row reached today is still today's row, because GetContinuousChargeDay skips one status
    // once the day counts as charged. The note therefore also checks is_reached.
    const is_today = index === data.GetContinuousChargeDay()
    const today_gold = is_today ? data.continuous_charge.daily_charge_gold : 0
    const top_up: RowButton = { color: 'gold', caption: Caption.TopUpSmall, tap: () => this.GoToShop() }
    // For a target of 60 with 20 paid today, today's row reads 20 of 60, a reached row 60 of 60
    // and a later row 0 of 60. Rows not yet reached get the button to the shop.
    ShowRewardRow(this, row, {
      title: data.GetWords(WORD_ROW, index + 1, is_reached ? target : today_gold, target),
      rewards: rewards.slice(0, SHOWN_REWARDS),
      note: is_today && !is_reached ? Lan(OwnWord.Today) : '',
      action: is_reached
        ? ClaimAction(status, () => this.Claim(index), { claimed: data.GetWords(WORD_CLAIMED) })
        : top_up,
    })
  }

  private Claim(index: number): void {
    this.SendOnce(() => ProtocalGiftPackage.GetInstance().CSContinuousChargeGetRewardReq(index))
  }

  private GoToShop(): void {
    PublicClass.ShopCtrl.GetInstance().OpenView(CommonShopViewIndex.RechargeDiamonShop)
    this.CloseView()
  }
}
