import { JsonConfigManager } from '../core/JsonConfigManager'
import { MINI_EQUIP_TYPE } from '../declarations/equipment'
import { PublicClass } from '../declarations/PublicClass'
import { clock } from '../engine'
import type { Protocal } from '../net/Protocal'
import { RoleId } from '../net/RoleId'
import { hostPage } from '../platform/host_page'
import { ObjInfo } from '../ui/widgets/models/ObjInfo'
import type { AttributePercent, AttributeSecond } from './AttributeSecond'
import { MainRoleAdvInfo } from './MainRoleAdvInfo'

/** Changes of attributes are summed this long before they are shown. */
const NOTICE_DELAY = 500
const DEFAULT_HEAD = 1
const HOST_HEAD = 2

/** The player's own role. */
export class MainRoleInfo {
  private static _Instance: MainRoleInfo | null = null

  private adv_info = new MainRoleAdvInfo()
  private role_id = new RoleId()
  /** The name that the role logs in with; players see another. */
  private role_name = ''
  private is_get_mainrole_info = false
  private readonly hold_last_value = new Map<number, number>()
  private is_start_wait_fly_words = false

  static GetInstance(): MainRoleInfo {
    MainRoleInfo._Instance ??= new MainRoleInfo()
    return MainRoleInfo._Instance
  }

  /** What players are called who never chose a name. */
  static GetDefaultRoleNickName(): string {
    return JsonConfigManager.GetInstance().GetJson('config_rolecreate')?.default_name ?? ''
  }

  /** A reconnect keeps the role; changes count again from its next full record. */
  ResetData(back_to_login: boolean): void {
    this.is_get_mainrole_info = false
    if (!back_to_login) return
    this.hold_last_value.clear()
    this.role_name = ''
    this.adv_info = new MainRoleAdvInfo()
    this.role_id = new RoleId()
  }

  AdvInfoReadFromProtocal(protocal: Protocal): void {
    this.adv_info.ReadFromProtocal(protocal)
    this.is_get_mainrole_info = true
  }

  GetInfoFlag(): boolean {
    return this.is_get_mainrole_info
  }

  GetMainRoleInfo(): MainRoleAdvInfo {
    return this.adv_info
  }

  SetMainRoleId(role_id: RoleId): void {
    this.role_id = role_id
  }

  GetMainRoleId(): RoleId {
    return this.role_id
  }

  GetOriginalRoleId(): RoleId {
    return this.adv_info.original_user_id
  }

  SetMainRoleName(name: string): void {
    this.role_name = name
  }

  GetMainRoleName(): string {
    return this.role_name
  }

  SetMainRoleNickName(name: string): void {
    this.adv_info.role_name = name
    this.adv_info.has_reset_name = true
  }

  /** The name that players see. */
  GetMainRoleNickName(): string {
    return this.adv_info.has_reset_name ? this.adv_info.role_name : MainRoleInfo.GetDefaultRoleNickName()
  }

  IsHasResetName(): boolean {
    return this.adv_info.has_reset_name
  }

  GetLevel(): number {
    return this.adv_info.level
  }

  GetMainRoleLevel(): number {
    return this.adv_info.level
  }

  SetMainRoleLevel(level: number): void {
    this.adv_info.level = level
  }

  SetMainRoleExp(exp: number): void {
    this.adv_info.exp = exp
  }

  GetMainRoleExp(): number {
    return this.adv_info.exp
  }

  SetMainRoleMaxExp(max_exp: number): void {
    this.adv_info.max_exp = max_exp
  }

  GetMainRoleMaxExp(): number {
    return this.adv_info.max_exp
  }

  GetMainRoleProfessional(): number {
    return this.adv_info.professional
  }

  GetMainRoleAvatar(): number {
    return hostPage.LoginInfo?.avatarUrl ? HOST_HEAD : this.adv_info.avatar || DEFAULT_HEAD
  }

  GetMainRoleAttrSecBase(): AttributeSecond {
    return this.adv_info.attr_sec_base
  }

  GetMainRoleAttrPerCur(): AttributePercent {
    return this.adv_info.attr_per_cur
  }

  GetMainRoleRob(): number {
    return this.adv_info.attr_sec_cur.rob
  }

  SetFightingCapacity(fighting_capacity: number): void {
    this.adv_info.fighting_capacity = fighting_capacity
  }

  GetFightingCapacity(): number {
    return this.adv_info.fighting_capacity
  }

  GetArmyName(): string {
    return this.adv_info.army_name
  }

  GetRoleCreateTime(): number {
    return this.adv_info.role_create_time
  }

  /** How the role looks now. */
  GetMainRoleObjInfo(): ObjInfo {
    const worn = (position: MINI_EQUIP_TYPE) =>
      PublicClass.MiniEquipmentCtrl.GetInstance().GetData().GetSelectAppearance(position) ?? 0
    const mounts = PublicClass.MountCtrl.GetInstance()
    const info = new ObjInfo()
    info.helmet_avatar_id = worn(MINI_EQUIP_TYPE.ME_TYPE_HELMET)
    info.armor_avatar_id = worn(MINI_EQUIP_TYPE.ME_TYPE_ARMOR)
    info.weapon_avatar_id = worn(MINI_EQUIP_TYPE.ME_TYPE_WEAPON)
    info.shield_avatar_id = worn(MINI_EQUIP_TYPE.ME_TYPE_SHIELD)
    info.mount_res_id = mounts.GetRideMountResID() || info.mount_res_id
    info.mount_avatar_id = mounts.GetRideMountAvatar()
    info.wing_avatar_id = PublicClass.Wing.GetInstance().GetWing().GetAvatar()
    info.totem_id = PublicClass.TotemsCtrl.GetInstance().GetPutOnTotemsColor()
    info.professional = this.adv_info.professional
    return info
  }

  /** One change by its attribute's id, to be shown with the others of the moment. */
  PushAttrNoticeMsg(attr_index: number | null | undefined, dif_value: number | null | undefined): void {
    if (attr_index == null || dif_value == null) return
    this.hold_last_value.set(attr_index, (this.hold_last_value.get(attr_index) ?? 0) + dif_value)
    if (this.is_start_wait_fly_words) return
    this.is_start_wait_fly_words = true
    clock.once(NOTICE_DELAY, this, this.ShowAttrNoticeMsg)
  }

  private ShowAttrNoticeMsg(): void {
    const changes = [...this.hold_last_value]
    this.hold_last_value.clear()
    this.is_start_wait_fly_words = false
    for (const [attr_index, value] of changes) {
      if (value !== 0) PublicClass.SysInfoCtrl.GetInstance().AppendAttrNoticeMsg(attr_index, value)
    }
  }
}
