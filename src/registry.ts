import { TestTool } from './account/dev_tool/TestTool'
import { InviteFriendCtrl } from './account/invite/InviteFriendCtrl'
import { ProtocalInviteFriend } from './account/invite/ProtocalInviteFriend'
import { SettingCrtl } from './account/settings/SettingCrtl'
import { SettingData } from './account/settings/SettingData'
import { ProtocalQuestionActivity } from './activities/cross_server/quiz/ProtocalQuestionActivity'
import { QuestionActivityCtrl } from './activities/cross_server/quiz/QuestionActivityCtrl'
import { ProtocalRaceActvity } from './activities/cross_server/race/ProtocalRaceActvity'
import { RaceActvityCtrl } from './activities/cross_server/race/RaceActvityCtrl'
import { ProtocalTrade } from './activities/cross_server/trade/ProtocalTrade'
import { TradeCtrl } from './activities/cross_server/trade/TradeCtrl'
import { DailyActivityCtrl } from './activities/scheduled/DailyActivityCtrl'
import { ProtocalDailyActivity } from './activities/scheduled/ProtocalDailyActivity'
import { KaifuActivityCtrl } from './activities/server_opening/KaifuActivityCtrl'
import { ProtocalKaifuActivity } from './activities/server_opening/ProtocalKaifuActivity'
import { KaifuRankCtrl } from './activities/server_opening/rank_race/KaifuRankCtrl'
import { ProtocalKaifuRank } from './activities/server_opening/rank_race/ProtocalKaifuRank'
import { ActivityThemeCtrl } from './activities/theme/ActivityThemeCtrl'
import { ProtocalDailyTheme } from './activities/theme/ProtocalDailyTheme'
import { ProtocalWarOrder } from './activities/war_order/ProtocalWarOrder'
import { WarOrderCtrl } from './activities/war_order/WarOrderCtrl'
import { ProtocalWeekendActivity } from './activities/weekend/ProtocalWeekendActivity'
import { WeekendActivityCtrl } from './activities/weekend/WeekendActivityCtrl'
import { ActivityWeekCtrl } from './activities/weekly/ActivityWeekCtrl'
import { ProtocalActivityWeek, ProtocalWeeklyLiveness } from './activities/weekly/protocals'
import { WeeklyLivenessCtrl } from './activities/weekly/WeeklyLivenessCtrl'
import { DailyWelfareCrtl } from './activities/welfare/DailyWelfareCrtl'
import { GiftPackageCtrl } from './activities/welfare/gifts/GiftPackageCtrl'
import { ProtocalGiftPackage } from './activities/welfare/gifts/ProtocalGiftPackage'
import { ProtocalWelfare } from './activities/welfare/ProtocalWelfare'
import { WelfareCtrl } from './activities/welfare/WelfareCtrl'
import { BattleCtrl } from './battle/BattleCtrl'
import { ProtocalBattle } from './battle/ProtocalBattle'
import { ProtocalFb } from './battle/ProtocalFb'
import { Box } from './box/Box'
import { BoxDrop } from './box/BoxDrop'
import { MiniEquipmentCtrl } from './box/MiniEquipmentCtrl'
import { ProtocalEquipment } from './box/ProtocalEquipment'
import { CookieWrapper } from './core/CookieWrapper'
import { EventSystem } from './core/EventSystem'
import { JsonConfigManager } from './core/JsonConfigManager'
import { WebLogCtrl } from './core/logs/WebLogCtrl'
import { ObjectPoolManager } from './core/ObjectPool'
import { SleepMgr } from './core/SleepMgr'
import { SoundManager } from './core/SoundManager'
import { TimeUtil } from './core/TimeUtil'
import { FightPetCtrl } from './features/fight_pet/FightPetCtrl'
import { ProtocalFightPet } from './features/fight_pet/ProtocalFightPet'
import { GemstoneCtrl } from './features/gemstone/GemstoneCtrl'
import { ProtocalGemstone } from './features/gemstone/ProtocalGemstone'
import { PetCtrl } from './features/hunting/PetCtrl'
import { ProtocalHunting } from './features/hunting/ProtocalHunting'
import { ManorCtrl } from './features/manor/ManorCtrl'
import { ProtocalManor } from './features/manor/ProtocalManor'
import { MountCtrl } from './features/mount/MountCtrl'
import { ProtocalMount } from './features/mount/ProtocalMount'
import { ProtocalStarStone } from './features/star_stone/ProtocalStarStone'
import { StarStoneCtrl } from './features/star_stone/StarStoneCtrl'
import { ProtocalRoleTitle } from './features/title/ProtocalRoleTitle'
import { RoleTitleCtrl } from './features/title/RoleTitleCtrl'
import { ProtocalTotems } from './features/totems/ProtocalTotems'
import { TotemsCtrl } from './features/totems/TotemsCtrl'
import { ProtocalTreasure } from './features/totems/treasure/ProtocalTreasure'
import { TreasureCtrl } from './features/totems/treasure/TreasureCtrl'
import { ProtocalWing } from './features/wing/ProtocalWing'
import { Wing } from './features/wing/Wing'
import { LoadingCtrl } from './login/loading/LoadingCtrl'
import { AgreementCtrl } from './login/notices/AgreementCtrl'
import { LoginPublicNoticeCtrl } from './login/notices/LoginPublicNoticeCtrl'
import { ProtocalLoginPublicNotice } from './login/notices/ProtocalLoginPublicNotice'
import { RoleOperCtrl } from './login/RoleOperCtrl'
import { SelectServerCtrl } from './login/servers/SelectServerCtrl'
import { GameLoop } from './login/session/GameLoop'
import { GLSLoginMsgSender } from './login/session/GLSLoginMsgSender'
import { LoginHelper } from './login/session/LoginHelper'
import { OfflineCtrl } from './login/session/OfflineCtrl'
import { ProtocalLogin } from './login/session/ProtocalLogin'
import { ProtocalScene } from './login/session/ProtocalScene'
import { NewFunctionNoticeCtrl } from './main/gate/NewFunctionNoticeCtrl'
import { BeStrongerLink } from './main/icons/BeStrongerLink'
import { IconManagerCtrl } from './main/icons/IconManagerCtrl'
import { IconManagerData } from './main/icons/IconManagerData'
import { IconOpenFunc } from './main/icons/IconOpenFunc'
import { MainNavigate } from './main/MainNavigate'
import { FunctionRemindCtrl } from './main/remind/FunctionRemindCtrl'
import { ProtocalRecord } from './main/task/ProtocalRecord'
import { ProtocalTask } from './main/task/ProtocalTask'
import { RecordDataCtrl } from './main/task/RecordDataCtrl'
import { TaskCtrl } from './main/task/TaskCtrl'
import { ChanceCtrl } from './modes/adventure/ChanceCtrl'
import { ArenaCtrl } from './modes/arena/ArenaCtrl'
import { ProtocalArena } from './modes/arena/ProtocalArena'
import { FieldBoss } from './modes/field_boss/FieldBoss'
import { ProtocalFieldBoss } from './modes/field_boss/ProtocalFieldBoss'
import { TrialTowerCtrl } from './modes/trial_tower/TrialTowerCtrl'
import { GameNet } from './net/GameNet'
import { PhpNet } from './net/PhpNet'
import { NoticePushCtrl } from './platform/NoticePushCtrl'
import { PlatformAdapter } from './platform/PlatformAdapter'
import { ProtocalNoticePush } from './platform/ProtocalNoticePush'
import { BagCtrl } from './role/BagCtrl'
import { CommonAttrUtil } from './role/CommonAttrUtil'
import { MainRoleInfo } from './role/MainRoleInfo'
import { MoneyCtrl } from './role/MoneyCtrl'
import { ProtocalItem } from './role/ProtocalItem'
import { ProtocalRoleOperate } from './role/ProtocalRoleOperate'
import { UserInfo } from './role/UserInfo'
import { ChongZhiCtrl } from './shop/ChongZhiCtrl'
import { ProtocalShop } from './shop/ProtocalShop'
import { ShopCtrl } from './shop/ShopCtrl'
import { ArmyCtrl } from './social/army/ArmyCtrl'
import { ProtocalArmy } from './social/army/ProtocalArmy'
import { ChatCtrl } from './social/chat/ChatCtrl'
import { ChatParse } from './social/chat/ChatParse'
import { ProtocalChat } from './social/chat/ProtocalChat'
import { CheckInfoCtrl } from './social/check_info/CheckInfoCtrl'
import { ProtocalCheckInfo } from './social/check_info/ProtocalCheckInfo'
import { MailCtrl } from './social/mail/MailCtrl'
import { ProtocalMail } from './social/mail/ProtocalMail'
import { ProtocalRank } from './social/rank/ProtocalRank'
import { RankCtrl } from './social/rank/RankCtrl'
import { GameUIManager } from './ui/base/GameUIManager'
import { UICreater } from './ui/base/UICreater'
import { UIResourceManager } from './ui/resources/UIResourceManager'
import { GridCtrl } from './ui/widgets/cells/GridCtrl'
import { GridPoolManager } from './ui/widgets/cells/GridPoolManager'
import { GetNewItemCtrl } from './ui/widgets/items/GetNewItemCtrl'
import { ProtocalSystem } from './ui/widgets/messages/ProtocalSystem'
import { SysInfoCtrl } from './ui/widgets/messages/SysInfoCtrl'
import { BattleResMgr } from './ui/widgets/models/BattleResMgr'
import { EffectMgr } from './ui/widgets/models/EffectMgr'
import { ModelResMgr } from './ui/widgets/models/ModelResMgr'
import { MessageBox } from './ui/windows/MessageBox'

