import { NONE, type PetReqType } from '../../declarations/features/pets'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach, ReadInt, ReadList } from '../../net/ReadList'
import { StructSize } from '../../net/StructSize'
import {
  ExploreShopInfo,
  FastHangupRewardInfo,
  FightPetRuneBagItem,
  IllustrateInfo,
  PetAttr,
  PetBaseInfo,
  PetExploreInfo,
  PetInfo,
} from './records'

const ctrl = () => PublicClass.FightPetCtrl.GetInstance()
const ReadSlotCount = (protocal: Protocal): number => Math.min(ReadInt(protocal), StructSize.MAX_PET_NUM)

const HANDLERS: Record<number, (protocal: Protocal) => void> = {
  2200: protocal => ctrl().SCPetInfo(new PetBaseInfo().ReadFromProtocal(protocal)),
  2201: protocal => ctrl().SCPetList(ReadList(protocal, ReadSlotCount(protocal), PetInfo)),
  2202: protocal => {
    const change_type = ReadInt(protocal)
    ctrl().SCPetListChange(new PetInfo().ReadFromProtocal(protocal), change_type)
  },
  2203: protocal => ctrl().SCPetAttr(ReadList(protocal, ReadSlotCount(protocal), PetAttr)),
  2204: protocal => ctrl().SCPetAttrChange(new PetAttr().ReadFromProtocal(protocal)),
  2205: protocal => ctrl().SCPetIllustrateList(ReadList(protocal, ReadInt(protocal), IllustrateInfo)),
  2206: protocal => ctrl().SCPetIllustrateInfoChange(new IllustrateInfo().ReadFromProtocal(protocal)),
  2207: protocal => ctrl().SCPetExploreInfo(new PetExploreInfo().ReadFromProtocal(protocal)),
  2208: protocal =>
    ctrl().SCPetExploreRewardInfo(ReadEach(protocal, ReadInt(protocal), () => protocal.ReadFMT('h')[0])),
  2209: protocal => ctrl().SCPetExploreRewardInfoChange(ReadInt(protocal)),
  2210: protocal => ctrl().SCPetExploreHangRewardList(new FastHangupRewardInfo().ReadFromProtocal(protocal)),
  2211: protocal => ctrl().SCPetRuneItemList(ReadList(protocal, ReadInt(protocal), FightPetRuneBagItem)),
  2212: protocal =>
    ctrl().SCPetRuneItemInfoChange(ReadInt(protocal), new FightPetRuneBagItem().ReadFromProtocal(protocal)),
  2213: protocal => ctrl().SCExploreShopInfo(new ExploreShopInfo().ReadFromProtocal(protocal)),
  2214: protocal => ctrl().SCExploreShopInfoChange(...protocal.ReadFMT('hh')),
}

/** What the server tells of pets, their exploration and their runes, and the two requests that do all with them. */
export class ProtocalFightPet extends ProtocalBase {
  private static _Instance: ProtocalFightPet | null = null

  static GetInstance(): ProtocalFightPet {
    ProtocalFightPet._Instance ??= new ProtocalFightPet()
    return ProtocalFightPet._Instance
  }

  private constructor() {
    super()
    for (const [id, handler] of Object.entries(HANDLERS)) this.RegisterProtocal(Number(id), handler)
  }

  CSPetReq(req_type: PetReqType, param1 = 0, param2 = 0, param3 = 0): void {
    this.Send(2250, 'iiii', req_type, param1, param2, param3)
  }

  CSPetRuneComposeReq(material_count: number, material_list: readonly number[]): void {
    const keys = Array.from(
      { length: StructSize.MAX_PET_RUNE_COMPOSE_MATERIAL_NUM },
      (_, i) => material_list[i] ?? NONE,
    )
    this.Send(2251, 'iiiiii', material_count, ...keys)
  }
}
