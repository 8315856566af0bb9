import { NONE, PET_RUNE_INT32_POS_TYPE as Place, PetReqType as Type } from '../../declarations/features/pets'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach, ReadInt, ReadList } from '../../net/ReadList'
import { StructSize } from '../../net/StructSize'
import { GetOwnedNum } from '../../ui/widgets/CostLine'
import { GetRuneQuality } from './FightPetData'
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
const data = () => ctrl().GetData()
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

/** The reroll of a pet that waits. The next may by chance bring the same, so what pays for it counts, too. */
function GetReroll(slot: number): string {
  const pet = data().GetPetInfoByIndex(slot)
  const fruits = GetOwnedNum(data().GetFightPetConfig().reset_consume_item_id)
  return `${fruits}/${JSON.stringify(pet && data().GetPendingTalent(pet))}`
}

const GetRune = (slot: number, hole: number) => JSON.stringify(data().GetPetInfoByIndex(slot)?.puton_rune_list[hole])

/** The same for a worn rune. */
function GetRecast(slot: number, hole: number): string {
  const rune = data().GetPetInfoByIndex(slot)?.puton_rune_list[hole]
  const [cost] = (rune && data().GetRuneRecastCosts(GetRuneQuality(rune))) ?? []
  return `${cost && GetOwnedNum(cost[0])}/${rune?.item_attri.item_attri_list32.slice(Place.IPT_RECAST_ATTR_ID1)}`
}

/** What answers the requests that buttons send once. */
const ANSWERS = {
  [Type.PRT_PET_UPGRADE]: (slot: number) => data().GetPetInfoByIndex(slot)?.level,
  [Type.PRT_PET_BREAK]: (slot: number) => data().GetPetInfoByIndex(slot)?.break_level,
  [Type.PRT_BAG_UNLOCK]: () => data().GetPosNum(),
  [Type.PRT_PET_FIGHT]: (slot: number) => JSON.stringify([data().GetBattleIndex(), data().GetPetInfoByIndex(slot)]),
  [Type.PRT_PET_RESET]: GetReroll,
  [Type.PRT_PET_CONVERT]: (slot: number) => data().GetPetInfoByIndex(slot)?.convert_pet_id,
  // Goods that aren't pets come without a message of the pets.
  [Type.PRT_PET_EXCHANGE]: (row: number) => GetOwnedNum(data().GetFightPetConfig().exchange_info[row]![0][0]),
  [Type.PRT_ILLUSTRATE_REWARD]: (pet_id: number) => data().GetIllustrateStatus(pet_id),
  [Type.PRT_RUNE_RECAST]: GetRecast,
  [Type.PRT_RUNE_PUTON]: GetRune,
  [Type.PRT_RUNE_TAKEOFF]: GetRune,
  // A lost fight is told by its report alone.
  [Type.PRT_EXPLORE]: 1426,
  [Type.PRT_EXPLORE_REWARD]: 2209,
  [Type.PRT_GET_HANG_REWARD]: () => data().GetExploreInfo().hang_start_time,
  [Type.PRT_FAST_HANG]: () => {
    const { fast_hang_left_free_count, fast_hang_buy_count } = data().GetExploreInfo()
    return `${fast_hang_left_free_count}/${fast_hang_buy_count}`
  },
  [Type.PRT_EXPLORE_SHOP_BUY]: 2214,
  [Type.PRT_EXPLORE_SHOP_REFRESH]: () => data().GetExploreShopInfo().manual_refresh_count,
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
    this.AnswerTo(2250, ANSWERS)
    // The materials leave the bag.
    this.AnswerTo(2251, (_count, item_key) => !!data().GetRuntItem(item_key!))
  }

  CSPetReq(req_type: Type, param1 = 0, param2 = 0, param3 = 0): void {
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
