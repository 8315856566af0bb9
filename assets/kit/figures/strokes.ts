/*
 * Keyframes for the fighting moves of a figure. Each move joins two things with together: act
 * takes poses at rising times in milliseconds, and show sets a look and clears it again before the
 * last pose. Every move starts from guard and ends in rest, so that one can follow another. A
 * frame names just the parts it sets, which may leave the keys of one part far apart. An easing as
 * third entry shapes the way into its own frame. Frames near the moment of a hit can't be shifted
 * alone, because the fight keeps its own timing.
 */
import { act, type Pose, rest, show, together } from '../rig'

/**
 * Strokes of the figure, which faces left: a negative x goes forward, a positive turn leans back, lifts an arm to the front
 * and swings a leg forward. Fights count on the moments of the strokes: 234 ms, the heavy one 367, shot 300, throw 200.
 */

export const guard: Pose = {
  all: { x: 0, y: 0, turn: 0, wide: 1, tall: 1 },
}

/**
 * The body first draws back to x 14, then shoots to -44 between 130 and 220, a way of 58 in 90 ms,
 * while the far arm comes down from 136 to 62. That frame lies 14 ms before the hit at 234, so the
 * blow lands with the body already forward. The frames at 330 and 460 hold the lunge and let the
 * weapon run out, and the return takes the 240 ms up to 700. Wide and tall change in opposite
 * directions so that the bulk stays about the same: 1.05 times 0.95 is 0.9975.
 */
export const attack = together(
  act(
    [
      [0, guard],
      [
        130,
        {
          all: { x: 14, turn: 5, wide: 1.04, tall: 0.95 },
          torso: { turn: 9 },
          head: { turn: -7 },
          arm_far: { turn: 136 },
          weapon: { turn: -112 },
          arm_near: { turn: -34 },
          leg_near: { turn: -10 },
          leg_far: { turn: 12 },
          wing_near: { turn: -14 },
          wing_far: { turn: -14 },
          cape: { turn: -5 },
        },
        'circOut',
      ],
      [
        220,
        {
          all: { x: -44, turn: -7, wide: 0.97, tall: 1.03 },
          torso: { turn: -14 },
          head: { turn: 10 },
          arm_far: { turn: 62 },
          weapon: { turn: -108 },
          arm_near: { turn: 26 },
          leg_near: { turn: -30 },
          leg_far: { turn: 34 },
          wing_near: { turn: 12 },
          wing_far: { turn: 12 },
          cape: { turn: -20 },
        },
        'circIn',
      ],
      [
        330,
        {
          all: { x: -48, turn: -5, wide: 1.05, tall: 0.95 },
          torso: { turn: -18 },
          arm_far: { turn: 34 },
          weapon: { turn: -98 },
          arm_near: { turn: 34 },
          cape: { turn: 8 },
        },
        'quintOut',
      ],
      [
        460,
        {
          all: { x: -44, turn: -3, wide: 1, tall: 1 },
          torso: { turn: -12 },
          weapon: { turn: -92 },
          arm_far: { turn: 30 },
        },
      ],
      [700, rest, 'sineInOut'],
    ],
    { head: 25, hair: 45, wing_near: 40, wing_far: 40 },
  ),
  show('look', [90, 'fierce'], [520, '']),
)

/**
 * A crouch until 150, a leap to y -92 at 290, then a fall to the ground in 60 ms, which ends 17 ms
 * before the heavy hit at 367. The frame at 350 writes y 0 outright to end the leap; the blow has
 * to land with the feet down. A small hop of 14 at 820 brings the figure back from x -58. In the
 * frame at 930 the all written after the spread replaces the one of guard as a whole, as a spread
 * doesn't merge nested objects, so turn isn't named there; the frame at 820 has already set it to
 * 0.
 */
