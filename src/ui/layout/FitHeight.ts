import type { UiNode } from '../../engine'

/** A dialog, which stays in the middle, or the content of a frame that follows its size. */
type Screen = UiNode & {
  CenterDialog?(): void
  parent_view?: { UpdateSize?(width: null, height: number): void } | null
}

/** A dialog shrinks no further than to this height. */
const LEAST = 480
/** How much higher a frame is than its content. */
const FRAME = 120

interface Heights {
  /** Heights of the screen and of its list in the scene. */
  full: number
  room: number
  least: number
}
const heights = new WeakMap<UiNode, Heights>()

/**
 * Makes a screen only as high as its list needs, whose rows are `length` high together. All parts must hang on the
 * screen's edges. While it is open it only grows, so that nothing moves away from a finger.
 */
export function FitHeight(screen: Screen, list: UiNode, length: number): void {
  const known = heights.get(screen)
  const { full, room, least } = known ?? {
    full: screen.height,
    room: list.height,
    least: screen.CenterDialog ? LEAST : LEAST - FRAME,
  }
  const height = Math.max(Math.min(full, least), full - Math.max(0, room - length))
  heights.set(screen, { full, room, least: height })
  screen.height = height
  if (screen.CenterDialog) screen.CenterDialog()
  else screen.parent_view?.UpdateSize?.(null, height)
}
