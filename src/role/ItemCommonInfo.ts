import { JsonConfigManager } from '../core/JsonConfigManager'
import { HUNTING_PEARL } from '../declarations/features/hunting'
import { RUNE_ESSENCE } from '../declarations/features/pets'
import { ItemType } from '../declarations/items'
import { MoneyID } from '../declarations/money'
import { PublicClass } from '../declarations/PublicClass'
import type { Protocal } from '../net/Protocal'
import { goods } from './goods'
import { GetItemConfig, type ItemConfig } from './ItemConfig'

const MOUNT_FOOD = 2006

/** Goods that lie outside the bag. */
const OWNED: Record<number, () => number> = {
  [MoneyID.Coin]: () => PublicClass.MoneyCtrl.GetInstance().GetCoin(),
  [MoneyID.Gold]: () => PublicClass.MoneyCtrl.GetInstance().GetGold(),
  [MoneyID.HuntingCoin]: goods.HuntingCoin,
  [HUNTING_PEARL]: goods.HuntingPearl,
  [MOUNT_FOOD]: goods.MountFood,
  [RUNE_ESSENCE]: goods.PetRuneEssence,
}

/** The tower's table says which items its coins are. */
function CountTowerCoins(item_id: number): number {
  const tower = JsonConfigManager.GetInstance().GetJson('minigame/trialtower/config_trial_tower')
  if (item_id === tower?.trial_coin_id) return goods.TrialCoin()
  return item_id === tower?.challenge_coin_info.item_id ? goods.ChallengeCoin() : 0
}

const WORDS = 21
const LONG_WORDS = 2

/** Numbers whose meaning is known to the feature that owns the kind of item. */
export class ItemCommonAttri {
  item_attri_list32: number[] = Array(WORDS).fill(0)
  /** The first is the time of an auction. */
  item_attri_list64: number[] = Array(LONG_WORDS).fill(0)

  Reset(): void {
    this.item_attri_list32 = Array(WORDS).fill(0)
    this.item_attri_list64 = Array(LONG_WORDS).fill(0)
  }

  ReadFromProtocal(protocal: Protocal | null | undefined): void {
    if (!protocal) return
    this.item_attri_list32 = protocal.ReadFMT('i'.repeat(WORDS))
    this.item_attri_list64 = protocal.ReadFMT('l'.repeat(LONG_WORDS))
  }

  /** Two lists that carry their own lengths; what a record has no room for is read and dropped. */
  ReadCounted(protocal: Protocal): void {
    ReadWords(protocal, 'i', 4, this.item_attri_list32)
    ReadWords(protocal, 'l', 8, this.item_attri_list64)
  }

  SetItemAttribute(list_att: readonly number[] | null | undefined): void {
    if (list_att?.length === WORDS) this.item_attri_list32 = [...list_att]
  }

  CopyItemAttrInfo(): ItemCommonAttri {
    const copy = new ItemCommonAttri()
    copy.item_attri_list32 = [...this.item_attri_list32]
    copy.item_attri_list64 = [...this.item_attri_list64]
    return copy
  }

  CheckIsAuctionItem(): boolean {
    return this.item_attri_list64[0]! > 0
  }
}

function ReadWords(protocal: Protocal, letter: string, width: number, words: number[]): void {
  const [count] = protocal.ReadFMT('i')
  const sent = Math.min(count, Math.ceil(protocal.BytesLeft() / width))
  for (let place = 0; place < sent; place++) {
    const [value] = protocal.ReadFMT(letter)
    if (place < words.length) words[place] = value
  }
}

/** One stack of any item. */
export class ItemCommonInfo {
  /** From the item's configuration; a screen may set another after the id. None for an unknown item. */
  type: ItemType | undefined = ItemType.Equipment
  num = 0
  /** Other than 0: bound. */
  is_bind = 0
  /** 0: never. */
  item_dead_line = 0
  /** The slot in its storage, as the server counts. */
  index: number | undefined
  item_attri = new ItemCommonAttri()
  private id = 0
  private config: ItemConfig | undefined

  static CreateItemInfo(item_id: number, num = 0): ItemCommonInfo {
    const item = new ItemCommonInfo()
    item.item_id = item_id
    item.num = num
    return item
  }

  static GetItemNameById(item_id: number): string | undefined {
    return GetItemConfig(item_id)?.name
  }

  /** A record of any item with what the player has of it. It may be the bag's own record: only read it. */
  static TryGetItemInfo(id: number, total_num = false): ItemCommonInfo {
    const bag = PublicClass.BagCtrl.GetInstance()
    const held = bag.GetItemInfoById(id)
    if (!held) return ItemCommonInfo.CreateItemInfo(id, OWNED[id]?.() ?? CountTowerCoins(id))
    if (!total_num) return held
    const copy = held.CopyCommonInfo()
    copy.num = bag.GetBagItemNumById(id)
    return copy
  }

  /** 0: no item. */
  get item_id(): number {
    return this.id
  }

  set item_id(id: number) {
    this.id = id
    this.config = GetItemConfig(id)
    this.type = this.config?.type
  }

  GetItemConfig(): ItemConfig | undefined {
    return this.config ?? GetItemConfig(this.id)
  }

  Reset(): void {
    this.id = 0
    this.config = undefined
    this.type = ItemType.Equipment
    this.num = 0
    this.is_bind = 0
    this.item_dead_line = 0
    this.index = undefined
    this.item_attri.Reset()
  }

  ReadFromProtocal(protocal: Protocal | null | undefined): this {
    if (!protocal) return this
    const [id, num, is_bind, , dead_line] = protocal.ReadFMT('HHhhI')
    this.SetItemAttribute(id, num, is_bind, dead_line)
    this.item_attri.ReadFromProtocal(protocal)
    return this
  }

  ReadFromPhp(item: { is_bind?: string | number } | null | undefined): void {
    if (item) this.is_bind = Number(item.is_bind ?? 0)
  }

  SetItemAttribute(
    id: number,
    num: number,
    is_bind: number,
    item_dead_line: number,
    list_att?: readonly number[] | null,
  ): void {
    this.item_id = id
    this.num = num
    this.is_bind = is_bind
    this.item_dead_line = item_dead_line
    this.item_attri.SetItemAttribute(list_att)
  }

  CopyCommonInfo(copy_item_attr = false): ItemCommonInfo {
    const copy = new ItemCommonInfo()
    copy.SetItemAttribute(this.id, this.num, this.is_bind, this.item_dead_line)
    copy.index = this.index
    if (copy_item_attr) copy.item_attri = this.item_attri.CopyItemAttrInfo()
    return copy
  }

  Invalid(): boolean {
    return this.id === 0
  }

  CheckIsAuctionItem(): boolean {
    return this.item_attri.CheckIsAuctionItem()
  }
}
