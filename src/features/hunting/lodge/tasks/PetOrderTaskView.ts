/*
 * Shows the day's orders with their progress, reward and buttons. InitUI sets the renderer, starts
 * the countdown and has the view redrawn when the bag changes; UpdateView builds the list and the
 * costs, and ShowOrder draws a cell. A cell carries the order's place in the server's list, not
 * the order itself, and the same place goes into the requests. Refreshing one order or all ends in
 * Refresh.
 */
import type { PetOrderTaskViewTaskListCell as OrderCell, PetOrderTaskViewScene } from '../../../../../generated/scenes'
import { SetRichLabelStringEx } from '../../../../core/text/TextMarkup'
import { BagEventName } from '../../../../declarations/events'
import { HUNTING_OPT_TYPE as Op, HuntingTaskStatus as Status } from '../../../../declarations/features/hunting'
import { ALL_ORDERS, LodgeWord } from '../../../../declarations/features/lodge'
import { PublicClass } from '../../../../declarations/PublicClass'
import { Handler } from '../../../../engine'
import { H5BaseView } from '../../../../ui/base/H5BaseView'
import { WriteWithin } from '../../../../ui/layout/FitText'
import { ShowQualityName } from '../../../../ui/QualityName'
import { SetIcon } from '../../../../ui/resources/Icon'
import { Toast } from '../../../../ui/Toast'
import { CheckSupply, GetOwnedNum, ShowCost, ShowStock } from '../../../../ui/widgets/CostLine'
import { ShowRewards } from '../../../../ui/widgets/rewards/RewardCells'
import { ShowReady } from '../../../../ui/widgets/ShowReady'
import { Request } from '../../ProtocalHunting'
import { data } from '../../screen_parts'
import { GetBasicConfig, GetTaskDes, GetWords } from '../../tables'
import { CountToMidnight, GetShare, GetStarsSkin, Say } from '../parts'

const NAME_SIZE = 26
const REWARD_SCALE = 0.85
/**
 * Given to CountToMidnight in place of its default, the constant of the same name in the lodge's
 * parts.
 */
const CLOCK_FORMAT = 4

const config = () => GetBasicConfig('order_task')
/**
 * Read anew at each use, so that cells and taps see the list as it stands then.
 */
const orders = () => data().order_task_list
/** One that the table doesn't know isn't listed. */
const AreAllClaimed = () =>
  orders().every(order => order.task_status === Status.TS_ALREADY_GET || !data().GetOrderTaskInfoConfig(order))
/** Item 0 is no price: there is nothing to refresh for. */
const CanPay = ([item_id, num]: [number, number]) => item_id > 0 && GetOwnedNum(item_id) >= num

export interface PetOrderTaskView extends PetOrderTaskViewScene {}

/** The day's three orders. */
export class PetOrderTaskView extends H5BaseView {
  constructor() {
    super('PetOrderTaskView')
  }

  override InitUI(): void {
    this.task_list.render = new Handler(this, this.ShowOrder)
    WriteWithin(this.auto_refresh_lab2, Say(LodgeWord.OrdersNote))
    CountToMidnight(this.auto_refresh_lab1, GetWords(LodgeWord.NewOrdersIn), CLOCK_FORMAT)
    // Refresh items are counted as owned goods, so a change in the bag can make a button ready or
    // not.
    this.Listen(BagEventName.CHANGE_WITH_PARAMS, this.UpdateView)
    this.UpdateView()
  }

  override InitEvent(): void {
    // The tap makes its own check, and says why when an order is still open. ALL_ORDERS goes where
    // a single order has its place.
    this.Tap(this.refresh_all_btn, () => {
      if (AreAllClaimed()) this.Refresh(ALL_ORDERS, config().refresh_all_task_item)
      else Toast(Say(LodgeWord.OrdersOpen))
    })
    this.Tap(this.add_btn, () => {
      PublicClass.ShopCtrl.GetInstance().OpenView(undefined, config().refresh_single_task_item[0])
      this.CloseView()
    })
  }

  /**
   * With three orders and no table row for the one at place 1, the cells hold 0 and 2.
   */
  UpdateView(): void {
    const { refresh_single_task_item, refresh_all_task_item } = config()
    // Requests name an order by its place in the server's list, also when one is left out.
    this.task_list.items = [...orders().keys()].filter(place => data().GetOrderTaskInfoConfig(orders()[place]!))
    ShowReady(this.refresh_all_btn, AreAllClaimed() && CanPay(refresh_all_task_item))
    if (refresh_single_task_item[0]) ShowStock(this.money_box0, refresh_single_task_item[0])
    // Without a price for refreshing all, the two boxes below stay as they are. A step that
    // doesn't depend on that price belongs above this line.
    if (!refresh_all_task_item[0]) return
    ShowStock(this.money_box1, refresh_all_task_item[0])
    ShowCost(this.need_item_box, ...refresh_all_task_item)
  }

  private ShowOrder(cell: OrderCell<number>): void {
    const place = cell.item
    const order = orders()[place]!
    const { task_star, task_data, task_status } = order
    // UpdateView has left out the orders without a table row, so one is found here.
    const [, , goal, , name] = data().GetOrderTaskInfoConfig(order)!
    ShowQualityName(cell.name_lab, task_star, NAME_SIZE, name)
    SetIcon(cell.star_img, GetStarsSkin(task_star))
    SetRichLabelStringEx(cell.task_lab, Say(LodgeWord.OrderLine, GetTaskDes(goal), task_data, goal[2]))
    // `goal[2]` is the target: 3 of 4 fill the bar to 0.75.
    cell.task_bar.value = GetShare(task_data, goal[2])
    WriteWithin(cell.reward_lab, Say(LodgeWord.Reward))
    // A star without a row in `star_info` gives no rewards. Empty entries are dropped before the
    // first is taken, so they can't use up the only cell.
    const rewards = config().star_info[task_star]?.[2].filter(Boolean) ?? []
    ShowRewards(this, cell.reward_box, rewards.slice(0, 1), { scale: REWARD_SCALE })
    // The status picks one of three: refresh while unreached, claim when finished, the stamp once
    // claimed.
    cell.refresh_btn.visible = task_status === Status.TS_UNREACH
    ShowReady(cell.refresh_btn, CanPay(config().refresh_single_task_item))
    cell.get_reward_btn.visible = task_status === Status.TS_FINISH
    WriteWithin(cell.already_get_lab, Say(LodgeWord.OrderClaimed))
    cell.already_get_bg.visible = task_status === Status.TS_ALREADY_GET
    this.Tap(cell.refresh_btn, () => this.Refresh(place, config().refresh_single_task_item))
    this.Tap(cell.get_reward_btn, () => this.SendOnce(() => Request(Op.OT_ORDER_TASK_GET_REWARD, place)))
  }

  /**
   * Item 0 ends it without a word. When CheckSupply refuses, no request is sent either.
   */
  private Refresh(place: number, [item_id, num]: [number, number]): void {
    if (item_id && CheckSupply(item_id, num, Say(LodgeWord.NoRefreshItem)))
      this.SendOnce(() => Request(Op.OT_ORDER_TASK_REFRESH, place))
  }
}
