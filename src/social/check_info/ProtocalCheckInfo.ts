import { EventSystem } from '../../core/EventSystem'
import { RoleEventName } from '../../declarations/events'
import { RoleInfoFunctionType, RoleSpecialInfoType } from '../../declarations/features/inspection'
import { MAX_TOTEMS_NUM } from '../../declarations/features/totems'
import { PublicClass } from '../../declarations/PublicClass'
import { PetInfo } from '../../features/fight_pet/records'
import { ManorFarmPartsPosInfo } from '../../features/manor/farm/records'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadInt } from '../../net/ReadList'
import { RoleId } from '../../net/RoleId'
import { StructSize } from '../../net/StructSize'
import { AttributePercent, AttributeSecond } from '../../role/AttributeSecond'
import { CheckRoleInfo, type FunctionInfo, type GainsInfo } from './records'

const ctrl = () => PublicClass.CheckInfoCtrl.GetInstance()

export class ProtocalCheckInfo extends ProtocalBase {
  private static _Instance: ProtocalCheckInfo | null = null

  static GetInstance(): ProtocalCheckInfo {
    ProtocalCheckInfo._Instance ??= new ProtocalCheckInfo()
    return ProtocalCheckInfo._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1415, this.SCGetRoleInfoAck)
    this.RegisterProtocal(1416, this.SCGetRoleBriefInfo)
    this.RegisterFeature(1616, ReadGains)
    this.RegisterFeature(1617, protocal => ({ animal: ReadGains(protocal), illustrate: ReadGains(protocal) }))
    this.RegisterFeature(1618, protocal => ({ totems_level_list: protocal.ReadFMT('i'.repeat(MAX_TOTEMS_NUM)) }))
    this.RegisterFeature(1636, ReadFighter)
    this.RegisterFeature(3800, ReadFarm)
  }

  CSGetRoleInfo(role_id: RoleId, function_type = RoleInfoFunctionType.RIFT_INVALID): void {
    this.Ask(9350, role_id, function_type)
  }

  CSGetRoleSpecialInfo(role_id: RoleId, function_type = RoleSpecialInfoType.RSIT_INVALID): void {
    this.Ask(9352, role_id, function_type)
  }

  private Ask(id: number, { platform_id, server_id, role_id }: RoleId, type: number): void {
    this.Send(id, 'hhihh', platform_id, server_id, role_id, type, 0)
  }

  private RegisterFeature(id: number, read: (protocal: Protocal) => FunctionInfo): void {
    this.RegisterProtocal(id, protocal =>
      ctrl().SetRoleFunctionInfo(new RoleId().ReadFromProtocal(protocal), ReadInt(protocal), read(protocal)),
    )
  }

  private SCGetRoleInfoAck(protocal: Protocal): void {
    ReadInt(protocal)
    const card = new CheckRoleInfo().ReadFromProtocal(protocal)
    ctrl().SetCheckRoleInfo(card)
    TellBrief(card.role_id, card.level, card.avatar, card.professional)
  }

  private SCGetRoleBriefInfo(protocal: Protocal): void {
    TellBrief(new RoleId().ReadFromProtocal(protocal), ...protocal.ReadFMT('hcc'))
  }
}

function TellBrief(role_id: RoleId, level: number, avatar: number, professional: number): void {
  const event = RoleEventName.CHECK_OTHER_BRIEF_INFO_RET
  EventSystem.GetInstance().FireNextFrame(event, role_id, level, avatar, professional)
}

function ReadGains(protocal: Protocal): GainsInfo {
  const gains = { attr_sec: new AttributeSecond(), attr_per: new AttributePercent() }
  gains.attr_sec.ReadFromProtocal(protocal)
  gains.attr_per.ReadFromProtocal(protocal)
  return gains
}

function ReadFighter(protocal: Protocal): FunctionInfo {
  const fighter = { pet_info: new PetInfo().ReadOtherInfoFromProtocal(protocal), pet_attr: new AttributeSecond() }
  fighter.pet_attr.ReadFromProtocal(protocal)
  return fighter
}

function ReadFarm(protocal: Protocal): FunctionInfo {
  const length = StructSize.MAX_MANOR_FARM_PARTS_NUM
  return {
    fashion_value: ReadInt(protocal),
    land_status: protocal.ReadFMT('c'.repeat(StructSize.MAX_MANOR_FARM_LAND_NUM)),
    parts_status: protocal.ReadFMT('c'.repeat(length)),
    parts_info: Array.from({ length }, () => new ManorFarmPartsPosInfo().ReadFromProtocal(protocal)),
  }
}
