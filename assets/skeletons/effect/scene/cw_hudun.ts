/*
 * Holds five looping films: four shields that differ in tint alone, and a bond drawn as a turning
 * circle on the ground with motes rising over it. The bubble is drawn in white and gets its colour
 * from the tint in the first step, so one drawing serves all shields. A shield grows narrower and
 * taller until the middle of its 1800 ms, then returns to its even shape for the next round.
 */
import { glow } from '../../../kit/draw/defs'
import { dot, drawing, line } from '../../../kit/draw/drawing'
import { ground, sigil, sigilTurn } from '../../../kit/effects/circles'
import { effect, type Film } from '../../../kit/effects/effect'
import { rise, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/** A clear ball with a bright rim, lit from the upper left (200). */
const bubble = {
  drawing: drawing(
    200,
    200,
    dot(
      100,
      100,
      98,
      glow(
        [
          [0, 'rgba(255,255,255,0)'],
          [0.62, 'rgba(255,255,255,.07)'],
          [0.88, 'rgba(255,255,255,.42)'],
          [0.97, 'rgba(255,255,255,.95)'],
          [1, 'rgba(255,255,255,0)'],
        ],
        [0.5, 0.5, 0.5],
      ),
    ),
    line('M32,74 C40,50 56,36 78,28', '#ffffff', 9, 'opacity=".85"'),
    line('M28,92 L28.5,90', '#ffffff', 9, 'opacity=".85"'),
    line('M166,132 C160,146 150,156 138,164', '#ffffff', 5, 'opacity=".5"'),
  ),
}

/** Swells softly round a fighter. */
const shield = (tint: string): Film => ({
  length: 1800,
  loop: true,
  sprites: [
    {
      piece: 'bubble',
      steps: [
        [0, { y: -88, size: 1.02, tint }],
        [900, { wide: 0.97, tall: 1.03 }, 'sineInOut'],
        [1800, { wide: 1, tall: 1 }, 'sineInOut'],
      ],
    },
    twinkle({ at: 300, x: 58, y: -146 }, 0.9, 520),
    twinkle({ at: 1150, x: -64, y: -54 }, 0.8, 520),
  ],
})

/** A bond between the members of a side, drawn round the place where its caster stands. */
const bond: Film = {
  length: 2400,
  loop: true,
  sprites: [
    {
      piece: 'sigil',
      layer: 'ground',
      steps: [
        [0, { size: 1.8, turn: 0, alpha: 0.85, tint: '#c79bff' }],
        [2400, { turn: sigilTurn }],
      ],
    },
    ...rise({ y: 0, width: 300, height: 120, count: 10, ms: 1200, over: 2400, size: 1, tints: ['#d9b8ff', '#ffffff'] }),
  ],
}

/**
 * The bond alone uses the sigil, the ground layer and the motes; the shields need the bubble and
 * stars. A new shield colour takes just one more entry here, with no new piece.
 */
export default effect({
  pieces: { bubble, sigil, ...take('star', 'mote') },
  bones: [ground],
  order: ['ground', 'front'],
  films: {
    hudun1: bond,
    hudun2: shield('#8fd6ff'),
    hudun3: shield('#ffd65e'),
    hudun4: shield('#9bee7c'),
    hudun5: shield('#ff9f8a'),
  },
})
