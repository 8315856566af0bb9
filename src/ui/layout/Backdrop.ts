import { assign, type Handler, type NodeEvent, type Point, UiNode } from '../../engine'
import { ScreenAdaptation } from './ScreenAdaptation'

export interface BackdropLook {
  depth: number
  color: string
  alpha: number
  /** Absent: the backdrop only keeps taps from what lies below. */
  tap?: Handler | null
}

/** Covers the whole screen below the content of a window. The parent must stand in its place already. */
export function AddBackdrop(parent: UiNode, { depth, color, alpha, tap }: BackdropLook): UiNode {
  const [from, to] = ScreenAdaptation.GetScreenSpecialPoints(parent) as [Point, Point]
  const [width, height] = [to.x - from.x, to.y - from.y]
  const bg = assign(new UiNode(), { name: 'black_bg', touch: 'solid' as const, depth, alpha, width, height })
  bg.moveTo(from.x, from.y).drawRect(0, 0, width, height, color)
  bg.on('tap', bg, (event: NodeEvent) => {
    event.stop()
    tap?.run()
  })
  parent.add(bg)
  return bg
}
