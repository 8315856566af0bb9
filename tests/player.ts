import type { Page } from 'playwright-core'
import { expect } from 'vitest'

/** What tests use of the game's modules in the page. */
interface Modules {
  'box/compare': typeof import('../src/box/compare')
  'core/SoundManager': typeof import('../src/core/SoundManager')
  'declarations/Global': typeof import('../src/declarations/Global')
  'declarations/PublicClass': typeof import('../src/declarations/PublicClass')
  'engine/index': typeof import('../src/engine')
  'engine/pixi/node-container': typeof import('../src/engine/pixi/node-container')
  'engine/pixi/text-cache': typeof import('../src/engine/pixi/text-cache')
  'platform/ADCtrl': typeof import('../src/platform/ADCtrl')
  'platform/PlatformAdapter': typeof import('../src/platform/PlatformAdapter')
  'platform/platform_config': typeof import('../src/platform/platform_config')
  registry: typeof import('../src/registry')
  'ui/base/OpenLoading': typeof import('../src/ui/base/OpenLoading')
  'ui/base/UICreater': typeof import('../src/ui/base/UICreater')
}

const LOAD = "name => import('/src/' + name + '.ts')"
export type Load = <Name extends keyof Modules>(name: Name) => Promise<Modules[Name]>

/** Runs a function in the page, where it knows what it gets and nothing else. Its own imports would be the test's. */
export function runIn<T, Argument = undefined>(
  page: Page,
  run: (load: Load, argument: Argument) => T | Promise<T>,
  argument?: Argument,
): Promise<T> {
  return page.evaluate(`(${run})(${LOAD}, ${JSON.stringify(argument)})`)
}

export interface Game {
  UICreater: Modules['ui/base/UICreater']['UICreater']
  registry: Modules['registry']['registry']
  load: Load
}

/** A player who sees the screens by their names, and taps where things stand. */
export function playerOn(page: Page) {
  const look = <T, Argument = undefined>(
    run: (game: Game, argument: Argument) => T | Promise<T>,
    argument?: Argument,
  ): Promise<T> =>
    page.evaluate(`(async () => {
      const load = ${LOAD}
      const { UICreater } = await load('ui/base/UICreater')
      const { registry } = await load('registry')
      return (${run})({ UICreater, registry, load }, ${JSON.stringify(argument)})
    })()`)
  /** A part of an open screen, such as `list.cellAt(0)?.btn_buy.label`. */
  const read = (view: string, part: string): Promise<unknown> =>
    page.evaluate(`(async () => {
      const { UICreater } = await import('/src/ui/base/UICreater.ts')
      return UICreater.GetOpenedView('${view}')?.${part}
    })()`)
  /** Where a part can be tapped: no other screen may lie over it, and its own must take taps. */
  const find = (view: string, part: string): Promise<[number, number] | null> =>
    page.evaluate(`(async () => {
      const { UICreater } = await import('/src/ui/base/UICreater.ts')
      const { input, stage } = await import('/src/engine/index.ts')
      // Nobody taps what no frame has shown yet.
      await new Promise(requestAnimationFrame)
      const view = UICreater.GetOpenedView('${view}')
      const node = view?.${part}
      if (!node?.shown) return null
      const { x, y } = node.toStage(node.width / 2, node.height / 2)
      return view.contains(stage.hit(x, y)) && input.takesTapAt(x, y) ? [x, y] : null
    })()`)
  /** Waits until a part can be tapped, and tells where. */
  async function reach(view: string, part: string): Promise<[number, number]> {
    // Asked once more, a list that is being filled anew may lack the part for a moment.
    let place: [number, number] | null = null
    await expect.poll(async () => (place = await find(view, part))).not.toBe(null)
    return place!
  }
  const isOpen = (screen: string) => look(({ UICreater }, key) => UICreater.IsViewOpen(key), screen)
  const tap = async (view: string, part: string) => page.mouse.click(...(await reach(view, part)))
  return {
    look,
    read,
    reach,
    isOpen,
    tap,
    /** For what opens another screen: a part that is drawn anew under the finger is tapped again, as players do. */
    async open(screen: string, view: string, part: string): Promise<void> {
      const tapUntilOpen = async () => {
        if (await isOpen(screen)) return true
        const place = await find(view, part)
        if (place) await page.mouse.click(...place)
        return false
      }
      await expect.poll(tapUntilOpen, { interval: 2000 }).toBe(true)
    },
    /** A field takes letters from the frame on in which its tap is seen. */
    async type(view: string, part: string, text: string): Promise<void> {
      await tap(view, part)
      await page.waitForFunction(() => document.activeElement !== document.body)
      await page.keyboard.insertText(text)
    },
    async untilPlaying(): Promise<void> {
      await expect.poll(() => look(({ registry }) => registry.GameLoop.GetInstance().IsGamePlaying())).toBe(true)
    },
  }
}
