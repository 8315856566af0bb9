import type { Animation } from '../../../src/engine/skeletons/skeleton-format'
import { act, type Pose, type Step as PoseStep } from '../rig'
import type { Look, Sprite, Step } from './effect'
import type { SpriteName } from './sprites'

interface Base {
  at?: number
  x?: number
  y?: number
  tint?: string
  layer?: string
}

/** Numbers between 0 and 1 that look random and stay the same in each build. */
export const chance = (i: number, seed = 0) => (Math.abs(Math.sin(i * 127.1 + seed * 311.7 + 1.3)) * 43758.5453) % 1

const tinted = (tint?: string): Look => (tint ? { tint } : {})
const placed = ({ at = 0, layer }: Base) => ({ at, ...(layer && { layer }) })

/** Light that flares up and dies away. */
export function flash({ x = 0, y = 0, tint, ...base }: Base, size: number, ms = 300, alpha = 1): Sprite {
  return {
    piece: 'glow',
    ...placed(base),
    steps: [
      [0, { x, y, size: size * 0.4, alpha: 0, ...tinted(tint) }],
      [ms * 0.2, { size, alpha }, 'circOut'],
      [ms, { size: size * 0.8, alpha: 0 }],
    ],
  }
}

/** A wave that runs outward; `flat` below 1 lays it on the ground. */
export function ripple({ x = 0, y = 0, tint, ...base }: Base, size: number, ms = 350, flat = 1): Sprite {
  return {
    piece: 'ring',
    ...placed(base),
    steps: [
      [0, { x, y, size: size * 0.15, tall: flat, alpha: 1, ...tinted(tint) }],
      [ms, { size, alpha: 0 }, 'quintOut'],
    ],
  }
}

/** A fan of beams that turns while it shows. */
export function fan({ x = 0, y = 0, tint, ...base }: Base, size: number, ms: number, alpha = 0.8, turn = 40): Sprite {
  return {
    piece: 'rays',
    ...placed(base),
    steps: [
      [0, { x, y, size: size * 0.2, alpha: 0, turn: 0, ...tinted(tint) }],
      [Math.min(180, ms / 3), { size, alpha, turn: turn * 0.3 }, 'circOut'],
      [ms, { size: size * 1.05, alpha: 0, turn }],
    ],
  }
}

export interface Burst extends Base {
  piece?: SpriteName
  count: number
  /** How far they fly, and the least part of it that any of them flies. */
  reach: number
  least?: number
  ms?: number
  size?: number
  /** First and last direction in degrees: 0 is up, 90 right. */
  from?: number
  to?: number
  /** How far they sink in the end. */
  fall?: number
  spin?: number
  tints?: string[]
  seed?: number
}

/** Things that fly apart, slow down and vanish. */
export function burst({
  piece = 'star',
  count,
  reach,
  least = 0.55,
  ms = 450,
  size = 1,
  from = 0,
  to = 360,
  fall = 0,
  spin = 0,
  tints,
  seed = 0,
  ...base
}: Burst): Sprite[] {
  const { x = 0, y = 0, tint } = base
  return Array.from({ length: count }, (_, i) => {
    const angle = ((from + ((to - from) * (i + 0.2 + 0.6 * chance(i, seed))) / count) * Math.PI) / 180
    const far = reach * (least + (1 - least) * chance(i, seed + 1))
    const [dx, dy] = [Math.sin(angle) * far, -Math.cos(angle) * far]
    const life = ms * (0.75 + 0.25 * chance(i, seed + 2))
    const grown = size * (0.6 + 0.4 * chance(i, seed + 3))
    const steps: Step[] = [
      [
        0,
        {
          x: x + dx * 0.12,
          y: y + dy * 0.12,
          size: grown * 0.4,
          turn: 0,
          ...tinted(tints?.[i % tints.length] ?? tint),
        },
      ],
      [life * 0.5, { x: x + dx * 0.86, y: y + dy * 0.86 + fall * 0.15, size: grown, turn: spin * 0.6 }, 'quintOut'],
      [life, { x: x + dx, y: y + dy + fall, size: 0, turn: spin }],
    ]
    return { piece, ...placed(base), steps }
  })
}

