import { openScreen } from '../../../src/dev/openings'
import { clock, type Scroller, type UiNode } from '../../../src/engine'
import { UICreater } from '../../../src/ui/base/UICreater'

/**
 * By their titles. Each brings a place to its busiest and keeps it there with timers that end with its screen; one
 * that has no screen to close gives the function that ends it.
 */
export type Places = Record<string, () => Promise<unknown>>

export async function open<View extends UiNode>(view_key: string): Promise<View> {
  await openScreen(view_key)
  return UICreater.GetOpenedView(view_key) as UiNode as View
}

/** Between 0 and 1, to and fro. */
export const sway = (): number => (1 + Math.sin(clock.now / 500)) / 2

/** Pixels: some rows, so that cells come and go. */
const SCROLL_WAY = 400

export function keepScrolling(view: UiNode, scroller: Scroller): void {
  clock.everyFrames(1, view, () => {
    scroller.value = Math.min(scroller.max, SCROLL_WAY) * sway()
  })
}
