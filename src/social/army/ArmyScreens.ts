import { PublicClass } from '../../declarations/PublicClass'
import { Redraw } from '../../ui/CommonBGDialog'
import { ArmyActivities } from './ArmyActivities'
import { CloseArmyScreens, OpenArmyScreen } from './screens'

/** The controller's part that opens and closes the army's screens. */
export abstract class ArmyScreens extends ArmyActivities {
  OpenArmyView(): void {
    OpenArmyScreen(this._data.IsInArmy() ? 'ArmyBaseView' : 'ArmyListBGView')
  }

  OpenAssistView(): void {
    OpenArmyScreen('ArmyAssistView')
    this.SetNewArmyAssistStatus(false)
  }

  UpdateArmyShopView(): void {
    Redraw('ArmyShopDialog')
  }

  CloseAllView(): void {
    CloseArmyScreens()
  }

  protected UpdateChatViews(): void {
    PublicClass.ChatCtrl.GetInstance().UpdateArmyChatView()
  }
}