/** Dust that is kicked up to both sides. */
export const dust = (base: Base, reach: number, size = 1, each = 2): Sprite[] =>
  [-1, 1].flatMap(side => {
    const way = { from: side * 98, to: side * 62, reach, count: each, size, ms: 380, seed: side + 5 }
    return burst({ ...base, ...way, piece: 'puff', least: 0.6 })
  })

/** A star that opens and closes on its place. */
export function twinkle({ x = 0, y = 0, tint, ...base }: Base, size = 1, ms = 500): Sprite {
  return {
    piece: 'star',
    ...placed(base),
    steps: [
      [0, { x, y, size: 0, turn: -20, ...tinted(tint) }],
      [ms * 0.4, { size, turn: 5 }, 'backOut'],
      [ms, { size: 0, turn: 40 }],
    ],
  }
}

export interface Rising extends Base {
  piece?: SpriteName
  count: number
  /** Width of the ground that they rise from. */
  width: number
  height: number
  /** Time that one takes, and over which all of them set out. */
  ms: number
  over: number
  size?: number
  tints?: string[]
  seed?: number
}

/** Motes that rise and fade. In a loop they never end. */
export function rise({
  piece = 'mote',
  count,
  width,
  height,
  ms,
  over,
  size = 1,
  tints,
  seed = 0,
  ...base
}: Rising): Sprite[] {
  const { x = 0, y = 0, at = 0, tint } = base
  return Array.from({ length: count }, (_, i) => {
    const left = x + width * (((i * 0.618 + chance(0, seed)) % 1) - 0.5)
    const life = ms * (0.75 + 0.25 * chance(i, seed + 1))
    const far = height * (0.65 + 0.35 * chance(i, seed + 2))
    const grown = size * (0.55 + 0.45 * chance(i, seed + 3))
    const sway = width * 0.08 * (chance(i, seed + 4) - 0.5)
    return {
      piece,
      ...placed({ ...base, at: at + (over * i) / count }),
      steps: [
        [0, { x: left, y, size: grown * 0.3, alpha: 0, ...tinted(tints?.[i % tints.length] ?? tint) }],
        [life * 0.25, { x: left + sway, y: y - far * 0.3, size: grown, alpha: 1 }],
        [life, { x: left - sway, y: y - far, size: grown * 0.5, alpha: 0 }],
      ],
    }
  })
}

type Point = [x: number, y: number]

/** Places on a throw from one point to another that rises `height` above the higher of them. */
export function arc([x1, y1]: Point, [x2, y2]: Point, height: number, samples = 6): Point[] {
  const top = Math.min(y1, y2) - height
  const up = Math.sqrt(y1 - top)
  const peak = up / (up + Math.sqrt(y2 - top))
  return Array.from({ length: samples + 1 }, (_, i): Point => {
    const t = i / samples
    const [end, part] = t < peak ? [y1, (t - peak) / peak] : [y2, (t - peak) / (1 - peak)]
    return [x1 + (x2 - x1) * t, top + (end - top) * part * part]
  })
}

export interface Toss extends Base {
  piece?: SpriteName
  to: Point
  height: number
  ms: number
  size?: number
  spin?: number
  /** Turns that a flat thing makes about its upright axis. */
  flips?: number
}

/** Thrown in an arc; fades where it lands. */
export function toss({ piece = 'coin', to, height, ms, size = 1, spin = 0, flips = 0, ...base }: Toss): Sprite {
  const { x = 0, y = 0, tint } = base
  const places = arc([x, y], to, height, Math.max(6, flips * 4))
  const steps = places.map(([px, py], i): Step => {
    const t = i / (places.length - 1)
    return [
      ms * t,
      { x: px, y: py, size, wide: flips ? Math.cos(Math.PI * flips * t) : 1, turn: spin * t, ...tinted(tint) },
    ]
  })
  return { piece, ...placed(base), steps: [...steps, [ms + 120, { alpha: 0 }]] }
}

/** Swings softly between two poses, `times` in all. */
export const sway = (length: number, times: number, from: Pose, to: Pose): Animation =>
  act(Array.from({ length: 2 * times + 1 }, (_, i): PoseStep => [(length * i) / (2 * times), i % 2 ? to : from]))
