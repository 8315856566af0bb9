import { CookieWrapper } from './core/CookieWrapper'
import { WebLogCtrl } from './core/logs/WebLogCtrl'
import { SoundManager } from './core/SoundManager'
import { TimeUtil } from './core/TimeUtil'
import { LoadingCtrl } from './login/loading/LoadingCtrl'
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
import { SysInfoCtrl } from './ui/widgets/messages/SysInfoCtrl'
import { ModelResMgr } from './ui/widgets/models/ModelResMgr'
import { MessageBox } from './ui/windows/MessageBox'

/**
 * The part of the registry that the start-up, its reports and the host's calls reach. It comes with the page; all other
 * code is fetched behind the loading screen. Features don't belong here.
 */
export const early_registry = {
  CookieWrapper,
  GameLoop,
  GameNet,
  GameUIManager,
  LoadingCtrl,
  LoginHelper,
  MainRoleInfo,
  MessageBox,
  ModelResMgr,
  NoticePushCtrl,
  OfflineCtrl,
  PhpNet,
  PlatformAdapter,
  RoleOperCtrl,
  SelectServerCtrl,
  SoundManager,
  SysInfoCtrl,
  TimeUtil,
  UICreater,
  UserInfo,
  WebLogCtrl,
}
