import { LogUtil } from '../core/logs/LogUtil'
import { Channel } from '../declarations/channels'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { page, request } from '../engine'
import { PlatformConfig } from '../platform/platform_config'
import { PlatformSDK } from '../platform/platform_sdk'
import { UserInfo } from '../role/UserInfo'
import { type Asked, NoteAsked } from './Asked'

type Params = Record<string, string | number | boolean | null | undefined>

/**
 * -1: the request failed. 1 alone: the reply was empty. 1 with a text: the reply as it came, usually JSON for the
 * caller to parse. 1 with a state and a value: the backend's envelope.
 */
export type PhpCallback = (code: 1 | -1, state?: string, value?: any) => void

const ATTEMPT_TIMEOUT = 15_000
const ATTEMPTS = 3
/** "state='": the state stands behind it, in quotes. */
const STATE_START = 7

/** Operators write hosts with or without a protocol and a slash at the end. */
export const BareHost = (address: string): string => address.replace(/^(\w+:)?\/\/|\/+$/g, '')

/** The client's requests to the web backend. */
export class PhpNet {
  /** Stands before bare paths: "//host/". */
  private static base_url = `//${globalThis.location?.host ?? 'localhost'}/`

  static SetBaseUrl(url: string): void {
    PhpNet.base_url = `//${BareHost(url)}/`
  }

  static GetBaseUrl(): string {
    return PhpNet.base_url
  }

  /** The proof of login. Nobody gives a typed account one, so the login server's key stands in for it alone. */
  static GetTicket(): string {
    const { ticket, is_typed } = Global.LoginHelp
    return ticket ?? (is_typed ? UserInfo.session_key : '')
  }

  /** The account's name behind that of its channel. */
  static GetChannelAccount(): string {
    const { LoginHelper } = PublicClass
    const account = Global.LoginHelp.plat_user_name || LoginHelper.GetInstance().GetAccountName()
    return `${LoginHelper.GetLoginDitchName()}_${account}`
  }

  /** Whether everything has to go over secure connections. */
  static IsHttps(): boolean {
    return PlatformSDK.onMiniGame || page.protocol === 'https:'
  }

  /** With the page's own protocol where it has none, and on the chosen server where it is a bare path. */
  static FullAddress(url: string): string {
    let address = url
    if (!/https?:\/\//.test(url)) {
      address = (PhpNet.IsHttps() ? 'https:' : 'http:') + (url.startsWith('//') ? url : PhpNet.base_url + url)
    }
    return PlatformConfig.DitchName === Channel.BackendTest ? address.replace('gametool', 'gametool_test') : address
  }

  /**
   * `url` is a full address, one that begins with "//", or a path on the chosen server. `params` are plain values,
   * encoded here; one with the name of a common parameter takes its place.
   */
  static RequestPhp(
    url: string,
    is_post: boolean,
    params: Params | null = null,
    caller: object | null = null,
    callback: PhpCallback | null = null,
  ): void {
    const query = Object.entries({ ...CommonParams(), ...params })
      .map(([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`)
      .join('&')
    const asked: Asked = {}
    // Nobody waits for what is only reported.
    if (callback) NoteAsked(() => asked)
    Send(PhpNet.FullAddress(url), is_post, query, ATTEMPTS, text => {
      asked.OnReply?.()
      callback?.apply(caller, Unpack(url, text))
    })
  }
}

function CommonParams(): Params {
  const { LoginHelper } = PublicClass
  const { time, cm } = Global.LoginHelp
  const login_ditch_name = LoginHelper.GetLoginDitchName()
  return {
    ticket: PhpNet.GetTicket(),
    plat_cname: UserInfo.plat_name,
    ditch_name: PlatformConfig.DitchName,
    login_ditch_name,
    time,
    plat_user_name: PhpNet.GetChannelAccount(),
    s_id: UserInfo.server_id || 0,
    cm: cm || '0',
  }
}

/** Asks again when nobody answered in time, not after an error. `done` gets null when the request failed. */
function Send(address: string, is_post: boolean, query: string, attempts: number, done: (text: string | null) => void) {
  const answered = (result: string, text: string, status: number) => {
    if (result === 'timeout' && attempts > 1) return Send(address, is_post, query, attempts - 1, done)
    if (result !== 'ok') LogUtil.Warn('PhpNet', `Request ${result}`, address, status)
    done(result === 'ok' ? text : null)
  }
  const options = { timeout: ATTEMPT_TIMEOUT, done: answered }
  if (!is_post) return request(`${address}?${query}`, options)
  const headers: [string, string][] = [['content-type', 'application/x-www-form-urlencoded']]
  request(address, { ...options, method: 'POST', body: query, headers })
}

/** The envelope is `state='0'&data={...}`, percent-encoded. A damaged one is reported and counts as a failure. */
function Unpack(url: string, text: string | null): Parameters<PhpCallback> {
  if (text === null) return [-1]
  if (!text) return [1]
  const reply = Decode(text)
  const split = reply.indexOf('&')
  if (split < 0 || IsJson(text)) return [1, text]
  const data = reply.slice(split + 1)
  const json = data.slice(data.indexOf('=') + 1)
  if (!json) return [1, text]
  try {
    return [1, reply.slice(STATE_START, split - 1), JSON.parse(json)]
  } catch {
    LogUtil.LogUpLoadNew(false, 'RequestPhp parse error: ', url, json)
    return [-1]
  }
}

function Decode(text: string): string {
  try {
    return decodeURIComponent(text)
  } catch {
    LogUtil.Warn('PhpNet', 'RequestPhp url error: ')
    return text
  }
}

function IsJson(text: string): boolean {
  try {
    JSON.parse(text)
    return true
  } catch {
    return false
  }
}
