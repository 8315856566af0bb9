/*
 * Passes statistics, text checks, sharing, permission and group requests to the functions that a
 * mini-game host puts on the page. Each method first checks the PlatformSDK flags for its host, so
 * these must be set before the first call. On another host the calls do nothing, except the text
 * check, which still answers. Missing role and server data is filled in from the game's
 * controllers.
 */
import { PublicClass } from '../declarations/PublicClass'
import { hostPage } from './host_page'
import { PlatformSDK } from './platform_sdk'

/** The statistics' type for an ad that was watched to its end. */
export const WATCHED_AD = 11
const AD_TYPE = 2

/** Calls that only the mini-game hosts take. A function that the host's page lacks is skipped. */
export const miniGame = {
  // Ids given by the caller win over the current role's. The level is left out when undefined, and
  // `event` and `add` go only as a pair: an event without `add` sends neither. `adType` goes along
  // only with WATCHED_AD.
  WXStatistics(
    type?: number,
    level?: number,
    event?: string,
    add?: string | number,
    role_id?: number,
    server_id?: number,
  ): void {
    if (!PlatformSDK.onWxMiniGame) return
    const role = PublicClass.MainRoleInfo.GetInstance()
    hostPage.VarnelSdk?.statistics?.({
      type,
      roleId: role_id ?? role.GetMainRoleId().role_id,
      roleName: role.GetMainRoleNickName(),
      serverId: server_id ?? role.GetMainRoleId().server_id,
      ...(level === undefined ? {} : { level }),
      ...(event === undefined || add === undefined ? {} : { event, add }),
      ...(type === WATCHED_AD ? { adType: AD_TYPE } : {}),
    })
  },

  // The level is sent as text, and the zone's name is empty while no server is selected.
  QQStatistics(is_role_create: number, role_id?: number, server_id?: number): void {
    if (!PlatformSDK.onQQMiniGame) return
    const role = PublicClass.MainRoleInfo.GetInstance()
    hostPage.VarnelSdk?.statistics?.({
      zone_id: server_id ?? role.GetMainRoleId().server_id,
      zone_name: PublicClass.SelectServerCtrl.GetInstance().GetSelectServer()?.name ?? '',
      role_id: role_id ?? role.GetMainRoleId().role_id,
      role_name: role.GetMainRoleNickName(),
      role_level: String(role.GetLevel()),
      vip: '0',
      party_name: role.GetArmyName(),
      left_coin: PublicClass.MoneyCtrl.GetInstance().GetCoin(),
      is_role_create,
    })
  },

  /** Without a host that checks texts the answer is (false, false): the game's own filter decides. */
  QQMsgSecCheck(
    msg: string,
    caller: object,
    callback: (ok: boolean, checked: boolean) => void,
    reject: () => void,
  ): void {
    const checker = PlatformSDK.onQQMiniGame ? hostPage.VarnelSdk : undefined
    if (!checker?.msgSecCheck) {
      callback.call(caller, false, false)
      return
    }
    // `checked` is true here whatever the verdict, so the caller can tell a refusal by the host
    // from a text that no host has looked at.
    const passed = (ok: boolean) => callback.call(caller, ok, true)
    checker.msgSecCheck({ content: msg }, passed, () => reject.call(caller))
  },

  WXShareAppMessage(
    title: string,
    imageUrl: string,
    query: string,
    imageUrlId = '',
    toCurrentGroup: string | boolean = '',
    path = '',
  ): void {
    if (!PlatformSDK.onWxMiniGame) return
    hostPage.VarnelSdk?.shareAppMessage?.({ title, imageUrl, query, imageUrlId, toCurrentGroup, path })
  },

  QQShareAppMessage(title: string, imageUrl: string, query: string): void {
    // The picture's address goes under `url` here, but under `imageUrl` in WXShareAppMessage.
    if (PlatformSDK.onQQMiniGame) hostPage.VarnelSdk?.shareAppMessage?.({ title, url: imageUrl, query })
  },

  Authorize(caller: object, callback: () => void): void {
    // Outside a mini-game the callback never runs, so nothing essential may wait for it.
    if (PlatformSDK.onMiniGame) hostPage.VarnelSdk?.authorize?.(() => callback.call(caller))
  },

  OpenGroupProfile(
    groupId: string,
    caller: object,
    success: (result: unknown) => void,
    fail: (result: unknown) => void,
    complete: (result: unknown) => void,
  ): void {
    if (!PlatformSDK.onQQMiniGame) return
    // Binds all three to the caller; the order success, fail, complete is the order in which the
    // host receives them.
    const answers = [success, fail, complete].map(answer => (result: unknown) => answer.call(caller, result))
    hostPage.OpenGroupProfile?.(groupId, ...answers)
  },
}
