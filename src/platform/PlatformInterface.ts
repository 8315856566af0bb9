import { LogUtil } from '../core/logs/LogUtil'
import { PlatformSDK } from './platform_sdk'

interface Waiting {
  caller: object
  callback: () => void
}

/**
 * The channel of named requests to the native shells. A shell answers at once, or later: then it leaves the answer on
 * the page under the callback key and calls `CallScriptFunc` with that key.
 */
export class PlatformInterface {
  private static _Instance: PlatformInterface | null = null
  private readonly waiting = new Map<string, Waiting>()

  static GetInstance(): PlatformInterface {
    PlatformInterface._Instance ??= new PlatformInterface()
    return PlatformInterface._Instance
  }

  /** Gives the answer that comes at once, an empty text when there is none. */
  CallPlatformFunc(
    key: string,
    data = '',
    callback_key?: string,
    caller?: object | null,
    callback?: () => void,
  ): string {
    if (!key) return ''
    if (callback_key && caller && callback) this.RegisterMobileCallbackFunc(callback_key, caller, callback)
    return PlatformSDK.CallPlatform(JSON.stringify({ key, data }))
  }

  /** Called by the shell. */
  CallScriptFunc(key: string): void {
    if (!key) {
      LogUtil.Error('CallScriptFunc', "key can't be null")
      return
    }
    const entry = this.waiting.get(key)
    // Before it runs: it may ask again under the same key.
    this.UnregisterMobileCallbackFunc(key)
    entry?.callback.call(entry.caller)
  }

  /** The callback runs once. A key holds one: the latest. */
  RegisterMobileCallbackFunc(key: string, caller: object, callback: () => void): void {
    if (key) this.waiting.set(key, { caller, callback })
    else LogUtil.Error('RegisterMobileCallbackFunc', 'key is nil')
  }

  UnregisterMobileCallbackFunc(key: string): void {
    this.waiting.delete(key)
  }
}
