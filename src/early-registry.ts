import { SettingData } from './account/settings/SettingData'
import { CookieWrapper } from './core/CookieWrapper'
import { EventSystem } from './core/EventSystem'
import { WebLogCtrl } from './core/logs/WebLogCtrl'
import { ObjectPoolManager } from './core/ObjectPool'
import { SoundManager } from './core/SoundManager'
import { TimeUtil } from './core/TimeUtil'
import { LoadingCtrl } from './login/loading/LoadingCtrl'
import { AgreementCtrl } from './login/notices/AgreementCtrl'
import { LoginPublicNoticeCtrl } from './login/notices/LoginPublicNoticeCtrl'
import { RoleOperCtrl } from './login/RoleOperCtrl'
import { SelectServerCtrl } from './login/servers/SelectServerCtrl'
import { GameLoop } from './login/session/GameLoop'
import { LoginHelper } from './login/session/LoginHelper'
import { OfflineCtrl } from './login/session/OfflineCtrl'
import { GameNet } from './net/GameNet'
import { PhpNet } from './net/PhpNet'
import { NoticePushCtrl } from './platform/NoticePushCtrl'
import { PlatformAdapter } from './platform/PlatformAdapter'
import { MainRoleInfo } from './role/MainRoleInfo'
import { UserInfo } from './role/UserInfo'
import { GameUIManager } from './ui/base/GameUIManager'
import { UICreater } from './ui/base/UICreater'
import { UIResourceManager } from './ui/resources/UIResourceManager'
import { SysInfoCtrl } from './ui/widgets/messages/SysInfoCtrl'
import { ModelResMgr } from './ui/widgets/models/ModelResMgr'
import { MessageBox } from './ui/windows/MessageBox'

/**
 * The part of the registry that the start-up, the login screen, their reports and the host's calls reach. It comes with
 * the page; all other code is fetched while the player logs in. Features don't belong here.
 */
export const early_registry = {
  AgreementCtrl,
  CookieWrapper,
  GameLoop,
  GameNet,
  GameUIManager,
  LoadingCtrl,
  LoginHelper,
  LoginPublicNoticeCtrl,
  MainRoleInfo,
  MessageBox,
  ModelResMgr,
  NoticePushCtrl,
  OfflineCtrl,
  PhpNet,
  PlatformAdapter,
  RoleOperCtrl,
  SelectServerCtrl,
  SettingData,
  SoundManager,
  SysInfoCtrl,
  TimeUtil,
  UICreater,
  UserInfo,
  WebLogCtrl,
}

/** Ticked from the first frame on. */
export const early_ticked = [
  GameUIManager,
  CookieWrapper,
  GameLoop,
  EventSystem,
  UICreater,
  ObjectPoolManager,
  SoundManager,
  UIResourceManager,
] as const
