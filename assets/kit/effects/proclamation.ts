/*
 * Combines a ribbon of words with rays and stars in a single film under the name the caller gives.
 * The sprite layer comes first in the order, so the ribbon's slots lie in front.
 */
import type { Rig, Words } from '../recipe'
import { act, rest } from '../rig'
import { banner } from './banner'
import { effect } from './effect'
import { burst, fan } from './motions'
import { take } from './sprites'

/**
 * The ribbon rests from 340 ms until this long before the end, when the rays are gone too. The
 * length must therefore exceed 540, or the keys would run out of order.
 */
const LEAVING = 200
const gone = { banner: { wide: 0, tall: 0 }, word: { wide: 0, tall: 0 } }

/** Good news on a ribbon that springs open among stars and leaves nothing behind. */
export function proclamation(film: string, news: Words, length: number): Rig {
  const words = banner(news, 540, { size: 56 })
  return effect({
    pieces: { ...words.pieces, ...take('rays', 'star') },
    skins: words.skins,
    bones: words.bones(0, 0),
    order: ['front', ...words.slots],
    films: {
      [film]: {
        length,
        move: act([
          [0, gone],
          [220, { banner: { wide: 1.07, tall: 1.04 }, word: { wide: 1.3, tall: 1.3 } }, 'circOut'],
          [340, rest],
          [length - LEAVING, rest],
          [length, gone],
        ]),
        sprites: [
          fan({ tint: '#fff0b0' }, 2.4, length - LEAVING),
          ...burst({ at: 120, count: 18, reach: 320, ms: 800, size: 1.8, tints: ['#ffe27a', '#ffffff'] }),
        ],
      },
    },
  })
}
