/*
 * Turns qualities, icon ids and item ids into picture paths, and looks up the number formats that
 * cells write with. The lookups by item id read the item's configuration first and then hand over
 * to the plain path builders. Apart from the shared instance no state is kept, so calls may come
 * in any order.
 */
import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { Global } from '../../../declarations/Global'
import { ItemType } from '../../../declarations/items'
import { PublicClass } from '../../../declarations/PublicClass'
import { GetItemConfig, type ItemConfig } from '../../../role/ItemConfig'

/** Frames, icons and number formats of items, for cells and for whatever shows an item without one. */
export class GridCtrl {
  private static _Instance: GridCtrl | null = null

  static GetInstance(): GridCtrl {
    GridCtrl._Instance ??= new GridCtrl()
    return GridCtrl._Instance
  }

  GetGridWordsConfig(): Record<number, string | number> | undefined {
    return JsonConfigManager.GetInstance().GetJson('config_grid')?.GridWords
  }

  GetIconFrameByQuality(quality: number): string {
    return `rsl_frame/quality${quality}.png`
  }

  GetIconResByIconID(icon: number | string): string {
    return `${Global.UIIconDirPath}item/${icon}.png`
  }

  GetIconResByItemId(item_id: number): string | undefined {
    const config = GetItemConfig(item_id)
    return config && this.GetIconResByIconID(config.icon)
  }

  /**
   * Undefined for an item without configuration. `quality` wins over `color`, even when it is 0:
   * with no quality and color 3 the path is `rsl_frame/quality3.png`.
   */
  GetIconFrameByItemId(item_id: number): string | undefined {
    const config = GetItemConfig(item_id)
    return config && this.GetIconFrameByQuality(config.quality ?? config.color ?? 0)
  }

  /** The quality by which names are coloured. */
  GetQualityByItemConfig(config: Partial<ItemConfig> | null | undefined): number {
    // A missing configuration counts as quality 0.
    const quality = config?.quality ?? config?.color ?? 0
    if (config?.type !== ItemType.PetRune) return quality
    return PublicClass.FightPetCtrl.GetInstance().GetRuneNameColorByQuality(quality)
  }
}
