import { Button, input, List, type Point, page, stage, takesTaps, type UiNode } from '../engine'
import { registry } from '../registry'
import { open_views } from '../ui/base/LiveViews'
import { UICreater } from '../ui/base/UICreater'
import { MessageBox } from '../ui/windows/MessageBox'
import { catchUp, nextFrame, pass } from './frames'
import { isScreenOpen } from './openings'
import { MAIN, shownBelow, upFrom } from './shown'

const FINGER = 1
/** Milliseconds in which a tap shows what it leads to, and a screen that it opened starts to take taps. */
const AFTER_TAP = 500
const MOST_FRAMES_OF_REST = 100
/** The cells of a list are alike: so many of each are tapped. */
const CELLS = 6
/** Where a part is tried, as shares of its size. A backdrop is only free near its edges. */
const SPOTS = [0.5, 0.1, 0.9, 0.01, 0.99]
/** Milliseconds in which a screen that no tap closes must go by itself. */
const LONGEST_SHOW = 180_000

/** How far the tapping of a screen has come. It outlives the page. */
export interface Round {
  key: string
  seed: number
  /** The parts that were tapped, in their order. */
  tapped: string[]
  has_way_back: boolean
}

interface Target extends Point {
  name: string
}

const isCell = (node: UiNode) => node.parent?.parent instanceof List

/** The same in each opening of a screen. */
function nameOf(node: UiNode): string {
  const steps: string[] = []
  for (const step of upFrom(node)) {
    if ('scene_name' in step) return [step.scene_name, ...steps].join('/')
    const place = step.parent?.children.indexOf(step) ?? 0
    // Cells from a pool are named after their class and their number in it.
    const name = step.name.startsWith(`${step.constructor.name}_`) ? '' : step.name
    if (isCell(step)) steps.unshift(String(place % CELLS))
    else if (name || step === node) steps.unshift(name || `${step.constructor.name}${place % CELLS}`)
  }
  return steps.join('/')
}

/** A point at which a finger reaches the node. */
function spotOf(node: UiNode): Point | undefined {
  const { x, y, width, height } = node.hitRect ?? { x: 0, y: 0, width: node.width, height: node.height }
  const within = (value: number, size: number) => Math.min(Math.max(value, 0), size - 1)
  for (const down of SPOTS) {
    for (const across of SPOTS) {
      const point = node.toStage(x + width * across, y + height * down)
      const spot = { x: within(point.x, stage.width), y: within(point.y, stage.height) }
      const hit = stage.hit(spot.x, spot.y)
      if (hit === node || (isCell(node) && hit === node.parent)) return spot
    }
  }
  return undefined
}

export function* targetsBelow(root: UiNode, key: string): Generator<Target> {
  for (const node of shownBelow(root, key)) {
    const listens = node instanceof Button || node.hears('tap') || node.hears('press') || isCell(node)
    const spot = listens && node !== stage && takesTaps(node) && spotOf(node)
    if (spot) yield { name: nameOf(node), ...spot }
  }
}

export async function tap({ x, y }: Point): Promise<void> {
  // The place of the last tap may still rest, the longer the busier the machine is.
  for (let frames = 0; frames < MOST_FRAMES_OF_REST && !input.takesTapAt(x, y); frames++) await nextFrame()
  input.press(FINGER, x, y)
  await nextFrame()
  input.release(FINGER, x, y)
  input.leave(FINGER)
  await pass(AFTER_TAP)
}

/** Says yes where the game asks, since that is where most requests are sent. */
async function confirm(): Promise<void> {
  const box = [...open_views].findLast(view => view instanceof MessageBox)
  const spot = box && spotOf(box.btn_right)
  if (spot) await tap(spot)
}

function pick<T>(round: Round, things: T[]): T | undefined {
  round.seed = (Math.imul(round.seed, 1_664_525) + 1_013_904_223) >>> 0
  return things[Math.floor((round.seed / 2 ** 32) * things.length)]
}

async function goesByItself(key: string): Promise<boolean> {
  for (let time = 0; time < LONGEST_SHOW && isScreenOpen(key); time += AFTER_TAP) await pass(AFTER_TAP)
  return !isScreenOpen(key)
}

export const isPlaying = (): boolean =>
  registry.GameLoop.GetInstance().IsGamePlaying() &&
  registry.GameNet.GetInstance().IsGameServerConnect() &&
  UICreater.IsViewOpen(MAIN)

/**
 * Taps parts of the open screen that the round hasn't tapped yet, until one of them leads elsewhere. Tells whether all
 * are through.
 */
export async function tapOn(round: Round): Promise<boolean> {
  page.reload = () => {}
  const { key, tapped } = round
  const views = [...open_views]
  const hub = UICreater.GetOpenedView(MAIN)!
  // What opens by itself rests longer than what a tap has opened.
  while (!views.every(view => takesTaps(view))) await nextFrame()
  round.has_way_back ||= !targetsBelow(hub, MAIN).next().done
  while (views.length === open_views.size && views.every(view => view.is_open)) {
    const fresh = [...targetsBelow(stage, key)].filter(({ name }) => !tapped.includes(name))
    const target = pick(round, fresh)
    if (!target) {
      round.has_way_back ||= await goesByItself(key)
      return true
    }
    tapped.push(target.name)
    await tap(target)
    if (key !== 'MessageBox') await confirm()
    // Another tab of the same window is no way back.
    round.has_way_back ||= !isScreenOpen(key) && !views.some(view => view.is_open && view.children.some(isNewView))
  }
  return false

  function isNewView(node: UiNode): boolean {
    return [...open_views].some(view => !views.includes(view) && node.contains(view))
  }
}

/** What the client believes that the player has. */
export async function belongings() {
  await catchUp()
  const money = registry.MoneyCtrl.GetInstance()
  const items: Record<number, number> = {}
  for (const { item_id, num } of registry.BagCtrl.GetInstance().GetItemList()) {
    items[item_id] = (items[item_id] ?? 0) + num
  }
  return { gold: money.GetGold(), coin: money.GetCoin(), voucher: money.GetVoucher(), items }
}
