import type { Drawing } from '../recipe'
import { definitionsOf } from './defs'

/** Turns markup into a drawing that brings the definitions it needs. */
export function drawing(width: number, height: number, ...parts: string[]): Drawing {
  const body = parts.join('')
  return { width, height, svg: definitionsOf(body) + body }
}

/** A drawing as a part of another one, with its upper left corner at x, y. */
export const place = (part: Drawing, x = 0, y = 0, scale = 1) =>
  `<g transform="translate(${x} ${y})${scale === 1 ? '' : ` scale(${scale})`}">${part.svg}</g>`

/** The same, shrunk or grown to fit a square round a centre. */
export function fitted(part: Drawing, size: number, cx: number, cy: number): string {
  const scale = size / Math.max(part.width, part.height)
  return place(part, cx - (part.width * scale) / 2, cy - (part.height * scale) / 2, scale)
}

/** Drawings on top of each other, in the size of the first. */
export const stack = (first: Drawing, ...others: (Drawing | string)[]) =>
  drawing(first.width, first.height, place(first), ...others.map(o => (typeof o === 'string' ? o : place(o))))

/** A part of a drawing, or a drawing on a larger sheet: shifted by x, y. */
export const sheet = (part: Drawing, width: number, height: number, x = 0, y = 0) =>
  drawing(width, height, place(part, x, y))

export const scaled = (part: Drawing, scale: number) =>
  drawing(part.width * scale, part.height * scale, place(part, 0, 0, scale))

export const softScale = (part: Drawing): Drawing => ({ ...part, scale: 1 })

type Extra = string | undefined
export const box = (x: number, y: number, w: number, h: number, r: number, fill: string, extra: Extra = '') =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${Math.min(r, w / 2, h / 2)}" fill="${fill}" ${extra}/>`
export const dot = (cx: number, cy: number, r: number, fill: string, extra: Extra = '') =>
  `<circle cx="${cx}" cy="${cy}" r="${r}" fill="${fill}" ${extra}/>`
export const oval = (cx: number, cy: number, rx: number, ry: number, fill: string, extra: Extra = '') =>
  `<ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="${fill}" ${extra}/>`
export const path = (d: string, fill: string, extra: Extra = '') => `<path d="${d}" fill="${fill}" ${extra}/>`
export const line = (d: string, color: string, width: number, extra: Extra = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${extra}/>`
export const repeated = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('')
export const group = (attributes: string, ...parts: string[]) => `<g ${attributes}>${parts.join('')}</g>`

export function sparkle(x: number, y: number, r: number, color = '#fff'): string {
  const [a, b] = [r * 0.12, r * 0.3]
  return path(
    `M0,${-r} C${a},${-b} ${b},${-a} ${r},0 C${b},${a} ${a},${b} 0,${r} C${-a},${b} ${-b},${a} ${-r},0 C${-b},${-a} ${-a},${-b} 0,${-r}Z`,
    color,
    `transform="translate(${x} ${y})"`,
  )
}

/** Left and right swapped round the given line. */
export const flipped = (x: number, ...parts: string[]) => group(`transform="translate(${x} 0) scale(-1 1)"`, ...parts)

/** The part of a drawing inside a rectangle. */
export const cut = (part: Drawing, [x, y, w, h]: [x: number, y: number, w: number, h: number]): Drawing => ({
  width: w,
  height: h,
  svg: `<svg width="${w}" height="${h}" viewBox="${x} ${y} ${w} ${h}">${part.svg}</svg>`,
})
