import type { FightPetExploreFBResultViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { ExploreWord } from '../../../declarations/features/pet_exploration'
import { PetReqType } from '../../../declarations/features/pets'
import { PublicClass } from '../../../declarations/PublicClass'
import { UICreater } from '../../../ui/base/UICreater'
import { WriteWithin } from '../../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { RewardPopup } from '../../../ui/widgets/items/RewardPopup'
import { ctrl, data, Word } from '../views/screen_parts'
import type { FightPetExploreBaseView } from './FightPetExploreBaseView'

const battle = () => PublicClass.BattleCtrl.GetInstance()

export interface FightPetExploreFBResultView extends FightPetExploreFBResultViewScene {}
/** A floor is won: the income before and after it, and the way on. Closing it ends the battle. */
export class FightPetExploreFBResultView extends RewardPopup {
  constructor() {
    super('FightPetExploreFBResultView')
  }

  override InitUI(): void {
    super.InitUI()
    const battle_data = battle().GetBattleData()
    const { explore_index = 0 } = battle_data.GetCompleteFBResultInfo().fb_result
    for (const step of [0, 1]) {
      const [food, coin] = data().GetExploreHangReward(explore_index + step)
      ;[this.lab_food_1, this.lab_food_2][step]!.text = Word(ExploreWord.PerPeriod, food)
      ;[this.lab_coin_1, this.lab_coin_2][step]!.text = Word(ExploreWord.PerPeriod, coin)
    }
    WriteWithin(this.lab_speed_title, Word(ExploreWord.IncomeTitle))
    this.efffect_box.add(this.effect)
    this.effect.Play('ui_zhandoushengli', effect => {
      effect.once('stopped', effect, effect.play, 'stat', true)
      effect.play('born')
    })
    SetButtonTextIcon(this.btn_back, Caption.Back)
    SetButtonTextIcon(this.btn_next, Caption.NextFloor)
    this.btn_next.visible = data().HasNextFloor()
    if (!this.btn_next.visible) this.btn_back.centerX = 0
    this.Tap(this.btn_back, this.End)
    this.Tap(this.btn_next, this.GoOn)
    this.CountdownCloseView(battle_data.GetAutoCloseResultCDSec())
  }

  protected override End(): void {
    battle().ExitBattle()
  }

  /** By the scene below, if it is still there: its own button can't ask for a second floor then. */
  private GoOn(): void {
    if (!data().HasNextFloor()) return
    this.End()
    const scene = UICreater.GetOpenedView<FightPetExploreBaseView>('FightPetExploreBaseView')
    if (scene) scene.Challenge()
    else ctrl().CSPetReq(PetReqType.PRT_EXPLORE)
  }
}
