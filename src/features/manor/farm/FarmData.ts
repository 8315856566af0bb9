import { Replace } from '../../../core/lists'
import { LogUtil } from '../../../core/logs/LogUtil'
import { DEFAULT_PLACE, FramDefine, GetFootprintCells } from '../../../declarations/features/farm'
import { FarmUnlockStatus } from '../../../declarations/features/manor'
import type { RewardStatus } from '../../../declarations/features/welfare'
import { assign } from '../../../engine'
import { StructSize } from '../../../net/StructSize'
import {
  CheckLandOpen,
  type Footprint,
  GetFarmObjDefaultIndex,
  GetFirstCell,
  GetFramPartLogicSize,
  GetLandLogicSize,
} from './FramFunc'
import { GetFarmTable, GetPartRow } from './farm_table'
import { ManorFarmPartsPosInfo, type SCGetRoleManorFarmInfo, SCManorFarmInfo } from './records'

const { FUS_LOCK, FUS_NEW_UNLOCK, FUS_ALREADY_UNLOCK } = FarmUnlockStatus
const ROBOT_LANDS = 3

/** A facade that the preview of a building shows. A new one is within reach of the building's next level. */
export interface FarmPartPreview {
  part_index: number
  facade_index: number
  is_new: boolean
}

export const ToVisitedFarm = (info: SCGetRoleManorFarmInfo): SCManorFarmInfo =>
  assign(new SCManorFarmInfo(), {
    fashion_value: info.fashion_value,
    land_status: [...info.land_status],
    parts_facade_status: info.parts_status.map(status => [status]),
    parts_info_list: info.parts_info.map(placement => Object.assign(new ManorFarmPartsPosInfo(), placement)),
  })

/** A robot has the first lands, and everything built where the table puts it. */
export function GetRobotFarmInfo(): SCManorFarmInfo {
  const parts = Array.from({ length: StructSize.MAX_MANOR_FARM_PARTS_NUM }, (_, part) => part)
  return ToVisitedFarm({
    fashion_value: parts.reduce((sum, part) => sum + (GetPartRow(part)?.[7] ?? 0), 0),
    land_status: Array.from({ length: StructSize.MAX_MANOR_FARM_LAND_NUM }, (_, land) =>
      land < ROBOT_LANDS ? FUS_NEW_UNLOCK : FUS_LOCK,
    ),
    parts_status: parts.map(() => FUS_ALREADY_UNLOCK),
    parts_info: parts.map(() => new ManorFarmPartsPosInfo()),
  })
}

/** The farm's share of `ManorData`. */
export class FarmData {
  private manor_farm_info = new SCManorFarmInfo()
  private other_user_farm_info: SCManorFarmInfo | null = null
  /** By land and cell: the part that stands there. Worked out when it is first needed after a change. */
  private manor_farm_map: Map<number, number[]> | null = null

  /** A visited farm stays until its screen closes: that outlasts a cut line, and no login tells of it again. */
  ResetData(): void {
    this.SCManorFarmInfo(new SCManorFarmInfo())
  }

  GetManorFarmInfo(is_other_farm = false): SCManorFarmInfo | null {
    return is_other_farm ? this.other_user_farm_info : this.manor_farm_info
  }

  SetOtherUserFarmInfo(info: SCManorFarmInfo): void {
    this.other_user_farm_info = info
  }

  ClearOtherUserFarmInfo(): void {
    this.other_user_farm_info = null
  }

  SCManorFarmInfo(manor_farm_info: SCManorFarmInfo): void {
    this.manor_farm_info = manor_farm_info
    this.manor_farm_map = null
  }

