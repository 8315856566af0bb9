/*
 * Holds one mutable state object that the Set methods fill, and answers questions by joining it
 * with the config tables inherited from GemstoneTables. Gems come in two stores: the worn ones in
 * arrays by object type and hole, the bag in a map by item key. Progress in the mine is a single
 * pass index, and HasReached turns it into the test that decides chapter rewards, draw pools and
 * shop suits alike. Results are worked out anew at each call, so nothing derived has to be
 * refreshed after a Set method.
 */
import {
  type AttrPair,
  type GemGoods,
  GemstoneRewardStatus,
  type GemstoneSuitInfo,
  NONE,
  ObjectType,
  type Position,
  SiftType,
  SiftType_2,
} from '../../declarations/features/gemstones'
import { assign } from '../../engine'
import { StructSize } from '../../net/StructSize'
import type { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { GemstoneTables } from './GemstoneTables'
import { GemstoneFbChapter, GemstoneItemInfo, GetGemConfig } from './records'

/**
 * Each call builds fresh arrays, maps and sets, so a reset shares no container with the state
 * before it.
 */
const NewState = () => ({
  /** Both by `ObjectType`. */
  worn: [[], []] as ItemCommonInfo[][],
  suits: [[], []] as GemstoneSuitInfo[][],
  bag: new Map<number, GemstoneItemInfo>(),
  fb_pass_index: NONE,
  fb_daily_pass_count: 0,
  fb_buy_daily_pass_count: 0,
  fb_daily_reward_status: GemstoneRewardStatus.RS_NOT_GET,
  claimed: new Set<number>(),
  draw_daily_use_gold_count: 0,
  draw_special_count: 0,
})

/** The rows before the first that fails. */
function TakeWhile<T>(rows: readonly T[], passes: (row: T, index: number) => boolean): T[] {
  // findIndex gives -1 when no row fails, and then all rows are kept. With pass, pass, fail, pass
  // the result is the first two: a later row that passes is not picked up again.
  const end = rows.findIndex((row, index) => !passes(row, index))
  return rows.slice(0, end < 0 ? rows.length : end)
}

/** What the server has told of the gems, the mine and the draw. */
export class GemstoneData extends GemstoneTables {
  private state = NewState()

  ResetData(): void {
    // The whole object is replaced, so lists handed out earlier keep their old content and no
    // longer follow changes.
    this.state = NewState()
  }

  SetObjGemstoneItemList(role_list: ItemCommonInfo[], pet_list: ItemCommonInfo[]): void {
    // The position in this pair is the object type: role gems at 0, pet gems at 1. Both arrays are
    // kept without a copy, and SetObjGemstoneChange later writes into them.
    this.state.worn = [role_list, pet_list]
  }

  SetObjGemstoneChange(obj_type: number, hole_index: number, item_info: ItemCommonInfo): void {
    const holes = this.state.worn[obj_type]
    // An unknown object type has no array and is ignored. The bounds on the hole keep this write
    // from stretching the array past MAX_GEMSTONE_HOLE_NUM.
    if (holes && hole_index >= 0 && hole_index < StructSize.MAX_GEMSTONE_HOLE_NUM) holes[hole_index] = item_info
  }

  SetGemstoneSuitInfo(obj_type: number, suit_info: readonly GemstoneSuitInfo[]): void {
    if (!(obj_type in ObjectType)) return
    // Sorted on a copy, because the given list is readonly. Order is by suit_index and, where that
    // is equal, by rising star.
    this.state.suits[obj_type] = [...suit_info].sort((a, b) => a.suit_index - b.suit_index || a.star - b.star)
  }

  SetGemstoneItemList(list: readonly GemstoneItemInfo[]): void {
    // Replaces the whole bag. If two gems share an item_key, the later one in the list stays.
    this.state.bag = new Map(list.map(gem => [gem.item_key, gem]))
  }

  SetGemstoneBagItemInfo(gem: GemstoneItemInfo): void {
    this.state.bag.set(gem.item_key, gem)
  }

  SetGemstoneItemInfoEmpty(key: number): void {
    this.state.bag.delete(key)
  }

  SetGemstoneFbInfo(
    fb_pass_index: number,
    fb_daily_pass_count: number,
    fb_buy_daily_pass_count: number,
    fb_daily_reward_status: GemstoneRewardStatus,
  ): void {
    assign(this.state, { fb_pass_index, fb_daily_pass_count, fb_buy_daily_pass_count, fb_daily_reward_status })
  }

  SetGemstoneFbChapterRewardInfo(claimed: Set<number>): void {
    // The set is kept as given, and SetGemstoneFbChapterRewardInfoChange adds to that same set.
    this.state.claimed = claimed
  }

  SetGemstoneFbChapterRewardInfoChange(reward_index: number): void {
    this.state.claimed.add(reward_index)
  }

  SetGemstoneDrawInfo(draw_daily_use_gold_count: number, draw_special_count: number): void {
    assign(this.state, { draw_daily_use_gold_count, draw_special_count })
  }

  /** By hole; empty until the server has told. */
  GetObjGemstoneList(obj_type: number): readonly ItemCommonInfo[] {
    return this.state.worn[obj_type] ?? []
  }

  GetObjGemstoneSuitInfo(obj_type: number): readonly GemstoneSuitInfo[] {
    return this.state.suits[obj_type] ?? []
  }

  /** The attributes of the worn gems and of their suits, without the suits' skills. */
  GetObjGemstoneAttrs(obj_type: number): AttrPair[] {
    // Each gem with a config gives three pairs, one base and two random; a gem without one gives
    // none. Stars count from 1 but the table from 0, so a gem of 3 stars reads index 2.
    const of_gems = this.GetObjGemstoneList(obj_type).flatMap(gem => {
      const config = GetGemConfig(gem)
      if (!config) return []
      const random = [0, 1].map(index_pos => GemstoneItemInfo.GetGemStoneRandAttr(index_pos, gem))
      return [this.GetGemstoneBaseAttr(config.pos_type, config.star - 1), ...random]
    })
    const of_suits = this.GetObjGemstoneSuitInfo(obj_type).flatMap(
      ({ suit_id, star, suit_index }) => this.GetGemstoneSuitConfig(suit_id, star)[suit_index]?.[2] ?? [],
    )
    // Id 0 is a real attribute, hence the comparison with zero instead of a truth test. A pair
    // without an id is tested as NONE.
    return [...of_gems, ...of_suits].filter((pair): pair is AttrPair => (pair[0] ?? NONE) >= 0)
  }

  GetGemstoneBagList(): GemstoneItemInfo[] {
    // The array is new, so callers may sort or filter it freely, but the gems in it are the ones
    // in the bag.
    return [...this.state.bag.values()]
  }

  GetBagGemstone(key: number): GemstoneItemInfo | undefined {
    return this.state.bag.get(key)
  }

  /** The best first. */
  GetGemStoneList(sift_num: number = SiftType.ALL, sift_num_2: number = SiftType_2.ALL): GemstoneItemInfo[] {
    // sift_num is compared with the level and sift_num_2 with the star; ALL lets everything
    // through. Star outweighs level in the order, so a gem of 5 stars and level 1 comes before one
    // of 4 stars and level 9.
    return this.GetGemstoneBagList()
      .flatMap(gem => {
        // The config is looked up once and carried beside its gem for the filter and the sort.
        // Gems without a config drop out here.
        const config = gem.GetGemstoneConfig()
        return config ? { gem, config } : []
      })
      .filter(
        ({ config }) =>
          [SiftType.ALL, config.level].includes(sift_num) && [SiftType_2.ALL, config.star].includes(sift_num_2),
      )
      .sort(({ config: a }, { config: b }) => b.star - a.star || b.level - a.level || b.pos_type - a.pos_type)
      .map(({ gem }) => gem)
  }

  GetBagGemStoneNumBySuitID(suit_id: number): number {
    return this.GetGemstoneBagList().filter(gem => gem.GetGemstoneConfig()?.suit_id === suit_id).length
  }

  GetWearSuitNumOverStar(obj_type: number, suit_id: number, star: number): number {
    const worn = this.GetObjGemstoneList(obj_type).map(GetGemConfig)
    // Pieces of a higher star count too: with worn stars 3, 4 and 5 of the suit, asking for star 4
    // gives 2.
    return worn.filter(config => config?.suit_id === suit_id && config.star >= star).length
  }

  GetGemstoneFbPassIndex(): number {
    return this.state.fb_pass_index
  }

  GetGemstoneFbDailyPassCount(): number {
    return this.state.fb_daily_pass_count
  }

  GetGemstoneFbBuyDailyPassCount(): number {
    return this.state.fb_buy_daily_pass_count
  }

  GetGemstoneFbDailyRewardStatus(): GemstoneRewardStatus {
    return this.state.fb_daily_reward_status
  }

  GetFbPassChapter(): GemstoneFbChapter {
    return this.GetFbChapter(this.state.fb_pass_index)
  }

  HasReached(need: Position): boolean {
    return this.GetFbPassChapter().Reach(new GemstoneFbChapter(...need))
  }

  CheckGetChapterRewardByIndex(reward_index: number): boolean {
    return this.state.claimed.has(reward_index)
  }

  /** Claimed or not. */
  GetGemstoneFbAllReachChapterRewardIndexList(): Set<number> {
    // The position of a row in the config is its reward index, the same number the claimed set
    // holds. flatMap drops the empty arrays of unreached rows but keeps index 0.
    return new Set(this.GetFbChapterRewardConfig().flatMap(([need], index) => (this.HasReached(need) ? index : [])))
  }

  GetGemstoneDrawDailyUseGoldCount(): number {
    return this.state.draw_daily_use_gold_count
  }

  GetGemstoneDrawSpecialCount(): number {
    return this.state.draw_special_count
  }

  /** The first pool holds from the start. */
  GetDrawPoolConfig() {
    // Empty entries go first, so that index 0 below is the first real pool.
    const pools = (this.GetDrawConfig()?.draw_pool ?? []).filter(Boolean)
    // The last pool of the unbroken reached run is the current one. If the second is reached and
    // the third is not, the second is returned; with no pools the result is undefined.
    return TakeWhile(pools, ([need], index) => index === 0 || this.HasReached(need)).at(-1)
  }

  /** By suit, with the goods that are still locked. */
  GetShopItemPool(): (readonly GemGoods[])[] {
    const suits = this.GetBasicConfig('shop_info')?.item_pool ?? []
    // One reached item is enough to show a suit with all its goods. The first suit with none
    // reached ends the list, and the suits after it are left out as well.
    return TakeWhile(suits, goods => goods.some(([, need]) => this.HasReached(need)))
  }
}
