import type { Bone, Slot } from '../../../src/engine/skeletons/skeleton-format'
import { drawing, group } from '../draw/drawing'
import { svgFile } from '../draw/svg-file'
import type { Rig } from '../recipe'
import { shapesOf } from './shapes'

const closed = shapesOf(svgFile('chest-closed').svg)
const open = shapesOf(svgFile('chest-open').svg)

/** Some shapes of the chest, which stands on (0, 0), as a piece that hangs at `hinge`. */
function part(
  { definitions, shapes }: typeof open,
  from: number,
  to: number,
  [top, bottom]: [number, number],
  hinge = 0,
) {
  const height = bottom - top
  const art = group(`transform="translate(152 ${-top})"`, ...shapes.slice(from, to))
  return { drawing: drawing(304, height, definitions, art), anchorY: (hinge - top) / height }
}

/** Height of the hinge above the ground. */
const hinge = -118

export const pieces = {
  back: part(open, 0, 4, [-268, -112], hinge),
  hoard: part(open, 4, 18, [-186, -98], hinge),
  front: part(open, 18, 21, [-136, 8]),
  lock: part(open, 21, 22, [-132, -40], -86),
  lid: part(closed, 1, 9, [-232, -104], hinge),
} satisfies Rig['pieces']

export const bones: Bone[] = [
  { name: 'chest', parent: 'all' },
  { name: 'back', parent: 'chest', y: hinge },
  { name: 'hoard', parent: 'chest', y: hinge },
  { name: 'inside', parent: 'chest', y: hinge },
  { name: 'lid', parent: 'chest', y: hinge },
  { name: 'lock', parent: 'chest', y: -118 },
]

/** Closed at rest; what lies inside has no piece until the lid is up. */
export const order: (Slot | string)[] = [
  'behind',
  { name: 'back', bone: 'back' },
  { name: 'hoard', bone: 'hoard' },
  'inside',
  { name: 'front', bone: 'chest', piece: 'front' },
  { name: 'lid', bone: 'lid', piece: 'lid' },
  'seam',
  { name: 'lock', bone: 'lock', piece: 'lock' },
  'front',
]