export const crit = together(
  act(
    [
      [0, guard],
      [
        150,
        {
          all: { x: 16, wide: 1.1, tall: 0.86 },
          torso: { turn: 10 },
          head: { turn: -8 },
          arm_far: { turn: 24 },
          weapon: { turn: -40 },
          arm_near: { turn: 30 },
          leg_near: { turn: 14 },
          leg_far: { turn: -8 },
          wing_near: { turn: 16 },
          wing_far: { turn: 16 },
          cape: { turn: 4 },
        },
        'circOut',
      ],
      [
        290,
        {
          all: { x: -18, y: -92, turn: 16, wide: 0.95, tall: 1.07 },
          torso: { turn: 8 },
          arm_far: { turn: 158 },
          weapon: { turn: -130 },
          arm_near: { turn: -70 },
          leg_near: { turn: 36 },
          leg_far: { turn: -26 },
          wing_near: { turn: -26 },
          wing_far: { turn: -26 },
          cape: { turn: -16 },
        },
        'circOut',
      ],
      [
        350,
        {
          all: { x: -58, y: 0, turn: -12, wide: 1.1, tall: 0.9 },
          torso: { turn: -20 },
          head: { turn: 12 },
          arm_far: { turn: 50 },
          weapon: { turn: -92 },
          arm_near: { turn: 40 },
          leg_near: { turn: -34 },
          leg_far: { turn: 36 },
          wing_near: { turn: 22 },
          wing_far: { turn: 22 },
          cape: { turn: -30 },
        },
        'circIn',
      ],
      [
        470,
        {
          all: { x: -62, turn: -8, wide: 1.13, tall: 0.86 },
          torso: { turn: -24 },
          arm_far: { turn: 26 },
          weapon: { turn: -78 },
          wing_near: { turn: 4 },
          wing_far: { turn: 4 },
          cape: { turn: 10 },
        },
        'quintOut',
      ],
      [
        660,
        {
          all: { x: -58, turn: -4, wide: 1.02, tall: 0.98 },
          torso: { turn: -16 },
          arm_near: { turn: 20 },
          arm_far: { turn: 22 },
          weapon: { turn: -72 },
        },
      ],
      [
        820,
        {
          all: { x: -18, y: -14, turn: 0, wide: 0.98, tall: 1.02 },
          torso: { turn: -2 },
          leg_near: { turn: 10 },
          leg_far: { turn: -8 },
        },
      ],
      [
        930,
        { ...guard, all: { x: 0, y: 0, wide: 1.04, tall: 0.96 }, leg_near: { turn: 0 }, leg_far: { turn: 0 } },
        'circIn',
      ],
      [1000, rest],
    ],
    { head: 25, hair: 45 },
  ),
  show('look', [110, 'fierce'], [760, '']),
)

/** Aims, lets go with a kick back. */
export const shoot = together(
  act(
    [
      [0, guard],
      [
        210,
        {
          all: { x: 10, turn: 3 },
          torso: { turn: 7 },
          head: { turn: -5 },
          arm_far: { turn: 82 },
          weapon: { turn: -54 },
          arm_near: { turn: 66, x: -6 },
          leg_near: { turn: -12 },
          leg_far: { turn: 14 },
        },
        'sineInOut',
      ],
      [270, { all: { x: 13, turn: 4, wide: 1.03, tall: 0.97 }, arm_far: { turn: 90 } }],
      [
        300,
        {
          all: { x: -14, turn: -3, wide: 0.97, tall: 1.02 },
          torso: { turn: -6 },
          arm_far: { turn: 78 },
          weapon: { turn: -62 },
        },
        'circIn',
      ],
      [
        360,
        {
          all: { x: 8, turn: 4 },
          torso: { turn: 5 },
          arm_far: { turn: 100 },
          weapon: { turn: -84 },
          arm_near: { turn: 20 },
        },
        'quintOut',
      ],
      [500, rest],
    ],
    { head: 20, hair: 40 },
  ),
  show('look', [60, 'fierce'], [420, '']),
)

/**
 * The wind-up ends at 120, and 80 ms later the body has gone from x 14 to -26 and the far arm from
 * 150 to 78. This frame at 200 is the moment of the throw, so whatever flies off should start
 * there. The near arm swings the opposite way, from 50 to -40, as a counterweight. The far foot is
 * lifted by 6 in the wind-up and set down with y 0 at the throw. The frame at 290 carries on just
 * the torso, arms and weapon; the body, head and legs get their next key from rest at 500.
 */
