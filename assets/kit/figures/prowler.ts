/*
 * Builds a second mount from a table of limbs, taking the moves it doesn't replace from the
 * mammoth. The mammoth's moves are spread first, so stand, graze, look and run written after them
 * win. The inherited moves work here because the limbs carry the same bone names that those poses
 * use. Renaming a limb would therefore leave moves such as lunge or fall without that part.
 */
import { act, cycle, type Pose, rest, wave } from '../rig'
import { jointed, type Limbs } from './limbs'
import { mammoth } from './mammoth'
import type { Mount } from './mounts'

/**
 * An area reads as left, top, width and height in the same space as the joints, and each joint
 * lies inside its own area: the tail's, at 138, -128, is within 120 to 244 and -244 to -100. The
 * near legs hang from the back and follow it, while the far ones name no parent. That is why graze
 * lowers the far foreleg by a y of its own.
 */
export const prowlerLimbs = {
  fore_far: { joint: [-56, -92], area: [-98, -124, 78, 136] },
  hind_far: { joint: [84, -100], area: [40, -142, 88, 154] },
  tail: { joint: [138, -128], area: [120, -244, 124, 144], parent: 'back' },
  back: { joint: [36, -108], area: [-88, -196, 252, 156] },
  fore_near: { joint: [-34, -92], area: [-76, -124, 78, 136], parent: 'back' },
  hind_near: { joint: [116, -100], area: [72, -142, 88, 154], parent: 'back' },
  ear: { joint: [-104, -196], area: [-184, -262, 156, 92], parent: 'skull', layer: 'between' },
  skull: { joint: [-66, -128], area: [-200, -226, 176, 146], parent: 'back', layer: 'between' },
} satisfies Limbs<string>

/** Both forelegs reach out together, then both hind legs: the back stretches and gathers. */
const bound = (t: number): Pose => ({
  all: { y: -12 - 12 * wave(t, 0.05) },
  back: { turn: 6 * wave(t, 0.85), wide: 1 + 0.04 * wave(t) },
  fore_near: { turn: 8 + 46 * wave(t) },
  fore_far: { turn: 8 + 46 * wave(t, 0.08) },
  hind_near: { turn: -8 - 40 * wave(t, 0.04) },
  hind_far: { turn: -8 - 40 * wave(t, 0.12) },
  skull: { turn: -3 - 5 * wave(t, 0.9) },
  ear: { turn: 4 + 3 * wave(t, 0.2) },
  tail: { turn: 36 + 14 * wave(t, 0.25) },
})

/** A big cat or wolf: low, supple, and never still at the tail. */
export const prowler: Mount = {
  ...jointed(prowlerLimbs),
  saddle: [22, -160],
  soles: [112, 0],
  moves: {
    ...mammoth.moves,
    stand: cycle(
      3200,
      t => ({
        back: { tall: 1 + 0.012 * wave(t, 0, 2) },
        skull: { turn: 2.5 * wave(t, 0.1), y: -1.5 * wave(t, 0.1, 2) },
        tail: { turn: 6 + 14 * wave(t, 0, 2) },
      }),
      32,
    ),
    // A long stretch, chest to the ground.
    graze: act([
      [0, { back: {} }],
      [
        700,
        {
          back: { turn: -10, y: 16 },
          fore_near: { turn: 58 },
          fore_far: { turn: 54, y: 30 },
          hind_near: { turn: 8 },
          skull: { turn: 16 },
          tail: { turn: -14 },
        },
      ],
      [1200, { tail: { turn: 14 }, skull: { turn: 20 } }],
      [
        1700,
        { tail: { turn: -14 }, back: { turn: -10, y: 16 }, fore_near: { turn: 58 }, fore_far: { turn: 54, y: 30 } },
      ],
      [2300, rest],
      [2800, {}],
    ]),
    look: cycle(2800, t => ({ skull: { turn: 9 * wave(t) }, tail: { turn: 10 + 20 * wave(t, 0, 4) } }), 32),
    run: cycle(520, bound),
  },
}
