import type { Openable } from './Openable'

/** Created and not yet destroyed, by their keys. */
export const live_views = new Map<string, Openable>()

/** From their placing to their destruction. */
export const open_views = new Set<Openable>()

/** Only the latest window tells how to close it: the lines of those below would shine through its backdrop. */
export function UpdateCloseHints(): void {
  const hints = [...open_views].flatMap(view => view.GetComp('box_close_hint') ?? [])
  for (const hint of hints) hint.visible = hint === hints.at(-1)
}

export function HasAnyViewOpened(scene_name: string): boolean {
  for (const view of open_views) if (view.scene_name === scene_name) return true
  return false
}
