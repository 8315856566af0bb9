/*
 * Pins down how poses become keys for each bone: where eases go, how late bones start and end, and
 * which animation wins a shared bone.
 */
import { describe, expect, it } from 'vitest'
import { act, cycle, rest, together, wave } from './rig'

describe('act', () => {
  it('gives the ease of a step to the way there, for each bone from its own last key', () => {
    const { bones } = act([
      [0, { arm: { turn: 0 }, head: { x: 0 } }],
      [100, { arm: { turn: 40 } }, 'linear'],
      [200, { arm: { turn: 90 }, head: { x: 5 } }, 'circIn'],
    ])
    expect(bones!.arm!.turn).toEqual([
      [0, 0],
      [100, 40, 'circIn'],
      [200, 90],
    ])
    // The step at 100 doesn't name the head, so its first key leads straight to 200 and carries
    // that step's ease.
    expect(bones!.head!.move).toEqual([
      [0, 0, 0, 'circIn'],
      [200, 5, 0],
    ])
  })

  it('starts a bone at rest that moves only later, and takes all back in the end, also late ones', () => {
    const { bones, length } = act(
      [
        [0, {}],
        [100, { tail: { turn: 20, wide: 2 } }, 'linear'],
        [300, rest, 'linear'],
      ],
      {
        tail: 50,
      },
    )
    expect(length).toBe(300)
    // 100 + 50 gives 150; the end would be 350 but is held to the length, 300.
    expect(bones!.tail).toEqual({
      turn: [
        [0, 0],
        [150, 20],
        [300, 0],
      ],
      scale: [
        [0, 1, 1],
        [150, 2, 1],
        [300, 1, 1],
      ],
    })
  })
})

it('closes a cycle', () => {
  const keys = cycle(800, t => ({ torso: { y: 3 * wave(t, 0.2) } })).bones!.torso!.move!
  expect(keys.at(-1)).toEqual([800, ...keys[0]!.slice(1)])
})

it('lets the later of two animations have a bone', () => {
  // `b` is replaced whole, not merged: its x of 1 is gone, and it starts from rest.
  const all = together(act([[0, { a: { x: 1 }, b: { x: 1 } }]]), act([[50, { b: { x: 2 } }]]))
  expect(all).toMatchObject({
    length: 50,
    bones: {
      a: { move: [[0, 1, 0]] },
      b: {
        move: [
          [0, 0, 0, 'sineInOut'],
          [50, 2, 0],
        ],
      },
    },
  })
})
