import type { Protocal } from '../../net/Protocal'
import { StructSize } from '../../net/StructSize'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import type { ItemConfig } from '../../role/ItemConfig'

/** A star map with the stones that are set in it. */
export class StarStoneSchemeInfo {
  star_map_id = 0
  /** Empty until the player names it. */
  scheme_name = ''
  /** The key of the stone in each hole, 0 for none. */
  hole_list: number[] = []

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.star_map_id, this.scheme_name] = protocal.ReadFMT('is64')
    this.hole_list = protocal.ReadFMT('H'.repeat(StructSize.MAX_STAR_STONE_HOLE_NUM))
    return this
  }
}

/** One stone. Its item's words are the schemes that use it, counted from 1. */
export class StarStoneItemInfo {
  constructor(
    public item_key = 0,
    readonly item_info = new ItemCommonInfo(),
  ) {}

  /** 0 for a stone that the tables don't know. */
  get level(): number {
    return this.GetStoneConfig()?.level ?? 0
  }

  get shape(): number {
    return this.GetStoneConfig()?.subtype ?? 0
  }

  get quality(): number {
    return this.GetStoneConfig()?.quality ?? 0
  }

  GetStoneConfig(): ItemConfig | undefined {
    return this.item_info.GetItemConfig()
  }

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.item_key] = protocal.ReadFMT('i')
    this.item_info.ReadFromProtocal(protocal)
    return this
  }
}