  SCManorFarmPartsInfoChange(parts_index: number, parts_pos_info: ManorFarmPartsPosInfo): void {
    Replace(this.manor_farm_info.parts_info_list, parts_index, parts_pos_info)
    this.manor_farm_map = null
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

  GetManorFarmPartsInfo(parts_index: number, is_other_farm = false): ManorFarmPartsPosInfo | undefined {
    return this.GetManorFarmInfo(is_other_farm)?.parts_info_list[parts_index]
  }

  GetFacadeStatus(part_index: number, facade_index: number, is_other_farm = false): FarmUnlockStatus {
    return this.GetManorFarmInfo(is_other_farm)?.parts_facade_status[part_index]?.[facade_index] ?? FUS_LOCK
  }

  /** Those that the player hasn't seen yet. */
  GetNewFacades(part_index: number): number[] {
    const statuses = this.manor_farm_info.parts_facade_status[part_index] ?? []
    return statuses.flatMap((status, facade) => (status === FUS_NEW_UNLOCK ? facade : []))
  }

  IsPartUnlocked(part_index: number, is_other_farm = false): boolean {
    return this.GetFacadeStatus(part_index, 0, is_other_farm) !== FUS_LOCK
  }

  IsLandUnlocked(land_index: number, is_other_farm = false): boolean {
    return (this.GetManorFarmInfo(is_other_farm)?.land_status[land_index] ?? FUS_LOCK) !== FUS_LOCK
  }

  /** A part may be moved over its own cells. */
  CheckManorFarmPosCanUse(land_index: number, pos_index: number, cur_part_index: number): boolean {
    this.manor_farm_map ??= this.CalManorFarmPartsInfo()
    return pos_index >= 0 && (this.manor_farm_map.get(land_index)?.[pos_index] ?? cur_part_index) === cur_part_index
  }

  /** Row by row, whether each cell under a part is free. None is where the part isn't wholly on an unlocked land. */
  CalMoveStatus(part_index: number, footprint: Footprint): boolean[] {
    const { land_index, x, y, width, height } = footprint
    const [land_width, land_height] = GetLandLogicSize(land_index)
    const is_inside = x >= 0 && y >= 0 && x + width <= land_width && y + height <= land_height
    return GetFootprintCells(GetFirstCell(footprint), [width, height], land_width).map(
      cell =>
        is_inside && this.IsLandUnlocked(land_index) && this.CheckManorFarmPosCanUse(land_index, cell, part_index),
    )
  }

  /** The parts that hang on a building, first those with something new. */
  GetFarmPartData(building_index: number, next_level: number): FarmPartPreview[] {
    const previews = GetFarmTable()
      .parts_facade_info.filter(rows => rows?.[0]?.[3]?.[0] === building_index)
      .map(rows => {
        const part_index = rows[0]![0]
        const next = rows.find(
          ([, facade, , [building, level]]) =>
            building >= 0 && level <= next_level && this.GetFacadeStatus(part_index, facade) === FUS_LOCK,
        )
        const facade_index = next?.[1] ?? this.GetManorFarmPartsInfo(part_index)?.facade_index ?? 0
        return { part_index, facade_index, is_new: !!next }
      })
    return previews.sort((a, b) => Number(b.is_new) - Number(a.is_new))
  }

  private CalManorFarmPartsInfo(): Map<number, number[]> {
    const map = new Map<number, number[]>()
    for (const [part, { land_index, grid_index, dir }] of this.manor_farm_info.parts_info_list.entries()) {
      const defaults = [land_index, grid_index].filter(index => index === DEFAULT_PLACE).length
      const [land, first] = defaults === 2 ? GetFarmObjDefaultIndex(part) : [land_index, grid_index]
      const Report = () =>
        LogUtil.Error(
          '[ManorFarm]',
          `FARM MAP DATA ERROR : [land_index:${land}, part_index:${part}, grid_index:${first}]`,
        )
      if (defaults === 1 || land === FramDefine.LAND_INVALID) Report()
      else if (CheckLandOpen(land)) {
        const [width, height] = GetLandLogicSize(land)
        const cells = GetFootprintCells(first, GetFramPartLogicSize(part, dir), width)
        const inside = cells.filter(cell => cell >= 0 && cell < width * height)
        if (!cells.length || inside.length < cells.length) Report()
        const holders = map.get(land) ?? []
        for (const cell of inside) holders[cell] = part
        map.set(land, holders)
      }
    }
    return map
  }
}
