/*
 * Holds the moves of the figure on foot and gathers them with the strokes into one table by name.
 * Most are built from two halves that together merges: body poses from act or cycle, and face
 * changes from show on the "look" slot. The two halves share one clock, so the times of a face
 * must be kept in step with the keys of the body. The finished table is read by role, which offers
 * the moves on foot and reuses their upper body for riding.
 */
import type { Animation } from '../../../src/engine/skeletons/skeleton-format'
import { act, cycle, type Pose, rest, show, together, wave } from '../rig'
import { attack, crit, guard, miss, shoot, skill, toss } from './strokes'

/** How the figure moves when it doesn't strike; the signs are those of the strokes. */

const breathe = (t: number): Pose => ({
  torso: { y: -1 - wave(t, 0.25), tall: 1 + 0.008 * wave(t, 0.25) },
  head: { y: -0.6 * wave(t, 0.3), turn: 0.8 * wave(t, 0.12) },
  hair: { turn: 1.2 * wave(t, 0.2) },
  arm_far: { turn: 2.5 * wave(t, 0.33) },
  arm_near: { turn: -2 * wave(t, 0.33) },
  wing_near: { turn: 3 * wave(t, 0.2) },
  wing_far: { turn: 3 * wave(t, 0.2) },
  cape: { turn: 1.2 * wave(t, 0.3), wide: 1 + 0.015 * wave(t, 0.1) },
})

/**
 * Each time becomes two keys, the blink and its end 110 ms later: 900 gives keys at 900 and 1010.
 * Times should rise and lie more than 110 ms apart, or the end of one blink would fall after the
 * start of the next.
 */
const blinkAt = (...times: number[]) =>
  show(
    'look',
    ...times.flatMap((ms): [number, string][] => [
      [ms, 'blink'],
      [ms + 110, ''],
    ]),
  )

/**
 * Two breaths fill the 3200 ms loop. The blinks are 1800 ms apart within it and 1400 ms across the
 * seam, which hides the repetition, and the last one is over at 2810, before the loop ends.
 */
const stat = together(
  cycle(3200, t => breathe(t * 2), 32),
  blinkAt(900, 2700),
)

/**
 * The figure faces left, so the positive x carries it backwards. The head turns by -12 against the
 * torso's 12, because it hangs from the torso and would otherwise tip with it. The face changes
 * back at 430, shortly before the body is at rest at 500.
 */
const dodge = together(
  act(
    [
      [0, guard],
      [70, { all: { x: -4, wide: 1.07, tall: 0.9 } }],
      [
        200,
        {
          all: { x: 62, y: -16, turn: 17, wide: 0.96, tall: 1.03 },
          torso: { turn: 12 },
          head: { turn: -12 },
          arm_far: { turn: 46 },
          arm_near: { turn: -46 },
          leg_near: { turn: 20 },
          leg_far: { turn: 36 },
          wing_near: { turn: -18 },
          wing_far: { turn: -18 },
          cape: { turn: -16 },
        },
        'quintOut',
      ],
      [
        330,
        { all: { x: 66, y: 0, turn: 8, wide: 1.05, tall: 0.95 }, leg_near: { turn: -8 }, leg_far: { turn: 12 } },
        'circIn',
      ],
      [500, rest],
    ],
    { hair: 40, head: 20 },
  ),
  show('look', [60, 'happy'], [430, '']),
)

/**
 * The head swings 13, -7, 5, each time to the other side and by less, so the blow seems to die
 * away. Width and height change in opposite directions at each key, which keeps the bulk about the
 * same.
 */
const behit = together(
  act(
    [
      [0, { all: { wide: 1, tall: 1 } }],
      [
        50,
        {
          all: { x: 20, turn: 7, wide: 0.9, tall: 1.07 },
          torso: { turn: 12 },
          head: { turn: 13 },
          arm_far: { turn: 44 },
          arm_near: { turn: 34 },
          leg_near: { turn: 16 },
          leg_far: { turn: 20 },
          wing_near: { turn: -12 },
          wing_far: { turn: -12 },
        },
        'circOut',
      ],
      [
        140,
        {
          all: { x: 32, turn: 9, wide: 1.09, tall: 0.9 },
          head: { turn: -7 },
          arm_far: { turn: 24 },
          arm_near: { turn: -20 },
        },
      ],
      [
        240,
        {
          all: { x: 26, turn: 2, wide: 0.97, tall: 1.03 },
          torso: { turn: -7 },
          head: { turn: 5 },
          leg_near: { turn: -4 },
          leg_far: { turn: 4 },
        },
      ],
      [400, rest],
    ],
    { head: 20, hair: 50 },
  ),
  show('look', [0, 'hurt'], [320, '']),
)

