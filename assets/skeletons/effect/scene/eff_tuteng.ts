/*
 * Makes three looping films, one per colour, of a circle that turns on the ground below a soft
 * pulsing glow, with motes rising from it.
 */
import { ground, sigil, sigilTurn } from '../../../kit/effects/circles'
import { effect, type Film } from '../../../kit/effects/effect'
import { rise } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/** The power of a totem shines below its owner. */
const aura = (tint: string, light: string): Film => {
  // The turn, the glow and the motes all take their time from this value. The glow peaks at half
  // of it, 1800, and is back at size 1.9 and alpha 0.35 at the end, so the loop shows no jump.
  const length = 3600
  return {
    length,
    loop: true,
    sprites: [
      {
        piece: 'sigil',
        layer: 'ground',
        steps: [
          [0, { turn: 0, size: 1.02, tint }],
          [length, { turn: sigilTurn }],
        ],
      },
      {
        piece: 'glow',
        layer: 'ground',
        steps: [
          [0, { size: 1.9, alpha: 0.35, tint: light }],
          [length / 2, { size: 2.1, alpha: 0.7 }, 'sineInOut'],
          [length, { size: 1.9, alpha: 0.35 }, 'sineInOut'],
        ],
      },
      ...rise({ y: 4, width: 170, height: 130, count: 8, ms: 1700, over: length, size: 0.9, tints: [tint, light] }),
    ],
  }
}

/**
 * The colours are the only difference between the films.
 */
export default effect({
  pieces: { sigil, ...take('glow', 'mote') },
  bones: [ground],
  order: ['ground', 'front'],
  films: {
    tuteng_lv: aura('#7be05a', '#e2ffd0'),
    tuteng_lan: aura('#5fc0ff', '#e0f6ff'),
    tuteng_huang: aura('#ffc93e', '#fff4c4'),
  },
})
