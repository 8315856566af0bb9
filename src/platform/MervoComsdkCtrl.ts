import { LogUtil } from '../core/logs/LogUtil'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { page } from '../engine'
import { hostPage } from './host_page'
import { PlatformConfig } from './platform_config'

/** What happened to a role, as the SDK counts it. */
export enum MERVOReportType {
  MERVORT_ROLE_CREATE = 1,
  MERVORT_ROLE_LOGIN = 2,
  MERVORT_ROLE_LEVELUP = 3,
  MERVORT_ROLE_LOGOUT = 4,
  MERVORT_SELECT_SERVER = 5,
}

interface LoginAnswer {
  data: { uid: string; comsdk_time: string | number; comsdk_token: string }
}

const TAG = 'MervoComsdk'
const sdk = () => (Global.is_MervoComsdk ? hostPage.mervoH5JsSdk : undefined)

/** The maker's web SDK: login, payment and reports of a page in its H5 mode. Elsewhere nothing happens. */
export class MervoComsdkCtrl {
  /** Fetches and starts the SDK. A script that anybody on the way may change doesn't run. */
  static LoadSdk(): void {
    const { H5JsSdkURL, H5JsSdkIntegrity } = PlatformConfig
    LogUtil.Info(TAG, H5JsSdkURL)
    if (!H5JsSdkURL.startsWith('https://')) {
      LogUtil.Warn(TAG, 'The address of the SDK must begin with https://')
      return
    }
    page.loadScript(H5JsSdkURL, H5JsSdkIntegrity || null, ok => {
      if (ok) MervoComsdkCtrl.CreateMervoComsdk()
      else LogUtil.Warn(TAG, 'The SDK could not be loaded')
    })
  }

  /** The login reads what this leaves in the page's login data. */
  static CreateMervoComsdk(finish?: (ok: boolean) => void): void {
    sdk()?.init?.({
      success: ({ data }: LoginAnswer) => {
        LogUtil.Info(TAG, 'Logged in', data.uid)
        const { uid: user_id, comsdk_time, comsdk_token } = data
        hostPage.LoginInfo = { ...hostPage.LoginInfo, user_id, comsdk_time, comsdk_token }
        finish?.(true)
      },
      fail: () => {
        LogUtil.Info(TAG, 'Login failed')
        finish?.(false)
      },
    })
  }

  static DoMERVOPay(
    serverId: number,
    serverName: string,
    roleId: number,
    roleName: string,
    roleLevel: number,
    amount: number,
    productId: number | string,
    time: string,
    exchange: number,
    extraInfo: string,
    itemName: string,
    description: string,
  ): void {
    const role = { serverId, serverName, roleId, roleName, roleLevel }
    sdk()?.pay?.({ ...role, amount, productId, time, exchange, extraInfo, itemName, description })
  }

  static DoMERVOReportGameInfo(action: MERVOReportType): void {
    const reporter = sdk()
    if (!reporter?.passSerInfo) return
    const role = PublicClass.MainRoleInfo.GetInstance()
    const { server_id: serverId, role_id: roleId } = role.GetMainRoleId()
    const serverName = PublicClass.SelectServerCtrl.GetInstance().GetLastSelectedServer()?.name ?? ''
    const state = { serverId, serverName, roleId, roleName: role.GetMainRoleName(), roleLevel: role.GetLevel() }
    reporter.passSerInfo({ action, ...state, vipLevel: 0, fight: 0, extra: {} })
    LogUtil.Info(TAG, 'Reported', { action, ...state })
  }
}
