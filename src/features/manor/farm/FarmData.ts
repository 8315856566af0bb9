import type { FarmUnlockStatus } from '../../../declarations/manor'
import type { RewardStatus } from '../../../declarations/welfare'
import { type ManorFarmPartsPosInfo, SCManorFarmInfo } from './records'

/** An index outside its list is ignored, so that no list gets holes. */
export function Replace<T>(list: T[] | undefined, index: number, value: T): void {
  if (list && index in list) list[index] = value
}

/** The farm's share of `ManorData`. */
export class FarmData {
  private manor_farm_info = new SCManorFarmInfo()

  ResetData(): void {
    this.manor_farm_info = new SCManorFarmInfo()
  }

  GetManorFarmInfo(): SCManorFarmInfo {
    return this.manor_farm_info
  }

  SCManorFarmInfo(manor_farm_info: SCManorFarmInfo): void {
    this.manor_farm_info = manor_farm_info
  }

  SCManorFarmPartsInfoChange(parts_index: number, parts_pos_info: ManorFarmPartsPosInfo): void {
    Replace(this.manor_farm_info.parts_info_list, parts_index, parts_pos_info)
  }

  FarmLandStatusChange(land_index: number, status: FarmUnlockStatus): void {
    Replace(this.manor_farm_info.land_status, land_index, status)
  }

  FarmLandAllUnlockRewardStatusChange(land_index: number, status: RewardStatus): void {
    Replace(this.manor_farm_info.land_all_unlock_reward_status, land_index, status)
  }

  FarmPartsFacadeStatusChange(part_index: number, facade_index: number, status: FarmUnlockStatus): void {
    Replace(this.manor_farm_info.parts_facade_status[part_index], facade_index, status)
  }

  FarmFashionValueChange(value: number): void {
    this.manor_farm_info.fashion_value = value
  }
}
