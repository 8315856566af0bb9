/*
 * Draws night skies as SVG, either bare or in a brass frame. Both kinds share the scattered stars
 * and the two ridges at the foot, which scale with the width and height they are given. Later
 * parts cover earlier ones, so the order runs from the sky through stars and mountains to the
 * caller's things, and last to the frame.
 */
import {
  box,
  define,
  dot,
  drawing,
  glowing,
  gold,
  gradient,
  group,
  mix,
  path,
  scene,
  sky,
  soft,
  softScale,
  sparkle,
} from '../kit/draw'
import { chance } from '../kit/effects/motions'
import type { Drawing } from '../kit/recipe'

const NIGHT = '#0e0c2c'
export const brass = gradient(gold)

/** A thin circle, or with `ticks` the scale of an instrument. */
export const circle = (x: number, y: number, r: number, color: string, width: number, opacity: number, ticks = '') =>
  dot(
    x,
    y,
    r,
    'none',
    `stroke="${color}" stroke-width="${width}" opacity="${opacity}" ${ticks && `stroke-dasharray="${ticks}"`}`,
  )

function farStars(width: number, height: number, seed: number): string[] {
  // The number follows the area, which keeps the density alike in all sizes: 654 x 470 gives
  // 307380 / 2200, rounded to 140 stars.
  return Array.from({ length: Math.round((width * height) / 2200) }, (_, i) => {
    // The offsets 20 and 40 give place and size series of their own; with one seed for all, the
    // stars would line up on a diagonal. Seeds that lie 20 apart share a series, as the height of
    // one is the width of the other.
    const [x, y, size] = [width * chance(i, seed), height * chance(i, seed + 20), chance(i, seed + 40)]
    const [left, top] = [Math.round(x), Math.round(y)]
    if (size > 0.93) return sparkle(left, top, 5, '#fff3c8')
    // Bigger stars are brighter as well: a size of 0.5 gives a radius of 1.2 and an opacity of
    // 0.55.
    return dot(left, top, 0.7 + Math.round(size * 10) / 10, '#ffffff', `opacity="${(0.3 + 0.5 * size).toFixed(2)}"`)
  })
}

/** Mountains far away, and dark firs before them. */
function horizon(width: number, height: number, tint: string): string[] {
  const ridge = (step: number, low: number, high: number, seed: number) =>
    Array.from({ length: Math.ceil(width / step) + 2 }, (_, i) => {
      // Even points are valleys at `low`, odd ones peaks that reach at least 0.4 of the way to
      // `high`, so the zigzag never goes flat. With 56 and 112 the peaks lie from 78.4 upwards.
      const rise = i % 2 ? low + (high - low) * (0.4 + 0.6 * chance(i, seed)) : low
      // Points start half a step left of the picture and end beyond its right edge, so no gap
      // shows at the sides. The rise is taken from the height because y grows downwards.
      return `L${i * step - step / 2},${Math.round(height - rise)}`
    }).join(' ')
  const land = (d: string, color: string) => path(`M-60,${height} ${d} L${width + 60},${height}Z`, color)
  // Pictures lower than 400 get lower ridges, half as high at 200, so that the land does not fill
  // the sky.
  const tall = Math.min(1, height / 400)
  return [
    land(ridge(58, 56 * tall, 112 * tall, 3), mix(tint, NIGHT, 0.55)),
    land(ridge(11, 40 * tall, 66 * tall, 7), mix(tint, NIGHT, 0.84)),
  ]
}

/** The open night, without a frame. */
export const openNight = (width: number, height: number, tint: string): Drawing =>
  scene(
    width,
    height,
    box(0, 0, width, height, 0, gradient([NIGHT, mix(tint, NIGHT, 0.45)])),
    ...farStars(width, height, 1),
    ...horizon(width, height, tint),
  )

/** A night sky in a brass frame, with things between its stars and the frame. */
export function nightSky(
  { width, height }: { width: number; height: number },
  tint: string,
  seed: number,
  ...things: string[]
): Drawing {
  // The clip's edge, 4 from the border, lies under the outer rim, which covers 0 to 14. This hides
  // the cut edge of the sky.
  const inside = define(id => `<clipPath id="${id}">${box(4, 4, width - 8, height - 8, 24, '#000')}</clipPath>`)
  // A stroke straddles its path, so `inset` is the middle of the band: 7 with a stroke of 10
  // covers 2 to 12 and leaves 2 of the darker band on either side. The radius shrinks by the inset
  // to keep the bands' corners concentric.
  const rim = (inset: number, stroke: number, color: string, extra = '') =>
    box(
      inset,
      inset,
      width - 2 * inset,
      height - 2 * inset,
      30 - inset,
      'none',
      `stroke="${color}" stroke-width="${stroke}" ${extra}`,
    )
  const corners = [16, width - 16].flatMap(x => [16, height - 16].map(y => [x, y] as const))
  const picture = drawing(
    width,
    height,
    group(
      `clip-path="url(#${inside})"`,
      sky(width, height, [NIGHT, mix(tint, NIGHT, 0.66), mix(tint, NIGHT, 0.2)]),
      glowing(width * 0.25, height * 0.36, width * 0.36, mix(tint, '#ffffff', 0.1), 0.4),
      glowing(width * 0.78, height * 0.5, width * 0.3, mix(tint, '#ff9ad8', 0.5), 0.3),
      ...farStars(width, height, seed),
      ...horizon(width, height, tint),
      ...things,
    ),
    rim(7, 14, '#5e3510'),
    rim(7, 10, brass, soft(1.2)),
    rim(16, 5, '#f0c468', 'stroke-dasharray="1.5 10" opacity=".7"'),
    ...corners.flatMap(([x, y]) => [
      dot(x, y, 15, '#5e3510'),
      dot(x, y, 13, brass, soft(1.4)),
      sparkle(x, y, 9, '#8a4a12'),
    ]),
  )
  return softScale(picture)
}
