import type { Page } from 'playwright-core'
import { expect } from 'vitest'

/** A player who sees the screens by their names, and taps where things stand. */
export function playerOn(page: Page) {
  // As text, so that the test runner leaves the imports alone.
  const look = (code: string) =>
    page.evaluate(`(async () => {
      const { UICreater } = await import('/src/ui/base/UICreater.ts')
      const { registry } = await import('/src/registry.ts')
      ${code}
    })()`)
  /** Where a part can be tapped: no other screen may lie over it, and its own must take taps. */
  const find = (view: string, part: string) =>
    look(`
      const { input, stage } = await import('/src/engine/index.ts')
      const view = UICreater.GetOpenedView('${view}')
      const node = view?.${part}
      if (!node?.shown) return null
      const { x, y } = node.toStage(node.width / 2, node.height / 2)
      return view.contains(stage.hit(x, y)) && input.takesTapAt(x, y) ? [x, y] : null`) as Promise<
      [number, number] | null
    >
  /** Waits until a part can be tapped, and tells where. */
  async function reach(view: string, part: string): Promise<[number, number]> {
    // Asked once more, a list that is being filled anew may lack the part for a moment.
    let place: [number, number] | null = null
    await expect.poll(async () => (place = await find(view, part))).not.toBe(null)
    return place!
  }
  const tap = async (view: string, part: string) => page.mouse.click(...(await reach(view, part)))
  return {
    look,
    reach,
    tap,
    /** For what opens another screen: a part that is drawn anew under the finger is tapped again, as players do. */
    async open(screen: string, view: string, part: string): Promise<void> {
      const isOpen = async () => {
        if (await look(`return UICreater.IsViewOpen('${screen}')`)) return true
        const place = await find(view, part)
        if (place) await page.mouse.click(...place)
        return false
      }
      await expect.poll(isOpen, { interval: 2000 }).toBe(true)
    },
    /** A field takes letters from the frame on in which its tap is seen. */
    async type(view: string, part: string, text: string): Promise<void> {
      await tap(view, part)
      await page.waitForFunction('document.activeElement !== document.body')
      await page.keyboard.insertText(text)
    },
    async untilPlaying(): Promise<void> {
      await expect.poll(() => look('return registry.GameLoop.GetInstance().IsGamePlaying()')).toBe(true)
    },
  }
}
