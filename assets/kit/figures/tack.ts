/*
 * Drawing helpers that return pieces of SVG as strings or paints, to be nested into larger
 * drawings. Colours go through the tones, so one base colour yields its highlight and shade, and
 * bevel gives different shapes the same kind of edge.
 */
import { oval } from '../draw'
import { define, gradient, soft } from '../draw/defs'
import { group, path } from '../draw/drawing'
import { brassy, gem, lit, pale } from './tones'

/** What the drawings of all mounts share. */
export const bevel = (r: number, dark = 0.36, light = 0.6) => soft(r, { shade: '#7a3c18', dark, light })
/**
 * Shapes inside are drawn around 0,0, so one drawing can be put anywhere, as saddle does.
 */
export const at = (x: number, y: number, ...shapes: string[]) => group(`transform="translate(${x} ${y})"`, ...shapes)

export const fur = (color: string, shade: string) =>
  gradient([
    [0, pale(color, 0.2)],
    [0.45, color],
    [1, shade],
  ])

/** A rounded shape with markings that end at its edge. */
export function marked(outline: string, fill: string, depth: number, ...markings: string[]): string {
  // The id comes from define, so that several marked shapes in one picture don't share a clip
  // path.
  const inside = define(id => `<clipPath id="${id}"><path d="${outline}"/></clipPath>`)
  // The bevel sits on the outer group and so takes shape and markings as one; on the path alone
  // the markings would cover it. Later markings lie over earlier ones.
  return group(bevel(depth), path(outline, fill), group(`clip-path="url(#${inside})"`, ...markings))
}

export const eye = (x: number, y: number, size = 1) =>
  group(
    `transform="translate(${x} ${y}) scale(${size})"`,
    oval(0, 0, 8.5, 12, gradient(['#2b1812', '#5a3422', '#8a5a3a'])),
    oval(-3, -4.5, 3.4, 4.2, '#fff'),
    oval(3, 6, 2, 2.4, '#fff', 'opacity=".7"'),
  )
export const blush = (x: number, y: number) => oval(x, y, 10, 6, '#ff8f78', 'opacity=".45"')

/** A blanket and a seat, for a rider whose hips are at the given point. */
export const saddle = (x: number, y: number, blanket: string, seat: string) =>
  at(
    x,
    y,
    path(
      'M-42,2 C-16,-8 34,-8 58,2 C64,26 62,50 54,68 C28,80 -12,80 -38,68 C-46,50 -46,24 -42,2Z',
      lit(blanket),
      bevel(3, 0.42, 0.4),
    ),
    path('M-42,54 C-12,66 28,66 59,54 L54,69 C28,81 -12,81 -38,69Z', brassy, bevel(1.6)),
    gem(38, 38, 10, pale(blanket, 0.2)),
    path(
      'M-40,-2 C-44,-24 -22,-24 -16,-10 C0,-2 24,-2 40,-14 C50,-30 72,-22 66,2 C46,14 -18,16 -40,-2Z',
      lit(seat),
      bevel(2.6, 0.42, 0.5),
    ),
  )
