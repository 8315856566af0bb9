import { EventSystem } from '../core/EventSystem'
import { JsonConfigManager } from '../core/JsonConfigManager'
import { BaseEventType } from '../declarations/events'
import { clock, Handler, loader, page, stage, type UiNode } from '../engine'
import type { LoginView } from '../login/LoginView'
import { registry } from '../registry'
import { OpenLoading } from '../ui/OpenLoading'
import { UICreater } from '../ui/UICreater'
import './gather-openings'
import { watchMessages } from './messages'
import { closeScreens, listScreens, openScreen, screensAmong, until } from './openings'

const LOGIN_STEP = 300
/** A screen is there when nothing has come for so long. */
const QUIET = 300
const MAIN = 'main_navigate'
/** They stand before the login's picture, with no game behind them. */
const BEFORE_GAME = [
  'AgeLimitTipsDialog',
  'AgreementDialog',
  'BaseBoardView',
  'LoadingView',
  'LoginView',
  'RoleCreateView',
]
const OPTIONAL_TABLE = /^config_node_/
/** What a player never reads: a place that nobody filled, or a value that isn't there. */
const BROKEN_TEXT = /\{p?\d+\}|\b(undefined|null|NaN)\b|\[object/

/** What the game asked for in vain. */
const missing = new Set<string>()

/** A missing word shows as its number, which looks like any other. */
function watchTables(): void {
  const tables = JsonConfigManager.GetInstance()
  const get = tables.GetJson.bind(tables) as (name: string) => unknown
  const words = new Proxy(get('config_words') as Record<PropertyKey, string>, {
    get(own, id) {
      if (!own[id]) missing.add(`word ${String(id)}`)
      return own[id]
    },
  })
  const GetJson = (name: string) => {
    if (name === 'config_words') return words
    const table = get(name)
    if (!table && !OPTIONAL_TABLE.test(name)) missing.add(`table ${name}`)
    return table
  }
  Object.assign(tables, { GetJson })
}

function* shownBelow(node: UiNode): Generator<{ skin?: string; text?: string }> {
  if (!node.visible) return
  yield node as object
  for (const child of node.children) yield* shownBelow(child)
}

async function untilQuiet(key: string): Promise<void> {
  let since = performance.now()
  const isQuiet = () => {
    const now = performance.now()
    if (!loader.idle || document.fonts.status === 'loading' || OpenLoading.IsShown()) since = now
    return now - since > QUIET
  }
  await until(isQuiet, () => `${key} keeps its player waiting`)
}

/** What is wrong with the pictures and texts on show, and what was missing since the last look. */
function findFaults(): string[] {
  const faults = [...missing].map(thing => `no ${thing}`)
  missing.clear()
  for (const { skin, text } of shownBelow(stage)) {
    if (skin && !loader.has(skin)) faults.push(`no picture ${skin}`)
    if (text && BROKEN_TEXT.test(text)) faults.push(`the text "${text}"`)
  }
  return faults
}

/** What the game offers to tools while it is served from its sources: any screen, opened by its key. */
const screens = {
  keys: listScreens,
  among: screensAmong,

  /** Resolves when the screen and its pictures are there, and fails when something is wrong with them. */
  async open(key: string): Promise<void> {
    await closeScreens()
    const is_in_game = !BEFORE_GAME.includes(key)
    UICreater.GetOpenedView(MAIN)!.visible = is_in_game
    if (!is_in_game) await openScreen('BaseBoardView')
    await openScreen(key)
    await untilQuiet(key)
    const faults = findFaults()
    if (faults.length) throw new Error(`${key} has ${faults.join(', ')}`)
  },

  close: closeScreens,
}

declare global {
  interface Window {
    screens?: typeof screens
  }
}

/** Taps through the login screen for one account. */
function logIn(account: string): void {
  const view = UICreater.GetOpenedView<LoginView>('LoginView')
  if (!view) return
  if (view.wid_login_pick.visible) view.text_username.text = account
  const button = view.wid_login_pick.visible ? view.btn_login_pick : view.btn_enter
  button.emit('tap', { stop: () => {} })
}

function offer(): void {
  clock.clear(screens, logIn)
  // Controllers register their screens when they are made.
  for (const entry of Object.values(registry)) (entry as { GetInstance?(): unknown }).GetInstance?.()
  loader.on('fail', screens, (path: string) => missing.add(`file ${path}`))
  watchTables()
  window.screens = screens
}

/** Lets tools open any screen by its key, once the player is in the game. "?account=NAME" in the address logs in. */
export function OfferScreens(): void {
  watchMessages(id => missing.add(`reader of the message ${id}`))
  const account = new URLSearchParams(page.query).get('account')
  if (account) clock.loop(LOGIN_STEP, screens, logIn, account)
  const onOpened = (_event_id: string, [view_key]: unknown[]) => {
    if (view_key === MAIN && !window.screens) offer()
  }
  EventSystem.GetInstance().Bind(BaseEventType.VIEW_OPENED, new Handler(screens, onOpened), screens)
}
