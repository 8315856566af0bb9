/*
 * Builds a mount on two legs from a table of limbs. The table feeds jointed, which supplies the
 * basis of the mount, and its keys also decide which tracks of the mammoth's moves are kept. The
 * moves written out in strider are spread in last and so replace the borrowed ones of the same
 * name. run and walk both go through strut and differ just in duration, reach and lift.
 */
import { act, cycle, only, type Pose, rest, wave } from '../rig'
import { jointed, type Limbs } from './limbs'
import { mammoth } from './mammoth'
import type { Mount } from './mounts'

/**
 * The keys name the bones that poses move, so renaming a limb here means renaming it in strut,
 * peck and the moves too. Ear hangs on skull and skull on back, so a turn of the back carries
 * both. satisfies checks the shape yet keeps the exact keys.
 */
export const striderLimbs = {
  hind_far: { joint: [8, -108], area: [-44, -134, 86, 146] },
  hind_near: { joint: [56, -108], area: [4, -134, 86, 146] },
  tail: { joint: [108, -158], area: [88, -276, 144, 164], parent: 'back' },
  back: { joint: [30, -140], area: [-72, -226, 208, 156] },
  pinion: { joint: [64, -150], area: [44, -180, 116, 86], parent: 'back' },
  ear: { joint: [-100, -288], area: [-136, -358, 106, 88], parent: 'skull', layer: 'between' },
  skull: { joint: [-44, -152], area: [-196, -308, 184, 194], parent: 'back', layer: 'between' },
} satisfies Limbs<string>

/** The head darts forward with every step. */
const strut = (t: number, reach: number, lift: number): Pose => {
  // Negative y is up, and Math.max cuts off the other half of the wave, so a foot rises from the
  // ground but never sinks below it. With lift 20 the wave at 1 gives y -20.
  const leg = (late: number) => ({ turn: reach * wave(t, late), y: -lift * Math.max(0, wave(t, late + 0.75)) })
  return {
    hind_near: leg(0),
    hind_far: leg(0.5),
    back: { y: -0.4 * lift * wave(t, 0.12, 2), turn: -0.1 * reach },
    skull: { x: 7 * wave(t, 0, 2), turn: -0.2 * reach + 5 * wave(t, 0, 2) },
    ear: { turn: 10 * wave(t, 0.1, 2) },
    tail: { turn: 8 * wave(t, 0.25, 2) },
    pinion: { turn: -0.4 * reach * (1 + wave(t, 0, 2)) },
  }
}
/**
 * The second key returns to -58, the turn that graze already holds at 500, so pecks can follow one
 * another. Starts at 650, 950 and 1250 give keys up to 1400, before the next frame at 1600; starts
 * closer than 150 apart would put the times out of order.
 */
const peck = (at: number): [number, Pose][] => [
  [at, { skull: { turn: -74 } }],
  [at + 150, { skull: { turn: -58 } }],
]

/**
 * Tracks for mammoth bones that have no counterpart here are dropped, since a move must not name a
 * bone that this animal lacks.
 */
const shared = Object.entries(mammoth.moves).map(([gait, move]) => [
  gait,
  only(move, 'all', ...Object.keys(striderLimbs)),
])

/** A running bird on two long legs. */
export const strider: Mount = {
  ...jointed(striderLimbs),
  saddle: [20, -192],
  soles: [112, 0],
  moves: {
    ...(Object.fromEntries(shared) as Mount['moves']),
    stand: cycle(
      3200,
      t => ({
        back: { y: 2 * wave(t, 0, 2) },
        skull: { x: 3 * wave(t, 0, 4), turn: 3 * wave(t) },
        ear: { turn: 5 * wave(t, 0.05, 4) },
        tail: { turn: 4 * wave(t, 0.1, 2) },
      }),
      32,
    ),
    graze: act([
      [0, { skull: {} }],
      [500, { skull: { turn: -58 }, back: { turn: -12, y: 6 }, tail: { turn: -10 } }],
      ...[650, 950, 1250].flatMap(peck),
      [1600, { back: { turn: -12, y: 6 } }],
      [2100, rest],
      [2800, {}],
    ]),
    stamp: cycle(
      2400,
      t => {
        // While the wave is below zero this is 0, so the bird stands still for that part of the
        // cycle. Math.abs turns both halves of the faster wave into hops upward, at most 22 high.
        const eager = Math.max(0, wave(t))
        return {
          all: { y: -22 * eager * Math.abs(wave(t, 0, 3)) },
          pinion: { turn: -34 * eager * (1 + wave(t, 0, 8)) },
          tail: { turn: -14 * eager },
          skull: { turn: 8 * eager },
        }
      },
      64,
    ),
    run: cycle(420, t => strut(t, 44, 20)),
    walk: cycle(900, t => strut(t, 22, 10)),
  },
}
