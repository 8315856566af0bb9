import type { WarOrderRewardViewListLevelsCell, WarOrderRewardViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { type LevelEntry, RewardStatus } from '../../declarations/features/war_order'
import { Handler, type UiNode } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowLevelTrack, UNREACHED_ALPHA } from '../../ui/widgets/rewards/LevelTrack'
import { ShowRewardSlot, type SlotState } from '../../ui/widgets/rewards/RewardCells'
import { ShowReady } from '../../ui/widgets/ShowReady'
import type { WarOrderCtrl } from './WarOrderCtrl'
import type { WarOrderData } from './WarOrderData'
import { Word } from './words'

type Lanes = readonly [free: UiNode, paid: UiNode, second_paid: UiNode]

/** Of the first paid reward: alone, and beside a second. */
const PAID_X = { one: 440, two: 384 }
/** The showcase follows the lowest line in sight. */
const LOWEST_LINE = 4

export interface WarOrderRewardView extends WarOrderRewardViewScene {}

/** Every level with its free and its paid rewards, and below them the next big ones. */
export class WarOrderRewardView extends H5BaseView {
  private stage_level: LevelEntry | undefined

  constructor(
    private readonly ctrl: WarOrderCtrl,
    private readonly data: WarOrderData,
  ) {
    super('WarOrderRewardView')
  }

  override InitUI(): void {
    const { data, list_levels } = this
    SetLabelString(this.lb_level, data.GetWords(Word.LevelHead))
    SetLabelString(this.lb_normal, data.GetWords(Word.FreeHead))
    SetLabelString(this.lb_advance, data.GetWords(Word.PaidHead))
    SetLabelString(this.lb_stage, data.GetWords(Word.Showcase))
    SetButtonTextIcon(this.btn_get_all, Caption.ClaimAll, 0, -4)
    const is_waiting = (_: unknown, index: number) =>
      data.CanClaimLevel(index) || data.level_reward_info[index] === RewardStatus.RS_UNREACH
    // Scrolled before it can render, so that the first levels aren't drawn for nothing.
    list_levels.items = data.GetLevels()
    list_levels.scrollTo(Math.max(0, data.GetLevels().findIndex(is_waiting)))
    list_levels.sliced = true
    list_levels.render = new Handler(this, this.UpdateCell)
    list_levels.scroller.on('scroll', this, this.ShowStageReward)
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_get_all, () => this.ctrl.ClaimAllLevels())
  }

  UpdateView(): void {
    this.list_levels.items = this.data.GetLevels()
    ShowReady(this.btn_get_all, this.ctrl.GetLevelRewardRemind())
    this.ShowStageReward()
  }

  private UpdateCell(cell: WarOrderRewardViewListLevelsCell<LevelEntry>, index: number): void {
    const { data } = this
    const { level } = data.activity_info
    const is_reached = index <= level
    const is_last = index === this.list_levels.items.length - 1
    cell.img_bg.alpha = is_reached ? 1 : UNREACHED_ALPHA
    ShowLevelTrack(cell, [index || undefined, index + 1, is_last ? undefined : index + 2], level + 1)

    const status = data.level_reward_info[index] ?? RewardStatus.RS_UNREACH
    const lane = (can_claim: boolean, claimed_from: RewardStatus, is_unlocked: boolean): SlotState => ({
      is_claimed: status >= claimed_from,
      is_dim: !is_reached,
      is_locked: !is_reached || !is_unlocked,
      is_glowing: is_reached && can_claim,
      claim: can_claim ? () => this.ctrl.ClaimLevel(index) : undefined,
    })
    this.ShowLanes(
      [cell.box_lane0, cell.box_lane1, cell.box_lane2],
      cell.item,
      lane(status === RewardStatus.RS_CAN_GET, RewardStatus.RS_ALREADY_GET, true),
      lane(data.HasTier() && data.CanClaimLevel(index), RewardStatus.RS_GET_ALL_REWARD, data.HasTier()),
    )
  }

  private ShowStageReward(): void {
    const levels = this.list_levels.items as LevelEntry[]
    const [, , , index = -1] = levels[this.list_levels.first + LOWEST_LINE] ?? levels.at(-1) ?? []
    const level = levels[index]
    if (!level || level === this.stage_level) return
    this.stage_level = level
    SetLabelString(this.lb_stage_level, index + 1)
    this.ShowLanes([this.stage_item_wid_0, this.stage_item_wid_1, this.stage_item_wid_2], level)
  }

  private ShowLanes(
    slots: Lanes,
    [, free, paid]: LevelEntry,
    free_state: SlotState = {},
    paid_state: SlotState = {},
  ): void {
    ShowRewardSlot(this, slots[0], free[0], free_state)
    ShowRewardSlot(this, slots[1], paid[0], paid_state)
    ShowRewardSlot(this, slots[2], paid[1], paid_state)
    slots[1].x = paid.length > 1 ? PAID_X.two : PAID_X.one
  }
}
