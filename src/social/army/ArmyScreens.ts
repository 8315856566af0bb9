/*
 * Registers the army's windows under string keys while the controller is being built, then opens,
 * redraws and closes them by those keys. Plain views are registered as their own class; those that
 * need a frame get a second key, under which a CommonBGDialog holds the plain view as its content.
 * The open methods use the framed key where there is one, so a key must read the same in the
 * tables and in the method that opens it.
 */
import { ArmyWord, OwnArmyWord } from '../../declarations/features/army'
import { PublicClass } from '../../declarations/PublicClass'
import { UICreater } from '../../ui/base/UICreater'
import { CommonBGDialog, Redraw } from '../../ui/windows/CommonBGDialog'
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
import { CloseArmyScreens, RegisterArmyView } from './screens'

/**
 * The property names double as the registered keys, so renaming a class here also changes the key
 * that opens or redraws it.
 */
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

/**
 * The first row, for example, puts ArmyListView into a frame of 589 by 934 that opens as
 * ArmyListBGView.
 */
const FRAMES: [view_key: string, content_key: string, title: number, width: number, height: number][] = [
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
    // The titles are looked up once, here, so `_data` must be ready by the time super() returns.
    for (const [view_key, content_key, title, ...size] of FRAMES) {
      RegisterArmyView(view_key, CommonBGDialog, [content_key, this._data.GetWords(title), ...size])
    }
  }

  OpenArmyView(): void {
    UICreater.OpenView(this._data.IsInArmy() ? 'ArmyBaseView' : 'ArmyListBGView')
  }

  OpenArmyCreateView(): void {
    UICreater.OpenView('ArmyCreateBGView')
  }

  OpenMemberListView(): void {
    UICreater.OpenView('ArmyMemberListBGView')
  }

  OpenApplyView(): void {
    UICreater.OpenView('ArmyApplyBGView')
  }

  OpenApplySettingView(): void {
    // A player who is no manager gets neither the window nor a message.
    if (this._data.IsManager()) UICreater.OpenView('ArmyApplySettingBGView')
  }

  OpenChangeNoticeView(): void {
    if (this._data.IsManager()) UICreater.OpenView('ArmyChangeNoticeViewBGView')
  }

  OpenArmyRenameView(): void {
    // Renaming asks for the leader, a different test from the manager's one that guards the
    // settings and the notice.
    if (this._data.IsArmyLeader()) UICreater.OpenView('ArmyRenameViewBGView')
  }

  OpenShopView(): void {
    UICreater.OpenView('ArmyShopDialog')
  }

  OpenAssistView(): void {
    UICreater.OpenView('ArmyAssistView')
    // Opening the view is enough to clear the mark; nothing in it has to be read or tapped first.
    this.SetNewArmyAssistStatus(false)
  }

  UpdateArmyShopView(): void {
    Redraw('ArmyShopDialog')
  }

  CloseAllView(): void {
    CloseArmyScreens()
  }

  /**
   * Brings the chat's several places up to date together. SwitchChat is skipped when no
   * ArmyBaseView is found open.
   */
  protected UpdateChatViews(): void {
    Redraw('ArmyAssistView')
    UICreater.GetOpenedView<ArmyBaseView>('ArmyBaseView')?.SwitchChat()
    PublicClass.ChatCtrl.GetInstance().UpdateArmyChatView()
  }
}
