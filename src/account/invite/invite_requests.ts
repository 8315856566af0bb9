/*
 * Sends one signed request to the invite endpoint of the current edition and passes the parsed
 * reply on. RequestInvite gathers role, account and time, signs them, and lets Parse read the
 * answer only after the code, the text and the role have been checked.
 */
import { md5 } from 'js-md5'
import { LogUtil } from '../../core/logs/LogUtil'
import { TimeUtil } from '../../core/TimeUtil'
import type { InviteAction, InviteReply } from '../../declarations/features/invites'
import { PublicClass } from '../../declarations/PublicClass'
import { PhpNet } from '../../net/PhpNet'
import { BackendUrl, PlatformConfig } from '../../platform/platform_config'
import { GetEdition } from './editions'

const TAG = 'InviteFriendCtrl'
/** In this order, as far as a request has them. */
const SIGNED = [
  'action',
  'code',
  'ditch_name',
  'plat_cname',
  'plat_user_name',
  'role_id',
  'server_id',
  'gift',
  'time',
] as const

interface Extra {
  code?: string
  gift?: number
  nums?: number
}

const OwnId = () => PublicClass.MainRoleInfo.GetInstance().GetMainRoleId()

/** Asks the invite endpoint. A failure calls nobody back, nor does a reply that comes when another role plays. */
export function RequestInvite<Action extends InviteAction>(
  action: Action,
  extra: Extra,
  answered: (reply: InviteReply<Action>) => void,
): void {
  // Kept from the moment of asking, to be compared with the id current when the answer comes.
  const id = OwnId().Clone()
  const params = {
    action,
    plat_cname: id.platform_id,
    ditch_name: PlatformConfig.DitchName,
    plat_user_name: PhpNet.GetChannelAccount(),
    server_id: id.server_id,
    role_id: id.role_id,
    time: Math.floor(TimeUtil.ServerTime()),
    ...extra,
  }
  LogUtil.Info(TAG, params)
  // A field the request lacks joins as nothing, while a gift of 0 is signed as 0. The nums field
  // is sent but not signed.
  const sign = md5([...SIGNED.map(name => params[name]), PlatformConfig.Php_Key].join(''))
  PhpNet.RequestPhp(BackendUrl(GetEdition().path), false, { ...params, sign }, null, (code, text) => {
    if (code !== 1 || !text || !id.Equal(OwnId())) return
    LogUtil.Info(TAG, text)
    const reply = Parse(text)
    if (reply) answered(reply)
  })
}

function Parse(text: string): object | null {
  try {
    const reply: unknown = JSON.parse(text)
    // JSON null also has the type object; the caller's truth test drops it.
    return typeof reply === 'object' ? reply : null
  } catch {
    return null
  }
}
