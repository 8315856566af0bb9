import type { FightPetExploreRewardViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { ExploreWord } from '../../../declarations/features/pet_exploration'
import { type PetCost, PetReqType } from '../../../declarations/features/pets'
import { type Cell, Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { type RewardRow, type RowAction, ShowRewardRow } from '../../../ui/widgets/rewards/RewardRow'
import { ctrl, data, Say, Word } from '../views/screen_parts'

const MOST_REWARDS = 4

export interface FightPetExploreRewardView extends FightPetExploreRewardViewScene {}
/** The rewards for floors cleared. */
export class FightPetExploreRewardView extends H5BaseView {
  constructor() {
    super('FightPetExploreRewardView')
  }

  override InitUI(): void {
    this.reward_list.render = new Handler(this, this.ShowTarget)
    this.UpdateView()
  }

  UpdateView(): void {
    this.reward_list.items = data().GetExploreTargets()
  }

  private ShowTarget(row: Cell & RewardRow): void {
    const [floor, rewards] = row.item as [number, PetCost[]]
    const title = Word(ExploreWord.Target, floor, Math.min(data().GetExploreIndex(), floor), floor)
    ShowRewardRow(this, row, { title, rewards: rewards.slice(0, MOST_REWARDS), action: this.GetAction(floor) })
  }

  private GetAction(floor: number): RowAction {
    if (floor > data().GetExploreIndex()) return { state: Word(ExploreWord.TargetAhead) }
    if (data().CheckIsReceiveRewardByIndex(floor))
      return { color: 'green', caption: Caption.ClaimedSmall, is_gray: true, tap: () => Say(ExploreWord.TargetClaimed) }
    const Claim = () => this.SendOnce(() => ctrl().CSPetReq(PetReqType.PRT_EXPLORE_REWARD, floor))
    return { color: 'green', caption: Caption.ClaimSmall, has_remind: true, tap: Claim }
  }
}
