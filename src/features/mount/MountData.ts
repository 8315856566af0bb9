/*
 * Keeps what the server last said about the role's mounts, skins, exploring and card offer, and
 * answers questions about it. The SC methods write one shared state object; the rest read it,
 * often joined with the tables inherited from MountTables. A mount has two numbers: its server
 * index, which ride_index and the explore list use, and its client index, which is just its place
 * in the sorted list and can shift when mounts come or go. The plain list getters hand out the
 * stored arrays themselves, so callers must copy before changing them.
 */
import { TimeUtil } from '../../core/TimeUtil'
import {
  type FacadeModelConfig,
  type MountBaseInfo,
  type MountDrawInfo,
  MountDrawType,
  type MountFacade,
  type MountFacadeInfo,
  type MountInfo,
  MountListChangeFromType,
  type MountOffer,
  NONE,
} from '../../declarations/features/mounts'
import { assign } from '../../engine'
import { StructSize } from '../../net/StructSize'
import { type AttrPair, SumAttrs } from '../../role/attr_sums'
import { MountTables } from './MountTables'

const { MLCFT_GET_MOUNT, MLCFT_ADVANCE, MLCFT_SWALLOW_CONSUME, MLCFT_SWALLOW_RESULT } = MountListChangeFromType

/**
 * A function rather than a constant, so that a reset gets new arrays. SCMountDrawInfoChange writes
 * into the arrays in place, and a shared start value would carry old cards into the next login.
 */
const BeforeLogin = () => ({
  ride_index: 0,
  mount_level: 0,
  mount_pos_num: 0,
  food: 0,
  explore_food: 0,
  coin_draw_count: 0,
  gold_draw_count: 0,
  coin_next_fresh_time: 0,
  /** By rising server index; a mount's place here is its client index. */
  mount_info_list: [] as MountInfo[],
  explore_list: [] as number[],
  mount_explore_num: 0,
  cards: [] as MountDrawInfo[],
  bought: [] as boolean[],
  items: [] as number[],
  is_first_draw: false,
  score: 0,
  facade_info: { mount_facade_index: NONE },
  facade_list: [] as MountFacade[],
})

/** The role's mounts, as the server last told. */
export class MountData extends MountTables {
  private state = BeforeLogin()

  ResetData(): void {
    this.state = BeforeLogin()
  }

  /**
   * Only the fields present in the message are overwritten; the lists and other values stay.
   */
  SCMountInfo(info: MountBaseInfo): void {
    Object.assign(this.state, info)
  }

  /**
   * Sorts a copy, so the caller's array keeps its order. The sort is what makes a client index
   * meaningful.
   */
  SCMountList(list: MountInfo[]): void {
    this.state.mount_info_list = [...list].sort((a, b) => a.index - b.index)
  }

  /**
   * Consuming removes the mount. A gained mount is added, or replaces the one with the same index.
   * An advance or a swallow result only replaces a mount still owned, so a late change cannot
   * bring back one that is gone. With indexes 2 and 5 held, gaining 3 gives 2, 3, 5, and mount 5
   * moves from client index 1 to 2.
   */
  SCMountListChange(info: MountInfo, change_from_type: MountListChangeFromType): void {
    const others = this.state.mount_info_list.filter(mount => mount.index !== info.index)
    const is_changed = change_from_type === MLCFT_ADVANCE || change_from_type === MLCFT_SWALLOW_RESULT
    if (change_from_type === MLCFT_SWALLOW_CONSUME) this.SCMountList(others)
    else if (change_from_type === MLCFT_GET_MOUNT || (is_changed && this.GetMountInfoByMountIndex(info.index))) {
      this.SCMountList([...others, info])
    }
  }

  SCMountExploreInfo(explore_list: number[], mount_explore_num: number): void {
    assign(this.state, { explore_list, mount_explore_num })
  }

  SCMountDrawInfo(offer: MountOffer): void {
    Object.assign(this.state, offer)
  }

  /**
   * The three arrays run in parallel by card index, so they must be written together. The write is
   * in place and shows in arrays already handed out.
   */
  SCMountDrawInfoChange(card: MountDrawInfo, is_bought: boolean, item_id: number): void {
    this.state.cards[card.index] = card
    this.state.bought[card.index] = is_bought
    this.state.items[card.index] = item_id
  }

  SCMountExploreFood(food: number): void {
    this.state.explore_food = food
  }

  SCMountFacadeInfo(info: MountFacadeInfo): void {
    this.state.facade_info = info
  }

  SCMountFacadeList(list: MountFacade[]): void {
    this.state.facade_list = list
  }

  /**
   * The old entry for the same index is dropped first, so a skin is never listed twice; a changed
   * skin moves to the end.
   */
  SCMountFacadeListChange(facade: MountFacade): void {
    this.state.facade_list = [...this.state.facade_list.filter(({ index }) => index !== facade.index), facade]
  }

  GetMountList(): readonly MountInfo[] {
    return this.state.mount_info_list
  }

  HasMount(): boolean {
    return this.state.mount_info_list.length > 0
  }

  /**
   * Looks up by place in the sorted list; a place past the end gives null.
   */
  GetMountInfoByIndex(client_index: number): MountInfo | null {
    return this.state.mount_info_list[client_index] ?? null
  }

  /**
   * Looks up by the server's number, which stays with the mount when its place shifts.
   */
  GetMountInfoByMountIndex(server_index: number): MountInfo | null {
    return this.state.mount_info_list.find(mount => mount.index === server_index) ?? null
  }

  GetMountRideIndex(): number {
    return this.state.ride_index
  }

  GetCurRideMountInfo(): MountInfo | null {
    return this.GetMountInfoByMountIndex(this.state.ride_index)
  }