export const toss = together(
  act(
    [
      [0, guard],
      [
        120,
        {
          all: { x: 14, turn: 6, wide: 1.04, tall: 0.95 },
          torso: { turn: 12 },
          head: { turn: -8 },
          arm_far: { turn: 150 },
          weapon: { turn: -116 },
          arm_near: { turn: 50 },
          leg_far: { turn: 22, y: -6 },
        },
        'circOut',
      ],
      [
        200,
        {
          all: { x: -26, turn: -6, wide: 0.97, tall: 1.03 },
          torso: { turn: -16 },
          head: { turn: 9 },
          arm_far: { turn: 78 },
          weapon: { turn: -104 },
          arm_near: { turn: -40 },
          leg_near: { turn: -26 },
          leg_far: { turn: 24, y: 0 },
        },
        'circIn',
      ],
      [
        290,
        { torso: { turn: -20 }, arm_far: { turn: 36 }, weapon: { turn: -92 }, arm_near: { turn: -50 } },
        'quintOut',
      ],
      [500, rest],
    ],
    { head: 20, hair: 40 },
  ),
  show('look', [60, 'fierce'], [400, '']),
)

/** Struck into the air: a stumble after the own stroke. */
export const miss = together(
  act(
    [
      [0, guard],
      [
        110,
        {
          all: { x: -20, turn: -10 },
          torso: { turn: -14 },
          head: { turn: 6 },
          arm_far: { turn: 50 },
          weapon: { turn: -80 },
          arm_near: { turn: 50 },
          leg_near: { turn: -24, y: -8 },
        },
        'circOut',
      ],
      [
        230,
        {
          all: { x: -30, turn: -14 },
          arm_near: { turn: 80 },
          arm_far: { turn: 74 },
          weapon: { turn: -116 },
          leg_near: { turn: -36 },
          leg_far: { turn: 16 },
        },
      ],
      [
        330,
        {
          all: { x: -18, turn: 4 },
          torso: { turn: 6 },
          arm_near: { turn: -30 },
          arm_far: { turn: 20 },
          weapon: { turn: -30 },
          leg_near: { turn: 0, y: 0 },
        },
      ],
      [500, rest],
    ],
    { head: 40, hair: 60 },
  ),
  show('look', [60, 'hurt'], [400, '']),
)

/** Gathers strength, then lifts the weapon to the sky. */
export const skill = together(
  act(
    [
      [0, guard],
      [
        220,
        {
          all: { wide: 1.08, tall: 0.88 },
          torso: { turn: -10 },
          head: { turn: -8 },
          arm_far: { turn: 20 },
          weapon: { turn: -10 },
          arm_near: { turn: 44 },
          wing_near: { turn: 18 },
          wing_far: { turn: 18 },
        },
        'sineInOut',
      ],
      [
        360,
        {
          all: { y: -22, wide: 0.95, tall: 1.07 },
          torso: { turn: 4 },
          head: { turn: 8 },
          arm_far: { turn: 146 },
          weapon: { turn: -112 },
          arm_near: { turn: -50 },
          leg_near: { turn: 8 },
          leg_far: { turn: -8 },
          wing_near: { turn: -26 },
          wing_far: { turn: -26 },
        },
        'backOut',
      ],
      [470, { all: { y: 0, wide: 1.04, tall: 0.96 }, leg_near: { turn: -6 }, leg_far: { turn: 6 } }, 'circIn'],
      [
        700,
        {
          all: { wide: 1, tall: 1 },
          arm_far: { turn: 150 },
          weapon: { turn: -116 },
          arm_near: { turn: -44 },
          wing_near: { turn: -18 },
          wing_far: { turn: -18 },
        },
      ],
      [900, rest],
    ],
    { head: 30, hair: 50 },
  ),
  show('look', [120, 'fierce'], [760, '']),
)
