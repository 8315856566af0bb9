import { LogUtil } from '../../core/logs/LogUtil'
import { Channel } from '../../declarations/channels'
import { page, randomInt } from '../../engine'
import { PlatformAdapter } from '../../platform/PlatformAdapter'
import { PlatformConfig } from '../../platform/platform_config'
import { PlatformSDK } from '../../platform/platform_sdk'

const TAG = 'InviteFriendCtrl'
const SHARE_CARDS = 3

/** Hands a card that carries the code to the mini-game host. Tells whether there was one. */
export function ShareCard(code: string): boolean {
  if (!PlatformSDK.onMiniGame) return false
  if (!code) {
    LogUtil.Info(TAG, 'no card to share: the invite code has not arrived')
    return false
  }
  const image = new URL(`resource/${PlatformConfig.DitchName}/share_${randomInt(0, SHARE_CARDS)}.jpg`, page.url).href
  const query = `invite_code=${encodeURIComponent(code)}`
  if (PlatformSDK.onQQMiniGame) PlatformAdapter.QQShareAppMessage('', image, query)
  else PlatformAdapter.WXShareAppMessage('', image, query)
  return true
}

/** Has the overseas app share a link, by which the service that counts installs knows who invited whom. */
export function ShareLink(): void {
  const invitation = {
    inviteEventKey: PlatformConfig.OM_INVITE_EVENT_KEY ?? '',
    inviteEventValue: '',
    // This channel's shell names the way of sharing; all others count it.
    inviteChannel: PlatformConfig.DitchName === Channel.English ? 'channel_normal' : 0,
  }
  PlatformAdapter.AppsFlyerShare(JSON.stringify(invitation), invitation, (...answer) => LogUtil.Info(TAG, ...answer))
}
