/*
 * Draws the tabs of the weekend window: claim lists for sign-in, top-up and spending, and the
 * exchange. The shared base writes banner, countdown and buff, then calls the subclass's
 * `UpdateList`, which turns rows from `WeekendActivityData` into list items. Taps in the cells go
 * back through `Request` with the tab's type and the row's index. Nothing is changed locally on a
 * tap; the rows show the new state when `UpdateView` runs again with new data.
 */
import type { WeekendExchangeViewScene, WeekendRewardsViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { Caption } from '../../declarations/captions'
import { type ClaimType, ViewType, WeekendWord } from '../../declarations/features/weekend'
import { type Cell, Handler } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { GridTipObject } from '../../ui/GridTipObject'
import { WriteLines, WriteWithin } from '../../ui/layout/FitText'
import { BeginAtDot } from '../../ui/ShowDot'
import { Toast } from '../../ui/Toast'
import { CheckCost, GetOwnedNum, LackWord } from '../../ui/widgets/CostLine'
import { ShowTimeLeft } from '../../ui/widgets/Countdown'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import { ClaimAction, type RewardRow, ShowRewardRow } from '../../ui/widgets/rewards/RewardRow'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { SortByClaim } from '../../ui/widgets/tasks/TaskRow'
import { ProtocalWeekendActivity } from './ProtocalWeekendActivity'
import type { WeekendActivityData } from './WeekendActivityData'

type Claim = ReturnType<WeekendActivityData['GetClaimRows']>[number]
type Exchange = ReturnType<WeekendActivityData['GetExchangeRows']>[number]

const SHOWN_REWARDS = 3
/** Below so many rows there is room for a picture. */
const FEW_ROWS = 2
/** Price and goods stand apart, with the arrow between them. */
const TRADE = { scale: 0.96, space: 86 }

/**
 * Needs both an exchange left and enough of the price item. Used 2 of 3, price 10 and 12 owned
 * gives true; used 3 of 3 gives false however much is owned.
 */
export const CanExchange = ({ used, limit, price: [item_id, num] }: Exchange): boolean =>
  used < limit && GetOwnedNum(item_id) >= num

type Scenes = WeekendExchangeViewScene | WeekendRewardsViewScene

/** A tab of the weekend, with its countdown and its buff. */
abstract class WeekendTab extends H5BaseView {
  /**
   * `declare` gives these fields a type only. A plain field could be set to undefined once the
   * base constructor has returned.
   */
  declare lb_banner: Scenes['lb_banner']
  declare lb_time: Scenes['lb_time']
  declare box_buff: Scenes['box_buff']
  declare lb_buff_name: Scenes['lb_buff_name']
  declare lb_buff_desc: Scenes['lb_buff_desc']

  constructor(
    scene_name: string,
    protected readonly data: WeekendActivityData,
    protected readonly type: ViewType,
  ) {
    super(scene_name)
  }

  protected abstract UpdateList(): void

  override OnDisplay(): void {
    this.UpdateView()
  }

  UpdateView(): void {
    const { data } = this
    const buff = data.GetCurBuff()
    SetLabelString(this.lb_banner, data.GetBannerWords(this.type))
    ShowTimeLeft(
      this.lb_time,
      data.GetActivityEndTime(),
      data.GetWords(WeekendWord.Time),
      data.GetWords(WeekendWord.IsOver),
    )
    // Without a buff the box is hidden and both texts are emptied, so those of an earlier buff do
    // not linger.
    this.box_buff.visible = !!buff
    WriteWithin(this.lb_buff_name, buff?.name ?? '')
    WriteLines(this.lb_buff_desc, buff?.desc ?? '')
    this.UpdateList()
  }

  /**
   * `index` must be the row's own index from the data, not its place on screen, as the reward list
   * is sorted.
   */
  protected Request(index: number): void {
    this.SendOnce(() => ProtocalWeekendActivity.GetInstance().CSWeekendActivityClientReq(this.type, index))
  }
}

/**
 * Merges the scene's nodes into the class of the same name, for the type checker only.
 */
export interface WeekendRewardsView extends WeekendRewardsViewScene {}
/** Rewards for days signed in, or for shells topped up or spent. */
export class WeekendRewardsView extends WeekendTab {
  /**
   * Narrows the base's type so that the claim getters accept it; the value is still the one the
   * base constructor stored.
   */
  declare protected readonly type: ClaimType

  constructor(data: WeekendActivityData, type: ClaimType) {
    super('WeekendRewardsView', data, type)
  }

  override InitUI(): void {
    this.reward_list.render = new Handler(this, this.UpdateCell)
    SetLabelString(this.lb_farewell, this.data.GetFarewell())
  }

  protected UpdateList(): void {
    const rows = this.data.GetClaimRows(this.type)
    // Sorting moves the rows but not their `index`, so a claim still names the right one.
    this.reward_list.items = SortByClaim(rows, ({ status }) => status)
    // Two rows leave the picture visible, three hide it.
    this.box_evening.visible = rows.length <= FEW_ROWS
  }

  private UpdateCell(row: RewardRow & Cell<Claim>): void {
    const { index, target, amount, rewards, status } = row.item
    const name = Lan(this.data.GetNameTemplate(this.type), target)
    // Sign-in shows the bare name, the other types add progress such as "(30/100)". Only the first
    // three rewards are drawn, though a row may hold more.
    ShowRewardRow(this, row, {
      title: this.type === ViewType.Sign ? name : `${name} (${amount}/${target})`,
      rewards: rewards.slice(0, SHOWN_REWARDS),
      action: ClaimAction(status, () => this.Request(index), {
        claimed: this.data.GetWords(WeekendWord.Claimed),
        unreached: this.data.GetWords(WeekendWord.Unreached),
      }),
    })
  }
}

export interface WeekendExchangeView extends WeekendExchangeViewScene {}
/** Goods for the weekend's own money. */
export class WeekendExchangeView extends WeekendTab {
  private shop_item_tip: GridTipObject | null = null

  constructor(data: WeekendActivityData) {
    super('WeekendExchangeView', data, ViewType.Exchange)
  }

  override InitUI(): void {
    this.exchange_list.render = new Handler(this, this.UpdateCell)
  }

  override OnDisplay(): void {
    super.OnDisplay()
    // Must follow `super.OnDisplay`, which fills the list. It stands here and not in `UpdateView`,
    // so an update after an exchange does not move the list by this call.
    BeginAtDot(this.exchange_list, CanExchange)
  }

  protected UpdateList(): void {
    const money = this.data.GetExchangeShowItem()
    // The tip is made on the first update and reused afterwards; the next line brings its owned
    // number up to date each time.
    this.shop_item_tip ??= new GridTipObject(this.box_item, money)
    this.shop_item_tip.ChangeGridTipInfo(money, GetOwnedNum(money))
    this.exchange_list.items = this.data.GetExchangeRows()
  }

  private UpdateCell(row: RewardRow & Cell<Exchange>): void {
    const { index, goods, price, used, limit, limit_type } = row.item
    const is_gray = used >= limit
    // A grey button still answers a tap, with the reason. The limit is tested before the cost, so
    // a used-up row never asks for more items.
    const tap = () => {
      if (is_gray) Toast(this.data.GetWords(WeekendWord.LimitReached))
      else if (CheckCost(...price, LackWord.Item)) this.Request(index)
    }
    // The note's template gets used, limit and what is left: 2 of 5 leaves 3. `Math.max` keeps the
    // last from falling below 0 when the count exceeds the limit.
    ShowRewardRow(this, row, {
      title: ItemCommonInfo.GetItemNameById(goods[0]) ?? '',
      rewards: [price, goods],
      note: Lan(this.data.GetExchangeLimitName(limit_type), used, limit, Math.max(0, limit - used)),
      action: { color: 'green', caption: Caption.Exchange, is_gray, has_remind: CanExchange(row.item), tap },
    })
    // The same two items again, now with the scale and gap of a trade.
    ShowRewards(this, row.box_rewards, [price, goods], TRADE)
    // False in one case only: exchanges are left but the price cannot be paid.
    ShowReady(row.btn_action, is_gray || CanExchange(row.item))
  }
}
