import type { Drawing } from '../recipe'
import { define } from './defs'
import { box, drawing, group } from './drawing'

/** Only what lies inside a rounded rectangle shows. */
export const within = (x: number, y: number, w: number, h: number, r: number, ...parts: string[]) =>
  group(`clip-path="url(#${define(id => `<clipPath id="${id}">${box(x, y, w, h, r, '#000')}</clipPath>`)})"`, ...parts)

/** A landscape inside a window, in a rim of wood and gold. */
export function framedLand({ width, height }: { width: number; height: number }, ...parts: string[]): Drawing {
  const rim = (inset: number, stroke: number, color: string) =>
    box(
      inset,
      inset,
      width - 2 * inset,
      height - 2 * inset,
      22 - inset,
      'none',
      `stroke="${color}" stroke-width="${stroke}"`,
    )
  return drawing(
    width,
    height,
    within(1, 1, width - 2, height - 2, 21, ...parts),
    rim(2.5, 5, '#a8683a'),
    rim(6, 2.4, '#ffd97a'),
  )
}
