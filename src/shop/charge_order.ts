import { CookieKey } from '../core/CookieKey'
import { CookieWrapper } from '../core/CookieWrapper'
import { LogUtil } from '../core/logs/LogUtil'
import { TimeUtil } from '../core/TimeUtil'
import type { ChargePackage } from '../declarations/charge'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { PhpNet } from '../net/PhpNet'
import { MervoComsdkCtrl } from '../platform/MervoComsdkCtrl'
import { PlatformAdapter } from '../platform/PlatformAdapter'
import { BackendUrl, PlatformConfig } from '../platform/platform_config'
import { PlatformSDK } from '../platform/platform_sdk'
import { UserInfo } from '../role/UserInfo'

const TAG = 'ChongZhiCtrl'

/**
 * Whoever reads a local order number back must use the same values. They guard against slips and hide nothing. No two
 * letters become the same one.
 */
const SCRAMBLE = { first: 0x21, last: 0x7e, shift: 1 }
const CHECK = { multiplier: 131, modulus: 99_991 }

/** Values of the host that travel along unread. They may be secrets: no log gets them. */
type PassThrough = Record<'ext1' | 'ext2' | 'ext3', string>

/** What the host is asked to collect. */
interface Order extends Partial<PassThrough> {
  charge_id: number
  gold: number
  money: number
  paynum: string
}

/** The login's values win over an order's. */
function GetPassThrough(order: Partial<PassThrough> = {}): PassThrough {
  const of = (name: keyof PassThrough) => Global.LoginHelp[name] || order[name] || ''
  return { ext1: of('ext1'), ext2: of('ext2'), ext3: of('ext3') }
}

/** Plans count from 1 here; a pack of shells has the text "0". */
const GetPlanMark = ({ charge_plan }: ChargePackage): string =>
  JSON.stringify({ charge_plan: charge_plan ? charge_plan + 1 : '0' })

const GetAccount = () => ({
  ditch_name: PlatformConfig.DitchName,
  login_ditch_name: PublicClass.LoginHelper.GetLoginDitchName(),
  plat_user_name: UserInfo.platform_name,
  server_id: UserInfo.server_id,
})

/** The device makes the order's number, and nobody needs the backend's. */
export const IsLocalOrder = (): boolean => !PlatformConfig.PayMode || String(PlatformConfig.PayMode) === '0'

/** Gets an order number and hands the payment to the host; `done` gets false when the backend gives no order. */
export function Charge(pack: ChargePackage, exchange: number, done: (is_ordered: boolean) => void): void {
  if (!IsLocalOrder()) {
    GetChargeOrderString(pack, order => {
      if (order) OpenPaySdk(pack, exchange, order)
      done(!!order)
    })
    return
  }
  const { charge_id, diamond_num: gold, rmb_num: money } = pack
  OpenPaySdk(pack, exchange, { charge_id, gold, money, paynum: GetLocalChargeOrderString(pack) })
  done(true)
  GetChargeOrderString(pack, () => {})
}

function GetChargeOrderString(pack: ChargePackage, done: (order: Order | null) => void): void {
  const role = PublicClass.MainRoleInfo.GetInstance()
  const { charge_id, diamond_num: gold, rmb_num: money } = pack
  const { ditch_name, login_ditch_name, plat_user_name, server_id } = GetAccount()
  const extra = GetPlanMark(pack)
  const params = {
    ac: 'get_charge_gameno',
    ditch_name,
    role_id: role.GetMainRoleId().role_id,
    s_id: server_id,
    plat_id: UserInfo.platform_id,
    server_id,
    login_ditch_name,
    plat_user_name,
    PayMoney: gold,
    money,
    gold,
    charge_id,
    client_type: PlatformAdapter.getDeviceModel(),
    mac_address: '',
    system_type: 0,
    level: role.GetLevel(),
    ...GetPassThrough(),
    channel_id: PlatformConfig.PayChannelId,
    extra,
  }
  LogUtil.Info(TAG, 'GetChargeOrderString', { role_id: params.role_id, server_id, charge_id, gold, money, extra })
  PhpNet.RequestPhp(BackendUrl(`api/charge/${ditch_name}.php`), false, params, null, (_code, text) => {
    const order = ReadOrder(text)
    LogUtil.Info(
      TAG,
      'GetChargeOrderString',
      order ? [order.charge_id, order.gold, order.money, order.paynum] : 'no order',
    )
    done(order)
  })
}

/** A reply without a number is no order: the player would pay, and nobody could credit it. */
function ReadOrder(text = ''): Order | null {
  try {
    const { charge_id = 0, gold = 0, money = 0, paynum, ext1, ext2, ext3 } = JSON.parse(text)
    return paynum && paynum !== '0' ? { charge_id, gold, money, paynum: String(paynum), ext1, ext2, ext3 } : null
  } catch {
    return null
  }
}

function Scramble(text: string): string {
  const { first, last, shift } = SCRAMBLE
  return text.replace(/./gs, letter => {
    const code = letter.charCodeAt(0)
    return code >= first && code <= last ? String.fromCharCode(code + shift) : letter
  })
}

function GetLocalChargeOrderString(pack: ChargePackage): string {
  const { ditch_name, login_ditch_name, server_id } = GetAccount()
  const account = PublicClass.LoginHelper.GetInstance().GetPlatUserName() ?? ''
  const fields = [
    ditch_name,
    account,
    server_id,
    pack.rmb_num,
    GetPlanMark(pack),
    login_ditch_name,
    UserInfo.platform_id,
  ]
  const text = Scramble(fields.join('|'))
  let check = 0
  for (let i = 0; i < text.length; i++) check = (check * CHECK.multiplier + text.charCodeAt(i)) % CHECK.modulus
  return text + Scramble(`|${check}`)
}

function OpenPaySdk(pack: ChargePackage, exchange: number, order: Order): void {
  const { charge_id, gold, money, paynum } = order
  const { product_name, product_desc } = pack
  const role = PublicClass.MainRoleInfo.GetInstance()
  const { role_id, server_id } = role.GetMainRoleId()
  const [name, level, charge_plan] = [role.GetMainRoleName(), role.GetLevel(), GetPlanMark(pack)]
  const product = { money, gold, exchange, charge_id, product_name, product_desc }
  LogUtil.Info(TAG, 'OpenPaySdk', { ...product, paynum, role_id, name, server_id, level, charge_plan })

  // Written at once: the host's payment may end the page.
  CookieWrapper.GetInstance().SaveRoleAlwaysCookie(CookieKey.OPEN_PAY, 1)
  CookieWrapper.GetInstance().SaveCookieFile(0)

  const server_name = PublicClass.SelectServerCtrl.GetInstance().GetLastSelectedServer()?.name ?? ''
  if (Global.is_MervoComsdk) {
    const buyer = [server_id, server_name, role_id, name, level] as const
    const time = String(TimeUtil.GetCurTimeStamp())
    MervoComsdkCtrl.DoMERVOPay(...buyer, money, charge_id, time, exchange, paynum, product_desc, product_desc)
  } else {
    const buyer = [String(role_id), name, String(server_id), server_name, String(level)] as const
    PlatformSDK.Pay(money, gold, exchange, charge_id, product_name, product_desc, paynum, ...buyer)
  }

  const attempt = { ...GetPassThrough(order), paynum, rolename: name, amount: gold, price: money, charge_plan }
  const params = { ...GetAccount(), ac: 'charge_log', log_msg: JSON.stringify(attempt) }
  PhpNet.RequestPhp(BackendUrl('api/sdk_log.php'), false, params)
}
