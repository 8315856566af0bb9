/*
 * Registers the settings views and their windows with UICreater, opens them by name, and passes
 * changes of head, name and QQ group state on to the screens that show them. The one instance
 * hands its shared SettingData to the views that need it. Each window refers to its inner views by
 * the names they were registered under. The group state arrives through SCAddQQGroupState, is
 * stored in the data, and then decides whether the main screen shows its icon.
 */
import { LogUtil } from '../../core/logs/LogUtil'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { AddQQGroupState, WXMsgType } from '../../declarations/notices'
import { PublicClass } from '../../declarations/PublicClass'
import { hostPage } from '../../platform/host_page'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { ProtocalNoticePush } from '../../platform/ProtocalNoticePush'
import { PlatformConfig } from '../../platform/platform_config'
import { PlatformSDK } from '../../platform/platform_sdk'
import { UICreater } from '../../ui/base/UICreater'
import { CommonBGDialog } from '../../ui/windows/CommonBGDialog'
import { CommonBGView } from '../../ui/windows/CommonBGView'
import { ExchangeView } from './ExchangeView'
import { NoticeView, SystemNoticeView } from './NoticeView'
import { PrivacyPolicyView } from './PrivacyPolicyView'
import { ResourcesNoticeView } from './ResourcesNoticeView'
import { RoleSettingView } from './RoleSettingView'
import { SettingData } from './SettingData'
import { SettingView } from './SettingView'
import { UpdateHeadView } from './UpdateHeadView'
import { UpdateRoleNameView } from './UpdateRoleNameView'

/**
 * The values follow the order of the first two tabs registered under WINDOW, so moving those tabs
 * means changing these as well.
 */
enum SettingType {
  Role = 0,
  Setting = 1,
}

const WINDOW = 'setting_view'
/** From this level on a player without a name is reminded to choose one. */
const RENAME_LEVEL = 10
const { ADD_QQ_GROUP_STATE_CAN_ADD, ADD_QQ_GROUP_STATE_ALREAD_AD } = AddQQGroupState

/**
 * Gives the tab only while it is open, so the updates below use ?. and do nothing otherwise.
 */
const role_tab = () => UICreater.GetOpenedView<RoleSettingView>('RoleSettingView')

/** The settings window and its dialogs. */
export class SettingCrtl {
  private static _Instance: SettingCrtl | null = null
  private readonly setting_data = SettingData.GetInstance()

  /**
   * The first call registers the views, so it has to come before any of these windows is opened by
   * name.
   */
  static GetInstance(): SettingCrtl {
    SettingCrtl._Instance ??= new SettingCrtl()
    return SettingCrtl._Instance
  }

  private constructor() {
    const data = this.setting_data
    // What follows the class goes to its constructor in the same order: NoticeView takes this and
    // data as its ctrl and settings.
    UICreater.RegisterView('RoleSettingView', RoleSettingView, this)
    UICreater.RegisterView('SettingView', SettingView, this, data)
    UICreater.RegisterView('NoticeView', NoticeView, this, data)
    UICreater.RegisterView('SystemNoticeView', SystemNoticeView, this, data)
    UICreater.RegisterView('PrivacyPolicyView', PrivacyPolicyView)
    UICreater.RegisterView('ResourcesNoticeView', ResourcesNoticeView, data)
    UICreater.RegisterView('UpdateRoleNameView', UpdateRoleNameView)
    UICreater.RegisterView('UpdateHeadView', UpdateHeadView)
    UICreater.RegisterView('ExchangeView', ExchangeView)
    UICreater.RegisterView(WINDOW, CommonBGView, [
      ['RoleSettingView', 'role', 40022, 404],
      ['SettingView', 'setting', 40023, 404],
      ['NoticeView', 'notice', 40024, 723],
      ['SystemNoticeView', 'notice', 40045, 723],
    ])
    UICreater.RegisterView('privacy_policy_view', CommonBGDialog, ['PrivacyPolicyView', 40025, 560, 1000])
    UICreater.RegisterView('resources_notice_view', CommonBGDialog, ['ResourcesNoticeView', 40030, 497, 700])
    UICreater.RegisterView('update_role_name_view', CommonBGDialog, ['UpdateRoleNameView', 40034, 429, 290])
    UICreater.RegisterView('update_head_view', CommonBGDialog, ['UpdateHeadView', 40041, 550, 550])
    UICreater.RegisterView('exchange_view', CommonBGDialog, ['ExchangeView', 15191, 429, 290])
  }

  GetSettingData(): SettingData {
    return this.setting_data
  }

  SetNoticeSettingList(list: number[]): void {
    this.setting_data.SetNoticeSettingList(list)
  }

