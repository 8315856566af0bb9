import { ManorChangeType as Change, ManorOptType } from '../../../declarations/manor'
import { RewardStatus } from '../../../declarations/welfare'
import { H5BaseCtrl } from '../../../ui/H5BaseCtrl'
import { ManorData } from '../ManorData'
import { ProtocalManor } from '../ProtocalManor'
import type { ManorFarmPartsPosInfo, SCManorFarmInfo } from './records'

/** The farm's share of `ManorCtrl`. */
export abstract class FarmCtrl extends H5BaseCtrl {
  protected readonly data = new ManorData()

  CSManorOperateReq(opt_type: ManorOptType, opt_param1 = 0, opt_param2 = 0, opt_param3 = 0): void {
    ProtocalManor.GetInstance().CSManorOperateReq(opt_type, opt_param1, opt_param2, opt_param3)
  }

  OnFarmLandUnlockReq(land_index: number): void {
    this.CSManorOperateReq(ManorOptType.OT_FARM_LAND_UNLOCK, land_index)
  }

  /** Facade 0 builds the part itself. */
  OnFarmPartsFacadeUnlockReq(parts_index: number, facade_index: number): void {
    this.CSManorOperateReq(ManorOptType.OT_FARM_PARTS_FACADE_UNLOCK, parts_index, facade_index)
  }

  OnFarmPartsFacadeCheckReq(parts_index: number, facade_index: number): void {
    this.CSManorOperateReq(ManorOptType.OT_FARM_PARTS_FACADE_CHECK, parts_index, facade_index)
  }

  SCManorFarmInfo(manor_farm_info: SCManorFarmInfo): void {
    this.data.SCManorFarmInfo(manor_farm_info)
  }

  SCManorFarmPartsInfoChange(parts_index: number, parts_pos_info: ManorFarmPartsPosInfo): void {
    this.data.SCManorFarmPartsInfoChange(parts_index, parts_pos_info)
  }

  /** Hears every change notice, after the manor has taken its own. */
  protected OnFarmChange(change_type: Change, first: number, second: number, third: number): void {
    switch (change_type) {
      case Change.CT_FARM_LAND_STATUS:
        this.data.FarmLandStatusChange(first, second)
        break
      case Change.CT_FARM_LAND_ALL_UNLOCK_REWARD_STATUS:
        this.data.FarmLandAllUnlockRewardStatusChange(first, second)
        if (second === RewardStatus.RS_CAN_GET) this.CSManorOperateReq(ManorOptType.OT_FARM_ALL_UNLOCK_REWARD, first)
        break
      case Change.CT_FARM_PARTS_FACADE_STATUS:
        this.data.FarmPartsFacadeStatusChange(first, second, third)
        break
      case Change.CT_FARM_FASHION_VALUE:
        this.data.FarmFashionValueChange(first)
        break
    }
  }
}
