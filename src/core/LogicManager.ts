import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { early_ticked } from '../early-registry'
import { managers, protocals, registry } from '../registry'
import { Popups } from '../ui/base/Popups'

/** Classes whose one instance has the given methods. */
type Each<Methods> = readonly { GetInstance(): Methods }[]

const classes = { ...managers, ...registry }

/** Called in every frame: each returns at once when it is idle. The order matters only where a comment says so. */
const TICKED: Each<{ Update(elapse_time: number, real_time: number): void }> = [
  ...early_ticked,
  classes.ChatCtrl,
  classes.BattleCtrl,
  classes.NoticePushCtrl,
  // After the session, which after a lost line puts the account's login before the requests that wait here.
  classes.GLSLoginMsgSender,
  classes.DailyActivityCtrl,
  classes.SleepMgr,
  classes.BattleResMgr,
  classes.FunctionRemindCtrl,
]

/** In any order: each forgets what is its own. */
const RESET: Each<{ ResetData(back_to_login: boolean): void }> = [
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

/** Their icons stand on the main screen in this order. */
const ON_MAIN_UI: Each<{ OnMainUIOpened(): void }> = [
  classes.FunctionRemindCtrl,
  classes.GiftPackageCtrl,
  classes.MailCtrl,
  classes.NewFunctionNoticeCtrl,
  classes.KaifuRankCtrl,
  classes.WeekendActivityCtrl,
  classes.SettingCrtl,
  classes.DailyWelfareCrtl,
  classes.QuestionActivityCtrl,
  // After the quiz, which reopens by itself while it runs: the notice waits for its end.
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

  /** Runs once the rest of the game has loaded, for which the session may be waiting at the login. */
  Start(): void {
    registry.GameNet.GetInstance().InitProtocal(protocals)
    registry.LoginPublicNoticeCtrl.GetInstance()
    registry.ShopCtrl.GetInstance()
  }

  /** Some features are made by their first message, and would miss what comes before it. */
  CreateAll(): void {
    for (const each of RESET) each.GetInstance()
  }

  /** Both times in seconds. */
  Update(elapse_time: number, real_time: number): void {
    if (Global.IsOffline) return
    for (const each of TICKED) each.GetInstance().Update(elapse_time, real_time)
  }

  /** Back to the state before the login: the role's login again, or the login screen. */
  ResetData(back_to_login: boolean): void {
    Global.IsRoleLoginComplete = false
    Popups.Clear()
    for (const each of RESET) each.GetInstance().ResetData(back_to_login)
  }

  OnMainUIOpened(): void {
    registry.SelectServerCtrl.GetInstance().EditServerInfo()
    for (const each of ON_MAIN_UI) each.GetInstance().OnMainUIOpened()
  }
}
