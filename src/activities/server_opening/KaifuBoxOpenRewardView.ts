import type { KaifuBoxOpenRewardViewScene } from '../../../generated/scenes'
import { type Cell, Handler } from '../../engine'
import { ClaimAction } from '../../ui/widgets/rewards/RewardRow'
import { SortByClaim } from '../../ui/widgets/tasks/TaskRow'
import { BoxTaskWord, type KaifuActivityData } from './KaifuActivityData'
import { OpeningTab } from './OpeningTab'
import { type ProgressRow, ShowProgressRow } from './ProgressRow'
import { ProtocalKaifuActivity } from './ProtocalKaifuActivity'

export interface KaifuBoxOpenRewardView extends KaifuBoxOpenRewardViewScene {}
/** Rewards for chests opened and chest levels reached. */
export class KaifuBoxOpenRewardView extends OpeningTab {
  constructor(data: KaifuActivityData) {
    super('KaifuBoxOpenRewardView', data)
  }

  override InitUI(): void {
    this.list_task.render = new Handler(this, this.UpdateCell)
  }

  UpdateView(): void {
    this.list_task.items = SortByClaim([...this.data.GetAllBoxTaskConfig().keys()], this.data.GetBoxTaskStatusByIndex)
  }

  private UpdateCell(row: ProgressRow & Cell<number>): void {
    const [{ data }, index] = [this, row.item]
    const [, target, rewards] = data.GetBoxTaskConfigByIndex(index)!
    const claim = () => this.SendOnce(() => ProtocalKaifuActivity.GetInstance().CSKaifuBoxGetReward(index))
    const words = {
      claimed: data.GetBoxTaskWord(BoxTaskWord.Claimed),
      unreached: data.GetBoxTaskWord(BoxTaskWord.Unreached),
    }
    const action = ClaimAction(data.GetBoxTaskStatusByIndex(index), claim, words)
    const title = data.GetBoxTaskName(index)
    ShowProgressRow(this, row, { title, rewards, action }, data.GetBoxTaskDataByIndex(index), target)
  }
}
