/*
 * Builds a rig with three films that join up: close ends in the pose where stat starts, and stat
 * ends where open starts. The helpers covered and away give each clump its two ends, and effect
 * turns the steps into keys. The ground is listed first in each film, so it takes the backmost
 * slot and the clumps lie over it.
 */
import type { Drawing, Rig } from '../recipe'
import { effect, type Film, type Sprite } from './effect'
import { chance } from './motions'

interface Clump {
  /** Where it rests while the screen is covered, counted from the screen's centre. */
  x: number
  y: number
  size: number
  turn?: number
  tint?: string
}
export interface Curtain {
  piece: Drawing
  /** The plain ground behind the clumps. */
  ground: string
  clumps: Clump[]
  /** How far the clumps sway while the screen is covered. */
  sway: { x?: number; y?: number; turn?: number }
}

const closing = 620
const opening = 560
/** Beyond the sides of the widest screen. */
const travel = 1400
const outside = 1500

/** Comes in from both sides, covers the whole screen and opens again. The origin is the screen's centre. */
export function curtain({ piece, ground, clumps, sway }: Curtain): Rig {
  // A missing tint is left out of the look, because an undefined one would overwrite the white
  // that effect starts from.
  const covered = ({ x, y, size, turn = 0, tint }: Clump) => ({ x, y, size, turn, ...(tint && { tint }) })
  // A clump leaves by the side it rests on: x -300 goes to -1700 and the turn drops by 24. At x 0
  // the sign is 0, so the clump would not move.
  const away = (clump: Clump) => ({
    ...covered(clump),
    x: clump.x + Math.sign(clump.x) * travel,
    turn: (clump.turn ?? 0) + Math.sign(clump.x) * 24,
  })
  const plain = (steps: Sprite['steps']): Sprite => ({ piece: 'ground', steps })
  const close: Film = {
    length: closing,
    sprites: [
      plain([
        [0, { alpha: 0 }],
        [closing * 0.45, {}],
        [closing * 0.85, { alpha: 1 }],
      ]),
      ...clumps.map((clump, i): Sprite => {
        // The empty step holds the clump outside until its delay is over. Each flight takes 500
        // ms: a delay of 30 lands it at 530, and none lands after 620.
        const late = 120 * chance(i)
        return {
          piece: 'clump',
          steps: [
            [0, away(clump)],
            [late, {}],
            [closing - 120 + late, covered(clump), 'circOut'],
          ],
        }
      }),
    ],
  }
  const stat: Film = {
    length: 2400,
    sprites: [
      plain([[0, {}]]),
      ...clumps.map((clump, i): Sprite => {
        const still = covered(clump)
        const side = i % 2 ? 1 : -1
        const moved = {
          x: still.x + side * (sway.x ?? 0),
          y: still.y + side * (sway.y ?? 0),
          turn: still.turn + side * (sway.turn ?? 0),
        }
        return {
          piece: 'clump',
          steps: [
            [0, still],
            [1200, moved, 'sineInOut'],
            [2400, still, 'sineInOut'],
          ],
        }
      }),
    ],
  }
  const open: Film = {
    length: opening,
    sprites: [
      plain([
        [0, { alpha: 1 }],
        [opening * 0.4, { alpha: 0 }],
      ]),
      ...clumps.map((clump, i): Sprite => {
        // Seed 1 gives delays unlike those of closing. Each flight takes 460 ms, so all end within
        // the film.
        const late = 100 * chance(i, 1)
        return {
          piece: 'clump',
          steps: [
            [0, covered(clump)],
            [late, {}],
            [opening - 100 + late, away(clump), 'circIn'],
          ],
        }
      }),
    ],
  }
  return effect({
    pieces: {
      ground: {
        drawing: { width: 8, height: 8, svg: `<rect width="8" height="8" fill="${ground}"/>` },
        scaleX: (2 * outside) / 8,
        scaleY: 2000 / 8,
      },
      clump: { drawing: piece },
    },
    films: { close, stat, open },
  })
}
