import type { Openable } from './Openable'

/** Created and not yet destroyed, by their keys. */
export const live_views = new Map<string, Openable>()

/** From their placing to their destruction. */
export const open_views = new Set<Openable>()

/** The ways out of a window: its X, its tabs and the line that tells how to close it. */
const EXITS = ['btn_close', 'close_btn', 'close_box', 'box_tab_btn', 'box_close_hint']

/** Only the latest window shows them: those of the windows below would shine through its backdrop. */
export function UpdateExits(): void {
  let is_covered = false
  for (const view of [...open_views].reverse()) {
    // By the alpha, since the screens themselves decide which of them are visible.
    for (const name of EXITS) Object.assign(view.GetComp(name) ?? {}, { alpha: is_covered ? 0 : 1 })
    is_covered ||= view.is_need_black_bg || !!view.GetComp('box_close_hint')
  }
}

export function HasAnyViewOpened(scene_name: string): boolean {
  for (const view of open_views) if (view.scene_name === scene_name) return true
  return false
}
