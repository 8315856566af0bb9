import { effect } from '../../../kit/effects/effect'
import { chance, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { SKY } from '../../../stars/constellations'

const length = 7000
const COUNT = 18

/** The life of a star map's sky, from its upper left corner: stars twinkle, and now and then one falls. */
export default effect({
  pieces: take('star', 'mote'),
  films: {
    ui_xingkong: {
      length,
      loop: true,
      sprites: [
        ...Array.from({ length: COUNT }, (_, i) => {
          const place = { x: 36 + (SKY.width - 72) * chance(i, 1), y: 40 + (SKY.height - 150) * chance(i, 2) }
          return twinkle({ ...place, at: (length * i) / COUNT }, 0.5 + 0.4 * chance(i, 3), 1500)
        }),
        {
          piece: 'mote',
          at: 3000,
          steps: [
            [0, { x: 560, y: 70, turn: -24, wide: 2, tall: 0.4, alpha: 0 }],
            [250, { x: 470, y: 110, wide: 8, alpha: 1 }],
            [700, { x: 310, y: 181, wide: 3, alpha: 0 }],
          ],
        },
      ],
    },
  },
})
