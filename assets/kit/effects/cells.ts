import { define } from '../draw/defs'
import { box, drawing, group } from '../draw/drawing'
import type { Film, Sprite, Step } from './effect'
import { rise, twinkle } from './motions'

/** The frame of a cell, round its middle. */
const [width, height] = [98, 100]

const inside = `clip-path="url(#${define(id => `<clipPath id="${id}"><rect width="${width}" height="${height}" rx="19"/></clipPath>`)})"`
const stripe = (x: number, opacity: number) =>
  group(
    inside,
    `<path d="M${x},-4 h14 l-34,108 h-14Z M${x + 20},-4 h6 l-34,108 h-6Z" fill="#ffffff" opacity="${opacity}"/>`,
  )

const steps = 10
export const cell = {
  /** A soft rim of light (118 x 120). */
  rim: {
    drawing: drawing(
      118,
      120,
      ...[12, 8, 4].map((wide, i) =>
        box(
          10,
          10,
          width,
          height,
          19,
          'none',
          `stroke="#ffffff" stroke-width="${wide}" opacity="${[0.22, 0.4, 0.95][i]}"`,
        ),
      ),
    ),
  },
  /** A gleam that crosses the cell, picture by picture, because nothing may show beyond its edge. */
  ...Object.fromEntries(
    Array.from({ length: steps }, (_, i) => [
      `gleam${i}`,
      { drawing: drawing(width, height, stripe(-2 + (118 / (steps - 1)) * i, 0.6)) },
    ]),
  ),
}

const gleam = (at: number, ms: number): Sprite[] =>
  Array.from({ length: steps }, (_, i) => ({
    piece: `gleam${i}`,
    at: at + (ms * i) / steps,
    steps: [
      [0, {}],
      [ms / steps, {}],
      [ms / steps, { alpha: 0 }],
    ],
  }))

const onRim = [
  [-42, -40],
  [40, 38],
  [42, -42],
  [-40, 42],
] as const

/** Once: the frame flares up, a gleam crosses it, stars open on its corners. */
export function gleaming(tint: string, stars: number): Film {
  return {
    length: 900,
    sprites: [
      {
        piece: 'rim',
        steps: [
          [0, { alpha: 0, tint }],
          [220, { alpha: 1 }, 'circOut'],
          [480, {}],
          [860, { alpha: 0 }],
        ],
      },
      ...gleam(120, 340),
      ...onRim
        .slice(0, stars)
        .map(([x, y], i) => twinkle({ at: 240 + 90 * i, x, y, tint: i % 2 ? tint : '#ffffff' }, 1.1, 420)),
    ],
  }
}

/** For ever: the frame breathes, a light runs round it, motes rise. */
export function glowing(tints: string[]): Film {
  const length = 2400
  const corner: [number, number][] = [
    [-48, -49],
    [48, -49],
    [48, 49],
    [-48, 49],
    [-48, -49],
  ]
  const shades = [...tints, tints[0]!]
  const rim = shades.flatMap((tint, i): Step[] => [
    [(length * i) / tints.length, { tint, alpha: i % 2 ? 1 : 0.75 }, 'sineInOut'],
  ])
  const runner = (late: number): Sprite => ({
    piece: 'glow',
    steps: corner.map(
      ([x, y], i): Step => [(length * i) / 4, { x: late ? -x : x, y: late ? -y : y, size: 0.34, tint: '#fffbe0' }],
    ),
  })
  return {
    length,
    loop: true,
    sprites: [
      { piece: 'rim', steps: rim },
      runner(0),
      runner(1),
      ...rise({ y: 46, width: 92, height: 86, count: 6, ms: 1100, over: length, size: 0.9, tints }),
    ],
  }
}
