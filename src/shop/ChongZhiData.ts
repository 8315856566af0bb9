/*
 * Reads the purchase config and picks the part that applies to the current platform and channel.
 * Nothing is cached here, and a config that isn't there yields empty values rather than errors.
 */
import { JsonConfigManager } from '../core/JsonConfigManager'
import { CHARGE_PLAN_START_CHARGE_ID, type ChargePackage, type PackageTable } from '../declarations/charge'
import { GameUtil } from '../platform/GameUtil'
import { PlatformAdapter } from '../platform/PlatformAdapter'
import { PlatformConfig } from '../platform/platform_config'
import { PlatformSDK } from '../platform/platform_sdk'

export enum ChargeWord {
  VoucherQuestion = 60,
  /** The name of a caption picture. */
  PayCaption = 61,
}

/**
 * An entry that is empty or 0 counts as none, so the default block takes over.
 */
const OfChannel = <T>(block?: Record<string, T>): T | undefined => block?.[PlatformConfig.DitchName] || block?.default

/** What real money buys on this host, channel and server. */
export class ChongZhiData {
  GetChongZhiConfig() {
    return JsonConfigManager.GetInstance().GetJson('config_chong_zhi')
  }

  GetWord(key: ChargeWord): string {
    return this.GetChongZhiConfig()?.base_words[key] ?? ''
  }

  /**
   * The shenhefu table goes before all others and has no channels. The Apple table serves iOS
   * outside mini games only.
   */
  GetPackageInfo(): PackageTable | undefined {
    const config = this.GetChongZhiConfig()
    if (GameUtil.IsIosShenhefu()) return config?.shenhefu
    const is_apple = !PlatformSDK.onMiniGame && PlatformAdapter.GetPlatForm() === 'ios'
    return OfChannel(is_apple ? config?.apple_chong_zhi_info : config?.chong_zhi_info)
  }

  /** The packs of shells, by rising key. */
  GetGoldPackages(): [key: number, pack: ChargePackage][] {
    // Integer keys come out of an object in ascending order, which gives the promised sorting.
    // They are strings until converted.
    return Object.entries(this.GetPackageInfo() ?? {})
      .map(([key, pack]): [number, ChargePackage] => [Number(key), pack])
      .filter(([key]) => key < CHARGE_PLAN_START_CHARGE_ID)
  }

  /** With {p0} for the price. */
  GetPriceFormat(): string {
    return OfChannel(this.GetChongZhiConfig()?.ditch_use_unit) ?? ''
  }

  GetExchangeRatio(): number {
    return OfChannel(this.GetChongZhiConfig()?.recharge_ratio) ?? 0
  }

  /**
   * Unlike the other lookups this has no default: a channel that isn't listed is closed.
   */
  IsVoucherChargeOpen(): boolean {
    return !!this.GetChongZhiConfig()?.voucher_open_platform?.[PlatformConfig.DitchName]
  }
}
