/*
 * Puts an object on `window` through which tools list, open and close screens by key. It appears
 * when the main screen opens, which also ends the login loop. Opening a screen makes the
 * controllers, clears other screens away, then waits until the screen is open, its pictures are
 * loaded and the spinner is gone.
 */
import { EventSystem } from '../core/EventSystem'
import { BaseEventType } from '../declarations/events'
import { clock, Handler, loader, page, stage, type UiNode } from '../engine'
import type { LoginView } from '../login/LoginView'
import { registry } from '../registry'
import { OpenLoading } from './OpenLoading'
import { UICreater } from './UICreater'

const TIMEOUT = 15_000
const LOGIN_STEP = 300
/** For what opens by itself, and for dialogs to go. */
const SETTLE = 300

const wait = (ms: number) => new Promise(done => setTimeout(done, ms))
const nextFrame = () => new Promise(done => requestAnimationFrame(done))

/**
 * A hidden node ends the walk for its whole branch, so pictures nobody sees hold nothing up.
 */
function* picturesBelow(node: UiNode): Generator<string> {
  if (!node.visible) return
  const { skin } = node as { skin?: string }
  if (skin) yield skin
  for (const child of node.children) yield* picturesBelow(child)
}

/**
 * `what` is called at the timeout, so the error tells the state at that moment.
 */
async function until(holds: () => boolean, what: () => string): Promise<void> {
  const end = performance.now() + TIMEOUT
  while (!holds()) {
    if (performance.now() > end) throw new Error(what())
    await nextFrame()
  }
}

/** Controllers register their screens when they are made. */
function makeControllers(): void {
  // Entries without `GetInstance` are skipped.
  for (const entry of Object.values(registry)) (entry as { GetInstance?(): unknown }).GetInstance?.()
}

const screens = {
  keys(): string[] {
    makeControllers()
    return UICreater.GetRegisteredKeys()
  },

  async open(key: string): Promise<void> {
    makeControllers()
    // Screens that the new controllers bring up by themselves get time to appear, so the next line
    // closes them too.
    await wait(SETTLE)
    UICreater.CloseOtherView([key])
    await wait(SETTLE)
    UICreater.CreateView(key)?.OpenView()
    await until(
      () => UICreater.IsViewOpen(key),
      () => `${key} didn't open`,
    )
    // Looked up anew at each check, since the tree may change meanwhile.
    const missing = () => [...picturesBelow(stage)].filter(path => !loader.has(path))
    await until(
      () => missing().length === 0,
      () => `${key} lacks ${missing().join(', ')}`,
    )
    await until(
      () => !OpenLoading.IsShown(),
      () => `${key} keeps its player waiting`,
    )
    await wait(SETTLE)
  },

  close(key: string): void {
    UICreater.DestroyView(key)
  },
}

/** Taps through the login screen for one account. */
function logIn(account: string): void {
  const view = UICreater.GetOpenedView<LoginView>('LoginView')
  if (!view) return
  // While the pick panel shows, the account is filled in and confirmed; a later round of the loop
  // taps the enter button.
  if (view.wid_login_pick.visible) view.text_username.text = account
  const button = view.wid_login_pick.visible ? view.btn_login_pick : view.btn_enter
  button.emit('tap', { stop: () => {} })
}

/** Lets tools open any screen by its key, once the player is in the game. "?account=NAME" in the address logs in. */
export function OfferScreens(): void {
  const account = new URLSearchParams(page.query).get('account')
  if (account) clock.loop(LOGIN_STEP, screens, logIn, account)
  const offer = (_event_id: string, [view_key]: unknown[]) => {
    // Other screens, the login among them, open earlier and must not end the loop.
    if (view_key !== 'main_navigate') return
    clock.clear(screens, logIn)
    window.screens = screens
  }
  EventSystem.GetInstance().Bind(BaseEventType.VIEW_OPENED, new Handler(screens, offer), screens)
}
