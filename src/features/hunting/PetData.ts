import { COMMON_FOOD_ID, HuntingIntAttrs, WithBonus } from '../../declarations/features/hunting'
import { PublicClass } from '../../declarations/PublicClass'
import { LodgeData } from './lodge/LodgeData'
import {
  type HuntingValue,
  type HuntLevelInfo,
  type MiniPetInfo,
  type NewPetData,
  type PetHomeData,
  PetItemInfo,
} from './records'
import { GetBasicConfig, GetPetConfig } from './tables'

/** All that the server has told of the player's hunting. */
export class PetData extends LodgeData {
  private static _Instance: PetData | null = null

  value: HuntingValue = { power: 0, coin: 0, pearls: 0, refresh_end_time: 0 }
  /** By `HuntingIntAttrs`. */
  base_attr: number[] = []
  /** 0: the common bait. */
  select_food_id = 0
  /** Its level is -1 until the server has told it. */
  grounds: HuntLevelInfo = { cur_hunt_index: 0, hunt_level: -1, task_data: [], task_status: [] }
  home: PetHomeData = { lv: 0, sub_lv: 0, upgrade_end_time: 0, upgrade_ad_speed_up_end_time: 0 }
  pet_list: MiniPetInfo[] = []
  /** By `AUTO_SETTING_ENUM`. */
  auto_setting: number[] = []
  /** The last outcome of a catch. */
  new_pet: NewPetData = { ped_id: 0, is_escape: 0, is_break: 0, pet_item_info: new PetItemInfo() }

  static GetInstance(): PetData {
    PetData._Instance ??= new PetData()
    return PetData._Instance
  }

  ResetData(): void {
    Object.assign(this, new PetData())
  }

  GetHuntingCoin(): number {
    return this.value.coin
  }

  GetHuntingBaseAttrByIndex(attr: HuntingIntAttrs): number {
    return this.base_attr[attr] ?? 0
  }

  GetCurFoodID(): number {
    return this.select_food_id || COMMON_FOOD_ID
  }

  /** A caught animal waits for the player's choice. */
  ExistNewPet(): boolean {
    return !this.new_pet.pet_item_info.Invalid()
  }

  SetPetDataUpdate(slot: MiniPetInfo): void {
    const place = this.pet_list.findIndex(
      held => held.animal_type === slot.animal_type && held.hole_index === slot.hole_index,
    )
    this.pet_list[place < 0 ? this.pet_list.length : place] = slot
  }

  /** The slots that hold an animal: all, or those of a type. */
  GetKeptPets(type?: number): MiniPetInfo[] {
    return this.pet_list.filter(slot => !slot.item_info.Invalid() && (type ?? slot.animal_type) === slot.animal_type)
  }

  /** The slots for each type at a level of the room; beyond the table those of its last level. */
  GetHomeEquipAnimalConfig(level = this.home.lv): number[] {
    const levels = GetBasicConfig('animal_room').upgrade_info
    return levels[Math.min(level, levels.length - 1)]?.[4] ?? []
  }

  IsCapacityFull(type: number): boolean {
    return this.GetKeptPets(type).length >= (this.GetHomeEquipAnimalConfig()[type] ?? 0)
  }

  /** The bonus on sales, in ten-thousandths. */
  GetCoinAddFactor(): number {
    const of_title = PublicClass.RoleTitleCtrl.GetInstance().GetHuntingCoinFactor()
    const weekend_percent = PublicClass.WeekendActivityCtrl.GetInstance().GetHunttingRewardCoinPrecent()
    return this.GetHuntingBaseAttrByIndex(HuntingIntAttrs.ATTR_SELL_COIN_ADD) + of_title + weekend_percent * 100
  }

  /** What an animal brings now: coins, else pearls, else nothing. */
  GetSale(animal_id: number): [item_id: number, num: number] | undefined {
    const { sell_coin, sell_exp } = GetPetConfig(animal_id) ?? {}
    const price = sell_coin || sell_exp
    if (!price) return undefined
    return [GetBasicConfig(sell_coin ? 'coin_item_id' : 'rate_item_id'), WithBonus(price, this.GetCoinAddFactor())]
  }

  /** Seconds; -1 when there is nothing to wait for. */
  GetHuntingPowerFullTime(now: number): number {
    const { power, refresh_end_time } = this.value
    const [seconds = 0, amount = 0] = GetBasicConfig('hunting_power_recover') ?? []
    const missing = GetBasicConfig('max_hunting_power') - power
    if (!(missing > 0 && seconds > 0 && amount > 0)) return -1
    const after_next = refresh_end_time > 0 ? Math.max(0, missing - amount) : missing
    return Math.max(0, refresh_end_time - now) + Math.ceil((after_next / amount) * seconds)
  }
}
