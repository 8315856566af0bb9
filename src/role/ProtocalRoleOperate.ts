import { EventSystem } from '../core/EventSystem'
import { LogUtil } from '../core/logs/LogUtil'
import { WebLogCtrl } from '../core/logs/WebLogCtrl'
import { ATTRIBUTE_FIELDS, CAPACITY_ATTR_INDEX, CharIntAttrsIndex } from '../declarations/attributes'
import { BaseEventType } from '../declarations/events'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import type { Protocal } from '../net/Protocal'
import { ProtocalBase } from '../net/ProtocalBase'
import { MERVOReportType, MervoComsdkCtrl } from '../platform/MervoComsdkCtrl'
import { PlatformAdapter } from '../platform/PlatformAdapter'
import { PlatformSDK } from '../platform/platform_sdk'
import { LevelUpEffect } from '../ui/widgets/LevelUpEffect'
import { MainRoleInfo } from './MainRoleInfo'

/** Levels that analytics hear of. */
const MILESTONE = 5
const ENTERED = 1
const ROSE = 4

const role = () => MainRoleInfo.GetInstance()
const main_screen = () => PublicClass.MainNavigate.GetInstance()

/** The player's role between the game and its server. */
export class ProtocalRoleOperate extends ProtocalBase {
  private static _Instance: ProtocalRoleOperate | null = null

  static GetInstance(): ProtocalRoleOperate {
    ProtocalRoleOperate._Instance ??= new ProtocalRoleOperate()
    return ProtocalRoleOperate._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1400, this.RoleBaseInfoResp)
    this.RegisterProtocal(1402, this.RoleBaseInfoChgResp)
    this.RegisterProtocal(1405, this.SCChaExpChange)
    this.RegisterProtocal(1406, this.SCChaLevelUpgrade)
    this.RegisterProtocal(1412, this.SCRoleSetAvatar)
    this.RegisterProtocal(1413, this.SCRoleResetName)
    this.RegisterProtocal(1442, this.SCRoleFightingCapacity)
    this.AnswerTo(1468, 1412)
  }

  /** The server's answer changes the head, not this. */
  CSRoleChangeAvatar(new_avatar: number): void {
    this.Send(1468, 'i', new_avatar)
  }

  CSRoleChangeName(name: string): void {
    this.Send(1469, 's64', name)
  }

  private RoleBaseInfoResp(protocal: Protocal): void {
    LogUtil.Info('ProtocalRoleOperate', 'RoleBaseInfoResp')
    role().AdvInfoReadFromProtocal(protocal)
    if (!Global.GlobalCreateMainRoleFlag) {
      const id = String(role().GetMainRoleId().role_id)
      const level = String(role().GetLevel())
      PlatformSDK.Statistics('enter_server', id, role().GetMainRoleNickName(), '', '', '', level, '')
    }
    PlatformAdapter.WXStatistics(ENTERED)
    this.ReportRole(MERVOReportType.MERVORT_ROLE_LOGIN)
    main_screen().OnBaseInfoBack()
    EventSystem.GetInstance().Fire(BaseEventType.MAINROLE_BASE_INFO)
  }

  private RoleBaseInfoChgResp(protocal: Protocal): void {
    const [, slot, value] = protocal.ReadFMT('HHi')
    if (slot >= CharIntAttrsIndex.ATTR_COUNT || !role().GetInfoFlag()) return
    const info = role().GetMainRoleInfo()
    if (slot === CharIntAttrsIndex.ATTR_LEVEL) {
      info.level = value
      main_screen().UpdateUserLevel()
      return
    }
    // Each attribute has two slots: first its current value, then its base value.
    const attr_index = (slot - 1) >> 1
    const is_current = slot % 2 === 1
    const record = is_current ? info.attr_sec_cur : info.attr_sec_base
    const field = ATTRIBUTE_FIELDS[attr_index]!
    const change = value - record[field]
    record[field] = value
    main_screen().UpdateRoleAttrByIndex(attr_index)
    if (is_current && change !== 0) role().PushAttrNoticeMsg(attr_index, change)
  }

  private SCChaExpChange(protocal: Protocal): void {
    role().SetMainRoleExp(protocal.ReadFMT('lls32')[0])
    main_screen().UpdateUserExp()
  }

  private SCChaLevelUpgrade(protocal: Protocal): void {
    const [level, exp, max_exp] = protocal.ReadFMT('ill')
    const old_level = role().GetMainRoleLevel()
    role().SetMainRoleLevel(level)
    role().SetMainRoleExp(exp)
    role().SetMainRoleMaxExp(max_exp)
    EventSystem.GetInstance().FireNextFrame(BaseEventType.MAINROLE_LEVEL_UP, level, old_level)
    if (level > old_level) LevelUpEffect.Show(level, old_level)
    if (level % MILESTONE === 0) WebLogCtrl.GetInstance().SdkCustomEvent('role_level')
    PlatformAdapter.WXStatistics(ROSE, level)
    this.ReportRole(MERVOReportType.MERVORT_ROLE_LEVELUP)
  }

  private SCRoleSetAvatar(protocal: Protocal): void {
    ;[role().GetMainRoleInfo().avatar] = protocal.ReadFMT('hh')
    main_screen().UpdateUserHead()
    PublicClass.SettingCrtl.GetInstance().UpdateAvatar()
    PublicClass.SelectServerCtrl.GetInstance().EditServerInfo()
  }

  private SCRoleResetName(protocal: Protocal): void {
    role().SetMainRoleNickName(protocal.ReadFMT('s64')[0])
    main_screen().UpdateUserName()
    PublicClass.SettingCrtl.GetInstance().UpdateRoleName()
  }

  private SCRoleFightingCapacity(protocal: Protocal): void {
    const [capacity] = protocal.ReadFMT('I')
    const change = capacity - role().GetFightingCapacity()
    role().SetFightingCapacity(capacity)
    main_screen().UpdateFightingCapacity()
    if (change !== 0) role().PushAttrNoticeMsg(CAPACITY_ATTR_INDEX, change)
  }

  private ReportRole(type: MERVOReportType): void {
    PlatformAdapter.QQStatistics(0)
    MervoComsdkCtrl.DoMERVOReportGameInfo(type)
  }
}
