import { EventSystem } from '../core/EventSystem'
import { BagEventName } from '../declarations/events'
import { ItemChangeType, ItemType } from '../declarations/items'
import { PublicClass } from '../declarations/PublicClass'
import type { ItemStorageType } from '../declarations/storages'
import type { ItemCommonInfo } from './ItemCommonInfo'

type Slot = ItemCommonInfo | undefined

const SameStack = (held: ItemCommonInfo, item: ItemCommonInfo) =>
  held.item_id === item.item_id && !held.is_bind === !item.is_bind
const IsEquipment = (item: ItemCommonInfo) => item.GetItemConfig()?.type === ItemType.Equipment

/** The client's copy of one storage. The server decides what each slot holds; whatever it says last stands. */
export class ItemStorageDataBase {
  private item_list: Slot[] = []
  /** By item id: how many lie in each slot. */
  private item_nums = new Map<number, Map<number, number>>()
  private use_capacity = 0
  private max_capacity = 0
  /** What was taken out before the server settled how much of it was used. */
  private assume_use: ItemCommonInfo | null = null
  /** That use has emptied the slot: what lies there when it is settled came after it, such as a gift's content. */
  private has_left_slot = false

  constructor(private readonly storage_type: ItemStorageType) {}

  ResetData(): void {
    this.ClearData()
  }

  ClearData(): void {
    this.item_list = []
    this.item_nums.clear()
    this.use_capacity = 0
    this.max_capacity = 0
    this.assume_use = null
  }

  /** The slots themselves: don't change them. */
  GetItemList(): readonly Slot[] {
    return this.item_list
  }

  GetItem(client_index: number): Slot {
    return this.item_list[client_index]
  }

  GetItemId(client_index: number): number {
    return this.item_list[client_index]?.item_id ?? 0
  }

  GetAssumeUseItemId(server_index: number): number {
    return this.assume_use?.index === server_index ? this.assume_use.item_id : 0
  }

  GetItemNum(item_id: number): number {
    let sum = 0
    for (const num of this.item_nums.get(item_id)?.values() ?? []) sum += num
    return sum
  }

  SetMaxCapacity(value: number): void {
    this.max_capacity = value
  }

  GetMaxCapacity(): number {
    return this.max_capacity
  }

  SetUseCapacity(value: number): void {
    this.use_capacity = value
    EventSystem.GetInstance().FireNextFrame(BagEventName.CHANGE_CAPACITY, this.storage_type)
  }

  GetUseCapacity(): number {
    return this.use_capacity
  }

  IsFull(): boolean {
    return this.max_capacity > 0 && this.use_capacity >= this.max_capacity
  }

  /** Places a record of the whole list: nobody hears of single slots then. */
  SetItemData(client_index: number, item: ItemCommonInfo): void {
    if (!this.item_list[client_index]) this.use_capacity++
    this.PutItem(client_index, item)
  }

  ChangeData(client_index: number, server_index: number, item: Slot, change_type: ItemChangeType): void {
    switch (change_type) {
      case ItemChangeType.CT_MoveIntoBag:
        if (item) this.FlyWordByAddItem(item, this.AddItem(client_index, item))
        break
      case ItemChangeType.CT_RetToBag:
        if (item) this.AddItem(client_index, item)
        this.has_left_slot = false
        break
      case ItemChangeType.CT_MoveIntoBag_Not_Fly_Word:
        if (item) this.AddItem(client_index, item)
        break
      case ItemChangeType.CT_MoveInsideBag:
        if (item) this.AddItem(client_index, item)
        else this.RemoveByClientIndex(client_index)
        break
      case ItemChangeType.CT_Use:
        this.UseItem(client_index, item)
        break
      case ItemChangeType.CT_MoveOutFromBag:
      case ItemChangeType.CT_AssumeUse:
        this.KeepAssumeUse(client_index, change_type === ItemChangeType.CT_AssumeUse && !item)
        this.TakeItem(client_index, item)
        break
      case ItemChangeType.CT_AttrChange:
        if (item && this.item_list[client_index]) this.PutItem(client_index, item)
        break
      case ItemChangeType.CT_USE_CONSUME:
        this.BackUseConsume(client_index, server_index, item)
        break
    }
  }

