import type { FightPetHangupRewardResultViewScene } from '../../../../generated/scenes'
import { TimeUtil } from '../../../core/TimeUtil'
import { Caption } from '../../../declarations/captions'
import { ExploreWord } from '../../../declarations/features/pet_exploration'
import { PublicClass } from '../../../declarations/PublicClass'
import { type Cell, Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteWithin } from '../../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import type { ItemPair } from '../../../ui/widgets/items/GetNewItemView'
import { ShowRewards } from '../../../ui/widgets/rewards/RewardCells'
import { ctrl, Word } from '../views/screen_parts'

const CELL_WIDTH = 98

export interface Haul {
  /** The time that it pays for. */
  seconds: number
  reward_list: ItemPair[]
}

export interface FightPetHangupRewardResultView extends FightPetHangupRewardResultViewScene {}
/** What the exploration has brought, and in what time. */
export class FightPetHangupRewardResultView extends H5BaseView {
  private haul: Haul = { seconds: 0, reward_list: [] }

  constructor() {
    super('FightPetHangupRewardResultView')
  }

  SetSubData(haul: Haul): void {
    this.haul = haul
  }

  override InitUI(): void {
    const { item_list, haul } = this
    WriteWithin(this.lb_time_title, Word(ExploreWord.HaulTime))
    WriteWithin(this.lb_reward_title, Word(ExploreWord.HaulGoods))
    this.lb_time.text = TimeUtil.GetCountdown(haul.seconds, '%H:%M:%S')
    item_list.render = new Handler(this, (cell: Cell) => ShowRewards(this, cell, [cell.item as ItemPair]))
    item_list.width = Math.min(item_list.width, haul.reward_list.length * (CELL_WIDTH + item_list.spaceX))
    item_list.items = haul.reward_list
    SetButtonTextIcon(this.btn_ok, Caption.Confirm)
    this.Tap(this.btn_ok, this.CloseView)
  }

  override RemoveFromStage(): void {
    PublicClass.GetNewItemCtrl.GetInstance().OpenView(this.haul.reward_list)
    ctrl().PlayFightPetHangupViewGetEffect()
  }
}
