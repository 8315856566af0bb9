import type { Animation } from '../../../src/engine/skeletons/skeleton-format'
import { define } from '../draw/defs'
import { drawing, flipped, group } from '../draw/drawing'
import { fluent } from '../draw/icons'
import type { Rig } from '../recipe'
import { act, cycle, type Pose, rest, wave } from '../rig'

type Point = [x: number, y: number]

/** A part that is cut off and turns about its joint. All places count in the 32 units of the icon. */
export interface Limb {
  joint: Point
  /** Radius of the round end that whatever lies behind has beyond the cut, so that no gap opens. */
  round: number
  outline: Point[]
}

export interface Critter {
  icon: string
  /** Size of the whole icon in design units. */
  size: number
  hue?: number
  foot: Point
  /** For an icon that looks to the right. */
  mirrored?: boolean
  /** Without one it moves in one piece. */
  head?: Limb
  tail?: Limb
  /** How it lies in the end: turned by this much, its ground line so high above the ground. */
  lying: { turn: number; height: number }
}

/** A limb that a rectangle cuts off. */
export const boxed = ([left, top, right, bottom]: [...Point, ...Point], joint: Point, round: number): Limb => ({
  joint,
  round,
  outline: [
    [left, top],
    [right, top],
    [right, bottom],
    [left, bottom],
  ],
})

const edge = 4
/** So far the body goes on behind the head, or a nod would open a gap between them. */
const lap = 0.5

/** The icon, cut along the limbs. It is drawn with its contour first, so that no contour runs along a cut. */
function cutOut({ icon, size, hue, mirrored, head, tail }: Critter) {
  const unit = size / 32
  const art = fluent(icon, { size: size / 0.84, hue })
  const whole = mirrored ? drawing(art.width, art.height, flipped(art.width, art.svg)) : art
  // The icon stands inside a margin.
  const place = (value: number) => value * unit + whole.width * 0.08
  const outline = (points: Point[]) => `M${points.map(([x, y]) => `${place(x)},${place(y)}`).join('L')}Z`
  const clipped = (inside: string, shapes: string) =>
    group(`clip-path="url(#${define(id => `<clipPath id="${id}">${shapes}</clipPath>`)})"`, inside)
  const end = ({ joint: [x, y], round }: Pick<Limb, 'joint' | 'round'>) =>
    `<circle cx="${place(x)}" cy="${place(y)}" r="${round * unit}"/>`

  /**
   * A part of the icon as a piece that hangs at the given point. It keeps the icon's upper left corner, because the
   * renderer crops the filters of a clipped group that is shifted.
   */
  const piece = (markup: string, far: Point, at: Point) => {
    const [width, height] = far.map(value => Math.ceil(place(value) + edge)) as Point
    return { drawing: drawing(width, height, markup), anchorX: place(at[0]) / width, anchorY: place(at[1]) / height }
  }
  /** The tail is behind the body and keeps its end; in front of the head's, the body has it. */
  const limb = ({ joint, round, outline: points }: Limb, behind: boolean) => {
    const far = [0, 1].map(axis => Math.min(32, Math.max(...points.map(point => point[axis]!)))) as Point
    const shape = `<path d="${outline(points)}"/>${behind ? end({ joint, round }) : ''}`
    return piece(clipped(whole.svg, shape), far, joint)
  }
  const without = (points: Point[]) => `<path clip-rule="evenodd" d="M-99,-99H999V999H-99Z${outline(points)}"/>`
  const neck = ({ outline: points }: Limb) =>
    [-lap, lap].map(down => without(points.map(([x, y]) => [x, y + down]))).join('')
  const trunk = head ? clipped(whole.svg, neck(head) + end(head)) : whole.svg
  const body = tail ? clipped(trunk, without(tail.outline)) : trunk
  return { body, piece, limb }
}

const breath = (t: number): Pose => ({
  all: { wide: 1 - 0.012 * wave(t), tall: 1 + 0.02 * wave(t) },
  head: { turn: 2.2 * wave(t, 0.12), y: -1.5 * wave(t, 0.08) },
  tail: { turn: 7 * wave(t, 0.2) },
})

/** Hops: up with a stretch, down with a squash. */
const hop = (t: number, height: number, lean: number): Pose => {
  const up = Math.abs(wave(t / 2))
  const squash = Math.max(0, 1 - up * 3.2)
  return {
    all: {
      y: -height * up,
      turn: lean * wave(t, 0.2),
      wide: 1 + 0.1 * squash - 0.03 * up,
      tall: 1 - 0.12 * squash + 0.04 * up,
    },
    head: { turn: lean * 0.9 * wave(t, 0.4) },
    tail: { turn: 12 * wave(t, 0.35) },
  }
}

