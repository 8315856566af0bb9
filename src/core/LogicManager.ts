import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { early_frame_order } from '../early-registry'
import { managers, protocals, registry } from '../registry'
import { Popups } from '../ui/base/Popups'

/** Classes whose one instance has the given methods. */
type Order<Methods> = readonly { GetInstance(): Methods }[]

const classes = { ...managers, ...registry }

/** Each returns at once when it has nothing to do. The order is part of how features work together. */
const FRAME_ORDER: Order<{ Update(elapse_time: number, real_time: number): void }> = [
  ...early_frame_order,
  classes.ChatCtrl,
  classes.BattleCtrl,
  classes.NoticePushCtrl,
  classes.GLSLoginMsgSender,
  classes.DailyActivityCtrl,
  classes.SleepMgr,
  classes.BattleResMgr,
  classes.FunctionRemindCtrl,
]

const RESET_ORDER: Order<{ ResetData(back_to_login: boolean): void }> = [
  classes.GameNet,
  classes.SysInfoCtrl,
  classes.EventSystem,
  classes.UserInfo,
  classes.LoginHelper,
  classes.MainRoleInfo,
  classes.JsonConfigManager,
  classes.ShopCtrl,
  classes.RecordDataCtrl,
  classes.NewFunctionNoticeCtrl,
  classes.FunctionRemindCtrl,
  classes.Box,
  classes.BagCtrl,
  classes.MiniEquipmentCtrl,
  classes.RankCtrl,
  classes.CheckInfoCtrl,
  classes.ArenaCtrl,
  classes.ManorCtrl,
  classes.MoneyCtrl,
  classes.PetCtrl,
  classes.WelfareCtrl,
  classes.Wing,
  classes.MountCtrl,
  classes.TrialTowerCtrl,
  classes.KaifuActivityCtrl,
  classes.ArmyCtrl,
  classes.TaskCtrl,
  classes.ChatCtrl,
  classes.RoleTitleCtrl,
  classes.TotemsCtrl,
  classes.MailCtrl,
  classes.GetNewItemCtrl,
  classes.GiftPackageCtrl,
  classes.LoginPublicNoticeCtrl,
  classes.WarOrderCtrl,
  classes.BattleCtrl,
  classes.InviteFriendCtrl,
  classes.StarStoneCtrl,
  classes.TradeCtrl,
  classes.FightPetCtrl,
  classes.DailyActivityCtrl,
  classes.DailyWelfareCrtl,
  classes.WebLogCtrl,
  classes.ActivityWeekCtrl,
  classes.KaifuRankCtrl,
  classes.WeeklyLivenessCtrl,
  classes.ActivityThemeCtrl,
  classes.NoticePushCtrl,
  classes.GemstoneCtrl,
  classes.AgreementCtrl,
  classes.RaceActvityCtrl,
  classes.WeekendActivityCtrl,
  classes.QuestionActivityCtrl,
  classes.MainNavigate,
]

const MAIN_UI_ORDER: Order<{ OnMainUIOpened(): void }> = [
  classes.FunctionRemindCtrl,
  classes.GiftPackageCtrl,
  classes.MailCtrl,
  classes.NewFunctionNoticeCtrl,
  classes.KaifuRankCtrl,
  classes.WeekendActivityCtrl,
  classes.SettingCrtl,
  classes.DailyWelfareCrtl,
  classes.QuestionActivityCtrl,
  classes.TradeCtrl,
  // After those that lead back into a running game, which it would cover.
  classes.LoginPublicNoticeCtrl,
]

/** The client's spine: starts the managers, ticks them every frame and resets them between two logins. */
export class LogicManager {
  private static _Instance: LogicManager | null = null

  static GetInstance(): LogicManager {
    LogicManager._Instance ??= new LogicManager()
    return LogicManager._Instance
  }

  private constructor() {
    Object.assign(PublicClass, registry, { LogicManager })
  }

  /** The session may wait for it at the login. */
  Start(): void {
    registry.GameNet.GetInstance().InitProtocal(protocals)
    registry.LoginPublicNoticeCtrl.GetInstance()
    registry.ShopCtrl.GetInstance()
  }

  /** Some features are made by their first message, and would miss what comes before it. */
  CreateAll(): void {
    for (const each of RESET_ORDER) each.GetInstance()
  }

  /** Both times in seconds. */
  Update(elapse_time: number, real_time: number): void {
    if (Global.IsOffline) return
    for (const each of FRAME_ORDER) each.GetInstance().Update(elapse_time, real_time)
  }

  /** Back to the state before the login: the role's login again, or the login screen. */
  ResetData(back_to_login: boolean): void {
    Global.IsRoleLoginComplete = false
    Popups.Clear()
    for (const each of RESET_ORDER) each.GetInstance().ResetData(back_to_login)
  }

  OnMainUIOpened(): void {
    registry.SelectServerCtrl.GetInstance().EditServerInfo()
    for (const each of MAIN_UI_ORDER) each.GetInstance().OnMainUIOpened()
  }
}
