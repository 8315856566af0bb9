import { assign } from '../engine'
import { RoleId } from '../net/RoleId'
import { GameUtil } from '../platform/GameUtil'
import { registry } from '../registry'
import { HasAnyViewOpened, open_views } from '../ui/base/LiveViews'
import { OpenLoading } from '../ui/base/OpenLoading'
import { Popups } from '../ui/base/Popups'
import { UICreater } from '../ui/base/UICreater'
import { CommonBGDialog } from '../ui/windows/CommonBGDialog'
import { CommonBGView } from '../ui/windows/CommonBGView'
import { until } from './frames'

export { until }

/** For a screen that opens with a tap in another. */
export const byTap = (view_key: string, part: string) => async () => {
  await openScreen(view_key)
  UICreater.GetOpenedView(view_key)!
    .GetComp(part)!
    .emit('tap', { stop: () => {} })
}

/** For a screen that is opened while another is on show. */
export const over = (below: string, open: () => void) => async () => {
  await openScreen(below)
  open()
}

const NAMES = {
  en: ['MossyOtter', 'SunnyFox', 'BraveAcorn', 'LuckyFig', 'WildYak', 'TinyWren', 'JollyMoth', 'RustyNewt'],
  zh: ['冒泡的小熊', '早起的小狐', '勇敢的松果', '走神的河豚', '爬山的山羊', '害羞的奶茶', '好奇的月牙', '怕冷的年糕'],
}

/** Another player for a made-up list. The local server knows the id, so there is a face. */
export function stranger(place: number): { user_id: RoleId; user_name: string } {
  const user_id = new RoleId()
  user_id.SetRoleData(1, 1, 1010 + place)
  return { user_id, user_name: NAMES[GameUtil.IsENPlatform() ? 'en' : 'zh'][place]! }
}

/** A Saturday in the server's second week: the weekend and weekly liveness both run. */
export const LATER_DAY = 13

/** For a screen whose activity doesn't run on the server's first day. Pictures and checks take it on that day. */
export const onDay = (day: number, open: () => unknown) => assign(() => open(), { day })

/** How the game opens each screen that needs more than its key, on the rich role. */
export type Openings = Record<string, (() => unknown) & { day?: number }>

const openings: Openings = {}
/** The file of each opening, from the project's root. */
const origins = new Map<string, string>()

/** Takes the openings that features keep in files of their own, by the paths of those files. */
export function addOpenings(files: Record<string, Openings>): void {
  for (const [file, own] of Object.entries(files)) {
    for (const [key, open] of Object.entries(own)) {
      if (key in openings) throw new Error(`${file}: the opening of ${key} stands twice`)
      openings[key] = open
      origins.set(key, file)
    }
  }
}

/** The screens in a window, by its registration. */
function contentsOf(window_key: string): (string | undefined)[] {
  const { obj_class, new_args = [] } = UICreater.GetRegistration(window_key) ?? {}
  const [contents] = new_args
  if (obj_class === CommonBGView || obj_class?.prototype instanceof CommonBGView)
    return (contents as [string?][]).map(([tab_view_key]) => tab_view_key)
  return obj_class === CommonBGDialog ? [(contents as [string])[0]] : []
}

/** All screens, a window by what it holds. */
export function listScreens(): string[] {
  const keys = UICreater.GetRegisteredKeys().filter(key => contentsOf(key).length === 0)
  return [...new Set([...keys, ...Object.keys(openings)])]
}

/** They stand before the login's picture, with no game behind them. */
export const BEFORE_GAME = [
  'AgeLimitTipsDialog',
  'AgreementDialog',
  'BaseBoardView',
  'LoadingView',
  'LoginView',
  'RoleCreateView',
]
/** The session opens and closes them, not the player. */
const OF_SESSION = ['LoadingCloudView', 'LoadingPanel', 'OfflineView']

/** The screens that a player opens in the game. */
export const listPlayScreens = (): string[] =>
  listScreens().filter(key => ![...BEFORE_GAME, ...OF_SESSION].includes(key))

/** The screens that are of one of the given classes, or whose opening stands in one of the given files. */
export function screensAmong(classes: string[], files: string[]): string[] {
  const classOf = (key: string) => UICreater.GetRegistration(key)?.obj_class.name ?? key
  return listScreens().filter(key => classes.includes(classOf(key)) || files.includes(origins.get(key) ?? ''))
}

export const dayOfScreen = (key: string): number => openings[key]?.day ?? 1

export const isScreenOpen = (key: string): boolean => UICreater.IsViewOpen(key) || HasAnyViewOpened(key)

const pairsOf = (key: string) => [...key.toLowerCase()].map((letter, place, all) => letter + (all[place + 1] ?? ''))

/** For a key without a screen: says so, and names the nearest. A slip leaves most pairs of neighbouring letters. */
export function unknownKey(key: string): string | undefined {
  if (openings[key] || UICreater.GetRegistration(key)) return
  const pairs = pairsOf(key)
  const likeness = (other: string) =>
    pairsOf(other).filter(pair => pairs.includes(pair)).length / (pairs.length + other.length)
  const nearest = listScreens().sort((a, b) => likeness(b) - likeness(a))
  return `No screen has the key ${key}. The nearest are ${nearest.slice(0, 5).join(', ')}; screens.keys() in the game's console lists all.`
}

/** Opens a screen by its key as the game does: with its data, and in its window where it has one. */
export async function openScreen(key: string): Promise<void> {
  const isOpen = () => isScreenOpen(key)
  if (isOpen()) return
  const fault = unknownKey(key)
  if (fault) throw new Error(fault)
  const [content] = contentsOf(key)
  if (content) return openScreen(content)
  const openAlone = () => {
    const window = UICreater.GetRegisteredKeys().find(window_key => contentsOf(window_key).includes(key))
    UICreater.OpenView(window ?? key, window && contentsOf(window).indexOf(key))
  }
  await (openings[key] ?? openAlone)()
  await until(isOpen, () => `${key} didn't open`)
}

/** Leaves the main screen alone. Dialogs take a moment to go, and some screens open others when they close. */
export async function closeScreens(): Promise<void> {
  registry.BattleCtrl.GetInstance().ExitBattle()
  const isDone = () => {
    Popups.Clear()
    UICreater.CloseOtherView()
    return open_views.size === 1
  }
  await until(isDone, () => 'The screens on show stay open')
  // A reward's popup that is still loading would lie over the next screen.
  registry.GetNewItemCtrl.GetInstance().ResetData()
  // The creation of a role leaves its player waiting for the game.
  OpenLoading.Clear()
}
