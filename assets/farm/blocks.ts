/*
 * Builds the farm's SVG fragments as plain strings, so parts join by concatenation and whatever
 * comes later paints over what came before. slant turns a corner in cells into a picture point;
 * at, through and face rest on it, while onGround and the two wall helpers skew flat pixel
 * drawings to match. The solid shapes are made from these, and onCanvas finally moves everything
 * to the canvas corner and wraps it into a Drawing.
 */
import {
  box,
  dot,
  drawing,
  fitted,
  fluent,
  gradient,
  group,
  line,
  mix,
  oval,
  path,
  repeated,
  softScale,
} from '../kit/draw'
import type { Drawing } from '../kit/recipe'
import { ACROSS, type Canvas, CELL, DOWN, type Spot, slant } from './plan'

/** What the farm is built of. Places count in cells, heights in pixels; the light comes from the left. */

export type Corner = [x: number, y: number, z?: number]
/**
 * Two opposite corners, not a corner and a size; toX and toY must be the larger ones, as patch
 * subtracts to get the width.
 */
export type Area = [x: number, y: number, toX: number, toY: number]

export const EDGE = 'stroke="#5a2a10" stroke-opacity=".6" stroke-width="2.4" stroke-linejoin="round"'
/**
 * The last two digits are the opacity, 0x40 of 0xff or about a quarter, so the ground shows
 * through.
 */
export const SHADOW = '#1f4d1a40'
export const light = (color: string, part = 0.25) => mix(color, '#ffffff', part)
/**
 * Mixes towards plum instead of black, which keeps shaded sides coloured.
 */
export const dark = (color: string, part = 0.25) => mix(color, '#4a2038', part)
export const lit = (color: string) => gradient([light(color), color])
/** For what is round like a post. */
export const turned = (color: string) => gradient([color, light(color, 0.35), color, dark(color, 0.35)], [0, 0, 1, 0])

export const shifted = ([x, y]: Spot, ...parts: string[]) => group(`transform="translate(${x} ${y})"`, ...parts)
/**
 * Inside the parts the origin is the projected corner, x runs right and y runs down in pixels, so
 * heights are negative.
 */
export const at = (corner: Corner, ...parts: string[]) => shifted(slant(...corner), ...parts)
export const through = (...corners: Corner[]) =>
  `M${corners.map(corner => slant(...corner).map(n => n.toFixed(1))).join(' L')}`
export const face = (fill: string, ...corners: Corner[]) => path(`${through(...corners)}Z`, fill, EDGE)

export const onCanvas = ({ width, height, corner }: Canvas, ...parts: string[]): Drawing =>
  softScale(drawing(width, height, shifted(corner, ...parts)))

/**
 * Scale factors rather than a true cosine and sine: CELL pixels along a ground axis come out as
 * exactly one cell's step on the picture.
 */
const [COS, SIN] = [ACROSS / CELL, DOWN / CELL]
/** Flat drawings, in pixels, laid on the ground or on a wall that begins at a corner. */
export const onGround = (...parts: string[]) => group(`transform="matrix(${COS} ${SIN} ${-COS} ${SIN} 0 0)"`, ...parts)
export const onLeftWall = (corner: Corner, ...parts: string[]) =>
  at(corner, group(`transform="matrix(${COS} ${SIN} 0 1 0 0)"`, ...parts))
/**
 * Runs from the front corner towards the back, hence the minus: moving along this wall climbs the
 * picture, while the left wall descends.
 */
export const onRightWall = (corner: Corner, ...parts: string[]) =>
  at(corner, group(`transform="matrix(${COS} ${-SIN} 0 1 0 0)"`, ...parts))

export const patch = ([x, y, toX, toY]: Area, radius: number, fill: string, extra = '') =>
  onGround(box(x * CELL, y * CELL, (toX - x) * CELL, (toY - y) * CELL, radius, fill, extra))

/** A patch with a side of some height. */
export const slab = (area: Area, radius: number, height: number, top: string, side: string) =>
  patch(area, radius, side, EDGE) +
  repeated(Math.ceil(height / 2), i => shifted([0, -2 * i], patch(area, radius, side))) +
  shifted([0, -height], patch(area, radius, top))

/**
 * Draws just the three faces that can be seen: left, the darker right, and the lightest on top. It
 * needs from below to.
 */
export const block = ([x, y, toX, toY]: Area, from: number, to: number, color: string) =>
  face(lit(color), [x, toY, from], [toX, toY, from], [toX, toY, to], [x, toY, to]) +
  face(lit(dark(color)), [toX, toY, from], [toX, y, from], [toX, y, to], [toX, toY, to]) +
  face(light(color, 0.35), [x, y, to], [toX, y, to], [toX, toY, to], [x, toY, to])

