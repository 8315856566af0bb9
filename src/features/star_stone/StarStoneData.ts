import type { StarMapConfig } from '../../declarations/features/star_maps'
import { StarWord } from '../../declarations/features/star_stones'
import { StructSize } from '../../net/StructSize'
import type { StarStoneItemInfo, StarStoneSchemeInfo } from './records'
import { StarStoneTables } from './StarStoneTables'

/** The value of a filter that lets every shape or level pass. */
const ALL = 0

export enum SchemeUse {
  None = 0,
  Other = 1,
  Current = 2,
}

const BestFirst = (a: StarStoneItemInfo, b: StarStoneItemInfo): number =>
  b.level - a.level || b.quality - a.quality || b.shape - a.shape

/** The role's stones, star maps and schemes, as the server has told them. */
export class StarStoneData extends StarStoneTables {
  /** By key, in the order of their arrival. */
  private stones = new Map<number, StarStoneItemInfo>()
  /** How often some have come, or one has become another, since the page began. */
  stones_gained = 0
  private map_ids = new Set<number>()
  private all_scheme_list: StarStoneSchemeInfo[] = []
  private cur_scheme_id = 0

  ResetData(): void {
    this.stones.clear()
    this.map_ids.clear()
    this.all_scheme_list = []
    this.cur_scheme_id = 0
  }

  SetStarStoneItemList(list: readonly StarStoneItemInfo[]): void {
    this.stones = new Map(list.map(stone => [stone.item_key, stone]))
    this.stones_gained++
  }

  SetStarStoneItemInfo(stone: StarStoneItemInfo): void {
    const was_set = this.GetIsUsedInScheme(stone.item_key) !== SchemeUse.None
    this.stones.set(stone.item_key, stone)
    // Those that go into a hole or out of it are told anew, too.
    if (!was_set && this.GetIsUsedInScheme(stone.item_key) === SchemeUse.None) this.stones_gained++
  }

  SetStarStoneItemInfoEmpty(key: number): void {
    this.stones.delete(key)
  }

  SetAllMapId(map_ids: Set<number>): void {
    this.map_ids = map_ids
  }

  SetStarMapBuyInfo(map_id: number): void {
    this.map_ids.add(map_id)
  }

  SetAllSchemeList(list: StarStoneSchemeInfo[]): void {
    this.all_scheme_list = list
  }

  SetSchemeIdChange(index: number): void {
    this.cur_scheme_id = index
  }

  SetSchemeChangeInfo(index: number, scheme: StarStoneSchemeInfo): void {
    if (index >= 0 && index < StructSize.MAX_STAR_STONE_SCHEME_NUM) this.all_scheme_list[index] = scheme
  }

  SetSchemeHoleInfoChange(scheme_index: number, hole_index: number, key: number): void {
    const holes = this.GetSchemeInfoByIndex(scheme_index)?.hole_list
    if (holes && hole_index in holes) holes[hole_index] = key
  }

  /** Without those that the tables don't know: nothing can be shown of them or done with them. */
  GetStarStoneItemList(): StarStoneItemInfo[] {
    return [...this.stones.values()].filter(stone => stone.level > 0)
  }

  /** The stones of a shape and a level, in the bag's order. */
  SiftStones(shape = ALL, level = ALL): StarStoneItemInfo[] {
    return this.GetStarStoneItemList().filter(
      stone => (shape === ALL || stone.shape === shape) && (level === ALL || stone.level === level),
    )
  }

  /** The same, the best first. */
  GetStarStoneList(shape = ALL, level = ALL): StarStoneItemInfo[] {
    return this.SiftStones(shape, level).sort(BestFirst)
  }

  GetStarStoneInfoByKey(key: number): StarStoneItemInfo | null {
    return (key > 0 && this.stones.get(key)) || null
  }

  GetMapIsPossessById(map_id: number): boolean {
    return this.map_ids.has(map_id)
  }

  GetOwnedMaps(): StarMapConfig[] {
    return [...this.GetStarMapConfig().values()].filter(map => this.GetMapIsPossessById(map.star_map_id))
  }

  GetAllSchemeList(): readonly StarStoneSchemeInfo[] {
    return this.all_scheme_list
  }

  GetCurSchemeId(): number {
    return this.cur_scheme_id
  }

  GetSchemeInfoByIndex(index: number): StarStoneSchemeInfo | null {
    return this.all_scheme_list[index] ?? null
  }

  GetCurSchemeInfo(): StarStoneSchemeInfo | null {
    return this.GetSchemeInfoByIndex(this.cur_scheme_id)
  }

  GetSchemeName(index: number): string {
    return this.GetSchemeInfoByIndex(index)?.scheme_name || `${this.GetWordByKey(StarWord.Scheme)}${index + 1}`
  }

  GetSchemeMap(scheme = this.GetCurSchemeInfo()): StarMapConfig | null {
    return scheme && this.GetStarMapConfigByMapId(scheme.star_map_id)
  }

  /** The level of the stone in each hole, 0 for none. */
  GetHoleLevels(scheme = this.GetCurSchemeInfo()): number[] {
    return scheme?.hole_list.map(key => this.GetStarStoneInfoByKey(key)?.level ?? 0) ?? []
  }

  GetIsUsedInCurScheme(key: number): boolean {
    return this.GetCurSchemeInfo()?.hole_list.includes(key) ?? false
  }

  GetIsUsedInScheme(key: number): SchemeUse {
    const words = this.GetStarStoneInfoByKey(key)?.item_info.item_attri.item_attri_list32 ?? []
    if (words.includes(this.cur_scheme_id + 1)) return SchemeUse.Current
    return words.some(word => word > 0) ? SchemeUse.Other : SchemeUse.None
  }

  /** Whether some shape has an empty hole, and more stones that the map takes than are set in it. */
  CanSetStone(): boolean {
    const [scheme, map] = [this.GetCurSchemeInfo(), this.GetSchemeMap()]
    if (!scheme || !map) return false
    const usable = this.GetStarStoneItemList().filter(stone => stone.level >= map.min_stone_level)
    return map.hole_list.some(([shape], index) => {
      if (scheme.hole_list[index]) return false
      const filled = map.hole_list.filter(([other], i) => other === shape && scheme.hole_list[i])
      return usable.filter(stone => stone.shape === shape).length > filled.length
    })
  }
}
