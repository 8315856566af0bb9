/*
 * Reads the gems' config table for the rest of the feature and works out what depends on several
 * of its parts, such as the cost of a wash or the return for a dismantled gem. The lookups go
 * through GetBasicConfig, which gives undefined while the table or the named part is absent;
 * callers then fall back to an empty list, an empty text, a placeholder word or undefined. Nothing
 * is kept between calls, so a table that arrives later is used from the next call on.
 */
import type { Tables } from '../../../generated/tables'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { Lan } from '../../core/text/Language'
import type { AttrPair, GemWord, SuitEffect } from '../../declarations/features/gemstones'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { GemstoneFbChapter, GemstoneItemInfo } from './records'

type Table = Tables['config_gemstone']

const MISSING = 'None'
/**
 * Rates are held in ten-thousandths, so 5000 means a half.
 */
const WHOLE = 10_000

/**
 * Finds the multiplier listed for a key. A key without a row, or a missing list, gives 1 and so
 * leaves the product unchanged.
 */
const FactorOf = (rows: readonly (readonly [number, number])[] = [], key: number): number =>
  rows.find(([own]) => own === key)?.[1] ?? 1

/** The look-ups in the gems' table. What it lacks is empty. A `star_index` counts from 0, a `star` from 1. */
export class GemstoneTables {
  GetBasicConfig<K extends keyof Table>(name: K): Table[K] | undefined {
    return JsonConfigManager.GetInstance().GetJson('config_gemstone')?.[name]
  }

  GetWordByKey(key: GemWord, ...args: (string | number)[]): string {
    return Lan(this.GetBasicConfig('words')?.[key] ?? MISSING, ...args)
  }

  GetGemstoneLevelName(level: number): string {
    return this.GetBasicConfig('level_name')?.[level] ?? MISSING
  }

  GetSuitName(suit_id: number): string {
    return this.GetBasicConfig('suit_name')?.[suit_id] ?? ''
  }

  /**
   * Tests with `||`, so that the empty text GetSuitName gives for an unknown suit also turns into
   * the placeholder.
   */
  GetSuitNameBySuitId(suit_id: number): string {
    return this.GetSuitName(suit_id) || MISSING
  }

  GetTabWord(key: number): string {
    return this.GetBasicConfig('tab_words')?.[key] ?? ''
  }

  GetBoardSymbolIcon(suit_id: number, hole_index: number): string {
    return this.GetBasicConfig('board_symbol_icons')?.[suit_id]?.[hole_index] ?? ''
  }

  /**
   * The table numbers the holes from 1 while callers count from 0, so hole_index 2 finds the row
   * of hole 3. An unknown hole or a star beyond the row gives an empty pair, which callers can
   * still take apart.
   */
  GetGemstoneBaseAttr(hole_index: number, star_index: number): AttrPair | [] {
    return this.GetBasicConfig('base_attr')?.find(([hole]) => hole === hole_index + 1)?.[1][star_index] ?? []
  }

  GetRandAttrConfig(attr_id: number, star_index: number): readonly [base: number, max: number, add: number] | [] {
    return this.GetBasicConfig('rand_attr')?.find(([id]) => id === attr_id)?.[2][star_index] ?? []
  }

  /**
   * Takes the star from 1 and compares it as it is with the row's own, unlike the lookups by
   * star_index that pick a place in a list.
   */
  GetGemstoneSuitConfig(suit_id: number, star: number): readonly SuitEffect[] {
    return this.GetBasicConfig('suit_info')?.find(row => row[0] === suit_id && row[1] === star)?.[2] ?? []
  }

  GetGemstoneSkillDesc(skill_id: number): { name?: string; desc?: string } {
    return this.GetBasicConfig('skill_desc')?.[skill_id] ?? {}
  }

  GetGemstoneSkillParam(skill_id: number, star_index: number): readonly number[] {
    return this.GetBasicConfig('skill_info')?.find(([id]) => id === skill_id)?.[1][star_index] ?? []
  }

  /** What a skill does at that many stars. */
  GetSkillText(skill_id: number, star: number): string {
    // Without numbers for that star the text is empty, so a description never shows with its gaps
    // unfilled.
    const params = this.GetGemstoneSkillParam(skill_id, star - 1)
    return params.length ? Lan(this.GetGemstoneSkillDesc(skill_id).desc ?? '', ...params) : ''
  }