/**
 * What code anywhere reaches through `PublicClass`. A feature joins the game with its line here. `LogicManager` lists
 * those whose `Update`, `ResetData` or `OnMainUIOpened` it calls.
 */
export const registry = {
  ActivityThemeCtrl,
  AgreementCtrl,
  ArenaCtrl,
  ArmyCtrl,
  BagCtrl,
  Box,
  BoxDrop,
  BattleCtrl,
  BeStrongerLink,
  ChanceCtrl,
  ChongZhiCtrl,
  ChatCtrl,
  ChatParse,
  CheckInfoCtrl,
  CommonAttrUtil,
  CookieWrapper,
  DailyActivityCtrl,
  DailyWelfareCrtl,
  EffectMgr,
  FieldBoss,
  FightPetCtrl,
  FunctionRemindCtrl,
  GameLoop,
  GameNet,
  GameUIManager,
  GemstoneCtrl,
  GetNewItemCtrl,
  GiftPackageCtrl,
  GLSLoginMsgSender,
  GridCtrl,
  GridPoolManager,
  IconManagerCtrl,
  IconManagerData,
  IconOpenFunc,
  InviteFriendCtrl,
  KaifuActivityCtrl,
  KaifuRankCtrl,
  LoadingCtrl,
  LoginHelper,
  LoginPublicNoticeCtrl,
  MailCtrl,
  MainNavigate,
  MainRoleInfo,
  MessageBox,
  MiniEquipmentCtrl,
  ModelResMgr,
  MoneyCtrl,
  ManorCtrl,
  MountCtrl,
  StarStoneCtrl,
  NewFunctionNoticeCtrl,
  NoticePushCtrl,
  OfflineCtrl,
  PetCtrl,
  PhpNet,
  PlatformAdapter,
  ProtocalChat,
  ProtocalItem,
  ProtocalRoleOperate,
  ProtocalTask,
  ProtocalWelfare,
  QuestionActivityCtrl,
  RaceActvityCtrl,
  RankCtrl,
  RecordDataCtrl,
  RoleOperCtrl,
  RoleTitleCtrl,
  SelectServerCtrl,
  SettingCrtl,
  SettingData,
  ShopCtrl,
  SoundManager,
  SysInfoCtrl,
  TaskCtrl,
  TestTool,
  TimeUtil,
  TotemsCtrl,
  TradeCtrl,
  TreasureCtrl,
  TrialTowerCtrl,
  UICreater,
  UIResourceManager,
  UserInfo,
  WebLogCtrl,
  WarOrderCtrl,
  ActivityWeekCtrl,
  WeeklyLivenessCtrl,
  WeekendActivityCtrl,
  WelfareCtrl,
  Wing,
}

