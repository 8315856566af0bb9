import { banner } from '../../../kit/effects/banner'
import { effect } from '../../../kit/effects/effect'
import { burst, fan } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { say } from '../../../kit/recipe'
import { act, rest } from '../../../kit/rig'

const words = banner(say('突破成功', '突破成功', 'Breakthrough!'), 540, { size: 56 })
const gone = { banner: { wide: 0, tall: 0 }, word: { wide: 0, tall: 0 } }

/** A hunting tool has reached its next tier. */
export default effect({
  pieces: { ...words.pieces, ...take('rays', 'star') },
  skins: words.skins,
  bones: words.bones(0, 0),
  order: ['front', ...words.slots],
  films: {
    ui_tupochenggong: {
      length: 1600,
      move: act([
        [0, gone],
        [220, { banner: { wide: 1.07, tall: 1.04 }, word: { wide: 1.3, tall: 1.3 } }, 'circOut'],
        [340, rest],
        [1400, rest],
        [1600, gone],
      ]),
      sprites: [
        fan({ tint: '#fff0b0' }, 2.4, 1400),
        ...burst({ at: 120, count: 18, reach: 320, ms: 800, size: 1.8, tints: ['#ffe27a', '#ffffff'] }),
      ],
    },
  },
})
