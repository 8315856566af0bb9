/*
 * Holds what the theme's tabs have in common, and the tabs for tasks and gifts. A tab is loaded
 * under the scene name of its look, dressed in its theme's pictures after loading, and filled by
 * UpdateView when it is displayed. Lists are set up in InitUI through RenderWith, which dresses a
 * cell before the tab's own method draws it. Taps end in a claim sent by the controller, a
 * purchase, or a jump to where the task is done.
 */
import type { ActivityThemeChargeGiftViewScene, ActivityThemeTaskViewScene } from '../../../generated/scenes'
import { CHARGE_PLAN_TYPE } from '../../declarations/charge'
import { ActivityThemeGetRewardType, ThemeWord } from '../../declarations/features/theme'
import { THEME_GOALS } from '../../declarations/goals'
import { PublicClass } from '../../declarations/PublicClass'
import { type Cell, Handler, type List } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { Claimed, type RewardOffer, type RewardRow, ShowRewardRow } from '../../ui/widgets/rewards/RewardRow'
import { JumpToGoal } from '../../ui/widgets/tasks/TaskJumps'
import { GetTaskName } from '../../ui/widgets/tasks/TaskName'
import { ShowTaskRow } from '../../ui/widgets/tasks/TaskRow'
import { Buy, PriceText } from '../welfare/offers'
import type { ActivityThemeBase } from './ActivityThemeBase'
import type { ActivityThemeCtrl } from './ActivityThemeCtrl'
import { GetThemeTable, GetWord } from './ActivityThemeData'
import { Dress, KeyOf, type Look } from './looks'
import type { ActivityThemeChargeGift, ActivityThemeTask, ThemeGift, ThemeTask } from './sub_activities'

/** The view of a tab. One class serves all looks, whose scenes have the same members. */
export abstract class ThemeTabView<Activity extends ActivityThemeBase> extends H5BaseView {
  constructor(
    protected readonly ctrl: ActivityThemeCtrl,
    protected readonly self_data: Activity,
    look: Look,
  ) {
    // The activity names the view and the look picks the scene: look 1 uses the plain name, look 2
    // the name with a 2 behind it.
    super(KeyOf(self_data.view_name, look))
  }

  abstract UpdateView(): void

  override AfterLoad(): void {
    Dress(this, this.self_data.GetActivityTheme())
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  protected RenderWith<C extends Cell>(list: List, draw: (cell: C) => void): void {
    list.render = new Handler(this, (cell: C) => {
      // AfterLoad dresses the scene's own tree; cells are dressed here as they are rendered. Doing
      // so again on a reused cell is harmless, as Dress sets just those pictures whose skin would
      // change.
      Dress(cell, this.self_data.GetActivityTheme())
      draw.call(this, cell)
    })
  }
}

export interface ActivityThemeTaskView extends ActivityThemeTaskViewScene {}

export class ActivityThemeTaskView extends ThemeTabView<ActivityThemeTask> {
  override InitUI(): void {
    this.RenderWith(this.list, this.UpdateCell)
  }

  UpdateView(): void {
    this.list.items = this.self_data.GetTaskConfigList()
    this.lab_empty.visible = this.list.items.length === 0
  }

  private UpdateCell(row: RewardRow & Cell<ThemeTask>): void {
    const { index, task } = row.item
    const [task_type, param] = task
    // State, progress and rewards come from the item itself; the fields after it add the words and
    // the two possible actions.
    ShowTaskRow(this, row, {
      ...row.item,
      goals: THEME_GOALS,
      words: { claimed: GetWord(ThemeWord.Claimed) },
      name: GetTaskName(GetThemeTable()?.template_task_name ?? {}, THEME_GOALS, task),
      // The claim sends the task's place in the definition, not its row in the list, which is
      // sorted by state.
      claim: () => this.ctrl.Claim(ActivityThemeGetRewardType.ATGRT_TASK, index),
      // The window closes if the jump reports success; otherwise the player stays in the list.
      go: () => JumpToGoal(THEME_GOALS[task_type], param) && this.ctrl.CloseActivityThemeView(),
    })
  }
}

/**
 * Price and purchase both go through this number, so the package shown is the one that is bought.
 */
const PlanOf = ({ gift_id }: ThemeGift) => CHARGE_PLAN_TYPE.CPT_ACTIVITY_THEME_GIFT + gift_id
const PackageOf = (gift: ThemeGift) => PublicClass.ChongZhiCtrl.GetInstance().GetChargePlanPackage(PlanOf(gift))

export interface ActivityThemeChargeGiftView extends ActivityThemeChargeGiftViewScene {}

export class ActivityThemeChargeGiftView extends ThemeTabView<ActivityThemeChargeGift> {
  override InitUI(): void {
    this.RenderWith(this.gift_packs_list, this.UpdatePacksListItem)
  }

  /** A gift that this channel doesn't sell gets no row. */
  UpdateView(): void {
    // Besides hiding rows, this filter is what lets UpdatePacksListItem rely on a package being
    // there.
    this.gift_packs_list.items = this.self_data.GetGiftList().filter(PackageOf)
    this.lab_empty.visible = this.gift_packs_list.items.length === 0
  }

  private UpdatePacksListItem(row: RewardRow & Cell<ThemeGift>): void {
    const { count, limit, rewards } = row.item
    const { product_name, rmb_num } = PackageOf(row.item)!
    // With a limit of 2, a count of 1 still offers the gift, and a count of 2 shows it as bought
    // with no note.
    const is_left = count < limit
    ShowRewardRow(this, row, {
      title: product_name,
      rewards,
      note: is_left ? GetWord(ThemeWord.Limit, count, limit) : '',
      action: is_left ? this.GetAction(row.item, rmb_num) : Claimed(GetWord(ThemeWord.Bought)),
    })
  }

  private GetAction(gift: ThemeGift, price: number): RewardOffer['action'] {
    // A gift with a price goes to the payment plan. One that costs 0 is claimed from the server by
    // its id and carries a reminder mark.
    if (price > 0) return { color: 'gold', text: PriceText(price), tap: () => Buy(PlanOf(gift)) }
    const tap = () => this.ctrl.Claim(ActivityThemeGetRewardType.ATGRT_FREE_GIFT, gift.gift_id)
    return { color: 'green', text: GetWord(ThemeWord.Free), has_remind: true, tap }
  }
}
