/*
 * Picks the invite endpoint with its gift window, and decides whether inviting is offered, from
 * platform flags and the navigation config. Both functions read these afresh on each call, so a
 * changed flag shows in the next answer.
 */
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { ConfigPhp } from '../../declarations/ConfigPhp'
import { IconType } from '../../declarations/IconType'
import { GameUtil } from '../../platform/GameUtil'
import { PlatformConfig } from '../../platform/platform_config'
import { PlatformSDK } from '../../platform/platform_sdk'

const MINI_GAME = { path: ConfigPhp.WXInviteFriend, gift_view: 'WxInvitationGiftView' }
const OVERSEAS = { path: ConfigPhp.ENInviteFriend, gift_view: 'EnInvitationGiftView' }
const DEFAULT = { path: ConfigPhp.InviteFriend, gift_view: 'InvitationGiftView' }

/** Each edition of the game has an invite endpoint and a window of gifts of its own. */
export function GetEdition(): { path: string; gift_view: string } {
  // Tested first, so a mini-game keeps its own endpoint even where IsENPlatform holds too.
  if (PlatformSDK.onMiniGame) return MINI_GAME
  return GameUtil.IsENPlatform() ? OVERSEAS : DEFAULT
}

/** Whether players here may share and invite at all. */
export function CheckBaseOpen(): boolean {
  if (GameUtil.IsIosShenhefu() || !GameUtil.IsWXSDKShowPay()) return false
  if (GameUtil.IsWXPlatform() && !PlatformSDK.onWxMiniGame) return false
  if (GameUtil.IsSQPlatform() && !PlatformSDK.onQQMiniGame) return false
  const channels: Partial<Record<string, Record<number, number>>> =
    JsonConfigManager.GetInstance().GetJson('minigame/config_main_navigate')?.right_menu_icon_visible ?? {}
  // With neither an own entry nor a default, inviting is open. A table without the invitation icon
  // gives NaN, which isn't 1, so it is closed.
  const icons = channels[PlatformConfig.DitchName] ?? channels.default
  return !icons || Number(icons[IconType.InvitationGift]) === 1
}
