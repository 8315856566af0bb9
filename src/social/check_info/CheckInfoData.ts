import { JsonConfigManager } from '../../core/JsonConfigManager'
import { TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import type { CheckWord, RoleInfoFunctionType } from '../../declarations/features/inspection'
import type { RoleId } from '../../net/RoleId'
import { CheckRoleInfo, DATA_VALID_TIME, type FunctionInfo, type StoredInfo } from './records'

/** Seconds before the same is asked for again. */
const CHECK_ROLE_INFO_INTERVAL = 3

const table = () => JsonConfigManager.GetInstance().GetJson('config_check_info')
const IsRecent = (time: number | undefined) =>
  time !== undefined && TimeUtil.ServerTime() < time + CHECK_ROLE_INFO_INTERVAL

/** What is known of other roles, and whose answer the player waits for. */
export class CheckInfoData {
  private readonly check_role_info_map = new Map<string, CheckRoleInfo>()
  private check_role_id: RoleId | undefined
  private check_role_time: number | undefined
  /** Whichever role it was asked of. */
  private readonly check_function_time = new Map<RoleInfoFunctionType, number>()

  ResetData(): void {
    this.ResetCheckInfo()
    this.check_role_info_map.clear()
  }

  /** Answers that come from now on open nothing, and no request is held back. */
  ResetCheckInfo(): void {
    this.check_role_id = this.check_role_time = undefined
    this.check_function_time.clear()
  }

  /** Tells whether the role's card may be asked for now. */
  SetCheckRoleId(role_id: RoleId): boolean {
    if (role_id.Equal(this.check_role_id) && IsRecent(this.check_role_time)) return false
    this.check_role_id = role_id.Clone()
    this.check_role_time = TimeUtil.ServerTime()
    return true
  }

  /** Tells whether the feature may be asked for now. */
  SetCheckRoleFunction(role_id: RoleId, function_type: RoleInfoFunctionType): boolean {
    if (IsRecent(this.check_function_time.get(function_type))) return false
    this.check_role_id = role_id.Clone()
    this.check_function_time.set(function_type, TimeUtil.ServerTime())
    return true
  }

  GetCheckRoleId(): RoleId | undefined {
    return this.check_role_id
  }

  SetCheckRoleInfo(role_info: CheckRoleInfo): void {
    this.check_role_info_map.set(role_info.role_id.GetKey(), role_info)
  }

  GetCheckRoleInfo(role_id: RoleId): CheckRoleInfo | undefined {
    return this.check_role_info_map.get(role_id.GetKey())
  }

  SetRoleFunctionInfo(role_id: RoleId, function_type: RoleInfoFunctionType, function_info: FunctionInfo): void {
    const card = this.GetCheckRoleInfo(role_id) ?? new CheckRoleInfo()
    card.function_info_map.set(function_type, {
      ...function_info,
      save_end_time: TimeUtil.ServerTime() + DATA_VALID_TIME,
    })
    this.check_role_info_map.set(role_id.GetKey(), card)
  }

  GetRoleFunctionInfo(role_id: RoleId, function_type: RoleInfoFunctionType): StoredInfo | undefined {
    return this.GetCheckRoleInfo(role_id)?.function_info_map.get(function_type)
  }

  GetWords(key: CheckWord, ...args: unknown[]): string {
    return Lan(table()?.words[key] ?? '', ...args)
  }

  GetFunctionName(function_type: RoleInfoFunctionType): string {
    return table()?.function_name[function_type] ?? ''
  }

  GetEquipPosName(pos_type: number): string {
    return table()?.equip_pos_name[pos_type] ?? ''
  }
}
