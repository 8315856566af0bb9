import type { Scene } from '../recipe'
import { node, type Place, tapArea } from '../scene'

/** A feature's icon; picture and name are drawn together. */
const named = (w: number, h: number) => (name: string, place: Place) =>
  ({
    type: 'button',
    var: `icon_${name}`,
    skin: `mini_main_icon/icon_${name}.png`,
    width: w,
    height: h,
    ...tapArea(w, h),
    ...place,
  }) as Scene

export const roundIcon = named(88, 97)
export const smallIcon = named(77, 84)
export const barIcon = named(102, 118)

/** An icon in a frame of its own, which code hides to take the icon away. */
export const framedIcon = (name: string): Scene =>
  node({ var: `icon_${name}_bg`, width: 77, height: 84 }, smallIcon(name, {}))
