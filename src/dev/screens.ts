import { EventSystem } from '../core/EventSystem'
import { JsonConfigManager } from '../core/JsonConfigManager'
import { LogUtil } from '../core/logs/LogUtil'
import { BaseEventType, type GameEvents } from '../declarations/events'
import {
  assign,
  Button,
  clock,
  Handler,
  Label,
  loader,
  type Picture,
  page,
  RichText,
  stage,
  type UiNode,
} from '../engine'
import type { LoginView } from '../login/LoginView'
import type { MainNavigate } from '../main/MainNavigate'
import { registry } from '../registry'
import { open_views } from '../ui/base/LiveViews'
import { OpenLoading } from '../ui/base/OpenLoading'
import { UICreater } from '../ui/base/UICreater'
import { CommonBGDialog } from '../ui/windows/CommonBGDialog'
import { CommonBGView } from '../ui/windows/CommonBGView'
import './gather-openings'
import { feedBadly, messagesAmong } from './bad-messages'
import { pass, until, watchRequests } from './frames'
import { watchMessages } from './messages'
import {
  BEFORE_GAME,
  closeScreens,
  dayOfScreen,
  listPlayScreens,
  listScreens,
  openScreen,
  screensAmong,
  unknownKey,
} from './openings'
import { MAIN, shownBelow } from './shown'
import { belongings, isPlaying, type Round, tapOn } from './tapping'
import { findUnfitTexts } from './text-fit'

