import { md5 } from 'js-md5'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { page } from '../../engine'
import { ErrorUrl } from '../../platform/platform_config'

/** A fault in every frame must flood neither the player's line nor the endpoint. */
const PERIOD = 60_000
const MOST_IN_PERIOD = 10

/** The messages of the last period, with their times. */
const sent = new Map<string, number>()

function MaySend(message: string): boolean {
  const now = Date.now()
  for (const [old, time] of sent) if (Math.abs(now - time) >= PERIOD) sent.delete(old)
  if (sent.has(message) || sent.size >= MOST_IN_PERIOD) return false
  sent.set(message, now)
  return true
}

/** Sends one message to the error endpoint. Nothing comes back, and a failed report is never reported itself. */
export function SendErrorReport(message: string): void {
  const { PhpNet, PlatformAdapter, TimeUtil } = PublicClass
  if (!PhpNet || !MaySend(message)) return
  PhpNet.RequestPhp(ErrorUrl(), false, {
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
