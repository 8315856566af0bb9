/*
 * Reads the star stone table from the JSON store and turns its positional rows into named records,
 * maps and prices. Lookups start from the same function, which may find no table; the getters then
 * answer with empty lists, zeros, null or undefined. Star maps are kept after the first read that
 * finds rows, while the other getters read the table afresh at each call.
 */
import type { Tables } from '../../../generated/tables'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { Lan } from '../../core/text/Language'
import { ReadStarMap, type StarMapConfig } from '../../declarations/features/star_maps'
import type { OfferLook, Price } from '../../declarations/features/star_stones'

const TABLE = 'minigame/starstone/config_star_stone'
type Table = Tables[typeof TABLE]

export interface StarStoneBuyConfig extends OfferLook {
  star_stone_buy_id: number
  quality: number
  consume_item_id: number
  consume_item_num: number
  may_remind: boolean
}

const table = () => JsonConfigManager.GetInstance().GetJson(TABLE)

/** What the table of the star stones says. */
export class StarStoneTables {
  private star_map_config = new Map<number, StarMapConfig>()

  GetBasicConfig<K extends keyof Table>(config_name: K): Table[K] | undefined {
    return table()?.[config_name]
  }

  /** With its places filled. */
  GetWordByKey(index: number, ...args: (string | number)[]): string {
    return Lan(this.GetBasicConfig('config_word')?.[index] || 'None', ...args)
  }

  /** By ascending id. */
  GetStarMapConfig(): ReadonlyMap<number, StarMapConfig> {
    // An empty map counts as not read yet, so a call that comes before the table doesn't fix an
    // empty answer for good.
    if (!this.star_map_config.size) {
      // Filtering makes a new array, so the sort leaves the table's own order alone.
      const rows = (this.GetBasicConfig('star_map_info') ?? []).filter(Boolean).sort((a, b) => a[0] - b[0])
      this.star_map_config = new Map(rows.map(row => [row[0], ReadStarMap(row)]))
    }
    return this.star_map_config
  }

  GetStarMapConfigByMapId(map_id: number): StarMapConfig | null {
    return this.GetStarMapConfig().get(map_id) ?? null
  }

  GetStarMapQuality(map_id: number): number | undefined {
    return this.GetStarMapConfigByMapId(map_id)?.quality
  }

  GetStarStoneBuyInfoList(): StarStoneBuyConfig[] {
    // The flags stand in a list of their own and are matched by row position; a row without a flag
    // counts as 1 and may remind.
    const reminds = this.GetBasicConfig('star_stone_buy_info_is_need_remind')
    return (this.GetBasicConfig('star_stone_buy_info') ?? []).flatMap(
      ([star_stone_buy_id, quality, , [consume_item_id, consume_item_num], , look], place) => ({
        ...look,
        star_stone_buy_id,
        quality,
        consume_item_id,
        consume_item_num,
        may_remind: (reminds?.[place] ?? 1) > 0,
      }),
    )
  }

  /** The three items that buy stones, each with the count from which it is worth a red dot; 0 is never. */
  GetBuyItems(): [item_id: number, remind_num: number][] {
    const config = table()
    if (!config) return []
    return [
      [config.consume_item_id, config.consume_item_id1_need_remind_num],
      [config.consume_item_id2, config.consume_item_id2_need_remind_num],
      [config.consume_item_id3, config.consume_item_id3_need_remind_num],
    ]
  }

  /** A level that the table leaves out costs nothing. */
  GetTransformCost(level: number): Price {
    // The first half of the price comes from the first filled row, whatever the level; only the
    // second half follows the level asked for.
    const rows = this.GetBasicConfig('star_stone_transform_info') ?? []
    return [rows.find(Boolean)?.[1][0] ?? 0, rows.find(row => row[0] === level)?.[1][1] ?? 0]
  }
}
