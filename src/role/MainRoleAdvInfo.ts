import { LogUtil } from '../core/logs/LogUtil'
import { Global } from '../declarations/Global'
import type { Protocal } from '../net/Protocal'
import { RoleId } from '../net/RoleId'
import { hostPage } from '../platform/host_page'
import { AttributePercent, AttributeSecond } from './AttributeSecond'

/** All that the server tells of the player's own role. */
export class MainRoleAdvInfo {
  attr_sec_base = new AttributeSecond()
  attr_sec_cur = new AttributeSecond()
  attr_per_base = new AttributePercent()
  attr_per_cur = new AttributePercent()
  /** In server seconds. */
  role_create_time = 0
  /** Who the role was before its server was merged; the player's shown number comes from it. */
  original_user_id = new RoleId()
  exp = 0
  max_exp = 0
  level = 0
  vip_type = 0
  professional = 0
  /** 1: default head, 2: the host's picture, from 10 on: uploaded pictures. */
  avatar = 0
  /** The player chose the name. */
  has_reset_name = false
  fighting_capacity = 0
  role_name = ''
  army_id = 0
  army_post = 0
  army_name = ''

  ReadFromProtocal(protocal: Protocal): void {
    this.attr_sec_base.ReadFromProtocal(protocal)
    this.attr_sec_cur.ReadFromProtocal(protocal)
    this.attr_per_base.ReadFromProtocal(protocal)
    this.attr_per_cur.ReadFromProtocal(protocal)
    ;[this.role_create_time] = protocal.ReadFMT('I')
    this.original_user_id.ReadFromProtocal(protocal)
    hostPage.OriginalRoleId = `${this.original_user_id.server_id}_${this.original_user_id.role_id}`
    let has_reset_name: number
    ;[
      this.exp,
      this.max_exp,
      this.level,
      this.vip_type,
      this.professional,
      this.avatar,
      has_reset_name,
      this.fighting_capacity,
    ] = protocal.ReadFMT('lliccccl')
    this.has_reset_name = has_reset_name !== 0
    ;[this.role_name, this.army_id, this.army_post, this.army_name] = protocal.ReadFMT('s64iis64')
    const [version] = protocal.ReadFMT('i')
    if (version !== Global.Protcal_Version_Check_Key)
      LogUtil.Error('MainRoleAdvInfo服务器与客户端协议不一致，请使用最新编译的私服! 策划可通知程序编译私服')
  }
}