  /**
   * 0 when ride_index matches no owned mount.
   */
  GetCurRideMountId(): number {
    return this.GetCurRideMountInfo()?.mount_id ?? 0
  }

  /** The skin at a place, or with `NONE` the ridden mount as it is. */
  GetLook(facade_index: number): FacadeModelConfig | undefined {
    if (facade_index === NONE) return this.GetMountInfoConfig(this.GetCurRideMountId()) ?? undefined
    // The first entry of a skin's config is the key of its model; an unknown skin gives undefined.
    const facade = this.GetFacadeConfig(facade_index)
    return facade && this.GetFacadeModelConfig(facade[0])
  }

  /** 0 for a role on foot. */
  GetRideMountAvatar(): number {
    return this.GetLook(this.state.facade_info.mount_facade_index)?.avatar ?? 0
  }

  GetRideMountResID(): number {
    return this.GetLook(this.state.facade_info.mount_facade_index)?.res_id ?? 0
  }

  GetMountLevel(): number {
    return this.state.mount_level
  }

  GetFood(): number {
    return this.state.food
  }

  /** The food for the next level; nothing at the top. */
  GetUpgradeCost(): number | undefined {
    return this.GetUpgradeConfig()[this.state.mount_level + 1]
  }

  /**
   * The undefined check covers the top level, where there is no cost to compare. Food equal to the
   * cost is enough.
   */
  CanUpgrade(): boolean {
    const cost = this.GetUpgradeCost()
    return this.HasMount() && cost !== undefined && this.state.food >= cost
  }

  GetMountListPostNum(): number {
    return this.state.mount_pos_num
  }

  /**
   * Price of the next place: with 4 places open it asks for the price of place 5. Once the maximum
   * is open it gives 0, which means nothing is left to buy rather than a free place.
   */
  GetBuyPosNeedGold(): number {
    const { mount_pos_num } = this.state
    return mount_pos_num < StructSize.MAX_MOUNT_NUM ? this.GetPosPrice(mount_pos_num + 1) : 0
  }

  GetExploreList(): readonly number[] {
    return this.state.explore_list
  }

  GetExploreSlotNum(): number {
    return this.state.mount_explore_num
  }

  IsExploring(server_index: number): boolean {
    return this.state.explore_list.includes(server_index)
  }

  GetExploreFood(): number {
    return this.state.explore_food
  }

  IsExploreFoodFull(): boolean {
    return this.state.explore_food >= this.GetMaxExploreFood()
  }

  /** Food an hour that one mount gathers. */
  GetSpeedOf(mount: MountInfo | null): number {
    return mount ? this.GetExploreSpeed(this.GetMountColorByMountID(mount.mount_id)) : 0
  }

  /**
   * Entries that match no owned mount, such as empty slots, come back as null and add 0.
   */
  GetSumExploreReward(): number {
    return this.state.explore_list.reduce(
      (sum, index) => sum + this.GetSpeedOf(this.GetMountInfoByMountIndex(index)),
      0,
    )
  }

  /** A slot is free, and so is a mount that would find food. */
  CanSendExplorer(): boolean {
    const { explore_list, mount_explore_num, mount_info_list } = this.state
    // Empty slots are held as NONE, so the list's length says nothing about use. With one mount
    // out, two NONE entries and 2 open slots, 1 < 2 means a slot is free.
    const is_slot_free = explore_list.filter(index => index !== NONE).length < mount_explore_num
    return is_slot_free && mount_info_list.some(mount => this.GetSpeedOf(mount) > 0 && !this.IsExploring(mount.index))
  }

  /** Neither the mount that grows nor one that is ridden or exploring. */
  GetSwallowList(target_index: number): MountInfo[] {
    return this.state.mount_info_list.filter(
      ({ index, mount_id }) =>
        index !== target_index &&
        index !== this.state.ride_index &&
        !this.IsExploring(index) &&
        this.MountCanBeSwallow(mount_id),
    )
  }

  GetDrawInfoList(): readonly MountDrawInfo[] {
    return this.state.cards
  }

  GetDrawBuyList(): readonly boolean[] {
    return this.state.bought
  }

  GetMountDrawItemList(): readonly number[] {
    return this.state.items
  }

  IsFirstDraw(): boolean {
    return this.state.is_first_draw
  }

  GetDrawScore(): number {
    return this.state.score
  }

  GetCoinNextRefreshTime(): number {
    return this.state.coin_next_fresh_time
  }

  /**
   * The comparison is strict: at the very moment of the refresh time the draw is not free yet.
   */
  IsCoinDrawFree(): boolean {
    return this.state.coin_next_fresh_time < TimeUtil.ServerTime()
  }

  /**
   * The fourth config entry is the limit, and each draw type has its own count. A limit of 10 with
   * 3 draws made leaves 7. The result is not held at 0, so callers test with > 0 or <= 0.
   */
  GetDrawsLeft(type: MountDrawType): number {
    const [, , , limit] = this.GetMountDrawConfig(type)
    return limit - (type === MountDrawType.MDT_COIN ? this.state.coin_draw_count : this.state.gold_draw_count)
  }

  GetMountFacadeInfo(): MountFacadeInfo {
    return this.state.facade_info
  }

  GetMountFacadeList(): readonly MountFacade[] {
    return this.state.facade_list
  }

  IsFacadeActivited(facade_index: number): boolean {
    return this.state.facade_list.some(({ index }) => index === facade_index)
  }

  /** What all owned skins give together, by rising type. */
  GetFacadeAttrSums(): AttrPair[] {
    // The third config entry holds a skin's attributes; a skin without config adds nothing.
    return SumAttrs(this.state.facade_list.flatMap(({ index }) => this.GetFacadeConfig(index)?.[2] ?? []))
  }
}
