import { ManorChangeType as Change, FarmUnlockStatus, ManorOptType } from '../../../declarations/features/manor'
import { RewardStatus } from '../../../declarations/features/welfare'
import type { UiNode } from '../../../engine'
import type { RoleId } from '../../../net/RoleId'
import { H5BaseCtrl } from '../../../ui/base/H5BaseCtrl'
import { UICreater, type View } from '../../../ui/base/UICreater'
import { ManorData } from '../ManorData'
import { ProtocalManor } from '../ProtocalManor'
import { GetRobotFarmInfo, ToVisitedFarm } from './FarmData'
import { GetFarmTable } from './farm_table'
import { ManorFarmPreviewDialog } from './ManorFarmPreviewDialog'
import { ManorFarmView } from './ManorFarmView'
import {
  type FacadeInfo,
  ManorFarmBuildDialog,
  ManorFarmFacadeUnlockDialog,
  ManorFarmUnlockLandDialog,
} from './purchase_dialogs'
import type { ManorFarmPartsPosInfo, SCGetRoleManorFarmInfo, SCManorFarmInfo } from './records'

export const FarmView = () => UICreater.GetOpenedView<ManorFarmView>('ManorFarmView')

/** A screen that is on its way or open keeps what it was given. */
function Open<T extends View>(view_key: string, prepare?: (view: T) => void): void {
  const view = UICreater.CreateView<T>(view_key)
  if (!view || view.is_open || view.is_loading) return
  prepare?.(view)
  view.OpenView()
}

/** The farm's share of `ManorCtrl`. */
export abstract class FarmCtrl extends H5BaseCtrl {
  protected readonly data = new ManorData()

  protected constructor() {
    super()
    UICreater.RegisterView('ManorFarmView', ManorFarmView)
    UICreater.RegisterView('ManorFarmFacadeUnlockDialog', ManorFarmFacadeUnlockDialog)
    UICreater.RegisterView('ManorFarmBuildDialog', ManorFarmBuildDialog)
    UICreater.RegisterView('ManorFarmUnlockLandDialog', ManorFarmUnlockLandDialog)
    UICreater.RegisterView('ManorFarmPreviewDialog', ManorFarmPreviewDialog)
  }

  // Screens

  OpenManorFarmView(): void {
    Open('ManorFarmView')
  }

  OpenOtherManorFarmView(info: SCGetRoleManorFarmInfo, role_id: RoleId): void {
    this.Visit(ToVisitedFarm(info), role_id)
  }

  OpenRobotManorFarmView(role_id: RoleId): void {
    this.Visit(GetRobotFarmInfo(), role_id)
  }

  OpenManorFarmFacadeUnlickDialog(facade_info: FacadeInfo, bulid_part = false): void {
    Open<ManorFarmFacadeUnlockDialog>('ManorFarmFacadeUnlockDialog', dialog =>
      dialog.SetFacadeInfo(facade_info, bulid_part),
    )
  }

  OpenManorFarmBuildDialog(part_index: number): void {
    Open<ManorFarmBuildDialog>('ManorFarmBuildDialog', dialog => dialog.SetPartInfo(part_index))
  }

  CloseManorFarmBuildDialog(): void {
    UICreater.DestroyView('ManorFarmBuildDialog')
  }

  OpenManorFarmUnlockLandDialog(land_index: number): void {
    Open<ManorFarmUnlockLandDialog>('ManorFarmUnlockLandDialog', dialog => dialog.SetLandInfo(land_index))
  }

  OpenManorFarmPreviewDialog(parent_node: UiNode, building_index: number): void {
    Open<ManorFarmPreviewDialog>('ManorFarmPreviewDialog', dialog => dialog.SetBuilding(building_index, parent_node))
  }

  // Requests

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

  CSManorFarmPartsChangeReq(...placement: Parameters<ProtocalManor['CSManorFarmPartsChangeReq']>): void {
    ProtocalManor.GetInstance().CSManorFarmPartsChangeReq(...placement)
  }

  // What the server tells

  /** Comes again after a cut line, which may have swallowed the answer to a move. */
  SCManorFarmInfo(manor_farm_info: SCManorFarmInfo): void {
    this.data.SCManorFarmInfo(manor_farm_info)
    for (const [land, status] of manor_farm_info.land_all_unlock_reward_status.entries())
      this.ClaimLandReward(land, status)
    FarmView()?.UpdateView()
  }

  SCManorFarmPartsInfoChange(parts_index: number, parts_pos_info: ManorFarmPartsPosInfo): void {
    this.data.SCManorFarmPartsInfoChange(parts_index, parts_pos_info)
    FarmView()?.OnPartInfoChange(parts_index)
  }

  /** Hears every change notice, after the manor has taken its own. */
  protected OnFarmChange(change_type: Change, first: number, second: number, third: number): void {
    switch (change_type) {
      case Change.CT_BUILDING_LEVEL:
        this.AutoSelectFarmPartAfterBuildingUpgrade(first, second)
        break
      case Change.CT_FARM_LAND_STATUS:
        this.data.FarmLandStatusChange(first, second)
        FarmView()?.UpdateLands()
        break
      case Change.CT_FARM_LAND_ALL_UNLOCK_REWARD_STATUS:
        this.data.FarmLandAllUnlockRewardStatusChange(first, second)
        this.ClaimLandReward(first, second)
        break
      case Change.CT_FARM_PARTS_FACADE_STATUS:
        this.data.FarmPartsFacadeStatusChange(first, second, third)
        FarmView()?.UpdatePartStatus(first)
        if (second === 0 && third === FarmUnlockStatus.FUS_NEW_UNLOCK) FarmView()?.ShowElementList(first)
        break
      case Change.CT_FARM_FASHION_VALUE:
        this.data.FarmFashionValueChange(first)
        FarmView()?.UpdateStatusBar()
        break
    }
  }

  private ClaimLandReward(land_index: number, status: RewardStatus): void {
    if (status === RewardStatus.RS_CAN_GET) this.CSManorOperateReq(ManorOptType.OT_FARM_ALL_UNLOCK_REWARD, land_index)
  }

  private AutoSelectFarmPartAfterBuildingUpgrade(building_index: number, building_level: number): void {
    const view = FarmView()
    if (!view) return
    const part_index = GetFarmTable().building_upgraded_op[building_index]?.[building_level]
    if (part_index !== undefined) view.ShowElementList(part_index)
    view.UpdateStatusBar()
  }

  private Visit(farm: SCManorFarmInfo, role_id: RoleId): void {
    Open<ManorFarmView>('ManorFarmView', view => {
      this.data.SetOtherUserFarmInfo(farm)
      view.SetOtherUserFarm(role_id)
    })
  }
}
