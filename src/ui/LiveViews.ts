import type { Openable } from './Openable'

/** Created and not yet destroyed, by their keys. */
export const live_views = new Map<string, Openable>()

/** From their placing to their destruction. */
export const open_views = new Set<Openable>()

export function HasAnyViewOpened(scene_name: string): boolean {
  for (const view of open_views) if (view.scene_name === scene_name) return true
  return false
}
