/*
 * Animates a figure on the left or right of the centre with an entrance, a waiting loop and a
 * cheering loop. Each move is made once, and standing then adds the place and the sparks for a
 * side. Jumps, spin and size act on the seat bone while the place acts on all, so neither
 * overwrites the other. The spin is a change of width, from 1.14 through 0.1 to -1.02 and back.
 */
import type { Animation } from '../../../../src/engine/skeletons/skeleton-format'
import { moves } from '../../../kit/figures/moves'
import { bones, pieces, skins, slots, withSparks } from '../../../kit/figures/role'
import type { Rig } from '../../../kit/recipe'
import { act, cycle, type Pose, show, together, wave } from '../../../kit/rig'

/**
 * The entrance ends on cheer(0) and so at this size, which lets the cheering loop follow without a
 * jump.
 */
const chosen = 1.12
const cheer = (t: number): Pose => ({
  seat: { wide: chosen, tall: chosen },
  torso: { turn: 3, y: -2 - 2 * wave(t, 0.25, 2) },
  head: { turn: 3 + 2 * wave(t, 0.1), y: -wave(t, 0.32, 2) },
  hair: { turn: 2.5 * wave(t, 0.3, 2) },
  arm_far: { turn: 118 + 5 * wave(t, 0.3, 2) },
  weapon: { turn: -92 + 3 * wave(t, 0.4, 2) },
  arm_near: { turn: -18 + 4 * wave(t, 0.3, 2) },
  leg_near: { turn: -4 },
  leg_far: { turn: 5 },
})

/** Jumps into the light with a spin and lifts the weapon. */
const born = together(
  act(
    [
      [0, { seat: { wide: 1, tall: 1 } }],
      [
        180,
        {
          seat: { wide: 1.14, tall: 0.8 },
          torso: { turn: -8 },
          arm_far: { turn: 30 },
          weapon: { turn: -20 },
          arm_near: { turn: 30 },
        },
        'circOut',
      ],
      [
        330,
        {
          seat: { y: -90, wide: 0.1, tall: 1.12 },
          arm_far: { turn: 60 },
          arm_near: { turn: -60 },
          leg_near: { turn: 20 },
          leg_far: { turn: -16 },
        },
        'circOut',
      ],
      [420, { seat: { y: -104, wide: -1.02, tall: 1.12 } }],
      [510, { seat: { y: -90, wide: 0.1, tall: 1.12 } }],
      [
        600,
        {
          seat: { y: -54, wide: 1.06, tall: 1.14 },
          arm_far: { turn: 140 },
          weapon: { turn: -108 },
          leg_near: { turn: 8 },
          leg_far: { turn: -8 },
        },
      ],
      [690, { seat: { y: 0, wide: 1.3, tall: 0.94 }, torso: { turn: -6 }, arm_near: { turn: 24 } }, 'circIn'],
      [840, { seat: { wide: 1.06, tall: 1.18 }, torso: { turn: 6 }, head: { turn: 6 } }],
      [1100, cheer(0)],
    ],
    { head: 30, hair: 60 },
  ),
  show('look', [180, 'happy']),
)

/** The man stands on the left and looks to the right, the woman the other way round. */
function standing(side: 'L' | 'R', move: Animation): Animation {
  // A width of -1 mirrors the figure on the left; the right one keeps the direction it is drawn
  // in. The move must have a length, since the placing track and the result both take it.
  const place: Pose = { all: side === 'L' ? { x: -165, wide: -1 } : { x: 165 } }
  return withSparks({
    ...together(
      move,
      act([
        [0, place],
        [move.length!, {}],
      ]),
    ),
    length: move.length!,
  })
}

const waiting = moves.stat!
/**
 * The look is happy again from 1500, so the loop of 1600 ends on the face it starts with.
 */
const cheering = together(cycle(1600, cheer), show('look', [0, 'happy'], [1000, ''], [1500, 'happy']))

export default {
  bones: [{ name: 'root' }, { name: 'all', parent: 'root' }, { name: 'seat', parent: 'all' }, ...bones],
  slots,
  pieces,
  skins,
  animations: Object.fromEntries(
    (['L', 'R'] as const).flatMap(side => [
      [`born_${side}`, standing(side, born)],
      [`born_${side}_stat`, standing(side, waiting)],
      [`born_${side}_stat2`, standing(side, cheering)],
    ]),
  ),
} satisfies Rig
