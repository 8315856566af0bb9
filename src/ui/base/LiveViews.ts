import type { Openable } from './Openable'

/** Created and not yet destroyed, by their keys. */
export const live_views = new Map<string, Openable>()

/** From their placing to their destruction. */
export const open_views = new Set<Openable>()

/** Only the latest window tells how to close it: the lines of those below would shine through its backdrop. */
export function UpdateCloseHints(): void {
  let is_covered = false
  for (const view of [...open_views].reverse()) {
    const hint = view.GetComp('box_close_hint')
    if (hint) hint.visible = !is_covered
    is_covered ||= !!hint || view.is_need_black_bg
  }
}

export function HasAnyViewOpened(scene_name: string): boolean {
  for (const view of open_views) if (view.scene_name === scene_name) return true
  return false
}
