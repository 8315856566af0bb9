import type { FarmUnlockStatus } from '../../../declarations/features/manor'
import type { RewardStatus } from '../../../declarations/features/welfare'
import type { Protocal } from '../../../net/Protocal'
import { ReadInt, Times } from '../../../net/ReadList'
import { StructSize } from '../../../net/StructSize'

const { MAX_MANOR_FARM_LAND_NUM, MAX_MANOR_FARM_PARTS_NUM, MAX_MANOR_FARM_PARTS_FACADE_NUM } = StructSize

/** Where a part stands. Land and cell -1: where the table puts it. */
export class ManorFarmPartsPosInfo {
  land_index = -1
  /** 1 swaps width and height. */
  dir = 0
  grid_index = -1
  facade_index = 0

  ReadFromProtocal(protocal: Protocal): this {
    const [land_index, dir, grid_index, facade_index] = protocal.ReadFMT('hhhh')
    return Object.assign(this, { land_index, dir, grid_index, facade_index })
  }
}

/** A whole farm. */
export class SCManorFarmInfo {
  fashion_value = 0
  land_status: FarmUnlockStatus[] = []
  land_all_unlock_reward_status: RewardStatus[] = []
  /** By part and facade. Facade 0 tells whether the part is built. */
  parts_facade_status: FarmUnlockStatus[][] = []
  parts_info_list: ManorFarmPartsPosInfo[] = []

  ReadFromProtocal(protocal: Protocal): this {
    const states = (length: number) => Times(length, () => protocal.ReadFMT('c')[0])
    this.fashion_value = ReadInt(protocal)
    this.land_status = states(MAX_MANOR_FARM_LAND_NUM)
    this.land_all_unlock_reward_status = states(MAX_MANOR_FARM_LAND_NUM)
    this.parts_facade_status = Times(MAX_MANOR_FARM_PARTS_NUM, () => states(MAX_MANOR_FARM_PARTS_FACADE_NUM))
    this.parts_info_list = Times(MAX_MANOR_FARM_PARTS_NUM, () => new ManorFarmPartsPosInfo().ReadFromProtocal(protocal))
    return this
  }
}

/** Another player's farm, as the player's card tells it. */
export interface SCGetRoleManorFarmInfo {
  fashion_value: number
  land_status: FarmUnlockStatus[]
  /** Whether each part is built. */
  parts_status: FarmUnlockStatus[]
  parts_info: Omit<ManorFarmPartsPosInfo, 'ReadFromProtocal'>[]
}
