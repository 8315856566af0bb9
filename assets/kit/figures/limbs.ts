import { itemIcons } from '../draw'
import { contour } from '../draw/defs'
import { cut, drawing, fitted, group } from '../draw/drawing'
import type { Drawing, Pictures } from '../recipe'
import { type Mount, part, slot } from './mounts'

type Area = [x: number, y: number, width: number, height: number]

/** A part of an animal. All is measured from the point between its feet, as it stands at rest. */
export interface Limb {
  joint: [x: number, y: number]
  /** The room that its drawing may take. */
  area: Area
  parent?: string
  /** Seen from the rider; behind him unless named. */
  layer?: 'between' | 'before'
}
/** By the names of their bones, from the back to the front. */
export type Limbs<K extends string> = Record<K, Limb>

const SHEET = 512

/** Where each limb lies on the sheet: in rows, the tallest first. */
function pack<K extends string>(limbs: Limbs<K>): (Limb & { name: K; left: number; top: number })[] {
  const all = Object.entries<Limb>(limbs).map(([name, limb]) => ({ ...limb, name: name as K, left: 0, top: 0 }))
  let [left, top, bottom] = [0, 0, 0]
  for (const limb of all.toSorted((a, b) => b.area[3] - a.area[3])) {
    const [, , width, height] = limb.area
    if (left + width > SHEET) [left, top] = [0, bottom]
    Object.assign(limb, { left, top })
    left += width
    bottom = Math.max(bottom, top + height)
  }
  if (bottom > SHEET) throw new Error(`The limbs need a sheet that is ${bottom} high`)
  return all
}

/** Bones, slots and pieces of an animal that is cut into limbs. */
export function jointed<K extends string>(limbs: Limbs<K>): Omit<Mount, 'saddle' | 'soles' | 'moves'> {
  const all = pack(limbs).map((limb, i) => ({ ...limb, piece: `mount_${i + 1}` }))
  const depthOf = ({ parent }: Limb): number => (parent ? 1 + depthOf(limbs[parent as K]) : 0)
  const slotsOf = (layer?: Limb['layer']) =>
    all.filter(limb => limb.layer === layer).map(({ piece, name }) => slot(piece, name))
  return {
    bones: all
      .toSorted((a, b) => depthOf(a) - depthOf(b))
      .map(({ name, parent, joint: [x, y] }) => {
        const [fromX, fromY] = parent ? limbs[parent as K].joint : [0, 0]
        return { name, parent: parent ?? 'all', x: x - fromX, y: y - fromY }
      }),
    behind: slotsOf(),
    between: slotsOf('between'),
    before: slotsOf('before'),
    pieces: Object.fromEntries(
      all.map(({ piece, left, top, joint, area: [x, y, width, height] }) => [
        piece,
        part(left, top, width, height, joint[0] - x, joint[1] - y),
      ]),
    ),
  }
}

/** A mount's head, for its own cells and as an item. */
export function portraits(id: string, head: Drawing): Pictures {
  const icon = drawing(86, 86, fitted(head, 78, 43, 43))
  return {
    [`res/icon/item_mount/${id}.png`]: icon,
    ...itemIcons(`mount_${id}`, icon),
  }
}

/** One coat of a build, named "<rig>_<coat>": the sheet that dresses its limbs, and its portrait for cells. */
export function coat<K extends string>(
  id: string,
  limbs: Limbs<K>,
  shapes: Record<K, string[]>,
  portrait: Area,
): Pictures {
  const all = pack(limbs)
  const drawn = (name: K) => group(contour(1, { width: 1, dark: 0.42 }), ...shapes[name])
  const apart = all.map(({ name, left, top, area: [x, y] }) =>
    group(`transform="translate(${left - x} ${top - y})"`, drawn(name)),
  )
  const head = drawing(SHEET, SHEET, ...all.filter(limb => limb.layer).map(({ name }) => drawn(name)))
  return {
    [`res/spine/model/change/mount/${id}.png`]: drawing(SHEET, SHEET, ...apart),
    ...portraits(id, cut(head, portrait)),
  }
}