const LOGIN_STEP = 300
/** Milliseconds of the game in which a screen comes to rest. */
const QUIET = 500
const SLIDING = 1500
const OPTIONAL_TABLE = /^config_node_/
/** What a player never reads: a place that nobody filled, a value that isn't there, markup, or endless decimals. */
const BROKEN_TEXT = /\{[cps]?\d+\}|\b(undefined|null|NaN)\b|\[object|<\/?[a-z]+\b[^<>]*>|\d\.\d{3}/
const BUTTON_PLATE = /^rsl_img\/btn(\d|-(blue|gold|green|red|wood))/

/** What the game asked for in vain. */
const missing = new Set<string>()

/** A missing word shows as its number, or not at all. */
const watchWords = (words: Record<PropertyKey, unknown>, place: string) =>
  new Proxy(words, {
    get(own, id) {
      if (typeof id === 'string' && !(id in own)) missing.add(`word ${id} in ${place}`)
      return own[id]
    },
  })

function watchTables(): void {
  const tables = JsonConfigManager.GetInstance()
  const get = tables.GetJson.bind(tables) as (name: string) => Record<string, unknown> | undefined
  const watched = new Map<string, object>()
  const watch = (name: string): object | undefined => {
    const table = get(name)
    if (!table || name === 'config_words') return table && watchWords(table, name)
    for (const [key, part] of Object.entries(table)) {
      const is_list =
        /words?$/i.test(key) && !Array.isArray(part) && typeof Object.values(part as object)[0] === 'string'
      if (is_list) table[key] = watchWords(part as typeof table, `${name}.${key}`)
    }
    return table
  }
  const GetJson = (name: string) => {
    const table = watched.get(name) ?? watch(name)
    if (table) watched.set(name, table)
    // Until the tables have arrived there is none.
    else if (get('config_words') && !OPTIONAL_TABLE.test(name)) missing.add(`table ${name}`)
    return table
  }
  assign(tables, { GetJson })
}

/** Opens a screen alone, and waits until it is at rest. */
async function show(key: string): Promise<void> {
  await closeScreens()
  const is_in_game = !BEFORE_GAME.includes(key)
  UICreater.GetOpenedView(MAIN)!.visible = is_in_game
  if (!is_in_game) await openScreen('BaseBoardView')
  await openScreen(key)
  await pass(QUIET)
  await until(
    () => !OpenLoading.IsShown(),
    () => `${key} keeps its player waiting`,
  )
}

const tryToShow = (key: string): Promise<boolean> =>
  show(key).then(
    () => true,
    () => false,
  )

const textOf = (node: UiNode): string | undefined =>
  node instanceof RichText ? node.markup.replace(/<[^>]*>/g, '').replaceAll('&lt;', '<') : (node as Label).text

/** A plate with neither a text nor a picture on it. */
const isEmptyButton = (node: UiNode): boolean =>
  node instanceof Button &&
  BUTTON_PLATE.test(node.skin ?? '') &&
  ![...shownBelow(node)].slice(1).some(part => (part as Picture).skin || textOf(part)?.trim())

/** What is wrong with the pictures and texts on show, and what was missing since the last look. */
function findFaults(): string[] {
  const faults = [...missing].map(thing => `no ${thing}`)
  missing.clear()
  for (const node of shownBelow(stage)) {
    const { skin } = node as Picture
    const text = textOf(node)
    if (skin && !loader.has(skin)) faults.push(`no picture ${skin}`)
    if (text && BROKEN_TEXT.test(text)) faults.push(`the text "${text}"`)
    if (isEmptyButton(node)) faults.push(`nothing on the button ${node.name}`)
    if (node instanceof Label && /title$/.test(node.name) && !text?.trim()) faults.push(`no text in ${node.name}`)
  }
  return faults
}

/**
 * The frame opens before its content's scene has come, so both say the size. For a tab that is the height alone, and the
 * tab may begin above its frame.
 */
function findUnfitFrames(): string[] {
  return [...open_views].flatMap(({ parent, parent_view, scene_name, y, width, height }) => {
    const is_tab = parent_view instanceof CommonBGView
    if (!is_tab && !(parent_view instanceof CommonBGDialog)) return []
    const registered = is_tab ? `${parent!.height}` : `${parent!.width} x ${parent!.height}`
    const drawn = is_tab ? `${y + height}` : `${width} x ${height}`
    return registered === drawn
      ? []
      : `a size of ${registered} in its registration, but of ${drawn} in the scene ${scene_name}: make them equal`
  })
}

/** A text that slides in or out is cut for a moment only. */
async function findUnfitAtRest(key: string): Promise<string[]> {
  const first = findUnfitTexts(key)
  if (!first.length) return first
  await pass(SLIDING)
  return findUnfitTexts(key).filter(fault => first.includes(fault))
}

/** What the game offers to tools while it is served from its sources: any screen, opened by its key. */
const screens = {
  keys: listScreens,
  among: screensAmong,
  dayOf: dayOfScreen,
  unknownKey,

  /** Resolves when the screen and its pictures are there, and fails when something is wrong with them. */
  async open(key: string): Promise<void> {
    await show(key)
    // Letters are fetched when they are first drawn.
    await new Promise(requestAnimationFrame)
    await document.fonts.ready
    await pass(1)
    const faults = [...findFaults(), ...findUnfitFrames(), ...(await findUnfitAtRest(key))]
    if (faults.length) throw new Error(`${key} has ${faults.join('; ')}`)
  },

  show: tryToShow,

  /** Goes on with a round of taps. Null when the screen doesn't open. */
  async tap(round: Round): Promise<{ round: Round; is_through: boolean } | null> {
    if (!(await tryToShow(round.key))) return null
    const is_through = await tapOn(round)
    await pass(QUIET)
    for (const fault of findFaults()) console.error(fault)
    return { round, is_through }
  },
  tappable: listPlayScreens,
  belongings,
  isPlaying,

  async feedBadly(id: number): Promise<string[]> {
    // To log a bad message is the right answer to it.
    LogUtil.is_develop = false
    await closeScreens()
    return feedBadly(id)
  },
  messagesAmong,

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
  // Else only test platforms would tell the game's own errors.
  LogUtil.is_develop = true
  // Controllers register their screens when they are made.
  for (const entry of Object.values(registry)) (entry as { GetInstance?(): unknown }).GetInstance?.()
  loader.on('fail', screens, (path: string) => missing.add(`file ${path}`))
  clock.loop(LOGIN_STEP, screens, publish)
}

/** Not before the login's end, which opens the news over whatever is on show and takes the login's land away. */
function publish(): void {
  if (!UICreater.GetOpenedView<MainNavigate>(MAIN)?.IsMainUIOpened() || UICreater.IsViewOpen('BaseBoardView')) return
  clock.clear(screens, publish)
  window.screens = screens
}

/** Lets tools open any screen by its key, once the player is in the game. "?account=NAME" in the address logs in. */
export function OfferScreens(): void {
  watchTables()
  watchMessages(id => missing.add(`reader of the message ${id}`))
  watchRequests()
  const account = new URLSearchParams(page.query).get('account')
  if (account) clock.loop(LOGIN_STEP, screens, logIn, account)
  const onOpened = (_event_id: string, [view_key]: GameEvents[BaseEventType.VIEW_OPENED]) => {
    if (view_key === MAIN && !window.screens) offer()
  }
  EventSystem.GetInstance().Bind(BaseEventType.VIEW_OPENED, new Handler(screens, onOpened), screens)
}
