/*
 * Answers questions about mounts from two JSON tables, config_mounts with an entry for each mount
 * id and config_mount_view with words, prices and rules. It holds no state: a getter fetches its
 * table anew and supplies a fallback when the table or the entry is absent. Several getters build
 * on GetMountInfoConfig, and the swallow rules go through the color it yields. Indexing differs
 * between the lists, some starting at color 1 and others using the number as it is, so check the
 * getter before passing a color.
 */
import type { Tables } from '../../../generated/tables'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { Lan } from '../../core/text/Language'
import {
  type AdvanceConfig,
  type DrawConfig,
  type FacadeConfig,
  type FacadeModelConfig,
  MountAdvanceIconFrame,
  type MountConfig,
  MountDrawIconFrame,
  type MountDrawType,
  MountGridIconFrame,
} from '../../declarations/features/mounts'

/**
 * Taken from the table's own type, so a key that the table lacks fails to compile.
 */
export type MountWordKey = keyof Tables['config_mount_view']['words']

/**
 * Called inside the getters, not once at load, so each answer reflects what GetJson returns at
 * that moment.
 */
const table = () => JsonConfigManager.GetInstance().GetJson('config_mount_view')

/** What the two tables of the mounts say. Where they say nothing, the answer is empty, 0 or, for a color, -1. */
export class MountTables {
  /** With its places filled. */
  GetWords(key: MountWordKey, ...args: (string | number)[]): string {
    return Lan(table()?.words[key] ?? '', ...args)
  }

  GetTabBtnWord(tab_index: number): string {
    return table()?.tab_btn_words[tab_index] ?? ''
  }

  GetMountInfoConfig(mount_id: number): MountConfig | null {
    return JsonConfigManager.GetInstance().GetJson('config_mounts')?.[mount_id] ?? null
  }

  GetMountNameById(mount_id: number): string {
    return this.GetMountInfoConfig(mount_id)?.name ?? ''
  }

  GetMountColorByMountID(mount_id: number): number {
    // An unknown mount gets -1, which GetOffer treats like 0: the card counts as empty.
    return this.GetMountInfoConfig(mount_id)?.color ?? -1
  }

  GetMountAvatar(mount_id: number): number {
    return this.GetMountInfoConfig(mount_id)?.avatar ?? 0
  }

  GetMountResID(mount_id: number): number {
    return this.GetMountInfoConfig(mount_id)?.res_id ?? 0
  }

  GetIconFrameByQuality(color: number): string {
    return MountGridIconFrame[color] ?? ''
  }

  GetDrawIconFrameByQuality(color: number): string {
    return MountDrawIconFrame[color] ?? ''
  }

  GetAdvanceIconFrameByQuality(color: number): string {
    return MountAdvanceIconFrame[color] ?? ''
  }

  GetFoodItemID(): number {
    return table()?.food_item_id ?? 0
  }

  /** The food that it takes to reach each level. */
  GetUpgradeConfig(): readonly number[] {
    return table()?.upgrade_info ?? []
  }

  GetScoreConfig(): Record<string, readonly number[]> {
    return table()?.score_config ?? {}
  }

  /** Food by color - 1 and level. */
  GetSellConfig(): readonly (readonly number[])[] {
    return table()?.sell_info ?? []
  }

  GetPosPrice(pos_num: number): number {
    // Reads the entry at pos_num itself, with no shift by one.
    return table()?.warehouse_buy_info[pos_num] ?? 0
  }

  /** Food an hour. */
  GetExploreSpeed(color: number): number {
    // Colors start at 1 while the list starts at 0, so color 1 reads entry 0. Color 0 would read
    // entry -1, which is undefined and becomes 0.
    return table()?.explore_speed[color - 1] ?? 0
  }

  GetExploreOpenLevel(slot: number): number {
    return table()?.explore_levels[slot] ?? 0
  }

  GetMaxExploreFood(): number {
    return table()?.max_explore_food ?? 0
  }

  GetDrawBuyItemID(): number {
    return table()?.mount_buy_item_id ?? 0
  }

  GetDrawBuyPriceByQuality(color: number): number {
    // Shifted like the explore speed: color 3 reads entry 2, and the -1 of an unknown mount ends
    // up at price 0.
    return table()?.mount_price[color - 1] ?? 0
  }

  GetMountDrawConfig(type: MountDrawType): DrawConfig {
    // The fallback keeps the full shape of five parts, so a caller can take it apart without a
    // check.
    return table()?.mount_draw[type] ?? [0, 0, 0, 0, []]
  }

  /** The mounts that the draws can bring, if that is known. */
  GetDrawnMounts(color: number): readonly number[] {
    // Indexed by the color itself, unlike the price list above, which subtracts 1.
    return table()?.drawn_mounts[color] ?? []
  }

  GetMountDrawItemInfoConfig(): [item_id: number, full_score: number] {
    return table()?.mount_draw_item_info ?? [0, 0]
  }

  GetMountAdvanceConfig(mount_id: number): AdvanceConfig | [] {
    // Searches by the id in each row's first place. A mount without a row gives an empty array,
    // whose parts read as undefined when taken apart.
    return table()?.mount_advance.find(([id]) => id === mount_id) ?? []
  }

  MountCanSwallow(mount_id: number): boolean {
    // Depends on the mount's color alone, so all mounts of one color get the same answer. The `!!`
    // turns the undefined of an absent table into false.
    return !!table()?.mount_swallow.swallow_open_quality.includes(this.GetMountColorByMountID(mount_id))
  }

  MountCanBeSwallow(mount_id: number): boolean {
    // Uses a list of its own, so a color may be able to feed others without being able to grow, or
    // the reverse.
    return !!table()?.mount_swallow.swallow_quality.includes(this.GetMountColorByMountID(mount_id))
  }

  GetFacadeConfigList(): readonly FacadeConfig[] {
    return table()?.mount_facade_info ?? []
  }

  GetFacadeConfig(facade_index: number): FacadeConfig | undefined {
    // Goes by position in the list, whereas GetFacadeConfigById searches for the id; the two
    // numbers are not interchangeable.
    return this.GetFacadeConfigList()[facade_index]
  }

  GetFacadeConfigById(facade_id: number): FacadeConfig | null {
    return this.GetFacadeConfigList().find(([id]) => id === facade_id) ?? null
  }

  GetFacadeModelConfig(facade_id: number): FacadeModelConfig | undefined {
    return table()?.mount_facade_model_info[facade_id]
  }

  GetMountAvatarResID(facade_id: number): number {
    return this.GetFacadeModelConfig(facade_id)?.res_id ?? 0
  }

  GetMountFacadeAvatar(facade_id: number): number {
    return this.GetFacadeModelConfig(facade_id)?.avatar ?? 0
  }
}
