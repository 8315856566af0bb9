import { TimeUtil } from '../../core/TimeUtil'
import { ObjectType } from '../../declarations/features/gemstones'
import {
  GetPetAttributes,
  GetRefund,
  GetRuneGains,
  type PetRank,
  type PetTalent,
} from '../../declarations/features/pet_rules'
import { NONE, type PetCost, RewardStatus } from '../../declarations/features/pets'
import { PublicClass } from '../../declarations/PublicClass'
import { StructSize } from '../../net/StructSize'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { FightPetTables } from './FightPetTables'
import {
  ExploreShopInfo,
  type FightPetRuneBagItem,
  type IllustrateInfo,
  type PetAttr,
  PetBaseInfo,
  PetExploreInfo,
  type PetInfo,
} from './records'

/** What a slot of the exploration's shop sells. */
export interface ExploreGoods {
  item_id: number
  item_num: number
  price: PetCost
  /** In tenths; 0: none. */
  discount: number
  limit_buy_count: number
  had_buy_count: number
  /** The slot, by which a purchase names it. */
  goods_buy_index: number
}

type Slots<T> = (T | undefined)[]

const IsSlot = (index: number): boolean => index >= 0 && index < StructSize.MAX_PET_NUM
export const GetRuneQuality = (rune: ItemCommonInfo): number => rune.GetItemConfig()?.quality ?? 0

/** A record that is there already takes the new values, so that a screen which holds it follows. */
function Put<T extends { index: number }>(slots: Slots<T>, record: T): Slots<T> {
  if (IsSlot(record.index)) slots[record.index] = Object.assign(slots[record.index] ?? record, record)
  return slots
}

/** The role's pets, its codex, its exploration and its runes, as the server last told them. */
export class FightPetData extends FightPetTables {
  private base_info = new PetBaseInfo()
  private pet_list: Slots<PetInfo> = []
  private pet_attr_list: Slots<PetAttr> = []
  private illustra_info_map = new Map<number, IllustrateInfo>()
  private explore_info = new PetExploreInfo()
  /** Target floors whose rewards are claimed. */
  private explore_reward_index_list = new Set<number>()
  private shop_info = new ExploreShopInfo()
  /** The best first. */
  private rune_bag_list: FightPetRuneBagItem[] = []

  ResetData(): void {
    Object.assign(this, new FightPetData())
  }

  SCPetInfo(info: PetBaseInfo): void {
    this.base_info = info
  }

  SCPetList(list: PetInfo[]): void {
    this.pet_list = list.reduce<Slots<PetInfo>>(Put, [])
  }

  SCPetListChange(info: PetInfo): void {
    Put(this.pet_list, info)
  }

  SCPetAttr(list: PetAttr[]): void {
    this.pet_attr_list = list.reduce<Slots<PetAttr>>(Put, [])
  }

  SCPetAttrChange(attr: PetAttr): void {
    Put(this.pet_attr_list, attr)
  }

  SCPetIllustrateList(list: IllustrateInfo[]): void {
    this.illustra_info_map = new Map(list.map(info => [info.pet_id, info]))
  }

  SCPetIllustrateInfoChange(info: IllustrateInfo): void {
    this.illustra_info_map.set(info.pet_id, info)
  }

  SCPetExploreInfo(info: PetExploreInfo): void {
    this.explore_info = info
  }

  SCPetExploreRewardInfo(floors: number[]): void {
    this.explore_reward_index_list = new Set(floors)
  }

  SCPetExploreRewardInfoChange(floor: number): void {
    this.explore_reward_index_list.add(floor)
  }

  SCPetRuneItemList(list: FightPetRuneBagItem[]): void {
    this.rune_bag_list = list.sort((a, b) => GetRuneQuality(b.item_info) - GetRuneQuality(a.item_info))
  }

  /** A key that the bag holds leaves it, any other joins it. */
  SCPetRuneItemInfoChange(item: FightPetRuneBagItem): void {
    const others = this.rune_bag_list.filter(({ item_key }) => item_key !== item.item_key)
    this.SCPetRuneItemList(others.length < this.rune_bag_list.length ? others : [...others, item])
  }

  SCExploreShopInfo(info: ExploreShopInfo): void {
    this.shop_info = info
  }

  SCExploreShopInfoChange(goods_index: number, buy_count: number): void {
    const counts = this.shop_info.buy_count_list
    if (goods_index in counts) counts[goods_index] = buy_count
  }

  /** Shows a move before the server has answered. */
  SwitchPetIndexLocal(src_index: number, obj_index: number): void {
    if (!IsSlot(src_index) || !IsSlot(obj_index)) return
    const list = this.pet_list
    ;[list[src_index], list[obj_index]] = [list[obj_index], list[src_index]]
    for (const index of [src_index, obj_index]) if (list[index]) list[index].index = index
  }

  GetPosNum(): number {
    return this.base_info.pet_pos_num
  }

  GetBattleIndex(): number {
    return this.base_info.battle_index
  }

  GetPetFood(): number {
    return this.base_info.pet_food
  }

  GetPetCoin(): number {
    return this.base_info.pet_coin
  }

  GetPetRuneEssence(): number {
    return this.base_info.pet_rune_essence
  }

  /** Nothing for an empty slot, and for a pet that the tables don't know. */
  GetPetInfoByIndex(index: number): PetInfo | undefined {
    const pet = this.pet_list[index]
    return pet && this.GetPetConfigById(pet.pet_id) && pet
  }