/** All that a fight asks of an animal; the moments of the strokes are those of the role. */
export function hops({ turn, height }: Critter['lying']): Record<string, Animation> {
  const late = { head: 20, tail: 50 }
  // What falls on its side comes down beside its feet, what rolls onto its back stays above them.
  const x = turn > 120 ? 44 : -0.6 * turn
  return {
    stat: cycle(1600, breath),
    attack: act(
      [
        [0, { all: { x: 0 } }],
        [130, { all: { x: 22, wide: 1.12, tall: 0.84, turn: 4 }, head: { turn: 10 }, tail: { turn: -14 } }, 'circOut'],
        [190, { all: { x: -34, y: -40, wide: 0.94, tall: 1.08, turn: -8 }, head: { turn: 6 }, tail: { turn: 16 } }],
        [225, { all: { x: -64, y: -6, wide: 1.02, tall: 0.98, turn: -14 }, head: { turn: -18 } }, 'circIn'],
        [
          310,
          { all: { x: -66, y: 0, wide: 1.12, tall: 0.86, turn: -4 }, head: { turn: -8 }, tail: { turn: -16 } },
          'quintOut',
        ],
        [430, { all: { x: -50, y: -22, wide: 0.97, tall: 1.04, turn: 3 }, head: { turn: 4 } }, 'circOut'],
        [560, { all: { x: -10, y: 0, wide: 1.07, tall: 0.92, turn: 0 } }, 'circIn'],
        [700, rest],
      ],
      late,
    ),
    attack_2: act(
      [
        [0, { all: { x: 0 } }],
        [180, { all: { x: 28, wide: 1.2, tall: 0.74, turn: 5 }, head: { turn: 12 }, tail: { turn: -20 } }, 'circOut'],
        [
          300,
          { all: { x: -26, y: -120, wide: 0.9, tall: 1.12, turn: 16 }, head: { turn: 14 }, tail: { turn: 24 } },
          'circOut',
        ],
        [355, { all: { x: -72, y: 0, wide: 1.06, tall: 0.94, turn: -18 }, head: { turn: -22 } }, 'circIn'],
        [
          450,
          { all: { x: -76, wide: 1.22, tall: 0.74, turn: -5 }, head: { turn: -10 }, tail: { turn: -24 } },
          'quintOut',
        ],
        [620, { all: { x: -70, y: 0, wide: 0.97, tall: 1.04, turn: 0 }, head: { turn: 4 } }],
        [740, { all: { x: -40, y: -34, wide: 0.96, tall: 1.05 } }, 'circOut'],
        [880, { all: { x: 0, y: 0, wide: 1.08, tall: 0.9 } }, 'circIn'],
        [1000, rest],
      ],
      late,
    ),
    attack_3: act(
      [
        [0, { all: { x: 0 } }],
        [220, { all: { x: 14, wide: 1.06, tall: 0.94, turn: 7 }, head: { turn: 18 }, tail: { turn: -10 } }],
        [295, { all: { x: -20, wide: 0.96, tall: 1.03, turn: -6 }, head: { turn: -20, x: -5 } }, 'circIn'],
        [
          360,
          { all: { x: 8, wide: 1.03, tall: 0.97, turn: 3 }, head: { turn: 5, x: 0 }, tail: { turn: 14 } },
          'quintOut',
        ],
        [500, rest],
      ],
      late,
    ),
    attack_4: act(
      [
        [0, { all: { x: 0 } }],
        [120, { all: { x: 12, wide: 1.1, tall: 0.88, turn: 8 }, head: { turn: 12 } }, 'circOut'],
        [
          195,
          { all: { x: -18, y: -18, wide: 0.94, tall: 1.07, turn: -12 }, head: { turn: -16 }, tail: { turn: 20 } },
          'circIn',
        ],
        [300, { all: { x: -12, y: 0, wide: 1.08, tall: 0.91, turn: -2 }, head: { turn: 4 } }, 'circIn'],
        [500, rest],
      ],
      late,
    ),
    dodge: act(
      [
        [0, { all: { x: 0 } }],
        [60, { all: { wide: 1.12, tall: 0.84 } }],
        [
          210,
          { all: { x: 66, y: -34, wide: 0.94, tall: 1.07, turn: 12 }, head: { turn: -10 }, tail: { turn: 18 } },
          'quintOut',
        ],
        [320, { all: { x: 68, y: 0, wide: 1.12, tall: 0.86, turn: 0 } }, 'circIn'],
        [500, rest],
      ],
      late,
    ),
    miss: act(
      [
        [0, { all: { x: 0 } }],
        [140, { all: { x: -34, y: -14, turn: -16 }, head: { turn: -12 } }, 'circOut'],
        [240, { all: { x: -38, y: 0, turn: -20, wide: 1.05, tall: 0.92 }, tail: { turn: 24 } }, 'circIn'],
        [360, { all: { x: -16, turn: 6, wide: 1, tall: 1 }, head: { turn: 10 } }],
        [500, rest],
      ],
      late,
    ),
    behit: act(
      [
        [0, { all: { x: 0 } }],
        [50, { all: { x: 20, wide: 0.84, tall: 1.1, turn: 9 }, head: { turn: 18 }, tail: { turn: -20 } }, 'circOut'],
        [140, { all: { x: 30, wide: 1.14, tall: 0.84, turn: 4 }, head: { turn: -9 } }],
        [250, { all: { x: 20, wide: 0.96, tall: 1.04, turn: -2 }, head: { turn: 5 }, tail: { turn: 12 } }],
        [400, rest],
      ],
      late,
    ),
    dead: act(
      [
        [0, { all: { x: 0 } }],
        [70, { all: { x: 12, wide: 0.84, tall: 1.12, turn: 10 }, head: { turn: 16 }, tail: { turn: -20 } }, 'circOut'],
        [
          290,
          {
            all: { x: x * 0.7, y: -height - 70, wide: 1, tall: 1, turn: turn * 0.6 },
            head: { turn: -10 },
            tail: { turn: 30 },
          },
          'circOut',
        ],
        [
          460,
          { all: { x, y: -height, wide: 1.1, tall: 0.9, turn }, head: { turn: 12 }, tail: { turn: -10 } },
          'circIn',
        ],
        [
          570,
          { all: { x: x + 4, y: -height - 20, wide: 0.97, tall: 1.03, turn: turn * 0.97 }, head: { turn: -6 } },
          'circOut',
        ],
        [
          690,
          { all: { x: x + 6, y: -height, wide: 1.04, tall: 0.95, turn }, head: { turn: 8 }, tail: { turn: 6 } },
          'circIn',
        ],
        [800, { all: { wide: 1, tall: 1 }, head: { turn: 4 } }],
        [1000, {}],
      ],
      late,
    ),
    swim: cycle(1200, t => ({
      all: {
        turn: 5 * wave(t),
        x: 4 * wave(t, 0.05),
        wide: 1 + 0.02 * wave(t, 0, 2),
        tall: 0.97 - 0.02 * wave(t, 0, 2),
      },
      head: { turn: 10 * wave(t, 0.2), y: 3 + 2 * wave(t, 0.1, 2) },
      tail: { turn: 12 * wave(t, 0.4) },
    })),
    run: cycle(420, t => hop(t, 30, 6)),
    walk: cycle(620, t => hop(t, 11, 3)),
    skill: act(
      [
        [0, { all: { x: 0 } }],
        [240, { all: { wide: 1.18, tall: 0.76 }, head: { turn: -10 }, tail: { turn: -18 } }],
        [400, { all: { y: -64, wide: 0.9, tall: 1.14 }, head: { turn: 20 }, tail: { turn: 26 } }, 'backOut'],
        [520, { all: { y: 0, wide: 1.16, tall: 0.82 }, head: { turn: 10 } }, 'circIn'],
        [680, { all: { wide: 0.96, tall: 1.05 }, head: { turn: 16 } }],
        [900, rest],
      ],
      late,
    ),
  }
}

export function critter(animal: Critter): Rig {
  const { size, foot, head, tail, lying } = animal
  const { body, piece, limb } = cutOut(animal)
  const place = ({ joint }: Limb) => ({ x: ((joint[0] - foot[0]) * size) / 32, y: ((joint[1] - foot[1]) * size) / 32 })
  const moves = hops(lying)
  for (const move of Object.values(moves)) {
    if (!tail) delete move.bones?.tail
    if (!head) delete move.bones?.head
  }
  const bone = (name: string, part?: Limb) => (part ? [{ name, parent: 'all', ...place(part) }] : [])
  const slot = (name: string, part?: Limb) => (part ? [{ name, bone: name, piece: name }] : [])
  return {
    bones: [{ name: 'root' }, { name: 'all', parent: 'root' }, ...bone('tail', tail), ...bone('head', head)],
    slots: [...slot('tail', tail), { name: 'body', bone: 'all', piece: 'body' }, ...slot('head', head)],
    pieces: {
      body: piece(body, [32, 32], foot),
      ...(head && { head: limb(head, false) }),
      ...(tail && { tail: limb(tail, true) }),
    },
    animations: moves,
  }
}