/** Thrown back, bounces once and stays on the ground. */
const dead = together(
  act(
    [
      [0, guard],
      [
        80,
        {
          all: { x: 12, turn: 10, wide: 0.92, tall: 1.06 },
          torso: { turn: 10 },
          head: { turn: 14 },
          arm_far: { turn: 60 },
          arm_near: { turn: 60 },
          weapon: { turn: 20 },
        },
        'circOut',
      ],
      [
        300,
        {
          all: { x: -34, y: -70, turn: 52, wide: 1, tall: 1 },
          torso: { turn: 8 },
          head: { turn: -6 },
          arm_far: { turn: 110 },
          weapon: { turn: -90 },
          arm_near: { turn: 120 },
          leg_near: { turn: 30 },
          leg_far: { turn: 44 },
          wing_near: { turn: -30 },
          wing_far: { turn: -30 },
        },
        'circOut',
      ],
      [
        460,
        {
          all: { x: -66, y: -54, turn: 90, wide: 1.05, tall: 0.94 },
          torso: { turn: 2 },
          head: { turn: 5 },
          arm_far: { turn: 60 },
          weapon: { turn: -150 },
          arm_near: { turn: 86 },
          leg_near: { turn: 12 },
          leg_far: { turn: 22 },
        },
        'circIn',
      ],
      [
        570,
        {
          all: { x: -62, y: -72, turn: 86, wide: 0.98, tall: 1.02 },
          leg_near: { turn: 26 },
          leg_far: { turn: 34 },
          head: { turn: -4 },
        },
        'circOut',
      ],
      [
        690,
        {
          all: { x: -60, y: -54, turn: 90, wide: 1.03, tall: 0.96 },
          leg_near: { turn: 0 },
          leg_far: { turn: 6 },
          head: { turn: 2 },
        },
        'circIn',
      ],
      [
        800,
        {
          all: { x: -60, y: -54, wide: 1, tall: 1 },
          arm_far: { turn: 14 },
          arm_near: { turn: 64 },
          weapon: { turn: -170 },
          head: { turn: 0 },
        },
        'sineInOut',
      ],
      [1000, {}],
    ],
    { head: 30, hair: 50, weapon: 40 },
  ),
  show('look', [0, 'hurt'], [460, 'fainted']),
)

/**
 * The offsets grow from the whole body at 0 through torso and head to the hair at 0.3, so the
 * movement runs along the figure like a wave. The weapon hangs near -96 and sways by 4 either way.
 */
const swim = together(
  cycle(1200, t => ({
    all: { turn: 4 * wave(t), x: 5 * wave(t, 0.05) },
    torso: { turn: 5 * wave(t, 0.12), y: 2 },
    head: { turn: 8 * wave(t, 0.22), y: 2 + wave(t, 0, 2) },
    hair: { turn: 3 * wave(t, 0.3) },
    arm_far: { turn: -4 + 7 * wave(t, 0.3) },
    arm_near: { turn: 4 + 7 * wave(t, 0.3) },
    weapon: { turn: -96 + 4 * wave(t, 0.4) },
    wing_near: { turn: 14 + 3 * wave(t, 0.3) },
    wing_far: { turn: 14 + 3 * wave(t, 0.3) },
  })),
  show('look', [0, 'dizzy']),
)

/**
 * The opposite signs put the legs half a cycle apart, and the offsets 0.75 and 0.25 do the same
 * for the lifts, so one foot rises while the other is down. Cutting at 0 keeps a foot from sinking
 * below its base height.
 */
const step = (t: number, reach: number, lift: number): Pose => ({
  leg_near: { turn: reach * wave(t), y: -lift * Math.max(0, wave(t, 0.75)) },
  leg_far: { turn: -reach * wave(t), y: -lift * Math.max(0, wave(t, 0.25)) },
})

/**
 * The body bobs twice per cycle, once for each step. Its y runs from -10 to 0, so the figure rises
 * from the ground but doesn't sink into it.
 */
const run = cycle(520, t => ({
  ...step(t, 42, 12),
  all: { y: -5 + 5 * wave(t, 0.12, 2), turn: -5 },
  torso: { turn: -6 + 2 * wave(t, 0.1, 2), tall: 1 + 0.02 * wave(t, 0.2, 2) },
  head: { turn: 5 - 2 * wave(t, 0.2, 2), y: wave(t, 0.25, 2) },
  hair: { turn: 5 + 4 * wave(t, 0.3, 2) },
  arm_far: { turn: 26 + 24 * wave(t) },
  weapon: { turn: -12 * wave(t, 0.1) },
  arm_near: { turn: -4 - 30 * wave(t) },
  wing_near: { turn: 6 + 9 * wave(t, 0.25, 2) },
  wing_far: { turn: 6 + 9 * wave(t, 0.25, 2) },
  cape: { turn: -20 + 5 * wave(t, 0.25, 2), wide: 1.04 },
}))

/**
 * As in the run, each arm swings with the leg of the other side: the far arm shares the sign of
 * the near leg, and the near arm that of the far leg.
 */
const walk = cycle(880, t => ({
  ...step(t, 24, 6),
  all: { y: -2 + 2 * wave(t, 0.12, 2) },
  torso: { turn: -2 + 1.5 * wave(t, 0.1), tall: 1 + 0.01 * wave(t, 0.2, 2) },
  head: { turn: 1.5 * wave(t, 0.2, 2) },
  hair: { turn: 2 * wave(t, 0.3, 2) },
  arm_far: { turn: 6 + 10 * wave(t) },
  arm_near: { turn: -16 * wave(t) },
  wing_near: { turn: 4 * wave(t, 0.25, 2) },
  wing_far: { turn: 4 * wave(t, 0.25, 2) },
  cape: { turn: -6 + 3 * wave(t, 0.25, 2) },
}))

/**
 * The keys must match those of gaits in the riding code, which looks moves up by name. The
 * compiler won't notice a renamed key, because the table is typed with plain strings.
 */
export const moves: Record<string, Animation> = {
  stat,
  attack,
  attack_2: crit,
  attack_3: shoot,
  attack_4: toss,
  dodge,
  miss,
  behit,
  dead,
  swim,
  run,
  walk,
  skill,
}