/** Further classes that the frame loop ticks and the return to login resets. */
export const managers = {
  BattleResMgr,
  EventSystem,
  JsonConfigManager,
  ObjectPoolManager,
  SleepMgr,
}

/** The features' message classes, made in this order when the game starts. Without its line here, one hears nothing. */
export const protocals = [
  ProtocalLogin,
  ProtocalLoginPublicNotice,
  ProtocalScene,
  ProtocalNoticePush,
  ProtocalInviteFriend,
  ProtocalSystem,
  ProtocalItem,
  ProtocalShop,
  ProtocalRoleOperate,
  ProtocalWarOrder,
  ProtocalActivityWeek,
  ProtocalWeeklyLiveness,
  ProtocalWelfare,
  ProtocalGiftPackage,
  ProtocalKaifuActivity,
  ProtocalKaifuRank,
  ProtocalWeekendActivity,
  ProtocalDailyActivity,
  ProtocalDailyTheme,
  ProtocalBattle,
  ProtocalFb,
  ProtocalFieldBoss,
  ProtocalArena,
  ProtocalArmy,
  ProtocalFightPet,
  ProtocalEquipment,
  ProtocalGemstone,
  ProtocalChat,
  ProtocalCheckInfo,
  ProtocalMail,
  ProtocalManor,
  ProtocalMount,
  ProtocalHunting,
  ProtocalStarStone,
  ProtocalQuestionActivity,
  ProtocalRaceActvity,
  ProtocalRank,
  ProtocalRecord,
  ProtocalRoleTitle,
  ProtocalTask,
  ProtocalWing,
  ProtocalTotems,
  ProtocalTreasure,
  ProtocalTrade,
]
