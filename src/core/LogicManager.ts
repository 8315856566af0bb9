import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { managers, protocals, registry } from '../registry'

type Instance = Record<string, (...args: unknown[]) => void>
type Classes = Record<string, { GetInstance(): Instance } | undefined>

/** Each returns at once when it has nothing to do. The order is part of how features work together. */
const FRAME_ORDER = [
  'GameUIManager',
  'CookieWrapper',
  'GameLoop',
  'EventSystem',
  'UICreater',
  'ObjectPoolManager',
  'SoundManager',
  'UIResourceManager',
  'ChatCtrl',
  'BattleCtrl',
  'NoticePushCtrl',
  'GLSLoginMsgSender',
  'DailyActivityCtrl',
  'SleepMgr',
  'BattleResMgr',
  'FunctionRemindCtrl',
]

const RESET_ORDER = [
  'GameNet',
  'SysInfoCtrl',
  'EventSystem',
  'UserInfo',
  'LoginHelper',
  'MainRoleInfo',
  'ChongZhiCtrl',
  'JsonConfigManager',
  'ShopCtrl',
  'RecordDataCtrl',
  'NewFunctionNoticeCtrl',
  'FunctionRemindCtrl',
  'Box',
  'BagCtrl',
  'MiniEquipmentCtrl',
  'RankCtrl',
  'CheckInfoCtrl',
  'ArenaCtrl',
  'ManorCtrl',
  'MoneyCtrl',
  'PetCtrl',
  'WelfareCtrl',
  'Wing',
  'MountCtrl',
  'TrialTowerCtrl',
  'KaifuActivityCtrl',
  'ArmyCtrl',
  'TaskCtrl',
  'ChatCtrl',
  'RoleTitleCtrl',
  'TotemsCtrl',
  'MailCtrl',
  'GetNewItemCtrl',
  'GiftPackageCtrl',
  'LoginPublicNoticeCtrl',
  'WarOrderCtrl',
  'BattleCtrl',
  'InviteFriendCtrl',
  'StarStoneCtrl',
  'TradeCtrl',
  'FightPetCtrl',
  'DailyActivityCtrl',
  'DailyWelfareCrtl',
  'WebLogCtrl',
  'ActivityWeekCtrl',
  'KaifuRankCtrl',
  'WeeklyLivenessCtrl',
  'ActivityThemeCtrl',
  'NoticePushCtrl',
  'GemstoneCtrl',
  'AgreementCtrl',
  'RaceActvityCtrl',
  'WeekendActivityCtrl',
  'QuestionActivityCtrl',
]

const MAIN_UI_ORDER = [
  'FunctionRemindCtrl',
  'LoginPublicNoticeCtrl',
  'GiftPackageCtrl',
  'MailCtrl',
  'NewFunctionNoticeCtrl',
  'KaifuRankCtrl',
  'WeekendActivityCtrl',
  'SettingCrtl',
  'DailyWelfareCrtl',
  'QuestionActivityCtrl',
]

/** The client's spine: starts the managers, ticks them every frame and resets them between two logins. */
export class LogicManager {
  private static _Instance: LogicManager | null = null
  private readonly classes = { ...managers, ...registry } as unknown as Classes

  static GetInstance(): LogicManager {
    LogicManager._Instance ??= new LogicManager()
    return LogicManager._Instance
  }

  private constructor() {
    Object.assign(PublicClass, registry, { LogicManager })
  }

  Start(): void {
    registry.CookieWrapper.GetInstance()
    managers.EventSystem.GetInstance()
    registry.GameUIManager.GetInstance().CreateUIRoot()
    registry.GameLoop.GetInstance().Start()
    registry.GameNet.GetInstance().InitProtocal(protocals)
    registry.LoginPublicNoticeCtrl.GetInstance()
    registry.ShopCtrl.GetInstance()
  }

  /** Both times in seconds. */
  Update(elapse_time: number, real_time: number): void {
    if (!Global.IsOffline) this.Call(FRAME_ORDER, 'Update', elapse_time, real_time)
  }

  /** Back to the state before the login: the role's login again, or the login screen. */
  ResetData(back_to_login: boolean): void {
    Global.IsRoleLoginComplete = false
    this.Call(RESET_ORDER, 'ResetData', back_to_login)
  }

  OnMainUIOpened(): void {
    registry.SelectServerCtrl.GetInstance().EditServerInfo()
    this.Call(MAIN_UI_ORDER, 'OnMainUIOpened')
  }

  /** Skips the features that aren't built. */
  private Call(order: readonly string[], method: string, ...args: unknown[]): void {
    for (const name of order) this.classes[name]?.GetInstance()[method]?.(...args)
  }
}
