import { ItemType } from '../declarations/items'
import type { Protocal } from '../net/Protocal'
import type { ItemConfig } from './ItemConfig'

const WORDS = 10

export class MiniItemAttr {
  attr_list: number[] = Array(WORDS).fill(0)

  ReadFromProtocal(protocal: Protocal | null | undefined): void {
    if (protocal) this.attr_list = protocal.ReadFMT('l'.repeat(WORDS))
  }

  CloneItemAttr(): MiniItemAttr {
    const clone = new MiniItemAttr()
    clone.SetItemAttribute(this.attr_list)
    return clone
  }

  SetItemAttribute(list_att: readonly number[] | null | undefined): void {
    if (list_att?.length === WORDS) this.attr_list = [...list_att]
  }

  GetItemAttribute(index: number): number | undefined {
    return this.attr_list[index]
  }
}

/** The short item record; each kind derives from it and knows its own configuration. */
export class MiniItemInfo {
  /** 0: no item. */
  item_id = 0
  num = 0
  type: ItemType = ItemType.Equipment
  item_attri = new MiniItemAttr()

  /** Gives the record itself, so that `new X().ReadFromProtocal(protocal)` makes and fills one. */
  ReadFromProtocal(protocal: Protocal): this
  ReadFromProtocal(protocal: Protocal | null | undefined): this | undefined
  ReadFromProtocal(protocal: Protocal | null | undefined): this | undefined {
    if (!protocal) return undefined
    ;[this.item_id, this.num] = protocal.ReadFMT('HH')
    this.item_attri.ReadFromProtocal(protocal)
    return this
  }

  SetItemAttribute(id: number, num: number, list_att?: readonly number[] | null): void {
    this.item_id = id
    this.num = num
    this.item_attri.SetItemAttribute(list_att)
  }

  GetItemID(): number {
    return this.item_id
  }

  GetItemConfig(): Partial<ItemConfig> | undefined {
    return undefined
  }
}
