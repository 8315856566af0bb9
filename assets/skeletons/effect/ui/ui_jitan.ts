import { effect } from '../../../kit/effects/effect'
import { rise, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const LENGTH = 2400
const motes = (count: number) =>
  rise({ width: 260, height: 150, count, ms: 1500, over: LENGTH, size: 1.3, tints: ['#ffe27a', '#c9ecff'] })

/** Over a treasure pool: it glitters when it is full, and gleams while it fills. */
export default effect({
  pieces: take('star', 'mote'),
  films: {
    stat1: {
      length: LENGTH,
      loop: true,
      sprites: [
        ...motes(18),
        ...[-80, 40, -20, 90].map((x, i) => twinkle({ x, y: -20 - 28 * (i % 3), at: 560 * i }, 1.5, 700)),
      ],
    },
    stat2: { length: LENGTH, loop: true, sprites: motes(6) },
  },
})
