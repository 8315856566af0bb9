import type { Point, UiNode } from '../../engine'

/** The fighters stand so much nearer to the viewer than the design, around this spot. */
const CLOSENESS = 1.18
const MIDDLE = { x: 375, y: 900 }

function zoom(node: UiNode, factor: number): void {
  const { x, y, scaleX: scale } = node
  node.moveTo(x + MIDDLE.x * scale * (1 - factor), y + MIDDLE.y * scale * (1 - factor)).scaleTo(scale * factor)
}

export const StepCloser = (root: UiNode): void => zoom(root, CLOSENESS)

/** For what on such a root keeps its place on the screen. */
export const StayBack = (part: UiNode): void => zoom(part, 1 / CLOSENESS)

/** Where a spot among the fighters is on the screen. */
export const SeenAt = ({ x, y }: Point): Point => ({
  x: MIDDLE.x + (x - MIDDLE.x) * CLOSENESS,
  y: MIDDLE.y + (y - MIDDLE.y) * CLOSENESS,
})
