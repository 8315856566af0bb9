import type { TrialTowerJumpViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { Caption } from '../../declarations/captions'
import { TowerWord, TrainReqType } from '../../declarations/features/tower'
import { MoneyID } from '../../declarations/money'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowCost } from '../../ui/widgets/CostLine'
import { ctrl, Request, Say } from './screen_parts'
import type { TrialTowerData } from './TrialTowerData'
import { GetTowerWord, TowerTable } from './tables'

export interface TrialTowerJumpView extends TrialTowerJumpViewScene {}
/** Offers to pass the layers that the player has long mastered. */
export class TrialTowerJumpView extends H5BaseView {
  constructor(private readonly m_data: TrialTowerData) {
    super('TrialTowerJumpView')
  }

  override InitUI(): void {
    SetButtonTextIcon(this.btn_confirm, Caption.Ok)
    SetButtonTextIcon(this.btn_return, Caption.Cancel)
    SetRichLabelStringEx(this.rlb_desc, Lan(GetTowerWord(TowerWord.JumpOffer), this.m_data.GetJumpLayer()))
    SetLabelString(this.lbl_giveup, GetTowerWord(TowerWord.GiveUp))
    ShowCost(this.box_price, MoneyID.Gold, TowerTable().entrust_need_gold, this.btn_confirm)
  }

  override InitEvent(): void {
    this.Tap(this.btn_confirm, this.OnClickConfirm)
    this.Tap(this.btn_return, this.CloseView)
    this.Tap(this.btn_giveup, () => {
      this.img_gou.visible = !this.img_gou.visible
    })
  }

  /** The red price only warns: the server decides. */
  private OnClickConfirm(): void {
    if (!ctrl().IsTrialTowerOpen()) Say(TowerWord.Closed)
    else if (this.m_data.CanJump()) {
      Request(TrainReqType.TRT_ENTRUST, Number(this.img_gou.visible))
      this.CloseView()
    }
  }
}
