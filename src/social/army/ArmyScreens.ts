import { ArmyWord, OwnArmyWord } from '../../declarations/features/army'
import { PublicClass } from '../../declarations/PublicClass'
import { UICreater } from '../../ui/base/UICreater'
import { Redraw } from '../../ui/windows/CommonBGDialog'
import { ArmyActivities } from './ArmyActivities'
import { ArmyAssistView } from './chat/ArmyAssistView'
import { ArmyBaseView } from './home/ArmyBaseView'
import { ArmyChangeNoticeView } from './home/ArmyChangeNoticeView'
import { ArmyRenameView } from './home/ArmyRenameView'
import { ArmyShopDialog } from './home/ArmyShopDialog'
import { ArmyApplySettingView } from './joining/ArmyApplySettingView'
import { ArmyApplyView } from './joining/ArmyApplyView'
import { ArmyCreateView } from './joining/ArmyCreateView'
import { ArmyListView } from './joining/ArmyListView'
import { ArmyMemberListView } from './members/ArmyMemberListView'
import { CloseArmyScreens, OpenArmyScreen, RegisterArmyFrame, RegisterArmyView } from './screens'

const VIEWS = {
  ArmyBaseView,
  ArmyListView,
  ArmyCreateView,
  ArmyMemberListView,
  ArmyApplyView,
  ArmyApplySettingView,
  ArmyShopDialog,
  ArmyAssistView,
  ArmyChangeNoticeView,
  ArmyRenameView,
}

const FRAMES: Parameters<typeof RegisterArmyFrame>[] = [
  ['ArmyListBGView', 'ArmyListView', ArmyWord.ListTitle, 589, 934],
  ['ArmyCreateBGView', 'ArmyCreateView', ArmyWord.CreateTitle, 430, 292],
  ['ArmyMemberListBGView', 'ArmyMemberListView', OwnArmyWord.MembersTitle, 589, 918],
  ['ArmyApplyBGView', 'ArmyApplyView', ArmyWord.ApplicationsTitle, 589, 500],
  ['ArmyApplySettingBGView', 'ArmyApplySettingView', OwnArmyWord.SettingsTitle, 589, 290],
  ['ArmyChangeNoticeViewBGView', 'ArmyChangeNoticeView', ArmyWord.NoticeTitle, 464, 280],
  ['ArmyRenameViewBGView', 'ArmyRenameView', ArmyWord.RenameTitle, 430, 292],
]

/** The controller's part that opens and closes the army's screens. */
export abstract class ArmyScreens extends ArmyActivities {
  constructor() {
    super()
    for (const [view_key, View] of Object.entries(VIEWS)) RegisterArmyView(view_key, View)
    for (const frame of FRAMES) RegisterArmyFrame(...frame)
  }

  OpenArmyView(): void {
    OpenArmyScreen(this._data.IsInArmy() ? 'ArmyBaseView' : 'ArmyListBGView')
  }

  OpenArmyCreateView(): void {
    OpenArmyScreen('ArmyCreateBGView')
  }

  OpenMemberListView(): void {
    OpenArmyScreen('ArmyMemberListBGView')
  }

  OpenApplyView(): void {
    OpenArmyScreen('ArmyApplyBGView')
  }

  OpenApplySettingView(): void {
    if (this._data.IsManager()) OpenArmyScreen('ArmyApplySettingBGView')
  }

  OpenChangeNoticeView(): void {
    if (this._data.IsManager()) OpenArmyScreen('ArmyChangeNoticeViewBGView')
  }

  OpenArmyRenameView(): void {
    if (this._data.IsArmyLeader()) OpenArmyScreen('ArmyRenameViewBGView')
  }

  OpenShopView(): void {
    OpenArmyScreen('ArmyShopDialog')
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
    Redraw('ArmyAssistView')
    UICreater.GetOpenedView<ArmyBaseView>('ArmyBaseView')?.SwitchChat()
    PublicClass.ChatCtrl.GetInstance().UpdateArmyChatView()
  }
}
