import type { RaceActivityEndDialogScene } from '../../../../generated/scenes'
import { ConfigDialogDepth } from '../../../declarations/depths'
import { RaceWord } from '../../../declarations/features/race'
import { MoneyID } from '../../../declarations/money'
import { H5BaseDialog } from '../../../ui/base/H5BaseDialog'
import { WriteWithin } from '../../../ui/layout/FitText'
import { ShowRewards } from '../../../ui/widgets/rewards/RewardCells'
import type { RaceActivityData } from './RaceActivityData'
import type { RaceActvityCtrl } from './RaceActvityCtrl'
import { Snail } from './Snail'

export interface RaceActivityEndDialog extends RaceActivityEndDialogScene {}
/** The winner of the player's last race, and the tickets won. Closing it tells the server that it was seen. */
export class RaceActivityEndDialog extends H5BaseDialog {
  constructor(
    private readonly ctrl: RaceActvityCtrl,
    private readonly data: RaceActivityData,
  ) {
    super('RaceActivityEndDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
    this.is_show_effect = false
  }

  override InitUI(): void {
    const { data } = this
    const [activity_id, winner_id, winner_index, tickets] = data.GetClearInfo()
    new Snail(this.model_box).Wear(data.GetRacerModelSkinRes(winner_id)).Play('win', true)
    WriteWithin(this.lab_first_num, data.GetWords(RaceWord.Winner, winner_index + 1))
    ShowRewards(this, this.box_item, tickets ? [[MoneyID.RaceTicket, tickets]] : [], { is_centered: true })
    WriteWithin(this.lab_not, data.GetWords(RaceWord.NothingWon))
    this.lab_not.visible = !tickets
    this.img_light.visible = tickets > 0
    WriteWithin(this.lab_check_rank, data.GetWords(RaceWord.SeeRanking))
    this.btn_check_rank.visible = activity_id === data.GetNowActivityId()
  }

  override InitEvent(): void {
    this.Tap(this.btn_check_rank, () => {
      this.ctrl.OpenRaceRankView()
      this.CloseView()
    })
  }

  override RemoveFromStage(): void {
    this.ctrl.OnActivityClearInfoAck()
  }
}
