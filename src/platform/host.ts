/*
 * Turns the page's globals and the user agent into one set of flags, plus a bridge where a native
 * runtime is present. The globals decide between runtime, web view and mini-game; the agent only
 * tells the browsers apart and can add onMobile. The broader flags are built from the narrower
 * ones, so the order of the steps matters.
 */
import type { HostPage, NativeBridge } from './host_page'

const BRIDGE_CLASS = { ios: 'JSBridge', android: 'com.varnelh5.JSBridge' }

export interface Host {
  onNativeEngineiOS: boolean
  onNativeEngineAndroid: boolean
  /** The Android web-view shell. */
  onX5: boolean
  /** The iOS web-view shell. */
  onWKWebView: boolean
  onWxMiniGame: boolean
  onQQMiniGame: boolean
  onSafari: boolean
  onChrome: boolean

  onNativeEngine: boolean
  onWebView: boolean
  onNative: boolean
  onMiniGame: boolean
  onMobile: boolean
  onPC: boolean

  bridge: NativeBridge | null
}

/** Tells from the page's globals where the game runs. */
export function DetectHost(page: HostPage, user_agent: string): Host {
  const { NativeRuntime: runtime, wx, qq } = page
  // The web views count as browsers too, so onX5 can be true together with onChrome.
  const browser = !runtime && !wx
  const agent = user_agent.toLowerCase()
  const safari = agent.includes('safari')
  // Chrome's agent names Safari as well, so Safari is accepted only where this is false.
  const chrome = agent.includes('chrome')

  // A runtime with any other os sets neither flag and gets no bridge.
  const onNativeEngineiOS = runtime?.os === 'ios'
  const onNativeEngineAndroid = runtime?.os === 'android'
  // Not from the user agent: the shell's first start may run on the system's own web view.
  const onX5 = browser && !!page.common_sdk
  const onWKWebView = browser && !!page.OnWK
  const onNativeEngine = onNativeEngineiOS || onNativeEngineAndroid
  const onWebView = onX5 || onWKWebView
  const onNative = onNativeEngine || onWebView
  const onMiniGame = !runtime && !!wx
  const onMobile = onNative || onMiniGame || agent.includes('mobile')

  return {
    onNativeEngineiOS,
    onNativeEngineAndroid,
    onX5,
    onWKWebView,
    onWxMiniGame: onMiniGame && !qq,
    onQQMiniGame: onMiniGame && !!qq,
    onSafari: browser && safari && !chrome,
    onChrome: browser && safari && chrome,
    onNativeEngine,
    onWebView,
    onNative,
    onMiniGame,
    onMobile,
    onPC: !onMobile,
    bridge: onNativeEngine ? runtime!.createBridge(onNativeEngineiOS ? BRIDGE_CLASS.ios : BRIDGE_CLASS.android) : null,
  }
}