/** A round body that narrows from one radius to another. */
export const drum = (below: number, above: number, from: number, to: number, fill: string) =>
  path(
    `M${-below},${-from} A${below},${below / 2} 0 0 0 ${below},${-from} L${above},${-to} A${above},${above / 2} 0 0 0 ${-above},${-to}Z`,
    fill,
    EDGE,
  )

/**
 * The cap is a half circle as wide as the arch, so height must be at least width / 2. A door of 38
 * by 60 gets sides of 41 and a cap of 19.
 */
export const arch = (x: number, y: number, width: number, height: number, fill: string, frame = '#fff6e0') =>
  path(
    `M${x - width / 2},${y} v${width / 2 - height} a${width / 2},${width / 2} 0 0 1 ${width},0 V${y}Z`,
    fill,
    `stroke="${frame}" stroke-width="4" stroke-linejoin="round"`,
  )

export const pane = (x: number, y: number, width = 26, height = 34) =>
  arch(x, y, width, height, gradient(['#fff3b0', '#ffc65a'])) +
  line(`M${x},${y} v${-height} M${x - width / 2},${y - height / 2} h${width}`, '#fff6e0', 2.4)

export const door = (x: number, y: number, width = 38, height = 60) =>
  arch(x, y, width, height, gradient(['#a8693a', '#6f4020'])) + dot(x + width / 4, y - height * 0.4, 2.6, '#ffdb66')

/** An icon that stands on a point. */
export const figure = (name: string, size: number, corner: Corner, mirrored = false) =>
  at(
    corner,
    oval(size * 0.05, 0, size * 0.34, size * 0.12, SHADOW),
    group(mirrored ? 'transform="scale(-1 1)"' : '', fitted(fluent(name), size, 0, -size * 0.38)),
  )

const PARTY = ['#f7584c', '#ffd23e', '#4fb4f5', '#fffaec', '#ee7cc0']

/**
 * All leaves are drawn before the first flower, or the next leaf would cover it. The colour index
 * (i * 3 + 4) % 5 gives 4, 2, 0, 3, so neighbours differ.
 */
export const blossoms = (x: number, y: number, count = 4) =>
  repeated(count, i => dot(x + 9 * (i - (count - 1) / 2), y - 2, 7.5, '#4f9f3a')) +
  repeated(count, i => dot(x + 9 * (i - (count - 1) / 2), y - 5 - 3 * (i % 2), 4, PARTY[(i * 3 + 4) % PARTY.length]!))

/** A string of pennants between two points of the picture. */
export function bunting([x, y]: Spot, [toX, toY]: Spot): string {
  // About one pennant per 20 pixels of horizontal distance: 112 pixels give round(5.6) = 6. Ends
  // less than 10 pixels apart get none.
  const count = Math.round(Math.abs(toX - x) / 20)
  // The last term makes the string sag, 40 * 0.5 * 0.5 = 10 pixels in the middle and nothing at
  // the ends.
  const on = (part: number) => [x + (toX - x) * part, y + (toY - y) * part + 40 * part * (1 - part)]
  return repeated(count, i => {
    const [tipX, tipY] = on((i + 0.5) / count)
    return path(`M${on(i / count)} L${on((i + 1) / count)} L${tipX},${tipY! + 17}Z`, PARTY[i % PARTY.length]!, EDGE)
  })
}

export const pennant = (x: number, y: number, color: string) =>
  line(`M${x},${y} v-34`, '#6f4020', 3.4) + path(`M${x},${y - 35} q16,0 30,9 q-16,6 -30,9Z`, color, EDGE)

/** A round tree with its foot at the origin. */
export const roundTree = (leaves: string) =>
  oval(14, 2, 42, 17, SHADOW) +
  path('M-9,2 Q-5,-24 -8,-50 H8 Q5,-24 10,2 Q0,8 -9,2Z', turned('#96602f')) +
  (
    [
      [-24, -66, 28],
      [24, -66, 28],
      [0, -60, 28],
      [0, -94, 34],
    ] as const
  )
    .map(
      ([x, y, r]) =>
        dot(x + 1, y + 3, r + 2, dark(leaves, 0.35)) +
        dot(x, y, r, gradient([light(leaves, 0.3), leaves], [0.2, 0, 0.6, 0.8])),
    )
    .join('') +
  oval(-12, -110, 12, 7, '#ffffff38')

/**
 * Three cones from bottom to top, each starting 14 pixels below the tip of the last: 30 to 74, 60
 * to 104, 90 to 134. The tip radius falls 14, 8, 2, so a fourth tier would turn negative.
 */
export const firTree = (leaves: string) =>
  oval(12, 2, 36, 15, SHADOW) +
  box(-7, -24, 14, 28, 5, turned('#96602f')) +
  repeated(3, i => drum(42 - 9 * i, 14 - 6 * i, 30 + 30 * i, 74 + 30 * i, turned(leaves)))
