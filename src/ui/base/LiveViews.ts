import type { UiNode } from '../../engine'
import type { Openable } from './Openable'

/** Created and not yet destroyed, by their keys. */
export const live_views = new Map<string, Openable>()

/** Views that have been placed and not yet destroyed. */
export const open_views = new Set<Openable>()

/** The ways out of a window: its X, its tabs and the line that tells how to close it. */
const EXITS = ['btn_close', 'close_btn', 'close_box', 'box_tab_btn', 'box_close_hint']

export const ExitsOf = (view: Openable): UiNode[] => EXITS.flatMap(name => view.GetComp(name) ?? [])

/** Where a view is drawn: its place in each node above it, from the stage on. */
function PlaceOf(view: UiNode): number[] {
  const place: number[] = []
  for (let node = view; node.parent; node = node.parent) place.unshift(node.parent.children.indexOf(node))
  return place
}

/** From the back to the front. One that loaded slowly may stand below what opened before it. */
function ViewsInOrder(): Openable[] {
  const places = [...open_views].map(view => ({ view, place: PlaceOf(view) }))
  const order = (a: number[], b: number[]) => {
    const fork = a.findIndex((index, level) => index !== b[level])
    return fork < 0 ? a.length - b.length : a[fork]! - (b[fork] ?? -1)
  }
  return places.sort((a, b) => order(a.place, b.place)).map(({ view }) => view)
}

/** Whether a view has a backdrop, be it one that it draws itself, as those over everything do. */
const IsCovering = (view: Openable): boolean =>
  view.is_need_black_bg || !!view.GetComp('box_close_hint') || !!view.find('black_bg')?.alpha

/** Only the uppermost window shows its ways out: those below would shine through its backdrop. */
export function UpdateLayers(): void {
  let is_covered = false
  for (const view of ViewsInOrder().reverse()) {
    // By the alpha, since the screens themselves decide which of them are visible.
    for (const exit of ExitsOf(view)) exit.alpha = is_covered ? 0 : 1
    is_covered ||= IsCovering(view)
  }
}

export function HasAnyViewOpened(scene_name: string): boolean {
  for (const view of open_views) if (view.scene_name === scene_name) return true
  return false
}
