import type { Scene } from '../kit/recipe'
import { node, type Place } from '../kit/scene'

/** The parts that the screens of the titles share. */

export const HALL = { width: 654, height: 232 }
export const GALLERY = { width: 654, height: 128 }
export const TASK = { width: 654, height: 124 }

/** The place for a title's badge, by its middle. `ShowTitleBadge` fills it. */
export const badge = (place: Place & { x: number; y: number }, scale: number): Scene =>
  node({ ...place, x: place.x - 101 * scale, y: place.y - 24 * scale, scaleX: scale, scaleY: scale })