  GetFightPetInfo(): PetInfo | undefined {
    return this.GetPetInfoByIndex(this.GetBattleIndex())
  }

  /** 0 while no pet fights. */
  GetBattlePetID(): number {
    return this.GetFightPetInfo()?.pet_id ?? 0
  }

  GetPetAttrByIndex(index: number): PetAttr | undefined {
    return this.pet_attr_list[index]
  }

  IsPetBagFull(): boolean {
    const open = Math.min(this.GetPosNum(), StructSize.MAX_PET_NUM)
    return Array.from({ length: open }, (_, index) => this.pet_list[index]).every(pet => pet && !pet.Invalid())
  }

  /** The reroll that waits for the player's choice. */
  GetPendingTalent(pet: PetInfo): PetTalent | undefined {
    const { reset_growth_color: growth_color, reset_ignore_growth_color: ignore_growth_color } = pet
    if (growth_color <= NONE || ignore_growth_color <= NONE) return undefined
    return { growth_color, ignore_growth_color, aptitude_list: pet.reset_aptitude_list }
  }

  /** The attributes that the fighting pet would have at another rank, by their type. */
  GetAttrPreview(pet: PetInfo, { level, break_level }: PetRank): number[] {
    const table = this.GetFightPetConfig()
    const runes = GetRuneGains(
      table,
      pet.GetWornRunes().map(rune => rune.item_attri.item_attri_list32),
    )
    const gems = PublicClass.GemstoneCtrl.GetInstance().GetData().GetObjGemstoneAttrs(ObjectType.OBJ_PET)
    const config = this.GetPetConfigById(pet.pet_id)!
    return GetPetAttributes(table, config, { ...pet, level, break_level }, [...runes, ...gems])
  }

  /** What comes back when the pet is merged away or, with its runes, set back. */
  GetPetRewardByIndex(pet_index: number, is_compose: boolean): ItemCommonInfo[] {
    const pet = this.GetPetInfoByIndex(pet_index)
    if (!pet) return []
    const paid = [...GetRefund(this.GetFightPetConfig(), pet)].map(pair => ItemCommonInfo.CreateItemInfo(...pair))
    return is_compose ? paid : [...paid, ...pet.GetWornRunes()]
  }

  /** Price and placeholder; nothing where the fighting pet's color can't be converted. */
  GetFightPetConvertConfig() {
    return this.GetFightPetConfig().convert_info[this.GetColor(this.GetBattlePetID()) ?? NONE]
  }

  IsRuneHoleUnlock(pet_index: number, hole_index: number): boolean {
    const pet = this.GetPetInfoByIndex(pet_index)
    const level = this.GetRuneHoleUnlockLevel(hole_index)
    return !!pet && level >= 0 && pet.level + 1 >= level
  }

  /** Nothing for a pet that the player has never had. */
  GetIllustrateStatus(pet_id: number): RewardStatus | undefined {
    return this.illustra_info_map.get(pet_id)?.reward_status
  }

  HasIllustrateReward(): boolean {
    return [...this.illustra_info_map.values()].some(info => info.reward_status === RewardStatus.RS_CAN_GET)
  }

  GetExploreInfo(): Readonly<PetExploreInfo> {
    return this.explore_info
  }

  GetExploreIndex(): number {
    return this.explore_info.explore_index
  }

  HasNextFloor(): boolean {
    return this.GetExploreIndex() < this.GetFightPetConfig().max_pet_explore_fb_count
  }

  /** The seconds for which income has been waiting. */
  GetHangTime(): number {
    return Math.max(0, TimeUtil.ServerTime() - this.explore_info.hang_start_time)
  }

  /** The same in whole periods. */
  GetHangRewardCount(): number {
    return Math.floor(this.GetHangTime() / this.GetFightPetConfig().pet_explore_hang_reward_interval)
  }

  /** Those that are claimed come last. */
  GetExploreTargets(): [floor: number, rewards: PetCost[]][] {
    const Claimed = (floor: number) => Number(this.CheckIsReceiveRewardByIndex(floor))
    return this.GetFightPetConfig()
      .pet_explore_fb_reward.filter(Boolean)
      .sort(([a], [b]) => Claimed(a) - Claimed(b))
  }

  /** A slot whose goods the table lacks is left out. */
  GetExploreShopGoods(): ExploreGoods[] {
    const { goods_num, goods_list, buy_count_list } = this.shop_info
    return goods_list.flatMap((goods_index, goods_buy_index) => {
      const goods = this.GetFightPetConfig().pet_explore_shop.item_pool[goods_index]
      if (!goods || goods_buy_index >= goods_num) return []
      const [item_id, item_num, price, discount, , limit_buy_count] = goods
      const had_buy_count = buy_count_list[goods_buy_index] ?? 0
      return { item_id, item_num, price, discount, limit_buy_count, had_buy_count, goods_buy_index }
    })
  }

  CheckIsReceiveRewardByIndex(floor: number): boolean {
    return this.explore_reward_index_list.has(floor)
  }

  GetExploreShopInfo(): Readonly<ExploreShopInfo> {
    return this.shop_info
  }

  GetRuneItemList(): readonly FightPetRuneBagItem[] {
    return this.rune_bag_list
  }

  GetRuntItem(item_key: number): FightPetRuneBagItem | undefined {
    return this.rune_bag_list.find(item => item.item_key === item_key)
  }
}
