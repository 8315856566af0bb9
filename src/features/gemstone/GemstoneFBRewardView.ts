/*
 * Shows a row for each chapter reward and sends the claim when one is taken. The list holds config
 * indices, not the rows themselves: UpdateView orders them, and UpdateCell looks up the row, the
 * progress and the claim by that index. A claim changes nothing here by itself; the order follows
 * at the next UpdateView.
 */
import type { GemstoneFBRewardViewListRewardCell, GemstoneFBRewardViewScene } from '../../../generated/scenes'
import { GemWord } from '../../declarations/features/gemstones'
import { Handler } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { ClaimAction, ClaimState, ShowRewardRow } from '../../ui/widgets/rewards/RewardRow'
import type { GemstoneCtrl } from './GemstoneCtrl'
import type { GemstoneData } from './GemstoneData'
import { Word } from './screen_parts'

/**
 * Further rewards of a row are cut from the display.
 */
const SHOWN_REWARDS = 4

/**
 * Merges with the class of the same name, which gives it the scene's nodes as typed members
 * without declaring fields.
 */
export interface GemstoneFBRewardView extends GemstoneFBRewardViewScene {}
/** The rewards for coming far in the mine, the claimed ones last. */
export class GemstoneFBRewardView extends H5BaseView {
  constructor(
    private readonly ctrl: GemstoneCtrl,
    private readonly data: GemstoneData,
  ) {
    super('GemstoneFBRewardView')
  }

  override InitUI(): void {
    this.list_reward.render = new Handler(this, this.UpdateCell)
    this.UpdateView()
  }

  UpdateView(): void {
    const Rank = (index: number) => Number(this.data.CheckGetChapterRewardByIndex(index))
    // Claimed ranks 1 and unclaimed 0, and the sort is stable, so config order holds within each
    // half. With 0 and 2 claimed out of four, the list reads 1, 3, 0, 2.
    this.list_reward.items = [...this.data.GetFbChapterRewardConfig().keys()].sort((a, b) => Rank(a) - Rank(b))
  }

  private UpdateCell(cell: GemstoneFBRewardViewListRewardCell<number>): void {
    const { data } = this
    const index = cell.item
    // The row is sure to exist because the items are keys of this same config.
    const [need, rewards] = data.GetFbChapterRewardConfig()[index]!
    const { chapter, section } = data.GetFbPassChapter()
    const is_reached = data.HasReached(need)
    // The progress text stays empty while the passed chapter is 0.
    const now = chapter ? Word(is_reached ? GemWord.GoalReached : GemWord.GoalAhead, chapter, section) : ''
    // This state counts only for a reached goal; an unreached one gets the Unreached word and no
    // claim action.
    const state = data.CheckGetChapterRewardByIndex(index) ? ClaimState.Claimed : ClaimState.Claimable
    ShowRewardRow(this, cell, {
      title: Word(GemWord.RewardGoal, ...need, now),
      rewards: rewards.slice(0, SHOWN_REWARDS),
      action: is_reached
        ? ClaimAction(state, () => this.ctrl.OnFbGetChapterRewardReq(index))
        : { state: Word(GemWord.Unreached) },
    })
  }
}
