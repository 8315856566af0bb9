/*
 * Answers questions about the player's surroundings from the channel, the host page, the host
 * flags and the chosen server. Nothing is cached: each call reads the current values, so an answer
 * can change once another server is selected.
 */
import { Channel, ENGLISH_CHANNELS } from '../declarations/channels'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { hostPage } from './host_page'
import { PlatformConfig } from './platform_config'
import { PlatformSDK } from './platform_sdk'

/** Servers where the stores' reviewers play. */
const QQ_REVIEW_SERVER = 9997
const WX_REVIEW_SERVER = 9998
const IOS_REVIEW_SERVER = 9999

const ID_LENGTH = 8
const ID_FILLER = '31361022'

export enum DeviceLevel {
  None = 0,
  Low = 1,
  Mid = 2,
  High = 3,
}

/** Which edition, host or review server the player is on. */
export class GameUtil {
  /** Whether anything that costs real money may show. */
  static IsWXSDKShowPay(): boolean {
    // Decides before the login data is looked at, so `showPay` has no say on this server.
    if (GameUtil.IsQQShenhefu()) return GameUtil.GetPlatform() !== 'ios'
    if (isOnServer(WX_REVIEW_SERVER)) return false
    // Without login data payment shows; with it, only a `showPay` of 1 or '1' allows it.
    return !hostPage.SdkLoginData || Number(hostPage.SdkLoginData.showPay) === 1
  }

  static IsWXPlatform(): boolean {
    return PlatformConfig.DitchName === Channel.WXGame
  }

  static IsSQPlatform(): boolean {
    return PlatformConfig.DitchName === Channel.QQGame
  }

  static IsENPlatform(): boolean {
    return ENGLISH_CHANNELS.includes(PlatformConfig.DitchName)
  }

  static IsIosShenhefu(): boolean {
    return isOnServer(IOS_REVIEW_SERVER)
  }

  static IsQQShenhefu(): boolean {
    return isOnServer(QQ_REVIEW_SERVER)
  }

  static IsTestPlatform(): boolean {
    return Global.IsTestPlatform
  }

  /** The id by which players know each other and the customer service knows them. */
  static GetEncryptionID(server_id: number, role_id: number): string {
    if (PlatformSDK.onQQMiniGame) return `${server_id}_${role_id}`
    const { length } = String(role_id)
    // Role 345 has 3 digits and gets 5 of filler: '1', '3', '31361', '345' make '1331361345'. From
    // 8 digits on there is no filler; without `Math.max` a length of 9 would give a negative end
    // and `slice` would still return 7 digits.
    return `1${length}${ID_FILLER.slice(0, Math.max(ID_LENGTH - length, 0))}${role_id}`
  }

  static GetDeviceLevel(): DeviceLevel {
    // `??` keeps a reported `None`, which is 0.
    return hostPage.DeviceLevel ?? DeviceLevel.High
  }

  static GetPlatform(): string {
    return hostPage.platform ?? 'unknow'
  }
}

/**
 * `Number` lets an id held as text match too.
 */
const isOnServer = (id: number): boolean => Number(PublicClass.UserInfo.server_id) === id