  OpenRoleSettingView(): void {
    UICreater.CreateView<CommonBGView>(WINDOW)?.OpenView(SettingType.Role)
    // The window opens without waiting for the permission; OnAuthorizeCB refreshes the heads later
    // if a picture has come.
    PlatformAdapter.Authorize(this, this.OnAuthorizeCB)
  }

  OpenSettingView(): void {
    UICreater.CreateView<CommonBGView>(WINDOW)?.OpenView(SettingType.Setting)
  }

  OpenPivacyView(): void {
    UICreater.OpenView('privacy_policy_view')
  }

  OpenResourcesNoticeView(): void {
    const subscriptions = [WXMsgType.WXNT_RES_COLLECT, WXMsgType.WXNT_RES_ROBBED]
    // Asks for both resource messages in one request, and opens the window whatever comes of it.
    PublicClass.NoticePushCtrl.GetInstance().RequestSubscribeMessageByMsgType(subscriptions)
    UICreater.OpenView('resources_notice_view')
  }

  OpenUpdateRoleNmaeView(): void {
    UICreater.OpenView('update_role_name_view')
  }

  OpenUpdateHeadView(): void {
    UICreater.OpenView('update_head_view')
  }

  OpenExchangeView(): void {
    UICreater.OpenView('exchange_view')
  }

  UpdateAvatar(): void {
    role_tab()?.UpdateAvatar()
    // The head can show in the tab and in the dialog at once, and either may be closed.
    UICreater.GetOpenedView<UpdateHeadView>('UpdateHeadView')?.UpdateAvatar()
  }

  UpdateRoleName(): void {
    role_tab()?.UpdateRoleName()
    // The reminder depends on whether the name has been reset, so it is checked again after a
    // change.
    PublicClass.FunctionRemindCtrl.GetInstance().CheckRemind(FunctionRemindType.ICON_RENAME)
  }

  NeedRenameRemind(): boolean {
    const role = PublicClass.MainRoleInfo.GetInstance()
    // Level 10 itself counts: at 9 there is no reminder, from 10 on there is one until the name
    // has been reset.
    return !role.IsHasResetName() && role.GetLevel() >= RENAME_LEVEL
  }

  /**
   * A group state that arrived before the main screen opened changed nothing there, as the check
   * returns early; this call makes up for it.
   */
  OnMainUIOpened(): void {
    this.ChackShowAddQQGroupIcon()
  }

  SCAddQQGroupState(state: AddQQGroupState): void {
    // Stored first, because the check reads the state back from the data.
    this.setting_data.SCAddQQGroupState(state)
    this.ChackShowAddQQGroupIcon()
  }

  CanShowAddQQGroupIcon(): boolean {
    const state = this.setting_data.GetAddQQGroupState()
    // The icon stays after the first visit, since ALREAD_AD counts too. Any other state, or a host
    // other than the QQ mini-game, hides it.
    return PlatformSDK.onQQMiniGame && (state === ADD_QQ_GROUP_STATE_CAN_ADD || state === ADD_QQ_GROUP_STATE_ALREAD_AD)
  }

  /** Shows the card of the players' group; the server hears of the first visit. */
  OpenAddQQGropuProfile(): void {
    if (!this.CanShowAddQQGroupIcon()) return
    const group = PlatformConfig.PlayerGroup ?? ''
    // Runs once the card has opened. It reports the visit but leaves the stored state alone, which
    // changes only through SCAddQQGroupState. If the card fails to open nothing is reported, so a
    // later visit can still count as the first.
    const opened = () => {
      if (this.setting_data.GetAddQQGroupState() === ADD_QQ_GROUP_STATE_ALREAD_AD) return
      ProtocalNoticePush.GetInstance().CSAddQQGroupState(ADD_QQ_GROUP_STATE_ALREAD_AD)
    }
    const failed = () => LogUtil.Info('SettingCrtl', `the card of the group ${group} didn't open`)
    PlatformAdapter.OpenGroupProfile(group, this, opened, failed, () => {})
  }

  private ChackShowAddQQGroupIcon(): void {
    const main_screen = PublicClass.MainNavigate.GetInstance()
    // Guards both branches, so the icon is neither shown nor hidden on a main screen that isn't
    // open yet.
    if (!main_screen.IsMainUIOpened()) return
    if (this.CanShowAddQQGroupIcon()) main_screen.ChackShowAddQQGroupIcon()
    else main_screen.HideAddQQGroupIcon()
  }

  /** The host tells the account's picture only once the player has allowed it. */
  private OnAuthorizeCB(): void {
    // Without a picture the heads already drawn are left as they are.
    if (!hostPage.LoginInfo?.avatarUrl) return
    PublicClass.MainNavigate.GetInstance().UpdateUserHead()
    this.UpdateAvatar()
  }
}
