import { type AttrPair, INT32_POS_TYPE, NONE } from '../../declarations/features/gemstones'
import type { ItemCommonInfo } from '../../role/ItemCommonInfo'
import type { ItemConfig } from '../../role/ItemConfig'

export type GemstoneConfig = ItemConfig & Record<'level' | 'star' | 'quality' | 'pos_type' | 'suit_id', number>

/** Nothing for an empty hole, and for an item that the tables don't know as a gem. */
export function GetGemConfig(item_info: ItemCommonInfo | undefined): GemstoneConfig | undefined {
  const config = item_info?.GetItemConfig()
  return config && 'suit_id' in config ? (config as GemstoneConfig) : undefined
}

/** What the words of a gem hold for a random attribute, whatever its level. */
export function ReadRandAttr(index_pos: number, { item_attri }: ItemCommonInfo): AttrPair {
  const words = item_attri.item_attri_list32
  return [words[INT32_POS_TYPE.IPT_ATTR_ID1 + index_pos]!, words[INT32_POS_TYPE.IPT_ATTR_VALUE1 + index_pos]!]
}

/** A gem with its key in the bag; a worn one has none. */
export class GemstoneItemInfo {
  constructor(
    readonly item_key: number,
    readonly item_info: ItemCommonInfo,
  ) {}

  /** Level 2 opens the first, level 3 the second. */
  static GetGemStoneRandAttr(index_pos: number, item_info?: ItemCommonInfo): AttrPair {
    const is_open = [0, 1].includes(index_pos) && (GetGemConfig(item_info)?.level ?? 0) >= index_pos + 2
    return is_open && item_info ? ReadRandAttr(index_pos, item_info) : [NONE, NONE]
  }

  static GetGemstoneWashCount({ item_attri }: ItemCommonInfo): number {
    return item_attri.item_attri_list32[INT32_POS_TYPE.IPT_WASH_NUM]!
  }

  GetGemstoneConfig(): GemstoneConfig | undefined {
    return GetGemConfig(this.item_info)
  }
}

/** A gem and where it is, as the detail and the wash screen get it. */
export type GemstonePlace = [obj_type: number, hole_index: number, item_info: ItemCommonInfo, item_key: number]

/** A place in the mine; (0, 0) lies before the first section. */
export class GemstoneFbChapter {
  constructor(
    readonly chapter = 0,
    readonly section = 0,
  ) {}

  LessThen(other: GemstoneFbChapter): boolean {
    return this.chapter === other.chapter ? this.section < other.section : this.chapter < other.chapter
  }

  Reach(other: GemstoneFbChapter): boolean {
    return !this.LessThen(other)
  }
}
