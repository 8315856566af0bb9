/*
 * Gives other features one shared access to the icon table and passes each question on to
 * IconManagerData without keeping anything itself.
 */
import type { IconConfig } from '../../declarations/IconConfig'
import type { IconType } from '../../declarations/IconType'
import { IconManagerData } from './IconManagerData'

/** Tells features what the table of icons says about them. */
export class IconManagerCtrl {
  private static _Instance: IconManagerCtrl | null = null

  static GetInstance(): IconManagerCtrl {
    IconManagerCtrl._Instance ??= new IconManagerCtrl()
    return IconManagerCtrl._Instance
  }

  /**
   * Undefined if the table has no such feature.
   */
  GetIconConfig(icon_type: IconType | null | undefined): IconConfig | undefined {
    return IconManagerData.GetInstance().GetIconConfig(icon_type)
  }
}
