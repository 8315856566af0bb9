/*
 * Draws the level rewards and the packs of the week along a level track. The shared base draws
 * track, lock, gift and rewards of a cell, then asks the subclass's `GetStepAction` for its
 * button. Neither list is sorted, so a cell's index is also the index in the server's lists and in
 * the claim. Level steps and the free pack are claimed through the controller; the other packs go
 * through the charge plans.
 */
import type {
  ActivityWeekLevelViewListTaskCell,
  ActivityWeekLevelViewScene,
  ActivityWeekShopViewScene,
} from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { CHARGE_PLAN_TYPE } from '../../declarations/charge'
import { FREE_PACK, RewardState, RewardType, type WeekPack, type WeekStep } from '../../declarations/features/weekly'
import { BeginAtDot } from '../../ui/ShowDot'
import { ShowLevelTrack, UNREACHED_ALPHA } from '../../ui/widgets/rewards/LevelTrack'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import { type RowAction, ShowRowAction } from '../../ui/widgets/rewards/RewardRow'
import { Buy, PriceOf, PriceText } from '../welfare/offers'
import type { WeekCtrl } from './WeekCtrl'
import { Word } from './WeekData'
import { WeekListView } from './WeekListView'

type Scenes = ActivityWeekLevelViewScene | ActivityWeekShopViewScene

/** Rewards that hang on the track of the week's levels. */
abstract class TrackView<Step extends WeekStep> extends WeekListView<Step> {
  declare lbl_level: Scenes['lbl_level']
  declare lbl_reward: Scenes['lbl_reward']

  protected abstract GetStepAction(step: Step, index: number): RowAction

  override InitUI(): void {
    SetLabelString(this.lbl_level, this.data.GetWords(Word.LevelHead))
    SetLabelString(this.lbl_reward, this.data.GetWords(Word.RewardHead))
    super.InitUI()
  }

  protected UpdateCell(cell: ActivityWeekLevelViewListTaskCell<Step>, index: number): void {
    const { week_level } = this.data
    const steps = this.list_task.items as Step[]
    // What needs no level stands before the track begins.
    const start = steps.findLastIndex(({ level }) => level <= 0) + 1
    // With levels 0, 0, 5 and 10 the track starts at place 2. Cell 2 then gets undefined, 5 and
    // 10, and the last cell 5, 10 and undefined, so no line runs past either end. If every row
    // needs a level the start is 0.
    const level_at = (place: number) => (place >= start ? steps[place]?.level : undefined)
    ShowLevelTrack(cell, [level_at(index - 1), level_at(index), level_at(index + 1)], week_level)
    cell.img_gift.visible = index < start
    // A level equal to the step's counts as reached. The fading below follows the lock, so this
    // line has to come first.
    cell.img_lock.visible = week_level < cell.item.level
    cell.cell_bg.alpha = cell.img_lock.visible ? UNREACHED_ALPHA : 1
    ShowRewards(this, cell.cell_item, cell.item.rewards)
    ShowRowAction(cell, this.GetStepAction(cell.item, index))
  }

  /**
   * The claim is wrapped twice: the outer function waits for the tap, and the inner one is handed
   * to `SendOnce`.
   */
  protected GetClaimAction(state: RewardState, reward_type: RewardType, index: number): RowAction {
    return this.GetAction(state, () => this.SendOnce(() => this.ctrl.Claim(reward_type, index)))
  }
}

export class ActivityWeekLevelView extends TrackView<WeekStep> {
  constructor(ctrl: WeekCtrl) {
    super('ActivityWeekLevelView', ctrl)
  }

  override OnDisplay(): void {
    // The status is looked up by index, as a step itself does not carry one.
    BeginAtDot(this.list_task, (_, index) => this.data.level_reward_status[index] === RewardState.RS_CAN_GET)
  }

  protected GetListData(): WeekStep[] {
    return this.data.GetWeek().steps
  }

  /**
   * A step the server has sent no status for counts as `RS_INVALID`.
   */
  protected GetStepAction(_step: WeekStep, index: number): RowAction {
    return this.GetClaimAction(
      this.data.level_reward_status[index] ?? RewardState.RS_INVALID,
      RewardType.RT_LEVEL,
      index,
    )
  }
}

/** The first pack is free, the others are sold for money. */
export class ActivityWeekShopView extends TrackView<WeekPack> {
  constructor(ctrl: WeekCtrl) {
    super('ActivityWeekShopView', ctrl)
  }

  protected GetListData(): WeekPack[] {
    return this.data.GetWeek().packs
  }

  protected override UpdateCell(cell: ActivityWeekLevelViewListTaskCell<WeekPack>, index: number): void {
    super.UpdateCell(cell, index)
    const { limit } = cell.item
    // The free pack shows no count, nor does a pack whose limit is not above 0. The label is then
    // emptied, not skipped, since the cell may have shown another pack before.
    const has_limit = index !== FREE_PACK && limit > 0
    SetLabelString(
      cell.lbl_limit,
      has_limit ? this.data.GetWords(Word.Limit, this.data.GetSingleShopBuyNum(index), limit) : '',
    )
  }

  protected GetStepAction({ plan, limit, level }: WeekPack, index: number): RowAction {
    const { data } = this
    const is_left = data.GetSingleShopBuyNum(index) < limit
    // The level is tested first, so a pack out of reach shows as unmet whether or not any are
    // left.
    if (data.week_level < level) return { state: data.GetWords(Word.Unmet) }
    // The free pack has no status of its own, so its buy count stands in: 0 of 1 can be claimed, 1
    // of 1 has been.
    if (index === FREE_PACK)
      return this.GetClaimAction(is_left ? RewardState.RS_CAN_GET : RewardState.RS_HAS_GOT, RewardType.RT_SHOP, index)
    if (!is_left) return { state: data.GetWords(Word.SoldOut) }
    // Packs hold a plan number relative to the shop's first charge plan, so plan 2 is that base
    // plus 2. Price and purchase must use the same sum.
    const charge_plan = CHARGE_PLAN_TYPE.CPT_ACTIVITY_WEEK_SHOP + plan
    return { color: 'gold', text: PriceText(PriceOf(charge_plan)), tap: () => Buy(charge_plan) }
  }
}