  GetGemstoneWashConsume(star_index: number): Table['wash_consume'][number] | [] {
    return this.GetBasicConfig('wash_consume')?.[star_index] ?? []
  }

  /** The money and the material for one wash with so many locks. */
  GetWashCost(star: number, lock_num: number): ItemPair[] {
    // Locks multiply the material and leave the money alone: with 4 of the material and a factor
    // of 2 for one lock, the wash takes 8. A star without a row costs an empty list.
    const [, money = 0, material] = this.GetGemstoneWashConsume(star - 1)
    if (!material) return []
    return [
      [this.GetBasicConfig('money_id') ?? 0, money],
      [material[0], material[1] * FactorOf(this.GetBasicConfig('wash_lock_consume'), lock_num)],
    ]
  }

  GetGemstoneDecomposeNum(gem: GemstoneItemInfo): ItemPair | undefined {
    // A gem unknown to the config gets star 0, whose index of -1 finds no row, and so the result
    // is undefined.
    const { star = 0, level = 0 } = gem.GetGemstoneConfig() ?? {}
    const [, , material] = this.GetGemstoneWashConsume(star - 1)
    if (!material) return undefined
    const base =
      (this.GetBasicConfig('decompose_base_return') ?? 0) *
      FactorOf(this.GetBasicConfig('decompose_star_info'), star) *
      FactorOf(this.GetBasicConfig('decompose_level_info'), level)
    // Counts each wash at the amount without locks, since the gem carries only the number of its
    // washes. With a base of 30, 3 washes of 4 and a rate of 5000, the return is 30 + 12 * 0.5 =
    // 36.
    const washed = GemstoneItemInfo.GetGemstoneWashCount(gem.item_info) * material[1]
    return [material[0], base + (washed * (this.GetBasicConfig('decompose_wash_return_rate') || WHOLE)) / WHOLE]
  }

  GetIllustratedData(star_index: number): Table['illustrate_info'][number] {
    return this.GetBasicConfig('illustrate_info')?.[star_index] ?? []
  }

  GetFbConfig(): Table['fb_info'] | undefined {
    return this.GetBasicConfig('fb_info')
  }

  GetFbMaxBuyDailyPassCountNum(): number {
    return this.GetFbConfig()?.buy_daily_pass_num_need_gold.length ?? 0
  }

  /**
   * The list holds one price for each purchase of the day, so the count already bought is the
   * index of the next price. Once all are bought it gives undefined.
   */
  GetFbBuyDailyPassCountNeedGold(buy_count: number): number | undefined {
    return this.GetFbConfig()?.buy_daily_pass_num_need_gold[buy_count]
  }

  GetFbPassConfigByIndex(fb_index: number): Table['fb_info']['pass_info'][number] | undefined {
    return this.GetFbConfig()?.pass_info[fb_index]
  }

  /**
   * An index outside the list builds a chapter from no numbers instead of failing.
   */
  GetFbChapter(fb_index: number): GemstoneFbChapter {
    const [chapter, section] = this.GetFbPassConfigByIndex(fb_index) ?? []
    return new GemstoneFbChapter(chapter, section)
  }

  GetFbPassRewardList(fb_index: number): readonly ItemPair[] {
    return this.GetFbPassConfigByIndex(fb_index)?.[3] ?? []
  }

  GetFbChapterRewardConfig(): Table['fb_info']['chapter_reward'] {
    return this.GetFbConfig()?.chapter_reward ?? []
  }

  GetFbChapterRewardNeedChapter(reward_index: number): GemstoneFbChapter {
    return new GemstoneFbChapter(...(this.GetFbChapterRewardConfig()[reward_index]?.[0] ?? []))
  }

  GetDrawConfig(): Table['draw_info'] | undefined {
    return this.GetBasicConfig('draw_info')
  }

  GetDrawNoOpenTIP(): string {
    return this.GetDrawConfig()?.need_chapter_TIP ?? ''
  }

  GetDrawNeedChapter(): GemstoneFbChapter {
    return new GemstoneFbChapter(...(this.GetDrawConfig()?.need_chapter ?? []))
  }
}
