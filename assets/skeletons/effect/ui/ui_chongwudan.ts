/*
 * Bursts an egg into bits of shell, sparks and light, once in pale colours and once larger in
 * gold. Nothing shows before the shared delay is over.
 */
import { effect, type Film } from '../../../kit/effects/effect'
import { burst, fan, flash } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/** The egg has wobbled by then. */
const at = 280

/**
 * The size scales the light and sparks, not the shells: 0.9 gives a flash of 1.44 and sparks
 * reaching 90, while shells always reach 110.
 */
const crack = (tint: string, shells: string[], size: number): Film => ({
  length: 900,
  sprites: [
    fan({ at, tint }, size, 560),
    flash({ at, tint }, 1.6 * size, 420),
    ...burst({
      at,
      piece: 'confetti',
      count: 12,
      reach: 110,
      from: -100,
      to: 100,
      fall: 50,
      spin: 260,
      size: 2,
      ms: 580,
      tints: shells,
    }),
    ...burst({ at, count: 6, reach: 100 * size, ms: 520, tint, seed: 3 }),
  ],
})

/** An egg cracks: the speckled one, and the golden one. */
export default effect({
  pieces: take('glow', 'rays', 'star', 'confetti'),
  films: {
    yaodan2: crack('#fffbe0', ['#fffef6', '#f4ecd4', '#58b8c8'], 0.9),
    yaodan: crack('#ffe27a', ['#ffcf45', '#fff6c0', '#d8503a'], 1.3),
  },
})
