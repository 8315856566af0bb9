import { NONE, RewardStatus } from '../../declarations/features/pets'
import { MoneyID } from '../../declarations/money'
import type { Protocal } from '../../net/Protocal'
import { ReadEach } from '../../net/ReadList'
import { StructSize } from '../../net/StructSize'
import { AttributeSecond } from '../../role/AttributeSecond'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'

const ReadItem = (protocal: Protocal) => new ItemCommonInfo().ReadFromProtocal(protocal)
const ReadAptitudes = (protocal: Protocal): number[] => protocal.ReadFMT('i'.repeat(StructSize.MAX_PET_APTITIDE_NUM))
const ReadRunes = (protocal: Protocal) =>
  Array.from({ length: StructSize.MAX_PET_RUNE_HOLE_NUM }, () => ReadItem(protocal))

/** The role's pet account. */
export class PetBaseInfo {
  /** Slots from this one on are locked. */
  pet_pos_num = 0
  battle_index = NONE
  pet_food = 0
  pet_coin = 0
  pet_rune_essence = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.pet_pos_num, this.battle_index] = protocal.ReadFMT('cch')
    ;[this.pet_food, this.pet_coin, this.pet_rune_essence] = protocal.ReadFMT('iii')
    return this
  }
}

/** What a slot holds. */
export class PetInfo {
  index = NONE
  pet_id = 0
  /** The pet that a conversion offers; 0: none. */
  convert_pet_id = 0
  /** From 0; screens show one more. */
  level = 0
  break_level = 0
  growth_color = NONE
  ignore_growth_color = NONE
  aptitude_list: number[] = []
  /** Of a reroll that waits for the player's choice. */
  reset_growth_color = NONE
  reset_ignore_growth_color = NONE
  reset_aptitude_list: number[] = []
  /** By hole; an empty one has an invalid record. */
  puton_rune_list: ItemCommonInfo[] = []

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.index, this.pet_id, this.convert_pet_id, this.level, this.break_level] = protocal.ReadFMT('hhhCC')
    ;[this.growth_color, this.ignore_growth_color] = protocal.ReadFMT('cc')
    ;[this.reset_growth_color, this.reset_ignore_growth_color] = protocal.ReadFMT('cc')
    this.aptitude_list = ReadAptitudes(protocal)
    this.reset_aptitude_list = ReadAptitudes(protocal)
    this.puton_rune_list = ReadRunes(protocal)
    return this
  }

  /** Another player's fighting pet. */
  ReadOtherInfoFromProtocal(protocal: Protocal): this {
    ;[this.pet_id, this.level, this.growth_color, this.ignore_growth_color] = protocal.ReadFMT('hhhh')
    this.aptitude_list = ReadAptitudes(protocal)
    this.puton_rune_list = ReadRunes(protocal)
    return this
  }

  Invalid(): boolean {
    return this.pet_id <= 0
  }

  GetWornRunes(): ItemCommonInfo[] {
    return this.puton_rune_list.filter(rune => !rune.Invalid())
  }
}

/** What the server has worked out for the pet in a slot. */
export class PetAttr {
  index = NONE
  attr_sec = new AttributeSecond()

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.index] = protocal.ReadFMT('hh')
    this.attr_sec.ReadFromProtocal(protocal)
    return this
  }

  GetAttrById(type: number): number | undefined {
    return this.attr_sec.GetBaseAttrById(type)
  }

  GetFightCapacity(): number {
    return Math.floor(this.attr_sec.GetAttrFightCapacity())
  }
}

/** A pet that the player has had. */
export class IllustrateInfo {
  pet_id = 0
  reward_status = RewardStatus.RS_CAN_GET

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.pet_id, this.reward_status] = protocal.ReadFMT('hh')
    return this
  }
}

export interface PetExploreHangReward {
  item_id: number
  item_num: number
}

/** The income of one collection, idle or fast. */
export class FastHangupRewardInfo {
  reward_notice = false
  pet_food = 0
  pet_coin = 0
  /** Food and pet coins first, also where there are none. */
  item_list: PetExploreHangReward[] = []

  ReadFromProtocal(protocal: Protocal): this {
    const [notice, pet_food, pet_coin, count] = protocal.ReadFMT('iiii')
    const drops = ReadEach(protocal, count, () => protocal.ReadFMT('HH'))
    const pairs = [[MoneyID.FightPetFood, pet_food] as const, [MoneyID.FightPetCoid, pet_coin] as const, ...drops]
    const item_list = pairs.map(([item_id, item_num]) => ({ item_id, item_num }))
    return Object.assign(this, { reward_notice: notice !== 0, pet_food, pet_coin, item_list })
  }
}

/** A rune that no pet wears. */
export class FightPetRuneBagItem {
  /** By which requests name it. */
  item_key = 0
  item_info = new ItemCommonInfo()

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.item_key] = protocal.ReadFMT('i')
    this.item_info = ReadItem(protocal)
    return this
  }
}

export class PetExploreInfo {
  /** Floors cleared. */
  explore_index = 0
  fast_hang_left_free_count = 0
  fast_hang_left_buy_count = 0
  /** Bought so far; it sets the price of the next. */
  fast_hang_buy_count = 0
  hang_start_time = 0
  hang_next_reward_time = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.explore_index, this.fast_hang_left_free_count, this.fast_hang_left_buy_count] = protocal.ReadFMT('hcc')
    ;[this.fast_hang_buy_count, this.hang_start_time, this.hang_next_reward_time] = protocal.ReadFMT('iII')
    return this
  }
}

export class ExploreShopInfo {
  next_auto_refresh_time = 0
  manual_refresh_count = 0
  /** Slots in use. */
  goods_num = 0
  /** By slot: the place of its goods in the pool, and how often they were bought. */
  goods_list: number[] = []
  buy_count_list: number[] = []

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.next_auto_refresh_time, this.manual_refresh_count, this.goods_num] = protocal.ReadFMT('Ihh')
    this.goods_list = protocal.ReadFMT('h'.repeat(StructSize.MAX_PET_EXPLORE_SHOP_ITEM_NUM))
    this.buy_count_list = protocal.ReadFMT('c'.repeat(StructSize.MAX_PET_EXPLORE_SHOP_ITEM_NUM))
    return this
  }
}
