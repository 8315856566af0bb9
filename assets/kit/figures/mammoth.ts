/*
 * Poses a large four-legged mount and packs it into a Mount record. Looping moves are computed
 * from a phase t through cycle, and one-off moves are lists of millisecond keys given to act.
 * Poses address bones by name, so those names must match the bones table further down. The
 * exception is "all", which steed and role add themselves. Negative y is up, since the origin lies
 * at the feet. Each slot name doubles as its piece name, so a slot needs an entry of the same name
 * in pieces, cut from a 512 by 512 sheet.
 */
import { act, cycle, type Pose, rest, wave } from '../rig'
import { type Mount, part, slot } from './mounts'

/**
 * The back uses the same offset, 0.25, for its shift and its growth, so it is tallest just when it
 * sits highest: with wave at 1, y is -2.4 and tall is 1.008. Skull, ear and tail have other
 * offsets, which keeps the parts from moving in one block. The stand move calls this with t * 2,
 * so its 3200 ms loop holds two breaths of 1600 ms. The factor must stay whole, or the loop would
 * jump where it starts again.
 */
const breath = (t: number): Pose => ({
  back: { y: -1 - 1.4 * wave(t, 0.25), tall: 1 + 0.008 * wave(t, 0.25) },
  skull: { turn: 1.6 * wave(t, 0.33), y: -wave(t, 0.3) },
  ear: { turn: 4 * wave(t, 0.4) },
  tail: { turn: 7 * wave(t, 0.1) },
})
/**
 * Shared by run and walk, which differ in reach and lift: 34 and 12 against 18 and 6. The offsets
 * pair the legs diagonally. The far foreleg at 0 goes with the near hind leg at 0.08, and the near
 * foreleg at 0.5 with the far hind leg at 0.58, half a cycle later. The 0.08 makes each hind leg
 * differ slightly from its partner, so the two don't move as one. Callers spread the result into a
 * larger pose and set no leg bones of their own after it.
 */
const legs = (t: number, reach: number, lift: number): Pose => {
  // The lift is shifted three quarters of a cycle against the swing, so a foot is highest as the
  // leg passes through its middle position and is back at its base height at both ends of the
  // swing. Math.max cuts off the negative half of the wave. Without it the foot would be pushed
  // below its resting height for half of the cycle. With a lift of 12, y runs from 0 to -12.
  const leg = (late: number) => ({ turn: reach * wave(t, late), y: -lift * Math.max(0, wave(t, late + 0.75)) })
  return { fore_far: leg(0), hind_near: leg(0.08), fore_near: leg(0.5), hind_far: leg(0.58) }
}

/**
 * Gives two keys to spread into a list for act: the full turn, then 160 ms later a swing back of
 * 0.4 times that size to the other side. So flap(700, 16) sets the ear to 16 at 700 and to -6.4 at
 * 860. In the look move the second flap starts at 1060 and ends at 1220, before the next key at
 * 1700, so the times keep rising. The declared return type keeps the pairs as tuples; otherwise
 * TypeScript would infer plain arrays of mixed values.
 */
const flap = (at: number, turn: number): [number, Pose][] => [
  [at, { ear: { turn } }],
  [at + 160, { ear: { turn: -turn * 0.4 } }],
]

/** Every stroke of a rider is carried by the animal: it gathers itself, throws its weight forward and comes back. */
const lunge = act(
  [
    [0, { back: {} }],
    [
      130,
      {
        all: { x: 12 },
        back: { x: 8, y: 5, turn: 3 },
        skull: { turn: 7 },
        fore_near: { turn: 6 },
        fore_far: { turn: -6 },
        ear: { turn: 12 },
      },
      'circOut',
    ],
    [
      220,
      {
        all: { x: -40 },
        back: { x: -12, y: -5, turn: -4 },
        skull: { turn: -11, x: -6 },
        fore_near: { turn: 26, y: -8 },
        fore_far: { turn: 14 },
        hind_near: { turn: -16 },
        hind_far: { turn: -12 },
        ear: { turn: -16 },
      },
      'circIn',
    ],
    [
      330,
      {
        all: { x: -46 },
        back: { x: -10, y: 4, turn: -2 },
        skull: { turn: -6 },
        fore_near: { turn: 12, y: 0 },
        ear: { turn: 10 },
        tail: { turn: 18 },
      },
      'quintOut',
    ],
    [700, rest],
  ],
  { tail: 40 },
)

/**
 * The type demands an entry for every Gait, so a gait added there must be added here too. The
 * prowler spreads these moves and replaces just four of them, so a change to the others alters
 * that animal as well. Several lengths match the rider's move they are played with: start ends at
 * 500 like dodge, flinch at 400 like behit, fall at 1000 like slump, and sway loops in 1200 like
 * swim. Most one-off moves come back through rest, but fall closes with an empty key, so the
 * animal stays down.
 */
