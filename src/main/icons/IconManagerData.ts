/*
 * Reads the icon table and decides from channel, opening days and open_type whether an icon is
 * there. IsOpen asks in that order and stops at the first no. The lookup by feature is built on
 * first use and shared by all callers through the single instance.
 */
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { type IconConfig, IconOpenType } from '../../declarations/IconConfig'
import { IconType } from '../../declarations/IconType'
import { SysInfoType } from '../../declarations/messages'
import { PublicClass } from '../../declarations/PublicClass'
import { GameUtil } from '../../platform/GameUtil'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { Toast } from '../../ui/Toast'

const TIP_SHOWN_FROM = 1

/** The table of icons by feature, and whether an icon is there at all. Levels and tasks are the gate's affair. */
export class IconManagerData {
  private static _Instance: IconManagerData | null = null
  /**
   * Stays null until the table is there, so an early question does not fix an empty result. Once
   * built, it is not read again.
   */
  private entries: Map<IconType, IconConfig> | null = null

  static GetInstance(): IconManagerData {
    IconManagerData._Instance ??= new IconManagerData()
    return IconManagerData._Instance
  }

  GetIconsConfig() {
    return JsonConfigManager.GetInstance().GetJson('config_icons')
  }

  /** The groups may have their numbers as keys. */
  GetEntries(): IconConfig[] {
    // Removes two levels of grouping: [[[a, b]]] becomes [a, b].
    return Object.values(this.GetIconsConfig()?.Icons ?? []).flat(2)
  }

  /** Of two entries for a feature the first counts. */
  GetIconConfig(icon_type: IconType | null | undefined): IconConfig | undefined {
    if (!this.entries && this.GetIconsConfig()) {
      const entries = this.GetEntries().map(entry => [entry.id, entry] as const)
      // A Map keeps the last value set for a key, so the list is reversed to let the first entry
      // win.
      this.entries = new Map(entries.reverse())
    }
    return icon_type === IconType.Invalid ? undefined : this.entries?.get(icon_type!)
  }

  IsOpen(icon_type: IconType, show_tip = false): boolean {
    const entry = this.GetIconConfig(icon_type)
    if (!entry || !this.IsOnChannel(entry)) return false
    if (!IsInDays(entry)) {
      if (show_tip && entry.s_open_day) {
        const text = Lan(this.GetIconsConfig()?.IconsTips[TIP_SHOWN_FROM] ?? '', entry.s_open_day)
        Toast(text, SysInfoType.WARNING)
      }
      return false
    }
    if (entry.open_type !== IconOpenType.Custom) return true
    // Of the features with a custom test only ArenaCross has one here. Others stay closed.
    return icon_type === IconType.ArenaCross && PublicClass.ArenaCtrl.GetInstance().CheckCrossArenaOpen(entry, show_tip)
  }

  private IsOnChannel({ id, ditch_id }: IconConfig): boolean {
    const is_shielded = GameUtil.IsIosShenhefu() && this.GetIconsConfig()?.IosShenhefuShieldIcons.includes(id)
    return !is_shielded && (!ditch_id || ditch_id.includes(PlatformAdapter.GetDitchId()))
  }
}

function IsInDays({ s_open_day, e_open_day }: IconConfig): boolean {
  const today = TimeUtil.GetKaifuShowDay()
  // Both days are included, and a missing bound does not limit.
  return today >= (s_open_day ?? 0) && today <= (e_open_day ?? Number.POSITIVE_INFINITY)
}