  /** Gives how many came. */
  private AddItem(client_index: number, item: ItemCommonInfo): number {
    const held = this.item_list[client_index]
    if (!held) this.SetUseCapacity(this.use_capacity + 1)
    if (!held || !SameStack(held, item)) {
      this.PutItem(client_index, item)
      return item.num
    }
    const gain = item.GetItemConfig() && !IsEquipment(item) ? item.num - held.num : 1
    this.SetNum(held, item.num)
    return gain
  }

  /** Without a record the slot ends empty, else with what is left of it. An empty slot has nothing to take. */
  private TakeItem(client_index: number, item: Slot): void {
    const held = this.item_list[client_index]
    if (!held) return
    if (!item) this.RemoveByClientIndex(client_index)
    else if (SameStack(held, item)) this.SetNum(held, item.num)
    else this.PutItem(client_index, item)
  }

  private UseItem(client_index: number, item: Slot): void {
    const held = this.item_list[client_index]
    if (held && item && SameStack(held, item)) this.FlyWordByRemoveItem(item, held.num - item.num)
    this.TakeItem(client_index, item)
  }

  private RemoveByClientIndex(client_index: number): void {
    const held = this.item_list[client_index]
    if (!held) return
    this.Count(held, 0)
    this.item_list[client_index] = undefined
    this.SetUseCapacity(this.use_capacity - 1)
  }

  /** The slot has changed already when its use was assumed before; then the message is due. */
  private BackUseConsume(client_index: number, server_index: number, item: Slot): void {
    const used = this.assume_use
    if (used?.index === server_index) {
      this.assume_use = null
      if (item || !IsEquipment(used)) this.FlyWordByRemoveItem(used, used.num - (item?.num ?? 0))
      // Less may have been used than was assumed.
      if (item) this.AddItem(client_index, item)
      else if (!this.has_left_slot) this.RemoveByClientIndex(client_index)
      return
    }
    if (!item) this.KeepAssumeUse(client_index)
    this.UseItem(client_index, item)
  }

  private KeepAssumeUse(client_index: number, has_left_slot = false): void {
    const held = this.item_list[client_index]
    if (!held) return
    this.assume_use = held.CopyCommonInfo(true)
    this.has_left_slot = has_left_slot
  }

  private PutItem(client_index: number, item: ItemCommonInfo): void {
    const held = this.item_list[client_index]
    if (held) this.Count(held, 0)
    // No holes: lists of cells are built from this one.
    while (this.item_list.length < client_index) this.item_list.push(undefined)
    this.item_list[client_index] = item
    this.Count(item, item.num)
  }

  private SetNum(held: ItemCommonInfo, num: number): void {
    held.num = num
    this.Count(held, num)
  }

  /** Goods at auction aren't the player's to spend. */
  private Count(item: ItemCommonInfo, num: number): void {
    const { item_id, index } = item
    if (!item_id || index === undefined || item.CheckIsAuctionItem()) return
    let nums = this.item_nums.get(item_id)
    if (!nums) this.item_nums.set(item_id, (nums = new Map()))
    if (num) nums.set(index, num)
    else nums.delete(index)
  }

  private FlyWordByAddItem(item: ItemCommonInfo, num: number): void {
    if (num > 0 && item.GetItemConfig()) PublicClass.SysInfoCtrl.GetInstance().AppendItemChangeMsg(item, num, false)
  }

  private FlyWordByRemoveItem(item: ItemCommonInfo, num: number): void {
    if (num > 0 && item.GetItemConfig()) PublicClass.SysInfoCtrl.GetInstance().AppendItemChangeMsg(item, num, true)
  }
}