const mammothMoves: Mount['moves'] = {
  stand: cycle(3200, t => breath(t * 2), 32),
  graze: act(
    [
      [0, { skull: {} }],
      [700, { skull: { turn: -13, y: 9 }, back: { turn: -1 }, ear: { turn: 6 } }],
      [1000, { skull: { turn: -10, y: 7 } }],
      [1300, { skull: { turn: -14, y: 9 }, tail: { turn: 14 } }],
      [1600, { skull: { turn: -10, y: 7 }, tail: { turn: -6 } }],
      [2300, rest],
      [2800, {}],
    ],
    { ear: 80 },
  ),
  look: act([
    [0, { skull: {} }],
    [500, { skull: { turn: 13, y: -5 }, ear: { turn: -12 } }],
    ...flap(700, 16),
    ...flap(1060, 16),
    [1700, { skull: { turn: 11, y: -4 }, tail: { turn: 16 } }],
    [2400, rest],
    [2800, {}],
  ]),
  stamp: act([
    [0, { fore_near: {} }],
    [300, { fore_near: { turn: 24, y: -12 }, back: { x: 2, turn: 1.5 }, skull: { turn: 5 } }],
    [420, { fore_near: { turn: 0, y: 0 }, back: { x: 0, y: 3, turn: 0 }, skull: { turn: -5 } }, 'circIn'],
    [560, { back: { y: 0 }, skull: { turn: 0 }, ear: { turn: 14 } }],
    [800, { fore_near: { turn: 24, y: -12 }, back: { x: 2, turn: 1.5 }, skull: { turn: 5 }, ear: { turn: 0 } }],
    [
      920,
      { fore_near: { turn: 0, y: 0 }, back: { x: 0, y: 3, turn: 0 }, skull: { turn: -5 }, tail: { turn: 14 } },
      'circIn',
    ],
    [1300, rest],
    [2400, {}],
  ]),
  lunge,
  leap: act(
    [
      [0, { back: {} }],
      [150, { all: { x: 14 }, back: { y: 12, turn: 2 }, skull: { turn: -6, y: 4 }, ear: { turn: -10 } }, 'circOut'],
      [
        280,
        {
          all: { x: -22, y: -56, turn: 5 },
          back: { y: -4, turn: 10 },
          skull: { turn: 12 },
          fore_near: { turn: 46, y: -10 },
          fore_far: { turn: 34, y: -12 },
          hind_near: { turn: -20 },
          hind_far: { turn: -28 },
          ear: { turn: 20 },
          tail: { turn: -26 },
        },
        'circOut',
      ],
      [
        350,
        {
          all: { x: -60, y: 0, turn: 0, wide: 1.04, tall: 0.95 },
          back: { y: 8, turn: -5 },
          skull: { turn: -14 },
          fore_near: { turn: -6, y: 0 },
          fore_far: { turn: -10, y: 0 },
          hind_near: { turn: 4 },
          hind_far: { turn: 6 },
        },
        'circIn',
      ],
      [
        480,
        {
          all: { x: -64, wide: 1, tall: 1 },
          back: { y: 4, turn: -2 },
          skull: { turn: -4 },
          ear: { turn: -16 },
          tail: { turn: 20 },
        },
        'quintOut',
      ],
      [1000, rest],
    ],
    { ear: 40, tail: 40 },
  ),
  start: act([
    [0, { back: {} }],
    [
      150,
      {
        all: { x: 26 },
        back: { x: 10, y: 2, turn: 4 },
        skull: { turn: 12 },
        fore_near: { turn: 18, y: -8 },
        fore_far: { turn: 8 },
        ear: { turn: -18 },
        tail: { turn: 20 },
      },
      'quintOut',
    ],
    [500, rest],
  ]),
  flinch: act(
    [
      [0, { back: {} }],
      [
        60,
        {
          all: { x: 16 },
          back: { x: 8, y: 5, turn: 3 },
          skull: { turn: 14, x: 5 },
          ear: { turn: -24 },
          fore_near: { turn: -8 },
          hind_near: { turn: -8 },
          tail: { turn: -22 },
        },
        'circOut',
      ],
      [180, { back: { x: 4, y: -2, turn: -1 }, skull: { turn: -5 }, ear: { turn: 12 } }],
      [400, rest],
    ],
    { tail: 30, ear: 20 },
  ),
  // The knees give way; the head comes down last.
  fall: act(
    [
      [0, { back: {} }],
      [120, { back: { y: -4, turn: 5 }, skull: { turn: 16 }, ear: { turn: -24 } }, 'circOut'],
      [
        440,
        {
          back: { y: 44, turn: -3, wide: 1.02, tall: 0.97 },
          skull: { turn: -4, y: 6 },
          fore_near: { turn: 62, y: 16 },
          fore_far: { turn: 56, y: 12 },
          hind_near: { turn: -62, y: 16 },
          hind_far: { turn: -56, y: 12 },
          tail: { turn: -40 },
        },
        'circIn',
      ],
      [540, { back: { y: 38, turn: -1, wide: 1, tall: 1 }, skull: { turn: -2, y: 0 } }, 'circOut'],
      [660, { back: { y: 44, turn: -2 }, skull: { turn: -6, y: 2 }, ear: { turn: 10 }, tail: { turn: 10 } }, 'circIn'],
      [1000, {}],
    ],
    { tail: 60 },
  ),
  sway: cycle(1200, t => ({
    back: { x: 3 * wave(t), turn: 1.6 * wave(t, 0.1) },
    skull: { turn: -6 + 7 * wave(t, 0.2), y: 3 },
    ear: { turn: 8 * wave(t, 0.35) },
    tail: { turn: 6 * wave(t, 0.35) },
  })),
  run: cycle(560, t => ({
    ...legs(t, 34, 12),
    back: { y: -5 + 5 * wave(t, 0.12, 2), turn: 2 * wave(t, 0.1, 2) },
    skull: { turn: -3 + 5 * wave(t, 0.25, 2) },
    ear: { turn: -6 + 14 * wave(t, 0.35, 2) },
    tail: { turn: -20 + 10 * wave(t, 0.3, 2) },
  })),
  walk: cycle(1100, t => ({
    ...legs(t, 18, 6),
    back: { y: -2 + 2 * wave(t, 0.12, 2), turn: 0.8 * wave(t) },
    skull: { turn: 3 * wave(t, 0.25, 2) },
    ear: { turn: 5 * wave(t, 0.35, 2) },
    tail: { turn: 8 * wave(t, 0.2) },
  })),
  rear: act(
    [
      [0, { back: {} }],
      [220, { back: { y: 8, turn: -2 }, skull: { turn: -9, y: 4 } }],
      [
        380,
        {
          back: { y: -4, turn: 13 },
          skull: { turn: 15 },
          fore_near: { turn: 50, y: -10 },
          fore_far: { turn: 30, y: -14 },
          ear: { turn: 24 },
          tail: { turn: -24 },
        },
        'backOut',
      ],
      [
        640,
        {
          back: { y: -3, turn: 11 },
          skull: { turn: 19 },
          fore_near: { turn: 30 },
          fore_far: { turn: 46 },
          ear: { turn: -10 },
        },
      ],
      [
        760,
        { back: { y: 6, turn: -2 }, skull: { turn: -6 }, fore_near: { turn: 0, y: 0 }, fore_far: { turn: 0, y: 0 } },
        'circIn',
      ],
      [900, rest],
    ],
    { ear: 40, tail: 40 },
  ),
}

