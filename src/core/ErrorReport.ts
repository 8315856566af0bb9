import { md5 } from 'js-md5'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { page } from '../engine'
import { PlatformConfig } from '../platform/platform_config'

/** Sends one message to the error endpoint. Nothing comes back, and a failed report is never reported itself. */
export function SendErrorReport(message: string): void {
  const { PhpNet, PlatformAdapter, TimeUtil } = PublicClass
  if (!PhpNet || !PlatformConfig.ErrorUrl) return
  PhpNet.RequestPhp(PlatformConfig.ErrorUrl, false, {
    sys_type: PlatformAdapter.GetPlatForm(),
    res_ver: Global.ResVersion,
    code_type: 'js',
    error_id: md5(message),
    msg: message,
    cur_time: TimeUtil.ServerTime(),
    code_ver: '0000',
    userAgent: page.userAgent,
    language: page.language,
    projectRoot: `${page.protocol}//${page.host}`,
    url: page.url,
  })
}
