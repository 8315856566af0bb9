import { ATTR_ENUM, type HuntingTaskStatus } from '../../declarations/features/hunting'
import { ItemType } from '../../declarations/items'
import type { Protocal } from '../../net/Protocal'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import type { ItemConfig } from '../../role/ItemConfig'
import { MiniItemInfo } from '../../role/MiniItemInfo'

/** A role attribute that an animal lends. Without a value above 0 there is none. */
export interface AnimalAttr {
  type: number
  value: number
}

/** One animal. */
export class PetItemInfo extends ItemCommonInfo {
  /** In hundredths. */
  GetSize(): number {
    return this.Word(ATTR_ENUM.IPT_SIZE)
  }

  GetAttr0(): AnimalAttr {
    return { type: this.Word(ATTR_ENUM.IPT_ADD_ATTR_TYPE_ID1), value: this.Word(ATTR_ENUM.IPT_ADD_ATTR_VALUE1) }
  }

  GetAttr1(): AnimalAttr {
    return { type: this.Word(ATTR_ENUM.IPT_ADD_ATTR_TYPE_ID2), value: this.Word(ATTR_ENUM.IPT_ADD_ATTR_VALUE2) }
  }

  /** Those that it has. */
  GetAttrs(): AnimalAttr[] {
    return [this.GetAttr0(), this.GetAttr1()].filter(({ value }) => value > 0)
  }

  IsUnlockNewPet(): boolean {
    return this.Word(ATTR_ENUM.IPT_NEW_ANIMAL) > 0
  }

  IsNewRecordSize(): boolean {
    return this.Word(ATTR_ENUM.IPT_NEW_SIZE) > 0
  }

  private Word(place: ATTR_ENUM): number {
    return this.item_attri.item_attri_list32[place] ?? 0
  }
}

/** A slot of the animal room. An empty one has an item without an id. */
export class MiniPetInfo extends MiniItemInfo {
  override type = ItemType.Pet
  animal_type = 0
  hole_index = 0

  constructor(readonly item_info = new PetItemInfo()) {
    super()
  }

  override ReadFromProtocal(protocal: Protocal | null | undefined): this {
    if (!protocal) return this
    ;[this.animal_type, this.hole_index] = protocal.ReadFMT('ii')
    this.item_info.ReadFromProtocal(protocal)
    return this
  }

  override GetItemConfig(): ItemConfig | undefined {
    return this.item_info.GetItemConfig()
  }
}

/** An attribute of a tool that can be rerolled. With a negative id there is none. */
export class HuntingBuildingWashAttr {
  attr_id = 0
  attr_quality = 0
  attr_value = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.attr_id, this.attr_quality, this.attr_value] = protocal.ReadFMT('hhi')
    return this
  }
}

/** An owned rare beast. Level and star count from 0. */
export class HuntingRareBeastInfo {
  rare_beast_id = 0
  level = 0
  star = 0
  chip = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.rare_beast_id, this.level, this.star, this.chip] = protocal.ReadFMT('iccH')
    return this
  }
}

export interface HuntingValue {
  power: number
  coin: number
  pearls: number
  /** When the next power comes; 0 when none is on its way. */
  refresh_end_time: number
}

export interface HuntLevelInfo {
  cur_hunt_index: number
  /** The furthest ground that is unlocked. */
  hunt_level: number
  /** Of the tasks that unlock the next ground. */
  task_data: number[]
  task_status: HuntingTaskStatus[]
}

export interface PetHomeData {
  /** From 0. */
  lv: number
  /** The steps bought at this level. */
  sub_lv: number
  upgrade_end_time: number
  upgrade_ad_speed_up_end_time: number
}

export interface NewPetData {
  ped_id: number
  is_escape: number
  is_break: number
  pet_item_info: PetItemInfo
}

/** Each list by the tool. */
export interface ToolsInfo {
  levels: number[]
  task_data: number[]
  task_status: HuntingTaskStatus[]
  wash_attrs: HuntingBuildingWashAttr[][]
  /** Rolled and not yet taken. */
  wash_new_attrs: HuntingBuildingWashAttr[][]
}

export interface CoinShopInfo {
  next_auto_refresh_time: number
  manual_refresh_count: number
  goods_num: number
  /** By the slot: its row of the pool, and how often it was bought. */
  goods_list: number[]
  buy_count_list: number[]
}

export interface MonthCardInfo {
  status: number
  discount_end_time: number
  buy_time: number
  daily_status: number
}

/** Each list by the task. */
export interface LimitHuntInfo {
  activity_status: number
  levels: number[]
  task_data: number[]
  task_status: HuntingTaskStatus[]
}

export interface OrderTask {
  task_id: number
  task_star: number
  task_data: number
  task_status: HuntingTaskStatus
}

export interface IllustrateEntry {
  max_size: number
  /** 1 once it is activated. */
  status: number
}