/** Cut into nine parts; the rider sits between the blanket and the head. */
export const mammoth: Mount = {
  bones: [
    { name: 'fore_far', parent: 'all', x: -34, y: -70 },
    { name: 'hind_far', parent: 'all', x: 110, y: -70 },
    { name: 'back', parent: 'all', x: 36, y: -110 },
    { name: 'tail', parent: 'back', x: 108, y: -20 },
    { name: 'fore_near', parent: 'all', x: -6, y: -70 },
    { name: 'hind_near', parent: 'all', x: 130, y: -70 },
    { name: 'blanket', parent: 'back', x: -8, y: -90 },
    { name: 'skull', parent: 'back', x: -96, y: -20 },
    { name: 'ear', parent: 'skull', x: -10, y: -56 },
  ],
  behind: [
    slot('mount_1', 'fore_far'),
    slot('mount_2', 'hind_far'),
    slot('mount_3', 'tail'),
    slot('mount_4', 'fore_near'),
    slot('mount_5', 'hind_near'),
    slot('mount_6', 'back'),
    slot('mount_7', 'blanket'),
  ],
  between: [slot('mount_8', 'skull')],
  before: [slot('mount_9', 'ear')],
  pieces: {
    mount_1: part(200, 184, 64, 88, 32, 10),
    mount_2: part(264, 184, 64, 88, 32, 10),
    mount_3: part(408, 100, 48, 80, 8, 16),
    mount_4: part(328, 184, 64, 88, 32, 10),
    mount_5: part(392, 184, 64, 88, 32, 10),
    mount_6: part(0, 0, 264, 184, 130, 102),
    mount_7: part(264, 0, 144, 144, 72, 28),
    mount_8: part(0, 184, 200, 240, 168, 124),
    mount_9: part(408, 0, 80, 100, 20, 16),
  },
  saddle: [14, -196],
  soles: [104, 0],
  moves: mammothMoves,
}
