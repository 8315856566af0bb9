import { SettingCrtl } from './account/SettingCrtl'
import { CookieWrapper } from './core/CookieWrapper'
import { EventSystem } from './core/EventSystem'
import { JsonConfigManager } from './core/JsonConfigManager'
import { ObjectPoolManager } from './core/ObjectPool'
import { SleepMgr } from './core/SleepMgr'
import { SoundManager } from './core/SoundManager'
import { TimeUtil } from './core/TimeUtil'
import { WebLogCtrl } from './core/WebLogCtrl'
import { AgreementCtrl } from './login/AgreementCtrl'
import { GameLoop } from './login/GameLoop'
import { GLSLoginMsgSender } from './login/GLSLoginMsgSender'
import { LoadingCtrl } from './login/LoadingCtrl'
import { LoginHelper } from './login/LoginHelper'
import { LoginPublicNoticeCtrl } from './login/LoginPublicNoticeCtrl'
import { OfflineCtrl } from './login/OfflineCtrl'
import { ProtocalLogin } from './login/ProtocalLogin'
import { ProtocalLoginPublicNotice } from './login/ProtocalLoginPublicNotice'
import { ProtocalScene } from './login/ProtocalScene'
import { RoleOperCtrl } from './login/RoleOperCtrl'
import { SelectServerCtrl } from './login/SelectServerCtrl'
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
import { GameUIManager } from './ui/GameUIManager'
import { MessageBox } from './ui/MessageBox'
import { UICreater } from './ui/UICreater'
import { UIResourceManager } from './ui/UIResourceManager'
import { ProtocalSystem } from './ui/widgets/messages/ProtocalSystem'
import { SysInfoCtrl } from './ui/widgets/messages/SysInfoCtrl'
import { BattleResMgr } from './ui/widgets/models/BattleResMgr'
import { EffectMgr } from './ui/widgets/models/EffectMgr'
import { ModelResMgr } from './ui/widgets/models/ModelResMgr'

/** What code anywhere reaches through `PublicClass`. A feature joins the game with its line here. */
export const registry = {
  AgreementCtrl,
  BagCtrl,
  CommonAttrUtil,
  CookieWrapper,
  EffectMgr,
  GameLoop,
  GameNet,
  GameUIManager,
  GLSLoginMsgSender,
  LoadingCtrl,
  LoginHelper,
  LoginPublicNoticeCtrl,
  MainRoleInfo,
  MessageBox,
  ModelResMgr,
  MoneyCtrl,
  NoticePushCtrl,
  OfflineCtrl,
  PhpNet,
  PlatformAdapter,
  ProtocalItem,
  ProtocalRoleOperate,
  RoleOperCtrl,
  SelectServerCtrl,
  SettingCrtl,
  SoundManager,
  SysInfoCtrl,
  TimeUtil,
  UICreater,
  UIResourceManager,
  UserInfo,
  WebLogCtrl,
}

/** Further classes that the frame loop ticks and the return to login resets. */
export const managers = {
  BattleResMgr,
  EventSystem,
  JsonConfigManager,
  ObjectPoolManager,
  SleepMgr,
}

/** The features' message classes, made in this order when the game starts. */
export const protocals = [
  ProtocalLogin,
  ProtocalLoginPublicNotice,
  ProtocalScene,
  ProtocalNoticePush,
  ProtocalSystem,
  ProtocalItem,
  ProtocalRoleOperate,
]
