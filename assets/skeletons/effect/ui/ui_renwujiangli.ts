/*
 * Plays a film of 3600 ms in which a banner unfolds above a reward while light breaks out round
 * it. The banner stays a thin strip until 90, springs past its size at 230 and settles at 310; the
 * word follows, too large at 310 and right at 390. From then on the banner stands still, and only
 * the turning rays, the rising sparks and two twinkles keep the picture alive.
 */
import { banner } from '../../../kit/effects/banner'
import { effect } from '../../../kit/effects/effect'
import { burst, flash, ripple, rise, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { say } from '../../../kit/recipe'
import { act } from '../../../kit/rig'

/**
 * The four parts belong to one banner and are used together below. Its bones are set 155 above the
 * origin, which keeps the reward clear.
 */
const { pieces, skins, slots, bones } = banner(say('任务奖励', '任務獎勵', 'Task Reward'), 540, { size: 54 })
/**
 * Glow and rays hold their strength up to this last step and do not fade, so the film has to
 * outlast the popup; 600 ms are to spare. The rise is fitted to it as well: 500 + 2100 + 1000 =
 * 3600.
 */
const length = 3600

/** The reward lies on the origin. The light stands as long as the popup, which closes after three seconds. */
export default effect({
  pieces: { ...pieces, ...take('glow', 'rays', 'ring', 'star', 'mote') },
  skins,
  bones: bones(0, -155),
  order: ['behind', ...slots, 'front'],
  films: {
    ui_renwujiangli: {
      length,
      move: act([
        [0, { banner: { wide: 0.1, tall: 0.7 }, word: { wide: 0, tall: 0 } }],
        [90, { banner: { wide: 0.1 } }],
        [230, { banner: { wide: 1.07, tall: 1.04 }, word: { wide: 0, tall: 0 } }, 'circOut'],
        [310, { banner: { wide: 1, tall: 1 }, word: { wide: 1.25, tall: 1.25 } }, 'circOut'],
        [390, { word: { wide: 1, tall: 1 } }],
        [length, {}],
      ]),
      sprites: [
        {
          piece: 'glow',
          layer: 'behind',
          steps: [
            [0, { size: 0.4, alpha: 0, tint: '#ffe9a0' }],
            [240, { size: 3, alpha: 0.85 }, 'circOut'],
            [length, {}],
          ],
        },
        {
          piece: 'rays',
          layer: 'behind',
          steps: [
            [0, { size: 0.3, alpha: 0, tint: '#fff0b0' }],
            [260, { size: 1.9, alpha: 0.8, turn: 8 }, 'circOut'],
            [length, { turn: 118 }],
          ],
        },
        flash({ at: 110, tint: '#ffffff', layer: 'behind' }, 3.6, 280),
        ripple({ at: 120, tint: '#ffe27a' }, 3, 420),
        ...burst({
          at: 120,
          count: 12,
          reach: 210,
          least: 0.65,
          ms: 480,
          size: 1.5,
          tints: ['#ffe27a', '#ffffff'],
        }),
        ...rise({
          at: 500,
          y: 70,
          width: 200,
          height: 190,
          count: 9,
          ms: 1000,
          over: 2100,
          size: 1.3,
          tints: ['#ffe27a', '#ffffff'],
        }),
        twinkle({ at: 800, x: -62, y: -50 }, 1.5, 600),
        twinkle({ at: 1700, x: 66, y: 30 }, 1.4, 600),
      ],
    },
  },
})
